/** Mountains that have to be fed, and the hut of who feeds them. */
import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, cut, dot, flip, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, ink, cream, sand, wood, walnut, red, coral, pink, orange, yellow, lime, sky } = TONES;
type Ramp = typeof grey;

// mountains
const BODY = 'M-250 0Q-190 -60 -160 -190Q-140 -330 -96 -420Q0 -390 96 -420Q140 -330 160 -190Q190 -60 250 0Q120 26 0 26T-250 0Z';
/**
 * The body of every mountain, standing on y 0 with its crater near -414; y grows downwards here.
 * Shade, spots and lava are cut to the outline, as the shade runs out to x 300 while the body ends
 * at 250. The rim comes last and uncut, so it covers the top edge and may stand out above it.
 */
const rock = (c: Ramp): Svg =>
  path(BODY, c.base) +
  cut(
    BODY,
    path('M70 -430Q60 -200 150 40H300V-430Z', c.dark, 'opacity=".6"') +
      [-206, -176, 168, 196].map((x, i) => oval(x, -30 - (i % 2) * 40, 26, 14, c.dark)).join('') +
      path('M-96 -424Q-70 -330 -50 -372T-6 -344T36 -376T96 -424Z', orange.base) +
      path('M-96 -424Q-66 -366 -44 -392T-4 -374T38 -396T96 -424Z', yellow.base),
  ) +
  oval(0, -414, 97, 22, red.deep) +
  oval(0, -409, 78, 13, orange.light);
/**
 * `look` moves the pupil sideways. `grumpy` gives 8 to the left eye and -8 to the right one, so
 * both squint at the middle. The glint keeps the same offset in both, as if lit from one side.
 */
const eye = (x: number, y: number, c: Ramp, look: number): Svg => {
  // Two arcs of radii 39 and 44 whose ends lie 78 apart, so they close to a full ellipse. It
  // serves twice, as the white and as the outline that trims the lid; the lid ends at y - 18 and
  // leaves the pupil, whose top is at y - 3, free.
  const ball = `M${x - 39} ${y}A39 44 0 0 1 ${x + 39} ${y}A39 44 0 0 1 ${x - 39} ${y}Z`;
  return (
    path(ball, white.light) +
    dot(x + look, y + 16, 19, ink.deep) +
    dot(x + look - 6, y + 9, 6, white.light) +
    cut(ball, box(x - 46, y - 50, 92, 32, c.dark))
  );
};
/**
 * The inner end lies lower than the outer one, which makes the frown. It fits eyes at -232, so
 * `huge`, with eyes at -300, lifts it by 66.
 */
const brow = (c: Ramp): Svg => pair(path('M14 -264L104 -306Q122 -304 116 -280L30 -244Q8 -244 14 -264Z', c.deep));
/** So wide open that one sees what there is for dinner: nothing. */
const jaws = (w: number, h: number): Svg => {
  // `w` is half the width and `h` the depth below the middle. All that is inside is measured in
  // these two, so the same mouth serves at 112 by 66 and at 150 by 112.
  const mouth = `M${-w} ${-h * 0.6}Q0 ${-h * 1.1} ${w} ${-h * 0.6}Q${w * 1.06} ${h} 0 ${h}Q${-w * 1.06} ${h} ${-w} ${-h * 0.6}Z`;
  // Upper teeth sit at multiples of 0.42 w, lower ones at 0.2 w and 0.6 w to either side. For w =
  // 112 that is 0, 47 and 94 above, 22 and 67 below, so they bite into the gaps. Both rows start
  // beyond the lips and are trimmed by the mouth.
  return (
    path(mouth, ink.deep) +
    cut(
      mouth,
      oval(0, h * 0.86, w * 0.74, h * 0.56, red.base) +
        oval(0, h * 0.96, w * 0.5, h * 0.42, orange.base) +
        times(5, (i) => path(`M${(i - 2) * w * 0.42 - w * 0.15} ${-h}h${w * 0.3}l${-w * 0.15} ${h * 0.62}Z`, cream.light)) +
        times(4, (i) => path(`M${(i - 1.5) * w * 0.4 - w * 0.12} ${h * 1.02}h${w * 0.24}l${-w * 0.12} ${-h * 0.36}Z`, cream.base)),
    )
  );
};
/**
 * Drawn once at the left and once mirrored, so the mountain holds a set on either side.
 */
