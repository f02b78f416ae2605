/** Too fast, too honest, or well marked. */
import { Figure, Road, Thing, Worn } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { Scene } from 'kits/find/Scene';
import { PanelBar } from 'panel/TimeHintPanel';
import * as car from './car';
import * as art from './road';

/** She has driven on. */
export const Fallen = () => (
  <Scene name="fallen">
    <Sprite picture={art.space} />
    <node name="notice" x={-96} y={222}>
      <Sprite name="ahead" picture={car.ahead} />
      <Sprite name="once" picture={car.once} active={false} />
    </node>
    <Sprite picture={car.edge} x={-120} y={60} />
    <Sprite name="cow" picture={car.cow} x={-232} y={62} scale={1.1} />
    <Sprite picture={car.books} x={210} y={-280} angle={-14}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <node name="falls" x={150} y={-60}>
      <ClipPlayer usual="float" auto />
      <Figure name="faller" who="teacher" mood="shocked" pose="plead" shadow={false} x={-10} y={-30} scale={1.1} />
      <Thing of="car" x={0} y={-140} scale={1.5} />
    </node>
  </Scene>
);

/** She has remembered, and goes along. */
export const RolledUp = () => (
  <Scene name="rolled">
    <Road side="country" light="evening" />
    <Figure who="charmer" costume="police" mood="laughing" pose="cheer" x={-236} y={-130} scale={1.3} />
    <Figure who="boss" costume="worker" mood="love" pose="cheer" x={240} y={-130} scale={1.3} />
    <node name="roll" y={-10}>
      <Sprite picture={art.pancake} />
      <Sprite name="captive" picture={art.captive} y={24}>
        <node name="mouth" y={10} />
      </Sprite>
      <Sprite picture={car.front} y={-84} />
    </node>
    <Sprite name="gift" picture={car.gift} y={-380} />
  </Scene>
);

/**
 * The end of the way that wins. Unlike the two above it is a plain node and starts inactive; the
 * controller names it in its call of poster, after the last answer. The pair from RolledUp is here
 * again in the same costumes, now on their knees. The guard wears the police costume too, so it is
 * not the costume that tells him from the charmer. The poster node is empty and only marks an
 * area: 1050 high round y 85, it reaches from -440 to 610, which takes in the places of all four
 * figures. PanelBar comes last, and so lies over the picture.
 */
export const Marked = () => (
  <node name="end" active={false}>
    <Road side="country" light="morning" />
    <Sprite picture={art.underside} />
    <Figure who="guard" costume="police" mood="angry" pose="point" x={-236} y={30} scale={1.02}>
      <Thing of="whistle" look="blown" scale={0.5}>
        <Worn on="nose" />
      </Thing>
    </Figure>
    <Figure who="teacher" look={{ hold: { R: car.chalk } }} mood="smug" pose="proud" x={10} y={20} scale={1.3} />
    <Sprite picture={art.mark} y={-160} scale={0.9} />
    <Figure who="charmer" costume="police" mood="crying" pose="kneel" x={-276} y={-370} scale={1.1} />
    <Figure who="boss" costume="worker" mood="weepy" pose="kneel" facing="left" x={272} y={-370} scale={1.1} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
