/** A rocket for people who can count. */
import { picture } from 'art';
import type { Sewn } from 'art/figure/types';
import { glow } from 'art/light';
import { mix, ROLE, TONES } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

/**
 * Each tone comes in steps such as deep, dark, base and light. Many shapes below are laid down
 * dark first and then again a little smaller and lighter, which leaves a dark edge.
 */
const { white, grey, wood, walnut, yellow, red, sand, cream, ink, sky, lime, green, orange, pink, teal } = TONES;

/**
 * The board is 128 high in dark and 120 in base from the same top, so 8 units of edge show below;
 * the clip does the same with 24 and 16.
 */
export const bill = picture(
  box(-92, -62, 184, 128, wood.dark, 10) +
    box(-92, -62, 184, 120, wood.base, 10) +
    box(-82, -48, 164, 98, white.light, 4) +
    box(-30, -72, 60, 24, grey.dark, 7) +
    box(-30, -72, 60, 16, grey.light, 7) +
    line('M-66 34H66', grey.light, 5),
);

/** It looks so near from here. */
export const moon = picture(
  glow(
    dot(0, 0, 190, yellow.light, 'opacity=".22"') +
      dot(0, 0, 150, yellow.light) +
      dot(-10, -8, 138, cream.light) +
      oval(-56, -40, 34, 27, sand.base) +
      oval(50, 30, 44, 34, sand.base) +
      oval(-30, 66, 25, 19, sand.base) +
      oval(46, -66, 20, 16, sand.base),
  ),
);
/**
 * The origin is at the foot, and heights are negative because y grows downwards. The shade comes
 * first to lie under the leaves, and pair mirrors the one leaf that is drawn.
 */
const cabbage = (x: number, y: number, size = 1): Svg =>
  at(
    x,
    y,
    oval(3, 4, 42, 12, ROLE.shade, 'opacity=".25"') +
      pair(path('M0 0Q-50 -4 -42 -34Q-14 -30 0 0Z', green.dark)) +
      dot(0, -20, 25, green.base) +
      dot(-3, -24, 20, lime.base) +
      line('M-2 -8V-38M-2 -20l-11 -10M-2 -20l11 -10', lime.light, 4),
    size,
  );
/**
 * The row starts at the origin and runs right to 520 instead of being centred. Each second cabbage
 * sits 12 lower.
 */
export const cabbages = picture([0, 1, 2, 3, 4, 5].map((i) => cabbage(i * 104, (i % 2) * 12)).join(''));

/**
 * A board of width w centred on its post. The face is 4 narrower on each side: for 150 the board
 * runs from -75 to 75 and the face from -71 to 71. The words come last to lie on top, and the
 * caller places them at -118, the middle of the face.
 */
const plank = (w: number, words: Svg): Svg =>
  box(-7, -90, 14, 92, walnut.base, 4) + box(-w / 2, -150, w, 70, walnut.dark, 8) + box(-w / 2 + 4, -148, w - 8, 60, cream.base, 6) + words;
/**
 * The lower sign is drawn after the post and hides part of it.
 */
export const station = picture(
  shadow(70) +
    plank(150, write(0, -118, '月球站', { size: 42, fill: walnut.deep })) +
    box(-52, -76, 104, 42, red.dark, 7) +
    box(-50, -75, 100, 37, red.base, 6) +
    write(0, -56, '才一元', { size: 30, fill: white.light }),
);
/**
 * Plank has no point, so this board is a path. Its straight part runs from -74 to 46, with the
 * middle at -14, so the word stands left of the post.
 */
export const boarding = picture(
  shadow(70) +
    box(-7, -90, 14, 92, walnut.base, 4) +
    path('M-74 -150H46L84 -115L46 -80H-74Z', walnut.dark) +
    path('M-70 -146H44L77 -115L44 -86H-70Z', yellow.base) +
    write(-12, -116, '登机', { size: 40, fill: walnut.deep }),
);

/** An old bus that stands on its tail. */
const pane = (y: number): Svg =>
  box(-58, y, 52, 54, ink.base, 8) + box(-54, y + 4, 44, 46, sky.base, 6) + box(6, y, 52, 54, ink.base, 8) + box(10, y + 4, 44, 46, sky.base, 6);
