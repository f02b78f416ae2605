/** A gym on a peak, and what hangs and stands in it. */
import { picture, thingPicture } from 'art';
import { colour } from 'art/components/ui/caption';
import type { Held } from 'art/figure/types';
import { mix, ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, ink, wood, walnut, yellow, red, sand, sky, lime, green, pink, orange, teal, blue } = TONES;

/** Of the whole picture; (0, 0) is its middle. */
export const WIDE = 1080;
/**
 * The scene runs from x -540 to 540, and shapes that must reach both edges are built from this.
 */
const HALF = WIDE / 2;

/**
 * Twelve rays turned in steps of 30 degrees fill the circle, so the count and the angle must
 * change together. Unturned, a ray spans y -122 to -88, which leaves a gap of 14 to the disc of
 * radius 74.
 */
const shine: Svg =
  times(12, (i) => at(0, 0, box(-8, -122, 16, 34, yellow.base, 8), 1, i * 30)) + dot(0, 0, 74, yellow.base) + dot(-10, -12, 56, yellow.light);
/**
 * Later shapes cover earlier ones, so the order is the depth: dark sky, a lighter band down to y
 * 0, the sun, the far ridge, the near ridge. In these drawings y counts downward, so what is high
 * up has a negative y.
 */
export const land = flat(
  box(-HALF, -900, WIDE, 900, sky.dark) +
    box(-HALF, -270, WIDE, 270, mix(sky.dark, sky.base, 0.5)) +
    at(-138, -276, shine) +
    path(`M${-HALF} -60Q-420 -190 -300 -90Q-180 -220 -20 -80Q120 -200 250 -90Q400 -210 ${HALF} -70V60H${-HALF}Z`, mix(sand.dark, sky.base, 0.25)) +
    path(`M${-HALF} 0Q-380 -120 -200 -10Q0 -130 180 0Q360 -110 ${HALF} -10V80H${-HALF}Z`, mix(wood.base, sand.base, 0.4)),
);
/** Boards and no walls: the wind comes free. */
export const terrace = picture(
  path(`M${-HALF} 20L-470 -34H470L${HALF} 20V166H${-HALF}Z`, wood.light) +
    times(4, (i) => line(`M${-HALF} ${-2 + i * 44}H${HALF}`, wood.base, 5)) +
    times(11, (i) => line(`M${-500 + i * 100} ${-34 + (i % 4) * 44}v42`, wood.base, 5)) +
    box(-HALF, 160, WIDE, 26, wood.dark) +
    box(-HALF, 160, WIDE, 8, wood.base),
);
/**
 * The two strings at x -300 and -224 lie evenly about -262, where gym.tsx hangs the seascape, and
 * the third is at 262, the x of the skipping rope; move them together. The crossbar comes last and
 * reaches down to y -374, which hides the post tops and string ends at -390.
 */
export const beam = picture(
  [-530, -354, 354, 530].map((x) => box(x - 13, -390, 26, 372, walnut.base, 8) + box(x - 13, -390, 9, 372, walnut.light, 5)).join('') +
    line('M-300 -390V-270M-224 -390V-270M262 -390V-300', walnut.deep, 4) +
    box(-HALF, -410, WIDE, 36, walnut.dark) +
    box(-HALF, -410, WIDE, 13, walnut.base),
);
/**
 * Straight along y 0 and wavy underneath.
 */
const EDGE = `M${-HALF} 0H${HALF}V24Q480 60 400 32Q330 70 240 34Q160 60 90 30Q0 66 -90 32Q-170 62 -260 34Q-340 70 -420 32Q-490 54 ${-HALF} 22Z`;
export const rock = picture(path(EDGE, walnut.dark));

// What makes a cloud cry
const screen: Svg =
  box(-42, -84, 84, 150, blue.deep, 6) +
  times(9, (i) => line(`M${-34 + (i % 3) * 28} ${-72 + Math.floor(i / 3) * 44}l-6 18`, sky.base, 4)) +
  at(0, 0, prop('dog-face', 70)) +
  path('M-20 2Q-12 14 -20 20Q-28 14 -20 2ZM20 2Q28 14 20 20Q12 14 20 2Z', sky.dark) +
  write(0, 48, '苦情剧', { size: 24, fill: yellow.base });
/**
 * The case is moved up by 100, so it ends at y -20, just over the top of the foot at -22. The foot
 * ends at y 0, so the picture stands on the point where its node is placed.
 */
