/*
 * Lays out the whole level as one tree: the controller, the road with the hero and the falling
 * things, the opening scene and the closing screen. Hardly anything here decides when it moves.
 * The controller and the reactions in the wardrobe reach nodes by name and start clips or switch
 * looks on them, so names are the contract between these files. The same woman stands here twice:
 * as "mother" in the opening, and as "granny" in the window, who stays inactive until the
 * controller's play switches her on.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, Particles, Sprite } from 'engine';
import { CounterSign } from 'kits/runner/CounterSign';
import { Gleaner } from 'kits/runner/Passers';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import {
  around,
  bare,
  behind,
  coat,
  heat,
  oneMore,
  pane,
  potato,
  puddle,
  quilt,
  sill,
  snowmen,
  station,
  stove,
  twice,
  warm,
  woolly,
} from './clothes';
import { lv516_53_LevelCtrl as LevelCtrl } from './controller';
import { End } from './ending';

/**
 * One round lasts 2: he tilts to 7 at 0.5, to -7 at 1.5, and rises by 10 at both extremes. Angle
 * and height end at 0, so the loop closes without a jump.
 */
const rolls = clip(
  { angle: { 0.5: [7, 'sineOut'], 1.5: [-7, 'sineInOut'], 2: 0 }, y: { 0.5: 10, 1: 0, 1.5: 10, 2: 0 } },
  { loops: true, onTop: true },
);
/**
 * The coat starts out inactive, so the clip has to switch it on at 0. It goes off again at 0.5,
 * just when the fade reaches 0, and is ready for the next throw.
 */
const flies = clip(
  {
    active: { 0: true, 0.5: false },
    x: { 0.5: -190 },
    y: { 0.5: [320, 'quadOut'] },
    angle: { 0.5: -200 },
    opacity: { 0.35: 1, 0.5: 0 },
  },
  { onTop: true },
);
/** A coat from the sky, and thanks for it. */
const LANDS = {
  './bare': { active: { 0: true, 0.75: false } },
  './new': { active: { 0: false, 0.4: true, 0.75: false }, y: { 0.4: 420, 0.75: [0, 'quadIn'] }, angle: { 0.4: 160, 0.75: 0 } },
  './coat': { active: { 0: false, 0.75: true }, angle: { 0.75: 0, 0.9: 12, 1.1: -12, 1.3: 12, 1.5: 0 }, scaleY: { 0.75: 0.8, 0.95: [1, 'backOut'] } },
} as const;
/** It was meant well. */
const SINKS = {
  './warm': { scaleY: { 0.5: 1, 1.3: [0.62, 'quadInOut'] }, scaleX: { 0.5: 1, 1.3: [1.16, 'quadInOut'] } },
  './puddle': { scale: { 0: 0, 0.4: 0, 1.3: 1.1 } },
  './tea': { angle: { 0.3: 0, 0.5: 40 }, x: { 0.3: 0, 0.5: -36 }, y: { 0.5: 0, 1.3: -52 } },
} as const;
/**
 * With these speeds and lives a flake covers between 120 × 6 = 720 and 190 × 9 = 1710.
 */
const SNOW = {
  amount: 22,
  streams: true,
  life: [6, 9],
  speed: [120, 190],
  angle: -100,
  spread: 14,
  area: [420, 20],
  size: [8, 24],
  colors: [0xffffff],
} as const;

/**
 * The children of "behind" and "around" carry the names that the wardrobe's bands pass as looks,
 * and both get the same one, so that he sits between two halves of one wrapping. "ball" is shown
 * at first, to fit the starting weight. The children of "mmpf" are named after the warm items for
 * the same reason. "tenth" stands outside "clad", so the rolling doesn't swing it while it waits.
 */
