/*
 * Builds a chest as one SVG string, shut or open, around a shared front. Pieces joined later cover
 * earlier ones, so their order is the depth. Everything is drawn for size 200 and scaled from
 * there: size 100 gives 0.5.
 */
import { ROLE, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, oval, path, type Svg } from 'art/svg';
import { live } from './live';

const wood = TONES.coral;
const gold = TONES.yellow;
/**
 * Listed roughly from back to front; index 2 becomes the gem, and the index also sets the turn, so
 * reordering changes both.
 */
const HOARD = [
  [-56, -34],
  [-20, -48],
  [20, -44],
  [54, -32],
  [0, -26],
  [-38, -20],
  [38, -18],
] as const;

/**
 * Each band is 16 wide, so -66 to -50 mirrors 50 to 66.
 */
const bands = (y: number, h: number): Svg => [-66, 50].map((x) => box(x, y, 16, h, gold.base) + box(x, y, 6, h, gold.light)).join('');
const chest = (): Svg =>
  box(-90, -14, 180, 94, wood.dark, 14) + box(-90, -14, 180, 78, wood.base, 10) + bands(-14, 94) + box(-94, -18, 188, 16, gold.dark, 6);

const closed = (): Svg =>
  path('M-90 -10V-30Q-90 -92 -40 -92H40Q90 -92 90 -30V-10Z', wood.base) +
  path('M-90 -10V-30Q-90 -92 -40 -92Q-64 -70 -64 -10Z', wood.light, 'opacity=".6"') +
  bands(-91, 82) +
  chest() +
  box(-22, -30, 44, 52, gold.dark, 10) +
  box(-22, -34, 44, 50, gold.base, 10) +
  dot(0, -14, 8, wood.deep) +
  path('M-4 -12h8l3 18h-14Z', wood.deep);

/**
 * The front comes last, to hide the lower part of the hoard.
 */
const open = (): Svg =>
  path('M-90 -40Q-96 -112 -60 -112H60Q96 -112 90 -40Z', wood.deep) +
  path('M-78 -40Q-82 -100 -52 -100H52Q82 -100 78 -40Z', TONES.red.deep) +
  bands(-110, 70) +
  oval(0, -20, 86, 34, gold.dark) +
  HOARD.map(([x, y], i) => at(x, y, prop(i === 2 ? 'gem-stone' : 'coin', 54), 1, i * 25)).join('') +
  chest();

/** A treasure chest. */
export const Treasure = live({ open: false, size: 200 }, ({ open: isOpen, size }) =>
  at(0, 0, oval(0, 82, 104, 13, ROLE.shade, 'opacity=".22"') + (isOpen ? open() : closed()), size / 200),
);
