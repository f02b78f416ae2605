import { Filter } from '../core/filter';
import { ease, type Random, type Samples, silence } from '../core/signal';
import { type Body, ring } from '../core/struck';

export interface Note {
  pitch: number;
  seconds: number;
  slide: boolean;
}

export interface Instrument {
  /** The lowest key of its accompaniments. */
  low: number;
  gain: number;
  /** Whether the note rings out by itself, however long it is held. */
  rings: boolean;
  make: (note: Note, rate: number, random: Random) => Samples;
}

/** A string or bar that is struck: high notes are shorter, as on any real one. */
const struck = (low: number, gain: number, body: Body): Instrument => ({
  low,
  gain,
  rings: true,
  make: ({ pitch, slide }, rate) => {
    const sound = ring(body, pitch, rate, Math.min(1.6, (440 / pitch) ** 0.5));
    return slide ? bent(sound, rate) : sound;
  },
});

/** The same, but the finger stops it when the note is over: basses that ring on are mud. */
const stopped = (low: number, gain: number, body: Body): Instrument => ({
  low,
  gain,
  rings: false,
  make: ({ pitch, seconds }, rate) => {
    const sound = ring(body, pitch, rate).subarray(0, Math.round((seconds + 0.05) * rate));
    const fade = Math.min(sound.length, Math.round(0.06 * rate));
    for (let i = sound.length - fade; i < sound.length; i++) sound[i] = sound[i]! * ease((sound.length - i) / fade);
    return sound;
  },
});

/** A string that is pressed after it was plucked: the pitch comes up from two semitones below. */
function bent(sound: Samples, rate: number): Samples {
  const output = silence(sound.length / rate, rate);
  let place = 0;
  for (let i = 0; i < output.length && place < sound.length - 1; i++) {
    const from = place | 0;
    output[i] = sound[from]! + (sound[from + 1]! - sound[from]!) * (place - from);
    place += 2 ** ((ease(i / rate / 0.14) - 1) / 6);
  }
  return output;
}

interface Voice {
  /** Loudness of the overtones. */
  partials: readonly number[];
  attack: number;
  release: number;
  /** Speed in hertz and depth in semitones; it sets in after a while. */
  vibrato: readonly [number, number];
  /** Breath or bow noise. */
  air?: number;
  /** Copies that are slightly out of tune, in semitones. */
  spread?: readonly number[];
  /** Resonance of the body in hertz. */
  body?: number;
}

const table = 1024;

function waveOf(partials: readonly number[], pitch: number, rate: number): Samples {
  const wave: Samples = new Float32Array(table + 1);
  partials.forEach((gain, k) => {
    if (pitch * (k + 1) > rate * 0.4) return;
    for (let i = 0; i <= table; i++) wave[i] = wave[i]! + gain * Math.sin((2 * Math.PI * (k + 1) * i) / table);
  });
  return wave;
}

/** A tone that is blown, bowed or sung for as long as the note lasts. */
const held = (low: number, gain: number, voice: Voice): Instrument => ({
  low,
  gain,
  rings: false,
  make: ({ pitch, seconds, slide }, rate, random) => {
    const {
      partials,
      attack,
      release,
      vibrato: [speed, depth],
      air = 0,
      spread = [0],
      body,
    } = voice;
    const output = silence(seconds + release, rate);
    const wave = waveOf(partials, pitch, rate);
    const phases = spread.map(() => random());
    const breath = new Filter();
    breath.tune(pitch * 2, 1.5, rate);
    const box = new Filter();
    if (body) box.tune(body, 1.2, rate);
    const ratios = spread.map((cents) => 2 ** (cents / 12));
    let turn = 0;
    let level = 0;
    let change = 0;
    // Notes swell a little while they last: a flat level sounds like an organ.
    const levelAt = (time: number): number =>
      ease(time / attack) * ease((seconds + release - time) / release) * (0.88 + 0.12 * Math.sin(Math.PI * Math.min(1, time / seconds)));
    for (let i = 0; i < output.length; i++) {
      if (i % 32 === 0) {
        const time = i / rate;
        change = (levelAt(time + 32 / rate) - level) / 32;
        const swing = depth * ease((time - 0.18) / 0.3) * Math.sin(2 * Math.PI * speed * time);
        const scoop = (slide ? -2 : -0.25) * (1 - ease(time / (slide ? 0.13 : 0.05)));
        turn = (pitch * 2 ** ((swing + scoop) / 12) * table) / rate;
      }
      level += change;
      let sum = 0;
      for (let v = 0; v < phases.length; v++) {
        let phase = phases[v]! + turn * ratios[v]!;
        if (phase >= table) phase -= table;
        phases[v] = phase;
        const left = phase | 0;
        // The copies are softer: two equal tones would cancel each other now and then.
        sum += (wave[left]! + (wave[left + 1]! - wave[left]!) * (phase - left)) * (v ? 0.45 : 1);
      }
      if (air) {
        breath.run(random() * 2 - 1);
        sum += breath.band * air;
      }
      if (body) {
        box.run(sum);
        sum = sum * 0.5 + box.band * 0.9;
      }
      output[i] = sum * level;
    }
    return output;
  },
});

