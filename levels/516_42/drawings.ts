/*
 * Draws the level's pictures as SVG strings: sky and mountains, the hole and what closes it, the
 * leg, the sheep, and the props of the endings. Small helpers return raw Svg, which is joined with
 * `+` and wrapped by `picture` at the end, so one shape can serve several pictures. What stands
 * later in a sum is painted over what stands earlier, and most shapes rely on that for shade and
 * rim. Coordinates are SVG's, with y growing downward, and pictures that belong together share an
 * origin.
 */
import { picture } from 'art';
import { held } from 'art/figure';
import type { Held } from 'art/figure/types';
import { glow } from 'art/light';
import { mix, SKIN, TONES } from 'art/palette';
import { at, box, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, cream, sky, blue, teal, mint, red, pink, yellow, orange, green, lime, violet, grey, ink, wood, walnut, sand } = TONES;

/** From far above the screen to far below it. */
const air = (name: string, high: string, low: string): Svg =>
  glow(
    `<linearGradient id="${name}" gradientUnits="userSpaceOnUse" x1="0" y1="-640" x2="0" y2="160"><stop stop-color="${high}"/><stop offset="1" stop-color="${low}"/></linearGradient>${box(-420, -900, 840, 1800, `url(#${name})`)}`,
  );
/**
 * Drawn from x -120 to 80 with a flat base at y 26, so the point by which it is placed lies right
 * of its middle.
 */
const CLOUD = 'M-86 26q-34 0 -34 -26 0 -24 30 -26 4 -40 44 -40 26 0 38 20 10 -8 24 -8 28 0 32 28 32 0 32 26 0 26 -34 26Z';
/**
 * Both skies use the same places and sizes, so the clouds only change colour while one sky fades
 * into the other. The defaults satisfy the type of the rows, which is a plain number array; each
 * row gives all three values.
 */
const clouds = (colour: string): Svg =>
  [
    [-300, -470, 1.1],
    [290, -500, 1.2],
    [-60, -520, 0.9],
    [-300, -60, 0.8],
    [310, -80, 0.9],
  ]
    .map(([x = 0, y = 0, s = 1]) => at(x, y, path(CLOUD, colour, 'opacity=".55"'), s))
    .join('');
/** Wet, and dry at last. */
export const wetSky = picture(air('lv42wet', mix(teal.dark, green.dark, 0.4), mint.light) + clouds(mint.base));
/**
 * The controller raises its opacity with the patches: 127.5 of 255 after three, 255 after six. Its
 * gradient needs an id of its own, or `url(#…)` could find the wet sky's colours where both are in
 * one document.
 */
export const drySky = picture(air('lv42dry', mix(violet.base, pink.base, 0.3), yellow.light) + clouds(pink.light));

/**
 * Nine peaks, 100 apart, whose heights run from 0.4 to about 1.07 of `h`. With y 120, h 90 and
 * seed 3, peak 1 gets 0.4 + 3/6 = 0.9, so it rises 81 to y 39. A seed divisible by 5 would make
 * all peaks equally low.
 */
const ridge = (y: number, h: number, fill: string, seed: number): Svg =>
  path(
    `M-420 ${y}${times(9, (i) => `L${-370 + i * 100} ${y - h * (0.4 + ((i * seed) % 5) / 6)}L${-320 + i * 100} ${y - h * 0.1}`)}L420 ${y}V900H-420Z`,
    fill,
  );
/** The last few steps before the sky. (0, 0) is the middle of the stage. */
export const summit = picture(
  ridge(120, 90, mix(teal.base, mint.light, 0.5), 3) +
    ridge(170, 70, mix(teal.base, mint.base, 0.4), 2) +
    path('M-420 240Q-330 190 -250 214Q-150 168 -40 196Q60 160 160 200Q270 176 420 236V900H-420Z', teal.deep) +
    path('M-420 256Q-330 204 -250 228Q-150 182 -40 210Q60 174 160 214Q270 190 420 250V900H-420Z', teal.dark) +
    path('M-420 330Q-200 270 20 312T420 300V900H-420Z', mix(teal.dark, green.base, 0.5)) +
    times(12, (i) => at(((i * 233) % 700) - 350, 250 + ((i * 97) % 300), line('M-9 0l-5 -15M0 0v-20M9 0l5 -15', lime.base, 5), 0.8 + (i % 3) * 0.2)),
);
/**
 * The dark rock goes down to y 500, and the lighter shape on it is the surface to stand on, around
 * y 0.
 */
export const ledge = picture(
  path('M-420 0L-330 -34H300L420 -10V500H-420Z', mix(teal.deep, ink.base, 0.3)) +
    path('M-420 8L-326 -24H296L420 0V40Q200 60 0 44T-420 56Z', mix(teal.base, grey.base, 0.5)) +
    line('M-250 70l40 60 -20 50M90 64l-30 70 40 40', ink.dark, 7, 'opacity=".4"'),
);

// The hole, its middle at (0, 0).
const EDGE =
  'M-190 -14L-152 -74L-104 -66L-72 -124L-4 -102L58 -126L110 -78L162 -90L192 -22L164 44L184 92L104 92L62 126L-8 104L-78 126L-122 82L-178 74Z';
/**
 * Middle and turn of each plank. They straddle the rim, and the hole painted over them hides their
 * inner ends.
 */
const boards = [
  [-196, -60, -24],
  [-168, 62, 20],
  [-90, -128, -70],
  [60, -132, 80],
  [190, -54, 26],
  [192, 64, -18],
  [64, 128, 74],
  [-80, 126, -66],
] as const;
/**
 * Tiles of 42 in steps of 46 leave gaps of 4, where the wall behind shows as grout. An even x + y
 * gives the blue tile, an odd one the white.
 */
const tiles = (x: number, y: number): Svg => box(x * 46 - 207, y * 46 - 150, 42, 42, (x + y) % 2 ? white.light : sky.light, 5);
/**
 * The lighter cloth ends 14 to 16 above the darker one, which leaves a hem. It starts at y -150,
 * above the highest point of EDGE, so the cut trims it to the rim.
 */
const curtain = path('M-230 -150H230V-78Q160 -20 0 -20T-230 -78Z', pink.dark) + path('M-230 -150H230V-92Q160 -36 0 -36T-230 -92Z', pink.base);
/** Before whoever stands in the bath. */
export const valance = picture(cut(EDGE, curtain));
/**
 * The order matters: planks, then the rim, then the bathroom cut to EDGE. The stroke of 22 is
 * centred on the outline, so the bathroom covers its inner half and 11 remain visible. The curtain
 * is the same as in `valance`, so the two coincide when both pictures lie at one origin.
 */
export const hole = picture(
  boards
    .map(([x, y, turn]) =>
      at(x, y, box(-46, -17, 92, 38, walnut.dark, 3) + box(-46, -20, 92, 34, wood.base, 3) + line('M-34 -4H22', wood.dark, 4), 1, turn),
    )
    .join('') +
    path(EDGE, walnut.deep, 'stroke="#5b3226" stroke-width="22" stroke-linejoin="round"') +
    cut(
      EDGE,
      box(-230, -170, 460, 340, sky.base) +
        times(10, (x) => times(7, (y) => tiles(x, y))) +
        curtain +
        pair(path('M96 -46Q126 -40 118 -6Q104 4 92 -8Q84 -30 96 -46Z', yellow.dark)),
    ),
);

const { fair } = SKIN;
/**
 * The shade is mixed from `fair`, so another skin tone would carry over to leg and toe alike.
 */
const flesh = { base: fair, dark: mix(fair, red.dark, 0.28) };
/**
 * All shadows come before all bubbles. Drawn in pairs instead, the shadow of a later bubble would
 * fall on the white of an earlier one.
 */
const foam = (spots: readonly (readonly number[])[]): Svg =>
  spots.map(([x = 0, y = 0, r = 0]) => dot(x + 2, y + 4, r, sky.base)).join('') +
  spots.map(([x = 0, y = 0, r = 0]) => dot(x, y, r, white.light)).join('');
/**
 * Middle and radius, from the big toe outward. In `leg` each gets a dark disc 3 lower and a light
 * one 2 smaller: radius 24 becomes 22, which leaves a rim below.
 */
const toes = [
  [-66, 226, 24],
  [-34, 240, 17],
  [-8, 244, 15],
  [15, 242, 14],
  [36, 234, 12],
] as const;
/** From the knee down; the sole looks at the viewer. */
export const leg = picture(
  path('M-40 -120H46Q58 0 44 120Q60 170 48 224Q20 262 -30 250Q-88 240 -84 196Q-60 170 -46 120Q-62 0 -40 -120Z', flesh.dark) +
    path('M-40 -120H30Q40 0 30 120Q44 170 34 216Q10 250 -34 240Q-80 232 -78 196Q-54 168 -42 120Q-56 0 -40 -120Z', flesh.base) +
    toes.map(([x, y, r]) => dot(x, y + 3, r, flesh.dark) + dot(x - 1, y, r - 2, flesh.base)).join('') +
    dot(-72, 234, 10, mix(fair, white.light, 0.5)) +
    [-20, 6, 26].map((x, i) => line(`M${x} ${20 + i * 30}q4 8 2 16`, flesh.dark, 4)).join('') +
    foam([
      [-42, 40, 22],
      [-18, 62, 26],
      [16, 54, 24],
      [40, 34, 20],
      [0, 32, 22],
      [-54, 150, 14],
      [34, 168, 16],
    ]),
);
/** All that is left of him. */
export const toe = picture(
  dot(0, 4, 26, flesh.dark) + dot(-1, 0, 24, flesh.base) + path('M-13 -10Q0 -22 13 -10Q12 2 0 3T-13 -10Z', mix(fair, white.light, 0.6)),
);

/** Bristles up: there is somebody to knock for. */
export const raised: Held = { ...held('broom'), size: 190, turn: 166 };
/** It burns above her hand, and beside her face. */
export const lit: Held = { ...held('fire'), size: 90, grip: [9, 28] };

/** Bath water, from the hole down to the ground. */
const FALL = 440;
/**
 * (0, 0) is where the water leaves the hole. Bend, highlights and foam are all reckoned from FALL,
 * so another height moves them together: at 440 the bend is at 220 and the foam at 440 to 444.
 */
export const stream = picture(
  path(`M-17 0Q-10 ${FALL / 2} -22 ${FALL}H24Q12 ${FALL / 2} 17 0Z`, sky.base, 'opacity=".9"') +
    line(`M-6 6Q0 ${FALL / 2} -8 ${FALL - 12}M8 30V${FALL - 60}`, white.light, 6, 'opacity=".9"') +
    foam([
      [-16, FALL, 14],
      [6, FALL + 4, 17],
      [26, FALL, 12],
    ]),
);

// What closes it. Each is drawn where it lies in the hole.
const seam = (d: string): Svg => line(d, white.light, 15) + line(d, red.base, 9, 'stroke-dasharray="20 14"');
/** A little from the side: from above it would be a shield. */
const lid =
  oval(0, 24, 98, 66, ink.deep) +
  oval(0, 16, 98, 66, grey.dark) +
  oval(0, 10, 90, 58, grey.light) +
  path('M-80 8C-74 -74 74 -74 80 8C56 52 -56 52 -80 8Z', grey.base) +
  path('M-64 -4C-54 -56 -14 -62 4 -60C-26 -46 -40 -24 -42 14Q-58 8 -64 -4Z', white.light, 'opacity=".75"') +
  box(-11, -78, 22, 30, walnut.deep, 6) +
  oval(0, -78, 34, 17, walnut.deep) +
  oval(0, -84, 34, 16, walnut.light);
/** In layers, with spring onions. */
const pancake =
  dot(0, 6, 92, orange.dark) +
  dot(0, 0, 92, yellow.dark) +
  dot(-3, -4, 80, yellow.base) +
  line('M2 -4A15 15 0 0 1 -28 -4A30 30 0 0 1 32 -4A43 43 0 0 1 -54 -4A56 56 0 0 1 58 -4', orange.base, 7) +
  times(12, (i) => line(`M${Math.sin(i * 2.2) * (18 + i * 4.4)} ${Math.cos(i * 2.2) * (18 + i * 4.4)}l11 5`, green.dark, 7));
/**
 * The yellow middle comes last, to cover the inner ends of the petals.
 */
const flower =
  dot(0, -13, 10, pink.light) +
  dot(13, -3, 10, pink.light) +
  dot(8, 11, 10, pink.light) +
  dot(-8, 11, 10, pink.light) +
  dot(-13, -3, 10, pink.light) +
  dot(0, 0, 8, yellow.base);
/**
 * The darker cloth ends at y 110 and the lighter at 102, which gives the quilt its thickness. The
 * seams make nine fields with a flower in each: number 5 goes to x -56 + 2 * 56 = 56 and y -70 +
 * 70 = 0.
 */
const quilt =
  box(-84, -98, 168, 208, red.deep, 24) +
  box(-84, -104, 168, 206, red.base, 24) +
  line('M-84 -36H84M-84 34H84M-28 -104V102M28 -104V102', red.dark, 5) +
  times(9, (i) => at(-56 + (i % 3) * 56, -70 + Math.floor(i / 3) * 70, flower, 0.8));
/**
 * Place, radius and tone. The three upper stones come first, so the lower three overlap them. The
 * whole tone is handed over because `gem` needs three shades of it.
 */
const GEMS = [
  [-66, -10, 40, red],
  [-18, -26, 42, yellow],
  [36, -20, 42, teal],
  [74, 12, 36, violet],
  [-40, 32, 40, blue],
  [14, 30, 42, green],
] as const;
/**
 * A hexagon 2r wide and 1.6r high. The middle shade sits a little high on the dark one: for r = 40
 * the dark edge is 4 wide at the top and 9.6 at the bottom, as if lit from above.
 */
const gem = (r: number, c: { light: string; base: string; dark: string }): Svg =>
  path(`M${-r} 0L${-r * 0.5} ${-r * 0.8}H${r * 0.5}L${r} 0L${r * 0.5} ${r * 0.8}H${-r * 0.5}Z`, c.dark) +
  path(`M${-r * 0.86} ${-r * 0.04}L${-r * 0.44} ${-r * 0.7}H${r * 0.4}L${r * 0.76} ${-r * 0.04}L${r * 0.4} ${r * 0.56}H${-r * 0.46}Z`, c.base) +
  path(`M${-r * 0.7} ${-r * 0.1}L${-r * 0.36} ${-r * 0.6}H${r * 0.1}Z`, c.light);
/**
 * Left as raw Svg, because it is placed twice: at full size in `patches` and at 0.62 in `things`.
 */
const stones = GEMS.map(([x, y, r, c]) => at(x, y, gem(r, c))).join('');
const puffs = [
  [-76, 10, 34],
  [-40, -26, 42],
  [12, -32, 46],
  [60, -12, 40],
  [82, 20, 28],
  [-34, 26, 38],
  [26, 26, 42],
] as const;
/**
 * Shadows, puffs and curls are three full passes, so no shadow crosses a neighbour and no curl is
 * covered. A curl runs from 0.4r left of the middle to 0.3r right of it: for the puff at 60 with
 * radius 40, from 44 to 72.
 */
const wool =
  puffs.map(([x, y, r]) => dot(x + 3, y + 6, r, cream.dark)).join('') +
  puffs.map(([x, y, r]) => dot(x, y, r, white.light)).join('') +
  puffs.map(([x, y, r]) => line(`M${x - r * 0.4} ${y}q${r * 0.4} ${-r * 0.6} ${r * 0.7} 0`, cream.base, 5)).join('');
/**
 * The offsets are measured from the middle of the hole, so each picture fits when it is laid at
 * the hole's own origin. If EDGE changes, they have to be checked again. The ladder is the odd
 * one: its rails run from y -80 to 340, far below the rim at 126.
 */
export const patches = {
  lid: picture(at(-108, -46, lid)),
  pancake: picture(at(8, -20, pancake)),
  quilt: picture(at(116, -22, quilt, 0.96, 5)),
  ladder: picture(at(0, 130, pair(box(52, -210, 20, 460, walnut.base, 6)) + times(8, (i) => box(-66, -184 + i * 56, 132, 17, wood.base, 6)))),
  stones: picture(at(84, 84, stones)),
  wool: picture(at(-98, 66, wool)),
};
/**
 * Follows EDGE corner by corner, 14 to 20 farther out: (-190, -14) there is (-204, -10) here. It
 * is written out by hand, so a change to EDGE has to be repeated here.
 */
const LOOP =
  'M-204 -10L-164 -86L-108 -80L-76 -140L-4 -116L62 -142L116 -92L174 -104L208 -22L178 46L198 106L108 106L66 142L-8 118L-82 142L-130 96L-192 86Z';
/**
 * The white line is 6 wider than the red dashes on it, so it shows between them and 3 on either
 * side.
 */
export const stitches = picture(
  seam(LOOP) +
    at(176, 120, path('M0 0Q-40 -34 -44 -4T0 0Q40 -34 44 -4T0 0Z', red.base) + line('M0 0L-20 40M0 0L22 38', red.base, 8) + dot(0, 0, 9, red.dark)),
);

// On the ledge.
const small = (art: Svg, size: number, turn = 0) => picture(at(0, 0, art, size, turn));
/**
 * These are centred on (0, 0), unlike their namesakes in `patches`. The ladder is drawn anew with
 * five rungs instead of eight, since merely shrinking the long one would make it thin. The needle
 * has no namesake there.
 */
export const things = {
  lid: small(lid, 0.56),
  pancake: small(pancake, 0.56),
  quilt: small(quilt, 0.5, 4),
  ladder: small(pair(box(34, -90, 14, 180, walnut.base, 5)) + times(5, (i) => box(-42, -72 + i * 34, 84, 12, wood.base, 5)), 0.8, 9),
  stones: small(stones, 0.62),
  wool: small(wool, 0.62),
  needle: picture(
    line('M-30 30Q-64 -6 -24 -16T14 -48', red.base, 7) +
      at(0, 0, line('M-34 40L36 -40', grey.dark, 13) + line('M-35 38L34 -42', white.light, 7) + line('M22 -26L31 -36', ink.deep, 5)),
  ),
};

/** A slab that shines at its crack, and what it was good for. */
export const slab = {
  whole: picture(
    shadow(220, 30) +
      path('M-104 26L-92 -18L-40 -36H60L102 -10L108 28Q0 44 -104 26Z', ink.base) +
      path('M-92 -18L-40 -36H60L102 -10Q10 10 -92 -18Z', grey.base) +
      line('M-30 -26L-8 -8L-26 12L2 30', yellow.light, 9) +
      line('M-8 -8L24 4', pink.light, 8) +
      line('M-26 12L-52 20', sky.light, 8),
  ),
  broken: picture(
    shadow(220, 30) +
      path('M-112 26L-102 -14L-58 -30L-48 0L-62 30Z', grey.dark) +
      path('M64 30L52 -4L74 -28L112 -8L116 28Z', grey.dark) +
      at(
        0,
        30,
        path('M-44 0Q-58 -60 -30 -84H30Q58 -60 44 0Q0 8 -44 0Z', walnut.dark) +
          path('M-40 -4Q-52 -58 -28 -82H20Q40 -58 32 -4Q0 2 -40 -4Z', walnut.base) +
          write(-2, -38, '酸菜', { size: 34, fill: cream.light }),
      ),
  ),
};

// The sheep stands at (0, 0), and looks at the viewer.
const hooves = pair(box(16, -44, 16, 40, walnut.base, 6) + box(14, -12, 20, 13, walnut.deep, 5));
/**
 * Serves both as the body and as the mask for its stripes, so the two cannot drift apart.
 */
const TRUNK = 'M-34 -44Q-46 -96 -28 -128H28Q46 -96 34 -44Q0 -32 -34 -44Z';
/**
 * The stripes are 11 high in steps of 22, so blue and white are equally wide. They are drawn wider
 * than the body and cut to it.
 */
export const shorn = picture(
  shadow(130) +
    hooves +
    path(TRUNK, white.light) +
    cut(
      TRUNK,
      times(5, (i) => box(-60, -128 + i * 22, 120, 11, blue.base)),
    ) +
    pair(line('M22 -124L14 -146', blue.dark, 8)) +
    pair(line('M36 -104Q50 -84 34 -66', cream.base, 12)),
);
/**
 * A ring of nine puffs, and last the big one of radius 80, which covers the gaps in the middle.
 */
const fleece = [
  [-70, -60, 36],
  [70, -60, 36],
  [-84, -100, 38],
  [84, -100, 38],
  [-60, -146, 40],
  [60, -146, 40],
  [0, -168, 44],
  [-34, -40, 38],
  [34, -40, 38],
  [0, -96, 80],
] as const;
/**
 * Has its origin at the sheep's feet, as `shorn` does, so it can be laid over that body without an
 * offset. The white reaches from y -212 to -16 and leaves the hooves showing.
 */
export const coat = picture(
  fleece.map(([x, y, r]) => dot(x + 3, y + 6, r, cream.dark)).join('') + fleece.map(([x, y, r]) => dot(x, y, r, white.light)).join(''),
);
/**
 * Only eyes and mouth differ between the faces, so they are passed in, already placed in the
 * sheep's coordinates. They come after the face and the wool on its brow, which would otherwise
 * cover them.
 */
const muzzle = (eyes: Svg, mouth: Svg): Svg =>
  pair(at(40, -160, oval(12, 0, 22, 11, sand.dark) + oval(12, 0, 14, 6, pink.base), 1, 18)) +
  path('M-34 -176Q0 -194 34 -176Q42 -134 22 -108Q0 -94 -22 -108Q-42 -134 -34 -176Z', sand.dark) +
  path('M-32 -174Q0 -190 28 -174Q34 -134 16 -110Q-2 -100 -20 -110Q-38 -134 -32 -174Z', sand.base) +
  dot(-16, -184, 15, white.light) +
  dot(4, -190, 17, white.light) +
  dot(22, -182, 13, white.light) +
  eyes +
  pair(line('M4 -122l5 -5', walnut.deep, 4)) +
  mouth;
/**
 * Both heads share one origin and outline, so exchanging them changes the expression without
 * moving the head.
 */
export const heads = {
  calm: picture(muzzle(pair(dot(16, -148, 8, ink.deep) + dot(14, -151, 3, white.light)), line('M-9 -112Q0 -106 9 -112', walnut.deep, 4))),
  shocked: picture(muzzle(pair(dot(17, -150, 14, white.light) + dot(17, -149, 6, ink.deep)), oval(0, -110, 7, 9, red.deep))),
};
/** Knitted for a teapot. */
export const cosy = picture(
  path('M-60 20Q-66 -56 0 -64Q66 -56 60 20Q0 34 -60 20Z', orange.dark) +
    path('M-56 14Q-60 -52 -2 -60Q52 -52 50 14Q0 26 -56 14Z', orange.base) +
    line('M-50 -14Q0 2 48 -14M-46 -36Q0 -22 44 -36', yellow.light, 8, 'stroke-dasharray="9 8"') +
    dot(0, -68, 17, red.base),
);

/**
 * The strings come first and end at y -70, so the board, whose top is at -78, hides their ends.
 * The foam comes last, over two opposite corners.
 */
export const sign = picture(
  line('M-20 -190L-120 -70M-20 -190L120 -70', wood.dark, 6) +
    box(-196, -70, 392, 186, walnut.dark, 22) +
    box(-196, -78, 392, 184, cream.light, 22) +
    write(0, -30, '楼下的，', { size: 62, fill: ink.deep }) +
    write(0, 50, '你家冒烟！', { size: 70, fill: red.dark }) +
    foam([
      [-190, -70, 26],
      [-160, -88, 20],
      [186, 90, 24],
      [160, 108, 18],
    ]),
);
/** Puff upon puff, and dark: a pale ribbon behind him gives nobody a reason to complain. */
const PUFFS = times(9, (i) => dot((i % 2 ? 1 : -1) * (16 + i * 3), -20 - i * 50, 38 + i * 4, 'currentColor'));
/**
 * The same puffs are used twice, and `currentColor` lets each group tint them. The paler copy is
 * smaller and shifted, so the dark one remains as an outline. Opacity is set on the group, so
 * overlapping puffs do not show through one another.
 */
export const smoke = picture(
  `<g color="${grey.dark}" opacity=".85">${PUFFS}</g><g color="${grey.base}" opacity=".9">${at(-5, -10, PUFFS, [0.78, 0.98])}</g>`,
);
/** Water, with nothing else in it. */
export const flood = picture(
  box(-420, 0, 840, 900, blue.dark) +
    path(`M-420 20${times(7, (i) => `Q${-360 + i * 120} ${i % 2 ? 40 : -10} ${-300 + i * 120} 20`)}V900H-420Z`, blue.base) +
    times(16, (i) => line(`M${-380 + ((i * 229) % 700)} ${70 + i * 40}q30 -16 60 0t60 0`, sky.light, 8, 'opacity=".6"')),
);
/**
 * The paler slope ends at y 50 and the dark one at 60, which leaves a dark foot along the flat
 * base.
 */
export const peak = picture(
  path('M-150 60Q-110 -40 -30 -56Q60 -66 110 -10Q150 20 160 60Z', teal.dark) +
    path('M-130 50Q-96 -30 -30 -46Q40 -54 70 -10Q100 20 110 50Z', mix(teal.dark, green.base, 0.5)),
);
/**
 * Centred on its own middle, so it can be placed and turned about that point.
 */
export const drop = picture(line('M0 -10V10', sky.light, 4, 'opacity=".8"'));
export const puff = picture(dot(0, 0, 20, white.light, 'opacity=".6"'));
/** Upside down, and warm. */
export const basket = picture(
  shadow(140) +
    path('M-44 -100H44L66 0H-66Z', wood.dark) +
    path('M-40 -98H34L52 -4H-62Z', wood.base) +
    times(4, (i) => line(`M${-44 - i * 5} ${-80 + i * 22}H${42 + i * 4}`, wood.dark, 6)) +
    times(5, (i) => line(`M${-26 + i * 13} -98L${-42 + i * 20} -4`, wood.light, 5)) +
    box(-70, -10, 140, 18, walnut.base, 9),
);
