/** What each banknote does. */
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/**
 * Maps a target to its reactions, one for each note in the order they arrive. The length of a list
 * is therefore the number of notes that target takes.
 */
type Shares = Readonly<Record<string, readonly Reaction[]>>;
const pop = 'lv516_18_pop';

/**
 * Four and one make the five notes of his stack. With another reaction added here some target
 * would never fill up, and the controller waits for all of them.
 */
export const left: Shares = {
  charmer: [
    [{ who: 'charmer', look: 'gold', clip: 'jelly', sound: 'lv516_18_shine', says: lines.double }],
    [
      { who: 'xl', clip: 'popIn', sound: pop, meanwhile: true },
      { who: 'charmer', strikes: 'wave', says: lines.cat },
    ],
    [
      { who: 'bao', clip: 'popIn', sound: 'lv516_18_shine', meanwhile: true },
      { who: 'charmer', mood: 'laughing', strikes: 'cheer', says: lines.party },
    ],
    [
      { who: 'sf', look: 1, how: 'fill', sound: 'lv516_18_paper' },
      { who: 'charmer', mood: 'smug', pose: 'crossed', says: lines.throne },
    ],
  ],
  father: [[{ who: 'father', look: 'rich', clip: 'jelly', sound: 'lv516_18_shine', says: lines.rich }]],
};
/**
 * `stage` is the position of a child of `shop`. Position 0 is there from the start, so the first
 * note asks for 1. The shop changes while granny is already talking, because its step is marked
 * `meanwhile`.
 */
const grows = (stage: number, line: keyof typeof lines): Reaction => [
  { who: 'shop', look: stage, how: 'jelly', sound: pop, meanwhile: true },
  { who: 'granny', feels: 'laughing', says: lines[line] },
];
/** She talks from her lorry by then. */
const pays = (line: keyof typeof lines, does: Reaction): Reaction => [...does, { who: 'driver', mood: 'laughing', says: lines[line] }];
/**
 * The stand uses up her first five notes, the other places the five she earns: two for the mother
 * and one each for house, table and dog. With the fifth note granny on foot is hidden, since the
 * lorry brings its own figure of her, `driver`.
 */
export const right: Shares = {
  stand: [
    grows(1, 'pot'),
    [{ who: 'granny', wears: { hat: 'toque' }, clip: 'jelly', meanwhile: true }, ...grows(2, 'hat')],
    grows(3, 'wheels'),
    grows(4, 'stall'),
    [
      { who: 'granny', shown: false },
      { who: 'shop', look: 5, how: 'jelly', sound: 'lv516_18_rolls', meanwhile: true },
      { who: 'driver', says: lines.lorry },
    ],
  ],
  mother: [
    pays('dress', [{ who: 'mother', look: 'gown', clip: 'jelly', sound: 'lv516_18_shine' }]),
    pays('crown', [{ who: 'mother', look: 'crowned', clip: 'jelly', sound: 'lv516_18_shine' }]),
  ],
  house: [pays('house', [{ who: 'house', look: 1, how: 'fill', sound: 'lv516_18_paper' }])],
  table: [pays('table', [{ who: 'table', look: 1, how: 'jelly', sound: pop }])],
  dog: [
    pays('dog', [
      { who: 'bone', clip: 'popIn', sound: 'lv516_18_gou', meanwhile: true },
      { who: 'pet', clip: 'jump' },
    ]),
  ],
};

/**
 * What happens to a note or the hound where it isn't wanted; `any` serves whoever has no entry.
 * The driver answers for `stand`, because a full stand is already the lorry. While the mother
 * still lacks something in the second round, the controller swaps `any` for her pleading and then
 * puts this set back.
 */
export const refusals = {
  // Whoever has enough sends the note to the other one, who asks for it.
  charmer: [
    [
      { who: 'father', strikes: 'plead', meanwhile: true },
      { who: 'charmer', mood: 'crying', strikes: 'shrug', sound: pop },
    ],
  ],
  father: [
    [
      { who: 'charmer', strikes: 'plead', meanwhile: true },
      { who: 'father', mood: 'dizzy', strikes: 'block', sound: pop },
    ],
  ],
  stand: [{ who: 'driver', mood: 'smug', clip: 'jelly', sound: 'lv516_18_horn' }],
  // At least somebody helps with the plates.
  hound: [{ who: 'washer', mood: 'laughing', clip: 'jelly', sound: 'lv516_18_gou' }],
  any: [{ who: 'mother', mood: 'puzzled', strikes: 'shrug', sound: pop }],
} satisfies Answers;
