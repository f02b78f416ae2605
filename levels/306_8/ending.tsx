/*
 * Lays out the closing picture of the level as one node that starts inactive, so that nothing of
 * it shows until something turns on "end". The cart is drawn in two parts with the prince between
 * them, which makes him stand inside it.
 */
import { Figure, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { GOWN } from './beauty';
import * as art from './drawings';

/**
 * One jolt lasts 0.16 s: up 7 and tilted by 1.5 at 0.08 s, then back to 0, so the loop closes
 * without a jump.
 */
const rattles = clip({ y: { 0.08: 7, 0.16: 0 }, angle: { 0.08: -1.5, 0.16: 0 } }, { loops: true, onTop: true });

/** The whole castle wakes, and runs for the eggs. */
export const Bargain = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.market} />
    <Sprite picture={art.banner} y={520} />
    <Sprite picture={art.dash} y={-60} />
    <Figure who="guard" look={{ shoes: 'bare' }} mood="scared" move="run" x={-296} y={-150} scale={0.76} />
    <Thing of="cat" look="runs" x={-292} y={-396} scale={0.9} />
    <node x={168} y={-286}>
      <ClipPlayer clips={{ rattles }} auto />
      <Sprite picture={art.cart.far} />
      <Figure who={art.PRINCE} mood="shocked" pose="cheer" shadow={false} x={14} y={-30} scale={1.05} />
      <Sprite picture={art.cart.near} />
    </node>
    <Sprite picture={art.scarf} x={-150} y={-60} scale={0.72} />
    <Figure who="granny" costume="palace" look={GOWN} mood="furious" move="run" view="side" x={-110} y={-410} scale={1.5} />
    <Thing of="hen" look="flies" x={250} y={310} scale={0.9} />
    <Sprite picture={art.shout} x={-160} y={330} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
