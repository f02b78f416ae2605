/** What a cat puts on to be let in. Around (0, 0), the middle of what is seen through the peephole. */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { ear as catEar } from './cat';

const { orange, cream, pink, red, ink, white, sky, yellow, green, blue, walnut, wood, sand, grey, violet, coral } = TONES;

/**
 * Shoulders and chest, shared by the apron, the dungarees and the shawl so that every costume sits
 * on the same body. The flat bottom at y 360 lies beyond the edge of the round, which ends at 338.
 */
const BODY = 'M-196 360Q-204 190 -100 130H100Q204 190 196 360Z';
const paw = (x: number, y: number, turn = 0): Svg =>
  at(x, y, oval(0, 0, 50, 42, orange.base) + line('M-16 -24V-6M6 -26V-8M26 -20V-4', orange.deep, 7), 1, turn);

// the courier

const curl = ([x = 0, y = 0, r = 0]: readonly number[]): Svg =>
  dot(x, y, r, yellow.base) + line(`M${x - r * 0.5} ${y + r * 0.1}q${r * 0.4} ${-r * 0.7} ${r} ${-r * 0.2}`, yellow.dark, 9);
/**
 * Each row is x, y and radius, and the three on the left are mirrored on the right. For [-196,
 * -60, 66] curl paints a dot of 66 and starts its dark stroke half a radius to the left, at x
 * -229. Apart from the other curls because these go behind the head.
 */
export const curlsBehind = picture(
  [
    [-196, -60, 66],
    [-214, 30, 58],
    [-196, 112, 50],
    [196, -60, 66],
    [214, 30, 58],
    [196, 112, 50],
  ]
    .map(curl)
    .join(''),
);
/**
 * Painted over the head. The last two are the smallest and sit lower than their neighbours; coming
 * last, they overlap the row above.
 */
export const curls = picture(
  [
    [-150, -144, 62],
    [-74, -196, 68],
    [20, -212, 70],
    [108, -184, 66],
    [170, -122, 56],
    [-24, -150, 50],
    [62, -146, 46],
  ]
    .map(curl)
    .join(''),
);
/** Through the wig. */
export const ear = picture(at(-128, 178, catEar, 0.94, 0) + line('M-62 84l20 -16 16 14 18 -18 18 16 22 -14', yellow.deep, 10));
/**
 * Three hairs with their roots at x 0, at y 0, 18 and 36, all growing to the right. Kept as a
 * string because it is stroked twice: 17 wide in white, then 9 wide in black, which leaves 4 of
 * white on either side.
 */
const LASHES = 'M0 0Q60 -10 86 -34Q104 -56 84 -62Q66 -62 74 -42M0 18Q70 22 102 6Q124 -8 110 -22Q94 -28 94 -10M0 36Q56 54 92 44Q116 34 108 18';
/** Black, and yet to be seen at night. */
export const lash = picture(line(LASHES, white.light, 17) + line(LASHES, ink.deep, 9));
/**
 * The fur comes first and the apron on top. At the bottom the body is 392 wide and the apron 260,
 * so 66 of orange shows on each side.
 */
export const apron = picture(
  path(BODY, orange.base) + path('M-130 360Q-120 200 -70 140H70Q120 200 130 360Z', coral.base) + line('M-70 140Q0 190 70 140', white.light, 12),
);
/**
 * The paws come last, so that they hold the box from in front. They sit at x -146 and 146, just
 * past its sides at -138 and 138.
 */
export const takeaway = picture(
  path('M-138 190L-170 150H108L138 190Z', sky.deep) +
    box(-138, 186, 276, 170, sky.base, 16) +
    box(-138, 186, 276, 26, sky.dark, 10) +
    write(0, 262, '外卖', { size: 88, fill: white.light, rim: blue.dark }) +
    paw(-146, 250, -70) +
    paw(146, 250, 70),
);
/**
 * The bottle and the cutlery beside it all stand on y 70; move one foot and the others have to
 * move with it.
 */
