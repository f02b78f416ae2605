import { Nature } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { GrownGirl, KiteFather, SkippingMother } from './family';
import { LivingHouse } from './farm';
import { gosling } from './home';

/** Somebody has to be the grown-up. */
export const FiveMinutes = (): Markup => (
  <node name="end" active={false}>
    <Nature land="farm" light="evening" y={200} bare />
    <node x={-128} y={160} scale={0.92}>
      <LivingHouse />
    </node>
    <GrownGirl name="boss" x={40} y={-330} scale={1.62} />
    <node x={-214} y={-390} scale={1.16}>
      <SkippingMother />
    </node>
    <node x={236} y={-390} scale={1.16}>
      <KiteFather />
    </node>
    <Sprite picture={gosling} x={66} y={-424} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
