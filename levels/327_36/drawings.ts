/** An aquarium at night: a pool, a bay behind the house, and a stage. */
import { picture } from 'art';
import { type Held, held } from 'art/figure';
import { mix, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

/**
 * Each tone is a set of shades, of which the drawings use `light`, `base`, `dark` and `deep`.
 */
const { white, grey, ink, cream, sand, wood, walnut, red, coral, pink, orange, yellow, green, mint, teal, sky, blue, violet } = TONES;

// the pool
const fish = (c: typeof coral, nods: boolean): Svg =>
  path('M30 0L62 -24V24Z', c.dark) +
  oval(0, 0, 42, 26, c.base) +
  oval(-6, -8, 24, 9, c.light) +
  (nods ? line('M-28 -2q6 6 12 0', ink.deep, 4) : dot(-22, -4, 5, ink.deep));
/**
 * Two equal arcs from y 250 upwards; `t` mirrors the first bend, which gives the S. With `h` 200
 * the tip is at 50. The green blade beside it is 70 high whatever `h` is. The feet are covered by
 * the floor that `tank` paints later, from 236 down.
 */
const weed = (x: number, h: number): Svg =>
  line(`M${x} 250q-22 ${-h / 4} 0 ${-h / 2}t0 ${-h / 2}`, teal.dark, 14) + line(`M${x + 20} 250q18 -30 0 -70`, green.dark, 11);
/** Higher than any screen, and lit from inside. */
export const tank = flat(
  box(-360, -700, 720, 960, mix(sky.deep, blue.deep, 0.4)) +
    path('M-300 -700H-140L-240 260H-360V-300ZM60 -700H190L120 260H-40Z', sky.base, 'opacity=".16"') +
    at(-170, -210, fish(coral, true), 0.9) +
    at(130, -290, fish(yellow, true), 0.7) +
    at(-60, -330, fish(pink, true), 0.5) +
    at(300, -40, fish(orange, true), 0.8) +
    at(-310, 30, fish(mint, true), 0.7) +
    [-330, -250, 70, 280].map((x, i) => weed(x, 150 + (i % 3) * 50)).join('') +
    times(12, (i) => dot(-320 + ((i * 131) % 640), -400 + ((i * 173) % 600), 5 + (i % 3) * 3, sky.light, 'opacity=".5"')) +
    line('M-330 -180L-250 -330M-300 -120L-180 -340', white.light, 9, 'opacity=".25"') +
    box(-360, 236, 720, 34, ink.base) +
    box(-360, 236, 720, 12, grey.dark),
);
/**
 * Later strings paint over earlier ones, so the order is the depth: tiles, rim, water, ripples.
 * The grey oval is the white one moved down by 12, and what still shows of it is the thickness of
 * the rim.
 */
export const pool = flat(
  box(-360, -80, 720, 900, mix(teal.dark, ink.base, 0.55)) +
    times(22, (i) => line(`M-360 ${-80 + i * 42}H360`, ink.dark, 3, 'opacity=".35"')) +
    times(10, (i) => line(`M${-330 + i * 74} -80V820`, ink.dark, 3, 'opacity=".35"')) +
    oval(0, 62, 386, 128, grey.dark) +
    oval(0, 50, 386, 128, white.base) +
    oval(0, 54, 352, 106, sky.dark) +
    oval(0, 66, 330, 88, sky.base) +
    line('M-220 40q40 -18 80 0t80 0M60 96q34 -14 68 0t68 0M-120 122q30 -12 60 0', white.light, 6, 'opacity=".7"'),
);
/**
 * Planks 16 high at steps of 19 leave gaps of 3, through which the dark back shows. The crate
 * stands on y 0, so its origin is at the foot.
 */
export const crate = picture(
  shadow(122) +
    box(-58, -56, 116, 56, wood.dark, 6) +
    times(3, (i) => box(-58, -56 + i * 19, 116, 16, wood.base, 5)) +
    box(-52, -58, 14, 58, wood.light, 4) +
    box(38, -58, 14, 58, wood.light, 4),
);
/**
 * The argument is the minute hand's turn in degrees, not a number of minutes; the hour hand turns
 * a twelfth as far. Both hands reach 4 past the centre, where the last dot covers the pivot.
 */
const clock = (minute: number): Svg =>
  dot(0, 0, 62, red.dark) +
  dot(0, 0, 52, white.light) +
  times(12, (i) => at(0, 0, box(-2.5, -46, 5, 10, ink.base, 2), 1, i * 30)) +
  at(0, 0, box(-4, -26, 8, 30, ink.deep, 4), 1, minute / 12) +
  at(0, 0, box(-3, -42, 6, 46, red.base, 3), 1, minute) +
  dot(0, 0, 6, ink.deep);
/**
 * 22 degrees at 6 to the minute is a little under four minutes before twelve; the hour hand is not
 * quite 2 degrees short.
 */
export const late = picture(clock(-22));
/**
 * At 0 both hands point straight up, the red one over the dark one. The yellow strokes start at x
 * 66, just outside the rim of 62.
 */
export const midnight = picture(clock(0) + pair(line('M66 -40l16 -10M72 -8h18', yellow.base, 7)));
/**
 * The dark sheet is the same box moved by 4 and 6, and serves as the shadow. The red dot is
 * centred on the upper edge, so half of it sticks out.
 */
export const note = picture(
  box(-48, -58, 96, 116, mint.dark, 8, 'transform="translate(4 6)"') +
    box(-48, -58, 96, 116, mint.light, 8) +
    write(0, -22, '守则', { size: 36, fill: teal.deep }) +
    line('M-32 8H32M-32 24H32M-32 40H12', mint.dark, 6) +
    dot(0, -58, 9, red.base),
);
/**
 * The deep oval is smaller than the light one by 10 and 5, which leaves the lip of the bowl.
 */
export const bowl = picture(
  path('M-60 -38H60L46 0H-46Z', coral.base) +
    oval(0, -38, 60, 13, coral.light) +
    oval(0, -37, 50, 8, coral.deep) +
    write(0, -14, '饭', { size: 22, fill: white.light }),
);
/**
 * Both paths start with the same curve, so the red band follows the neckline exactly; change it in
 * both or a white edge shows.
 */
export const bib = picture(
  path('M-30 -22Q0 0 30 -22L40 26Q0 56 -40 26Z', white.light) +
    path('M-30 -22Q0 0 30 -22L32 -10Q0 12 -32 -10Z', red.base) +
    at(0, 18, prop('fish', 38)),
);
/**
 * They start at y -40, the lower edge of the lid, and are painted before it, so they seem to come
 * out from behind. Being part of `lid`, they go wherever it goes.
 */
const feelers: Svg = line('M-14 -40Q-30 -84 -50 -76M10 -40Q20 -90 44 -84', coral.base, 5);
/**
 * Shares its origin with `lid`: the opening lies at -44 and the lid's edge at -40, 6 wider on
 * either side, so the two close without an offset.
 */
export const basin = picture(path('M-56 -44H56L44 0H-44Z', blue.base) + oval(0, -44, 56, 12, blue.light) + oval(0, -43, 47, 8, blue.deep));
export const lid = picture(
  feelers + path('M-62 -40Q0 -84 62 -40Z', grey.base) + path('M-44 -46Q-10 -68 20 -64', grey.light) + dot(0, -66, 9, ink.base),
);
/**
 * The path holds only the two left corners; `pair` adds the right ones. The bar ends at 92, inside
 * the frame's 96.
 */
export const scanned = flat(
  pair(line('M-96 -60V-96H-60M-96 60V96H-60', green.base, 13)) +
    box(-92, -5, 184, 10, red.base, 5) +
    write(0, 134, '已识别', { size: 40, fill: green.light }),
);

// the bay
export const sea = flat(
  path('M-360 0H360V440Q240 470 120 440T-120 446T-360 436Z', mix(sky.deep, ink.deep, 0.05)) +
    times(20, (i) => box(-360, i * 20, 720, 21, mix(mix(sky.deep, ink.deep, 0.4), mix(sky.deep, ink.deep, 0.05), i / 19))) +
    line('M-360 438Q-240 464 -120 446T120 440T360 440', white.base, 9, 'opacity=".8"') +
    times(16, (i) => line(`M${-330 + ((i * 143) % 600)} ${24 + i * 24}q14 -9 28 0t28 0`, sky.light, 4, 'opacity=".4"')) +
    times(7, (i) => box(110 + ((i * 37) % 60), 12 + i * 15, 70, 5, yellow.light, 2, 'opacity=".6"')),
);
/**
 * The origin lies near the top and the foot at y 60. So `Bay` can put a rock at -190 and its seal
 * at -186 and have the seal sit on it.
 */
export const rock = picture(
  path('M-118 60Q-124 4 -74 -10Q-30 -30 20 -18Q88 -22 108 16Q122 40 118 60Z', grey.dark) +
    path('M-104 18Q-84 -6 -50 -8Q20 -22 80 0Q30 14 -20 6Q-70 6 -104 18Z', grey.base),
);
/**
 * The pole runs from -70 to 14. `Bay` hangs the note at 60, which is -60 in here because y points
 * down in a drawing, so it sits at the top of the pole.
 */
export const buoy = picture(
  oval(0, 62, 84, 16, sky.light, 'opacity=".5"') +
    path('M-64 52L-44 10H44L64 52Q0 78 -64 52Z', red.base) +
    path('M-54 30H54L60 46H-60Z', white.light) +
    box(-6, -70, 12, 84, ink.base, 4),
);
/**
 * Post, board and height of the text are the same as in `noChange`. They are front and back of one
 * sign in `Bay`, so a change of size belongs in both.
 */
export const parking = picture(
  box(-6, -20, 12, 74, walnut.dark, 4) +
    box(-78, -66, 156, 58, blue.dark, 10) +
    box(-72, -60, 144, 46, blue.base, 7) +
    write(0, -36, '停车五块', { size: 32, fill: white.light }),
);
export const noChange = picture(
  box(-6, -20, 12, 74, walnut.dark, 4) + box(-78, -66, 156, 58, walnut.dark, 10) + write(0, -36, '不找零', { size: 34, fill: white.light }),
);
/**
 * Drawn around its own middle, so `turn` tilts it without moving it away from `x` and `y`.
 */
const chilli = (x: number, y: number, turn: number): Svg =>
  at(x, y, path('M-20 -4Q0 -14 22 4Q0 8 -20 4Z', red.base) + line('M-20 0l-9 -5', green.base, 5), 1.2, turn);
/**
 * The radii must fall, or a bigger oval would hide the ones before it. Each is 0.36 as high as
 * wide: 152 gives about 55. The holes in the pale slice sit one radian apart, so six of them
 * nearly close the circle, with a slightly wider gap at the end.
 */
export const oil = picture(
  [152, 116, 78, 38].map((r, i) => oval(0, 0, r, r * 0.36, i % 2 ? orange.base : red.dark)).join('') +
    chilli(-96, 6, 12) +
    chilli(84, -18, -20) +
    chilli(16, 34, 30) +
    chilli(-20, -32, -8) +
    at(102, 20, dot(0, 0, 19, cream.light) + times(6, (i) => dot(Math.cos(i) * 11, Math.sin(i) * 11, 3.4, sand.dark)), [1, 0.6]),
);

// the stage
export const stage = flat(
  box(-360, -1000, 720, 1120, mix(violet.deep, ink.deep, 0.3)) +
    path('M-240 -1000L-420 120H-60ZM240 -1000L60 120H420Z', yellow.light, 'opacity=".13"') +
    pair(times(9, (i) => path(`M${360 - i * 7} -1000h-14q-26 600 ${i * 4 - 20} 1120h40Z`, i % 2 ? red.deep : red.dark))) +
    path('M-360 100H360V900H-360Z', walnut.dark) +
    times(9, (i) => path(`M${-40 * (i - 4) - 18} 100h36L${-92 * (i - 4) + 42} 900h-84Z`, i % 2 ? walnut.base : wood.dark)) +
    box(-360, 96, 720, 12, orange.dark),
);
/**
 * Eight folds of 46 make 368, the width of the yellow hem; whoever changes one number has to
 * change the other, and the shift in `leftCurtain`.
 */
const folds: Svg =
  times(8, (i) => path(`M${i * 46} -1160h46q8 740 0 1240q-23 26 -46 0Z`, i % 2 ? red.base : red.dark)) + box(0, 40, 368, 18, yellow.base);
/**
 * Moved by its full width, it ends at x 0, where the right one begins. Closed they meet in the
 * middle and reach 8 beyond 360 on each side.
 */
export const leftCurtain = flat(at(-368, 0, folds));
export const rightCurtain = flat(folds);
/** Two heads, and a tail. */
export const monster = flat(
  `<g opacity=".55">${
    path('M-130 220Q-150 20 -90 -60Q-60 -110 0 -100Q70 -100 90 -20Q130 120 110 220Z', ink.deep) +
    dot(-20, -150, 84, ink.deep) +
    dot(-20, -250, 36, ink.deep) +
    dot(136, -30, 60, ink.deep) +
    path('M90 160Q200 190 250 110Q290 150 250 200Q290 230 260 270Q180 270 90 220Z', ink.deep) +
    dot(-48, -160, 13, yellow.light) +
    dot(8, -160, 13, yellow.light) +
    dot(118, -40, 8, yellow.light) +
    dot(152, -40, 8, yellow.light)
  }</g>`,
);
/**
 * The dark hollow has a radius of 32 around (0, -12). `redKnob` is drawn around the same point
 * with 26, so a ring of 6 stays visible when both share a place.
 */
export const button = picture(box(-44, -56, 88, 112, grey.base, 14) + write(0, 38, '拉幕', { size: 27, fill: ink.deep }) + dot(0, -12, 32, ink.base));
export const redKnob = picture(dot(0, -12, 26, red.base) + oval(-6, -22, 12, 7, red.light));
/**
 * Seven ribs fan out from (0, -30), 54 apart at the top. `i - 3` runs from -3 to 3, and its
 * absolute value lowers the outer ones: the middle rib's shoulders are at -310, the outermost at
 * -208. The lower lip comes last and covers where they meet.
 */
export const shell = picture(
  shadow(330) +
    path('M-170 -90Q-190 -330 0 -350Q190 -330 170 -90Q90 -20 0 -20Q-90 -20 -170 -90Z', pink.dark) +
    times(7, (i) =>
      path(
        `M0 -30L${(i - 3) * 54 - 22} ${-310 + Math.abs(i - 3) * 34}Q${(i - 3) * 54} ${-350 + Math.abs(i - 3) * 36} ${(i - 3) * 54 + 22} ${-310 + Math.abs(i - 3) * 34}Z`,
        i % 2 ? pink.base : pink.light,
      ),
    ) +
    path('M-180 -96Q0 -40 180 -96Q170 0 0 4Q-170 0 -180 -96Z', coral.base) +
    path('M-168 -84Q0 -32 168 -84Q90 -44 0 -44Q-90 -44 -168 -84Z', coral.light),
);

// the jukebox's cards
const card = (art: Svg, tone: typeof red): Svg => box(-210, -170, 420, 340, tone.dark, 24) + box(-198, -158, 396, 316, tone.light, 18) + art;
/**
 * `card` puts its picture on top without clipping it, so whatever is passed has to fit the inner
 * 396 by 316 by itself.
 */
export const silent = flat(card(at(0, 0, prop('muted-speaker', 190)), grey));
export const wakes = flat(
  card(
    at(0, 10, prop('seal', 200)) +
      line('M-120 -60l-34 -16M-116 -20l-40 2M120 -70l34 -18M124 -26l40 0', red.base, 12) +
      write(0, -118, '哇——！', { size: 54, fill: red.base }),
    violet,
  ),
);
/**
 * The lower cone has a radius of 54 in a box that is 70 to either side, and 16 are left between
 * the two cones.
 */
export const dances = flat(
  card(
    box(-70, -120, 140, 236, ink.base, 16) +
      dot(0, -62, 34, yellow.base) +
      dot(0, 42, 54, orange.base) +
      dot(0, 42, 24, yellow.light) +
      pair(at(132, 0, prop('musical-note', 70))),
    orange,
  ),
);
export const marries = flat(card(at(0, 0, prop('bouquet', 230)), coral));

// after work
export const moon = flat(
  dot(0, 0, 330, yellow.light, 'opacity=".14"') +
    dot(0, 0, 268, yellow.light) +
    dot(-90, -70, 40, cream.base) +
    dot(110, 40, 60, cream.base) +
    dot(20, -160, 24, cream.base),
);
/**
 * The stars are scattered by remainders, not by chance, so the sky is the same each time. Star 4
 * has 788 % 700 = 88, hence x -262, and 596 - 900 = -304 for y. All stay above the water, which
 * begins at 150.
 */
export const night = flat(
  box(-360, -1000, 720, 1400, mix(blue.deep, ink.deep, 0.45)) +
    times(30, (i) => dot(-350 + ((i * 197) % 700), -900 + ((i * 149) % 900), 2 + (i % 3), white.light)) +
    box(-360, 150, 720, 90, mix(sky.deep, blue.deep, 0.3)) +
    times(8, (i) => box(-150 + ((i * 67) % 260), 158 + i * 9, 90, 4, yellow.light, 2, 'opacity=".7"')),
);
/**
 * Dashes of 96 at steps of 160 leave gaps of 64. The last runs from 300 to 396, past the edge, so
 * the line doesn't seem to stop there.
 */
export const road = flat(
  box(-360, 0, 720, 800, mix(ink.base, violet.dark, 0.3)) +
    box(-360, 0, 720, 16, grey.base) +
    times(5, (i) => box(-340 + i * 160, 130, 96, 14, yellow.base, 5)),
);
/**
 * Each bar crosses the whole wheel, so eight over half a turn make sixteen spokes; a full turn
 * would draw them twice. At 74 from the centre they reach just into the light rim, which runs from
 * 72 to 78.
 */
const wheel = (x: number): Svg =>
  at(
    x,
    0,
    dot(0, 0, 92, ink.deep) +
      dot(0, 0, 78, grey.light) +
      dot(0, 0, 72, mix(blue.deep, ink.base, 0.4)) +
      times(8, (i) => at(0, 0, box(-2, -74, 4, 148, grey.light), 1, i * 22.5)) +
      dot(0, 0, 13, ink.base),
  );
/**
 * The wheels come first, so that the frame lies over them. `handlebar` is a picture of its own
 * because `Home` places it after the rider; it starts at (118, -184), where the steering post
 * ends, and fits only with the same position and scale.
 */
export const bicycle = picture(
  wheel(-170) +
    wheel(170) +
    line('M-188 0L-4 -62L124 -130L188 0M-4 -62L10 0L124 -130M-188 0H10M118 -184L130 -120', red.base, 15) +
    box(-54, -76, 100, 20, walnut.deep, 10) +
    line('M-290 -72H-60M-270 -72L-206 -4', ink.base, 13) +
    dot(10, 0, 24, yellow.base) +
    at(144, -140, dot(0, 0, 22, yellow.light) + path('M16 -14L190 -70V90L16 14Z', yellow.light, 'opacity=".3"')),
);
/** Long enough for whoever sits upright. */
export const handlebar = picture(line('M118 -184Q62 -184 60 -100', ink.dark, 13) + line('M61 -134L60 -100', walnut.base, 20));
/**
 * Rows repeat after three drops, at 0, 26 and 52. The lowest tip is at 62, above the puddle's edge
 * at 69.
 */
export const drops = flat(
  times(7, (i) => at(i * 26 - 80, (i % 3) * 26, path('M0 -16Q13 4 0 10Q-13 4 0 -16Z', sky.light))) + oval(0, 84, 120, 15, sky.base, 'opacity=".6"'),
);
/**
 * The posts begin at 20 and overlap the planks by 6, so no gap opens. In `Home` it stands at x
 * 430, which puts its left end at 70.
 */
export const pier = flat(
  box(-360, 0, 720, 26, wood.base) + times(6, (i) => box(-340 + i * 130, 20, 24, 120, walnut.dark)) + box(-360, 0, 720, 9, wood.light),
);
/**
 * The origin is the middle of the board; the ropes reach up to -400, so it can hang well below the
 * top of the screen.
 */
export const offDuty = picture(
  line('M-90 -40V-400M90 -40V-400', grey.base, 7) +
    box(-120, -42, 240, 84, red.dark, 14) +
    box(-110, -33, 220, 66, red.base, 9) +
    write(0, 2, '今日下班', { size: 46, fill: yellow.light }),
);

// and who stays
export const overtime = picture(
  at(
    0,
    0,
    box(-170, -86, 340, 172, red.base, 20) + box(-150, -68, 300, 136, cream.light, 12) + write(0, 4, '加班', { size: 116, fill: red.base }),
    1,
    -10,
  ),
);
/**
 * Almost clear, so that what is behind stays visible. `Overtime` places it between `boss` and
 * `new`, which puts her behind the pane and him before it.
 */
export const glass = flat(
  box(-360, -1000, 720, 2000, sky.base, 0, 'opacity=".2"') +
    path('M-300 -700L-60 -1000H60L-360 -200V-560ZM120 1000L360 420V640L220 1000Z', white.light, 'opacity=".16"'),
);

/** What he cooks there: a sheet with a frill, longer than his chopsticks. */
export const tripe: Held = {
  ...held('chopsticks'),
  size: 118,
  art:
    held('chopsticks').art +
    path('M17 3Q10 0 5 4Q7 6 4 8Q6 10 3 12Q5 14 2 16Q4 18 3 21Q5 20 6 23Q8 21 10 23Q11 20 13 21Q12 18 14 17Q13 14 16 13Q15 10 18 9Z', grey.light) +
    path('M16 4Q11 2 7 5Q6 12 5 19Q9 20 12 18Q13 11 17 8Z', grey.dark) +
    line('M13 5Q10 11 9 18M10 5Q7 11 7 18M15 6Q13 10 12 16', grey.light, 0.8),
};
