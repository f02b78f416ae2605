/*
 * Draws as SVG what the level shows: the dumpling looks, the things hung from the chopsticks, and
 * the pot cut open. Small helpers build strings, picture wraps them for the sprites of the scene
 * and the steps, and the looks go to the figure instead. Constants are evaluated from top to
 * bottom, so flame has to stand above wear and pot, which use it. Inside a drawing y grows
 * downwards, while the scene counts it upwards.
 */
import { picture, thingPicture } from 'art';
import { held } from 'art/figure/grips';
import { sewnOn } from 'art/figure/sewn';
import type { Look, Sewn } from 'art/figure/types';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, cream, yellow, orange, wood, walnut, red, green, ink, sky } = TONES;

// dumplings, around a chin

const DOUGH = 'M-106 20C-112 -54 -70 -104 0 -104C70 -104 112 -54 106 20C102 62 56 76 0 76C-56 76 -102 62 -106 20Z';
/**
 * Point i on an ellipse around the chin: the angle runs from -80 degrees at i = 0 to 80 at i = 8,
 * and 0 is straight up. So around(100, 4) is (0, 4 - 108) = (0, -104), the very top of DOUGH.
 */
const around = (r: number, i: number): readonly [number, number] => {
  const a = ((-80 + i * 20) * Math.PI) / 180;
  return [Math.sin(a) * r * 1.02, 4 - Math.cos(a) * r * 1.08];
};
const crease = (i: number): string => `M${around(100, i).join(' ')}L${around(76, i).join(' ')}`;
/**
 * Nine ovals make the frilled rim, each turned by the angle of its place. They come first, so that
 * the dough covers their inner halves. cut trims shade and pleats to DOUGH; the shade is drawn out
 * to x = 130, well past the edge near 106.
 */
const dumpling = (light: string, base: string, dark: string): Svg =>
  times(9, (i) => at(...around(99, i), oval(0, 0, 20, 25, i % 2 ? base : light), 1, -80 + i * 20)) +
  path(DOUGH, light) +
  cut(DOUGH, path('M44 -120H130V90H8Q92 10 44 -120Z', base) + times(7, (i) => line(crease(i + 1), dark, 4)));
const plain = dumpling(cream.light, cream.base, cream.dark);

/** A teacher, well wrapped. */
export const DUMPLING: Partial<Look> = {
  age: 'child',
  frame: 'dumpling',
  tall: 0,
  skin: 'pale',
  outfit: 'romper',
  dyes: { main: 'cream', legs: 'cream', shoes: 'wine' },
  sewn: [sewnOn('fringe', plain)],
};
const fog = pair(dot(20, -46, 20, white.light, 'opacity=".95"') + line('M12 -54q8 -8 16 -4', sky.light, 4));
/**
 * 熟 means cooked and also well acquainted, the pun on which the title and his last words rest. It
 * turns about its own middle, which lies at (84, 30).
 */
const stamp = `<g transform="translate(84 30) rotate(12)">${box(-38, -38, 76, 76, red.base, 12)}${box(-31, -31, 62, 62, red.dark, 8)}${write(0, 0, '熟', { size: 54, fill: white.light })}</g>`;
/** She shines, sees nothing any more, and has it in writing. */
export const COOKED: Partial<Look> = {
  ...DUMPLING,
  sewn: [
    sewnOn('fringe', plain + line('M-84 -20Q-82 -66 -48 -84', white.light, 12) + dot(-86, 4, 7, white.light)),
    sewnOn('face', fog + stamp, true),
  ],
};

const weight = (iron: string, shine: string): Svg =>
  line('M-16 -62Q-20 -96 0 -96T16 -62', iron, 13) +
  path('M-34 -64H34L62 40Q64 54 50 54H-50Q-64 54 -62 40Z', iron) +
  path('M-26 -56H-8L-26 42H-50Z', shine);
/** What she has swallowed can be told from outside. */
const inside = (x: number, art: Svg): Sewn => sewnOn('fringe', `<g opacity=".5">${at(x, 36, art)}</g>`);
/**
 * Its foot is (0, 0), so scaling stretches it upwards from there. It serves as chilli ears and as
 * the fire under the pot, where heights go 1.3, 1.7, 2.1 and round again.
 */
