/** What a village is worth, and what it costs once it has new names. */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, dot, line, oval, pair, path, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

/**
 * Each name holds several shades. Many drawings below lay a lighter shape over a darker one, a
 * little smaller or higher, and what still shows of the darker one is the edge. In these drawings
 * y grows downwards, while in the scene it grows upwards.
 */
const { lime, green, sand, wood, walnut, red, coral, yellow, orange, white, cream, sky, grey, violet, ink, pink, teal } = TONES;

// the ground, as far as tall phones see it
const meadowTop = 'M-380 -330Q-200 -376 0 -352T380 -346V900H-380Z';
/** From the gate to the viewer, so wide in the distance. */
const road = (narrower: number): string => {
  // Fifty slices, 24 apart, run from y -286 at the gate to y 890, just short of the meadow's lower
  // edge at 900.
  const bends = Array.from({ length: 50 }, (_, i) => {
    const y = -286 + i * 24;
    // Half the width grows from 30 at the gate to about 197 at the viewer. What is taken off grows
    // as well: 16 takes 4.8 at the far end and about 24 at the near one, so the verge widens with
    // the road.
    const half = 30 + i * 3.4 - narrower * (0.3 + i / 40);
    // The bends swing further the nearer they are, by 26 at the gate and by about 70 at the end.
    // The first slice has sine 0, so the road begins right under the middle of the gate.
    const x = Math.sin(i / 6.4) * (26 + i * 0.9);
    return { y, left: Math.round(x - half), right: Math.round(x + half) };
  });
  // Down along the left edge and back up along the right, or the outline would cross itself. The
  // reversal changes bends in place, which does no harm because the left edge has been read by
  // then.
  return `M${[...bends.map(({ y, left }) => `${left} ${y}`), ...bends.reverse().map(({ y, right }) => `${right} ${y}`)].join('L')}Z`;
};
/**
 * The two darker bands lie on the ground and the tufts on top of them. Each pair of numbers is the
 * foot of a tuft's first blade; the other two blades stand 6 and 12 to the right. The ground is
 * 760 wide, a little more than the 720 of the scene, so no side edge shows.
 */
export const meadow = picture(
  path(meadowTop, lime.base) +
    path('M-380 -150Q-120 -210 380 -130V40Q0 -40 -380 60Z', lime.dark, 'opacity=".35"') +
    path('M-380 260Q0 190 380 300V480Q0 400 -380 520Z', lime.dark, 'opacity=".3"') +
    [
      [-330, -60],
      [-90, -250],
      [120, -60],
      [330, 110],
      [-320, 190],
      [100, 400],
      [330, 330],
      [-60, 520],
      [300, 620],
    ]
      .map(([x = 0, y = 0]) => line(`M${x} ${y}l-8 -16M${x + 6} ${y}v-20M${x + 12} ${y}l8 -16`, green.base, 4))
      .join(''),
);
/**
 * The same bends twice, the narrower on top, leave a dark verge of about 5 at the gate and 24 at
 * the viewer.
 */
export const dirt = picture(path(road(0), sand.dark) + path(road(16), sand.base));
/**
 * Its outer edge is that of the dirt road, so it can take the dirt's place without a gap or a jump
 * when the level is won.
 */
export const carpet = picture(path(road(0), yellow.base) + path(road(14), red.base));
/**
 * The posts end at y 4, as those of the neon gate do. Both gates therefore stand on the same spot,
 * and changing the look does not lift the gate off the road.
 */
export const plainGate = picture(
  pair(box(96, -190, 26, 194, wood.dark, 4) + box(96, -190, 11, 194, wood.light, 4)) +
    box(-142, -206, 284, 26, wood.deep, 6) +
    box(-76, -182, 152, 50, walnut.dark, 6) +
    write(0, -157, '歪树村', { size: 40, fill: cream.light }),
);
/**
 * The boards are nested: the inner one leaves 8 on each side of the outer one, and the pink tube
 * runs 7 further in. Whoever widens the gate for a longer name has to change all three together.
 */
