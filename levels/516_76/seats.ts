/*
 * Draws the three seats and the shadows as SVG. Each seat comes in two pictures under the same
 * key, one for behind the sitter and one for before him, so a new seat needs an entry in both. Art
 * is joined as strings, and what comes later is painted over what came earlier. Seats stand on y
 * 0, and negative y is up.
 */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { at, box, dot, line, pair, path, type Svg, shadow } from 'art/svg';
import { write } from 'art/text';

const { white, grey, ink, yellow, red, orange, sky, teal, cream, walnut } = TONES;

/**
 * Lifted by its own radius, it rests on the ground whatever its size: with r 22 the centre is at
 * -22 and the rim touches 0.
 */
const wheel = (x: number, r: number): Svg => at(x, -r, dot(0, 0, r, ink.deep) + dot(0, 0, r * 0.6, grey.light) + dot(0, 0, r * 0.24, grey.dark));

/**
 * Flames come first, so the hull covers their upper ends. Their tips stay clear of the ground: the
 * orange curve only goes halfway to its control point, down to 103, which is -47 after the shift
 * by -150.
 */
const rocket = (x: number): Svg =>
  at(
    x,
    -150,
    path('M-14 62Q0 116 14 62Z', yellow.base) +
      path('M-22 60Q0 146 22 60Z', orange.base, 'opacity=".6"') +
      path('M-20 62V-40Q-18 -84 0 -100Q18 -84 20 -40V62Z', white.base) +
      path('M4 62V-98Q18 -84 20 -40V62Z', white.dark) +
      path('M-20 -44Q-18 -84 0 -100Q18 -84 20 -44Z', red.base) +
      dot(0, -12, 9, sky.dark) +
      path('M-20 30L-34 64H-20ZM20 30L34 64H20Z', red.dark),
  );

/** What is behind the boss. */
export const backs = {
  box: picture(
    shadow(230) +
      [-70, -24, 22, 66].map((x, i) => box(x - 20, -196 + (i % 2) * 14, 42, 110, [cream, teal, yellow, cream][i]?.base ?? '', 5)).join('') +
      box(-100, -112, 200, 30, teal.deep, 8),
  ),
  rocketChair: picture(
    shadow(250) +
      rocket(-104) +
      rocket(104) +
      box(-78, -286, 156, 220, walnut.dark, 44) +
      box(-78, -290, 144, 214, walnut.base, 42) +
      [-34, 10, 54].map((x) => dot(x - 14, -250, 6, walnut.deep)).join(''),
  ),
  cloudSofa: picture(
    shadow(270) + [-88, -44, 0, 44, 88].map((x, i) => dot(x, -176 - (i % 2) * 18, 48, sky.light)).join('') + box(-118, -170, 236, 120, sky.light, 40),
  ),
};

/** And what is in front. */
export const fronts = {
  box: picture(
    pair(wheel(78, 22)) +
      box(-106, -122, 212, 96, teal.dark, 10) +
      box(-106, -126, 212, 92, teal.base, 10) +
      box(-106, -126, 212, 16, teal.light, 8) +
      box(-48, -92, 96, 40, white.light, 6) +
      write(0, -72, '钱总', { size: 30, fill: ink.base }),
  ),
  rocketChair: picture(
    pair(line('M86 -150Q104 -148 100 -112', yellow.dark, 14) + wheel(62, 15)) +
      box(-8, -62, 16, 42, grey.dark) +
      line('M-62 -20H62', grey.deep, 12) +
      box(-84, -104, 168, 46, walnut.dark, 22) +
      box(-84, -108, 168, 40, walnut.light, 20),
  ),
  cloudSofa: picture(
    dot(-104, -84, 42, white.light) +
      dot(104, -84, 42, white.light) +
      [-60, -20, 22, 62].map((x, i) => dot(x, -60 + (i % 2) * 6, 36, white.light)).join('') +
      box(-128, -66, 256, 56, white.light, 28) +
      path('M-126 -34Q0 14 126 -34Q112 -8 92 -8H-92Q-112 -8 -126 -34Z', sky.light),
  ),
};

/** The low sun throws it across the road. */
const cast = (art: Svg): Svg => `<g opacity=".2"><g transform="skewX(-50) scale(1 .3)">${art}</g></g>`;
/**
 * One colour for all parts, since cast fades the group as a whole: where head and body overlap,
 * the shadow gets no darker.
 */
const dark = ink.deep;
/**
 * The head reaches down to -128 and the body up to -130, so no gap shows. Cast keeps y 0 in place
 * and lays the rest to the right: the head's centre (0, -200) is squeezed to y -60 and slides to
 * about x 72.
 */
const child = box(-80, -130, 160, 130, dark, 20) + dot(0, -200, 72, dark);

/**
 * The keys follow how he looks, not which seat he has. Demon and immortal build on child, so
 * changing that changes all three. The halo's lower edge at -283 stays above the head's top at
 * -272, or it would melt into it.
 */
export const shadows = {
  box: picture(cast(box(-100, -150, 200, 150, dark, 12) + dot(0, -190, 56, dark))),
  child: picture(cast(child)),
  demon: picture(
    cast(
      child +
        pair(path('M30 -262Q40 -300 74 -330Q80 -280 60 -240Z', dark)) +
        line('M-70 -30Q-150 -20 -150 -110', dark, 12) +
        path('M-150 -150L-126 -100H-174Z', dark),
    ),
  ),
  immortal: picture(cast(child + line('M-66 -310A66 20 0 0 0 66 -310A66 20 0 0 0 -66 -310Z', dark, 14))),
};
