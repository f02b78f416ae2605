/** A mouse's home behind a door out of a biscuit tin, and the kitchen on the other side of it. */
import { picture } from 'art';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, cut, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { red, yellow, ink, white, walnut, wood, sand, pink, grey, lime, orange, blue, violet, coral, mint, teal, cream, sky } = TONES;

/** Of the hole, in the door and before the eye. */
export const [SMALL, LARGE] = [84, 338];

/**
 * A full circle made of two half arcs, since a single SVG arc that ends where it starts draws
 * nothing. It serves as a line in rim, as an opening in frame by the even-odd rule, and as the
 * shape that dog is cut to.
 */
const hole = (r: number): Svg => `M${-r} 0A${r} ${r} 0 1 0 ${r} 0A${r} ${r} 0 1 0 ${-r} 0Z`;
/**
 * A disc with ten knobs on a circle of 37. The step of 0.628 is a tenth of a full turn in radians,
 * so they are evenly spaced and reach out to 46. The four holes come from i: 0 gives (-13, -13), 1
 * gives (13, -13), and 2 and 3 the same below.
 */
const biscuit = (x: number, y: number, colour: string = red.dark): Svg =>
  at(
    x,
    y,
    dot(0, 0, 40, colour) +
      times(10, (i) => dot(Math.cos(i * 0.628) * 37, Math.sin(i * 0.628) * 37, 9, colour)) +
      times(4, (i) => dot(((i % 2) - 0.5) * 26, (i < 2 ? -1 : 1) * 13, 5, red.base)),
  );
/**
 * Three rings, widest first, each leaving some of the one beneath in sight. For rim(84, 30) the
 * dark ring runs from 81 to 111 and the middle one from 81 to 105. Both begin 3 inside the hole,
 * so its edge is covered and no seam shows.
 */
const rim = (r: number, wide: number): Svg =>
  line(hole(r + wide * 0.4), yellow.deep, wide) +
  line(hole(r + wide * 0.3), yellow.base, wide * 0.8) +
  line(hole(r + wide * 0.5), yellow.light, wide * 0.14);

/** With its middle in the peephole. Whoever cut it out of the lid had no eye for letters. */
export const door = picture(
  box(-214, -234, 428, 602, red.deep, 30) +
    box(-206, -234, 412, 594, red.base, 28) +
    line('M-182 -196Q-182 -212 -166 -212H166Q182 -212 182 -196V320Q182 336 166 336H-166Q-182 336 -182 320Z', yellow.base, 9) +
    biscuit(-116, -150) +
    biscuit(116, -150) +
    biscuit(-116, 276) +
    biscuit(116, 276) +
    at(0, 204, write(0, 0, '曲奇', { size: 108, fill: yellow.base }), 1, 180) +
    pair(box(196, -120, 34, 70, grey.dark, 10)) +
    box(-230, 180, 34, 70, grey.dark, 10) +
    rim(SMALL, 30),
);
/**
 * The door has no opening of its own; this disc, laid over it, makes one. It must keep the radius
 * given to the rim there.
 */
export const dark = flat(dot(0, 0, SMALL, ink.deep));
/**
 * Layers from the fur inwards: orange, a dark outline, then two greens, the lower one shifted down
 * by 4. It fills the whole hole, so it covers the dark when both are shown.
 */
export const eye = flat(
  dot(0, 0, SMALL, orange.base) + oval(0, 0, SMALL, 70, ink.deep) + oval(0, 0, 80, 63, lime.light) + oval(0, 4, 58, 59, lime.dark),
);
/**
 * Apart from the eye so that it can float by itself. The glint belongs to this picture and moves
 * with it.
 */
export const pupil = flat(oval(0, 0, 15, 52, ink.deep) + dot(-22, -26, 11, white.light));
/** What she has put on for it. */
export const lashes = picture(line('M-70 -34L-112 -74M-42 -54L-66 -106M0 -64V-122M42 -54L66 -106M70 -34L112 -74', ink.deep, 13));
/**
 * A ring 20 wide around a radius of 62, so it leaves the eye free out to 52 from the middle.
 */
export const goggles = picture(line(hole(62), ink.base, 20) + line('M-84 -10L-124 -30M84 -10L124 -30', ink.base, 16));
/**
 * Rows of x, y and turn. The middles lie just outside the sides of the door, which are at -214 and
 * 214. Each word is written around its own origin and only then placed, so it tilts where it
 * stands.
 */
export const knock = flat(
  [
    [-236, -150, -14],
    [236, -206, 12],
    [-246, 60, -8],
  ]
    .map(([x = 0, y = 0, turn = 0]) => at(x, y, write(0, 0, '咚!', { size: 84, fill: yellow.light, rim: red.deep }), 1, turn))
    .join(''),
);

