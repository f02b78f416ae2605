/*
 * Builds the road with the boy and his plant on a skateboard, the bucket at the side, granny's two
 * places and both endings. Nearly all the action comes from elsewhere: the cues in garden.ts and
 * controller.ts name a node and a clip, a picture by its index, or whether something is shown, so
 * the names here are what ties them together. Things that appear for a moment, such as the bib,
 * the drool and the pour, start inactive, and their clips switch them on and off again.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { CounterSign } from 'kits/runner/CounterSign';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Noise } from 'kits/story/Noise';
import { BubbleAt } from 'kits/story/Speech';
import { lv544_2_LevelCtrl as LevelCtrl } from './controller';
import { bib, board, bucket, lid, roof, stench } from './drawings';
import { End, Wings } from './ending';
import { BOARD } from './garden';
import { stages } from './plant';
import { vessels } from './vessels';

/**
 * The names are those that items in garden.ts gives as prename: the droplet adds 2 and the pepper
 * takes 2 away.
 */
const falling = [
  <Falling name="dj-1" tone="sky">
    <Prop of="droplet" size={92} isCentred />
  </Falling>,
  <Falling name="dj-2" tone="red">
    <Prop of="hot-pepper" size={92} isCentred />
  </Falling>,
];

/**
 * The keys have to match the names of the gates in garden.ts letter for letter. The type takes any
 * string as a key, so a misspelt one passes the compiler.
 */
const ADVICE: Readonly<Record<string, Markup>> = {
  浇水: <Thing of="sprayBottle" look="spraying" y={-60} scale={1.1} />,
  浇酱油: <Thing of="seasoning" look="soy" y={-66} scale={1.1} />,
  松土: <Thing of="farmTool" look="rake" y={-84} scale={0.68} />,
  撒孜然: <Thing of="seasoning" look="pepper" y={-66} scale={1.1} />,
  照灯: <Thing of="deskLamp" look="on" x={-30} y={-66} />,
  上烤架: <Thing of="bonfire" y={-70} scale={0.95} />,
  捉虫: <Prop of="bug" size={120} isCentred />,
  裹面粉: <Thing of="grainSack" look="open" tone="white" y={-64} />,
  搭架子: <Prop of="ladder" size={136} isCentred />,
  串签子: <Prop of="oden" size={130} isCentred />,
  盖草帘: <Thing of="bambooHat" y={-34} />,
  盖锅盖: <Thing of="cookingPot" look="lidded" y={-60} />,
  唱首歌: <Prop of="musical-notes" size={120} isCentred />,
  尝一口: <Prop of="mouth" size={120} isCentred />,
};
/**
 * Each picture is wrapped in a node that bears its key as a name. The scale of 1.25 belongs to the
 * wrapper and multiplies the picture's own size, so the ladder of 136 comes out at 170.
 */
const signs = Object.entries(ADVICE).map(([name, picture]) => (
  <node name={name} scale={1.25}>
    {picture}
  </node>
));

/** Twice, from high above down to the roots. */
const falls = clip(
  {
    active: { 0: true, 1.2: false },
    y: { 0: 0, 0.55: [-340, 'quadIn'], 0.6: 0, 1.15: [-340, 'quadIn'] },
    opacity: { 0: 0, 0.1: 1, 0.45: 1, 0.55: 0, 0.6: 0, 0.7: 1, 1.05: 1, 1.15: 0 },
  },
  { onTop: true },
);

/**
 * Pops up in a quarter of a second, stays until 1.5 and has shrunk and gone by 1.8, ready for the
 * next wrong gate.
 */
const tied = clip({ active: { 0: true, 1.8: false }, scale: { 0: 0.2, 0.25: [0.86, 'backOut'], 1.5: 0.86, 1.8: 0.2 } }, { onTop: true });

/** From his mouth down to its roots. */
const drips = clip(
  {
    active: { 0: true, 3.6: false },
    scale: { 0: 0.2, 0.6: 1, 1.2: 0.2, 1.8: 1, 2.4: 0.2, 3: 1 },
    x: { 0: 0, 0.6: 0, 1.1: [44, 'linear'], 1.2: 0, 1.8: 0, 2.3: [44, 'linear'], 2.4: 0, 3: 0, 3.5: 44 },
    y: { 0: 0, 0.6: -8, 1.1: [-64, 'quadIn'], 1.2: 0, 1.8: -8, 2.3: [-64, 'quadIn'], 2.4: 0, 3: -8, 3.5: [-64, 'quadIn'] },
  },
  { onTop: true },
);

/**
 * Vessel and plant each hold all their pictures at once, with only index 0 active; a band picks
 * another by that index. The plant starts 62 above the board, and from then on the bands set its
 * height to suit the vessel. The wings wait for stage 6. The bucket is dropped on bed, found by
 * the path map/role/body/growth/bed, so neither growth nor bed can be renamed without changing the
 * Draggable. The box reaches 510 up from the ground, which is why the tall plant's crown counts as
 * a hit.
 */
