import type { Guise } from 'kits/story/Guises';
import * as art from './drawings';

const BARE = { hat: null } as const;
/** The fox has been too quick for his own face. */
const FOX = { ...BARE, extras: ['fox'] } as const;

/** What the two look like; without a word they hide one hand. */
export const guises = {
  caught: { look: FOX, mood: 'shy' },
  wronged: { mood: 'weepy', pose: 'shrug' },
  // Beside their faces, and before the tent: on a face it would be a black nose.
  enjoys: { pose: 'offer', mood: 'smug', look: { hold: { R: art.bitten } } },
  suffers: { pose: 'receive', mood: 'weepy', look: { hold: { L: art.bitten } } },
  hushes: { pose: 'hush', mood: 'winking' },
  scolds: { pose: 'hips', mood: 'angry' },
  mends: { pose: 'carry', mood: 'smug', look: { hold: { both: art.heldRadio } }, shows: ['tape'] },
  despairs: { pose: 'carry', mood: 'sad', look: { hold: { both: art.heldRadio } } },
  asks: { pose: 'carry', mood: 'puzzled', look: { hold: { both: art.heldMap } } },
  knows: { pose: 'carry', mood: 'smug', look: { hold: { both: art.heldMap } } },
  smiles: { mood: 'happy' },
  jumps: { pose: 'salute', mood: 'scared', look: { hold: { R: art.heldPlate } } },
  sock: { pose: 'showLeg', mood: 'shy', look: { sewn: art.sockLeg } },
  fur: { pose: 'showLeg', mood: 'calm', look: { sewn: art.furryLeg } },
  ears: { pose: 'receive', look: { ...BARE, extras: ['foxEars'], hold: { L: art.cap } } },
  flat: { pose: 'receive', look: { ...BARE, hold: { L: art.cap } } },
  twigs: { pose: 'receive', mood: 'smug', look: { hold: { L: art.twigs } } },
  hen: { pose: 'receive', mood: 'scared', shows: ['hen'] },
} as const satisfies Readonly<Record<string, Guise>>;
