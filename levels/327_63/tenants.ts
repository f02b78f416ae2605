/** Nine sayings taken at their word, in the order of their windows. */
import { ROLE, TONES } from 'art/palette';
import { at, box, dot, line, oval, path, type Svg, times } from 'art/svg';
import { ground, item, type Tenant, thing, who } from 'kits/idioms/tableau';

const { white, grey, ink, wood, walnut, red, yellow, orange, green, sky, blue } = TONES;

/**
 * The feet stand at y = 100 and the seat's top is at 100 - 58 = 42, which is why the mouse of the
 * last saying is put at 44.
 */
const stool = (x: number): Svg => at(x, 100, line('M-30 0L-24 -46M30 0L24 -46', wood.deep, 10) + box(-40, -58, 80, 16, wood.dark, 6));
const notes = (x: number, y: number): Svg =>
  at(x, y, line('M0 0V-34L24 -40V-6', ink.deep, 6) + oval(-7, 2, 10, 8, ink.deep) + oval(17, -4, 10, 8, ink.deep));
/**
 * Four legs from 38 down to y, with a shoe at the end of each; a smaller y makes shorter legs.
 */
const shoes = (y: number): Svg =>
  [-48, -14, 24, 58].map((x) => line(`M${x} 38V${y}`, green.dark, 13) + item('running-shoe', [x - 6, y + 4, 44, -40])).join('');
const zzz = (x: number, y: number): Svg => at(x, y, line('M0 0H16L0 18H16', blue.dark, 5) + line('M24 -24H36L24 -10H36', blue.dark, 4));

/**
 * The order counts: entry i lives in window idiom(i + 1), and three make a row. Index 7 is thus
 * idiom8, in the middle of the bottom row. Each draw is told whether its saying is home, and
 * changes the joke accordingly.
 */
