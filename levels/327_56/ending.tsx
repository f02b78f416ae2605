import { Figure, Room } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { Dinosaur, dinosaur, Helmet, Mummy, pyjamas, warrior } from './costumes';
import * as art from './drawings';

/** A night in a museum is free. What one uses there is not. */
export const Bill = (): Markup => (
  <node name="end" active={false}>
    <Room wall="plain" tone="sand" floor="stone" floorTone="violet" light="night" />
    <Sprite picture={art.painted} y={500} />
    <Figure who="father" look={warrior} pose="sentry" mood="asleep" x={-246} y={-60} scale={1.15}>
      <Helmet shown />
    </Figure>
    <Sprite picture={art.beam} x={-70} y={-150} angle={58} scale={1.5} />
    <Sprite picture={art.plinth} x={0} y={-340} scale={1.4} />
    <Figure who="girl" look={pyjamas.girl} pose="crossed" mood="asleep" x={0} y={-232} scale={2.2} light="day">
      <Mummy shown />
    </Figure>
    <Figure who="guard" mood="smug" x={-232} y={-330} scale={1.05} hold={{ R: 'flashlight' }} facing="right" light="day" />
    <Figure who="grandpa" look={dinosaur} mood="crying" x={216} y={-300} scale={1} light="day">
      <Dinosaur shown />
    </Figure>
    <Sprite picture={art.bill} x={226} y={-292} scale={0.7} angle={-6} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
