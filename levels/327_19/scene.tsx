import { Figure, Prop, Room, Thing } from 'art/components';
import { Draggable } from 'kits/drag/Draggable';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_327_19 as LevelCtrl } from './controller';

export const scene = (
  <LevelRoot name="327_lv_19">
    <LevelCtrl />
    <Room name="room" wall="stripes" floor="planks" light="morning" window={{ x: -180, y: 250, curtain: 'coral' }}>
      <Thing name="sofa" of="sofa" x={130}>
        <Thing name="dog" of="dog" look="sleeps" x={30} y={78} />
      </Thing>
      <Figure name="girl" who="girl" mood="weepy" x={-200} />
    </Room>
    <Prop name="bone" of="bone" size={110} x={-90} y={-560}>
      <Draggable onto={['room/sofa/dog']} />
    </Prop>
    <Prop name="broccoli" of="broccoli" size={110} x={90} y={-560}>
      <Draggable refusedBy={['room/sofa/dog']} />
    </Prop>
  </LevelRoot>
);
