/** The picture of a level on the level list, from a few words. */

import { ICON } from 'art/iconFrame';
import type { Picture } from 'engine';
import { rays } from '../components/ui/Rays';
import { type Look, neckHeight, puppet } from '../figure';
import type { Light } from '../light';
import { TONES, type Tone } from '../palette';
import { type Acting, person } from '../people';
import { pictureNamed } from '../pictures';
import { drawPiece } from '../piece';
import { drawPlace } from '../places';
import { type PropName, prop } from '../props';
import { find } from '../registry';
import { at, box, clip, type Svg } from '../svg';
import type { LookOf, ThingName } from '../things';
import { type Actor, TROUPE } from '../troupe';
import { rounded } from '../volume';
import { BACKS } from './backs';

interface Role extends Acting {
  who: Actor | Look;
}
/** What it is all about: a thing of the tables in one of its looks, or a prop. */
type Subject = { [N in ThingName]: { thing: N; look?: LookOf<N>; prop?: never } }[ThingName] | { thing?: never; look?: never; prop?: PropName };

/**
 * A recipe has a thing or a prop, never both, and `look` must be one that the chosen thing has.
 * `who` may be left out, for a place or a thing without people.
 */
export type IconRecipe = Subject &
  Partial<Role> & {
    /** A place, or rays in a tone. */
    back: keyof typeof BACKS | Tone;
    light?: Light;
    /** A second person, on the right. */
    and?: Role;
  };

const { w: W, h: H } = ICON;
const FAR = 0.58;

/**
 * Names of places are tried before tones. The shift brings the place's point 360, 800 to 146, 190
 * in the icon: 146 - 360 * 0.58 is about -63, and 190 - 800 * 0.58 is -274. Rays take no notice of
 * `light`.
 */
const behind = ({ back, light = 'day' }: IconRecipe): Svg => {
  if (back in BACKS) return at(W / 2 - 360 * FAR, 190 - 800 * FAR, drawPlace(BACKS[back as keyof typeof BACKS](light)), FAR);
  const c = TONES[back as Tone];
  return box(0, 0, W, H, c.base) + at(W / 2, H * 0.55, rays(300, c.light, 14, 0.5));
};

/** People are cut off by the frame; children are smaller. */
const actor = (x: number, { who, ...acting }: Role): Svg => {
  const look: Look = typeof who === 'string' ? TROUPE[who] : who;
  const isSmall = look.age === 'child' || look.age === 'baby';
  const size = isSmall ? 0.86 : 0.92;
  const headY = isSmall ? 118 : 98;
  // The floor line sinks as the neck gets higher, so heads stay level whatever the build. A
  // grown-up with a neck height of 200 stands at 98 + 250 * 1.25 * 0.92 = 385.5, far below the
  // frame's 256, which cuts off the legs.
  return at(x, headY + (neckHeight(puppet(look).body) + 50) * 1.25 * size, person(who, { ...acting, grounded: false }), size);
};

/** What is alone may be large. */
const subject = ({ thing, look, prop: name }: IconRecipe, x: number, room: number): Svg => {
  if (name) return at(x, H - room * 0.52, prop(name, room * 0.86));
  if (!thing) return '';
  const def = find('things', thing);
  // The piece fits both limits, `room` in width and 1.3 times that in height. In a room of 170,
  // one of 200 by 100 gets min(0.85, 2.21) = 0.85.
  const size = Math.min(room / def.w, (room * 1.3) / def.h);
  // How far above the lower edge the piece's origin lies, by the way it stands: on a wall in a
  // room of 170 that is 102.
  const up = { floor: 14, door: 14, flat: room / 2, wall: room * 0.6, ceiling: room }[def.stand];
  return at(x, H - up, drawPiece(def, { look }), size);
};

const drawIcon = (recipe: IconRecipe): Svg => {
  // What is left in `acting` goes to the first person only; the second brings its own.
  const { who, and, thing, prop: name, back, light, look, ...acting } = recipe;
  const cast = [...(who ? [{ who, ...acting }] : []), ...(and ? [and] : [])];
  // Two people stand at 80 and 212. One makes way for a thing or prop at 106, and without either
  // falls back to the middle, 146.
  const [first = W / 2, second = W / 2] = cast.length > 1 ? [80, 212] : thing || name ? [106] : [];
  // Picked by the number of people: large in the middle with nobody, at the right beside one,
  // small between two. It is drawn after the people and so covers them.
  const front = [subject(recipe, W / 2, 170), subject(recipe, 220, 130), subject(recipe, W / 2, 110)][cast.length] ?? '';
  return clip(
    box(0, 0, W, H, '#fff', ICON.round),
    behind(recipe) + rounded(cast.map((role, i) => actor(i ? second : first, role)).join(''), 'limb') + rounded(front),
  );
};

export const iconPicture = (level: string, recipe: IconRecipe): Picture =>
  pictureNamed(`icon ${level}`, () => drawIcon(recipe), { x: 0, y: 0, w: W, h: H });