/**
 * The fins come first, so the hull, 82 wide to each side, hides their roots at 70. The lighter
 * hull stops at 56 on the right and leaves a shaded side. Each pane call draws two windows, 54
 * high; rows 70 apart leave a gap of 16 and end at -296, just above the white stripe.
 */
export const rocket = picture(
  shadow(300) +
    pair(path('M70 -180L150 -60V-6L70 -70Z', grey.dark) + line('M86 -150L142 -66M84 -124L142 -40M84 -96L140 -18', grey.light, 5)) +
    path('M-82 -24V-430Q-82 -540 0 -560Q82 -540 82 -430V-24Z', teal.dark) +
    path('M-82 -24V-430Q-82 -540 0 -560Q50 -540 56 -430V-24Z', teal.base) +
    path('M-68 -446Q-62 -520 0 -538Q62 -520 68 -446Z', ink.base) +
    path('M-60 -452Q-54 -512 0 -528Q54 -512 60 -452Z', sky.base) +
    [-420, -350].map(pane).join('') +
    box(-82, -284, 164, 12, white.light) +
    box(-66, -262, 132, 52, white.light, 6) +
    write(0, -236, '城乡', { size: 46, fill: red.dark }) +
    box(-66, -204, 132, 52, white.light, 6) +
    write(0, -178, '火箭', { size: 46, fill: red.dark }) +
    box(-40, -138, 80, 114, ink.dark, 8) +
    line('M0 -134V-26', grey.base, 5) +
    pair(box(36, -30, 34, 30, ink.deep, 8)) +
    pair(dot(64, -440, 13, yellow.light)),
);
/**
 * Six rungs, 25 apart from -14 up to -139, stay below the ends of the rails at -150.
 */
export const ladder = picture(pair(line('M22 0V-150', wood.dark, 8)) + times(6, (i) => line(`M-22 ${-14 - i * 25}H22`, wood.base, 8)));

/**
 * Seven bars stand 18 apart from -54 to 54, and the base and the rail drawn later cover their
 * ends. The curve of the dome peaks at -123, halfway between its ends at -96 and its control point
 * at -150, so the handle starts at -122.
 */
export const cage = picture(
  times(7, (i) => line(`M${-54 + i * 18} 0V-96`, grey.dark, 4)) +
    line('M-58 -96Q0 -150 58 -96M0 -122V-142', grey.dark, 6) +
    box(-62, -12, 124, 14, wood.dark, 5) +
    box(-60, -98, 120, 8, grey.dark, 4),
);
/**
 * One lens is drawn at 14 with radius 14, so it and its mirror image just touch in the middle,
 * over the strap.
 */
export const goggles = picture(line('M-30 0H30', ink.deep, 8) + pair(dot(14, 0, 14, ink.deep) + dot(14, 0, 9, sky.base)));

/**
 * The white face leaves a red rim of 2 at the sides, 1 above and 4 below. Both tickets share it
 * and differ only in word and colour.
 */
const ticket = (words: Svg): Svg => box(-40, -21, 80, 42, red.dark, 6) + box(-38, -20, 76, 37, white.light, 5) + words;
export const adult = picture(ticket(write(0, -1, '成人', { size: 30, fill: ink.dark })));
export const child = picture(ticket(write(0, -1, '儿童', { size: 30, fill: red.dark })));
/**
 * The peak is drawn after the dome and covers its lower edge.
 */
export const schoolcap = picture(
  path('M-40 0Q-38 -40 0 -42Q38 -40 40 0Z', yellow.dark) +
    path('M-38 -2Q-36 -38 -4 -40Q24 -38 30 -2Z', yellow.base) +
    path('M-48 2Q0 -14 48 2Q30 12 0 6T-48 2Z', yellow.dark) +
    dot(0, -42, 5, yellow.light),
);
/**
 * The flap ends at 16, and the buckle reaches from 10 to 22, so it sits across the edge. The bag
 * covers the lower ends of the straps.
 */
export const satchel = picture(
  line('M-26 -34L-16 6M26 -34L16 6', red.dark, 8) +
    box(-26, -6, 52, 38, red.dark, 8) +
    box(-26, -6, 52, 22, red.base, 8) +
    box(-6, 10, 12, 12, yellow.base, 3),
);

