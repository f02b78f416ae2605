/*
 * Lays out the landing as one tree of named nodes: the door and his wife, the hero with all that
 * can be hung on him, the tray of choices and the two endings. Much of what appears later is
 * already here with `active={false}`, to be switched on by name. The names inside and beside the
 * hero, from `mop` to `star`, are the strings that `disguised` lists in `parts`, so a name has to
 * change in both places. At the start only `lock` is visible among them, which is also what
 * `disguised` gives for an empty choice.
 */
import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv616_levelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Dinner, Plumber } from './ending';
import { SETS } from './things';

/**
 * The smoke swells from 0.8 to 2.6 while it fades, slowly until 0.2 and then quickly to nothing at
 * 0.5. The clip switches the node on at its start and off at its end, so the node, inactive in the
 * scene, is inactive again afterwards and can be used another time.
 */
const puffs = clip({ active: { 0: true, 0.5: false }, scale: { 0: 0.8, 0.5: [2.6, 'quadOut'] }, opacity: { 0: 255, 0.2: 230, 0.5: 0 } });
/** There is no wind on the stairs. */
const waves = clip(
  { scaleX: { 0.14: 1.2, 0.3: 0.86, 0.46: 1.12, 0.6: 1 }, scaleY: { 0.14: 0.86, 0.3: 1.16, 0.46: 0.92, 0.6: 1 } },
  { onTop: true, loops: true },
);

/**
 * A thing's name in the tray is its number in disguise.ts, counted through the sets as 3 * k + i +
 * 1: the first of the second set is 3 + 0 + 1 = 4, the hanger, and the last of the fifth is 12 + 2
 * + 1 = 15, the spare costume. Whoever reorders `SETS`, or gives a set more than three things,
 * changes what a tap means.
 */
export const scene = (
  <LevelRoot name="lv_616" panel="616" shelf={false}>
    <LevelCtrl chooseItem="chooseItem" men="room/door" music="lv616_night" />
    <Room name="room" wall="plain" tone="teal" floor="tiles" light="night" door={{ x: 216, tone: 'red' }}>
      <Thing of="pendant" look="on" x={-10} y={560} scale={1.1} />
    </Room>
    <Sprite name="photo" picture={art.photo} x={-226} y={300} />
    <Sprite name="fu" picture={art.fu} x={216} y={140} />
    <Thing name="doormat" of="doormat" x={216} y={-176} />
    <node name="women" x={216} y={-160} active={false}>
      <Sprite name="secret" picture={art.hem} y={112} scale={0.72} active={false} />
      <Figure name="wife" who="mother" costume="apron" look={{ dyes: { main: 'pink' } }} mood="happy" scale={0.98} facing="left">
        <Sprite name="ladle" picture={null}>
          <Worn on="handL" />
          <Thing of="ladle" y={-20} scale={0.9} />
        </Sprite>
        <Sprite name="plunger" picture={art.plunger} y={60} scale={0.9} active={false}>
          <Worn on="handL" />
        </Sprite>
      </Figure>
    </node>
    <node name="hetong" x={-20} y={-126} width={190} height={430} anchorY={0}>
      <Thing name="mop" of="mop" x={-12} y={500} scale={1.5} angle={180} active={false} />
      <Figure name="hero" who="father" costume="hero" look={art.HERO} move="hover" mood="happy" scale={1.1}>
        <Thing name="hanger" of="hanger" look="bare" y={-6} scale={0.92} active={false}>
          <Worn on="face" />
        </Thing>
        <Sprite name="lock" picture={art.lock} x={-14} y={146}>
          <Worn on="face" />
          <ClipPlayer clips={{ waves }} auto />
        </Sprite>
        <Sprite name="ketchup" picture={art.ketchup} x={20} y={16} active={false}>
          <Worn on="face" />
        </Sprite>
        <Sprite name="screen" picture={art.screen} y={48} active={false}>
          <Worn on="face" />
        </Sprite>
        <Sprite name="raincoat" picture={art.raincoat} active={false}>
          <Worn on="chest" />
        </Sprite>
        <Sprite name="shirt" picture={art.shirt} active={false}>
          <Worn on="chest" />
        </Sprite>
        <Sprite name="tie" picture={art.tie} y={30} active={false}>
          <Worn on="chest" />
        </Sprite>
        <Sprite name="star" picture={art.star} y={30} active={false}>
          <Worn on="chest" />
        </Sprite>
      </Figure>
    </node>
    <Thing name="smoke" of="smoke" x={-20} y={0} active={false}>
      <ClipPlayer clips={{ puffs }} />
    </Thing>
    <node name="chooseItem" x={-30} y={-800}>
      <Sprite picture={art.tray} />
      {SETS.map((set, k) => (
        <node name={`set${k + 1}`} active={false}>
          {set.map((thing, i) => (
            <node name={`${3 * k + i + 1}`} x={(i - 1) * 180} y={4} width={174} height={150}>
              {thing}
            </node>
          ))}
        </node>
      ))}
    </node>
    <Sprite name="trunk" picture={art.trunk} x={-30} y={-462} />
    <Prop name="yaoshi" of="key" size={76} isCentred x={312} y={-376} />
    <Thing name="huapeng" of="flowerPot" x={312} y={-426} />
    <Thing name="jingzi" of="mirror" x={-216} y={-352} scale={1.16} />
    <Thing name="mirrored" of="mirror" x={-236} y={-106} scale={1.1} angle={5} active={false}>
      <Sprite picture={art.reflection} />
    </Thing>
    <node name="showtarget" />
    <Dinner />
    <Plumber />
  </LevelRoot>
);
