/** Everything dreadful in the house, and what a nursery needs. */
import { picture } from 'art';
import { glow } from 'art/light';
import { mix, ROLE, TONES } from 'art/palette';
import { face } from 'art/people';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { TROUPE } from 'art/troupe';

const { white, grey, wood, walnut, yellow, red, cream, ink, sky, green, pink, orange, violet, teal } = TONES;

/**
 * The dark copy is drawn first and its notched hem reaches 6 lower (70 against 64), so it shows
 * below the light paper as an edge. The violet clip comes later and covers the top.
 */
export const bill = picture(
  path('M-88 -58H88V70L66 58L44 70L22 58L0 70L-22 58L-44 70L-66 58L-88 70Z', white.dark) +
    path('M-88 -60H88V64L66 52L44 64L22 52L0 64L-22 52L-44 64L-66 52L-88 64Z', white.light) +
    box(-26, -74, 52, 28, violet.dark, 7) +
    box(-26, -74, 52, 19, violet.base, 7) +
    line('M-66 34H66', grey.light, 5),
);
export const milk = picture(at(0, 0, prop('baby-bottle', 50)));
/** As many as there are bills. */
export const bar = picture(box(-192, -34, 384, 68, ROLE.barEdge, 34, 'opacity=".62"'));

// The cradle. His mouth is large enough for a baby.
const rib = (x: number, w: number, c: string): Svg => oval(x, -130, w, 128, c);
/**
 * Ribs go from back to front: the full body, then two pairs of side ribs, each lighter than the
 * one behind, then the middle one. A rib spans y -258 to -2, so the body stands on the ground at
 * 0. Lantern and cradle share this body, so swapping one for the other changes the face and leaves
 * the pumpkin where it was.
 */
const pumpkin = (eyes: Svg, stalk = ''): Svg =>
  rib(0, 178, orange.deep) +
  pair(rib(108, 76, orange.dark)) +
  pair(rib(64, 72, mix(orange.base, orange.dark, 0.5))) +
  rib(0, 66, orange.base) +
  path('M-14 -250Q-24 -296 8 -308L30 -296Q12 -284 18 -250Z', green.deep) +
  eyes +
  stalk;
/**
 * Serves both as the filled hole and as the outline that clips the glow, so the two cannot drift
 * apart.
 */
const MOUTH = 'M-122 -128Q0 -96 122 -128Q112 -14 0 -12T-122 -128Z';
/**
 * The glow is an oval reaching from y -80 to 20, lower than the mouth, which ends at -12. Without
 * the clip it would spill over the chin and the ground.
 */
const inside: Svg = path(MOUTH, ROLE.inside) + cut(MOUTH, oval(0, -30, 110, 50, yellow.dark, 'opacity=".5"'));
export const lantern = picture(
  shadow(380) +
    pumpkin(pair(path('M30 -214L104 -236L90 -170Q56 -166 30 -214Z', ROLE.inside) + path('M50 -206L90 -220L82 -182Q64 -182 50 -206Z', yellow.light))) +
    inside,
);
/**
 * The rocker comes before the pumpkin, so the body hides whatever it overlaps, and the curved
 * runner shows below it and at the sides.
 */
export const cradle = picture(
  shadow(400) +
    path('M-190 -20Q0 62 190 -20L198 -4Q0 88 -198 -4Z', walnut.dark) +
    pumpkin(pair(line('M40 -190Q66 -222 94 -190', ROLE.inside, 14) + oval(112, -158, 22, 13, pink.base, 'opacity=".7"'))) +
    inside,
);
/** In front of the baby. */
export const teeth = picture(
  path('M-118 -98L-94 -58L-66 -84L-40 -44L-12 -74L16 -44L42 -82L70 -56L96 -86L118 -98Q108 0 0 2T-118 -98Z', mix(orange.base, orange.dark, 0.5)),
);
/**
 * The quilt picks from these with a remainder of 6, so the length of the list and that 6 belong
 * together.
 */
