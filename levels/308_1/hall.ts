/** What every floor of the department store has: two escalators, signs, and the dark. */
import { picture } from 'art';
import { sewnOn } from 'art/figure/sewn';
import { glow } from 'art/light';
import { ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, line, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, grey, ink, yellow, lime, green, red, cream, orange } = TONES;

/** It rises to the left, out of the picture. */
const rising: Svg =
  path('M-130 -300L100 -30V6H10L-130 -150Z', ink.deep) +
  times(
    7,
    (i) => path(`M${-104 + i * 28} ${-214 + i * 32}h34v14h-34Z`, grey.light) + path(`M${-104 + i * 28} ${-200 + i * 32}h34v18h-34Z`, grey.dark),
  ) +
  path('M-130 -190L56 -16Q66 6 40 8H-130Z', grey.dark) +
  path('M-130 -168L34 -12Q40 4 20 4H-130Z', grey.base) +
  line('M-130 -204L50 -36Q86 0 52 6', ink.deep, 17) +
  line('M-130 -209L49 -41', ink.light, 5);
/** It goes down to the right, through a hole in the floor. */
const sinking: Svg =
  path('M-110 6L-70 -34H110L110 6Z', ROLE.inside) +
  times(
    5,
    (i) => path(`M${-76 + i * 32} ${-32 + i * 8}h40l-14 14h-40Z`, grey.light) + path(`M${-90 + i * 32} ${-18 + i * 8}h40v10h-40Z`, grey.dark),
  ) +
  line('M-116 -70Q-118 -96 -92 -92L120 -14', ink.deep, 17) +
  line('M-104 -98L110 -20', ink.light, 5) +
  path('M-108 -74L112 4V30H-108Z', grey.base, 'opacity=".92"') +
  path('M-108 -60L80 10V30H-108Z', grey.light, 'opacity=".5"');
export const up = picture(rising);
export const down = picture(sinking);

lettering('0123456789床品派对灯具时装厨具棋牌鞋包图书美食上下绕远回十楼样品已售');
const arrow = 'M0 -30L28 2H12V28H-12V2H-28Z';
/** A lit board that says which way the stairs go, or say they go. */
const board = (word: string, turn: number): Svg =>
  line('M-50 -44V-120M50 -44V-120', grey.deep, 5) +
  box(-84, -44, 168, 88, green.deep, 18) +
  glow(
    box(-78, -40, 156, 78, green.dark, 14) +
      write(-34, 0, word, { size: 62, fill: white.light }) +
      `<g transform="translate(38 0) rotate(${turn})">${path(arrow, lime.light)}</g>`,
  );
export const upBoard = picture(board('上', 0));
export const downBoard = picture(board('下', 180));

/** The name of a department, in tubes of light. */
export const neon = (floor: string, name: string, colour: keyof typeof TONES = 'orange') => {
  const tone = TONES[colour];
  return flat(
    box(-166, -48, 332, 96, ink.deep, 26) +
      line('M-140 -48H140Q166 -48 166 -22V22Q166 48 140 48H-140Q-166 48 -166 22V-22Q-166 -48 -140 -48', tone.base, 6) +
      write(-88, 0, floor, { size: 64, fill: yellow.light, rim: tone.dark, rimWidth: 8 }) +
      write(56, 0, name, { size: 60, fill: white.light, rim: tone.dark, rimWidth: 10 }),
  );
};

const NIGHT = '#15144a';
const DARK = 0.42;
const cover = (hole: string): Svg => box(-372, -900, 744, 1800, hole, 0);
/** The lights are out. */
export const dark = flat(cover(NIGHT).replace('/>', `fill-opacity="${DARK}"/>`));
/** With a lamp, colours come back around whoever carries it. */
export const lamplit = flat(
  `<radialGradient id="lamplit" gradientUnits="userSpaceOnUse" cx="-60" cy="150" r="560"><stop offset="0" stop-color="${orange.light}" stop-opacity=".16"/><stop offset=".55" stop-color="${orange.light}" stop-opacity=".04"/><stop offset=".75" stop-color="${NIGHT}" stop-opacity=".12"/><stop offset="1" stop-color="${NIGHT}" stop-opacity="${DARK}"/></radialGradient>` +
    cover('url(#lamplit)'),
);

/** She wears what she slept under, with its label. */
const tag = (word: string): Svg =>
  line('M42 -62L66 -44', cream.dark, 4) +
  at(84, -26, box(-38, -20, 76, 44, red.dark, 8) + box(-38, -23, 76, 43, red.base, 8) + write(0, -2, word, { size: 32, fill: white.light }), 1, 14);
export const sample = sewnOn('head', tag('样品'), true);
export const sold = sewnOn('head', tag('已售'), true);

const sign = (words: string): Svg =>
  box(-78, -34, 156, 70, red.dark, 12) +
  box(-78, -38, 156, 69, yellow.base, 12) +
  write(0, -4, words, { size: words.length > 2 ? 46 : 60, fill: red.dark });
/** What the ghost holds up before stairs that lie. */
export const detour = picture(sign('绕远'));
export const back = picture(sign('回十楼'));
