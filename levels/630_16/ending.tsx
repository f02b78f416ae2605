import { Figure, Nature, Room, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { ROBE } from './people';

/** Many sums later. */
export const Caught = (): Markup => (
  <node name="failure" active={false}>
    <Room wall="panels" tone="walnut" floor="planks" floorTone="violet" light="evening" carpet={null}>
      <Thing of="blackboard" look="sums" y={320} w={560} h={230} />
    </Room>
    {/* For all to see what is wrong with it. */}
    <Thing name="corrected" of="talisman" look="fresh" x={-36} y={256} scale={0.8} angle={-6} active={false} />
    <Figure name="judge" who="teacher" costume="sage" look={ROBE} mood="smug" pose="hips" x={200} y={-190} scale={1.25}>
      <Thing of="wizardHat" y={78} scale={0.95}>
        <Worn />
      </Thing>
    </Figure>
    <Figure who="girl" mood="weepy" pose="sit" look={{ hairColour: 'white' }} x={-130} y={-250} scale={1.5}>
      <Sprite picture={art.whiteBeard}>
        <Worn on="face" />
      </Sprite>
    </Figure>
    <Thing of="schoolDesk" x={-130} y={-350} scale={1.6}>
      <Thing of="homeworkPile" look="high" x={70} y={118} scale={0.42} />
    </Thing>
    <Thing of="homeworkPile" look="high" x={-300} y={-420} scale={1.5} />
    <Thing of="cat" look="sits" x={120} y={-440} scale={1.25}>
      <Sprite picture={art.whiteBeard} x={2} y={82} scale={0.5} />
    </Thing>
    <Thing of="homeworkPile" look="high" x={270} y={-420} scale={1.3} />
  </node>
);

/** x, y and how they lie in the wind. */
const SHEETS = [
  [-300, 60, 20],
  [-200, -30, -30],
  [-290, -160, 44],
  [-110, -150, 8],
  [-70, 40, -14],
  [300, -120, 30],
] as const;

/** They ride on, and so does she. */
export const Escaped = (): Markup => (
  <node name="success" active={false}>
    <Nature land="park" light="night" />
    <Sprite picture={art.tower} x={-282} y={236} angle={6} scale={0.8} />
    <Figure name="pursuer" who="teacher" costume="sage" look={ROBE} mood="laughing" pose="sitSide" x={-176} y={130} scale={1.02}>
      <Thing of="wizardHat" y={78} scale={0.95}>
        <Worn />
      </Thing>
    </Figure>
    <Sprite picture={art.broom} x={-150} y={228} scaleX={-0.84} scaleY={0.95} angle={-8} />
    {SHEETS.map(([x, y, angle]) => (
      <Sprite picture={art.leafOf} x={x} y={y} angle={angle}>
        <ClipPlayer usual="float" auto />
      </Sprite>
    ))}
    <Figure who="girl" mood="laughing" pose="sitCheer" shadow={false} x={152} y={76} scale={1.1} />
    <Figure who="father" mood="scared" move="run" x={144} y={-370} scale={1.38} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
