/*
 * Paints the level's closing picture, which the scene keeps switched off in its node "end" until a
 * reaction shows it. What is written later lies in front: the room and its roof come first, then
 * the sleeping father, then the piglets over him, and the panel last. The piglets' places come
 * from two tables, and their breathing starts by itself, so nothing has to drive the picture once
 * it is on.
 */
import { Figure, Nature, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/** Beside him, and on him: x, y, size, and where they look. */
const ROW = [
  [-278, 34, 1.1, 10],
  [-180, -4, 1.12, -8],
  [122, -4, 1.12, 8],
  [240, -16, 1.08, -8],
] as const;
/**
 * On top of the quilt: x, y, size, and side. Side goes into scaleX only, so -1 mirrors a piglet:
 * size 1 gives scaleX -1 and scaleY 1. These six and the four in ROW make ten.
 */
const HEAP = [
  [-208, -142, 1, 1],
  [206, -138, 1, -1],
  [-20, -156, 1.05, 1],
  [-176, -238, 1, -1],
  [2, -252, 1, 1],
  [-108, -330, 1, 1],
] as const;

/**
 * The order is the layering: the quilt covers ROW, and HEAP lies on the quilt.
 */
const Piglets = (): Markup => [
  ROW.map(([x, y, scale, angle]) => (
    <Sprite picture={art.dreaming} x={x} y={y} scale={scale} angle={angle}>
      <ClipPlayer usual="breathe" auto />
    </Sprite>
  )),
  <Sprite picture={art.quilt} y={-78} scaleY={0.9} />,
  <Sprite picture={art.soles} x={-70} y={-396} />,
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
    <Figure name="guest" who="father" costume="farmer" look={{ hat: null }} mood="asleep" pose="stand" shadow={false} x={-30} y={-386} scale={1.66}>
      <Sprite picture={art.bigNightcap} y={70}>
        <Worn />
      </Sprite>
    </Figure>
    <Piglets />
    <Sprite name="mother2" picture={art.counting} x={206} y={-432}>
      <ClipPlayer usual="breathe" auto />
    </Sprite>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </>
);
