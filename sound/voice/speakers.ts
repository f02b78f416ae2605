/*
 * Gives each character a voice as plain numbers and lists of sounds: one shared person, and for
 * each name the fields that differ. When a line is spoken, pace spaces the syllables, pitch and
 * lively shape the melody, and the two lists decide what a written character sounds like. The
 * Throat fields go on to `utter`, which makes the sound itself.
 */
import type { Throat } from './throat';

/**
 * Singing takes pitch and length from the notes, so pitch, lively and pace count only in speech.
 * Pace is multiplied by the time of the tone, 0.176 * 1.1 = 0.194 s for a dipping one, and a line
 * that runs too long is squeezed as a whole.
 */
export interface Speaker extends Throat {
  /** Middle of the voice in hertz. */
  pitch: number;
  /** How far the melody of speech swings: 1 is lively, 0.5 is dry. */
  lively: number;
  /** Seconds for a character. */
  pace: number;
  /** The sounds this speaker can make: onsets and finals, in words of `syllables.ts`. */
  onsets: readonly string[];
  /**
   * Neither list may be empty, since a hash picks by remainder: 7 among the cat's five onsets
   * gives 7 % 5 = 2, the n. Each onset must be a key of `onsets`, and each letter of a final a key
   * of `mouths`. A word listed twice has two places to be picked from. Characters in `cries` pass
   * both lists by.
   */
  finals: readonly string[];
}

/**
 * A dash becomes the empty onset, for a syllable that starts with its vowel.
 */
const words = (text: string): readonly string[] => text.split(' ').map((word) => (word === '-' ? '' : word));

/**
 * Entries spread this first and then override, so a change here reaches whoever doesn't set that
 * field. With small at 1 the resonances in `mouths` stay as they are; the girl's 1.38 lifts the
 * 790 Hz of an a to about 1090.
 */
const person: Speaker = {
  pitch: 150,
  lively: 1,
  pace: 0.176,
  small: 1,
  airy: 0.1,
  rough: 0,
  soft: 4500,
  vibrato: [5, 0.06],
  // Soft sounds stand twice: too many hissing ones tire the ear.
  onsets: words('b p m m f w w d t n n l l g k h j q x y y zh sh r z s - b d g m l'),
  finals: words('a o e i u a aI EI aU oU an en aN eN ia iE iaU ioU in iN ua uo uEI uen UN v vE'),
};

/** The troupe under the names it has in the pictures, and a few others for small parts. */
export const speakers = {
  girl: { ...person, pitch: 350, small: 1.38, lively: 1.2, airy: 0.16, soft: 4000, pace: 0.168 },
  /** Hoarse from shouting. */
  boy: { ...person, pitch: 285, small: 1.27, rough: 0.14, lively: 1.25, soft: 8000, pace: 0.162 },
  mother: { ...person, pitch: 222, small: 1.12, lively: 1.2 },
  father: { ...person, pitch: 116, small: 0.95, lively: 1.15, soft: 3600 },
  granny: { ...person, pitch: 192, small: 1.18, rough: 0.24, airy: 0.4, lively: 1.15, soft: 3400, vibrato: [6, 0.6], pace: 0.186 },
  grandpa: { ...person, pitch: 152, small: 1.01, rough: 0.3, airy: 0.5, lively: 1.15, soft: 3200, vibrato: [5.4, 0.6], pace: 0.188 },
  heroine: { ...person, pitch: 268, small: 1.19, airy: 0.24, lively: 1.1, soft: 3600, pace: 0.172 },
  charmer: { ...person, pitch: 162, small: 1.07, lively: 1.3 },
  boss: { ...person, pitch: 92, small: 0.87, rough: 0.14, lively: 1.1, soft: 4600, pace: 0.184 },
  /** Shrill and quick. */
  neighbour: { ...person, pitch: 305, small: 1.05, lively: 1.4, rough: 0.05, soft: 7000, pace: 0.158 },
  /** Clear and strict. */
  teacher: { ...person, pitch: 208, small: 1.03, airy: 0.03, lively: 0.85, soft: 8000 },
  /** Barks his orders. */
  guard: { ...person, pitch: 112, small: 0.98, rough: 0.2, lively: 0.75, soft: 9000, pace: 0.162 },
  ghost: {
    ...person,
    pitch: 235,
    small: 1.08,
    airy: 0.9,
    lively: 1,
    vibrato: [4.4, 0.9],
    soft: 2400,
    pace: 0.19,
    onsets: words('h w m y - l'),
    finals: words('u o UN oU v i'),
  },
  /** Moans politely. */
  zombie: {
    ...person,
    pitch: 98,
    small: 0.9,
    rough: 0.35,
    airy: 0.6,
    lively: 0.5,
    vibrato: [3, 0.6],
    soft: 3000,
    pace: 0.196,
    onsets: words('w m h n r - l g'),
    finals: words('u o e a UN oU eN aU'),
  },
  cat: {
    ...person,
    pitch: 470,
    small: 1.42,
    lively: 1.4,
    onsets: words('m m n y r'),
    finals: words('iaU aU iE ia iaU'),
  },
  dog: {
    ...person,
    pitch: 205,
    small: 1.02,
    rough: 0.3,
    airy: 0.3,
    lively: 1.5,
    onsets: words('w r w b'),
    finals: words('aU oU a uo'),
  },
  pig: {
    ...person,
    pitch: 150,
    small: 1.12,
    rough: 0.5,
    airy: 0.4,
    lively: 1.1,
    onsets: words('h n g h'),
    finals: words('UN eN oN uen'),
  },
  narrator: { ...person, pitch: 178, small: 0.98, airy: 0.05, lively: 0.9, soft: 3000 },
  man: { ...person, pitch: 138, small: 1.01, lively: 0.9 },
  woman: { ...person, pitch: 242, small: 1.07, lively: 0.95 },
  baby: {
    ...person,
    pitch: 400,
    small: 1.45,
    lively: 1.35,
    soft: 3400,
    pace: 0.182,
    onsets: words('b m d g y w - n'),
    finals: words('a a i u e aU ia'),
  },
  emperor: { ...person, pitch: 126, small: 0.89, lively: 0.95, soft: 3000, pace: 0.19 },
  monster: {
    ...person,
    pitch: 82,
    small: 0.76,
    rough: 0.45,
    airy: 0.35,
    lively: 0.7,
    pace: 0.19,
    soft: 5000,
    onsets: words('b g h m r w d'),
    finals: words('a o u aU UN eN oU aN'),
  },
  robot: {
    ...person,
    pitch: 196,
    small: 1.1,
    lively: 0.25,
    vibrato: [30, 0.25],
    onsets: words('b d g n m w'),
    finals: words('i o e u a iE'),
  },
  /** Has learnt to speak from a mother. */
  parrot: { ...person, pitch: 262, small: 1.46, rough: 0.34, lively: 1.3, soft: 7000, pace: 0.15 },
  chicken: {
    ...person,
    pitch: 430,
    small: 1.5,
    rough: 0.2,
    lively: 1.4,
    pace: 0.165,
    onsets: words('g g b g'),
    finals: words('o e a e'),
  },
  bird: {
    ...person,
    pitch: 760,
    small: 1.6,
    lively: 1.8,
    soft: 4000,
    pace: 0.165,
    onsets: words('j q y'),
    finals: words('i iU ia v'),
  },
} as const satisfies Record<string, Speaker>;

/**
 * The name is also part of the random seed for a line, so renaming a speaker alters the fine
 * detail of the voice.
 */
export type SpeakerName = keyof typeof speakers;
