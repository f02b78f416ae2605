import type { LookOf, ThingName } from 'art';
import type { Look } from 'art/figure';
import { TONES, type Tone } from 'art/palette';
import { type Acting, person } from 'art/people';
import { pictureNamed } from 'art/pictures';
import { drawPiece } from 'art/piece';
import { type PropName, prop } from 'art/props';
import { find } from 'art/registry';
import { at, box, clip, type Svg } from 'art/svg';
import type { Actor } from 'art/troupe';
import { rounded } from 'art/volume';
import type { Picture } from 'engine';

/** All tableaux are drawn 200 high, whatever their size; their middle is at (0, 0), and y points down. */
const HIGH = 200;

type Place = readonly [x: number, y: number, size?: number, turn?: number];
const put = ([x, y, size = 1, turn = 0]: Place, art: Svg): Svg => at(x, y, art, size, turn);

/** Somebody, with the feet at the place. */
export const who = (actor: Actor | Look, place: Place, acting: Acting = {}): Svg =>
  put(place, rounded(person(actor, { grounded: false, ...acting }), 'limb'));
/** A thing, by its foot. */
export const thing = <N extends ThingName>(name: N, place: Place, look?: LookOf<N>, tone?: Tone): Svg =>
  put(place, rounded(drawPiece(find('things', name), { look, tone })));
/** A prop, by its middle. */
export const item = (name: PropName, [x, y, size = 100, turn = 0]: Place): Svg => at(x, y, rounded(prop(name, size, turn)));
/** A wall and a floor. */
export const ground = (wall: Tone, floor: Tone, y = 62): Svg =>
  box(-200, -HIGH / 2, 400, HIGH, TONES[wall].light) + box(-200, y, 400, HIGH, TONES[floor].base) + box(-200, y, 400, 5, TONES[floor].dark);

/** A saying taken at its word, as it is found and as it lives when it is home again. */
export interface Tenant {
  readonly idiom: string;
  /** At home the joke goes on. */
  readonly draw: (isHome: boolean) => Svg;
}

/** A scene to be read at the size of a thumb: few things, all of them large. */
export const tableau = ({ idiom, draw }: Tenant, w: number, h: number, isHome = false): Picture =>
  pictureNamed(`${idiom} ${w} ${h} ${isHome}`, () => clip(box(-w / 2, -h / 2, w, h, '#fff', 12), at(0, 0, draw(isHome), h / HIGH)), {
    x: -w / 2,
    y: -h / 2,
    w,
    h,
  });
