/*
 * Describes a looping tune of four sections with eight bars each: 128 beats at 116 a minute, about
 * 66.2 s. Shared texts for the strumming and the opening question tie the sections together, and
 * two takes hand the same notes to other instruments.
 */
import type { Section, Tune } from '../recipe';

const strum = { pluck: '.x.x.x.x', bass: '1...5..5|1...5.3.' };
const verse = 'F | F | Bb | C7 | F | Dm | Gm C7 | F';
/**
 * Four bars without a closing line: whoever uses it adds `|` and four more to match eight bars of
 * chords.
 */
const question = 'c2 A c f2 c2 | d c A2 F2 z2 | d2 B d g2 f2 | e d c2 G2 z2';

/** The whistle asks, marimba and music box join in, the bridge sings, and all come back together. */
const opening: Section = {
  chords: verse,
  melodies: { flute: `${question} | c2 A c f2 a2 | a g f2 d2 z d | B d g2 e c e g | f3 c f2 z2` },
  patterns: strum,
  drums: { kick: 'x...x...', shaker: 'oxoxoxox', block: '........|......x.' },
};
const again: Section = {
  chords: 'F | F | Bb | C7 | F | Bb | F/C C7 | F',
  melodies: {
    flute: "c2 A c f e f c | d c A F A2 z2 | d2 B d g f g f | e d e f g2 z2 | a2 f a c'2 a2 | b a f2 d2 z2 | c f a2 g e c2 | f f2 f f2 z2",
    marimba: 'A2 F A c c c A | A A F C F2 z2 | B2 F B d d d d | c B c d e2 z2 | f2 c f a2 f2 | f f d2 B2 z2 | A c f2 e c G2 | A A2 A A2 z2',
  },
  patterns: strum,
  drums: { kick: 'x...x...', clap: '..x...x.', shaker: 'oxoxoxox' },
};
/**
 * `=B` lifts the flat that the key of F puts on B, to fit the G7 below.
 */
const bridge: Section = {
  chords: 'Bb | F/A | Gm7 | F | Bb | F/A | G7 | C7',
  melodies: {
    flute: 'f4 d2 f2 | f3 e c4 | d4 B2 d2 | c6 z2 | f4 g2 a2 | a3 g f4 | g2 f2 d2 =B2 | c2 d2 e2 g2',
    musicBox: "z8 | z8 | z8 | z2 f a c'2 a2 | z8 | z8 | z8 | z4 c'2 b2",
  },
  patterns: { marimba: 'abcdcbcb', bass: '1...5...', pad: 'x-------' },
  drums: { kick: 'x.......', shaker: 'o.x.o.x.', lowBlock: '......x.|....x.x.' },
};
/**
 * The flute's closing `A B` leads back to the `c` on which the loop begins.
 */
const home: Section = {
  chords: 'F | F7 | Bb | C7 | F | Bb | C7 | F C7',
  melodies: {
    flute: `${question} | a2 g f c'2 a2 | b2 a g f2 d2 | c e g2 b2 g e | f4 z2 A B`,
    musicBox: "z6 f a | z6 f a | z6 b d' | z6 g b | c'2 a2 f2 c2 | d2 f2 b2 f2 | e2 g2 c'2 b2 | a2 f2 z4",
  },
  patterns: { ...strum, marimba: '1.5.3.5.' },
  drums: { kick: 'x..xx...', clap: '..x...x.', shaker: 'oxoxoxox', bell: 'x.......|........' },
};

/**
 * Swaps are looked up once, not in a chain: in take 1 the flute's part goes to the marimba and
 * stays there, while the marimba's own goes to `pluck`. Swing puts half beats 0.11 beat late,
 * about 57 ms.
 */
export const main: Tune = {
  bpm: 116,
  beatsInBar: 4,
  key: 'F',
  swing: 0.22,
  sections: [opening, again, bridge, home],
  takes: [{ swap: { flute: 'marimba', marimba: 'pluck' }, without: ['clap'] }, { swap: { flute: 'reed', musicBox: 'flute' } }],
};
