/*
 * Puts the level together under one root: controller, halls, entrance with the guard, cards and
 * the final picture. The list `rooms` feeds both Entrance and Cards, so the two can't disagree
 * about a hall. The beam and the warm picture start inactive and wait for a cue.
 */
import { Figure, Prop } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Cards, Entrance } from 'kits/dress/Entrance';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { KeptFree } from 'kits/story/Speech';
import { lv327_56_LevelCtrl as LevelCtrl } from './controller';
import { Dinosaur, dinosaur, Helmet, Mummy, pyjamas, warrior } from './costumes';
import * as art from './drawings';
import { Bill } from './ending';
import { Halls } from './halls';

/**
 * Each picture is the finished exhibit, with its costume part shown from the start. Pose and mood
 * repeat the last cue of the hall when it is played in the order of the answer, such as crossed
 * and smug for the girl, so change them together with rooms.ts.
 */
const rooms = [
  {
    plate: '一号厅',
    title: '木乃伊　三千岁　勿喂',
    picture: (
      <Figure who="girl" look={pyjamas.girl} pose="crossed" mood="smug" scale={1.12} light="day">
        <Mummy shown />
      </Figure>
    ),
  },
  {
    plate: '二号厅',
    title: '陶俑　两千岁　勿逗',
    picture: (
      <Figure who="father" look={warrior} pose="sentry" mood="smug" scale={0.94} light="day">
        <Helmet shown />
      </Figure>
    ),
  },
  {
    plate: '三号厅',
    title: '霸王龙　一亿岁　勿拔牙',
    picture: (
      <Figure who="grandpa" look={dinosaur} pose="haunt" mood="laughing" scale={0.94} light="day">
        <Dinosaur shown />
      </Figure>
    ),
  },
];

/**
 * The clip switches the beam on itself, since its node starts inactive. The angle is given twice
 * as -34, at 0 and at 0.5, to hold the beam still while it fades in; then it swings by 24 to -10
 * at 1.1.
 */
const wanders = clip({ active: { 0: true }, opacity: { 0: 0, 0.2: 255 }, angle: { 0: -34, 0.5: -34, 1.1: [-10, 'sineInOut'] } });

/** What grandfather has reckoned, before the hall where it leads. */
const Evening = (): Markup => (
  <node name="startScene">
    <Sprite name="thought" picture={art.thought} x={112} y={352} scale={0.62}>
      <KeptFree />
    </Sprite>
  </node>
);

/**
 * Siblings further down are drawn over earlier ones: the beam comes after the entrance to lie over
 * the door, and Bill comes last to cover everything once it is active.
 */
export const scene = (
  <LevelRoot name="327_lv_56" panel="327_56">
    <LevelCtrl />
    <Halls />
    <Entrance x={-70} tone="blue" light="night" rooms={rooms}>
      <Figure name="role1" who="guard" x={-140} y={6} hold={{ R: 'flashlight' }} light="day">
        <Guises
          of={{
            knocks: { move: 'strike' },
            waits: { mood: 'bored' },
            passes: { mood: 'sleepy' },
            rejects: { mood: 'shocked' },
            leaves: { facing: 'left', move: 'walk' },
          }}
        />
      </Figure>
    </Entrance>
    <Sprite name="beam" picture={art.beam} x={-118} y={36} active={false}>
      <ClipPlayer clips={{ wanders }} />
      {/* His own is cut off by the frame of the door. */}
      <Prop of="flashlight" size={84} isCentred x={4} angle={-135} />
    </Sprite>
    <Sprite name="warm" picture={art.warm} x={66} y={250} scale={0.5} active={false} />
    <Evening />
    <Cards rooms={rooms} />
    <Bill />
  </LevelRoot>
);
