/** The land below the sofa, and what its people have made of things that we miss. */
import { picture } from 'art';
import { stained } from 'art/light';
import { ROLE, TONES } from 'art/palette';
import { picture as flat, thingPicture } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, chance, dot, fade, flip, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import type { Point } from 'engine';

const { violet, ink, walnut, wood, yellow, white, grey, cream, red, pink, sky, orange, green, coral, sand } = TONES;

/** Fringe, floor and slats repeat themselves three times from leg to leg. */
export const BAY = 425;
/**
 * Boxes run from -2 to 427 while the next bay's begin at 423, so that neighbours overlap and no
 * seam shows between them.
 */
const W = BAY + 4;
/**
 * Five arcs, each a fifth of the height, swing right and left in turn from y -340. With a height
 * of 130 the spring ends at -210. The same line is drawn twice, and the thin light one on top
 * leaves a dark edge.
 */
const spring = (x: number, high: number): Svg =>
  line(`M${x} -340${times(5, (i) => `q${i % 2 ? -56 : 56} ${high / 10} 0 ${high / 5}`)}`, grey.dark, 9) +
  line(`M${x} -340${times(5, (i) => `q${i % 2 ? -56 : 56} ${high / 10} 0 ${high / 5}`)}`, grey.light, 4);
/**
 * Shared by below and dust, which draw from it in the order they stand here. The 34 blots in below
 * take four numbers each, 136 in all, before the dust takes its first; one more call up there
 * would move the specks.
 */
const random = chance(7);
/**
 * Painted from back to front, with y growing downwards. The fringe hangs over the light strip, the
 * land begins at 98, and the sofa's inside above is laid on late so that the springs can hang in
 * front of it. The floor lines are 90 apart at the top and 110 at the bottom, which makes the
 * ground seem to come nearer.
 */
export const below = flat(
  `<linearGradient id="dusk" x2="0" y2="1"><stop stop-color="${violet.dark}"/><stop offset="1" stop-color="${ink.deep}"/></linearGradient>` +
    box(-2, -340, W, 400, violet.deep) +
    times(9, (i) => path(`M${i * 48} -340h26l-4 366h-18Z`, ink.dark, 'opacity=".4"')) +
    box(-2, 34, W, 64, yellow.light) +
    box(-2, 80, W, 18, cream.light) +
    times(24, (i) => path(`M${i * 18} 10h13l-3 42h-7Z`, i % 2 ? violet.base : pink.dark)) +
    box(-2, 4, W, 14, yellow.dark) +
    box(-2, 98, W, 880, 'url(#dusk)') +
    box(-2, 976, W, 120, ink.deep) +
    times(5, (i) => line(`M${i * 90 + 30} 98L${i * 90 + (i - 2) * 20} 960`, ink.dark, 4)) +
    times(34, () => oval(random() * 410, 130 + random() * 360, 12 + random() * 22, 4 + random() * 6, violet.light, 'opacity=".22"')) +
    box(-2, -980, W, 650, ROLE.shade) +
    times(6, (i) => box(-2, -940 + i * 104, W, 66, walnut.deep) + box(-2, -940 + i * 104, W, 10, walnut.dark)) +
    box(-2, -352, W, 22, walnut.base) +
    spring(80, 130) +
    spring(330, 100) +
    path('M170 -336Q200 -270 236 -336Z', grey.light, 'opacity=".5"'),
);
/**
 * The paler shape covers the left part of the darker one, so the light seems to come from the
 * left.
 */
export const leg = picture(
  path('M-51 -1000H51L30 300H-30Z', wood.dark) + path('M-51 -1000H17L4 300H-30Z', wood.base) + box(-40, 290, 80, 22, ink.deep, 6),
);
/**
 * Specks start at x 0 and spread to 720, so the drawing isn't centred on its origin.
 */
export const dust = flat(times(34, () => dot(random() * 720, -330 + random() * 780, 2 + random() * 5, white.light, 'opacity=".5"')));
export const walker = picture(
  [-44, 44]
    .map((x) => at(x, 0, path('M-30 0Q-36 -40 0 -44T30 0Z', pink.dark) + path('M-22 -28V-62H22V-28Z', cream.dark) + dot(0, -26, 9, white.light)))
    .join(''),
);

/**
 * Each stroke is laid down dark and 20 wide, then lighter and 14 wide. The stem's light part is
 * also moved 2 to the left, which leaves 1 of the dark on its left and 5 on its right.
 */
const keyArt =
  line('M0 0V-128', yellow.dark, 20) +
  line('M-2 0V-128', yellow.base, 14) +
  line('M2 -14H30M2 -42H24', yellow.base, 14) +
  line('M-34 -166a34 34 0 1 0 68 0a34 34 0 1 0 -68 0', yellow.dark, 20) +
  line('M-34 -168a34 34 0 1 0 68 0a34 34 0 1 0 -68 0', yellow.base, 14);
