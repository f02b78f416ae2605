/*
 * Assembles the level as one tree: the controller and the find systems, three tasks with a room
 * each, then the question, the close-ups and the inactive closing picture. The tasks hold the
 * labels and the cast, while the rooms hold the things themselves. The two sides meet only through
 * numbers, so both have to be changed together.
 */
import { Prop, Thing } from 'art/components';
import { Sprite } from 'engine';
import { FindSystems } from 'kits/find/FindSystems';
import { ANI } from 'kits/find/Icon2Scale';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Question, Task } from 'kits/tasks/Task';
import { CloseUps } from './closeups';
import { LevelCtrl_77_62 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Reversed } from './ending';
import { Birthday, Breakfast, Gala } from './rooms';

/**
 * Titles and icons follow the order of the clues, five to a task: the third title of task 1 is
 * clue 5 + 3 = 8, the lunch box. The no of a cast member is that of a Shadow in the same room,
 * whatever the order in the list. In the question, each half node is 160 wide and they meet at x
 * 0, on the tear; the heart's half of 114 at scale 1.4 is just as wide.
 */
export const scene = (
  <LevelRoot name="77_lv_62">
    <LevelCtrl />
    <FindSystems scene="question" aniType={ANI.straight} />
    <Task
      no={0}
      titles={['勺子', '蜂蜜', '奶瓶', '枕头', '课表']}
      cast={[
        { no: 1, who: 'father' },
        { no: 3, who: 'boy', mood: 'puzzled' },
        { no: 2, who: 'mother' },
      ]}
      icons={[
        <Sprite picture={art.ladle} scale={0.42} />,
        <Prop of="honey-pot" size={52} isCentred />,
        <Prop of="baby-bottle" size={54} isCentred />,
        <Thing of="pillow" scale={0.42} y={-14} />,
        <Prop of="spiral-calendar" size={50} isCentred />,
      ]}
    >
      <Birthday />
    </Task>
    <Task
      no={1}
      titles={['作业', '面包', '饭盒', '旺财', '爸爸']}
      cast={[
        { no: 5, who: 'boy', mood: 'sleepy' },
        { no: 4, who: 'mother' },
      ]}
      icons={[
        <Sprite picture={art.sums} scale={0.36} />,
        <Sprite picture={art.toast} scale={0.3} y={-20} />,
        <Prop of="poultry-leg" size={52} isCentred />,
        <Prop of="dog-face" size={52} isCentred />,
        <Sprite picture={art.hole} scale={0.18} />,
      ]}
    >
      <Breakfast />
    </Task>
    <Task
      no={2}
      titles={['金蛋', '鸭子', '盘子', '拍照', '奖杯']}
      cast={[
        { no: 7, who: 'mother', mood: 'smug' },
        { no: 6, who: 'father', mood: 'smug' },
      ]}
      icons={[
        <Sprite picture={art.egg} scale={0.32} />,
        <Thing of="rubberDuck" scale={0.5} y={-22} />,
        <Sprite picture={art.plates} scale={0.3} />,
        <Prop of="camera" size={52} isCentred />,
        <Prop of="trophy" size={52} isCentred />,
      ]}
    >
      <Gala />
    </Task>
    <Question y={330} answersAt={-186}>
      <Sprite picture={art.question} scale={1.4} />
      <node name="fatherHalf" x={-80} y={-20} width={160} height={280} />
      <node name="motherHalf" x={80} y={-20} width={160} height={280} />
    </Question>
    <CloseUps />
    <Reversed />
  </LevelRoot>
);
