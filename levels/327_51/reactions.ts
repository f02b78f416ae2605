/*
 * Answers the player's moves with lists of steps: slips for one lantern hung in a wrong place,
 * closings for a whole tree. The closings stand in the order of TREES, and the numbers in them are
 * places in that tree's people and lines, so both have to change together. Steps given as
 * functions run in their turn, between the others.
 */
import type { MoodName } from 'art/figure';
import type { Reaction } from 'kits/story/cues';
import type { Family } from './Family';
import type { Lantern } from './Lantern';

/** Some take it badly to be hung in a wrong place. */
export const slips = ({ node, nameStr }: Lantern): Reaction => {
  // Matched by the name in trees.ts; a new name there would silently end this reaction. Nothing in
  // these steps hides the avalanche afterwards, so it is switched off first, and showing it is a
  // change at a second slip too.
  if (nameStr === '咪咪')
    return [
      { who: 'avalanche', shown: false },
      { who: 'avalanche', shown: true, sound: '327_51_hiss' },
    ];
  // The clip is played on the lantern's own node, not on a named one.
  if (nameStr === '汤圆') return [{ who: node, clip: 'spin', sound: '327_51_roll' }];
  // Everybody else adds no steps of their own.
  return [];
};

/** What a family makes of itself, tree by tree. */
export const closings: readonly ((family: Family) => Reaction)[] = [
  (family) => [
    // His granddaughter is a cat.
    feels(family, 1, 'shocked'),
    feels(family, 4, 'love'),
    () => family.icon(4).toFront(),
    () => family.hideLines([3]),
    { who: family.icon(4), to: { x: 0, y: 74 }, ease: 'backOut', sound: '327_51_meow' },
    { who: family.icon(4), clip: 'nod', meanwhile: true },
    { who: 'boy', does: 'laugh', meanwhile: true },
    feels(family, 1, 'dizzy'),
    { wait: 0.9 },
  ],
  (family) => [
    // She counts them, and sits on them all.
    ...(['puzzled', 'shocked', 'puzzled'] as const).flatMap((mood) => [feels(family, 0, mood), { who: family.icon(0), clip: 'nod' }]),
    () => family.hideLines(),
    ...[1, 2, 3, 4].map((id) => ({ who: family.icon(id), to: { x: [0, -44, 44, -132, 132][id] ?? 0, y: -170 }, seconds: 0.5, meanwhile: true })),
    { wait: 0.4 },
    () => family.icon(0).toFront(),
    feels(family, 0, 'happy'),
    { who: family.icon(0), to: { y: -22, scale: 1.8 }, ease: 'bounceOut', sound: '327_51_hen' },
    { who: 'boss', strikes: 'plead', meanwhile: true },
    { wait: 0.7 },
  ],
  (family) => [
    feels(family, 5, 'shocked'),
    { who: 'asksToo', clip: 'fadeOut', meanwhile: true },
    { who: 'asks', clip: 'fadeOut', meanwhile: true },
    // A step back, or his head would be below his lantern.
    { who: 'boss', mood: 'shocked', pose: 'bowTo', to: { x: 320 }, seconds: 0.3, meanwhile: true },
    { who: 'boy', mood: 'smug', pose: 'hips', meanwhile: true },
    { wait: 0.3 },
    feels(family, 2, 'smug'),
    () => family.icon(2).toFront(),
    { who: family.icon(2), to: { scale: 1.5 }, ease: 'backOut', sound: '327_51_grow', meanwhile: true },
    { who: family.icon(5), to: { angle: 62 }, ease: 'backOut' },
    { wait: 0.9 },
  ],
];
/**
 * Hands back a function instead of setting the mood at once: the hen goes through puzzled,
 * shocked, puzzled and happy in one closing, and set early only the last would be seen. Declared
 * below closings, which is fine because they read it only when called.
 */
const feels = (family: Family, id: number, mood: MoodName) => () => {
  family.lantern(id).mood = mood;
};
