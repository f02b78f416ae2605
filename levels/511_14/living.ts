/** What is clean, warm or coloured comes from the living. */
import { picture } from 'art';
import type { MoodName } from 'art/figure';
import { sewnOn } from 'art/figure/sewn';
import { mix, TONES } from 'art/palette';
import { face, person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, clip, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import type { Actor } from 'art/troupe';
import { DUST } from './villa';

const { walnut, yellow, white, pink, red, sky, green, orange, cream, ink, grey, blue, violet, teal } = TONES;

/** Without the rest of somebody. */
const head = (who: Actor, mood: MoodName, size: number): Svg => clip(oval(0, -size * 0.1, size * 0.78, size * 0.66, ink.deep), face(who, mood, size));

/**
 * Shapes are joined in the order in which they are painted, and y grows downwards as usual in SVG.
 * The red dot comes last, or the white box would cover it.
 */
export const lamp = picture(box(-44, -30, 88, 44, white.light, 12) + path('M-36 14H36Q30 52 0 52T-36 14Z', yellow.light) + dot(0, -8, 7, red.base));
/**
 * The small disc lies on the large one, so the middle is denser: 1 - 0.7 × 0.55 gives about 0.62,
 * against 0.3 at the rim.
 */
export const shine = flat(dot(0, 0, 120, yellow.light, 'opacity=".3"') + dot(0, 0, 74, yellow.light, 'opacity=".45"'));
/**
 * The t mirrors the control point of the q before it, so the upper half bends the other way. Each
 * wisp climbs 64 in all.
 */
const puff = (x: number): Svg => line(`M${x} 0q-12 -16 0 -32t0 -32`, white.light, 8, 'opacity=".85"');
export const steam = flat(puff(-22) + puff(6) + puff(32));
/** As bright as that. */
export const tea = picture(
  line('M14 -120L36 -214', red.base, 15) +
    path('M-52 -140H52L40 0H-40Z', pink.base) +
    path('M16 -140H52L40 0H8Z', pink.dark) +
    times(8, (i) => dot(-28 + (i % 4) * 18, -16 - Math.floor(i / 4) * 17, 8, ink.deep)) +
    box(-60, -152, 120, 18, white.light, 8) +
    at(0, -78, prop('red-heart', 42)) +
    line('M30 -186q10 -6 12 2', red.deep, 6),
);
/**
 * The join with an empty string matters: an array added to a string would put commas between the
 * shapes.
 */
export const strip = flat(
  path('M-420 -40H420L440 44H-440Z', white.light, 'opacity=".55"') +
    [-300, -60, 180].map((x) => line(`M${x} -24l-16 50`, white.light, 8)).join('') +
    at(-392, 0, prop('sparkles', 50)) +
    at(144, -6, prop('sparkles', 50)),
);
/**
 * The blue oval sits 12 lower than the sky one and shows below it as the thickness of the body.
 * One eye is given, at x 22, and pair adds its mirror image.
 */
export const robot = picture(
  oval(0, 12, 82, 26, blue.deep) +
    oval(0, 0, 82, 28, sky.base) +
    oval(0, -5, 62, 18, white.light) +
    pair(dot(22, -5, 6, ink.deep)) +
    line('M-10 4Q0 12 10 4', ink.deep, 5) +
    dot(0, -34, 7, green.base) +
    line('M0 -28V-16', grey.dark, 5),
);
export const flower = picture(
  at(0, -98, prop('sunflower', 130)) + path('M-36 -48H36L26 0H-26Z', orange.base) + box(-42, -58, 84, 18, orange.dark, 7),
);
/**
 * The handle is drawn as its right half, which ends at x 0, so that the mirrored half meets it
 * there. The darker strip ends at 14 + 48 = 62, flush with the bag's right edge.
 */
export const bag = picture(
  pair(line('M16 -112Q16 -150 0 -150', red.deep, 9)) +
    box(-62, -114, 124, 114, red.base, 8) +
    box(14, -114, 48, 114, red.dark, 8) +
    write(-6, -56, '超市', { size: 44, fill: white.light }),
);
/**
 * The text lines lie at -74, -56, -38 and -20. The red band from -40 to -28 is painted afterwards
 * and covers the third.
 */
export const news = picture(
  box(-24, -92, 48, 110, cream.light, 8) + times(4, (i) => line(`M-14 ${-74 + i * 18}H14`, ink.base, 5)) + box(-26, -40, 52, 12, red.base, 3),
);
/**
 * The red label is drawn around its own origin and only then moved to y 244 and tilted by -5, so
 * it turns about its middle.
 */
export const page = picture(
  box(-270, -330, 540, 660, cream.base, 6) +
    box(-258, -318, 516, 636, cream.light, 4) +
    write(0, -244, '老宅出租', { size: 92, fill: ink.deep }) +
    box(-230, -180, 460, 7, ink.deep) +
    write(0, -120, '冬暖夏凉，主要是凉', { size: 46, fill: ink.dark }) +
    write(0, -46, '房东特别安静', { size: 46, fill: ink.dark }) +
    at(-120, 110, head('father', 'happy', 110)) +
    at(0, 100, head('girl', 'happy', 100)) +
    at(120, 110, head('mother', 'happy', 110)) +
    at(
      0,
      244,
      box(-200, -46, 400, 92, red.base, 10) + box(-190, -37, 380, 74, cream.light, 6) + write(0, 0, '已租：一家三口', { size: 47, fill: red.base }),
      1,
      -5,
    ),
);

/**
 * The opening is 220 by 172 in a frame of 252 by 204, which leaves a rim of 16 on every side.
 * Whoever changes the opening has to change the clip in photo as well.
 */
const frame = box(-126, -102, 252, 204, walnut.dark, 8) + box(-110, -86, 220, 172, sky.light, 3);
/**
 * Cuts the picture to the opening of the frame. The family relies on it: the parents are placed at
 * y 170, far below the lower edge at 86.
 */
const photo = (art: Svg): Svg => frame + clip(box(-110, -86, 220, 172, ink.deep), art);
/** There are four in it. */
export const family = picture(
  photo(
    box(-110, 30, 220, 60, green.base) +
      at(70, 70, person('ghost', { pose: 'wave', mood: 'cheeky', grounded: false }), 0.5) +
      at(-58, 170, person('father', { mood: 'laughing', grounded: false }), 0.52) +
      at(26, 170, person('mother', { mood: 'happy', grounded: false }), 0.52) +
      at(-16, 130, person('girl', { pose: 'cheer', mood: 'laughing', grounded: false }), 0.44),
  ),
);
/**
 * At 256 by 208 it is 2 larger than the photo's frame on each side, so no rim peeps out when it
 * lies on top. The remainders scatter the blotches, but the same way each time: number 3 lands at
 * x -80 + 13 = -67 and y -60 + 111 = 51.
 */
export const dusty = flat(
  box(-128, -104, 256, 208, DUST.deep, 8) +
    box(-110, -86, 220, 172, DUST.dark, 3) +
    times(8, (i) => oval(-80 + ((i * 61) % 170), -60 + ((i * 37) % 120), 44, 20, DUST.base, 'opacity=".6"')) +
    at(50, 30, oval(0, 0, 22, 30, pink.base) + oval(0, 0, 12, 19, yellow.base)),
);
export const rag = picture(
  path('M-60 -20Q-30 -46 0 -26T62 -22Q50 10 62 36Q20 24 0 38T-62 34Q-48 6 -60 -20Z', pink.base) +
    [-30, 4, 36].map((x) => line(`M${x} -24Q${x - 10} 6 ${x} 30`, white.light, 8)).join(''),
);

/**
 * The side is 1 or -1 and turns three things at once: the shift, the tilt and, through a negative
 * x scale, the figure itself. Granny at -76 thus stands at -71 in one picture and at -81,
 * mirrored, in the other.
 */
const dancer = (who: 'granny' | 'neighbour' | 'teacher', x: number, side: number): Svg =>
  at(
    x + 5 * side,
    116,
    person(who, { pose: 'cheer', mood: 'laughing', hold: { R: 'folding-hand-fan' }, grounded: false }),
    [0.5 * side, 0.5],
    4 * side,
  );
/** What the neighbourhood does at night: a step to the one side, and a step to the other. */
export const dancing = [1, -1].map((side) =>
  picture(
    box(-132, -150, 264, 300, DUST.deep, 8) +
      box(-116, -134, 232, 268, violet.deep, 4) +
      clip(
        box(-116, -134, 232, 268, ink.deep),
        path('M-30 -134H30L120 134H-120Z', yellow.base, 'opacity=".6"') +
          dancer('granny', -76, side) +
          dancer('neighbour', 2, side) +
          dancer('teacher', 76, side),
      ) +
      box(-146, 140, 292, 22, DUST.light, 5),
  ),
);
// These are the characters that the bills write: four for the three names and one for the stamp. A
// further name in the list would change this set.
lettering('水电网费催');
/**
 * The words are centred at -24 to leave room for the stamp, which reaches from 62 to 122 and so
 * stays inside the light field that ends at 132.
 */
const bill = (words: string): ReturnType<typeof picture> =>
  picture(
    box(-140, -40, 280, 80, yellow.base, 5) +
      box(-132, -33, 264, 66, yellow.light, 4) +
      write(-24, 0, words, { size: 52, fill: red.dark }) +
      at(92, 0, dot(0, 0, 30, red.base) + write(0, 0, '催', { size: 36, fill: white.light })),
  );
/**
 * map also hands over an index and the array, but bill takes one parameter and ignores them.
 */
export const bills = ['水费', '电费', '网费'].map(bill);

/**
 * The outer rim, six corners. The bed repeats its lower edge by hand, dropped by about 30, for the
 * side wall, so a change here has to be made there, too.
 */
const LONG = 'M-190 4L-128 -66L150 -44L186 4L150 52L-128 74Z';
/**
 * The opening inside the rim. It serves twice, as the dark floor and as the clip for the blanket,
 * which therefore cannot spill over the edge.
 */
const INSIDE = 'M-166 4L-118 -48L142 -30L164 4L142 38L-118 56Z';
/**
 * A plain rectangle up to x 200, wider than the opening, and fit for use only when clipped. It
 * starts at -60 and leaves the head end to the pillow. Where two stripes cross, the white grows
 * from 0.6 to 0.84.
 */
const checks =
  box(-60, -80, 260, 160, red.base) +
  times(6, (i) => box(-52 + i * 42, -80, 20, 160, white.light, 0, 'opacity=".6"')) +
  times(3, (i) => box(-60, -48 + i * 40, 260, 18, white.light, 0, 'opacity=".6"'));
/** A coffin, with everything that one needs in winter. */
export const bed = picture(
  path(`${LONG}M-190 4L-128 74L150 52L186 4V34L150 84L-128 106L-190 34Z`, DUST.base) +
    path(LONG, DUST.pale) +
    path(INSIDE, DUST.deep) +
    clip(path(INSIDE, ink.deep), checks + line('M-60 -80V80', white.light, 16)) +
    at(-104, 4, box(-38, -34, 72, 68, sky.base, 20) + box(-30, -27, 50, 50, sky.light, 14)) +
    at(40, 2, box(-26, -34, 52, 62, orange.base, 16) + box(-10, -46, 20, 16, orange.dark, 5) + at(0, -4, prop('red-heart', 30))) +
    line('M150 10Q226 -10 214 60T236 104', orange.base, 8) +
    box(220, 98, 32, 26, orange.dark, 6),
);
/**
 * The white disc covers the middle of the clock, so that the time can be read.
 */
export const alarm = picture(prop('alarm-clock', 120) + dot(0, 2, 30, white.light) + write(0, 2, '6:30', { size: 26, fill: ink.deep }));
/**
 * Seven colours, as the timetable takes its index modulo 7; another number here would have to be
 * changed there.
 */
const DAYS = [red.base, orange.base, yellow.base, green.base, teal.base, blue.base, violet.base];
/**
 * Three rows of seven cells. Cell 8 is column 1, row 1: x -52.5, y -29, colour (24 + 1) % 7 = 4,
 * teal. Steps of 3 visit all seven colours in a row, and each row starts one colour later. The
 * fallback to red is there for the type, as the index stays within 0 to 6.
 */
export const timetable = picture(
  box(-84, -112, 168, 224, white.light, 8) +
    box(-84, -112, 168, 40, red.base, 8) +
    write(0, -92, '课程表', { size: 32, fill: white.light }) +
    times(21, (i) => box(-74 + (i % 7) * 21.5, -62 + Math.floor(i / 7) * 33, 18, 28, DAYS[(i * 3 + Math.floor(i / 7)) % 7] ?? red.base, 3)) +
    // What frightens them most.
    box(-78, 40, 156, 64, yellow.light, 6) +
    write(0, 56, '周日', { size: 26, fill: ink.deep }) +
    write(0, 84, '奥数', { size: 36, fill: red.dark }),
);

/**
 * Angle, colour of the hand or foot, colour of the sleeve or leg. Three kinds come twice each,
 * about half a turn apart.
 */
const LIMBS = [
  [16, green.base, violet.dark],
  [74, white.base, white.light],
  [128, walnut.dark, ink.deep],
  [196, green.base, violet.dark],
  [254, white.base, white.light],
  [318, walnut.dark, ink.deep],
] as const;
/**
 * Drawn along the x axis and then turned about the centre of the ball. It begins at 120, inside
 * the body's radius of 166, and the body is painted later, so no gap shows at the joint.
 */
const limb = ([turn, end, sleeve]: (typeof LIMBS)[number]): Svg => at(0, 0, line('M120 0H206', sleeve, 42) + dot(222, 0, 27, end), 1, turn);
/** Two who hold on to each other, in all directions. */
export const ball = picture(
  LIMBS.map(limb).join('') +
    dot(0, 0, 166, violet.dark) +
    path('M-166 0A166 166 0 0 1 100 -132Q130 -40 30 0T-80 146A166 166 0 0 1 -166 0Z', white.light) +
    path('M60 -20L84 60L60 130L34 62Z', red.base) +
    at(-62, -44, head('ghost', 'scared', 150), 1, -18) +
    at(66, 42, head('zombie', 'scared', 150), 1, 150),
);
/** Bunches to some, horns to others. */
export const horns = flat(
  `<linearGradient id="wall" x2="0" y2="1"><stop offset=".72" stop-color="${mix(ink.deep, DUST.deep, 0.3)}"/><stop offset="1" stop-color="${mix(ink.deep, DUST.deep, 0.3)}" stop-opacity="0"/></linearGradient>` +
    path(
      'M-330 660Q-320 130 -190 30Q-300 -60 -330 -330Q-190 -290 -120 -150Q0 -210 120 -150Q190 -290 330 -330Q300 -60 190 30Q320 130 330 660Z',
      'url(#wall)',
    ),
);
/**
 * The last stop has no opacity left, so the glow fades out before the oval's edge could be seen.
 * The id has to match the url in the fill.
 */
export const night = flat(
  `<radialGradient id="lamp"><stop stop-color="${yellow.light}" stop-opacity=".95"/><stop offset=".55" stop-color="${yellow.base}" stop-opacity=".6"/><stop offset="1" stop-color="${orange.base}" stop-opacity="0"/></radialGradient>` +
    oval(0, 0, 560, 760, 'url(#lamp)'),
);
/**
 * Drawn around the point where it meets the face: the handle runs off to x 64, while bristles and
 * foam lie on the other side of 0.
 */
export const toothbrush = sewnOn(
  'face',
  at(0, -10, line('M0 0L64 12', teal.base, 10) + box(-16, -12, 30, 14, white.light, 4) + dot(-18, 6, 9, white.light) + dot(-6, 12, 7, white.light)),
  true,
);