export const instruments = {
  /** A small, dry string for quick tunes, and a guitar that sings on for slow ones. */
  pluck: struck(55, 0.5, [
    [1, 1, 1.1],
    [2, 0.5, 0.8],
    [3, 0.3, 0.55],
    [4, 0.16, 0.4],
    [5, 0.09, 0.3],
    [6, 0.05, 0.2],
  ]),
  guitar: struck(55, 0.5, [
    [1, 1, 3.2],
    [2, 0.55, 2.4],
    [3, 0.34, 1.7],
    [4, 0.2, 1.2],
    [5, 0.12, 0.8],
    [6, 0.07, 0.6],
  ]),
  marimba: struck(60, 0.8, [
    [1, 1, 0.55],
    [3.93, 0.22, 0.14],
    [9.2, 0.06, 0.04],
  ]),
  musicBox: struck(72, 0.45, [
    [1, 1, 2.2],
    [2.01, 0.14, 1],
    [5.35, 0.14, 0.35],
    [9.1, 0.04, 0.1],
  ]),
  zither: struck(57, 0.55, [
    [1, 0.9, 2.6],
    [2, 0.62, 2],
    [3.003, 0.36, 1.1],
    [4.008, 0.24, 0.7],
    [5.015, 0.14, 0.5],
    [6.03, 0.09, 0.35],
    [7.04, 0.05, 0.25],
  ]),
  /** The overtones carry the bass where a phone cannot play the lowest tone. */
  bass: stopped(38, 0.62, [
    [1, 1, 2.8],
    [2, 0.65, 2.2],
    [3, 0.42, 1.6],
    [4, 0.25, 1.1],
    [5, 0.14, 0.8],
  ]),
  flute: held(72, 0.35, {
    partials: [1, 0.28, 0.1, 0.04],
    attack: 0.045,
    release: 0.07,
    vibrato: [5.2, 0.16],
    air: 0.12,
  }),
  /** Dry and a little comic, like a clarinet. */
  reed: held(60, 0.31, {
    partials: [1, 0.05, 0.34, 0.06, 0.13, 0.03, 0.05],
    attack: 0.03,
    release: 0.05,
    vibrato: [5, 0.08],
  }),
  horn: held(60, 0.3, {
    partials: [1, 0.75, 0.5, 0.32, 0.18, 0.1, 0.05],
    attack: 0.035,
    release: 0.07,
    vibrato: [5, 0.1],
  }),
  bow: held(62, 0.27, {
    partials: [1, 0.6, 0.42, 0.25, 0.15, 0.08, 0.05, 0.03],
    attack: 0.09,
    release: 0.12,
    vibrato: [5.8, 0.32],
    air: 0.08,
    body: 950,
  }),
  pad: held(55, 0.1, {
    partials: [1, 0.45, 0.25, 0.12, 0.06],
    attack: 0.35,
    release: 0.5,
    vibrato: [4, 0.03],
    spread: [0, -0.07, 0.08],
  }),
  /** A singing saw: for friendly ghosts. */
  saw: held(72, 0.36, { partials: [1, 0.08, 0.04], attack: 0.12, release: 0.2, vibrato: [5.5, 0.5] }),
  synth: held(60, 0.24, {
    partials: [1, 0.45, 0.25, 0.15, 0.08, 0.04],
    attack: 0.008,
    release: 0.06,
    vibrato: [5, 0.06],
    spread: [0, 0.07],
  }),
} as const satisfies Record<string, Instrument>;

export type InstrumentName = keyof typeof instruments;
