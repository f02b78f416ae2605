/** A private room in a restaurant, and the bill that nobody has ever paid. */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

/**
 * The blue tones are not taken out here, because blue is the name of a text style further down;
 * drawings reach them through TONES.blue.
 */
const { white, red, yellow, cream, ink, grey, wood, walnut, sand, sky, green, pink, violet } = TONES;

/**
 * The ovals come last and hide the straight upper edge of the skirt and the tops of the folds. The
 * upper oval is smaller and lies 4 higher, so the trim shows about 9 wide in front (50 against 41)
 * and hardly at all at the back.
 */
const cloth = (skirt: string, fold: string, top: string, trim: string): Svg =>
  path(
    'M-306 0L-290 150Q-260 172 -232 150Q-200 172 -174 150Q-146 172 -116 150Q-88 172 -58 150Q-30 172 0 150Q30 172 58 150Q88 172 116 150Q146 172 174 150Q200 172 232 150Q260 172 290 150L306 0Z',
    skirt,
  ) +
  times(9, (i) => path(`M${-264 + i * 62} 20q12 60 4 128h24q8 -64 0 -128Z`, fold, 'opacity=".55"')) +
  oval(0, 0, 308, 50, trim) +
  oval(0, -4, 300, 45, top);
/**
 * This table and the dusty one share one outline and differ in tones alone, so one can stand
 * exactly where the other stood.
 */
export const table = picture(cloth(cream.base, cream.dark, white.light, yellow.base));
export const dustyTable = picture(cloth(grey.base, grey.dark, grey.light, white.dark));

/**
 * Two triangles whose points meet at (x, y), with the knot drawn over them.
 */
const bow = (x: number, y: number, size: number, c: { light: string; base: string }): Svg =>
  at(x, y, path('M0 0L-17 -11V11ZM0 0L17 -11V11Z', c.base) + dot(0, 0, 5, c.light), size);
/**
 * The index runs through these by remainder. In laces bow 7 is sky (7 % 5 = 2) and sits on the
 * left shoe at y 4 - 3 * 13 = -35; ten bows use each colour twice. A sixth tone would shift the
 * colours in tied, too.
 */
const BOWS = [red, yellow, sky, green, pink] as const;
/** Tied again and again, as long as there was a bill on the table. */
export const laces = picture(
  pair(path('M6 30V2Q8 -14 26 -12Q40 -8 44 8Q66 12 66 30Z', walnut.dark) + box(6, 26, 62, 9, walnut.deep, 4)) +
    times(10, (i) => bow(i % 2 ? -32 : 32, 4 - Math.floor(i / 2) * 13, 1.05, BOWS[i % BOWS.length] ?? red)),
);
/** What he has tied by the morning. */
export const tied = picture(
  path('M-30 30V2Q-28 -14 -10 -12Q4 -8 8 8Q30 12 30 30Z', walnut.dark) +
    box(-30, 26, 62, 9, walnut.deep, 4) +
    times(7, (i) => bow(i % 2 ? -8 : 2, -2 - i * 21, 1.4, BOWS[i % BOWS.length] ?? red)),
);
/**
 * Drawn wholly to the right of the middle, from x 2 to 76, so that the pair has a gap of 4 between
 * the shoes. Used singly, as in shoe, it is therefore off centre.
 */
const runner =
  path('M4 28V-2Q8 -14 24 -10Q30 4 48 6Q70 8 72 28Z', sky.base) +
  path('M18 0l20 -6l6 6l-20 8Z', yellow.base) +
  box(2, 24, 74, 13, white.light, 6) +
  line('M10 31h56', red.base, 4);
export const runners = picture(pair(runner));
export const shoe = picture(runner);
/**
 * From the bottom up, each bow smaller than the one it overlaps.
 */
export const bows = picture(bow(0, 10, 1.3, red) + bow(0, -6, 1.2, yellow) + bow(0, -20, 1, sky));

/**
 * The pocket is drawn after the slip and hides everything below y 6, so that the slip seems to
 * stick out of it. Only the slip is tilted, by 12 degrees.
 */
