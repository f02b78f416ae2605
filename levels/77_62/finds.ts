/*
 * Maps each clue number from 1 to 15 to what happens once it is found. The reactions are plain
 * data: told copies the cues, marks the copies to run together, and adds the spoken line at the
 * end without that mark. Cues find their targets by the names given in the rooms, where the digit
 * after a person, as in father2, is the room. Renaming something there means renaming it here.
 */
import type { Finds } from 'kits/find/FindLevel';
import type { Cue, Reaction } from 'kits/story/cues';
import { lines } from './lines';

/** All at once, and then somebody says the line of that clue. */
const told = (no: number, who: string, ...cues: readonly Cue[]): Reaction => [
  ...cues.map((cue) => ({ ...cue, meanwhile: true })),
  { who, says: lines[no - 1] },
];

/**
 * The key and the first argument of told must agree, since told picks the text by lines[no - 1]:
 * clue 7 takes lines[6], the one about the bread. The speaker has to fit as well, because lines.ts
 * already fixes whose voice each text has.
 */
export const finds: Finds = {
  1: told(
    1,
    'father1',
    { who: 'ladle_1', clip: 'jump' },
    { who: 'father1', mood: 'angry' },
    { who: 'mother1', mood: 'shy' },
    { who: 'baby1', mood: 'laughing' },
  ),
  2: told(
    2,
    'baby1',
    { who: 'car_2', clip: 'wobble' },
    { who: 'baby1', mood: 'cheeky' },
    { who: 'father1', mood: 'shy' },
    { who: 'mother1', mood: 'angry' },
  ),
  3: told(3, 'baby1', { who: 'baby1', mood: 'bored' }, { who: 'mother1', mood: 'smug' }, { who: 'father1', mood: 'shocked' }),
  4: told(4, 'mother1', { who: 'mother1', mood: 'furious' }, { who: 'father1', mood: 'cheeky' }, { who: 'baby1', mood: 'dizzy' }),
  5: told(5, 'father1', { who: 'father1', mood: 'furious' }, { who: 'mother1', mood: 'cheeky' }, { who: 'baby1', mood: 'weepy' }),
  6: told(6, 'boy2', { who: 'boy2', mood: 'laughing' }, { who: 'mother2', mood: 'smug' }),
  7: told(7, 'mother2', { who: 'toast_7', clip: 'jump' }, { who: 'mother2', mood: 'angry' }, { who: 'boy2', mood: 'puzzled' }),
  8: told(8, 'boy2', { who: 'lunch_8', clip: 'jelly' }, { who: 'boy2', mood: 'love' }, { who: 'mother2', mood: 'shy' }),
  9: told(9, 'boy2', { who: 'dog_9', clip: 'jump', sound: 'lv316_fart' }, { who: 'boy2', mood: 'angry' }, { who: 'mother2', mood: 'furious' }),
  10: told(10, 'boy2', { who: 'father2', mood: 'cheeky' }, { who: 'boy2', mood: 'shocked' }, { who: 'mother2', mood: 'furious' }),
  11: told(11, 'boy3', { who: 'boy3', mood: 'laughing' }, { who: 'mother3', mood: 'smug' }, { who: 'father3', mood: 'shocked' }),
  12: told(
    12,
    'boy3',
    { who: 'ducks_12', clip: 'jelly' },
    { who: 'boy3', mood: 'shocked' },
    { who: 'father3', mood: 'shy' },
    { who: 'mother3', mood: 'angry' },
  ),
  13: told(
    13,
    'mother3',
    { who: 'plates_13', clip: 'jelly' },
    { who: 'mother3', mood: 'furious' },
    { who: 'father3', mood: 'scared' },
    { who: 'boy3', mood: 'cheeky' },
  ),
  14: told(
    14,
    'father3',
    { who: 'flash', shown: false },
    { who: 'father3', mood: 'smug' },
    { who: 'mother3', mood: 'bored' },
    { who: 'reporter', mood: 'laughing' },
  ),
  15: told(
    15,
    'father3',
    { who: 'trophy_15', clip: 'wobble' },
    { who: 'father3', mood: 'weepy' },
    { who: 'mother3', mood: 'love' },
    { who: 'boy3', mood: 'scared' },
  ),
};
