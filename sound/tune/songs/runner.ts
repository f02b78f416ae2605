/*
 * Describes a fast loop of 40 bars, about 63.2 s. Two of its sections are played twice from the
 * same object, so a change to either is heard in both places.
 */
import type { Section, Tune } from '../recipe';

const drive = { bass: '11811181', pluck: '.x.x.x.x' };
const beat = { kick: 'x...x...', snare: '..x...x.', hat: 'oxoxoxox' };

/**
 * `=f` cancels the sharp of G for the rest of its bar, so the later `f`s there are natural too.
 */
const riff: Section = {
  chords: 'G | G | F | C',
  melodies: { marimba: 'g d g b z b g d | g d g b z b a g | =f c f a z a f c | e c e g z g a b' },
  patterns: drive,
  drums: beat,
};
/**
 * `b- b` is one tied note: it starts at beat 1.5 and lasts a whole beat.
 */
const chase: Section = {
  chords: 'G | Em | C | D | G | Em | Am D | G',
  melodies: {
    reed: "g z g b- b g d2 | e z e g- g e B2 | c d e g e2 c2 | d e f a f2 d2 | g z g b- b g d2 | e f g b a g f e | a2 c'2 a f d2 | g2 b g d' z z2",
  },
  patterns: { ...drive, marimba: '1.5.3.5.' },
  drums: beat,
};
/**
 * Chords and accompaniment come from `chase`. The clap doubles the snare, so take 2, which drops
 * the snare, still has those strokes here.
 */
const closer: Section = {
  ...chase,
  melodies: {
    reed: "g z g b- b g d'2 | b z b g- g e g2 | e d c e g2 e2 | f e d f a2 f2 | g z g b- b g d'2 | b a g f e f g b | c'2 a2 f a d'2 | b g2 b g2 z2",
    flute: "z8 | z8 | g2 e2 c'2 g2 | a2 f2 d'2 a2 | z8 | z8 | e'2 c'2 a2 f2 | d' b2 d' b2 z2",
  },
  drums: { ...beat, clap: '..x...x.' },
};
/**
 * Kick strokes on steps 0, 3 and 6 fall on beats 0, 1.5 and 3, which loosens the steady drive.
 */
const open: Section = {
  chords: 'C | D | Bm | Em | C | D | G | D7',
  melodies: {
    flute: "e3 g c'4 | d'3 c' a4 | b3 a f4 | g3 f e4 | e3 g c'2 b a | a3 b c'2 a2 | b6 z2 | a2 f2 d2 z2",
  },
  patterns: { bass: '1..1..1.', marimba: 'abcdcbab', pad: 'x-------' },
  drums: { kick: 'x..x..x.', hat: 'oxoxoxox', block: '....x.x.' },
};

export const runner: Tune = {
  bpm: 152,
  beatsInBar: 4,
  key: 'G',
  sections: [riff, chase, closer, open, riff, closer],
  takes: [{ swap: { reed: 'flute', flute: 'marimba', marimba: 'pluck' } }, { swap: { reed: 'synth' }, without: ['snare'] }],
};
