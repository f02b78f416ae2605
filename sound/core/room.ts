import { type Samples, silence } from './signal';

const walls = [0.0297, 0.0371, 0.0411, 0.0437] as const;

/**
 * The echo of a small room, without the sound itself. `wrap` lets the end ring on at the start, for loops.
 * Four delays feed each other and lose treble at each turn.
 */
export function room(input: Samples, rate: number, seconds: number, wrap = false): Samples {
  const output = silence(input.length / rate, rate);
  const lines = walls.map((wall) => new Float32Array(Math.round(wall * rate)));
  const [a, b, c, d] = lines as [Samples, Samples, Samples, Samples];
  const [keepA, keepB, keepC, keepD] = walls.map((wall) => 0.001 ** (wall / seconds)) as [number, number, number, number];
  // Echoing bass is mud.
  const thin = 1 - Math.exp((-2 * Math.PI * 280) / rate);
  let bass = 0;
  const damp = 1 - Math.exp((-2 * Math.PI * 3500) / rate);
  let [dullA, dullB, dullC, dullD] = [0, 0, 0, 0];
  let [i, j, k, l] = [0, 0, 0, 0];
  const size = input.length;
  const lead = wrap ? Math.min(size, Math.round(seconds * rate)) : 0;
  for (let n = -lead; n < size; n++) {
    const sound = input[n < 0 ? n + size : n]!;
    bass += thin * (sound - bass);
    const dry = (sound - bass) * 0.35;
    dullA += damp * (a[i]! * keepA - dullA);
    dullB += damp * (b[j]! * keepB - dullB);
    dullC += damp * (c[k]! * keepC - dullC);
    dullD += damp * (d[l]! * keepD - dullD);
    const left = dullA + dullB;
    const right = dullC + dullD;
    const leftApart = dullA - dullB;
    const rightApart = dullC - dullD;
    a[i] = dry + (left + right) * 0.5;
    b[j] = dry + (leftApart + rightApart) * 0.5;
    c[k] = dry + (left - right) * 0.5;
    d[l] = dry + (leftApart - rightApart) * 0.5;
    if (++i === a.length) i = 0;
    if (++j === b.length) j = 0;
    if (++k === c.length) k = 0;
    if (++l === d.length) l = 0;
    if (n >= 0) output[n] = left + rightApart;
  }
  return output;
}
