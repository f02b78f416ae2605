/** What the children say at each new thing, and how it is taken behind the tree. */
import type { MoodName } from 'art/figure';
import type { Cue, Reaction } from 'kits/story/cues';
import { lines } from './lines';

/**
 * What a parent may be told to do. Who it is and what is said are left out, because heard fills
 * them in.
 */
type Listener = Pick<Cue, 'mood' | 'strikes' | 'clip' | 'facing'>;
/**
 * Builds one reaction: the sound of money, the mother, the father, a jump of the child and last
 * the spoken line. All but the first and last are marked meanwhile. The key decides the speaker:
 * item_10 belongs to the husband, as in lines.ts, and both places must agree. Hers comes before
 * his in the arguments.
 */
const heard = (line: keyof typeof lines, mood: MoodName, hers: Listener, his: Listener): Reaction => [
  { sound: 'lv316_money' },
  { who: 'mother', ...hers, meanwhile: true },
  { who: 'father', ...his, meanwhile: true },
  { who: line === 'item_10' ? 'husband' : 'wife', mood, does: 'jump', meanwhile: true },
  { who: line === 'item_10' ? 'husband' : 'wife', says: lines[line] },
];

export const wall = heard('item_1', 'smug', { mood: 'shocked', clip: 'shake' }, { mood: 'happy' });
export const door = heard('item_2', 'happy', { mood: 'puzzled' }, { mood: 'smug', clip: 'nod' });
export const cabinet = heard('item_3', 'cheeky', { mood: 'shy' }, { mood: 'shocked', clip: 'jump' });
export const cat = heard('item_4', 'angry', { mood: 'angry' }, { mood: 'scared' });
export const table = heard('item_5', 'smug', { mood: 'smug' }, { mood: 'sad' });
export const dishes = heard('item_6', 'shy', { mood: 'shy', clip: 'shake' }, { mood: 'puzzled' });
export const floor = heard('item_7', 'furious', { mood: 'laughing', clip: 'jump' }, { mood: 'shocked', clip: 'jump' });
export const coins = heard('item_8', 'cheeky', { mood: 'furious' }, { mood: 'crying' });
/**
 * The scene puts a change of clothes in front of this one and the next, so the line is spoken in
 * the new outfit.
 */
export const wife = heard('item_9', 'winking', { mood: 'scared' }, { mood: 'angry' });
export const husband = heard('item_10', 'love', { mood: 'angry' }, { mood: 'shy', clip: 'shake' });