const flame =
  path('M0 0Q-26 -26 -8 -58Q-2 -42 8 -50Q2 -76 22 -92Q20 -66 34 -48Q46 -22 22 0Z', orange.base) +
  path('M8 0Q-4 -16 8 -34Q14 -24 20 -34Q32 -12 18 0Z', yellow.light);
/**
 * Looks that a choice can put on her. Weight and cake lie at x = -66 and 66, so neither covers the
 * other. satisfies checks each entry as a look yet keeps the exact keys, so a misspelt one fails
 * to compile.
 */
export const wear = {
  potato: { sewn: [sewnOn('fringe', at(0, 42, prop('potato', 78)))] },
  weight: { sewn: [inside(-66, at(0, 4, weight(ink.dark, ink.base), 0.42))] },
  cake: { sewn: [inside(66, prop('moon-cake', 46))] },
  doughnut: { sewn: [sewnOn('fringe', at(0, -26, prop('doughnut', 250)))] },
  chilli: {
    sewn: [
      sewnOn('fringe', dumpling(red.light, red.base, red.dark)),
      sewnOn('ears', at(50, -34, flame, 1, 60) + at(-50, -34, flame, [-1, 1], -60), true),
    ],
  },
} as const satisfies Record<string, Partial<Look>>;

/** One of the class, fast asleep. */
export const mate = picture(
  shadow(150, 74) + plain + pair(line('M18 -8q12 10 24 0', ink.dark, 5) + dot(50, 14, 10, TONES.pink.light)) + line('M-8 16q8 6 16 0', ink.dark, 5),
);
/** What goes on popping inside her. */
export const kernel = picture(
  dot(0, 0, 26, orange.light) +
    dot(-16, -12, 17, white.light) +
    dot(15, -16, 18, yellow.light) +
    dot(18, 10, 15, white.light) +
    dot(-10, 14, 16, yellow.light),
);
export const sticks = picture(line('M-44 -20L60 -430M44 -20L96 -430', red.deep, 17) + line('M-46 -22L58 -430M42 -22L94 -430', red.base, 9));

// what hangs from the chopsticks

export const items = {
  weight: picture(at(0, 20, weight(ink.dark, ink.base), 1.15)),
  rising: picture(
    box(-62, -84, 124, 168, yellow.dark, 14) +
      box(-62, -88, 124, 164, yellow.base, 14) +
      box(-48, -50, 96, 92, white.light, 12) +
      at(0, 16, line('M-26 16Q-40 -22 0 -28T26 16Z', orange.base, 8) + line('M0 -38V-70M-14 -56L0 -72L14 -56', red.base, 8)),
  ),
  chives: picture(
    times(11, (i) =>
      at(((i * 53) % 130) - 65, ((i * 37) % 90) - 40, line('M-12 0A12 9 0 1 1 12 0A12 9 0 1 1 -12 0', i % 2 ? green.base : green.dark, 8), 1, i * 40),
    ),
  ),
  spoon: picture(
    at(
      0,
      0,
      box(-12, -20, 24, 120, wood.dark, 12) + oval(0, -52, 42, 54, wood.dark) + oval(-3, -55, 40, 52, wood.base) + oval(0, -50, 27, 38, wood.dark),
      1,
      32,
    ),
  ),
};
/**
 * Two half arcs, because an SVG arc that ends where it starts isn't drawn.
 */
export const ring = picture(line('M-9 0A9 6 0 1 1 9 0A9 6 0 1 1 -9 0', green.base, 6));
export const raft = picture(
  box(-40, -12, 250, 26, wood.dark, 13) + oval(-96, 0, 96, 28, wood.dark) + oval(-96, -8, 94, 26, wood.base) + oval(-96, -6, 70, 16, wood.dark),
);
/** On her back: a shell of iron. */
export const wok = picture(
  line('M124 -84L226 -122', wood.dark, 32) +
    dot(0, 6, 158, ink.deep) +
    dot(0, 0, 156, ink.dark) +
    dot(-10, -12, 138, ink.base) +
    line('M-124 -40Q-104 -112 -34 -130', ink.light, 12),
);

