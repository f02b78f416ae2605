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

/** Makes an effect. All come out equally loud; a loop has no seam. */
export function effect(name: EffectName, rate: number): Samples {
  const recipe: Recipe = effects[name];
  const { parts, louder = 0, room: echo, blend, every } = recipe;
  const dry = mix(parts, rate, randomFrom(hash(name)));
  const wet = echo ? echoed(dry, echo, rate) : dry;
  const samples = blend ? clean(joined(wet, blend, rate), rate, 'loop') : clean(trimmed(wet), rate);
  amplify(samples, loudness.effect + louder - loudest(samples, rate));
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

/** Cuts off what nobody hears at the end. */
function trimmed(samples: Samples): Samples {
  const silent = samples.reduce((peak, sample) => Math.max(peak, Math.abs(sample)), 0) / 500;
  let end = samples.length;
  while (end > 1 && Math.abs(samples[end - 1]!) < silent) end--;
  return samples.slice(0, end);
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
