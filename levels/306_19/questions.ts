import type { Figure } from 'art/components';
import type { Finds } from 'kits/find/FindLevel';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import type { Answers } from 'kits/story/StoryLevel';
import { lines, remarks as said } from './lines';

export interface Question {
  /** The scene in which it is asked. */
  readonly scene: 'police' | 'toll';
  readonly greets: Line;
  readonly asks: Line;
}
export const QUESTIONS = {
  police: { scene: 'police', greets: lines.policeShow, asks: lines.policeFindEnd },
  toll: { scene: 'toll', greets: lines.badGuyStand, asks: lines.badGuyFindEnd },
} as const satisfies Readonly<Record<string, Question>>;

type Mood = Figure['mood'];
/** What gives way when it is found, by its number, and how she takes it; then how he does, where there is a man to be asked. */
const CLUES: Readonly<Record<number, readonly [what: string, she: Mood, he?: Mood]>> = {
  1: ['bale', 'shocked'],
  2: ['price', 'angry'],
  3: ['zebra', 'smug'],
  4: ['lids', 'puzzled'],
  5: ['van_5/van', 'furious'],
  6: ['curls', 'shocked'],
  7: ['questioner', 'puzzled', 'smug'],
  8: ['questioner', 'shocked', 'shy'],
  9: ['banana', 'bored', 'laughing'],
  10: ['questioner', 'angry', 'love'],
  11: ['stuck', 'smug', 'scared'],
  12: ['questioner', 'puzzled', 'love'],
  13: ['measure', 'angry', 'smug'],
  14: ['mat', 'shocked', 'shy'],
  15: ['invoice', 'furious', 'laughing'],
  16: ['hammer', 'scared', 'happy'],
};
const sceneOf = (no: number): string => (no < 7 ? 'behind' : no < 12 ? 'police' : 'toll');

const entries = Object.entries(CLUES).map(([no, clue]) => [Number(no), sceneOf(Number(no)), clue] as const);
export const finds: Finds = Object.fromEntries(
  entries.map(([no, scene, [what, she, he]]): [number, Reaction] => [
    no,
    [
      { who: `${scene}/teacher`, mood: she, meanwhile: true },
      ...(he ? [{ who: `${scene}/questioner`, mood: he, meanwhile: true }] : []),
      { who: what === 'bale' ? 'land/robbery/bale' : what === 'questioner' ? `${scene}/questioner` : what, clip: 'jelly' },
    ],
  ]),
);
export const remarks = Object.fromEntries(
  entries.map(([no, scene]) => [no, [`${scene}/${no < 7 ? 'teacher' : 'questioner'}`, said[no - 1]] as const]),
);

/** On the way, for whoever is curious. */
export const asides: Answers = {
  signs: [{ who: 'signs', look: 'once', how: 'jelly' }],
  wheel: [
    [
      { who: 'wheel', clip: 'jelly', sound: 'lv306_19_horn', meanwhile: true },
      { who: 'view/robbery/thief', clip: 'jump' },
    ],
  ],
  books: [{ who: 'books', clip: 'wobble' }],
  // What hangs above it is about to fall on it.
  'land/robbery/sign': [{ who: 'nest', clip: 'wobble' }],
  // What is wrong there she has seen first of all.
  'land/gap': [{ who: 'behind/teacher', mood: 'shocked', says: lines.eventShow }],
  // He stands before the bale, which is a clue of its own. Whoever suspects him is right, but nobody has seen his face yet.
  'land/robbery/thief': [
    [
      { who: 'land/robbery/thief', does: 'shiver', meanwhile: true },
      { who: 'behind/teacher', mood: 'angry', says: '就是他！可惜只见背影！' },
    ],
  ],
  // Neither hair nor moustache looks like his own, but only what he has brought along counts.
  'toll/blond': [{ who: 'toll/questioner', mood: 'shy', says: '天生金发，不算可疑！' }],
  'stop/cow': [{ who: 'stop/cow', clip: 'jelly', sound: 'lv306_19_cow' }],
};
