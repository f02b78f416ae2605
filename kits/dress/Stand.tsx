import type { Markup } from 'engine';

/** The right half of the stage belongs to whoever is dressed: its middle, and how wide drops count. */
const [MIDDLE, WIDE] = [165, 344];

interface Plan {
  /** Where the feet are, and the top of whatever is worn in the end. */
  foot: number;
  top?: number;
  /** What they stand on reaches so far down, and belongs to them. */
  base?: number;
  children?: Markup;
}

/** Where whoever is dressed stands; things are dropped on all of that. */
export const Stand = ({ foot, top = 200, base = 0, children }: Plan): Markup => (
  <>
    <node name="stand" x={MIDDLE} y={foot}>
      {children}
    </node>
    <node name="rect" x={MIDDLE} y={(foot - base + top) / 2} width={WIDE} height={top - foot + base} />
  </>
);
