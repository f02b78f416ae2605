import { Figure, Room, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { desk, needle, tower, visitor, yesterday } from './desk';
import { bale } from './homework';
import { CAP } from './schoolgirl';

/** Two pupils at one desk, and what lies between them. */
export const Lessons = (): Markup => (
  <node name="end" active={false}>
    <Room wall="panels" tone="violet" floor="planks" light="evening" />
    <Sprite picture={visitor} x={-218} y={330} />
    <Sprite picture={yesterday} x={238} y={330} angle={-4} />
    <Figure name="overseer" who="granny" look={{ hold: { R: needle } }} mood="smug" pose="point" x={0} y={80} scale={1.2} shadow={false} />
    <Thing name="lodger" of="hen" look="sits" x={-4} y={456} scale={0.8} />
    <Sprite picture={tower} y={130} />
    <Sprite picture={bale} y={130} />
    <Figure name="pupil" who="girl" costume="tracksuit" mood="weepy" pose="stand" hold={{ R: 'pencil' }} x={-184} y={-390} scale={1.42} />
    <Figure
      name="latePupil"
      who="mother"
      costume="tracksuit"
      look={{ hair: 'pigtails', ...CAP }}
      mood="weepy"
      pose="stand"
      hold={{ L: 'pencil' }}
      x={166}
      y={-440}
      scale={1.4}
    />
    <Sprite picture={desk} y={-262} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
