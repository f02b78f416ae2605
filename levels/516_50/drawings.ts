/** A town a thousand years old, opened last month. */
import { picture } from 'art';
import type { Look, MoodName } from 'art/figure';
import { ROLE, SKIN, TONES } from 'art/palette';
import { face, person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, clip, dot, line, oval, pair, path, STAR, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { TROUPE } from 'art/troupe';

/**
 * Each tone holds several shades, such as `base`, `light`, `dark` and `deep`; lime and pink are
 * read straight from `TONES` where they are needed.
 */
const { sand, wood, walnut, red, yellow, white, grey, blue, sky, cream, orange, coral, teal } = TONES;

/** 小雅, as all of them have hired her robe. */
export const PRINCESS: Look = { ...TROUPE.heroine, outfit: 'palace', hair: 'palace' };

/** Half a brick further in every other row. */
const bricks = (rows: number, y: number): Svg =>
  times(rows * 9, (i) => {
    // Nine bricks go to a row, so the running number gives the row by division and the column by
    // remainder: number 20 is row 2, column 2.
    const row = Math.floor(i / 9);
    // The step of 92 is a brick of 84 and a gap of 8, and odd rows start 46 further right. Number
    // 10 is row 1, column 1, and lands at -396 + 92 + 46 = -258.
    const x = -396 + (i % 9) * 92 + (row % 2) * 46;
    // Only some bricks show, by a fixed sum and not by chance, so the wall looks the same at each
    // drawing. In the first row number 0 gives 0 and is drawn, 1 gives 2 and is left out, and 3
    // gives 21 % 5 = 1 and is drawn.
    return (i * 7 + row * 3) % 5 < 2 ? box(x, y + row * 42, 84, 34, sand.base, 6, 'opacity=".55"') : '';
  });
/**
 * What comes later is painted over what came before, so the order is the depth. The bricks must
 * precede the arch, which hides those in its way. The sky's arch is 20 narrower on each side than
 * the dark one, and that difference is the stone rim of the gate.
 */
export const wall = picture(
  path('M-400 -284H400V140H-400Z', sand.light) +
    times(9, (i) => box(-394 + i * 90, -326, 58, 50, sand.light, 5) + box(-394 + i * 90, -326, 58, 12, cream.light, 5)) +
    box(-400, -284, 800, 16, sand.dark, 0, 'opacity=".5"') +
    bricks(9, -256) +
    path('M-134 140V-40Q-134 -150 0 -150T134 -40V140Z', sand.dark) +
    path('M-114 140V-36Q-114 -130 0 -130T114 -36V140Z', sky.light) +
    path('M-114 60Q-60 30 -20 56T60 44T114 62V140H-114Z', TONES.lime.base) +
    pair(path('M114 140V-36Q114 -84 82 -108V140Z', red.base) + times(3, (i) => dot(98, -20 + i * 50, 5, yellow.base))),
);
/**
 * The paving recedes by arithmetic alone. The cross lines fall at 34, 72, 134, 220 and 330, so the
 * gaps grow by 24 each time towards the viewer. The nine joints start 74 apart at the top and are
 * 190 apart at a depth of 420. The last strip covers the edge where they begin.
 */
export const ground = picture(
  box(-400, 0, 800, 800, sand.base) +
    times(5, (i) => line(`M-400 ${34 + i * i * 12 + i * 26}H400`, sand.dark, 4, 'opacity=".5"')) +
    times(9, (i) => line(`M${(i - 4) * 74} 0L${(i - 4) * 190} 420`, sand.dark, 4, 'opacity=".4"')) +
    box(-400, -8, 800, 14, sand.dark, 0, 'opacity=".6"'),
);

/**
 * The words are centred at -52 and not in the middle: the scene puts the progress bar and its
 * label at x 88, and the right end has to stay free for them.
 */
export const plaque = picture(
  box(-150, -27, 300, 62, ROLE.shade, 14, 'opacity=".25"') +
    box(-150, -32, 300, 62, yellow.dark, 14) +
    box(-141, -24, 282, 46, red.dark, 9) +
    write(-52, -1, '千年古镇', { size: 36, fill: yellow.light }),
);
/**
 * At 80 wide and placed at x 88 it runs from 48 to 128, which keeps it inside the red field of the
 * plaque, whose edge is at 141.
 */
export const gilding = flat(box(-40, -16, 80, 32, orange.base, 8));

/**
 * One scallop of the awning, 80 wide, so that the ten of them reach exactly from -400 to 400.
 * Number 3 starts at -160 and, being odd, is the lighter yellow.
 */
const counterFront = (i: number): Svg => path(`M${-400 + i * 80} 88h80v26q0 40 -40 40t-40 -40Z`, i % 2 ? yellow.light : yellow.base);
/**
 * The top widens from 362 to 400 on each side as it comes nearer, and the front starts at 88, just
 * before the top ends at 92, so no gap shows between them. The awning hangs over the front, and
 * the paper sign is tilted by 3 degrees.
 */
export const counter = picture(
  box(-400, -16, 800, 14, ROLE.shade, 0, 'opacity=".2"') +
    path('M-362 -6H362L400 92H-400Z', wood.light) +
    line('M-372 22H372M-384 56H384', wood.base, 4, 'opacity=".6"') +
    box(-400, 88, 800, 700, red.base) +
    times(10, counterFront) +
    at(4, 214, box(-142, -36, 284, 72, cream.light, 14) + write(0, 0, '上月出土', { size: 50, fill: red.dark }), 1, -3),
);

/** The treasure. Whoever has had a grandfather knows at once what it is. */
const jugArt =
  line('M-50 -52C-52 -112 26 -112 26 -60', blue.dark, 17) +
  line('M-50 -54C-50 -108 24 -108 24 -60', white.light, 8) +
  path('M30 -46L66 -98L104 -74L66 -14Z', white.base) +
  path('M42 -62L54 -80L92 -56L80 -38Z', blue.base) +
  at(86, -87, oval(0, 0, 25, 13, white.dark) + oval(0, -2, 21, 9, ROLE.inside), 1, 32) +
  path('M-84 8C-88 -44 -44 -66 0 -66S88 -44 84 8C80 50 44 68 0 68S-80 50 -84 8Z', white.light) +
  path('M-80 28Q0 56 80 28C72 54 40 68 0 68S-72 54 -80 28Z', blue.base) +
  line('M-70 -28Q0 -50 70 -28', blue.base, 6) +
  times(5, (i) => at(-10, -2, oval(0, -15, 9, 14, blue.base), 1, i * 72)) +
  dot(-10, -2, 7, yellow.base) +
  line('M32 8q16 -18 28 -2t-16 12M-64 8q10 -16 22 -4', blue.dark, 5);
/**
 * The art is kept apart as `jugArt` because `portrait` places the very same drawing at 0.78. A
 * change to it shows in both, and they have to stay recognisable as one jug.
 */
export const jug = picture(jugArt);
export const pedestal = picture(
  box(-62, -14, 124, 20, yellow.base, 6) +
    box(-52, 4, 104, 116, red.dark, 4) +
    box(-60, 108, 120, 20, yellow.dark, 6) +
    box(-48, 22, 96, 34, cream.light, 6) +
    write(0, 39, '御用酒壶', { size: 22, fill: red.dark }),
);

// what is tried
const sheet = (words: Svg): Svg => box(-46, -56, 92, 112, white.dark, 4) + box(-46, -58, 92, 110, cream.light, 4) + words;
/**
 * The same sheet that `givenUp` and `written` fill, still blank, with the brush laid over it.
 */
export const brush = picture(at(0, 0, sheet('')) + at(20, -6, prop('paintbrush', 92)));
/** How far she gets; then all of it is crossed out. */
const forgotten =
  box(-34, -46, 18, 18, 'none', 0, `stroke="${ROLE.ink}" stroke-width="5"`) +
  line('M-6 -44H30M12 -52V-22M-4 -22H28', ROLE.ink, 5) +
  line('M-42 -20L-22 -52L-10 -18L8 -54L20 -18L38 -50', red.base, 6) +
  line('M-14 2Q-14 -12 2 -12T18 3Q18 12 3 18V26', red.base, 8) +
  dot(3, 40, 5, red.base);
/**
 * The sheet is shrunk to 0.26 about the point 16, 16, so it spans roughly 4 to 28 across and ends
 * at 30 below. The grip at 7, 27 is therefore just inside its lower left corner, which suits the
 * right hand that `forgot` puts it in. A paper for the left hand needs the other corner.
 */
export const givenUp = { art: at(16, 16, sheet(forgotten), 0.26), size: 118, grip: [7, 27] } as const;
/** Held by its lower corner: no hand lies on the words, and they hide no face. */
export const written = {
  art: at(16, 16, sheet(write(0, -32, '喷', { size: 44, fill: ROLE.ink }) + write(0, 12, '嚏', { size: 44, fill: ROLE.ink })), 0.26),
  size: 118,
  grip: [25, 27],
} as const;
/** How one came here, on paper. */
export const ridden = { art: at(16, 16, sheet(prop('horse', 84)), 0.26), size: 118, grip: [7, 27] } as const;
/**
 * This goes into the left hand in `missed`, so the grip is at the lower right corner. It has the
 * size of a sheet but is coloured, and so it draws its own two boxes.
 */
export const travelled = {
  art: at(16, 16, box(-46, -56, 92, 112, TONES.orange.dark, 8) + box(-46, -58, 92, 110, yellow.base, 8) + prop('metro', 76), 0.26),
  size: 118,
  grip: [25, 27],
} as const;
/** Large enough to be seen behind a hand. */
export const cup = { art: at(16, 16, prop('bubble-tea', 32)), size: 100, grip: [16, 22] } as const;
/** Dark enough for a lump of silver before a white jug. */
export const ingot = {
  art:
    path('M0 10Q16 22 32 10Q31 29 16 29T0 10Z', grey.deep) +
    oval(16, 13, 9.4, 7.4, grey.deep) +
    oval(16, 13, 8, 6, grey.light) +
    path('M2.4 13.4Q16 24 29.6 13.4Q27.6 27 16 27T2.4 13.4Z', grey.base) +
    path('M2.4 13.4Q8 18.6 14 19.6L13 26.8Q4.4 25 2.4 13.4Z', grey.light) +
    path('M24 1L25.4 4.6L29 6L25.4 7.4L24 11L22.6 7.4L19 6L22.6 4.6Z', white.light),
  size: 112,
  grip: [16, 25],
} as const;

/**
 * The case is 20 by 30, and the art is clipped to the smaller glass inside it. Callers can
 * therefore paint a background as wide as the case, from 6 to 26, and still leave a black rim of
 * 1.4 at the sides.
 */
const screen = (art: Svg): Svg => box(6, 1, 20, 30, ROLE.black, 3.4) + clip(box(7.4, 3, 17.2, 25, white.light, 2), art);
/**
 * Sixteen cells in rows of four, each 3 wide with a gap of 0.4. A fixed sum decides which are
 * dark: the first row gives 0, 5, 3 and 1, so its second cell stays white.
 */
const code = times(16, (i) => ((i * 5) % 7 < 4 ? box(9.5 + (i % 4) * 3.4, 8 + Math.floor(i / 4) * 3.4, 3, 3, ROLE.ink) : ''));
/**
 * The cells reach from 9.5 to 22.7 across, so the white square from 8.6 to 23.6 leaves a thin
 * margin around them on the teal.
 */
export const codePhone = { art: screen(box(6, 2, 20, 28, teal.light) + box(8.6, 7, 15, 15, white.light) + code), size: 104, grip: [16, 26] } as const;
/** Whoever looks into it looks out of it. */
const mirrorPhone = (mood: MoodName) =>
  ({ art: screen(box(6, 2, 20, 28, sky.light) + at(16, 15, face(PRINCESS, mood, 22))), size: 112, grip: [16, 28] }) as const;
/**
 * The mood in the glass is the one the `horrified` guise gives her own face, as the winking one
 * below matches `selfie` and `caught`. Change a guise's mood and its phone has to follow.
 */
export const prisoner = mirrorPhone('scared');
export const selfie = mirrorPhone('winking');

/**
 * Each row is x, y and radius. The shine is placed by the radius, 30 percent of it up and to the
 * left: the pearl of 11 at -12, 22 has its shine at -15.3, 18.7. All rows have three numbers, so
 * the zero defaults never come into play.
 */
export const pearls = flat(
  [
    [-34, 6, 9],
    [-12, 22, 11],
    [18, 18, 9],
    [38, -2, 11],
    [-50, -20, 8],
    [54, -26, 8],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, walnut.deep) + dot(x - r * 0.3, y - r * 0.3, r * 0.3, white.light))
    .join(''),
);
/**
 * Three strokes through the centre make the six arms. The path is kept by itself because the flake
 * draws it twice.
 */
