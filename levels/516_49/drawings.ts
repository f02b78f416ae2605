/** A family of bears under a hill of snow. */
import { picture } from 'art';
import type { Held, Look } from 'art/figure';
import { ROLE, SKIN, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { patch } from 'art/places/air';
import { prop } from 'art/props';
import { at, box, clip, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

/**
 * A tone such as `white` or `lime` goes whole into `den` and `ground`, which pick its light, base
 * and dark themselves.
 */
const { walnut, wood, white, sky, orange, red, lime, yellow, cream, green, sand, ink, teal, coral, violet } = TONES;

/**
 * Spread over another look, `hat: null` replaces the hat that stood there, where leaving the key
 * out would keep it.
 */
export const FUR = {
  outfit: 'fur',
  dyes: { main: 'brown', second: 'cream', trim: 'cream', legs: 'brown', shoes: 'bark' },
  hat: null,
  extras: ['bearEars'],
} as const satisfies Partial<Look>;

// the den, in winter and in spring
const den = (cover: { light: string; base: string; dark: string }, earth: Svg): Svg =>
  path('M-400 -216Q-300 -262 -190 -236T20 -246T230 -234T400 -250V260H-400Z', cover.base) +
  path('M-400 -216Q-300 -262 -190 -236T20 -246T230 -234T400 -250V-226Q300 -214 230 -212T20 -222T-190 -212T-400 -190Z', cover.light) +
  path('M-350 -90Q-346 -186 -250 -186H250Q346 -186 350 -90V260H-350Z', cover.dark) +
  clip(path('M-336 -84Q-332 -172 -244 -172H244Q332 -172 336 -84V260H-336Z', walnut.dark), earth);
/**
 * The remainders scatter the stones the same way in each drawing, without chance. Stone 4 lies at
 * x = -320 + 692 % 640 = -268 and y = -150 + 284 % 190 = -56, with radii 21 and 13. `den` clips
 * all this to the hollow, so it may run over the edges.
 */
const earth =
  box(-350, -180, 700, 460, walnut.base) +
  times(15, (i) => oval(-320 + ((i * 173) % 640), -150 + ((i * 71) % 190), 14 + (i % 3) * 7, 9 + (i % 3) * 4, walnut.dark, 'opacity=".6"')) +
  pair(line('M200 -176q-8 40 16 58t-6 44M262 -176q14 30 -2 52', wood.dark, 7));
/**
 * The glow is added after the den and so lies over the earth.
 */
export const inWinter = picture(den(white, earth) + patch(0, -60, 330, 190, yellow.light, 0.5));
/**
 * Same hill and same earth as in winter, so only the cover, the glow and the flowers differ when
 * one follows the other.
 */
export const inSpring = picture(
  den(lime, earth) +
    patch(0, -60, 330, 190, yellow.light, 0.6) +
    times(12, (i) => {
      // Twelve flowers from -345 to 337, which stays inside the hill's 800 units. Five petals
      // turned by 72 degrees each close the circle, and the yellow dot comes last to cover their
      // roots.
      const x = -345 + i * 62;
      return (
        line(`M${x} -214v-30`, green.dark, 5) +
        times(5, (n) => at(x, -250, oval(0, -9, 6, 9, i % 2 ? TONES.pink.base : white.light), 1, n * 72)) +
        dot(x, -250, 6, yellow.base)
      );
    }),
);
/**
 * Three layers, each painted over the one before and starting lower, at about 0, 150 and 260. All
 * reach down to 760, so the ground can be moved up without baring its lower edge. The last is
 * see-through and only darkens the second.
 */
const ground = (c: { light: string; base: string; dark: string }): Svg =>
  path('M-400 0Q-240 -22 -60 -6T400 -10V760H-400Z', c.light) +
  path('M-400 150Q-200 110 20 150T400 130V760H-400Z', c.base) +
  path('M-400 260Q-240 230 -40 262T400 250V760H-400Z', c.dark, 'opacity=".35"');
/**
 * Takes the evening light, as the fir does; the meadow goes without.
 */
export const snow = picture(ground(white), { light: 'evening' });
/**
 * Used twice in spring, once behind the bed and once in front of it.
 */
export const meadow = picture(ground(lime));
/**
 * Three tiers, 62 apart and each a fifth of the full size smaller: scales 1, 0.8 and 0.6. They are
 * painted from the bottom up, so each covers the tip of the one below. The origin is near the foot
 * of the trunk.
 */
export const fir = picture(
  box(-12, -30, 24, 34, walnut.dark, 4) +
    times(3, (i) =>
      at(
        0,
        -30 - i * 62,
        path('M-92 0Q0 22 92 0L0 -118Z', teal.dark) + path('M-50 -54L0 -118L50 -54Q30 -44 16 -56Q0 -40 -16 -56Q-34 -42 -50 -54Z', white.light),
        1 - i * 0.2,
      ),
    ),
  { light: 'evening' },
);
/**
 * The upper board runs from -44 to 6, so its middle is at -19. The scene sets the bar and its
 * label at y 18, counted upwards there, to land on it.
 */
export const pole = picture(
  box(-7, -4, 14, 70, wood.dark, 4) +
    box(-62, -40, 124, 52, wood.dark, 10) +
    box(-62, -44, 124, 50, wood.light, 10) +
    line('M-44 -30h30M20 -8h26', wood.base, 4),
);
/**
 * Centred on its own origin and 112 wide, which leaves 6 of the 124 wide board free at either end.
 */
export const filling = flat(box(-56, -20, 112, 40, orange.base, 8));

// the bed
export const pillows = picture(
  box(-322, -84, 644, 150, wood.dark, 26) +
    times(9, (i) => box(-306 + i * 69, -74, 58, 130, wood.base, 16)) +
    pair(
      path('M60 -64Q168 -104 276 -64Q300 0 276 62H60Q38 0 60 -64Z', white.base) +
        path('M72 -54Q168 -88 264 -54Q280 -20 274 10Q168 -20 62 10Q56 -20 72 -54Z', white.light),
    ) +
    times(8, (i) =>
      at(-290 + i * 82, 50 - (i % 2) * 8, path('M-18 0Q0 -16 18 0Q0 14 -18 0Z', [orange.base, lime.dark, red.base][i % 3] ?? ''), 1, i * 50),
    ),
);
/**
 * Drawn around the origin and about 52 wide, so that `patches` can turn and scale it in place.
 */
const LEAF = 'M0 -26Q8 -14 20 -18Q14 -4 26 4Q12 8 12 20Q2 14 0 28Q-2 14 -12 20Q-12 8 -26 4Q-14 -4 -20 -18Q-8 -14 0 -26Z';
/**
 * `patches` picks by remainder, so a colour added here shifts those of the quilt and the hoods
 * alike.
 */
const PATCHES = [orange.base, red.base, yellow.dark, lime.dark, coral.base, wood.base];
/**
 * Covers an area centred on the origin with squares, each with a leaf. Columns and rows are
 * rounded up, so the last ones may stick out to the right and below, and the callers clip them.
 * For 700 by 216 at size 90 that makes 8 by 3 patches, reaching x = 370 and y = 162.
 */
const patches = (w: number, h: number, size: number): Svg =>
  times(Math.ceil(w / size) * Math.ceil(h / size), (i) => {
    // Has to be the same number of columns as in the count above, or the rows would break in the
    // wrong place.
    const across = Math.ceil(w / size);
    // The column is the remainder and the row the quotient. With 8 columns, patch 10 is in column
    // 2 of row 1, at x = 180 - 350 = -170 and y = 90 - 108 = -18.
    const [x, y] = [(i % across) * size - w / 2, Math.floor(i / across) * size - h / 2];
    // Steps of 5 through six colours go backwards by one, so neighbours in a row differ. Patch 10
    // in row 1 of the quilt gets (50 + 2) % 6 = 4, the coral one.
    const fill = PATCHES[(i * 5 + Math.floor(i / across) * 2) % PATCHES.length] ?? '';
    return box(x, y, size, size, fill) + at(x + size / 2, y + size / 2, path(LEAF, cream.light, 'opacity=".6"'), size / 100, i * 40);
  });
/**
 * The scene's `CLOTH` outlines this shape for touches, with y counted upwards, so the two have to
 * change together.
 */
const QUILT = 'M-326 -76Q-240 -104 -160 -78T0 -78T160 -78T326 -76L338 104H-338Z';
/**
 * The board at the foot is painted after the cloth and hides its lower edge at 104. The cream hem
 * follows the upper edge 8 units further down.
 */
export const quilt = picture(
  clip(path(QUILT, orange.base), patches(700, 216, 90)) +
    line('M-322 -68Q-240 -96 -160 -70T0 -70T160 -70T322 -68', cream.light, 14) +
    box(-356, 92, 712, 44, wood.dark, 22) +
    box(-356, 88, 712, 38, wood.base, 19) +
    pair(oval(342, 108, 18, 22, wood.light) + oval(342, 108, 9, 12, wood.dark)),
);
/** One more, right over the head. */
const HOOD = 'M-104 150Q-118 20 -92 -60Q-66 -126 0 -126T92 -60Q118 20 104 150Z';
/**
 * Without the `Z` the seam stays open and draws no line across the bottom, from one corner to the
 * other. `more` comes last and lies over patches and seam.
 */
const hoodOf = (more: Svg): Svg => clip(path(HOOD, violet.dark), patches(240, 300, 60)) + line(HOOD.replace('Z', ''), cream.light, 8) + more;
/**
 * The same outline once more as a shade, which darkens patches and seam together.
 */
export const hood = picture(hoodOf(path(HOOD, ROLE.shade, 'opacity=".35"')));
/**
 * Shares cloth and shade with `hood`, and both hang at the same height on a bear, so only the
 * light tells the two apart. Eight rays at 45 degrees go round once, and the screen is painted
 * after them to stay in front.
 */
export const shining = flat(
  hoodOf(
    path(HOOD, ROLE.shade, 'opacity=".35"') +
      times(8, (i) => at(0, 0, path('M-12 -50L0 -128L12 -50Z', yellow.light, 'opacity=".75"'), 1, i * 45)) +
      // With a film on it: a mere white card could be anything.
      box(-40, -60, 80, 120, ROLE.black, 14) +
      box(-34, -50, 68, 100, white.light, 6) +
      path('M-13 -20L21 0L-13 20Z', red.base),
  ),
);

/**
 * The cord ends at -30, behind the loudspeaker, which is painted over it.
 */
export const horn = picture(line('M0 -70V-30', wood.dark, 6) + at(0, 0, prop('loudspeaker', 96)));
/**
 * The runner comes before the planks, which therefore lie on top of it. Two planks 23 high at a
 * distance of 27 leave a gap of 4 between them.
 */
export const sledge = picture(
  box(-346, 52, 692, 16, ROLE.shade, 8, 'opacity=".2"') +
    line('M-352 50H330Q362 50 356 14Q350 -8 332 0', red.dark, 13) +
    times(2, (i) => box(-340, -6 + i * 27, 676, 23, i ? wood.base : wood.light, 8)) +
    times(4, (i) => box(-280 + i * 180, 40, 18, 14, red.dark)),
);
/**
 * The middle toe sits 4 higher than the outer two. The bears' raised paw and the one the boy holds
 * out are this same picture.
 */
export const paw = picture(
  path('M0 -36C42 -36 46 2 36 22C28 38 -28 38 -36 22C-46 2 -42 -36 0 -36Z', walnut.dark) +
    oval(0, 6, 17, 13, sand.dark) +
    times(3, (i) => oval(-20 + i * 20, -17 - (i % 2) * 4, 7.5, 8.5, sand.dark)),
);

// what is tried
const exam = (w: number, h: number, size: number): Svg =>
  box(-w / 2, -h / 2 + 8, w, h, ROLE.shade, 18, 'opacity=".25"') +
  box(-w / 2, -h / 2, w, h, cream.light, 18) +
  times(6, (i) => line(`M${-w / 2 + 24} ${-h / 2 + (i + 1) * (h / 7)}H${w / 2 - 24}`, sky.base, 2.5)) +
  write(0, -h * 0.3, '附加题', { size: size * 1.1, fill: red.base }) +
  write(0, -h * 0.04, '盘里剩一个饺子，', { size, fill: ROLE.ink }) +
  write(0, h * 0.12, '归谁？', { size, fill: ROLE.ink });
/**
 * The writing ends above the middle of the lower half; the scene lays the dish into the room left
 * there, 150 below the centre.
 */
export const card = picture(exam(460, 400, 46));
/**
 * This one lies on the sledge and is dragged, while `card` is what opens large. It has only the
 * heading and a question mark, as the whole question would not fit.
 */
export const smallCard = picture(
  box(-38, -48, 76, 96, white.dark, 6) +
    box(-38, -50, 76, 94, cream.light, 6) +
    write(0, -20, '附加题', { size: 21, fill: red.base }) +
    write(0, 18, '？', { size: 46, fill: ROLE.ink }),
);
/** Pointed, and of steel: a square blue one, held up, could be a sign. */
export const shovel: Held = {
  art:
    line('M16 31V4', wood.dark, 2.4) +
    path('M7.5 9Q6 -4 9 -8Q12 -12 16 -14Q20 -12 23 -8Q26 -4 24.5 9L19 11H13Z', ink.deep) +
    path('M9 8Q7.6 -4 10.3 -7Q13 -10.5 16 -12Q19 -10.5 21.7 -7Q24.4 -4 23 8L18.5 9.6H13.5Z', white.dark) +
    path('M16 -12Q19 -10.5 21.7 -7Q24.4 -4 23 8L18.5 9.6H16Z', sky.dark) +
    line('M16 10V0', ink.deep, 2),
  size: 118,
  grip: [16, 24],
};
/** Out of the fist around it, for a photo. */
export const twoFingers: Held = {
  art: line('M14 22L9 6M18 22L23 6', ROLE.ink, 5.6) + line('M14 22L9 6M18 22L23 6', SKIN.fair, 4.4),
  size: 92,
  grip: [16, 22],
};
/** At the nose of everybody who really sleeps. */
export const bubble = flat(
  dot(0, 0, 25, sky.light, 'opacity=".75"') + oval(-8, -9, 7, 5, white.light, '') + line('M17 -10A20 20 0 0 1 10 17', white.light, 3),
);
/**
 * Ten rays at 36 degrees close the circle. They begin 40 from the centre, which leaves the middle
 * of the face free.
 */
export const flash = flat(times(10, (i) => at(0, 0, path('M-9 -40L0 -130L9 -40Z', white.light, 'opacity=".9"'), 1, i * 36)));
/**
 * Stays a bare piece of SVG, not wrapped in `picture`, because the ending sews it onto the `face`
 * bone of a figure.
 */
export const rings = pair(
  line('M7 -41Q20 -29 33 -42', violet.dark, 6, 'opacity=".6"') + line('M10 -34Q20 -25 30 -34', violet.dark, 3.5, 'opacity=".5"'),
);
/**
 * Three overlapping discs make the cloud; the bowl comes last to stand on it.
 */
export const feast = picture(
  dot(-40, 0, 30, white.light) + dot(0, -16, 40, white.light) + dot(44, 0, 32, white.light) + at(0, -8, prop('steaming-bowl', 62)),
);

// what they leave
const scarfOf = (c: { base: string; dark: string }): Svg =>
  path('M-26 -58Q0 -46 26 -58V-44Q0 -32 -26 -44Z', c.base) + path('M8 -46L24 -48L30 -14L12 -16Z', c.dark);
/**
 * Each ball is a dark disc with a smaller light one set off a little, which leaves a shaded rim.
 * The scarf's place is fixed in `scarfOf`, so `herScarf` covers it exactly if both are drawn at
 * the same point.
 */
export const snowman = picture(
  dot(0, -26, 34, white.dark) +
    dot(-2, -28, 32, white.light) +
    dot(0, -78, 25, white.dark) +
    dot(-1, -79, 23, white.light) +
    scarfOf(green) +
    pair(dot(8, -84, 3.4, ink.deep)) +
    path('M0 -78L26 -72L0 -70Z', orange.base) +
    line('M-30 -36L-50 -58M30 -36L50 -58', walnut.dark, 5) +
    line('M-9 -64Q0 -58 9 -64', ink.deep, 3) +
    pair(dot(19, -99, 8, walnut.dark)),
);
/** Over the green one, where grandma has built it. */
export const herScarf = picture(scarfOf(violet));
/** Licked clean: one looks in, and nothing is left but a drop at its rim. */
const licked =
  path('M-38 -40Q-62 -4 -40 46Q0 56 40 46Q62 -4 38 -40Z', orange.base) +
  path('M14 -40Q40 -4 20 50Q32 49 40 46Q62 -4 38 -40Z', orange.dark, 'opacity=".6"') +
  oval(0, -40, 44, 16, cream.light) +
  oval(0, -40, 35, 11, ink.deep) +
  path('M-30 -32Q-22 -24 -14 -28V-12Q-18 -4 -23 -12Q-24 -22 -30 -32Z', yellow.light) +
  dot(0, 16, 25, cream.light) +
  times(3, (i) => at(i === 2 ? 0 : i * 20 - 10, i === 2 ? 24 : 7, path('M0 -10L9 -5V5L0 10L-9 5V-5Z', yellow.dark)));
/**
 * A quarter turn brings the mouth of the pot to the right, at about x = 25, and the spilt drop
 * lies just in front of it.
 */
export const emptyPot = picture(at(0, -26, licked, 0.62, 90) + oval(40, -4, 26, 7, yellow.dark));
/** All that is left of a snowman. */
export const puddle = picture(
  oval(0, 0, 40, 12, sky.dark) +
    oval(-4, -2, 32, 8, sky.light) +
    path('M-10 -12L26 -4L-8 2Z', orange.base) +
    line('M-8 -8l-12 -8M-8 -5l-14 0', green.base, 4),
);
/**
 * Each entry is x, y and turn, from the bottom row upwards, so upper pots are painted over lower
 * ones. A pot is centred on its origin and reaches about 49 below it at this scale; taking 50 off
 * makes y = 0 the floor.
 */
export const pots = picture(
  [
    [-150, 0, 0],
    [-60, 0, 12],
    [40, 0, -8],
    [140, 0, 90],
    [-100, -92, 0],
    [0, -92, -14],
    [92, -88, 10],
    [-44, -180, 8],
    [46, -176, 96],
    [0, -262, 0],
  ]
    .map(([x = 0, y = 0, turn = 0]) => at(x, y - 50, licked, 0.96, turn))
    .join(''),
);
