import type { Guise } from 'kits/story/Guises';
import { shovel, twoFingers } from './drawings';

/** Who sleeps does nothing; who only pretends can't keep it up. */
export const guises = {
  '': { shows: ['bubble'] },
  poses: { mood: 'smug', pose: 'tipHat', look: { hold: { R: twoFingers } }, shows: ['flash'] },
  called: { pose: 'gossip', hold: { R: 'telephone-receiver' }, shows: ['bubble'] },
  listens: { mood: 'shocked', pose: 'gossip', hold: { R: 'telephone-receiver' } },
  steamed: { shows: ['bubble', 'soup'] },
  tastes: { mood: 'puzzled', shows: ['soup'] },
  dark: { shows: ['hood'] },
  shines: { shows: ['shining'] },
  tells: { mood: 'love' },
  knows: { mood: 'winking', pose: 'salute' },
  raises: { mood: 'asleep', pose: 'wave', shows: ['paw'] },
  dreams: { shows: ['bubble', 'feast'] },
  present: { mood: 'shocked', pose: 'salute' },
  caught: { mood: 'shy', pose: 'wave', look: { hold: { R: shovel } } },
  woken: { mood: 'furious', pose: 'cheer' },
} as const satisfies Readonly<Record<string, Guise>>;
