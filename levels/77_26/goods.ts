/** What is sold there, and what the cook has made of it. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { sewnOn } from 'art/figure/sewn';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, flip, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { cream, sand, wood, walnut, yellow, white, red, lime, green, grey, sky, ink, violet, orange, blue } = TONES;

/** 白菜, on its foot. */
const leaf = (lean: number, size: number, c: string, rib: string): Svg =>
  at(
    0,
    0,
    path('M0 0C-46 -16 -52 -70 -34 -96Q-26 -92 -20 -104Q-8 -98 0 -110Q10 -98 20 -104Q26 -92 34 -96C52 -70 46 -16 0 0Z', c) +
      path('M-14 -4Q-14 -60 0 -92Q14 -60 14 -4Z', rib),
    size,
    lean,
  );
/**
 * The outer leaves come first and the lighter inner ones cover them. Each turns about its foot at
 * (0, 0), so they stay joined there whatever the lean.
 */
export const cabbage = picture(
  leaf(-22, 1, lime.dark, white.dark) +
    leaf(22, 1, lime.dark, white.dark) +
    leaf(-8, 0.96, lime.base, white.base) +
    leaf(9, 0.84, lime.light, white.light),
);
/**
 * Stands on y 0, like the other goods that have a foot: in these drawings negative y is up.
 */
export const tofu = picture(
  box(-50, -70, 100, 70, white.dark, 8) + path('M-50 -58L-36 -82H52L50 -58Z', white.light) + box(-50, -62, 86, 62, white.base, 7),
);
/**
 * The middle leaf is the dark one, because its turn of 0 counts as false.
 */
export const carrotTop = picture(
  path('M-26 -30Q-34 -74 0 -80Q34 -74 26 -30L0 30Z', orange.base) +
    line('M-20 -52h18M4 -40h16', orange.dark, 5) +
    [-28, 0, 28].map((turn) => at(0, -74, path('M-7 4Q-22 -40 0 -74Q22 -40 7 4Z', turn ? green.base : green.dark), 1, turn)).join(''),
);

/** Both hang from (0, 0). */
export const kelp = picture(
  path('M-24 0Q-38 40 -24 80T-26 160T-20 240Q0 262 18 238Q34 200 24 160T26 80T24 0Z', green.deep) +
    path('M-8 0Q-16 60 -6 120T-4 236Q8 200 4 150T6 60L6 0Z', TONES.mint.deep),
);
/**
 * Six strands, 10 apart, with ends made uneven by a remainder instead of by chance, so the picture
 * is the same each time. With a length of 200 they end at 186, 179, 184, 177, 182 and 175, inside
 * the bundle, which ends at 194. Lengths under 25 would turn some strands upwards.
 */
export const noodles = (long: number) =>
  picture(
    box(-32, -6, 64, long, sand.base, 12) +
      times(6, (i) => line(`M${-25 + i * 10} 0V${long - 14 - ((i * 7) % 12)}`, i % 2 ? cream.light : sand.light, 8)),
  );
export const rod = (long: number) =>
  picture(line(`M${-long / 2} 0H${long / 2}`, wood.dark, 14) + line(`M${-long / 2} -3H${long / 2}`, wood.light, 5));

/**
 * Rows of short blocks, every second row moved by 16 so that the gaps don't line up. For the
 * basket's 232 by 92 that makes four rows of five, from x -110 to 92. Whatever is left over beyond
 * whole steps of 40 and 22 stays bare.
 */
const weave = (w: number, h: number): Svg =>
  times(Math.floor(h / 22), (row) =>
    times(Math.floor(w / 40), (i) => box(-w / 2 + 6 + i * 40 + (row % 2) * 16, -h + 8 + row * 22, 26, 11, wood.light, 5)),
  );
/** Stands before what it holds. */
export const basket = picture(
  path('M-140 -100H140L118 0H-118Z', wood.dark) + weave(232, 92) + box(-148, -116, 296, 26, wood.base, 13) + box(-148, -116, 296, 9, wood.light, 5),
);
/**
 * The planks are 28 high but 33 apart, so the dark inside shows through gaps of 5. The width is
 * free, the height fixed; the ending asks for 480.
 */
