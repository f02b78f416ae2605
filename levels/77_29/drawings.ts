/** Roofs of an old town in a gale, and granny's washing, which has found work there. */
import { picture } from 'art';
import type { Ramp } from 'art/palette';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, clip, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, blue, sky, teal, red, pink, yellow, coral, walnut, wood, ink, orange, mint } = TONES;

/** The town repeats itself after a screen; each has a lower and a higher roof. */
export const BAY = 720;
/**
 * Heights at which things stand on the two roofs, counted upwards as in the scene. SVG counts
 * downwards, so the houses take them negated: LOW puts a ridge at 30 and HIGH puts one at 100.
 */
export const LOW = -30;
export const HIGH = -100;

/** Rows of grey tiles below a ridge with upturned ends. */
const roof = (x: number, y: number, w: number, h: number, { base, dark, deep }: Ramp): Svg =>
  at(
    x,
    y,
    path(`M10 0H${w - 10}L${w + 18} ${h}H-18Z`, dark) +
      times(w / 30, (i) => line(`M${22 + i * 30} 8L${8 + (i * (w + 16)) / (w / 30)} ${h - 8}`, base, 11)) +
      times(w / 30 + 1, (i) => dot(2 + (i * (w + 8)) / (w / 30), h - 2, 10, deep)) +
      line(`M-8 -12Q6 0 26 2H${w - 26}Q${w - 6} 0 ${w + 8} -12`, deep, 15) +
      line(`M6 -4Q12 -2 28 -2H${w - 28}Q${w - 12} -2 ${w - 6} -4`, base, 5),
  );
/**
 * The frame leaves a margin of 6 all round the light, 50 by 56 against 38 by 44, and the cross
 * ends at that inner edge.
 */
const pane = (x: number, y: number): Svg =>
  box(x, y, 50, 56, walnut.base, 5) +
  box(x + 6, y + 6, 38, 44, yellow.light, 3) +
  line(`M${x + 25} ${y + 6}v44M${x + 6} ${y + 28}h38`, walnut.base, 4);
/**
 * The walls begin at 190 while the roof reaches down to 200, and the roof is drawn last, so no gap
 * opens under the eaves. The grey band is the shadow they throw on the wall.
 */
const house = (x: number, y: number, w: number, c: Ramp): Svg =>
  box(x + 10, y + 190, w - 20, 900, white.dark) +
  times(w / 100, (i) => pane(x + 40 + i * 92, y + 232)) +
  box(x + 10, y + 190, w - 20, 26, grey.dark, 0, 'opacity=".5"') +
  roof(x, y, w, 200, c);

/**
 * A distant house. Its wall is 360 long so that the foot disappears behind the nearer rows, and
 * the roof, drawn later, covers the top 16 of it.
 */
const gable = (x: number, y: number, w: number, c: string, edge: string): Svg =>
  box(x, y + 40, w, 360, c) +
  times(w / 44, (i) => box(x + 14 + i * 42, y + 74, 18, 24, white.light, 3, 'opacity=".55"')) +
  path(`M${x + 6} ${y}H${x + w - 6}L${x + w + 16} ${y + 56}H${x - 16}Z`, edge) +
  line(`M${x - 8} ${y - 10}Q${x + 4} ${y} ${x + 16} ${y}H${x + w - 16}Q${x + w - 4} ${y} ${x + w + 8} ${y - 10}`, edge, 9);
/** Bent by the wind, like everything here. */
const poplar = (x: number, y: number, high: number, c: string): Svg =>
  path(`M${x} ${y}Q${x - 26} ${y - high * 0.6} ${x + high * 0.34} ${y - high}Q${x + 46} ${y - high * 0.5} ${x + 34} ${y}Z`, c);
/**
 * The plain blue ends at -958 and the gradient begins at -960 with the same blue, so the joint
 * does not show. The 2 added to the width laps over the next screen for the same reason.
 */
const SKY =
  `<linearGradient id="gale" x2="0" y2="1"><stop stop-color="${blue.base}"/><stop offset=".6" stop-color="${sky.base}"/><stop offset="1" stop-color="${white.light}"/></linearGradient>` +
  box(0, -1200, BAY + 2, 242, blue.base) +
  box(0, -960, BAY + 2, 1000, 'url(#gale)');
