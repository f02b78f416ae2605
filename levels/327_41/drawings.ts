/** A stadium on the morning of a sports day that nobody feels like. */
import { picture } from 'art';
import type { Held } from 'art/figure/types';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, cream, coral, orange, lime, green, sky, blue, teal, yellow, grey, red, walnut, wood, pink, violet, ink } = TONES;
const FLAGS = [red, yellow, teal, violet, orange];

/** 1900 wide, from the left edge; (0, 0) is where the stands meet the track. */
const row = (i: number): Svg => {
  const y = -60 - i * 58;
  return (
    box(-40, y, 1980, 60, i % 2 ? blue.light : sky.base) +
    times(32, (k) => box(-20 + k * 62 + (i % 2) * 20, y + 14, 36, 34, i % 2 ? sky.dark : blue.base, 8))
  );
};
export const ground = picture(
  glow(
    box(-40, -900, 1980, 620, sky.light) +
      dot(260, -520, 74, yellow.light) +
      at(900, -600, oval(0, 0, 120, 34, white.light) + oval(-40, -24, 60, 40, white.light)) +
      at(1500, -500, oval(0, 0, 100, 30, white.light) + oval(30, -20, 50, 34, white.light)),
  ) +
    row(3) +
    row(2) +
    row(1) +
    row(0) +
    box(-40, -4, 1980, 26, white.dark) +
    box(-40, 20, 1980, 90, lime.base) +
    box(-40, 104, 1980, 470, coral.base) +
    times(5, (i) => box(-40, 190 + i * 88, 1980, 7, white.light)) +
    box(-40, 570, 1980, 500, green.base) +
    times(24, (i) =>
      line(`M${(i * 167) % 1900} ${600 + ((i * 53) % 300)}l6 -16M${12 + ((i * 167) % 1900)} ${600 + ((i * 53) % 300)}l-2 -18`, green.dark, 4),
    ).concat(''),
);
export const bunting = picture(
  line('M0 0Q475 60 950 0T1900 0', walnut.dark, 4) +
    times(30, (i) => at(30 + i * 63, 14 + Math.abs(Math.sin((i * Math.PI) / 15)) * 26, path('M-20 0H20L0 36Z', (FLAGS[i % 5] ?? red).base))),
);
/** The other sort, at its cable: somebody at the judges' table works on what lies there. */
export const computerMouse = picture(
  line('M-38 -12C-70 -16 -66 -44 -96 -40', ink.base, 6) +
    path('M-42 0C-44 -30 -14 -44 10 -42C36 -40 46 -20 44 0Z', ink.base) +
    path('M-36 -5C-36 -26 -12 -38 10 -36C30 -34 39 -20 38 -5Z', white.light) +
    line('M-14 -34Q-8 -22 -36 -16', grey.base, 4) +
    box(-26, -38, 14, 12, red.base, 5),
);

const cabin = (inside: Svg): Svg =>
  shadow(210) + box(-92, -300, 184, 300, teal.dark, 8) + box(-84, -300, 168, 296, teal.base, 8) + box(-104, -322, 208, 32, teal.deep, 8) + inside;
export const cabinShut = picture(
  cabin(
    box(-64, -258, 128, 254, teal.light, 6) +
      path('M0 -240C-8 -252 -26 -246 -22 -230Q-14 -216 0 -206Q14 -216 22 -230C26 -246 8 -252 0 -240Z', teal.dark) +
      dot(46, -130, 8, yellow.base) +
      write(0, -168, '一元', { size: 34, fill: teal.deep }) +
      path('M-40 -4C-50 20 -30 26 -22 16C-14 34 4 32 8 18C18 30 36 22 34 -4Z', white.light),
  ),
);
export const cabinOpen = picture(cabin(box(-64, -258, 128, 254, ink.dark, 6) + path('M64 -258L112 -240V14L64 -4Z', teal.light)));

