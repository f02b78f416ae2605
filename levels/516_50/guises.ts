import type { Guise } from 'kits/story/Guises';
import * as art from './drawings';

/** Her phone is held to the middle, where there is room for it. */
const CAUGHT = { mood: 'winking', costume: 'tshirt', pose: 'wave', look: { hold: { R: art.selfie } }, shows: ['flash'] } as const;

/** A robe is all that they have in common. */
export const guises = {
  '': { shows: ['tassels'] },
  cool: { mood: 'smug', pose: 'hips' },
  besieged: { mood: 'scared', pose: 'blockBow' },
  rode: { mood: 'smug', pose: 'offer', look: { hold: { R: art.ridden } } },
  missed: { mood: 'cheeky', pose: 'receive', look: { hold: { L: art.travelled } } },
  sips: { mood: 'puzzled', pose: 'offer', look: { hold: { R: art.cup } } },
  spits: { mood: 'shocked', pose: 'shrug', look: { hold: { L: art.cup } }, shows: ['pearls'] },
  scans: { mood: 'happy', pose: 'offer', look: { hold: { R: art.codePhone } } },
  pays: { mood: 'smug', pose: 'receive', look: { hold: { L: art.ingot } } },
  horrified: { mood: 'scared', pose: 'offer', look: { hold: { R: art.prisoner } } },
  selfie: { mood: 'winking', facing: 'left', pose: 'wave', look: { hold: { R: art.selfie } }, shows: ['flash'] },
  forgot: { mood: 'scared', pose: 'offer', look: { hold: { R: art.givenUp } } },
  writes: { mood: 'smug', pose: 'receive', look: { hold: { L: art.written } } },
  wrists: { mood: 'calm', pose: 'cheer', look: { sewn: art.bareArms } },
  watch: { mood: 'scared', pose: 'cheer', look: { sewn: art.watchArm }, shows: ['buzz'] },
  slippers: { mood: 'smug', costume: 'palaceRaised', pose: 'curtsy', look: { sewn: art.slippers } },
  trainers: { mood: 'shy', costume: 'palaceRaised', pose: 'curtsy', look: { sewn: art.trainers }, shows: ['beams'] },
  caught: CAUGHT,
  caughtRight: { ...CAUGHT, facing: 'left' },
  wronged: { mood: 'furious', pose: 'hips' },
} as const satisfies Readonly<Record<string, Guise>>;
