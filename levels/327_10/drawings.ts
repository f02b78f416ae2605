/** A house of ten doors, each with a wish of its own. */

import { picture } from 'art';
import { ROLE, TONES, type Tone } from 'art/palette';
import { face, person } from 'art/people';
import { prop } from 'art/props';
import { at, box, clip, dot, flip, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { TROUPE } from 'art/troupe';

const { white, red, coral, pink, yellow, orange, wood, walnut, sky, violet, cream, ink, grey, teal } = TONES;

/** All colours of the rainbow, so that one can count them. */
export const DOORS = ['red', 'coral', 'orange', 'yellow', 'lime', 'green', 'teal', 'sky', 'blue', 'violet'] as const satisfies readonly Tone[];
/**
 * A frame is drawn around its own middle, so it reaches from -200 to 200 across and from -280 to
 * 280 down.
 */
const [W, H, RIM] = [400, 560, 25];

/**
 * It lies around the origin with its tip at y 14, and whoever uses it sets the size through at:
 * 1.5 on the first padlock, 1.9 on the fourth wish.
 */
const HEART = 'M0 14C-22 -2 -20 -20 -9 -20Q-2 -20 0 -12Q2 -20 9 -20C20 -20 22 -2 0 14Z';
/**
 * The middle has to stay empty: the door puts the frame over its leaves, and a filled one would
 * hide them. Left and top are in the base shade, right and bottom in the dark one, as if light
 * fell from the upper left.
 */
const frame = (tone: Tone): Svg => {
  const c = TONES[tone];
  return (
    box(-W / 2, -H / 2, W, RIM, c.base, 8) +
    box(-W / 2, -H / 2, RIM, H, c.base, 8) +
    box(W / 2 - RIM, -H / 2, RIM, H, c.dark, 8) +
    box(-W / 2, H / 2 - 9, W, 9, c.dark, 4) +
    box(-W / 2 + 5, -H / 2 + 5, W - 10, 6, c.light, 3) +
    at(0, -H / 2 + 8, dot(0, 0, 26, c.dark) + path(HEART, '#ffffff'), 1)
  );
};
/**
 * A door looks up its frame, both leaves and its wish by the same stage number, so these lists
 * must keep the order of DOORS.
 */
export const frames = DOORS.map((tone) => picture(frame(tone)));
/**
 * Half of the opening: 200 - 25 = 175 wide and 560 - 25 - 9 = 526 high. As the top rim is thicker
 * than the sill, the opening's middle lies (25 - 9) / 2 = 8 below the frame's, which is why the
 * door hangs its leaves at y -8. The width is also the distance of the hinges from the middle.
 */
export const LEAF = { w: W / 2 - RIM, h: H - RIM - 9 } as const;
/**
 * Drawn from the hinge at x 0 to the free edge at x 175, where the knob sits. Opening shrinks
 * scaleX, so the leaf folds towards its hinge; drawn around its middle, it would shrink away from
 * the frame. The lower panel is a dark box with a smaller one on top, and the strip left over at
 * the top and left makes it look sunken.
 */
const leaf = (tone: Tone): Svg => {
  const c = TONES[tone];
  const { w, h } = LEAF;
  return (
    box(0, -h / 2, w, h, c.base) +
    box(14, -h / 2 + 16, w - 28, h * 0.5, c.light, 10) +
    box(14, h * 0.07, w - 28, h * 0.38, c.dark, 10) +
    box(18, h * 0.07 + 5, w - 32, h * 0.38 - 5, c.base, 9) +
    dot(w - 16, h * 0.02, 10, yellow.dark) +
    dot(w - 17, h * 0.02 - 2, 8, yellow.base)
  );
};
export const leaves = DOORS.map((tone) => picture(leaf(tone)));
/**
 * Mirrored, a leaf reaches from its hinge at 0 to -175, so it hangs at x 175 and its knob meets
 * the other one in the middle.
 */
export const right = DOORS.map((tone) => picture(flip(leaf(tone))));

/** A plate on which each door shows what it wants. */
const wish = (art: Svg): Svg => dot(3, 6, 108, ROLE.shade, 'opacity=".2"') + dot(0, 0, 106, white.light) + dot(0, 0, 96, cream.light) + art;
/**
 * The shackle comes first, so that the body covers its ends. The body's face reaches from y -22 to
 * 62, and what is put inside is painted last and has to be centred near y 20, not 0.
 */
const padlock = (inside: Svg): Svg =>
  line('M-34 -14V-42Q-34 -72 0 -72T34 -42V-14', grey.dark, 16) +
  line('M-34 -14V-42Q-34 -72 0 -72', grey.base, 8) +
  box(-58, -20, 116, 92, yellow.dark, 18) +
  box(-58, -22, 116, 84, yellow.base, 18) +
  inside;
/**
 * Pupil and glint grow with the radius: 30 gives 16.5 and 6. The pupil's shift of 2 and 1 stays
 * the same at any size.
 */
const eye = (x: number, y: number, r: number): Svg =>
  dot(x, y, r, '#ffffff') + dot(x + 2, y + 1, r * 0.55, ink.deep) + dot(x - r * 0.1, y - r * 0.3, r * 0.2, '#ffffff');
const swan = (): Svg => prop('swan', 92);

/**
 * One wish for each stage, in order. The door adds the mouse to the one at index 2 and the
 * puzzle's lock to the one at index 6, which is left blank for it, so moving an entry means
 * changing those numbers as well. The arrow function at the end keeps the index that map passes
 * along from reaching picture.
 */
export const wishes = [
  wish(padlock(at(0, 16, path(HEART, red.dark), 1.5))),
  wish(padlock(eye(0, 20, 30)) + at(0, 84, box(-80, -17, 160, 34, pink.dark, 17) + write(0, 0, '新娘长啥样？', { size: 24, fill: '#ffffff' }))),
  wish(padlock(line('M0 8V30', yellow.deep, 15))),
  wish(
    path('M-62 -44H62V30Q62 66 0 78Q-62 66 -62 30Z', violet.base) + box(-66, -56, 132, 26, violet.dark, 8) + at(0, 20, path(HEART, red.base), 1.9),
  ),
  wish(at(-6, 18, prop('palm-up-hand', 140)) + at(4, -40, prop('red-envelope', 84), 1, -8)),
  wish(prop('ear', 150) + line('M-74 -44q-14 12 0 26M-88 -56q-22 24 0 50', orange.dark, 7)),
  wish(''),
  wish(
    box(-70, -40, 140, 80, teal.dark, 12) +
      box(-64, -36, 128, 72, teal.base, 10) +
      write(0, 0, '拉', { size: 13, fill: '#ffffff' }) +
      at(58, 44, prop('magnifying-glass-tilted-left', 62)),
  ),
  wish(at(-38, 4, swan()) + at(38, 4, flip(swan())) + at(0, -54, path(HEART, red.base), 1.1)),
  wish(
    at(0, -22, prop('mirror-ball', 108)) +
      at(-44, 62, prop('footprints', 44), 1, -30) +
      at(0, 70, prop('footprints', 44), 1, 20) +
      at(44, 60, prop('footprints', 44), 1, -30),
  ),
].map((art) => picture(art));
/** Holds a lock shut with both arms, until somebody comes who is stronger. */
export const mouse = picture(at(0, 14, prop('mouse', 104)) + line('M-44 30Q-66 20 -56 0M44 30Q66 20 56 0', grey.base, 12));

/**
 * Shared by the portrait and the selfie, so that the photo, the puzzle and the selfie all show the
 * same bride.
 */
const BRIDE = { ...TROUPE.ghost, hat: 'veil' } as const;
/**
 * A square of side w around the origin. The first box only gives clip its shape. Everything else
 * is a share of w: at 80 the face has size 64 and sits 9.6 higher, at 400 it has 320 and 48.
 */
const portrait = (w: number): Svg =>
  clip(box(-w / 2, -w / 2, w, w, ROLE.ink), box(-w / 2, -w / 2, w, w, pink.light) + at(0, -w * 0.12, face(BRIDE, 'winking', w * 0.8)));
/**
 * The picture lies 6 above the middle, which leaves a border of 6 at the top and 26 at the bottom,
 * like an instant print.
 */
export const photo = picture(box(-47, -52, 94, 112, white.light, 6) + at(0, -6, portrait(80)));
/** A quarter of her, by where it belongs: "0_0" is the upper right one. */
const TILE = 200;
/**
 * The window stays at 0 to 200 and the portrait, 400 wide, is moved behind it. For (1, 0) its
 * middle goes to (200, 200), so the window shows the upper left quarter; for (0, 1) it goes to (0,
 * 0), and the lower right one shows.
 */
const quarter = (x: number, y: number): Svg =>
  clip(box(0, 0, TILE, TILE, ROLE.ink, 14), at(x ? TILE : 0, y ? 0 : TILE, portrait(2 * TILE))) +
  line(`M14 3H${TILE - 14}`, '#ffffff', 5, 'opacity=".8"') +
  line(`M3 14V${TILE - 14}`, '#ffffff', 5, 'opacity=".8"');
/**
 * The keys are the names that the puzzle compares with a tile's anchors, so they can't be changed
 * alone. '1_0' is no movable tile: it is the eye that appears once the others are home.
 */
export const tiles = {
  '1_0': picture(quarter(1, 0)),
  '0_0': picture(quarter(0, 0)),
  '0_1': picture(quarter(0, 1)),
  '1_1': picture(quarter(1, 1)),
} as const;
/**
 * The hollow is 408 wide for two tiles of 200, which leaves 4 on each side. The deeper box
 * underneath shows 8 at the lower edge as thickness.
 */
export const tray = picture(
  box(-226, -222, 452, 456, wood.deep, 30) + box(-226, -226, 452, 452, wood.base, 30) + box(-204, -204, 408, 408, walnut.deep, 16),
);
/**
 * The board in small: the cell in the tray's dark walnut looks like the gap, and the other three
 * like tiles.
 */
export const puzzleLock = picture(
  box(-60, -56, 120, 120, wood.deep, 14) +
    box(-60, -60, 120, 120, wood.base, 14) +
    at(-25, -25, box(-23, -23, 46, 46, walnut.deep, 6)) +
    at(25, -25, box(-23, -23, 46, 46, pink.base, 6)) +
    at(-25, 25, box(-23, -23, 46, 46, white.base, 6)) +
    at(25, 25, box(-23, -23, 46, 46, sky.base, 6)) +
    eye(25, -25, 13),
);

/** His hair is perfect. So is she, over his shoulder. */
export const selfie = picture(
  box(-226, -300, 452, 620, ROLE.shade, 18, 'opacity=".3"') +
    box(-230, -310, 460, 620, white.light, 18) +
    clip(
      box(-204, -284, 408, 480, ROLE.ink, 8),
      box(-204, -284, 408, 480, sky.base) +
        box(-204, 40, 408, 160, pink.base) +
        at(112, 96, person(BRIDE, { mood: 'winking', pose: 'wave', grounded: false }), 0.9) +
        at(-60, 620, person({ ...TROUPE.charmer, outfit: 'groom', dyes: { main: 'plum', legs: 'plum' } }, { mood: 'smug' }), 2),
    ) +
    write(0, 250, '我最帅', { size: 58, fill: red.dark }) +
    at(140, 250, path(HEART, red.base), 1.4, 12),
);
/** It means to go straight to the ear. */
const BEND = 'M0 0C60 10 120 -10 120 -60C120 -110 40 -100 50 -60C60 -10 190 -60 170 -140C160 -180 110 -190 60 -180';
/**
 * Each shape is painted twice, wide in white and then narrow in colour: a stem of 16 under one of
 * 7 leaves a rim of 4.5 on both sides. It keeps the notes readable on any door.
 */
const note = (x: number, y: number, turn: number, colour: string): Svg =>
  at(
    x,
    y,
    line('M3 16V-26Q22 -20 24 0', white.light, 16) +
      oval(-8, 18, 19, 15, white.light) +
      oval(-8, 18, 14, 10, colour) +
      line('M3 16V-26Q22 -20 24 0', colour, 7),
    1.15,
    turn,
  );
/**
 * The line starts at the origin, so the node's place is where the sound comes from. It ends at
 * (60, -180).
 */
export const melody = picture(
  line(BEND, white.light, 12) +
    line(BEND, ink.base, 5) +
    note(56, -4, -20, red.dark) +
    note(122, -72, 24, violet.dark) +
    note(176, -130, -14, red.dark) +
    note(84, -186, 40, violet.dark),
);
export const corner = picture(
  box(-22, -38, 44, 46, white.light, 4) +
    box(-17, -33, 34, 32, sky.base, 3) +
    dot(0, -16, 10, coral.light) +
    path('M-11 -19Q0 -34 11 -19Z', walnut.deep),
);
/**
 * The knot comes after the wings, as it hides the point where they meet.
 */
export const bow = picture(
  path('M0 0L-40 -24Q-48 0 -40 24ZM0 0L40 -24Q48 0 40 24Z', yellow.base) +
    path('M0 0L-40 24L-43 8ZM0 0L40 24L43 8Z', yellow.dark) +
    box(-11, -13, 22, 26, orange.base, 8) +
    pair(dot(28, -4, 4, '#ffffff')),
);

/** More air than cloth. */
const layer = (w: number, h: number, colour: string): Svg =>
  path(
    `M${-w * 0.24} 0H${w * 0.24}L${w / 2} ${h}${times(8, (i) => `Q${w / 2 - (i + 0.5) * (w / 8)} ${h + 16} ${w / 2 - (i + 1) * (w / 8)} ${h}`)}Z`,
    colour,
  );
/**
 * The longest and darkest layer comes first. Each later one is shorter, 62, 48 and then 32, so
 * that a darker hem shows below it. The seven dots zigzag between y 26 and 40.
 */
const tutuArt =
  layer(236, 62, pink.dark) +
  layer(222, 48, pink.base) +
  layer(200, 32, pink.light) +
  box(-48, -12, 96, 20, coral.base, 10) +
  times(7, (i) => dot(-72 + i * 24, 26 + (i % 2) * 14, 4, '#ffffff'));
export const tutu = picture(tutuArt);
export const lenses = picture(
  box(-50, -22, 100, 50, sky.dark, 24) +
    box(-50, -26, 100, 48, white.light, 24) +
    pair(dot(24, -2, 20, sky.base) + dot(24, -2, 15, sky.light) + dot(20, -7, 5, '#ffffff')),
);
/**
 * Each disc has its centre 23 from the middle and a radius of 23, so the two just touch.
 */
export const inEyes = picture(pair(dot(23, 0, 23, sky.base, 'opacity=".9"') + dot(23, 0, 17, sky.light) + dot(17, -6, 5, '#ffffff')));
/**
 * The same sign as on the eighth wish, where it is written at size 13 and can hardly be read; here
 * it has 170.
 */
export const readAloud = picture(
  box(-110, -110, 220, 220, teal.dark, 26) + box(-104, -106, 208, 204, teal.base, 24) + write(0, 0, '拉', { size: 170, fill: '#ffffff' }),
);

/** Everything that a wedding could need. */
export const shelf = picture(
  box(-70, -262, 140, 524, walnut.base, 14) +
    box(-62, -254, 124, 508, cream.base, 8) +
    [-132, -8, 116].map((y) => box(-66, y, 132, 12, walnut.base, 4) + box(-66, y, 132, 5, wood.base, 3)).join(''),
);
/**
 * Nine keys in rows of three: i = 5 gives column 2 and row 1, so it lies at (24, 12). The receiver
 * is painted last and lies over the top edge.
 */
export const phoneBox = picture(
  box(-54, -66, 108, 140, red.deep, 18) +
    box(-54, -70, 108, 136, red.base, 18) +
    box(-40, -30, 80, 82, red.dark, 12) +
    times(9, (i) => dot(-24 + (i % 3) * 24, -12 + Math.floor(i / 3) * 24, 8, cream.light)) +
    line('M-46 -62Q0 -88 46 -62', ink.deep, 20) +
    dot(-46, -56, 15, ink.deep) +
    dot(46, -56, 15, ink.deep),
);
/**
 * The ring is made of two half arcs, because an SVG arc that ends where it starts draws nothing.
 * The bar runs to 27 both ways, which is about 38 along the diagonal, and so meets the ring.
 */
const no = (x: number, art: Svg): Svg =>
  at(
    x,
    0,
    art +
      dot(0, 0, 46, red.base, 'fill-opacity="0"') +
      line('M-38 0A38 38 0 1 1 38 0A38 38 0 1 1 -38 0', red.base, 9) +
      line('M-27 -27L27 27', red.base, 9),
  );
/**
 * Hammer and telephone are the two things that lose the level when he is given them.
 */
export const board = picture(
  line('M-70 40L-84 104M70 40L84 104', wood.dark, 12) +
    box(-112, -58, 224, 116, wood.dark, 14) +
    box(-104, -54, 208, 104, white.light, 10) +
    // Its handle crosses the bar, which would hide it.
    no(-50, flip(prop('hammer', 66))) +
    no(50, prop('telephone', 60)),
);
/**
 * Everything stands on y 0. The white oval covers the tub's upper edge, so it has to follow the
 * pennants, and the sweets have to follow the oval.
 */
export const sweets = picture(
  shadow(200) +
    path('M-104 -96H104L90 0H-90Z', red.base) +
    times(6, (i) => path(`M${-104 + i * 35} -96h35l-17 26Z`, yellow.base)) +
    oval(0, -98, 112, 18, white.light) +
    at(-56, -122, prop('candy', 58)) +
    at(2, -124, prop('cupcake', 62)) +
    at(60, -124, prop('lollipop', 66)),
);
/** For four-year-olds. */
export const tinyTable = picture(
  shadow(250) +
    line('M-90 -70V0M90 -70V0', sky.dark, 16) +
    oval(0, -74, 140, 26, sky.dark) +
    oval(0, -80, 138, 24, sky.base) +
    at(-70, -112, prop('cupcake', 62)) +
    at(74, -110, prop('teddy-bear', 72)),
);
/**
 * The straw comes first, so that its lower end is seen through the glass, which lets a little show
 * at opacity 0.8.
 */
export const juice = picture(
  line('M10 -50L28 -96H44', red.base, 7) + path('M-30 -66H30L22 8H-22Z', white.light, 'opacity=".8"') + path('M-27 -46H27L21 6H-21Z', orange.base),
);
export const bib = picture(path('M-44 -30Q0 -10 44 -30Q66 40 0 54Q-66 40 -44 -30Z', sky.light) + at(0, 14, prop('baby-chick', 44)));
/**
 * The floor narrows from 340 to 200 towards the back, which gives the depth. It is painted last
 * and covers the lower ends of the ovals.
 */
export const hall = picture(
  box(-170, -240, 340, 480, ink.deep, 8) +
    oval(0, 30, 120, 170, violet.deep) +
    oval(0, 60, 80, 110, violet.dark) +
    path('M-170 240L-100 160H100L170 240Z', violet.deep),
);
/** She is afraid of the dark. */
export const halo = picture(dot(0, 0, 120, yellow.light, 'opacity=".25"') + dot(0, 0, 76, yellow.light, 'opacity=".35"'));
/** From the first door to whoever looks on. */
export const rug = picture(
  path('M-176 0H176L330 560H-330Z', red.dark) + path('M-164 0H164L308 560H-308Z', red.base) + line('M-150 0L-282 560M150 0L282 560', yellow.base, 7),
);
/** Far too many lamps, for somebody who is afraid of the dark. */
const bulb = (x: number, y: number, tone: Tone): Svg => {
  const c = TONES[tone];
  // The given point is the socket's; the glass hangs 24 below it and is painted over the socket's
  // lower end.
  return (
    dot(x, y + 24, 40, c.light, 'opacity=".35"') +
    box(x - 9, y - 4, 18, 14, walnut.dark, 4) +
    oval(x, y + 24, 15, 19, c.base) +
    oval(x - 5, y + 17, 5, 7, '#ffffff', 'opacity=".8"')
  );
};
/**
 * The heights follow the cord by hand: in the middle it hangs at y 30, and the lamp there has 28.
 * Whoever bends the cord has to move the lamps too. Nine lamps share five tones in turn, so the
 * sixth is yellow again. As i % 5 stays within the list, the fallback is there for the type only.
 */
export const lamps = picture(
  line('M-370 -30Q-250 60 -120 0Q0 60 120 0Q250 60 370 -30', walnut.dark, 5) +
    (
      [
        [-310, 4],
        [-245, 18],
        [-180, 14],
        [180, 14],
        [245, 18],
        [310, 4],
        [-60, 22],
        [0, 28],
        [60, 22],
      ] as const
    )
      .map(([x, y], i) => bulb(x, y, (['yellow', 'pink', 'lime', 'sky', 'orange'] as const)[i % 5] ?? 'yellow'))
      .join(''),
);
