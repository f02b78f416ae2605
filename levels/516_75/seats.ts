/*
 * Draws the five seats, each in two halves so that the child can sit between them: backs holds
 * what is behind him and fronts what covers him. Rider gets both records from scene.tsx, and a
 * seat is chosen by its key, so every key must be in both. A drawing is one string of SVG pieces
 * joined with +, and later pieces are painted over earlier ones, so their order matters. The
 * ground is at y 0 and up is negative. Repeated parts are computed: the cradle's five bars start
 * at y -214, -236, -258, -236 and -214, following the arch of the hood.
 */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';

/**
 * Shades of one tone are layered to give a rim: a dark shape goes first and a smaller one in base
 * on top. The pig's body is 112 by 74 at y -96 in pink.dark under 108 by 70 at y -102 in
 * pink.base, which leaves 10 of dark below and none above.
 */
const { white, wood, walnut, grey, ink, yellow, red, coral, pink, sky, teal, lime } = TONES;

/**
 * Left out, y becomes -r, so the wheel touches the ground whatever its size: wheel(84, 26) has its
 * centre at (84, -26) and reaches from -52 down to 0. That is how the tricycle's wheels of 42 and
 * 32 stand level. The three discs must go from large to small, as each is painted over the last;
 * for r 26 they measure 26, about 16 and about 6.
 */
const wheel = (x: number, r: number, y = -r): Svg =>
  at(x, y, dot(0, 0, r, ink.deep) + dot(0, 0, r * 0.62, grey.light) + dot(0, 0, r * 0.24, grey.dark));

/** Across the pig's mouth, with a bite out of it. */
const corn = at(
  0,
  -24,
  path('M-34 -14C-70 -34 -92 -22 -96 -8C-84 8 -60 14 -34 12Z', lime.dark) +
    path('M-34 -10C-62 -22 -80 -14 -88 -6C-74 0 -56 4 -34 4Z', lime.base) +
    path('M-44 -17Q20 -26 62 -12Q54 -4 64 0Q56 8 62 12Q20 24 -44 15Z', yellow.dark) +
    times(6, (i) => times(3, (j) => dot(-34 + i * 16, -9 + j * 9, 7, j === 1 ? yellow.light : yellow.base))),
  1,
  -8,
);

/** What is behind the child. */
export const backs = {
  cradle: picture(
    shadow(230) +
      path('M-104 -96C-112 -232 -56 -278 0 -278C56 -278 112 -232 104 -96Z', coral.dark) +
      path('M-88 -96C-96 -218 -48 -258 0 -258C48 -258 96 -218 88 -96Z', coral.deep) +
      times(5, (i) => line(`M${-80 + i * 40} ${-258 + Math.abs(i - 2) * 22}L${-88 + i * 44} -100`, coral.dark, 4)),
  ),
  walker: picture(shadow(250) + oval(0, -112, 104, 30, teal.deep) + pair(line('M70 -100L86 -30', teal.deep, 10) + wheel(88, 15))),
  tricycle: picture(
    shadow(220) +
      pair(wheel(82, 32) + line('M20 -70L78 -34', red.dark, 12)) +
      box(-46, -92, 92, 30, ink.base, 15) +
      box(-46, -96, 92, 26, ink.light, 13),
  ),
  pig: picture(
    shadow(250) +
      pair(box(54, -52, 38, 52, pink.dark, 12) + box(54, -14, 38, 14, walnut.dark, 5)) +
      oval(0, -96, 112, 74, pink.dark) +
      oval(0, -102, 108, 70, pink.base) +
      path('M-84 -132C-60 -176 60 -176 84 -132C60 -112 -60 -112 -84 -132Z', red.base) +
      path('M-84 -132C-60 -112 60 -112 84 -132V-120C60 -98 -60 -98 -84 -120Z', red.dark) +
      pair(dot(84, -126, 10, yellow.base) + line('M84 -118v18', yellow.dark, 7)),
  ),
  cloud: picture(
    shadow(250) + oval(0, -92, 124, 56, sky.light) + dot(-66, -118, 44, sky.light) + dot(62, -122, 48, sky.light) + dot(0, -134, 46, sky.light),
  ),
};

/** And what is in front. */
export const fronts = {
  cradle: picture(
    pair(wheel(84, 26)) +
      path('M-112 -122H112C112 -60 80 -26 0 -26C-80 -26 -112 -60 -112 -122Z', wood.dark) +
      path('M-106 -122H106C104 -68 74 -36 0 -36C-74 -36 -104 -68 -106 -122Z', wood.base) +
      path('M-104 -124C-70 -150 70 -150 104 -124C98 -76 60 -62 0 -62C-60 -62 -98 -76 -104 -124Z', white.light) +
      path('M-104 -124C-98 -76 -60 -62 0 -62C60 -62 98 -76 104 -124C90 -96 50 -84 0 -84C-50 -84 -90 -96 -104 -124Z', coral.light) +
      [-58, -20, 20, 58].map((x, i) => dot(x, -112 + (i % 2) * 12, 6, i % 2 ? sky.base : yellow.base)).join('') +
      box(-120, -132, 240, 16, wood.light, 8),
  ),
  walker: picture(
    pair(line('M52 -84L96 -20', teal.dark, 12) + wheel(98, 17)) +
      path('M-112 -112A112 34 0 0 0 112 -112V-94A112 34 0 0 1 -112 -94Z', teal.dark) +
      path('M-112 -112A112 34 0 0 0 112 -112H94A94 22 0 0 1 -94 -112Z', teal.light) +
      [-64, -34, 0, 34, 64].map((x, i) => dot(x, -86 + Math.abs(x) * 0.14 - 8, 9, [red, yellow, pink, yellow, red][i]?.base ?? '')).join(''),
  ),
  tricycle: picture(
    path('M-9 -128H9L12 -40H-12Z', red.dark) +
      wheel(0, 42) +
      path('M-34 -62Q0 -106 34 -62L24 -50Q0 -84 -24 -50Z', red.base) +
      pair(
        line('M0 -128Q40 -146 66 -124', grey.light, 9) + line('M60 -128L78 -116', ink.base, 15) + line('M78 -112l8 18M74 -110l0 20', pink.base, 4),
      ) +
      dot(0, -124, 15, yellow.dark) +
      dot(0, -127, 13, yellow.light),
  ),
  pig: picture(
    pair(
      path('M26 -116C34 -150 62 -152 74 -138C74 -120 62 -104 50 -98Z', pink.dark) +
        path('M34 -116C40 -138 58 -142 66 -134C66 -122 58 -110 50 -104Z', pink.deep),
    ) +
      dot(0, -74, 60, pink.base) +
      oval(0, -58, 30, 23, pink.dark) +
      oval(0, -61, 28, 20, pink.light) +
      pair(oval(10, -61, 5, 8, pink.deep) + dot(28, -94, 8, ink.deep) + dot(30, -97, 3, white.light) + dot(44, -66, 10, coral.light)) +
      path('M-16 -34Q0 -22 16 -34Q0 -14 -16 -34Z', pink.deep) +
      corn,
  ),
  cloud: picture(
    dot(-88, -58, 42, white.light) +
      dot(90, -56, 40, white.light) +
      dot(-34, -54, 50, white.light) +
      dot(38, -52, 50, white.light) +
      oval(0, -34, 120, 30, white.light) +
      path('M-116 -30Q0 14 116 -30Q96 2 0 2Q-96 2 -116 -30Z', sky.light) +
      [-60, 8, 66].map((x, i) => path(`M${x} ${6 + i * 3}q10 14 0 20q-10 -6 0 -20Z`, sky.dark)).join(''),
  ),
};
