/** How hands hold things: size, the gripped point and the turn that sets a picture upright. The pictures are props. */
import { CLOTH, TONES } from '../palette';
import { type PropName, prop } from '../props';
import { at, box, dot, line, oval, path } from '../svg';
import type { Held } from './types';

type Grip = Omit<Held, 'art'>;
const hangs = (size: number, x = 16, y = 4): Grip => ({ size, grip: [x, y] });
const stands = (size: number, x = 16, y = 25): Grip => ({ size, grip: [x, y] });

/** Named like the pictures of the props package. Whatever is missing is held by its middle. */
export const GRIPS: Readonly<Partial<Record<PropName, Grip>>> = {
  handbag: hangs(46),
  briefcase: hangs(52),
  luggage: hangs(74, 16, 2),
  'shopping-bags': hangs(60, 10, 3),
  bucket: hangs(48, 16, 5),
  'money-bag': hangs(50, 16, 6),
  backpack: hangs(64, 16, 3),
  'red-paper-lantern': hangs(56, 16, 2),
  'mobile-phone': stands(42, 16, 27),
  'hot-beverage': stands(46, 29, 17),
  'beer-mug': stands(50, 28, 18),
  teapot: stands(58, 29, 17),
  'tropical-drink': stands(54, 16, 27),
  popcorn: stands(56),
  // Round things stand on the hand, or a fist hides what they are.
  yarn: stands(68, 16, 27),
  'flying-disc': stands(82, 16, 24),
  candle: stands(46),
  'red-envelope': stands(40),
  'dollar-banknote': stands(46, 16, 22),
  clipboard: stands(46, 16, 26),
  scroll: stands(46),
  rose: stands(60, 16, 27),
  notebook: stands(42),
  umbrella: { size: 118, grip: [16, 22] },
  'triangular-flag': { size: 104, grip: [6, 28], turn: 34 },
  'fishing-pole': { size: 140, grip: [27, 27] },
  balloon: { size: 86, grip: [10, 29] },
  bouquet: { size: 62, grip: [24, 23], turn: 44 },
  microphone: { size: 54, grip: [8, 23], turn: -42 },
  lollipop: { size: 56, grip: [25, 26], turn: 40 },
  'magnifying-glass-tilted-left': { size: 54, grip: [25, 25], turn: 44 },
  'folding-hand-fan': { size: 84, grip: [18, 17], turn: 48 },
  'poultry-leg': { size: 56, grip: [6, 7], turn: -135 },
  pencil: { size: 54, grip: [13, 19] },
  pen: { size: 54, grip: [12, 20] },
  chopsticks: { size: 56, grip: [14, 24], turn: -10 },
  // It points to the right.
  flashlight: { size: 78, grip: [22, 21], turn: 135 },
  'telephone-receiver': { size: 100, grip: [12, 19] },
  broom: { size: 150, grip: [20, 11], turn: -32 },
  hammer: { size: 62, grip: [25, 25], turn: 42, tool: true },
  axe: { size: 74, grip: [24, 23], turn: 30, tool: true },
  wrench: { size: 50, grip: [24, 24], turn: 44, tool: true },
  badminton: { size: 66, grip: [8, 25], turn: -34, tool: true },
  // Large: the fist has its whole handle.
  'ping-pong': { size: 104, grip: [6, 27], turn: -42, tool: true },
  'kitchen-knife': { size: 48, grip: [8, 7], turn: -135, tool: true },
  cooking: { size: 58, grip: [27, 27], turn: 45, tool: true },
  spoon: { size: 48, grip: [24, 24], turn: 44, tool: true },
  // with both arms
  package: stands(82, 16, 17),
  'wrapped-gift': stands(80, 16, 18),
  'moon-cake': stands(76, 16, 24),
  'french-fries': stands(88, 16, 22),
  'birthday-cake': stands(88, 16, 22),
  books: stands(74, 16, 18),
  'teddy-bear': stands(82, 16, 17),
};

const bowl = (food: string): string =>
  food +
  path('M3 15H29Q28 27 21 28H11Q4 27 3 15Z', TONES.blue.base) +
  path('M23 15H29Q28 27 21 28H17Q23 25 23 15Z', TONES.blue.dark) +
  box(11, 27, 10, 3, TONES.blue.deep, 1) +
  line('M4 17.4H28', CLOTH.white, 2);
const dumpling = (x: number, y: number): string =>
  path(`M${x - 5} ${y + 3}q-1 -7 5 -7.6t5 7.6q-5 2 -10 0Z`, TONES.sand.dark) +
  path(`M${x - 4.8} ${y + 2.2}q0 -6 4.8 -6.4q4 .6 3.4 5.6q-4 2 -8.2 .8Z`, TONES.cream.light) +
  line(`M${x - 2.6} ${y - 2}l.8 1.8M${x} ${y - 3}l.4 2`, TONES.sand.deep, 0.8);