const lipstick =
  path('M-30 -96V-150Q-28 -184 24 -200Q30 -196 30 -150V-96Z', red.base) +
  path('M-30 -96V-150Q-28 -184 -4 -192V-96Z', red.light) +
  box(-36, -100, 72, 44, yellow.base, 5) +
  box(-36, -100, 24, 44, yellow.light, 5) +
  box(-46, -60, 92, 62, ink.dark, 8) +
  box(-46, -60, 28, 62, ink.base, 8);
/**
 * The rim is two half circles of 92 across, because a single arc can't end where it starts.
 */
const lens = (x: number): Svg =>
  dot(x, -48, 48, sky.light, 'opacity=".55"') +
  line(`M${x - 46} -48a46 46 0 1 0 92 0a46 46 0 1 0 -92 0`, walnut.deep, 10) +
  line(`M${x - 24} -66l22 -14`, white.light, 7);
/**
 * The inner rims are at -18 and 18, so the bridge from -20 to 20 ends inside them.
 */
const spectacles = lens(-64) + lens(64) + line('M-20 -62Q0 -84 20 -62', walnut.deep, 10) + line('M106 -70L86 -142H60', walnut.deep, 10);
/**
 * The left slope alone; the roof flips it to get the right one.
 */
const sheet = (words: Svg): Svg => path('M0 -86L-128 0H-96L0 -62Z', white.dark) + path('M0 -92L-130 -4L-112 14L0 -62Z', white.light) + words;
/**
 * The sum is written after the flipped slope and outside it, or it would be mirrored. It is wrong,
 * hence the red cross near its end.
 */
const roof =
  sheet('') +
  flip(sheet('')) +
  path('M-118 6L0 -84L118 6Z', white.light) +
  path('M-118 6L0 -84L118 6L104 10L0 -68L-104 10Z', yellow.base) +
  write(0, -26, '3+4=8', { size: 34, fill: ink.dark }) +
  line('M34 -8l14 -16M34 -24l14 16', red.base, 6);

/** Somebody's other sock. */
const hammock =
  line('M-104 -24Q0 74 104 -24', green.dark, 62) +
  line('M-104 -28Q0 68 104 -28', green.base, 54) +
  [-62, -21, 21, 62].map((x) => line(`M${x} ${8 - (x * x) / 170}l${x / 9} 34`, yellow.light, 13)).join('') +
  line('M-112 -34l-4 8', orange.base, 58) +
  line('M104 -44L116 -12', cream.light, 26);
/**
 * The cast lets one helper take looks of different things, so the compiler won't notice a look
 * that doesn't belong to the name.
 */
const thing = (name: 'remote' | 'falseTeeth', look: string): Svg => thingPicture(name, { look: look as never }).svg();
/**
 * Kept as plain drawings because each is used twice, once as the thing and once as the patch it
 * leaves. A new entry here gets both.
 */
const ARTS = {
  remote: at(-118, -30, thing('remote', 'television'), 1.9, 90),
  teeth: at(0, 0, thing('falseTeeth', 'alone'), 2.1),
  glasses: spectacles,
  sock: hammock,
  watch: at(0, -60, prop('watch', 130)),
  key: keyArt,
  lipstick,
  homework: roof,
} as const;
export type Lost = keyof typeof ARTS;
/**
 * Object.fromEntries forgets which keys it was given; the cast brings them back, so a misspelt
 * name fails to compile.
 */
const each = (make: (art: Svg) => ReturnType<typeof flat>) =>
  Object.fromEntries(Object.entries(ARTS).map(([name, art]) => [name, make(art)])) as Record<Lost, ReturnType<typeof flat>>;
/**
 * Made from the same art around the same origin as the patches, so a thing put where its patch is
 * covers it exactly.
 */
export const lost = each((art) => picture(art));
/** Where it lay it is clean. */
export const patches = each((art) => flat(fade(0.55, stained(art, violet.light))));

export const matches = picture([-90, 86].map((x) => line(`M${x} 40V-6`, sand.dark, 9) + dot(x, 42, 8, red.base)).join(''));
/**
 * Layers are 28 high and 29 apart, shifted by -3 and 4 in turn, and each is 4 narrower than the
 * one below: 72 at the bottom, 52 at the top.
 */
export const tower = picture(
  times(6, (i) =>
    at(
      (i % 2) * 7 - 3,
      -i * 29,
      box(-36 + i * 2, -28, 72 - i * 4, 28, cream.dark, 5) +
        box(-36 + i * 2, -28, 72 - i * 4, 9, cream.light, 5) +
        dot(-14 + i * 5, -12, 4, orange.dark),
    ),
  ),
);
/**
 * The dark box sits 4 lower than the wall, so a strip of it shows underneath.
 */