export const plinth = picture(
  shadow(190) +
    box(-84, -150, 168, 150, grey.light, 6) +
    box(-98, -166, 196, 26, white.dark, 6) +
    box(-98, -16, 196, 20, grey.base, 6) +
    write(0, -74, '运动之神', { size: 34, fill: grey.deep }),
);
/** Its foot is the middle of its base. */
const pumpArt =
  shadow(110) +
  box(-52, -14, 104, 16, ink.base, 7) +
  box(-17, -120, 34, 110, red.base, 9) +
  box(-12, -112, 8, 92, red.light, 4) +
  box(-5, -178, 10, 62, grey.base, 3) +
  box(-42, -192, 84, 20, walnut.base, 10) +
  line('M17 -30C70 -30 40 -110 78 -104', ink.dark, 9) +
  dot(80, -104, 8, yellow.base);
export const pump = picture(pumpArt);
export const table = picture(
  shadow(260) +
    box(-124, -86, 16, 88, wood.dark) +
    box(108, -86, 16, 88, wood.dark) +
    box(-140, -104, 280, 26, wood.base, 5) +
    at(-76, -106, box(-40, -66, 80, 56, ink.base, 6) + box(-33, -60, 66, 44, sky.light, 3) + box(-10, -12, 20, 12, ink.dark)),
);
export const laurel = {
  bone: 'head' as const,
  art: [-1, 1]
    .map((s) => [0, 1, 2, 3].map((i) => at(s * (50 - i * 11), -66 - i * 13, oval(0, 0, 8, 17, green.base), 1, s * (28 + i * 14))).join(''))
    .join(''),
  isHigh: true,
};
export const number = { bone: 'chest' as const, art: box(-24, -44, 48, 40, white.light, 4) + write(0, -22, '1', { size: 36, fill: ink.deep }) };
/** A leg too long for the freezer: it hangs out under the lid like a slice of cheese. */
export const limpLeg = picture(
  path('M-20 -4H20L17 34H-17Z', walnut.base) +
    box(-15, 32, 30, 12, white.light, 3) +
    path('M-17 42H15Q20 52 40 54Q52 56 50 68H-17Z', walnut.dark) +
    box(-18, 65, 70, 7, cream.dark, 3),
);
/** It began to melt when the lid was opened. */
export const iceLolly: Held = {
  size: 118,
  grip: [16, 28],
  art:
    box(14.4, 18, 3.2, 13, wood.light, 1.5) +
    path('M8 8Q8 1 16 1T24 8V19Q24 21 22 21V25Q22 27 20.5 27T19 25V21H8Z', pink.base) +
    path('M19 2Q24 4 24 8V19Q24 21 22 21H19Z', coral.base) +
    line('M12 6V16', white.light, 1.8),
};
/** What is behind the picture that she took of herself. */
export const screen = picture(box(-44, -50, 88, 98, sky.light, 4) + box(-44, -4, 88, 52, coral.base, 4));
/** Its lid is a thing of its own. */
export const hole = picture(
  oval(0, 0, 76, 26, grey.dark) + oval(0, 0, 66, 21, ink.deep) + path('M-66 0A66 21 0 0 1 66 0Q60 -4 0 -8Q-60 -4 -66 0Z', walnut.dark),
);
export const mat = picture(box(-110, -14, 220, 22, pink.dark, 8) + box(-110, -18, 220, 20, pink.base, 8));
export const hint = picture(box(-120, -29, 240, 58, violet.deep, 29) + write(0, 0, '打打气', { size: 36, fill: cream.light }));
/** From a fist to the feet of ten balloons. */
export const strings = (to: readonly (readonly [x: number, y: number])[]): ReturnType<typeof picture> =>
  picture(to.map(([x, y]) => line(`M0 0Q${x * 0.25} ${-y * 0.6} ${x} ${-y}`, violet.deep, 3.4)).join(''));
/** He has just left the ground. */
export const below = picture(shadow(150));
