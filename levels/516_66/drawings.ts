/** A balcony at 35 degrees, and the trellis before it. */
import { picture } from 'art';
import { glow } from 'art/light';
import { mix, ROLE, TONES } from 'art/palette';
import { sky, skyline } from 'art/places/sky';
import { STAGE } from 'art/stage';
import { at, box, chance, dot, line, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, wood, walnut, yellow, red, sky: air, lime, green, pink, coral, orange, teal } = TONES;

/** Half of the width of the stage and of its height: drawings of places begin in the upper left corner. */
const [LEFT, UP] = [-STAGE.w / 2, -STAGE.h / 2];

/**
 * Sixteen rays, 22.5 degrees apart, make the full turn. They start at 158, under the pale disc of
 * 176, so no gap shows between them. `size` scales the whole: at 0.9 the tips lie 262 × 0.9, about
 * 236, from the centre.
 */
const sun = (x: number, y: number, size: number): Svg =>
  glow(
    at(
      x,
      y,
      times(16, (i) => at(0, 0, path('M-22 -158L0 -262L22 -158Z', yellow.light), 1, i * 22.5)) +
        dot(0, 0, 176, yellow.light, 'opacity=".6"') +
        dot(0, 0, 150, yellow.light) +
        dot(0, 0, 132, yellow.base),
      size,
    ),
  );
/** Tiles that get larger towards the viewer. */
const tiles = (y: number): Svg =>
  box(LEFT, y, STAGE.w, 1400, coral.light) +
  [0, 26, 70, 140, 250, 410, 640, 940].map((down) => box(LEFT, y + down, STAGE.w, 4, coral.base)).join('') +
  times(13, (i) => line(`M${(i - 6) * 70} ${y}L${(i - 6) * 210} ${y + 1000}`, coral.base, 4)) +
  box(LEFT, y, STAGE.w, 14, ROLE.shade, 0, 'opacity=".14"');
/**
 * The rails follow the width of the stage, but the bars do not: 19 of them, 40 apart, reach from 6
 * to 735 right of its left edge, so another width needs another count. The rails come later and
 * cover the bars' ends.
 */
const railing = (y: number): Svg =>
  times(19, (i) => box(LEFT + 6 + i * 40, y - 96, 9, 96, white.base) + box(LEFT + 11 + i * 40, y - 96, 4, 96, white.dark)) +
  box(LEFT, y - 110, STAGE.w, 18, white.light, 4) +
  box(LEFT, y - 96, STAGE.w, 5, white.dark) +
  box(LEFT, y - 12, STAGE.w, 14, white.dark);
/** The floor begins at `y`; both look down. */
export const balcony = (y: number, ...place: Parameters<typeof sun>) =>
  picture(
    at(LEFT, UP, sky(STAGE.w, 'day', y - UP, -900)) +
      sun(...place) +
      at(LEFT, UP, skyline(STAGE.w, y - UP - 20, 190, 'day', mix(air.base, white.light, 0.35), 4)) +
      at(LEFT, UP, skyline(STAGE.w, y - UP, 110, 'day', mix(air.base, teal.base, 0.4), 9)) +
      railing(y) +
      tiles(y),
  );

/**
 * It grows upwards from its stalk at (0, 0), so `turn` swings it about the stalk and `s` lengthens
 * it away from there.
 */
const leaf = (x: number, y: number, turn: number, s = 1, c: string = green.base): Svg =>
  at(x, y, path('M0 0C-16 -12 -14 -34 0 -46C14 -34 16 -12 0 0Z', c) + line('M0 -4V-34', green.dark, 3), s, turn);
/**
 * Nine leaves, their stalks at most 45 to each side of (x, y) and 20 up or down. Each takes five
 * numbers from `random` in a fixed order: two for its place, then turn, size and colour. One call
 * more or less would change the leaves after it.
 */