export const house = picture(
  box(-92, -104, 184, 108, coral.dark, 6) +
    box(-92, -108, 184, 108, coral.base, 6) +
    box(-92, -40, 184, 12, yellow.base) +
    box(-20, -66, 40, 66, ink.deep, 6) +
    [-70, 36].map((x) => box(x, -92, 34, 36, yellow.light, 4)).join(''),
);
/**
 * Burns downwards: broad at the origin, with its tip at y 80.
 */
export const flame = picture(path('M-34 0Q-30 56 0 80Q30 56 34 0Z', orange.base) + path('M-18 0Q-14 34 0 50Q14 34 18 0Z', yellow.light));
export const shine = flat(
  dot(0, 0, 74, yellow.light, 'opacity=".25"') + dot(0, 0, 44, yellow.light, 'opacity=".4"') + dot(0, 0, 15, TONES.lime.light),
);
export const bowTie = picture(path('M0 0L-26 -15V15ZM0 0L26 -15V15Z', red.base) + dot(0, 0, 7, red.dark));
export const hat = picture(path('M-34 0Q-32 -36 0 -36T34 0Z', green.dark) + box(-42, -5, 84, 11, green.base, 5));
export const bun = picture(dot(0, -18, 21, white.base) + line('M-32 -30L30 -4', yellow.base, 5));
/**
 * One ring from x 6 to 36 is mirrored, and the bridge from -7 to 7 joins the two.
 */
export const specs = picture(pair(line('M6 0a15 15 0 1 0 30 0a15 15 0 1 0 -30 0', walnut.deep, 5)) + line('M-7 0H7', walnut.deep, 5));
export const ropes = picture(line('M-106 0L-86 -40M114 -10L164 -66', white.dark, 6));
export const notes = picture(stained(prop('musical-notes', 76), yellow.light, 0.9));
export const knitting = picture(prop('yarn', 46) + line('M-30 -20L20 -2M30 -24L-14 -4', sand.base, 5));

/** Rubbish; nobody misses it. */
export const car = picture(at(0, -24, prop('peanuts', 92)) + [-26, 26].map((x) => dot(x, -4, 14, ink.deep) + dot(x, -4, 6, grey.base)).join(''));
/**
 * Each piece turns 2.4 radians on from the last, about 137 degrees, and the square root spreads
 * them evenly. Piece 0 is in the middle and piece 10 on the edge of an oval 46 by 36.
 */
export const corn = picture(
  line('M0 0V-84M0 -40L-30 -72M0 -48L32 -80', wood.dark, 10) +
    times(11, (i) =>
      at(
        46 * Math.cos(i * 2.4) * Math.sqrt(i / 10),
        -112 + 36 * Math.sin(i * 2.4) * Math.sqrt(i / 10),
        dot(-8, 0, 14, cream.light) + dot(9, -4, 13, white.light) + dot(2, 8, 10, yellow.light),
      ),
    ),
);
export const caps = picture(
  [0, 1].map((i) => at(i * 58, 0, box(-24, -22, 48, 24, i ? sky.dark : red.dark, 5) + oval(0, -22, 24, 8, i ? sky.base : red.base))).join(''),
);

/**
 * Twelve bristles, 30 degrees apart, make the full circle. They reach 120 out, so whoever uses
 * them scales them to fit: 0.74 gives 89 inside the maw's 92, and 0.84 gives 101 inside the
 * robot's 104.
 */
const brushes = times(12, (i) => at(0, 0, path('M-9 -84L0 -120L9 -84Z', white.dark), 1, i * 30));
/** What comes in a minute. */
export const maw = picture(
  path('M-230 90Q-236 -120 0 -130T230 90Z', ink.deep) +
    path('M-220 84Q-224 -110 0 -120T220 84Z', ink.dark) +
    pair(dot(132, -26, 28, red.dark) + dot(132, -28, 22, red.base) + dot(126, -36, 8, red.light)) +
    at(0, 34, dot(0, 0, 92, ROLE.shade) + at(0, 0, brushes, 0.74) + dot(0, 0, 42, red.deep)),
);
export const hole = flat(dot(0, 0, 46, yellow.dark) + dot(0, 0, 40, yellow.light) + at(6, 14, prop('eyes', 44), 0.9));
/**
 * It reaches 300 to each side, just beyond the circle of 290 that is cut from it, so no corner
 * stays empty.
 */
const room =
  box(-300, -300, 600, 600, sky.light) +
  box(-300, 60, 600, 300, wood.light) +
  box(-220, -210, 170, 150, white.light, 8) +
  box(-208, -198, 146, 126, sky.base, 6) +
  at(150, 90, box(-70, -260, 140, 260, coral.base, 10));
/**
 * The radius is part of the id, so two cuts in one drawing need different radii. The colour of the
 * circle doesn't matter, as a clip path uses its shape alone.
 */
