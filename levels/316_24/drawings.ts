/** A register that reads like a menu, and what comes out of the kitchen. */
import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { drawPiece } from 'art/piece';
import { prop } from 'art/props';
import { find } from 'art/registry';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

/**
 * Shades come in sets: the code below picks `dark`, `base`, `light` or `deep` from a tone.
 */
const { white, grey, ink, cream, sand, wood, walnut, red, pink, green, sky, yellow, orange, coral } = TONES;

// The register
export const register = picture(
  box(-348, -196, 696, 412, walnut.dark, 18) +
    [-1, 1]
      .map((s) => path(`M0 -186Q${s * 170} -210 ${s * 336} -186V194Q${s * 170} 172 0 196Z`, s < 0 ? cream.light : mix(cream.light, cream.base, 0.5)))
      .join('') +
    times(3, (i) => line(`M-326 ${-98 + i * 92}H-16M16 ${-98 + i * 92}H326`, cream.dark, 3)) +
    line('M0 -186V196', cream.dark, 5),
);
/**
 * The thin end carries a blob and a loose drop hangs below the bend, so the mark reads as wet ink.
 */
export const tick = picture(line('M-26 0L-6 22L30 -28', red.base, 13) + dot(32, -28, 9, red.base) + dot(-10, 34, 6, red.base));
/**
 * The tip of the bristles is the origin, so turning by 24 and shrinking to 0.9 leave the tip where
 * it is. Whoever places the picture places the point that writes.
 */
export const brush = picture(
  at(
    0,
    0,
    path('M0 0Q-24 -22 -17 -52H17Q24 -22 0 0Z', ink.deep) +
      path('M0 0Q-12 -10 -10 -24H10Q12 -10 0 0Z', red.base) +
      box(-17, -66, 34, 18, yellow.base, 4) +
      box(-12, -250, 24, 186, wood.base, 8) +
      dot(0, -252, 10, red.base),
    0.9,
    24,
  ),
);
/**
 * A dash of 9 and a gap of 12 repeat every 21, so the 64 units show three dashes and the first
 * unit of a fourth.
 */
export const missing = picture(line('M-32 0H32', red.base, 8, 'stroke-dasharray="9 12"'));
/**
 * The apex is at x -13, so unscaled it points to the left; a negative horizontal scale turns it to
 * the right.
 */
const arrow = path('M-13 0L7 -15V15Z', red.base);
/** To the left, either way, to the right. */
export const arrows = [picture(arrow), picture(at(-9, 0, arrow, [-0.7, 0.8]) + at(11, 0, arrow, [0.7, 0.8])), picture(at(0, 0, arrow, [-1, 1]))];
export const driedFish = picture(at(0, 0, path('M-34 0Q-8 -13 20 -5L38 -13L34 2L38 15L20 6Q-8 13 -34 0Z', grey.dark) + dot(-20, -2, 3, white.light)));
/** Thick where it is held, and askew: level and even it would look like a second time bar. */
export const chopstick = picture(
  at(
    0,
    0,
    path('M-92 -11L92 -4Q98 0 92 4L-92 11Q-98 0 -92 -11Z', wood.dark) +
      path('M-92 -11L-34 -9V9L-92 11Q-98 0 -92 -11Z', red.base) +
      line('M-34 -9V9M-46 -9V9', yellow.base, 5) +
      line('M-24 -3L78 -1', wood.light, 4),
    1,
    -14,
  ),
);

// The school
export const bench = picture(
  shadow(540, 64) +
    box(-262, -12, 524, 22, wood.light, 8) +
    box(-254, 8, 508, 52, wood.dark, 6) +
    line('M-130 10V58M0 10V58M130 10V58', walnut.base, 4),
);
/**
 * It stands on its origin, with the rim at -30. The smaller, darker oval lies one unit lower and
 * makes the hollow.
 */
export const emptyBowl = picture(
  path('M-30 -30H30Q28 0 12 0H-12Q-28 0 -30 -30Z', sky.dark) + oval(0, -30, 30, 8, white.light) + oval(0, -29, 24, 5, white.dark),
);
/**
 * The frame has no lower bar: the opening ends at y 84, just where the wood behind it ends. The
 * counter has to cover that edge.
 */
export const hatch = picture(
  box(-196, -84, 392, 168, wood.dark, 10) +
    box(-184, -72, 368, 156, orange.light, 6) +
    box(-184, -72, 368, 50, mix(orange.light, white.light, 0.5), 6) +
    box(-84, 2, 268, 12, wood.base, 4),
);
/**
 * A picture of its own, because the scene puts the cook between hatch and counter. It is 424 wide
 * against 392, so it juts out by 16 on either side.
 */
export const counter = picture(box(-212, 0, 424, 26, wood.base, 8) + box(-204, 24, 408, 14, walnut.base, 6));
/**
 * Both states fill the same 152 by 300 and stand on y 0, so a swap moves nothing. Open, the leaf
 * itself is just the slanted strip at the right, and the words are seen in the lit doorway.
 */
const leaf = (isOpen: boolean): Svg =>
  isOpen
    ? box(-76, -300, 152, 300, orange.light, 8) +
      write(0, -200, lettering('食堂'), { size: 54, fill: red.base }) +
      path('M76 -300L112 -280V22L76 0Z', wood.dark)
    : box(-76, -300, 152, 300, wood.dark, 8) +
      box(-62, -284, 124, 124, wood.base, 6) +
      box(-62, -146, 124, 130, wood.base, 6) +
      dot(50, -150, 9, yellow.base);
