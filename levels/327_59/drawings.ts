/** A water park on the hottest day of the year, and the booth that one sees it from. */
import { picture } from 'art';
import { glow } from 'art/light';
import { ROLE, TONES } from 'art/palette';
import { at, box, dot, flip, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { CREATURES, type Face, inRaincoat, standing } from './creatures';

const { white, cream, coral, orange, green, sky, blue, teal, yellow, grey, red, walnut, wood, sand, violet, ink } = TONES;

/**
 * Startled and without a coat, each on a shadow. The index is the creature's place in CREATURES.
 */
export const bare = CREATURES.map((creature) => picture(standing(creature('caught'))));
/**
 * The same order as bare, so one index finds a creature before and after it gets its coat.
 */
export const coated = CREATURES.map((_, i) => picture(standing(inRaincoat(i, 'glad'))));
/**
 * No shadow here, since whoever sits has no ground under the feet. Every call builds four new
 * pictures for the wanted face.
 */
export const seated = (face: Face) => CREATURES.map((_, i) => picture(inRaincoat(i, face)));

/**
 * Fourteen steps of 25.7 degrees make 359.8, near enough to a full turn. The rays start 16 outside
 * the disc and are 46 long whatever the radius, so a larger sun has relatively shorter ones.
 */
const rays = (r: number): Svg => times(14, (i) => at(0, 0, path(`M-12 ${-r - 16}L0 ${-r - 62}L12 ${-r - 16}Z`, yellow.base), 1, i * 25.7));
/**
 * From back to front: halo, rays, disc, bright core. The halo grows with r but the rays don't: at
 * r = 42 it reaches 92 and the tips at 104 stick out, at r = 84 it reaches 185 and holds them all.
 */
const blaze = (r: number): Svg =>
  glow(dot(0, 0, r * 2.2, yellow.light, 'opacity=".35"') + rays(r) + dot(0, 0, r, yellow.base) + dot(0, 0, r * 0.8, yellow.light));
/**
 * The foot is at (0, 0) and the leaves turn about the top of the trunk. Only the trunk follows
 * tall; the leaves keep their size, so a palm that is to look nearer or farther also needs a
 * scale.
 */
const palm = (tall: number): Svg =>
  line(`M0 0Q-16 ${-tall / 2} 6 ${-tall}`, wood.dark, 18) +
  [-150, -110, -60, -20, 20, 60]
    .map((turn, i) => at(6, -tall, path('M0 0Q50 -40 112 8Q54 -6 0 0Z', i % 2 ? green.base : green.dark), 1, turn + 30))
    .join('');
/**
 * It says that only people may go into the water. The text sits at -36, the middle of the red
 * plate, which runs from -76 to 4.
 */
const board: Svg =
  box(-8, -10, 16, 130, wood.dark) +
  box(-104, -84, 208, 96, white.dark, 14) +
  box(-96, -76, 192, 80, red.base, 10) +
  write(0, -36, '只许人下水', { size: 36, fill: '#ffffff' });
/**
 * One path stroked three times, each narrower: 46 against 34 leaves a dark rim of 6 on both sides,
 * and the thin light line makes it a round tube. The order matters, as the widest would hide the
 * others.
 */
const slide = (colour: { base: string; dark: string; light: string }, d: string): Svg =>
  line(d, colour.dark, 46) + line(d, colour.base, 34) + line(d, colour.light, 9);

/** 640 by 500 around (0, 0). */
export const park = picture(
  glow(box(-330, -260, 660, 330, sky.light) + at(216, -178, blaze(42))) +
    at(-292, 60, palm(210)) +
    at(150, 44, palm(150), 0.8) +
    slide(orange, 'M-140 -150C-20 -150 -30 -70 -110 -60S-160 20 -60 40') +
    slide(violet, 'M30 -130C130 -130 120 -50 50 -44S-10 20 70 44') +
    box(-330, 34, 660, 240, sky.base) +
    glow(times(12, (i) => line(`M${-310 + ((i * 137) % 600)} ${60 + ((i * 47) % 90)}q14 -9 28 0t28 0`, white.light, 5, 'opacity=".7"'))) +
    box(-330, 150, 660, 110, sand.light) +
    box(-330, 144, 660, 14, white.light),
);
export const rule = picture(board);

/** The bench in the shade, far away and up close. */
const parasol = (w: number): Svg => {
  // The height follows from the width, so the small parasol and the large one have the same shape:
  // 226 wide gives about 81, 640 gives about 230. The origin is the middle of the rim, not the
  // peak.
  const h = w * 0.36;
  const strip = (i: number): Svg => {
    // The left and right ends of one strip on the rim. With w = 700, strip 0 runs from -350 to
    // -250 and strip 1 goes on from there, so the seven fill the width exactly.
    const [a, b] = [-w / 2 + (i * w) / 7, -w / 2 + ((i + 1) * w) / 7];
    // Down one side, along a slightly sagging hem, and up the other. Neighbours bend their common
    // edge through the same control point, so no gap opens between them. With seven strips both
    // outer ones are coral.
    return path(
      `M0 ${-h}Q${a * 0.9} ${-h * 0.8} ${a} 0Q${(a + b) / 2} ${w * 0.035} ${b} 0Q${b * 0.9} ${-h * 0.8} 0 ${-h}Z`,
      i % 2 ? white.light : coral.base,
    );
  };
  return times(7, strip) + dot(0, -h - 6, w * 0.02, yellow.base);
};
/**
 * The canopy is painted after the pole and hides its upper end. The seat is 200 wide, which leaves
 * room for the four small figures that the scene puts 44 apart.
 */
export const bench = picture(
  box(-4, -150, 8, 160, white.dark) + at(0, -128, parasol(226)) + pair(box(70, -22, 10, 40, wood.dark)) + box(-100, -30, 200, 16, wood.base, 6),
);

/** The front of the booth, from the counter down. */
export const counter = picture(
  box(-400, 0, 800, 392, teal.dark) +
    times(9, (i) => box(-396 + i * 90, 40, 82, 330, teal.base, 6)) +
    box(-400, -14, 800, 44, wood.base, 8) +
    box(-400, 22, 800, 10, wood.deep),
);
/**
 * Eleven scallops of 62 span 682, just over the bar of 680, and each begins where the last one
 * ends. The posts cover 308 to 330 on both sides and so hide the edges of the 640 wide view behind
 * them.
 */
export const frame = picture(
  pair(box(308, -262, 22, 524, white.dark, 6)) +
    box(-340, -272, 680, 24, white.light, 8) +
    at(
      0,
      -262,
      times(11, (i) => path(`M${-341 + i * 62} 0H${-279 + i * 62}V34Q${-310 + i * 62} 62 ${-341 + i * 62} 34Z`, i % 2 ? white.light : coral.base)),
    ),
);
/**
 * The label reads lost and found. Box and text are both centred on y, so it can move with the
 * drawer front.
 */
const tag = (y: number): Svg => box(-66, y - 20, 132, 40, cream.light, 8) + write(0, y, '失物招领', { size: 28 });
/**
 * Both pictures have the same back box and origin, so changing one for the other doesn't make the
 * drawer jump. In the open one the front widens from 92 to 104 either side as it comes nearer, and
 * label and handle slide down with it.
 */
export const drawer = {
  shut: picture(box(-92, -40, 184, 80, wood.dark, 12) + box(-84, -34, 168, 68, wood.base, 8) + tag(-8) + box(-24, 18, 48, 10, yellow.base, 5)),
  open: picture(box(-92, -40, 184, 80, ROLE.inside, 12) + path('M-92 -4H92L104 56H-104Z', wood.base) + tag(24) + box(-24, 44, 48, 8, yellow.base, 4)),
};

/** She has come to eat. */
export const ant = picture(
  pair(line('M12 -46L44 -62M14 -34L46 -30M10 -20L34 0', red.deep, 7)) +
    oval(0, -18, 25, 22, red.dark) +
    oval(0, -44, 17, 16, red.base) +
    path('M-20 -50Q0 -38 20 -50L15 -14Q0 -6 -15 -14Z', white.light) +
    write(0, -28, '饿', { size: 17, fill: red.base }) +
    dot(0, -78, 29, red.dark) +
    pair(line('M12 -100Q18 -122 34 -122', red.deep, 6) + dot(35, -122, 6, red.deep) + dot(12, -82, 11, white.light) + dot(10, -81, 5, ROLE.black)) +
    line('M-10 -64Q0 -54 10 -64', white.light, 5) +
    line('M48 -30V-92M40 -112V-96Q48 -86 56 -96V-112M48 -112V-92', grey.light, 5),
);

/**
 * Centred on (0, 0). The seams are 54 apart, and rounding their number down keeps the last one
 * inside: a height of 310 gets five, the lowest at 113 of 155; 260 gets four.
 */
const quilt = (w: number, h: number): Svg =>
  box(-w / 2, -h / 2, w, h, green.dark, 22) +
  times(Math.floor(h / 54), (i) =>
    line(`M${-w / 2 + 8} ${-h / 2 + 52 + i * 54}Q0 ${-h / 2 + 64 + i * 54} ${w / 2 - 8} ${-h / 2 + 52 + i * 54}`, green.deep, 5),
  );
/**
 * A quilted door curtain marked winter. The two red ties are 84 wide on a quilt of 76, so they
 * show 4 beyond each edge.
 */
export const curtain = picture(
  quilt(76, 310) + box(-42, -96, 84, 22, red.base, 8) + box(-42, 70, 84, 22, red.base, 8) + write(0, -10, '冬', { size: 44, fill: '#ffffff' }),
);
/**
 * The quilt is raised by half its height, so its lower edge is at 0 like the feet of the figures.
 * The two characters, one on each side of the closing seam, together say to keep warm.
 */
export const wrapped = picture(
  at(0, -130, quilt(250, 260)) +
    line('M0 -256V-8', green.deep, 8) +
    write(-58, -150, '保', { size: 54, fill: '#ffffff' }) +
    write(58, -150, '暖', { size: 54, fill: '#ffffff' }),
);

/** Hints on the faces of the disguised, for whoever looks closely. */
export const wire = line('M0 4C14 -12 44 -10 46 6C48 18 32 18 34 8M0 4C-14 -12 -44 -10 -46 6C-48 18 -32 18 -34 8', grey.deep, 7);
/** Lighter than his coat, or nobody would see what she speaks of. */
const crumb = (x: number, y: number, scale: number, turn: number): Svg =>
  at(x, y, path('M-10 -2L-3 -10L7 -8L10 1L3 4L4 10L-8 8Z', sand.base), scale, turn);
/**
 * One shape throughout; the differing sizes and turns keep it from looking like a pattern. They
 * hang on the chest, not on the face, and stay there when he gets angry.
 */
export const crumbs =
  crumb(-30, -66, 1.2, 0) +
  crumb(28, -62, 1.3, 40) +
  crumb(-14, -44, 1.2, 80) +
  crumb(22, -34, 1, 20) +
  crumb(-30, -26, 1.3, 120) +
  crumb(12, -12, 1.2, 10) +
  crumb(-16, 0, 1, 60) +
  crumb(32, -4, 1.1, 200);
/** Where a nose is. */
export const carrot = at(
  0,
  -32,
  path('M-12 -12L66 2Q72 8 64 10L-12 14Q-20 0 -12 -12Z', orange.base) + line('M18 -6L21 3M38 4L40 10', orange.dark, 4),
);
/**
 * Three discs that shrink as they rise. From (88, -50) with radius 20 the next are at (110, -70)
 * with 16 and about (97, -90) with 12, so the column sways outwards and back.
 */
const puff = (x: number, y: number, r: number): Svg =>
  dot(x, y, r, white.light) + dot(x * 1.25, y - r, r * 0.8, white.light) + dot(x * 1.1, y - r * 2, r * 0.6, white.light);
export const steam = pair(puff(88, -50, 20));
export const crack = at(6, -14, line('M-56 -44L-38 -30L-50 -16L-34 2', walnut.deep, 7) + line('M-38 -30L-26 -26', walnut.deep, 5), 0.9);
/**
 * One four-pointed star, its curves drawn in towards the middle; the third number is its size.
 * Unequal sizes and places make it a sparkle and not a frame.
 */
export const shine = (
  [
    [-74, -78, 1],
    [70, -96, 0.7],
    [80, -20, 0.9],
  ] as const
)
  .map(([x, y, size]) => at(x, y, path('M0 -26Q4 -4 24 0Q4 4 0 26Q-4 4 -24 0Q-4 -4 0 -26Z', yellow.light), size))
  .join('');
/**
 * Pointed above and round below. The places are uneven on purpose of the look: sweat in matching
 * pairs would seem painted on.
 */
export const drops = (
  [
    [-52, -34],
    [54, -48],
    [-40, 8],
    [46, 4],
    [-66, -76],
  ] as const
)
  .map(([x, y]) => at(x, y, path('M0 -18Q14 4 0 10Q-14 4 0 -18Z', sky.dark)))
  .join('');

/** What is left of them: lamps, mud, bees, and a carrot that swims on its back. */
const splash = (colour: string): Svg =>
  pair(path('M20 0Q34 -110 96 -120Q70 -70 84 0Z', colour) + dot(118, -132, 12, colour) + dot(74, -160, 9, colour)) +
  path('M-30 0Q-16 -150 0 -186Q16 -150 30 0Z', colour) +
  oval(0, 4, 150, 26, colour);
/**
 * The wings come first, so that the body covers their roots. The only eye is on the right, which
 * makes the bee face right; whoever moves it to the left has to mirror it.
 */
const bee = (x: number, y: number): Svg =>
  at(
    x,
    y,
    oval(-6, -14, 9, 13, white.light) +
      oval(8, -14, 9, 13, white.light) +
      oval(0, 0, 19, 13, yellow.base) +
      line('M-6 -10V10M5 -11V11', ROLE.black, 6) +
      dot(15, -3, 3, ROLE.black),
  );
/**
 * Drawn at the origin, so that its flight can be left entirely to a clip.
 */
export const bees = picture(bee(0, 0));
/** What she is sold on, as it sticks out behind her coat. */
export const stick = picture(line('M0 0L142 40', wood.base, 22) + line('M4 -4L138 34', wood.light, 6));
/**
 * In the order of CREATURES. The bees stand in a mirrored zigzag: for x = -120, -60 and 0 the
 * height is -134, -82 and -170, and the right side repeats the left. The robot's bent wire and the
 * snowman's carrot are the very pieces from their disguises, enlarged.
 */
export const left = [
  picture(
    splash(blue.base) +
      glow(times(6, (i) => at(0, -120, path('M-10 -70L8 -104L2 -84L20 -88L0 -54Z', yellow.base), 1, i * 60 - 150))) +
      at(0, -20, dot(0, 0, 26, red.base) + box(-14, 18, 28, 20, grey.dark)) +
      at(92, 2, wire, 1.5, 8),
  ),
  picture(splash(walnut.base) + oval(0, 6, 190, 34, walnut.light)),
  picture(splash(yellow.base) + [-120, -60, 0, 60, 120].map((x, i) => bee(x, -170 + (i % 2) * 70 + Math.abs(x) * 0.3)).join('')),
  picture(
    oval(0, 10, 170, 30, sky.light) +
      at(62, 44, carrot, 1.4, -8) +
      at(-20, 0, oval(0, 0, 60, 13, yellow.dark) + path('M-32 0Q-32 -44 0 -44T32 0Z', yellow.base) + box(-32, -14, 64, 10, red.base)),
  ),
];

/** Four with a drink, and one cloud. */
export const sunny = picture(
  glow(box(-500, -960, 1000, 1160, sky.light) + at(-226, -470, blaze(84))) +
    at(-330, 130, palm(420), 1.2) +
    at(330, 130, flip(palm(380)), 1.2) +
    box(-500, 120, 1000, 900, sky.base) +
    glow(times(34, (i) => line(`M${-340 + ((i * 149) % 640)} ${170 + ((i * 61) % 640)}q18 -11 36 0t36 0`, white.light, 6, 'opacity=".6"'))),
);
/**
 * The canopy is painted over the top of the pole. Its rim is at 60, so its peak rises about 170
 * above the origin.
 */
export const shade = picture(box(-8, 0, 16, 480, white.dark) + at(0, 60, parasol(640)));
/**
 * The origin is the upper edge of the seat. The dark strip overlaps the board from 26 and ends at
 * 38, which gives the wood its thickness.
 */
export const plank = picture(pair(box(270, 10, 26, 260, wood.dark, 6)) + box(-350, 0, 700, 34, wood.base, 12) + box(-350, 26, 700, 12, wood.deep, 6));
/**
 * The drops hang in two rows, at 76 and 106, by even and odd place. They come last, in front of
 * nothing but sky.
 */
export const cloud = picture(
  oval(0, 0, 120, 46, grey.base) +
    dot(-54, -26, 46, grey.base) +
    dot(10, -46, 58, grey.light) +
    dot(66, -18, 42, grey.base) +
    pair(dot(24, -18, 8, ROLE.black)) +
    line('M-14 6Q0 16 14 6', ROLE.black, 6) +
    [-72, -24, 26, 74].map((x, i) => at(x, 76 + (i % 2) * 30, path('M0 -22Q18 6 0 14Q-18 6 0 -22Z', blue.base), 1.2)).join(''),
);

/** She has sat in it since the park opened. */
export const chair = picture(
  times(3, (i) => line(`M0 214L${-84 + i * 84} ${242 + (i % 2) * 12}`, ink.base, 16) + dot(-84 + i * 84, 254 + (i % 2) * 12, 14, ink.dark)) +
    box(-12, 120, 24, 100, grey.dark) +
    box(-132, 96, 264, 44, coral.dark, 20) +
    box(-112, -70, 224, 186, coral.base, 46) +
    line('M-62 -30Q0 -14 62 -30M-62 40Q0 56 62 40', coral.dark, 7),
);
/**
 * The corner radius is half the height, so both ends are full half circles.
 */
export const plate = picture(box(-282, -32, 564, 64, ROLE.bar, 32));
