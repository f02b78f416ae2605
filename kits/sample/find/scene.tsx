/*
 * Builds the scene as one tree: the controller, the finding systems, a panorama with the room, a
 * popup with the ring, a bar with four pictures and a counter. Its parts reach each other by name:
 * FindSystems is given the pill's name, and the covers of the photo and the chest name what they
 * show. The controller also refers to key_1, bone_3 and the dog by name, and counts to four, so a
 * new name or another thing to find has to be carried over there.
 */
import { Prop, Room, Thing } from 'art/components';
import { PopupBox } from 'art/components/ui/Popup';
import { CounterPill } from 'art/components/ui/pills';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { ANI } from 'kits/find/Icon2Scale';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_900_1 as LevelCtrl } from './controller';

/**
 * The pictures in the bar stand in the order of the numbers in the names: key 1, ring 2, bone 3,
 * coin 4. The bone starts inactive because the cover of the chest shows it.
 */
export const scene = (
  <LevelRoot name="900_lv_1">
    <LevelCtrl />
    <FindSystems count="count" aniType={ANI.straight} fills="next" />
    <Panorama w={1080}>
      <Room name="room" wall="stripes" floor="planks" w={1080}>
        <Prop name="key_1" of="key" size={90} x={-220} y={60}>
          <SpotCom />
        </Prop>
        <Thing name="curtain" of="curtain" look="closed" x={-200} y={340}>
          <Cover way="slides" sound="lv316_curtain" />
        </Thing>
        <Thing name="photo" of="photo" x={60} y={160}>
          <Cover shows={['photobox']} />
        </Thing>
        <Thing name="chest" of="chest" x={200} y={-160}>
          <Cover look="open" sound="lv316_open_cabinet" shows={['view/picture/room/bone_3']} />
        </Thing>
        <Prop name="bone_3" of="bone" size={80} x={200} y={0} active={false}>
          <SpotCom />
        </Prop>
        <Prop name="coin_4" of="coin" size={70} x={-60} y={-180}>
          <SpotCom />
        </Prop>
        <Thing name="plant" of="flowerPot" x={-60} y={-200}>
          <Cover taps={3} way="tips" />
        </Thing>
        <Thing name="dog" of="dog" look="sleeps" x={-240} y={-230} />
        <Thing name="lamp" of="floorLamp" x={440} />
      </Room>
    </Panorama>
    <PopupBox name="photobox" title="全家福" h={460}>
      <Prop name="ring_2" of="ring" size={90} isCentred>
        <SpotCom />
      </Prop>
    </PopupBox>
    <FindBar>
      {(['key', 'ring', 'bone', 'coin'] as const).map((of) => (
        <Prop of={of} size={56} isCentred />
      ))}
    </FindBar>
    <CounterPill name="count" icon="magnifying-glass-tilted-left" y={-340} />
  </LevelRoot>
);