export const phone = picture(
  shadow(90) +
    path('M-30 0H30L18 -22H-18Z', grey.deep) +
    at(0, -100, box(-52, -96, 104, 176, ink.deep, 14) + screen + line('M-16 -90H16', grey.dark, 5)),
);
/** What he has cried into for three episodes. */
export const pond = picture(
  at(0, 0, thingPicture('pillow').svg(), 1.5) +
    oval(0, -92, 84, 17, sky.dark) +
    oval(0, -95, 74, 12, sky.base) +
    at(0, -136, prop('tropical-fish', 96)) +
    path('M-78 -118q-12 18 0 26q12 -8 0 -26ZM78 -118q12 18 0 26q-12 -8 0 -26Z', sky.dark),
);
/**
 * Only the first control point is written out; each T mirrors the one before it, so crests and
 * troughs alternate from x -60 to 60. The fill runs down to y 70, so a wave drawn later hides the
 * lower part of an earlier one.
 */
const wave = (y: number, c: string): Svg => path(`M-60 ${y}Q-45 ${y - 18} -30 ${y}T0 ${y}T30 ${y}T60 ${y}V70H-60Z`, c);
/**
 * Kept as bare Svg because popups.tsx shrinks the same drawing into something to hold, while
 * poster wraps it as a picture. The waves stop at y 70 and the sky box at 80; the last strip, from
 * 62 to 80, closes that gap.
 */
export const sea: Svg =
  box(-72, -92, 144, 184, walnut.base, 8) +
  box(-60, -80, 120, 160, sky.light) +
  dot(24, -44, 18, yellow.base) +
  wave(0, sky.dark) +
  wave(26, blue.base) +
  wave(52, blue.dark) +
  line('M-44 -50Q-34 -62 -26 -50Q-18 -62 -8 -50', ink.base, 5) +
  path('M-8 -2H30L20 12H2ZM10 -6V-34L30 -8Z', red.base) +
  box(-60, 62, 120, 18, blue.dark);
export const poster = picture(sea);
/**
 * Only base and dark of the ramp are used, but the type asks for a full one. That is why onions
 * spreads orange before replacing those two tones for its top onion.
 */
const onion = (x: number, y: number, c: typeof orange): Svg =>
  at(
    x,
    y,
    path('M0 -46Q-4 -32 -18 -24Q-40 -10 -34 12Q-26 30 0 30Q26 30 34 12Q40 -10 18 -24Q4 -32 0 -46Z', c.base) +
      line('M-8 -20Q-24 0 -12 24M8 -20Q24 0 12 24', c.dark, 4),
  );
/**
 * The third onion is drawn after the two below it and overlaps them; the two dark boxes and the
 * mouth line are placed for its position at y -66.
 */
export const onions = picture(
  shadow(100) +
    at(-30, -30, onion(0, 0, wood)) +
    at(32, -30, onion(0, 0, wood)) +
    onion(0, -66, { ...orange, base: pink.dark, dark: pink.deep }) +
    box(-28, -80, 24, 17, ink.deep, 7) +
    box(4, -80, 24, 17, ink.deep, 7) +
    line('M-6 -75H6M-8 -52Q2 -46 12 -54', ink.deep, 5) +
    line('M-60 -20L40 -90M-40 -4L64 -66M60 -20L-40 -90M40 -4L-64 -66', white.light, 3, 'opacity=".7"'),
);
/**
 * Serves both as the filled shape and as the mask for the seams. The seams run past the outline at
 * top and bottom, and cut trims them to it, so a new outline needs no new seams as long as they
 * still overrun it.
 */
const CORSET = 'M-52 -56Q-26 -34 0 -46Q26 -34 52 -56L34 0L54 58Q0 74 -54 58L-34 0Z';
/**
 * One strap for each y, and the straps come after the seams to lie over them. For y 2 the strap
 * covers -5 to 9 and its buckle -9 to 17.
 */
export const corset = picture(
  path(CORSET, red.base) +
    cut(CORSET, line('M-26 -60L-16 0L-28 70M26 -60L16 0L28 70', red.dark, 6)) +
    [-28, 2, 32]
      .map((y) => box(-26, y - 7, 52, 14, ink.dark, 5) + box(-13, y - 11, 26, 22, yellow.base, 6) + box(-7, y - 5, 14, 10, ink.dark, 3))
      .join(''),
);
/**
 * Starts at the given point and rises 48 in two halves of 24; the t mirrors the first bend, which
 * gives an S. The dispenser uses it as well as the cup.
 */
const steam = (x: number, y: number): Svg => line(`M${x} ${y}q-10 -12 0 -24t0 -24`, white.light, 6, 'opacity=".85"');
/**
 * The ring of the handle comes before the body, so the body hides its inner edge and it seems to
 * be attached. It stays bare Svg because tea and heldTea both build on it.
 */
const cup: Svg =
  steam(-14, -64) +
  steam(14, -70) +
  oval(48, -28, 15, 14, 'none', `stroke="${orange.dark}" stroke-width="9"`) +
  path('M-42 -56H42L32 0H-32Z', orange.base) +
  oval(0, -56, 42, 10, walnut.light) +
  write(0, -26, '姜', { size: 36, fill: white.light });
