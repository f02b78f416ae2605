import { Figure, Prop, Room, Thing } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { SpotCom } from 'kits/find/entities';
import { FindSystems } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Level_516_28 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Moonlit } from './ending';
import { PLACES } from './places';

export const scene = (
  <LevelRoot name="516_lv_28" panel="516_28" shelf={false}>
    <LevelCtrl />
    <FindSystems count="plan" />
    <Panorama w={1800}>
      <Room
        wall={[
          { is: 'tiles', tone: 'sky', w: 380 },
          { is: 'tiles', tone: 'yellow', w: 560 },
          { is: 'stripes', tone: 'yellow', w: 500 },
          { is: 'bricks', tone: 'sand' },
        ]}
        floor="planks"
        light="day"
        w={1810}
      />
      <node name="night">
        <Sprite picture={art.sky} x={-360} y={232} anchorX={0} anchorY={0} />
        <Sprite name="milkyWay" picture={art.milkyWay} x={-370} y={330} active={false} />
        {PLACES.map(([x], i) => (
          <node name={`sign${i + 1}`} x={x} y={i % 2 ? 340 : 420}>
            <Sprite name="dim" picture={art.dim[i] ?? null} />
            <Sprite name="lit" picture={art.lit[i] ?? null} active={false} />
          </node>
        ))}
      </node>
      <Thing name="tub" of="bath" x={-190} y={-180} />
      <Sprite name="galaxy" picture={art.galaxy} x={-190} y={-86} active={false}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
      <Prop name="plunger" of="plunger" size={110} x={40} y={30}>
        <Draggable isCopied />
      </Prop>
      <Thing name="stove" of="kitchen" x={170} y={-160} scale={0.78} />
      <Thing name="pot" of="cookingPot" look="lidded" x={200} y={-34} scale={0.9} />
      <Thing name="fridge" of="fridge" look="closed" x={410} y={-160} />
      <Thing of="table" x={590} y={-330} />
      <Sprite name="pancake" picture={art.pancake} x={560} y={-196} />
      <Thing name="lampshade" of="floorLamp" look="on" x={712} y={-170} />
      <Sprite name="ceiling" picture={art.lamp} x={936} y={60} scale={0.62} />
      <Thing of="wallShelf" look="bare" x={1030} y={-20} />
      <Thing name="pig" of="piggyBank" look="whole" x={1030} y={10} scale={0.8} />
      <Sprite name="crack" picture={art.crack} x={1236} y={0} />
      <Sprite name="hole" picture={art.hole} x={1236} y={0} active={false} />
      <Thing name="shelf" of="bookshelf" x={1236} y={-170} />
      <Prop name="hammer" of="hammer" size={110} x={1090} y={-400}>
        <Draggable isCopied />
      </Prop>
      <Thing name="dog" of="dog" look="sits" x={640} y={-470} />
      <Thing name="slippers" of="slippers" x={770} y={-420} />
      <Figure name="lnn" who="granny" mood="smug" look={{ hat: 'shower' }} x={316} y={-440} />
      <Figure name="lyy" who="grandpa" mood="smug" pose="stand" x={890} y={-440} />
      <Sprite name="lining" picture={art.lining} x={890} y={-306} active={false} scale={0.86} />
      <Sprite name="coat" picture={art.coat} x={890} y={-306} scale={0.86} />
      {PLACES.map(([x, y, isOpen = false], i) => (
        <node name={`stars_${i + 1}`} x={x} y={y} width={130} height={110} active={isOpen}>
          <SpotCom />
          <Sprite name="swarm" picture={art.swarm}>
            <ClipPlayer usual="pulse" auto />
          </Sprite>
        </node>
      ))}
      <Sprite name="veil" picture={art.veil} kind="sliced" borders={[1, 1, 1, 1]} keepsSize x={540} y={-330} width={1900} height={1120} opacity={0} />
    </Panorama>
    <Figure name="xnh" who="boy" costume="pyjamas" mood="puzzled" pose="point" x={-268} y={-600} scale={0.96} />
    <CounterPill name="plan" icon="star" text="0/100000000" x={-110} y={470} />
    <Moonlit />
  </LevelRoot>
);
