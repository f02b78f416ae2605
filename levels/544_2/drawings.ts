import { picture } from 'art';
import { glow } from 'art/light';
import { mix, ROLE, TONES } from 'art/palette';
import { patch } from 'art/places/air';
import { box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { wood, walnut, grey, lime, red, yellow, ink, violet, orange, cream, white } = TONES;

/** On four small wheels; (0, 0) is the middle of the ground below it. */
export const board = picture(
  shadow(210) +
    pair(dot(64, -12, 14, ink.base) + dot(64, -12, 6, white.base)) +
    box(-112, -34, 224, 18, red.dark, 9) +
    box(-112, -36, 224, 11, red.light, 6),
);
/** Earth at the brim of whatever it grows in. */
export const earth = picture(oval(0, 0, 64, 15, walnut.deep) + oval(0, -3, 56, 10, walnut.dark));

/** What makes everything grow; (0, 0) is the middle of its foot. */
export const bucket = picture(
  shadow(120) +
    path('M-62 -96H62L50 0H-50Z', wood.base) +
    times(5, (i) => line(`M${-44 + i * 22} -92L${-35 + i * 18} -4`, wood.dark, 4)) +
    line('M-59 -74H59M-52 -18H52', grey.base, 9) +
    box(-42, -66, 84, 38, cream.light, 6) +
    write(0, -47, '农家肥', { size: 25, fill: ROLE.ink }),
);
export const lid = picture(oval(0, 0, 70, 15, wood.dark) + oval(0, -5, 70, 14, wood.light) + box(-14, -26, 28, 16, walnut.base, 6));
export const stench = picture(
  glow([-34, 0, 34].map((x, i) => line(`M${x} 0q${i % 2 ? -18 : 18} -24 0 -48t0 -48`, lime.base, 13, 'opacity=".8"')).join('')),
);

/** Tied round what somebody means to eat; (0, 0) is the middle of its neck. */
export const bib = picture(
  line('M-50 -4L-84 -22M50 -4L84 -22', red.base, 9) +
    path('M-56 -8Q0 14 56 -8L62 62Q58 98 0 100Q-58 98 -62 62Z', white.light) +
    line('M-56 -8Q0 14 56 -8L62 62Q58 98 0 100Q-58 98 -62 62Z', red.base, 7) +
    // A fork and a knife, crossed.
    `<g transform="rotate(-24 0 52)">${line('M0 34V84', ink.base, 8) + line('M-11 18V30Q0 42 11 30V18M0 18V34', ink.base, 5)}</g>` +
    `<g transform="rotate(24 0 52)">${line('M0 50V84', ink.base, 8) + path('M-5 52V16Q11 24 8 52Z', grey.dark)}</g>`,
);

/** Granny's sunny roof, at the end of the market. (0, 0) is the middle of its ridge. */
export const roof = picture(
  path('M-128 64L-86 0H86L128 64Z', red.dark) +
    times(6, (i) => line(`M${-72 + i * 29} 4L${-104 + i * 42} 62`, red.deep, 5)) +
    box(-102, 64, 204, 92, mix(cream.base, violet.light, 0.3)) +
    pair(glow(box(30, 82, 44, 44, yellow.light, 5))),
);

/** High above the lanterns; (0, 0) is the middle of the screen. */
const lamp = (x: number, y: number): Svg =>
  patch(x, y, 46, 46, orange.light, 0.8) + oval(x, y, 17, 14, red.base) + oval(x - 4, y, 6, 12, orange.base);
const house = (x: number, w: number, h: number, fill: string): Svg =>
  box(x, 640 - h, w, h + 300, fill) +
  times(4, (i) => box(x + 16 + (i % 2) * (w / 2 - 4), 664 - h + (i >> 1) * 52, w / 4, 26, i % 3 ? yellow.base : mix(fill, ink.deep, 0.3), 3));
export const sky = picture(
  glow(
    box(-360, -900, 720, 1800, mix(violet.deep, ink.deep, 0.4)) +
      times(44, (i) => dot(-350 + ((i * 197) % 700), -880 + ((i * i * 53) % 1260), 2 + (i % 3), cream.light)) +
      patch(0, -150, 470, 470, yellow.light, 0.45) +
      dot(0, -150, 300, yellow.light) +
      dot(-150, -290, 38, yellow.base) +
      dot(130, -10, 46, yellow.base) +
      dot(60, -270, 24, yellow.base),
  ) +
    glow(times(6, (i) => house(-372 + i * 126, 112, [210, 130, 250, 160, 230, 140][i] ?? 100, mix(violet.dark, ink.base, 0.3 + (i % 3) * 0.2)))) +
    glow(
      line('M-360 420Q-180 520 0 440T360 430', ink.deep, 5) + times(8, (i) => lamp(-330 + i * 94, 468 + ([0, 22, 20, 2, -6, 10, 14, -2][i] ?? 0))),
    ),
);
/** What is left when somebody could not wait. */
export const bone = picture(
  line('M0 0V-112', cream.base, 30) + line('M-6 -6V-106', white.light, 9) + pair(dot(16, -120, 20, white.light) + dot(16, 6, 20, white.light)),
);