const flakeLine = 'M0 -15V15M-13 -8L13 8M-13 8L13 -8';
/**
 * The wide dark stroke comes first and the narrow white one on top, which leaves an outline of 2.5
 * on either side. It keeps the flake visible on a pale ground.
 */
const flake = line(flakeLine, sky.dark, 10) + line(flakeLine, white.light, 5);
/**
 * The flakes look strewn but their places are fixed: multiplying and taking the remainder spreads
 * them over 660 by 290. Number 5 gives 695 % 660 = 35, so x is -295, and 485 % 290 = 195, so y is
 * 255; its scale is 1.5 and it is turned by 100 degrees.
 */
export const snow = flat(
  times(16, (i) => at(-330 + ((i * 139) % 660), 60 + ((i * 97) % 290), flake, 0.8 + (i % 3) * 0.35, i * 20)) +
    line('M-60 0Q-80 60 -120 90M60 0Q80 60 120 90', sky.dark, 9, 'opacity=".8"'),
);

// what comes to light
const bareArm = box(-10, -4, 20, 40, SKIN.fair, 9);
/** With a dial: it hangs head over heels, and she wants it to be a sundial. */
const watch =
  box(-13, 0, 26, 48, ROLE.black, 6) +
  dot(0, 24, 27, ROLE.black) +
  dot(0, 24, 21, TONES.lime.light) +
  times(4, (i) => at(0, 24, box(-2, -19, 4, 6, ROLE.black), 1, i * 90)) +
  line('M0 24V38M0 24L10 18', ROLE.black, 4);
