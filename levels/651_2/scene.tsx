/*
 * Puts the level together as one tree: the controller, the road with the bed as hero, the
 * snowfall, the gardener and the closing picture. Falling things and signs are prepared as lists
 * and handed to the road, which gets them by name. The names given here are also what the cues in
 * rescue.ts and ending.tsx look for. `snowed`, `snowfall` and the gardener start inactive and wait
 * for such a cue.
 */
import { Figure, Prop, Thing } from 'art/components';
import { Worn } from 'art/components/Worn';
import { ClipPlayer, clip, Particles, Sprite } from 'engine';
import { CounterSign } from 'kits/runner/CounterSign';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import { Bed } from './bed';
import { lv651_2_LevelCtrl as LevelCtrl } from './controller';
import { iceBag, lolly, peak, shimmer, snowed, vulture } from './drawings';
import { End } from './ending';

/**
 * The names are those of `items` in rescue.ts, and the tones follow them: 1 and 2 are cold and
 * blue, 3 and 4 hot and red.
 */
const falling = [
  <Falling name="1" tone="blue">
    <Prop of="ice" size={92} isCentred />
  </Falling>,
  <Falling name="2" tone="blue">
    <Prop of="snowflake" size={96} isCentred />
  </Falling>,
  <Falling name="3" tone="red">
    <Prop of="hot-beverage" size={92} isCentred />
  </Falling>,
  <Falling name="4" tone="red">
    <Prop of="sun-with-face" size={100} isCentred />
  </Falling>,
];

/**
 * Two for every plate, in the order of `plates`: what helps, then what harms. A name must equal
 * the plate's `sign`.
 */
const signs = [
  <Sprite name="lolly" picture={lolly} y={-92} scale={1.35} />,
  <Thing name="ginger" of="bowl" look="soup" y={-70} scale={1.4} />,
  <Thing name="fan" of="fan" look="turning" y={-96} scale={0.8} />,
  <Thing name="quilt" of="quilt" look="spread" y={-60} scale={1.05} />,
  <Sprite name="bag" picture={iceBag} y={-72} scale={1.7} />,
  <Thing name="bottle" of="hotWaterBottle" y={-86} scale={1.1} />,
  <Prop name="umbrella" of="umbrella" isCentred size={170} />,
  <Prop name="sun" of="sun-with-face" isCentred size={170} />,
  <Thing name="box" of="iceFreezer" look="open" y={-70} scale={1.05} />,
  <Thing name="hotPot" of="hotPot" look="hot" y={-76} scale={0.84} />,
  <Prop name="snow" of="cloud-with-snow" isCentred size={180} />,
  <Prop name="spring" of="hot-springs" isCentred size={160} />,
];

const SNOW = {
  amount: 46,
  streams: true,
  life: [4, 6],
  speed: [150, 230],
  angle: -95,
  spread: 12,
  area: [400, 30],
  size: [10, 26],
  colors: [0xffffff],
} as const;

/** Above somebody who doesn't look well. */
const circles = (late: number) => {
  // The angle in radians at key `i`, where 12 keys make a full turn and `late` moves the start.
  // With `late` 2, key 0 is already a third of a turn on, at x -75 and y about 29.
  const round = (i: number) => (i / 12 + late / 6) * 2 * Math.PI;
  // Thirteen keys, not twelve: key 12 repeats the position of key 0, so the loop closes without a
  // jump.
  const way = (reach: number, of: (turn: number) => number) => Object.fromEntries(Array.from({ length: 13 }, (_, i) => [i, reach * of(round(i))]));
  return clip({ x: way(150, Math.cos), y: way(34, Math.sin) }, { loops: true, onTop: true });
};

/**
 * The three vultures share one place. Their `late` of 0, 2 and 4 sets them a third of a turn apart
 * and also shrinks them, to 1, about 0.78 and about 0.56.
 */
export const scene = (
  <LevelRoot name="651_lv_2" panel="651_2">
    <LevelCtrl />
    <RunnerRoad
      side="desert"
      light="day"
      hint="按住病床，左右拖"
      hero={<Bed />}
      counter={<CounterSign name="weightcountui" y={352} w={250} goal="到1000" />}
      {...{ falling, signs }}
    >
      <Sprite picture={peak} x={-252} y={236} />
      <Sprite name="snowed" picture={snowed} active={false} y={236} />
      <Sprite picture={shimmer} y={190}>
        <ClipPlayer usual="float" auto />
      </Sprite>
      {[0, 2, 4].map((late) => (
        <Sprite picture={vulture} x={-130} y={500} scale={1 - late / 9}>
          <ClipPlayer clips={{ circles: circles(late) }} auto />
        </Sprite>
      ))}
      <Thing name="suitcase" of="suitcase" x={-312} y={-236} scale={0.66} />
      <Figure name="nurse" who="neighbour" costume="nurse" x={-292} y={-130} scale={0.56} />
      {/* Wherever the bed is steered, the doctor's face is up there. */}
      <node y={-70} width={640} height={120}>
        <KeptFree />
      </node>
    </RunnerRoad>
    <Particles name="snowfall" of={SNOW} active={false} y={760} />
    <Figure name="gardener" who="neighbour" costume="nurse" pose="carry" facing="left" active={false} x={226} y={-400}>
      <BubbleAt place="map/voice" />
      <Prop of="potted-plant" size={120} isCentred>
        <Worn on="chest" />
      </Prop>
    </Figure>
    <End />
  </LevelRoot>
);
