/** What an animal becomes, by the place where it hides: a piece in front of its body, and one on its head. All are drawn around the animal's middle. */
import { picture } from 'art';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { at, box, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

/**
 * A tone comes in several shades, so a garment keeps one hue while its folds, rims and buttons
 * step to dark, deep or light.
 */
const { white, cream, red, blue, yellow, orange, pink, violet, walnut, wood, sand, grey, ink, sky, lime, teal } = TONES;

/**
 * Fills the hat column of the poster. The rows are read by position, front, hat, back, so a hat
 * has to be written even where there is none, while a back may simply be left off because it comes
 * last.
 */
const none = '';
const roles: readonly (readonly [front: Svg, hat: Svg, back?: Svg])[] = [
  // A passenger who sleeps.
  [
    path('M-92 74V16Q-92 -4 -70 -2H70Q92 -4 92 16V74Z', red.base) +
      box(-92, 0, 184, 20, white.light, 10) +
      times(6, (i) => dot(-66 + (i % 3) * 66, 36 + Math.floor(i / 3) * 24, 8, yellow.light)),
    path('M-38 8Q-34 -42 10 -52Q54 -58 66 -12Q44 -30 36 8Z', blue.base) +
      box(-44, 0, 86, 16, white.light, 8) +
      dot(66, -8, 12, white.light) +
      write(84, -52, 'z', { size: 40, fill: white.light }) +
      write(108, -78, 'z', { size: 28, fill: white.light }),
    box(-92, -56, 184, 110, white.base, 30),
  ],
  // A reader.
  [
    at(
      0,
      34,
      box(-84, -40, 168, 90, cream.base, 3) +
        box(-1, -40, 3, 90, sand.dark) +
        write(-42, -22, '日报', { size: 30, fill: ink.deep }) +
        times(4, (i) => box(-74, -2 + i * 12, 62, 5, grey.base) + box(12, -26 + i * 12, 62, 5, grey.base)) +
        box(12, 24, 62, 18, grey.dark),
    ),
    oval(0, 6, 52, 9, ink.dark) + path('M-34 4Q-36 -38 0 -38T34 4Z', ink.base) + box(-34, -8, 68, 9, red.base),
  ],
  // A coat on its hook.
  [
    path('M-30 -8L-66 10L-78 84H78L66 10L30 -8L0 26Z', wood.dark) +
      path('M-30 -8L-46 8L-16 46L0 26Z', wood.deep) +
      path('M30 -8L46 8L16 46L0 26Z', wood.deep) +
      line('M0 30V84', walnut.deep, 4) +
      dot(12, 56, 6, yellow.base) +
      dot(12, 76, 6, yellow.base),
    oval(0, 6, 58, 11, walnut.dark) + path('M-34 4Q-32 -34 -12 -32Q0 -22 12 -32Q32 -34 34 4Z', walnut.base) + box(-34, -8, 68, 9, ink.base),
  ],
  // A lady.
  [
    path('M-84 76V20Q-84 2 -64 4H64Q84 2 84 20V76Z', pink.base) + times(7, (i) => dot(-72 + i * 24, 8, 14, pink.light)),
    box(-40, 16, 80, 22, violet.dark, 11) +
      line('M-22 26Q-16 34 -10 26M10 26Q16 34 22 26', white.light, 4) +
      times(3, (i) => at(-30 + i * 30, -2 - (i % 2) * 10, box(-15, -13, 30, 26, teal.base, 11) + line('M-5 -12V12M5 -12V12', teal.light, 4))),
    box(-84, -52, 168, 110, white.base, 30),
  ],
  // A poster.
  [
    path('M-92 -92H92V92H-92ZM-76 -76V76H76V-76Z', yellow.dark, 'fill-rule="evenodd"') +
      box(-76, 44, 152, 34, red.base) +
      write(0, 61, '欢迎来我家', { size: 27, fill: white.light }),
    none,
    box(-86, -86, 172, 172, sky.base) + dot(44, -40, 22, yellow.light) + path('M-86 20Q-40 -20 0 16T86 10V86H-86Z', lime.base),
  ],
  // Luggage.
  [
    box(-88, 4, 176, 78, teal.dark, 12) +
      box(-88, 2, 176, 70, teal.base, 12) +
      box(-56, 2, 14, 72, walnut.base) +
      box(42, 2, 14, 72, walnut.base) +
      at(0, 40, box(-38, -20, 76, 38, white.light, 4) + write(0, 0, '易碎', { size: 31, fill: red.base }), 1, -5),
    at(0, -2, path('M-60 10L-50 -16H50L60 10Z', teal.dark) + box(-16, -30, 32, 14, walnut.dark, 6)),
  ],
  // An urn.
  [
    path('M-60 -2H60L54 80H-54Z', grey.light) +
      box(-66, -8, 132, 14, yellow.base, 6) +
      box(-58, 70, 116, 14, yellow.base, 5) +
      write(0, 30, '开水', { size: 40, fill: red.dark }) +
      box(-7, 56, 14, 18, yellow.dark, 3) +
      box(-16, 50, 32, 9, red.base, 4),
    path('M-44 8Q-40 -26 0 -26T44 8Z', grey.base) +
      dot(0, -30, 9, yellow.base) +
      line('M-22 -44q-10 -14 0 -26t0 -24M22 -44q-10 -14 0 -26t0 -24', white.light, 6),
  ],
  // A conductor.
  [
    path('M-34 0L-66 14L-74 84H74L66 14L34 0L0 20Z', blue.deep) +
      path('M-14 4H14L0 44Z', white.light) +
      path('M-5 12H5L8 40L0 50L-8 40Z', red.base) +
      times(2, (i) => dot(20, 56 + i * 18, 6, yellow.base)) +
      box(-54, 26, 26, 16, yellow.base, 4),
    path('M-46 -8Q-54 -38 0 -40T46 -8Z', blue.dark) +
      box(-40, -12, 80, 16, ink.dark) +
      path('M-40 2H40Q34 16 0 16T-40 2Z', ink.deep) +
      dot(0, -22, 10, yellow.base),
  ],
  // A lamp.
  [
    box(-44, 50, 88, 14, yellow.dark, 7) + box(-8, 58, 16, 26, yellow.dark),
    at(
      0,
      -26,
      path('M-34 -48H34L70 24Q0 40 -70 24Z', orange.light) +
        path('M-14 -48H14L26 31Q0 35 -26 31Z', yellow.light) +
        times(9, (i) => dot(-64 + i * 16, 28, 6, red.base)),
    ),
    glow(dot(0, 16, 110, yellow.light, 'opacity=".25"') + dot(0, 16, 84, yellow.light, 'opacity=".3"')),
  ],
];
/**
 * A row that leaves off its back hands in undefined, which becomes null here without picture being
 * called. That is so for the reader, the coat, the luggage, the urn and the conductor; the
 * sleeper, the lady, the poster and the lamp have something behind the animal.
 */
const drawn = (art: Svg | undefined) => (art ? picture(art) : null);
/**
 * The index is the contract: roleIn takes a place's position among the keys of PLACES, and that
 * number picks the row here. The coat is the third key, so roleIn gives 2, and row 2 is the coat
 * on its hook. Moving a row without moving its place would dress an animal for the wrong hiding
 * place, and the numbers in the last picture would have to move too. Pictures are made once, when
 * the module loads, and guests in the same role share them.
 */
export const ROLES = roles.map(([front, hat, back]) => ({ front: drawn(front), hat: drawn(hat), back: drawn(back) }));

/** The crown of its head, from the middle of its picture. */
export const ANIMALS = {
  flamingo: [-18, 60],
  penguin: [0, 62],
  octopus: [0, 60],
  monkey: [-28, 56],
  snake: [34, 62],
  sloth: [-36, 36],
  parrot: [-22, 62],
  hedgehog: [-38, 22],
} as const;
/**
 * Taken from the keys, so the scene makes one token for each and the token's node name is the
 * animal the controller casts. Another key also changes the total: ALL in the controller and the
 * 0/8 on the counter have to follow. The pairs feed seatOf, which shifts a picture until its crown
 * is at x 0 and y 66: the flamingo's [-18, 60] gives x 18 and y 6, and the octopus, at scale 0.68,
 * gets y 66 - 40.8 = 25.2.
 */
export type Animal = keyof typeof ANIMALS;
