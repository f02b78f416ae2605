/** Gifts that are not what they seem, and what brings it out. */
import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, cut, dot, line, oval, pair, path, times } from 'art/svg';
import { write } from 'art/text';

const { white, cream, red, coral, yellow, orange, walnut, wood, violet, teal, mint, sky, grey, sand, green, pink } = TONES;

// the hall
export const table = picture(
  path('M-380 -18H380V22H-380Z', coral.light) +
    box(-380, 16, 760, 172, red.base) +
    times(16, (i) => path(`M${-380 + i * 48} 16h48l-24 30Z`, yellow.base)) +
    box(-380, 176, 760, 14, yellow.dark),
);
/**
 * Y runs down in these drawings but up in the scene, so the edge at -70 lies 70 above the sprite's
 * place there.
 */
export const tray = picture(
  box(-346, 30, 692, 36, wood.deep, 14) +
    box(-346, -70, 692, 122, wood.dark, 22) +
    box(-332, -58, 664, 96, walnut.light, 16) +
    pair(dot(336, -8, 9, yellow.base)),
);
/**
 * The board's upper edge is at -6. With the sprite at -592 in the scene that makes -586, and the
 * row of exposed gifts stands at -584, just on it; move one and the other must follow.
 */
export const shelf = picture(box(-360, 6, 720, 300, walnut.dark) + box(-360, -6, 720, 22, walnut.light) + box(-360, 60, 720, 8, walnut.deep));
export const lastSign = picture(
  line('M0 0V24', wood.dark, 6) +
    box(-74, -26, 148, 36, walnut.deep, 7) +
    box(-74, -28, 148, 34, cream.light, 7) +
    write(0, -11, '只敲最后一份', { size: 23, fill: red.dark }),
);
/**
 * With its knobs it reaches 110 to each side, as wide as the 220 of the node named rect over each
 * gift. At -190 and 190 the two cushions leave 160 between them.
 */
export const cushion = picture(
  path('M-98 6Q-112 -20 -84 -22H84Q112 -20 98 6Q84 24 0 22Q-84 24 -98 6Z', violet.dark) +
    path('M-90 0Q-100 -18 -78 -20H78Q100 -18 90 0Q70 10 0 9Q-70 10 -90 0Z', violet.base) +
    pair(dot(101, 2, 9, yellow.base) + line('M101 8v18', yellow.dark, 6)),
);

/**
 * The outline is painted twice: dark grey as it is, then white and 4 higher, which leaves a dark
 * edge below as the thickness of the china. The stripe may run past the outline, because cut trims
 * it: the first goes from -60 to 30 over a shard that ends at -44 and 22.
 */
const shard = (outline: string, stripe: string, c: string): string =>
  path(outline, grey.dark) + at(0, -4, cut(outline, path(outline, white.light) + line(stripe, c, 11)));
/** Whatever it was, it was dear. */
export const shards = picture(
  shard('M-34 -8L-44 -62L-4 -84L22 -56L14 -8Z', 'M-60 -40L30 -70', sky.dark) +
    shard('M16 -8L20 -50L52 -60L66 -8Z', 'M10 -30L70 -38', yellow.dark) +
    shard('M-88 -6L-76 -44L-46 -38L-30 -6Z', 'M-90 -18L-30 -30', yellow.dark) +
    shard('M-30 0L-18 -34L14 -26L30 0Z', 'M-40 -10L30 -20', coral.base) +
    shard('M40 0L54 -26L84 -18L88 0Z', 'M40 -8L90 -14', sky.dark) +
    shard('M-66 4L-56 -14L-38 -10L-34 4Z', 'M-70 -4L-30 -6', sky.dark),
);

// gifts
const curl = line(
  'M-34 -6Q-54 50 -36 88Q-26 104 -14 92M-12 0Q-22 60 -10 108Q0 124 10 110M14 0Q22 58 14 100Q14 116 28 112M36 -8Q56 44 42 84Q38 100 52 98',
  white.base,
  15,
);
/**
 * The beard hangs down from its origin, while the other gifts stand on theirs, so it has to be
 * given a height when it is placed. The thick line comes last to cover the upper ends of the four
 * strands.
 */
