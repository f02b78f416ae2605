import type { Markup } from 'engine';
import { SpotCom } from 'kits/find/entities';

interface Plan {
  /** Ends with its number. */
  name: string;
  x?: number;
  y?: number;
  w?: number;
  h?: number;
  active?: boolean;
  /** Its place is its upper edge. */
  hangs?: boolean;
  children?: Markup;
}

/** Something that a vehicle could do without: a tap lets it go. */
export const Load = ({ name, w = 100, h = 100, hangs = false, children, ...place }: Plan): Markup => (
  <node name={name} {...place} width={w} height={h} anchorY={hangs ? 1 : 0}>
    <SpotCom />
    {children}
  </node>
);
