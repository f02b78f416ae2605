import { Figure, Nature, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/** One is up, the other one has gone to bed. */
export const Debt = (): Markup => (
  <node name="end" active={false}>
    <Nature land="park" light="morning" y={200} bare />
    <Thing of="crypt" look="open" x={190} y={130} />
    <Thing of="grave" x={-250} y={110} scale={1.9} />
    <Thing of="timeClock" look="late" x={-250} y={290} scale={1.7} />
    <Sprite picture={art.payslip} y={124} />
    <node x={-90} y={-350} scale={1.7}>
      <Sprite picture={art.mattress} />
      <Figure name="sleeper" who="boss" mood="scared" pose="lie" x={14} y={62} scale={0.66} shadow={false} />
      <Sprite picture={art.bed} />
      <Thing of="doorHanger" look="quiet" x={112} y={42} scale={0.42} angle={-6} />
    </node>
    <Figure name="worker" who="zombie" hold={{ L: 'hot-beverage', R: 'briefcase' }} mood="laughing" x={236} y={-410} scale={1.2}>
      <ClipPlayer usual="breathe" auto />
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
