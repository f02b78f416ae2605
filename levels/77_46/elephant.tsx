import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './train';

/** Its node is the middle of its back. */
export const Elephant = ({
  eyes = 'shut',
  children,
  ...node
}: {
  eyes?: keyof typeof art.eyes;
  x: number;
  y: number;
  scale?: number;
  children?: Markup;
}): Markup => (
  <node name="elephant" {...node}>
    <ClipPlayer usual="breathe" auto />
    <Sprite name="skin" picture={art.elephant} />
    <Sprite picture={art.doily} />
    {children}
    <node name="eyes" x={252} y={-66}>
      {(['shut', 'tight', 'beams'] as const).map((look) => (
        <Sprite name={look} picture={art.eyes[look]} active={look === eyes} />
      ))}
    </node>
    {/* Below the feet of those who sit on it. */}
    <node name="body" y={-136} width={600} height={208} />
  </node>
);
