/** A wishing fountain, cut open, and whatever is needed below. */
import { picture, thingPicture } from 'art';
import type { Held } from 'art/figure';
import { glow } from 'art/light';
import { mix, ROLE, TONES } from 'art/palette';
import { at, box, chance, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, ink, cream, wood, red, orange, yellow, teal, sky, blue, violet, pink, green, mint } = TONES;

/** Open by now. */
export const can: Held = { art: at(16, 31, thingPicture('cola', { look: 'shut' }).svg(), 32 / 120), size: 72, grip: [16, 20] };

/**
 * The deep disc lies 4 lower and gives the coin its thickness. The whole drawing is turned, edge
 * included, so only small turns keep the shade below.
 */
const coin = (turn: number, c = yellow): Svg =>
  at(0, 0, dot(0, 4, 20, c.deep) + dot(0, 0, 20, c.dark) + dot(-1, -1, 16.5, c.base) + line('M-4 -6L1 -9V8M-5 8H7', c.dark, 4), 1, turn);
/** They shine from below: whoever throws money in gets light for it. */
const coins = (w: number, high: number, seed: number): Svg => {
  // Each coin takes four numbers in a row, for x, y, turn and flatness. One call more or less, or
  // another order, changes all coins after it.
  const random = chance(seed);
  // Rounded up, so that the height is covered: 100 needs 7 rows of 15.
  const rows = Math.ceil(high / 15);
  // Odd rows are shifted by 15, about half the distance of 31 between coins, and so close the gaps
  // of the row above. Rows run from the top down, so lower coins lie in front.
  return times(rows, (row) =>
    times(w / 31 + 2, (i) =>
      at(-w / 2 + i * 31 + (row % 2) * 15 + random() * 12 - 18, row * 15 + random() * 8, coin(random() * 70 - 35), [1, 0.62 + random() * 0.3]),
    ),
  );
};

/** The water between its surface and the heap of coins; the floor lies at (0, 0), and the surface so much above. */
export const water = (up: number) =>
  picture(
    glow(
      `<linearGradient id="deep${up}" x2="0" y2="1"><stop stop-color="${sky.base}"/><stop offset=".55" stop-color="${mix(teal.base, blue.base, 0.4)}"/><stop offset="1" stop-color="${mix(blue.dark, teal.dark, 0.5)}"/></linearGradient>` +
        box(-364, -up, 728, up + 60, `url(#deep${up})`) +
        times(5, (i) => path(`M${-300 + i * 150} ${-up}h70l-70 ${up}h-110Z`, white.light, 'opacity=".1"')) +
        oval(0, 10, 420, up * 0.42, yellow.light, 'opacity=".34"') +
        line(`M-364 ${-up}H364`, white.light, 7, 'opacity=".85"') +
        line(`M-364 ${-up + 14}H364`, white.light, 3, 'opacity=".4"'),
    ),
  );
/** A thousand wishes; their upper edge is at (0, 0). */
export const heap = (high: number) => picture(glow(box(-364, 24, 728, high, yellow.deep) + coins(760, high, 7)));

/** It floats up from the tip of his chin, which is at (0, 0), to the surface so far above. */
export const strand = (up: number) =>
  picture(
    path(`M-46 -18C-110 -30 -130 ${-up * 0.5} -158 ${-up + 6}H-84C-74 ${-up * 0.6} -40 ${-up * 0.32} 26 6Q0 22 -46 -18Z`, white.dark) +
      path(`M-42 -20C-100 -34 -122 ${-up * 0.5} -150 ${-up + 6}H-102C-92 ${-up * 0.6} -60 ${-up * 0.3} 10 4Q-10 10 -42 -20Z`, white.light) +
      // Hair, and not a wing: it has strands, and they part here and there.
      times(5, (i) =>
        line(
          `M${-44 + i * 13} ${-16 + i * 3}C${-104 + i * 13} ${-up * 0.24} ${-92 + i * 9} ${-up * 0.44} ${-124 + i * 11} ${-up * 0.62}T${-146 + i * 14} ${-up + 8}`,
          i % 2 ? white.deep : grey.base,
          4,
        ),
      ),
  );
