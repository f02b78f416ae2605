import { Figure, Room, Thing } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { ClipPlayer, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { awning, bill, price } from './drawings';

/** Lollies are sold through the hole in the wall, and the hole costs more than all of them. */
export const Treat = () => (
  <node name="treat" active={false}>
    <Room wall="tiles" tone="mint" floor="tiles" floorTone="sand" light="morning" />
    <Thing of="wallHole" tone="mint" x={30} y={150} scale={3} />
    <Figure name="seller" who="neighbour" hold={{ R: 'iceLolly' }} mood="happy" pose="wave" shadow={false} x={30} y={-190} scale={1.25} />
    <Sprite picture={awning} x={30} y={330} />
    <Thing of="iceFreezer" look="shut" x={30} y={-236} scale={1.6} />
    <Sprite picture={price} x={30} y={440} />
    <Figure name="payer" who="grandpa" look={{ hold: { both: bill } }} mood="crying" pose="carry" x={-204} y={-430} scale={1.4} />
    <Figure name="winner" who="girl" hold={{ R: 'iceLolly' }} mood="laughing" pose="wave" x={166} y={-430} scale={1.45}>
      <ClipPlayer usual="breathe" auto />
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
    <Confetti y={200} />
    <PanelBar />
  </node>
);
