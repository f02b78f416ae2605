import { Figure, Nature, Worn } from 'art/components';
import { Label, Sprite } from 'engine';
import * as art from './drawings';

/** Fifty years later: the noodles are there, and have to be done again. */
export const FiftyYearsLater = () => (
  <node name="end" active={false}>
    <Nature land="farm" light="night" y={330} bare />
    <Sprite picture={art.field.night} y={330} />
    <Sprite picture={art.sign} y={240} scale={1.1}>
      <Label text="50年" size={60} x={56} y={238} />
    </Sprite>
    <Sprite picture={art.cobweb} x={-156} y={446} scale={0.9} />
    <Sprite picture={art.bamboo(12)} x={-306} y={-330} scale={1.25} angle={3} />
    <Sprite picture={art.bamboo(12)} x={310} y={-330} scale={1.25} angle={-3} />
    <Figure who="charmer" mood="laughing" pose="offer" x={-186} y={-130} scale={1.05} shadow={false} />
    <Figure who="grandpa" costume="cook" look={{ hat: 'toque' }} mood="happy" x={196} y={-130} scale={1.05} shadow={false} />
    <Figure who="boss" look={{ hairColour: 'white', beard: 'full' }} mood="weepy" pose="hips" y={-190} scale={1.5} shadow={false} listens={false}>
      <Sprite picture={art.table} y={-130} />
      <Sprite picture={art.beard} y={-12}>
        <Worn on="face" />
      </Sprite>
    </Figure>
    <Sprite picture={art.swollen} x={-110} y={-200} scale={0.95} />
    <Figure
      who="boy"
      costume="cook"
      look={{ age: 'baby', hat: 'toque', extras: ['dummy'], dyes: { legs: 'white', shoes: 'red' } }}
      mood="happy"
      pose="sitFloor"
      x={150}
      y={-210}
      scale={1.15}
      shadow={false}
    />
    <Sprite picture={art.tags.chopsticks} x={-290} y={-430} scale={1.1} />
    <Sprite picture={art.tags.flour} x={262} y={-396} scale={1.1} />
    <Sprite picture={art.grains} x={236} y={-424} scale={1.1} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
