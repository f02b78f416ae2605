import { Figure, Thing, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ClipPlayer, type Markup, Shape, Sprite } from 'engine';
import * as art from './drawings';
import { Seal } from './parts';
import { MERMAID, RECRUIT } from './seals';

/** Forty years of overtime, and somebody has come to pick her up. */
export const Home = (): Markup => (
  <node name="he" active={false}>
    <Sprite picture={art.night} />
    <Sprite picture={art.moon} y={230} />
    <Sprite picture={art.pier} x={430} y={74} />
    {(['boss', 'neighbour', 'heroine'] as const).map((who, i) => (
      <Seal name="colleague" {...{ who }} pose="salute" mood={i ? 'weepy' : 'crying'} x={292 - i * 88} y={70} scale={0.56} />
    ))}
    <Sprite picture={art.road} y={-220} />
    <Sprite picture={art.bicycle} y={-160} scale={1.2} />
    <Sprite picture={art.drops} x={-216} y={-196} />
    <Figure name="mermaid" who="granny" look={MERMAID} mood="love" pose="sit" x={-206} y={-112} scale={1.2} light="day" />
    <Figure name="husband" who="grandpa" mood="smug" pose="ride" x={14} y={-176} scale={1.2} light="day" />
    <Sprite picture={art.handlebar} y={-160} scale={1.2} />
    <Sprite picture={art.offDuty} y={540} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/** The first row is hers; whoever was only her handbag would have liked to sleep on. */
export const Dance = (): Markup => (
  <node name="dance" active={false}>
    <Sprite picture={art.stage} y={-40} />
    <Seal name="dancer" who="neighbour" move="disco" mood="laughing" x={-236} y={-60} scale={0.95} />
    <Seal name="dancer" who="boss" move="disco" mood="love" x={236} y={-60} scale={0.95} />
    <Figure name="leads" who="granny" look={MERMAID} mood="laughing" move="disco" x={40} y={-120} scale={1.6} light="day">
      <Thing of="speakerBox" look="booming" y={132} scale={0.8}>
        <Worn on="fringe" />
      </Thing>
    </Figure>
    <Figure name="guy" who="father" costume="pyjamas" mood="sleepy" x={-180} y={-440} scale={1.2} light="day">
      <Thing of="pillow" scale={0.9} x={10} y={-30}>
        <Worn on="thingL" />
      </Thing>
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/** What becomes of him who breaks a rule. */
export const Overtime = (): Markup => (
  <node name="fail" active={false}>
    <Shape width={720} height={2400} color={colour(TONES.blue.deep)} />
    <Sprite picture={art.tank} y={180} />
    <Figure name="boss" who="granny" look={MERMAID} mood="furious" x={70} y={-900} scale={4.2} light="day" />
    <Sprite picture={art.glass} />
    <Figure name="new" who="charmer" look={RECRUIT} mood="crying" move="drum" x={-190} y={-620} scale={1.3} light="day" />
    <Sprite name="stamp" picture={art.overtime} x={110} y={-330}>
      <ClipPlayer usual="drop" />
    </Sprite>
  </node>
);
