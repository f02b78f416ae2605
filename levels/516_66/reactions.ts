import type { Cue, Reaction } from 'kits/story/cues';
import { thermos } from './thermos';

const MEN = ['father', 'boy'] as const;
type Doing = Omit<Cue, 'who'>;
/** Father and son obey before they have thought, each with his own face. */
const both = (father: Doing, boy: Doing = father): Cue[] => [
  { who: MEN[0], ...father, meanwhile: true },
  { who: MEN[1], ...boy, meanwhile: true },
];
export const JOHNS = { outfit: 'romper', dyes: { main: 'red', second: 'red', trim: 'white', legs: 'red', shoes: 'red' }, extras: [] } as const;

/** Nobody stays in a chair, or behind dark glasses. */
const up: Cue[] = [
  ...both({ pose: 'stand', mood: 'shocked', clip: 'jump', wears: { extras: [] } }),
  { who: 'father', to: { x: -292, y: 222 }, seconds: 0.2, meanwhile: true },
  { who: 'boy', to: { x: -190, y: 222 }, seconds: 0.2 },
];

/** What a life it has with them: a wing on its brow, and heavy lids. */
const suffers = (shown: boolean): Cue[] => [
  { who: 'parrot/akimbo', shown: !shown },
  { who: 'parrot/head/face/strict', shown: !shown },
  { who: 'parrot/onBrow', shown },
  { who: 'parrot/head/face/weary', shown },
];

/** What each saying does at once. All of it stays, so the picture tells how far one is. */
const sayings: readonly Reaction[] = [
  [
    { who: 'alarm', clip: 'popIn', sound: 'lv516_66_bell', meanwhile: true },
    ...both({ mood: 'scared', clip: 'jump' }, { mood: 'sleepy', clip: 'jump' }),
  ],
  [
    { who: 'dog', look: 'sits', clip: 'jump', meanwhile: true },
    { who: 'good', clip: 'popIn', sound: 'lv516_66_pour', meanwhile: true },
    ...both({ mood: 'shy' }, { mood: 'angry' }),
  ],
  [
    ...both({ wears: JOHNS, mood: 'weepy', clip: 'jelly' }, { wears: JOHNS, mood: 'shocked', clip: 'jelly' }),
    { who: 'cool', shown: false },
    { who: 'burst', clip: 'popIn', sound: 'lv516_66_burst' },
  ],
  both({ wears: { hold: { R: thermos } }, mood: 'stuffed', clip: 'nod' }),
  [
    ...suffers(true),
    { who: 'fan', clip: 'popIn', meanwhile: true },
    ...both({ mood: 'sad', strikes: 'bow' }, { mood: 'crying', strikes: 'kneel' }),
    { wait: 2 },
    ...suffers(false),
  ],
  [
    ...both({ mood: 'scared', strikes: 'point' }),
    // First over their heads: behind them nobody would see it go.
    { who: 'mess', to: { y: 190 }, ease: 'backOut' },
    { who: 'mess', to: { x: -760, angle: 20 }, seconds: 0.8, ease: 'quadIn', sound: 'lv516_66_off' },
    { who: 'mess', shown: false },
  ],
  [
    { who: 'phones', clip: 'popIn', sound: 'lv516_66_phone', meanwhile: true },
    // Only the phones are gone: whoever has been told to drink hot water still has that.
    ...both({ hold: {}, mood: 'crying', strikes: 'plead' }, { hold: {}, mood: 'weepy', strikes: 'hide' }),
  ],
  [
    ...MEN.flatMap((who): Cue[] => ['bib', 'bowl'].map((what) => ({ who: `${who}/${what}`, clip: 'popIn', meanwhile: true }))),
    ...both({ mood: 'stuffed' }),
    { sound: 'lv516_66_eat' },
  ],
];
export const obeyed = sayings.map((does): Reaction => [...up, ...does]);
