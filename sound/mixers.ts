import { Mixer, SilentOutput, WebOutput } from 'engine/audio';
import { sharedSounds } from './shared';
import { type Sound, secondsOf } from './sounds';
import { SoundWorkers } from './workers';

/** For the game: it can be heard from the player's first touch on. */
export function loudMixer(): Mixer {
  const mixer = new Mixer(new WebOutput(new SoundWorkers()));
  void mixer.load('shared', sharedSounds);
  return mixer;
}

/** For tests: it plays nothing, and its output tells what would have been heard. */
export function silentMixer(clock: () => number): { mixer: Mixer; output: SilentOutput } {
  const output = new SilentOutput(clock, (recipe) => secondsOf(recipe as Sound));
  const mixer = new Mixer(output);
  void mixer.load('shared', sharedSounds);
  return { mixer, output };
}
