/*
 * Builds the two closing scenes: the morning on which the coat is opened, and the night on which
 * all the scarecrows run from a burning match. Both lie inactive in the level until the controller
 * shows field2 after the blackout or pops in end. It then finds disguise, counter, poster and
 * faraway by name, so these names have to stay as they are. Inside the coat the order of the
 * sprites matters: back, lowest, middle and highest crow, and last the lapels. In the night scene
 * runner 7 has wings, at x 78, close to the point at x 60 from which the straw people call, and
 * twelve bare poles stand in three rows of four.
 */
import { Figure, Nature, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** Cleared, and gone to bed: eleven of them on the hill. */
const SLEEPERS = [-330, -292, -254, -216, -178, 178, 214, 250, 286, 322, 140];
/**
 * A hasty waddle of 0.2 seconds a step. The values at 0.2 equal those at 0, so the loop closes
 * without a jerk.
 */
const runs = clip({ y: { 0: 0, 0.1: 10, 0.2: 0 }, angle: { 0: -6, 0.1: 6, 0.2: -6 } }, { loops: true, onTop: true });

/** One coat for three. */
export const Discovery = (): Markup => (
  <node name="field2" active={false}>
    <Nature land="farm" light="morning" bare />
    <Sprite picture={art.dawn} y={240} />
    {SLEEPERS.map((x, i) => (
      <Sprite picture={art.asleep} x={x} y={-30 - (i % 2) * 16} scale={0.42} angle={i % 2 ? 7 : -7}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
    ))}
    <Sprite picture={art.field} y={-110} />
    <node x={30} y={-70}>
      <Sprite picture={art.backOfCoat} />
      <Sprite picture={art.lowest} />
      <Sprite picture={art.middle}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
      <Sprite picture={art.highest} />
      <Sprite picture={art.coatOpen} />
    </node>
    <Sprite name="disguise" picture={art.disguise} x={30} y={300} />
    {/* It works already. */}
    <Thing of="crow" look="flees" x={-270} y={380} scaleX={-0.95} scaleY={0.95} />
    <Thing of="crow" look="flees" x={280} y={335} scale={0.85} />
    <Figure name="counter" who="grandpa" costume="pyjamas" hold={{ R: 'abacus' }} mood="shocked" pose="shrug" x={-250} y={-450} scale={0.98} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/** He only wanted to see better. */
export const Alarm = (): Markup => (
  <node name="end" active={false}>
    <Nature land="farm" light="night" bare />
    {Array.from({ length: 12 }, (_, i) => (
      <Sprite picture={i === 7 ? art.winged : art.runaway} x={-300 + i * 54} y={-10 + (i % 3) * 12} scale={0.34}>
        <ClipPlayer clips={{ runs }} auto />
      </Sprite>
    ))}
    <node name="faraway" x={60} y={80} />
    <Sprite picture={art.field} y={-70} />
    {Array.from({ length: 12 }, (_, i) => (
      <Sprite picture={art.barePole} x={-250 + (i % 4) * 166} y={-120 - Math.floor(i / 4) * 110} scale={0.9} />
    ))}
    <Figure who="grandpa" costume="pyjamas" mood="puzzled" pose="offer" x={-180} y={-520} scale={1.3}>
      <node>
        <Worn on="handR" />
        <Thing of="match" look="burning" shine={1} x={14} y={-12} angle={-90} />
      </node>
    </Figure>
    <Sprite picture={art.nought} x={180} y={-300} />
  </node>
);
