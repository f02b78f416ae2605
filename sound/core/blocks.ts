import { Filter } from './filter';
import { add, along, type Curve, ease, type Random, randomFrom, type Samples, silence } from './signal';
import { type Body, ring } from './struck';

/** A part of an effect: it knows when it starts and how to make its samples. */
export interface Layer {
  at: number;
  make: (rate: number, random: Random) => Samples;
}

/** Layers may be grouped as deep as is handy. */
export type Layers = Layer | readonly Layers[];

const flat = (layers: Layers): Layer[] => ('make' in layers ? [layers] : layers.flatMap(flat));

/** How a sound swells and dies. Times are in seconds. */
export interface Shape {
  at?: number;
  seconds: number;
  gain?: number;
  attack?: number;
  /** Time at full strength before it dies away. */
  hold?: number;
  /** 0.1 sinks evenly, 4 falls at once and lingers. */
  decay?: number;
}

export function shaped(shape: Shape, samples: Samples, rate: number): Samples {
  const { seconds, gain = 1, attack = 0.002, hold = 0, decay = 4 } = shape;
  const least = Math.exp(-decay);
  for (let i = 0; i < samples.length; i++) {
    const time = i / rate;
    const fallen = Math.max(0, time - attack - hold) / Math.max(0.001, seconds - attack - hold);
    const level = time < attack ? ease(time / attack) : (Math.exp(-decay * fallen) - least) / (1 - least);
    samples[i] = samples[i]! * level * gain;
  }
  return samples;
}

/** A steady or gliding tone. `partials` are the loudness of its overtones, `wobble` is speed in hertz and depth in semitones. */
export function tone(options: Shape & { pitch: Curve; partials?: readonly number[]; wobble?: readonly [number, number]; tremble?: number }): Layer {
  const { at = 0, seconds, pitch, partials = [1], wobble: [speed, depth] = [0, 0], tremble = 0 } = options;
  return {
    at,
    make: (rate) => {
      const samples = silence(seconds, rate);
      let phase = 0;
      for (let i = 0; i < samples.length; i++) {
        const wave = Math.sin((2 * Math.PI * speed * i) / rate);
        const now = along(pitch, i / samples.length) * 2 ** ((depth * wave) / 12);
        phase += (2 * Math.PI * now) / rate;
        let sum = 0;
        for (let k = 0; k < partials.length && now * (k + 1) < rate * 0.45; k++) sum += partials[k]! * Math.sin(phase * (k + 1));
        samples[i] = sum * (1 - tremble * (0.5 + 0.5 * wave));
      }
      return shaped(options, samples, rate);
    },
  };
}

/**
 * Filtered noise. `pitch` is where it sits; `narrow` from 0.5 (wide) to 20 (a whistle).
 * `grains` breaks it into so many random crackles a second; `flutter` is speed and depth of a tremble.
 */
export function noise(
  options: Shape & {
    pitch: Curve;
    narrow?: number;
    pass?: 'low' | 'band' | 'high';
    grains?: number;
    flutter?: readonly [number, number];
  },
): Layer {
  const { at = 0, seconds, pitch, narrow = 0.8, pass = 'band', grains = 0, flutter: [speed, depth] = [0, 0] } = options;
  return {
    at,
    make: (rate, random) => {
      const samples = silence(seconds, rate);
      const filter = new Filter();
      const fading = Math.exp(-1 / (0.0025 * rate));
      let grain = grains ? 0 : 1;
      for (let i = 0; i < samples.length; i++) {
        if (i % 32 === 0) filter.tune(along(pitch, i / samples.length), narrow, rate);
        // Many small ones and a few large ones, as paper and fire have them; evenly spread they would only hiss.
        if (grains) grain = random() < grains / rate ? Math.max(grain, 0.1 + 1.4 * random() ** 4) : grain * fading;
        filter.run((random() * 2 - 1) * grain);
        samples[i] = filter[pass] * (1 - depth * (0.5 + 0.5 * Math.sin((2 * Math.PI * speed * i) / rate)));
      }
      return shaped(options, samples, rate);
    },
  };
}