export const beard = picture(curl + line('M-46 -10Q0 12 46 -10', white.light, 20));
export const ginseng = picture(
  line('M0 -150Q-8 -176 -30 -184M0 -150Q10 -180 34 -186M0 -150V-190', green.dark, 8) +
    dot(-34, -188, 11, red.base) +
    dot(0, -198, 11, red.base) +
    dot(38, -190, 11, red.base) +
    path(
      'M-40 -132Q-50 -156 0 -154Q50 -156 40 -132Q58 -90 38 -46Q62 -8 52 0Q34 -2 18 -30Q2 -36 -12 -28Q-32 0 -50 0Q-58 -10 -34 -48Q-58 -92 -40 -132Z',
      sand.dark,
    ) +
    path('M-34 -130Q-40 -148 -4 -147Q10 -146 8 -132Q20 -90 4 -40Q-10 -36 -30 -14Q-36 -28 -28 -50Q-50 -92 -34 -130Z', sand.light) +
    line('M-30 -96h18M4 -78h20M-24 -66h20', sand.deep, 5) +
    // Under a beard it might be anything.
    box(-44, -164, 88, 42, red.dark, 5) +
    write(0, -143, '人参', { size: 34, fill: yellow.light }),
);
/**
 * One colour for the four heaps, browner than the veil of plain grey, so that they stand out on
 * the grey jar.
 */
const FLUFF = mix(grey.light, sand.dark, 0.45);
/** In heaps wherever it can lie, with a cobweb: as a veil over all it looked like a soap bubble. */
export const dust = picture(
  path('M-60 -20Q-66 -78 -40 -100H40Q66 -78 60 -20Q54 0 40 0H-40Q-54 0 -60 -20Z', grey.base, 'opacity=".4"') +
    path('M-50 -106Q-46 -130 -20 -130Q-4 -142 14 -132Q44 -134 50 -106Q40 -94 28 -104Q14 -90 0 -102Q-14 -90 -26 -103Q-40 -94 -50 -106Z', FLUFF) +
    path('M-64 -54Q-62 -84 -38 -92Q-20 -86 -28 -72Q-34 -56 -44 -62Q-54 -44 -64 -54Z', FLUFF) +
    path('M64 -50Q62 -82 40 -90Q24 -82 32 -70Q38 -54 48 -58Q56 -40 64 -50Z', FLUFF) +
    path('M-74 2Q-68 -16 -48 -12Q-36 -26 -16 -12Q2 -22 18 -11Q40 -24 52 -11Q70 -14 74 2Z', FLUFF) +
    line('M44 -104L4 -40M44 -104L34 -30M44 -104L62 -44M30 -80Q38 -74 51 -78M20 -64Q36 -52 57 -62M11 -50Q34 -34 61 -50', white.light, 3),
);
export const label = picture(
  box(-44, -22, 88, 46, red.dark, 5) + box(-41, -20, 82, 40, cream.light, 4) + write(0, 0, '酸菜', { size: 34, fill: red.dark }),
);
/**
 * The ten studs are one dot, 57 from the centre, turned by 36 degrees each time, which closes the
 * circle. With their radius of 6 they span 51 to 63 and fit the ring between the discs of 46 and
 * 66.
 */
export const mirror = picture(
  box(-13, -62, 26, 66, teal.deep, 8) +
    dot(0, -124, 74, teal.deep) +
    dot(-2, -126, 66, teal.dark) +
    dot(0, -124, 46, mint.dark) +
    dot(-10, -134, 30, mint.base, 'opacity=".6"') +
    times(10, (i) => at(0, -124, dot(0, -57, 6, mint.dark), 1, i * 36)),
);
const paw = oval(0, 5, 11, 8, walnut.dark) + [-13, -5, 5, 13].map((x) => dot(x, Math.abs(x) > 9 ? -5 : -11, 4, walnut.dark)).join('');
/** Somebody has been at the fish. */
export const pawPrints = picture(at(-12, 8, paw, 0.9, 60) + at(18, -8, paw, 0.9, 60));
export const eggWhite = picture(path('M-16 -8Q0 -20 18 -6Q26 10 4 14Q-18 12 -16 -8Z', white.light));
/** To be read from the throne. */
export const nought = picture(write(0, 0, '0分', { size: 50, fill: red.base, rim: white.light }));
/**
 * Bowl, lid, dumplings and water share one origin at the foot of the bowl, so the gifts can stack
 * them without offsets. The rim is at -92, and the others are drawn to fit it.
 */
export const bowl = picture(
  path('M-84 -92H84Q80 -8 30 0H-30Q-80 -8 -84 -92Z', sky.dark) +
    path('M-84 -92H30Q20 -10 -10 0H-30Q-80 -8 -84 -92Z', sky.base) +
    box(-40, -8, 80, 12, sky.deep, 5),
);
/**
 * Its lower edge at -88 overlaps the rim by 4, so no gap shows when it is drawn after the bowl.
 */
