import { Filter, Resonance } from '../core/filter';
import { ease, type Random, type Samples, silence } from '../core/signal';
import { cordsAt } from './cords';

/** What mouth and cords do at one moment. Between two poses everything glides. */
export interface Pose {
  time: number;
  pitch: number;
  /** The three resonances that make a vowel, in hertz, for a grown man. */
  f1: number;
  f2: number;
  f3: number;
  /** Loudness of the cords, of breath through the mouth, and of hiss at the teeth. */
  cords: number;
  breath: number;
  hiss: number;
  hissAt: number;
}

/** What stays the same for a speaker. */
export interface Throat {
  /** Resonances against a grown man's: above 1 for a small head. */
  small: number;
  /** Breath that is always in the voice, 0 to 1. */
  airy: number;
  /** Growl, 0 to 1. */
  rough: number;
  /** Hertz above which the voice grows softer. */
  soft: number;
  /** Speed in hertz and depth in semitones. */
  vibrato: readonly [number, number];
}

const upper = [3500, 4500] as const;
const widths = [85, 105, 160, 260, 350] as const;

/** Speaks a chain of poses: pulsing cords and breath, shaped by the resonances of the mouth. */
export function utter(poses: readonly Pose[], throat: Throat, rate: number, random: Random): Samples {
  const output = silence(poses.at(-1)!.time, rate);
  const step = Math.round(rate / 800);
  const formants = widths.map(() => new Resonance());
  const teeth = new Filter();
  const hissing = new Float32Array(step);
  const slope = rate / (2 * Math.PI * 1100 * throat.small);
  const softness = 1 - Math.exp((-2 * Math.PI * throat.soft) / rate);
  const now: Pose = { ...poses[0]! };
  let index = 0;
  let phase = 0;
  let cycles = 0;
  let softened = 0;
  let before = 0;
  let wander = 0;
  let cords = 0;
  let breath = 0;
  let hiss = 0;

  for (let start = 0; start < output.length; start += step) {
    const time = start / rate;
    while (index < poses.length - 2 && poses[index + 1]!.time <= time) index++;
    blend(now, poses[index]!, poses[index + 1] ?? poses[index]!, time);

    // No throat holds a tone still: it wanders a little, and this is most of what sets a voice apart from a machine.
    wander += 0.06 * (random() * 2 - 1) - 0.04 * wander;
    const [speed, depth] = throat.vibrato;
    const bend = wander * 0.35 + depth * Math.sin(2 * Math.PI * speed * time);
    const pitch = now.pitch * 2 ** (bend / 12);
    const cycle = cordsAt(pitch, rate);
    const turn = pitch / rate;

    // A resonance narrower than the gap between two overtones would whistle when the pitch crosses it.
    const least = pitch * 0.32;
    const hertz = [now.f1, now.f2, now.f3, ...upper];
    formants.forEach((formant, i) => {
      formant.tune(Math.max(hertz[i]! * throat.small, i ? 0 : pitch * 0.9), Math.max(widths[i]! * throat.small, least), rate);
    });
    teeth.tune(now.hissAt, 1.1, rate);

    const end = Math.min(start + step, output.length);
    const share = 1 / (end - start);
    // An open mouth is louder than a narrow one; in a small loudspeaker the narrow vowels would be lost.
    const level = now.cords * (500 / now.f1) ** 0.8;
    const cordsStep = (level - cords) * share;
    const breathStep = (now.breath + throat.airy * now.cords - breath) * share;
    const hissStep = (now.hiss - hiss) * share;
    for (let i = start; i < end; i++) {
      cords += cordsStep;
      breath += breathStep;
      hiss += hissStep;
      phase += turn;
      if (phase >= 1) {
        phase -= 1;
        cycles++;
      }
      const place = phase * (cycle.length - 1);
      const left = place | 0;
      const pulse = cycle[left]! + (cycle[left + 1]! - cycle[left]!) * (place - left);
      // Growl: every other pulse is weaker.
      const growl = cycles & 1 ? 1 - throat.rough : 1;
      const noise = random() * 2 - 1;
      softened += softness * (pulse * cords * growl - softened);
      // Breath comes in puffs while the cords are open.
      const air = noise * breath * (phase < 0.6 ? 0.12 : 0.05);
      // The many higher resonances of a real mouth lift its treble; a slope stands in for them.
      const source = softened + air;
      const lifted = source + (source - before) * slope;
      before = source;
      teeth.run(noise * hiss);
      hissing[i - start] = teeth.band * 1.5;
      output[i] = lifted;
    }
    for (const formant of formants) formant.runOver(output, start, end);
    for (let i = start; i < end; i++) output[i] = output[i]! + hissing[i - start]!;
  }
  return output;
}

const gliding = ['pitch', 'f1', 'f2', 'f3', 'cords', 'breath', 'hiss', 'hissAt'] as const;

function blend(into: Pose, from: Pose, to: Pose, time: number): void {
  const x = ease((time - from.time) / (to.time - from.time || 1));
  for (const part of gliding) into[part] = from[part] + (to[part] - from[part]) * x;
}
