/** All that can be a rope, if one is short of a plait. */
import { picture } from 'art';
import { darker, HAIR, TONES } from 'art/palette';
import { type Skin, strip } from 'art/strip';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { beastHead } from 'art/things/tale-beasts';
import type { Picture } from 'engine';

const { white, red, orange, blue, cream, pink, violet, yellow, grey, ink, teal } = TONES;

/** She has only just lost it. */
export const GINGER = { ...orange, base: HAIR.ginger, dark: darker(HAIR.ginger, 0.3) };

/** Their lengths; each takes 25 of it to hold on to the one above. All together they reach from the sill to the grass. */
export const LENGTH = { johns: 95, cat: 210, beard: 80, jump: 75, bill: 75, scarf: 70, plait: 70 } as const;
export const KNOT = 25;
export type Rope = keyof typeof LENGTH;

const bow = (x: number, y: number, c: typeof red, size = 1): Svg =>
  at(
    x,
    y,
    pair(path('M0 0Q14 -18 28 -12Q32 0 28 12Q14 16 0 0Z', c.dark) + path('M2 -1Q14 -14 25 -9Q27 0 25 6Q14 10 2 -1Z', c.base)) + dot(0, 0, 7, c.deep),
    size,
  );

/** They bend at the seat, which sticks out to the right. */
const johns = (h: number): Svg => {
  const leg = `M0 12L56 ${h / 2}L0 ${h - 12}`;
  return (
    line(leg, red.deep, 48) +
    line(leg, red.base, 40) +
    line(`M10 16L44 ${h / 2}`, red.light, 6, 'opacity=".7"') +
    path(`M38 ${h / 2 - 17}L68 ${h / 2 - 13}V${h / 2 + 13}L38 ${h / 2 + 17}Z`, red.dark) +
    [-8, 8].map((y) => dot(47, h / 2 + y, 4, cream.light)).join('') +
    at(0, 12, box(-27, -13, 54, 20, cream.light, 6), 1, -40) +
    at(0, h - 12, box(-27, -7, 54, 20, cream.light, 6), 1, 40)
  );
};

/** 咪咪 hangs from her front paws, and has seen worse. */
const face: Svg =
  beastHead('cat', 'sits') +
  pair(path('M7 -3Q9 -13 21 -14Q33 -13 36 -3Q22 -7 7 -3Z', orange.base) + line('M10 -2Q22 -7 34 -2', orange.deep, 4)) +
  line('M-10 24Q0 19 10 24', ink.deep, 3);
const paw = (x: number, y: number, turn = 0): Svg =>
  at(x, y, oval(0, 0, 14, 11, orange.dark) + oval(0, -2, 13, 9, cream.light) + line('M-4 -4v7M4 -4v7', cream.deep, 2.4), 1, turn);
const fur: Skin = {
  tone: orange,
  round: 24,
  print: (w, h) =>
    oval(0, h * 0.5, 15, h * 0.5, cream.light) +
    times(h / 22, (i) => at(0, 24 + i * 22, pair(path(`M${w / 2 + 2} -6L${w / 2 - 16} 0L${w / 2 + 2} 6Z`, orange.dark)))),
};
const longCat = (h: number): Svg =>
  line(`M20 ${h - 34}Q62 ${h - 30} 58 ${h - 74}`, orange.dark, 13) +
  pair(line('M20 74Q34 40 14 8', orange.dark, 19) + line('M20 74Q33 40 14 8', orange.base, 14)) +
  pair(line(`M14 ${h - 34}Q22 ${h - 20} 12 ${h - 6}`, orange.dark, 20)) +
  at(0, 62, strip(72, h - 84, fur)) +
  paw(-13, 7, 8) +
  paw(13, 7, -8) +
  paw(-12, h - 8) +
  paw(12, h - 8) +
  at(0, 54, face, 1.06);

