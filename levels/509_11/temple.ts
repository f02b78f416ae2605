/** The smallest temple of the mountain, as it was for five hundred years, and as it is on the air. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { glow } from 'art/light';
import { mix, type Ramp, ROLE, TONES } from 'art/palette';
import { face } from 'art/people';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

/**
 * Each tone is a ramp of light, base, dark and deep. The drawings use SVG coordinates, where y
 * grows downwards: a roof at -470 is above a floor at 0. Nodes in the scene count upwards instead.
 */
const { white, grey, wood, walnut, yellow, red, sand, cream, ink, sky, lime, coral, teal, orange, pink } = TONES;

// The house: its floor is at y 0, 460 wide between the pillars.
const tile = (x: number, y: number, w: number): Svg => path(`M${x} ${y}q${w / 2} 22 ${w} 0v-16h${-w}Z`, teal.deep);
/**
 * The ribs fan out: their upper ends run from -170 to 170 in steps of 34, the lower ones from -215
 * to 215 in steps of 43. Fourteen tiles of 38 fill the eaves from -266 to 266.
 */
export const roof = picture(
  path('M-250 -388L-206 -470Q0 -492 206 -470L250 -388Q316 -372 352 -410Q344 -340 262 -336H-262Q-344 -340 -352 -410Q-316 -372 -250 -388Z', teal.dark) +
    path('M-240 -392L-200 -462Q0 -484 200 -462L240 -392Q0 -372 -240 -392Z', teal.base) +
    times(11, (i) => line(`M${-170 + i * 34} -464L${-215 + i * 43} -384`, teal.dark, 7)) +
    times(14, (i) => tile(-266 + i * 38, -336, 38)) +
    box(-120, -486, 240, 20, teal.deep, 10) +
    pair(path('M112 -468Q150 -482 148 -512Q166 -484 144 -462Z', yellow.dark)) +
    box(-244, -336, 488, 22, red.dark, 4),
);
/**
 * Drawn for the right side alone; pair adds the mirrored one. Its foot spans 188 to 244, and the
 * corner beside the left pillar in the Temple has just that width, mirrored.
 */
const pillar =
  box(196, -318, 40, 318, red.dark, 5) +
  box(196, -318, 28, 318, red.base, 5) +
  box(188, -18, 56, 20, grey.dark, 5) +
  box(190, -322, 52, 16, yellow.dark, 4);
export const pillars = picture(pair(pillar));
/**
 * Two steps, each a lit top followed by a darker front. The upper top narrows towards the back,
 * from 744 to 660, which gives it depth.
 */
export const terrace = picture(
  path('M-330 -14H330L372 26H-372Z', grey.light) +
    path('M-372 26H372V56H-372Z', grey.base) +
    path('M-400 56H400V92H-400Z', grey.light) +
    path('M-400 92H400V120H-400Z', grey.base),
);

/**
 * Shared by both walls, so that they cover the same area when one replaces the other. The right
 * edge is at -198 + 396 = 198, two units behind the pillar that begins at 196; a narrower wall
 * would show a gap there.
 */
const WALL = { x: -198, y: -318, w: 396, h: 318 };
/**
 * What is added is not clipped to the wall, so it may stick out, as the upper rod of the backdrop
 * does at -202.
 */
const wall = (c: string, more: Svg): Svg => box(WALL.x, WALL.y, WALL.w, WALL.h, c) + more;
/**
 * The lizard sits where the crack ends, near -122, -150. The inner arrays have the type number[],
 * so the defaults for x and y are there for the types; each pair is complete and none of them
 * takes effect.
 */
