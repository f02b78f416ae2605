import type { Cue, Reaction } from 'kits/story/cues';
import { can } from './drawings';
import { others } from './lines';

const HE = 'people/grandpa';
const DUCK = 'people/afloat/duck';
const his = (thing: string): Cue => ({ who: `people/${thing}`, clip: 'popIn', sound: 'lv501_fang', meanwhile: true });

/** If the fish are there already, these three hide what he opens. They come back. */
const parts = (isAside: boolean): readonly Cue[] =>
  Object.entries({ 0: [-150, -270], 1: [-40, 190], 3: [-150, -270] } as const).map(([fish, [home, aside]]) => ({
    who: `shoal/${fish}`,
    to: { x: isAside ? aside : home },
    seconds: 0.5,
    ease: 'quadOut',
    meanwhile: true,
  }));

/** What the eight good things do, in the order of the stall. Nearly all of them stay with him. */
export const good: Readonly<Record<number, Reaction>> = {
  0: [
    his('grandpa/straw'),
    { who: HE, mood: 'happy', wait: 0.5 },
    { who: 'sips', shown: true, sound: 'lv110_1_drink', wait: 0.5 },
    { who: 'people/grandpa/straw', to: { opacity: 0 }, meanwhile: true },
    { who: 'sips', to: { opacity: 0 } },
  ],
  1: [
    his('grandpa/mask'),
    { who: HE, mood: 'shocked', wait: 0.5 },
    { who: 'people/grandpa/mask/eyes', to: { scale: 1.24 }, ease: 'backOut' },
    { who: 'people/grandpa/mask/eyes', to: { scale: 0.8 } },
  ],
  2: [
    his('lily/comb'),
    { who: HE, mood: 'puzzled', wait: 0.2 },
    // Out of the beard, and away with all that it has.
    { who: 'tenant', shown: true, to: { x: -258, y: -50, scale: 1.3 }, seconds: 0.5, ease: 'backOut', sound: 'lv110_1_bubbles' },
    { who: 'tenant', clip: 'jelly', wait: 1 },
    { who: 'tenant', to: { x: -480 }, seconds: 0.4, ease: 'quadIn' },
  ],
  3: [
    his('afloat/lotus'),
    { who: HE, mood: 'angry', meanwhile: true },
    // The duck puts its beak into it.
    { who: DUCK, to: { scaleX: -0.86, x: -34 }, seconds: 0.25, meanwhile: true },
    { who: 'guard', clip: 'nod', sound: 'lv110_1_snore', meanwhile: true },
    { who: DUCK, clip: 'nod', wait: 1 },
    { who: 'guard', clip: 'nod', meanwhile: true },
    { who: DUCK, clip: 'nod', wait: 1 },
  ],
  4: [
    ...parts(true),
    { who: HE, hold: { L: 'umbrella' }, mood: 'smug', clip: 'jelly', sound: '300_ef_cloth', wait: 1.5 },
    { who: 'people/afloat', clip: 'nod', wait: 0.5 },
    ...parts(false),
  ],
  5: [
    { who: HE, mood: 'cheeky', meanwhile: true },
    { who: 'shoal', shown: true, to: { x: 0 }, seconds: 0.7, ease: 'quadOut', sound: 'lv110_1_bubbles', wait: 1.5 },
    { who: 'shoal', to: { y: -36 } },
  ],
  6: [
    his('grandpa/abacus'),
    // The fish on his lap makes room for it.
    { who: 'shoal/4', to: { x: 180 }, seconds: 0.6, ease: 'quadOut', meanwhile: true },
    { who: HE, mood: 'love', sound: 'lv110_1_coin', wait: 1 },
    { who: 'profit', shown: true, clip: 'jelly' },
    { who: 'profit', to: { y: 70, opacity: 0 } },
  ],
  7: [
    { who: 'map/result_7', clip: 'popIn', sound: '300_ef_paper', meanwhile: true },
    { who: HE, mood: 'furious', wait: 1.5 },
    { who: 'map/result_7', to: { scale: 0.62 } },
  ],
};

/** Up he goes, and his beard becomes shorter. What he says stays where it is, now right above his head. */
export const surfaces = (seconds: number): readonly Cue[] => [
  { who: 'people/words', to: { y: 256 }, seconds, meanwhile: true },
  { who: 'people/lily/strand', to: { scaleY: 0.2 }, seconds, meanwhile: true },
  { who: 'people/afloat', to: { y: 158 }, seconds, meanwhile: true },
  { who: 'people', to: { y: -76 }, seconds, sound: 'lv110_1_splash' },
];

/** The two that nobody should give to somebody who hides. */
export const bad: Readonly<Record<number, Reaction>> = {
  8: [
    { who: 'people/quan', clip: 'popIn', meanwhile: true },
    { who: HE, mood: 'happy', pose: 'splash', wait: 0.4 },
    ...surfaces(1),
    { who: HE, mood: 'scared', clip: 'tremble', wait: 1.5 },
  ],
  9: [
    { who: HE, mood: 'stuffed', wears: { hold: { R: can } }, meanwhile: true },
    { who: 'fail_1', shown: true, meanwhile: true },
    ...[1, 0, 1, 0].map((scale): Cue => ({ who: 'fail_1/qi', to: { scale }, sound: scale ? 'lv110_1_burp' : 'lv110_1_bubbles' })),
    { who: HE, mood: 'dizzy', wait: 0.5 },
    ...surfaces(1),
    { who: HE, mood: 'scared', clip: 'tremble', meanwhile: true },
  ],
};

/** Whatever he thinks of it: he stays below. */
const staysBelow: readonly Reaction[] = [
  [
    { who: HE, mood: 'angry', clip: 'shake', meanwhile: true },
    { who: DUCK, clip: 'jump', sound: 'lv110_1_duck' },
  ],
];
/** Places that have no use for any of it. */
export const refusals = {
  bed_people: [[{ who: 'guard', clip: 'nod', says: others.asleep }], [{ who: 'guard', clip: 'shake', sound: 'lv110_1_snore' }]],
  sign: [
    [
      { who: 'sign', to: { scaleX: 0 }, seconds: 0.15 },
      { who: 'sign/back', shown: true },
      { who: 'sign', to: { scaleX: 1 }, seconds: 0.15, wait: 1.2 },
      { who: 'sign/back', shown: false },
    ],
  ],
  pool: staysBelow,
  rect: staysBelow,
  duck: [[{ who: DUCK, clip: 'shake', sound: 'lv110_1_duck' }]],
} satisfies Record<string, readonly Reaction[]>;

export const squints: readonly Reaction[] = [
  [
    { who: HE, mood: 'puzzled', meanwhile: true },
    { who: 'map/letters', clip: 'jelly', meanwhile: true },
    { who: 'map/result_7', clip: 'jelly' },
  ],
];

/** Whoever looks for his yuan among a thousand: it is always somebody else's. */
export const finds: readonly Reaction[] = [0, 1, 2].map((i) => [
  { who: `find${i}`, clip: 'popIn', sound: 'lv110_1_coin', meanwhile: true },
  { who: HE, mood: 'sad', clip: 'shake', wait: 1 },
  { who: `find${i}`, shown: false },
]);

export const guardWakes: Reaction = [
  { who: 'guard', mood: 'angry', clip: 'jump', meanwhile: true },
  { who: HE, mood: 'scared' },
];
