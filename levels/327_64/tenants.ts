/** Fifteen sayings taken at their word, in the order of their drawers; no two that are alike stand side by side. */
import { ROLE, SKIN, TONES } from 'art/palette';
import { face } from 'art/people';
import { at, box, chance, dot, flip, line, oval, path, type Svg, times } from 'art/svg';
import { TROUPE } from 'art/troupe';
import { rounded } from 'art/volume';
import { ground, item, type Tenant, thing, who } from 'kits/idioms/tableau';

const { white, grey, ink, wood, walnut, red, yellow, orange, green, lime, teal, sky, pink, sand, blue, coral, violet } = TONES;

/**
 * Drawn upright around (0, 0), neck at y = -74 and foot at y = 44, so that it can be stood up or
 * tipped over by an angle alone.
 */
const oilBottle: Svg =
  box(-12, -66, 24, 30, yellow.dark, 5) +
  box(-9, -74, 18, 12, red.base, 4) +
  path('M-13 -42Q-30 -30 -30 -8V34Q-30 44 -20 44H20Q30 44 30 34V-8Q30 -30 13 -42Z', yellow.dark) +
  box(-22, -4, 44, 28, white.light, 4) +
  path('M0 0Q12 14 0 20Q-12 14 0 0Z', orange.dark);
/**
 * Grows upwards from its foot at (0, 0), with a ring at every full 34 units: a height of 140 gives
 * four rings, the last at -136, and 176 gives five. The two leaves hang on 18 below the top, so
 * they move along with the height.
 */
const bamboo = (high: number): Svg =>
  box(-8, -high, 16, high, green.base, 5) +
  times(Math.floor(high / 34), (i) => box(-10, -34 * (i + 1), 20, 6, green.dark, 3)) +
  [-1, 1]
    .map((side) => at(0, -high + 18, path(`M0 0Q${18 * side} -34 ${46 * side} -30Q${30 * side} -4 0 0Z`, side > 0 ? lime.base : green.dark)))
    .join('');
/**
 * The dish comes first and the crust over it, then the slits and the steam; its middle is near (0,
 * 0) so that it can be scaled in place.
 */
const pie: Svg =
  path('M-52 6H52Q46 40 34 42H-34Q-46 40 -52 6Z', orange.dark) +
  path('M-58 8Q-54 -38 0 -40Q54 -38 58 8Z', yellow.dark) +
  line('M-20 -18v14M0 -22v14M20 -18v14', orange.deep, 5) +
  line('M-16 -54q-8 -10 0 -18M14 -54q-8 -10 0 -18', grey.base, 5);
/**
 * The middle of the fruit is (0, 0) and its radius 19; whatever it hangs from has to reach its top
 * edge.
 */
const plum: Svg =
  dot(0, 0, 19, violet.base) + path('M0 -19Q8 0 0 19Q-6 0 0 -19Z', violet.dark) + path('M0 -18Q12 -36 28 -28Q18 -14 0 -18Z', green.base);
/**
 * Stands at (x, 62) and is pulled out by `up`. At 62 the stem runs from -62 to -106 and the roots
 * dangle from -62 to about -36, clear of the soil. With 0 no roots are drawn. A limp one bends
 * over from 0 whatever `up` is, so it should be given 0, or roots would float above it.
 */
const sprout = (x: number, up: number, isLimp: boolean): Svg =>
  at(
    x,
    62,
    (up ? line(`M0 ${-up}q-8 14 -4 26M0 ${-up}q8 12 6 24`, sand.deep, 4) : '') +
      (isLimp
        ? line('M0 0Q0 -40 18 -38Q30 -36 28 -14', lime.dark, 8) + path('M28 -14q-14 8 -8 26q16 -6 8 -26Z', lime.base)
        : line(`M0 ${-up}V${-up - 44}`, lime.dark, 8) +
          path(`M0 ${-up - 40}q-30 2 -34 -24q30 -2 34 24Z`, lime.base) +
          path(`M0 ${-up - 40}q30 2 34 -24q-30 -2 -34 24Z`, green.base)),
  );