export const bareWall = picture(
  wall(
    mix(cream.dark, wood.base, 0.35),
    line('M-150 -318L-120 -270L-146 -232L-104 -190L-122 -150', walnut.base, 7) +
      line('M-120 -270L-86 -256M-104 -190L-70 -200', walnut.base, 5) +
      [
        [90, -270],
        [140, -150],
        [-160, -60],
      ]
        .map(([x = 0, y = 0]) => box(x, y, 46, 22, walnut.light, 3))
        .join('') +
      at(-120, -150, prop('lizard', 70), 1, -30),
  ),
);
/** It is rolled down over the crack, and not quite long enough. */
const cloud = (x: number, y: number, s: number, c = white.light): Svg =>
  at(x, y, dot(-30, 0, 24, c) + dot(0, -12, 32, c) + dot(32, 0, 24, c) + box(-50, 0, 100, 22, c, 11), s);
/**
 * The plaster is mixed as on the bare wall, because a strip of it still shows: the lower rod ends
 * at -30 + 13 = -17, and the wall goes on to 0. Ten rays fan from -90 to 90 degrees in steps of
 * 20. The clouds come after the buildings so that they cover their feet.
 */
export const heaven = picture(
  wall(mix(cream.dark, wood.base, 0.35), '') +
    glow(box(-188, -312, 376, 288, sky.dark, 4) + box(-188, -312, 376, 190, sky.base, 4)) +
    glow(times(10, (i) => at(0, -170, path('M0 0L-16 -240H16Z', yellow.light, 'opacity=".4"'), 1, -90 + i * 20))) +
    cloud(-140, -270, 0.8) +
    cloud(134, -282, 0.7) +
    at(
      -126,
      -140,
      path('M-40 0V-90Q-36 -122 0 -124Q36 -122 40 -90V0Z', yellow.dark) +
        box(-28, -84, 56, 60, red.base, 8) +
        pair(box(34, -50, 16, 52, yellow.base, 6)),
    ) +
    at(-126, -186, prop('lizard', 62), 1, -70) +
    at(130, -116, box(-52, -70, 104, 70, red.base, 4) + path('M-76 -66Q0 -130 76 -66Z', yellow.dark) + box(-14, -46, 28, 46, ROLE.inside, 4)) +
    cloud(-130, -96, 1.2) +
    cloud(128, -90, 1.3) +
    cloud(0, -70, 1.4) +
    cloud(-66, -44, 1) +
    cloud(70, -42, 1) +
    box(-202, -322, 404, 18, walnut.base, 9) +
    box(-196, -30, 392, 13, walnut.base, 6) +
    line('M0 -18V4', walnut.dark, 4),
);

// What he sits on.
export const seat = picture(
  shadow(230) +
    box(-106, -86, 212, 88, grey.dark, 12) +
    box(-106, -86, 212, 70, grey.base, 12) +
    box(-96, -98, 192, 22, red.dark, 11) +
    box(-96, -100, 192, 17, red.base, 8),
);
/**
 * The middle one hangs 14 lower. The lighter box is 15 high on one of 22, and the 7 left over are
 * its shaded edge.
 */
export const curlers = picture(
  [-30, 0, 30]
    .map((x, i) =>
      at(x, i % 2 ? 14 : 0, box(-15, -11, 30, 22, pink.dark, 9) + box(-15, -11, 30, 15, pink.base, 8) + line('M-7 -10V10M4 -10V10', white.light, 3)),
    )
    .join(''),
);

/** It stands there for the light; later it is his halo. */
const tube = (c: Ramp, w: number): Svg =>
  dot(0, 0, 76, ROLE.shade, `fill-opacity="0" stroke="${c.dark}" stroke-width="${w + 8}"`) +
  dot(0, 0, 76, ROLE.shade, `fill-opacity="0" stroke="${c.light}" stroke-width="${w}"`);
/**
 * The origin is at the foot of the stand, and the ring's centre is 226 above it. The tube is a
 * circle with a clear fill and two strokes, 22 wide on 30, so whatever is behind shows through the
 * ring.
 */
