/*
 * Describes a tune whose sections must keep their lengths, since the beat on which each one starts
 * follows from the bars before it. They have 2, 8, 8, 8, 9 and 7 bars, together the 42 from which
 * the tempo is reckoned. A drum text shorter than its section starts over, so a fill at its end
 * comes back as often.
 */
import type { Section, Tune } from '../recipe';

const four = { kick: 'X.X.X.X.', hat: '.x.x.x.x' };
const pump = { bass: '.1.1.1.1' };
const loopOf = 'Em | C | G | D';

/**
 * Eight beats to count in. The dots in the melody change nothing audible, as `pluck` rings out
 * whatever the length.
 */
const count: Section = {
  chords: 'Em | Em',
  melodies: { pluck: 'z8 | .e z .g z .a z .b z' },
  patterns: { bass: '1...1...' },
  drums: { kick: 'X.X.X.X.', clap: '........|..x.x.xx' },
};
const verse: Section = {
  chords: `${loopOf} | ${loopOf}`,
  melodies: { reed: "e4 g2 b2 | g4 e4 | d4 g2 b2 | a4 f4 | e4 g2 b2 | c'4 b2 g2 | b4 a2 g2 | a4 f2 d2" },
  patterns: { ...pump, pluck: 'x..x..x.' },
  drums: { kick: 'X.X.X.X.', clap: '..x...x.', shaker: 'oxoxoxox' },
};
const chorus: Section = {
  chords: `${loopOf} | ${loopOf}`,
  melodies: {
    synth:
      "b b z b a g z e | g g z g e g z g | b b z b a b z d' | a a z a f a z2 | b b z b a g z e | g e z g c' b z g | b a z g a b z d' | a2 f2 d2 f2",
  },
  patterns: { ...pump, pluck: 'x..x..x.', marimba: 'abcdcbcb' },
  drums: { ...four, clap: '..x...x.' },
};
/**
 * A spread replaces `melodies` and `drums` whole, so the chorus's tune is spread again inside. The
 * four bars of clap run twice, with the fill in bars 4 and 8.
 */
const higher: Section = {
  ...chorus,
  melodies: {
    ...chorus.melodies,
    flute: "e'4 b4 | c'4 g4 | d'4 b4 | d'4 a4 | e'4 b4 | e'4 g4 | d'4 b4 | z8",
  },
  drums: { ...four, clap: '..x...x.|..x...x.|..x...x.|..x...xx' },
};
/**
 * Nine bars take beats 104 to 140; a bar more or less would move the finale. The sharp on `d` is
 * written in both B7 bars, because a mark holds only up to the bar line.
 */
const breath: Section = {
  chords: 'C | D | Em | Em | C | D | G | B7 | B7',
  melodies: {
    flute: "e4 g4 | f4 a4 | g6 f e | e6 z2 | g4 c'4 | a4 d'4 | b6 a g | f4 ^d4 | .f z .f z .^d z .f z",
  },
  patterns: { pad: 'x-------', bass: '1-------', musicBox: 'abcdcbab' },
  drums: { kick: 'X...X...', clap: '........|......x.|........|......x.|........|......x.|........|......x.|x.x.xxxx' },
};
/**
 * The last stroke falls on beat 166, about 76.8 s, which leaves some 0.7 s to fade before the
 * fixed end.
 */
const finale: Section = {
  chords: 'Em | C | G | D | Em | C D | Em',
  melodies: {
    synth: "b b z b a g z e | g g z g e g z g | b b z b a b z d' | a a z a f a z2 | b b z b a g z e | g2 g2 a2 a2 | b2 b2 e'2 z2",
    flute: "e'4 b4 | c'4 g4 | d'4 b4 | d'4 a4 | e'4 b4 | e'4 d'4 | e'2 e'2 b2 z2",
  },
  patterns: {
    bass: '.1.1.1.1|.1.1.1.1|.1.1.1.1|.1.1.1.1|.1.1.1.1|1.1.1.1.|1.1.1...',
    pluck: 'x..x..x.|x..x..x.|x..x..x.|x..x..x.|x..x..x.|x.x.x.x.|x.x.x...',
  },
  drums: {
    kick: 'X.X.X.X.|X.X.X.X.|X.X.X.X.|X.X.X.X.|X.X.X.X.|X.X.X.X.|X.X.X...',
    clap: '..x...x.|..x...x.|..x...x.|..x...x.|..x...x.|..x...xx|x.x.x...',
    hat: '.x.x.x.x|.x.x.x.x|.x.x.x.x|.x.x.x.x|.x.x.x.x|.x.x.x.x|........',
  },
};

/**
 * For the rhythm game: 42 bars in exactly 77.5 s. Beat n falls at 0.25 s + n * 60 / bpm.
 * Calm and dense parts stand where the level's chart has them: verse from beat 8, chorus from 40, calm from 104, finale from 140.
 */
export const dance: Tune = {
  bpm: (42 * 4 * 60) / 77.5,
  beatsInBar: 4,
  key: 'Em',
  lead: 0.25,
  seconds: 77.5,
  once: true,
  sections: [count, verse, chorus, higher, breath, finale],
};