export const crate = (w: number) =>
  picture(
    box(-w / 2 + 8, -120, w - 16, 114, walnut.deep) +
      times(4, (i) => box(-w / 2, -129 + i * 33, w, 28, i % 2 ? wood.base : wood.dark, 5) + box(-w / 2, -129 + i * 33, w, 8, wood.light, 4)) +
      pair(box(w / 2 - 22, -133, 20, 133, walnut.base, 5)),
  );

/**
 * The body both telephones share. The words come last, or the screen would cover them, and must be
 * placed around the middle of the case.
 */
const phone = (screen: string, words: Svg): Svg => box(-44, -74, 88, 148, ink.deep, 16) + box(-36, -62, 72, 122, screen, 8) + words;
/**
 * The yellow arcs begin at x 56, outside the case, which ends at 44. They and the green screen
 * tell this state from the answered one.
 */
export const ringing = picture(
  phone(
    green.base,
    write(0, -34, '爸爸', { size: 30, fill: white.light }) + write(0, -2, '来电', { size: 30, fill: white.light }) + dot(0, 36, 15, white.light),
  ) + pair(line('M56 -40Q72 -10 56 24M72 -56Q96 -10 72 40', yellow.base, 8)),
);
export const pickedUp = picture(phone(red.base, write(0, -24, '通话', { size: 30, fill: white.light }) + dot(0, 30, 15, white.light)));

/** The cold store: its door frame, on its foot. */
export const coldRoom = picture(
  box(-160, -540, 320, 540, sky.deep, 14) +
    box(-146, -460, 292, 460, blue.deep, 6) +
    times(4, (i) => path(`M${-146 + i * 73} -460h73l-36 ${40 + ((i * 31) % 30)}Z`, sky.light)) +
    box(-110, -528, 220, 58, white.light, 12) +
    write(0, -499, '冷库 -18℃', { size: 36, fill: sky.deep }),
);
/**
 * Hangs down from y 0 and is slightly see-through. Two side by side are 296 wide, just enough for
 * the 292 of the doorway in coldRoom.
 */
export const strip = flat(
  path('M-74 0H74V440Q60 456 44 440Q28 456 12 440Q-4 456 -20 440Q-40 456 -58 440L-74 446Z', sky.base, 'opacity=".93"') +
    box(-58, 0, 26, 430, white.light, 8, 'opacity=".55"') +
    box(30, 0, 12, 430, white.light, 6, 'opacity=".4"'),
);
/** A chest of ice: what lies behind whoever sits in it, and what stands before him. */
export const lid = picture(box(-124, -210, 248, 112, white.dark, 14) + box(-112, -200, 224, 92, sky.light, 10));
/**
 * Its top edge is at -116 while the open lid reaches down to -98, so the two overlap and leave no
 * gap behind whoever sits between them.
 */
export const chest = picture(
  box(-130, -116, 260, 116, white.base, 14) +
    box(-130, -116, 260, 20, grey.base, 8) +
    box(-130, -66, 260, 22, sky.dark) +
    at(0, -34, write(0, 0, '虾', { size: 34, fill: sky.deep })),
);
/**
 * Reaches from -142 to -108, so it covers the chest's upper edge by 8 and juts out by 6 on either
 * side.
 */
export const shutLid = picture(box(-136, -142, 272, 34, white.dark, 14) + box(-30, -132, 60, 12, grey.dark, 6));

/**
 * See-through, so the places where two puffs overlap come out darker.
 */
