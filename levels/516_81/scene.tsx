/*
 * Builds the road on which the Moon runs, with what falls on it, the dog on his cloud, and the
 * scenes before and after. The controller and the drag find nodes by name or path, so the names
 * are part of how the level works. The dog can't be dragged at first; the test takes the moment
 * when he can as the sign of the last plate.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { CounterSign } from 'kits/runner/CounterSign';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv516_81_LevelCtrl as LevelCtrl } from './controller';
import { biter, cloud, doorFrame, doorLeaves, doorway, halo, moon } from './drawings';
import { End, Gate } from './ending';
import { snacks } from './weight';

/**
 * Snacks come from the weight table, so one added there gets its red thing here by itself.
 */
const falling = [
  <Falling name="dj-1" tone="green">
    <Thing of="skippingRope" y={-42} />
  </Falling>,
  <Falling name="dj-3" tone="green">
    <Thing of="teaBowl" look="steaming" y={-46} scale={0.9} />
  </Falling>,
  <Falling name="dj-5" tone="green">
    <Thing of="hulaHoop" y={-56} scale={0.86} />
  </Falling>,
  ...snacks.map(([name, of]) => (
    <Falling name={name} tone="red">
      <Prop of={of} size={88} isCentred />
    </Falling>
  )),
];

/**
 * Up from -300 to 0 at 1, and back at 2.4, where the same moment switches the node off.
 */
const rises = clip({ active: { 0: true, 2.4: false }, y: { 0: -300, 1: [0, 'sineOut'], 2.4: [-300, 'sineIn'] } }, { onTop: true });

/**
 * The dog's Draggable aims at moon/bite, so neither node can be renamed alone. biter must start
 * inactive: gameEnd reads from it whether a dog still hangs on him.
 */
const hero = (
  <node name="moon" scale={0.7}>
    <Sprite name="halo" picture={halo} y={180} />
    <Figure name="hero" who="charmer" look={moon(0)} mood="stuffed" move="run" shadow={false}>
      <BubbleAt place="map/voice" />
    </Figure>
    <Sprite name="biter" picture={biter} active={false} x={104} y={214} />
    <node name="bite" width={330} height={480} anchorY={0} />
  </node>
);

/**
 * End has to come after Gate: when the level is won, startScene is still active as end is switched
 * on, and only the order lets End cover it.
 */
export const scene = (
  <LevelRoot name="516_lv_81">
    <LevelCtrl />
    <RunnerRoad
      isClear
      showsProgress
      side="stars"
      light="day"
      hint="按住月亮，左右拖"
      counter={<CounterSign name="weightcountui" y={452} w={330} goal="到100" />}
      {...{ hero, falling }}
    >
      {/* So far away it does look as if it had shrunk. */}
      <node y={238} scale={0.25}>
        <Sprite picture={doorway} />
        <Sprite picture={doorLeaves} />
        <Sprite picture={doorFrame} />
      </node>
      <Prop name="tide" of="water-wave" size={880} active={false} y={-990}>
        <ClipPlayer clips={{ rises }} />
      </Prop>
    </RunnerRoad>
    <node name="Specialitem" x={-262} y={130} width={190} height={210} anchorY={0.62}>
      <Draggable enabled={false} onto={['map/role/body/moon/bite']} />
      <Sprite picture={cloud} y={-40} scale={0.9} />
      <Thing name="dog" of="dog" look="sleeps" y={-38} scale={0.76} />
    </node>
    <Gate />
    <End />
  </LevelRoot>
);
