import { amplify, average, clean, loudness } from '../core/level';
import { ease, hash, type Random, randomFrom, type Samples, silence } from '../core/signal';
import { type Speaker, type SpeakerName, speakers } from './speakers';
import { type Mouth, mouths, onsets, type Syllable, syllableOf, tones } from './syllables';
import { type Pose, utter } from './throat';

const spoken = /[\p{L}\p{N}]/u;
/** What a line ends with when it asks. */
const asks = /([?？][!！]*|[吗呢么][。.…~～]*)["”」』\s]*$/u;
const calls = /[!！]/u;
const pause = 0.1;
/** Seconds in which the voice dies away before a pause. */
const ending = 0.06;

interface Beat {
  syllable: Syllable;
  start: number;
  length: number;
  /** Last before a pause: it is drawn out and dies away. */
  closes: boolean;
}

/** Places a syllable for each character and a short pause for each stop within the line. */
function beatsOf(line: string, speaker: Speaker): Beat[] {
  // A line of mere dots or marks is a hum.
  const characters = [...(spoken.test(line) ? line : `嗯${line}`)];
  const count = characters.filter((character) => spoken.test(character)).length;
  const beats: Beat[] = [];
  let time = 0.01;
  for (const character of characters) {
    const last = beats.at(-1);
    if (spoken.test(character)) {
      const syllable = syllableOf(character, speaker.onsets, speaker.finals);
      // Of two dipping tones the first one rises.
      if (last && !last.closes && last.syllable.tone === 2 && syllable.tone === 2) last.syllable = { ...last.syllable, tone: 1 };
      const length = speaker.pace * tones[syllable.tone]!.time;
      beats.push({ syllable, start: time, length, closes: false });
      time += length;
    } else if (last && !last.closes && beats.length < count) {
      last.closes = true;
      time += pause;
    }
  }
  beats.at(-1)!.closes = true;
  // A line stays on the screen for 0.2 s a character, so the voice may not lag behind it.
  const squeeze = Math.min(1, (0.2 * count + 0.2) / time);
  return beats.map((beat) => ({ ...beat, start: beat.start * squeeze, length: beat.length * squeeze }));
}

/** How long a line lasts, without making it. */
export function voiceSeconds(line: string, name: SpeakerName): number {
  if (!line.trim()) return 0;
  const last = beatsOf(line, speakers[name]).at(-1)!;
  return last.start + last.length + ending;
}

/** Turns a line into babble. The same line of the same speaker always sounds the same. */
export function voice(line: string, name: SpeakerName, rate: number): Samples {
  if (!line.trim()) return silence(0.01, rate);
  const speaker = speakers[name];
  const random = randomFrom(hash(name + line));
  const beats = beatsOf(line, speaker);
  const melody = melodyOf(line, beats.length, speaker, random);
  const poses = beats.flatMap((beat, i) => posesOf(beat, melody(i), random));
  const samples = clean(utter(poses, speaker, rate, random), rate, [0.003, 0.01]);
  return amplify(samples, loudness.voice - average(samples, rate));
}

/** A syllable of a song: when it comes and how long it is held, in seconds, and how high, in hertz. */
export interface Sung {
  readonly start: number;
  readonly length: number;
  readonly pitch: number;
}

/** The same voice, singing: a character for each note. */
export function sing(line: string, name: SpeakerName, notes: readonly Sung[], rate: number): Samples {
  const speaker = speakers[name];
  const random = randomFrom(hash(name + line));
  const poses = [...line].flatMap((character, i) => {
    const { start, length, pitch } = notes[i]!;
    const syllable = syllableOf(character, speaker.onsets, speaker.finals);
    return posesOf({ syllable, start, length, closes: i === notes.length - 1 }, () => pitch, random);
  });
  const samples = clean(utter(poses, speaker, rate, random), rate, [0.003, 0.01]);
  return amplify(samples, loudness.voice - average(samples, rate));
}

type Melody = (x: number, tone: number) => number;

/** The line's own tune: it sinks towards the end, climbs at a question, and swings wider in a call. */
function melodyOf(line: string, count: number, speaker: Speaker, random: Random): (index: number) => Melody {
  const question = asks.test(line);
  const swing = speaker.lively * (calls.test(line) ? 1.25 : 0.9);
  const lift = calls.test(line) ? 1.5 : 0;
  return (index) => {
    const stray = (random() - 0.5) * 1.6;
    return (x, tone) => {
      const along = (index + x) / count;
      const fall = 1.8 - 3.6 * along;
      const climb = question ? 7 * ease((index + x - count + 1.6) / 1.6) : 0;
      // The last tone of a question yields to the climb.
      const bend = question && index === count - 1 ? tone * 0.4 : tone;
      return speaker.pitch * 2 ** ((swing * (bend + fall + climb + stray) + lift) / 12);
    };
  };
}

function posesOf(beat: Beat, melody: Melody, random: Random): Pose[] {
  const { syllable, start, length, closes } = beat;
  const begin = onsets[syllable.onset]!;
  const tone = tones[syllable.tone]!.bend;
  const path = [...syllable.final].map((letter) => mouths[letter as keyof typeof mouths]);
  const nasal = /[nN]$/.test(syllable.final);
  const strength = 0.85 + 0.15 * random();
  const pose = (time: number, x: number, mouth: Mouth, cords: number, breath = 0, hiss = 0): Pose => ({
    time: start + time,
    pitch: melody(x, x < 0.5 ? mix(tone[0], tone[1], x * 2) : mix(tone[1], tone[2], x * 2 - 1)),
    f1: mouth[0],
    f2: mouth[1],
    f3: mouth[2],
    cords: cords * strength,
    breath,
    hiss,
    hissAt: begin.hissAt,
  });
  const opened = begin.closed + begin.opening;
  const rest = length - opened - 0.014;
  const poses = [
    pose(0, 0, begin.mouth, begin.cords),
    pose(begin.closed, 0, begin.mouth, begin.cords),
    pose(begin.closed + 0.004, 0, begin.mouth, begin.cords, begin.breath, begin.hiss),
    pose(opened, 0.1, path[0]!, 1),
    pose(opened + rest * 0.5, 0.55, middle(path), 1),
    pose(opened + rest, 1, path.at(-1)!, nasal ? 0.34 : closes ? 0.4 : 0.6),
  ];
  return closes ? [...poses, pose(length + ending, 1, path.at(-1)!, 0)] : poses;
}

const mix = (from: number, to: number, x: number): number => from + (to - from) * x;

function middle(path: readonly Mouth[]): Mouth {
  const [a, b] = [path[(path.length - 1) >> 1]!, path[path.length >> 1]!];
  return [mix(a[0], b[0], 0.5), mix(a[1], b[1], 0.5), mix(a[2], b[2], 0.5)];
}