export const corner = picture(
  at(
    0,
    0,
    box(-20, -40, 44, 66, white.dark, 4) + box(-20, -42, 44, 64, white.light, 4) + line('M-12 -28H16M-12 -16H16M-12 -4H8', red.base, 5),
    1,
    12,
  ) +
    path('M-34 6H34V40Q0 52 -34 40Z', green.dark) +
    line('M-34 7H34', green.light, 6),
);

/**
 * A sheet around (0, 0), with more laid on top in the same coordinates and not trimmed. The white
 * face is 8 shorter than the cream one below it, which leaves a strip at the bottom as thickness.
 * For plan, 430 high, white ends at 207 and cream at 215.
 */
const page = (w: number, h: number, more: Svg): Svg =>
  box(-w / 2 + 8, -h / 2 + 10, w, h, ink.deep, 14, 'opacity=".3"') +
  box(-w / 2, -h / 2, w, h, cream.dark, 14) +
  box(-w / 2, -h / 2, w, h - 8, white.light, 14) +
  more;
/**
 * A text style and not a tone. Others spread it and override one part: noteLarge takes size 58,
 * and the last row of receipt keeps 44 but turns red.
 */
const blue = { size: 44, fill: TONES.blue.deep } as const;
const loud = { size: 62, fill: red.dark } as const;

/**
 * The wings go first, so that body and head cover where they join. In purse the red blanket is
 * drawn after it and hides the lower end of the body, which puts the moth to bed.
 */
const moth = (size: number): Svg =>
  at(
    0,
    0,
    pair(path('M4 -8Q60 -60 84 -26Q92 12 44 22Q62 46 30 50Q12 40 4 14Z', sand.dark) + dot(54, -18, 12, cream.light) + dot(54, -18, 6, walnut.base)) +
      box(-10, -26, 20, 70, walnut.base, 10) +
      dot(0, -32, 17, walnut.light) +
      line('M-12 -34q5 5 10 0M2 -34q5 5 10 0', ink.deep, 3.5) +
      line('M-6 -46q-10 -18 -22 -18M6 -46q10 -18 22 -18', walnut.dark, 4),
    size,
  );
/** His purse, and who lives there. */
export const purse = picture(
  box(-250, -196, 500, 200, walnut.dark, 30) +
    box(-236, -182, 472, 180, walnut.deep, 22) +
    box(-110, -78, 220, 64, white.dark, 28) +
    box(-110, -84, 220, 62, white.light, 28) +
    at(0, -92, moth(1.15)) +
    path('M-100 -50Q0 -84 100 -50V30H-100Z', red.base) +
    line('M-100 -48Q0 -82 100 -48', red.light, 12) +
    box(-250, -10, 500, 190, walnut.base, 30) +
    box(-234, 8, 468, 156, 'none', 22, `stroke="${walnut.light}" stroke-width="5" stroke-dasharray="18 12"`) +
    write(122, -142, '呼…', { size: 52, fill: white.light }) +
    at(0, 110, prop('locked', 84)),
);
export const sticker = picture(
  at(
    0,
    0,
    box(-80, -44, 160, 88, yellow.dark, 8) + box(-80, -46, 160, 84, yellow.light, 8) + write(0, -4, '别充', { size: 58, fill: red.dark }),
    1,
    -8,
  ),
);

/**
 * The three entries are 76 apart, and the red stroke at 128 underlines the last of them, at 98.
 * Wide spaces after the two-character times keep the second column straight.
 */
export const plan = picture(
  page(
    480,
    430,
    write(0, -140, '今晚安排', loud) +
      write(0, -54, '七点　多吃', blue) +
      write(0, 22, '八点　肚子疼', blue) +
      write(0, 98, '结账　系鞋带', blue) +
      line('M-150 128H150', red.base, 7),
  ),
);

/**
 * Size multiplies a mushroom of 60, so 0.7 gives 42 on the small note and 2.2 gives 132 in the
 * close-up.
 */
const toadstool = (x: number, y: number, size: number): Svg => at(x, y, prop('mushroom', 60), size);
/** It has been there for three years. */
export const note = picture(
  at(0, 0, box(-44, -26, 88, 56, cream.dark, 4) + box(-44, -29, 88, 56, white.light, 4) + line('M-30 -14H30M-30 0H30M-30 14H6', ink.base, 5), 1, -5) +
    toadstool(-34, -34, 0.7) +
    toadstool(34, -30, 0.9),
);
/**
 * The mushrooms are added after the page and not as part of its writing, so they may grow over its
 * edge.
 */
