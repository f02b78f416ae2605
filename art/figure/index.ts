/** All that the game needs. */

export { type FrameName, neckHeight } from './body';
export { blend } from './bones';
export type { BrowName, EyeShape } from './eyes';
export type { Move } from './gaits';
export { hasFreeHands, idle } from './gestures';
export { type HeldName, held } from './grips';
export { HAIR_STYLES, type HairName } from './hair';
export type { FaceShape, NoseName } from './head';
export { holding } from './holding';
export { bearingOf, blinks, borne, breathe, frontal, sideways, speech, striding } from './life';
export { MOODS, type MoodName, type TemperName } from './moods';
export { type MouthName, SPEECH } from './mouths';
export { MOVES, type MoveName } from './moves';
export { OUTFITS, type OutfitName } from './outfits';
export type { View } from './parts';
export type { ArmPose, Landmark, LegPose, Pose } from './pose';
export { POSES, type PoseName } from './poses';
export { type Puppet, puppet } from './puppet';
export { draw, type Expression, shown } from './show';
export { solve } from './solve';
export type * from './types';
