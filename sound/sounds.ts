import { type EffectName, effect, effectSeconds } from './effect/effect';
import { type Song, secondsOfSong, song } from './song';
import { type TuneName, tune, tuneSeconds } from './tune/tune';
import type { SpeakerName } from './voice/speakers';
import { voice, voiceSeconds } from './voice/voice';

/**
 * How a clip sounds, as plain data: a spoken line, a sung one, an effect, or a tune.
 * `pitch` 1.2 makes an effect a little higher and shorter, 0.8 lower and longer. `take` 1 and 2 give a tune other instruments.
 */
export type Sound = { voice: string; by: SpeakerName } | Song | { effect: EffectName; pitch?: number } | { tune: TuneName; take?: number };

/** The clips of a level or of the whole game, by their names. */
export type Sounds = Readonly<Record<string, Sound>>;

/** A row of a level's table of lines; it may hold more than this. */
export interface Line {
  readonly by: SpeakerName;
  readonly text: string;
}

/** Gives lines a voice, named by their numbers: `voices('lv9_', lines)` makes "lv9_1", "lv9_2" and so on. */
export const voices = (prefix: string, lines: readonly Line[], first = 1): Sounds =>
  Object.fromEntries(lines.map(({ by, text }, i) => [`${prefix}${first + i}`, { voice: text, by }]));

export function render(sound: Sound, rate: number): Float32Array<ArrayBuffer> {
  if ('voice' in sound) return voice(sound.voice, sound.by, rate);
  if ('sing' in sound) return song(sound, rate);
  if ('tune' in sound) return tune(sound.tune, rate, sound.take);
  // Made for a slower player, it sounds higher in ours.
  return effect(sound.effect, Math.round(rate / (sound.pitch ?? 1)), rate);
}

export function secondsOf(sound: Sound): number {
  if ('voice' in sound) return voiceSeconds(sound.voice, sound.by);
  if ('sing' in sound) return secondsOfSong(sound);
  if ('tune' in sound) return tuneSeconds(sound.tune);
  return effectSeconds(sound.effect) / (sound.pitch ?? 1);
}