/**
 * The pieces are sewn to the bones of the two forearms, so they move with whatever pose the guise
 * takes.
 */
export const bareArms = [
  { bone: 'foreL', art: bareArm, isHigh: true },
  { bone: 'foreR', art: bareArm, isHigh: true },
] as const;
/**
 * The watch is on the left forearm because the `buzz` of the princess is worn on her left hand.
 * Move one and the other has to move too. The arm is drawn before the watch, or the strap would
 * vanish under the skin.
 */
export const watchArm = [
  { bone: 'foreL', art: bareArm + watch, isHigh: true },
  { bone: 'foreR', art: bareArm, isHigh: true },
] as const;
export const buzz = flat(pair(line('M32 -20q14 20 0 40M48 -32q22 32 0 64', red.base, 8)));

const slipper =
  path('M-16 -4H6Q22 -8 40 -14Q46 2 32 14H-14Q-22 6 -16 -4Z', red.base) +
  path('M-16 8H36L30 15H-14Z', white.light) +
  times(5, (i) => at(12, 1, oval(0, -4.4, 2.8, 4.4, yellow.light), 1, i * 72));
/**
 * `light` colours the sole alone, which is the one part in which the two shoes differ.
 */
const trainer = (light: string): Svg =>
  box(-15, -24, 26, 18, white.light, 6) +
  path('M-19 -14H10Q18 -6 34 -6Q48 -2 46 12H-20Z', white.base) +
  path('M-19 -14H2L8 12H-20Z', teal.base) +
  line('M10 -8l8 -5M17 -4l8 -5', coral.dark, 4) +
  box(-23, 8, 72, 13, light, 6);
