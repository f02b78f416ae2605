import { Figure, Nature } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './garden';
import * as pig from './pig';

/** First prize was a cabbage. */
export const Prize = (): Markup => (
  <node name="end" active={false}>
    <Nature land="farm" light="morning" y={150} bare />
    <Sprite picture={art.rainbow} y={60} />
    <Sprite picture={art.meadow} y={-160} />
    <Figure name="winnerOwner" who="grandpa" costume="farmer" mood="laughing" pose="cheer" x={248} y={130} scale={0.92} />
    <Figure name="judging" who="teacher" mood="shocked" pose="plead" x={-226} y={120} scale={0.92} />
    <node name="winning" x={0} y={-366}>
      <ClipPlayer usual="breathe" auto />
      <Sprite picture={pig.nest} scale={1.46} />
      <Sprite picture={pig.winner} scale={1.46} />
      <Sprite picture={pig.peony} x={-40} y={414} scale={1.4} />
      <Sprite picture={art.bitten} y={44} scale={1.3} />
      <Sprite picture={art.prize} x={212} y={96} scale={1.25} />
    </node>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