const puff = (x: number, y: number, r: number): Svg => dot(x, y, r, ink.base, 'opacity=".75"');
export const smoke = flat(puff(0, 0, 20) + puff(14, -32, 26) + puff(-8, -70, 32) + puff(20, -112, 24));
/** Nobody knows what it was; on its foot. */
export const pan = picture(
  line('M60 -54L122 -76', walnut.deep, 18) +
    path('M-96 -64H96Q84 0 40 0H-40Q-84 0 -96 -64Z', ink.dark) +
    oval(0, -64, 96, 20, ink.deep) +
    path('M-74 -66Q-82 -122 -44 -116Q-30 -152 4 -126Q54 -136 62 -92Q84 -84 72 -64Q0 -44 -74 -66Z', ink.deep) +
    line('M-56 -86q8 -18 24 -12M-8 -112q14 -10 28 2M34 -84q12 -6 20 2', ink.light, 7) +
    at(30, -140, prop('fish', 62, -64)) +
    pair(line('M84 -50Q110 -50 104 -30', ink.base, 9)),
);
/**
 * Fourteen steps of 60 fill the 840 exactly, from x -60 to 780; a new width needs a new count in
 * both loops. The cream band is drawn last to hide the upper ends of stripes and scallops.
 */
export const tablecloth = flat(
  box(-60, 14, 840, 420, red.dark) +
    times(14, (i) => box(-60 + i * 60, 14, 30, 420, red.base)) +
    times(14, (i) => path(`M${-60 + i * 60} 0h60v22q-30 34 -60 0Z`, white.light)) +
    box(-60, -8, 840, 20, cream.base, 8),
);
/** On a nose, as all else would be too late. */
export const peg = sewnOn(
  'face',
  at(0, -22, path('M-14 -24H-3L-1 22H-9Z', red.base) + path('M14 -24H3L1 22H9Z', red.dark) + box(-11, -4, 22, 7, grey.light, 3)),
  true,
);

/**
 * Kept as a bare shape, since the two aubergines and the stalk on the father's head all use it.
 */
const calyx = path('M-34 -34Q-26 -66 -6 -64L-8 -90H10L8 -64Q28 -66 34 -34Q20 -42 12 -26Q0 -42 -12 -26Q-20 -42 -34 -34Z', green.base);
/** An aubergine as long as an arm, its stalk at the top. */
const plum = (c: string, shine: string): Svg =>
  path('M-24 -50C-60 0 -58 84 0 90S60 0 24 -50Z', c) + path('M-22 -20C-40 20 -38 50 -22 66C-30 30 -26 4 -12 -28Z', shine) + calyx;
export const aubergine = picture(plum(violet.deep, violet.dark));
/**
 * Flipped as well as darker, so that its shine lies on the other side and a heap of the two
 * doesn't look stamped.
 */
export const aubergine2 = picture(flip(plum(ink.dark, violet.dark)));
/** He thinks that this will do. */
export const stalk = sewnOn('fringe', at(0, -70, calyx, [1.5, 0.9]), true);
/**
 * The empty spoon of the ending: spoonful has a dark heap on top of the bowl, this one has none.
 */
export const spoon = sewnOn('face', at(0, -8, line('M4 0L52 26', grey.light, 9) + oval(2, -1, 12, 8, grey.base)), true);
/** The first of it, and heaped. */
export const spoonful = sewnOn(
  'face',
  at(0, -8, line('M6 0L78 26', ink.dark, 16) + line('M6 0L78 26', grey.light, 8) + oval(0, 2, 24, 13, grey.base) + oval(0, -5, 20, 13, ink.deep)),
  true,
);

/** Three on a string; the third has been here for a while. */
const link = (y: number): Svg =>
  path(`M-24 ${y + 16}Q-30 ${y + 100} 0 ${y + 104}T24 ${y + 16}Q14 ${y} 0 ${y}T-24 ${y + 16}Z`, red.dark) +
  line(`M-10 ${y + 24}Q-14 ${y + 60} -8 ${y + 84}`, red.light, 7);
/**
 * The string runs 4 into the link and is covered by it, so no gap shows where they meet.
 */
export const sausage = picture(line('M0 -30V4', grey.dark, 5) + link(0));
/**
 * Hangs by the same string as the sausage, head down. Apart from string and tail the body lies
 * below y 0, so stretching it in height lengthens it downwards.
 */