export const tea = picture(cup);
/** As he drinks it. */
export const heldTea: Held = { art: at(16, 24, cup, 0.2), size: 104, grip: [16, 20] };

// What blows a cloud away
export const sign = picture(
  dot(0, 0, 52, white.light) +
    at(0, 4, path('M-28 14Q-42 12 -38 -2Q-36 -12 -26 -12Q-20 -28 -2 -24Q16 -30 20 -12Q36 -12 34 2Q34 14 22 14Z', grey.dark)) +
    dot(0, 0, 48, 'none', `stroke="${red.base}" stroke-width="11"`) +
    line('M-33 -33L33 33', red.base, 11) +
    box(-74, 46, 148, 38, red.base, 10) +
    write(0, 65, '严禁吹风', { size: 30, fill: white.light }),
);
/**
 * The top of the board is y 0, so whatever shares the shelf's y in gym.tsx stands on it: shelf,
 * hair dryer and fan are all at 184.
 */
export const shelf = picture(box(-92, 0, 184, 14, walnut.base, 4) + pair(path('M60 14H74V40Z', walnut.dark)));

// Cupboards, each with an edge of what is in it
const doors = (w: number, h: number, isOpen: boolean, inside: Svg): Svg => {
  // The frame stands on y 0 and grows upward by h. The lighter panel is inset by 7 at the sides
  // and 8 at top and bottom: with h 118 it runs from -110 to -8.
  const leaf = (x: number, wide: number): Svg => box(x, -h, wide, h, teal.base, 8) + box(x + 7, 8 - h, wide - 14, h - 16, teal.light, 5);
  // With w 140, closed leaves cover -70 to -7 and 7 to 70, leaving a gap of 14, and inside is
  // painted over them so that it pokes out. Open leaves are 34 wide, at -100 to -66 and 66 to 100,
  // and bare the dark interior. The open case draws neither inside nor handles.
  return (
    box(-w / 2 - 6, -h - 8, w + 12, h + 14, teal.dark, 10) +
    box(-w / 2, -h, w, h, ROLE.inside, 6) +
    (isOpen
      ? leaf(-w / 2 - 30, 34) + leaf(w / 2 - 4, 34)
      : leaf(-w / 2, w / 2 - 7) + leaf(7, w / 2 - 7) + inside + pair(dot(20, -h / 2, 6, yellow.base)))
  );
};
const buckle: Svg = path('M-9 -66L12 -58V-30L-9 -36Z', red.base) + box(-6, -56, 22, 16, yellow.base, 4) + box(-1, -52, 12, 8, ink.dark, 2);
const corner: Svg = path('M-7 -50L16 -40Q34 -14 44 0L-7 2Z', red.base) + dot(14, -18, 6, yellow.base) + dot(4, -34, 4, yellow.base);
/**
 * The open picture shows an empty cupboard, because the corset is a node of its own in gym.tsx.
 * The same goes for lower and the quilt.
 */
export const upper = { closed: picture(doors(140, 118, false, buckle)), open: picture(doors(140, 118, true, '')) } as const;
export const lower = {
  closed: picture(shadow(150) + doors(150, 112, false, corner)),
  open: picture(shadow(150) + doors(150, 112, true, '')),
} as const;
/**
 * The hatch is painted last, over the finished body, so it must bring its own opening and door.
 */
const machine = (hatch: Svg): Svg =>
  shadow(104) +
  box(-34, -232, 68, 66, sky.base, 18) +
  box(-34, -206, 68, 40, sky.dark, 10) +
  box(-52, -172, 104, 172, white.base, 12) +
  box(-52, -172, 18, 172, white.light, 10) +
  hatch;
/**
 * The opening spans x -38 to 38. Both states draw it first and lay the door over it or beside it.
 */
const hole: Svg = box(-38, -150, 76, 96, ROLE.inside, 8);
/**
 * The closed door is 66 wide and ends at x 28, so a strip of 10 stays ajar, and the first steam
 * line starts in it at 34. The open door is drawn only 38 wide, from -74 to -36, as if turned
 * aside.
 */
export const dispenser = {
  closed: picture(machine(hole + box(-38, -150, 66, 96, grey.light, 8) + dot(14, -102, 6, yellow.base) + steam(34, -96) + steam(40, -66))),
  open: picture(machine(hole + box(-74, -150, 38, 96, grey.light, 8))),
} as const;

// Out for a run
const post = (x: number): Svg => box(x - 9, -206, 18, 208, walnut.base, 6) + dot(x, -208, 13, walnut.light);
/**
 * Slats start at y -158, -108 and -58, and the brace ends inset by 8 at either side. Because x and
 * w are free, one function draws the gate from the front and turned.
 */
