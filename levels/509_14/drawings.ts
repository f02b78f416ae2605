/** 旺财 goes to work, and the garden shows who earns the money. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { ROLE, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { note as banknote } from 'art/things/home-parts';
import { beastHead } from 'art/things/tale-beasts';

/**
 * Pieces are SVG strings joined with +, so whatever comes later in a sum covers what came before.
 * Here y grows downwards, while the scene counts it upwards: the dog's head is drawn around y
 * -136, and the shades for it are a sprite at y 140.
 */
const { white, grey, wood, walnut, yellow, red, sand, cream, ink, sky, lime, green, coral, teal, violet } = TONES;

/**
 * The import is renamed to banknote so that this module can export a note of its own.
 */
export const note = picture(banknote(0, 0, 150));

// The dog. His foot is at (0, 0), his chin at y -104.
const CHIN = -100;
const paw = (x: number, y: number): Svg => oval(x, y, 13, 9, sand.light);
const tail = line('M24 -34Q66 -26 62 -72', sand.dark, 12);
/**
 * Legs and feet come first, so that the body hides their tops. The lighter coat ends at x 31 near
 * the hem and the dark one at 38, which leaves a shaded strip down the right.
 */
const trunk =
  pair(line('M16 -34V-10', sand.dark, 20)) +
  pair(oval(18, -7, 17, 9, sand.light)) +
  path('M-38 -26C-46 -60 -34 -112 0 -112C34 -112 46 -60 38 -26Q0 -8 -38 -26Z', sand.dark) +
  path('M-37 -28C-44 -60 -34 -110 -2 -110C28 -110 38 -62 31 -28Q-4 -14 -37 -28Z', sand.base) +
  path('M-20 -100Q0 -112 20 -100L0 -64Z', white.light) +
  path('M-22 -104L0 -88L-14 -70ZM22 -104L0 -88L14 -70Z', white.base);
/**
 * The paw is centred at (-52, -44), over the arm's end at y -48. What he carries is placed to
 * match: the bone's sprite sits at x -62, y 48. If the arm moves, those sprites in the Dog must
 * move with it.
 */
const armDown = line('M-30 -88Q-50 -70 -52 -48', sand.base, 15) + paw(-52, -44);
const armUp = line('M30 -88Q56 -92 62 -112', sand.dark, 15) + dot(63, -114, 9, sand.light);
/** He stands like a manager. */
export const manager = picture(shadow(120) + tail + trunk + armDown + armUp + at(0, CHIN - 36, beastHead('dog', 'sits')));
/**
 * Kept as a bare string because it serves twice, as his tie and inside the first wish. The tip is
 * at y 60, so the wish, which enlarges it by 1.5 from y -40, ends at 50, still within the cloud,
 * whose lowest puff reaches 60.
 */
const redTie: Svg = path('M-9 -2H9L6 9L13 46L0 60L-13 46L-6 9Z', red.dark) + path('M-9 -4H9L6 7L11 44L-2 56L-12 44L-6 7Z', red.base);
export const tie = picture(redTie);
/**
 * Only the right-hand lens is written out, from x 5 to 39, for pair() to double. The bridge added
 * by its users runs from x -8 to 8 and so overlaps the inner edges.
 */
const lens = path('M5 -11H37Q39 12 22 13Q5 13 5 -11Z', ink.deep) + path('M11 -7H20L13 5Z', ink.light);
export const shades = picture(pair(lens) + box(-8, -11, 16, 6, ink.deep) + line('M38 -8l8 -4M-38 -8l-8 -4', ink.deep, 6));
export const pass = picture(
  line('M-16 -36L0 0L16 -36', sky.dark, 4) +
    box(-19, 0, 38, 46, sky.dark, 5) +
    box(-16, 3, 32, 40, white.light, 4) +
    at(0, 17, prop('dog-face', 24)) +
    line('M-9 34H9', grey.base, 4),
);
const bag = (art: Svg): Svg => art + at(0, 0, prop('briefcase', 82));
export const briefcase = picture(bag(''));
export const bone = picture(at(0, 0, prop('bone', 62), 1, 40));
/** As tall as he is. */
export const wages = picture(
  shadow(130) +
    path('M-34 -150Q0 -138 34 -150L26 -124C84 -90 78 -4 56 0H-56C-78 -4 -84 -90 -26 -124Z', sand.dark) +
    path('M-30 -148Q0 -138 24 -146L18 -122C66 -90 62 -8 40 -4H-54C-74 -8 -78 -88 -24 -122Z', sand.base) +
    box(-32, -132, 64, 13, red.base, 6) +
    write(-4, -56, '工资', { size: 46, fill: red.dark }),
);

