/** One line of a song, with a small band. */

import { hertz } from './core/note';
import { add, type Samples } from './core/signal';
import { melody } from './tune/notation';
import { lengthOf, perform } from './tune/perform';
import type { Tune } from './tune/recipe';
import { type SpeakerName, speakers } from './voice/speakers';
import { sing } from './voice/voice';

export interface Song {
  /** The words: a character for each note. */
  readonly sing: string;
  readonly by: SpeakerName;
  /** One bar in ABC notation, in C. An eighth lasts 0.35 s. */
  readonly notes: string;
  readonly chords: string;
}

const EIGHTH = 0.35;
const tuneOf = ({ notes, chords }: Song): Tune => ({
  bpm: 30 / EIGHTH,
  beatsInBar: 4,
  key: 'C',
  once: true,
  louder: 6,
  sections: [
    { chords, melodies: { musicBox: notes }, patterns: { bass: '1...5...', pluck: '..x...x.' }, drums: { kick: 'x...x...', shaker: 'oxoxoxox' } },
  ],
});

/** The octave in which somebody speaks is the one to sing in. */
const near = (pitch: number, voice: number): number => pitch * 2 ** Math.round(Math.log2(voice / pitch));

export const secondsOfSong = (song: Song): number => lengthOf(tuneOf(song));

export function song(song: Song, rate: number): Samples {
  const samples = perform(tuneOf(song), rate);
  const notes = melody(song.notes, 'C', 4, 1).map(({ start, length, keys }) => ({
    start: start * 2 * EIGHTH,
    length: length * 2 * EIGHTH,
    pitch: near(hertz(keys[0] ?? 60), speakers[song.by].pitch * 1.2),
  }));
  add(samples, sing(song.sing, song.by, notes, rate), 0, 1);
  return samples;
}