export const noteLarge = picture(
  page(
    500,
    380,
    write(0, -84, '我去车里拿钱', { ...blue, size: 58 }) + write(0, 2, '马上回来。', { ...blue, size: 58 }) + write(110, 94, '钱总', loud),
  ) +
    toadstool(-226, 140, 2.2) +
    toadstool(-150, 180, 1.4) +
    toadstool(232, -176, 1.7),
);

/** Whoever sleeps on a turntable is turned by others. */
export const bed = picture(
  oval(0, 14, 150, 26, wood.deep) +
    oval(0, 6, 150, 26, wood.base) +
    box(-128, -36, 84, 38, white.dark, 18) +
    box(-128, -40, 84, 36, white.light, 18) +
    path('M-62 4V-22Q-46 -46 10 -42Q96 -44 126 -18V4Q30 22 -62 4Z', TONES.blue.base) +
    path('M-62 -2V-22Q-54 -38 -34 -40V8Z', TONES.blue.light) +
    times(4, (i) => dot(-4 + i * 32, -18 + (i % 2) * 10, 6, yellow.light)),
);

/** Nothing about it is gold but its colour. */
const gold =
  box(-15, -46, 30, 92, yellow.deep, 8) +
  line('M-13 -34H13M-13 34H13', yellow.dark, 4) +
  box(28, -5, 10, 10, yellow.deep, 3) +
  dot(0, 0, 32, yellow.dark) +
  dot(0, -2, 30, yellow.base) +
  dot(0, -1, 22, white.light) +
  line('M0 -15V0L10 7', ink.deep, 5);
export const goldWatch = picture(gold);
/**
 * The gold watch again, tilted by 16. The string ends at (48, 22), under the price tag that is
 * drawn after it, so its end does not show.
 */
export const watch = picture(
  at(-10, 0, gold, 1, 16) +
    line('M8 4L48 22', red.base, 4) +
    at(66, 28, box(-30, -18, 66, 42, yellow.light, 6) + write(4, 3, '9.9', { size: 28, fill: red.dark }), 1, 10),
);

/**
 * Every t repeats the wave upside down, so one curve makes a line of four. They span 4 * 33 = 132,
 * from -66 to 66, within the picture's 144.
 */
export const carp = picture(
  box(-92, -72, 184, 150, yellow.deep, 12) +
    box(-92, -76, 184, 146, yellow.base, 12) +
    box(-72, -58, 144, 110, sky.light, 4) +
    at(0, -4, prop('fish', 96)) +
    line('M-66 38q16 -10 33 0t33 0t33 0t33 0', sky.dark, 5),
);
/**
 * The pale outer shape is the broken edge and the dark inner one the depth. The two yellow dots
 * have to come last, or the dark would swallow them.
 */
export const hole = picture(
  path('M-64 4Q-70 -40 -30 -52Q8 -70 44 -46Q76 -16 58 30Q30 62 -20 54Q-58 46 -64 4Z', cream.dark) +
    path('M-54 4Q-58 -32 -26 -42Q8 -56 38 -36Q62 -12 48 24Q24 50 -18 44Q-48 38 -54 4Z', ink.deep) +
    at(50, 44, prop('spoon', 64), 1, 20) +
    dot(-8, -4, 8, yellow.light) +
    dot(16, -4, 8, yellow.light),
);

/** One saves in the other. */
const pig = (size: number, more: Svg = ''): Svg =>
  at(
    0,
    0,
    pair(box(18, 26, 22, 26, pink.dark, 8)) +
      oval(0, 0, 66, 48, pink.base) +
      oval(-10, -14, 40, 20, pink.light, 'opacity=".6"') +
      path('M-52 -34l-8 -30l30 14Z', pink.dark) +
      oval(-58, 2, 14, 17, pink.light) +
      dot(-62, 0, 3, pink.deep) +
      dot(-54, 0, 3, pink.deep) +
      dot(-38, -14, 6, ink.deep) +
      box(-16, -50, 36, 7, pink.deep, 3) +
      more,
    size,
  );
/**
 * Placed in the pig's own coordinates and handed over as more, so it grows with the pig: 50
 * becomes 35 on the small one and 110 on the large.
 */
