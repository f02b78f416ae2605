/** Who waits outside gets friendlier with each find, and he inside calmer, or not. */
import type { MoodName } from 'art/figure';
import type { Finds } from 'kits/find/FindLevel';
import type { Line } from 'kits/story/lines';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/**
 * The guest's step comes first and is marked meanwhile, so both faces belong to one moment. Both
 * paths are built from the floor's name and need figures called guest and he on that floor.
 */
const faces = (at: string, guest: MoodName, he: MoodName): Finds[number] => [
  { who: `${at}/guest`, mood: guest, meanwhile: true },
  { who: `${at}/he`, mood: he },
];
/**
 * The keys are the numbers at the end of the Clue names: 1 to 5 in the ghost's lift, 6 to 10 in
 * the neighbour's, 11 to 15 in the bride's. So lamp_5 leaves the ghost scared and him happy.
 */
export const finds: Finds = {
  1: faces('ghost', 'happy', 'shocked'),
  2: faces('ghost', 'weepy', 'puzzled'),
  3: faces('ghost', 'puzzled', 'shocked'),
  4: faces('ghost', 'sad', 'sad'),
  5: faces('ghost', 'scared', 'happy'),
  6: faces('gossip', 'happy', 'puzzled'),
  7: faces('gossip', 'winking', 'shocked'),
  8: faces('gossip', 'cheeky', 'scared'),
  9: faces('gossip', 'laughing', 'crying'),
  10: faces('gossip', 'shy', 'angry'),
  11: faces('bride', 'happy', 'shocked'),
  12: faces('bride', 'sad', 'puzzled'),
  13: faces('bride', 'winking', 'scared'),
  14: faces('bride', 'love', 'stuffed'),
  15: faces('bride', 'angry', 'crying'),
};
/**
 * Pairs each line with the guest of that floor, so lines.shoes becomes ['ghost/guest',
 * lines.shoes]. Without as const the pair would widen to an array of mixed values.
 */
const said = (at: string, ...all: readonly Line[]) => all.map((line) => [`${at}/guest`, line] as const);
/**
 * The order carries the numbering: a line put in between moves all later remarks to the wrong
 * find.
 */
const all = [
  ...said('ghost', lines.shoes, lines.finger, lines.shadow, lines.pass, lines.lamp),
  ...said('gossip', lines.stool, lines.flask, lines.seeds, lines.notes, lines.stethoscope),
  ...said('bride', lines.mask, lines.gown, lines.candles, lines.photo, lines.pillow),
];
/**
 * Finds count from 1 and the index from 0: lines.stool at index 5 gets key 6, as stool_6 needs.
 */
export const remarks = Object.fromEntries(all.map((one, i) => [i + 1, one]));

/** The display has no idea either. */
const wonders = (at: string) =>
  [
    { who: `${at}/num`, clip: 'shake' },
    { who: `${at}/he`, mood: 'puzzled' },
  ] as const;
/** Down is where he wants to go. */
const calls = { who: 'down', clip: 'beat' } as const;
/**
 * Keys are paths of what is tapped. In the hall he is seen from behind, so a tap on him shows on
 * his reflection, and the answers of all three figures end with a beat of the button.
 */
export const asides: Answers = {
  // Nothing is searched for in the hall yet, but somebody has noticed the second guest.
  'hall/other': [[{ who: 'hall/other', feels: 'cheeky', clip: 'jump', sound: 'lv502_boo', meanwhile: true }, calls]],
  'hall/self': [[{ who: 'hall/self', feels: 'puzzled' }, calls]],
  'hall/he': [[{ who: 'hall/self', feels: 'puzzled' }, calls]],
  phone: [{ who: 'phone', clip: 'shake' }],
  'ghost/num': [wonders('ghost')],
  'gossip/num': [wonders('gossip')],
  'bride/num': [wonders('bride')],
  'ghost/he': [{ who: 'ghost/he', mood: 'scared', clip: 'tremble' }],
  'gossip/he': [{ who: 'gossip/he', strikes: 'hush' }],
  'bride/he': [{ who: 'bride/he', mood: 'scared', clip: 'tremble' }],
};
