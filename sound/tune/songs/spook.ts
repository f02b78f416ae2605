/*
 * Writes a waltz as data in three sections, led by saw and marimba at first and by saw and music
 * box in the last. Each section sets sixteen chords against sixteen bars of melody, so a bar added
 * to one line needs a bar in the others. Lengths in a bar add up to six, two to a beat: a4 ^g a is
 * 4 + 1 + 1.
 */
import type { Section, Tune } from '../recipe';

/**
 * Three steps fill a bar, one for each beat; the bass takes two bars to come round.
 */
const waltz = { bass: '1..|5..', pluck: '.xx' };

/** A waltz for friendly ghosts: the saw sings, the bones answer. */
const floating: Section = {
  chords: 'Dm | Dm | A7 | A7 | A7 | A7 | Dm | Dm | Dm | D7 | Gm | Gm | Dm | A7 | Dm | Dm',
  melodies: {
    saw: "a4 ^g a | f4 d2 | e4 ^c2 | A6 | g4 ^f g | e4 ^c2 | d6 | z6 | a4 ^g a | c'4 a2 | b4 a b | g4 d2 | f4 e f | e2 ^c2 A2 | d6 | z6",
    marimba:
      'z6 | z6 | z6 | z2 .e .^c .A z | z6 | z6 | z2 .a .f .d .A | .D z .A z z2 | z6 | z6 | z6 | z2 .b .g .d z | z6 | z6 | z2 .d .f .a .f | .d2 z4',
  },
  patterns: waltz,
  drums: { lowBlock: 'x..', brush: '.oo' },
};
const bones: Section = {
  chords: 'Gm | Dm | A7 | Dm | Gm | Dm | E7 | A7 | Gm | Dm | A7 | Dm | Bb | Gm | A7 | A7',
  melodies: {
    marimba:
      "g b a g ^f g | f a d' a f d | e g ^c e g e | f2 d2 z2 | g b d' b g b | a f d f a f | ^g =b e' b ^g e | a2 e2 ^c2 | g2 b a g d | f2 a f d A | ^c e g e ^c A | d2 f2 a2 | d' b f b d' b | b g d g b g | a e a e ^c e | A2 z4",
    saw: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | d'6 | a6 | g6 | f6 | f4 d2 | g4 b2 | a6- | a4 z2",
  },
  patterns: { bass: '1..|5..', pad: 'x--' },
  drums: { block: 'x.o|x..', shaker: '.oo' },
};
/**
 * Chords and patterns come from `floating`, but melodies and drums replace its objects whole, so
 * the marimba part is gone and the old drum lines are written out again.
 */
const ball: Section = {
  ...floating,
  melodies: {
    musicBox:
      "a2 d'2 a2 | f2 a2 d2 | e2 a2 ^c2 | A2 ^c2 e2 | g2 a2 ^c'2 | e2 g2 ^c2 | d2 f2 a2 | d'2 z4 | a2 d'2 a2 | c'2 a2 ^f2 | b2 g2 d2 | g2 b2 d'2 | f2 a2 d'2 | e2 g2 ^c'2 | d'2 a2 f2 | d2 z4",
    saw: 'f4 e f | d4 A2 | ^c4 e2 | e6 | e4 ^d e | ^c4 A2 | A6 | z2 A2 d2 | f4 e f | ^f4 d2 | g4 ^f g | d4 B2 | A4 ^G A | ^c2 A2 e2 | f6 | d6',
  },
  drums: { lowBlock: 'x..', brush: '.oo', bell: 'o..|...' },
};

export const spook: Tune = {
  bpm: 132,
  beatsInBar: 3,
  key: 'Dm',
  room: [0.45, 1.6],
  sections: [floating, bones, ball],
  takes: [{ swap: { saw: 'reed', marimba: 'musicBox' } }, { swap: { saw: 'flute', musicBox: 'marimba' }, without: ['lowBlock'] }],
};
