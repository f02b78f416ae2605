/** A courtyard on New Year's Eve, and the lanterns that hang from its eaves. */
import { picture } from 'art';
import type { MoodName } from 'art/figure';
import { glow } from 'art/light';
import { mix, ROLE, TONES } from 'art/palette';
import { patch } from 'art/places/air';
import { at, box, clip, dot, line, oval, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import type { Picture } from 'engine';
import { faceOf, type Shell, type Who } from './faces';

const { white, cream, red, yellow, orange, wood, walnut, sand, sky, blue, teal, ink, grey, pink } = TONES;
lettering('桂香大勇美玲小满咪花蛋黄嘎汤圆豆王姐林老师钱总阿强');

/**
 * The keys are the values of Shell, so lantern can look its colours up directly.
 */
const SHELLS = { paper: orange, straw: sand, red } as const;
/** Its cap, its ribs, and whatever it holds. */
const shell = (c: typeof red, inside: Svg, window: string): Svg =>
  line('M0 -62V-46', yellow.dark, 4) +
  oval(0, -6, 52, 45, c.base) +
  path('M-34 -40Q-62 -6 -34 28M34 -40Q62 -6 34 28', 'none', `stroke="${c.dark}" stroke-width="4"`) +
  oval(0, -6, 42, 41, window) +
  clip(oval(0, -8, 45, 44, window), inside) +
  box(-23, -56, 46, 12, yellow.base, 5);
/**
 * The plate is 92 wide whatever the name; three full-width characters at size 28 take about 84 of
 * it.
 */
const tag = (name: string, colour: string): Svg => box(-46, 27, 92, 33, ROLE.black, 9) + write(0, 43, name, { size: 28, fill: colour });

export const lantern = (of: Shell, who: Who, mood: MoodName, name: string, colour: string): Picture =>
  picture(shell(SHELLS[of], at(0, -4, faceOf(who, mood)), yellow.light) + tag(name, colour));
/**
 * The same shell as a lit lantern, so nothing shifts when one replaces the other; only the
 * colours, the question mark and the empty plate differ.
 */
export const unlit = picture(
  shell(grey, write(0, -6, '?', { size: 54, fill: white.light }), mix(ink.base, blue.dark, 0.4)) +
    box(-30, 30, 60, 24, ROLE.black, 9, 'opacity=".5"'),
);
export const shine = picture(glow(patch(0, 0, 150, 150, yellow.base, 0.62)));

/**
 * Drawn around (0, 0), so that string can put it on the middle of a curve without an offset.
 */
const heart = path('M0 17C-30 -4 -17 -24 0 -10C17 -24 30 -4 0 17Z', red.base);
const STRING = yellow.light;
/** A string between two points, in the stage's own directions. */
export const string = (x: number, y: number, toX: number, toY: number, is?: 'married' | 'dashed'): Picture => {
  // Height grows upwards on the stage but downwards in a drawing, hence the swapped order for y.
  // From (0, 100) to (60, 20) gives dx 60 and dy 80, which runs down in the picture.
  const [dx, dy] = [toX - x, y - toY];
  // The control points lie straight below the start and straight above the end, so a falling
  // string leaves and arrives upright. For 60 and 80 they are (0, 44) and (60, 36). As 0.55 and
  // 0.45 add up to 1, the curve passes exactly through half of both distances, here (30, 40),
  // where the heart goes.
  const way = `M0 0C0 ${dy * 0.55} ${dx} ${dy * 0.45} ${dx} ${dy}`;
  // Returns early, so a dashed string never reaches the line that adds a heart.
  if (is === 'dashed') return picture(glow(line(way, ROLE.black, 11, 'opacity=".4"') + line(way, pink.light, 7, 'stroke-dasharray="9 14"')));
  return picture(glow(line(way, ROLE.black, 10, 'opacity=".4"') + line(way, STRING, 5)) + (is ? at(dx / 2, dy / 2, heart, 1.25) : ''));
};

const NIGHT = { far: mix(blue.deep, ROLE.black, 0.35), wall: mix(blue.dark, ink.dark, 0.45), snow: mix(sky.light, blue.base, 0.3) };
/**
 * The lit box leaves a rim of 8 on every side, and the lattice comes last so that it stands dark
 * against the light.
 */
const pane = (x: number): Svg =>
  box(x - 58, -10, 116, 150, walnut.deep, 6) +
  glow(box(x - 50, -2, 100, 134, yellow.base)) +
  line(`M${x - 50} 42H${x + 50}M${x - 50} 88H${x + 50}M${x - 17} -2V132M${x + 17} -2V132`, walnut.deep, 6);
/**
 * The five dots lie at -14, 28, 70, 112 and 154, which leaves 26 free at both ends of the strip.
 */
const couplet = (x: number): Svg => box(x - 17, -40, 34, 220, red.base, 3) + times(5, (i) => dot(x, -14 + i * 42, 9, yellow.base));
/** The house at the far side, with (0, 0) in the middle of the stage; its floor line lies at 232. */
export const house = picture(
  box(-440, -900, 880, 1136, NIGHT.wall) +
    box(-440, 190, 880, 46, NIGHT.far) +
    pane(-236) +
    pane(236) +
    box(-96, -60, 192, 296, walnut.deep, 6) +
    box(-84, -48, 82, 284, red.deep) +
    box(2, -48, 82, 284, red.deep) +
    couplet(-124) +
    couplet(124) +
    path('M-440 232Q-300 214 -160 230T120 228T440 232V262H-440Z', NIGHT.snow),
);
/** Tiles under snow, which end in icicles. (0, 0) is the lower edge. */
export const eaves = picture(
  box(-440, -560, 880, 556, mix(teal.deep, ROLE.black, 0.45)) +
    times(19, (i) => box(-434 + i * 48, -560, 20, 556, mix(teal.deep, ink.dark, 0.3), 10)) +
    box(-440, -16, 880, 24, walnut.dark) +
    times(19, (i) => path(`M${-432 + i * 48} 4h22l-11 ${24 + ((i * 37) % 30)}Z`, sky.light)) +
    path(`M-440 -62${times(10, (i) => `q44 ${i % 2 ? -30 : -14} 88 0`)}V0${times(10, () => 'q-44 26 -88 0')}Z`, white.light),
);
/**
 * Eleven arcs of 59 carry the snow from -326 to 323, just inside the seat, which ends at 330. Odd
 * and even arcs differ in height to keep it uneven.
 */
export const bench = picture(
  box(-292, 20, 22, 60, walnut.deep, 5) +
    box(270, 20, 22, 60, walnut.deep, 5) +
    box(-330, 0, 660, 30, wood.dark, 9) +
    box(-330, -6, 660, 24, wood.base, 9) +
    path(`M-326 -6${times(11, (i) => `q30 ${i % 2 ? -10 : -16} 59 0`)}Z`, white.light),
);
/**
 * Drawn at full strength; the controller thins it through the node's opacity as lanterns are hung.
 * With one of five lit, that is 130 * 0.8 = 104.
 */
export const dusk = picture(glow(box(-440, -900, 880, 1800, mix(blue.deep, ROLE.black, 0.5))));
/**
 * The even-odd rule cuts the inner rectangle out of the outer one and leaves a frame 16 wide. The
 * cream box then fills the hole, slightly see-through.
 */
export const stamp = picture(
  at(
    0,
    0,
    path('M-190 -84H190V84H-190ZM-174 -68V68H174V-68Z', red.base, 'fill-rule="evenodd"') +
      box(-174, -68, 348, 136, cream.light, 0, 'opacity=".92"') +
      write(0, 0, '认全了', { size: 104, fill: red.base }),
    1,
    -8,
  ),
);
export const flake = picture(glow(dot(0, 0, 8, white.light)));
/** What both of them wonder. */
export const wondering = picture(
  oval(0, 0, 40, 37, white.light) + dot(-20, 44, 9, white.light) + dot(-32, 62, 5, white.light) + write(0, 0, '?', { size: 54, fill: red.base }),
);
/** Turned inside out, with nothing in it. */
export const pocket = path('M-13 -4Q-22 30 -4 40Q16 36 13 -4Z', cream.light) + line('M-8 8Q-12 24 -4 32', sand.dark, 2.5);
/**
 * One drawing serves both sides, with opposite offsets and angles. The const keeps the bone's type
 * as the literal 'hip' instead of any string.
 */
export const pockets = [{ bone: 'hip' as const, art: at(-30, 0, pocket, 1, 24) + at(30, 0, pocket, 1, -24) }];
