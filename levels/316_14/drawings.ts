/*
 * Draws the pictures of the level in code. Small helpers return pieces of SVG as strings, which
 * are joined with `+`, and what is joined later lies on top. `picture` or `flat` then wraps the
 * result for export; the backdrops, the light and the counter top take `flat`. Inside a drawing y
 * grows downwards, so negative values are above the origin, unlike in the scenes. Shades come from
 * the shared palette, so a change there reaches these drawings too.
 */
import { picture } from 'art';
import { TONES, type Tone } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

/**
 * Fixed colours are taken out by name here; the cloths and the frames look theirs up in TONES
 * through a list.
 */
const { red, yellow, sky, cream, sand, grey, white, ink, violet, wood, walnut, orange, pink, green, mint, blue } = TONES;

/**
 * Spreads the colours evenly from top to bottom: three of them stop at 0, 0.5 and 1. It needs at
 * least two, as one would divide 0 by 0. Give each backdrop an id of its own, because the box
 * finds its gradient by that id. The box ends at 200, and the ground drawn later covers its lower
 * part.
 */
const wash = (id: string, ...colours: readonly string[]): Svg =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${colours.map((c, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="${c}"/>`).join('')}</linearGradient>` +
  box(-360, -900, 720, 1100, `url(#${id})`);
/**
 * `y` is the line of the eaves and `w` half the width. With 372 there are 26 strokes, 28 apart,
 * starting from x = -338 to 362. That half is more than the 360 of the backdrop, so the eaves run
 * out of the picture on both sides.
 */
const roof = (y: number, w: number): Svg =>
  path(`M${-w} ${y}Q${-w + 30} ${y - 26} ${-w + 60} ${y - 70}H${w - 60}Q${w - 30} ${y - 26} ${w} ${y}Z`, yellow.base) +
  times(Math.floor(w / 14), (i) => line(`M${-w + 34 + i * 28} ${y - 6}l8 -50`, yellow.dark, 5)) +
  box(-w + 40, y - 84, 2 * w - 80, 18, yellow.dark, 9);

/** Before the palace gate, where ten roads meet. */
export const crossing = flat(
  wash('morning', sky.base, sky.light, cream.light) +
    box(-360, -230, 720, 330, red.base) +
    box(-360, -230, 720, 26, red.dark) +
    roof(-222, 372) +
    path('M-96 100V-70Q-96 -150 0 -150Q96 -150 96 -70V100Z', red.deep) +
    path('M-78 100V-66Q-78 -132 0 -132Q78 -132 78 -66V100Z', walnut.deep) +
    box(-70, -204, 140, 46, blue.dark, 6) +
    write(0, -181, '皇宫', { size: 32, fill: yellow.light }) +
    box(-360, 96, 720, 800, sand.base) +
    path('M-120 96H120L420 800H-420Z', grey.light) +
    times(7, (i) => box(-150 + i * 44, 330, 26, 64, white.light)),
);
/** The throne hall, and what has become of it. */
export const site = flat(
  wash('noon', orange.light, cream.light, cream.base) +
    times(6, (i) => box(-360 + i * 132, -900, 10, 1010, sand.base)) +
    box(-360, -500, 720, 40, red.base) +
    [-312, 300]
      .map((x) => box(x - 34, -470, 68, 590, red.base) + box(x - 34, -470, 20, 590, red.light) + box(x - 44, 96, 88, 26, yellow.dark, 6))
      .join('') +
    box(-360, 110, 720, 800, wood.base) +
    times(7, (i) => line(`M${-330 + i * 110} 112L${-620 + i * 206} 800`, wood.dark, 4)) +
    line('M-230 110V-360M-70 110V-360M-240 -190H-60M-240 -40H-60', walnut.base, 12) +
    box(-254, -206, 210, 18, wood.light, 4),
);
/**
 * It has the measures of a red column in the hall, 68 wide with a light strip of 20, and ends at
 * the same 120, so at equal scale it fits over the lower part of one.
 */
export const pinkPillar = picture(
  box(-34, -150, 68, 270, pink.base) + box(-34, -150, 20, 270, pink.light) + path('M-34 -150Q-20 -126 -6 -150Q10 -118 34 -150V-140H-34Z', pink.base),
);
/** A small stage on the night market. */
export const stage = flat(
  wash('show', ink.deep, violet.deep, violet.dark) +
    times(30, (i) => dot(-350 + ((i * 97) % 700), -880 + ((i * 157) % 420), 2.6, cream.light)) +
    line('M-360 -420Q0 -330 362 -420', ink.dark, 5) +
    times(6, (i) =>
      at(
        -290 + i * 116,
        -392 + 40 * Math.sin((i / 5) * Math.PI),
        oval(0, 20, 28, 24, i % 2 ? red.base : orange.base) +
          box(-12, -8, 24, 8, yellow.dark, 3) +
          box(-12, 42, 24, 8, yellow.dark, 3) +
          line('M0 50v18', yellow.base, 4),
      ),
    ) +
    times(9, (i) => path(`M${-300 + i * 67} -300h67v400h-67Z`, i % 2 ? red.dark : red.base)) +
    times(9, (i) => path(`M${-300 + i * 67} -300a33.5 34 0 0 0 67 0Z`, yellow.base)) +
    box(-360, 100, 720, 800, walnut.base) +
    box(-360, 100, 720, 22, wood.light) +
    times(6, (i) => line(`M-360 ${160 + i * 48}H362`, walnut.dark, 4)),
);

/** Ten years in the palace stay in the hair, whatever goes on top of it. */
export const pins = picture(
  pair(
    line('M40 -4L82 -30', yellow.dark, 6) +
      dot(84, -32, 11, yellow.base) +
      dot(84, -32, 5, red.base) +
      line('M84 -20v20', yellow.base, 3) +
      dot(84, 4, 5, red.base),
  ) +
    dot(0, -14, 13, yellow.base) +
    dot(0, -14, 6, red.base),
);
/** The one on the sign: it hangs from his hand. */
export const gong = picture(
  line('M-26 28L0 0L26 28', red.base, 6) +
    dot(0, 64, 52, walnut.base) +
    dot(0, 64, 45, yellow.base) +
    dot(0, 64, 28, yellow.dark) +
    dot(-14, 50, 7, yellow.light),
);
/** She is quick with it. */
export const fine = picture(
  box(-46, -36, 92, 72, cream.light, 6) + write(0, -6, '罚单', { size: 38, fill: red.dark }) + line('M-32 22h64', grey.base, 5),
);
/**
 * The disc is centred 40 above the origin, and the controller raises the cloth by the same 40 when
 * it wipes. Move one and the other has to follow. The red bar comes last, so that it crosses the
 * gong.
 */
export const sign = picture(
  box(-8, 0, 16, 190, grey.dark, 5) +
    dot(0, -40, 78, red.base) +
    dot(0, -40, 60, white.light) +
    dot(0, -38, 34, yellow.base) +
    dot(0, -38, 22, yellow.dark) +
    line('M-36 -76L-20 -58', walnut.base, 7) +
    line('M-48 -88L48 8', red.base, 15),
);
/** It runs down, and leaves enough of the rim to be a road sign. */
export const mud = picture(
  path(
    'M-58 -56C-68 -92 -36 -106 -14 -96C4 -114 42 -106 48 -84C70 -76 66 -48 56 -38C68 -14 48 4 36 0V34Q29 46 22 34V8Q8 18 -4 10V62Q-12 76 -20 62V6C-46 10 -64 -12 -54 -32C-66 -38 -64 -50 -58 -56Z',
    walnut.base,
  ) +
    path('M-40 -66Q-30 -88 -8 -82', 'none', `stroke="${walnut.light}" stroke-width="8" stroke-linecap="round"`) +
    dot(72, -92, 9, walnut.base) +
    dot(-76, -10, 10, walnut.base) +
    dot(66, 12, 7, walnut.base) +
    dot(-60, -104, 6, walnut.base),
);
/**
 * The legs come first, so the board hides where they meet.
 */
export const easel = picture(
  line('M-50 130L0 -60L50 130M0 0V120', walnut.base, 11) +
    box(-78, -96, 156, 130, blue.base, 6) +
    line('M-58 -70h50v40h60M-58 10v-40h34M20 10v-30h36M-8 -70h58', white.light, 5) +
    dot(50, 10, 8, red.base),
);
/**
 * A curve of this kind gets only halfway to its control point: from 76 towards 110 it reaches 93.
 * The bulge is therefore about 186 wide, and not 220.
 */
export const bulge = picture(
  path('M-76 -86Q0 -130 76 -86Q110 0 76 84Q0 126 -76 84Q-110 0 -76 -86Z', cream.light) +
    path('M-40 -62Q-64 0 -40 58', 'none', `stroke="${sand.dark}" stroke-width="7" stroke-linecap="round"`) +
    at(20, 6, path('M0 -18L5 -5L18 0L5 5L0 18L-5 5L-18 0L-5 -5Z', green.base)),
);
/**
 * Straight edges only, which makes it look broken. It is 194 wide, a little more than the bulge.
 */
export const crack = picture(
  path('M-60 -92L-24 -62L6 -104L40 -60L84 -70L66 -16L98 20L56 44L60 92L10 70L-30 104L-44 56L-92 48L-62 6L-96 -34L-52 -44Z', walnut.deep),
);
/**
 * A stroke without a fill, so that the background shows through the hole. The stroke of 13 lies
 * half on each side of the radius: the ring reaches from 23.5 to 36.5, and the highlight follows
 * its middle.
 */
const ring = `<circle r="30" fill="none" stroke="${green.base}" stroke-width="13"/><path d="M-26 -14A30 30 0 0 1 -4 -30" fill="none" stroke="${mint.light}" stroke-width="5" stroke-linecap="round"/>`;
export const jade = picture(ring);
/**
 * The same ring at 0.7, so its stroke shrinks as well, from 13 to about 9.
 */
export const worn = picture(at(0, 0, ring, 0.7));
/**
 * One for each of the six cloths, in their order. A seventh would fall back to pink.
 */
const TINTS: readonly Tone[] = ['pink', 'sky', 'violet', 'green', 'orange', 'blue'];
/** Hemmed, with a flower, as the one that she was given. */
const hanky = (tint: string): Svg =>
  box(-45, -45, 90, 90, white.light, 8) +
  box(-35, -35, 70, 70, 'none', 4, `stroke="${tint}" stroke-width="5" stroke-dasharray="11 7"`) +
  times(5, (i) => at(0, 0, dot(0, -13, 9, tint), 1, i * 72)) +
  dot(0, 0, 7, yellow.base);
/**
 * The two triangles touch at the origin, and the dot hides the point where they meet.
 */
const knot: Svg = path('M-17 -15L0 0L-17 15ZM17 -15L0 0L17 15Z', white.dark) + dot(0, 0, 8, white.deep);
/**
 * Larger y is lower, so the chain hangs deepest in the middle, at 40, and is at about 11 near the
 * ends, x = -300 and 300. Cloths and knots both take their height from here, which keeps them on
 * one line. Turned by 45, a cloth reaches some 60 to each side, half the step of 120, so its
 * corner ends where a knot sits.
 */
const sag = (x: number): number => 40 * Math.cos(x / 230);
/** Pulled out of a sleeve, knotted to each other. */
export const cloths = picture(
  times(6, (i) => at(-300 + i * 120, sag(-300 + i * 120), hanky(TONES[TINTS[i] ?? 'pink'].base), 1, 45)) +
    times(5, (i) => at(-240 + i * 120, sag(-240 + i * 120), knot)),
);
/**
 * The cone widens from 30 to 190 on either side, and the oval has the same 190, so the pool of
 * light joins its edges. Both are translucent and look brighter where they overlap.
 */
export const beam = flat(path('M-30 -560H30L190 60H-190Z', yellow.light, 'opacity=".38"') + oval(0, 60, 190, 34, yellow.light, 'opacity=".5"'));
/** From the lamp on its card. */
export const shine = flat(path('M-19 0H19L36 36H-36Z', yellow.base, 'opacity=".7"') + oval(0, 0, 19, 5, yellow.light));
/**
 * The cream field starts 10 further in on every side, and what is left of the white is the rim.
 */
export const card = picture(
  box(-56, -76, 112, 152, white.light, 10) +
    box(-46, -66, 92, 132, cream.base, 6) +
    at(0, -6, prop('monkey-face', 84)) +
    path('M-22 44Q0 30 22 44L16 62Q0 68 -16 62Z', wood.light),
);
/**
 * The middle vein runs on to 56, while the leaf ends at 44: the 12 below are its stalk.
 */
export const leaf = picture(
  path('M0 44Q-50 10 -30 -34Q0 -70 30 -34Q50 10 0 44Z', yellow.base) +
    line('M0 56V-40M0 10L-22 -8M0 10L22 -8M0 -14L-16 -30M0 -14L16 -30', yellow.deep, 5),
);
/**
 * The outline is mirrored about x = 0, so a change to one half needs its twin in the other.
 */
export const peach = picture(
  path('M0 -34Q-20 -56 -44 -36Q-66 -6 -40 28Q-18 52 0 44Q18 52 40 28Q66 -6 44 -36Q20 -56 0 -34Z', yellow.base) +
    path('M0 -34Q-14 4 0 44', 'none', `stroke="${yellow.dark}" stroke-width="6"`) +
    path('M4 -40Q30 -70 56 -54Q40 -30 4 -40Z', green.base) +
    oval(-24, -10, 8, 14, white.light, 'opacity=".8"'),
);
/**
 * The order carries over to `frames`: blue is 0, orange 1 and violet 2.
 */
const FRAMES: readonly Tone[] = ['blue', 'orange', 'violet'];
/** The colour says which page a thing belongs to. */
export const frames = FRAMES.map((tone) =>
  picture(box(-56, -50, 112, 112, TONES[tone].dark, 20) + box(-56, -56, 112, 112, TONES[tone].base, 20) + box(-47, -47, 94, 94, cream.light, 14)),
);
/**
 * Nine discs stand 40 degrees apart on an oval, and a larger one covers the middle where they
 * overlap. As nine is odd, the first and the last are neighbours of the same shade.
 */
export const puff = picture(
  times(9, (i) => dot(60 * Math.cos((i * 2 * Math.PI) / 9), 52 * Math.sin((i * 2 * Math.PI) / 9), 52, i % 2 ? white.light : white.base)) +
    dot(0, 0, 60, white.light),
);
/** On paper of its own: it also falls on red pillars and curtains. */
export const stamp = picture(
  `<circle r="74" fill="${cream.light}" stroke="${red.base}" stroke-width="11"/>${write(0, 0, '上岗', { size: 56, fill: red.base })}`,
);
/**
 * The origin is on the upper edge, so its y in a scene is the height of the counter.
 */
export const counterTop = flat(box(-360, 0, 720, 600, walnut.dark) + box(-360, 0, 720, 14, yellow.dark));
/**
 * The board sticks out by 20 on each side of the front. Below it the cloth hangs in four bows of
 * 140 each, which together make up the 560 of the front.
 */
export const desk = picture(
  box(-300, 0, 600, 60, red.base, 10) +
    box(-280, 60, 560, 190, red.dark) +
    path('M-280 60H280V96Q210 130 140 96Q70 130 0 96Q-70 130 -140 96Q-210 130 -280 96Z', yellow.base) +
    write(-136, 168, '招聘处', { size: 70, fill: yellow.light }),
);
/**
 * The red mark is drawn around its own origin, box and character alike, so that `at` can shift and
 * tilt both as one.
 */
export const form = picture(
  box(-62, -80, 124, 160, cream.light, 4) +
    write(0, -52, '申请书', { size: 30, fill: ink.dark }) +
    times(3, (i) => line(`M-42 ${-18 + i * 22}h84`, grey.base, 5)) +
    at(24, 46, box(-24, -24, 48, 48, red.base, 4) + write(0, 0, '准', { size: 36, fill: white.light }), 1, -12),
);
/**
 * From the knob at -61 to the foot at 66 it is 127 high, with the origin close to the middle.
 */
export const seal = picture(
  box(-34, 48, 68, 18, red.base, 4) +
    box(-34, 0, 68, 52, green.base, 6) +
    path('M-22 0Q-30 -40 0 -44Q30 -40 22 0Z', green.dark) +
    dot(0, -48, 13, green.light),
);
