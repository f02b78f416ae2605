import { onBoth, type Trial } from 'kits/suspects/Interrogation';
import type { guises } from './guises';
import { leveltextdata as lines } from './lines';

/** On either of them, or held up between the two. */
const BOTH = ['left', 'right', 'tent'] as const;

/** The real father has the flaw; the fox is the better man. */
export const roledata: readonly Trial<keyof typeof guises>[] = [
  {
    drops: 'drumstick',
    onto: BOTH,
    looks: ['enjoys', 'suffers'],
    says: [
      { who: 'left', says: lines.wellDone },
      { who: 'right', says: lines.charcoal },
    ],
    answer: 1,
  },
  {
    drops: 'exam',
    onto: BOTH,
    shows: 'paper',
    looks: ['hushes', 'scolds'],
    says: [
      { who: 'right', says: lines.strict },
      { who: 'left', says: lines.secret },
    ],
    answer: 1,
  },
  {
    drops: 'radio',
    onto: BOTH,
    looks: ['mends', 'despairs'],
    says: [
      { who: 'left', says: lines.tape },
      { who: 'right', says: lines.repairman },
    ],
    answer: 1,
  },
  { drops: 'torch', onto: BOTH, shows: 'shadows', looks: ['', ''], says: [{ sound: 'lv516_48_torch', wait: 1 }], answer: 1 },
  {
    drops: 'map',
    onto: BOTH,
    looks: ['asks', 'knows'],
    says: [
      { who: 'left', says: lines.lost },
      { who: 'right', says: lines.noQuestion },
    ],
    answer: 0,
  },
  { taps: ['stool'], shows: 'ringing', looks: ['smiles', 'jumps'], says: [{ who: 'right', says: lines.dishes, sound: 'lv516_48_ring' }], answer: 0 },
  { taps: onBoth('trousers'), shows: 'legs', looks: ['sock', 'fur'], says: [{ sound: 'lv516_48_cloth', wait: 1 }], answer: 1 },
  { taps: onBoth('cap'), looks: ['ears', 'flat'], says: [{ sound: 'lv306_1_3', wait: 1 }], answer: 0 },
  { taps: [...onBoth('elbow'), ...onBoth('akimbo')], looks: ['twigs', 'hen'], says: [{ sound: 'lv516_48_hen', wait: 1 }], answer: 1 },
];
