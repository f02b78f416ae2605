/** A road as what it is here: a carpet that somebody can roll up. */
import { picture } from 'art';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { picture as flat } from 'art/pictures';
import { at, box, clip, dot, line, oval, path, STAR, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { cream, sand, white, red, ink, violet, yellow, walnut, wood, grey, green, pink } = TONES;

/** How it runs away from the viewer, as all roads of the game do: its half width and its height at a distance. */
const HORIZON = 240;
const [RISE, HALF] = [600, 330];
const at3 = (side: number, far: number): string => `${(side * HALF) / far} ${RISE / far - HORIZON}`;
const strip = (near: number, far: number): string => `M${at3(-1, near)}L${at3(1, near)}L${at3(1, far)}L${at3(-1, far)}Z`;

const fringe = (far: number): Svg => {
  const [w, y] = [HALF / far, RISE / far - HORIZON];
  return times(23, (i) =>
    line(`M${-w + (i * w) / 11} ${y}q${i % 2 ? 7 : -7} ${-18 / far} ${i % 3 ? 3 : -5} ${-44 / far}`, i % 2 ? sand.dark : cream.dark, 9 / far),
  );
};
/** Where stars are, across the road and from its near end to its far one, and how large. */
const STARS = [
  [-0.5, 0.2, 0.5],
  [0.1, 0.1, 0.36],
  [0.6, 0.34, 0.6],
  [-0.2, 0.45, 0.3],
  [0.4, 0.62, 0.34],
  [-0.6, 0.62, 0.44],
  [0.75, 0.08, 0.34],
  [-0.82, 0.04, 0.42],
  [-0.1, 0.8, 0.3],
  [0.55, 0.86, 0.24],
] as const;
/** Where the road was, there is nothing but stars, between two distances. Its torn end is the near one. */
export const nothing = (near: number, far: number) => {
  const [low, high] = [RISE / near - HORIZON, RISE / far - HORIZON];
  const place = (side: number, up: number): readonly [number, number] => {
    const y = low + (high - low) * up;
    return [(side * HALF * (y + HORIZON)) / RISE, y];
  };
  const [x, y] = place(0.26, 0.36);
  const size = (low - high) / 320;
  return flat(
    glow(
      path(strip(near, far), ink.deep) +
        path(strip(near, (near + far) / 2), violet.deep, 'opacity=".4"') +
        STARS.map(([side, up, big]) => at(...place(side, up), path(STAR, yellow.light), big * size)).join('') +
        dot(x, y, 34 * size, yellow.light) +
        dot(x + 13 * size, y - 9 * size, 30 * size, ink.deep),
    ) + fringe(near),
  );
};

const spiral = (r: number): Svg =>
  oval(0, 0, r * 0.42, r, sand.dark) +
  times(
    5,
    (i) =>
      `<ellipse cx="0" cy="${i * 2}" rx="${(r * 0.42 * (5 - i)) / 5.6}" ry="${(r * (5 - i)) / 5.6}" fill="none" stroke="${i % 2 ? cream.light : walnut.base}" stroke-width="${r * 0.07}"/>`,
  ) +
  oval(0, 8, r * 0.07, r * 0.13, ink.deep);

/** Lies on the ground at (0, 0). */
export const bale = (w: number, r: number): Svg =>
  box(-w / 2, -2 * r - 5, w, 2 * r + 5, sand.deep, r * 0.3) +
  box(-w / 2, -2 * r, w, 2 * r - 6, cream.dark, r * 0.3) +
  [0.3, 0.7].map((k) => times(3, (i) => box(-w / 2 + w * k - 9, -2 * r + 14 + i * r * 0.7, 18, r * 0.42, white.light, 4))).join('') +
  times(5, (i) => box(-w / 2, -2 * r + (i * 2 * r) / 5, 24, r / 5, i % 2 ? white.light : red.base)) +
  times(5, (i) => box(w / 2 - 34, -2 * r + (i * 2 * r) / 5, 24, r / 5, i % 2 ? white.light : red.base)) +
  box(-w / 2, -r * 0.8, w, r * 0.8, sand.deep, r * 0.3, 'opacity=".45"') +
  box(-w / 2 + 8, -2 * r + 6, w - 16, r * 0.24, cream.light, 8, 'opacity=".7"') +
  path(`M-20 ${-r * 1.4}L0 ${-r * 1.75}L20 ${-r * 1.4}H8V${-r * 0.9}H-8V${-r * 1.4}Z`, white.light) +
  at(w / 2 - 6, -r, spiral(r));
export const rolled = picture(bale(440, 116));
export const price = picture(
  line('M-40 -60L0 -92L40 -60', red.dark, 6) +
    box(-74, -62, 148, 116, yellow.light, 14) +
    write(0, -30, '一米', { size: 40 }) +
    write(0, 18, '99元', { size: 46, fill: red.base }),
);
/** Folded in three like a quilt. One looks down on it as on any crossing: stripes that hang would be an awning. */
export const zebra = picture(
  oval(0, 0, 112, 12, ink.deep, 'opacity=".3"') +
    times(2, (i) => box(-102, -24 - i * 22, 204, 24, ink.deep, 12) + line(`M-88 ${-15 - i * 22}H88`, grey.base, 5)) +
    path('M-100 -48L-66 -128Q-64 -134 -56 -134H56Q64 -134 66 -128L100 -48Q0 -34 -100 -48Z', ink.base) +
    times(5, (i) => path(`M${-86 + i * 38} -48L${-57 + i * 25} -126h14L${-64 + i * 38} -48Z`, white.light)),
);
/** One leans at the pile, so that it can be seen what they are. */
const lid = dot(0, 0, 52, grey.deep) + dot(-2, -2, 47, grey.base) + dot(-2, -2, 38, grey.dark) + write(-2, -2, '雨', { size: 50, fill: white.light });
export const lids = picture(
  times(4, (i) => oval(0, -14 - i * 22, 86, 26, grey.deep) + oval(0, -20 - i * 22, 86, 26, grey.base)) +
    oval(0, -86, 62, 17, grey.dark) +
    line('M-40 -86H40M-20 -94V-78M20 -94V-78', grey.light, 5) +
    at(-66, -34, lid, [0.94, 1]),
);
export const branch = picture(
  line('M240 -60Q120 -30 0 0M120 -32Q90 -70 40 -74', walnut.base, 26) +
    [
      [40, -84],
      [96, -66],
      [-10, -12],
      [170, -64],
    ]
      .map(([x = 0, y = 0]) => oval(x, y, 40, 22, green.base))
      .join(''),
);
export const nest = picture(
  path('M-84 -24Q-70 50 0 50Q70 50 84 -24Q40 0 0 -4Q-40 0 -84 -24Z', wood.dark) +
    times(8, (i) => line(`M${-78 + i * 20} -14q20 ${i % 2 ? 30 : 44} ${i % 2 ? 34 : -14} 54`, i % 2 ? wood.light : walnut.base, 8)) +
    line('M-70 -30q-14 -24 10 -30M64 -30q20 -14 4 -34M-20 -16q-10 -30 14 -40', walnut.base, 8) +
    // On the left: the right end of it hangs out of a narrow screen.
    line('M-16 2L-54 -34M-24 10L-62 -26', pink.base, 8) +
    dot(-60, -34, 15, pink.base),
);
const smile: Svg = dot(0, 0, 60, white.light) + dot(-22, -8, 8, ink.deep) + dot(22, -8, 8, ink.deep) + line('M-24 24Q0 38 24 24', ink.deep, 8);
export const sign = picture(box(-9, 60, 18, 190, grey.base, 6) + dot(0, 0, 78, red.base) + smile);
/** On the head of the sign it is what it was: a wig. (0, 0) is the middle of that head. */
const wig: Svg =
  times(15, (i) => {
    const turn = Math.PI * (0.84 + i * 0.0942);
    const [x, y] = [Math.cos(turn) * 78, Math.sin(turn) * 74];
    return dot(x, y, 29, walnut.base) + line(`M${x - 13} ${y + 4}a13 13 0 1 1 17 11`, wood.dark, 6);
  }) +
  times(7, (i) => dot(-51 + i * 17, -64 - (3 - Math.abs(i - 3)) * 5, 22, walnut.light)) +
  line('M-66 -40L-26 -78M-58 -32L-18 -70', pink.base, 8) +
  dot(-70, -34, 15, pink.base);
export const curls = picture(wig);
export const curled = picture(smile + wig);

/** From the end, with a hole for what has been rolled up with it. */
export const pancake = picture(
  dot(0, 0, 300, walnut.base) +
    [290, 246, 202, 158]
      .map(
        (r, i) =>
          dot(0, 0, r, i % 2 ? cream.base : cream.dark) +
          `<circle r="${r - 4}" fill="none" stroke="${white.light}" stroke-width="7" stroke-dasharray="34 26"/>`,
      )
      .join('') +
    path('M290 0Q330 160 250 300H120Q260 200 246 0Z', cream.dark) +
    dot(0, 0, 126, ink.deep),
);
/** What lies below a road. */
export const underside = picture(
  path(strip(0.46, 4.2), walnut.base) +
    [
      [-0.7, 0.86],
      [0.74, 0.95],
      [-0.8, 1.5],
      [0.7, 1.7],
      [-0.6, 2.6],
    ]
      .map(([side = 0, far = 1]) =>
        at(
          (side * HALF) / far,
          RISE / far - HORIZON,
          oval(0, 0, 40, 18, walnut.dark) + line('M-14 0Q-20 -50 8 -46T30 -70', pink.dark, 17) + dot(26, -70, 4, ink.deep),
          1 / far,
        ),
      )
      .join(''),
);
export const mark = picture(
  at(0, -64, write(0, 0, '60', { size: 210, fill: red.base, rim: white.light, rimWidth: 16 }), [1.15, 0.9]) +
    at(0, 96, write(0, 0, '重铺！', { size: 112, fill: red.base, rim: white.light, rimWidth: 14 }), [1.15, 0.9]) +
    line('M-190 34Q0 10 196 40M-170 56Q0 34 180 60', red.base, 10),
);
export const captive = picture(clip(box(-130, -170, 260, 270, ink.deep), face('teacher', 'shocked', 176)));
/** Where nobody has laid anything. */
export const space = flat(
  box(-400, -900, 800, 1800, ink.deep) +
    times(26, (i) => at(((i * 167) % 700) - 350, ((i * 263) % 1500) - 750, path(STAR, yellow.light), 0.24 + (i % 4) * 0.12)) +
    dot(220, -380, 84, yellow.light) +
    dot(252, -402, 74, ink.deep),
);