/**
 * One outline around two posts and a lintel, open at the floor. Its inner width, from -76 to 76,
 * is that of the leaf; change one and the other must follow.
 */
const frame: Svg = path('M-92 -318H92V0H76V-302H-76V0H-92Z', walnut.dark);
export const door = { open: picture(leaf(true) + frame), shut: picture(leaf(false) + frame) };
/**
 * `T` mirrors the control point before it: a wisp bends first towards x - 30 and then towards x +
 * 30. The strokes are 14, 12 and 10 wide.
 */
export const steam = picture(
  [-40, 0, 40].map((x, i) => line(`M${x} 40Q${x - 30} 10 ${x} -20T${x} -80`, white.light, 14 - i * 2, 'stroke-opacity=".7"')).join(''),
);

// Eight pupils and eight dishes
const shaker: Svg = drawPiece(find('things', 'seasoning'), { look: 'pepper' });
/**
 * The upper piece comes after the two lower ones, because it has to overlap them.
 */
const cake: Svg =
  at(-18, 4, box(-24, -18, 48, 34, white.light, 9)) +
  at(20, 8, box(-24, -18, 48, 34, white.base, 9)) +
  at(2, -18, box(-24, -18, 48, 34, white.light, 9)) +
  dot(2, -6, 6, red.base);
/**
 * The zeros in the callback never apply, since each pair has both numbers; they are there for
 * strict index types.
 */
const pomegranate: Svg =
  dot(0, 4, 34, red.base) +
  path('M-14 -26L-18 -46L-6 -38L0 -50L6 -38L18 -46L14 -26Z', red.dark) +
  path('M-6 -10Q24 -6 22 22Q0 30 -12 12Z', pink.light) +
  [
    [2, 2],
    [12, 8],
    [2, 14],
    [12, 18],
  ]
    .map(([x = 0, y = 0]) => dot(x, y, 5, red.dark))
    .join('');
const fish: Svg = at(0, 0, prop('fish', 78));
/**
 * The order is that of NAMES and PUPILS: number 0 is the peanut in the kitchen, on the bill and on
 * the first pupil's head. Whoever moves one entry has to move it in those lists, too.
 */
export const FOODS: readonly Svg[] = [
  prop('peanuts', 76),
  at(0, 36, shaker, 0.62),
  prop('snail', 76),
  cake,
  pomegranate,
  fish,
  prop('cooked-rice', 76),
  at(0, 34, drawPiece(find('things', 'cookingPot'), { look: 'lidded' }), 0.6),
];
const plate: Svg = oval(0, 0, 46, 12, white.light) + oval(0, -2, 34, 7, sky.base);
/**
 * The plate comes first and the food is set 28 higher, so that it hides the middle of the plate
 * instead of lying under it.
 */
export const dishes = FOODS.map((food) => picture(plate + at(0, -28, food, 0.86)));

// The bill
export const bill = picture(
  path('M-140 -236H140V250L117 232L93 250L70 232L47 250L23 232L0 250L-23 232L-47 250L-70 232L-93 250L-117 232L-140 250Z', white.light) +
    lettering('花生 胡椒 田螺 年糕 石榴 于干 池范 关门')
      .split(' ')
      .map((name, i) => write(-62 + (i % 2) * 124, -194 + Math.floor(i / 2) * 58, name, { size: 48 }))
      .join('') +
    line('M-116 34H116', ink.deep, 4, 'stroke-dasharray="12 9"') +
    write(0, 76, lettering('点菜的：'), { size: 46 }) +
    write(0, 158, lettering('林老师'), { size: 82, fill: red.base }),
);
/**
 * The lines run every 200 from -900 to 700. The coral part starts at 120 and covers the last
 * three, at 300, 500 and 700; the green strip hides the seam.
 */
export const kitchen = picture(
  box(-380, -900, 760, 1800, sand.base) +
    times(9, (i) => box(-380, -900 + i * 200, 760, 6, sand.dark)) +
    box(-380, 120, 760, 900, coral.dark) +
    box(-380, 110, 760, 24, green.dark),
);

/** They are on her forehead. */
export const glasses: Svg =
  [-22, 22]
    .map((x) => `<rect x="${x - 19}" y="-15" width="38" height="30" rx="8" fill="#ffffff" fill-opacity=".5" stroke="${ink.dark}" stroke-width="6"/>`)
    .join('') + line('M-3 0H3M-41 -2L-50 4M41 -2L50 4', ink.dark, 6);
/**
 * The corner radius of 27 is half the height of 54, which makes the ends round. Longer words need
 * a smaller size or a wider board.
 */
const plank = (words: string): ReturnType<typeof picture> =>
  picture(box(-250, -27, 500, 54, walnut.deep, 27) + write(0, 0, words, { size: 36, fill: white.light }));
export const tip0 = plank(lettering('点击名字开始点名'));
export const tip1 = plank(lettering('滑动文字帮老师修正点名簿'));
export const drumstick = picture(prop('poultry-leg', 90));
/**
 * The front reaches 312 below the origin, deep enough to hide the lower part of whoever sits
 * behind it.
 */
export const table = picture(box(-370, -10, 740, 24, wood.light, 8) + box(-370, 12, 740, 300, wood.dark));