export const neonGate = picture(
  pair(box(94, -196, 34, 200, violet.dark, 8) + line('M111 -184V-6', pink.base, 8)) +
    box(-158, -262, 316, 92, ink.deep, 20) +
    box(-150, -254, 300, 76, violet.deep, 16) +
    `<rect x="-143" y="-247" width="286" height="62" rx="12" fill="none" stroke="${pink.base}" stroke-width="6"/>` +
    write(0, -216, '网红村', { size: 56, fill: yellow.light, rim: coral.base, rimWidth: 8 }),
);

// 0: the mirror of the sky
export const mirrorPool = picture(
  oval(0, 0, 104, 44, yellow.dark) +
    oval(0, -4, 104, 43, yellow.base) +
    oval(0, -2, 86, 32, sky.base) +
    [
      [-34, -6, 20],
      [-14, -12, 16],
      [34, 8, 15],
      [50, 4, 12],
    ]
      .map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r * 0.5, white.light))
      .join('') +
    times(12, (i) => dot(Math.cos((i * Math.PI) / 6) * 95, Math.sin((i * Math.PI) / 6) * 38 - 3, 5, yellow.light)),
);
/**
 * The foot of the post is at 0, so a sign is placed by where it stands. The light board lies 3
 * higher than the dark one and ends 4 above its lower edge, which leaves a rim below. The width
 * does not follow from the words: the caller has to choose one that holds them.
 */
const sign = (words: string, w: number, colour: string) =>
  line('M0 0V-40', wood.dark, 8) +
  box(-w / 2, -86, w, 50, wood.deep, 8) +
  box(-w / 2, -89, w, 49, cream.light, 8) +
  write(0, -65, words, { size: 31, fill: colour });
export const mirrorSign = picture(sign(lettering('门票三十'), 146, red.dark));
// 1
export const cushion = picture(
  path('M-86 4Q-98 -26 -70 -28H70Q98 -26 86 4Q60 20 0 18Q-60 20 -86 4Z', red.dark) +
    path('M-80 -2Q-88 -24 -66 -25H66Q88 -24 80 -2Q50 10 0 9Q-50 10 -80 -2Z', red.base) +
    pair(dot(88, -2, 8, yellow.base)),
);
// 2
export const ringLight = picture(
  line('M0 0V-130M0 0L-26 6M0 0L26 6', ink.base, 7) +
    `<circle cy="-166" r="38" fill="none" stroke="${white.dark}" stroke-width="17"/><circle cy="-166" r="38" fill="none" stroke="${yellow.light}" stroke-width="10"/>` +
    box(-11, -186, 22, 40, ink.dark, 5),
);
/**
 * Three hearts get smaller as they rise, down to 0.62 of the first. Each row gives x, y and size
 * in full, so the defaults are not used.
 */
export const likes = picture(
  [
    [0, 0, 1],
    [26, -30, 0.8],
    [-8, -56, 0.62],
  ]
    .map(([x = 0, y = 0, k = 1]) => at(x, y, path('M0 16C-30 -6 -18 -28 0 -14C18 -28 30 -6 0 16Z', red.base), k))
    .join(''),
);
// 3
const twig = (x: number, y: number, colour: string) => line(`M${x} ${y}q8 18 -2 36M${x} ${y}q-12 14 -14 30`, colour, 8);
/**
 * Every ribbon hangs from its x and y and reaches 36 down. Rows mix numbers with a colour, hence
 * the casts. At the tree the picture is scaled by 0.8 and lowered by 60, so the highest ribbon, at
 * -230, is tied 124 above the tree's foot.
 */
