/*
 * Turns a written tune into samples. The length is settled first, then the melodies,
 * accompaniments and drums of each section are added to one dry buffer, with a running count of
 * beats telling where the section starts. Room, cleaning and loudness follow once all notes are
 * in. Timing and stress draw from one random sequence, so adding or moving a part also changes the
 * small deviations of the notes after it.
 */
import { mix } from '../core/blocks';
import { amplify, average, clean, loudness } from '../core/level';
import { hertz } from '../core/note';
import { room } from '../core/room';
import { add, hash, randomFrom, type Samples, silence } from '../core/signal';
import { chordsOf, pattern } from './chords';
import { type DrumName, drums } from './drums';
import { type Instrument, type InstrumentName, instruments } from './instruments';
import { melody, type Played } from './notation';
import type { Section, Take, Tune } from './recipe';

const accompaniment = 0.55;
const ringOut = 1.2;
/** Loudness of the strokes in a drum pattern. */
const strokes: Readonly<Record<string, number>> = { o: 0.2, x: 0.4, X: 0.7 };

/**
 * Bars are counted by their lines, not by chords: 'F | Gm C7' is two bars, 8 beats in four-four
 * time.
 */
const beatsOf = (section: Section, beatsInBar: number): number => section.chords.split('|').length * beatsInBar;

export function lengthOf({ sections, beatsInBar, bpm, lead = 0, once, seconds }: Tune): number {
  const beats = sections.reduce((sum, section) => sum + beatsOf(section, beatsInBar), 0);
  // A given `seconds` replaces the whole sum, lead and ringing included.
  return seconds ?? (beats * 60) / bpm + lead + (once ? ringOut : 0);
}

/** Plays a tune. Take 0 is as written; all takes are equally long, so any of them can go on where another ends. */
export function perform(tune: Tune, rate: number, number = 0): Samples {
  const random = randomFrom(number + 1);
  // Take 0 looks up index -1 and so finds no changes. With two takes, 1 and 2 give the first and
  // second, and 3 the first again.
  const take = tune.takes?.[(number - 1) % tune.takes.length] ?? {};
  const dry = silence(lengthOf(tune), rate);
  const wrap = !tune.once;
  const known = new Map<string, Samples>();
  const beat = 60 / tune.bpm;

  /** Most notes come back many times: each is made once. */
  const remembered = (name: string, make: () => Samples): Samples => {
    // Repeats get the same array, so nobody may change a sound after it was made.
    const sound = known.get(name) ?? make();
    known.set(name, sound);
    return sound;
  };
  const place = (beats: number): number => {
    // Swing delays only notes halfway between two beats; those on the beat stay.
    const late = Math.abs((beats % 1) - 0.5) < 0.01 ? (tune.swing ?? 0) * 0.5 : 0;
    // Players are never quite together.
    return Math.round(((beats + late) * beat + (tune.lead ?? 0) + random() * 0.006) * rate);
  };
  // The first beat of a bar is strongest, then the other beats, then what lies between, each
  // varied by up to 6 percent.
  const stress = (beats: number): number => (beats % tune.beatsInBar < 0.01 ? 1 : beats % 1 < 0.01 ? 0.9 : 0.8) * (0.94 + random() * 0.12);

  const play = (name: InstrumentName, notes: readonly Played[], from: number, gain: number): void => {
    const instrument: Instrument = instruments[name];
    // Ringing instruments take 0 seconds, so all lengths of a key share one sound; the rest share
    // to a hundredth of a second. The seed depends on name and key alone, not on the order of
    // playing.
    for (const { start, length, keys, slide } of notes) {
      const seconds = instrument.rings ? 0 : Math.round(length * beat * 100) / 100;
      keys.forEach((key, voice) => {
        const sound = remembered(`${name} ${key} ${seconds} ${slide}`, () =>
          instrument.make({ pitch: hertz(key), seconds, slide }, rate, randomFrom(hash(name + key))),
        );
        // A chord is spread like a strum.
        const at = place(from + start) + Math.round(voice * 0.009 * rate);
        add(dry, sound, at, instrument.gain * gain * stress(start), wrap);
      });
    }
  };

  const beatDrum = (name: DrumName, text: string, from: number, beats: number): void => {
    const sound = remembered(name, () => mix(drums[name], rate, randomFrom(hash(name))));
    const bars = text.split('|');
    for (let bar = 0; bar < beats / tune.beatsInBar; bar++) {
      const steps = bars[bar % bars.length]!;
      // The number of steps sets the grid: of eight in four beats, step 3 falls on beat 1.5. Only
      // `.`, `o`, `x` and `X` may stand here, as another character has no stroke and would spoil
      // the sum with NaN.
      [...steps].forEach((step, i) => {
        if (step === '.') return;
        const start = (bar + i / steps.length) * tune.beatsInBar;
        add(dry, sound, place(from + start), strokes[step]! * stress(start), wrap);
      });
    }
  };

  let from = 0;
  for (const section of tune.sections) {
    const chords = chordsOf(section.chords, tune.beatsInBar);
    const beats = beatsOf(section, tune.beatsInBar);
    for (const [name, text] of partsOf(section, 'melodies', take))
      play(swapped(name, take), melody(text, tune.key, tune.beatsInBar, beats / tune.beatsInBar), from, 1);
    for (const [name, text] of partsOf(section, 'patterns', take)) {
      // Swapped before the pattern is read, because the new player's lowest key decides where the
      // accompaniment lies.
      const player = swapped(name, take);
      play(player, pattern(text, chords, tune.beatsInBar, instruments[player].low), from, accompaniment);
    }
    for (const [name, text] of partsOf(section, 'drums', take)) beatDrum(name, text, from, beats);
    from += beats;
  }

  const [wet, length] = tune.room ?? [0.25, 0.9];
  // The room is worked out in full from the dry sound before its result is added to that same
  // buffer.
  add(dry, room(dry, rate, length, wrap), 0, wet);
  const samples = clean(dry, rate, wrap ? 'loop' : [0.001, 0.3]);
  return amplify(samples, loudness.music + (tune.louder ?? 0) - average(samples, rate));
}

type PartsOf<Kind extends keyof Section> = [keyof NonNullable<Section[Kind]>, string][];

function partsOf<Kind extends 'melodies' | 'patterns' | 'drums'>(section: Section, kind: Kind, take: Take): PartsOf<Kind> {
  const parts = Object.entries(section[kind] ?? {}) as PartsOf<Kind>;
  // Compares names as written in the section, before any swap.
  return parts.filter(([name]) => !take.without?.includes(name as InstrumentName | DrumName));
}

const swapped = (name: InstrumentName, take: Take): InstrumentName => take.swap?.[name] ?? name;