/** Things that belong to certain people and are in no package. */
export const OWN = {
  /** As long as an arm and a leg: for a cook who is obeyed. */
  greatLadle: {
    art:
      line('M16 31V7', TONES.grey.dark, 1.4) +
      box(14.9, 22, 2.2, 10, TONES.wood.dark, 1) +
      path('M11 2.4H21Q21 9 16 9T11 2.4Z', TONES.grey.dark) +
      path('M11 2.4H18Q18 7.4 15 8.8Q11 8 11 2.4Z', TONES.grey.base) +
      oval(16, 2.4, 5, 1.5, TONES.white.base),
    size: 210,
    grip: [16, 27],
    tool: true,
  },
  /** With a white bell: it is known for what it is also where a hand hides half of it. */
  loudhailer: {
    art:
      path('M8 13L26 3V29L8 21Z', TONES.red.base) +
      path('M8 17L26 17V29L8 21Z', TONES.red.dark) +
      oval(26, 16, 4, 13, TONES.white.light) +
      box(3, 13, 6, 8, TONES.white.base, 2) +
      box(12, 20, 4, 9, TONES.ink.dark, 2),
    size: 92,
    grip: [14, 25],
  },
  emptyBowl: { art: bowl(oval(16, 15, 13, 3, CLOTH.white) + oval(16, 15.4, 11, 2, TONES.white.dark)), size: 84, grip: [16, 17] },
  dumplingBowl: {
    art: bowl([9, 23, 16].map((x) => dumpling(x, 12.4)).join('') + [12, 20].map((x) => dumpling(x, 8)).join('') + dumpling(16, 3.6)),
    size: 84,
    grip: [16, 24],
  },
  stick: { art: line('M13 5 Q13 1 17 1 Q20 1 20 4 M13 5 V31', TONES.wood.deep, 2.2), size: 82, grip: [14, 3] },
  staff: {
    art: line('M16 3 V31', TONES.wood.deep, 1.3) + dot(16, 2.6, 2.2, CLOTH.sky) + line('M13.4 4.6 Q16 7 18.6 4.6', CLOTH.gold, 1),
    size: 190,
    grip: [16, 17],
  },
  /** Just off the stove. */
  kettle: {
    art:
      line('M9 15Q8 3 16 3Q24 3 23 15', TONES.ink.dark, 2.4) +
      path('M24 20L31 13L34 15L26 28Z', TONES.teal.dark) +
      path('M7 16Q16 11 25 16L27 29Q16 33 5 29Z', TONES.teal.base) +
      path('M9 15.5Q16 10 23 15.5Q16 18 9 15.5Z', TONES.teal.deep) +
      line('M33 10q-3 -3 0 -6t0 -6M38 11q-3 -3 0 -6t0 -6', TONES.white.light, 1.8),
    size: 92,
    grip: [16, 3],
  },
  mop: {
    art:
      line('M16 -26V26', TONES.wood.base, 2.6) +
      path('M6 24H26L31 42Q26 38 22 43Q18 38 15 43Q11 38 8 43Q4 38 1 42Z', TONES.white.base) +
      line('M8 26L5 40M13 26L11 40M19 26L20 40M24 26L27 40', TONES.white.dark, 1.4) +
      box(5, 22, 22, 5, TONES.red.base, 2),
    size: 130,
    grip: [16, 2],
    tool: false,
  },
  whisk: {
    art:
      line('M16 22 V12', TONES.wood.deep, 2) +
      path('M14.6 12 H17.4 C21 8 25 10 26 22 C23 18 20 16 18 13 C18 17 20 21 19 25 C16 21 15 17 14.6 12Z', CLOTH.white),
    size: 74,
    grip: [16, 20],
  },
  lollyStick: { art: box(13.6, 8, 4.8, 20, TONES.sand.dark, 2.4) + box(13.6, 8, 2, 20, TONES.sand.light, 1), size: 40, grip: [16, 25] },
  iceLolly: {
    art:
      box(14, 16, 4, 16, TONES.sand.dark, 1.8) +
      box(14, 16, 2, 16, TONES.sand.light, 1) +
      path('M8 9Q8 0 16 0T24 9V17Q24 19 22 19H10Q8 19 8 17Z', TONES.red.dark) +
      path('M8 9Q8 0 15 0T22 9V17Q22 19 20 19H10Q8 19 8 17Z', TONES.red.base) +
      path('M8 9H22V14H8Z', CLOTH.white) +
      path('M8 14H22V17Q22 19 20 19H10Q8 19 8 17Z', TONES.sky.dark) +
      box(10.5, 3.6, 2.4, 10, TONES.white.light, 1.2, 'opacity=".6"'),
    size: 92,
    grip: [16, 29],
  },
} as const satisfies Record<string, Held>;

export type HeldName = PropName | keyof typeof OWN;
const isOwn = (name: HeldName): name is keyof typeof OWN => name in OWN;

const usual = (name: HeldName): Held =>
  isOwn(name) ? OWN[name] : { art: at(16, 16, prop(name, 32)), ...(GRIPS[name] ?? { size: 48, grip: [16, 23] }) };
/** A thing for a hand, by the name of its picture: `hold: { R: held('hammer') }`. What a fist would hide, and somebody speaks of, has a size of its own. */
export const held = (name: HeldName, size?: number): Held => (size ? { ...usual(name), size } : usual(name));
