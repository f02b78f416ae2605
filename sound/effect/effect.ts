import { mix } from '../core/blocks';
import { amplify, clean, loudest, loudness } from '../core/level';
import { room } from '../core/room';
import { hash, randomFrom, type Samples, silence } from '../core/signal';
import { animalEffects } from './animals';
import { homeEffects } from './home';
import { interfaceEffects } from './interface';
import { natureEffects } from './nature';
import { peopleEffects } from './people';
import type { Recipe } from './recipe';
import { toolEffects } from './tools';

export const effects = {
  ...interfaceEffects,
  ...homeEffects,
  ...toolEffects,
  ...natureEffects,
  ...peopleEffects,
  ...animalEffects,
};

export type EffectName = keyof typeof effects;

export const loudnessOf = ({ blend, louder = 0 }: Recipe): number => (blend ? loudness.ambience : loudness.effect) + louder;

/** Makes an effect, as loud as all others of its kind; a loop has no seam. `playedAt` is the rate of a player that makes it higher or lower. */
export function effect(name: EffectName, rate: number, playedAt = rate): Samples {
  const recipe: Recipe = effects[name];
  const { parts, room: echo, blend, every } = recipe;
  const dry = mix(parts, rate, randomFrom(hash(name)));
  const wet = echo ? echoed(dry, echo, rate) : dry;
  const samples = blend ? clean(joined(wet, blend, rate), rate, 'loop') : clean(trimmed(wet, rate), rate);
  amplify(samples, loudnessOf(recipe) - loudest(samples, playedAt));
  return every ? padded(samples, every, rate) : samples;
}

const lengths = new Map<EffectName, number>();

/** How long an effect lasts. A coarse rendering tells that in a millisecond. */
export function effectSeconds(name: EffectName): number {
  const coarse = 8000;
  const seconds = lengths.get(name) ?? effect(name, coarse).length / coarse;
  lengths.set(name, seconds);
  return seconds;
}

function echoed(dry: Samples, seconds: number, rate: number): Samples {
  const longer: Samples = new Float32Array(dry.length + Math.round(seconds * 0.7 * rate));
  longer.set(dry);
  const echo = room(longer, rate, seconds);
  return longer.map((sample, i) => sample + echo[i]! * 0.5);
}

/** Cuts off what nobody hears: at the end, and at the start, where a swell would answer a touch late. */
function trimmed(samples: Samples, rate: number): Samples {
  const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  let end = samples.length;
  while (end > 1 && Math.abs(samples[end - 1]!) < peak / 500) end--;
  const start = samples.findIndex((sample) => Math.abs(sample) > peak / 20);
  // A millisecond is left for the fade.
  return samples.slice(Math.max(0, start - Math.round(rate / 1000)), end);
}

function padded(samples: Samples, seconds: number, rate: number): Samples {
  const output = silence(seconds, rate);
  output.set(samples.subarray(0, output.length));
  return output;
}

/** Blends the end into the start, at equal power, and cuts it off. */
function joined(samples: Samples, seconds: number, rate: number): Samples {
  const overlap = Math.round(seconds * rate);
  const size = samples.length - overlap;
  const output = samples.slice(0, size);
  for (let i = 0; i < overlap; i++) {
    const angle = (Math.PI * i) / (2 * overlap);
    output[i] = samples[i]! * Math.sin(angle) + samples[size + i]! * Math.cos(angle);
  }
  return output;
}
