import { Figure, Prop, Thing, Worn } from 'art/components';
import { Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { MONKEY } from './bike';
import * as art from './drawings';

/** They have knocked. */
export const Arrival = () => (
  <node name="arrival" active={false}>
    <node name="poster" y={85} width={700} height={1050} />
    <Sprite picture={art.sky} />
    <Figure name="master2" who="guard" costume="monk" look={{ hair: 'none' }} mood="dizzy" x={-140} y={-290} scale={1.6} shadow={false}>
      <Sprite picture={art.ring} y={80}>
        <Worn on="fringe" />
      </Sprite>
    </Figure>
    <Figure name="rider2" who="boy" costume="fur" look={MONKEY} mood="dizzy" x={160} y={-214} scale={1.46} shadow={false} />
    <Sprite name="leaves" picture={art.gate} y={130} />
    <Sprite picture={art.board} y={540} />
    <Sprite picture={art.notice} x={150} y={310} angle={-6} />
    <Sprite picture={art.floor} y={-200} />
    <Sprite picture={art.splinters} y={-230} />
    <Thing name="wheel" of="wheel" look="bike" scale={2} x={20} y={-196} />
    <Figure name="keeper" who="grandpa" costume="sage" pose="point" mood="angry" x={-258} y={-300} scale={0.86} />
    <node name="guest" x={262} y={-300}>
      <Thing of="pig" scale={1.15} />
      <Sprite picture={art.napkin} y={70} scale={1.6} />
      <Prop of="steaming-bowl" size={96} x={-96} />
    </node>
    <PanelBar />
  </node>
);
