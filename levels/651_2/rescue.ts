/*
 * Lays down what the run does to the patient's hope and what is seen of it. Falling items and
 * plates add to a number or take from it; `limits` cuts that number into bands, and the band
 * reached decides his look. Plates also play a reaction of their own, put together from the short
 * cue lists here. Item names have their partners in `falling` and sign names in `signs`, both in
 * scene.tsx.
 */
import { held } from 'art/figure';
import type { Band, ItemType } from 'kits/runner/CounterRunner';
import type { Offer, Offers, Side } from 'kits/runner/GatePlate';
import type { Reaction } from 'kits/story/cues';
import { notes } from './drawings';
import { lines } from './lines';

/**
 * Hidden before it is shown, so that a frost still there from the last cold item starts anew.
 */
const FROST: Reaction = [
  { who: 'frost', shown: false },
  { who: 'frost', shown: true },
];
const cold = (prename: string): ItemType => ({ prename, calc: '+', num: 5, does: FROST });
const hot = (prename: string): ItemType => ({ prename, calc: '-', num: 5, does: [{ who: 'drop', clip: 'drips' }] });
/** The first two are cold, the others are hot. */
export const items: readonly ItemType[] = [cold('1'), cold('2'), hot('3'), hot('4')];
/** How many are cold and how many are hot, wave by wave. */
export const waves = [
  [4, 3],
  [6, 3],
  [8, 5],
  [8, 5],
  [10, 7],
  [10, 7],
] as const;

const is = (look: string): Band => ({
  becomes: [
    { who: 'patient', look, meanwhile: true },
    { who: 'patient', clip: 'jelly' },
  ],
});
/** How much of him there is from which hope on; between the last two he stays as he is. */
export const limits = [50, 120, 300, 500, 999];
/**
 * One entry more than `limits`: below 50 he is a puddle, from 50 a heap, from 120 a ball, from 300
 * he sits, and from 999 he skis. A hope of 130 makes him a ball. The empty entry, from 500 on,
 * keeps whatever look he has.
 */
export const bands: readonly Band[] = [
  is('puddle'),
  is('heap'),
  is('ball'),
  is('sits'),
  { becomes: [] },
  {
    becomes: [
      ...['bed', 'freezer', 'gear', 'doctor'].map((who) => ({ who, shown: false, meanwhile: true })),
      { who: 'patient', look: 'skier', to: { y: 30 }, seconds: 0.2, meanwhile: true },
      { who: 'patient', clip: 'jelly' },
    ],
  },
];

/** She has more good advice for the next time. */
const READY = { who: 'nurse', pose: 'stand', mood: 'happy', hold: null } as const;
const WRITES = { hold: { L: notes, R: held('pencil') } } as const;
const NOTED: Reaction = [{ who: 'nurse', pose: 'think', mood: 'puzzled', wears: WRITES, says: lines.noted }, READY];
/** Whatever she is asked for, a quilt comes with it; whoever doesn't choose gets only that. */
export const tucks = (remedy: string | null): Reaction => [
  { who: 'remedy', look: remedy, meanwhile: true },
  { who: 'tucked', clip: 'drop', sound: '110_4_8', meanwhile: true },
  { who: 'nurse', pose: 'hips', mood: 'smug', says: lines.family },
  { who: 'tucked', clip: 'popOut', meanwhile: true },
  READY,
];
/** He was perfect, and so she hugged him. */
const HUGGED: Reaction = [
  { who: 'patient', look: 'whole', meanwhile: true },
  { who: 'patient', clip: 'jelly' },
  ...NOTED,
  { who: 'nurse', shown: false, meanwhile: true },
  { who: 'hug', clip: 'popIn', meanwhile: true },
  { who: 'doctor', mood: 'angry', says: lines.letGo, meanwhile: true },
  { who: 'patient', look: 'heap', wait: 1.6 },
  { who: 'hug', clip: 'popOut' },
  { who: 'doctor', mood: 'scared', meanwhile: true },
  { who: 'nurse', clip: 'popIn' },
];
/**
 * Swaps the bed for the freezer. `lost` in ending.tsx swaps them back, so both lists must name the
 * same nodes.
 */
const CHILLED: Reaction = [
  { who: 'bed', shown: false, meanwhile: true },
  { who: 'freezer', clip: 'popIn', meanwhile: true },
  { who: 'patient', look: 'whole', meanwhile: true },
  { who: 'patient', clip: 'jelly' },
];
const shows = (who: string): Reaction => [{ who, clip: 'popIn', sound: '300_ef_findS_2', meanwhile: true }];

/**
 * `side` is where the good offer stands, and the bad one takes the other side with the same `num`.
 * With 'left' and 50, the fan is +50 on the left and the quilt -50 on the right. Each pair is the
 * sign's node name, then the text.
 */
const choice = (
  side: Side,
  num: number,
  [right, helps]: readonly [string, string],
  [wrong, harms]: readonly [string, string],
  becomes: Reaction,
): Offers => {
  const good: Offer = { calc: '+', num, tone: 'blue', sign: right, name: helps, becomes: [...FROST, ...becomes] };
  const bad: Offer = { calc: '-', num, tone: 'red', sign: wrong, name: harms, becomes: tucks(wrong) };
  return side === 'left' ? { left: good, right: bad } : { left: bad, right: good };
};
/**
 * The six good offers add up to 900, short of the last limit of 999 by themselves. The 46 cold
 * items in `waves`, at 5 each, are worth another 230.
 */
export const plates: readonly Offers[] = [
  choice('right', 50, ['lolly', '冰棍'], ['ginger', '姜汤'], [...shows('hasLolly'), ...NOTED]),
  choice('left', 50, ['fan', '电扇'], ['quilt', '棉被'], [...shows('hasFan'), ...NOTED]),
  choice('right', 200, ['bag', '冰袋'], ['bottle', '热水袋'], [...shows('hasBag'), ...NOTED]),
  choice('right', 100, ['umbrella', '打伞'], ['sun', '晒太阳'], [...shows('hasUmbrella'), ...HUGGED]),
  choice('left', 300, ['box', '冰柜'], ['hotPot', '火锅'], [...CHILLED, ...NOTED]),
  choice(
    'right',
    200,
    ['snow', '下雪'],
    ['spring', '泡温泉'],
    [{ who: 'snowfall', shown: true, meanwhile: true }, { who: 'snowed', clip: 'fadeIn', meanwhile: true }, ...NOTED],
  ),
];
