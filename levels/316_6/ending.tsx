/*
 * Draws the closing picture: the passengers feast around the guard, who holds the full lunch box.
 * It repeats the carriage with the same wall, height and straps, so it reads as the same place
 * after the blackout. The node starts inactive, and so does the ring inside it; the controller
 * shows first one and then the other, and ends on the ring.
 */
import { Figure, Room, Thing, Worn } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { FindRing } from 'art/components/ui/FindRing';
import type { Actor } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { oil, rail, straps } from './drawings';

/** Has brought chopsticks. */
interface Plan {
  /**
   * Ends in 9, to keep it apart from the same passenger's figure in the carriage, which the
   * controller finds by name.
   */
  name: string;
  who: Actor;
  mood?: Figure['mood'];
  pose?: Figure['pose'];
  /**
   * For those on the right, who then look inwards.
   */
  turned?: boolean;
  x: number;
  y: number;
}
/**
 * Name, actor and place pass straight through; whoever gives no mood or pose waves with love. The
 * chopsticks are the same for all.
 */
const Guest = ({ turned = false, mood = 'love', pose = 'wave', ...guest }: Plan): Markup => (
  <Figure {...guest} mood={mood} facing={turned ? 'left' : 'right'} hold={{ R: 'chopsticks' }} pose={pose} scale={0.95} />
);

/** Nobody is left who behaves: the ninth has dumplings, and friends all at once. */
export const Ninth = () => (
  <node name="ninth" active={false}>
    <node y={96}>
      <Room wall="carriage" floor="rubber" />
      <Thing of="straps" x={-180} y={366} w={370} />
      <Thing of="straps" x={250} y={366} w={224} />
    </node>
    <Figure name="zombie9" who="zombie" pose="haunt" mood="love" scale={0.95} x={-276} y={-110} />
    <Guest name="neighbour9" who="neighbour" mood="laughing" x={278} y={-120} turned />
    <Guest name="granny9" who="granny" pose="cheer" x={-192} y={-190} />
    <Guest name="grandpa9" who="grandpa" mood="happy" x={196} y={-196} turned />
    <Sprite picture={rail} x={72} y={462} />
    <Sprite picture={straps} y={462} />
    <Figure name="boy9" who="boy" pose="cheer" mood="laughing" angle={180} y={424} scale={0.8} shadow={false} />
    <Figure name="culprit" who="guard" pose="carry" mood="stuffed" scale={1.12} y={-330}>
      <Sprite picture={oil} y={7} scale={1.5}>
        <Worn on="face" />
      </Sprite>
      <Thing of="lunchBox" look="full" y={118} scale={0.88} />
    </Figure>
    <Guest name="father9" who="father" mood="cheeky" x={-244} y={-430} />
    <Guest name="boss9" who="boss" mood="smug" x={236} y={-430} turned />
    <Figure name="charmer9" who="charmer" pose="lounge" facing="left" look={{ shoes: 'bare' }} mood="love" x={70} y={-470} scale={0.7} />
    <FindRing name="ring9" w={290} h={370} y={-56} active={false} />
    <Confetti y={200} />
    <PanelBar />
  </node>
);
