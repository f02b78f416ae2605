/*
 * Draws a copter between its back and front pictures, so that the passenger sits inside it, and
 * starts its floating and its blades by themselves.
 */
import { Figure } from 'art/components';
import { ClipPlayer, clip, type Markup, type NodeFields, Sprite } from 'engine';
import { blades, copterBack, copterFront } from './drawings';

/**
 * The width shrinks to a tenth by 0.08 and is full again at 0.16, so flat blades seem to turn.
 */
const whirl = clip({ scaleX: { 0.08: 0.1, 0.16: 1 } }, { onTop: true, loops: true });

/** Granny flies it, and has packed for everybody but one. */
export const Copter = (place: NodeFields): Markup => (
  <node {...place}>
    <node>
      <ClipPlayer usual="float" auto />
      <Sprite picture={copterBack} />
      <Figure who="granny" mood="cheeky" pose="crossLegged" shadow={false} y={-98} scale={0.72} />
      <Sprite picture={copterFront} />
      <Sprite picture={blades} y={146}>
        <ClipPlayer clips={{ whirl }} auto />
      </Sprite>
    </node>
  </node>
);