export const slippers = [
  { bone: 'footL', art: slipper },
  { bone: 'footR', art: slipper },
] as const;
/**
 * The soles have the colours of `beamsLeft` and `beamsRight`, pink on the left and blue on the
 * right, so that the light seems to come from them. Keep each pair in step.
 */
export const trainers = [
  { bone: 'footL', art: trainer(TONES.pink.dark) },
  { bone: 'footR', art: trainer(sky.dark) },
] as const;
/**
 * Seven rays, 30 degrees apart, fan out from -90 to 90, and number 3 points straight up. They
 * begin 34 away from the centre, which leaves the middle free for the shoe.
 */
const beams = (colour: string): Svg => times(7, (i) => at(0, 0, path('M-5 -34L0 -78L5 -34Z', colour), 1, -90 + i * 30));
export const beamsLeft = flat(beams(TONES.pink.dark));
export const beamsRight = flat(beams(sky.dark));
/**
 * The third colour has no shoe of its own; it is for the row of posers on the wall in the ending.
 */
export const beamsThird = flat(beams(TONES.lime.base));
export const tassel = picture(dot(0, 0, 7, yellow.base) + path('M-6 5H6L10 34H-10Z', red.base) + line('M-3 10L-4 32M3 10L4 32', red.dark, 2));

export const flash = flat(at(0, 0, path(STAR, white.light), 1.6));
/**
 * `dearer` has the same string and the same box, and the scene puts both at one place on the lion.
 * The new price thus hides the old one completely, as long as their sizes stay equal.
 */
