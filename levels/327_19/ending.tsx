import { Figure, Thing } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ClipPlayer, type Markup, Shape, Sprite } from 'engine';
import { COUPLE } from './couple';
import * as art from './drawings';

/** A whole cave of luxury, and the interest of a winter. */
export const Interest = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.cave} />
    <Sprite picture={art.leopard} />
    <Sprite picture={art.chandelier} y={500} />
    <Sprite picture={art.penthouse} y={210} />
    <Thing of="bonfire" y={-240} scale={1.1} light="day" />
    <Thing of="hotPot" look="hot" y={-190} light="day" />
    <Figure name="star" who="granny" look={COUPLE.modern.star.look} mood="laughing" pose="hips" x={-236} y={-330} scale={1.25} light="day" />
    <Figure name="counts" who="grandpa" look={COUPLE.washed} mood="shocked" pose="point" facing="left" x={236} y={-330} scale={1.25} light="day" />
    <node x={-190} y={-452}>
      <Thing of="mouse" scale={1.3} light="day" />
      <Sprite picture={art.topHat} y={134} scale={1.3} />
      <Sprite picture={art.bowTie} y={68} scale={1.3} />
    </node>
    <Sprite picture={art.tray} x={0} y={-412} />
    <Sprite picture={art.account} x={246} y={-386} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/** The fire is out. Two are left, and nothing to count. */
export const Cold = (): Markup => (
  <node name="cold" active={false}>
    <Shape width={720} height={2400} color={colour(TONES.ink.deep)} opacity={228} />
    <Sprite name="his" picture={art.stare} scale={0.9}>
      <ClipPlayer usual="tremble" auto />
    </Sprite>
    <Sprite name="hers" picture={art.stare} scale={0.9}>
      <ClipPlayer usual="tremble" auto />
    </Sprite>
    <Sprite picture={art.empty} x={110} y={-50} scale={0.8} angle={-6} />
  </node>
);