const cutlery: Svg = at(-178, -250, prop('fork-and-knife', 120), 1, -20) + flip(at(-178, -250, prop('fork-and-knife', 120), 1, -20));
/**
 * `more` is added last and lies over the face, so cutlery, lashes and bow are not covered by the
 * rock.
 */
const grumpy = (c: Ramp, more: Svg): Svg => rock(c) + eye(-56, -232, c, 8) + eye(56, -232, c, -8) + brow(c) + at(0, -96, jaws(112, 66)) + more;
/**
 * The same rock with other features: arched lines for closed eyes, cheeks, and a smile without
 * teeth. As in `grumpy`, `more` lies on top.
 */
const full = (c: Ramp, more: Svg): Svg =>
  rock(c) +
  pair(line('M28 -232q28 -32 56 0', ink.deep, 11) + oval(112, -178, 30, 17, coral.base, 'opacity=".7"')) +
  path('M-86 -146Q0 -112 86 -146Q74 -54 0 -54T-86 -146Z', ink.deep) +
  oval(0, -76, 40, 19, red.base) +
  more;
/**
 * Lashes at the outer corners of the eyes, and a bow at y -440, just above the crater's rim.
 */
const lashes: Svg =
  pair(line('M96 -250l26 -14M98 -234l28 -4M94 -266l20 -22', ink.deep, 7)) +
  at(0, -440, pair(path('M0 0Q40 -44 78 -26Q88 0 78 26Q40 44 0 0Z', red.base)) + dot(0, 0, 17, red.dark), 1.2);
/**
 * Three puffs on each side that grow as they drift away: radius 20 at x 190, 28 at 234 and 36 at
 * 278, each 26 higher than the last.
 */
const puffs: Svg = pair([0, 1, 2].map((i) => dot(190 + i * 44, -210 - i * 26, 20 + i * 8, white.light, 'opacity=".85"')).join(''));
const kiss: Svg = at(170, -400, prop('pink-heart', 110)) + at(-190, -330, prop('pink-heart', 70));
export const hungry = picture(grumpy(grey, cutlery));
/** Without a fork in its neighbours' eyes. */
export const crowded = picture(grumpy(grey, ''));
export const fed = picture(full(grey, puffs));
/**
 * The lashes stay on in `fedPink`, so she is the same mountain before and after the meal.
 */
export const hungryPink = picture(grumpy(pink, lashes));
export const fedPink = picture(full(pink, lashes + kiss));
/** No face at all, only somebody who looks out of it. */
const pit = (open: number): Svg =>
  rock({ ...ink }) + oval(0, -150, 130, 110, '#140c24') + pair(oval(40, -170, 21, 25 * open, yellow.light) + dot(36, -166, 9 * open, ink.deep));
export const black = picture(pit(1));
/**
 * At 0.3 the eyes shrink from 25 to 7.5 in height and the pupils from 9 to 2.7, which narrows them
 * to slits.
 */
export const burps = picture(pit(0.3) + line('M-40 -110Q0 -86 40 -110', yellow.light, 9));
/**
 * The larger oval at half opacity lies under the solid one and gives the cloud a soft edge.
 */
export const burp = flat(
  oval(0, 0, 190, 76, white.light, 'opacity=".5"') + oval(0, 0, 168, 60, white.light) + write(0, 2, '嗝——', { size: 76, fill: ink.deep }),
);

// the rim
const HOURS = [red.deep, red.dark, red.base, coral.base, orange.base, yellow.base, yellow.light];
const BANDS = 36;
/**
 * The colour of band `i`, blended between two neighbours in `HOURS`. Band 0 is the deepest red and
 * band 35 nearly the lightest yellow.
 */
const evening = (i: number): string => {
  // Stretches the bands over the six gaps between seven colours. The extra 0.001 keeps k below 6,
  // so a next colour exists even for i = BANDS. Band 18 gives 2.9995: the third colour, blended
  // almost wholly into the fourth.
  const k = (i / BANDS) * (HOURS.length - 1.001);
  return mix(HOURS[Math.floor(k)] ?? red.deep, HOURS[Math.floor(k) + 1] ?? yellow.light, k % 1);
};
/**
 * Painted from back to front: sky, bands, clouds, ground. Bands are 22 high but 20 apart, so no
 * gap shows between them, and the last is 120 longer to reach down behind the clouds. The spots on
 * the ground are scattered by remainders and not by chance, so the picture comes out the same each
 * time: spot 5 is at x -225, y 295.
 */
