/** Mouths, drawn around their middle. */
import { TONES } from '../palette';
import { box, line, oval, path } from '../svg';

const WHITE = TONES.white.light;
const LIP = TONES.red.deep;
/**
 * The same tone as LIP, but LIP is for stroked lines and THROAT for filled openings, so a change
 * to one leaves the other as it is.
 */
const THROAT = TONES.red.deep;
const TONGUE = TONES.red.light;

/**
 * Add this after the throat it belongs to: what comes later in the string is painted on top, so
 * the other way round the teeth would be hidden.
 */
const teeth = (d: string): string => path(d, WHITE);
/**
 * Coordinates are relative to 0,0 with y growing downwards; show.ts moves a mouth to the face's
 * mouthY and scales it there. A curve whose middle lies below its corners smiles: `smile` ends at
 * -1 and -5 and passes through 3 halfway, while `frown` ends at 6 and 5 and rises to -1.25. The
 * strings are built once on loading and shared by all figures, so nothing in them can depend on a
 * look.
 */
export const MOUTHS = {
  /** One corner is always a little ahead. */
  smile: line('M-13 -1 Q1 9 15 -5', LIP, 4.4),
  grin: path('M-20 -8 Q0 -2 21 -10 Q20 10 2 11 Q-16 11 -20 -8Z', THROAT) + teeth('M-18 -7 Q0 -1 19 -9 L17 0 Q0 5 -16 0Z'),
  laugh:
    path('M-24 -12 Q0 -6 24 -13 Q25 15 1 16 Q-23 15 -24 -12Z', THROAT) +
    path('M-14 10 Q0 -1 14 9 Q9 16 1 16 Q-8 16 -14 10Z', TONGUE) +
    teeth('M-22 -11 Q0 -5 22 -12 L21 -4 Q0 2 -20 -4Z'),
  /** The tooth fairy has been here. */
  gap:
    path('M-17 -6 Q0 0 18 -8 Q17 9 2 10 Q-13 10 -17 -6Z', THROAT) +
    teeth('M-15 -5 Q-10 -3 -5 -2.4 V4 Q-10 3 -13 0Z M2 -2.4 Q9 -3 16 -6 L14 1 Q8 4 2 4.4Z'),
  buck: box(-5, 1, 5.6, 8.4, WHITE, 2) + box(1, 1, 5.6, 8.4, WHITE, 2) + line('M-15 -2 Q0 7 16 -4', LIP, 4.4),
  prim: path('M-10 0 Q-5 -7 0 -4 Q5 -7 10 0 Q0 9 -10 0Z', TONES.red.dark) + line('M-9 0 Q0 2 9 0', LIP, 2.4),
  gossip: path('M-7 -5 Q6 -9 15 -6 Q16 8 6 9 Q-5 8 -7 -5Z', THROAT) + path('M-2 6 Q5 0 11 5 Q9 9 5 9 Q0 9 -2 6Z', TONGUE),
  crooked: line('M-16 3 Q-4 -3 2 1 Q9 4 16 -4', LIP, 4.4) + path('M3 1 L11 1 L8 9 Q5 10 4 8Z', WHITE),
  flat: line('M-12 1 L12 -1', LIP, 4.4),
  frown: line('M-14 6 Q0 -8 14 5', LIP, 4.4),
  sneer: path('M-18 8 Q-2 -16 18 3 Q4 1 -18 8Z', THROAT) + teeth('M-10 1 Q0 -8 11 0 Q0 -2 -10 1Z'),
  teeth: box(-21, -10, 42, 21, THROAT, 9) + box(-18, -7.5, 36, 16, WHITE, 6) + line('M-18 0.5 H18 M-7 -7 V8 M6 -7 V8', TONES.white.deep, 1.8),
  wail: path('M-21 12 Q-24 -14 0 -14 Q24 -14 21 12 Q0 2 -21 12Z', THROAT) + path('M-13 7 Q0 -4 13 7 Q0 2 -13 7Z', TONGUE),
  gasp: oval(0, 1, 10, 14, THROAT) + oval(0, 9.5, 6.5, 5, TONGUE),
  wobble: line('M-17 2 Q-12 -7 -6 0 Q-1 6 4 0 Q9 -7 17 3', LIP, 4.4),
  smirk: line('M-13 3 Q6 8 17 -8', LIP, 4.4),
  tiny: line('M-5 0 Q0 4 5 0', LIP, 4),
  yawn: oval(0, 1, 11, 12, THROAT) + oval(0, 8, 7, 4, TONGUE),
  hmm: line('M-11 3 Q-2 -5 12 -1', LIP, 4.4),
  pout: line('M-8 4 Q0 -5 8 4', LIP, 4.4),
  tongue: line('M-16 -4 Q0 6 16 -5', LIP, 4.2) + path('M0 1 Q12 -2 12 6 Q11 16 4 13 Q-1 9 0 1Z', TONGUE),
  ah: path('M-15 -7 Q0 -11 15 -7 Q16 13 0 13 Q-16 13 -15 -7Z', THROAT) + path('M-9 8 Q0 0 9 8 Q6 13 0 13 Q-6 13 -9 8Z', TONGUE),
  ee: path('M-18 -6 Q0 -8 18 -6 Q16 8 0 8 Q-16 8 -18 -6Z', THROAT) + teeth('M-16 -5 Q0 -7 16 -5 L14 0 Q0 2 -14 0Z'),
  oh: oval(0, 1, 8.5, 10, THROAT) + oval(0, 6.5, 5, 3.4, TONGUE),
} as const;
/**
 * Taken from the keys above, so a new drawing is a valid name at once, and renaming one makes the
 * compiler point at SPEECH if it is listed there.
 */
export type MouthName = keyof typeof MOUTHS;

/** What a mouth does while speaking; lay it over any mood. */
export const SPEECH: readonly MouthName[] = ['ah', 'ee', 'oh'];