const patches = [red.base, sky.base, yellow.base, green.base, pink.base, violet.base];
const QUILT = 'M-124 -92Q-60 -66 0 -74T124 -92Q120 14 0 16T-124 -92Z';
/**
 * Three rows of six patches. Stepping by 5 in a list of 6 walks the colours backwards, and each
 * row starts one colour later: patch 0 is red, patch 1 violet, and patch 6, just below patch 0, is
 * (30 + 1) % 6 = 1, sky. So no patch touches its own colour at a side. Each is 39 by 37 on a grid
 * of 42 by 40, which lets the white cloth show as seams; the clip trims what sticks out, and the
 * hem goes over the cut upper edge.
 */
export const quilt = picture(
  path(QUILT, white.light) +
    cut(
      QUILT,
      times(18, (i) => box(-126 + (i % 6) * 42, -100 + Math.floor(i / 6) * 40, 39, 37, patches[(i * 5 + Math.floor(i / 6)) % 6] ?? '', 4)),
    ) +
    line('M-122 -92Q-60 -64 0 -72T122 -92', white.light, 11),
);

/**
 * The order of the numbers matters: the index sets height and shade as well as what overlaps what.
 * The fifth, 66, has index 4, so it sits at -6 - 13 = -19 in the plainer white.
 */
export const foam = picture(
  [-62, -30, 4, 38, 66, -46, 20, 50].map((x, i) => dot(x, -6 - (i % 3) * 13, 24, i % 2 ? white.light : white.base)).join(''),
);
/**
 * Has no face of its own, because it is laid over the ghost that stays in the mirror.
 */
export const whiskers = picture(
  line('M-20 4l-34 -8M-20 12l-34 6M20 4l34 -8M20 12l34 6M-10 -40l-16 -24 26 12M10 -40l16 -24 -26 12', pink.dark, 6) +
    dot(0, 2, 8, red.base) +
    // His mark.
    write(0, 58, '100', { size: 44, fill: red.base, rim: white.light, rimWidth: 8 }),
);

// Somebody snores in there.
const cupboard = (door: Svg): Svg =>
  shadow(180) + box(-80, -176, 160, 178, walnut.deep, 9) + box(-76, -172, 152, 168, walnut.dark, 7) + box(-90, -190, 180, 20, walnut.base, 7) + door;
/**
 * The dark opening is passed in as if it were the door, so it lies on the same body and ends up in
 * front of it.
 */
export const openCupboard = picture(cupboard(box(-64, -160, 128, 148, ROLE.inside, 5)));
/**
 * A picture apart from the cupboard, so that it can shake and fade while what is inside stays. It
 * is 2 larger than the opening on each side (132 by 152 against 128 by 148), so no dark rim shows
 * while it is shut.
 */
export const cupboardDoor = picture(
  box(-66, -162, 132, 152, walnut.deep, 5) +
    box(-62, -158, 124, 144, walnut.base, 5) +
    box(-48, -144, 96, 116, mix(walnut.base, walnut.light, 0.5), 8) +
    path('M0 -100C-22 -116 -10 -132 0 -120C10 -132 22 -116 0 -100Z', walnut.deep) +
    dot(48, -84, 8, yellow.base),
);
export const lump = picture(
  path('M-54 0Q-56 -66 -10 -70T54 0Z', teal.dark) +
    path('M-52 -2Q-54 -62 -12 -66Q20 -68 30 -2Z', teal.base) +
    pair(path('M14 -62Q22 -86 34 -82L32 -50Z', violet.deep)),
);
export const zzz = picture(write(0, 0, 'Zzz', { size: 44, fill: white.light, rim: violet.deep, rimWidth: 8 }));

/**
 * Each row is x, y and radius. All the dots have one colour, so they merge into a single cloud;
 * the zeros only satisfy the type, as every row is complete. The bolt starts at y 62, just inside
 * the lowest dot, which ends at 70.
 */
export const thunder = picture(
  [
    [-76, 8, 46],
    [-30, -18, 58],
    [32, -20, 62],
    [82, 8, 44],
    [6, 18, 52],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, ink.base))
    .join('') +
    line('M-44 -26l30 12M44 -26l-30 12', ink.deep, 9) +
    pair(dot(26, -4, 9, white.light) + dot(24, -3, 4, ink.deep)) +
    line('M-18 28Q0 14 18 28', ink.deep, 7) +
    glow(path('M-30 62L6 62L-10 96L20 96L-32 150L-18 110H-46Z', yellow.base)),
);
/**
 * Threads from the corner at 0, 0, with angles in degrees. The minus sends them to the left, and y
 * grows downwards: 28 degrees ends near -247, 131.
 */