export const tag = picture(
  line('M0 -40V-20', walnut.dark, 4) + box(-46, -22, 92, 44, cream.light, 8) + write(0, 0, '¥998', { size: 28, fill: red.dark }),
);
export const dearer = picture(
  line('M0 -40V-20', walnut.dark, 4) + box(-46, -22, 92, 44, red.base, 8) + write(0, 0, '¥999', { size: 28, fill: white.light }),
);
/**
 * The stick is drawn first, so that the cloth covers its upper end. `goesHome` shrinks it by the
 * same 0.42 as the figure that carries it.
 */
const bundle = at(
  0,
  0,
  line('M-60 40L30 -60', walnut.base, 8) + dot(46, -70, 36, coral.base) + path('M30 -100l16 14 18 -14 -4 26h-26Z', coral.dark),
  1,
);

/**
 * The clothes and the hat come after the spread, so they replace whatever the grandfather usually
 * wears.
 */
const KING: Look = { ...TROUPE.grandpa, outfit: 'pyjamas', dyes: { main: 'yellow' }, hat: 'emperor' };
/** Father, at night, on the very jug. */
export const portrait = picture(
  box(-112, -150, 224, 300, teal.deep, 6) +
    box(-96, -132, 192, 264, blue.deep, 4) +
    dot(58, -92, 24, yellow.light) +
    dot(48, -98, 20, blue.deep) +
    at(0, 84, jugArt, 0.78) +
    clip(box(-110, -150, 220, 212, blue.deep), at(0, 150, person(KING, { mood: 'happy', grounded: false }), 0.72)) +
    pair(line('M24 54Q82 44 68 104', yellow.dark, 30) + path('M52 104H86Q100 108 98 122H50Z', red.base)) +
    pair(dot(116, -150, 12, yellow.base) + dot(116, 150, 12, yellow.base)) +
    box(-116, -160, 232, 20, walnut.base, 9) +
    box(-116, 140, 232, 20, walnut.base, 9),
);

/** What the bill is for, cup by cup. */
export const eightTeas = picture(
  box(-66, -150, 132, 290, white.light, 4) + times(8, (i) => at(i % 2 ? 34 : -34, -110 + Math.floor(i / 2) * 73, prop('bubble-tea', 70))),
);
/** All around the jug, now that it's known what it was for. By its flower it is seen to be the one in the portrait. */
export const suds = picture(
  times(15, (i) => {
    // The radius runs from 11 to 29 in a mixed order: number 1 gives 26, number 3 gives 14.
    const r = 11 + ((i * 5) % 7) * 3;
    // Every third bubble lies on the same ring, the others 12 or 24 percent further out, so the
    // foam has no clean edge.
    const away = 1 + (i % 3) * 0.12;
    // The fifteen steps go from 0 to half a turn, and y grows downwards, so the foam lies around
    // the lower half of the jug. Number 0 is at the right, at 82, 8; number 7 is at the bottom, at
    // 0, 59.52.
    const [x, y] = [Math.cos((i * Math.PI) / 14) * 82 * away, 8 + Math.sin((i * Math.PI) / 14) * 46 * away];
    // A larger disc of blue lies under each white one and shows as a rim of 2; without it the
    // overlapping bubbles would run together.
    return dot(x, y, r + 2, sky.base) + dot(x, y, r, white.light) + dot(x - r * 0.3, y - r * 0.3, r * 0.3, sky.light);
  }),
);
export const sponge = { art: at(16, 16, prop('sponge', 32)), size: 96, grip: [16, 20] } as const;

// on the wall
const PHONE = { L: { art: screen(box(6, 2, 20, 28, ROLE.black)), size: 62, grip: [16, 26] } } as const;
/** Out of the robe, and still at it. */
export const stillHere = picture(
  at(0, 0, person({ ...TROUPE.heroine, outfit: 'tshirt', hold: { R: PHONE.L } }, { pose: 'wave', mood: 'winking', grounded: false }), 0.42),
);
/** She goes home, a thousand years. */
export const goesHome = picture(at(0, 0, person(PRINCESS, { view: 'back', grounded: false }), 0.42) + at(24, -46, bundle, 0.42));
/** Slippers would not flash like that. */
export const poser = picture(
  at(0, 0, person({ ...PRINCESS, outfit: 'palaceRaised', sewn: trainers }, { pose: 'curtsy', mood: 'winking', grounded: false }), 0.62),
);
