/*
 * Describes the ten doors as plain data: the thing a door wants, where it has to go, and the
 * reactions before and after it opens. Nothing runs here; the cues name nodes of the scene by
 * path, and take voices and speech from the level's lines.
 */
import type { Reaction } from 'kits/story/cues';
import { lines } from './lines';

/**
 * Being a const it has the literal type 'boyNode', so it fits `on` as well as `who`.
 */
const HE = 'boyNode';

/** What one door wants, and what follows. */
export interface Stage {
  /**
   * Name of the node to drag or tap: 'keyNode' goes to 'lock', while 'bowNode' has no `on` and is
   * tapped.
   */
  readonly wants: string;
  /** Where that has to go; without a word it is tapped. */
  readonly on?: 'lock' | 'boyNode';
  /** Before the door opens, and after that. */
  readonly does?: Reaction;
  /**
   * Where it is given, it leaves him in a new mood; the skirt also fades out here.
   */
  readonly ends?: Reaction;
}

/**
 * The order is that of the doors. Cues run one after another, except that one marked `meanwhile`
 * does not hold up the next: mouse and cat start together, and with 0.7 against 0.9 seconds the
 * mouse is gone first. What a stage leaves behind stays: no later one lights the bulbs again after
 * the bow, and the disco goes on until `ends` sets `move` to null.
 */
export const STAGES: readonly Stage[] = [
  { wants: 'keyNode', on: 'lock', does: [{ who: HE, mood: 'smug', strikes: 'tipHat' }], ends: [{ who: HE, mood: 'puzzled' }] },
  { wants: 'photoNode', on: 'lock', does: [{ who: HE, mood: 'love', sound: lines.giggle.clip, strikes: 'proud' }] },
  {
    wants: 'catNode',
    on: 'lock',
    does: [
      { who: HE, mood: 'scared', sound: lines.meow.clip, does: 'jump', meanwhile: true },
      { who: 'hunter', clip: 'popIn' },
      { wait: 0.3 },
      { who: 'mouse', to: { x: 260, y: -60, opacity: 0 }, seconds: 0.7, meanwhile: true },
      { who: 'hunter', to: { x: 260, opacity: 0 }, seconds: 0.9 },
    ],
    ends: [{ who: HE, mood: 'happy' }],
  },
  { wants: 'pocketPhotoNode', does: [{ who: HE, mood: 'smug', sound: lines.oh.clip }] },
  {
    wants: 'phoneNode',
    on: 'lock',
    does: [{ sound: lines.oh.clip }, { who: HE, mood: 'weepy', sound: 'lv327_10_paid', strikes: 'plead' }],
    ends: [{ who: HE, mood: 'happy' }],
  },
  {
    wants: 'bowNode',
    does: [
      { who: 'boyNode/bowNode', clip: 'spin', sound: 'lv327_10_spin', meanwhile: true },
      { who: HE, mood: 'laughing', strikes: 'cheer', meanwhile: true },
      { who: 'bulbs', clip: 'flicker', sound: 'lv327_10_bulb', meanwhile: true },
      { who: 'melody', clip: 'popIn', meanwhile: true },
      { who: HE, says: lines.tune },
      { who: 'melody', clip: 'popOut', meanwhile: true },
      { who: 'bulbs', shown: false },
    ],
    ends: [{ who: HE, mood: 'shy', strikes: 'bow' }],
  },
  { wants: 'puzzleLockNode', does: [{ who: HE, mood: 'winking', sound: lines.oh.clip, does: 'jump' }] },
  {
    wants: 'contactLensesNode',
    on: HE,
    does: [
      { who: 'boyNode/lenses', shown: true, mood: 'shocked' },
      { who: HE, mood: 'shocked', wait: 0.5 },
      { who: 'boyNode/lenses', to: { scale: 0.2, opacity: 0 }, meanwhile: true },
      { who: 'aloud', clip: 'popIn', wait: 0.9 },
      { who: HE, mood: 'shy', sound: lines.pull.clip, strikes: 'shrug' },
      { who: 'aloud', clip: 'popOut', meanwhile: true },
    ],
  },
  {
    wants: 'skirtNode',
    on: HE,
    does: [
      { who: 'boyNode/skirt', clip: 'popIn', sound: 'lv327_10_spin', meanwhile: true },
      { who: HE, mood: 'smug', strikes: 'kick' },
      { who: HE, strikes: 'kick', clip: 'twirls' },
    ],
    ends: [
      { who: 'boyNode/skirt', clip: 'fadeOut', meanwhile: true },
      { who: HE, mood: 'shy', says: lines.skirt },
    ],
  },
  {
    wants: 'soundNode',
    on: HE,
    does: [{ who: HE, mood: 'laughing', move: 'disco', wait: 3 }],
    ends: [{ who: HE, move: null, mood: 'love' }],
  },
];
