import { Figure, Prop, Room, Thing } from 'art/components';
import { Veil } from 'art/components/ui/Veil';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Cards, Entrance } from 'kits/dress/Entrance';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv327_56_LevelCtrl as LevelCtrl } from './controller';
import { Dinosaur, dinosaur, Helmet, Mummy, pyjamas, warrior } from './costumes';
import * as art from './drawings';
import { Bill } from './ending';
import { Halls } from './halls';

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

const wanders = clip({ active: { 0: true }, opacity: { 0: 0, 0.2: 255 }, angle: { 0: -34, 0.5: -34, 1.1: [-10, 'sineInOut'] } });

const Evening = (): Markup => (
  <node name="startScene">
    <Room wall="plain" tone="sand" floor="stone" light="evening">
      <Figure name="watchman" who="guard" x={170} y={-130} scale={0.86} />
    </Room>
    <Sprite picture={art.thought} x={40} y={310} />
    <Figure name="father" who="father" look={pyjamas.father} mood="scared" x={-236} y={-394} scale={1.4} active={false} />
    <Figure name="girl" who="girl" look={pyjamas.girl} mood="cheeky" x={216} y={-394} scale={1.56} active={false} />
    <Figure who="grandpa" look={pyjamas.grandpa} mood="smug" pose="hush" x={0} y={-394} scale={1.6} />
    <Sprite picture={art.bench} y={-440} />
    <Sprite picture={art.closed} x={70} y={-284} scale={0.86} />
    <Prop of="teapot" size={120} x={-120} y={-206} light="day" />
    {[-220, 0, 220].map((x) => (
      <Thing of="slippers" tone="blue" {...{ x }} y={-540} light="day" />
    ))}
    <Veil name="dark" active={false} opacity={150} />
  </node>
);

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
    <Sprite name="beam" picture={art.beam} x={-120} y={24} active={false}>
      <ClipPlayer clips={{ wanders }} />
    </Sprite>
    <Cards rooms={rooms} />
    <Bill />
    <Evening />
  </LevelRoot>
);
