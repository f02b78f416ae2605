import { type Samples, silence } from './signal';

/** A body that rings when hit: each mode is a pitch ratio, a loudness, and the seconds that it lasts. */
export type Body = readonly (readonly [ratio: number, gain: number, seconds: number])[];

/** Lets a body ring. Each mode is a resonator that is struck once: two multiplications a sample, and in tune at any rate. */
export function ring(body: Body, pitch: number, rate: number, longer = 1, loud = 1): Samples {
  const audible = body.filter(([ratio]) => ratio * pitch < rate * 0.45);
  const output = silence(Math.max(0.01, ...audible.map(([, , seconds]) => seconds * longer)), rate);
  for (const [ratio, gain, seconds] of audible) {
    const size = Math.min(output.length, Math.round(seconds * longer * rate));
    const turn = (2 * Math.PI * ratio * pitch) / rate;
    // Down by 46 dB at the end; the fade below takes the rest.
    const radius = Math.exp(-5.3 / size);
    const back = 2 * radius * Math.cos(turn);
    const loss = radius * radius;
    let before = 0;
    let last = loud * gain * Math.sin(turn);
    for (let i = 1; i < size; i++) {
      output[i] = output[i]! + last;
      const next = back * last - loss * before;
      before = last;
      last = next;
    }
  }
  const fade = Math.round(output.length * 0.12);
  for (let i = 1; i <= fade; i++) output[output.length - i] = (output[output.length - i]! * i) / fade;
  return output;
}
