import { Figure, Room, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** All is warm, and out of the wall comes the bill: the trousers freeze once more. */
export const Invoice = (): Markup => (
  <node name="end" active={false}>
    <Room wall="plain" tone="red" floor="planks" light="evening" carpet={null} />
    <Sprite picture={art.carpet} y={0} />
    <Sprite picture={art.redHall} y={0} scaleY={1.9} />
    <Sprite picture={art.lanterns} y={610} />
    <Sprite picture={art.warmth} y={200} />
    <Sprite picture={art.outlook} x={-190} y={352} scale={1.34} />
    <Sprite picture={art.invoice} x={72} y={60} />
    <node x={-196} y={320} scale={0.8}>
      <ClipPlayer usual="float" auto />
      <Figure who="mother" costume="palace" mood="laughing" pose="fall" shadow={false} scale={0.92} />
      <Figure who="father" costume="hero" mood="scared" pose="hang" shadow={false} x={260} y={-162} scale={0.9} />
    </node>
    <Sprite picture={art.stiff} x={62} y={-300} scale={1.6} />
    <Sprite picture={art.blocks.washing} x={62} y={-300} scale={1.6} />
    <Thing of="dog" look="startled" x={258} y={-404} scale={1.2} />
    <Figure who="girl" costume="romper" mood="shocked" pose="sitFloor" look={{ hat: 'rabbit' }} x={-172} y={-404} scale={1.08} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