export const dusk = flat(
  box(-360, -1000, 720, 1200, HOURS[0] ?? red.deep) +
    times(BANDS, (i) => box(-360, -640 + i * 20, 720, 22 + (i === BANDS - 1 ? 120 : 0), evening(i))) +
    times(9, (i) => oval(-330 + i * 84, 52 + (i % 3) * 18, 92, 40, i % 2 ? coral.light : cream.light, 'opacity=".8"')) +
    times(8, (i) => oval(-300 + i * 90, 96 + (i % 2) * 18, 96, 42, i % 2 ? white.light : pink.light, 'opacity=".9"')) +
    path('M-360 128Q-200 88 -40 120T360 108V900H-360Z', mix(walnut.dark, ink.dark, 0.4)) +
    path('M-360 150Q-200 110 -40 142T360 130V166Q200 150 40 172T-360 180Z', mix(walnut.base, coral.dark, 0.3)) +
    times(14, (i) => oval(-330 + ((i * 157) % 680), 230 + ((i * 97) % 420), 30 + (i % 3) * 10, 11, mix(walnut.dark, ink.deep, 0.55))),
);
/**
 * A frame with a dark screen inset by 10 on each side. The screen stays empty here; no time is
 * drawn on it.
 */
const face = (w: number): Svg => box(-w / 2, -54, w, 108, walnut.dark, 18) + box(-w / 2 + 10, -44, w - 20, 88, ink.deep, 10);
export const clock = picture(
  face(196) + pair(dot(80, -62, 15, red.base)) + box(-70, 54, 22, 16, walnut.deep, 4) + box(48, 54, 22, 16, walnut.deep, 4),
);
export const news = picture(
  box(-56, -66, 112, 132, grey.light, 4) +
    write(0, -42, '火山晚报', { size: 24, fill: ink.deep }) +
    box(-44, -22, 88, 40, coral.base, 3) +
    line('M-44 30H44M-44 44H44M-44 56H10', grey.base, 5) +
    dot(0, -66, 8, red.base),
);
/**
 * Seen at half size: the mountain's foot is at y 134, so its crater comes to about -73, where the
 * stream begins. The wide orange line has to come before the narrow yellow one, which is its core.
 */
const sneezes: Svg =
  at(-130, 134, grumpy(grey, ''), 0.5) +
  // What it sneezes lands under somebody's dinner.
  line('M-124 -84Q-20 -190 84 -60', orange.dark, 34) +
  line('M-124 -84Q-20 -190 84 -60', yellow.base, 14) +
  [34, 122, 210].map((x, i) => at(x, 84, prop('fire', 104)) + at(x, 22 - (i % 2) * 10, prop('roasted-sweet-potato', 96), 1, i * 24 - 30)).join('');
/**
 * The same paper as `news`, large enough to read. Its headline tells of a feeding one minute too
 * early, the very mistake that loses the first task. The scene is cut to its frame because the
 * mountain's foot would reach y 147, past the lower edge at 140.
 */
export const frontPage = picture(
  box(-300, -380, 600, 630, cream.light, 8) +
    write(0, -320, '火山晚报', { size: 70, fill: ink.deep }) +
    box(-270, -270, 540, 8, ink.base) +
    write(0, -210, '昨天喂早一分钟', { size: 62, fill: red.dark }) +
    box(-262, -160, 524, 300, orange.light, 8) +
    cut('M-262 -160H262V140H-262Z', sneezes) +
    write(0, 186, '全村吃上烤红薯', { size: 50, fill: ink.deep }),
);
/**
 * The cream sheet lies a little inside the sand one, which is left showing as a worn edge; the
 * dark triangle covers the upper right corner of both.
 */
export const note = picture(
  path('M-54 -60L40 -66L56 -40L50 58L-44 64L-58 20Z', sand.base) +
    path('M-50 -56L38 -62L52 -38L46 54L-42 60L-54 18Z', cream.light) +
    write(0, -20, '守则', { size: 38, fill: red.deep }) +
    line('M-32 14H32M-32 32H20', sand.dark, 6) +
    path('M40 -66L56 -40L34 -44Z', walnut.deep),
);
/**
 * `more` comes before the wall and the rim, so just what rises above the rim is seen. Things that
 * should lie inside the opening are added after the pail and closed off with `front`.
 */