export const ringOff = picture(
  shadow(100) + line('M0 -150V-30M0 -40L-46 0M0 -40L46 0', ink.dark, 10) + at(0, -226, tube(grey, 22)) + box(-30, -160, 60, 18, ink.dark, 6),
);
/** What heaven runs on. */
const batteries: Svg =
  times(4, (i) =>
    at(
      (i - 1.5) * 21,
      0,
      box(-4, -32, 8, 10, grey.light, 2) +
        box(-9.5, -26, 19, 50, ink.deep, 4) +
        box(-9.5, -26, 19, 17, orange.base, 4) +
        box(-6, -4, 4, 22, ink.light, 2),
    ),
  ) + box(-44, 4, 88, 9, white.light, 2);
/**
 * Unlike the ring, it has its origin in the centre. Sixteen wedges at 22.5 degrees and 24 dots at
 * 15 degrees each close a full circle. The dots lie at radius 83, on the white band left between
 * the discs of 72 and 92. The batteries are added outside the glow.
 */
export const halo = picture(
  glow(
    dot(0, 0, 170, yellow.light, 'opacity=".18"') +
      dot(0, 0, 132, yellow.light, 'opacity=".35"') +
      times(16, (i) => at(0, 0, path('M-9 -116L0 -164L9 -116Z', yellow.base, 'opacity=".8"'), 1, i * 22.5)) +
      dot(0, 0, 100, yellow.base) +
      dot(0, 0, 92, white.light) +
      dot(0, 0, 72, yellow.light) +
      times(24, (i) => at(0, 0, dot(0, -83, 4, yellow.base), 1, i * 15)),
  ) + at(84, -70, batteries, 1, 50),
);

// Where incense ought to stand.
const bowl = (words: Svg): Svg =>
  pair(line('M92 -84Q128 -100 120 -66Q112 -50 90 -58', yellow.dark, 14)) +
  pair(path('M44 -22L72 -22L66 6H50Z', yellow.deep)) +
  path('M-100 -92H100Q104 -24 54 -14H-54Q-104 -24 -100 -92Z', yellow.dark) +
  path('M-98 -88H60Q64 -30 20 -18H-50Q-98 -28 -98 -88Z', yellow.base) +
  box(-110, -106, 220, 22, yellow.dark, 10) +
  box(-110, -108, 220, 16, yellow.light, 8) +
  words;
/**
 * Has to be drawn before the bowl, whose rim starts at -108 and hides the front half. What remains
 * visible is the back of the heap, up to -124.
 */
const ash = oval(0, -106, 96, 17, grey.dark) + oval(0, -110, 80, 14, grey.light);
/**
 * The same word is on the burner before and after, so it stays in place when the pictures change.
 */
const name = write(0, -54, '香火', { size: 42, fill: red.dark });
/**
 * The origin is at the lower edge of the telephone, so it can be stood on something. The glass
 * runs from -166 to -10, and the live picture goes over it, outside the glow.
 */
const screen = (live: Svg): Svg => box(-47, -176, 94, 178, ink.deep, 14) + glow(box(-39, -166, 78, 156, sky.dark, 8)) + live;
/**
 * Here the telephone lies down: squeezed to 0.42 of its height, it is about 75 long instead of
 * 178, and is then turned by 76 degrees. It comes after the ash and before the bowl, so it rests
 * on the one and behind the rim of the other.
 */
export const coldBurner = picture(
  shadow(220) +
    ash +
    at(
      6,
      -108,
      at(
        0,
        70,
        box(-47, -176, 94, 178, ink.deep, 14) + glow(box(-39, -166, 78, 156, ink.dark, 8)) + line('M-20 -150L26 -40', ink.base, 12),
        [1, 0.42],
      ),
      1,
      76,
    ) +
    bowl(name),
);
/**
 * The red badge and the bar below follow the speaker, so a large head cannot cover them.
 */
const onAir = (who: Svg, words: Svg): Svg =>
  who + glow(box(-36, -162, 54, 24, red.base, 8) + dot(-26, -150, 5, white.light)) + at(4, -150, words) + glow(box(-32, -34, 64, 13, white.light, 6));
