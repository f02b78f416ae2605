import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { BubbleAt } from 'kits/story/Speech';
import { Colleague } from './Colleague';
import * as art from './drawings';

/** What can't be read by whoever wears it. */
const Charmed = ({ name }: { name: string }): Markup => (
  <Sprite name={name} picture={art.talisman} y={6} scale={0.62} active={false}>
    <Worn on="fringe" />
  </Sprite>
);

/** Three of them have come along, and she has fled to the top of the wardrobe. */
export const Flat = (): Markup => (
  <node name="scene_1">
    <Room name="flat" wall="stripes" floor="planks" light="night" />
    <node name="door" x={196} y={-150}>
      <Sprite picture={art.stairwell} />
      <Thing name="timeClock" of="timeClock" x={-34} y={290} scale={1.1} />
      <Sprite picture={art.doorFrame} />
      <Sprite name="leaf" picture={art.doorLeaf} active={false} />
    </node>
    <Thing name="wardrobe" of="wardrobe" x={-222} y={-190} scale={0.96} />
    <Figure
      name="girl_1"
      who="heroine"
      costume="pyjamas"
      look={{ shoes: 'bare' }}
      mood="scared"
      pose="sit"
      shadow={false}
      x={-222}
      y={148}
      scale={0.98}
    >
      <node name="wazi">
        {(['left', 'right'] as const).map((side, i) => (
          <Sprite name={`wazi_${i + 1}`} picture={art.wornSock[side]}>
            <Worn on={i ? 'footR' : 'footL'} />
            <ClipPlayer usual="sway" auto />
          </Sprite>
        ))}
      </node>
    </Figure>
    <Colleague name="rusher" who="charmer" hold={{ R: 'hot-beverage' }} mood="bored" x={204} y={-366} scale={1.12}>
      <LevelTargetItem takes={99} />
      <node name="rect" x={46} y={214} width={190} height={430} />
    </Colleague>
    <Colleague name="gossip" who="neighbour" mood="bored" x={76} y={-394} scale={1.12}>
      <LevelTargetItem takes={99} />
      <BubbleAt place="scene_1/right" firm />
      <Charmed name="charm_2" />
    </Colleague>
    <Colleague name="polite" who="zombie" hold={{ L: 'laptop' }} mood="bored" x={-78} y={-380} scale={1.12}>
      <LevelTargetItem takes={99} />
      <BubbleAt place="scene_1/left" firm />
      <Charmed name="charm_1" />
    </Colleague>
    {/* What they say hangs beside them, and not before the time clock. */}
    <node name="left" x={-236} y={-26} />
    <node name="right" x={250} y={-134} />
    <Sprite name="table" picture={art.table} y={-460} />
    <Sprite name="item_2" picture={art.talisman} x={-110} y={-430} scale={1.12} />
    <node name="item_3" x={56} y={-506} width={190} height={200} anchorY={0.06}>
      <Sprite name="zhuti" picture={art.trotter} />
      <Sprite name="yuzu" picture={art.inSocks} active={false} />
    </node>
    {/* It crows before whatever else stands on the table. */}
    <Thing name="item_1" of="rubberChicken" light="day" x={-256} y={-506} scale={1.2}>
      <Draggable onto={['scene_1/polite', 'scene_1/gossip', 'scene_1/rusher']} refusedBy={['scene_1/wardrobe', 'scene_1/door']} after="lies" />
    </Thing>
    <Sprite name="socks" picture={art.socks} x={-222} y={146} active={false} />
    <Prop name="feather" of="feather" size={60} x={-250} y={-330} active={false} />
    <CaptionButton name="button" caption="跑回房间" x={40} y={-290} active={false} />
  </node>
);