/**
 * The scatter is worked out from the index and comes out the same each time: heights repeat as -6,
 * 3 and 12, and each seed is turned 40 degrees further than the last.
 */
export const seeds = picture([-40, -20, -4, 14, 30, 48, 2].map((x, i) => at(x, (i % 3) * 9 - 6, oval(0, 0, 5, 8, ink.deep), 1, i * 40)).join(''));
export const tooHeavy = picture(
  line('M0 -22V0', ink.base, 3) + box(-34, 0, 68, 36, red.base, 5) + write(0, 17, '超重', { size: 27, fill: white.light }),
);

/**
 * The weight brings its own coordinates and has to aim at the dial, whose white face is centred at
 * (75, -180). It is added last, or the dial would cover it.
 */
const scales = (kilos: Svg): Svg =>
  shadow(170) +
  box(-78, -26, 156, 28, grey.dark, 9) +
  box(-78, -28, 156, 20, white.light, 9) +
  box(70, -170, 12, 150, grey.dark, 5) +
  dot(76, -178, 42, red.dark) +
  dot(75, -180, 38, white.light) +
  kilos;
/**
 * Only the number and its colour differ between the two weights, so one picture can take the
 * other's place without the scales moving.
 */
export const fullWeight = picture(scales(write(75, -179, '99', { size: 44, fill: red.dark })));
export const lessWeight = picture(scales(write(75, -179, '74', { size: 44, fill: green.dark })));
export const leg = picture(line('M0 0Q34 -2 50 26', pink.base, 20) + path('M38 22L58 16L66 34L46 40Z', pink.deep));

/** Shoes of one, a hand of the next, and the face of the third. */
export const coat = picture(
  shadow(150) +
    pair(path('M8 -22H40V-4Q60 -2 60 6H8Z', walnut.deep)) +
    path('M-66 -18Q-74 -260 -46 -424Q0 -452 46 -424Q74 -260 66 -18Q0 -2 -66 -18Z', mix(walnut.base, sand.deep, 0.5)) +
    path('M-64 -22Q-72 -260 -46 -420Q-20 -440 4 -438V-12Q-40 -10 -64 -22Z', sand.deep) +
    path('M-36 -430L0 -360L36 -430L18 -446H-18Z', white.light) +
    path('M-8 -418H8L4 -404L10 -366L0 -354L-10 -366L-4 -404Z', red.base) +
    line('M2 -350V-14', walnut.base, 5) +
    [-310, -240, -110, -50].map((y) => dot(16, y, 7, walnut.deep)).join('') +
    line('M-56 -400Q-96 -330 -84 -260M56 -400Q96 -330 84 -260', sand.deep, 28) +
    pair(dot(84, -250, 14, walnut.deep)) +
    // whoever is in the middle wants to see something, too
    path('M-26 -196H34V-148H-26Z', ROLE.inside) +
    pair(dot(14, -172, 11, white.light)) +
    dot(-10, -172, 5, ink.deep) +
    dot(18, -172, 5, ink.deep),
);

/**
 * The lighter front is 10 narrower than the body and leaves a dark side on the right. Its middle
 * is therefore at -5, and the words are centred at -4 instead of 0.
 */
export const machine = picture(
  shadow(150) +
    box(-66, -196, 132, 196, sky.deep, 14) +
    box(-66, -196, 122, 196, sky.base, 14) +
    box(-50, -178, 92, 58, white.light, 8) +
    write(-4, -150, '氧气', { size: 40, fill: sky.deep }) +
    write(-4, -92, '¥99', { size: 42, fill: white.light, rim: red.dark, rimWidth: 8 }) +
    line('M-30 -58V-36Q-30 -22 -10 -22H20', grey.deep, 9) +
    path('M14 -38Q44 -40 46 -20Q40 -4 14 -8Z', lime.base),
);
/**
 * The bag is slightly see-through. Its highlight is an open path, so the fill is none and the
 * stroke is handed over as raw attributes; with a fill it would close into a patch. The red tie
 * lies over the neck, where the bag begins to widen.
 */
