/*
 * Lays out the level as one tree: a belt running into the distance, a tray in `dropNode` with its
 * places to drop things, the two parents in `rolesNode`, and separate nodes for the opening and
 * the ending. The controller is given `dropNode`, `rolesNode` and `end` as strings, so renaming a
 * node means changing its prop as well. The cues of steps.tsx and jokes.tsx likewise reach
 * `minder`, `father` and `mother` by name. Perspective comes from `onBelt`, which places the
 * slats, the flaps and the opening tray and is handed to Track as well.
 */
import { Clothes, Figure, OnTrack, Room, Thing, Track } from 'art/components';
import { type Markup, Particles, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { Board } from 'kits/swap/Board';
import { Pair } from 'kits/swap/Pair';
import { Slots, Sparks, SwipeArea } from 'kits/swap/parts';
import { LevelCtrl_110_5 } from './controller';
import { belt, FAR, flaps, glass, onBelt, sill, slat, tray, wishes } from './drawings';
import { Spring } from './ending';
import { Mishaps, Noises } from './jokes';

/**
 * Rises from `icon1`, the duck's node over the right-hand place, which starts inactive. The small
 * area of 60 by 6 keeps it narrow.
 */
const steam = { amount: 7, streams: true, life: [0.8, 1.4], speed: [50, 90], spread: 24, area: [60, 6], size: [34, 60], grows: 1.6 } as const;
/**
 * Slats sit in the middle of seven equal stretches between 1 and FAR. The first is half a step
 * from the near end and the last half a step from the far one, so the two halves make one full gap
 * where the belt starts again.
 */
const SLATS = 7;
/**
 * The scale is taken out of the spot because width and height need different ones. What lies flat
 * loses depth faster than width: at scale 0.5 a slat is half as wide but a quarter as high.
 * OnTrack gets the same `far`, so its movement starts where the slat is drawn.
 */
const Slat = ({ far }: { far: number }): Markup => {
  const { scale, ...spot } = onBelt(0, far);
  return (
    <Sprite picture={slat} {...spot} scaleX={scale} scaleY={scale * scale}>
      <OnTrack far={far} again isFlat />
    </Sprite>
  );
};

/** A thought that changes with what they get: the wish, and what comes of it. */
const Thought = ({ of }: { of: readonly (keyof typeof wishes)[] }): Markup => (
  <node name="name" x={122} y={290}>
    {of.map((wish, i) => (
      <Sprite name={`${i}`} picture={wishes[wish]} active={!i} />
    ))}
  </node>
);

/** Words come from above their hats. */
const Mouth = () => <node name="mouth" x={36} y={368} />;

/**
 * The drop places meet without overlapping: `case` spans y 0 to 344 and `belowCase` -110 to 0, and
 * the same holds for the stove. Left and right are 20 apart, from -10 to 10. Both parents name the
 * one node `words` for their bubbles. In Thought the pictures are named by index, and only `0`
 * starts active.
 */
export const scene = (
  <LevelRoot name="110_5" panel="110_5">
    <LevelCtrl_110_5 dropNode="dropNode" rolesNode="rolesNode" TouchNode="TouchNode" end="end" music="110_5_bgm" />
    <Room wall="plain" tone="sky" floor="tiles" floorTone="grey" light="morning">
      <Sprite picture={glass} y={250} />
    </Room>
    <node name="map">
      <Track speed={0.45} spot={onBelt} nearest={1} farthest={FAR} />
      <Sprite picture={belt} />
      {Array.from({ length: SLATS }, (_, i) => (
        <Slat far={1 + ((i + 0.5) * (FAR - 1)) / SLATS} />
      ))}
      <Sprite name="flaps" picture={flaps} y={onBelt(0, FAR).y + 158} />
    </node>
    <Sprite picture={sill} y={-84} />
    <SwipeArea hint="滑一下，换位置" />
    <node name="dropNode" y={-80}>
      <Board seconds={5} from={382} />
      <Sprite picture={tray} />
      <Slots apart={160} y={196} name={-150} />
      <node name="case" x={160} y={172} width={300} height={344} />
      <node name="stove" x={-160} y={172} width={300} height={344} />
      <node name="belowCase" x={160} y={-55} width={300} height={110} />
      <node name="belowStove" x={-160} y={-55} width={300} height={110} />
      <node name="icon1" x={160} y={186} active={false}>
        <Particles of={steam} opacity={170} y={20} />
        <Thing of="rubberDuck" y={-6} scale={0.9} />
      </node>
    </node>
    <node name="bored" y={-404} scale={0.72}>
      <Thing of="suitcase" x={-62} scale={0.9} />
      <Thing of="suitcase" tone="coral" x={66} y={-6} scale={0.9} />
      <Figure name="minder" who="girl" mood="bored" pose="sit" x={2} y={48} />
    </node>
    {/* Lower than what stands on the floor: sandals and skis are spoken of, too. */}
    <node name="words" x={-20} y={-604} />
    <node name="rolesNode" y={-424}>
      <Pair mirrors />
      <node name="role">
        <Sparks />
        <Figure name="father" who="father" look={{ shoes: 'slipper' }} pose="receive" scale={0.84}>
          <Mouth />
          <BubbleAt place="words" />
          <Mishaps of="father" />
        </Figure>
        <Noises of="father" />
        <Thought of={['beach', 'sunny', 'hot']} />
      </node>
      <node name="role1">
        <Sparks />
        <Figure name="mother" who="mother" look={{ shoes: 'slipper' }} pose="receive" scale={0.84}>
          <Mouth />
          <BubbleAt place="words" />
          <Mishaps of="mother" />
        </Figure>
        <Noises of="mother" />
        <Thought of={['peak', 'heart', 'cold']} />
      </node>
    </node>
    <node name="startScene">
      <node {...onBelt(0, 1.75)}>
        <Sprite picture={tray} />
        <Clothes of={{ hat: 'beanie', hatDye: 'red' }} size={190} x={-160} y={196} />
        <Clothes of={{ hat: 'straw' }} size={190} x={160} y={196} />
      </node>
      <Figure name="girl" who="girl" mood="puzzled" pose="shrug" y={-452} scale={0.95} />
    </node>
    <node name="end" active={false}>
      <Spring />
    </node>
  </LevelRoot>
);