/**
 * Two colourings, the roof at LOW first and the one at HIGH second, so that neighbouring screens
 * can differ.
 */
const TOWNS = [
  [blue, teal],
  [grey, blue],
] as const;
/**
 * Painted from back to front: sky, far gables, poplars, nearer gables, a blue ground, then the two
 * houses. The remainders scatter the heights without chance, so the town looks the same every
 * time: the first far row gets -70, -107, -74, -111 and -78. The house at LOW comes last and is
 * 366 wide, which covers the other's start at 352. Things placed at LOW therefore belong in the
 * left half of a screen and those at HIGH in the right.
 */
export const town = TOWNS.map(([low, high], i) =>
  flat(
    SKY +
      times(5, (k) => gable(-10 + k * 150, -70 - ((k * 37 + i * 20) % 70), 130, sky.base, sky.dark)) +
      [40, 330, 610].map((x, k) => poplar(x + i * 40, 20, 170 + k * 20, mint.dark)).join('') +
      times(4, (k) => gable(50 + k * 190, -8 - ((k * 53 + i * 30) % 50), 120, blue.light, blue.base)) +
      box(0, 60, BAY + 2, 900, blue.deep) +
      house(352, -HIGH, 368, high) +
      house(0, -LOW, 366, low),
  ),
);
/** The nearest roofs, at whose edge granny hangs out her washing. */
export const eaves = flat(roof(-6, 346, BAY + 12, 560, ink));

/**
 * Each row is x, y and size. The third cloud sits at 640 and is enlarged by 1.3, so it reaches
 * past the 720 of its screen; the copies have to stand exactly one BAY apart and unclipped for it
 * to look whole. The defaults keep the numbers from being possibly undefined under strict index
 * checks.
 */
export const clouds = flat(
  [
    [90, -560, 1.1],
    [420, -430, 0.8],
    [640, -660, 1.3],
    [250, -300, 0.6],
  ]
    .map(([x = 0, y = 0, k = 1]) =>
      at(
        x,
        y,
        path('M-150 22Q-60 24 -40 2Q-30 -46 24 -40Q50 -74 96 -44Q140 -44 136 -4Q190 0 170 24Q40 36 -150 22Z', white.light, 'opacity=".9"') +
          path('M-130 24Q40 36 170 24Q180 12 160 4Q60 26 -130 24Z', sky.light),
        k,
      ),
    )
    .join(''),
);
/** What one sees of the wind. */
export const gusts = flat(
  [
    [60, -350],
    [330, -220],
    [560, -390],
    [180, -90],
    [620, -140],
  ]
    .map(([x = 0, y = 0]) => line(`M${x} ${y}H${x + 110}q34 0 30 -26t-32 -10`, white.light, 6, 'opacity=".75"'))
    .join(''),
);

/**
 * The foot is at 0, and 14 more go below it to sink into the roof. With a width of 64 the two
 * bricks of a row run from -28 to -3 and from 3 to 28, and odd rows shift by 3. The cap juts out 9
 * on either side.
 */
const brick = (w: number, h: number): Svg =>
  box(-w / 2, -h, w, h + 14, coral.deep, 4) +
  times(h / 24, (row) => times(2, (i) => box(-w / 2 + 4 + i * (w / 2 - 1) - (row % 2 ? 3 : 0), -h + 6 + row * 24, w / 2 - 7, 18, coral.dark, 3))) +
  box(-w / 2 - 9, -h - 12, w + 18, 20, grey.deep, 5) +
  box(-w / 2 - 9, -h - 14, w + 18, 8, grey.base, 4);
export const chimney = picture(brick(64, 84));
/**
 * Its cap ends 118 above the foot; the toe of the sock is placed to look out just over that.
 */
export const wideChimney = picture(brick(104, 104));
export const puff = picture(
  dot(-16, 4, 17, white.dark) +
    dot(14, 6, 20, white.dark) +
    dot(0, -8, 21, white.light) +
    dot(20, -2, 14, white.light) +
    dot(-20, 0, 12, white.light),
);
/**
 * A rising column of nine balls, 19 apart. Multiplying by 41 and taking the remainder of 110
 * throws them from side to side: -54, -13, 28, -41, 0 and so on up to 54. The big one at -190
 * closes the top.
 */
