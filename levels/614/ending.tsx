import { Figure, Nature, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/** Beside him, and on him: x, y, size, and where they look. */
const ROW = [
  [-278, 24, 1.12, 10],
  [-186, -14, 1.16, -8],
  [122, -16, 1.14, 8],
  [232, -40, 1.1, -8],
] as const;
const HEAP = [
  [-204, -148, 1.05, 1],
  [196, -160, 1.05, -1],
  [-4, -180, 1.12, 1],
  [-116, -270, 1.08, -1],
  [126, -276, 1.08, 1],
  [2, -344, 0.95, -1],
] as const;

const Piglets = (): Markup => [
  ROW.map(([x, y, scale, angle]) => (
    <Sprite picture={art.dreaming} x={x} y={y} scale={scale} angle={angle}>
      <ClipPlayer usual="breathe" auto />
    </Sprite>
  )),
  <Sprite picture={art.quilt} y={-78} scaleY={0.9} />,
  <Sprite picture={art.soles} y={-412} scale={1.05} />,
  HEAP.map(([x, y, scale, side]) => (
    <node x={x} y={y} scaleX={scale * side} scaleY={scale}>
      <Sprite picture={art.onTop}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
    </node>
  )),
];

/** Now that he lies in the sty, all of them want to sleep there. 哼哼 counts one too many. */
export const Sty = () => (
  <>
    <Nature land="harvest" light="afternoon" bare />
    <Sprite picture={art.inside} />
    <Sprite picture={art.roof} />
    <Thing of="hen" x={-232} y={412} scale={0.9} />
    <Thing of="duck" x={222} y={412} scale={0.95} />
    <Sprite name="mother2" picture={art.counting} x={272} y={-30} />
    <Figure name="guest" who="father" costume="farmer" look={{ hat: null }} mood="asleep" pose="stand" shadow={false} x={-30} y={-386} scale={1.66}>
      <Sprite picture={art.bigNightcap} y={70}>
        <Worn />
      </Sprite>
    </Figure>
    <Piglets />
    <node name="poster" y={10} width={700} height={1280} />
    <PanelBar />
  </>
);