const hero = (
  <node name="growth" scale={0.92}>
    <Sprite picture={board} />
    <Figure name="hero" who="boy" pose="sitHug" shadow={false} x={-62} y={BOARD + 14} scale={0.8}>
      <BubbleAt place="map/voice" />
    </Figure>
    <Wings name="wings" active={false} y={330} scale={0.7} />
    <node name="vessel" x={22} y={BOARD}>
      {vessels.map(({ picture }, i) => (
        <Sprite name={`${i}`} picture={picture} active={!i} />
      ))}
    </node>
    <node name="plant" x={22} y={BOARD + 62}>
      {stages.map((picture, i) => (
        <Sprite name={`${i}`} picture={picture} active={!i} />
      ))}
    </node>
    <Sprite name="bib" picture={bib} active={false} x={22} y={BOARD + 82}>
      <ClipPlayer clips={{ tied }} />
    </Sprite>
    <Noise name="cluck" text="咯！" x={120} y={270} />
    <node name="drool" active={false} x={-34} y={146}>
      <ClipPlayer clips={{ drips }} />
      <Prop of="droplet" size={54} isCentred />
    </node>
    <node name="pour" active={false} x={22} y={450}>
      <ClipPlayer clips={{ falls }} />
      {[-44, 0, 44].map((x, i) => (
        <Prop of="droplet" size={100} isCentred x={x} y={i === 1 ? -30 : 30} />
      ))}
    </node>
    <Sprite name="tipped" picture={bucket} active={false} x={124} y={500} angle={112} />
    {/* Whoever pours holds the bucket above the crown. */}
    <node name="bed" width={330} height={510} anchorY={0} />
  </node>
);

/**
 * Two hops, the second lower, with a tilt to either side. The last key at 0.8 only keeps the lid
 * still from 0.44 on, as a pause before the loop starts again.
 */
const dances = clip(
  { y: { 0.12: 22, 0.24: 0, 0.34: 14, 0.44: 0, 0.8: 0 }, angle: { 0.12: 12, 0.24: 0, 0.34: -10, 0.44: 0 } },
  { onTop: true, loops: true },
);
/**
 * Comes down from 90, holds the lid for a moment and is gone after 0.9 seconds; the controller
 * plays it when the bucket is wanted too early.
 */
const presses = clip({ active: { 0: true, 0.9: false }, y: { 0: 90, 0.25: [0, 'backOut'], 0.7: 0, 0.9: 90 } }, { onTop: true });
/**
 * The keys for x and y fall at different times, which makes the path wander. Both are back at 0 at
 * 1.4, so the loop closes without a jump.
 */
const buzz = clip({ x: { 0.4: 30, 0.9: -34, 1.4: 0 }, y: { 0.3: 18, 0.7: -8, 1.1: 22, 1.4: 0 } }, { onTop: true, loops: true });

/**
 * The bucket starts with dragging disabled and its stench hidden; the lid dances and the stench
 * appears when the controller's wakes are played. Granny is there twice: as the teller beside the
 * road at the start, and as the watcher on the roof, hidden until the talk is over. She and the
 * boy speak from the same place, map/voice. The hint is the very text that the tests wait for
 * before they steer, and the goal of 96 is written by hand, apart from the limit in the
 * controller. End adds both endings, inactive until gameEnd picks one.
 */
export const scene = (
  <LevelRoot name="544_lv_2">
    <LevelCtrl music="lv516_77_bgm" />
    <RunnerRoad
      isClear
      showsProgress
      side="market"
      light="day"
      hint="按住花盆，左右拖"
      counter={<CounterSign name="weightcountui" y={316} w={240} goal="到96" tone="green" />}
      {...{ hero, falling, signs }}
    >
      <Sprite picture={roof} x={246} y={322} scale={0.56} />
      <Figure name="watcher" who="granny" look={{ hat: 'straw' }} active={false} x={246} y={318} scale={0.34} />
    </RunnerRoad>
    {/* Wider than the bucket: stalls roll past behind it, and a thumb beside it doesn't mean them. */}
    <node name="Specialitem" x={-262} y={20} width={200} height={230} anchorY={0.11}>
      <Draggable enabled={false} onto={['map/role/body/growth/bed']} />
      <Sprite name="stench" picture={stench} active={false} y={110} />
      <Sprite picture={bucket} />
      <Sprite name="lid" picture={lid} y={96}>
        <ClipPlayer clips={{ dances }} />
      </Sprite>
      <Prop name="glove" of="gloves" size={90} active={false} y={104}>
        <ClipPlayer clips={{ presses }} />
      </Prop>
      {[-40, 44].map((x, i) => (
        <Prop of="fly" size={36} isCentred x={x} y={140 + i * 26}>
          <ClipPlayer clips={{ buzz }} auto />
        </Prop>
      ))}
    </node>
    <node name="startScene">
      <Figure name="teller" who="granny" look={{ hat: 'straw' }} pose="hips" x={200} y={-380} scale={0.94}>
        <BubbleAt place="map/voice" />
      </Figure>
    </node>
    <End />
  </LevelRoot>
);
