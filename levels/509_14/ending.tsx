import { Figure, Nature, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/** The breadwinner rests, and somebody else fetches the ball. */
export const Weekend = (): Markup => (
  <node name="end" active={false}>
    <Nature land="farm" light="evening" y={200} bare />
    <Thing of="tree" x={-330} y={-20} scale={2} />
    <Thing of="tree" tone="lime" x={330} y={-20} scale={2} />
    <node x={0} y={140} scale={1.7}>
      <ClipPlayer usual="sway" auto />
      <Sprite picture={art.hammockBack} />
      <Sprite picture={art.resting} y={-2} scale={0.9} />
      <Sprite picture={art.hammock} />
    </node>
    <Sprite picture={art.sixthWish} x={206} y={450} scale={1.7}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <Figure name="agentEnd" who="mother" costume="blouse" mood="laughing" pose="cheer" x={250} y={-380} scale={0.95} />
    <Figure name="fetcher" who="father" costume="suit" mood="happy" pose="crawl" facing="left" x={-20} y={-400} scale={1.2} />
    <Sprite picture={art.ball} x={-270} y={-330}>
      <ClipPlayer usual="jump" auto />
    </Sprite>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
