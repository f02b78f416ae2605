import { Figure, Prop, Room, Worn } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { WallPieces } from './wall';

/** It is the best worker he has. */
export const Promoted = (): Markup => (
  <node name="promoted" active={false}>
    <Room wall="plain" tone="sky" floor="carpet" light="evening" y={60} />
    <Sprite picture={art.exit} x={-250} y={-20} scale={2} />
    <Sprite picture={art.exitSign} x={-240} y={500} scale={1.3} />
    <node x={-136} y={-380} scale={1.6}>
      <Figure who="charmer" costume="flashy" look={{ dyes: { shoes: 'yellow' } }} mood="smug" pose="sentry" scale={0.92}>
        <Sprite picture={art.helmet} y={122}>
          <Worn />
        </Sprite>
      </Figure>
      <WallPieces isWhole />
      <Sprite picture={art.rosette} x={-84} y={196} scale={0.66} />
    </node>
    <Figure who="boss" mood="happy" pose="salute" facing="left" x={222} y={-390} scale={1.42} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/** Five minutes last until midnight. */
export const Stays = (): Markup => (
  <node name="failureScreen" active={false}>
    <Room wall="plain" tone="violet" floor="carpet" light="night" />
    <Prop name="late" of="six-oclock" size={260} isCentred x={200} y={360} />
    <Sprite name="midnight" picture={art.midnight} x={200} y={530} active={false} />
    <Figure name="asking" who="boss" mood="laughing" pose="wave" x={-70} y={-720} scale={2.7}>
      <BubbleAt place="failureScreen/words" />
    </Figure>
    <node name="words" x={-200} y={236} />
  </node>
);
/** Six o'clock, for a second. */
export const Six = (): Markup => (
  <node name="guochang">
    <Prop name="clock" of="six-oclock" size={230} isCentred x={-96} y={-30} />
  </node>
);