const pail = (c: Ramp, more: Svg): Svg =>
  shadow(112) +
  line('M-46 -88Q0 -160 46 -88', grey.dark, 7) +
  more +
  path('M-54 -88H54L42 0H-42Z', c.base) +
  path('M20 -88H54L42 0H16Z', c.dark) +
  oval(0, -88, 54, 12, c.light);
/**
 * Three cubes below and two that lie 24 higher in the gaps, each turned 17 degrees further than
 * the one before.
 */
const cubes: Svg = [-30, 0, 28, -12, 16]
  .map((x, i) => at(x, -102 - (i > 2 ? 24 : 0), box(-17, -17, 34, 34, i % 2 ? sky.light : white.light, 7), 1, i * 17))
  .join('');
const scoops: Svg =
  [-26, 24, 0].map((x, i) => dot(x, -104 - (i > 1 ? 28 : 0), 28, i % 2 ? pink.light : coral.light)).join('') + dot(4, -162, 10, red.base);
/**
 * Repeats the near wall with a sagging upper edge. Laid over the contents it hides their lower
 * half, so they seem to stand in the pail.
 */
const front = (c: Ramp): Svg => path('M-54 -88Q0 -72 54 -88L42 0H-42Z', c.base) + path('M22 -80L54 -88L42 0H16Z', c.dark);
/**
 * The order makes the depth: pail with its rim, then the ice, then the front wall. Ice drawn first
 * would vanish behind the rim.
 */
export const icePail = picture(pail(grey, '') + cubes + front(grey));
export const pinkPail = picture(pail(pink, '') + scoops + front(pink));
/**
 * The contents are drawn around y -102, at the height of the rim. Moving them by 110 brings them
 * back to about 0, so the ice without its pail is centred on its node.
 */
export const ice = picture(at(0, 110, cubes, 1.1));
export const pinkIce = picture(at(0, 120, scoops, 1.1));

// the hut
export const seat = picture(
  path('M0 66Q-110 0 -74 -54Q-40 -92 0 -46Q40 -92 74 -54Q110 0 0 66Z', wood.dark, 'opacity=".35"') +
    line('M0 66Q-110 0 -74 -54Q-40 -92 0 -46Q40 -92 74 -54Q110 0 0 66Z', walnut.deep, 8) +
    at(0, 2, line('M-16 -34V-4H20M-16 -4L-16 2M2 -4V18M-16 24L2 16L22 24', walnut.deep, 9)),
);
export const hook = picture(box(-50, -66, 100, 16, walnut.dark, 6) + line('M0 -56V-30', grey.dark, 9));
/** Somebody knows already who will wear them. */
export const gloves = picture(prop('gloves', 100) + at(2, 14, write(0, 0, '小雅', { size: 27, fill: yellow.light }), 1, -14));
/** Whoever has sewn it up again has left a corner outside. */
export const seam = picture(
  path('M-14 0L-8 -30L20 -24L16 0Z', cream.light) +
    line('M-4 -20L12 -17M-6 -11L12 -8', red.base, 4) +
    line('M-30 2Q0 -6 30 4', walnut.deep, 5) +
    line('M-22 -8L-18 10M-4 -10L0 8M14 -8L18 10', walnut.deep, 4),
);
/**
 * Closed, a full heap; open, a plant with a small rest of ash beside it.
 */
const ashes = (open: boolean): Svg =>
  (open ? at(0, -86, prop('potted-plant', 130)) : '') + oval(open ? 30 : 0, -88, open ? 26 : 46, open ? 10 : 24, grey.dark);
export const ashPail = picture(pail(grey, '') + ashes(false));
/**
 * Put together without `pail`, so it has no handle across the plant. The light line follows the
 * upper edge of `front` and stands in for the rim.
 */