/**
 * A curl that leaves from just above (0, 0) and points up, `w` wide to each side. Since it turns
 * around (0, 0), sixteen of them at 22.5 degrees close a full ring.
 */
const lock = (c: string, w: number): Svg => path(`M0 -20C${-w} -40 ${-w} -96 -14 -126Q6 -112 4 -96C${w} -80 ${w} -40 0 -20Z`, c);
/** And there it lies like a water lily: a ring of curls, seen from the side. */
export const lily = picture(
  at(
    0,
    4,
    times(16, (i) => at(0, 0, lock(white.deep, 26), 1.02, i * 22.5)),
    [1, 0.3],
  ) +
    at(
      0,
      -3,
      times(16, (i) => at(0, 0, lock([white.light, white.base, white.dark][i % 3] ?? '', 24), 1, i * 22.5 + 8)) + dot(0, 0, 70, white.light),
      [1, 0.3],
    ),
);

/**
 * White goes below in full, and red dashes of the same width above it, 14 long with gaps of 12.
 * The fill is 'none', for SVG would otherwise fill the bend of an open path.
 */
const striped = (d: string): Svg => line(d, white.light, 15) + path(d, 'none', `stroke="${red.base}" stroke-width="15" stroke-dasharray="14 12"`);
/** All that he sees is money. */
const eye = dot(0, 0, 31, white.light) + dot(0, 2, 15, ink.deep) + dot(-5, -4, 5, white.light);
/**
 * Each is 31 in radius and stands 31 from the middle, so the two just touch.
 */
export const eyes = picture(at(-31, 0, eye) + at(31, 0, eye));
/**
 * The strap comes first and the frame covers its middle. The glass is not transparent, so his eyes
 * have to be a picture of their own that Hider lays above it.
 */
export const mask = picture(
  line('M-78 -6H78', ink.deep, 16) +
    path('M-72 -40H72Q80 -40 78 -24L70 22Q66 40 46 40H22Q12 40 0 26Q-12 40 -22 40H-46Q-66 40 -70 22L-78 -24Q-80 -40 -72 -40Z', red.dark) +
    path('M-62 -31H62Q68 -31 66 -20L59 18Q56 30 42 30H26Q16 30 0 12Q-16 30 -26 30H-42Q-56 30 -59 18L-66 -20Q-68 -31 -62 -31Z', sky.light),
);
/**
 * (0, 0) is the end at his mouth; from there it goes 72 to the side and then up to 262.
 */
export const straw = picture(striped('M0 0C44 8 70 -2 72 -40V-262'));
/**
 * Twelve teeth, 8.7 apart, run from -50 to about 51 and stay within the back, which ends at 54.
 * One more would stick out.
 */
const toothed: Svg = box(-54, -17, 108, 18, orange.base, 8) + times(12, (i) => box(-50 + i * 8.7, -4, 5, 30, orange.dark, 2));
export const comb = picture(toothed);
export const shortStraw = picture(at(0, 0, striped('M-16 44L6 -20L34 -34')));

/**
 * It looks to the left: the eye is at -22, the tail reaches out to 78. Tail and fin come before
 * the body, which hides where they begin.
 */
export const goldfish = picture(
  path('M34 0Q70 -36 78 -24Q66 -2 76 22Q62 30 34 0Z', orange.dark) +
    path('M-8 -18Q10 -42 28 -16Z', orange.dark) +
    path('M-44 2Q-20 -26 14 -20Q38 -12 40 0Q34 18 6 22Q-26 22 -44 2Z', orange.base) +
    path('M-44 2Q-20 -26 14 -20Q-10 -10 -14 6Q-26 10 -44 2Z', yellow.base) +
    dot(-22, -3, 7, white.light) +
    dot(-24, -3, 4, ink.deep),
);
/**
 * The lighter box is 6 narrower and 4 lower in height than the deep one below it, from the same
 * corner, which leaves a shaded edge at the right and the bottom.
 */
