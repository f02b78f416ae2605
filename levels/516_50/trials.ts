import type { Cue, Reaction } from 'kits/story/cues';
import { onBoth, type Trial } from 'kits/suspects/Interrogation';
import type { guises } from './guises';
import { lines } from './lines';

const asks = (says: Cue['says'], mood: Cue['mood'] = 'happy'): Reaction => [{ who: 'teacher', mood, strikes: 'offer', says }];
/** What can't be touched any more has no tassel. */
const spent = (spot: string): Reaction => onBoth(spot).map((who) => ({ who, shown: false }));

/** The guide also takes things with the hand that holds her flag. */
const GUIDE = ['teacher', 'flag'];
/** To either of them, or to their guide, who hands it to both; she also knows how to cool the air. */
const HANDED = ['left', 'right', ...GUIDE];

/** Whoever is at home with the things of today is false. */
export const roledata: readonly Trial<keyof typeof guises>[] = [
  {
    drops: 'cooler',
    onto: ['airconditioner', ...GUIDE],
    before: [...asks(lines.heat), { who: 'airconditioner', look: 'cool', sound: 'lv516_50_cold' }],
    shows: 'cold',
    looks: ['cool', 'besieged'],
    says: [
      { who: 'left', says: lines.thrifty },
      { who: 'right', says: lines.demon },
    ],
    answer: 0,
  },
  {
    drops: 'ticket',
    onto: HANDED,
    before: asks(lines.journey),
    looks: ['rode', 'missed'],
    says: [
      { who: 'left', says: lines.riding },
      { who: 'right', says: lines.underground },
    ],
    answer: 1,
  },
  {
    drops: 'tea',
    onto: HANDED,
    before: asks(lines.tea),
    looks: ['sips', 'spits'],
    says: [
      { who: 'left', says: lines.sweet },
      { who: 'right', says: lines.pearls },
    ],
    answer: 0,
  },
  {
    drops: 'bill',
    onto: HANDED,
    before: asks(lines.bill, 'smug'),
    looks: ['scans', 'pays'],
    says: [
      { who: 'left', says: lines.code },
      { who: 'right', says: lines.silver },
    ],
    answer: 0,
  },
  {
    drops: 'phone',
    onto: HANDED,
    before: asks(lines.mirror),
    looks: ['horrified', 'selfie'],
    says: [{ sound: 'lv516_50_snap', wait: 1 }],
    answer: 1,
  },
  {
    drops: 'brush',
    onto: HANDED,
    before: asks(lines.spelling, 'smug'),
    looks: ['forgot', 'writes'],
    says: [
      { who: 'left', says: lines.types, sound: 'lv516_50_write' },
      { who: 'right', says: lines.writes },
    ],
    answer: 0,
  },
  {
    taps: onBoth('tassels/sleeve'),
    before: spent('tassels/sleeve'),
    looks: ['wrists', 'watch'],
    says: [{ who: 'right', says: lines.sundial, sound: 'lv516_50_watch' }],
    answer: 1,
  },
  {
    taps: onBoth('tassels/hem'),
    before: [...spent('tassels/hem'), ...asks(lines.hem)],
    looks: ['slippers', 'trainers'],
    says: [{ sound: 'lv516_50_cloth', wait: 1.2 }],
    answer: 1,
  },
];