/** What he thinks of. */
const cloud = (art: Svg): Svg =>
  dot(-44, 66, 9, white.light) +
  dot(-32, 48, 14, white.light) +
  [
    [-40, 0, 38],
    [0, -18, 46],
    [42, -2, 38],
    [4, 16, 44],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, white.light))
    .join('') +
  art;
/**
 * The order is fixed by the reactions, which pick a wish by its index. Index 0, the tie, shows
 * from the start; the turn that puts the tie on then sets look 1, the shades, and so on up to 4,
 * the bone. Reorder this list and he would ask for one thing and be given another.
 */
export const wishes = [
  at(0, -40, redTie, 1.5),
  at(0, 0, pair(lens) + box(-8, -11, 16, 6, ink.deep), 1.3),
  at(0, -2, prop('identification-card', 74)),
  at(0, -2, prop('briefcase', 76)),
  at(0, 0, prop('bone', 76)),
].map((art) => picture(cloud(art)));

// The garden.
const picket = (x: number, h = 84): Svg =>
  path(`M${x - 12} 0V${-h + 12}L${x} ${-h}L${x + 12} ${-h + 12}V0Z`, white.light) + path(`M${x + 5} 0V${-h + 5}L${x + 12} ${-h + 12}V0Z`, white.dark);
const rails = (from: number, to: number): Svg => box(from, -62, to - from, 11, white.dark) + box(from, -28, to - from, 11, white.dark);
/**
 * 26 pickets, 30 apart, run from x -190 to 560. The rails begin at -200 because the gate stands
 * left of that: its node is at x -275 and its right post ends at -275 + 76 = -199, so fence and
 * gate meet without a gap.
 */
export const fence = picture(rails(-200, 560) + times(26, (i) => picket(-190 + i * 30)));
const post = (x: number): Svg =>
  box(x - 10, -150, 20, 152, white.dark, 4) + box(x - 10, -150, 13, 152, white.light, 4) + dot(x, -156, 13, white.light);
/**
 * Four pickets from x -42 to 42, each 12 wide to either side, make a leaf that ends at 54, just
 * short of the post's inner edge at 56. They are 104 tall instead of 84, but the rails stay level
 * with those of the fence.
 */
const leaf = rails(-52, 52) + times(4, (i) => picket(-42 + i * 28, 104));
export const gateShut = picture(leaf + pair(post(66)));
/**
 * The open leaf is the same one squeezed to 0.26 of its width and moved to x -60, so it spans
 * about -74 to -46 and is mostly hidden by the left post, painted after it. Its height is
 * untouched, and so are the posts, which stay put when the look changes.
 */
export const gateOpen = picture(at(-60, 0, leaf, [0.26, 1]) + pair(post(66)));

const plate = (words: Svg): Svg =>
  pair(box(46, -60, 11, 62, walnut.base, 3)) + box(-80, -118, 160, 66, walnut.dark, 9) + box(-76, -116, 152, 58, cream.base, 7) + words;
export const fathersHome = picture(plate(write(0, -87, '大勇家', { size: 40, fill: walnut.deep })));
export const dogsHome = picture(plate(write(-16, -87, '旺财家', { size: 38, fill: walnut.deep }) + at(56, -88, prop('paw-prints', 34), 1, 14)));

export const office = picture(
  box(-50, -17, 100, 34, ink.deep, 5) + box(-47, -15, 94, 29, yellow.base, 4) + write(0, 0, '经理室', { size: 27, fill: ink.deep }),
);

/** Between two trees. */
const cloth = 'M-150 -78Q-84 -4 0 -2Q84 -4 150 -78Q88 34 0 36Q-88 34 -150 -78Z';
/**
 * The far half of the hammock. Whoever lies in it has to be placed between this and the front
 * cloth, and both need the same scale, since their rims share the corners at (-150, -78) and (150,
 * -78).
 */
