import { Figure, Thing, Worn } from 'art/components';
import { Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { Leftovers } from './leftovers';
import { Parrot } from './Parrot';
import { perch } from './plumage';
import { JOHNS } from './reactions';
import { thermos } from './thermos';

/** Two mothers: one of them has feathers. */
export const Home = () => (
  <node name="end" active={false}>
    <Sprite picture={art.balcony(60, 10, -300, 1.25)} />
    <Sprite picture={perch} x={20} y={90} scale={1.3} />
    <Parrot x={20} y={96} scale={1.32}>
      <BubbleAt place="end/words" />
    </Parrot>
    <node name="words" x={-230} y={190} />
    <Figure name="mother" who="mother" look={{ hat: 'straw' }} pose="point" facing="left" mood="shocked" x={228} y={-290} scale={1.16} />
    <Thing of="suitcase" x={276} y={-420} />
    <Figure name="dad" who="father" look={JOHNS} pose="wave" mood="scared" x={-236} y={-390} scale={1.24}>
      <Leftovers shown />
      {/* It has to be caught before it tells more. */}
      <node name="net">
        <Worn on="thingR" />
        <Thing of="catchNet" y={-70} angle={-14} scale={0.9} />
      </node>
    </Figure>
    <Figure name="son" who="boy" look={{ ...JOHNS, hold: { R: thermos } }} pose="stand" mood="weepy" x={-50} y={-420} scale={1.24}>
      <Leftovers shown />
    </Figure>
    <Sprite picture={art.flowers} y={-520} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
