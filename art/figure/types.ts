/** What a figure is made of. Everything here is plain data: a look goes in, bones and parts come out. */
import type { Colour, HairColour, SkinName } from '../palette';
import type { FrameName } from './body';
import type { BeardName, ExtraName } from './extras';
import type { BrowName, EyeShape } from './eyes';
import type { GearName } from './gear';
import type { HairName } from './hair';
import type { HatName } from './hats';
import type { FaceShape, NoseName } from './head';
import type { HandName, ShoeName } from './limbs';
import type { TemperName } from './moods';
import type { OutfitName } from './outfits';
import type { PoseName } from './poses';

export type Age = 'baby' | 'child' | 'teen' | 'adult' | 'old';
export type Sex = 'f' | 'm';

/** Colours an outfit is painted with; each outfit has its own, a look may replace any of them. */
export interface Dyes {
  main: Colour;
  second: Colour;
  trim: Colour;
  legs: Colour;
  shoes: Colour;
}

export interface Look {
  sex: Sex;
  age: Age;
  /** -2 very thin, 0 average, 4 very heavy; any number between. */
  build?: number;
  /** -1 short, 1 tall. */
  tall?: number;
  /** What makes the outline: all chest, a beanpole, a barrel. */
  frame?: FrameName;
  skin?: SkinName;
  face?: FaceShape;
  nose?: NoseName;
  eyes?: EyeShape;
  brows?: BrowName;
  /** Painted eyelids. */
  lids?: Colour;
  /** The face and the pose of somebody with nothing to do. */
  temper?: TemperName;
  stance?: PoseName;
  hair: HairName;
  hairColour?: HairColour;
  outfit: OutfitName;
  dyes?: Partial<Dyes>;
  /** null takes off what the outfit brings along. */
  hat?: HatName | null;
  /** The cloth of a hat that is somebody else's; one's own matches the clothes. */
  hatDye?: Colour;
  shoes?: ShoeName;
  beard?: BeardName;
  extras?: readonly (ExtraName | GearName)[];
  hold?: Partial<Record<Side | 'both', Held>>;
  sewn?: readonly Sewn[];
}

/** What only one story has, worn over the clothes: art around a bone. */
export interface Sewn {
  bone: BoneName;
  art: string;
  /** Before the head. */
  isHigh?: boolean;
}

/** A thing in the hands: art in a box of 32 by 32, as the props package has it. */
export interface Held {
  art: string;
  size: number;
  turn?: number;
  /** The point of the 32-box that the hand grips. */
  grip?: readonly [number, number];
  /** Tools move with the wrist; everything else stays upright. */
  tool?: boolean;
}
/** L and R are the left and right side of the picture. `both` is carried in front of the chest. */
export type Side = 'L' | 'R';
export type BoneName =
  | 'root'
  | 'hip'
  | 'skirt'
  | 'chest'
  | 'cape'
  | 'load'
  | 'head'
  | 'face'
  | 'gaze'
  | 'nose'
  | 'fringe'
  | 'ears'
  | 'hair'
  | 'over'
  | `arm${Side}`
  | `fore${Side}`
  | `hand${Side}`
  | `thing${Side}`
  | `leg${Side}`
  | `shin${Side}`
  | `foot${Side}`;

/** Where a bone lies in the figure: origin between the feet, y down, degrees clockwise. */
export interface Spot {
  x: number;
  y: number;
  turn: number;
  sx: number;
  sy: number;
}
export type Spots = Record<BoneName, Spot>;

export interface Part {
  /** Unique within the figure; the name to cache a texture by. */
  key: string;
  bone: BoneName;
  /** Draw order, low first. */
  layer: number;
  /** Drawn with the bone's pivot at 0,0. */
  svg: string;
  /** Belongs to an arm, which a pose may move to another layer. */
  arm?: Side;
  /** Shown only while the hand has this shape. */
  shape?: HandName;
  /** Skirts hang while one stands, lie on the knees of somebody who sits, and fold with legs that are seen from the side. */
  drape?: 'hangs' | 'sits' | 'folds';
  /** The shadow of a hand before the face. */
  dusk?: boolean;
}
