import type { Figure } from 'art/components/Figure';
import { Prop } from 'art/components/Prop';
import type { PropName } from 'art/props';
import { ClipPlayer, clip, type Markup, type Picture, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';

type Pictures = Readonly<Record<string, Picture>>;
interface Plan {
  /** What there is to sit in, by name: what of it is behind the figure, and what is in front. */
  backs: Pictures;
  fronts: Pictures;
  /** The first seat. */
  seat: string;
  /** A `Figure` named "hero". */
  figure: Markup;
  /** Lies on the ground, under all. */
  shadow?: Markup;
  /** What there is in front of all. */
  children?: Markup;
}

const pieces = (name: string, pictures: Pictures, shown: string): Markup => (
  <node name={name}>
    {Object.entries(pictures).map(([one, picture]) => (
      <Sprite name={one} active={one === shown} picture={picture} />
    ))}
  </node>
);

/** A hero who is pushed along on wheels, and changes from one seat to the next. */
export const Rider = ({ backs, fronts, seat, figure, shadow, children }: Plan): Markup => (
  <node name="rider" scale={0.95}>
    {shadow}
    {pieces('seat', backs, seat)}
    {figure}
    {pieces('rim', fronts, seat)}
    {children}
  </node>
);

export interface Growth {
  /** What he sits in now, and how high: his head stays about where it was. */
  readonly seat?: string;
  readonly up?: number;
  readonly wears?: Figure['look'];
  readonly pose?: Figure['pose'];
  readonly mood?: Figure['mood'];
  /** What he has beside him now: a child to be shown for each group of them. */
  readonly gear?: Readonly<Record<string, string>>;
}

/** The hero of a `Rider` is suddenly somebody else, and has something to say about it. */
export const grow = ({ seat, up, gear = {}, ...figure }: Growth, says: Line): Reaction => [
  ...Object.entries({ ...(seat && { seat, rim: seat }), ...gear }).map(([who, look]) => ({ who, look, meanwhile: true })),
  { who: 'rider', clip: 'jelly', sound: '300_ef_findS_2', meanwhile: true },
  { who: 'hero', ...figure, ...(up && { to: { y: up }, seconds: 0.1 }) },
  { who: 'hero', says },
];

const puff = clip(
  {
    active: { 0: true, 0.6: false },
    scale: { 0: 0.2, 0.2: [1, 'backOut'], 0.6: 1.3 },
    opacity: { 0.3: 1, 0.6: 0 },
    x: { 0: -30, 0.6: [30, 'quadOut'] },
  },
  { onTop: true },
);

/** Comes out of the hero's mouth and is gone, with the clip "puff". */
export const Puff = ({ name, of }: { name: string; of: PropName }): Markup => (
  <Prop name={name} of={of} active={false} isCentred x={74} y={170} size={74}>
    <ClipPlayer clips={{ puff }} />
  </Prop>
);