export const soot = picture(
  times(9, (i) => dot(-54 + ((i * 41) % 110), -i * 19, 34 + (i % 3) * 8, i % 2 ? ink.deep : ink.dark)) + dot(0, -190, 58, ink.base),
);
/**
 * The mast goes 20 below its foot, so it seems to be fixed in the roof. At LOW the upper bar lies
 * at 146 in the scene, which is where the gloves have caught.
 */
export const aerial = picture(line('M0 20V-190', grey.deep, 9) + line('M-70 -176H70M-52 -128H52', grey.deep, 7) + line('M0 -150V-20', grey.light, 3));
/**
 * Mast, arrow and rooster are built around x = 0, so a negative scaleX turns them about the mast
 * and does not shift them.
 */
export const vane = picture(line('M0 6V-74', ink.dark, 7) + line('M-40 -62H40M30 -72l12 10l-12 10', ink.dark, 6) + at(0, -70, prop('rooster', 84)));
export const ledge = picture(
  box(-74, 0, 148, 15, walnut.dark, 5) + box(-74, -3, 148, 10, wood.base, 4) + line('M-52 14l14 22M52 14l-14 22', walnut.dark, 8),
);

/** Checks, dots and flowers: whatever is granny's has a pattern. */
const flower = (x: number, y: number, r: number, c: string): Svg =>
  times(5, (i) => dot(x + r * Math.cos(i * 1.257), y + r * Math.sin(i * 1.257), r * 0.62, c)) + dot(x, y, r * 0.5, yellow.base);
/**
 * Stripes of 17 with gaps of 17, once upright and once across. Both are translucent, so the
 * crossings come out darker, as in woven cloth. They overshoot the size asked for and need a clip
 * around them.
 */
const checks = (w: number, h: number): Svg =>
  times(w / 34 + 1, (i) => box(-w / 2 + i * 34, -h, 17, 2 * h, red.base, 0, 'opacity=".75"')) +
  times((2 * h) / 34, (i) => box(-w / 2 - 20, -h + i * 34, w + 60, 17, red.base, 0, 'opacity=".6"'));

/**
 * Serves as the filled shape and again as the clip for the shading, so a change to the outline
 * carries the shadow along.
 */
const LEGS = 'M-50 84Q-66 -8 -26 -70L-34 -152Q26 -166 84 -146L88 -66Q92 10 50 84L16 82Q30 14 16 -28Q-2 20 -16 84Z';
/** They have hips, and know it. */
export const johns = picture(
  path(LEGS, red.base) +
    clip(path(LEGS, red.base), path('M52 -160H110V100H44Q72 0 52 -70Z', red.dark) + line('M18 -28Q30 -60 26 -96', red.deep, 6)) +
    path('M-38 -172Q26 -186 90 -166L86 -138Q26 -154 -34 -144Z', coral.light) +
    path('M-38 -172Q26 -204 90 -166Q26 -164 -38 -172Z', red.deep) +
    [-54, 12].map((x) => box(x, 74, 44, 22, coral.light, 8)).join('') +
    box(-16, -112, 46, 50, red.dark, 9) +
    [-102, -78].map((y) => dot(7, y, 6, yellow.light)).join('') +
    at(58, -108, box(-15, -15, 30, 30, pink.light, 4) + line('M-15 -9l-6 0M15 9l6 0M-9 15v6M9 -15v-6', white.light, 3)),
);
const SHEET =
  'M-20 -104Q0 -122 22 -104Q62 -70 58 -10Q64 50 104 92Q70 84 56 104Q34 84 14 106Q-8 86 -30 104Q-44 84 -76 92Q-50 30 -50 -24Q-50 -80 -20 -104Z';
/**
 * The folds and flowers are clipped to the outline. A flower's petals reach about 1.6 times its
 * radius, so those near the hem would otherwise stick out into the air.
 */
