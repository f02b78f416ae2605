export { Mixer, type PlayOptions } from './Mixer';
export type { Channel, Group, Output, Playing, Recipe, Request } from './Output';
export type { Renderer } from './Renderer';
export { SilentOutput, type SilentPlaying } from './SilentOutput';
export { WebOutput } from './WebOutput';
