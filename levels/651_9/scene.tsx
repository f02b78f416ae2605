/*
 * Puts the whole level together as one tree: the controller, the road with all that falls, stands
 * or flies along it, and the endings. The road gets its cart, counter, falling things and gate
 * signs as props. These are matched by name with the data in `harvest.ts`, so the two files must
 * change together. `End` comes after the road, so it covers it once it is switched on.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { CounterSign } from 'kits/runner/CounterSign';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { Cart } from './cart';
import { lv651_9_LevelCtrl as LevelCtrl } from './controller';
import { eyeMask, geese, loot } from './drawings';
import { End } from './ending';

const Crop = ({ name, of }: { name: string; of: 'carrot' | 'leafy-green' | 'sheaf-of-rice' }) => (
  <Falling name={name} tone="green">
    <Prop of={of} size={100} isCentred />
  </Falling>
);
/** With its mask over its eyes, wherever these are. */
const Thief = ({ name, of, eyes: [x, y] }: { name: string; of: 'cricket' | 'mouse' | 'snail'; eyes: readonly [number, number] }) => (
  <Falling name={name} tone="red">
    <Sprite picture={loot} x={26} y={30} />
    <Prop of={of} size={96} isCentred />
    <Sprite picture={eyeMask} {...{ x, y }} scale={0.9} />
  </Falling>
);
/**
 * Each name equals a `prename` in `items`: the green ones add 10, the red ones take 10 away. The
 * `eyes` pair places the mask on each animal, highest on the snail at 38.
 */
const falling = [
  <Crop name="hlb" of="carrot" />,
  <Crop name="baicai" of="leafy-green" />,
  <Crop name="shuidao" of="sheaf-of-rice" />,
  <Thief name="zham" of="cricket" eyes={[-34, 8]} />,
  <Thief name="laoshu" of="mouse" eyes={[-26, 10]} />,
  <Thief name="woniu" of="snail" eyes={[-26, 38]} />,
];
/**
 * The names are those that the last pair of plates gives as `sign`; the other plates have none.
 */
const signs = [
  <node name="beef">
    <Prop of="canned-food" isCentred size={104} y={-44} />
    <Prop of="cow-face" isCentred size={46} y={-44} />
  </node>,
  <Thing name="pork" of="pig" look="startled" y={-104} scale={1.35} />,
];

/**
 * The geese cross 1120 units in 40 seconds, 28 a second, with their highest point at half time,
 * and then start again from the right.
 */
const south = clip({ x: { 0: 560, 40: -560 }, y: { 20: 30, 40: 0 } }, { loops: true, onTop: true });

/**
 * The 750 in `goal` is only text; `level` in `entry.ts` names the same number and has to be kept
 * equal by hand.
 */
export const scene = (
  <LevelRoot name="651_lv_9" panel="651_9">
    <LevelCtrl />
    <RunnerRoad
      side="paddy"
      light="evening"
      hint="按住爷爷，左右拖"
      hero={<Cart />}
      counter={<CounterSign name="weightcountui" y={352} w={250} goal="到750" />}
      {...{ falling, signs }}
    >
      <Sprite picture={geese} x={-40} y={560}>
        <ClipPlayer clips={{ south }} auto />
      </Sprite>
      <node x={-236} y={232}>
        <Thing of="windmill" look="tower" />
        <Thing of="windmillSails" y={190} scale={0.9}>
          <ClipPlayer usual="turn" auto />
        </Thing>
      </node>
      {/* Whoever steers to her side at once passes before her. */}
      <Figure name="nainai" who="neighbour" look={{ hat: 'kerchief' }} facing="left" x={240} y={-400}>
        <BubbleAt place="map/voice" />
      </Figure>
    </RunnerRoad>
    <End />
  </LevelRoot>
);
