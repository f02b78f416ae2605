import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { held } from 'art/figure';
import { Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { headboard, hugged, quilt } from './bed';
import { TROUSERS } from './clothes';
import { keys, saturday } from './drawings';

/** Ready for work from head to foot, and back in bed; all who have put him together stand around it. */
export const Saturday = () => (
  <node name="end" active={false}>
    <Room wall="stripes" floor="planks" carpet={null} light="morning" />
    <Sprite name="today" picture={saturday} y={456} scale={1.8} />
    <Figure name="wife" who="mother" mood="laughing" pose="cuddle" x={-268} y={-236} scale={0.92} />
    <Figure name="payer" who="grandpa" mood="laughing" pose="carry" look={{ hold: { both: held('coin') } }} x={266} y={-210} scale={0.92} />
    <Sprite picture={headboard} y={-400} />
    <Figure
      name="sleeper"
      who="father"
      look={{ hair: 'tousled', ...TROUSERS, extras: ['glasses'], hold: { both: hugged } }}
      pose="carry"
      mood="asleep"
      shadow={false}
      x={-8}
      y={-256}
      scale={1.26}
    >
      <Sprite picture={keys} x={62} y={40} scale={0.6}>
        <Worn />
      </Sprite>
      <Prop of="front-facing-baby-chick" size={84} isCentred y={180}>
        <Worn />
      </Prop>
    </Figure>
    <Sprite picture={quilt} y={-400} />
    <Thing name="onFeet" of="cat" look="sleeps" x={30} y={-268} />
    <Thing name="guard" of="dog" look="sits" x={-280} y={-432} />
    <Thing name="eater" of="pig" look="sits" x={-168} y={-442} scale={0.84} />
    <Figure name="luncher" who="boy" mood="love" pose="carry" look={{ hold: { both: held('bento-box', 100) } }} x={262} y={-436} scale={0.9} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
