import { TONES } from 'art/palette';
import { box } from 'art/svg';
import { Drawn } from './Drawn';
import { GuideHand } from './GuideHand';
import { SpeechBubble } from './SpeechBubble';

/** What people say, and the guiding hand. */
export const scene = (
  <node name="bubbles">
    <Drawn art={box(-362, -900, 724, 1800, TONES.cream.dark)} />
    <SpeechBubble form="narrator" text="第二天早上……" y={570} />
    <SpeechBubble text="今天谁来做家务？" speaker="桂香" x={-240} y={350} />
    <SpeechBubble text="我才不要洗碗！作业还没写完呢。" speaker="豆豆" x={260} y={280} />
    <SpeechBubble text="啊？" speaker="老李" x={-300} y={170} />
    <SpeechBubble form="thought" text="冰箱里好像有动静" x={60} y={60} />
    <SpeechBubble form="shout" text="着火啦！" size={44} x={-170} y={-130} />
    <SpeechBubble text="下面有人吗？" speaker="阿飘" below x={210} y={-60} />
    <SpeechBubble form="thought" text="谁在上面说话" below x={-200} y={-230} />
    <GuideHand name="tap" x={220} y={-320} />
    <node name="to" x={40} y={-420} />
    <node name="from" x={-260} y={-440} />
    <GuideHand from="../from" to="../to" />
  </node>
);