export const wishes = picture(
  [
    [-46, -196, red.base],
    [-10, -230, coral.base],
    [34, -206, red.base],
    [62, -170, yellow.base],
    [-70, -150, yellow.base],
    [10, -160, red.dark],
  ]
    .map(([x, y, c]) => twig(x as number, y as number, c as string))
    .join(''),
);
export const wishSign = picture(sign(lettering('越歪越灵'), 140, red.dark));
// 4
export const hotel = picture(
  path('M-30 0V-54Q-30 -80 0 -80T30 -54V0Z', walnut.dark) +
    path('M-24 0V-52Q-24 -73 0 -73T24 -52V0Z', red.base) +
    dot(14, -30, 5, yellow.base) +
    box(-27, -112, 54, 27, ink.dark, 6) +
    write(0, -98, '808', { size: 25, fill: yellow.light }) +
    line('M44 -70V-90h12', ink.base, 5) +
    path('M48 -88h18l5 18H43Z', yellow.base) +
    line('M-62 -8Q-52 -26 -40 -8', white.light, 4),
);
// 5
export const cafe = picture(
  path('M-96 -150H96L82 -206H-82Z', white.light) +
    times(4, (i) => path(`M${-72 + i * 44} -206h22l${3 + i * 1.5} 56h-25Z`, teal.base)) +
    times(8, (i) => path(`M${-96 + i * 24} -151h24q0 18 -12 18t-12 -18Z`, i % 2 ? teal.base : white.light)),
);
export const stool = picture(line('M-16 0L-10 -40M16 0L10 -40', wood.dark, 7) + oval(0, -44, 24, 9, coral.base));
// 6
export const office = picture(
  path('M-34 -6L0 46L34 -6L46 60H-46Z', ink.base) +
    path('M-20 -6L0 34L20 -6Z', white.light) +
    path('M-7 -4H7L10 38L0 52L-10 38Z', red.base) +
    line('M-22 -4L-26 30', sky.base, 5) +
    box(-40, 28, 32, 38, white.light, 5) +
    dot(-24, 40, 7, orange.base) +
    line('M-34 54h20', grey.dark, 4),
);
// 7
export const dome = flat(
  path('M-74 0V-70Q-74 -140 0 -140T74 -70V0Z', sky.light, 'opacity=".32"') +
    line('M-74 0V-70Q-74 -140 0 -140T74 -70V0', white.light, 6, 'opacity=".9"') +
    line('M-50 -40V-72Q-48 -104 -24 -116', white.light, 8, 'opacity=".8"') +
    dot(0, -146, 9, yellow.base),
);
/**
 * Two eggs, 100 apart, with the second 2 lower so that they do not look ruled. The question mark
 * is written last, because the ribbon would otherwise run across it.
 */
export const surprise = picture(
  [
    [-50, 0],
    [50, 2],
  ]
    .map(([x = 0, y = 0]) =>
      at(
        x,
        y,
        path('M0 -36C16 -36 24 -16 24 -4C24 10 14 16 0 16C-14 16 -24 10 -24 -4C-24 -16 -16 -36 0 -36Z', violet.base) +
          line('M-23 -6H23M0 -35V15', yellow.base, 6) +
          write(0, -10, '?', { size: 24, fill: white.light, rim: violet.deep }),
      ),
    )
    .join(''),
);
// 8
const heart = (y: number, c: string) => path(`M0 ${y + 14}C-26 ${y - 6} -16 ${y - 25} 0 ${y - 12}C16 ${y - 25} 26 ${y - 6} 0 ${y + 14}Z`, c);
/**
 * The old privy and the marble one share this door, so a change here shows before and after the
 * money. It stands on y 0 and is 132 high.
 */
const door =
  box(-34, -132, 68, 132, walnut.dark, 4) +
  box(-30, -128, 60, 126, wood.base, 3) +
  line('M-10 -128V-2M10 -128V-2', wood.dark, 3) +
  heart(-96, walnut.deep) +
  dot(20, -56, 5, grey.dark);
/**
 * Only the hut leans, by 5 degrees. Shadow and smell are outside the tilted group, so the ground
 * stays level. Five boards of 20 stand 24 apart, and the deep wood behind them shows through the
 * gaps of 4.
 */
export const outhouse = picture(
  shadow(170) +
    at(
      0,
      0,
      box(-60, -170, 120, 172, wood.deep, 3) +
        times(5, (i) => box(-58 + i * 24, -168, 20, 168, wood.dark, 2)) +
        path('M-78 -166L-60 -206L82 -182L74 -160Z', grey.dark) +
        door,
      1,
      -5,
    ) +
    line('M84 -40q10 -8 4 -18M96 -20q10 -8 4 -18', lime.deep, 5),
);
/**
 * Two steps lead up to the walls, and the door stands on the upper one, at -26. At 0.92 of its
 * size its top reaches about -147, which keeps it under the top of the walls at -166. It has to be
 * drawn after them, or they would hide it.
 */
