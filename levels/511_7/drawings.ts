/** An open gallery on the second floor of a school; below lies the sports field. */
import { picture } from 'art';
import { ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { sky, skyline } from 'art/places/sky';
import { STAGE } from 'art/stage';
import { at, box, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

/**
 * The tone sky goes by air in here, because sky is already the imported function that paints the
 * background.
 */
const { white, grey, wood, walnut, red, yellow, lime, green, sky: air, teal, mint, cream, coral, sand } = TONES;

const field: Svg =
  box(-380, -250, 760, 260, lime.base) +
  path('M-380 -150Q-180 -220 20 -150V-60Q-180 -130 -380 -60Z', coral.base) +
  line('M-380 -120Q-180 -190 20 -120M-380 -90Q-180 -160 20 -90', white.light, 4);
/**
 * The last post starts at -374 + 11 * 32 = -22 and ends at -13, just short of the wall at -10. The
 * handrail comes last to cover the tops of the posts.
 */
const railing: Svg =
  times(12, (i) => box(-374 + i * 32, -104, 9, 104, white.dark) + box(-374 + i * 32, -104, 5, 104, white.light)) +
  box(-380, -118, 372, 18, white.light, 5);
/**
 * The gaps between the cross seams grow from 48 to 190, and the long seams spread from 76 to 190
 * apart, which makes the floor come towards the viewer.
 */
const floor: Svg =
  box(-380, 0, 760, 1200, sand.light) +
  [26, 74, 150, 260, 410, 600].map((y) => box(-380, y, 760, 4, sand.dark)).join('') +
  times(11, (i) => line(`M${(i - 5) * 76} 0L${(i - 5) * 190} 900`, sand.dark, 4)) +
  box(-380, 0, 760, 10, sand.deep);
/** The wall of the classroom stands on (0, 0), to the right. */
export const gallery = picture(
  at(-STAGE.w / 2, -900, sky(STAGE.w, 'morning', 900, 0)) +
    at(-STAGE.w / 2, -250, skyline(STAGE.w, 0, 110, 'morning', air.base, 6)) +
    field +
    railing +
    floor +
    box(-10, -1000, 400, 1004, mint.base) +
    box(-10, -1000, 22, 1004, white.dark) +
    box(12, -96, 380, 98, teal.base) +
    box(12, -102, 380, 9, white.light),
);
/**
 * Here y grows downward and names the top edge, on which the things in props.tsx stand; other
 * values in shelf would leave them floating.
 */
const boardOf = (y: number): Svg => box(-180, y, 360, 18, wood.dark, 4) + box(-180, y, 360, 8, wood.light, 4);
/** Its boards carry at -330, -430 and -530 when it stands at y -300. */
export const shelf = picture(
  box(-182, -92, 364, 600, walnut.dark, 12) +
    box(-172, -50, 344, 560, walnut.base, 6) +
    [30, 130, 230].map(boardOf).join('') +
    box(-100, -92, 200, 40, yellow.base, 8) +
    write(0, -72, '失物招领', { size: 32, fill: ROLE.ink }),
);

/**
 * Twelve rays at steps of 30 degrees close the circle; the discs come after them to hide where
 * their feet meet.
 */
export const flash = flat(
  times(12, (i) => at(0, 0, path('M-26 0L0 -330L26 0Z', white.light, 'opacity=".8"'), 1, i * 30)) +
    dot(0, 0, 150, yellow.light, 'opacity=".8"') +
    dot(0, 0, 110, white.light),
);
export const beam = flat(path('M-30 0H30L90 240H-90Z', yellow.light, 'opacity=".65"'));
/**
 * The 14 in the angle has to match the number of rays, or the ring gets a gap or an overlap.
 */
export const shine = flat(
  times(14, (i) => at(0, 0, path('M-12 -50L0 -170L12 -50Z', yellow.base, 'opacity=".85"'), 1, i * (360 / 14))) +
    dot(0, 0, 90, yellow.light, 'opacity=".75"'),
);
export const waves = flat([30, 56, 82].map((r) => line(`M${r * 0.7} ${-r * 0.7}Q${r * 1.2} 0 ${r * 0.7} ${r * 0.7}`, red.base, 9)).join(''));
/** From the queue, over the door, into the classroom. */
export const pipe = picture(
  line('M-100 40V-300Q-100 -360 -40 -360H130Q180 -360 180 -300V-260', grey.deep, 62) +
    line('M-104 40V-300Q-104 -364 -40 -364H130Q176 -364 176 -300V-260', grey.base, 46) +
    path('M-150 110H-50L-66 40H-134Z', grey.dark) +
    [-220, -80].map((y) => box(-138, y, 76, 22, grey.dark, 6)).join(''),
);
/**
 * At 108 wide it sticks out on both sides of the pipe, whose stroke is 62, and so can be seen
 * moving along it.
 */
export const bulge = picture(oval(0, 0, 54, 62, grey.base) + oval(-12, -16, 18, 24, grey.light));
/**
 * The drops fan from -144 to 144 degrees in steps of 36, which leaves out straight down.
 */
export const splash = flat(times(9, (i) => at(0, 0, path('M-8 -30Q0 -90 8 -30Z', air.dark), 1, i * 36 - 144)) + dot(0, 0, 26, air.base));

// what is written on the blackboard
export const classroom = picture(
  box(-380, -1300, 760, 1300, cream.light) +
    box(-380, -130, 760, 130, mint.base) +
    box(-380, -138, 760, 12, white.light) +
    box(-380, 0, 760, 1200, wood.light) +
    times(7, (i) => box(-380, 40 + i * i * 16, 760, 4, wood.base)),
);
/**
 * The darker plank reaches 10 further down than the lighter one and gives it thickness. The words
 * say first lesson, PE: the same turn that result in entry.ts tells.
 */
export const timetable = picture(
  box(-330, -130, 660, 268, wood.deep, 14) +
    box(-330, -134, 660, 262, wood.base, 14) +
    box(-312, -116, 624, 226, green.deep, 6) +
    write(0, -64, '第一节', { size: 64, fill: white.light }) +
    write(0, 32, '体育课', { size: 112, fill: yellow.light }),
);
/** Whoever says that she is a potted flower has both. */
export const pot = picture(
  path('M-66 -46H66L50 4H-50Z', wood.base) +
    path('M30 -46H66L50 4H20Z', wood.dark) +
    box(-76, -62, 152, 22, wood.dark, 7) +
    box(-76, -62, 152, 15, wood.light, 7),
);