export const suitcase = picture(
  line('M-11 -8V-20H11V-8', ink.dark, 5) +
    box(-30, -10, 60, 40, violet.deep, 7) +
    box(-30, -10, 54, 36, violet.base, 7) +
    line('M-17 -10V28M17 -10V28', yellow.base, 6),
);
/**
 * The white fish is one outline that passes (12, 0) twice: the body lies left of that point, the
 * tail right of it.
 */
export const fishFood = picture(
  box(-34, -42, 68, 84, teal.dark, 12) +
    box(-34, -42, 54, 80, teal.base, 12) +
    box(-37, -48, 74, 18, yellow.base, 7) +
    at(2, 4, path('M-22 0Q-4 -18 12 0L24 -11V11L12 0Q-4 18 -22 0Z', white.light)) +
    write(0, 30, '鱼食', { size: 20, fill: white.light }),
);

/** From the end of the long straw into somebody else's tea. */
export const sips = picture(striped('M2 6V0Q0 -34 31 -34T61 0V88'));
/**
 * At size 9 it is there to be noticed and not to be read. It says that a failed wish is not
 * refunded.
 */
export const smallPrint = picture(glow(write(0, 0, '许愿不成，概不退款', { size: 9, fill: white.light })));
/**
 * The same eight characters as in `smallPrint`, at 34 instead of 9, so a change of wording belongs
 * in both. The handle is drawn first, and its inner end disappears under the rim.
 */
export const readable = picture(
  line('M52 52L104 108', ink.deep, 22) +
    dot(0, 0, 92, ink.dark) +
    dot(0, 0, 78, sky.light) +
    write(0, -18, '许愿不成', { size: 34, fill: red.dark }) +
    write(0, 22, '概不退款', { size: 34, fill: red.dark }) +
    path('M-56 -34Q-40 -60 -12 -64', white.light),
);
/**
 * The ring needs its fill of "none": SVG fills a circle with black by default, and that would hide
 * the pale disc below.
 */
export const profit = picture(
  glow(
    dot(0, 0, 62, sky.light, 'opacity=".6"') +
      `<circle r="62" fill="none" stroke="${white.light}" stroke-width="5"/>` +
      dot(-26, -30, 9, white.light) +
      write(0, 2, '¥8888', { size: 36, fill: violet.deep }),
  ),
);
/**
 * Made like `profit`, only without a sum in it, and with its middle at (0, 0) as well.
 */
export const bubble = picture(
  glow(
    `${dot(0, 0, 12, sky.light, 'opacity=".55"')}<circle r="12" fill="none" stroke="${white.light}" stroke-width="3"/>${dot(-4, -5, 3, white.light)}`,
  ),
);
/**
 * Nine puffs at 40 degrees close the circle. As nine is a multiple of the three colours, no two
 * neighbours are alike, not even where the last meets the first. The disc of 104 covers their
 * inner halves and leaves a calm ground for the word.
 */
export const burp = picture(
  glow(
    times(9, (i) => at(0, 0, dot(0, -92, 50, [mint.light, sky.light, mint.base][i % 3] ?? ''), 1, i * 40)) +
      dot(0, 0, 104, mint.light) +
      write(0, 0, '嗝！', { size: 96, fill: green.deep }),
  ),
);

const SCRATCHED = { size: 78, fill: orange.deep };
/**
 * The name comes last, because SVG paints in order and the discs would cover it. The lowest disc,
 * 9 further down, is the edge of the coin; the inner ones sit 3 up and left, so the rim looks
 * wider at the lower right.
 */
const coinOf = (name: Svg) =>
  picture(dot(0, 9, 78, yellow.deep) + dot(0, 0, 78, yellow.dark) + dot(-3, -3, 67, yellow.base) + dot(-3, -3, 56, yellow.light) + name);