const bowl = 'M-134 0H134Q126 92 60 100H-60Q-126 92 -134 0Z';
/**
 * Puts the same art 164 to the left and to the right. The Slots of the scene are 164 apart from
 * the middle too, and the numbers must agree.
 */
const hung = (art: Svg): Svg => at(-164, 0, art) + at(164, 0, art);
/** Let down from above: (0, 0) is the stick on which they hang. */
export const hanger = picture(
  line('M-330 -14L330 8', red.deep, 18) +
    line('M-330 -18L330 4', red.base, 10) +
    hung(line('M-120 250L0 0L120 250', walnut.base, 5) + oval(0, 252, 134, 22, white.dark) + oval(0, 256, 120, 16, sky.base)),
);
/**
 * The front walls, drawn over the hanger. In the scene that hangs at y = 286 and its cords reach
 * 250 down, so they end at 36, just where these rims are placed.
 */
export const bowls = picture(
  hung(path(bowl, white.base) + cut(bowl, path('M60 -6H150V110H20Z', white.dark) + box(-140, 0, 280, 13, TONES.blue.base))),
);

// the pot

const HALF = 324;
/**
 * The inside ends at DEEP - 14 = 676. With the pot at 196 in the scene that is -480, ten below
 * BOTTOM.
 */
const DEEP = 690;
/**
 * One colour for each band, from the surface down. Bands start at 0, 172, 344 and 516, and each is
 * filled right down to DEEP, so a later one must be painted over the one before.
 */
const broth = [
  mix(yellow.light, yellow.base, 0.35),
  mix(yellow.base, orange.light, 0.5),
  mix(orange.light, orange.base, 0.4),
  mix(orange.light, orange.base, 0.9),
];
/** Cut open: (0, 0) is the middle of its surface. */
export const pot = picture(
  box(-430, DEEP - 30, 860, 500, ink.deep) +
    times(11, (i) => at(-350 + i * 68, DEEP + 120, flame, [1.7, 1.3 + (i % 3) * 0.4])) +
    box(-430, DEEP + 112, 860, 400, ink.dark) +
    times(7, (i) => box(-330 + i * 100, DEEP + 128, 60, 26, ink.deep, 13)) +
    path(`M-396 -34H396V${DEEP - 60}Q396 ${DEEP + 34} 300 ${DEEP + 34}H-300Q-396 ${DEEP + 34} -396 ${DEEP - 60}Z`, orange.deep) +
    pair(box(HALF, -52, 66, 40, orange.light, 18) + box(HALF + 4, -20, 12, DEEP - 70, orange.light, 6)) +
    glow(
      cut(
        `M-${HALF} -40H${HALF}V${DEEP - 70}Q${HALF} ${DEEP - 14} 262 ${DEEP - 14}H-262Q-${HALF} ${DEEP - 14} -${HALF} ${DEEP - 70}Z`,
        box(-HALF, -40, 2 * HALF, 60, walnut.dark) +
          times(4, (i) => path(`M-340 ${i * 172}Q-170 ${i * 172 - 26} 0 ${i * 172}T340 ${i * 172}V${DEEP}H-340Z`, broth[i] ?? cream.light)) +
          line('M-340 0Q-170 -26 0 0T340 0', white.light, 9),
      ),
    ),
);
export const saucer = picture(
  oval(0, 6, 92, 22, white.dark) + oval(0, 0, 92, 21, white.light) + oval(0, 0, 68, 13, walnut.dark) + line('M-36 -3Q-10 -9 20 -6', walnut.light, 4),
);
/**
 * 期末考 is the final exam. The white box covers part of the sheet and has to come before the red
 * words, or it would hide them as well.
 */
export const paper = picture(
  at(0, 0, thingPicture('examPaper', { look: 'blank' }).svg(), 1.5) +
    box(-64, -176, 112, 60, white.light, 6) +
    write(-8, -146, '期末考', { size: 38, fill: red.base }),
);

/** What he has had instead of her; nobody overlooks it beside his head. */
export const ICE = { ...held('soft-ice-cream'), size: 92, grip: [14, 27] } as const;
