/*
 * Builds the two closing pictures, one for a lost game and one for a won one, as functions that
 * return markup. Both roots start inactive, so nothing shows until their nodes are switched on;
 * the inner gui of the losing one is inactive too and needs switching on itself. Both place their
 * groups of fluffs through one helper that turns rows of numbers into Things.
 */
import type { Tone } from 'art';
import { Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/**
 * The order inside a row counts: [-140, 4, 0.62, 'violet'] is a violet fluff at x -140, y 4, at
 * scale 0.62.
 */
type Row = readonly (readonly [x: number, y: number, scale: number, tone: Tone])[];
/**
 * One look holds for the whole group, so the won picture calls this twice, for its startled and
 * its calm ones.
 */
const Fluffs = ({ of, look = 'calm' }: { of: Row; look?: 'calm' | 'startled' }): Markup =>
  of.map(([x, y, scale, tone]) => <Thing of="fluff" look={look} tone={tone} x={x} y={y} scale={scale} />);

/** Lost: the robot has come, and the town has moved in. */
export const Swallowed = (): Markup => (
  <node name="di" active={false} width={720} height={2000}>
    <Sprite picture={art.shade} />
    <node name="gui" y={104} active={false}>
      <Sprite picture={art.robot} y={30} />
      <Fluffs
        of={[
          [-140, 4, 0.62, 'violet'],
          [-44, 4, 0.66, 'cream'],
          [50, 4, 0.6, 'pink'],
          [144, 4, 0.66, 'grey'],
        ]}
      />
      <Prop of="hot-beverage" size={50} x={-92} y={-8} />
      <Prop of="hot-beverage" size={50} x={98} y={-8} />
    </node>
  </node>
);

/** Won: the floor is bare, and what was found comes back. */
export const Returned = (): Markup => (
  <node name="end" active={false}>
    {[-2, -1, 0, 1].map((i) => (
      <Sprite picture={art.below} x={i * art.BAY} y={170} />
    ))}
    {(['teeth', 'glasses', 'key', 'lipstick'] as const).map((of, i) => (
      <Sprite picture={art.patches[of]} x={-250 + i * 170} y={-200 - (i % 2) * 50} />
    ))}
    <Sprite picture={art.gap} y={236} />
    <Sprite picture={art.paw} x={140} y={-84} angle={8} />
    <Sprite picture={art.peeks} y={236} />
    <Fluffs
      look="startled"
      of={[
        [-296, -50, 0.8, 'cream'],
        [-196, -110, 0.9, 'grey'],
        [306, -60, 0.8, 'pink'],
      ]}
    />
    <Sprite picture={art.lost.remote} x={0} y={-176} scale={1.4} angle={-5} />
    <Thing of="fluff" tone="violet" x={-30} y={-420} scale={1.6} />
    <Sprite picture={art.bowTie} x={-30} y={-376} scale={1.5} />
    <Fluffs
      of={[
        [-250, -400, 1, 'cream'],
        [210, -410, 1, 'grey'],
        [306, -380, 0.8, 'pink'],
      ]}
    />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
