/** Mono samples between -1 and 1. The buffer type is spelt out because the browser's AudioBuffer asks for it. */
export type Samples = Float32Array<ArrayBuffer>;

/** A number from 0 up to 1. Everything random comes from a seed, so that a recipe always sounds the same. */
export type Random = () => number;

export const silence = (seconds: number, rate: number): Samples => new Float32Array(Math.max(1, Math.round(seconds * rate)));

export function randomFrom(seed: number): Random {
  // Browsers box a variable of this size at each change, but not what lies in an array.
  const states = new Int32Array([seed]);
  return () => {
    const state = (states[0]! + 0x6d2b79f5) | 0;
    states[0] = state;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

/** A whole number that stands for a text: the seed of whatever bears that name. */
export function hash(text: string): number {
  let value = 2166136261;
  for (const character of text) value = Math.imul(value ^ character.codePointAt(0)!, 16777619);
  return (value ^ (value >>> 15)) >>> 0;
}

/** Adds a sound to a mix. What would stick out at the end is cut, or with `wrap` rings on at the start: a loop without a seam. */
export function add(mix: Samples, sound: Samples, start: number, gain = 1, wrap = false): void {
  const size = mix.length;
  let place = wrap ? ((start % size) + size) % size : start;
  for (let done = 0; done < sound.length; place = 0) {
    const end = Math.min(sound.length, done + size - place);
    for (let from = done, to = place; from < end; from++, to++) mix[to] = mix[to]! + sound[from]! * gain;
    if (!wrap) return;
    done = end;
  }
}

/** One value, or several that follow each other at equal distances. */
export type Curve = number | readonly number[];

/** The curve's value at `x` from 0 to 1. Steps are ratios: the way pitches and brightness are heard. Values must be above 0. */
export function along(curve: Curve, x: number): number {
  if (typeof curve === 'number') return curve;
  const place = Math.min(Math.max(x, 0), 1) * (curve.length - 1);
  const from = Math.min(Math.floor(place), curve.length - 2);
  return curve[from]! * (curve[from + 1]! / curve[from]!) ** (place - from);
}

/** From 0 to 1 without a corner at either end. */
export const ease = (x: number): number => (x <= 0 ? 0 : x >= 1 ? 1 : 0.5 - 0.5 * Math.cos(Math.PI * x));