const flakes = (): Svg => {
  // Made anew in each call, with the same argument, instead of being shared: the drawing then does
  // not depend on how often flakes() has run before.
  const random = chance(5);
  // Each flake draws three numbers in a fixed order: x, y, radius. One more draw, or another
  // order, would shift all the flakes after it. For numbers from 0 to 1 they lie within x -130 to
  // 130 and y -96 to 74.
  return times(20, () => dot(random() * 260 - 130, random() * 170 - 96, 4 + random() * 3, white.light));
};
/** On a perch, with the feet at (0, 0). */
const vulture = (isShut: boolean): Svg =>
  path('M-40 -10Q-56 -80 0 -84Q56 -80 40 -10Q0 10 -40 -10Z', walnut.dark) +
  path('M-34 -14Q-44 -70 -6 -76Q-30 -40 -8 -8Z', walnut.base) +
  dot(0, -76, 32, white.dark) +
  dot(-2, -79, 29, white.light) +
  path('M-12 -74Q0 -84 12 -74Q14 -52 0 -44Q-2 -56 -12 -74Z', orange.base) +
  [-13, 13]
    .map((x) => (isShut ? line(`M${x - 8} -86Q${x} -78 ${x + 8} -86`, ink.deep, 5) : dot(x, -88, 10, '#ffffff') + dot(x, -86, 6, ink.deep)))
    .join('') +
  line('M-16 0V8M16 0V8', orange.base, 12);
/**
 * Later lumps cover earlier ones, so the two in front come last. The defaults of 0 only satisfy
 * the type checker, as every pair is complete.
 */
const coal: Svg = [
  [-24, 0],
  [0, -12],
  [24, 0],
  [-10, 2],
  [12, 4],
]
  .map(([x = 0, y = 0]) => at(x, y, path('M-15 8L-10 -10L6 -14L16 -2L12 10Z', ink.deep) + path('M-10 -10L6 -14L4 -4Z', grey.dark)))
  .join('');
/**
 * Kept apart from the eye because they stay the same whether it is open or shut.
 */
const lashes: Svg = line('M-12 -18l-5 -9M0 -20v-10M12 -18l5 -9', ink.deep, 4);
/** A pearl that looks back. */
const fishEye = (isShut: boolean): Svg =>
  dot(0, 0, 27, yellow.base) +
  (isShut ? line('M-20 0Q0 14 20 0', ink.deep, 7) : dot(0, 0, 20, white.light) + dot(3, 2, 12, ink.deep) + dot(-1, -3, 4, '#ffffff')) +
  lashes;
/**
 * The same stroke twice, 17 wide and then 13, which leaves a darker edge of 2 on either side.
 */
const arm = (d: string): Svg => line(d, pink.dark, 17) + line(d, pink.base, 13);
/**
 * Has to be placed by hand on the end point of an arm's path; nothing ties the two together.
 */
const fist = (x: number, y: number): Svg => dot(x, y, 11, SKIN.fair);

/**
 * The position in this list counts: it names the drawer and the stroke on the paper, and places
 * the picture in the ending. draw(false) gives the picture at first, draw(true) the one that shows
 * how the saying turned out. Both lie on the same spot, so what does not change should keep its
 * coordinates. Within a drawing, whatever is added later covers what came before.
 */
