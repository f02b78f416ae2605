import type { Figure } from 'art/components';
import { type Held, held } from 'art/figure';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, line, path, times } from 'art/svg';

type Look = Figure['look'];

/** In the hand of each there is what gives the lie away. */
interface Guest {
  readonly who: 'boy' | 'charmer' | 'grandpa' | 'heroine' | 'neighbour' | 'teacher' | 'mother' | 'boss';
  readonly has: NonNullable<Look['hold']>;
  /** Once it is their turn. */
  readonly pose: Figure['pose'];
}

const lockedPurse: Held = { art: at(16, 16, prop('purse', 32)) + at(17, 22, prop('locked', 17)), size: 66, grip: [16, 5] };

/** It has two points, and a hundred below them. */
const speech: Held = {
  art:
    path('M6 2H26V96Q26 104 34 104H14Q6 104 6 96Z', TONES.white.light) +
    path('M6 96Q6 104 14 104H40Q34 104 34 97Z', TONES.white.dark) +
    box(4, 0, 24, 5, TONES.wood.dark, 2) +
    times(15, (i) => line(`M10 ${11 + i * 5.6}h${8 + ((i * 5) % 5)}`, TONES.grey.base, 1.8)),
  size: 58,
  grip: [16, 3],
};

export const guests: readonly Guest[] = [
  { who: 'boy', pose: 'sentry', has: { R: { ...held('spoon'), size: 250, grip: [20, 20], tool: false } } },
  { who: 'charmer', pose: 'carry', has: { both: { ...held('teddy-bear'), size: 84 } } },
  { who: 'grandpa', pose: 'offer', has: { R: lockedPurse } },
  { who: 'heroine', pose: 'wave', has: { R: held('mobile-phone') } },
  { who: 'neighbour', pose: 'offer', has: { R: { ...held('megaphone'), size: 80 } } },
  { who: 'teacher', pose: 'offer', has: { R: { ...held('abacus'), size: 80 } } },
  { who: 'mother', pose: 'offer', has: { R: { ...held('handbag'), size: 84 } } },
  { who: 'boss', pose: 'offer', has: { R: speech } },
];

/** What is under the hat of whoever believes a pretty story. */
export const CAT: Look = { hat: 'bowlAskew', hair: 'hood', hairColour: 'ginger', skin: 'cat', extras: ['catEars', 'whiskers'], hold: {} };
