import type { Markup, NodeFields } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';

interface Plan extends NodeFields {
  name: string;
  now: Markup;
  past: Markup;
  future: Markup;
  /** Where neighbours overlap: what a sweet has to meet, its middle and its size. */
  spot?: readonly [x: number, y: number, width: number, height: number];
  locked?: boolean;
}

/** Something that can become what it was, or what it will be. */
export const Timely = ({ now, past, future, spot: [x, y, width, height] = [0, 0, 0, 0], locked = false, ...place }: Plan): Markup => (
  <node {...place}>
    <LevelTargetItem interactable={!locked} />
    <node name="before">{now}</node>
    <node name="past" active={false}>
      {past}
    </node>
    <node name="future" active={false}>
      {future}
    </node>
    {width > 0 && <node name="rect" x={x} y={y} width={width} height={height} />}
  </node>
);