export const ketchup = picture(
  path('M-30 70V-20Q-30 -44 -12 -52V-70H12V-52Q30 -44 30 -20V70Z', red.base) +
    box(-14, -92, 28, 26, green.base, 6) +
    box(-30, -14, 60, 44, cream.light) +
    dot(0, 8, 16, red.base) +
    line('M52 70V-30M42 -64V-40Q42 -28 52 -28Q62 -28 62 -40V-64M52 -64V-34', grey.base, 8) +
    path('M-62 70V-10Q-74 -70 -50 -86V70Z', grey.light),
);
/** A strap that waves. */
export const strap = picture(
  line('M96 96Q20 130 -6 60T-50 -70', orange.base, 36) +
    line('M64 106l-4 -26M22 98l18 -18M-12 52l26 -10M-26 6l24 -12M-48 -36l26 -10', orange.deep, 13) +
    at(
      -52,
      -16,
      path('M-44 0Q0 -60 44 0', 'none', `stroke="${red.dark}" stroke-width="9"`) +
        box(-52, 0, 104, 72, red.base, 16) +
        path('M-52 14Q0 50 52 14V4H-52Z', red.dark) +
        dot(0, 34, 9, yellow.base),
    ),
);

// the plumber

export const helmet = picture(
  path('M-190 -92Q-184 -262 0 -268Q184 -262 190 -92Z', yellow.base) +
    path('M-34 -268H34V-96H-34Z', yellow.light) +
    box(-214, -112, 428, 34, yellow.dark, 17) +
    write(0, -170, '水', { size: 76, fill: red.base }),
);
/**
 * Drawn in the coordinates of the head, as the bristles are. Plumber can therefore show one in
 * place of the other without moving either, and the dark mouth stays under the nose in both.
 */
export const beard = picture(
  path(
    'M-176 44Q-150 60 -104 52Q-60 20 0 54Q60 20 104 52Q150 60 176 44Q196 150 118 206L92 178L62 230L30 190L0 240L-30 190L-62 230L-92 178L-118 206Q-196 150 -176 44Z',
    walnut.dark,
  ) +
    oval(0, 104, 58, 32, ink.deep) +
    line('M-120 100Q-110 150 -84 166M120 100Q110 150 84 166M-66 150L-56 190M66 150L56 190', walnut.base, 9),
);
/** On end. */
export const bristles = picture(
  path(
    'M-160 40L-250 20L-196 76L-262 104L-182 124L-226 184L-140 168L-130 236L-72 188L-36 254L0 196L36 254L72 188L130 236L140 168L226 184L182 124L262 104L196 76L250 20L160 40Q80 60 0 54Q-80 60 -160 40Z',
    walnut.dark,
  ) +
    path('M-58 90Q0 70 58 90L48 126Q0 110 -48 126Z', ink.deep) +
    path('M-44 88L-32 112L-22 86ZM44 88L32 112L22 86Z', white.light),
);
/**
 * The fur shows between the straps, above the bib at y 220. Each strap is 44 wide, from 76 to 120,
 * and the button at 98 is in its middle.
 */
export const dungarees = picture(
  path(BODY, orange.base) +
    path('M-196 360Q-190 270 -120 230V140H-76V220H76V140H120V230Q190 270 196 360Z', blue.base) +
    pair(dot(98, 236, 12, yellow.base)),
);
/**
 * Worn on the chest and shown again, smaller, in the bar. The blue strip has the width of the card
 * and comes after it, so it covers the top. The face keeps to the left, at x -40, and leaves the
 * right for the two lines of writing.
 */
export const badge = picture(
  line('M-30 -60L0 -96L30 -60', red.base, 8) +
    box(-82, -60, 164, 122, white.light, 12) +
    box(-82, -60, 164, 26, sky.base, 12) +
    at(-40, 8, prop('squinting-face-with-tongue', 60)) +
    write(36, -6, '喵', { size: 44 }) +
    write(36, 38, '师傅', { size: 34 }),
);
/** Each with a claw: she counts them. */
const FINGERS = [
  [-50, -18, -14],
  [-21, -44, -5],
  [8, -48, 3],
  [37, -30, 12],
  [74, 0, 42],
] as const;
/**
 * Order matters: the claws come before the fingers, which hide their roots, and the palm comes
 * after both, to hide where the fingers begin. Each finger starts at y 40 with its x drawn in to
 * 0.7, so they fan out. For [74, 0, 42] it runs from (51.8, 40) to (74, 0), and the claw at that
 * tip is turned by 42.
 */
