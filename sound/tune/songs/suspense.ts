/*
 * Writes a tune in three sections of eight bars, with one clock rhythm ticking under all of them.
 * Lengths in a bar add up to eight, two to a beat, as in .A z .c z e2 ^d e.
 */
import type { Section, Tune } from '../recipe';

const sneak = { bass: '1.....5.|1...5...', pad: '1-------' };
/**
 * Together the two blocks strike steps 0, 2, 4 and 6: one tick on each beat, never both at once.
 */
const clock = { block: 'x...o...', lowBlock: '..o...o.' };

/** Tiptoes: short notes, much air between them, and a clock in the corner. */
const tiptoe: Section = {
  chords: 'Am | Am | F | E7 | Am | Dm | Bm7b5 | E7',
  melodies: {
    reed: '.A z .c z e2 ^d e | c2 A2 z4 | .A z .c z f2 e f | e2 B2 ^G2 z2 | .A z .c z e2 a2 | f2 d2 A2 z2 | .B z .d z f2 a2 | ^g2 e2 z4',
  },
  patterns: sneak,
  drums: clock,
};
const listen: Section = {
  chords: 'Dm | Dm | Am | Am | Fmaj7 | Dm | E7 | E7',
  melodies: {
    musicBox: "a2 z2 f2 z2 | d'2 z2 a2 z2 | e'2 z2 c'2 z2 | a2 z6 | a2 z2 e2 z2 | f2 z2 d2 z2 | e2 ^g2 b2 d'2 | e'2 z6",
    reed: 'z8 | z4 D2 F2 | E6 z2 | z4 E2 A2 | c4 A4 | A4 F4 | ^G6 z2 | z4 ^G2 B2',
  },
  patterns: { pad: 'x-------', bass: '1.......' },
  drums: { ...clock, boom: 'o.......|........' },
};
/**
 * This drums object replaces the one from `tiptoe`, so the clock is spread in again before the
 * shaker joins.
 */
const closer: Section = {
  ...tiptoe,
  melodies: {
    reed: '.A .B .c z e2 ^d e | c .B A2 z4 | .A .B .c z f2 e f | e .d B2 ^G2 z2 | .A z .c z e2 a2 | f .e d2 A2 z2 | .B .c .d z f2 a2 | ^g2 e2 B2 z2',
    pluck: 'z4 .A z .c z | z4 .e z .c z | z4 .A z .c z | z4 .B z .^G z | z4 .A z .c z | z4 .d z .f z | z4 .d z .B z | z4 z4',
  },
  drums: { ...clock, shaker: 'o.o.o.oo' },
};

export const suspense: Tune = {
  bpm: 96,
  beatsInBar: 4,
  key: 'Am',
  room: [0.4, 1.4],
  sections: [tiptoe, listen, closer],
  takes: [{ swap: { reed: 'marimba', musicBox: 'flute' } }, { swap: { reed: 'pluck' }, without: ['lowBlock'] }],
};