export const marbleLoo = picture(
  shadow(230) +
    box(-112, -12, 224, 16, white.dark, 4) +
    box(-100, -26, 200, 16, white.base, 4) +
    box(-86, -166, 172, 142, white.light) +
    pair(
      box(60, -166, 24, 142, white.base, 4) +
        box(60, -166, 10, 142, white.light, 4) +
        box(54, -176, 36, 12, yellow.base, 3) +
        box(54, -34, 36, 10, yellow.base, 3),
    ) +
    path('M-112 -176L0 -234L112 -176Z', white.dark) +
    path('M-84 -182L0 -224L84 -182Z', yellow.light) +
    write(0, -194, '轻奢', { size: 24, fill: red.dark }) +
    at(0, -26, door, 0.92),
);
export const fountain = picture(
  oval(0, 0, 40, 12, white.dark) + oval(0, -4, 36, 10, sky.base) + line('M0 -8V-50M0 -50Q-22 -60 -26 -10M0 -50Q22 -60 26 -10', sky.light, 6),
);
// 9
export const booth = picture(
  shadow(190) +
    box(-78, -136, 156, 138, red.base, 6) +
    times(4, (i) => box(-78 + i * 42, -136, 20, 138, coral.light)) +
    path('M-94 -130L-64 -184H64L94 -130Z', yellow.base) +
    path('M-94 -130L-64 -184H0L-14 -130Z', yellow.light) +
    box(-54, -118, 108, 74, ink.deep, 6) +
    box(-66, -46, 132, 16, wood.light, 6) +
    box(-46, -176, 92, 36, red.dark, 6) +
    write(0, -158, '售票', { size: 28, fill: yellow.light }),
);
/**
 * The origin is at the brim and not at the crown, so y says where the cap sits on a head.
 */
export const cap = picture(
  path('M-34 0Q-38 -32 0 -34Q38 -32 34 0Z', sky.deep) + path('M-40 2Q0 -14 40 2Q36 12 0 8Q-36 12 -40 2Z', ink.deep) + dot(0, -20, 7, yellow.base),
);
export const stamp = picture(box(-12, -8, 24, 12, red.base, 3) + line('M0 -8V-22', wood.dark, 8) + dot(0, -26, 9, wood.base));

/**
 * Three notes are fanned out, and the last, turned by just -3, lies on top and is the one to be
 * read. The finger carries this picture, and the crow flies off with it at a smaller scale.
 */
export const money = picture(
  [
    [-14, -12, -16],
    [12, -4, 12],
    [0, 10, -3],
  ]
    .map(([x = 0, y = 0, turn = 0]) =>
      at(
        x,
        y,
        box(-46, -25, 92, 50, coral.dark, 6) +
          box(-43, -22, 86, 44, coral.light, 5) +
          dot(0, 0, 14, yellow.light) +
          write(0, 0, '100', { size: 17, fill: red.dark }),
        1,
        turn,
      ),
    )
    .join(''),
);
/**
 * Nine steps of 0.7 make 6.3, hardly more than a full turn, so the coins close into an even oval
 * ring.
 */
export const coins = flat(
  times(9, (i) => at(Math.cos(i * 0.7) * 100, Math.sin(i * 0.7) * 66, dot(0, 0, 13, yellow.dark) + dot(-1, -2, 11, yellow.light))),
);
/** What he leans on. */
export const counter = picture(
  box(-66, 0, 132, 16, wood.light, 6) + box(-58, 16, 116, 26, red.dark, 4) + write(0, 29, '先买票', { size: 21, fill: yellow.light }),
);
/**
 * The arm runs off to the right, towards whoever it belongs to, and the paw lies round the origin.
 * Of the three toes the middle one is 4 higher. In the ending it is drawn after the counter, so it
 * rests on top.
 */
export const paw = picture(
  line('M104 10Q50 -16 6 2', sand.dark, 42) +
    line('M104 6Q50 -20 6 -2', sand.base, 34) +
    dot(-6, 0, 31, sand.dark) +
    dot(-6, -4, 28, sand.light) +
    oval(-2, 4, 13, 9, coral.dark) +
    [-22, -7, 9].map((x, i) => dot(x, -14 - (i % 2) * 4, 5, coral.dark)).join(''),
);