export const bagOfAir = picture(
  shadow(240) +
    path(
      'M-22 -232Q0 -246 22 -232L16 -206C120 -200 140 -40 92 -4Q0 14 -92 -4C-140 -40 -120 -200 -16 -206Z',
      mix(white.dark, sky.light, 0.5),
      'opacity=".94"',
    ) +
    path('M-84 -60Q-90 -140 -46 -172', 'none', `stroke="${white.light}" stroke-width="12" stroke-linecap="round"`) +
    line('M-26 -210H26', red.base, 13) +
    line('M0 -206l-34 26M0 -206l34 26', red.base, 9) +
    write(0, -112, '老家', { size: 62, fill: green.deep }) +
    write(0, -48, '空气', { size: 62, fill: green.deep }),
);
export const closed = picture(
  box(-66, -20, 132, 42, red.dark, 6) + box(-64, -20, 128, 37, red.base, 6) + write(0, -1, '暂停服务', { size: 27, fill: white.light }),
);
/** He stands behind it. */
export const counter = picture(
  box(-118, -64, 236, 66, teal.deep, 5) +
    times(5, (i) => box(-112 + i * 46, -56, 40, 54, mix(teal.deep, teal.dark, 0.6), 4)) +
    box(-126, -74, 252, 14, wood.base, 5),
);
/**
 * In each wisp t mirrors the bend before it, so the steam sways left and then right.
 */
export const steam = picture(line('M-16 0q-10 -14 0 -28t0 -28M14 0q-10 -14 0 -28t0 -28', white.light, 8, 'opacity=".9"'));

// Where they land.
export const village = picture(shadow(90) + plank(196, write(0, -118, '隔壁村', { size: 52, fill: red.dark })));
/**
 * Neighbouring puffs overlap, 60 apart with radii of 52 and 64 for the first two, and look denser
 * there because each lets a little through. The rows are all complete, so the zeros are not used;
 * they only give the type checker plain numbers.
 */
export const smoke = picture(
  [
    [-130, 0, 52],
    [-70, -14, 64],
    [0, -4, 58],
    [72, -16, 66],
    [134, 0, 50],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, white.light, 'opacity=".85"'))
    .join(''),
);
/**
 * The free edge is cut in from 132 to 112, and the word is centred at 58, between the pole and
 * that cut.
 */
export const flag = picture(
  box(-5, -220, 10, 222, grey.base, 4) +
    path('M5 -216H132L112 -172L132 -128H5Z', red.base) +
    write(58, -171, '月球', { size: 44, fill: yellow.light }),
);

/** What makes a stewardess: a cap with wings, and a knot at the neck. */
export const sideCap = picture(
  path('M-50 10Q-52 -34 -14 -46Q36 -48 54 4Q4 -12 -50 10Z', red.dark) +
    path('M-50 10Q-52 -34 -14 -46Q14 -26 54 4Q4 -12 -50 10Z', red.base) +
    line('M-50 9Q4 -13 54 3', yellow.light, 5) +
    at(-10, -20, pair(path('M4 2Q10 -12 32 -12Q28 4 4 8Z', yellow.base)) + dot(0, 2, 8, yellow.light), 0.9, -6),
);
/**
 * This is bare drawing and not a finished picture, since it is sewn to the chest bone and placed
 * from there. The knot comes last and covers the point where both tails start.
 */
export const neckerchief: Sewn = {
  bone: 'chest',
  art: at(
    0,
    -32,
    path('M-20 -8Q0 4 20 -8L18 4Q0 14 -18 4Z', red.base) + path('M0 2L20 20L6 26ZM0 2L-8 26L-20 18Z', red.dark) + dot(0, 3, 5, red.light),
  ),
  isHigh: true,
};

/** A cat that is a scarf has two ends, and a fringe. */
const scarfEnd = (long: number): Svg =>
  line(`M-10 ${long}v14M0 ${long}v16M10 ${long}v14`, orange.deep, 5) +
  box(-17, -10, 34, long + 12, orange.dark, 7) +
  times(Math.floor(long / 22), (i) => box(-17, 8 + i * 22, 34, 8, orange.deep));
/**
 * The ends hang 56 and 84 long and lean opposite ways. A stripe fits into each full 22 units, so
 * the short end gets two and the long one three.
 */
export const scarfEnds = picture(at(-44, 0, scarfEnd(56), 1, 5) + at(40, 0, scarfEnd(84), 1, -5));
