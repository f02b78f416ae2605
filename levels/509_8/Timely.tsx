import type { Markup, NodeFields } from 'engine';
import { Outline } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';

interface Plan extends NodeFields {
  name: string;
  now: Markup;
  past: Markup;
  future: Markup;
  /** Its outline for sweets, corner by corner, where neighbours overlap. */
  corners?: readonly (readonly [x: number, y: number])[];
  /** What words leave free of such a thing, its middle and its size: they would find no place beside all of it. */
  spot?: readonly [x: number, y: number, width: number, height: number];
  locked?: boolean;
}

/** Something that can become what it was, or what it will be. */
export const Timely = ({ now, past, future, corners, spot: [x, y, width, height] = [0, 0, 0, 0], locked = false, ...place }: Plan): Markup => (
  <node {...place}>
    <LevelTargetItem interactable={!locked} />
    {corners && <Outline corners={corners.map(([x, y]) => ({ x, y }))} />}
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
