/*
 * Lists what can be tried in the level and whom it gives away. An entry names what is dropped or
 * tapped, the ladies it clears, the look of those who stay and of those found out, what the girl
 * says and what else happens. The controller takes the list over as its runlist.
 */
import type { Cue, Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import type { Clue } from 'kits/suspects/Lineup';
import type { LOOKS } from './drawings';
import { leveltextdata as lines } from './lines';

/**
 * Both looks are keys of LOOKS, so a misspelt one does not compile.
 */
interface Own extends Clue {
  readonly stays: keyof typeof LOOKS;
  readonly cleared: keyof typeof LOOKS;
}
/** 小满 tells what she is up to. */
const says = (line: Line, mood: NonNullable<Cue['mood']>): Cue => ({ who: 'girl', mood, strikes: 'offer', says: line });
export const LADIES = Array.from({ length: 18 }, (_, i) => `lady${i}`);
/**
 * All the slippers belong to one clue, and a tap on a single pair is enough for it.
 */
export const SHOES = LADIES.map((name) => `${name}/shoe`);
/**
 * With meanwhile none waits for the one before, so all eighteen pairs fly together.
 */
const flyUp: Reaction = SHOES.map((who) => ({ who, clip: 'flies', meanwhile: true }));

/**
 * The clears add up to 17 different ladies. Number 14 is in none of them and has to stay so, as
 * the controller counts on her being left.
 */
export const runlist: readonly Own[] = [
  { drops: '0', clears: [1], stays: 'gasps', cleared: 'cool', says: says(lines.rumour, 'cheeky'), with: [{ sound: 'lv516_33_gasp' }] },
  { drops: '1', clears: [2, 3, 6], stays: 'munches', cleared: 'cool', says: says(lines.popcorn, 'happy'), with: [{ sound: 'lv516_33_eat' }] },
  { drops: '2', clears: [5, 7, 10], stays: 'craves', cleared: 'cool', says: says(lines.eggs, 'smug'), with: [{ sound: 'lv516_33_gasp' }] },
  {
    drops: '3',
    onto: 'bonfire',
    clears: [4, 8],
    stays: 'dreads',
    cleared: 'cool',
    says: says(lines.letter, 'cheeky'),
    with: [{ who: 'bonfire', seems: 'burning', clip: 'jelly', sound: 'lv516_33_fire', wait: 2.5 }],
  },
  { drops: '4', clears: [11], stays: 'dances', cleared: 'cool', says: says(lines.dance, 'laughing'), with: [{ sound: 'lv516_33_mj' }] },
  { drops: '5', clears: [15, 12], stays: 'gasps', cleared: 'cool', says: says(lines.secrets, 'smug'), with: [{ sound: 'lv516_33_page' }] },
  { taps: SHOES, clears: [9, 0], stays: 'notes', cleared: 'cool', says: says(lines.notebook, 'puzzled'), with: flyUp },
  {
    taps: ['7', 'stool'],
    // Nobody is dizzy before they have come down.
    before: [
      { who: 'role', does: 'wave', mood: 'smug', sound: 'lv516_33_magic' },
      { who: 'wood', clip: 'rains', sound: 'lv516_33_chicken', meanwhile: true },
      { wait: 0.4 },
    ],
    clears: [16, 17, 13],
    stays: 'bounces',
    cleared: 'dizzy',
    says: says(lines.curls, 'shocked'),
  },
];
