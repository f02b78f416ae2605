/** How heads and trunks look that are turned to the right of the picture: the drawings from the front, bent round a skull and a chest. */
import { cut, type Svg } from '../svg';
import { type Bend, bent } from './bend';
import type { Body } from './body';

/** How far a figure is turned: `side` shows both eyes, `profile` one. */
export type Aside = 'side' | 'profile';
interface Turn {
  readonly sin: number;
  readonly cos: number;
  /** What is on clothes and hats moves over by this share of their half width. */
  readonly trunk: number;
  readonly hat: number;
  /** How far the ear has come from where half a turn leaves it. */
  readonly ear: number;
  readonly isWhole: boolean;
}
const turn = (angle: number, trunk: number, hat: number, ear: number): Turn => ({
  sin: Math.sin(angle),
  cos: Math.cos(angle),
  trunk,
  hat,
  ear,
  isWhole: angle > 0.9,
});
const TURNS: Readonly<Record<Aside, Turn>> = { side: turn(0.54, 0.4, 0.34, 0), profile: turn(1, 0.72, 0.5, 21) };

/** Half the width of a head at the temples. */
const HALF = 48;

/** What lies on the skull goes round with it: the near cheek opens, the far one closes. */
const roundHead =
  ({ head, wide, high }: Body, { sin, cos, isWhole }: Turn): Bend =>
  (x, y) => {
    const level = (y / (head * high) + 46) / 66;
    const r = HALF * head * wide * Math.sqrt(Math.max(0.14, 1 - level * level));
    const u = x / r;
    if (u <= -1) return [x + r * (1 - cos), y];
    // Before a forehead in profile hair is thin, but for a quiff above it.
    const room = isWhole ? 4 + Math.max(0, -y / (head * high) - 107) * 3 : x;
    if (u >= cos) return [r + Math.max(0, Math.min(x - r, room)), y];
    return [x * cos + r * sin * Math.sqrt(1 - u * u), y];
  };

/** Hats and clothes keep their outline; only what is on them moves over. */
const slide =
  (reach: (y: number) => number, by: number, sway: (y: number) => number = () => 0): Bend =>
  (x, y) => {
    const r = reach(y);
    const u = Math.min(1, Math.abs(x / r));
    const moved = x + r * by * Math.sqrt(1 - u * u);
    return [(x < r ? Math.min(moved, r) : x) + sway(y), y];
  };

const mixed = (a: number, b: number, t: number): number => a + (b - a) * Math.min(1, Math.max(0, t));
const hump = (y: number, at: number, wide: number): number => Math.exp(-(((y - at) / wide) ** 2));

/** How far the middle of a face goes; its bone goes along, and whatever hangs there. */
export const faceShift = (b: Body, to: Aside): number => HALF * b.head * b.wide * TURNS[to].sin;

export const onHead = (b: Body, to: Aside, art: Svg): Svg => bent(art, roundHead(b, TURNS[to]));
/** The same for what is drawn around the bone of the face. */
export const onFace = (b: Body, to: Aside, art: Svg): Svg => {
  const [round, shift] = [roundHead(b, TURNS[to]), faceShift(b, to)];
  return bent(art, (x, y) => {
    const [to] = round(x, y);
    return [to - shift, y];
  });
};
export const onHat = (b: Body, to: Aside, art: Svg): Svg =>
  bent(
    art,
    slide(() => 56 * b.head * b.wide, TURNS[to].hat),
  );
/** The chest comes forward, the belly more so, and the back is hollow. */
export const onTrunk = (b: Body, to: Aside, art: Svg): Svg => {
  const broad = b.shoulder + 5;
  const belly = 3 + Math.max(0, b.waist - 26) * 0.3;
  const curve = (y: number): number => 3 * hump(y, -b.torso * 0.66, b.torso * 0.3) + belly * hump(y, -b.torso * 0.12, b.torso * 0.32);
  const below = (y: number): number => mixed(broad, b.waist + 3, (y / b.torso + 0.74) / 0.6);
  const above = (y: number): number => (y < -b.torso * 0.74 ? mixed(broad, b.neck + 5, (-y / b.torso - 0.74) / 0.26) : below(y));
  if (to === 'side') return bent(art, slide(above, TURNS.side.trunk, curve));
  // Shoulders are wide from the front only, and the neck stays where it is.
  const slim = Math.min(1, (b.waist + 2) / broad);
  return bent(art, (x, y) => {
    const k = mixed(slim, 1, (y / b.torso + 0.74) / 0.6);
    const by = mixed(TURNS.profile.trunk, 0.1, (-y / b.torso - 0.66) / 0.34);
    const [on] = slide(below, by)(x, y);
    return [on * k + curve(y), y];
  });
};

export const earShift = (to: Aside): number => TURNS[to].ear;
/** Behind the ear, where a turned head shows the hair of its back. */
export const behindEar = (to: Aside): string => {
  const by = earShift(to);
  return `M-110 -160 H${8 + by} L${by - 4} -104 L${by - 27} -74 L${by - 33} -40 L${by - 30} -8 L-40 40 H-110Z`;
};

/** Of hair that lies behind a profile, and of hair on top of it, nothing of the far side is to be seen. */
const NEAR = {
  behind: 'M-140 -190 H24 V-107 Q44 -97 45 -74 L30 -62 L4 -44 V260 H-140Z',
  onTop: 'M-140 -190 H140 V-104 H47 V-74 L30 -62 L4 -44 V260 H-140Z',
};
export const nearSide = (to: Aside | null, art: Svg, where: keyof typeof NEAR): Svg => (to === 'profile' ? cut(NEAR[where], art) : art);

/** A turned skull: brow, cheek and chin on the right, the back of the head on the left. */
export const turnedOutline = ({ cheek, jaw, chin, low }: { cheek: number; jaw: number; chin: number; low: number }): string =>
  `M-4 -102 C30 -103 48 -86 48.5 -62 C48.5 -54 46 -50 46.5 -45 C47 -41 ${cheek} -36 ${cheek} -27` +
  ` C${cheek} ${low} ${jaw * 0.8 + 20} ${chin} 15 ${chin} C${5 - jaw * 0.7} ${chin} ${-12 - jaw * 0.6} ${low} -36 -20` +
  ` C-44 -26 -48 -44 -47 -62 C-45 -88 -30 -101 -4 -102Z`;