export const hammockBack = picture(
  line('M-186 -112L-148 -76M186 -112L148 -76', sand.deep, 7) + path('M-150 -78Q0 -40 150 -78Q84 10 0 12Q-84 10 -150 -78Z', coral.deep),
);
export const hammock = picture(
  path(cloth, coral.base) + line('M-118 -34Q-70 20 0 22T118 -34', white.light, 10) + line('M-148 -78Q-86 4 0 6T148 -78', coral.dark, 7),
);
export const towel = picture(
  path('M-46 -14Q0 4 46 -14L50 44Q0 60 -50 44Z', teal.base) +
    path('M-47 20Q0 36 48 20L50 32Q0 48 -49 32Z', white.light) +
    at(0, 4, prop('paw-prints', 30)),
);
/** All that he has got of an office. */
export const pillow = picture(
  path('M-62 -26Q0 -38 62 -26Q72 0 62 26Q0 38 -62 26Q-72 0 -62 -26Z', white.light, `stroke="${TONES.violet.light}" stroke-width="4"`) +
    line('M-50 -18Q0 -27 50 -18M-50 18Q0 27 50 18', sky.base, 5),
);
/** A sole over the edge; the key is tied to its big toe. */
export const toes = picture(
  path('M-24 -8Q-30 -34 -8 -40Q20 -44 22 -10Q22 18 0 18Q-20 18 -24 -8Z', '#ffd3ae') +
    dot(-10, -40, 15, '#ffd3ae') +
    dot(10, -32, 9, '#ffd3ae') +
    dot(22, -20, 8, '#ffd3ae') +
    path('M-18 -50Q-10 -56 -3 -49L-6 -42H-15Z', white.light),
);
export const key = picture(
  line('M0 -46Q-9 -30 0 -20', red.base, 5) + line('M0 -46l-12 -8M0 -46l12 -8', red.base, 6) + at(0, 6, prop('old-key', 62), 1, 45),
);

/** Nobody in this house has ever won it. */
const chest = (lid: Svg, inside: Svg): Svg =>
  shadow(160) +
  inside +
  box(-74, -70, 148, 72, grey.deep, 8) +
  box(-74, -70, 148, 62, grey.base, 8) +
  write(-2, -38, '早起奖', { size: 37, fill: red.dark, rim: white.light }) +
  lid;
/**
 * The lid overhangs the body by 6 on either side and reaches down to y -64, over the body's top
 * edge at -70. The white threads fan out from that corner and come last, so they lie across lid
 * and body alike.
 */
export const boxShut = picture(
  chest(box(-80, -92, 160, 28, grey.deep, 8) + box(-80, -92, 160, 19, grey.light, 8) + box(-11, -78, 22, 24, yellow.dark, 5), '') +
    line('M-74 -70L-30 -64M-74 -70L-60 -34M-74 -70L-40 -44M-46 -67Q-46 -52 -68 -48', white.light, 3),
);
/**
 * Without a front lid, the raised one is passed as the inside, which chest() paints before the
 * body. Shifted by -72, it stands behind the box from y -128 to -72.
 */
export const boxOpen = picture(chest('', at(0, -72, box(-76, -56, 152, 56, grey.deep, 8) + box(-66, -46, 132, 46, ROLE.inside, 6))));

/** With a floor for guests. */
const wall = (y: number): Svg =>
  box(-74, y - 98, 148, 98, wood.base, 6) + times(4, (i) => box(-74, y - 80 + i * 22, 148, 4, wood.dark, 0, 'opacity=".55"'));
const doorway = (y: number): Svg => path(`M-32 ${y}V${y - 46}Q-32 ${y - 80} 0 ${y - 80}Q32 ${y - 80} 32 ${y - 46}V${y}Z`, ROLE.inside);
const flowers = times(
  5,
  (i) =>
    dot(-40 + i * 20, -8 - (i % 2) * 6, 9, [coral.base, yellow.base, violet.base][i % 3] ?? '') +
    dot(-40 + i * 20, -8 - (i % 2) * 6, 3.4, white.light),
);
/**
 * Built from the ground up. The lower wall ends at y -102 and the upper one starts at -112; the
 * balcony slab, from -118 to -105, is painted over that joint, and the upper doorway stands on its
 * top edge. Railing, plants and flower box follow, each in front of the last.
 */