/**
 * At -88 the face is in the middle of the glass: -166 + 156 / 2.
 */
const tiny = at(
  0,
  -88,
  face(
    { sex: 'm', age: 'old', face: 'long', nose: 'long', hair: 'wings', hairColour: 'white', outfit: 'sage', beard: 'full', brows: 'bushy' },
    'happy',
    62,
  ),
);
/**
 * The shifts of 4 and -4 around it cancel out, so the word is centred at -1. That is about the
 * middle of what the dot leaves free on the badge, from -21 to 18.
 */
const liveWord = write(-1, 0, '直播', { size: 17, fill: white.light });
/**
 * Kept apart from the burner because the ash must cover its foot. Placed 86 up, it ends at 84,
 * while the ash reaches 124; so it seems to stick about 40 deep.
 */
export const phoneOnAir = picture(screen(at(0, 0, onAir(tiny, at(-4, 0, liveWord)))));
/**
 * Without a telephone: whoever uses it puts phoneOnAir before it, at y 86.
 */
export const burner = picture(shadow(220) + ash + bowl(name));

// Offerings.
const table =
  shadow(220) +
  pair(box(76, -66, 18, 68, red.deep, 4)) +
  box(-106, -82, 212, 22, red.dark, 6) +
  path('M-100 -66H100L92 -26Q70 -10 46 -26T0 -26T-46 -26T-92 -26Z', yellow.base) +
  box(-106, -84, 212, 15, red.base, 6);
/**
 * The table is the same string as under the wax fruit, so nothing but the offering changes. The
 * plate overlaps the table top at -84.
 */
export const driedPeach = picture(
  table +
    oval(0, -86, 50, 10, white.dark) +
    oval(0, -90, 48, 8, white.light) +
    path('M-24 -92Q-34 -126 -4 -130Q32 -130 26 -92Z', walnut.light) +
    line('M-4 -128Q4 -108 0 -94M-16 -118l6 14M14 -118l-4 14', walnut.base, 4) +
    line('M30 -142q10 -8 6 -20M46 -130q12 0 16 -10', ink.base, 3),
);
/**
 * The index chooses a colour and wraps after five: 5 is red again, like 0.
 */
const fruit = (x: number, y: number, i: number): Svg => {
  // The cast tells the compiler that the entry exists; for whole indices from 0 up, i % 5 stays
  // within the list.
  const c = [red, orange, pink, lime, yellow][i % 5] as Ramp;
  return dot(x, y, 27, c.dark) + dot(x - 3, y - 3, 24, c.base) + glow(dot(x - 11, y - 12, 6, white.light, 'opacity=".8"'));
};
/**
 * Rows of 4, 3, 2 and 1 stand 40 apart, less than the 54 a fruit measures, so each row overlaps
 * the one below and must be drawn after it. The second and third rows start at colours 2 and 4,
 * which shifts the pattern. The wick begins at -254, at the top of the last fruit.
 */
export const waxFruit = picture(
  table +
    [-72, -24, 24, 72].map((x, i) => fruit(x, -108, i)).join('') +
    [-48, 0, 48].map((x, i) => fruit(x, -148, i + 2)).join('') +
    [-24, 24].map((x, i) => fruit(x, -188, i + 4)).join('') +
    fruit(0, -228, 0) +
    line('M0 -254V-268', ink.deep, 4) +
    glow(path('M0 -298Q16 -276 0 -266Q-16 -276 0 -298Z', orange.base) + path('M0 -286Q8 -274 0 -268Q-8 -274 0 -286Z', yellow.light)),
);