/** The door from so near that there is nothing else. */
export const frame = flat(
  path(`M-400 -800H400V1100H-400Z${hole(LARGE)}`, red.dark, 'fill-rule="evenodd"') +
    [
      [-250, 480],
      [0, 560],
      [250, 480],
      [-250, 700],
      [250, 700],
      [-270, -470],
      [270, -470],
      [0, -560],
    ]
      .map(([x = 0, y = 0]) => at(x, y, biscuit(0, 0, red.deep), 1.7))
      .join('') +
    `<radialGradient id="round"><stop offset=".74" stop-color="${ink.deep}" stop-opacity="0"/><stop offset="1" stop-color="${ink.deep}" stop-opacity=".6"/></radialGradient>` +
    dot(0, 0, LARGE, 'url(#round)') +
    rim(LARGE, 34),
);

/**
 * The colours of the kitchen for each hour, under the same eight keys. A new hour needs them all,
 * because kitchen reads each of them whichever hour it is given.
 */
const HOURS = {
  night: {
    wall: blue.deep,
    floor: blue.dark,
    tile: blue.base,
    wood: ink.base,
    fridge: sky.light,
    gap: yellow.light,
    sky: ink.deep,
    sun: yellow.light,
  },
  morning: {
    wall: mint.base,
    floor: cream.base,
    tile: sand.base,
    wood: walnut.base,
    fridge: white.light,
    gap: white.base,
    sky: sky.light,
    sun: yellow.base,
  },
  evening: {
    wall: violet.dark,
    floor: coral.dark,
    tile: coral.base,
    wood: walnut.dark,
    fridge: pink.light,
    gap: yellow.light,
    sky: coral.light,
    sun: red.base,
  },
} as const;
/**
 * Taken from the table, so an hour added there is allowed here at once.
 */
export type Hour = keyof typeof HOURS;

/**
 * From y -400 down to 190, 68 wide at the top and 80 at the foot. The top lies above the round,
 * which ends at -338, so no seat is seen.
 */
const leg = (x: number, colour: string): Svg => path(`M${x - 34} -400Q${x - 52} -60 ${x - 40} 190H${x + 40}Q${x + 50} -60 ${x + 34} -400Z`, colour);

/** A floor like a square, chairs like trees, and far away a fridge. */
export const kitchen = (hour: Hour) => {
  const c = HOURS[hour];
  // Painted from back to front: wall, floor, tiles, a band of floor across them, then the
  // furniture. The tiles widen as they come nearer: for i = 1 one runs from 56 to 124 at the far
  // end and from 200 to 460 at the near one. At 1280 by 840 the picture is larger than the part
  // that is pulled about, 1240 by 676, which keeps its edges out of sight.
  return picture(
    box(-640, -420, 1280, 840, c.wall) +
      path('M-640 70Q0 -50 640 70V420H-640Z', c.floor) +
      [-3, -1, 1, 3].map((i) => path(`M${i * 90 - 34} 24L${i * 330 - 130} 420H${i * 330 + 130}L${i * 90 + 34} 24Z`, c.tile)).join('') +
      path('M-640 170Q0 90 640 170V240Q0 160 -640 240Z', c.floor) +
      box(392, -330, 190, 440, c.fridge, 26) +
      line('M398 -150H576M420 -250V-190M420 -110V-20', c.wood, 9) +
      path('M576 -140L606 -120V96L576 106Z', c.gap) +
      box(-96, -330, 192, 150, c.wood, 10) +
      glow(box(-84, -318, 168, 126, c.sky) + dot(34, -270, 30, c.sun)) +
      line('M0 -318V-192', c.wood, 9) +
      leg(-300, c.wood) +
      leg(300, c.wood),
  );
};
/** Somebody is behind it. */
export const chairLeg = picture(leg(0, ink.base));
/**
 * The sides come first, then the rim and the cushion over their top edge, so one looks into it
 * from above. The label comes last.
 */
export const basket = picture(
  path('M-110 -20H110L90 74H-90Z', wood.base) +
    line('M-92 8H92M-88 38H88', wood.dark, 8) +
    oval(0, -20, 112, 30, wood.dark) +
    oval(0, -24, 92, 22, pink.base) +
    box(-96, 6, 192, 48, cream.light, 10) +
    write(0, 30, '咪咪的窝', { size: 40, fill: ink.deep }),
);
/**
 * One pad and four toes. Half of the distance from the middle is added to the height, so the toes
 * form an arch: those at 7 sit at y -14.5 and those at 20 lower, at -8.
 */
const print = (x: number, y: number, turn: number): Svg =>
  at(x, y, oval(0, 8, 17, 14, white.light) + [-20, -7, 7, 20].map((dx) => dot(dx, Math.abs(dx) * 0.5 - 18, 8, white.light)).join(''), 1, turn);
/**
 * Four steps to the right, by turns higher and lower. They run from x -50 to 104, so their middle
 * is at 27 and not at 0; that is why they are shifted to the left wherever they are shown.
 */
export const prints = picture(print(-50, -30, 60) + print(0, 10, 70) + print(50, -12, 60) + print(104, 30, 70));
/** It has hidden badly. */
export const tail = picture(
  line('M0 120Q-10 30 40 0T64 -110', orange.base, 44) +
    line('M4 70l-24 -2M22 14l-18 -16M54 -22l-22 -14M66 -70l-26 -6', orange.deep, 15) +
    dot(64, -112, 22, cream.light),
);
/**
 * One body for both birds. The wing is painted last, so it can lie across the beak.
 */