/** Things that ring when hit. */
export const bodies = {
  wood: [
    [1, 1, 0.09],
    [2.57, 0.5, 0.05],
    [4.8, 0.25, 0.03],
  ],
  box: [
    [1, 1, 0.14],
    [1.51, 0.7, 0.11],
    [2.34, 0.5, 0.08],
    [3.6, 0.3, 0.05],
  ],
  bar: [
    [1, 1, 0.45],
    [3.93, 0.3, 0.12],
    [9.2, 0.08, 0.04],
  ],
  bell: [
    [1, 1, 1.3],
    [2.01, 0.45, 0.9],
    [3.03, 0.3, 0.5],
    [4.17, 0.2, 0.4],
    [5.43, 0.12, 0.25],
  ],
  chime: [
    [1, 1, 1],
    [2.76, 0.35, 0.45],
    [5.4, 0.12, 0.2],
  ],
  metal: [
    [1, 1, 0.25],
    [1.47, 0.8, 0.2],
    [2.09, 0.6, 0.16],
    [2.56, 0.5, 0.12],
    [3.39, 0.3, 0.1],
  ],
  glass: [
    [1, 1, 0.35],
    [2.32, 0.7, 0.22],
    [4.25, 0.4, 0.12],
  ],
  string: [
    [1, 1, 0.7],
    [2, 0.6, 0.5],
    [3, 0.4, 0.35],
    [4, 0.22, 0.25],
    [5, 0.14, 0.18],
    [6, 0.08, 0.12],
  ],
} as const satisfies Record<string, Body>;

/** Hits a thing. `longer` stretches its ringing. */
export const hit = (body: keyof typeof bodies, pitch: number, at = 0, gain = 1, longer = 1): Layer => ({
  at,
  make: (rate) => ring(bodies[body], pitch, rate, longer, gain),
});

/** A soft blow: a tone that drops at once, with a dull knock on top that small loudspeakers can play. */
export const thud = (pitch: number, at = 0, gain = 1, seconds = 0.16): Layers => [
  tone({
    at,
    seconds,
    gain,
    pitch: [pitch * 2.4, pitch * 1.1, pitch],
    partials: [0.8, 0.6, 0.4, 0.25, 0.15],
    decay: 5,
  }),
  noise({ at, seconds: 0.045, gain: gain * 1.3, pitch: pitch * 3 + 450, decay: 5 }),
];

/** Air that rushes by: it swells, then fades. */
export const whoosh = (pitch: Curve, seconds: number, at = 0, gain = 1, peak = 0.5): Layer =>
  noise({ at, seconds, gain, pitch, narrow: 1.4, attack: seconds * peak, decay: 2 });

/** A drop or a bubble: a short tone that slips upwards. It swells while it climbs: a loud start below 450 Hz would be lost on a phone. */
export const bubble = (pitch: number, at = 0, gain = 1, seconds = 0.09): Layer =>
  tone({ at, seconds, gain, pitch: [pitch, pitch * 1.25, pitch * 2.2], partials: [1, 0.3, 0.1], attack: seconds * 0.12, decay: 1.6 });

/** Several of a kind, one after the other: `make` gets the number and the start of each. */
export const series = (count: number, every: number, make: (index: number, at: number) => Layers): Layers =>
  Array.from({ length: count }, (_, i) => make(i, i * every));

/** The same, but scattered over some seconds: each gets its start and a number from 0 to 1 to differ by. The chance is fixed: an effect never changes. */
export function scatter(count: number, seconds: number, make: (at: number, chance: number) => Layers): Layers {
  const random = randomFrom(count);
  return Array.from({ length: count }, (_, i) => make(((i + random()) / count) * seconds, random()));
}

export function mix(layers: Layers, rate: number, random: Random): Samples {
  const sounds = flat(layers).map((layer) => ({
    start: Math.round(Math.max(0, layer.at) * rate),
    samples: layer.make(rate, random),
  }));
  const output: Samples = new Float32Array(Math.max(1, ...sounds.map(({ start, samples }) => start + samples.length)));
  for (const { start, samples } of sounds) add(output, samples, start);
  return output;
}
