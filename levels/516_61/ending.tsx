/*
 * Builds the tunnel behind the whole level and the two endings. In the tunnel, rings and clocks
 * have a Whirl each, with different speeds and opposite turns. The endings are named "0" for won
 * and "1" for lost, and the controller shows one of them by that name. It then puts the copies of
 * both travellers into role1pos and role2pos at (0, 0), so where they stand and how large they are
 * is decided here.
 */
import { Prop, Room, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { Whirl } from './Whirl';

/**
 * Places at full size, one for each clock. Whirl multiplies them by a scale from 0.04 to 2.8, so
 * [300, 120] starts at (12, 4.8). None is in the middle, or its clock would not fly past.
 */
const AROUND = [
  [300, 120],
  [-280, 190],
  [120, -330],
  [-330, -120],
  [60, 340],
  [320, -180],
] as const;

/** Rings and clocks of all ages come towards the viewer. */
export const Tunnel = (): Markup => (
  <node y={150}>
    <Sprite picture={art.depth} />
    <node>
      <Whirl seconds={3.4} />
      {[0, 1, 0, 1, 0, 1].map((i) => (
        <Sprite picture={art.rings[i] as (typeof art.rings)[0]} />
      ))}
    </node>
    <node>
      <Whirl seconds={5} turns={-140} />
      {AROUND.map(([x, y], i) => (
        <Sprite picture={art.clocks[i] as (typeof art.clocks)[0]} x={x} y={y} />
      ))}
    </node>
  </node>
);

/** Both in time, and only one of them has homework for a lifetime. */
export const Together = () => (
  <node name="0">
    <Sprite picture={art.arrived} />
    <Sprite picture={art.exit} x={180} y={330} />
    <Sprite picture={art.mountain} x={-140} y={-112} angle={2} scale={1.24} />
    <node name="role1pos" x={-146} y={-330} scale={1.24} />
    <node name="role2pos" x={206} y={-370} scale={1.2} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);

/** There is still room between them. */
export const Punished = () => (
  <node name="1">
    <Room wall="panels" floor="tiles" light="morning">
      <Thing of="schoolDesk" x={-280} scale={0.9} />
    </Room>
    <Sprite picture={art.rule} y={330} scale={1.2} />
    <Prop of="sauropod" size={230} y={-200} light="day" />
    <Prop of="backpack" size={90} x={-30} y={-160} light="day" />
    <Sprite picture={art.shade} y={-640} />
    <node name="role1pos" x={-190} y={-330} />
    <node name="role2pos" x={190} y={-330} />
    <PanelBar />
  </node>
);