const hero = [
  <node name="clad">
    <ClipPlayer clips={{ rolls }} auto />
    <node name="behind">
      <node name="none" active={false} />
      <node name="quilt" active={false} />
      <Sprite name="barrel" picture={behind.barrel} active={false} />
      <Sprite name="ball" picture={behind.ball} />
    </node>
    <Figure name="hero" who="father" look={{ hat: 'beanie' }} mood="weepy" pose="prim" scale={0.8}>
      <BubbleAt place="map/voice" />
    </Figure>
    <node name="around">
      <node name="none" active={false} />
      {Object.entries(around).map(([name, picture]) => (
        <Sprite name={name} picture={picture} active={name === 'ball'} />
      ))}
    </node>
    <Sprite name="shed" picture={coat} active={false} y={130}>
      <ClipPlayer clips={{ flies }} />
    </Sprite>
    <Sprite name="twice" picture={twice} active={false} y={276} />
    <node name="mmpf" active={false} y={216} scale={1.3}>
      <Sprite name="hanbao" picture={oneMore} />
      <Sprite name="ji" picture={quilt} />
      <Sprite name="kel" picture={woolly} scale={0.95} />
    </node>
  </node>,
  <Sprite name="tenth" picture={oneMore} x={-128} y={94} scale={1.2} />,
];

/**
 * Each name equals a prename in the wardrobe's items, which holds what the thing does to the
 * weight. Red ones add and green ones subtract: "kel" is +5, "yaling" is -10. A new item needs an
 * entry in both places.
 */
const falling = [
  <Falling name="hanbao" tone="red">
    <Sprite picture={oneMore} />
  </Falling>,
  <Falling name="ji" tone="red">
    <Sprite picture={quilt} />
  </Falling>,
  <Falling name="kel" tone="red">
    <Sprite picture={woolly} scale={0.95} />
  </Falling>,
  <Falling name="ningm" tone="green">
    {/* The mug that a snowman gets if he misses it: a white cup on a bright disc looks like an eye. */}
    <Thing of="enamelMug" look="tea" shadow={false} x={-6} y={-44} scale={0.86} />
    <Sprite picture={heat} y={26} />
  </Falling>,
  <Falling name="yaling" tone="green">
    <Sprite picture={potato} />
  </Falling>,
];

/**
 * Order matters at the window: granny comes after the pane and before the sill, so she stands
 * between them. "granny" and "stove" are also where the items say they come from. In "dressed",
 * the children of "coat" are named by index because the bands choose 0, 1 or 2 as its look; only
 * the first is shown at the start.
 */
export const scene = (
  <LevelRoot name="516_lv_53" panel="516_53">
    <LevelCtrl />
    <RunnerRoad
      side="snow"
      light="morning"
      hint="按住爸爸，左右拖"
      counter={<CounterSign name="weightcountui" y={340} goal="到100" />}
      {...{ hero, falling }}
    >
      <Thing of="cottage" x={-236} y={232} scale={0.82} />
      <Sprite picture={pane} x={-236} y={262} />
      <Figure name="granny" who="granny" mood="happy" active={false} shadow={false} x={-236} y={196} scale={0.46} />
      <Sprite picture={sill} x={-236} y={262} />
      <Sprite picture={station} y={236} scale={0.74} />
      <Sprite name="stove" picture={stove} x={250} y={196}>
        <Prop of="hot-springs" size={60} y={126}>
          <ClipPlayer usual="float" auto />
        </Prop>
      </Sprite>
      <Gleaner name="dressed" moves={LANDS}>
        <Sprite name="bare" picture={bare} />
        <Sprite name="new" picture={coat} y={70} scale={1.2} />
        <node name="coat">
          {snowmen.map((picture, i) => (
            <Sprite name={`${i}`} picture={picture} active={!i} />
          ))}
        </node>
      </Gleaner>
      <Gleaner name="drinker" moves={SINKS}>
        <Sprite name="puddle" picture={puddle} />
        <Sprite name="warm" picture={warm} />
        <Thing name="tea" of="enamelMug" look="tea" x={92} y={98} scale={0.9} />
      </Gleaner>
      <Particles of={SNOW} y={780} />
    </RunnerRoad>
    <node name="startScene">
      <Figure name="mother" who="granny" pose="offer" mood="happy" x={-276} y={-400}>
        <BubbleAt place="startScene/words" />
      </Figure>
      <node name="words" x={-190} y={-20} />
    </node>
    <End />
  </LevelRoot>
);