const twig = (x: number, y: number, seed: number): Svg => {
  const random = chance(seed);
  return times(9, () =>
    leaf(
      x + random() * 90 - 45,
      y + random() * 40 - 20,
      random() * 300 - 150,
      0.7 + random() * 0.5,
      [green.base, lime.dark, green.dark][Math.floor(random() * 3)],
    ),
  );
};
/** 690 wide and high around the grid. */
export const trellis = picture(
  box(-346, -346, 692, 692, wood.deep, 24) +
    box(-342, -346, 684, 682, wood.base, 22) +
    box(-330, -332, 660, 660, walnut.dark, 12) +
    times(9, (i) => box(-331 + i * 82, -332, 6, 660, wood.dark) + box(-330, -331 + i * 82, 660, 6, wood.dark)) +
    twig(-316, -330, 3) +
    twig(320, -326, 8) +
    twig(-322, 330, 5) +
    twig(316, 334, 12),
);
/** In the cell's own size, which is 123. */
export const tile = picture(glow(box(-54, -54, 108, 108, white.dark, 24) + box(-54, -54, 108, 101, white.light, 24)));
/**
 * Rooted at (0, 0) with its tip 69 above, so that turned copies make a flower around that point.
 */
const petal = (c: string): Svg => path('M0 0C-38 -18 -38 -66 0 -69C38 -66 38 -18 0 0Z', c);
/**
 * The light petals are the dark ones at 0.92, which leaves a rim of 69 - 63.5 = 5.5 at each tip.
 * Adding 30 degrees to both rings keeps them aligned and points two petals straight to the sides.
 */
export const bloom = picture(
  glow(
    times(6, (i) => at(0, 0, petal(white.dark), 1, i * 60 + 30)) +
      times(6, (i) => at(0, 0, petal(white.light), 0.92, i * 60 + 30)) +
      dot(0, 0, 44, white.dark),
  ),
);
/**
 * Its radius is 2 less than that of the dark dot in `bloom`, so a thin rim stays around it when it
 * lies on top.
 */
export const heart = picture(glow(dot(0, 0, 42, white.light)));
/** Its tail points to the right. */
export const bubble = picture(
  glow(
    path('M90 -16L158 6L90 26Z', ROLE.paperEdge) +
      box(-112, -62, 224, 132, ROLE.paperEdge, 30) +
      path('M90 -18L156 2L90 20Z', white.light) +
      box(-112, -66, 224, 130, white.light, 30),
  ),
);

export const deckchair = picture(
  shadow(170) +
    line('M-70 -112L66 0M-64 0L52 -62', wood.dark, 11) +
    path('M-84 -118L-56 -128Q-30 -36 62 -44L66 -24Q-60 -10 -84 -118Z', red.dark) +
    path('M-84 -118L-70 -123Q-44 -26 64 -34L66 -24Q-60 -10 -84 -118Z', white.light),
);
const can: Svg =
  line('M-26 -14Q-70 -30 -66 -66', teal.dark, 9) +
  path('M-76 -72L-54 -80L-50 -64L-70 -58Z', teal.deep) +
  line('M30 -44Q62 -46 30 -10', teal.dark, 8) +
  box(-32, -52, 66, 52, teal.dark, 8) +
  box(-32, -52, 52, 48, teal.base, 8);
export const wateringCan = picture(can);
export const halo = picture(glow(`<ellipse cx="0" cy="0" rx="34" ry="11" fill="none" stroke="${yellow.base}" stroke-width="8"/>`));
export const plume = picture(path('M0 -34C22 -20 20 18 2 34C-18 18 -16 -18 0 -34Z', green.base) + line('M0 -24L2 46', green.dark, 4));

/**
 * It takes a whole tone because shaded side, lit side and rim differ. The rest follows from `w`:
 * for 72 the rim is 84 wide and the foot, at y = 0, is 2 × 0.36 × 72, about 52.
 */