export const glove = picture(
  box(-38, 40, 76, 66, blue.base, 10) +
    FINGERS.map(([x, y, turn]) => at(x, y, path('M-9 0Q-8 -34 8 -48Q12 -16 9 0Z', white.light), 1, turn)).join('') +
    FINGERS.map(([x, y]) => line(`M${x * 0.7} 40L${x} ${y}`, yellow.base, 25)).join('') +
    path('M-62 6Q-66 52 -36 62Q0 70 40 60Q60 44 56 14Z', yellow.base) +
    line('M-35 4V-12M-7 0V-30M22 4V-20', yellow.dark, 4),
);
/**
 * The latch reaches from y -22 to 8, across the edge of the lid at -6, so it must come after both
 * the box and the lid.
 */
export const tools = picture(
  path('M-40 -34Q-40 -66 0 -66Q40 -66 40 -34', 'none', `stroke="${ink.base}" stroke-width="14"`) +
    box(-112, -34, 224, 120, red.base, 14) +
    box(-112, -34, 224, 28, red.dark, 12) +
    box(-20, -22, 40, 30, yellow.base, 6),
);
/** Fits any nut. It looks out of its case, or nobody would know what it is. */
export const wrench = picture(at(0, -8, prop('fish', 170), 1, 52));
/**
 * A picture of its own, unlike the paws drawn into the others, because Slip has to switch it on by
 * itself. At the scale of 1.5 used there it is 150 wide and 126 high.
 */
export const coverUp = picture(paw(0, 0));
/**
 * The arm is a thick line in the colour of the fur, running off to the left from the paw.
 */
export const wool = picture(at(0, 0, prop('yarn', 170)) + paw(-92, -8, 60) + line('M-140 6Q-200 60 -260 20', orange.base, 56));

// the grandmother

export const shawl = picture(
  path(BODY, violet.base) +
    path('M-130 140Q0 250 130 140L170 190Q0 330 -170 190Z', violet.dark) +
    times(7, (i) => dot(i * 46 - 138, 300 + ((i * 5) % 3) * 18, 9, violet.light)),
);
/**
 * One outline, out along the outer edge and back along the inner one, which leaves the face free
 * without a second shape cut out. It is open under the chin, from x -70 to 70, and the knot is
 * painted there last. The dots are placed by hand, so a change of outline means checking that each
 * still lies on the cloth.
 */
export const scarf = picture(
  path(
    'M0 -236C160 -236 236 -120 234 20Q214 160 70 196Q186 130 188 10Q180 -124 0 -134Q-180 -124 -188 10Q-186 130 -70 196Q-214 160 -234 20C-236 -120 -160 -236 0 -236Z',
    red.base,
  ) +
    [
      [-180, -40],
      [-150, -140],
      [-70, -190],
      [20, -180],
      [104, -170],
      [176, -90],
      [210, 10],
      [-208, 60],
      [170, 124],
      [-160, 134],
    ]
      .map(([x = 0, y = 0]) => dot(x, y, 15, white.light))
      .join('') +
    path('M-12 182L-74 226L-50 170ZM12 182L74 226L50 170Z', red.dark) +
    dot(0, 184, 24, red.base),
);
/**
 * The glass has an opacity of .4, so the eyes show through it. The bridge ends at x 16, within the
 * rim, whose inner side lies around 14, so no gap opens between them.
 */
export const glasses = picture(
  pair(dot(60, 14, 46, 'none', `stroke="${yellow.dark}" stroke-width="11"`) + dot(60, 14, 44, sky.light, 'opacity=".4"')) +
    line('M-16 8Q0 -2 16 8', yellow.dark, 11),
);
/**
 * One disc for both ears, so that the glued one and the loose one cannot come to differ.
 */