const spokes = [8, 28, 48, 68, 84].map((a) => `M0 0L${-280 * Math.cos((a * Math.PI) / 180)} ${280 * Math.sin((a * Math.PI) / 180)}`).join('');
/**
 * One cross thread at distance r from the corner. It must use the same angles as the spokes, or
 * its joints would miss them.
 */
const arc = (r: number): string =>
  [8, 28, 48, 68, 84]
    .map((a, i) => {
      const [x, y] = [-r * Math.cos((a * Math.PI) / 180), r * Math.sin((a * Math.PI) / 180)];
      // The first point only sets the pen down. Later ones bend towards the corner, as the control
      // point is the end drawn in to 0.86 and shifted by 8: for r 125 at 28 degrees the end is
      // about -110, 59 and the control -103, 42.
      return i ? `Q${x * 0.86 - 8} ${y * 0.86 - 8} ${x} ${y}` : `M${x} ${y}`;
    })
    .join('');
export const web = picture(line(spokes + [70, 125, 180, 235].map(arc).join(''), white.light, 5, 'opacity=".85"') + at(-128, 122, prop('spider', 66)));
/**
 * The spider keeps the exact place it has in the web, so it does not jump when the web goes; it
 * now needs a thread of its own to hang from. The mop's seven dots are one radian apart, which is
 * nearly a full turn.
 */
export const cleaner = picture(
  line('M-128 0V90', white.dark, 3) +
    at(-128, 122, prop('spider', 66)) +
    line('M-108 130L-66 100', wood.base, 7) +
    times(7, (i) => dot(-62 + Math.cos(i) * 15, 92 + Math.sin(i) * 15, 11, i % 2 ? pink.base : pink.light)),
);

export const beam = picture(box(-170, -13, 340, 26, walnut.dark, 8) + box(-170, -13, 340, 13, walnut.base, 7));
/**
 * The strings hang at -104, 0 and 104, where the bats are placed, and the middle one is 32 longer,
 * just as the middle bat hangs 32 lower. Change both together.
 */
export const strings = picture(
  `<ellipse rx="112" ry="22" fill="none" stroke="${pink.base}" stroke-width="10"/>` +
    line('M0 -52L-108 -4M0 -52L108 -4M0 -52V-80', pink.dark, 4) +
    line('M-104 6V74M0 22V106M104 6V74', white.dark, 4),
);

/**
 * The art is clipped to the opening, 140 by 180, so a tall hat or broad shoulders cannot cover the
 * gilt.
 */
const frame = (art: Svg): Svg =>
  box(-92, -112, 184, 224, yellow.deep, 16) +
  box(-86, -106, 172, 208, yellow.base, 12) +
  box(-70, -90, 140, 180, violet.deep, 8) +
  cut('M-70 -90H70V90H-70Z', art) +
  pair(dot(78, -98, 9, yellow.light) + dot(78, 96, 9, yellow.light));
/**
 * Used by both portraits, so that the scribbles are the only difference between them.
 */
const ancestor: Svg =
  path('M-66 88Q-70 30 -30 26H30Q70 30 66 88Z', ink.deep) +
  pair(path('M10 40L62 8L54 60Z', red.dark)) +
  at(0, -18, face({ ...TROUPE.guard, hat: 'tall', outfit: 'suit' }, 'furious', 106));
export const portrait = picture(frame(ancestor));
/**
 * The scribbles are part of the framed art, so they are clipped along with the ancestor.
 */
export const scribbled = picture(
  frame(
    ancestor +
      pair(path('M30 -66Q44 -100 66 -88Q66 -64 48 -52Z', pink.base) + path('M40 -68Q50 -86 58 -82Q58 -68 48 -60Z', pink.dark)) +
      oval(0, -8, 19, 14, pink.base) +
      pair(oval(6, -8, 3.4, 5, pink.deep)) +
      path('M10 20Q16 34 14 58Q8 64 4 56Q4 34 2 22Z', white.light),
  ),
);

