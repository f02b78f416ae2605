import { FindRing } from 'art/components/ui/FindRing';
import type { Markup } from 'engine';
import { MarkCom, SpotCom } from './entities';

interface Plan {
  /** Ends with its number: "rail_4". */
  name: string;
  x: number;
  y: number;
  w?: number;
  h?: number;
  active?: boolean;
  children?: Markup;
}

/** Whatever else gives the same thing away: its name ends with the same number, and it gets no ring. */
export const Also = ({ name, x, y, w = 100, h = 90, active = true }: Omit<Plan, 'children'>): Markup => (
  <node name={name} x={x} y={y} width={w} height={h} active={active}>
    <SpotCom />
  </node>
);

/** Something to find; a ring is drawn round it. */
export const Clue = ({ name, x, y, w = 100, h = 90, active = true, children }: Plan): Markup => (
  <node name={name} x={x} y={y} width={w} height={h} active={active}>
    <MarkCom markNode="./ring" />
    {children}
    <FindRing name="ring" w={w + 20} h={h + 16} active={false} />
  </node>
);
