/** A fair, as somebody remembers it who has never bought anything there. */
import { picture } from 'art';
import type { Held } from 'art/figure/types';
import { stained } from 'art/light';
import { mix, ROLE, TONES } from 'art/palette';
import { person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, chance, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { note as banknote } from 'art/things/home-parts';
import { inCostume } from 'art/troupe';

const { white, grey, ink, cream, sand, wood, walnut, red, coral, pink, orange, yellow, green, teal, sky, violet } = TONES;

// the place
const temple = (x: number, y: number, scale: number, [roof, edge, wall, post]: readonly [string, string, string, string]): Svg => {
  // One tier of roof whose tips lie w to either side at height up; y counts downwards here. The
  // ridge is half as wide and 44 higher, and the second path lays the edge colour over the lower
  // rim. For eaves(150, -128) the tips are at x ±150, the ridge runs from -75 to 75 at y -172, and
  // the rim ends at y -112.
  const eaves = (w: number, up: number): Svg =>
    path(
      `M${-w} ${up}Q${-w * 0.72} ${up - 4} ${-w * 0.5} ${up - 44}H${w * 0.5}Q${w * 0.72} ${up - 4} ${w} ${up}L${w - 10} ${up + 16}H${10 - w}Z`,
      roof,
    ) +
    path(
      `M${-w} ${up}Q${-w * 0.72} ${up + 6} ${-w * 0.5} ${up + 4}H${w * 0.5}Q${w * 0.72} ${up + 6} ${w} ${up}L${w - 10} ${up + 16}H${10 - w}Z`,
      edge,
    );
  // Later shapes cover earlier ones, so the order matters: the lower roof reaches down to -112 and
  // hides the post tops at -120, and the upper one reaches -206 and hides the top of the wall at
  // -210. The foot is at y 0, so x and y say where the temple stands.
  return at(
    x,
    y,
    box(-96, -210, 192, 210, wall) +
      [-90, -34, 34, 90].map((foot) => box(foot - 7, -120, 14, 120, post)).join('') +
      box(-24, -92, 48, 92, ROLE.inside, 4) +
      eaves(150, -128) +
      eaves(112, -222),
    scale,
  );
};
/**
 * The four colours that a square is painted in. Its type is also the parameter type of square, so
 * a key added here is required of FINE too.
 */
const RAIN = {
  high: mix(ink.light, sky.dark, 0.35),
  low: mix(grey.light, sky.light, 0.4),
  stone: mix(grey.base, sky.dark, 0.25),
  joint: mix(grey.dark, sky.deep, 0.2),
};
const FINE = { high: sky.dark, low: cream.light, stone: sand.base, joint: wood.light };

/**
 * The gradient's id is made from the high colour without its first character, so two squares stay
 * apart only as long as their high colours differ. The stones are painted after far and cover it
 * from y -30 down, which cuts off the feet of temples, sunbeams and rainbow. The cross joints lie
 * at -8 + 13i², that is -8, 5, 44 and so on to 824, and the long ones spread from 62 apart to 190,
 * which gives the ground its depth.
 */
const square = ({ high, low, stone, joint }: typeof RAIN, far: Svg, ground: Svg): Svg =>
  `<linearGradient id="air${high.slice(1)}" x2="0" y2="1"><stop stop-color="${high}"/><stop offset="1" stop-color="${low}"/></linearGradient>` +
  box(-380, -920, 760, 940, `url(#air${high.slice(1)})`) +
  far +
  box(-380, -30, 760, 960, stone) +
  times(9, (i) => line(`M-380 ${-8 + i * i * 13}H380`, joint, 3 + i * 0.4, 'opacity=".55"')) +
  times(13, (i) => line(`M${(i - 6) * 62} -30L${(i - 6) * 190} 900`, joint, 3.4, 'opacity=".4"')) +
  ground;

/**
 * The lighter oval is smaller and shifted up and to the left, so a darker rim stays visible,
 * broadest at the lower right.
 */
const puddle = (x: number, y: number, w: number): Svg =>
  oval(x, y, w, w * 0.24, mix(sky.dark, ink.light, 0.4)) + oval(x - w * 0.08, y - w * 0.03, w * 0.8, w * 0.16, sky.light, 'opacity=".55"');
/**
 * Confetti, rain and coins all draw from this one source, in the order in which the module builds
 * them. An extra call in an earlier picture therefore changes which numbers the later ones get.
 */
const random = chance(7);
/**
 * In the order that temple unpacks: roof, edge, wall, post. The const assertion keeps it a tuple
 * of four, as the parameter demands; a plain array of strings would not fit.
 */
const gloomy = [mix(ink.light, grey.dark, 0.5), mix(ink.base, grey.dark, 0.5), mix(grey.base, sky.dark, 0.2), mix(grey.dark, ink.base, 0.3)] as const;
const cloud = (x: number, y: number, scale: number, fill: string): Svg =>
  at(x, y, path('M-120 30Q-150 -10 -104 -24Q-90 -74 -36 -58Q0 -100 46 -62Q102 -72 106 -22Q146 -8 120 30Z', fill), scale);

/**
 * Clouds alternate by index: the first and third hang at y -470 in the lighter mix, the second and
 * fourth at -380 in plain dark grey.
 */
export const rainy = flat(
  square(
    RAIN,
    [-300, -60, 190, 340].map((x, i) => cloud(x, -470 + (i % 2) * 90, 1.5, i % 2 ? grey.dark : mix(grey.dark, ink.light, 0.5))).join('') +
      temple(0, -26, 1, gloomy) +
      temple(-290, -26, 0.7, gloomy) +
      temple(290, -26, 0.7, gloomy),
    puddle(-150, 110, 90) + puddle(170, 240, 110) + puddle(-250, 520, 130) + puddle(120, 640, 150),
  ),
);

/**
 * From the outermost band inwards. The radii shrink by 20 from 350 to 250 while each stroke is 21
 * wide, so neighbours overlap by 1 and no gap shows between them.
 */
const bow = [red.light, orange.light, yellow.light, green.light, sky.base, violet.light];
const lamps = (y: number, n: number, size: number): Svg =>
  line(`M-380 ${y - 40}Q0 ${y + 60} 380 ${y - 40}`, walnut.dark, 4) +
  times(n, (i) => {
    // Spreads the lamps evenly from -330 to 330, so six of them hang 132 apart. It needs at least
    // two: with n = 1 this divides 0 by 0 and gives NaN.
    const x = -330 + (i * 660) / (n - 1);
    // The height of the cord at x, so that each lamp hangs on it. The curve above has its ends at
    // y - 40 and its control point at y + 60, which puts its middle at y + 10. At x = ±380 the
    // formula gives y - 40, at x = 0 it gives y + 10. Change the cord and this has to change with
    // it.
    const hang = y + 10 - (x / 380) ** 2 * 50;
    return at(
      x,
      hang,
      line('M0 0V14', walnut.dark, 3) +
        oval(0, 40, 30, 26, red.base) +
        oval(0, 40, 14, 26, red.light) +
        box(-13, 12, 26, 6, yellow.base, 2) +
        box(-13, 63, 26, 6, yellow.base, 2) +
        line('M0 70V88', yellow.dark, 4),
      size,
    );
  });
export const chain = picture(lamps(0, 6, 1.1));
/**
 * Seven beams, 30 degrees apart, each a triangle 0.08 radians to either side of its direction. The
 * sine is negated because y counts downwards. The confetti is passed as ground and so lies on the
 * stones, between y 20 and 780. The lamps come after the whole square and hang in front of it.
 */
export const fine = flat(
  square(
    FINE,
    times(7, (i) =>
      path(
        `M0 -20L${Math.round(Math.cos((i * Math.PI) / 6 - 0.08) * 900)} ${-Math.round(Math.sin((i * Math.PI) / 6 - 0.08) * 900)}L${Math.round(Math.cos((i * Math.PI) / 6 + 0.08) * 900)} ${-Math.round(Math.sin((i * Math.PI) / 6 + 0.08) * 900)}Z`,
        '#ffffff',
        'opacity=".2"',
      ),
    ) +
      bow.map((c, i) => line(`M${-350 + i * 20} 0A${350 - i * 20} ${350 - i * 20} 0 0 1 ${350 - i * 20} 0`, c, 21, 'opacity=".8"')).join('') +
      cloud(-250, -430, 0.9, white.light) +
      cloud(270, -390, 0.8, white.light) +
      temple(0, -26, 1, [red.base, yellow.base, coral.light, red.dark]) +
      temple(-290, -26, 0.7, [teal.base, yellow.base, cream.base, red.base]) +
      temple(290, -26, 0.7, [teal.base, yellow.base, cream.base, red.base]),
    times(40, () =>
      at(
        random() * 720 - 360,
        20 + random() * 760,
        box(-6, -3, 12, 6, [red.light, yellow.base, pink.base, teal.light][Math.floor(random() * 4)] ?? '', 2),
        1 + random() * 0.6,
        random() * 180,
      ),
    ),
  ) + lamps(-420, 6, 0.8),
);
/** Falls by this much and begins again. */
export const FALL = 640;
/**
 * Each streak is drawn four times, FALL apart, so that the picture can be moved by FALL and put
 * back without a visible jump. One at y 100 stands at -1180, -540, 100 and 740; after a fall of
 * 640 these are at -540, 100, 740 and 1380, and the places in view are filled as before.
 */
const streaks = times(30, () => {
  // Picked once for each streak, outside the inner loop: the four copies must share them, or the
  // repeat would show.
  const [x, y] = [random() * 760 - 380, random() * FALL];
  return times(4, (i) => line(`M${x} ${y + (i - 2) * FALL}l-9 46`, white.light, 4, 'opacity=".75"'));
});
export const rain = flat(streaks);

// what he has
export const note = picture(banknote(0, 0, 118));
/**
 * The shackle comes first, so the body covers its two ends. The same drawing hangs on the closed
 * purse and stands alone as the padlock.
 */
const lock: Svg =
  line('M-14 14V0Q-14 -14 0 -14T14 0V14', grey.dark, 8) +
  box(-24, 12, 48, 40, yellow.base, 8) +
  dot(0, 28, 6, ink.dark) +
  box(-3, 28, 6, 14, ink.dark, 2);
/** Nobody needs it any more. */
export const padlock = picture(lock);
const bag = (open: boolean): Svg =>
  path('M-52 -16C-84 40 -54 84 0 84C54 84 84 40 52 -16Z', walnut.base) +
  path('M-44 -10C-70 36 -50 70 -16 76C-36 50 -34 16 -22 -10Z', walnut.light) +
  (open
    ? path('M-56 -16L-40 -62H40L56 -16Z', ROLE.inside) + line('M-56 -16L-40 -64H40L56 -16', yellow.dark, 9)
    : box(-56, -26, 112, 16, yellow.dark, 8) + dot(-8, -34, 9, yellow.base) + dot(8, -34, 9, yellow.base)) +
  (open ? '' : lock);
/**
 * Both states share the two body paths, so laying the open one over the closed one changes the
 * neck and takes away the lock while the belly stays where it is.
 */
export const purse = picture(bag(false));
export const openPurse = picture(bag(true));
/**
 * One wing is drawn and pair supplies the other. The body comes afterwards and covers the seam
 * where they meet.
 */
export const moth = flat(
  pair(path('M2 0Q36 -40 46 -12Q48 12 20 12Q34 26 18 30Q4 26 2 8Z', cream.dark) + dot(26, -8, 6, walnut.light)) +
    oval(0, 4, 5, 15, walnut.dark) +
    line('M-2 -10Q-8 -24 -16 -26M2 -10Q8 -24 16 -26', walnut.dark, 3),
);

// what he wants
const puff = (list: readonly (readonly [number, number, number])[], grows = 0): Svg =>
  list.map(([x, y, r]) => dot(x, y, r + grows, '#000000')).join('');
/**
 * Paints the same balls three times: first dark and 5 larger in radius, then in the base colour,
 * then light, shrunk to 0.72 and moved 5 up and left. A ball of radius 40 gives 45, 40 and about
 * 28.6. Each pass is finished before the next starts, so the dark rim runs round the whole cloud
 * and not round each ball. The replace recolours what puff drew, so it relies on puff painting in
 * exactly #000000.
 */
const candy = (list: readonly (readonly [number, number, number])[]): Svg =>
  [
    [pink.dark, 5, 0, 3],
    [pink.base, 0, 0, 0],
    [pink.light, -0.3, -5, -5],
  ]
    .map(([colour, grows, x, y]) =>
      at(Number(x), Number(y), puff(list, Number(grows)).replace(/#000000/g, String(colour)), colour === pink.light ? 0.72 : 1),
    )
    .join('');
export const tuft = picture(
  line('M0 10V70', wood.light, 7) + at(0, -8, dot(-10, 2, 16, white.dark) + dot(10, 4, 14, white.dark) + dot(0, -10, 15, white.light)),
);
/**
 * Balls are given as x, y and radius. Within one pass they share a colour, so their order is free;
 * the large last one fills the middle.
 */
export const floss = picture(
  line('M0 30V104', wood.light, 9) +
    candy([
      [0, -44, 40],
      [-38, -20, 36],
      [38, -22, 36],
      [-22, 14, 34],
      [24, 14, 34],
      [0, -10, 44],
    ]),
);
/** His chin is (0, 0). It will be white one day. */
export const BEARD: Svg = candy([
  [-46, -26, 17],
  [46, -26, 17],
  [-44, 0, 24],
  [44, 0, 24],
  [-28, 26, 30],
  [28, 26, 30],
  [0, 22, 30],
  [-16, 54, 26],
  [16, 54, 26],
  [0, 78, 20],
  [-20, -12, 14],
  [20, -12, 14],
]);
/**
 * The same drawing in two forms: this one is for a sprite, while the raw BEARD can be built into
 * another drawing, as the icon does.
 */
export const beard = picture(BEARD);

const welly = (c: { light: string; base: string; dark: string }): Svg =>
  path('M-20 -86H18V-34Q48 -30 50 -8V0H-20Z', c.base) +
  path('M-20 -86H-6V0H-20Z', c.light) +
  box(-24, -92, 46, 14, c.dark, 6) +
  box(-22, -6, 74, 10, c.dark, 4);
/**
 * The second boot stands 4 lower and is painted later, so it comes out in front of the first.
 */
export const wellies = picture(shadow(120) + at(-30, 0, welly(yellow)) + at(26, 4, welly(yellow)));
/**
 * A jet of height h that rises from x, its tip leaning outwards by a tenth of h, with a drop 16
 * above the tip. For spurt(48, 96) the foot spans 36 to 60, the tip is at (57.6, -96) and the drop
 * at about (59.5, -112).
 */
const spurt = (x: number, h: number): Svg =>
  path(`M${x - 12} 0Q${x - 6} ${-h * 0.7} ${x + h * 0.1} ${-h}Q${x + 8} ${-h * 0.4} ${x + 12} 0Z`, sky.base) +
  dot(x + h * 0.12, -h - 16, 8, sky.light);
export const splash = flat(oval(0, 4, 118, 26, sky.dark) + oval(-6, 0, 92, 16, sky.light) + pair(spurt(48, 96) + spurt(84, 64) + spurt(108, 30)));

/**
 * Twelve points at steps of 30 degrees close the circle. With r = 70 their feet lie just inside
 * the disc of radius 72 that is painted afterwards, so no gap shows.
 */
const rays = (r: number, c: string): Svg => times(12, (i) => at(0, 0, path(`M-13 ${-r}L0 ${-r - 34}L13 ${-r}Z`, c), 1, i * 30));
const smile = pair(line('M14 -12q8 -12 16 0', orange.deep, 6)) + path('M-26 10Q0 44 26 10Z', red.dark) + pair(oval(42, 12, 10, 7, coral.base));
/**
 * The tail begins at y 64, inside the disc, and is painted before it, so the sun hides where it
 * starts.
 */
const ribbon = 'M0 64Q40 110 0 150T10 230';
export const kite = flat(
  dot(0, 0, 128, yellow.light, 'opacity=".35"') +
    line(ribbon, red.base, 10) +
    rays(70, orange.base) +
    dot(0, 0, 72, yellow.base) +
    dot(-8, -8, 60, yellow.light) +
    smile,
);
/**
 * The sun before it is paid for: nine dull rays at steps of 40 degrees, the whole head squeezed to
 * 0.86 in width, stretched to 1.08 in height and tilted by 14.
 */
export const limp = picture(
  line('M-70 -66Q-10 -40 0 -20', walnut.dark, 4) +
    line('M0 50Q-12 90 4 120T-4 170', coral.dark, 9) +
    at(
      0,
      0,
      times(9, (i) => at(0, 0, path('M-12 -46L4 -70L12 -46Z', sand.dark), 1, i * 40 + 8)) +
        path('M-50 -10Q-44 -54 4 -50Q52 -44 48 8Q40 54 0 56Q-40 58 -50 -10Z', sand.base) +
        pair(line('M12 -4h14', wood.deep, 5)) +
        line('M-16 26Q0 14 16 26', wood.deep, 5),
      [0.86, 1.08],
      14,
    ),
);

/**
 * Shared by the bare board and the one with the dragon, so swapping them leaves the slab in place.
 */
const slab =
  shadow(190) +
  box(-88, -30, 176, 30, wood.dark, 8) +
  path('M-84 -30L-66 -110H66L84 -30Z', white.base) +
  path('M-84 -30L-66 -110H-40L-56 -30Z', white.light);
export const board = picture(slab + line('M-20 -70Q0 -86 20 -70T50 -66', white.dark, 4));
const sugar: Svg = stained(prop('dragon', 150), yellow.dark, 0.8);
export const dragon = picture(slab + at(0, -68, sugar));
/** For the hand: the dragon stays on top, wherever the arm goes. */
export const lolly: Held = {
  art: at(16, 32, line('M0 0V-110', wood.light, 8) + at(0, -150, stained(prop('dragon', 110), yellow.dark, 0.8)), 0.15),
  size: 213,
  grip: [16, 30],
  turn: -30,
};

/**
 * Posts, then the dark cloth, then whatever is on the screen. Both users draw their screen 8
 * inside the cloth, which leaves it as a border. The posts end at y 4 and poles goes on from y 0
 * at the same x, so there is no break between them.
 */
const sheet = (screen: Svg): Svg =>
  pair(box(112, -196, 12, 200, walnut.base, 4)) + path('M-118 -190Q0 -178 118 -190L114 -46Q0 -34 -114 -46Z', walnut.dark) + screen;
export const bedding = picture(
  sheet(
    path('M-110 -182Q0 -170 110 -182L106 -54Q0 -42 -106 -54Z', grey.light) +
      line('M-60 -174Q-50 -110 -64 -54M20 -172Q34 -110 18 -48M76 -176Q70 -120 80 -56', grey.base, 5),
  ),
);
/** Below the screen, down to the ground. */
export const poles = flat(pair(box(112, 0, 12, 156, walnut.base, 4)));
/** The hero has a nose that runs in the family. */
export const film = picture(
  sheet(
    path('M-110 -182Q0 -170 110 -182L106 -54Q0 -42 -106 -54Z', orange.light) +
      dot(-58, -140, 24, yellow.light) +
      path('M-109 -90Q0 -110 107 -84L106 -54Q0 -42 -106 -54Z', coral.base),
  ) +
    at(14, -86, stained(prop('horse', 150), white.light, 0.75)) +
    at(2, -82, person(inCostume('grandpa', 'hero', { age: 'adult', beard: 'moustache' }), { pose: 'ride', mood: 'smug', grounded: false }), 0.3),
);

/** Of bricks, behind the one dry roof: what stands on it is at the height of the eaves. */
export const oven = flat(
  box(-60, 0, 120, 120, grey.dark) +
    times(4, (row) => line(`M-60 ${36 + row * 26}H60${row % 2 ? `M-30 ${36 + row * 26}v-26m60 0v26` : `M0 ${36 + row * 26}v-26`}`, grey.base, 4)) +
    box(-76, -8, 152, 18, walnut.base, 6),
);
export const eyes = flat(pair(oval(17, 0, 11, 13, white.light) + dot(15, 2, 6, ink.deep)));
/**
 * The hanging end is painted first, so the loop covers where it begins.
 */
export const scarf = picture(
  path('M10 6L34 70L6 78L-4 10Z', red.dark) + path('M-48 -12Q-54 14 -28 20Q0 26 28 20Q54 14 48 -12Q0 8 -48 -12Z', red.base),
);
export const sack = picture(
  path('M-74 0Q-84 -92 -30 -116Q10 -138 44 -104Q90 -60 76 0Z', sand.dark) +
    path('M-74 0Q-80 -80 -34 -108Q-50 -50 -30 0Z', sand.base) +
    line('M20 -112Q8 -60 24 -6', wood.dark, 5),
);

// what he calls sensible
export const roof = picture(
  pair(box(104, -200, 12, 206, grey.deep, 4)) +
    box(-106, -176, 212, 176, ink.dark, 0, 'opacity=".35"') +
    path('M-126 -184L-100 -240H100L126 -184Z', grey.dark) +
    box(-126, -186, 252, 16, grey.deep, 4) +
    box(-54, -230, 108, 36, white.base, 6) +
    write(0, -212, '划算', { size: 30, fill: grey.deep }),
);
/** On the cover: grey as it is, it might be any book. */
export const accounts = flat(box(-20, -88, 50, 50, white.base, 6) + write(5, -63, '账', { size: 42, fill: red.dark }));
/**
 * Top and height use the same remainder, so all the bars end at y 10 whatever their height. The
 * heights come out as 50, 87, 74, 61 and 98: uneven, yet the same each time.
 */
export const columns = flat(times(5, (i) => box(-70 + i * 30, -40 - ((i * 37) % 50), 20, 50 + ((i * 37) % 50), grey.dark, 3)));

// at home
export const frame = picture(
  box(-176, -230, 352, 460, yellow.dark, 18) + box(-168, -222, 336, 444, yellow.base, 14) + box(-148, -202, 296, 404, walnut.dark, 8),
);
/**
 * The names follow the order of the list: index 0 is RAIN with the gloomy temple, index 1 is FINE
 * with the bright one. The index also keeps the two gradient ids apart. Each view is 284 by 392,
 * which leaves 6 of the frame's dark inside visible all round.
 */
export const [greyFair, fineFair] = [RAIN, FINE].map(({ high, low, stone }, i) =>
  flat(
    `<linearGradient id="f${i}" x2="0" y2="1"><stop stop-color="${high}"/><stop offset="1" stop-color="${low}"/></linearGradient>` +
      box(-142, -196, 284, 392, `url(#f${i})`) +
      temple(0, 70, 0.8, i ? [red.base, yellow.base, coral.light, red.dark] : gloomy) +
      box(-142, 66, 284, 130, stone),
  ),
);
export const bill = picture(
  box(-74, -96, 148, 192, walnut.dark, 8) +
    box(-64, -86, 128, 172, cream.light, 3) +
    write(0, -62, '账单', { size: 30, fill: red.dark }) +
    times(4, (i) => line(`M-50 ${-34 + i * 20}H10M30 ${-34 + i * 20}H50`, grey.dark, 5)) +
    line('M-50 48H50', red.base, 4) +
    write(0, 68, '值！', { size: 34, fill: red.base }),
);
export const heap = picture(
  shadow(680) +
    path('M-340 6Q-330 -70 -236 -96Q-190 -190 -80 -206Q0 -226 90 -204Q200 -180 240 -92Q330 -66 340 6Z', yellow.dark) +
    times(90, (i) => {
      // Coins climb by 2.4 each, from y 0 to -213.6, so the later and higher ones overlap those
      // below. Only x is left to chance.
      const [x, y] = [random() * 640 - 320, -((i * 2.4) % 216)];
      // Keeps a coin if it lies within an ellipse 330 wide to either side and 232 high, less 20
      // for the coin's own breadth. At y 0 that allows x up to 310, at y -213.6 about 109. The
      // height must stay above the largest climb, or the root would be taken of a negative number.
      const isOn = Math.abs(x) < 330 * Math.sqrt(1 - (y / 232) ** 2) - 20;
      return isOn
        ? at(x, y, oval(0, 4, 25, 13, orange.dark) + oval(0, 0, 25, 13, yellow.base) + oval(-2, -1, 15, 7, yellow.light), 1, random() * 30 - 15)
        : '';
    }),
);
/** All that he has, for the hand. */
const spread = times(5, (i) => at(16, 30, at(0, -14, banknote(0, 0, 26, 90)), 1, (i - 2) * 22));
/**
 * The five notes turn about (16, 30) from -44 to 44 degrees. The grip is 2 from that point, so
 * they fan out of the fist.
 */
export const savings = { art: spread, size: 150, grip: [16, 28] } as const;
const stitches = (y: number): Svg => line(`M-262 ${y}H262`, wood.light, 4, 'stroke-dasharray="14 12"');
export const walletBack = picture(box(-290, -70, 580, 240, walnut.deep, 26));
/**
 * The front of the pocket, apart from walletBack so that notes can be placed between the two and
 * seem to stick out. Its upper edge sags by 22 in the middle.
 */
export const wallet = picture(
  path('M-290 0Q0 44 290 0V260H-290Z', walnut.base) +
    path('M-290 0Q0 44 290 0V16Q0 60 -290 16Z', walnut.light) +
    stitches(52) +
    dot(0, 62, 17, yellow.dark) +
    dot(-2, 60, 13, yellow.base),
);
