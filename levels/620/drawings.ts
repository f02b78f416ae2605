/** A mess with a label is art. */
import { picture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

/**
 * Each tone offers shades such as `deep`, `dark`, `base` and `light`. Solid shapes are mostly laid
 * down twice, a dark one first and a slightly smaller, brighter one over it, so the order of the
 * strings decides what stays visible as a rim.
 */
const { white, grey, ink, cream, sand, walnut, red, coral, pink, orange, yellow, lime, green, teal, sky, blue, violet } = TONES;

/**
 * Yellow with its `dark` replaced by `deep`: `gold.base` is still plain yellow, but gilded edges
 * come out darker than on other yellow things.
 */
const gold = { ...yellow, dark: yellow.deep };
/**
 * Centred on 0, 0, with y running down as in SVG. The shadow is the same box 4 lower, and the
 * cream field leaves 4 of gold at the sides, 3 above and 5 below. `art` comes last, in the card's
 * own coordinates, so it lies on top.
 */
const card = (w: number, h: number, art = ''): Svg =>
  box(-w / 2, -h / 2 + 4, w, h, walnut.deep, 6, 'opacity=".45"') +
  box(-w / 2, -h / 2, w, h, gold.dark, 6) +
  box(-w / 2 + 4, -h / 2 + 3, w - 8, h - 8, cream.light, 4) +
  art;
/** One of ten. */
export const blank = picture(card(50, 42, line('M-14 -6h28M-14 4h18', sand.deep, 4)));
/**
 * The width follows the number of characters, counted by code point through the spread. Four of
 * them at size 30 make a card of 4 * 30 + 22 = 142 by 50. The six of the sock's title would need
 * 202, so it is set at 27 and takes 184.
 */
const signed = (title: string, size = 30): Svg => card(size * [...title].length + 22, size + 20, write(0, -1, title, { size, fill: ink.deep }));
/**
 * Looked up by the name of the mess, so a new entry in `shows` needs a title under the same key
 * here.
 */
export const titles = {
  dishes: picture(signed(lettering('《斜塔》'))),
  cabinet: picture(signed(lettering('《黑洞》'))),
  bucket: picture(signed(lettering('《滴答》'))),
  cables: picture(signed(lettering('《亲戚》'))),
  zombie: picture(signed(lettering('《等下班》'))),
  pot: picture(signed(lettering('《云》'))),
  laundry: picture(signed(lettering('《雪山》'))),
  sock: picture(signed(lettering('《另一只呢》'), 27)),
  fridge: picture(signed(lettering('《月底》'))),
};
/** Falls on whatever has become art. */
export const beam = picture(
  glow(path('M-40 -216H40L104 0Q0 34 -104 0Z', yellow.light, 'opacity=".34"') + oval(0, 2, 104, 20, yellow.light, 'opacity=".55"')),
);
/** As large as the art wants it, around its middle. */
export const frameArt = (w: number, h: number, inside: string = cream.light, edge = 22): Svg =>
  box(-w / 2 - edge, -h / 2 - edge, w + 2 * edge, h + 2 * edge, gold.dark, 10) +
  box(-w / 2 - edge + 4, -h / 2 - edge + 3, w + 2 * edge - 10, h + 2 * edge - 10, gold.base, 8) +
  box(-w / 2 - edge * 0.45, -h / 2 - edge * 0.45, w + edge * 0.9, h + edge * 0.9, yellow.light, 5) +
  [-1, 1]
    .flatMap((x) =>
      [-1, 1].map(
        (y) =>
          dot(x * (w / 2 + edge * 0.5), y * (h / 2 + edge * 0.5), edge * 0.62, gold.dark) +
          dot(x * (w / 2 + edge * 0.5) - 2, y * (h / 2 + edge * 0.5) - 2, edge * 0.44, yellow.light),
      ),
    )
    .join('') +
  box(-w / 2, -h / 2, w, h, inside, 3);
/**
 * The size given is the opening, and the edge is added all round: 120 by 130 with the usual 22
 * becomes 164 by 174. The corner knobs reach 1.12 edges outwards, a little past that.
 */
export const frame = picture(frameArt(120, 130));
export const bigFrame = picture(frameArt(330, 420, cream.light, 40));
export const broomFrame = picture(frameArt(360, 500, coral.light, 40));

/** The attic has less room than it has things. */
export const roof = picture(
  path('M-360 -420L-96 -700H96L360 -420V-900H-360Z', walnut.deep) +
    line('M-366 -412L-92 -704M366 -412L92 -704', walnut.base, 26) +
    path('M96 -700L360 -420V-466L130 -710Z', walnut.dark) +
    line('M-110 -540l-10 16M-90 -566l-8 14', sky.dark, 6),
);
export const drop = picture(path('M0 -16Q13 4 8 11Q0 17 -8 11Q-13 4 0 -16Z', sky.base));

// 0: they lean, and nobody has washed them since the summer
const plate = (i: number): Svg => {
  // The lean grows with the square of the height, while each plate rises by the same 16. Plate 0
  // sits at x -6 and y -8, plate 4 at 8.4 and -72, plate 8 at 51.6 and -136.
  const [x, y] = [i * i * 0.9 - 6, -8 - i * 16];
  // One colour for each of the nine plates. The fallback also satisfies the type of an indexed
  // read, and would make a tenth plate white.
  const colour = [white, sky, white, pink, white, teal, white, yellow, white][i] ?? white;
  return (
    oval(x, y, 54 - (i % 3) * 5, 13, colour.dark) +
    oval(x, y - 4, 52 - (i % 3) * 5, 11, colour.light) +
    (i % 2 ? oval(x + 22, y - 3, 13, 5, walnut.base) : dot(x - 26, y + 3, 5, orange.dark))
  );
};
/**
 * Later plates cover the ones below them. The green strand ends at 52, -126, right at the top
 * plate, so it has to move along if the lean or the number of plates changes.
 */
export const tower = picture(times(9, plate) + line('M50 -160q10 18 2 34', lime.dark, 7));
/**
 * The top slab spans y -88 to -70. The dishes exhibit raises the tower by 84, which sets its foot
 * inside that slab; a pedestal of another height needs another lift there.
 */
export const pedestal = picture(
  shadow(140) +
    box(-62, -16, 124, 18, white.dark, 4) +
    box(-50, -74, 100, 60, white.base, 3) +
    box(-50, -74, 26, 60, white.light, 3) +
    box(-60, -88, 120, 18, white.light, 4),
);

// 1: it swallows everything
export const hole = picture(
  dot(0, 0, 62, ink.deep) +
    [54, 42, 30, 18]
      .map((r, i) => line(`M${r} 0A${r} ${r} 0 1 1 0 ${-r}`, [violet.dark, violet.base, blue.base, sky.light][i] ?? violet.base, 9))
      .join('') +
    at(40, -34, box(-13, -8, 26, 16, coral.base, 5), 1, 40) +
    at(-44, 22, box(-9, -16, 18, 32, lime.base, 6), 1, 60) +
    dot(14, 50, 9, yellow.base),
);
export const sleeve = picture(
  line('M0 0Q22 8 26 34T34 66', coral.dark, 27) +
    line('M0 0Q22 8 25 32T32 60', coral.base, 21) +
    at(34, 70, box(-15, -8, 30, 15, white.light, 5), 1, -12),
);

// 2: bring your own rain
const pail: Svg =
  path('M-30 -52H30L22 0H-22Z', blue.dark) +
  path('M-27 -50H10L8 -2H-20Z', blue.base) +
  oval(0, -52, 30, 9, sky.light) +
  line('M-30 -52Q0 -96 30 -52', grey.deep, 4);
const pan: Svg = box(26, -22, 42, 9, ink.deep, 4) + path('M-30 -24H30L24 0H-24Z', ink.dark) + oval(0, -24, 30, 7, sky.light);
const cup: Svg = line('M14 -22q16 2 0 15', coral.dark, 5) + path('M-16 -30H16L12 0H-12Z', coral.base) + oval(0, -30, 16, 5, sky.light);
export const bucket = picture(shadow(80) + pail);
/**
 * `x` and `y` are the foot of the first stem. The second stem ends 16 to the right and 7 higher,
 * and its head is placed to match.
 */
const note = (x: number, y: number): Svg =>
  line(`M${x} ${y}v-26l16 -5v24`, ink.deep, 5) + dot(x - 4, y, 7, ink.deep) + dot(x + 12, y - 6, 7, ink.deep);
/**
 * Uses the very pail that `bucket` shows alone, now at x -62. The falling drop in the bucket
 * exhibit is lined up with it, so moving the pail means moving the drop.
 */
export const orchestra = picture(
  shadow(190) +
    at(-62, 0, pail, 0.9) +
    at(4, 0, pan) +
    at(74, 0, cup) +
    line('M10 -44V-84', grey.deep, 5) +
    at(10, -98, box(-30, -20, 60, 38, white.light, 3) + line('M-22 -8h44M-22 2h44', grey.base, 3), 1, -5) +
    note(-78, -108) +
    note(66, -84),
);

// 3: everybody is related to everybody
const wires: Svg =
  [
    ['M-62 -20C-70 -90 20 -110 30 -50S-50 10 -30 -60S70 -70 56 -14', ink.dark],
    ['M-50 0C20 20 66 -30 10 -70S-60 -30 -10 -14S60 -60 34 -84', orange.base],
    ['M-66 -44C-20 -100 50 -60 44 -20S-40 -20 -24 -50S20 -96 62 -62', teal.base],
    ['M-30 6C-60 -40 0 -80 30 -40S0 20 -40 -10', coral.base],
  ]
    .map(([way = '', colour = ink.dark]) => line(way, colour, 8))
    .join('') +
  at(62, -10, box(-8, -13, 16, 22, ink.deep, 4) + line('M-4 -13v-9M4 -13v-9', grey.light, 4)) +
  at(-66, -46, box(-8, -13, 16, 22, white.light, 4), 1, -60);
export const knot = picture(wires);
/**
 * The pane is mostly transparent because this is laid over the knot. Its outline has no bottom
 * stroke: the plinth closes it there.
 */
export const glassCase = picture(
  box(-88, -132, 176, 146, sky.light, 6, 'opacity=".38"') +
    line('M-88 14V-132H88V14', white.light, 6) +
    line('M-64 -110L-34 -56M-46 -116L-20 -70', white.light, 6, 'opacity=".9"') +
    box(-98, 8, 196, 20, walnut.dark, 5),
);

// 4: he waits for the end of work
export const marble = picture(
  shadow(170) +
    box(-74, -62, 148, 64, white.dark, 5) +
    box(-74, -62, 148, 20, white.light, 5) +
    line('M-50 -30q20 8 34 -4t40 6M-30 -12q30 -8 60 4', grey.light, 4),
);
export const lampshade = picture(
  path('M-36 0L-22 -52H22L36 0Q0 12 -36 0Z', orange.dark) +
    path('M-30 -2L-18 -48H8L12 4Q-14 6 -30 -2Z', orange.base) +
    [-24, -8, 8, 24].map((x) => line(`M${x} 4v10`, yellow.base, 4)).join(''),
);
const shirt = (c: typeof coral): Svg => path('M-24 0H24L30 62Q0 72 -30 62Z', c.dark) + path('M-20 2H16L18 60Q0 66 -25 59Z', c.base);
export const washing = picture(at(-12, 0, shirt(teal)) + at(14, 6, shirt(pink), 0.9));

// 5: it was porridge
const puff = (x: number, y: number, r: number): Svg => dot(x, y, r, white.dark) + dot(x - r * 0.14, y - r * 0.18, r * 0.86, white.light);
export const cloud = picture(puff(-44, 0, 30) + puff(44, 2, 32) + puff(0, -16, 42) + puff(0, 14, 32));

// 6: the door, and who stands behind it
export const pane = picture(box(-52, -62, 104, 124, sky.light, 8));
/**
 * The shoulders end at y 62, the lower edge of `pane`, and the head reaches up to -54. The climb
 * behind the door counts on these numbers to begin out of sight.
 */
export const broad = picture(
  glow(
    path('M-50 62Q-54 6 -22 -2Q-32 -10 -30 -28Q-26 -54 0 -54T30 -28Q32 -10 22 -2Q54 6 50 62Z', mix(ink.base, sky.dark, 0.25)) +
      line('M-20 -50q10 -12 40 -2', ink.dark, 5),
  ),
);
export const knocks = picture(at(0, 0, write(0, 0, '咚咚', { size: 44, fill: yellow.base, rim: ink.deep, rimWidth: 10 }), 1, -12));
export const ribbon = picture(
  box(-92, -14, 184, 28, red.dark, 4) +
    box(-92, -14, 184, 20, red.base, 4) +
    at(
      0,
      0,
      path('M0 0Q26 -34 46 -14Q46 14 0 0ZM0 0Q-26 -34 -46 -14Q-46 14 0 0Z', red.dark) +
        path('M0 0L26 44L8 40L-2 10L-12 40L-30 42Z', red.dark) +
        dot(0, 0, 12, red.light),
    ) +
    at(0, -74, card(110, 58, write(0, -1, '开馆', { size: 40, fill: red.base }))),
);

// 7: nobody has ever been on the top
const heap: readonly (readonly [number, number, number, string, number])[] = [
  [-74, -22, 1, coral.base, -12],
  [70, -20, 1, teal.base, 14],
  [0, -24, 1.1, violet.base, 4],
  [-42, -60, 0.9, yellow.base, 18],
  [42, -62, 0.95, pink.base, -16],
  [0, -98, 0.84, blue.base, 10],
  [8, -134, 0.6, orange.base, -8],
];
/**
 * Takes a single colour string, as `heap` holds no whole tones, so the darker rim and the fold are
 * mixed from it with ink.
 */
const garment = (c: string): Svg =>
  path('M-60 26Q-70 -16 -30 -24Q0 -36 34 -24Q70 -12 58 26Q0 36 -60 26Z', mix(c, ink.deep, 0.22)) +
  path('M-54 20Q-62 -14 -28 -20Q0 -30 30 -20Q56 -12 48 18Q0 28 -54 20Z', c) +
  line('M-30 -4Q0 8 26 -4', mix(c, ink.deep, 0.2), 4);
/**
 * Drawn in the order of `heap`, whose rows are x, y, scale, colour and turn: the lower garments
 * come first and the upper ones lie over them. Both `laundry` and `summit` use this string, so the
 * pile keeps its shape when it gets its label.
 */
const mountain: Svg = shadow(250) + heap.map(([x, y, s, c, turn]) => at(x, y, garment(c), s, turn)).join('');
export const laundry = picture(mountain);
const tent = (x: number, y: number, c: typeof coral): Svg =>
  at(x, y, path('M-24 10L0 -26L24 10Z', c.dark) + path('M-20 9L0 -22L6 9Z', c.light) + path('M-5 10L0 -4L5 10Z', ink.deep));
/**
 * The snow is fitted to the topmost garment at 8, -134 and must follow it if the heap changes. The
 * flagpole stops at -152, below the snow's peak at about -164.
 */
export const summit = picture(
  mountain +
    path('M-30 -124Q-14 -166 8 -164T44 -122Q30 -134 18 -122T-6 -122T-30 -124Z', white.light) +
    // It got as far as the last camp.
    line('M104 -50V-152', walnut.dark, 5) +
    path('M102 -152L54 -137L102 -122Z', red.base) +
    tent(-58, -86, lime) +
    tent(62, -88, sky) +
    tent(-88, -38, red),
);

// 9: the end of the month
const onion: Svg =
  line('M-24 14L22 -18M-18 18L30 -6', green.base, 8) + oval(-26, 18, 11, 8, white.light) + line('M-34 22l-8 3M-30 26l-5 6', white.dark, 3);
/**
 * Painted from the inside outwards: body, shelves, onion, and the open door last. The bulb reaches
 * 26 below the onion's middle, so at -86 it ends at -60 and rests on the shelf at -58.
 */
export const fridge = picture(
  shadow(170) +
    box(-58, -234, 116, 234, white.dark, 12) +
    box(-50, -226, 100, 218, sky.deep, 8) +
    box(-46, -222, 92, 210, sky.light, 6) +
    [-166, -112, -58].map((y) => box(-46, y, 92, 6, sky.base)).join('') +
    at(0, -86, onion) +
    path('M58 -230L98 -214V10L58 -4Z', white.base) +
    path('M58 -230L98 -214V-150L58 -162Z', white.dark) +
    box(84, -130, 7, 40, grey.base, 3),
);

export const sold = picture(dot(0, 0, 40, red.dark) + dot(-1, -3, 36, red.base) + write(0, -2, '已售', { size: 30, fill: white.light }));
export const dearer = picture(
  at(
    0,
    0,
    path('M-70 -32H50L76 0L50 32H-70Z', red.dark) +
      path('M-66 -30H48L70 -1L48 25H-66Z', red.base) +
      dot(52, -2, 7, white.light) +
      write(-14, -3, '加价', { size: 42, fill: white.light }),
    1,
    -8,
  ),
);
/**
 * The wall runs down to y 410 and the floor starts at 320, so no gap can show between them, and
 * the floor hides the overlap. The nine stripes start 82 apart, the last covering x 296 to 336,
 * inside the right edge at 360.
 */
export const hall = picture(
  box(-360, -980, 720, 1390, coral.deep) +
    times(9, (i) => box(-360 + i * 82, -980, 40, 1390, coral.dark, 0, 'opacity=".5"')) +
    box(-360, 296, 720, 26, yellow.dark) +
    glow(path('M-60 -760H60L310 330Q0 400 -310 330Z', yellow.light, 'opacity=".28"')) +
    box(-360, 320, 720, 700, walnut.base) +
    glow(oval(0, 380, 320, 70, yellow.light, 'opacity=".4"')),
);
