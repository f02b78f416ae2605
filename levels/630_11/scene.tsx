/*
 * Lays out the whole level as one tree of nodes: the hall, the balcony, the bed and those around
 * it, the ten bottles and the ending. The controller and its reactions find these nodes by name or
 * path, such as man or outside/couple, so a renamed node has to be renamed there too. Husband,
 * passenger and ending start inactive and are brought in by the controller.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_630_11 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Invoice } from './ending';
import { Back, Front, Hall } from './zones';

/** What stands in front of the walls and the floor comes first, those too who take none. */
const ZONES = ['wife', 'husband', 'kid', 'dog', 'washing', 'kitchen', 'bed', 'man', 'map/window', 'map/ceiling', 'map/wall', 'map/floor'];

/**
 * What comes later stands further in front, so the order matters: the couple between balcony and
 * rail, the man after the back zones, the ending last. The man and the husband are targets that
 * take nothing; a bottle dropped on them gets an answer instead of falling to what is behind.
 * Pillow is only an area, there to catch the soup. The bottles stand 56 apart from -322 to 182,
 * every second one 14 higher.
 */
export const scene = (
  <LevelRoot name="630_lv_11" panel="630_11">
    <LevelCtrl music="lv630_11_bgm" />
    <node name="map">
      <Room wall="plain" tone="blue" floor="planks" light="night" carpet={null} />
      <Hall />
    </node>
    <node name="outside" x={206} y={90}>
      <Sprite picture={art.balcony} />
      <node name="couple" y={34}>
        <Prop of="ox" size={60} x={-96} y={70} />
        <Figure name="weaver" who="heroine" costume="palace" mood="bored" pose="sit" x={-64} y={-2} scale={0.42} />
        <Figure name="passenger" who="guard" costume="farmer" mood="asleep" pose="sit" scale={0.42} active={false} />
        <Figure who="charmer" costume="scholar" mood="bored" pose="sit" x={66} y={-2} scale={0.42} />
        <Sprite picture={art.cloud} y={6} />
      </node>
      <Sprite picture={art.rail} />
      <node name="rect" y={136} width={288} height={278} />
    </node>
    <Back />
    <Sprite picture={art.nameplate} x={-206} y={-150} />
    <node name="pillow" x={-206} y={-84} width={270} height={218} />
    <Figure name="man" who="guard" costume="farmer" look={{ hat: null }} mood="asleep" pose="curl" x={-182} y={-92} scale={0.66}>
      <LevelTargetItem interactable={false} />
      <Draggable onto={['outside']} refusedBy={['map/window', 'wife']} />
      <Sprite picture={art.zzz} x={-26} y={136}>
        <ClipPlayer usual="float" auto />
      </Sprite>
    </Figure>
    <Figure name="husband" who="father" costume="hero" mood="shy" pose="stand" move="shiver" x={-24} y={-250} scale={0.62} active={false}>
      <LevelTargetItem interactable={false} />
      <Guises of={{ flowers: { mood: 'love', pose: 'propose', move: null, hold: 'bouquet' } }} />
    </Figure>
    <Front />
    {/* On the carpet, where nobody stands. */}
    <node name="words" x={0} y={-474} />
    <node name="speaker" x={190} y={-262} width={2} height={2}>
      <BubbleAt place="words" />
    </node>
    <node name="money" y={-566}>
      <TokenStack spends="first" hits="on" onto={ZONES} isFirstOnly refusedBy={['outside']} hitSound="lv306_16_2" />
      {[0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((i) => (
        <Thing name={`${i}`} of="hotWaterBottle" x={-322 + i * 56} y={-36 + (i % 2) * 14} scale={0.66} />
      ))}
    </node>
    <Invoice />
  </LevelRoot>
);
