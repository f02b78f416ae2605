/*
 * Turns the tables of effects, speakers and tunes into one common list form, giving for each sound
 * the loudness, looping and length expected of it, and then measures rendered samples against
 * that. The lists are built when the module loads, but nothing is rendered until figures is
 * called. A caller that has already rendered a sound can pass its samples straight to examine.
 */
import { average, loudest, loudness } from './core/level';
import type { Samples } from './core/signal';
import { type EffectName, effects, loudnessOf } from './effect/effect';
import type { Recipe } from './effect/recipe';
import { render, type Sound } from './sounds';
import type { Tune } from './tune/recipe';
import { type TuneName, tunes } from './tune/tune';
import { type SpeakerName, speakers } from './voice/speakers';

/** A sound of the game, and what must be true of it. */
export interface Sample {
  name: string;
  sound: Sound;
  /** In LUFS. */
  loudness: number;
  /**
   * The end of a loop runs into its beginning, so the check for clicks at the ends is skipped.
   */
  loops: boolean;
  /**
   * The greatest length allowed, in seconds.
   */
  longest: number;
}

export interface Figures {
  seconds: number;
  peak: number;
  loudness: number;
  faults: string[];
}

const lines = ['你怎么又把钥匙弄丢了？', '快跑！老师来了！'];

export const effectSamples = (Object.keys(effects) as EffectName[]).map((name): Sample => {
  // Widening to Recipe lets optional fields such as blend be read from entries that lack them.
  const recipe: Recipe = effects[name];
  // Only blend marks a loop here; a recipe with every alone, such as heartbeat, is still checked
  // for clicks.
  return { name, sound: { effect: name }, loudness: loudnessOf(recipe), loops: recipe.blend !== undefined, longest: 4 };
});

export const voiceSamples = (Object.keys(speakers) as SpeakerName[]).flatMap((by) =>
  lines.map((line, i): Sample => {
    // Allows 0.2 seconds a character and 0.3 on top, not counting the two punctuation marks: ten
    // characters give 2.3 seconds, six give 1.5. Other punctuation in a new line would count as
    // characters.
    const longest = 0.2 * line.replace(/[？！]/g, '').length + 0.3;
    return { name: `${by}-${i + 1}`, sound: { voice: line, by }, loudness: loudness.voice, loops: false, longest };
  }),
);

export const tuneSamples = (Object.keys(tunes) as TuneName[]).map((name): Sample => {
  const { louder = 0, once = false }: Tune = tunes[name];
  return { name, sound: { tune: name }, loudness: loudness.music + louder, loops: !once, longest: 90 };
});

export function examine(sample: Sample, samples: Samples, rate: number): Figures {
  const seconds = samples.length / rate;
  const peak = samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  const offset = samples.reduce((sum, value) => sum + value, 0) / samples.length;
  // Effects are judged by their loudest stretch, voices and tunes by their average.
  const loud = ('effect' in sample.sound ? loudest : average)(samples, rate);
  // Each key is the text to be reported and each value says whether it applies. The peak test is
  // negated so that a NaN sample, which makes the peak NaN, counts as a fault too. A start is late
  // if nothing passes 1/25 of the peak within the first 10 milliseconds; pure silence finds no
  // such sample and is left to the loudness test.
  const faults = {
    clips: !(peak < 0.95),
    offset: Math.abs(offset) > 0.003,
    'is too loud or too soft': Math.abs(loud - sample.loudness) > 1,
    'begins late': 'effect' in sample.sound && samples.findIndex((value) => Math.abs(value) > peak / 25) > rate / 100,
    'clicks at an end': !sample.loops && Math.abs(samples[0]!) + Math.abs(samples.at(-1)!) > 0.002,
    'is too long': seconds > sample.longest,
  };
  return { seconds, peak, loudness: loud, faults: Object.entries(faults).flatMap(([fault, found]) => (found ? [fault] : [])) };
}

export const figures = (sample: Sample, rate: number): Figures => examine(sample, render(sample.sound, rate), rate);