/** In his own hand it was always something special. */
export const ownCoin = coinOf(write(0, 0, '钱', SCRATCHED));
/** Whoever looks for it on the bottom finds these. */
export const othersCoins = [coinOf(write(0, 0, '李', SCRATCHED)), coinOf(write(0, 0, '王', SCRATCHED)), coinOf(write(0, 0, '赵', SCRATCHED))];
/**
 * Twelve rays at 30 degrees go all around. They start at 90, inside the disc of 112, so no gap
 * shows between disc and rays.
 */
export const shine = picture(
  glow(
    times(12, (i) => at(0, 0, path('M-12 -90L0 -170L12 -90Z', cream.light, 'opacity=".75"'), 1, i * 30)) +
      dot(0, 0, 112, cream.light, 'opacity=".4"'),
  ),
);

/** As many pearls as he has dreams left. */
export const glass = picture(
  path('M-44 -128H44L33 0H-33Z', white.light, 'opacity=".5"') +
    path('M-39 -96H39L31 -3H-31Z', mix(wood.light, cream.base, 0.4)) +
    path('M-39 -96H39L38 -84H-38Z', cream.light) +
    box(-49, -138, 98, 15, pink.base, 7) +
    line('M14 -130L32 -190', pink.dark, 11),
);
/**
 * It is 19 across, and Tea sets them 21 apart, so they lie close without overlapping.
 */
export const pearl = picture(dot(0, 0, 9.5, ink.deep) + dot(-3, -3, 3, ink.light));
/**
 * It spans -364 to 364, the same width as the water, the heap and the mall, so their sides line
 * up.
 */
export const rim = picture(box(-364, -26, 728, 40, grey.dark, 8) + box(-364, -30, 728, 34, white.dark, 8) + box(-364, -30, 728, 10, white.light, 5));

const LIT = { size: 36, fill: white.light };
/**
 * `x` is the middle of the shop, and its floor is at 0. The goods fill three columns on three
 * shelves: with a width of 200 they stand at -62, 0 and 62. Their middle is 12 above a shelf and
 * their radius 11, so they rest on it. `name` must be written around y = -233, the middle of the
 * board that runs from -262 to -204.
 */
const shop = (x: number, w: number, name: Svg, c: typeof red): Svg =>
  at(
    x,
    0,
    box(-w / 2, -250, w, 250, mix(ink.deep, c.deep, 0.3), 8) +
      glow(box(-w / 2 + 12, -190, w - 24, 190, mix(yellow.light, c.light, 0.35), 6)) +
      times(3, (i) => box(-w / 2 + 22, -150 + i * 46, w - 44, 6, c.dark)) +
      times(9, (i) => dot(-w / 2 + 38 + (i % 3) * ((w - 76) / 2), -162 + Math.floor(i / 3) * 46, 11, [c.base, c.dark, white.light][i % 3] ?? '')) +
      glow(box(-w / 2 - 6, -262, w + 12, 58, c.base, 12)) +
      glow(name),
  );
/** The mall behind it in the evening; its floor is at (0, 0). */
export const mall = picture(
  box(-364, -1000, 728, 1060, ink.deep) +
    times(6, (i) => box(-364, -980 + i * 120, 728, 5, ink.dark) + box(-364 + i * 146, -1000, 5, 740, ink.dark)) +
    times(14, (i) => glow(dot(-330 + ((i * 137) % 660), -960 + ((i * 71) % 560), 4, yellow.light))) +
    box(-364, -290, 728, 350, ink.dark) +
    shop(-228, 200, write(0, -233, '面包', LIT), orange) +
    shop(4, 200, write(0, -233, '奶茶', LIT), pink) +
    shop(236, 200, write(0, -233, '玩具', LIT), teal),
);
/**
 * The cords end at -64, a little below the upper edge of the board, which is drawn after them and
 * hides their ends.
 */
