/*
 * Lists the eight tests of the two bears as data, which the controller hands on as `roledata`.
 * Each names what is dropped or tapped, what happens before, how both bears look and what they
 * say. `looks` holds the left bear first, and `answer` counts the same way: the soup has `steamed`
 * and `tastes` with answer 1, so the right one gives herself away. The controller knows the soup
 * by its index 2, so moving it in the list means changing `SOUP` as well.
 */
import type { Cue, Reaction } from 'kits/story/cues';
import type { Trial } from 'kits/suspects/Interrogation';
import type { guises } from './guises';
import { lines } from './lines';

/**
 * Returns a list of one cue, to be used whole as `before` or spread among others. `more` comes
 * last and would win over the mood and the words. The call with `lines.hands` gives the boy the
 * mood `cheeky`, those words and the pose `cheer`.
 */
const asks = (says: Cue['says'], mood: NonNullable<Cue['mood']>, more: Cue = {}): Reaction => [{ who: 'boy', mood, says, ...more }];

/** On either of them, also where the quilt lies over him, and between their heads. */
const IN_BED = ['left', 'right', 'quilt', 'pillows'] as const;
/** 豆豆 reads it out, and may have it in his paws. */
const READ_OUT = [...IN_BED, 'boy'] as const;

/** One of them only snores. */
export const roledata: readonly Trial<keyof typeof guises>[] = [
  { drops: 'camera', onto: IN_BED, looks: ['', 'poses'], says: [{ who: 'right', says: lines.photo, sound: 'lv516_49_snap' }], answer: 1 },
  { drops: 'receiver', onto: IN_BED, looks: ['called', 'listens'], says: [{ who: 'right', says: lines.gossip, sound: 'lv516_49_call' }], answer: 1 },
  {
    drops: 'soup',
    onto: IN_BED,
    looks: ['steamed', 'tastes'],
    says: [
      { who: 'left', says: lines.snores, sound: 'lv516_49_soup' },
      { who: 'right', says: lines.salt },
    ],
    answer: 1,
  },
  {
    drops: 'blanket',
    onto: IN_BED,
    // He wonders at what one sees.
    before: [
      { who: 'left', look: 'dark', sound: 'lv516_49_cloth', meanwhile: true },
      { who: 'right', look: 'shines', wait: 0.4 },
      ...asks(lines.glow, 'puzzled'),
    ],
    looks: ['dark', 'shines'],
    answer: 1,
  },
  {
    drops: 'book',
    onto: READ_OUT,
    before: asks(lines.story, 'happy', { hold: 'open-book' }),
    looks: ['', 'tells'],
    says: [
      { who: 'left', says: lines.snoresOn, sound: 'lv516_49_page' },
      { who: 'right', says: lines.temple },
    ],
    answer: 1,
  },
  {
    drops: 'exam',
    onto: READ_OUT,
    before: asks(lines.hard, 'crying'),
    card: 'paper',
    looks: ['knows', ''],
    says: [{ who: 'left', says: lines.mine }],
    answer: 0,
  },
  {
    taps: ['hand/rect'],
    before: [...asks(lines.hands, 'cheeky', { pose: 'cheer' })],
    looks: ['raises', 'dreams'],
    says: [{ who: 'right', says: lines.dream }],
    answer: 0,
  },
  {
    taps: ['broadcast'],
    before: [
      { who: 'broadcast', clip: 'wobble', sound: 'lv516_49_bell', meanwhile: true },
      ...asks(lines.rollCall, 'laughing'),
      { who: 'broadcast', clip: 'fadeOut' },
    ],
    looks: ['present', ''],
    says: [
      { who: 'left', says: lines.present },
      { who: 'right', says: lines.snoresTwice },
    ],
    answer: 0,
  },
];
