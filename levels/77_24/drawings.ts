/** A concert hall in black and gold, and a supper that passes for an orchestra. */
import { picture } from 'art';
import { extra } from 'art/crowd';
import type { Held } from 'art/figure';
import { sewnOn } from 'art/figure/sewn';
import { stained } from 'art/light';
import { ROLE, TONES } from 'art/palette';
import { person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { type PropName, prop } from 'art/props';
import { at, box, chance, dot, flip, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { yellow, red, ink, walnut, wood, white, cream, orange, sand, grey, green, lime, coral } = TONES;

/** One bay of the hall is so wide; its neighbours are the same. */
export const BAY = 360;

/**
 * Stands around x with its top at -high; up is negative. The body ends at -70 whatever the height.
 * The base coat covers only the left 66 percent, so the dark one stays visible as shade on the
 * right. The bright streak is high - 110 long, so a pipe must be taller than 110.
 */
const pipe = (x: number, high: number, w = 36): Svg =>
  box(x - w / 2, -high, w, high - 70, yellow.dark, w / 2) +
  box(x - w / 2, -high, w * 0.66, high - 70, yellow.base, w / 2) +
  box(x - w * 0.3, -high + 16, w * 0.16, high - 110, yellow.light, 3) +
  path(`M${x - w * 0.34} -124h${w * 0.68}l-${w * 0.16} 26h-${w * 0.36}Z`, walnut.deep) +
  path(`M${x - w / 2} -82h${w}l-${w * 0.3} 40h-${w * 0.4}Z`, yellow.dark);

/**
 * The middle pipe, i = 4, is 560 high at x 180; the outer ones, at 20 and 340, come to 560 - 4 **
 * 1.6 * 26, about 321. With 40 between pipes the next bay goes on in step. Math.abs is needed: a
 * negative number to the power 1.6 is NaN. Backgrounds are 2 wider than the bay, to overlap the
 * next one.
 */
export const pipes = picture(
  box(0, -960, BAY + 2, 960, red.deep) +
    times(6, (i) => box(i * 60, -960, 26, 960, ink.deep, 0, 'opacity=".45"')) +
    times(9, (i) => pipe(20 + i * 40, 560 - Math.abs(4 - i) ** 1.6 * 26)) +
    box(0, -104, BAY, 34, walnut.dark) +
    box(0, -108, BAY, 10, yellow.dark) +
    times(6, (i) => dot(30 + i * 60, -86, 6, yellow.base)),
);
/** Two tiers, and the edge of the stage with its lamps. */
export const tiers = flat(
  box(0, -74, BAY + 2, 74, wood.dark) +
    box(0, -74, BAY + 2, 8, wood.base) +
    times(3, (i) => box(i * 120, -66, 4, 66, walnut.base)) +
    box(0, 0, BAY + 2, 76, red.dark) +
    box(0, 0, BAY + 2, 10, yellow.base) +
    times(4, (i) => path(`M${i * 90} 10h90q-45 46 -90 0Z`, red.base)) +
    box(0, 76, BAY + 2, 270, wood.base) +
    times(4, (i) => box(i * 90, 76, 4, 270, wood.dark)) +
    times(3, (i) => box(0, 136 + i * 72, BAY, 4, wood.dark)) +
    box(0, 340, BAY + 2, 40, walnut.deep) +
    box(0, 340, BAY + 2, 12, yellow.base) +
    times(4, (i) => path(`M${i * 90 + 22} 340a23 23 0 0 1 46 0Z`, yellow.light)),
);

/** Who sits in the dark: the backs of heads, row behind row. */
const HAIR: readonly ((c: string) => Svg)[] = [
  (c) => oval(0, -34, 36, 40, c),
  (c) => oval(0, -34, 37, 40, c) + dot(0, -78, 17, c),
  (c) => oval(0, -32, 35, 38, c) + pair(dot(36, -24, 15, c)),
  (c) => oval(0, -34, 34, 38, c) + path('M-46 -54H46L36 -62V-100H-36V-62Z', c),
  (c) => oval(0, -36, 44, 46, c) + pair(dot(30, -58, 18, c)) + dot(0, -74, 20, c),
];
/**
 * One row of heads and shoulders across a bay. The cloth reaches 300 * size below y, so that the
 * row in front can cover its lower end.
 */
const row = (seed: number, y: number, size: number, hair: string, cloth: string): Svg => {
  // Made once for the whole row, so that each head draws the next number from it and the hair
  // varies.
  const random = chance(seed);
  // Bigger people need more room: size 0.66 gives 360 / 58.08, rounded to 6 heads; 0.9 gives 5 and
  // 1.3 gives 3.
  const n = Math.round(BAY / (88 * size));
  // Each head sits in the middle of an equal share, with 6 of them at 30, 90 and so on to 330, so
  // the spacing carries on into the next bay.
  return times(n, (i) =>
    at(
      ((i + 0.5) * BAY) / n,
      y,
      path('M-54 60Q-54 0 -18 -4H18Q54 0 54 60V300H-54Z', cloth) + (HAIR[Math.floor(random() * HAIR.length)] ?? (() => ''))(hair),
      size,
    ),
  );
};
/**
 * Painted from the back row to the front, each bigger and lower than the one before. A house uses
 * its seed and the next two, so seeds must be at least 3 apart if no row is to repeat: 3 takes 3
 * to 5, 8 takes 8 to 10.
 */
export const house = [3, 8, 14].map((seed) =>
  flat(
    box(0, 380, BAY + 2, 560, ink.deep) +
      row(seed, 470, 0.66, ink.dark, ink.base) +
      row(seed + 1, 566, 0.9, ROLE.barEdge, ink.dark) +
      row(seed + 2, 700, 1.3, ROLE.shade, ink.deep),
  ),
);

/** The last row is empty. Only tall phones show it; whoever sits before it has no feet. */
export const seats = flat(
  box(-364, 714, 728, 286, ink.deep) +
    times(5, (i) => box(-356 + i * 144, 706, 136, 300, ink.dark, 34) + box(-348 + i * 144, 714, 120, 290, ink.deep, 28)),
);

/** Art around (0, 0), so wide or high, in a hand that grips it at a point of it. */
const inHand = (art: Svg, size: number, x = 0, y = 0): Held => ({
  art: at(16, 16, art, 32 / size),
  size,
  grip: [16 + (x * 32) / size, 16 + (y * 32) / size],
});
/**
 * The size goes both to the prop and to the hand, so that art and grip shrink by the same factor.
 * The trumpet of 130 gripped at (-58, 24) gets its grip at about (1.7, 21.9) in the 32 box.
 */
const food = (name: PropName, size: number, turn = 0, x = 0, y = 0): Held => inHand(prop(name, size, turn), size, x, y);

/**
 * Two strands, each an S from long / 2 up to -long / 2: the t command mirrors the first bend for
 * the second half. The light streak stops 6 short of the lower end and 12 short of the upper one.
 */
const stick = (long: number): Svg =>
  line(`M-6 ${long / 2}q-7 ${-long / 4} 0 ${-long / 2}t0 ${-long / 2}`, orange.dark, 17) +
  line(`M7 ${long / 2}q7 ${-long / 4} 0 ${-long / 2}t0 ${-long / 2}`, orange.base, 17) +
  line(`M4 ${long / 2 - 6}q7 ${-long / 4} 0 ${-long / 2 + 6}t0 ${-long / 2 + 12}`, orange.light, 5);
/**
 * The stick reaches from 75 to -75, and 170 leaves 10 beyond each end for its thickness. The hand
 * is 13 from the lower end.
 */
export const baton = inHand(stick(150), 170, 0, 62);
/**
 * Gripped 16 from its lower end, much like the whole one, so what is missing seems bitten off the
 * top.
 */
export const bitten = inHand(stick(84), 96, 0, 26);
/** One finger long. */
export const stub = inHand(stick(78), 90, 0, 28);

/**
 * The white line is the thread that the slice hangs from, up to y -84.
 */
const slice = line('M0 -84V-30', white.light, 5) + prop('pizza', 120, -135);
/**
 * Held by the thread: the grip comes to 16 - 82 * 32 / 150, about -1.5, which is above the 32 box
 * on purpose of that -82.
 */
export const triangle = inHand(slice, 150, 0, -82);
/** Baked brown: pale as it was, it looked like a fan. */
export const horn = inHand(stained(prop('croissant', 124, 135), orange.deep, 0.32), 124, -34, -38);
/** Before golden pipes, cream alone would be a cloud. */
const iceCream = prop('soft-ice-cream', 150) + line('M-24 -8Q0 4 26 -10M-20 -30Q0 -20 22 -32M-13 -50Q0 -42 14 -52', coral.base, 9);
/**
 * The stripes were joined to the ice before this, so they turn with it. The grip is measured on
 * the art after the turn.
 */
export const trumpet = inHand(at(0, 0, iceCream, 1, 76), 150, -52, 26);
/**
 * The lighter dot is 2 smaller and 2 higher, which leaves a dark rim at the bottom and none at the
 * top.
 */
const haw = (x: number): Svg => dot(x, 0, 15, red.dark) + dot(x, -2, 13, red.base) + dot(x - 4, -7, 4, white.light);
/**
 * The eaten ones are skipped from the left and the rest keep their places: with 6 and 2 eaten,
 * haws remain at -8, 19, 46 and 73. Eaten must not exceed n.
 */
const haws = (n: number, eaten = 0): Svg => line('M-92 0H92', sand.deep, 6) + times(n - eaten, (i) => haw(-62 + (i + eaten) * 27));
/**
 * Size and grip are the same as for the half-eaten one, so the stick stays put in the hand when
 * they are exchanged.
 */
export const flute = inHand(haws(6), 190, -66, 14);
/** She has come to the third. */
export const playedFlute = inHand(haws(6, 2), 190, -66, 14);
/** With the sesame that rains from it. */
const strewn = [
  [-24, -16],
  [-6, -30],
  [16, -24],
  [30, -4],
  [-32, 6],
  [22, 18],
  [-14, 24],
  [4, 32],
];
/**
 * The seeds are joined with an empty string, as an array added to a string would bring commas into
 * the drawing.
 */
export const cymbal = inHand(prop('flatbread', 92) + strewn.map(([x = 0, y = 0]) => oval(x, y, 5, 3.4, white.light)).join(''), 92);
/** Upside down, for what rains from his cymbals. */
export const hat = picture(
  path('M-40 -58H40L34 26Q0 38 -34 26Z', ink.base) +
    path('M-39 -40Q0 -28 39 -40L38 -22Q0 -10 -38 -22Z', red.base) +
    oval(0, -60, 62, 15, ink.dark) +
    oval(0, -61, 42, 9, ink.deep) +
    times(9, (i) => oval(-30 + i * 7.5, -62 + ((i * 5) % 7) - 3, 5, 3.4, i % 2 ? white.light : cream.base)),
);
/**
 * Here the prop itself is turned, by -84, and the grip again counts on the turned art.
 */
export const violin = inHand(prop('meat-on-bone', 140, -84), 140, -34, 22);

/** Real gold and wood. */
export const real = {
  trumpet: food('trumpet', 130, 26, -58, 24),
  violin: food('violin', 140, 14, -34, 10),
  saxophone: inHand(flip(prop('saxophone', 140)), 140, -58, -52),
  accordion: food('accordion', 120, 0, 0, 20),
  banjo: food('banjo', 150, 16, 0, 26),
} as const;

/** Strings that steam. */
export const harp = picture(
  path('M-60 0L-74 -250Q-40 -300 10 -262T84 -248L70 -226Q30 -222 0 -240T-50 -234L-38 -22H50L62 -236H84L70 0Z', yellow.dark) +
    path('M-60 -6L-74 -256Q-40 -306 10 -268T84 -254L72 -236Q30 -230 0 -248T-52 -240L-40 -28H50L60 -240H80L66 -6Z', yellow.base) +
    times(9, (i) => line(`M${-40 + i * 11} ${-236 + ((i * 5) % 9)}q6 54 0 104t0 104`, i % 2 ? cream.base : sand.base, 6)) +
    box(-78, -14, 168, 18, yellow.dark, 8),
);
/**
 * Slots 3 and 6 stay empty but keep their 28 of room. The black keys of the piano lie over the
 * seams after 0, 1, 4 and 7, none of which borders on a gap; move a gap and they must be checked.
 */
const key = (i: number): Svg =>
  i === 3 || i === 6 ? '' : box(-126 + i * 28, -110, 25, 52, cream.dark, 7) + box(-126 + i * 28, -112, 25, 48, white.light, 7);
/** White keys of rice cake, black ones of seaweed; two are gone. */
export const piano = picture(
  path('M-146 -58H146L132 0H-132Z', ink.deep) +
    box(-110, 0, 18, 44, ink.deep) +
    box(92, 0, 18, 44, ink.deep) +
    box(-146, -128, 292, 80, ink.dark, 10) +
    box(-134, -118, 268, 62, walnut.deep, 6) +
    times(9, key) +
    [0, 1, 4, 7].map((i) => box(-108 + i * 28, -114, 17, 32, green.deep, 3)).join('') +
    box(-146, -52, 292, 12, yellow.base, 4),
);
/**
 * The stripes bend by (i - 2) * 9, so the middle one is straight and the outer ones bulge
 * outwards, which makes it look round. The pale top is painted last, over their upper ends.
 */
export const drum = picture(
  line('M-60 30L-34 -30M60 30L34 -30', yellow.dark, 9) +
    oval(0, -48, 88, 58, green.deep) +
    oval(0, -50, 86, 56, green.base) +
    times(5, (i) => line(`M${-56 + i * 28} -98q${(i - 2) * 9} 50 0 96`, green.dark, 9)) +
    oval(0, -92, 58, 16, lime.base),
);
/**
 * Its foot is at y 0, and its desk reaches from -100 up to -164.
 */
export const stand = picture(
  line('M0 0V-100M-26 0L0 -22L26 0', yellow.dark, 7) +
    path('M-52 -100H52L44 -164H-44Z', ink.dark) +
    path('M-42 -106H42L36 -158H-36Z', cream.light) +
    times(4, (i) => line(`M-32 ${-116 - i * 10}H32`, grey.dark, 2)),
);
/**
 * Two steps on y 0; the upper one ends at -70, which is where feet belong.
 */
export const podium = picture(
  path('M-110 0H110L96 -50H-96Z', red.dark) +
    path('M-96 -50H96L88 -70H-88Z', red.base) +
    box(-96, -54, 192, 8, yellow.base, 3) +
    box(-110, -6, 220, 10, yellow.dark, 4),
);
/**
 * Six characters of size 33 take about 198 of the panel's 224, so a longer text needs a smaller
 * size.
 */
export const ban = picture(
  box(-120, -30, 240, 66, yellow.dark, 12) +
    box(-120, -34, 240, 62, yellow.base, 12) +
    box(-112, -27, 224, 48, red.deep, 8) +
    write(0, -3, '场内禁止饮食', { size: 33, fill: yellow.light }),
);

/**
 * The outline that both states of the case share: the shut one uses it as a shadow, the open one
 * as frame and lining.
 */
const open = path('M-64 0Q-86 -60 -54 -112Q-74 -150 -44 -180Q-24 -196 -20 -290H20Q24 -196 44 -180Q74 -150 54 -112Q86 -60 64 0Z', walnut.deep);
/** A double bass is not in there, but 钱总 and a table for one. */
export const shutCase = picture(
  at(4, 4, open) +
    path('M-60 -4Q-80 -60 -49 -112Q-68 -150 -40 -176Q-18 -194 -15 -284H15Q18 -194 40 -176Q68 -150 49 -112Q80 -60 60 -4Z', walnut.base) +
    line('M-30 -30Q-50 -70 -26 -104', walnut.light, 6) +
    times(3, (i) => box(44 - (i === 1 ? 8 : 0), -50 - i * 60, 22, 14, yellow.base, 4)),
);
/**
 * The lining is the same outline in red. A replace with a string changes only the first match,
 * which is enough while the outline has a single fill. At the foot the frame is 96 to each side
 * and the lining about 86, leaving some 10 of wood. The table comes after the guest, so that it
 * hides his lap.
 */
export const openCase = picture(
  at(0, 0, open, [1.5, 1.14]) +
    at(0, -6, open.replace(walnut.deep, red.deep), [1.34, 1.06]) +
    at(0, -6, person('boss', { pose: 'sit', mood: 'stuffed', grounded: false }), 0.56) +
    box(-66, -78, 132, 12, white.light, 5) +
    box(-58, -70, 116, 70, white.dark, 3) +
    at(-38, -98, prop('candle', 44)) +
    at(22, -92, prop('curry-rice', 48)),
);
/**
 * The remainder scatters the note heads without chance: x is -14, -1, 12, -7 and 6, well inside
 * the lines, which end at 25.
 */
export const sheet = picture(
  box(-34, -48, 68, 92, cream.light, 4) +
    times(5, (i) => line(`M-25 ${-34 + i * 16}H25`, grey.dark, 2.4) + dot(-14 + ((i * 13) % 32), -36 + i * 16, 5, ink.deep)),
);
/**
 * Has the same box as the sheet of music, so one can take the other's place without a change of
 * outline.
 */
export const menu = picture(
  box(-34, -48, 68, 92, yellow.light, 4) + write(0, -28, '外卖', { size: 27, fill: red.dark }) + at(0, 14, prop('steaming-bowl', 46)),
);
/**
 * One person for both views, so that he is the same man when he turns round.
 */
const guest = extra(44, { sex: 'm', age: 'adult', hair: 'curly', outfit: 'groom' });
/**
 * Dims the art with dark ink at half strength before it becomes a picture.
 */
const inTheDark = (art: Svg) => picture(stained(art, ink.deep, 0.5));
export const guestBack = inTheDark(person(guest, { view: 'back' }));
export const guestFront = inTheDark(person(guest, { pose: 'hush', mood: 'stuffed' }));
/**
 * The second path covers just the right half, as the shaded side.
 */
export const crystal = picture(path('M0 -16L10 0L0 18L-10 0Z', TONES.sky.light) + path('M0 -16L10 0L0 18Z', TONES.sky.base));

/** What is left of a concert. */
export const remains = picture(
  at(-290, 0, prop('bone', 76, 20)) +
    at(-216, 26, line('M-40 6L40 -6', sand.deep, 7)) +
    at(-170, -4, prop('bone', 60, -50)) +
    at(176, 14, path('M-50 -12Q0 38 50 -12Q0 14 -50 -12Z', green.base) + path('M-43 -9Q0 24 43 -9Q0 10 -43 -9Z', white.light)) +
    at(262, 6, prop('bone', 70, -20)) +
    at(306, 30, path('M-20 -16H20L4 26Z', wood.dark) + line('M-14 -10L8 14M12 -12L-6 12', wood.deep, 3), 1, 70),
);

/** Worn for good, once somebody has been caught. */
export const napkin = sewnOn(
  'fringe',
  path('M-34 6Q0 18 34 6L26 60Q0 76 -26 60Z', white.dark) +
    path('M-34 3Q0 15 34 3L26 54Q0 70 -26 54Z', white.light) +
    line('M-20 24Q0 32 20 24', coral.base, 4),
  true,
);

/**
 * Each wisp rises 44 in two mirrored bends; the middle one starts 8 higher than its neighbours.
 */
const puff = times(3, (i) => line(`M${i * 20 - 20} ${i % 2 ? -8 : 0}q-9 -11 0 -22t0 -22`, white.light, 7, 'opacity=".85"'));
/**
 * The three bits shrink with r: a radius of 8 gives 8, 6.4 and 7.2. Sesame lays a second, smaller
 * group over the first.
 */
const bits = (colour: string, r = 6): Svg => dot(-12, 0, r, colour) + dot(6, -14, r * 0.8, colour) + dot(14, 6, r * 0.9, colour);
/** What gives supper away: steam, crumbs, drops and a thread of cheese. */
export const traces = {
  steam: picture(puff),
  crumbs: picture(bits(orange.dark)),
  drops: picture(bits(cream.light, 8)),
  sesame: picture(bits(cream.dark, 5) + at(8, 20, bits(cream.light, 4))),
  slices: picture(
    [
      [-14, 0],
      [16, -22],
    ]
      .map(([x = 0, y = 0]) => oval(x, y, 24, 13, cream.light) + oval(x, y, 19, 9, coral.base))
      .join(''),
  ),
  cheese: picture(line('M0 -20V34', yellow.base, 8) + dot(0, 38, 9, yellow.base)),
};