// The sign over the eaves.
export const woodenSign = picture(
  at(
    0,
    0,
    line('M-96 -40V-64', ink.dark, 5) +
      box(-132, -42, 264, 88, walnut.dark, 8) +
      box(-126, -38, 252, 76, walnut.base, 6) +
      write(0, 2, '土地庙', { size: 62, fill: sand.base }) +
      dot(-114, -28, 5, grey.light),
    1,
    5,
  ),
);
/**
 * The order makes the layers: lower wings, then upper wings with their spots, then feelers and
 * body over the seam between the two sides.
 */
const moth = (x: number, y: number, size: number, turn: number): Svg =>
  at(
    x,
    y,
    pair(
      path('M3 2Q34 -2 30 22Q16 34 2 12Z', sand.dark) +
        path('M2 -4Q14 -44 44 -32Q50 -6 5 6Z', cream.light, `stroke="${walnut.base}" stroke-width="3"`) +
        dot(28, -20, 6, walnut.base),
    ) +
      line('M-2 -12Q-5 -26 -14 -29M2 -12Q5 -26 14 -29', walnut.deep, 4) +
      oval(0, 2, 7, 18, walnut.dark),
    size,
    turn,
  );
/**
 * The board itself is outside the glow; the frame and the words are inside. It hangs straight,
 * where the wooden one is turned by 5 degrees.
 */
export const neonSign = picture(
  box(-142, -48, 284, 98, ink.deep, 14) +
    glow(
      box(-134, -40, 268, 82, ink.dark, 10, `stroke="${pink.base}" stroke-width="7"`) +
        write(0, 2, '土地庙', { size: 64, fill: yellow.light, rim: red.base, rimWidth: 9 }),
    ),
);
/** Beside the sign: the clouds of those who watch hide what flies above it, and his words hang right below. */
export const moths = picture(moth(-188, 2, 0.9, 24) + moth(196, 0, 1.1, -24) + moth(130, 12, 0.6, -50));

// 桂香 and her tools.
export const needles: Held = {
  art: box(8, 12, 16, 18, coral.base, 3) + line('M9 17H23M9 22H23M9 27H23', coral.dark, 1.6) + line('M4 6L22 16M28 6L10 16', white.dark, 2),
  size: 92,
  grip: [16, 14],
};
/**
 * The microphone is outside pair, so there is just one, on the left. The band ends at 52, about
 * the middle of an ear cup that spans 42 to 64.
 */
export const headset = picture(
  line('M-52 -6Q-56 -72 0 -72Q56 -72 52 -6', ink.dark, 12) +
    pair(box(42, -22, 22, 40, red.base, 9)) +
    line('M-52 10Q-48 34 -18 32', ink.dark, 6) +
    dot(-14, 32, 8, ink.deep),
);
/** She holds it before her, where everybody can see it. */
export const kick: Held = {
  art:
    dot(16, 17.4, 14, ink.dark) +
    dot(16, 17, 12.4, red.dark) +
    dot(16, 15.6, 12.2, red.base) +
    write(16, 15.8, '踢', { size: 15, fill: white.light }),
  size: 104,
  grip: [16, 9],
};

// The gourd on its string.
const shell =
  dot(0, -42, 44, orange.dark) +
  dot(-4, -46, 39, orange.base) +
  dot(0, -106, 29, orange.dark) +
  dot(-3, -109, 25, orange.base) +
  box(-9, -152, 18, 22, walnut.base, 5);
/**
 * Starts at the neck and goes up 78. Both gourds are drawn from the same origin and hang from it
 * alike.
 */
const string = line('M0 -152V-230', red.base, 6);
export const plainGourd = picture(string + shell + line('M-26 -82Q0 -72 26 -82', red.base, 8));
/**
 * The grille has radius 46 against 44 for the lower bulb, so it covers it entirely. Each of the
 * five steps draws one upright and one level wire: uprights from -34 to 34, level ones from -76 to
 * -12.
 */
