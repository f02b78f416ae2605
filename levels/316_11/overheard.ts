/** What the children say at each new thing, and how it is taken behind the tree. */
import type { Cue, Reaction } from 'kits/story/cues';
import { lines } from './lines';

type Listener = Pick<Cue, 'mood' | 'strikes' | 'clip' | 'facing'>;
const heard = (line: keyof typeof lines, hers: Listener, his: Listener): Reaction => [
  { sound: 'lv316_money' },
  { who: 'mother', ...hers, meanwhile: true },
  { who: 'father', ...his, meanwhile: true },
  { who: line === 'item_10' ? 'husband' : 'wife', does: 'jump', meanwhile: true },
  { who: line === 'item_10' ? 'husband' : 'wife', says: lines[line] },
];

export const wall = heard('item_1', { mood: 'shocked', clip: 'shake' }, { mood: 'happy' });
export const door = heard('item_2', { mood: 'puzzled' }, { mood: 'smug', clip: 'nod' });
export const cabinet = heard('item_3', { mood: 'shy' }, { mood: 'shocked', clip: 'jump' });
export const cat = heard('item_4', { mood: 'angry' }, { mood: 'scared' });
export const table = heard('item_5', { mood: 'smug' }, { mood: 'sad' });
export const dishes = heard('item_6', { mood: 'shy', clip: 'shake' }, { mood: 'puzzled' });
export const floor = heard('item_7', { mood: 'laughing', clip: 'jump' }, { mood: 'shocked', clip: 'jump' });
export const coins = heard('item_8', { mood: 'furious' }, { mood: 'crying' });
export const wife = heard('item_9', { mood: 'scared' }, { mood: 'angry' });
export const husband = heard('item_10', { mood: 'angry' }, { mood: 'shy', clip: 'shake' });