export const sign = picture(
  line('M-90 -560V-64M90 -560V-64', grey.dark, 7) +
    box(-142, -72, 284, 126, wood.deep, 22) +
    box(-142, -78, 284, 124, red.base, 22) +
    `<rect x="-130" y="-66" width="260" height="100" rx="14" fill="none" stroke="${yellow.base}" stroke-width="5"/>` +
    write(0, -18, '许愿池·灵', { size: 48, fill: yellow.light }),
);
/**
 * Cords and boards measure the same as in `sign`, so one can take the place of the other without a
 * jump; keep them alike. The front praises the wishing pool for working, and this side adds
 * "sometimes".
 */
export const signBack = picture(
  line('M-90 -560V-64M90 -560V-64', grey.dark, 7) +
    box(-142, -72, 284, 126, wood.deep, 22) +
    box(-142, -78, 284, 124, wood.base, 22) +
    write(0, -18, '有时候', { size: 52, fill: cream.light }),
);

/** Ten compartments. */
export const stall = picture(
  box(-364, -120, 728, 900, wood.dark) +
    box(-364, -120, 728, 16, wood.light) +
    times(2, (row) =>
      times(5, (i) => box(-343 + i * 139, -92 + row * 106, 130, 98, cream.dark, 14) + box(-343 + i * 139, -86 + row * 106, 130, 92, cream.light, 14)),
    ) +
    times(9, (i) => path(`M${-364 + i * 81} 128h81v42q-40 36 -81 0Z`, i % 2 ? red.base : white.light)) +
    box(-364, 120, 728, 12, red.dark) +
    write(-90, 240, '一元店 · 试用免费', { size: 42, fill: cream.light }),
);
export const floats = picture(box(-33, -15, 66, 30, yellow.light, 6) + write(0, 0, '包浮', { size: 24, fill: red.dark }));
/**
 * At 800 it is wider than the 728 of the scenery, so nothing shows beside it. The two lines read
 * together as "no refunds".
 */
export const refund = picture(
  box(-400, -900, 800, 1800, cream.light) +
    write(0, -330, '概不', { size: 300, fill: red.base }) +
    write(0, 10, '退款', { size: 300, fill: red.base }) +
    box(-400, 500, 800, 500, ROLE.paperEdge),
);

/** A white glove holds it from above; the bag hangs around (0, 0). */
const BAG = 'M-190 -170C-210 120 -150 290 0 290C150 290 210 120 190 -170';
/**
 * The path is left open at the mouth, and the Z added below closes it for the fill. The glove is
 * painted after the pole and so seems to grip it.
 */
export const net = picture(
  line('M-196 -170L0 -420L196 -170', teal.dark, 12) +
    path(`${BAG}Z`, sky.light, 'opacity=".5"') +
    line('M0 -420V-1500', wood.dark, 30) +
    line('M-5 -420V-1500', wood.base, 16) +
    at(
      0,
      -430,
      box(-74, -120, 148, 130, white.dark, 40) +
        box(-74, -124, 140, 124, white.light, 40) +
        times(3, (i) => line(`M-70 ${-88 + i * 32}H40`, white.dark, 7)) +
        box(-54, -176, 108, 64, red.base, 16),
    ),
);
/**
 * It shares its origin with `net`: with both at one place, whatever stands between the two
 * pictures looks caught. The five long strings draw together downwards, from 150 at the mouth to
 * 60 at the bottom. The ring comes last and crosses over them, and without a fill its opening
 * stays clear.
 */
export const mesh = picture(
  times(5, (i) => line(`M${-150 + i * 75} -170Q${-170 + i * 85} 90 ${-60 + i * 30} 276`, white.light, 6, 'opacity=".8"')) +
    times(5, (i) => line(`M${-196 + i * 8} ${-90 + i * 80}Q0 ${-60 + i * 80} ${196 - i * 8} ${-90 + i * 80}`, white.light, 6, 'opacity=".8"')) +
    `<ellipse cx="0" cy="-170" rx="194" ry="34" fill="none" stroke="${teal.dark}" stroke-width="20"/>`,
);
