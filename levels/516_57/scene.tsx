import { Figure, Thing } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { CounterSign } from 'kits/runner/CounterSign';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv516_57_LevelCtrl as LevelCtrl } from './controller';
import { books, carBack, carFront, dancing } from './drawings';
import { Study, Won } from './ending';

const hums = clip({ y: { 0.09: [3, 'sineInOut'], 0.18: 0 } }, { loops: true, onTop: true });

const hero = (
  <node name="car">
    <ClipPlayer clips={{ hums }} auto />
    <Sprite picture={carBack} />
    {books.map((picture, i) => (
      <Sprite name={`book${i}`} picture={picture} active={false} y={56 + i * 20} />
    ))}
    <Figure name="hero" who="teacher" pose="ride" mood="sleepy" shadow={false} y={52} scale={0.72}>
      <BubbleAt place="map/scenery/words" />
    </Figure>
    <Sprite name="hood" picture={carFront} />
  </node>
);

const falling = [
  <Falling name="shu" tone="green">
    <Thing of="textbook" y={-52} scale={1} />
  </Falling>,
  <Falling name="shouji" tone="red">
    <Sprite picture={dancing} scale={0.76} angle={-6} />
  </Falling>,
];

export const scene = (
  <LevelRoot name="516_lv_57" panel="516_57">
    <LevelCtrl />
    <RunnerRoad
      catches={130}
      side="desk"
      light="evening"
      hint="按住老师，左右拖"
      counter={<CounterSign name="weightcountui" y={352} w={210} goal="低于250出局" />}
      {...{ hero, falling }}
    >
      <node name="words" x={-200} y={96} />
    </RunnerRoad>
    <Study />
    <Won />
  </LevelRoot>
);