export const sheet = picture(
  path(SHEET, pink.light) +
    clip(
      path(SHEET, pink.light),
      path('M30 -110Q40 0 60 110H110V-110Z', pink.base, 'opacity=".6"') +
        [
          [-24, -56, 12],
          [22, -74, 11],
          [34, -14, 13],
          [-18, 8, 13],
          [20, 48, 12],
          [-40, 64, 11],
          [74, 76, 11],
        ]
          .map(([x = 0, y = 0, r = 0]) => flower(x, y, r, red.light))
          .join(''),
    ),
);
const CAPE = 'M-70 -66Q-30 -84 -8 -62Q60 -84 124 -40Q150 -16 176 -30Q160 40 112 50Q70 34 44 66Q0 66 -36 34Q-60 0 -70 -66Z';
/**
 * The checks are centred on 0 while the cape blows out from -70 to 176, hence the generous 260.
 */
export const cape = picture(
  path(CAPE, white.light) + clip(path(CAPE, white.light), checks(260, 100) + path('M-70 -66Q20 30 180 20V90H-80Z', red.dark, 'opacity=".25"')),
);
const glove = path(
  'M-13 40L-16 -4Q-34 -18 -26 -30Q-16 -32 -10 -18L-15 -50Q-11 -60 -4 -52L-1 -26L1 -62Q7 -70 12 -61L12 -27L19 -54Q27 -58 28 -48L22 -10L15 40Z',
  pink.dark,
);
/**
 * The second glove is mirrored inside and tilted outside, so the thumbs point away from each other
 * and each hand keeps its own angle.
 */
export const gloves = picture(
  at(-50, 0, glove + box(-17, 34, 36, 14, pink.light, 6), 1, -16) + at(50, 0, at(0, 0, glove + box(-17, 34, 36, 14, pink.light, 6), [-1, 1]), 1, 24),
);
const CASE = 'M-62 -58H62Q56 0 70 56Q34 44 8 60Q-26 42 -66 56Q-54 0 -62 -58Z';
/**
 * Nine flowers in three rows, the middle row pushed 18 to the right: number 4 lands at 16, 0. The
 * white label is drawn after them so that the writing stays readable.
 */
export const pillowcase = picture(
  path(CASE, yellow.light) +
    clip(
      path(CASE, yellow.light),
      times(9, (i) => flower(-50 + (i % 3) * 48 + (Math.floor(i / 3) % 2) * 18, -36 + Math.floor(i / 3) * 36, 10, i % 2 ? coral.base : pink.dark)),
    ) +
    times(7, (i) => dot(-54 + i * 18, -58, 11, coral.light)) +
    // Only its embroidery tells what it is for.
    box(-54, -30, 110, 60, white.light, 26) +
    write(1, 0, '晚安', { size: 46, fill: ink.dark }),
);
export const towel = picture(
  path('M-66 34Q-84 -30 -24 -56Q20 -86 54 -48Q84 -20 62 34Q0 54 -66 34Z', coral.base) +
    line('M-58 20Q-30 -30 34 -46M-30 34Q10 0 62 -14M-66 -6Q-50 -34 -20 -48', white.light, 9) +
    path('M54 -48Q100 -60 112 -30Q92 -32 70 -14Z', coral.dark),
);
/**
 * Centred at -18 with a half height of 22, the eggs end at -40, and the rim of the hat starts at
 * -20. So their upper 20 look out.
 */
const eggs = [-30, 0, 30].map((x) => oval(x, -18, 18, 22, white.light)).join('');
/**
 * The hat lies upside down as a nest: opening at the top, bobble at the bottom. The eggs must come
 * first, because bowl and rim hide their lower parts.
 */
export const hat = picture(
  eggs +
    path('M-72 -8Q-66 66 0 66T72 -8Z', red.dark) +
    clip(
      path('M-72 -8Q-66 66 0 66T72 -8Z', red.dark),
      times(7, (i) => line(`M${-66 + i * 22} -8l11 16l11 -16M${-66 + i * 22} 26l11 16l11 -16`, white.light, 6)),
    ) +
    box(-80, -20, 160, 26, pink.light, 13) +
    dot(0, 72, 17, pink.light),
);
const SOCK = 'M-22 -66H24V-8Q26 16 54 22Q76 40 52 54Q-2 62 -20 30Z';
/**
 * The stripes are 26 apart and far wider than the sock; the clip trims them to its shape.
 */
