import { Figure, Nature, Prop } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { LadyNode, SEATS } from './ladies';

/** The finish: the boat is first, and the pier second. */
export const Finish = (): Markup => (
  <node name="end" active={false}>
    <Nature land="river" light="day" y={300} />
    <Sprite picture={art.lake} y={390} />
    <Prop of="chequered-flag" size={150} x={-280} y={250} />
    <Prop of="chequered-flag" size={150} x={280} y={250} />
    <node x={20} y={336}>
      <Sprite picture={art.pier} scale={1.1} />
      <Figure who="guard" pose="sitGasp" mood="shocked" x={-96} y={30} scale={0.72} />
      <Figure who="boy" pose="sitCheer" mood="laughing" hold="dumpling" x={96} y={30} scale={0.72} />
    </node>
    <Sprite picture={art.rope} x={84} y={290} scale={0.7} />
    <node y={-86} scale={0.86}>
      <Sprite picture={art.hull} y={-10} scale={1.12} />
      <Figure who="father" mood="shocked" pose="sitRaise" look={{ hat: 'headband' }} y={330} scale={0.56} />
      <Sprite picture={art.drum} y={290} scale={0.8} />
      {SEATS.map(([lady], i) => (
        <node x={(i % 2 ? 1 : -1) * (92 + Math.floor(i / 2) * 14)} y={150 - Math.floor(i / 2) * 138} scale={0.7 + Math.floor(i / 2) * 0.07}>
          <node scale={0.72}>
            <LadyNode lady={lady} isNamed={false} />
          </node>
          <Sprite picture={art.bench} y={-14} />
        </node>
      ))}
      <Sprite picture={art.head} y={-400} scale={0.9} />
    </node>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