export const microphone = picture(
  string +
    shell +
    dot(0, -42, 46, grey.dark) +
    dot(-2, -45, 42, grey.light) +
    times(5, (i) => line(`M${-34 + i * 17} -78V-10M-38 ${-76 + i * 16}H36`, grey.dark, 4)) +
    box(-46, -90, 92, 16, ink.deep, 7) +
    pair(glow(line('M60 -66q12 20 0 44M78 -78q20 32 0 68', yellow.light, 7))),
);

// The guardian.
export const spear = picture(
  line('M0 0V-330', walnut.base, 12) +
    path('M0 -410L24 -352L0 -326L-24 -352Z', grey.light) +
    path('M0 -410L24 -352L0 -326Z', grey.dark) +
    path('M-18 -326H18L26 -290Q0 -276 -26 -290Z', red.base),
);

// The cupboard.
const doors = (c: Ramp, more: Svg): Svg =>
  shadow(230) +
  box(-112, -330, 224, 330, c.deep, 10) +
  box(-104, -320, 101, 304, c.base, 6) +
  box(3, -320, 101, 304, c.base, 6) +
  pair(box(16, -300, 74, 120, c.dark, 5) + box(16, -160, 74, 120, c.dark, 5)) +
  more;
/**
 * The threads leave the origin to the right and down, which suits an upper left corner. A turn of
 * 90 suits the upper right one, and -90 the lower left.
 */
const web = (x: number, y: number, s: number, turn = 0): Svg =>
  at(x, y, line('M0 0L70 10M0 0L52 46M0 0L10 72M40 6Q38 30 28 26Q24 42 5 40M60 9Q58 44 43 38Q40 62 8 60', white.light, 3.4), s, turn);
/**
 * Built from the same doors as the clean one, so the outline does not move when the dust goes. The
 * webs are added last and lie over the panels.
 */
export const dusty = picture(
  doors(
    { light: grey.light, base: grey.base, dark: grey.dark, deep: grey.deep },
    web(-112, -330, 1.7) + web(112, -330, 1.4, 90) + web(-104, -10, 1.3, -90) + pair(dot(12, -166, 9, grey.deep)),
  ),
);
/**
 * The knobs are larger here, 14 against 9, and each has a lighter dot set off by one and two units
 * for the shine.
 */
export const clean = picture(doors(red, pair(dot(14, -166, 14, yellow.dark) + dot(13, -168, 11, yellow.light))));
/**
 * The body keeps the 224 by 330 of the closed cupboard, so it can take its place. The leaves swing
 * out to 176 and get shorter towards the outside, from 328 to 286. The hook ends at -268, where
 * the lion's head is hung as a thing of its own.
 */
export const open = picture(
  shadow(230) +
    box(-112, -330, 224, 330, red.deep, 10) +
    box(-100, -318, 200, 300, ROLE.inside, 6) +
    pair(path('M112 -330L176 -306V-20L112 -2Z', red.base) + path('M122 -300L164 -286V-40L122 -28Z', red.dark)) +
    line('M0 -318V-290Q14 -276 0 -268', grey.light, 7) +
    at(
      0,
      -20,
      box(-74, -62, 148, 62, red.base, 10) + oval(0, -62, 74, 18, cream.light) + pair(dot(56, -30, 6, yellow.base)) + dot(0, -30, 6, yellow.base),
    ),
);
/** On the doors: the guard stands on one side of the cupboard, and on the other the picture ends. */
export const beats = picture(
  at(34, -252, write(0, 0, '咚', { size: 58, fill: yellow.light, rim: red.deep, rimWidth: 9 }), 1, -12) +
    at(62, -88, write(0, 0, '咚', { size: 46, fill: yellow.light, rim: red.deep, rimWidth: 8 }), 1, 10),
);

// His savings.
export const savings = picture(
  box(-170, -74, 340, 80, walnut.deep, 10) +
    box(-170, -76, 340, 70, red.dark, 10) +
    box(-162, -70, 324, 56, red.base, 8) +
    write(0, -41, '功德箱', { size: 42, fill: yellow.light }) +
    at(-170, -76, web(0, 0, 0.8)) +
    at(132, -30, prop('spider', 44)),
);

