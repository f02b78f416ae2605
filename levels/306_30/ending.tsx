import { Figure, Room } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as house from './farmhouse';
import { bale } from './homework';
import { SCHOOLGIRL } from './schoolgirl';

/** Two pupils at one desk, and what lies between them. */
export const Lessons = (): Markup => (
  <node name="end" active={false}>
    <Room wall="panels" tone="mint" floor="planks" light="night" />
    <Sprite picture={house.view} x={-190} y={330} />
    <Figure name="overseer" who="granny" mood="smug" pose="stand" x={0} y={-60} scale={1.3} />
    <Sprite picture={bale} y={-40} scale={1.2} />
    <Figure name="pupil" who="girl" costume="tracksuit" mood="weepy" hold={{ R: 'pencil' }} x={-200} y={-330} scale={1.4} />
    <Figure name="latePupil" who={SCHOOLGIRL} mood="weepy" hold={{ L: 'pencil' }} x={200} y={-330} scale={1.4} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
