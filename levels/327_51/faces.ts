/** Who looks out of a lantern: the troupe, and some who are family all the same. The middle of each face is (0, 0), and it is some 74 high. */
import type { Look, MoodName } from 'art/figure';
import { ROLE, TONES } from 'art/palette';
import { face } from 'art/people';
import { prop } from 'art/props';
import { at, dot, line, oval, pair, path, type Svg } from 'art/svg';
import { type Actor, TROUPE } from 'art/troupe';

const { white, cream, red, yellow, orange, wood, sky, pink } = TONES;
const INK = ROLE.black;

/**
 * Each tree in trees.ts picks one of these for all its lanterns.
 */
export type Shell = 'paper' | 'straw' | 'red';

/**
 * The pair helper gets one eye at (x, y) and supplies the twin on the other side. Puzzled does
 * without it, because its two eyes differ. A mood without a branch here, such as smug, ends at the
 * plain dots with a glint.
 */
const eyes = (mood: MoodName, x: number, y: number): Svg => {
  if (mood === 'asleep') return pair(line(`M${x - 8} ${y}q8 8 16 0`, INK, 4));
  if (mood === 'laughing' || mood === 'happy') return pair(line(`M${x - 8} ${y + 3}q8 -11 16 0`, INK, 4.5));
  if (mood === 'shocked') return pair(dot(x, y, 12, white.light) + dot(x, y, 5, INK));
  // A small dot at -x, and at x a wide white eye set 2 higher, with a slanted brow 17 to 22 above
  // its middle.
  if (mood === 'puzzled')
    return dot(-x, y, 6, INK) + dot(x, y - 2, 11, white.light) + dot(x - 2, y - 2, 6, INK) + line(`M${x - 9} ${y - 19}l18 -5`, INK, 4);
  return pair(dot(x, y, 7.5, INK) + dot(x + 2, y - 3, 2.4, white.light));
};
/**
 * It has a fixed place beside the brow, and only the dumpling wears it.
 */
const sweat = path('M34 -26q9 13 0 17q-9 -4 0 -17Z', sky.base);
const cheeks = (x: number, y: number): Svg => pair(oval(x, y, 7, 4.5, pink.base, 'opacity=".7"'));
const smile = (mood: MoodName, y: number): Svg =>
  mood === 'shocked' || mood === 'puzzled' ? oval(0, y + 3, 5, 7, red.deep) : line(`M-8 ${y}q8 9 16 0`, INK, 4);
/**
 * Here w is half the width. An open beak is a dark lower part with the upper one laid over its
 * edge; a closed one gets a mouth line that stays 3 inside either corner, so for the duck's 25 it
 * runs 44 wide from -22.
 */
const bill = (mood: MoodName, y: number, w: number): Svg =>
  mood === 'shocked' || mood === 'laughing'
    ? path(`M${-w} ${y}Q0 ${y - 12} ${w} ${y}Q0 ${y + 30} ${-w} ${y}Z`, orange.dark) +
      path(`M${-w} ${y}Q0 ${y - 14} ${w} ${y}Q0 ${y + 7} ${-w} ${y}Z`, orange.base)
    : path(`M${-w} ${y}Q0 ${y - 14} ${w} ${y}Q0 ${y + 17} ${-w} ${y}Z`, orange.base) +
      line(`M${-w + 3} ${y + 1}q${w - 3} 7 ${2 * w - 6} 0`, orange.deep, 2.5);

/**
 * Only these four moods have a picture of their own. Any other, the smug one of the first tree
 * included, falls back to the wry smile in BEASTS.
 */
const CATS: Partial<Record<MoodName, Svg>> = {
  puzzled: prop('pouting-cat', 84),
  shocked: prop('weary-cat', 84),
  laughing: prop('grinning-cat-with-smiling-eyes', 84),
  love: prop('smiling-cat-with-heart-eyes', 84),
};
const egg = path('M0 -42C26 -42 36 0 36 12C36 32 20 41 0 41C-20 41 -36 32 -36 12C-36 0 -26 -42 0 -42Z', cream.light);

/**
 * Later pieces cover earlier ones, so eyes and beak come after the body. With satisfies the keys
 * stay exact, and Who is built from them.
 */
const BEASTS = {
  cat: (mood) => CATS[mood] ?? prop('cat-with-wry-smile', 84),
  hen: (mood) =>
    path('M-18 -28Q-22 -48 -8 -42Q-4 -56 6 -44Q20 -50 18 -28Z', red.base) +
    oval(0, 6, 37, 37, wood.light) +
    oval(0, 18, 26, 22, cream.base) +
    path('M-8 20Q0 44 8 20Z', red.base) +
    eyes(mood, 15, -4) +
    bill(mood, 13, 11),
  egg: (mood) => egg + cheeks(20, 14) + eyes(mood, 13, 2) + smile(mood, 16),
  chick: (mood) =>
    oval(0, 8, 37, 34, yellow.base) +
    cheeks(25, 14) +
    path('M-32 -10C-30 -34 -14 -44 0 -44C14 -44 30 -34 32 -10L21 -18L11 -8L0 -18L-11 -8L-21 -18Z', cream.light) +
    eyes(mood, 14, 5) +
    bill(mood, 18, 9),
  duck: (mood) => path('M-6 -34Q-12 -50 4 -46Q-2 -42 8 -34Z', white.base) + oval(0, 3, 36, 38, white.light) + eyes(mood, 14, -8) + bill(mood, 14, 25),
  dumpling: (mood) => dot(0, 2, 38, white.light) + oval(-12, -18, 12, 7, '#ffffff') + cheeks(22, 12) + eyes(mood, 13, 0) + smile(mood, 15) + sweat,
} satisfies Record<string, (mood: MoodName) => Svg>;

/**
 * The overrides stand after the spread, or the troupe's own age and hair would win.
 */
const RELATIVES = {
  centenarian: { ...TROUPE.granny, hairColour: 'white', hat: 'crown' },
  aunt: { ...TROUPE.neighbour, age: 'old', hairColour: 'white' },
  mum: { ...TROUPE.teacher, age: 'old', hairColour: 'grey' },
} as const satisfies Record<string, Look>;

export type Who = Actor | keyof typeof BEASTS | keyof typeof RELATIVES;

/**
 * Beasts are asked first and are already drawn around (0, 0); people go through face and are moved
 * down by 2.
 */
export const faceOf = (who: Who, mood: MoodName): Svg => {
  // The cast only quiets the type checker; the lookup still uses the real key, so a hen gets the
  // hen's drawing.
  if (who in BEASTS) return BEASTS[who as 'cat'](mood);
  return at(0, 2, face(who in RELATIVES ? RELATIVES[who as 'aunt'] : (who as Actor), mood, 70));
};