const cut = (r: number, art: Svg): Svg => `<clipPath id="moth${r}">${dot(0, 0, r, white.light)}</clipPath><g clip-path="url(#moth${r})">${art}</g>`;
/**
 * The ring is 26 wide around a radius of 290, so it covers 277 to 303 and hides the cut edge. The
 * points of view lie at 278, just under its inner rim.
 */
export const outside = flat(dot(0, 0, 312, ink.deep) + cut(290, room) + line('M-290 0a290 290 0 1 0 580 0a290 290 0 1 0 -580 0', violet.deep, 26));
/** What can be seen through it, for a mask. */
export const view: readonly Point[] = Array.from({ length: 72 }, (_, i) => ({
  x: 278 * Math.cos((i * Math.PI) / 36),
  y: 278 * Math.sin((i * Math.PI) / 36),
}));
/**
 * Centred on the origin and 1800 by 1960 large; at 0.94 what is behind still shows faintly.
 */
export const shade = flat(box(-900, -980, 1800, 1960, ROLE.shade, 0, 'opacity=".94"'));
/** Full, and somebody has moved in. */
export const robot = picture(
  path('M-330 330Q-350 -250 0 -260T330 330Z', ink.deep) +
    path('M-316 318Q-330 -236 0 -246T316 318Z', grey.dark) +
    path('M-316 318Q-330 -180 -90 -236Q-250 -120 -230 318Z', grey.base) +
    box(-226, -150, 452, 214, ink.dark, 60) +
    box(-210, -136, 420, 186, yellow.light, 48) +
    box(-210, 2, 420, 48, wood.base, 20) +
    pair(dot(236, 120, 34, red.dark) + dot(236, 117, 27, red.base) + dot(228, 106, 9, red.light)) +
    at(0, 196, dot(0, 0, 104, ROLE.shade) + at(0, 0, brushes, 0.84) + path('M-52 -10Q0 56 52 -10Z', red.deep)) +
    box(-120, 320, 90, 40, ink.deep, 16) +
    box(30, 320, 90, 40, ink.deep, 16),
);
/**
 * Hangs down from y -256, with the toes at the bottom near the origin.
 */
export const paw = picture(
  path('M-66 -250H66L78 -30Q74 44 0 46T-78 -30Z', orange.dark) +
    path('M-60 -250H54L68 -30Q64 36 0 38T-72 -30Z', orange.base) +
    times(2, (i) => path(`M-66 ${-210 + i * 74}q60 22 96 0v26q-44 18 -96 0Z`, orange.dark)) +
    path('M-72 -30Q-72 36 0 38T68 -30Q40 -10 0 -12T-72 -30Z', white.light) +
    pair(line('M22 36V8', orange.dark, 7)),
);
export const tag = picture(
  box(-104, -44, 208, 100, white.dark, 10) +
    box(-104, -48, 208, 98, white.light, 10) +
    line('M-92 -34H92M-92 38H92', violet.light, 4, 'stroke-dasharray="12 9"') +
    line('M-40 -48V-66M40 -48V-66', grey.base, 5),
);

/**
 * Drawn for the right side; pair adds the left one. It comes before the head in peeks, so that the
 * head covers where it joins.
 */
const ear = path('M74 -110Q150 -196 190 -214Q214 -130 196 -20Z', orange.base) + path('M112 -114Q156 -164 178 -176Q190 -120 180 -60Z', pink.light);
/** The fringe is lifted, and there is daylight. */
export const gap = picture(path('M-352 170Q-330 -270 0 -280T352 170Z', pink.dark) + path('M-326 170Q-304 -244 0 -254T326 170Z', yellow.light));
/**
 * The parts given to pair are drawn at positive x and mirrored, the glints in the eyes too. The
 * stripes come last, at x -40, 0 and 40, and the middle one starts 10 higher to follow the curve
 * of the head.
 */
export const peeks = picture(
  pair(ear) +
    oval(0, 20, 232, 172, orange.dark) +
    oval(0, 12, 228, 168, orange.base) +
    pair(oval(44, 96, 62, 48, white.light)) +
    pair(oval(98, 0, 52, 56, white.light) + oval(98, 4, 44, 48, TONES.lime.base) + oval(94, 8, 17, 40, ink.deep) + dot(104, -14, 11, white.light)) +
    path('M-24 58H24Q18 84 0 86T-24 58Z', pink.dark) +
    line('M0 86V104M0 104Q-24 128 -46 108M0 104Q24 128 46 108', walnut.deep, 7) +
    pair(line('M110 92L246 70M112 112L244 124', white.light, 6)) +
    times(3, (i) => line(`M${-40 + i * 40} ${i === 1 ? -150 : -140}V-84`, orange.dark, 17)),
);
