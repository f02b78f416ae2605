import { Figure, Street, Thing } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { ClipPlayer, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { hoard, umbrella } from './money';

/** Two lollies cost six yuan. The rest of it stands in the shade, and he does not. */
export const Treat = () => (
  <node name="treat" active={false}>
    <Street houses={['flowers', 'flats']} light="morning" />
    <Thing of="iceFreezer" look="shut" x={196} y={-190} scale={1.5} />
    <Thing of="cat" look="sleeps" x={196} y={-8} scale={1} />
    <Sprite picture={umbrella} x={-170} y={-166} scale={1.65} />
    <Sprite name="hoard" picture={hoard} x={-170} y={-362} scale={1.15} />
    <Figure name="payer" who="grandpa" hold={{ R: 'iceLolly' }} mood="crying" pose="sentry" x={-14} y={-396} scale={1.1} />
    <Figure name="winner" who="girl" hold={{ R: 'iceLolly' }} mood="laughing" pose="cheer" x={226} y={-424} scale={1.1}>
      <ClipPlayer usual="breathe" auto />
    </Figure>
    <Confetti y={200} />
    <PanelBar />
  </node>
);
