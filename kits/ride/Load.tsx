import type { Markup } from 'engine';
import { SpotCom } from 'kits/find/entities';

interface Plan {
  /** Ends with its number. */
  name: string;
  x?: number;
  y?: number;
  w?: number;
  h?: number;
  /** How far it reaches below its place. */
  below?: number;
  /** Where its place lies in its width: 0.5 is the middle. */
  anchorX?: number;
  active?: boolean;
  /** Its place is its upper edge. */
  hangs?: boolean;
  children?: Markup;
}

/** Something that a vehicle could do without: a tap lets it go. */
export const Load = ({ name, w = 100, h = 100, below = 0, hangs = false, children, ...place }: Plan): Markup => (
  <node name={name} {...place} width={w} height={h + below} anchorY={hangs ? 1 : below / (h + below)}>
    <SpotCom />
    {children}
  </node>
);
