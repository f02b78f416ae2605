/*
 * Describes a slow loop of three sections, 24 bars in about 77.8 s. All share one bass and pad
 * figure, while the melody passes from zither to bow and then to both.
 */
import type { Section, Tune } from '../recipe';

const court = { bass: '1-------', pad: 'x-------' };

/** Five tones only. The zither opens, the bow tells the story, then both go on together. */
const gate: Section = {
  chords: 'D5 | Bm | G6 | Asus4 | D5 | Bm | Em7 | D5',
  melodies: {
    zither: '~a3 b a f e d | B2 d e ~B4 | d2 e f e d B2 | ~A6 z D | ~d3 e f2 a2 | ~b3 a f4 | e2 f e d B A2 | ~d6 z2',
  },
  patterns: { ...court, zither: '1...5...' },
  drums: { fish: 'x.......', boom: 'o.......|........' },
};
/**
 * The zither rests in the odd bars and answers in the even ones, under the bow's longer notes.
 */
const garden: Section = {
  chords: 'Bm | D | Em7 | Bm | G | D | Em7 | Asus4',
  melodies: {
    bow: '~f4 a2 b2 | ~a6 f2 | e4 f2 e2 | ~d2 B6 | d4 e2 f2 | ~a4 f4 | e3 f e2 d2 | ~e8',
    zither: "z8 | z4 f a d' a | z8 | z4 B d f b | z8 | z4 f a d' a | z8 | z2 A B d e a b",
  },
  patterns: court,
  drums: { fish: 'x...o...', brush: '....o...' },
};
/**
 * The gong's eight bars are written out because a shorter text would repeat and strike again.
 */
const throne: Section = {
  chords: 'D5 | Bm | G6 | Asus4 | Bm | G | Em7 Asus4 | D5',
  melodies: {
    zither: "~a3 b a f e d | B d f b ~f4 | d2 e f a b d'2 | ~b a f e ~a2 z2 | ~b3 d' b a f2 | ~a2 f e d2 B2 | e f a b a f e2 | ~d6 z2",
    bow: "d8 | f8 | b6 a2 | a6 z2 | f6 b2 | b4 d'4 | b4 e'4 | ~d'6 z2",
  },
  patterns: court,
  drums: {
    fish: 'x...x.o.',
    boom: 'x.......|o.......',
    gong: 'x.......|........|........|........|........|........|........|........',
  },
};

/**
 * More and longer room than the default of 0.25 and 0.9. Take 2 also moves the zither's
 * accompaniment in the first section.
 */
export const palace: Tune = {
  bpm: 74,
  beatsInBar: 4,
  key: 'D',
  room: [0.45, 1.7],
  sections: [gate, garden, throne],
  takes: [{ swap: { bow: 'flute' } }, { swap: { zither: 'pluck' }, without: ['fish'] }],
};
