import type { Samples } from './signal';

/** How loud each kind of sound is, in decibels as `powers` counts them. Music stays far under the voices, and so does what goes on and on, as rain. */
export const loudness = { effect: -21, ambience: -27, voice: -21, music: -33 } as const;

const ceiling = 0.9;
const knee = 0.6;

/**
 * The power of a sound in steps of 50 ms, each over 200 ms. The highs are weighted as the ear does (ITU-R BS.1770).
 * The lows count for little, halfway between headphones and a phone, whose loudspeaker hardly plays them:
 * otherwise a deep voice or a plop would be lost there.
 */
function powers(samples: Samples, rate: number): number[] {
  const treble = weighting(rate, 1681.97, 0.7072, 1.5849, 1.2587);
  const bass = weighting(rate, 350, 0.5, 0, 0);
  const step = Math.round(rate * 0.05);
  const steps: number[] = [];
  let [a, b, c, d] = [0, 0, 0, 0];
  for (let start = 0; start < samples.length; start += step) {
    let sum = 0;
    const end = Math.min(start + step, samples.length);
    for (let i = start; i < end; i++) {
      const input = samples[i]!;
      const raised = treble.b0 * input + a;
      a = treble.b1 * input - treble.a1 * raised + b;
      b = treble.b2 * input - treble.a2 * raised;
      const heard = bass.b0 * raised + c;
      c = bass.b1 * raised - bass.a1 * heard + d;
      d = bass.b2 * raised - bass.a2 * heard;
      sum += heard * heard;
    }
    steps.push(sum / step);
  }
  const at = (i: number): number => steps[i] ?? 0;
  return steps.map((_, i) => (at(i) + at(i + 1) + at(i + 2) + at(i + 3)) / 4);
}

/** The two filters of the standard: a shelf that raises the highs by `high`, and with 0 a cut of the lows. */
function weighting(rate: number, hertz: number, q: number, high: number, middle: number): Record<'b0' | 'b1' | 'b2' | 'a1' | 'a2', number> {
  const k = Math.tan((Math.PI * hertz) / rate);
  const norm = 1 + k / q + k * k;
  return {
    b0: high ? (high + (middle * k) / q + k * k) / norm : 1 / norm,
    b1: high ? (2 * (k * k - high)) / norm : -2 / norm,
    b2: high ? (high - (middle * k) / q + k * k) / norm : 1 / norm,
    a1: (2 * (k * k - 1)) / norm,
    a2: (1 - k / q + k * k) / norm,
  };
}

const decibels = (power: number): number => -0.691 + 10 * Math.log10(power + 1e-12);

/** Loudness of the loudest fifth of a second: how loud a short effect seems. */
export const loudest = (samples: Samples, rate: number): number => decibels(Math.max(...powers(samples, rate)));

/** Mean loudness without the pauses: how loud speech and music seem. */
export function average(samples: Samples, rate: number): number {
  const all = powers(samples, rate);
  const floor = Math.max(...all) / 20;
  const heard = all.filter((power) => power >= floor);
  return decibels(heard.reduce((sum, power) => sum + power, 0) / heard.length);
}

/** Changes the loudness in place. Single peaks that would clip are rounded off. */
export function amplify(samples: Samples, gainInDecibels: number): Samples {
  const gain = 10 ** (gainInDecibels / 20);
  const room = ceiling - knee;
  for (let i = 0; i < samples.length; i++) {
    const value = samples[i]! * gain;
    const size = Math.abs(value);
    samples[i] = size <= knee ? value : Math.sign(value) * (knee + room * Math.tanh((size - knee) / room));
  }
  return samples;
}

/**
 * Takes away what no phone can play and what would click: offset, rumble, and a start or end off zero.
 * `fades` are the seconds at both ends. A loop has none; its filter starts as the end has left it.
 */
export function clean(samples: Samples, rate: number, fades: readonly [number, number] | 'loop' = [0.001, 0.008]): Samples {
  const keep = Math.exp((-2 * Math.PI * 45) / rate);
  const size = samples.length;
  let last = 0;
  let output = 0;
  // A loop's filter first runs over the end, without changing it.
  const lead = fades === 'loop' ? Math.min(size, Math.round(rate * 0.1)) : 0;
  for (let i = -lead; i < size; i++) {
    const input = samples[i < 0 ? i + size : i]!;
    output = keep * (output + input - last);
    last = input;
    if (i >= 0) samples[i] = output;
  }
  if (fades === 'loop') return samples;
  const [rise, fall] = fades.map((seconds) => Math.min(Math.round(seconds * rate), size)) as [number, number];
  for (let i = 0; i < rise; i++) samples[i] = samples[i]! * (i / rise);
  for (let i = 0; i < fall; i++) samples[size - 1 - i] = samples[size - 1 - i]! * (i / fall);
  return samples;
}
