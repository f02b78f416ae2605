import { Figure } from 'art/components';
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import { type Markup, Sprite } from 'engine';
import { horns, night, toothbrush } from './living';
import { bedroom } from './villa';

/** Something with two horns stands behind them, and wants to brush its teeth. */
export const Goodnight = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={bedroom} />
    <Sprite picture={night} y={60} />
    <Sprite name="shadow" picture={horns} y={230} scaleX={0.94} />
    <Figure who="zombie" mood="scared" pose="carry" hold="teddy-bear" x={-238} y={-390} scale={1.08} />
    <Figure who="ghost" mood="scared" pose="stand" x={262} y={-380} scale={1.08} />
    <Figure name="girl" who="girl" costume="pyjamas" look={{ sewn: [toothbrush] }} mood="asleep" pose="stand" x={14} y={-420} scale={1.2} />
    <SpeechBubble x={40} y={-60} text="爸、妈，晚安……" />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
