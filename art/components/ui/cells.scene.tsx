import { TONES } from 'art/palette';
import { box } from 'art/svg';
import { Choice } from './Choice';
import { Drawn } from './Drawn';
import { FindRing } from './FindRing';
import { LevelCell } from './LevelCell';
import { Cross, Star, Tick } from './marks';
import { Portrait } from './Portrait';
import { SignInCell } from './SignInCell';

/** Cells, answers, faces and marks. */
export const scene = (
  <node name="cells">
    <Drawn art={box(-362, -900, 724, 1800, TONES.cream.dark)} />
    <LevelCell no={12} title="谁偷吃了蛋糕" state="passed" x={-176} y={450} />
    <LevelCell no={113} title="夜半敲门声" isNew x={176} y={450} />
    <LevelCell no={14} title="排队三百年" isSoon x={-176} y={66} />
    <LevelCell no={15} title="阿飘怕黑" state="locked" x={176} y={66} />
    <SignInCell day="第1天" prize="coin" amount="×50" state="taken" x={-264} y={-226} />
    <SignInCell day="第2天" prize="light-bulb" amount="×1" state="today" x={-98} y={-226} />
    <SignInCell day="第3天" prize="high-voltage" amount="×5" x={68} y={-226} />
    <Portrait who="guard" mood="smug" title="老李" d={116} x={252} y={-210} />
    <Choice text="假装睡着" w={420} x={-134} y={-370} />
    <Choice letter="B" state="right" text="打开门看看" w={420} x={-134} y={-478} />
    <Choice letter="C" state="wrong" text="大声唱歌" w={420} x={-134} y={-586} />
    <Tick x={146} y={-380} />
    <Cross x={236} y={-380} />
    <FindRing x={190} y={-490} />
    <Star x={146} y={-590} />
    <Star won={false} x={236} y={-590} />
  </node>
);
