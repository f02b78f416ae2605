/** A pig that turns into a garden. Each form is one drawing, 390 wide, its foot at (0, 0). */

import { picture } from 'art';
import { TONES } from 'art/palette';
import { at, clip, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';

const { pink, walnut, green, lime, ink, white, red, yellow, violet, orange, sky, coral } = TONES;

/**
 * The body's outline, used both as a fill and as the edge to which soil and grass are clipped.
 * Whatever grows on him keeps to this one curve, so changing it changes every form at once.
 */
const HILL = 'M-190 -6C-208 -150 -150 -288 0 -292C150 -288 208 -150 190 -6Q0 16 -190 -6Z';

// the face, which stays whatever grows around it

const EYES = {
  guilty: [-56, 56].map((x) => dot(x, -176, 25, white.light) + dot(x + 10, -172, 13, ink.deep) + dot(x + 6, -178, 5, white.light)).join(''),
  fear: [-56, 56].map((x) => dot(x, -180, 34, white.light) + dot(x, -180, 9, ink.deep)).join(''),
  proud: pair(line('M32 -170Q56 -198 80 -170', ink.deep, 9)),
  dizzy: [-56, 56].map((x) => dot(x, -176, 28, white.light) + line(`M${x} -176q10 -8 12 4t-14 14 -18 -12 10 -24 26 10`, ink.deep, 6)).join(''),
  smug: [-56, 56]
    .map((x) => dot(x, -174, 25, white.light) + dot(x + 4, -166, 13, ink.deep) + path(`M${x - 28} -172Q${x} -210 ${x + 28} -172Z`, pink.dark))
    .join(''),
  hurt: pair(line('M80 -192L40 -176L80 -160', ink.deep, 10)) + path('M96 -166q-14 22 0 30 14 -8 0 -30Z', sky.base),
  squint: [-56, 56].map((x) => dot(x, -176, 27, white.light) + dot(x - Math.sign(x) * 13, -166, 13, ink.deep)).join(''),
  bliss: pair(line('M30 -166Q56 -204 82 -166', ink.deep, 10)) + pair(oval(104, -136, 22, 14, coral.base, 'opacity=".6"')),
} as const;
/**
 * Taken from the keys of EYES, so a new expression needs only its entry there, and a misspelt one
 * does not compile.
 */
type Eyes = keyof typeof EYES;

const snout = oval(0, -116, 60, 43, pink.dark) + oval(-3, -120, 55, 38, pink.base) + pair(oval(20, -120, 9, 15, pink.deep));
const MOUTHS = {
  shut: line('M-26 -64Q0 -48 26 -64', ink.deep, 8),
  open: path('M-36 -70Q0 -60 36 -70Q34 -20 0 -18T-36 -70Z', red.deep) + oval(0, -34, 20, 12, red.light),
  gasp: oval(0, -46, 18, 23, red.deep),
  wavy: line('M-30 -58q10 -14 20 0t20 0 20 0', ink.deep, 8),
  grin: path('M-46 -72Q0 -50 46 -72Q34 -26 0 -26T-46 -72Z', red.deep) + path('M-38 -66Q0 -50 38 -66L32 -54Q0 -42 -32 -54Z', white.light),
} as const;
type Mouth = keyof typeof MOUTHS;
/**
 * Brings no skin with it: the caller must have painted something pink underneath, the whole hill
 * in nude or the clearing in the other forms. The snout goes last and covers whatever reaches
 * under it.
 */
const face = (eyes: Eyes, mouth: Mouth): Svg => EYES[eyes] + MOUTHS[mouth] + snout;

const ears = pair(
  path('M70 -262Q104 -340 168 -318Q176 -250 126 -222Z', pink.dark) + path('M92 -262Q116 -312 154 -304Q156 -262 126 -238Z', pink.light),
);
const tail = line('M176 -90q46 -10 40 -40t-32 0 44 20', pink.dark, 15);
/**
 * Each leg is 54 wide at the top and 46 at the ground. Its top at -22 disappears under the hill,
 * which is painted later, so just the hoof shows, down to 14.
 */
const feet = [-128, -52, 52, 128]
  .map((x) => path(`M${x - 27} -22H${x + 27}L${x + 23} 14H${x - 23}Z`, pink.dark) + path(`M${x - 22} 2H${x + 22}L${x + 20} 14H${x - 20}Z`, pink.deep))
  .join('');
/**
 * Has to be painted before the body, which then hides the roots of the tail, the legs and the
 * ears.
 */
const behind = shadow(400) + tail + feet + ears;

/** Forty stalks have left their traces. */
const petals = [
  [-92, -84, -30],
  [86, -72, 20],
  [-64, -38, 60],
  [112, -120, -50],
  [40, -30, 10],
]
  .map(([x = 0, y = 0, turn = 0]) => at(x, y, path('M0 14Q-20 -2 -8 -16Q0 -10 8 -16Q20 -2 0 14Z', red.base), 1.1, turn))
  .join('');
/**
 * From back to front: what is behind him, the body, a light patch, the face, and last the petals,
 * which therefore lie on the skin and may lie on the face.
 */
const nude = (eyes: Eyes, mouth: Mouth): Svg =>
  behind +
  path(HILL, pink.base) +
  path('M-170 -60C-170 -170 -120 -262 -20 -272Q-130 -210 -136 -40Z', pink.light, 'opacity=".7"') +
  face(eyes, mouth) +
  petals;
/**
 * All five differ in eyes and mouth alone, so one can replace another without the body moving.
 * Between close and open not even the eyes change, just the mouth.
 */
export const pig = {
  close: picture(nude('guilty', 'shut')),
  open: picture(nude('guilty', 'open')),
  fear: picture(nude('fear', 'gasp')),
  gulp: picture(nude('fear', 'wavy')),
  bliss: picture(nude('bliss', 'open')),
};

// what grows on him

const skin = (tone: { light: string; base: string; dark: string }, more: Svg): Svg =>
  path(HILL, tone.dark) + clip(path(HILL, tone.base), at(-6, -6, path(HILL, tone.base)) + more);
/** The face looks out of it. */
const clearing = oval(0, -130, 128, 100, pink.base);
/**
 * Multiplying and taking the remainder scatters the crumbs without chance, so the drawing is the
 * same each time. Crumb 1 lies at (-73, -81), crumb 4 at (-122, -264). Those over the edge of the
 * hill are cut off by the clip in skin.
 */
const crumbs = times(26, (i) =>
  oval(-170 + ((i * 97) % 340), -20 - ((i * 61) % 250), 12 + (i % 3) * 5, 8 + (i % 2) * 3, i % 2 ? walnut.light : walnut.dark),
);
/**
 * The clearing must follow the soil and precede the face, or the face would be buried or painted
 * over. The five mounds come last, 90 apart from -180 to 180, and cover the line where he meets
 * the ground.
 */
export const soil = picture(
  behind + skin(walnut, crumbs) + clearing + face('proud', 'shut') + times(5, (i) => oval(-180 + i * 90, 2, 40, 14, walnut.base)),
);

/** Round the top of the hill, from one ear to the other. */
const tuft = (i: number, n: number, long: number, lean: number): Svg => {
  // Spreads n stalks evenly from -84 to 84 degrees: with 25 of them they are 7 degrees apart and
  // number 12 stands upright. It needs at least two, as n - 1 is the divisor.
  const turn = -84 + (168 * i) / (n - 1);
  // An angle of 0 points right in a drawing whose y runs downwards, so a quarter turn is taken off
  // to make 0 point up.
  const a = ((turn - 90) * Math.PI) / 180;
  // The root sits on an ellipse round (0, -118), and the same turn tilts the stalk, so it points
  // outwards. The upright one is rooted at (0, -284), 8 below the top of the hill, where the body
  // painted afterwards hides its end.
  return at(
    Math.cos(a) * 176,
    -118 + Math.sin(a) * 166,
    path(`M-13 8Q${lean * 0.4} ${-long * 0.6} ${lean} ${-long}Q${lean * 0.5 + 10} ${-long * 0.4} 13 8Z`, i % 2 ? green.base : lime.dark),
    1,
    turn,
  );
};
const blades = times(70, (i) => {
  // The same scattering as for the crumbs: blade 1 starts at (-113, -53), blade 2 at (-46, -96).
  const [x, y] = [-180 + ((i * 67) % 360), -10 - ((i * 43) % 270)];
  // Five leans in turn, from 10 to the left to 10 to the right, each blade 24 high.
  return line(`M${x} ${y}l${(i % 5) * 5 - 10} -24`, i % 2 ? lime.base : green.dark, 6);
});
/** Like hair after a fright. */
export const wild = picture(
  times(25, (i) => tuft(i, 25, 74 + ((i * 37) % 40), ((i * 29) % 50) - 25)) + behind + skin(green, blades) + clearing + face('dizzy', 'wavy'),
);

/**
 * Nine hairs combed away from the parting at x = -52. On the right the first runs from (-44, -286)
 * to (120, -120); on the left from (-60, -286) to (-150, -120). The right ones are longer because
 * the parting is off the middle.
 */
const strokes = (side: 1 | -1): Svg =>
  times(9, (i) =>
    line(
      `M${-52 + side * (8 + i * 4)} ${-286 + i * 3}Q${side > 0 ? 60 + i * 16 : -110 - i * 8} ${-270 + i * 12} ${side > 0 ? 120 + i * 10 : -150 - i * 6} ${-120 + i * 14}`,
      i % 2 ? lime.base : green.dark,
      6,
    ),
  );
/**
 * Two slabs of hair that share the edge from (-52, -300) to (-52, -232), which is the parting.
 */
const combed =
  path('M-52 -300Q60 -352 158 -250Q212 -170 196 -60Q150 -150 70 -206Q0 -230 -52 -232Z', green.base) +
  path('M-52 -300Q-140 -306 -184 -200Q-204 -130 -194 -60Q-164 -150 -110 -200Q-80 -226 -52 -232Z', green.dark);
/**
 * The hair is painted after the face, so it may hang over the forehead, and the light line goes
 * last to cover the seam between the two slabs. Every form from the parting onwards is built on
 * this one.
 */
const lawn = (eyes: Eyes, mouth: Mouth): Svg =>
  behind + skin(green, '') + clearing + face(eyes, mouth) + combed + strokes(1) + strokes(-1) + line('M-52 -304Q-60 -264 -52 -232', lime.light, 9);
export const parted = picture(lawn('smug', 'grin'));

/** The spade was too eager. */
const bump = (tone: { base: string; light: string }): Svg =>
  path('M30 -292Q36 -372 84 -374Q132 -370 138 -262Q84 -300 30 -292Z', tone.base) + oval(74, -344, 13, 17, tone.light);
const flat = (more: Svg, eyes: Eyes, mouth: Mouth): Svg => more + lawn(eyes, mouth);
/**
 * Has no bump of its own. In plots.tsx the bump is a separate sprite placed before this one, so
 * that it can change while the pig stays as he is.
 */
export const patted = picture(flat('', 'hurt', 'open'));
export const wound = picture(bump(green));
/**
 * The same bump as in wound, in red, with three strokes fanned out 34 degrees apart. As the shapes
 * agree, the red can fade and leave the green one showing in exactly the same place.
 */
export const glowing = picture(bump(red) + [-34, 0, 34].map((turn) => at(84, -340, line('M0 -52v-20', orange.base, 8), 1, turn)).join(''));
/** A bird has moved in. */
export const nest = picture(
  bump(green) +
    path('M46 -372Q84 -346 122 -372L114 -346Q84 -332 54 -346Z', walnut.base) +
    oval(86, -394, 26, 24, yellow.base) +
    dot(96, -400, 5, ink.deep) +
    path('M108 -396L126 -390L108 -384Z', orange.dark) +
    path('M62 -394Q74 -376 92 -382Q80 -402 62 -394Z', yellow.dark),
);

/**
 * Six petals 60 degrees apart in alternating tones; the yellow middle goes last and covers their
 * inner ends. All sizes follow from r.
 */
const flower = (tone: { light: string; base: string }, r: number): Svg =>
  times(6, (i) => at(0, 0, oval(0, -r, r * 0.62, r * 0.8, i % 2 ? tone.base : tone.light), 1, i * 60)) + dot(0, 0, r * 0.6, yellow.base);
/**
 * Position, tone and size of each flower. Every centre lies outside the clearing, so the face
 * stays free; keep to that when adding one.
 */
const BED = [
  [-166, -66, red, 20],
  [-172, -132, violet, 19],
  [-142, -196, yellow, 22],
  [-96, -250, coral, 24],
  [-36, -282, violet, 20],
  [100, -262, red, 23],
  [150, -204, white, 22],
  [176, -138, orange, 20],
  [168, -70, violet, 21],
  [-120, -28, white, 17],
  [124, -26, coral, 18],
] as const;
const bloom = BED.map(([x, y, tone, r]) => at(x, y, flower(tone, r))).join('');
/**
 * It sits at (0, -168), between the eyes. The pupils of squint are moved 13 inwards and down to
 * -166, so both of them look at it.
 */
const butterfly = at(
  0,
  -168,
  pair(path('M3 0Q16 -30 38 -22Q44 0 20 6Q34 18 20 28Q6 26 3 8Z', orange.base) + dot(24, -8, 6, yellow.light)) +
    line('M0 -8V24M0 -8l-8 -14M0 -8l8 -14', ink.deep, 5),
);
export const blooming = picture(lawn('squint', 'shut') + bloom + butterfly);
export const winner = picture(lawn('bliss', 'grin') + bloom);

/**
 * Rooted at (0, 0), so it can be stood on anything by its foot. The nine outer petals come before
 * the six inner ones, and the middle covers them all.
 */
export const peony = picture(
  line('M0 0V-40', green.dark, 10) +
    path('M0 -14Q-34 -10 -40 -34Q-12 -38 0 -14Z', green.base) +
    times(9, (i) => at(0, -74, oval(0, -30, 21, 27, i % 2 ? pink.base : red.light), 1, i * 40)) +
    times(6, (i) => at(0, -74, oval(0, -13, 14, 18, i % 2 ? pink.light : pink.base), 1, i * 60)) +
    dot(0, -74, 10, yellow.base),
);
