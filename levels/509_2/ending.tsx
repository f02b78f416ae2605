import { Figure, Nature, Thing, Worn } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { Cook, Lanterns } from './things';

/** He has paid for ten, and is still hungry. */
export const Restaurant = (): Markup => (
  <node name="end" active={false}>
    <Nature land="beach" light="evening" y={200} bare />
    <Sprite picture={art.deck} x={-200} />
    <Sprite picture={art.mast} y={70} scale={1.1} />
    <Sprite picture={art.menuFlag} x={0} y={330} scale={1.7} />
    <Sprite picture={art.lanternRope} y={556} />
    <Lanterns y={496} />
    <Sprite picture={art.waiter} x={246} y={10} />
    <Cook x={14} y={-100} />
    <Sprite picture={art.noodlePress} x={-230} y={-90} scale={1.1} />
    <Figure name="guest" who="boss" costume="apron" look={{ hold: { both: art.fullBowl } }} mood="cheeky" x={-150} y={-420} scale={1.15} />
    <Figure name="owner" who="neighbour" costume="apron" hold={{ R: 'spoon' }} mood="laughing" pose="hips" x={180} y={-420} scale={1.15}>
      <Thing of="pirateHat" y={76} scale={1.1}>
        <Worn on="fringe" />
      </Thing>
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
