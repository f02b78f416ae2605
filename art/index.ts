/** Pictures for the engine, by name. Figures, places and the interface stand in folders of their own. */
export type { Light } from './light';
export type { Tone } from './palette';
export { drawing as picture, type Lit, partPicture, pictureNamed, placed, propPicture, type ThingPlan, thingPicture } from './pictures';
export type { PropName } from './props';
export type { LookOf, ThingName } from './things';