const penguin = (wing: Svg): Svg =>
  dot(0, 0, 34, teal.dark) + oval(0, 8, 21, 22, white.light) + pair(dot(9, -8, 4, ink.deep)) + path('M-8 0H8L0 12Z', orange.base) + wing;
/**
 * Shares a node with the hushed one in the kitchen, at the same origin, so the bird stays put when
 * they change places.
 */
export const magnet = picture(penguin(''));
/** Hush. */
export const hushed = picture(penguin(line('M32 26Q30 4 4 8', teal.deep, 13)));
/**
 * The wings come first, so the body covers where they join.
 */
export const fly = picture(
  pair(oval(20, -14, 18, 9, sky.light, 'opacity=".8"')) +
    oval(0, 0, 15, 20, ink.deep) +
    pair(dot(8, -14, 7, red.base)) +
    box(-46, 8, 30, 22, walnut.base, 4) +
    line('M-38 8q7 -10 14 0', walnut.dark, 4),
);

/** Who only wants to play: as large as the hole. */
export const dog = flat(
  cut(
    hole(SMALL),
    dot(0, 0, SMALL, sky.base) +
      pair(path('M30 -74Q78 -84 84 -20Q80 20 62 16Q46 -10 30 -74Z', walnut.base)) +
      oval(0, -4, 64, 70, sand.base) +
      pair(oval(25, -34, 16, 19, white.light) + dot(23, -32, 12, walnut.deep) + dot(19, -37, 4, white.light)) +
      oval(0, 26, 54, 42, sand.light) +
      oval(0, 0, 30, 22, ink.deep) +
      oval(-9, -7, 8, 5, white.light) +
      dot(0, 52, 30, lime.base) +
      line('M-26 40Q0 52 -14 78M26 40Q2 52 14 78', white.light, 5),
  ),
);
/** What is left when it stands open. */
export const doorway = picture(
  box(-290, -440, 580, 880, red.deep, 34) +
    box(-262, -412, 524, 852, ink.deep, 20) +
    line('M-276 -400V420M276 -400V420M-250 -426H250', yellow.base, 9),
);
/**
 * The flat top is the root. In Opened, at y -300, it reaches from -90 down to -536, past the place
 * where the boy stands at -520.
 */
export const tongue = picture(
  path('M-78 -210H78Q96 0 92 150Q84 232 0 236Q-84 232 -92 150Q-96 0 -78 -210Z', red.base) +
    line('M0 -200Q-8 0 0 170', red.dark, 11) +
    line('M-58 -160Q-66 0 -62 120', red.light, 13),
);
/**
 * Its origin is near the middle of the drop, and s scales around it. At full size it reaches from
 * -30 to 32, so in drool the one at y 172 begins at 142, clear of the stream that ends at 128.
 */
const drip = (x: number, y: number, s = 1): Svg =>
  at(x, y, path('M0 -30Q22 4 16 18Q10 32 0 32Q-10 32 -16 18Q-22 4 0 -30Z', sky.dark) + oval(-5, 12, 4, 8, white.light), s);
/** What she leaks: from her mouth, which is at (0, 0). */
export const drool = picture(
  path('M-74 -6Q-66 40 -62 96Q-58 128 -46 128Q-34 128 -34 96Q-36 40 -26 0ZM30 0Q40 30 42 66Q46 92 56 92Q68 92 68 66Q68 30 76 -6Z', sky.dark) +
    line('M-54 20Q-48 60 -48 96M54 20Q56 44 56 64', white.light, 6) +
    drip(-48, 172) +
    drip(56, 138, 0.8),
);
/** He stands in it, and drips himself. */
export const puddle = picture(oval(0, 0, 190, 34, sky.dark) + oval(0, -4, 176, 26, sky.base) + oval(-60, -10, 60, 6, white.light));
/**
 * Rows of x, y and scale. All lie above the origin, around somebody who stands on it; Opened gives
 * the drops and the boy the same y. A row without a scale would get the 1 that drip falls back on.
 */
export const drops = picture(
  [
    [-104, -250, 0.9],
    [-128, -150, 1],
    [-92, -70, 0.8],
    [108, -230, 0.9],
    [130, -130, 1],
    [88, -56, 0.8],
    [0, -120, 0.8],
  ]
    .map(([x = 0, y = 0, s]) => drip(x, y, s))
    .join(''),
);
/**
 * The tail comes first, so that the bubble hides its base. It points down to the right, to (150,
 * 190), and in Hidden that tip comes to (-46, 280).
 */
export const warning = picture(
  path('M60 70L150 190L120 60Z', white.light) +
    box(-150, -92, 300, 180, white.light, 44) +
    write(0, -38, '嘘！', { size: 66, fill: red.base }) +
    write(0, 38, '外面有狗！', { size: 54 }),
);
/**
 * Two curves between the same ends. In the middle the upper one reaches y -82 and the lower one
 * -64, so the brow is 18 thick there and thins to nothing at the sides.
 */
export const brow = picture(path('M-96 -44Q0 -120 96 -44Q0 -84 -96 -44Z', walnut.deep));
