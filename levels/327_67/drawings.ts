/** A holiday that never leaves the front yard. */
import { picture } from 'art';
import { glow, stained } from 'art/light';
import { ROLE, TONES } from 'art/palette';
import { face } from 'art/people';
import { sky } from 'art/places/sky';
import { type PropName, prop } from 'art/props';
import { STAGE } from 'art/stage';
import { at, box, chance, clip, dot, line, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import type { Picture } from 'engine';

const { white, grey, ink, wood, walnut, red, yellow, orange, green, lime, sky: air, teal, cream, coral, sand, blue } = TONES;

const fence: Svg =
  times(20, (i) => path(`M${-376 + i * 40} 0V-66L${-362 + i * 40} -80L${-348 + i * 40} -66V0Z`, white.light)) + box(-380, -50, 760, 10, white.dark);
/** The lawn begins at (0, 0). */
export const yard = picture(
  at(-STAGE.w / 2, -900, sky(STAGE.w, 'morning', 900, 0)) +
    at(0, 0, fence) +
    box(-380, -6, 760, 1500, lime.base) +
    times(40, (i) => {
      const random = chance(i + 3);
      return at(random() * 720 - 360, 20 + random() * 900, line('M0 0l-6 -14M4 0v-18M8 0l6 -12', green.base, 4));
    }),
);

const glass = (x: number): string => `M${x} -204Q${x} -214 ${x + 10} -214H${x + 74}Q${x + 84} -214 ${x + 84} -204V-140H${x}Z`;
const BODY = 'M-240 -14V-150Q-236 -234 -206 -234H130Q158 -234 178 -202L206 -148L236 -136Q252 -128 252 -104V-14Z';
const HOLES = `${glass(-200)}${glass(-106)}${glass(-12)}M82 -214H134Q146 -214 150 -204L176 -140H82Z`;
/** From the side, its wheels on (0, 0); whoever sits in it is seen through its windows. */
export const car = picture(
  path(`${BODY}${HOLES}`, red.base, 'fill-rule="evenodd"') +
    path('M-240 -66H252V-14H-240Z', red.dark) +
    box(-240, -104, 492, 14, yellow.base) +
    line('M-109 -130V-24M-15 -130V-24M79 -130V-24', red.dark, 4) +
    [-90, 4, 98].map((x) => box(x, -126, 28, 9, white.dark, 4)).join('') +
    dot(236, -94, 14, yellow.light) +
    box(-244, -84, 14, 26, orange.light, 4) +
    box(-250, -30, 510, 18, grey.dark, 8) +
    [-150, 156].map((x) => dot(x, -34, 42, ink.deep) + dot(x, -34, 24, grey.dark)).join(''),
);
export const shade = picture(shadow(480, -8, 26));
export const cap = picture(
  dot(0, 0, 23, white.dark) + dot(-2, -2, 20, white.light) + times(5, (i) => at(0, 0, line('M0 -6V-15', grey.base, 5), 1, i * 72)),
);
export const rack = picture(line('M-190 0H120M-170 0V10M100 0V10', ink.base, 7));
/** Half a household. Its foot is the roof. */
export const load = picture(
  box(-70, -62, 134, 58, white.dark, 8) +
    box(-70, -64, 134, 54, white.light, 8) +
    line('M18 -62V-12', grey.base, 4) +
    line('M6 -46V-28M30 -46V-28', grey.dark, 6) +
    box(66, -44, 56, 40, teal.base, 8) +
    box(66, -28, 56, 8, teal.dark) +
    box(-60, -84, 110, 22, orange.base, 11) +
    line('M-30 -84V-62M20 -84V-62', orange.deep, 5) +
    line('M-76 0L-40 -88L50 -88L66 0', wood.dark, 4),
);

/** A picture on cardboard, with a stick: its edges are brown. */
const board = (art: Svg): Svg => box(-6, 10, 12, 110, wood.dark, 4) + at(0, 0, stained(art, sand.dark), 1.14) + art;
const pasted = (name: PropName, turn = 0): Svg => board(prop(name, 130, turn));
const tape = (x: number, y: number): Svg => at(x, y, box(-16, -6, 32, 12, white.light, 2) + box(-6, -16, 12, 32, white.light, 2), 1, 20);
const bridge: Svg =
  path('M-66 30V-4Q0 -66 66 -4V30H44Q0 -20 -44 30Z', coral.base) + line('M-62 -22Q0 -84 62 -22', coral.dark, 8) + box(-66, 30, 132, 14, air.dark, 5);
const stars: Svg = [
  [-30, -20],
  [4, -38],
  [34, -16],
]
  .map(([x = 0, y = 0]) => dot(x, y, 5, yellow.light))
  .join('');
/** What passes the windows after each question, and first of all what stands there: night falls when the boy sleeps, the dog wakes the sun, and trees are all alike. */
export const scenery = [
  pasted('deciduous-tree'),
  pasted('deciduous-tree'),
  pasted('deciduous-tree'),
  pasted('cow') + tape(22, 36),
  pasted('snow-capped-mountain'),
  board(bridge),
  pasted('umbrella') + stars,
  pasted('flashlight'),
  pasted('cactus'),
  pasted('shark'),
  pasted('giraffe', 180),
  pasted('palm-tree'),
  pasted('deciduous-tree'),
].map((art) => picture(art));

/** A slab of pavement, in the cell's own size, which is 123. */
export const slab = picture(glow(box(-58, -58, 116, 116, white.dark, 14) + box(-58, -58, 116, 109, white.light, 14)));
export const pavement = picture(box(-346, -346, 692, 694, grey.deep, 20) + box(-340, -342, 680, 680, grey.dark, 16));
/** Over the car; its tail ends at whoever asks, so far from its middle. */
export const bubbleTo = (x: number, y: number): Picture => {
  const foot = Math.max(-70, Math.min(70, x / 2));
  // White paper before a white fridge wants an edge.
  const tail = (wide: number): string => `M${foot - wide} 54L${x} ${-y}L${foot + wide} 54Z`;
  return picture(
    glow(
      path(tail(29), ROLE.paperEdge) +
        box(-112, -62, 224, 132, ROLE.paperEdge, 30) +
        path(tail(21), white.light) +
        box(-112, -66, 224, 130, white.light, 30),
    ),
  );
};
/** It rings at the wheel, and she wants to know as well. */
export const call = picture(
  box(-39, -62, 78, 124, ink.deep, 14) +
    glow(clip(box(-32, -54, 64, 108, ink.deep, 8), box(-32, -54, 64, 108, air.light) + at(0, 6, face('granny', 'angry', 64)))),
);

// what was behind it all the time
export const home = picture(
  box(-380, -900, 760, 900, cream.base) +
    times(26, (i) => box(-380 + (i % 2) * 30 + ((i * 151) % 700), -880 + i * 34, 60, 16, cream.dark, 4, 'opacity=".6"')) +
    box(-330, -420, 190, 170, white.light, 10) +
    box(-318, -408, 166, 146, air.base, 6) +
    line('M-235 -408V-262M-318 -336H-152', white.light, 9) +
    line('M-380 -500Q-100 -440 130 -500', grey.dark, 5) +
    at(-260, -478, path('M-30 0H30L40 70H-40Z', coral.base)) +
    at(-140, -466, path('M-36 0H36V54H10L0 24L-10 54H-36Z', blue.base)) +
    at(-20, -472, path('M-24 0H24V60H-24Z', yellow.base)) +
    box(-380, -20, 760, 24, walnut.base),
);
export const invoice = picture(
  box(-6, 60, 13, 120, wood.dark, 4) +
    box(-122, -72, 250, 148, white.dark, 10) +
    box(-126, -76, 250, 146, white.light, 10) +
    write(0, -40, '风景费', { size: 46, fill: ROLE.ink }) +
    write(0, 24, '12块', { size: 68, fill: red.base }),
);
