/*
 * Plays a short ending without any input: granny asks who cuts the cake, the cake disappears, the
 * finale turns to the dog, and the level is won.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { LevelRoot } from './LevelRoot';
import { StoryLevel } from './StoryLevel';

class Party extends StoryLevel {
  override async play() {
    // The names used in these steps are those of the nodes in the scene below, so rename both
    // together.
    await this.say('granny', '谁来切蛋糕？');
    this.find('cake').active = false;
    // Awaited, so the win comes only once the finale has settled.
    await this.finale({ on: 'dog', says: ['girl', '它许完愿了。'], cast: [{ who: 'granny', mood: 'angry', pose: 'hips' }] });
    this.win();
  }
}

/** Somebody has had the birthday cake. The camera finds him, and everybody takes it in another way. */
export const scene = (
  <LevelRoot name="finale">
    <Party />
    <Room name="room" wall="stripes" floor="planks" light="evening" window={{ x: -200, y: 250, curtain: 'coral' }}>
      <Figure name="granny" who="granny" x={-230} y={-260} />
      <Figure name="girl" who="girl" x={-90} y={-230} />
      <Figure name="father" who="father" x={110} y={-250} />
      <Figure name="boy" who="boy" x={250} y={-230} />
      <Thing name="dog" of="dog" look="sits" x={20} y={-400} scale={1.1} />
    </Room>
    <Prop name="cake" of="birthday-cake" size={130} x={150} y={-410} />
  </LevelRoot>
);
