/** A covered market late in the afternoon: the light comes in low, and the floor is wet. */
import { picture } from 'art';
import { extra } from 'art/crowd';
import { stained } from 'art/light';
import { TONES, type Tone } from 'art/palette';
import { person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { at, box, dot, line, oval, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { cream, sand, wood, walnut, yellow, white, orange, coral, grey, sky } = TONES;

/** The hall repeats itself after a screen. */
export const HALL = 720;

/**
 * One arched window, 180 wide from x. The frame is a solid arch and the glass a smaller one drawn
 * over it, 12 in from each side, so that only a rim of the first stays to be seen. The bars go on
 * top of both.
 */
const pane = (x: number): Svg =>
  path(`M${x} -250V-470Q${x} -560 ${x + 90} -560T${x + 180} -470V-250Z`, coral.light) +
  path(`M${x + 12} -262V-468Q${x + 12} -546 ${x + 90} -546T${x + 168} -468V-262Z`, yellow.light) +
  line(`M${x + 90} -546V-262M${x + 12} -400H${x + 168}`, coral.light, 9);
/**
 * Leans to the right and widens on its way down, from 110 at the window to 250 on the floor:
 * ray(60) spans 60 to 170 above and 140 to 390 below.
 */
const ray = (x: number): Svg => path(`M${x} -540h110L${x + 330} 330h-250Z`, white.light, 'opacity=".16"');
/** Who shops far behind the stalls. With a face they would look like somebody who hides. */
const shopper = (seed: number, x: number): Svg =>
  at(x, 150, stained(person(extra(seed, { age: 'adult' }), { view: 'back', grounded: false }), sand.base, 0.82), 0.62);
const awning = (x: number, c: string, d: string): Svg =>
  times(5, (i) => path(`M${x + i * 36} -190h36v46q-18 20 -36 0Z`, i % 2 ? d : c)) + box(x - 4, -204, 188, 18, d, 6);
/**
 * Painted from back to front, so the order matters: the floor comes after the shoppers and covers
 * what reaches below 140, and the rays fall over all the rest. Copies stand side by side at steps
 * of HALL, and the boxes that cross the hall are 2 wider than that, so that no seam opens between
 * them. The floor lines lie at 176, 198, 264, 374 and 528: the nearer, the further apart.
 */
export const hall = flat(
  box(0, -960, HALL + 2, 1100, cream.base) +
    box(0, -960, HALL + 2, 330, wood.light) +
    times(4, (i) => line(`M${i * 180 + 90} -960V-640`, wood.base, 16)) +
    line(`M0 -640H${HALL}`, wood.base, 22) +
    pane(90) +
    pane(450) +
    box(-6, -640, 26, 780, sand.dark) +
    box(354, -640, 26, 780, sand.dark) +
    box(0, -120, HALL + 2, 260, sand.base) +
    awning(60, sand.light, coral.light) +
    awning(430, cream.light, orange.light) +
    [4, 9, 17, 22, 31].map((seed, i) => shopper(seed, 70 + i * 146)).join('') +
    box(0, 140, HALL + 2, 800, white.dark) +
    times(5, (i) => line(`M0 ${176 + i * i * 22}H${HALL}`, white.base, 4)) +
    times(9, (i) => line(`M${i * 90} 140L${i * 90 + (i - 4) * 0} 940`, white.base, 4)) +
    [
      [120, 420, 110],
      [470, 520, 150],
      [640, 380, 80],
    ]
      .map(([x = 0, y = 0, w = 0]) => oval(x, y, w, w * 0.2, sky.light, 'opacity=".8"') + oval(x - w * 0.3, y - 4, w * 0.4, w * 0.06, white.light))
      .join('') +
    ray(60) +
    ray(420),
);

// The five words that the market's stalls give to counter are all spelled with these characters.
lettering('大蒜葡萄菠萝白菜豆腐冷库');
/** What a stall stands on; (0, 0) is the middle of its front edge. */
export const counter = (tone: Tone, words: string, w = 330): ReturnType<typeof picture> => {
  const { light, base, dark, deep } = TONES[tone];
  return picture(
    box(-w / 2 + 8, 10, w - 16, 230, deep, 8) +
      times(6, (i) => box(-w / 2 + 12 + (i * (w - 24)) / 6, 20, (w - 24) / 6 + 1, 216, i % 2 ? base : dark)) +
      box(-w / 2, -10, w, 38, wood.base, 8) +
      box(-w / 2, -10, w, 12, wood.light, 6) +
      at(
        0,
        92,
        box(-84, -34, 168, 68, walnut.deep, 10) + box(-78, -30, 156, 58, cream.light, 8) + write(0, 0, words, { size: 42, fill: deep }),
        1,
        -3,
      ) +
      dot(-w / 2 + 14, 8, 4, light),
  );
};
/** Its roof; (0, 0) is the middle of the upper edge. */
export const roof = (tone: Tone, w = 350): ReturnType<typeof picture> => {
  const { light, base, dark } = TONES[tone];
  // Odd, so that the outermost strips on both sides get the tone and not white.
  const n = 7;
  return picture(
    times(n, (i) => {
      // At w = 350 a strip is 50 wide below and 45 above, since the upper edge is drawn in to nine
      // tenths: the first one starts at -157.5 and ends at -175.
      const [x, s] = [-w / 2 + (i * w) / n, w / n];
      return path(`M${x * 0.9} 0h${s * 0.9}L${x + s} 74v22q${-s / 2} 26 ${-s} 0v-22Z`, i % 2 ? white.light : base) + line(`M${x} 76h${s}`, dark, 3);
    }) + box(-w * 0.46, -8, w * 0.92, 16, light, 7),
  );
};
export const post = picture(box(-8, 0, 16, 420, walnut.base, 5) + box(-8, 0, 6, 420, walnut.light, 4));
/** Nobody has switched on the light there. */
export const gloom = flat(box(-152, 40, 304, 500, TONES.ink.deep));
/**
 * Lets what is under it show through, unlike gloom, which is solid and goes behind the stall.
 */
export const shade = flat(path('M-150 46H150Q178 120 174 226H-174Q-178 120 -150 46Z', TONES.ink.deep, 'opacity=".62"'));
/**
 * Ends 131 below its upper end, within the 150 that its button in the market is high.
 */
export const cord = picture(line('M0 0V104', grey.dark, 5) + dot(0, 116, 15, TONES.red.base));
