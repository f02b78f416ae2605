/*
 * Turns the state of the game into cues that the controller performs: laugh for one round of
 * laughter, rest for the moment he has calmed down. The meter chooses the faces and the stage the
 * movement of the throne. The two can drift apart, since the meter drains while the stage stays.
 */
import type { Cue, Reaction } from 'kits/story/cues';

type Look = Pick<Cue, 'mood' | 'pose'>;

/** What his face and his hands do from there on, by turns. */
const FACES: readonly (readonly [from: number, one: Look, other: Look])[] = [
  [0, { mood: 'puzzled', pose: 'sit' }, { mood: 'smug', pose: 'sit' }],
  [10, { mood: 'shocked', pose: 'sitGasp' }, { mood: 'angry', pose: 'sit' }],
  [20, { mood: 'cheeky', pose: 'sit' }, { mood: 'shy', pose: 'sitGasp' }],
  [30, { mood: 'stuffed', pose: 'sit' }, { mood: 'stuffed', pose: 'sitHug' }],
  [45, { mood: 'stuffed', pose: 'sitRaise' }, { mood: 'scared', pose: 'sitGasp' }],
  [60, { mood: 'weepy', pose: 'sitHug' }, { mood: 'stuffed', pose: 'sitCheer' }],
  [80, { mood: 'laughing', pose: 'sitCheer' }, { mood: 'stuffed', pose: 'sitGasp' }],
  [100, { mood: 'laughing', pose: 'sitHug' }, { mood: 'cheeky', pose: 'sitRaise' }],
  [120, { mood: 'laughing', pose: 'lounge' }, { mood: 'dizzy', pose: 'sitCheer' }],
  [136, { mood: 'cheeky', pose: 'sitCheer' }, { mood: 'laughing', pose: 'sitHug' }],
];
/** How the throne takes it, by stages. */
const MOVES = ['hops', 'trembles', 'rocks'] as const;
/** What is left of his dignity when nobody tickles him. */
const RESTS = [
  { mood: 'smug', pose: 'sit' },
  { mood: 'stuffed', pose: 'sit' },
  { mood: 'dizzy', pose: 'lounge' },
] as const satisfies readonly Look[];

export const laugh = (meter: number, stage: number): Reaction => {
  // The last row whose start is reached counts, so FACES has to stay in rising order. A meter of
  // 25 gives the row of 20: cheeky, then shy.
  const [, one, other] = FACES.findLast(([from]) => meter >= from) ?? FACES[0] ?? [];
  const who = 'boss';
  return [
    { who: 'roleNode', clip: MOVES[stage] ?? 'hops', meanwhile: true },
    { who, ...one, wait: 0.36 },
    { who, ...other, wait: 0.36 },
  ];
};
/**
 * The stage is the index into RESTS, from 0 to 2.
 */
export const rest = (stage: number): Reaction => [{ who: 'boss', ...RESTS[stage] }];