export const tenants: readonly Tenant[] = [
  {
    idiom: '火上浇油',
    // At first the bottle is turned by 108 degrees, its neck over the fire and the oil running
    // down. Afterwards it stands upright, the stream is gone and the fire has grown from 0.86 to
    // 1.24.
    draw: (isHome) =>
      ground('coral', 'walnut') +
      who('neighbour', [-66, 218, 0.68], { mood: isHome ? 'shocked' : 'cheeky', pose: 'stand' }) +
      thing('bonfire', [66, 96, isHome ? 1.24 : 0.86], 'burning') +
      (isHome ? '' : line('M30 -50Q58 -44 62 -4', yellow.base, 11)) +
      at(isHome ? 4 : 4, isHome ? 30 : -62, oilBottle, 0.92, isHome ? 0 : 108),
  },
  {
    idiom: '缘木求鱼',
    // Granny is put between two layers of leaves, so she sits in the tree and not before it. Rod
    // and string meet at (66, -66); when the string is pulled up from 6 to -20, the fish has to
    // rise with it, from 62 to 6.
    draw: (isHome) =>
      ground('sky', 'lime', 70) +
      box(-78, -20, 34, 130, walnut.base) +
      [-104, -60, -12, -84, -30].map((x, i) => dot(x, [-38, -74, -40, -2, 2][i] ?? 0, 44, i % 2 ? green.base : green.dark)).join('') +
      who('granny', [-58, 138, 0.6], { mood: isHome ? 'shocked' : 'happy' }) +
      [-104, -62, -20].map((x, i) => dot(x, 60, 34, i % 2 ? green.dark : green.base)).join('') +
      line('M-22 30L66 -66', wood.dark, 8) +
      line(`M66 -66V${isHome ? -20 : 6}`, white.light, 4) +
      (isHome ? item('fish', [66, 6, 84, -70]) : item('fish', [76, 62, 92, 70])),
  },
  {
    idiom: '五花八门',
    // The numbers are part of the saying: exactly eight doors and, in front of them, five
    // different flowers.
    draw: (isHome) =>
      box(-140, -100, 280, 200, sand.light) +
      times(8, (i) => {
        // Four doors to a row, 64 apart: door 6 is at x = -96 + 2 * 64 = 32 and, in the lower row,
        // y = 42.
        const x = -96 + (i % 4) * 64;
        const y = i < 4 ? -52 : 42;
        const c = [red, teal, violet, orange, blue, green, coral, sky][i] ?? red;
        // The ghost below is placed at (32, 52) to look out of this very door; another index would
        // need another place for him.
        const isOpen = isHome && i === 6;
        return (
          box(x - 27, y - 42, 54, 86, walnut.dark, 6) +
          box(x - 22, y - 37, 44, 81, isOpen ? ROLE.inside : c.base, 4) +
          (isOpen ? '' : dot(x + 13, y + 6, 5, yellow.light))
        );
      }) +
      (isHome ? at(32, 52, face('ghost', 'cheeky', 46)) : '') +
      item('sunflower', [-100, 70, 58]) +
      item('tulip', [-50, 74, 54]) +
      item('hibiscus', [0, 70, 54]) +
      item('rose', [52, 74, 54]) +
      item('blossom', [102, 70, 54]),
  },
  {
    idiom: '顺手牵羊',
    // The rope comes before the charmer and the sheep, so its ends disappear behind them.
    // Afterwards the sheep runs instead of sitting, and he is no longer smug.
    draw: (isHome) =>
      ground('mint', 'lime') +
      line('M-36 40Q0 66 46 34', red.base, 7) +
      who('charmer', [-66, 222, 0.64], { mood: isHome ? 'shocked' : 'smug', pose: 'stand' }) +
      thing('sheep', [58, 94, 0.9], isHome ? 'runs' : 'sits') +
      item('purse', [isHome ? 104 : 100, 46, 52]),
  },
  {
    idiom: '画饼充饥',
    // The bites are just yellow dots over pie and paper, so they must come after both. Three dots
    // along the upper right corner are there from the start; the large ones in the pie appear only
    // afterwards, when the girl is stuffed.
    draw: (isHome) =>
      ground('yellow', 'orange') +
      box(6, -92, 122, 126, white.dark, 4) +
      box(6, -92, 118, 122, white.light, 4) +
      at(68, -14, pie, 0.84) +
      (isHome ? dot(78, -14, 30, yellow.light) + dot(104, 6, 34, yellow.light) + dot(56, -30, 17, yellow.light) : '') +
      [0, 1, 2].map((i) => dot(130 - i * 17, -92 + (i % 2) * 8, 17, yellow.light)).join('') +
      who('girl', [-66, 182, 0.8], { mood: isHome ? 'stuffed' : 'love', pose: 'stand' }) +
      at(-66, 88, path('M-34 -16Q0 8 34 -16L30 34H-30Z', white.light) + line('M-26 26H26', red.base, 5)) +
      item('fork-and-knife', [2, 62, 58]),
  },
  {
    idiom: '瓮中捉鳖',
    // Only the legs and shoes of the diver exist. The jar has to come after them, as it hides
    // where the legs end. The turtle sits outside all the while, and is larger afterwards.
    draw: (isHome) =>
      ground('sand', 'wood') +
      at(-8, 0, line('M-34 -34L-52 -88M30 -34L48 -88', blue.dark, 30), 1) +
      at(-62, -86, path('M-26 10H22V-16Q-4 -16 -30 -6Z', ink.deep)) +
      at(42, -86, path('M26 10H-22V-16Q4 -16 30 -6Z', ink.deep)) +
      thing('clayJar', [-8, 98, 1.16], 'open') +
      item('turtle', isHome ? [84, 40, 96] : [82, 62, 84]),
  },
  {
    idiom: '胸有成竹',
    // The bamboo leans by 24 degrees from (8, 92). Grown from 140 to 176 and scaled by 1.05, its
    // stem ends near (83, -77), still inside the upper edge at -100.
    draw: (isHome) =>
      ground('mint', 'teal', 100) +
      who('boss', [-30, 206, 0.66], { mood: isHome ? 'laughing' : 'smug', pose: 'stand' }) +
      at(8, 92, bamboo(isHome ? 176 : 140), 1.05, 24) +
      item('panda', [84, 40, isHome ? 104 : 84]),
  },
  {
    idiom: '杯水车薪',
    // The fire covers the cart and the cup covers the guard. Afterwards the water is left out, so
    // the cup is empty while the fire has grown from 0.94 to 1.3.
    draw: (isHome) =>
      ground('violet', 'ink') +
      thing('handcart', [34, 98, 0.94], 'crates') +
      thing('bonfire', [40, 40, isHome ? 1.3 : 0.94], 'burning') +
      who('guard', [-72, 204, 0.62], { mood: isHome ? 'crying' : 'scared' }) +
      at(-16, 62, path('M-17 -24H17L12 24H-12Z', white.light) + (isHome ? '' : path('M-15 -10H15L11 21H-11Z', sky.dark))),
  },
  {
    idiom: '一箭双雕',
    // The arrow is the perch: feet reach 8 * 1.06 below y = 54, which is the shaft at 62.
    // Afterwards both birds shut their eyes and lean 10 degrees towards each other, under a heart.
    draw: (isHome) =>
      box(-140, -100, 280, 200, sky.light) +
      dot(84, -66, 22, yellow.light) +
      line('M-122 62H106', wood.dark, 11) +
      at(-46, 54, vulture(isHome), 1.06, isHome ? 10 : 0) +
      at(46, 54, vulture(isHome), 1.06, isHome ? -10 : 0) +
      path('M134 62L98 42V82Z', red.base) +
      path('M-130 44L-96 62L-130 80L-120 62Z', white.light) +
      (isHome ? item('red-heart', [0, -76, 44]) : ''),
  },
  {
    idiom: '亡羊补牢',
    // The sheep comes after the fence and so stands in front of it. The whole fence sits 12 higher
    // than the broken one.
    draw: (isHome) =>
      ground('sky', 'green') +
      thing('fence', [30, isHome ? 66 : 78, 1.06], isHome ? 'whole' : 'broken') +
      thing('sheep', [66, 98, 0.84], isHome ? 'sleeps' : 'startled') +
      who('zombie', [-72, 222, 0.64], { mood: isHome ? 'happy' : 'puzzled' }) +
      item('hammer', [-4, 66, 66]),
  },
  {
    idiom: '鱼目混珠',
    // Six pearls leave the lowest place of the string free, between x = -42 and 42, for the eye.
    // At 27 * 1.2 it is larger than a pearl's 22, and it shuts afterwards.
    draw: (isHome) =>
      box(-140, -100, 280, 200, violet.dark) +
      path('M-140 100Q-60 0 0 0T140 100Z', violet.deep) +
      line('M-116 -84Q0 130 116 -84', yellow.light, 5) +
      [
        [-104, -58],
        [-78, -16],
        [-42, 18],
        [42, 18],
        [78, -16],
        [104, -58],
      ]
        .map(([x = 0, y = 0]) => dot(x, y, 22, white.dark) + dot(x - 2, y - 2, 20, white.light) + dot(x - 8, y - 8, 5, '#ffffff'))
        .join('') +
      item('fish', [0, -50, 92]) +
      at(-16, -56, dot(0, 0, 13, ink.deep) + line('M-22 -14L26 12', ink.deep, 5)) +
      at(0, 42, fishEye(isHome), 1.2),
  },
  {
    idiom: '雪中送炭',
    // As the snowman shrinks from 134 to 96 he also moves down by 24, towards the puddle at y =
    // 90. The tray comes after the coal and covers its lower edge.
    draw: (isHome) =>
      ground('sky', 'white') +
      flakes() +
      item('snowman-without-snow', [66, isHome ? 44 : 20, isHome ? 96 : 134]) +
      (isHome ? oval(66, 90, 60, 12, sky.base) : '') +
      who('mother', [-66, 200, 0.6], { mood: isHome ? 'shocked' : 'happy' }) +
      at(-30, 64, coal + path('M-42 6H42L32 40H-32Z', orange.dark) + line('M-38 18H38', orange.deep, 5)),
  },
  {
    idiom: '三头六臂',
    // Three arms are drawn on the left and mirrored, which makes six. The body follows and hides
    // the shoulders, then come the fists, on the arms' end points and their mirror images, and
    // last what they hold. Whoever moves an arm has to move its fist and its item too. The middle
    // head comes after the other two, to overlap them.
    draw: (isHome) =>
      ground('pink', 'coral') +
      ['M-30 50Q-70 60 -104 62', 'M-30 42Q-70 20 -108 -8', 'M-24 36Q-70 -20 -90 -66'].map((d) => arm(d) + flip(arm(d))).join('') +
      rounded(at(-50, -6, face('mother', isHome ? 'laughing' : 'angry', 66), 1, -14), 'limb') +
      rounded(at(50, -6, face('mother', isHome ? 'asleep' : 'happy', 66), 1, 14), 'limb') +
      rounded(at(0, -26, face('mother', isHome ? 'winking' : 'shocked', 78)), 'limb') +
      path('M-72 100Q-84 40 -44 32Q-16 22 0 22Q16 22 44 32Q84 40 72 100Z', pink.base) +
      path('M-30 100V54H30V100Z', white.light) +
      path('M0 74Q-20 58 -8 54Q0 52 0 60Q0 52 8 54Q20 58 0 74Z', red.base) +
      [
        [-104, 62],
        [-108, -8],
        [-90, -66],
        [104, 62],
        [108, -8],
        [90, -66],
      ]
        .map(([x = 0, y = 0]) => fist(x, y))
        .join('') +
      item('cooking', [-102, -76, 52]) +
      item('mobile-phone', [-112, -16, 44]) +
      item('baby-bottle', [-104, 58, 48]) +
      item('broom', [104, -70, 58]) +
      item('memo', [112, -12, 46]) +
      item('soap', [106, 58, 46]),
  },
  {
    idiom: '望梅止渴',
    // The extras go into a copy, so the father in TROUPE stays as he is. The plum's top is at -2 -
    // 19 * 1.4, about -29, and covers the end of the string at -24. Only his mood changes.
    draw: (isHome) =>
      ground('orange', 'sand') +
      dot(96, -70, 20, yellow.light) +
      who({ ...TROUPE.father, extras: ['longTongue'] }, [-46, 222, 0.7], { mood: isHome ? 'crying' : 'love' }) +
      line('M-40 -76Q10 -104 58 -70', wood.dark, 8) +
      line('M58 -70V-24', white.light, 4) +
      at(58, -2, plum, 1.4),
  },
  {
    idiom: '拔苗助长',
    // Pulled out by 8, 34 and 62, the sprouts get higher from left to right; afterwards all three
    // are back at 0 and limp.
    draw: (isHome) =>
      ground('lime', 'walnut', 58) +
      sprout(18, isHome ? 0 : 8, isHome) +
      sprout(60, isHome ? 0 : 34, isHome) +
      sprout(102, isHome ? 0 : 62, isHome) +
      who('grandpa', [-70, 216, 0.64], { mood: isHome ? 'crying' : 'happy' }),
  },
];
