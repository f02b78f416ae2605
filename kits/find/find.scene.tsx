import { Prop, Room, Thing } from 'art/components';
import { PopupBox } from 'art/components/ui/Popup';
import { CounterPill } from 'art/components/ui/pills';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Cover } from './Cover';
import { SpotCom } from './entities';
import { FindBar } from './FindBar';
import { FindLevel } from './FindLevel';
import { FindSystems } from './FindSystems';
import { FloatCount } from './FloatCount';
import { ANI } from './Icon2Scale';
import { Panorama } from './Panorama';

class Search extends FindLevel {
  override finds = { 1: { who: 'key_1', clip: 'popOut' }, 3: { who: 'bone_3', clip: 'popOut' } };
  override asides = {
    dog: [
      { who: 'dog', look: 'startled' },
      { who: 'dog', look: 'sleeps' },
    ],
  };
  override async play() {
    this.node.the(FloatCount).init(4, 0, '$1/$2');
    await this.allFound();
    await this.settled();
    this.win();
  }
}

/** A key lies behind the curtain, a ring in the photo, a bone in the chest, and a coin under the plant, which sticks. */
export const scene = (
  <LevelRoot name="find">
    <Search />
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