/**
 * x and y are the foot. The little dish spans y - 4 to y + 5 and so hides the end of the iron arm:
 * an arm ending at -176 carries a candle at -180.
 */
const candle = (x: number, y: number): Svg =>
  box(x - 14, y - 4, 28, 9, ink.base, 4) +
  path(`M${x - 9} ${y - 2}V${y - 46}Q${x} ${y - 52} ${x + 9} ${y - 46}V${y - 2}Q${x + 4} ${y + 14} ${x} ${y - 2}Z`, cream.light) +
  glow(
    dot(x, y - 66, 26, yellow.base, 'opacity=".3"') +
      path(`M${x} ${y - 90}Q${x + 14} ${y - 64} ${x} ${y - 50}Q${x - 14} ${y - 64} ${x} ${y - 90}Z`, yellow.light),
  );
/** Wrought iron, with a skull, as it should be. */
export const candlestick = picture(
  shadow(150) +
    line('M0 -8V-236M-4 -120Q-84 -116 -78 -176M4 -120Q84 -116 78 -176M-40 -128q-26 16 -38 -4M40 -128q26 16 38 -4', ink.deep, 11) +
    path('M-56 2Q-44 -20 0 -22T56 2Z', ink.deep) +
    candle(-78, -180) +
    candle(78, -180) +
    candle(0, -240) +
    at(0, -120, prop('skull', 62)),
);
/**
 * Cloth alternates by twos and pegs by threes, so no two of the six look the same. Each hangs 1.4
 * lower than the last, and the row ends at 134, 11.
 */
export const nappies = picture(
  line('M-6 0L150 8', white.dark, 0) +
    times(6, (i) =>
      at(
        4 + i * 26,
        4 + i * 1.4,
        path('M-13 0H13L15 52Q0 64 -15 52Z', i % 2 ? white.light : cream.light) +
          box(-3, -7, 7, 15, [red.base, sky.dark, yellow.dark][i % 3] ?? '', 2),
      ),
    ),
);

// A page for each bill.
export const album = picture(
  dot(0, 4, 158, ROLE.shade, 'opacity=".3"') +
    dot(0, 0, 156, yellow.dark) +
    dot(0, -3, 150, yellow.base) +
    dot(0, 0, 130, cream.light) +
    times(12, (i) => dot(141 * Math.cos(i * 0.5236), 141 * Math.sin(i * 0.5236), 6, yellow.light)),
);
export const sheet = picture(
  path('M-60 70Q-66 -70 0 -72T60 70L40 58L20 72L0 58L-20 72L-40 58Z', white.light) +
    pair(oval(20, -18, 12, 15, ROLE.inside) + dot(21, -20, 5, white.light)) +
    line('M-10 14Q0 24 10 14', ROLE.inside, 5),
);
export const bath = picture(
  [-64, -34, 0, 34, 64, -50, -16, 20, 50].map((x, i) => dot(x, -4 - (i % 3) * 17, 30, i % 2 ? white.light : sky.light)).join(''),
);
export const fangs = picture(pair(path('M3 0H15L9 21Z', white.light)));
export const marks = picture(
  box(-34, -24, 68, 50, white.light, 4) + write(0, 0, '100', { size: 32, fill: red.base }) + line('M-26 18H26', red.base, 4),
);
export const string = picture(line('M0 0Q24 20 58 8', white.deep, 4));
/**
 * One stroke at the top is turned by 30 degrees for each hour. The long thin hand points up and
 * the short thick one to the right: three o'clock, as the ending wants it.
 */
export const clock = picture(
  dot(0, 0, 58, walnut.deep) +
    dot(0, 0, 49, cream.light) +
    times(12, (i) => at(0, 0, line('M0 -43v7', ink.base, 4), 1, i * 30)) +
    line('M0 0V-32', ink.deep, 5) +
    line('M0 0H24', ink.deep, 7) +
    dot(0, 0, 5, red.base),
);

/** In its paper. */
export const sweet = picture(
  pair(path('M8 0L32 -15Q27 0 32 15Z', pink.light)) + dot(0, 0, 16, red.base) + line('M-9 -8Q0 -2 -3 12M4 -12Q12 -4 9 8', white.light, 5),
);
