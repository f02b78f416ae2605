/*
 * Draws the plant in all its stages, and the wing that is later hung on either side. The helpers
 * each draw one part around their own (0, 0); STAGES says how tall the bone is and what grows on
 * top, and stageArt puts the parts together from back to front, since SVG paints later shapes over
 * earlier ones. The index in the list is the look that garden.ts asks for, so the empty entry at 7
 * has to stay, or the last stage would no longer be number 8.
 */
import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { at, dot, line, oval, pair, path, type Svg, times } from 'art/svg';

const { orange, walnut, cream, white, lime, green, red, wood } = TONES;
const brown = mix(orange.dark, walnut.base, 0.5);

/** Hangs from (0, 0). */
const drumstick = (turn = 0, size = 1): Svg =>
  at(
    0,
    0,
    line('M0 -4V26', cream.light, 12) +
      dot(-6, -6, 8, white.light) +
      dot(6, -6, 8, white.light) +
      path('M0 18Q34 34 34 68Q32 98 0 98Q-32 98 -34 68Q-34 34 0 18Z', brown) +
      path('M-4 30Q-26 44 -24 68Q-20 84 -8 84Q-18 56 -4 30Z', orange.base),
    size,
    turn,
  );
/**
 * Points upwards from its stem at (0, 0). All its measures come from long: at 40 it bulges towards
 * 14.4 on either side at half its height, and the vein ends at 32, short of the tip.
 */
const leaf = (turn: number, long: number, fill = lime.base): Svg =>
  at(
    0,
    0,
    path(`M0 0Q${-long * 0.36} ${-long * 0.5} 0 ${-long}Q${long * 0.36} ${-long * 0.5} 0 0Z`, fill) + line(`M0 -6V${-long * 0.8}`, green.dark, 3),
    1,
    turn,
  );
/** A leaf that would like to be the tip of a wing. */
const feather = (turn: number, long: number): Svg =>
  at(
    0,
    0,
    times(3, (i) =>
      at(
        0,
        0,
        path(`M0 0Q-15 ${-long * 0.6} 0 ${-long}Q15 ${-long * 0.6} 0 0Z`, i === 1 ? lime.base : mix(lime.base, orange.light, 0.5)),
        1 - i * 0.14,
        i * 22,
      ),
    ),
    1,
    turn,
  );
const comb = at(0, 0, path('M-30 6Q-38 -30 -20 -26Q-14 -52 0 -44Q14 -56 20 -28Q38 -32 30 6Z', red.base));
/**
 * Measured from the middle between the eyes; the beak below them ends at 26.
 */
const eye = pair(dot(13, 0, 9, white.light) + dot(11, 0, 4, walnut.deep)) + path('M-9 11H9L0 26Z', orange.light);

/**
 * The face and whatever grows on top are placed from high, so a taller bone carries them up with
 * it.
 */
interface Stage {
  /** Of the bone that is its trunk. */
  readonly high: number;
  /**
   * Drawn around a point 12 above the end of the bone.
   */
  readonly grows: Svg;
}
/** By stage; the seventh looks like the sixth. */
const STAGES: readonly Stage[] = [
  { high: 62, grows: '' },
  { high: 74, grows: leaf(-32, 34) + leaf(30, 40) },
  { high: 92, grows: feather(-74, 66) + feather(34, 66) },
  { high: 122, grows: feather(-84, 76) + feather(42, 76) + comb },
  { high: 164, grows: feather(-88, 88) + feather(46, 88) + comb },
  {
    high: 196,
    grows:
      line('M-4 30Q-50 12 -84 20M4 30Q50 12 84 20M-4 60Q-60 70 -96 88M4 60Q60 70 96 88', cream.base, 12) +
      [-84, 84].map((x) => at(x, 26, drumstick(0, 0.62))).join('') +
      [-96, 96].map((x) => at(x, 94, drumstick(0, 0.54))).join('') +
      feather(-60, 70) +
      feather(18, 70) +
      comb,
  },
  {
    high: 214,
    grows:
      line('M-4 26Q-44 6 -70 14M4 26Q44 6 70 14', cream.base, 12) +
      [-72, -30, 30, 72].map((x, i) => at(x, i % 3 ? 40 : 20, drumstick(x / 8, 0.66))).join('') +
      comb,
  },
  { high: 0, grows: '' },
  {
    high: 226,
    grows:
      at(0, -70, comb, 1.3) +
      pair(dot(50, 6, 52, green.base) + dot(96, 34, 40, lime.base)) +
      dot(0, -26, 66, lime.base) +
      [-112, -70, -28, 28, 70, 112].map((x, i) => at(x, 46 - Math.abs(x) * 0.16 + (i % 2) * 18, drumstick(x / 10, 0.72))).join(''),
  },
];
/**
 * Four blades fanned around 74, at 40, 62, 86 and 108, so that they stick out to one side behind
 * the body.
 */
const tail = at(
  0,
  0,
  [-34, -12, 12, 34].map((turn, i) => at(0, 0, path('M0 0Q-20 -60 0 -92Q20 -60 0 0Z', i % 2 ? red.base : orange.base), 1, turn + 74)).join(''),
);

/**
 * The tail comes first to lie behind everything, the eyes last to lie on top. Eyes begin with
 * stage 3 and the tail with stage 4. At stage 3 the bone is 122 high: its growth sits at -134 and
 * its eyes at -110, and there is no tail yet.
 */
const stageArt = ({ high, grows }: Stage, i: number): Svg =>
  (i > 3 ? at(0, -26, tail) : '') +
  oval(0, 2, 42, 25, brown) +
  oval(-12, -6, 18, 9, orange.base) +
  line(`M0 -4V${-high}`, cream.base, 26) +
  line(`M-5 -10V${-high}`, white.light, 8) +
  pair(dot(13, -high - 4, 17, white.light)) +
  at(0, -high - 12, grows) +
  (i > 2 ? at(0, -high + 12, eye) : '');
/** (0, 0) is the earth in its middle. */
export const stages = STAGES.map((stage, i) => picture(stageArt(stage, i)));

/** Of both wings the right one, from its shoulder. */
export const wing = picture(
  times(6, (i) => at(30 + i * 26, 6, path(`M-14 0Q-18 ${60 + i * 5} 6 ${96 - i * 3}Q26 ${50 + i * 4} 18 -4Z`, i % 2 ? orange.light : wood.light))) +
    path('M-6 -16Q60 -60 190 -34Q214 -22 190 -4Q90 14 0 22Q-16 4 -6 -16Z', brown) +
    path('M8 -12Q70 -44 170 -28Q90 -16 14 4Z', orange.base),
);