const pot = (x: number, w: number, c: typeof coral): Svg =>
  at(
    x,
    0,
    path(`M${-w / 2} -56H${w / 2}L${w * 0.36} 0H${-w * 0.36}Z`, c.dark) +
      path(`M${-w / 2} -56H${w * 0.2}L${w * 0.12} 0H${-w * 0.36}Z`, c.base) +
      box(-w / 2 - 6, -68, w + 12, 18, c.light, 5),
  );
/**
 * The same strokes twice: 28 wide in dark, then 17 wide in light and 3 further left. That leaves
 * 2.5 of dark on the left and 8.5 on the right, as shade.
 */
const cactus: Svg =
  line('M0 -60V-138M0 -92H-26V-118M0 -80H26V-104', green.dark, 28) +
  line('M-3 -62V-138M-3 -93H-29V-118M-3 -81H23V-104', green.base, 17) +
  dot(0, -156, 10, pink.base);
/**
 * Eleven leaves fan out from -75 to 75 degrees, from one point 60 above the pot's foot; `i % 3`
 * gives them the sizes 1.5, 1.75 and 2 in turn.
 */
const bush: Svg = times(11, (i) => leaf(0, -60, i * 15 - 75, 1.5 + (i % 3) * 0.25, i % 2 ? green.base : lime.dark));
/**
 * The bush comes after its pot, so its leaves hang over the rim; the cactus comes before, so the
 * rim hides where it starts.
 */
export const pots = picture(shadow(230) + at(-62, 0, pot(0, 72, coral) + bush) + at(56, 4, cactus + pot(0, 64, teal)));
/** Near the viewer. */
export const jungle = picture(
  times(15, (i) => leaf(-30 + (i % 5) * 24, -10, i * 13 - 95, 3 + (i % 4) * 0.5, [green.dark, green.base, lime.dark][i % 3])) +
    pot(20, 190, orange) +
    at(20, 0, box(-95, 0, 190, 400, orange.dark)),
);

/** It was below the red line for years. */
export const thermometer = (isBurst: boolean) =>
  picture(
    box(-17, -74, 34, 128, white.light, 17) +
      dot(0, 50, 23, white.light) +
      dot(0, 50, 15, red.base) +
      line(isBurst ? 'M0 44V-92' : 'M0 44V-36', red.base, 11) +
      pair(line('M8 -50h7M8 -30h7M8 -10h7M8 10h7', grey.dark, 3)) +
      (isBurst ? glow(times(7, (i) => at(0, -86, line('M0 -16V-34', [red.base, orange.base][i % 2] ?? '', 9), 1, i * 34 - 102))) : ''),
  );
export const bib = picture(
  path('M-42 -40Q0 -14 42 -40Q60 34 0 44Q-60 34 -42 -40Z', white.dark) +
    path('M-40 -38Q0 -13 40 -38Q56 30 0 39Q-56 30 -40 -38Z', white.light) +
    write(0, 10, '乖', { size: 38, fill: red.base }),
);

/** What the trellis has become. */
export const flowers = picture(
  times(16, (i) => leaf(-350 + i * 47, 30, (i % 5) * 24 - 48, 2.1, i % 2 ? green.base : lime.dark)) +
    times(9, (i) => {
      const c = [orange, pink, yellow, red, air][i % 5] ?? pink;
      // Nine flowers, 84 apart, run evenly from -336 to 336, by turns 14 below and 14 above the
      // line. The yellow one, at remainder 2, has an orange centre, since yellow would hardly show
      // on it.
      return at(
        -336 + i * 84,
        i % 2 ? -14 : 14,
        times(6, (k) => at(0, 0, petal(c.base), 0.86, k * 60)) + dot(0, 0, 20, i % 5 === 2 ? orange.base : yellow.light),
      );
    }) +
    box(-370, 50, 740, 400, wood.base) +
    box(-370, 50, 740, 16, wood.light) +
    times(3, (i) => box(-370, 130 + i * 84, 740, 7, wood.dark)),
);
