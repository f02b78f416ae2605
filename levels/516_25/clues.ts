/*
 * Holds the seven clues as data: how each is used, whom it clears, which looks the lineup takes on
 * and what is said and played meanwhile. The controller hands the list to the lineup and also
 * reads it for its hints, its moods and the sunrise.
 */
import type { Line } from 'kits/story/lines';
import type { Clue } from 'kits/suspects/Lineup';
import type { LOOKS } from './drawings';
import { leveltextdata as lines } from './lines';

/**
 * Narrows both looks to the keys of LOOKS, so a misspelt name fails when types are checked.
 */
interface Own extends Clue {
  readonly stays: keyof typeof LOOKS;
  readonly cleared: keyof typeof LOOKS;
}
const says = (line: Line) => ({ who: 'role', says: line }) as const;

/**
 * The clears lists don't overlap and together cover 0 to 10; 11 is in none of them and so remains
 * at the end. The sunrise is divided by the length of this list.
 */
export const runlist: readonly Own[] = [
  { drops: '1', clears: [1, 3], stays: 'tall', cleared: 'short', says: says(lines.tall), with: [{ sound: 'lv516_25_tape' }] },
  {
    drops: '2',
    clears: [2],
    stays: 'boots',
    cleared: 'pole',
    says: says(lines.prints),
    with: [{ who: 'prints', clip: 'fadeIn', sound: '300_ef_cloth' }],
  },
  {
    drops: '3',
    clears: [6, 7],
    stays: 'juice',
    cleared: 'birds',
    says: says(lines.juice),
    with: [{ who: 'shoudiantong', clip: 'fadeIn', sound: 'lv516_25_torch' }, { wait: 1.6 }, { who: 'shoudiantong', clip: 'fadeOut' }],
  },
  { drops: '4', clears: [5, 8], stays: 'bare', cleared: 'nest', says: says(lines.nest), with: [{ sound: 'lv516_25_birds' }] },
  { drops: '5', clears: [0], stays: 'bite', cleared: 'slice', says: says(lines.melon), with: [{ sound: 'lv516_25_eat' }] },
  {
    taps: ['6'],
    before: [{ who: '6', clip: 'beat', sound: 'lv516_25_wind' }],
    clears: [4, 9],
    stays: 'trousers',
    cleared: 'pole',
    says: says(lines.wind),
    with: [
      { who: 'gust', clip: 'blows' },
      { who: '6', clip: 'fadeOut' },
    ],
  },
  { drops: '7', clears: [10], stays: 'rings', cleared: 'bell', says: says(lines.bell), with: [{ sound: 'lv516_25_bell' }] },
];
/**
 * The match. It is kept out of the list because it clears nobody; the controller watches its drop
 * separately and loses the level.
 */
export const DECOY = '8';