export const villa = picture(
  shadow(200) +
    wall(-4) +
    wall(-112) +
    doorway(-4) +
    doorway(-118) +
    path('M-98 -206L0 -282L98 -206L88 -190L0 -256L-88 -190Z', red.base) +
    path('M-76 -208L0 -266L76 -208Z', wood.base) +
    path('M-98 -206L0 -282V-256L-88 -190Z', red.light) +
    at(0, -228, prop('bone', 40)) +
    box(-92, -118, 184, 13, white.dark, 4) +
    times(9, (i) => box(-88 + i * 21, -152, 8, 36, white.light, 3)) +
    box(-92, -158, 184, 11, white.light, 5) +
    at(0, -158, times(6, (i) => path(`M${-52 + i * 18} 4l9 -16 9 16Z`, green.base)) + flowers) +
    box(-60, -158, 120, 18, coral.dark, 5),
);

/** Three crumbs. */
const dish = (inside: Svg): Svg =>
  shadow(130) +
  oval(0, -42, 56, 15, red.dark) +
  oval(0, -41, 47, 11, ROLE.inside) +
  inside +
  path('M-56 -42Q0 -18 56 -42L68 -4Q0 12 -68 -4Z', red.base) +
  path('M-56 -42Q-20 -26 4 -27V5Q-40 4 -68 -4Z', red.light, 'opacity=".45"') +
  write(0, -10, '旺财', { size: 27, fill: white.light });
export const crumbs = picture(dish([-18, 4, 20].map((x, i) => dot(x, -40 + (i % 2) * 3, 4.5, sand.dark)).join('')));
export const dinner = picture(
  shadow(210) +
    pair(box(70, -62, 12, 62, walnut.dark, 4)) +
    path('M-100 -86H100L110 -30Q92 -16 74 -30T37 -30T0 -30T-37 -30T-74 -30T-110 -30Z', white.base) +
    path('M-100 -86H100L102 -72H-102Z', white.light) +
    oval(0, -92, 74, 14, grey.dark) +
    oval(0, -95, 70, 11, grey.light) +
    [-36, 0, 36].map((x, i) => at(x, -116 - (i % 2) * 10, prop('meat-on-bone', 62), 1, -20 + i * 20)).join(''),
);

// What they work with.
/** Its collar hangs on it, or it would only be a string. */
export const lead: Held = {
  art:
    line('M16 14Q28 24 15 33T22 47', red.base, 3.4) +
    line('M11 53a11 6 0 1 0 22 0a11 6 0 1 0 -22 0', red.dark, 3.6) +
    dot(22, 62, 3.6, yellow.base) +
    dot(16, 14, 4.4, red.dark),
  size: 80,
  grip: [16, 14],
};
/**
 * The grip is a point in the drawing's own coordinates, here low on the middle of the screen side,
 * as the lead's grip is the top of its string.
 */
export const phone: Held = { art: path('M10 0H22V30H10Z', ink.deep) + path('M11.6 3H20.4V25H11.6Z', sky.base), size: 88, grip: [16, 24] };

/** He has the weekend off. */
export const resting = picture(
  at(-96, -50, line('M0 0Q-30 -6 -34 -36', sand.base, 15) + dot(-34, -38, 8, sand.light)) +
    path('M-104 -26C-112 -70 -56 -90 4 -84C66 -84 104 -60 96 -24Q0 20 -104 -26Z', sand.dark) +
    path('M-102 -30C-108 -70 -56 -88 2 -82C60 -82 92 -60 86 -30Q-4 8 -102 -30Z', sand.base) +
    oval(-10, -46, 56, 22, sand.light) +
    at(66, -96, beastHead('dog', 'runs') + at(0, -2, pair(lens) + box(-8, -11, 16, 6, ink.deep)), 1, 10) +
    line('M-60 -70Q-74 -112 -50 -120', sand.base, 17) +
    dot(-49, -121, 11, sand.light),
);
export const ball = picture(dot(0, 0, 30, lime.dark) + dot(-3, -4, 26, lime.base) + line('M-24 -14Q0 -2 -8 26M10 -27Q6 0 28 8', white.light, 6));
/** There is always one more. */
export const sixthWish = picture(
  cloud(
    box(-36, -40, 72, 68, ROLE.shade, 7, 'opacity=".2"') +
      box(-36, -44, 72, 68, white.light, 7) +
      path('M-36 -36Q-36 -44 -28 -44H28Q36 -44 36 -36V-24H-36Z', red.base) +
      write(0, -33, '双休', { size: 17, fill: white.light }) +
      write(0, 0, '六日', { size: 32, fill: red.dark }),
  ),
);
