/*
 * Puts the level together as one tree. The controller and the find system come first under the
 * root, followed by three tasks that each wrap one room from rooms.tsx. After them come the
 * question, the close-ups and the ending, whose node starts inactive.
 */
import { Prop, Thing } from 'art/components';
import { Sprite } from 'engine';
import { FindSystems } from 'kits/find/FindSystems';
import { ANI } from 'kits/find/Icon2Scale';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Question, Task } from 'kits/tasks/Task';
import { CloseUps } from './closeups';
import { LevelCtrl_316_12 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Show } from './ending';
import { Later, Sight, Tonight } from './rooms';

/**
 * Titles and icons go by position and follow the numbers in rooms.tsx, five to a task: the third
 * title of task 1 is number 5 + 3 = 8, the bed. Reordering one list alone would put a picture
 * beside the wrong word. Cast numbers repeat the "no" of the shadows, so 7 means grandpa3 in
 * Sight. Paths in rooms.tsx, such as task1/task1view/picture/left, contain the task's number as
 * well.
 */
export const scene = (
  <LevelRoot name="316_lv_12">
    <LevelCtrl />
    <FindSystems scene="question" aniType={ANI.straight} />
    <Task
      no={0}
      titles={['鞋带', '跑鞋', '钱包', '没电', '日程']}
      cast={[
        { no: 1, who: 'boss' },
        { no: 3, who: 'girl' },
        { no: 2, who: 'grandpa' },
      ]}
      icons={[
        <Sprite picture={art.bows} scale={0.7} />,
        <Sprite picture={art.shoe} x={-22} scale={0.7} />,
        <Thing of="wallet" look="shut" scale={0.42} y={-20} />,
        <Thing of="phone" look="lowBattery" scale={0.3} y={-28} />,
        <Prop of="page-facing-up" size={50} isCentred />,
      ]}
    >
      <Tonight />
    </Task>
    <Task
      no={1}
      titles={['车里', '窗帘', '转盘', '金表', '墙洞']}
      cast={[
        { no: 5, who: 'girl' },
        { no: 4, who: 'grandpa', mood: 'sleepy' },
      ]}
      icons={[
        <Prop of="mushroom" size={50} isCentred />,
        <Thing of="curtain" look="closed" scale={0.16} y={26} />,
        <Sprite picture={art.bed} scale={0.2} />,
        <Sprite picture={art.goldWatch} scale={0.54} />,
        <Sprite picture={art.hole} scale={0.4} />,
      ]}
    >
      <Later />
    </Task>
    <Task
      no={2}
      titles={['存钱', '门票', '盘子', '拍照', '孵蛋']}
      cast={[
        { no: 7, who: 'grandpa', mood: 'angry' },
        { no: 6, who: 'boss', mood: 'angry' },
      ]}
      icons={[
        <Thing of="piggyBank" scale={0.42} y={-22} />,
        <Prop of="admission-tickets" size={52} isCentred />,
        <Sprite picture={art.plates} scale={0.3} />,
        <Prop of="camera" size={52} isCentred />,
        <Thing of="hen" look="sits" scale={0.34} y={-24} />,
      ]}
    >
      <Sight />
    </Task>
    <Question y={306} answersAt={-140}>
      <Sprite picture={art.question} />
    </Question>
    <CloseUps />
    <Show />
  </LevelRoot>
);