export const lid = picture(
  path('M-92 -88Q-80 -146 0 -148Q80 -146 92 -88Z', teal.dark) +
    path('M-92 -88Q-80 -146 0 -148Q10 -120 -10 -88Z', teal.base) +
    dot(0, -154, 15, yellow.base),
);
/**
 * A dumpling is 46 wide, and the pile sets them 38 apart so that they overlap. The lowest row of
 * four lands on -57, -19, 19 and 57; each further row is one shorter and 25 higher. The rows are
 * painted from the top down, so the lower ones lie in front.
 */
const dumpling =
  path('M-23 8Q-24 -18 0 -20Q24 -18 23 8Q0 17 -23 8Z', sand.base) +
  path('M-20 4Q-20 -16 0 -17Q16 -16 18 -2Q0 10 -20 4Z', cream.light) +
  line('M-14 -11q4 5 2 9M-3 -15q4 6 2 11M9 -13q3 5 1 9', sand.dark, 3);
/** Ten of them, and every one is there. */
export const dumplings = picture(
  [4, 3, 2, 1]
    .map((n, row) => times(n, (i) => at((i - (n - 1) / 2) * 38, -102 - row * 25, dumpling)))
    .reverse()
    .join(''),
);
export const vapour = flat([-34, 4, 40].map((x) => line(`M${x} 0q-14 -18 0 -36t0 -36`, white.light, 9, 'opacity=".85"')).join(''));
/**
 * The surface is centred on the bowl's rim and just as wide, 84 to each side. The card in it only
 * promises more to come.
 */
export const water = picture(
  oval(0, -92, 84, 24, sky.deep) +
    oval(0, -90, 74, 18, sky.light) +
    at(4, -98, box(-62, -26, 124, 44, white.base, 4) + write(0, -4, '敬请期待', { size: 28, fill: red.dark }), 1, -5),
);
export const fan = picture(
  box(-5, -10, 10, 30, grey.dark, 4) +
    [0, 120, 240].map((turn) => at(0, -14, oval(0, -15, 9, 15, coral.base), 1, turn)).join('') +
    dot(0, -14, 6, yellow.base),
);
/**
 * At .35 opacity the cross looks like marks showing through from the back, where the exam paper
 * will turn up.
 */
export const redInk = flat(path('M-30 -34L34 30M34 -34L-30 30', 'none') + line('M-26 -30L30 26M30 -30L-26 26', red.base, 12, 'opacity=".35"'));
/** All that it was filled with: it can hardly be seen. */
const devotion = path('M0 40C-70 -8 -46 -66 0 -36C46 -66 70 -8 0 40Z', white.light, 'opacity=".55"');
/**
 * The shell is scaled by 1.5 and the heart by 1.1. The heart's outline is written twice, in
 * devotion for the pale filling and here for the dashes, so both have to be changed together.
 */
export const hollowPig = picture(
  at(
    0,
    0,
    path('M-62 -6q-6 -46 28 -54l-4 18 14 12 -12 12 6 18q-30 4 -32 -6Z', yellow.base) +
      path('M-34 -60q-26 8 -27 42 6 -24 26 -26Z', yellow.light) +
      path('M60 -8q8 -44 -22 -58l-2 20 -14 10 10 14 -8 18q32 6 36 -4Z', yellow.dark) +
      path('M40 -62q2 -16 18 -16 2 14 -6 24Z', yellow.dark) +
      oval(58, -34, 9, 12, yellow.light),
    1.5,
  ) +
    at(
      0,
      -66,
      devotion +
        line('M0 40C-70 -8 -46 -66 0 -36C46 -66 70 -8 0 40Z', red.base, 5, 'stroke-dasharray="9 10"') +
        write(0, -8, '心意', { size: 32, fill: red.dark }),
      1.1,
    ),
);
export const crack = picture(line('M-30 -70l14 16l-8 14l18 18', orange.deep, 5));

// what the tools do
export const ring = flat(
  dot(0, 0, 104, yellow.light, 'opacity=".35"') +
    `<circle r="92" fill="none" stroke="#ffffff" stroke-width="12"/>` +
    line('M-50 -56Q-26 -78 6 -76', white.light, 10),
);
/**
 * The defaults of 0 satisfy the type, as a plain list of numbers promises no length; each row here
 * has its three.
 */
