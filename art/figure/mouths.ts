/** Mouths, drawn around their middle. */
import { TONES } from '../palette';
import { box, line, oval, path } from '../svg';

const WHITE = TONES.white.light;
const LIP = TONES.coral.deep;
const THROAT = TONES.red.deep;
const TONGUE = TONES.red.light;

const teeth = (d: string): string => path(d, WHITE);
export const MOUTHS = {
  smile: line('M-11 -3 Q0 7 11 -3', LIP, 4),
  grin: path('M-15 -6 Q0 -1 15 -6 Q13 10 0 10 Q-13 10 -15 -6Z', THROAT) + teeth('M-13 -5 Q0 0 13 -5 L12 0 Q0 4 -12 0Z'),
  laugh:
    path('M-18 -9 Q0 -4 18 -9 Q18 15 0 15 Q-18 15 -18 -9Z', THROAT) +
    path('M-11 9 Q0 0 11 9 Q7 15 0 15 Q-7 15 -11 9Z', TONGUE) +
    teeth('M-16 -8 Q0 -3 16 -8 L15 -2 Q0 3 -15 -2Z'),
  flat: line('M-9 0 L9 0', LIP, 4),
  frown: line('M-11 5 Q0 -6 11 5', LIP, 4),
  sneer: path('M-14 6 Q-2 -12 14 3 Q2 -1 -14 6Z', THROAT) + teeth('M-9 1 Q0 -6 9 0 Q0 -2 -9 1Z'),
  teeth: box(-16, -8, 32, 17, THROAT, 8) + box(-13, -5.5, 26, 12, WHITE, 5) + line('M-13 0.5 H13 M-5 -5 V6 M5 -5 V6', TONES.white.dark, 1.6),
  wail: path('M-15 9 Q-17 -10 0 -10 Q17 -10 15 9 Q0 2 -15 9Z', THROAT) + path('M-9 6 Q0 -2 9 6 Q0 2 -9 6Z', TONGUE),
  gasp: oval(0, 2, 8.5, 11, THROAT) + oval(0, 8.5, 5.5, 4, TONGUE),
  wobble: line('M-13 2 Q-9 -5 -5 0 Q-1 5 3 0 Q7 -5 13 2', LIP, 4),
  smirk: line('M-9 2 Q4 6 13 -6', LIP, 4),
  tiny: line('M-4 0 Q0 4 4 0', LIP, 3.6),
  yawn: oval(0, 2, 6, 7, THROAT),
  hmm: line('M-8 2 Q-1 -3 9 -1', LIP, 4),
  pout: line('M-6 3 Q0 -4 6 3', LIP, 4),
  tongue: line('M-12 -3 Q0 5 12 -3', LIP, 4) + path('M1 1 Q9 -1 9 4 Q8 12 3 9 Q0 6 1 1Z', TONGUE),
  ah: path('M-11 -5 Q0 -9 11 -5 Q11 11 0 11 Q-11 11 -11 -5Z', THROAT) + path('M-7 7 Q0 1 7 7 Q4 11 0 11 Q-4 11 -7 7Z', TONGUE),
  ee: path('M-13 -4 Q0 -6 13 -4 Q11 6 0 6 Q-11 6 -13 -4Z', THROAT) + teeth('M-11 -3 Q0 -5 11 -3 L10 0 Q0 1 -10 0Z'),
  oh: oval(0, 1, 6.5, 7.5, THROAT) + oval(0, 5, 4, 2.6, TONGUE),
} as const;
export type MouthName = keyof typeof MOUTHS;

/** What a mouth does while speaking; lay it over any mood. */
export const SPEECH: readonly MouthName[] = ['ah', 'ee', 'oh'];
