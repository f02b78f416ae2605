/*
 * Puts the playing field together: the road, the board with its porter and two baskets, the hero,
 * and the hidden endings. The hero carries from the start all that a choice may show or remove,
 * most of it switched off. The steps reach these nodes by path, such as hero/tf1, hero/bat or
 * hero/susSocks, so a name changed here must be changed there as well. Clips work the same way:
 * the jokes name them, and the players mounted here supply them.
 */
import { Figure, Prop, Road, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Board } from 'kits/swap/Board';
import { LaneHero } from 'kits/swap/LaneHero';
import { Slots, Sparks, SwipeArea } from 'kits/swap/parts';
import { lv651_10_LevelCtrl as LevelCtrl } from './controller';
import { baskets, heartbeat, lunchAhead, pole } from './drawings';
import { Cottage, Lunch } from './ending';
import { Chick, Mishaps, moves, snores } from './jokes';

/** Round his head, each at its own pace. */
const circles = (i: number) => {
  // Half a round in seconds. Fly 0 needs 1.4 for a full one and fly 5 needs 2.7, so they don't
  // move in step.
  const half = 0.7 + i * 0.13;
  // Remainders of 3 and 4 give different pairs for the first twelve flies; fly 4, for instance,
  // gets 122 by 22.
  const [wide, high] = [96 + (i % 3) * 26, 22 + (i % 4) * 16];
  // Fly 0 is at the far left at 0, highest at 0.35, far right at 0.7, lowest at 1.05 and back at
  // 1.4. Start and end must agree, or the loop would jerk.
  return clip(
    {
      x: { 0: -wide, [half]: [wide, 'sineInOut'], [half * 2]: [-wide, 'sineInOut'] },
      y: { [half / 2]: [high, 'sineOut'], [half * 1.5]: [-high, 'sineInOut'], [half * 2]: [0, 'sineIn'] },
    },
    { onTop: true, loops: true },
  );
};
/**
 * Used twice, six over the head and two inside kulian, so the names fly0 and fly1 occur in both
 * groups and need their parent to tell them apart.
 */
const Flies = ({ count }: { count: number }): Markup =>
  Array.from({ length: count }, (_, i) => (
    <Prop name={`fly${i}`} of="fly" size={30} isCentred y={i * 22 - 40} angle={i % 2 ? 50 : -50}>
      <ClipPlayer clips={{ circles: circles(i) }} auto />
    </Prop>
  ));
/**
 * Four quick swings within 0.2 seconds, then it settles while still enlarged, and is back to its
 * own size at 1. It shares a player with the usual beat.
 */
const rings = clip({ angle: { 0.05: 14, 0.1: -14, 0.15: 14, 0.2: -14, 0.6: 0 }, scale: { 0.1: 1.7, 0.9: 1.5, 1: 1 } }, { onTop: true });

/**
 * The strings handed to LevelCtrl include names of nodes below: dropNode, role and end. Rename
 * them in both places.
 */
export const scene = (
  <LevelRoot name="651_lv_10" panel="651_10">
    <LevelCtrl dropNode="dropNode" role="role" TouchNode="TouchNode" end="end" music="lv651_10_bgm" />
    <Road side="meadow" light="morning" speed={-0.5} />
    <SwipeArea hint="左右滑，装成活人" />
    <node name="dropNode" y={-60}>
      <Board seconds={3.5} size={0.7} from={150} bounces />
      <Sprite picture={pole} y={374} />
      <Figure name="porter" who="ghost" pose="block" mood="calm" y={240} scale={0.88} />
      <Slots apart={176} y={196} />
      <Sprite picture={baskets} y={94} />
    </node>
    <node name="role" x={170} y={-460}>
      <LaneHero />
      <Sprite name="wish" picture={lunchAhead} x={-30} y={630}>
        <ClipPlayer usual="float" auto />
      </Sprite>
      <Sparks />
      <Figure name="hero" who="zombie" move="shamble" facing="left">
        <ClipPlayer clips={moves} />
        <Prop name="tf1" of="brown-mushroom" size={52} isCentred x={-14} y={128} angle={10}>
          <Worn on="fringe" />
        </Prop>
        <Prop name="bhs2" of="spider-web" size={56} isCentred x={18} y={40}>
          <Worn on="chest" />
        </Prop>
        <Sprite name="susSocks" picture={heartbeat} x={36} y={30} active={false}>
          <Worn on="chest" />
          <ClipPlayer usual="beat" clips={{ rings }} auto />
        </Sprite>
        <Thing name="bat" of="bat" look="sleeps" x={20} y={-50} scale={0.7} active={false}>
          <ClipPlayer clips={{ snores }} />
          <Worn on="fringe" />
        </Thing>
        <Chick />
        <Prop name="butterfly" of="butterfly" size={44} isCentred y={36} active={false}>
          <Worn on="face" />
        </Prop>
        <node name="kulian" y={110} active={false}>
          <Worn on="fringe" />
          <Flies count={2} />
        </node>
      </Figure>
      <node name="flies" y={370}>
        <Flies count={6} />
      </node>
      <Mishaps />
    </node>
    <node name="end" active={false}>
      <Cottage />
      <Lunch />
    </node>
  </LevelRoot>
);
