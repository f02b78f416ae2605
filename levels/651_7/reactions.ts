/** How each thing helps her to blow. `run` is the way of the cockroach. */
import type { MoodName } from 'art/figure';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { LOST, leveltextdata } from './lines';

type Run = () => Promise<unknown>;

const faceIn: Reaction = [
  { who: 'granny', mood: 'stuffed', meanwhile: true },
  { who: 'cheek', to: { scale: 1.2 }, ease: 'backOut', sound: 'lv651_7_breath' },
];
const faceOut: Reaction = [
  { who: 'granny', mood: 'smug', meanwhile: true },
  { who: 'cheek', to: { scale: 0.5 } },
];
const propIn = (id: number): Cue => ({ who: `props/${id}`, from: { y: 30 } });
const propOut = (id: number): Cue => ({ who: `props/${id}`, clip: 'fadeOut' });
const blow = (side: 'L' | 'R'): Reaction => [
  { who: `guqi${side}`, clip: 'travels', sound: 'lv651_7_blow' },
  { who: `chuiqi${side}`, clip: 'rushes' },
];
const says = (id: number): Cue => ({ who: 'granny', says: leveltextdata[id] });

const plain = (id: number, run: Run): Reaction => [...faceIn, propIn(id), ...blow('L'), run, propOut(id), says(id), ...faceOut];
const clipFirst = (id: number, run: Run): Reaction => [
  ...faceIn,
  propIn(id),
  { who: `props/${id}`, clip: 'grows' },
  propOut(id),
  ...blow('L'),
  run,
  says(id),
  ...faceOut,
];
const lean = (id: number, run: Run): Reaction => [
  ...faceIn,
  // The stage ends behind her: she leans back as far as she can, and runs where she stands.
  { who: 'granny', to: { x: -292, angle: 9 } },
  { who: 'granny', move: 'run', meanwhile: true },
  propIn(id),
  ...blow('L'),
  propOut(id),
  run,
  { who: 'granny', to: { x: -246, angle: 0 } },
  says(id),
  { who: 'granny', move: null, meanwhile: true },
  ...faceOut,
];
const blowFirst = (id: number, run: Run): Reaction => [...faceIn, ...blow('L'), propIn(id), run, propOut(id), says(id), ...faceOut];
const withClip =
  (clip: string) =>
  (id: number, run: Run): Reaction => [
    ...faceIn,
    propIn(id),
    { who: `props/${id}`, clip, meanwhile: true },
    ...blow('L'),
    propOut(id),
    run,
    says(id),
    ...faceOut,
  ];
const loss = (id: number, run: Run): Reaction => [
  { who: 'granny', mood: 'stuffed', meanwhile: true },
  { who: 'girl', mood: 'shocked', meanwhile: true },
  { who: `props/${id}`, from: { y: 50 }, meanwhile: true },
  { who: 'mould', from: { y: 50 }, sound: 'lv651_7_stick' },
  says(id),
  { who: 'charmer', mood: 'stuffed', meanwhile: true },
  ...blow('R'),
  run,
  propOut(id),
  // Over his own head there is no room for his last words, so they get the middle of the stage.
  { who: 'hooks', clip: 'fadeOut', meanwhile: true },
  { who: 'words', to: { x: 20, y: 180 }, seconds: 0, meanwhile: true },
  { who: 'airtube', clip: 'fadeOut' },
  { who: 'granny', to: { scaleX: -1.5 }, seconds: 0.25 },
  { who: 'granny', to: { scaleX: 1.5 }, seconds: 0.25 },
  { who: 'granny', mood: 'dizzy', clip: 'jelly', meanwhile: true },
  { who: 'cheek', shown: false },
  { who: 'items/6', shown: false, meanwhile: true },
  { who: 'cow', clip: 'popIn', sound: 'lv651_7_cow', meanwhile: true },
  { who: 'charmer', mood: 'laughing', pose: 'cheer', says: leveltextdata[LOST] },
];

export const REACTIONS = [plain, clipFirst, lean, plain, loss, blowFirst, withClip('swallows'), loss, withClip('shakes')];

/** What he looks like when somebody else has blown so many times. */
export const CHAMPION: readonly MoodName[] = ['bored', 'smug', 'puzzled', 'angry', 'shocked', 'furious', 'scared', 'scared'];

/** What the wind does to a lodger. */
export const BUG: Readonly<Record<number, { look: string; angle?: number }>> = {
  0: { look: 'sits' },
  1: { look: 'runs' },
  2: { look: 'startled' },
  3: { look: 'sleeps' },
  5: { look: 'runs' },
  6: { look: 'startled' },
  8: { look: 'runs', angle: -60 },
};

export const refusals: Answers = {
  charmer: [{ who: 'charmer', clip: 'shake', sound: 'lv651_7_no' }],
  // He wants no sweets.
  airtube: [{ who: 'bug', clip: 'shake' }],
  girl: [
    [
      { who: 'card', clip: 'popIn', sound: 'lv651_7_whistle', wait: 0.9 },
      { who: 'card', clip: 'popOut' },
    ],
  ],
};
