/*
 * Lays out the level: the pool with the boss on its surface, the board with its two trays, the
 * heroine on the bottom and, switched off until the game is over, both endings. Little happens
 * here by itself. The controller gets its main nodes by name, and the cues in the steps find
 * theirs the same way, so a renamed node has to be renamed there too. TOP and HER fix the surface
 * and the bottom, and the distance between them, 676, is handed to Diver.
 */
import { Figure, Prop, Road, Thing, Worn } from 'art/components';
import { held } from 'art/figure';
import { ClipPlayer, clip, Particles, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Diver } from 'kits/swap/afloat';
import { Board } from 'kits/swap/Board';
import { Slots, Sparks, SwipeArea } from 'kits/swap/parts';
import { lv516_65_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Caught, EYES, Eyes, Office } from './ending';

/** The surface, and where she stands on the bottom. */
const [TOP, HER] = [206, -470];

/** As on the moon; the head is always a little late. */
const drifts = (way: 1 | -1) =>
  clip(
    { y: { 0.25: [70, 'quadOut'], 0.8: [0, 'quadIn'] }, angle: { 0.2: [16 * way, 'quadOut'], 0.6: [-6 * way, 'sineInOut'], 1: [0, 'sineInOut'] } },
    { onTop: true },
  );
/**
 * The bubbles that rise from her. They are off at first and are switched on by cues, under the
 * name `sy`, when she misses a board and in two of the light choices.
 */
const column = {
  amount: 30,
  streams: true,
  life: [1, 1.6],
  speed: [300, 460],
  angle: 90,
  spread: 7,
  area: [56, 8],
  size: [14, 44],
  grows: 1.3,
} as const;

/**
 * What starts with `active={false}` waits for its cue: the things under `ground` for the heavy
 * choices that land there, and `duck`, `plank`, `balloon` and `hooked` for the light ones that
 * lift her. Those four lie inside Diver so that they travel with her. The eyes are named by their
 * index in EYES, which the controller counts on. The two drifts rise by the same 70 and differ in
 * the lean alone: 16 and then -6 degrees one way, -16 and then 6 the other.
 */
export const scene = (
  <LevelRoot name="516_lv_65" panel="516_65">
    <LevelCtrl dropNode="dropNode" role="role" TouchNode="TouchNode" end="end" music="lv516_kb" />
    <Road side="city" light="afternoon" />
    <Sprite name="pool" picture={art.pool} y={TOP} />
    {EYES.map(([x, y], i) => (
      <Eyes name={`eyes${i}`} x={x} y={y} active={false} />
    ))}
    <node name="role2" x={-222} y={TOP - 80}>
      {/* He has no idea who is down there, and is not happy for her. */}
      <Figure
        name="boss"
        who="boss"
        look={{ extras: ['watch', 'swimRing'] }}
        hold={{ R: 'loudhailer' }}
        pose="sitRaise"
        mood="smug"
        heeds={false}
        scale={0.86}
      />
    </node>
    <Figure
      name="jingcha"
      who="granny"
      costume="swim"
      look={{ hat: 'shower', hold: { R: held('telephone', 104) } }}
      mood="shocked"
      x={130}
      y={TOP + 30}
      scale={0.7}
      active={false}
    />
    <node name="ground">
      <Prop name="rock" of="rock" size={170} x={-262} y={-440} active={false} />
      <Thing name="safe" of="safe" x={262} y={-440} scale={1.1} active={false} />
      <Prop name="printer" of="printer" size={150} x={-250} y={-512} active={false}>
        <Sprite picture={art.jam} y={36} scale={0.76} />
      </Prop>
      <Prop name="files" of="file-cabinet" size={190} x={150} y={-420} active={false} />
    </node>
    <SwipeArea hint="左右滑，抱重的" />
    <node name="dropNode" y={-90}>
      <Board seconds={3} size={0.72} from={130} bounces />
      <Sprite picture={art.ropes} y={292} />
      <Slots apart={166} y={146} />
      <Sprite picture={art.trays} y={36} />
    </node>
    <node name="role" y={HER}>
      <Particles name="sy" of={column} opacity={190} active={false} />
      <Diver surface={TOP - HER}>
        <ClipPlayer clips={{ drifts: drifts(1), driftsBack: drifts(-1) }} />
        <Thing name="duck" of="rubberDuck" scale={2.2} active={false} />
        <Sprite name="plank" picture={art.items.table} scale={1.5} y={-70} active={false} />
        <Sprite name="balloon" picture={art.items.ball} y={476} active={false} />
        <Sprite name="hooked" picture={art.items.packet} x={134} y={200} scale={0.7} active={false} />
        <Sparks />
        <Figure name="hero" who="heroine" look={art.DIVER} mood="stuffed" scale={0.86}>
          <Thing name="pass" of="workPass" x={34} y={34} scale={0.44} angle={150}>
            <Worn on="chest" />
            <ClipPlayer usual="sway" auto />
          </Thing>
        </Figure>
        <Sprite name="burden" picture={art.burden} y={-10} active={false} />
      </Diver>
    </node>
    <node name="end" active={false}>
      <Office />
      <Caught />
    </node>
  </LevelRoot>
);