export const tenants: readonly Tenant[] = [
  {
    idiom: '画蛇添足',
    // At home, snake and shoes are turned by 96 degrees as one group, so it lies on its side. The
    // dizziness is outside that group and stays upright.
    draw: (isHome) =>
      ground('yellow', 'lime') +
      (isHome
        ? at(6, 6, shoes(64) + item('snake', [0, -12, 120]), 1, 96) + item('dizzy', [-100, -60, 50])
        : shoes(78) + item('snake', [0, -18, 132]) + item('paintbrush', [112, -42, 74])),
  },
  {
    idiom: '对牛弹琴',
    // The headphones are there from the start; at home the notes give way to snores, and the
    // player cries.
    draw: (isHome) =>
      ground('sky', 'green') +
      item('ox', [66, 14, 172]) +
      item('headphone', [8, -26, 78, -8]) +
      who('heroine', [-92, 206, 0.6], { mood: isHome ? 'crying' : 'love' }) +
      item('violin', [-50, 58, 78]) +
      (isHome ? zzz(40, -62) : notes(-34, -56)),
  },
  {
    idiom: '狐假虎威',
    // The tiger's face goes in before the fox, and so looms behind it. At home the red piece on
    // the fox is gone, and of the two startled mice one runs and one sits.
    draw: (isHome) =>
      ground('mint', 'green', 50) +
      item('tiger-face', [34, -18, 166]) +
      thing('fox', [-22, 98, 0.84], isHome ? 'startled' : 'sits') +
      (isHome ? '' : at(-22, 48, path('M-8 0H8L5 10L10 36L0 46L-10 36L-5 10Z', red.base))) +
      thing('mouse', [-112, 98, 0.6], isHome ? 'runs' : 'startled') +
      thing('mouse', [112, 98, 0.6], isHome ? 'sits' : 'startled'),
  },
  {
    idiom: '守株待兔',
    // At home the rabbit moves from x = 122 to 44, over the stump, whose top is at 48, while the
    // sleeper gets a blanket.
    draw: (isHome) =>
      ground('orange', 'lime', 56) +
      path('M-6 96Q8 60 4 16H92Q88 60 106 96Z', walnut.base) +
      oval(48, 16, 44, 14, wood.light) +
      oval(48, 16, 26, 8, wood.base) +
      who('guard', [-62, 222, 0.66], { mood: 'asleep' }) +
      zzz(-14, -70) +
      (isHome ? path('M-136 100Q-124 62 -60 64Q4 62 10 100Z', red.base) + times(4, (i) => dot(-104 + i * 30, 86, 7, white.light)) : '') +
      item('rabbit', isHome ? [44, -24, 84] : [122, 56, 78]),
  },
  {
    idiom: '骑虎难下',
    draw: (isHome) =>
      ground('pink', 'orange') +
      who('charmer', [30, 154, 0.56], { mood: isHome ? 'bored' : 'scared', pose: 'stand' }) +
      item('tiger', [10, 30, 204]) +
      (isHome ? item('open-book', [-112, 58, 78]) : item('ladder', [126, 62, 70])),
  },
  {
    idiom: '鸡飞蛋打',
    // The father is at x = -76, so the hen that sleeps at -74 has settled on him. The broken eggs
    // lie at 20, 68 and 116 either way.
    draw: (isHome) =>
      ground('sky', 'wood') +
      who('father', [-76, 214, 0.64], { mood: isHome ? 'crying' : 'shocked' }) +
      thing('hen', isHome ? [-74, -30, 0.6] : [76, 22, 0.84], isHome ? 'sleeps' : 'flies') +
      [0, 1, 2]
        .map((i) =>
          at(
            20 + i * 48,
            80,
            path('M-24 4Q-20 -10 0 -8Q24 -10 24 4Q14 14 -4 11Q-20 14 -24 4Z', white.light) +
              dot(0, 0, 8, yellow.base) +
              path('M-22 -6L-14 -20L-6 -12L2 -22L6 -8Z', orange.light),
          ),
        )
        .join(''),
  },
  {
    idiom: '井底之蛙',
    // The one saying without a ground: it paints its own wall, with every other row of bricks
    // moved by 30, about half a step of 62.
    draw: (isHome) =>
      box(-160, -100, 320, 200, grey.deep) +
      times(5, (row) => times(6, (i) => box(-170 + i * 62 + (row % 2) * 30, -98 + row * 42, 56, 36, grey.dark, 8))) +
      path('M-78 -100H78V100H-78Z', ROLE.inside) +
      oval(0, -92, 78, 30, sky.base) +
      (isHome ? item('crescent-moon', [20, -62, 58]) : dot(24, -84, 12, yellow.light)) +
      oval(0, 96, 78, 18, blue.dark) +
      item('frog', [-16, 48, 96]) +
      item('telescope', [50, 22, 80, 20]),
  },
  {
    idiom: '虎头蛇尾',
    // One curve three times: 34 wide for the dark edge, 26 for the green, then orange over its
    // first stretch alone, so the tiger ends at (40, 50) and the rest is snake.
    draw: (isHome) =>
      ground('lime', 'wood') +
      line('M-60 40Q0 110 40 50T108 -20Q134 -50 112 -72', green.dark, 34) +
      line('M-60 40Q0 110 40 50T108 -20Q134 -50 112 -72', green.base, 26) +
      line('M-60 40Q0 110 40 50', orange.base, 32) +
      [-30, -6, 18].map((x, i) => line(`M${x} ${[52, 66, 62][i]}v26`, ink.deep, 7)).join('') +
      item('tiger-face', [-74, -8, 136]) +
      (isHome ? zzz(66, -80) : ''),
  },
  {
    idiom: '胆小如鼠',
    draw: (isHome) =>
      ground('violet', 'ink', 66) +
      stool(-66) +
      stool(86) +
      who('boss', [-66, 124, 0.56], { mood: 'scared', pose: 'crouch' }) +
      thing('mouse', [86, 44, 0.92], 'startled') +
      (isHome ? thing('cockroach', [10, 98, 0.46]) : ''),
  },
];
