/*
 * Turns a list of measurements into pictures of containers. Each record goes through draw once,
 * when the module loads, and comes out as a finished picture with its height beside it, in the
 * order of the list. Coordinates start at the middle of the foot, and up is negative.
 */
import { picture } from 'art';
import { type Ramp, TONES } from 'art/palette';
import { box, dot, line, oval, pair, path, type Svg } from 'art/svg';

const { blue, white, coral, red, ink, wood, pink, walnut, grey, sky, yellow } = TONES;

interface Vessel {
  readonly tone: Ramp;
  /** Half widths of brim and foot, and the height. */
  readonly brim: number;
  readonly foot: number;
  readonly high: number;
  readonly before?: Svg;
  readonly behind?: Svg;
}
/**
 * The curve comes back to almost the x it left, so both ends vanish behind the wall: from (78,
 * -70) it returns at (76, -36), inside a brim of 82.
 */
const ears = (x: number, y: number): Svg => pair(line(`M${x} ${y}q26 0 22 20t-24 14`, ink.base, 10));

/** What it stands in, larger and larger; nobody has that many flower pots. */
const VESSELS: readonly Vessel[] = [
  { tone: blue, brim: 66, foot: 30, high: 62, before: line('M-50 -34H50', white.light, 6) },
  { tone: white, brim: 50, foot: 42, high: 84, behind: line('M44 -66q40 -2 34 28t-38 18', white.dark, 12), before: dot(0, -42, 15, red.base) },
  { tone: coral, brim: 66, foot: 46, high: 92, before: box(-74, -100, 148, 28, coral.light, 8) },
  { tone: red, brim: 82, foot: 78, high: 88, behind: ears(78, -70) },
  { tone: ink, brim: 104, foot: 44, high: 66, behind: line('M92 -58L178 -84', wood.base, 16) },
  { tone: grey, brim: 78, foot: 56, high: 108, before: line('M-72 -76H72M-64 -30H64', grey.deep, 7) },
  { tone: pink, brim: 116, foot: 98, high: 78, before: line('M-108 -52H108', pink.light, 9) },
  {
    tone: white,
    brim: 138,
    foot: 108,
    high: 100,
    behind: line('M120 -96V-150H92', yellow.dark, 13),
    before: pair(dot(86, -2, 14, yellow.dark)) + line('M-120 -70H120', sky.light, 7),
  },
];

/**
 * Order is depth: behind, wall, before, and the rim last. A brim of 66 gets an outer rim of 70 and
 * a dark mouth of 58. The empty defaults keep the word undefined out of the markup.
 */
const draw = ({ tone, brim, foot, high, before = '', behind = '' }: Vessel): Svg =>
  behind +
  path(`M${-brim} ${-high}H${brim}Q${brim} ${-high * 0.3} ${foot} 0H${-foot}Q${-brim} ${-high * 0.3} ${-brim} ${-high}Z`, tone.base) +
  before +
  oval(0, -high, brim + 4, 17, tone.light) +
  oval(0, -high, brim - 8, 12, walnut.deep);

export const vessels = VESSELS.map((vessel) => ({ picture: picture(draw(vessel)), high: vessel.high }));