const lock = at(12, 8, prop('locked', 50));
/**
 * What is left of the outer pig. Both pictures use it, at 1 and at 2.3, so the close-up shows the
 * same pieces.
 */
const shards = pair(path('M30 52L70 44L96 6L108 -6L92 52Z', pink.base) + path('M20 54l34 -12l12 12Z', pink.light));
/**
 * Pieces lie behind the inner pig, and one more is drawn after it, so that it seems to sit among
 * them.
 */
export const brokenPig = picture(shards + pig(0.7, lock) + path('M-100 52L-82 40L-40 52Z', pink.dark));
export const pigLarge = picture(
  at(0, 0, shards, 2.3) +
    pig(2.2, lock) +
    at(0, -170, box(-190, -48, 380, 84, yellow.light, 16) + write(0, -6, '里面还有一个', { size: 50, fill: red.dark })),
);

/** Hangs by two chains from a nail at (0, 0). */
export const sign = picture(
  line('M-96 50L0 0L96 50', grey.dark, 8, 'stroke-dasharray="10 5"') +
    dot(0, 0, 9, yellow.deep) +
    box(-158, 48, 316, 122, red.dark, 16) +
    box(-158, 44, 316, 118, red.base, 16) +
    box(-148, 54, 296, 98, 'none', 11, `stroke="${yellow.base}" stroke-width="5"`) +
    write(0, 82, '抢单三周年', { size: 46, fill: yellow.light }) +
    write(0, 126, '门票20', { size: 38, fill: white.light }),
);
/** Eggs are hatched here, too, and so these have their rim. */
const shard = (x: number, y: number, turn: number): Svg =>
  at(x, y, path('M-26 6A40 40 0 0 1 26 6L8 26L0 18L-8 28Z', white.light) + line('M-21 6A34 34 0 0 1 21 6', sky.dark, 5), 1, turn);
/**
 * The three shards share one shape and differ by place and turn, so they do not look alike. The
 * shadow goes first, under all of them.
 */
export const plates = picture(
  oval(0, 26, 88, 14, ink.deep, 'opacity=".25"') +
    at(
      -4,
      -14,
      path('M-46 -6A46 46 0 0 1 44 -18L26 -10L30 4L10 -4L4 12L-12 0L-24 14L-44 10Z', white.light) +
        line('M-40 2A40 40 0 0 1 38 -16', sky.dark, 5) +
        line('M-24 0A24 24 0 0 1 22 -10', sky.base, 4),
      1,
      -6,
    ) +
    shard(-58, 16, -50) +
    shard(60, 14, 60) +
    shard(12, 14, 170),
);
/**
 * Three groups at -54, 0 and 54, each of four strokes with a fifth across: 15 in all.
 */
export const tally = picture(
  times(3, (i) => at(i * 54 - 54, 0, line('M-18 -18V18M-7 -18V18M4 -18V18M15 -18V18M-26 12L24 -12', cream.light, 5, 'opacity=".85"'))),
);

/** Between the two, and it has been there for so long that somebody has moved in. */
const SHEET = 'M-150 -20L-136 -34L-142 -48L-120 -56Q0 -24 120 -56L144 -46L136 -32L150 -18L134 2L146 18Q0 50 -146 18L-134 0Z';
/**
 * The sheet is drawn twice, the dark one 4 lower as its thickness. The words keep to the two ends
 * and leave the middle free.
 */
export const fought = picture(
  path(SHEET, cream.dark) +
    at(0, -4, path(SHEET, white.light)) +
    write(-100, -6, '账单', { size: 34, fill: red.dark }) +
    write(102, -6, '888', { size: 38, fill: red.dark }),
);

/**
 * The lower edge is torn in zigzag. Each of the twelve steps goes 2 * 18.5 = 37 to the left and
 * returns to its height, alternately downwards and upwards. Twelve make 444, the full width, so
 * the path ends at x -222 right below its start and closes with a straight side. Another number of
 * steps needs another length.
 */