export const longDog = picture(
  line('M0 -30V10', grey.dark, 5) +
    box(-22, 10, 44, 130, sand.dark, 22) +
    pair(line('M16 34L34 50M16 120L34 134', sand.dark, 13)) +
    line('M0 14Q26 -6 36 14', sand.dark, 9) +
    oval(0, 156, 34, 30, sand.base) +
    pair(path('M24 138Q52 146 44 184Q28 180 24 138Z', walnut.base) + dot(12, 150, 6, ink.deep)) +
    oval(0, 168, 12, 8, ink.deep) +
    box(-24, 60, 48, 12, red.base, 5),
);
/**
 * Nine pods, 17 apart, fill the stem from 0 to 136. They lean out left and right in turn, and the
 * first, fourth and seventh are darker.
 */
export const chillies = picture(
  line('M0 -20V150', green.dark, 6) +
    times(9, (i) => at(i % 2 ? 8 : -8, i * 17, path('M0 0Q10 20 2 50Q-14 30 -8 2Z', i % 3 ? red.base : red.dark), 1, i % 2 ? -48 : 48)),
);
/**
 * Has no fish of its own: they are a separate picture, so that they can dart off and shrink while
 * the tank stays put.
 */
export const tank = picture(
  box(-150, -150, 300, 150, sky.dark, 12) +
    box(-140, -128, 280, 120, sky.light, 8) +
    box(-150, -156, 300, 16, grey.dark, 6) +
    dot(88, -24, 34, grey.base) +
    dot(112, -18, 24, grey.dark),
);
/**
 * Drawn in the tank's own coordinates and kept to its left, clear of the stones, which begin at x
 * 54. The zeros as defaults satisfy the compiler, which sees plain number arrays here.
 */
export const fishes = picture(
  [
    [-96, -90],
    [-40, -50],
    [4, -96],
    [-100, -36],
  ]
    .map(([x = 0, y = 0], i) => at(x, y, prop(i % 2 ? 'tropical-fish' : 'fish', 54)))
    .join(''),
);
/**
 * The light part sits off centre, which leaves a dark rim of 14 on the left but only 6 on the
 * right.
 */
export const burnt = picture(oval(0, 0, 42, 30, ink.deep) + oval(4, 2, 32, 21, yellow.light));
// The characters of 波菜 and 菠菜, the wrong and the right spelling. Unlike the other texts here, the
// words of sign() come in as a parameter, so this list has to keep up with them.
lettering('波菜菠');
/**
 * Two characters of size 54 take about 108 of the board's 140; a third would run over its edge.
 */
export const sign = (words: string) =>
  picture(
    box(-6, -90, 12, 90, wood.dark, 4) +
      box(-76, -190, 152, 106, wood.deep, 10) +
      box(-70, -184, 140, 94, white.light, 7) +
      write(0, -137, words, { size: 54, fill: green.deep }),
  );
/**
 * Drawn at full size, 98 high, then shrunk by 32/110 around (16, 16), which leaves it between
 * about 2 and 30.5 in height. The grip at 25 uses these shrunken units and lies on the handle;
 * whoever changes size must change the divisor with it.
 */
export const brush: Held = {
  art: at(16, 16, line('M0 -10V50', wood.dark, 10) + path('M-9 -10H9L0 -48Z', green.dark), 32 / 110),
  size: 110,
  grip: [16, 25],
};

/**
 * Four points at distance r. The waist stays at 4 whatever r is, so a larger star looks thinner.
 */
const star = (r: number, colour: string): Svg => path(`M0 ${-r}Q4 -4 ${r} 0Q4 4 0 ${r}Q-4 4 ${-r} 0Q-4 -4 0 ${-r}Z`, colour);
/**
 * The smaller white star lies over the yellow one, which leaves yellow mainly at the tips.
 */
export const glint = flat(star(40, yellow.light) + star(28, white.light));
