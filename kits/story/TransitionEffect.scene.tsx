/*
 * A tapped node swaps between two rooms, of which one at a time is active. The story waits for a
 * tap, then hands the swap to the effect, which covers the node with its picture and fades to the
 * new state.
 */
import { Figure, Room, Thing } from 'art/components';
import { LevelRoot } from './LevelRoot';
import { showOnly } from './looks';
import { StoryLevel } from './StoryLevel';
import { TransitionEffect } from './TransitionEffect';

class Nightfall extends StoryLevel {
  override async play() {
    // The room "day" is active at the start, so the first tap must bring "night". After four taps
    // it is day again and the story ends.
    for (const light of ['night', 'day', 'night', 'day']) {
      await this.tapped('lights');
      // Awaited, so that the next tap is asked for only once the fade is over.
      await this.node.the(TransitionEffect).transition(() => showOnly(this.find('lights'), light));
    }
  }
}

/** A tap lets the day become night, and the night day. */
export const scene = (
  <LevelRoot name="transition">
    <Nightfall />
    <TransitionEffect scene="lights" />
    <node name="lights" width={720} height={1280}>
      <Room name="day" wall="stripes" floor="planks" light="day" window={{ x: 160, y: 250 }}>
        <Thing of="sofa" x={-130} />
        <Figure who="granny" mood="happy" pose="cheer" x={200} />
      </Room>
      <Room name="night" wall="stripes" floor="planks" light="night" window={{ x: 160, y: 250 }} active={false}>
        <Thing of="sofa" x={-130} />
        <Figure who="granny" mood="sleepy" x={-130} y={-80} />
      </Room>
    </node>
  </LevelRoot>
);