/** What she has paid for, line by line. */
const BOUGHT = lettering('鞋鞋鞋 鞋包鞋').split(' ');

const SKINS: Readonly<Record<Exclude<Rope, 'johns' | 'cat'>, readonly [width: number, skin: Skin]>> = {
  beard: [
    82,
    {
      tone: white,
      waves: 3,
      round: 14,
      print: (_, h) =>
        times(4, (i) => line(`M${-31 + i * 21} 0${times(3, (k) => `q${k % 2 ? -9 : 9} ${h / 6} 0 ${h / 3}`)}`, i % 2 ? grey.light : white.dark, 4.5)),
      more: (_, h) => bow(0, h - 17, red, 1.3),
    },
  ],
  jump: [
    19,
    {
      tone: blue,
      round: 4,
      print: (w) => times(7, (i) => line(`M${-w} ${8 + i * 11}L${w} ${i * 11 - 6}`, blue.light, 4)),
      more: (_, h) => loop(h / 2) + handle(0) + handle(h - 24),
    },
  ],
  bill: [
    92,
    {
      tone: { ...cream, base: '#ffffff' },
      round: 2,
      print: (_, h) =>
        // The next piece hides the lower third.
        times(Math.floor((h - 16) / 24), (i) => write(0, 14 + i * 24, BOUGHT[i % 2] ?? '', { size: 25, fill: i ? ink.base : ink.dark })) +
        line(`M-34 ${h - 12}H34`, red.base, 5),
    },
  ],
  scarf: [
    80,
    {
      tone: pink,
      round: 5,
      print: (w, h) => times(h / 18 + 1, (i) => box(-w / 2, 6 + i * 18, w, 9, i % 2 ? yellow.base : violet.dark)),
      more: (w, h) =>
        times(8, (i) => line(`M${-w / 2 + 6 + i * 9.7} ${h - 3}v10`, pink.dark, 5)) +
        line('M-54 28L50 4', teal.deep, 7) +
        line('M-50 4L54 28', teal.base, 7) +
        dot(-55, 28, 8, yellow.base) +
        dot(55, 29, 8, yellow.base),
    },
  ],
  plait: [
    58,
    {
      tone: GINGER,
      waves: 3,
      round: 10,
      print: (w, h) => times(h / 23 + 1, (i) => line(`M${-w} ${i * 23 - 12}L0 ${i * 23 + 14}L${w} ${i * 23 - 12}`, GINGER.dark, 4.5)),
      more: (_, h) => bow(0, h - 14, teal, 1.2),
    },
  ],
};
const handle = (y: number): Svg => box(-12, y, 24, 24, red.dark, 8) + box(-11, y, 15, 22, red.base, 7);
/** So that a thin thing is as wide as the others. */
const loop = (y: number): Svg => {
  const way = `M0 ${y - 20}C66 ${y - 44} 66 ${y + 26} 0 ${y}S-66 ${y + 44} 0 ${y + 20}`;
  return line(way, blue.deep, 17) + line(way, blue.base, 12) + line(way, blue.light, 4, 'stroke-dasharray="1 13"');
};

const drawn = (rope: Rope, h: number): Svg => {
  if (rope === 'johns') return johns(h);
  if (rope === 'cat') return longCat(h);
  const [w, skin] = SKINS[rope];
  return strip(w, h, skin);
};
/** Any of them, as long as one likes. */
export const ropeArt = (rope: Rope, h: number = LENGTH[rope]): Svg => drawn(rope, h);

const each = (draw: (rope: Rope) => Picture): Record<Rope, Picture> =>
  Object.fromEntries((Object.keys(LENGTH) as Rope[]).map((rope) => [rope, draw(rope)])) as Record<Rope, Picture>;
/** From their upper end. */
export const hanging = each((rope) => picture(ropeArt(rope)));
/** Around their middle, as a finger holds them. */
export const ropes = each((rope) => picture(at(0, -LENGTH[rope] / 2, ropeArt(rope))));
