export type { EffectName } from './effect/effect';
export { loudMixer, silentMixer } from './mixers';
export { sharedSounds } from './shared';
export { type Line, type Sound, type Sounds, secondsOf, voices } from './sounds';
export type { TuneName } from './tune/tune';
export type { SpeakerName } from './voice/speakers';
