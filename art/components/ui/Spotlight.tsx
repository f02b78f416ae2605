import { TONES } from 'art/palette';
import { box } from 'art/svg';
import { type Markup, type NodeFields, type Picture, Sprite } from 'engine';

const [SIZE, R] = [400, 66];
/** Pixels for a unit. */
const FINEST = 0.5;

/** So far beyond the edge of the light it goes on getting darker. */
const FAR = 2;

/** A colour that comes and goes around the edge of the light, which is at 1. */
const soft = (name: string, colour: string, stops: readonly (readonly [at: number, opacity: number])[]): Picture => ({
  name: `spotlight ${name}`,
  frame: { x: -SIZE / 2, y: -SIZE / 2, w: SIZE, h: SIZE },
  finest: FINEST,
  svg: () =>
    `<radialGradient id="${name}" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="${FAR * R}">${stops
      .map(([at, opacity]) => `<stop offset="${at / FAR}" stop-color="${colour}" stop-opacity="${opacity}"/>`)
      .join('')}</radialGradient>${box(-SIZE / 2, -SIZE / 2, SIZE, SIZE, `url(#${name})`)}`,
});
const pool = soft('pool', TONES.cream.base, [
  [0, 0.15],
  [0.5, 0.12],
  [0.8, 0.04],
  [1, 0],
]);
const dusk = soft('dusk', TONES.violet.base, [
  [0.7, 0],
  [1, 0.14],
  [1.6, 0.4],
]);

interface Plan extends Omit<NodeFields, 'width' | 'height' | 'scale'> {
  /** How far it reaches across and up. */
  rx: number;
  ry: number;
}

/** Light falls on one thing, which gets bright and keeps its colours; all around it gets calmer. (0, 0) is the middle of the light. */
export const Spotlight = ({ rx, ry, ...node }: Plan): Markup => (
  <node {...node}>
    <Sprite picture={dusk} mixes="glass" scaleX={rx / R} scaleY={ry / R} />
    <Sprite picture={pool} mixes="light" scaleX={rx / R} scaleY={ry / R} />
  </node>
);