const card = dot(0, 0, 66, wood.base) + dot(0, 0, 42, pink.light) + line('M-52 -30L-30 -50', wood.light, 8);
/**
 * The ear that still holds. In Old it sits at y 262, and the loose one 26 lower.
 */
export const roundEar = picture(card);
/** One has come off its glue. */
export const hanging = picture(at(0, 0, card) + box(-26, -82, 52, 26, cream.light, 3, 'opacity=".9"'));
/**
 * Five teeth in each row, 30 apart and 27 wide, so a gap of 3 is left between them: the first
 * begins at x -74 and the last ends at 73, inside the gums. The two white points at the sides come
 * last and stick out past the gums.
 */
export const teeth = picture(
  path('M-84 0Q-90 -44 -50 -44H50Q90 -44 84 0Z', pink.dark) +
    path('M-84 8Q-90 52 -50 52H50Q90 52 84 8Z', pink.dark) +
    times(5, (i) => box(i * 30 - 74, -26, 27, 28, white.light, 6) + box(i * 30 - 74, 8, 27, 26, white.light, 6)) +
    line('M86 4H116M116 -14V22', grey.base, 12) +
    path('M-112 -20L-98 44L-84 -20ZM84 -34L94 -2L106 -34Z', white.light),
);
/**
 * The line leaves the top of the stick at (-10, -30) and ends near (-74, -20), where the quill
 * begins; move the feather and the end of the line has to go with it. The foot of the stick is at
 * (140, 330), far from the middle, which is why Old gives it a spot of its own.
 */
export const rod = picture(
  line('M140 330L-10 -30', wood.base, 17) +
    line('M-10 -30Q-60 -70 -74 -20', white.base, 5) +
    at(
      -78,
      20,
      // Frayed and pale, so that nobody takes it for a leaf.
      path(
        'M0 -34Q32 -26 32 4L18 4L33 20Q34 42 24 60L12 54L19 70Q12 88 0 98Q-14 88 -22 68L-10 62L-28 56Q-36 36 -32 16L-17 14L-32 0Q-30 -26 0 -34Z',
        white.light,
      ) +
        line('M0 -48V82', sky.dark, 6) +
        line('M0 -6l22 14M0 20l22 14M0 46l15 10M0 8l-22 14M0 34l-20 13', sky.base, 5),
    ),
);
/**
 * In Old the upper edge and the lowest point of this cloth have spots of their own, measured from
 * this outline. Reshape it and they must be moved too.
 */
export const napkin = picture(
  path('M-110 -60Q0 10 110 -60L84 70L0 112L-84 70Z', white.light) +
    line('M-84 66L0 106L84 66', red.base, 9) +
    at(0, 30, prop('mouse-face', 84)) +
    line('M-60 40V10M-68 -8V8M-60 -8V8M-52 -8V8', red.base, 6) +
    path('M56 42V-4Q70 10 66 20H60V42Z', red.base),
);
/**
 * The second and the fourth sit 14 higher than the others, by i % 2, so that the heap looks
 * uneven.
 */
export const peanuts = picture(
  path('M-120 -10H120L96 80H-96Z', sand.dark) +
    [-70, -24, 26, 74].map((x, i) => at(x, -24 - (i % 2) * 14, prop('peanuts', 80))).join('') +
    pair(dot(66, 92, 28, ink.base) + dot(66, 92, 12, grey.light)),
);
/** Against the door with all four of them. */
export const spread = picture(
  path('M-130 -60L-300 -190L-340 -150L-150 60ZM130 -60L300 -190L340 -150L150 60Z', orange.base) +
    path('M-110 160L-270 330L-220 360L-60 250ZM110 160L270 330L220 360L60 250Z', orange.base) +
    oval(0, 90, 170, 210, orange.base) +
    oval(0, 120, 104, 160, cream.light) +
    paw(-318, -176, -50) +
    paw(318, -176, 50) +
    paw(-250, 340, -130) +
    paw(250, 340, 130),
);