export const sock = picture(
  path(SOCK, yellow.base) + clip(path(SOCK, yellow.base), times(5, (i) => box(-30, -50 + i * 26, 110, 12, red.base)) + dot(58, 42, 24, red.dark)),
);
/**
 * The tip of the same sock, in the same red and yellow. It stands at 112 behind a chimney 118
 * high, so all but the lowest part shows. Lowering it by much more than 30 would hide it
 * altogether.
 */
export const toe = picture(path('M-24 6Q-28 -30 0 -32T24 6Z', red.dark) + box(-24, -10, 48, 10, yellow.base));

/** A window in the roof. The one in it is cut off by its sill. */
const dormer = path('M-96 64V-52L0 -104L96 -52V64Z', white.dark) + line('M-112 -44L0 -106L112 -44', blue.deep, 20);
/**
 * The dark opening measures 144 by 104 and its centre is 6 below the origin. The masked node in
 * the town repeats these numbers and has to follow any change here.
 */
export const skylight = picture(dormer + box(-72, -46, 144, 104, ink.deep, 4));
/**
 * The two leaves span the same 144 as the opening, with a slit of 4 between them. The yellow tip
 * with flowers hangs out through it as a hint, in the colours of the pillowcase.
 */
export const shutters = picture(
  [-72, 2].map((x) => box(x, -46, 70, 104, teal.base, 4) + times(5, (i) => box(x + 9, -36 + i * 18, 52, 8, teal.dark, 3))).join('') +
    path('M-6 24Q-34 60 -20 96Q2 84 22 100Q30 60 8 24Z', yellow.light) +
    flower(-4, 62, 9, coral.base) +
    flower(12, 82, 7, pink.dark),
);
/**
 * Wider than the opening and drawn over its lower edge, so whoever stands inside appears to be cut
 * off by the wood.
 */
export const sill = picture(box(-92, 0, 184, 20, wood.dark, 6) + box(-92, -4, 184, 14, wood.light, 6));
/**
 * The three white dots are foam pressed out under the rim, a hint that the tub is in use.
 */
export const lid = picture(
  box(-92, -22, 184, 26, walnut.dark, 10) +
    box(-92, -26, 184, 20, wood.base, 10) +
    box(-18, -42, 36, 20, walnut.base, 8) +
    [-74, -44, 62].map((x, i) => dot(x, 2 + i * 2, 15 - i * 2, white.light)).join(''),
);
export const pigeon = picture(
  path('M-70 -34Q-112 -22 -128 -38Q-104 -66 -62 -66Z', grey.dark) +
    path('M-76 -34Q-70 -104 -6 -98Q22 -146 58 -116Q78 -94 62 -66Q72 6 -6 6Q-70 8 -76 -34Z', grey.base) +
    path('M-64 -40Q-50 -86 4 -70Q10 -26 -30 -18Q-58 -18 -64 -40Z', grey.dark) +
    line('M26 -82Q48 -66 62 -76', teal.base, 11) +
    path('M66 -108L92 -98L66 -90Z', orange.base) +
    dot(48, -106, 8, white.light) +
    dot(50, -106, 4.5, ink.deep),
);
/**
 * Rim and bowl look like those of the hat and stand in for it while the pigeon sits there. Feeding
 * the bird hides this in the same go as the real hat appears.
 */
export const brim = picture(box(-82, -14, 164, 26, pink.light, 13) + path('M-72 10Q-68 34 0 36T72 10Z', red.dark));
/**
 * The middle chick sits 6 higher than its neighbours, at 2 instead of 8.
 */
export const chicks = picture([-52, 0, 52].map((x, i) => at(x, 8 - (i % 2) * 6, prop('hatching-chick', 62))).join(''));

export const pole = picture(box(-8, 0, 16, 260, walnut.dark, 6) + box(-8, -2, 9, 260, wood.base, 6) + dot(0, 0, 13, wood.light));
export const cord = flat(line('M-352 0Q-70 26 196 0', white.light, 6));
export const peg = picture(box(-6, -20, 13, 36, wood.dark, 5) + box(-6, -21, 7, 34, wood.light, 4) + box(-8, -8, 17, 5, grey.base, 2));
/**
 * Runs from the hand at 0, 0 to a point 62 to the right and 60 up, where the kite, drawn later,
 * covers its end.
 */
export const string = flat(line('M0 0Q40 -10 62 -60', white.light, 5));
