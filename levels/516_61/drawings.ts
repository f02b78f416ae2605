/*
 * Draws the pictures of the level as SVG strings, put together from small shapes and wrapped by
 * picture. What comes later in a sum is painted over what comes before, so the order of the terms
 * is the order of the layers. In these drawings y grows downwards and (0, 0) is the point by which
 * a picture is placed. Helpers such as booklet, pillar and plate are shared by several pictures,
 * and the scene, the endings and the steps pick the finished ones by name or by index.
 */
import { picture } from 'art';
import { glow, stained } from 'art/light';
import { mix, TONES } from 'art/palette';
import { person } from 'art/people';
import { prop } from 'art/props';
import { at, box, chance, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { violet, yellow, pink, red, white, cream, green, walnut, wood, ink, sky, orange, grey } = TONES;

/** Where all times meet. */
export const depth = picture(
  glow(
    box(-420, -900, 840, 1900, violet.deep) +
      times(12, (i) => dot(0, 0, 900 - i * 74, mix(violet.deep, pink.base, i / 15))) +
      dot(0, 0, 40, yellow.light),
  ),
);
/**
 * Without cx and cy the circle lies around (0, 0), so it turns in place. Round caps lengthen a
 * dash by half the width at both ends: at width 22 a gap of 60 looks like 38. At radius 400 the
 * way round is about 2513, just under nine times 280, so the seam of '220 60' hardly shows.
 */
const band = (r: number, width: number, colour: string, dash: string): Svg =>
  `<circle r="${r}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-dasharray="${dash}" stroke-linecap="round"/>`;
/**
 * Two looks, which the tunnel uses in turn by index, 0 and 1.
 */
export const rings = [
  picture(glow(band(400, 22, yellow.base, '220 60') + band(366, 6, yellow.light, '90 40'))),
  picture(glow(band(400, 34, violet.base, '330 90') + band(436, 8, pink.base, '60 50'))),
];
/**
 * Six, one for each place around the tunnel, where they are picked by index. Whoever changes the
 * number here has to change the places too.
 */
export const clocks = (['alarm-clock', 'hourglass-done', 'mantelpiece-clock', 'timer-clock', 'stopwatch', 'watch'] as const).map((name) =>
  picture(prop(name, 180)),
);

/** Everybody is late. */
const runner = (who: Svg, bag: Svg): Svg =>
  who + bag + at(20, 96, prop('watch', 56)) + line('M-120 -20H-190M-110 20H-170M-120 60H-200', white.light, 7, 'opacity=".7"');
/**
 * The scene names these late0 to late3 by their index, and the controller picks one with gamestep
 * % 4. With a fifth picture the last would not get its turn, and with three there would be no
 * late3 to find.
 */
export const latecomers = [
  picture(runner(prop('sauropod', 190), at(-30, 30, prop('backpack', 90)))),
  picture(runner(prop('moai', 170), at(0, -46, prop('headphone', 130)))),
  picture(runner(prop('robot', 170), at(76, 50, prop('briefcase', 80)))),
  picture(runner(prop('mammoth', 190), at(50, 66, prop('briefcase', 80)))),
];

/**
 * The deeper tone lies 5 lower and shows as an edge below the disc.
 */
const badge = (tone: string, deep: string, art: Svg): Svg => dot(0, 5, 40, deep) + dot(0, 0, 40, tone) + art;
/**
 * Worn by the two travellers to tell whose things are whose: old by the emperor, today by the boy.
 * The controller takes them off for the ending.
 */
export const signs = {
  old: picture(badge(yellow.base, yellow.deep, prop('dragon-face', 56))),
  today: picture(badge(sky.base, sky.deep, prop('bell', 52))),
};

/** Two golden frames that belong to no wall. */
const frame = (x: number): Svg =>
  at(
    x,
    0,
    box(-158, -186, 316, 372, yellow.deep, 26) +
      box(-158, -194, 316, 368, yellow.base, 26) +
      box(-146, -182, 292, 14, yellow.light, 7) +
      box(-126, -160, 252, 300, cream.light, 12) +
      pair(dot(136, -172, 15, red.base) + dot(136, 152, 15, red.base)),
  );
/**
 * The frames stand at -168 and 168, the same distance as the slots in the scene, so both must be
 * changed together. Each is 316 wide, which leaves a gap from -10 to 10; the bar is painted first
 * and shows only there.
 */
export const frames = picture(line('M-40 -60H40', yellow.deep, 14) + frame(-168) + frame(168));

/**
 * The cream lies inside the wood and leaves more of it free below, 18 against 8 above, so the
 * crust looks thick at its lower edge.
 */
const crust = path('M-84 10Q-80 -50 0 -54T84 10Q80 58 0 60T-84 10Z', wood.base) + path('M-76 4Q-70 -42 0 -46T76 4Q66 40 0 42T-76 4Z', cream.dark);
/**
 * The seven white dots go from -42 to 42 in steps of 14, by turns at 26 and at 14, which makes a
 * zigzag below the filling.
 */
export const pancake = picture(
  crust +
    path('M-60 -6Q0 -44 60 -6L50 14Q0 -20 -50 14Z', green.light) +
    line('M-44 6Q0 -24 44 6', red.base, 9) +
    times(7, (i) => dot(-42 + i * 14, 26 - (i % 2) * 12, 3.6, white.light)),
);
/** For whoever sees it for the first time, any new thing has eyes, */
export const glare = picture(
  [-30, 30].map((x) => dot(x, 0, 21, ink.dark) + dot(x, 0, 17, white.light) + dot(x * 0.86, 5, 8, ink.dark)).join('') +
    pair(line('M10 -10L54 -30', ink.dark, 11)),
);
/** and teeth. */
export const jaws = picture(
  box(-66, -40, 132, 80, ink.dark, 32) +
    box(-59, -33, 118, 66, red.deep, 26) +
    times(4, (i) => path(`M${-46 + i * 23} -33H${-23 + i * 23}L${-34.5 + i * 23} -7Z`, white.light)) +
    times(4, (i) => path(`M${-46 + i * 23} 33H${-23 + i * 23}L${-34.5 + i * 23} 9Z`, white.light)),
);
/** And any old one has a beard, and needs glasses. */
export const beard = picture(
  pair(line('M12 -36Q34 -52 56 -34', grey.base, 19) + line('M12 -36Q34 -52 56 -34', white.light, 13)) +
    [-31, 31].map((x) => dot(x, -6, 25, ink.dark) + dot(x, -6, 19, white.light) + line(`M${x - 11} -4Q${x} 5 ${x + 11} -4`, ink.dark, 5)).join('') +
    line('M-8 -8H8', ink.dark, 6) +
    path(
      'M-62 22Q-30 10 0 24Q30 10 62 22Q66 70 22 100Q8 112 0 128Q-8 112 -22 100Q-66 70 -62 22Z',
      white.light,
      `stroke="${grey.base}" stroke-width="5"`,
    ) +
    line('M-26 50Q-24 76 -10 92M26 50Q24 76 10 92M0 54V100', grey.light, 5) +
    oval(0, 38, 15, 7, red.deep),
);
/** Somebody lives in it. */
export const jar = picture(
  path('M-54 -40H54Q72 20 44 66H-44Q-72 20 -54 -40Z', walnut.base) +
    path('M-54 -40H54L56 -20H-58Z', walnut.dark) +
    oval(0, -42, 56, 15, ink.dark) +
    at(0, -52, prop('cricket', 76)) +
    write(0, 22, '虫', { size: 40, fill: yellow.light }),
);
/** One long sheet, folded to and fro between two covers of silk. */
const booklet = (i: number, x: number, y: number, w = 108): Svg =>
  box(x - w / 2 + 3, y - 15, w - 6, 13, white.light) +
  line(`M${x - w / 2 + 4} ${y - 11}H${x + w / 2 - 10}M${x - w / 2 + 10} ${y - 7}H${x + w / 2 - 4}`, wood.light, 2) +
  box(x - w / 2, y - 4, w, 5, i % 3 ? yellow.dark : orange.dark, 2) +
  box(x - w / 2, y - 18, w, 5, i % 3 ? yellow.base : orange.base, 2);
/** And its front, with its name on it; (0, 0) is the middle. */
const front = (turn: number, x: number, y: number, k = 1): Svg =>
  at(
    x,
    y,
    box(-34, -52, 68, 108, yellow.dark, 5) +
      box(-34, -55, 68, 106, yellow.base, 5) +
      box(-19, -45, 38, 82, white.light, 3) +
      write(0, -23, '奏', { size: 34, fill: red.dark }) +
      write(0, 14, '折', { size: 34, fill: red.dark }),
    k,
    turn,
  );
/**
 * Piled from below: the booklets go from 44 up to -28 in steps of 18 and lean by turns 4 to the
 * left and 4 to the right. A booklet is 19 high, so each overlaps the one beneath by 1 and no gap
 * shows. The front comes last, to lie on top.
 */
export const memorials = picture(times(5, (i) => booklet(i, (i % 2) * 8 - 4, 44 - i * 18)) + front(-8, 4, -4, 1.1));
/**
 * Asked anew for each booklet in the sixteen lower rows of the mountain: 0 moves it 13 to the
 * left, 1 moves it 13 to the right. Those rows hold 4, 4, 4, 4, 4, then five times 3, five times
 * 2, and 1. Row 16 would be at -304, which is where the single pile above goes on.
 */
const untidy = chance(11);
/** Three hundred, about. */
export const mountain = picture(
  times(16, (row) =>
    times(4 - Math.floor(row / 5), (i) => booklet(row + i, (i - (3 - Math.floor(row / 5)) / 2) * 108 + (untidy() - 0.5) * 26, -row * 19, 112)),
  ) +
    times(9, (row) => booklet(row, Math.sin(row) * 12, -304 - row * 18)) +
    front(9, 66, -226, 1.1) +
    front(-12, -86, -168, 1.1),
);
/** Two, and thin. */
export const homework = picture(
  at(6, 6, box(-40, -52, 80, 104, green.dark, 6), 1, 9) +
    box(-42, -54, 84, 106, sky.dark, 6) +
    box(-42, -56, 84, 104, sky.base, 6) +
    box(-28, -40, 56, 34, white.light, 5) +
    write(0, -23, '作业', { size: 24, fill: ink.dark }),
);
/**
 * One picture and not three, so a single clip swings all the marks together. The middle one stands
 * 22 higher.
 */
export const marks = picture(
  [-58, 0, 58].map((x, i) => write(x, i === 1 ? -22 : 0, '?', { size: 74, fill: yellow.base, rim: red.dark, rimWidth: 12 })).join(''),
);

/** She has been waiting for them. */
export const shade = picture(
  `<g opacity=".5">${at(0, 0, stained(person('teacher', { pose: 'crossed', grounded: false }), violet.deep), [1.5, 0.9])}</g>`,
);
/** Where the wall ends and the floor begins. */
const FLOOR = 96;
/**
 * x is the middle of the pillar. The foot is 8 wider than the shaft on either side and reaches 6
 * below the edge of the floor.
 */
const pillar = (x: number): Svg =>
  box(x - 30, -900, 60, 900 + FLOOR, red.base) +
  box(x - 22, -900, 12, 900 + FLOOR, red.light, 0, 'opacity=".5"') +
  box(x - 38, FLOOR - 34, 76, 40, yellow.dark, 6) +
  box(x - 38, FLOOR - 38, 76, 20, yellow.base, 6);
/**
 * The floor comes after the pillars and covers the 6 by which their feet reach below its edge. Its
 * boards lie at 156, 226, 356, 546 and 796: the distances grow from 70 to 250, so the floor seems
 * to come towards the viewer.
 */
const palace =
  box(-420, -900, 900, 900 + FLOOR, red.deep) +
  box(-420, -470, 900, 54, yellow.dark) +
  times(9, (i) => dot(-390 + i * 64, -443, 15, i % 2 ? green.base : sky.base)) +
  pillar(-318) +
  pillar(14) +
  box(-420, FLOOR, 900, 900, walnut.base) +
  times(5, (i) => line(`M-420 ${FLOOR + 60 + i * i * 30 + i * 40}H480`, walnut.dark, 5));
/**
 * Left open on purpose: closed by way of the right edge it is the outline of the classroom, and as
 * it stands it is the line drawn over the seam. It has to run from top to bottom for both to fit.
 */
const rift = 'M66 -900L96 -520L60 -260L92 40L58 300L90 560L70 900';
/**
 * Drawn from x = 0, while the rift comes no further left than 58, so no palace shows through at
 * the seam. The boards follow the same formula as those of the palace and meet them at the rift.
 */
const classroom = cut(
  `${rift}H480V-900Z`,
  box(0, -900, 480, 900 + FLOOR, sky.light) +
    box(0, FLOOR - 70, 480, 70, green.light) +
    box(108, -262, 236, 168, wood.dark, 10) +
    box(118, -252, 216, 148, green.deep, 5) +
    write(226, -178, '早读', { size: 70, fill: white.light }) +
    box(0, FLOOR, 480, 900, wood.light) +
    times(5, (i) => line(`M0 ${FLOOR + 60 + i * i * 30 + i * 40}H480`, wood.base, 5)),
);
/** Two mornings, and two thousand years between them. */
export const arrived = picture(palace + classroom + line(rift, violet.base, 20) + line(rift, violet.light, 8));
/**
 * The lighter box leaves 6 free at the sides, 4 above and 8 below, which gives the sign a heavier
 * lower edge.
 */
const plate = shadow(10) + box(-130, -46, 260, 92, red.dark, 16) + box(-124, -42, 248, 80, red.base, 14);
/**
 * Four characters at 50 take up about 200 of the 248 inside the plate; the other sign has five,
 * and so is set at 42.
 */
export const rule = picture(plate + write(0, -2, '不许迟到', { size: 50, fill: white.light }));
/** Where the tunnel ends. */
export const exit = picture(plate + write(0, -2, '道具请归还', { size: 42, fill: white.light }));
