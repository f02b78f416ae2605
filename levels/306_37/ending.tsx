/*
 * Builds the closing picture as one node, `end`, which stays inactive until the controller asks
 * for it by that name after the last bride. Its children are painted in order: backdrop, arch and
 * pool first, then the pair leaning in from both sides, then sign and heart.
 */
import { Figure, Thing } from 'art/components';
import { inCostume } from 'art/troupe';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';

/**
 * The same `neighbour` as in the level. Her feet are bare because she carries a shoe in her left
 * hand.
 */
const WED = inCostume('neighbour', 'wedding', { hat: 'veil', shoes: 'bare', hold: { L: art.carried } });

/** She has mopped it herself: so they kiss across it. */
export const Eleventh = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.altar} />
    <Thing of="flowerArch" y={-110} scale={2.1} />
    <Sprite picture={art.pool} y={-310} />
    <Figure who={WED} mood="love" pose="stand" facing="right" view="side" x={-272} y={-330} scale={1.4} angle={-24} />
    <Figure
      who="guard"
      costume="groom"
      look={{ hat: null }}
      mood="love"
      pose="offer"
      facing="left"
      view="side"
      x={266}
      y={-330}
      scale={1.24}
      angle={23}
    />
    <Sprite picture={art.caution} y={-380} scale={1.2} />
    <Sprite picture={art.heart} y={214} scale={0.9}>
      <ClipPlayer usual="pulse" auto />
    </Sprite>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
