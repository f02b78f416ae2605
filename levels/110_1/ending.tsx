/*
 * Builds the two closing pictures of the level, both inactive until something else switches them
 * on. The good one sets up the mall again around the sleeping guard, lets the coin sink in and
 * tells its Hider to watch the node "end/own", so that path must stay as it is. The bad one keeps
 * grandpa between net and mesh in a node with a switch of its own, so showing the refund alone
 * doesn't show him.
 */
import { Figure, Thing } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import * as art from './drawings';
import { Hider } from './Hider';
import { Tea } from './Tea';

/**
 * The last y, -150, is also where the node "own" stands: move one and the other must follow.
 */
const sinks = clip({ y: { 0: 330, 1.1: [-150, 'quadOut'] }, angle: { 0: 160, 1.1: [-12, 'quadOut'] }, scale: { 0: 0.4, 1.1: [1, 'backOut'] } });

/** It has fallen among the others, and so he sits there again, with all that one needs. */
export const Again = () => (
  <node name="end" active={false}>
    <Sprite picture={art.mall} y={210} />
    <Sprite picture={art.sign} x={-190} y={490} />
    <Sprite picture={art.rim} y={194} />
    <Tea x={92} y={196} scale={1.16} />
    <Thing of="chair" x={246} y={192} scale={1.1} light="evening" />
    <Figure name="back" who="guard" pose="sit" mood="asleep" x={246} y={196} light="evening" facing="left" />
    <Sprite picture={art.water(540)} y={-366} />
    <Hider all y={-318} x={10} scale={1.6} watches="end/own" />
    <node name="own" x={256} y={-150}>
      <ClipPlayer clips={{ sinks }} auto />
      <Sprite picture={art.shine}>
        <ClipPlayer usual="turn" auto />
      </Sprite>
      <Sprite picture={art.ownCoin} />
    </node>
    <Sprite picture={art.heap(700)} y={-306} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/** The small print is as large as can be. */
export const Caught = () => (
  <node name="failnode" active={false}>
    <Sprite name="di" picture={art.refund} />
    <node name="zhuazi" x={-100} y={900} active={false}>
      <Sprite picture={art.net} />
      <Figure name="caught" who="grandpa" pose="crossed" mood="angry" light="day" shadow={false} y={-215} scale={1.1} />
      <Sprite picture={art.mesh} />
    </node>
  </node>
);
