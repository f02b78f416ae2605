/*
 * Draws what a search finds as sheets of pictures, for find.mjs, which opens it with the words
 * after a question mark. The scene repeats the search in the page, makes an exhibit of each sight
 * and leaves the showing to hall(). How a sight is drawn is looked up in SHOWN by its kind, so
 * each kind that sightsOf lets through needs an entry there.
 */
import 'virtual:art/everything';
import { Figure, Nature, Prop, Road, Room, Street, Thing } from 'art/components';
import type { Exhibit } from 'art/components/gallery/exhibits';
import { hall } from 'art/components/gallery/hall';
import { type Markup, Mask, partMarkup } from 'engine';
import { catalogue, SHEET, type Sight, sightsOf } from './catalogue';
import { search } from './search.mjs';

/**
 * SHEET must stay a multiple of this: 42 / 7 gives the six rows of a full sheet.
 */
const COLUMNS = 7;

/**
 * The fields come after the default, so a kind can put another person in the heroine's place, as
 * actors and moods do.
 */
const figure = (fields: object): Markup => partMarkup(Figure, { who: 'heroine', ...fields });
/** Places are larger than the screen. */
const place = (markup: Markup): Markup => (
  <node width={720} height={1280}>
    <Mask />
    {markup}
  </node>
);

/** How each kind looks. */
const SHOWN: Readonly<Record<string, (name: never, look?: string) => Markup>> = {
  things: (of, look) => partMarkup(Thing, { of, look }),
  props: (of) => partMarkup(Prop, { of, isCentred: true }),
  actors: (who) => figure({ who }),
  moods: (mood) => figure({ who: 'girl', mood }),
  poses: (pose) => figure({ pose }),
  moves: (move) => figure({ move }),
  outfits: (costume) => figure({ costume }),
  hats: (hat) => figure({ look: { hat } }),
  hair: (hair) => figure({ look: { hair } }),
  beards: (beard) => figure({ who: 'charmer', look: { beard } }),
  extras: (extra) => figure({ look: { extras: [extra] } }),
  gear: (gear) => figure({ look: { extras: [gear] } }),
  shoes: (shoes) => figure({ look: { shoes } }),
  cloths: (main) => figure({ look: { dyes: { main } } }),
  tones: (tone) => <Thing of="sofa" tone={tone} />,
  walls: (wall) => place(<Room wall={wall} floor="planks" />),
  floors: (floor) => place(<Room wall="plain" floor={floor} />),
  lights: (light) => place(<Room wall="stripes" floor="planks" light={light} window={{ x: 0 }} />),
  lands: (land) => place(<Nature land={land} />),
  roadsides: (side) => place(<Road side={side} />),
  houses: (house) => place(<Street houses={[house]} />),
};

const exhibit = ({ kind, name, look = '' }: Sight): Exhibit => ({
  name: `${name} ${look}`,
  // Each entry of SHOWN takes names of its own kind, which a plain string cannot prove; hence the
  // cast. A kind without an entry shows nothing instead of throwing.
  show: () => SHOWN[kind]?.(name as never, look),
});

/** Pictures of what `npm run find` tells of. */
export const scene = (words = ''): Markup => {
  const all = sightsOf(search(catalogue, words.split(' '))).map(exhibit);
  // Nearly square, from 2×2 up to 7×6: ten sights get 4 columns and 3 rows, a hundred get 7 and 6,
  // and the rest go to further sheets. Up to 42 sights fit on one sheet, which is what find.mjs
  // counts on.
  const columns = Math.min(COLUMNS, Math.max(2, Math.ceil(Math.sqrt(all.length))));
  const rows = Math.min(SHEET / COLUMNS, Math.max(2, Math.ceil(all.length / columns)));
  return hall([{ title: words, columns, rows, exhibits: () => all }]);
};
