/*
 * Draws the level's scenery, food, props and cards as SVG. Small functions return fragments of
 * markup, which are joined into one string and turned into a picture; whatever comes later in the
 * string covers what came before, so the order of the pieces matters. Backgrounds are 740 wide and
 * reach from -900 to 900, with y growing downwards. Things served on the crate stand near y 0, its
 * top, and rise into negative y.
 */
import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { at, box, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { pink, violet, sky, orange, yellow, coral, grey, ink, white, wood, sand, red, mint, cream, walnut, lime } = TONES;

/** High enough for the tallest phones. */
const [TOP, TALL] = [-900, 1800];
/**
 * The colours are spread evenly from top to bottom: five of them stop at 0, 0.25, 0.5, 0.75 and 1.
 * At least two are needed, since a single one would divide by zero. The box finds its gradient by
 * id, so each background brings its own.
 */
const wash = (id: string, ...colours: readonly string[]): Svg =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${colours.map((c, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="${c}"/>`).join('')}</linearGradient>` +
  box(-370, TOP, 740, TALL, `url(#${id})`);

/**
 * Here x is the middle and y the top of the shaft. The cap juts out 9 on both sides, so a width of
 * 96 gets a cap of 114, and the light falls from the left.
 */
const chimney = (x: number, y: number, w: number, dark: string, lit: string): Svg =>
  box(x - w / 2, y, w, 360, dark) +
  box(x - w / 2, y, w * 0.32, 360, lit) +
  box(x - w / 2 - 9, y - 22, w + 18, 30, dark, 6) +
  box(x - w / 2 - 9, y - 22, w * 0.44, 30, lit, 6);
const aerial = (x: number, y: number, colour: string): Svg => line(`M${x} ${y}v-120M${x - 34} ${y - 108}h68M${x - 24} ${y - 84}h48`, colour, 6);
/**
 * Nine houses, 78 wide and 86 apart, run from -380 to 386 and so fill the whole width.
 */
const town = (colour: string, window: string): Svg =>
  times(9, (i) => {
    // The remainder makes an uneven skyline that is the same each time: 90, 143, 196, 139 and so
    // on, and never 200 or more. Even the tallest house therefore ends below y 150, where the roof
    // hides its foot.
    const high = 90 + ((i * 53) % 110);
    return (
      box(-380 + i * 86, 130 - high, 78, 400, colour, 4) + times(3, (k) => box(-366 + i * 86 + (k % 2) * 30, 150 - high + k * 26, 14, 14, window, 2))
    );
  });
/**
 * The cross seams lie at 182, 207, 254, 323 and onwards, with growing gaps, and the long seams fan
 * out from the middle. Together they make the roof seem to come towards the viewer.
 */
const roof = (base: string, seam: string): Svg =>
  box(-370, 150, 740, 900, base) +
  times(8, (i) => line(`M-370 ${182 + i * i * 11 + i * 14}H370`, seam, 5)) +
  times(7, (i) => line(`M${-330 + i * 110} 150L${-620 + i * 206} 900`, seam, 4));

/** At the near edge: somebody else's chimney, with pigeons. */
const pigeon = (x: number, y: number, base: string, dark: string): Svg =>
  path(`M${x - 44} ${y}q0 -46 50 -50q34 0 30 34q-10 26 -80 16Z`, base) +
  dot(x + 26, y - 62, 19, base) +
  path(`M${x + 44} ${y - 64}l16 6l-17 5Z`, orange.base) +
  dot(x + 31, y - 66, 4, dark) +
  path(`M${x - 30} ${y - 8}q10 -30 42 -28q-6 26 -42 28Z`, dark);
/**
 * Both birds get y 440, the upper edge of the cap, because a pigeon is drawn upwards from its y.
 */
const near = (deep: string, dark: string, bird: string): Svg =>
  box(-380, 470, 330, 500, deep) + box(-396, 440, 362, 44, dark, 8) + pigeon(-290, 440, bird, deep) + pigeon(-150, 440, bird, deep);

export const dawn = picture(
  wash('dawn', violet.dark, violet.base, pink.base, coral.light, coral.light) +
    town(violet.deep, yellow.dark) +
    aerial(-20, 60, ink.base) +
    chimney(-290, -40, 96, violet.deep, violet.dark) +
    chimney(270, 10, 150, violet.deep, violet.dark) +
    roof(violet.dark, violet.deep) +
    near(ink.deep, ink.dark, violet.base),
);
/**
 * Town, aerial, chimneys and roof stand exactly where they do at dawn, so that only the light
 * differs between the two; whatever is moved in one has to move in the other. The wider, fainter
 * disc is the halo of the sun.
 */
export const sunrise = picture(
  wash('sunrise', sky.base, sky.light, yellow.light, orange.light, orange.base) +
    dot(-90, -130, 330, white.light, 'opacity=".35"') +
    dot(-90, -130, 262, white.light, 'opacity=".8"') +
    town(coral.dark, yellow.light) +
    aerial(-20, 60, coral.deep) +
    chimney(-290, -40, 96, coral.deep, coral.light) +
    chimney(270, 10, 150, coral.deep, coral.light) +
    roof(coral.base, coral.dark) +
    near(coral.deep, red.dark, grey.base),
);
/** As large as a hall, if one sits in it. */
export const carton = picture(
  box(-370, TOP, 740, TALL, wood.base) +
    path('M-370 -900L-250 -360V230L-370 560Z', wood.dark) +
    path('M370 -900L250 -360V230L370 560Z', wood.dark) +
    path('M-250 230H250L370 560V900H-370V560Z', sand.dark) +
    box(60, -300, 168, 56, yellow.light, 28) +
    path('M60 -280L-60 230H250L228 -280Z', yellow.light, 'opacity=".25"') +
    at(0, -400, write(0, 0, '五层猫城堡', { size: 64, fill: walnut.base }), 1, -4) +
    box(-370, TOP, 46, TALL, wood.dark),
);
/**
 * Here y is the top of the wall; roof and flag rise above it. The wall is 700 long so that its
 * foot ends below y 190, where the lawn of the castle picture covers it.
 */
const tower = (x: number, y: number, w: number): Svg =>
  box(x - w / 2, y, w, 700, pink.base, 10) +
  path(`M${x - w / 2 - 16} ${y}L${x} ${y - 96}L${x + w / 2 + 16} ${y}Z`, pink.dark) +
  times(4, (i) => box(x - 18, y + 34 + i * 90, 36, 48, violet.light, 18)) +
  box(x - 4, y - 130, 6, 40, yellow.dark) +
  path(`M${x + 2} ${y - 130}l34 12l-34 14Z`, yellow.base);
/**
 * Gate, door and sign share the middle x 250: 148 + 204 / 2 and 198 + 104 / 2. They have to be
 * moved together.
 */
export const castle = picture(
  wash('castle', sky.base, sky.light, pink.light) +
    tower(-250, -190, 120) +
    tower(250, -150, 130) +
    tower(-90, -290, 120) +
    tower(100, -330, 130) +
    box(-370, 190, 740, 900, lime.base) +
    path('M200 190H300L150 900H-150Z', sand.light) +
    box(148, 16, 204, 176, pink.dark, 8) +
    box(198, 68, 104, 124, walnut.base, 50) +
    at(250, 0, write(0, 44, '业主专用', { size: 40, fill: white.light })),
);
/**
 * Tiles measure 90 by 90. The last cross joint lies at -890 + 11 * 90 = 100, so the lowest row
 * ends exactly at the floor, at 190.
 */
export const clinic = picture(
  box(-370, TOP, 740, TALL, mint.light) +
    times(9, (i) => line(`M${-360 + i * 90} -900V190`, white.light, 5)) +
    times(12, (i) => line(`M-370 ${-890 + i * 90}H370`, white.light, 5)) +
    box(-370, 190, 740, 900, mint.base) +
    box(150, -260, 120, 120, white.light, 16) +
    box(196, -244, 28, 88, red.base, 4) +
    box(166, -214, 88, 28, red.base, 4) +
    [-290, 292]
      .map((x) => box(x - 60, 40, 120, 150, sky.base, 14) + line(`M${x - 34} 66l18 90M${x - 8} 62l18 96M${x + 20} 66l16 88`, cream.light, 7))
      .join(''),
);

/** The crate on which everything is served, and what is on it; its top lies at 0. */
export const crate = picture(
  box(-92, 0, 184, 104, wood.dark, 6) +
    times(3, (i) => box(-86, 6 + i * 33, 172, 26, wood.base, 4)) +
    oval(0, 108, 100, 10, ink.deep, 'opacity=".25"'),
);
const plate = oval(0, -8, 84, 20, white.dark) + oval(0, -14, 84, 19, white.light);
/**
 * A leaf grows from its own origin, which is why it can be turned about its foot. Those leaning
 * right are lighter.
 */
const leaf = (x: number, y: number, turn: number): Svg => at(x, y, path('M0 0Q-30 -32 0 -68Q30 -32 0 0Z', turn > 0 ? lime.base : lime.dark), 1, turn);
export const salad = picture(
  plate + leaf(-34, -14, -40) + leaf(30, -14, 40) + leaf(-12, -14, -12) + leaf(14, -14, 14) + dot(2, -34, 11, violet.deep),
);
export const breakfast = picture(
  plate +
    path('M-62 -22Q-66 -54 -20 -50Q14 -66 40 -48Q30 -40 44 -34Q34 -26 46 -18Q0 -4 -62 -22Z', white.light) +
    oval(-14, -36, 25, 16, yellow.base) +
    oval(-20, -41, 8, 4, yellow.light) +
    line('M70 -60L44 -18', grey.dark, 7),
);
export const tin = picture(
  path('M-90 0Q-100 -34 -64 -30H64Q100 -34 90 0Z', red.dark) +
    box(-50, -92, 100, 66, yellow.dark, 10) +
    oval(0, -92, 50, 13, yellow.light) +
    at(0, -56, write(0, 0, '￥998', { size: 28, fill: red.deep })),
);
/**
 * The remainder scatters the grains without chance: they lie 16, 45, 34 and 23 above the ground,
 * and so on.
 */
export const heap = picture(
  path('M-80 0Q-64 -74 -20 -78Q0 -104 30 -78Q70 -66 84 0Z', sand.base) + times(8, (i) => dot(-52 + i * 15, -16 - ((i * 29) % 40), 4, sand.dark)),
);
export const glass = picture(
  path('M-27 -78H27L20 0H-20Z', sky.light, 'opacity=".9"') + path('M-24 -44H24L20 0H-20Z', sky.dark) + line('M-17 -64l4 40', white.light, 5),
);
export const stand = picture(
  line('M0 0V-130M-34 4L0 -26L34 4', grey.deep, 8) +
    path('M-56 -182H56L50 -112H-50Z', ink.base) +
    box(-42, -172, 84, 48, white.light) +
    line('M-32 -148H32', ink.deep, 6),
);
/**
 * The same shape 6 lower, in a darker tone, gives the card its thickness. Of the four toes, the
 * outer two (i of 0 and 3) sit lower than the inner two.
 */
export const cardBack = picture(
  box(-90, -104, 180, 220, violet.deep, 22) +
    box(-90, -110, 180, 220, violet.base, 22) +
    box(-78, -98, 156, 196, violet.light, 16) +
    oval(0, 22, 38, 32, violet.dark) +
    times(4, (i) => oval(-48 + i * 32, i % 3 ? -32 : -14, 14, 19, violet.dark)),
);
/**
 * Its outline equals that of the back, so nothing jumps when the sides are swapped in mid-turn.
 */
export const cardFront = picture(
  box(-90, -104, 180, 220, orange.deep, 22) + box(-90, -110, 180, 220, orange.base, 22) + box(-78, -98, 156, 196, cream.light, 16),
);
/**
 * Larger than a card by 14 on each side; only this rim shows, as the glow lies underneath.
 */
export const cardGlow = picture(box(-104, -124, 208, 248, yellow.light, 32));
/** His application, in a flower pot. */
export const pot = picture(
  path('M-40 -96Q-66 -150 -24 -196Q-18 -160 0 -230Q44 -186 40 -150Q56 -160 50 -180Q84 -120 44 -90Z', orange.base) +
    path('M-22 -96Q-36 -128 -4 -160Q22 -136 26 -96Z', yellow.base) +
    path('M-64 -86H64L46 0H-46Z', coral.dark) +
    box(-74, -104, 148, 28, coral.base, 8) +
    at(28, -118, box(-26, -34, 52, 60, cream.light, 2) + line('M-14 -18h28M-14 -4h28', grey.dark, 4), 1, 18),
);