export const question = picture(
  box(-222, -112, 444, 238, ink.deep, 18, 'opacity=".3"') +
    path(`M-222 -122H222V104${times(12, (i) => `l-18.5 ${i % 2 ? -14 : 14}l-18.5 ${i % 2 ? 14 : -14}`)}Z`, white.light) +
    line('M-190 -22H190', red.base, 5, 'stroke-dasharray="14 9"') +
    write(0, -78, '共888元', { size: 54, fill: red.dark }) +
    write(0, 16, '谁来付？', { size: 50 }),
);
/**
 * One centre line stroked three times. Width 62 under 54 leaves a border of 4 on both sides, and
 * the dashes run along the middle, so a change of course here moves all three.
 */
const TRAIN = 'M160 -128H-30Q-112 -128 -122 -60Q-128 0 -168 0Q-206 -2 -216 -62';
/** As long as a bridal train. */
export const train = picture(line(TRAIN, white.dark, 62) + line(TRAIN, white.light, 54) + line(TRAIN, red.light, 6, 'stroke-dasharray="30 14"'));
/**
 * Set in the same rows as the other pages, but with the large tick between the sum and the date.
 * The name and the last row say who paid and with what.
 */
export const receipt = picture(
  page(
    460,
    560,
    write(0, -200, '已付888元', loud) +
      dot(0, -86, 64, green.dark) +
      dot(0, -90, 64, green.base) +
      line('M-32 -90L-8 -66L34 -116', white.light, 17) +
      write(0, 30, '三年前', { ...blue, size: 56 }) +
      write(0, 108, '付款人　小满', blue) +
      write(0, 176, '用的压岁钱', { ...blue, fill: red.dark }),
  ),
);
/**
 * Spun from the corner at (0, 0) to the right and downwards: three long threads first and then
 * three across them. Another corner needs it turned or mirrored. Peep has its own version with two
 * cross threads.
 */
export const web = picture(
  line(
    'M0 0L180 30M0 0L140 120M0 0L20 180M60 10Q66 40 46 52Q30 60 8 62M116 20Q122 70 90 78Q52 100 14 116M170 28Q170 96 128 110Q80 150 18 166',
    white.light,
    4,
    'opacity=".55"',
  ),
);
/**
 * A single thread that passes through (0, 0) and rises to both ends.
 */
export const strip = picture(line('M-320 -90Q-180 60 0 0Q160 70 330 -120', white.light, 4, 'opacity=".4"'));

/** Where it is sold by now, and the board that stands before whoever sells it. */
export const booth = picture(
  box(-130, -300, 260, 300, red.deep, 10) +
    box(-112, -262, 224, 180, yellow.light, 8) +
    path('M-150 -284L-126 -352H126L150 -284Z', red.base) +
    times(4, (i) => path(`M${-122 + i * 66} -284l${8 - i * 4} -68h28l6 68Z`, white.light)),
);
/**
 * The board lies across the top and the red front overlaps it by 2, so no gap shows between them.
 * The price is the one on sign, and both have to change together.
 */
export const till = picture(
  box(-146, -112, 292, 26, wood.base, 8) + box(-130, -88, 260, 92, red.base, 8) + write(0, -42, '门票20', { size: 54, fill: white.light }),
);

/**
 * Used three times: as the dark room in peep, as the opening in peepFrame and as its rim. Appended
 * to the wall's rectangle and filled by the evenodd rule, the inside of this shape stays empty,
 * and what is drawn between the two pictures can be seen. The rim of 26 lies half inside and half
 * outside, which covers the seam.
 */
const HOLE = 'M-250 40Q-280 -190 -120 -250Q60 -310 190 -230Q300 -120 250 80Q200 260 -10 270Q-220 250 -250 40Z';
/** Through the hole one sees another room of the same kind. */
export const peep = picture(
  path(HOLE, ink.dark) +
    at(
      -230,
      -230,
      line('M0 0L180 30M0 0L140 120M0 0L20 180M60 10Q66 40 46 52Q30 60 8 62M116 20Q122 70 90 78Q52 100 14 116', white.light, 4, 'opacity=".6"'),
      1.6,
    ),
);
/** The wall as it is in the moonlight. */
export const peepFrame = picture(
  path(`M-364 -900H364V900H-364Z${HOLE}`, violet.deep, 'fill-rule="evenodd"') +
    path(HOLE, 'none', `stroke="${cream.dark}" stroke-width="26" stroke-linejoin="round"`),
);
