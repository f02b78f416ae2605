import { picture } from 'art';
import { type Ramp, TONES } from 'art/palette';
import { at, box, cut, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { steam } from 'art/things/home-parts';

const { red, pink, yellow, teal, violet, white, ink, walnut, blue, green, orange, grey, sky } = TONES;

export const flower = (x: number, y: number, size: number, { base, light }: Ramp): Svg =>
  at(x, y, times(5, (i) => at(0, 0, oval(0, -13, 9, 12, i % 2 ? base : light), 1, i * 72)) + dot(0, 0, 7, yellow.base), size);

/** Whoever is in it has his chin here, above the ground. */
const CHIN = 166;

/** From one flower to the next. */
const APART = 58;
/** The cloth that grandmothers love, as wide as whatever is cut from it. */
const cloth = (ground: Ramp, petals: Ramp, w: number): Svg => {
  const columns = Math.ceil((2 * w) / APART) + 1;
  return (
    box(-w, -330, 2 * w, 350, ground.base) +
    times(columns * 6, (i) => {
      const [column, row] = [i % columns, Math.floor(i / columns)];
      const [x, y] = [-w + (column + (row % 2) / 2) * APART, 4 - row * APART];
      return (
        flower(x, y, 0.95 + ((i * 7) % 3) * 0.14, (column + row) % 3 ? petals : white) +
        path(`M${x + 20} ${y + 22}q16 -4 20 10q-16 4 -20 -10Z`, green.base)
      );
    })
  );
};

/** One coat over the other: `half` as wide, with a collar that leaves the face free. */
const layers = (outline: string, half: number, coats: readonly (readonly [Ramp, Ramp])[]): Svg =>
  cut(
    outline,
    coats
      .map(([ground, petals], i) => {
        // Each is open in front, and shows the one below.
        const gap = (half * (coats.length - 1 - i)) / coats.length;
        return i === coats.length - 1 ? at(0, 0, cloth(ground, petals, half)) : pairOf(cloth(ground, petals, half), gap, half);
      })
      .reverse()
      .join(''),
  );
const pairOf = (art: Svg, gap: number, half: number): Svg =>
  pair(cut(`M${gap} -330Q${gap + 26} -150 ${gap} 20H${half + 20}V-330Z`, art) + line(`M${gap} -330Q${gap + 26} -150 ${gap} 20`, white.light, 9));

const TIE =
  path(
    `M-12 ${-CHIN + 18}H12L15 ${-CHIN + 32}L8 ${-CHIN + 42}L20 ${-CHIN + 106}L0 ${-CHIN + 128}L-20 ${-CHIN + 106}L-8 ${-CHIN + 42}L-15 ${-CHIN + 32}Z`,
    blue.dark,
  ) + path(`M-13 ${-CHIN + 78}L15 ${-CHIN + 62}v14L-16 ${-CHIN + 94}Z`, yellow.base);
const SCARF =
  path(
    `M-62 ${-CHIN - 20}Q0 ${-CHIN + 18} 62 ${-CHIN - 20}Q70 ${-CHIN + 4} 58 ${-CHIN + 16}Q0 ${-CHIN + 46} -58 ${-CHIN + 16}Q-70 ${-CHIN + 4} -62 ${-CHIN - 20}Z`,
    green.dark,
  ) + times(5, (i) => line(`M${-44 + i * 22} ${-CHIN + 2 + Math.abs(i - 2) * -5}v18`, green.light, 7));
const feet = pair(path('M14 -10H44Q60 -10 60 4H14Z', walnut.dark));
/** What he takes to work, however far away his hand is. */
const bag = (x: number, y: number): Svg =>
  at(
    x,
    y,
    line('M-14 -2Q-14 -18 0 -18Q14 -18 14 -2', walnut.deep, 7) +
      box(-36, -2, 72, 50, walnut.base, 8) +
      box(-36, -2, 72, 20, walnut.dark, 8) +
      box(-7, 12, 14, 12, yellow.base, 3),
  );
const arms = (half: number, y: number, c: Ramp): Svg =>
  pair(line(`M${half - 12} ${y}L${half + 20} ${y + 8}`, c.dark, 44) + dot(half + 34, y + 12, 19, teal.base)) + bag(half + 36, y + 26);

const BALL = 'M-142 -140A142 142 0 0 0 142 -140C142 -196 112 -226 84 -226Q66 -176 0 -172Q-66 -176 -84 -226C-112 -226 -142 -196 -142 -140Z';
const BARREL = 'M-96 -120Q-106 -14 -70 -8H70Q106 -14 96 -120Q92 -196 66 -202Q50 -172 0 -168Q-50 -172 -66 -202Q-92 -196 -96 -120Z';
const ROLL = 'M-66 -150V-26Q0 -10 66 -26V-150Q60 -182 46 -186Q30 -168 0 -166Q-30 -168 -46 -186Q-60 -182 -66 -150Z';

/** Behind his head: hoods, one in the other. */
export const behind = {
  ball: picture(dot(0, -146, 142, red.dark) + dot(0, -206, 86, white.base) + dot(0, -206, 70, red.deep)),
  barrel: picture(oval(0, -186, 74, 62, white.base) + oval(0, -186, 60, 52, violet.deep)),
};
/** Before him: all that his mother has put on him. */
export const around = {
  ball: picture(
    feet +
      arms(134, -130, red) +
      layers(BALL, 150, [
        [red, pink],
        [teal, pink],
        [yellow, red],
        [violet, pink],
      ]) +
      TIE +
      at(0, -20, SCARF),
  ),
  barrel: picture(
    feet +
      arms(92, -130, violet) +
      layers(BARREL, 104, [
        [violet, pink],
        [yellow, red],
      ]) +
      SCARF +
      TIE,
  ),
  quilt: picture(
    feet +
      cut(ROLL, cloth(teal, pink, 70)) +
      line('M-68 -108Q0 -90 68 -108M-68 -62Q0 -44 68 -62', orange.dark, 10) +
      at(14, -92, line('M0 0l-14 30M0 0l18 28', orange.dark, 8)) +
      SCARF +
      TIE,
  ),
};

/** What comes flying: a coat is 156 wide around (0, 0). */
const COAT = 'M-22 -56Q0 -44 22 -56L46 -48L78 8L54 22L38 -6V56Q0 64 -38 56V-6L-54 22L-78 8L-46 -48Z';
/** Whatever is behind it. */
const hem = (outline: string): Svg => line(outline, white.light, 14);
const padded = (ground: Ramp) =>
  picture(
    hem(COAT) +
      cut(COAT, at(0, 130, cloth(ground, pink, 84))) +
      line('M0 -46V58', white.light, 8) +
      path('M-22 -56Q0 -44 22 -56L16 -30Q0 -24 -16 -30Z', white.base),
  );
/** What he sheds, and what is still to come: that is seen on red, too. */
export const coat = padded(red);
export const oneMore = padded(violet);
const QUILT = 'M-44 -42H44Q68 -42 68 0Q68 42 44 42H-44Z';
export const quilt = picture(
  hem(QUILT) +
    cut(QUILT, at(0, 130, cloth(teal, pink, 70))) +
    line('M2 -42Q20 0 2 42M42 -42Q60 0 42 42', orange.base, 9) +
    oval(-42, 0, 27, 42, white.base) +
    line('M-42 -30Q-24 -28 -24 0Q-26 30 -44 28Q-58 24 -58 0Q-56 -18 -44 -16Q-36 -14 -37 0Q-38 12 -45 10', pink.dark, 6),
);
export const woolly = picture(
  path('M-44 16Q-46 -40 0 -42Q46 -40 44 16Z', orange.base) +
    path('M0 -42Q46 -40 44 16H18Q20 -20 0 -42Z', orange.dark) +
    box(-52, 8, 104, 26, orange.light, 13) +
    times(6, (i) => line(`M${-40 + i * 16} 12v18`, orange.dark, 4)) +
    dot(0, -48, 15, white.light),
);

/** Over all that is hot, and before a pale ring. */
export const heat = picture(steam(0, 0, 0.9, red.base));
/** Broken open: by its skin alone it could be anything. */
export const potato = picture(
  at(
    0,
    14,
    path('M-56 12C-50 -20 -18 -32 12 -30C40 -28 60 -10 58 2C54 26 20 40 -12 38C-36 36 -52 26 -56 12Z', red.deep) +
      path('M-36 4C-22 -22 24 -26 42 -8C30 16 -12 24 -36 4Z', orange.base) +
      path('M-26 2C-14 -15 20 -18 32 -7C20 9 -10 14 -26 2Z', yellow.base),
    1,
    -10,
  ) + steam(0, -24, 0.8, red.base),
);

/** He has no trousers on. */
const blossom = flower(0, 22, 0.62, red);
export const JOHNS = (['legL', 'legR', 'shinL', 'shinR'] as const).map((bone) => ({ bone, art: blossom, isHigh: true }));

/** A barrel with fire in it, where potatoes are baked; its foot is at (0, 0). */
export const stove = picture(
  oval(0, 0, 66, 12, ink.dark, 'opacity=".25"') +
    path('M-56 0Q-64 -60 -52 -118H52Q64 -60 56 0Q0 12 -56 0Z', red.base) +
    path('M20 -118H52Q64 -60 56 0Q40 6 22 7Z', red.dark) +
    oval(0, -118, 52, 13, ink.deep) +
    oval(0, -118, 40, 8, orange.base) +
    box(-24, -62, 48, 40, ink.deep, 8) +
    path('M-16 -24Q-20 -44 -4 -54Q-2 -42 6 -48Q18 -38 14 -24Z', orange.base) +
    path('M-7 -24Q-8 -36 2 -40Q10 -32 7 -24Z', yellow.base),
);
/** She has all of them in view. (0, 0) is the middle of the window's lower edge. */
export const pane = picture(box(-58, -104, 116, 108, white.light, 8) + box(-48, -94, 96, 96, orange.light));
export const sill = picture(
  box(-62, 6, 124, 66, walnut.base, 8) +
    box(-62, 6, 124, 16, walnut.light, 6) +
    times(5, (i) => at(0, 4, path(`M${-60 + i * 25} 6q10 -22 24 0Z`, green.base) + flower(-48 + i * 24, -4, 0.5, i % 2 ? red : pink))),
);
const sign = (pole: number): Svg =>
  box(-5, -pole, 10, pole, grey.dark) +
  at(
    0,
    -pole,
    box(-88, -58, 176, 62, blue.dark, 10) + box(-82, -52, 164, 50, blue.base, 8) + write(0, -27, '地铁站', { size: 36, fill: white.light }),
  );
export const station = picture(sign(60));
export const entrance = picture(sign(270));

/** One that has been given a coat, and one that has found trousers. Both stand at (0, 0). */
const snow = (x: number, y: number, r: number): Svg =>
  dot(x, y, r, white.light) +
  path(
    `M${x + r * 0.3} ${y + r * 0.9}A${r} ${r} 0 0 0 ${x + r * 0.95} ${y - r * 0.2}Q${x + r * 0.7} ${y + r * 0.6} ${x + r * 0.3} ${y + r * 0.9}Z`,
    sky.light,
  );
const grin = pair(dot(13, -6, 5.5, ink.deep)) + path('M-4 0L34 7L-4 11Z', orange.base) + line('M-14 16Q0 28 16 15', ink.deep, 5);
const DRESSED = 'M-40 -128Q0 -112 40 -128Q78 -92 74 -20Q0 2 -74 -20Q-78 -92 -40 -128Z';
const dressed = (ground: Ramp, petals: Ramp): Svg =>
  snow(0, -56, 60) +
  snow(0, -154, 38) +
  at(0, -156, grin) +
  cut(DRESSED, cloth(ground, petals, 84)) +
  line('M0 -118V-8', white.light, 8) +
  pair(line('M58 -96L86 -122', ground.dark, 22) + dot(92, -128, 11, white.light));
/** Has nothing on yet; twigs for arms. */
const naked =
  pair(line('M44 -86L88 -124M72 -110L92 -104', walnut.dark, 7)) +
  snow(0, -56, 60) +
  snow(0, -154, 38) +
  at(0, -156, grin) +
  dot(0, -72, 6, ink.deep) +
  dot(0, -40, 6, ink.deep);
export const bare = picture(naked);
/** What warms one is not good for the other. */
export const warm = picture(naked + pair(dot(26, -146, 11, red.base)));
export const puddle = picture(path('M-78 -10Q-110 22 -36 24Q20 40 84 22Q116 0 78 -12Z', sky.base));
/** Twice as many coats, one ball on the other: with a carrot they would be a snowman. */
const ROUND = 'M-84 -84A84 84 0 1 1 84 -84A84 84 0 1 1 -84 -84Z';
export const twice = picture(
  cut(ROUND, at(0, 0, cloth(teal, pink, 90))) +
    at(
      0,
      -96,
      pair(dot(30, -14, 17, white.light) + dot(30, -14, 12, ink.deep)) +
        path('M-10 0L104 14L-10 30Z', orange.base) +
        line('M-34 40Q0 66 34 40', ink.deep, 9),
    ) +
    path('M-64 -154Q0 -134 64 -154L48 -214Q0 -228 -48 -214Z', blue.base) +
    path('M-72 -160Q0 -136 72 -160L70 -144Q0 -120 -70 -144Z', blue.dark),
);
export const snowmen = [picture(dressed(red, pink)), picture(dressed(yellow, red)), picture(dressed(violet, pink))];
export const thief = picture(
  path('M-44 -120H44L50 0H10L0 -76L-10 0H-50Z', blue.dark) +
    path('M4 -120H44L50 0H10L0 -76Z', blue.deep) +
    box(-46, -126, 92, 18, walnut.dark, 5) +
    box(-9, -126, 18, 18, yellow.base, 4) +
    at(0, -110, dressed(teal, pink)),
);

/** For things that are too large to go with their owners. */
export const label = picture(
  line('M0 0Q-20 -26 -8 -46', white.dark, 5) +
    path('M-50 0L-34 -20H70V66H-34L-50 46Z', yellow.base) +
    dot(-34, 22, 7, white.light) +
    write(16, 8, '行李', { size: 34, fill: ink.dark }) +
    box(-16, 32, 66, 7, ink.base) +
    box(-16, 46, 44, 7, ink.base),
);