// The dance.
export const drum = picture(
  shadow(200) +
    path('M-92 -110Q-116 -56 -92 0H92Q116 -56 92 -110Z', red.dark) +
    path('M-90 -108Q-112 -56 -90 -4H50Q70 -56 50 -108Z', red.base) +
    oval(0, -110, 92, 24, cream.dark) +
    oval(0, -113, 86, 20, cream.light) +
    pair(dot(70, -74, 7, yellow.base) + dot(70, -18, 7, yellow.base)) +
    dot(0, -70, 7, yellow.base) +
    dot(0, -14, 7, yellow.base),
);
/**
 * The trimming is three waves across the width of 52; t mirrors the first half, so each hangs down
 * and then arches up. The foot reaches further to the right, where the head will be.
 */
const leg = (x: number): Svg =>
  at(
    x,
    0,
    box(-24, -96, 48, 84, yellow.base, 14) +
      [-74, -50, -28].map((y) => path(`M-26 ${y}q13 16 26 0t26 0v-12h-52Z`, red.base)).join('') +
      path('M-26 -14H24Q40 -10 38 4H-26Z', red.deep),
  );
/**
 * The legs come first, so the belly covers their upper ends at -96. The head is not part of it,
 * because it sways by itself in the dance. There are four spots and four tones, so the fallback
 * colour is not reached.
 */
export const lionBody = picture(
  leg(-176) +
    leg(-116) +
    leg(40) +
    leg(100) +
    path('M-214 -96Q-232 -226 -130 -236Q0 -262 130 -220L134 -92Q100 -60 66 -92T0 -92T-66 -92T-132 -92T-214 -96Z', red.dark) +
    path('M-208 -106Q-220 -218 -128 -228Q0 -252 124 -214L126 -110Q0 -140 -208 -106Z', red.base) +
    [-170, -100, -30, 40].map((x, i) => dot(x, -176 + (i % 2) * 14, 24, [yellow, lime, sky, pink][i]?.base ?? '')).join('') +
    line('M-206 -100Q-60 -130 126 -104', white.light, 14) +
    path('M-208 -196Q-270 -230 -262 -286Q-236 -262 -222 -266Q-206 -236 -190 -222Z', yellow.base),
);
/**
 * The ovals are 110 apart but 260 wide, so they overlap and the half-clear white gets denser in
 * places. Together they reach from -690 to 780, and in the panorama, shifted by 200, from -490 to
 * 980.
 */
export const mist = picture(glow(times(12, (i) => oval(-560 + i * 110, (i % 3) * 12, 130, 42 + (i % 2) * 14, white.light, 'opacity=".5"'))));
/**
 * The dark layer is drawn first and the light one 12 lower, so a shaded edge remains on top. Radii
 * rise from 35 at the ends to 56 in the middle, and every second puff is 16 higher.
 */
export const cloudSeat = picture(
  [white.dark, white.light]
    .map((c, i) => [-190, -130, -66, 0, 66, 130, 190].map((x, k) => dot(x, i * 12 - (k % 2) * 16, 56 - Math.abs(k - 3) * 7, c)).join(''))
    .join(''),
);
/** Behind the dancers it gets dark for a while. */
export const dusk = picture(glow(box(-370, -900, 740, 1800, ink.deep, 0, 'opacity=".5"')));

/** Between his teeth. It shines by itself: at dawn, gold and a chin are of one colour. */
export const tasted = picture(
  glow(
    path('M-47 -24Q-24 -6 0 -6T47 -24Q46 18 24 22H-24Q-46 18 -47 -24Z', yellow.deep) +
      oval(0, -9, 25, 17, yellow.light) +
      path('M-41 -14Q-22 2 0 2T41 -14Q39 13 22 16H-22Q-39 13 -41 -14Z', yellow.base),
  ),
);
