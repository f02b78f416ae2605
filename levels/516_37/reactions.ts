import type { Cue, Reaction } from 'kits/story/cues';
import { leveltextdata as lines } from './lines';

const back: Cue = { who: 'sheep', seems: 'startled', clip: 'jump', sound: 'lv516_37_sheep' };
/** Each door has a word to say to the wrong tool. */
export const refusals = {
  door0: [{ who: 'lock', clip: 'shake' }],
  door1: [{ who: 'door1', clip: 'shake' }],
  door2: [
    [
      { who: 'guard0', clip: 'jelly', meanwhile: true },
      { who: 'guard1', clip: 'jelly' },
    ],
  ],
  door3: [{ who: 'door3/whole', clip: 'jelly' }],
  door4: [{ who: 'mask', clip: 'shake' }],
  /** It turns its back on you. */
  door5: [[{ who: 'swan', to: { scaleX: -1 }, seconds: 0.15 }, { wait: 0.4 }, { who: 'swan', to: { scaleX: 1 }, seconds: 0.15 }]],
  door6: [{ who: 'barrier', seems: 'refused', clip: 'shake', wait: 0.8 }],
  /** It remembers the feet that came before. */
  door8: [
    [
      { who: 'legrect', clip: 'jelly', meanwhile: true },
      { who: 'door8', to: { scaleX: 0.9 }, seconds: 0.2 },
      { who: 'door8', to: { scaleX: 1 }, seconds: 0.1 },
    ],
  ],
  door7: [{ who: 'door7/whole', clip: 'jelly' }],
  door9: [{ who: 'door9', clip: 'shake', sound: 'lv516_37_knock' }],
  sheep: [back],
  role2: [{ who: 'granny', does: 'eat', sound: 'lv516_37_slurp' }],
  curtain: [{ who: 'curtain', clip: 'shake', sound: 'lv516_37_knock' }],
  /** Noodles, too, go through the gate. */
  boxes: [{ who: 'curtain', says: lines.rules }],
} as const satisfies Readonly<Record<string, readonly (Reaction | Cue)[]>>;

/** Nobody has eaten them in time. */
export const swells: Reaction = [
  { who: 'player', mood: 'crying', meanwhile: true },
  { who: 'swollen', shown: true, to: { scaleY: 1 }, seconds: 0.8, ease: 'backOut', sound: 'lv511_10_bubble' },
];

/** There is a way round, and there has been one all the time. */
export const comesOut: Reaction = [
  { who: 'granny', mood: 'happy', move: 'stroll', meanwhile: true },
  { who: 'role2', to: { x: 270, y: -126 }, seconds: 0.4 },
  { who: 'role2', to: { x: 100, y: -130 }, seconds: 1.6 },
  { who: 'granny', move: null, pose: 'offer', says: lines.note },
  { who: 'player', mood: 'shocked', clip: 'jelly', wait: 0.6 },
];
