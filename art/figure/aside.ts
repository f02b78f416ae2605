/** How heads and trunks look that are turned to the right of the picture: the drawings from the front, bent round a skull and a chest. */
import type { Svg } from '../svg';
import { type Bend, bent } from './bend';
import type { Body } from './body';

/** A head turns so far. */
const TURN = 0.54;
/** Half of its width at the temples. */
const HALF = 48;
const [SIN, COS] = [Math.sin(TURN), Math.cos(TURN)];

/** What lies on the skull goes round with it: the near cheek opens, the far one closes. */
const roundHead =
  ({ head, wide, high }: Body): Bend =>
  (x, y) => {
    const level = (y / (head * high) + 46) / 66;
    const r = HALF * head * wide * Math.sqrt(Math.max(0.14, 1 - level * level));
    const u = x / r;
    if (u <= -1) return [x + r * (1 - COS), y];
    if (u >= COS) return [Math.max(x, r), y];
    return [x * COS + r * SIN * Math.sqrt(1 - u * u), y];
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
export const faceShift = (b: Body): number => HALF * b.head * b.wide * SIN;

export const onHead = (b: Body, art: Svg): Svg => bent(art, roundHead(b));
/** The same for what is drawn around the bone of the face. */
export const onFace = (b: Body, art: Svg): Svg => {
  const [round, shift] = [roundHead(b), faceShift(b)];
  return bent(art, (x, y) => {
    const [to] = round(x, y);
    return [to - shift, y];
  });
};
export const onHat = (b: Body, art: Svg): Svg =>
  bent(
    art,
    slide(() => 56 * b.head * b.wide, 0.34),
  );
/** The chest comes forward, the belly more so, and the back is hollow. */
export const onTrunk = (b: Body, art: Svg): Svg => {
  const reach = (y: number): number =>
    y < -b.torso * 0.74
      ? mixed(b.shoulder + 5, b.neck + 5, (-y / b.torso - 0.74) / 0.26)
      : mixed(b.shoulder + 5, b.waist + 3, (y / b.torso + 0.74) / 0.6);
  const belly = 3 + Math.max(0, b.waist - 26) * 0.3;
  return bent(
    art,
    slide(reach, 0.4, (y) => 3 * hump(y, -b.torso * 0.66, b.torso * 0.3) + belly * hump(y, -b.torso * 0.12, b.torso * 0.32)),
  );
};

/** Behind the ear, where a turned head shows the hair of its back. */
export const BEHIND_EAR = 'M-110 -160 H8 L-4 -104 L-27 -74 L-33 -40 L-30 -8 L-40 40 H-110Z';

/** A turned skull: brow, cheek and chin on the right, the back of the head on the left. */
export const turnedOutline = ({ cheek, jaw, chin, low }: { cheek: number; jaw: number; chin: number; low: number }): string =>
  `M-4 -102 C30 -103 48 -86 48.5 -62 C48.5 -54 46 -50 46.5 -45 C47 -41 ${cheek} -36 ${cheek} -27` +
  ` C${cheek} ${low} ${jaw * 0.8 + 20} ${chin} 15 ${chin} C${5 - jaw * 0.7} ${chin} ${-12 - jaw * 0.6} ${low} -36 -20` +
  ` C-44 -26 -48 -44 -47 -62 C-45 -88 -30 -101 -4 -102Z`;