const board = (x: number, w: number): Svg =>
  times(3, (i) => box(x, -158 + i * 50, w, 30, lime.base, 7)) + line(`M${x + 8} -140L${x + w - 8} -28`, lime.dark, 12);
const bell: Svg = path('M-14 10Q-12 -18 0 -20Q12 -18 14 10Z', yellow.base) + dot(0, 13, 6, yellow.dark);
const run: Svg = box(-60, -268, 120, 48, green.dark, 12) + write(0, -244, '晨跑', { size: 36, fill: white.light });
/**
 * The posts' inner edges are at -45 and 45, so the closed board, -44 to 44, just fits. The open
 * one is squeezed to 34 and painted over the left post, and the bell tilts by 24 degrees. The key
 * is close, not closed as in the cupboards.
 */
export const gate = {
  close: picture(shadow(120) + post(-54) + post(54) + board(-44, 88) + run + at(0, -186, bell)),
  open: picture(shadow(120) + post(-54) + post(54) + board(-80, 34) + run + at(0, -186, bell, 1, 24)),
} as const;

// Water
const streak = (x: number, y: number, long: number): Svg =>
  line(`M${x} ${y}v${long}`, sky.light, 7, 'opacity=".9"') + line(`M${x} ${y + long - 6}v6`, white.light, 7);
/**
 * The remainders scatter 26 streaks in a repeatable way, with no random numbers. Streak 5 stands
 * at x -87 and y 175, is 50 long, and drops to y 227 in the second frame. The remainder by 300
 * brings a streak that would pass the bottom back in at the top.
 */
export const rain = [0, 1].map((phase) =>
  flat(times(26, (i) => streak(-130 + ((i * 61) % 262), ((i * 97 + phase * 52) % 300) - 10, 34 + (i % 3) * 8))),
);
/**
 * Multiplying x by side mirrors the whole jet. The drops follow the arc through the distance of i
 * from 1.4: their y is about -22, -56, -50, -16 and 18, and the second phase lowers them by 14
 * while the two lines stay put.
 */
const jet = (side: 1 | -1, phase: number): Svg =>
  line(`M${side * 30} 0Q${side * 120} -110 ${side * 170} 190`, sky.base, 17, 'opacity=".95"') +
  line(`M${side * 34} -6Q${side * 116} -100 ${side * 158} 110`, white.light, 5) +
  times(5, (i) => dot(side * (60 + i * 26), -70 + Math.abs(i - 1.4) * 34 + phase * 14, 8, sky.dark));
/** From both ears, or eyes. */
export const jets = [0, 1].map((phase) => flat(jet(1, phase) + jet(-1, phase)));
export const drop = picture(path('M0 -20Q17 4 12 14Q0 27 -12 14Q-17 4 0 -20Z', sky.dark) + dot(-4, 8, 4, white.light));
export const belt = picture(
  at(0, 0, path('M-96 -34Q0 -14 96 -34L88 34Q0 54 -88 34Z', red.base)) +
    [-16, 16].map((y) => box(-26, y - 9, 52, 22, yellow.base, 6) + box(-15, y - 3, 30, 10, ink.dark, 3)).join(''),
);
/**
 * Drama draws the tissues before this box, so its front covers the feet of the two outer ones.
 */
export const tissueBox = picture(box(-62, -34, 124, 74, sky.dark, 12) + box(-62, -34, 124, 24, sky.base, 12) + oval(0, -30, 40, 8, blue.deep));
export const tissue = picture(path('M-24 0Q-34 -34 -12 -58L2 -44L18 -60Q34 -30 22 0Z', pink.light) + line('M0 -40V-6', pink.base, 4));
export const shoe = picture(
  path('M-46 12Q-50 -34 -34 -36Q-14 -34 -6 -14Q24 -12 44 4Q50 16 44 20H-42Z', red.base) +
    box(-46, 14, 94, 13, white.light, 6) +
    line('M-16 -20L-4 -28M-4 -10L8 -20', white.light, 6),
);
export const coin = picture(dot(0, 0, 22, yellow.dark) + dot(0, -2, 19, yellow.base) + box(-6, -8, 12, 12, yellow.dark, 2));
export const GREEN = colour(green.dark);
/**
 * Taken from white.light, so a change to the grey ramp does not reach it.
 */
export const GREY = colour(white.light);
/**
 * The grey wing repeats the body's points from -8 -8 to 14 12, so the two outlines must be changed
 * together or white will show at the edge.
 */
export const gull = picture(
  path('M-70 -6Q-40 -44 -8 -8Q20 -46 66 -26Q34 -20 14 12Q-6 24 -24 10Q-44 -8 -70 -6Z', white.light) +
    path('M-8 -8Q20 -46 66 -26Q34 -20 14 12Z', grey.light) +
    dot(-28, -2, 4, ink.deep) +
    path('M-40 2L-58 10L-36 12Z', orange.base),
);