export const cloud = picture(
  [
    [-60, 0, 44],
    [-10, -34, 52],
    [46, -10, 48],
    [10, 26, 44],
    [-40, 34, 34],
    [70, 30, 28],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, sand.light, 'opacity=".9"'))
    .join(''),
);
export const ripples = flat([96, 66, 36].map((r) => `<ellipse rx="${r}" ry="${r * 0.34}" fill="none" stroke="#ffffff" stroke-width="9"/>`).join(''));
/**
 * A star of twelve points: 24 corners, 15 degrees apart, lie in turn at far and at near. With 130
 * and 84 the path begins M130 0L81 22.
 */
const rays = (far: number, near: number, colour: string) => {
  const corners = Array.from({ length: 24 }, (_, i) => {
    const [r, turn] = [i % 2 ? near : far, (i * Math.PI) / 12];
    return `${Math.round(Math.cos(turn) * r)} ${Math.round(Math.sin(turn) * r)}`;
  });
  return path(`M${corners.join('L')}Z`, colour);
};
/**
 * The white star points the same way as the yellow one but reaches only 84, the depth of the
 * yellow notches, so it stays inside.
 */
export const burst = picture(rays(130, 84, yellow.base) + rays(84, 52, white.light));
/**
 * The order counts: the gifts take number 0, teal, to lie by the hen and number 2, sky, as the
 * peacock's trace. The scene throws all five as confetti.
 */
export const feathers = [teal, violet, sky, green, orange].map((c) =>
  picture(
    path('M0 46Q-26 10 -14 -24Q-4 -52 8 -54Q24 -20 12 16Q8 34 0 46Z', c.base) +
      dot(2, -26, 9, yellow.base) +
      dot(2, -26, 5, c.deep) +
      line('M0 56V-16', c.deep, 4),
  ),
);
export const vein = picture(line('M-12 -4q10 2 10 -12M12 -4q-10 2 -10 -12M-12 6q10 -2 10 12M12 6q-10 -2 -10 12', red.base, 7));
/**
 * Shared by the mouths and the stand, so the icing on the faces matches what is left of the cake.
 */
const strawberry = mix(pink.base, pink.light, 0.45);
/** Around a mouth that still licks; plain white would be a beard. */
export const frosting = picture(
  path(
    'M-35 -3Q-38 -17 -25 -15Q-18 -24 -8 -16Q2 -23 12 -16Q24 -24 28 -13Q40 -12 35 1Q36 13 24 12Q16 22 5 16Q-6 24 -14 15Q-28 18 -29 7Q-37 6 -35 -3Z',
    strawberry,
  ) +
    line('M-27 -8Q-22 -14 -16 -10M14 -10Q20 -15 26 -8', white.light, 4) +
    path('M-17 -4Q0 2 17 -4Q14 10 0 11Q-14 10 -17 -4Z', red.deep) +
    path('M2 4Q12 -7 24 -5Q27 3 18 8Q8 12 2 4Z', coral.base) +
    [-29, 30, -20, 8].map((x, i) => dot(x, [3, 4, 12, 15][i] ?? 0, 2.6, sand.dark)).join('') +
    dot(40, -16, 5, strawberry),
);
/** There were three tiers on it; a candle is left. */
export const stand = picture(
  path('M-20 0H20L30 -52H-30Z', cream.dark) +
    oval(0, 0, 64, 14, cream.dark) +
    oval(0, -4, 64, 12, white.light) +
    oval(0, -58, 132, 27, cream.dark) +
    oval(0, -65, 132, 26, white.light) +
    oval(0, -66, 112, 19, white.dark) +
    path('M-66 -68Q-50 -84 -20 -78Q0 -86 30 -78Q58 -82 52 -66Q20 -52 -20 -58Q-62 -54 -66 -68Z', strawberry) +
    [-96, -78, 70, 84, 98, -40, 40].map((x, i) => dot(x, -66 + (i % 3) * 5, 5, sand.dark)).join('') +
    dot(66, -78, 9, red.base) +
    box(-6, -130, 12, 58, coral.base, 4) +
    line('M-5 -112l10 -8M-5 -94l10 -8', white.light, 4) +
    path('M0 -166Q15 -146 0 -134Q-15 -146 0 -166Z', orange.base) +
    path('M0 -154Q7 -144 0 -137Q-7 -144 0 -154Z', yellow.light),
);
/** Large enough for a cake of three tiers. */
export const banquet = picture(
  path('M-380 0H380V190H-380Z', coral.light) +
    path('M-380 0H380V12H-380Z', white.light, 'opacity=".4"') +
    box(-380, 186, 760, 620, red.base) +
    times(16, (i) => path(`M${-380 + i * 48} 186h48l-24 34Z`, yellow.base)),
);