export const plantPail = picture(shadow(112) + ashes(true) + front(grey) + line('M-54 -88Q0 -72 54 -88', grey.light, 8));
/** A plant and a folded chair, and somebody who carries both. */
export const monster = flat(
  `<g opacity=".62">${
    dot(-10, -90, 64, ink.deep) +
    path('M-90 190Q-110 -30 -10 -34Q70 -30 90 40Q170 20 168 190Z', ink.deep) +
    line('M-30 -140Q-40 -210 -96 -236M-46 -186Q-70 -180 -100 -190M10 -140Q24 -214 78 -240M26 -190Q56 -180 84 -196M-10 -140V-250', ink.deep, 17) +
    dot(-34, -94, 9, yellow.light) +
    dot(12, -94, 9, yellow.light)
  }</g>`,
);
export const bow = picture(pair(path('M0 0Q30 -34 56 -20Q64 0 56 20Q30 34 0 0Z', red.base)) + dot(0, 0, 12, red.dark));
/**
 * Shared by both passes, which draw their ribbon first so that its ends disappear behind the clip.
 * The portrait is cut to a square, as the shoulders reach down to y 46 and would run into the
 * lettering below.
 */
const card =
  box(-62, -46, 124, 132, orange.dark, 12) +
  box(-55, -39, 110, 118, yellow.base, 9) +
  cut(
    'M-30 -32H30V28H-30Z',
    box(-30, -32, 60, 60, sky.light) +
      box(-24, 16, 48, 30, ink.base, 12) +
      box(-17, -18, 34, 40, lime.base, 11) +
      path('M-20 -6V-18Q-18 -30 0 -30T20 -18V-6L12 -14 4 -9 -4 -14 -12 -9Z', lime.deep) +
      pair(dot(7, 0, 3, ink.deep)) +
      line('M-7 10Q0 16 7 10', ink.deep, 3),
  ) +
  write(0, 54, '办公室', { size: 34, fill: walnut.deep }) +
  box(-14, -54, 28, 14, grey.base, 5);
/** Round somebody's neck. */
export const goldPass = picture(line('M-10 -44L-34 -110M10 -44L34 -110', red.base, 9) + card);
/** With nobody in it the ribbon is a loop: two ends that stand up would be aerials. */
export const freePass = picture(line('M-5 -48C-20 -74 -46 -96 -26 -108S26 -120 34 -100S16 -70 5 -48', red.base, 9) + card);

// what comes of it
export const huge = picture(rock(grey) + eye(-62, -300, grey, 6) + eye(62, -300, grey, -6) + at(0, -66, brow(grey)) + at(0, -124, jaws(150, 112)));
/** Smoke in the shape of a heart: round at the edges, and darker below. */
const smoke = (colour: string): Svg =>
  [
    [-34, -26, 30],
    [34, -26, 30],
    [0, -8, 30],
    [-22, 8, 26],
    [22, 8, 26],
    [0, 32, 22],
    [0, 54, 10],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, colour))
    .join('');
/**
 * The darker heart lies 7 lower and peeps out under the light one as its shade; two small puffs
 * trail below the tip.
 */
export const puffHeart = flat(
  at(0, 7, smoke(pink.base)) + smoke(pink.light) + dot(-38, -34, 10, white.light) + dot(-12, 84, 8, pink.light) + dot(6, 104, 5, pink.light),
);
export const handedOver = picture(
  box(-62, -40, 124, 80, cream.light, 5) + write(0, -12, '交接', { size: 34, fill: red.dark }) + write(0, 20, '愉快', { size: 34, fill: red.dark }),
);
/**
 * Seven specks in a fixed scatter, again by remainders: speck 3 lands at x -13, y -7.
 */
export const soot = flat(times(7, (i) => dot(-40 + ((i * 37) % 84), -30 + ((i * 29) % 64), 9 + (i % 3) * 4, ink.deep, 'opacity=".6"')));
/**
 * The dark box is 5 larger on every side and partly see-through, which leaves a soft border around
 * the card.
 */
export const slot = flat(
  box(-41, -46, 82, 92, ink.deep, 16, 'opacity=".7"') + box(-36, -41, 72, 82, cream.light, 12) + write(0, 0, '？', { size: 44, fill: sand.base }),
);
/**
 * Nine strips of 38 cover x -170 to 172 without a gap, in alternating tones for the folds. The rod
 * comes last, over their upper ends, and is wider than the cloth.
 */
export const curtain = picture(
  times(9, (i) => path(`M${-170 + i * 38} -330h38q6 330 0 660q-19 18 -38 0Z`, i % 2 ? coral.base : coral.dark)) +
    box(-190, -346, 380, 22, walnut.dark, 10),
);
