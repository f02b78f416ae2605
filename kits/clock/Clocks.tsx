import { Prop } from 'art/components';
import { type Box, holds, type Markup, middle, type NodeFields, type Point } from 'engine';
import { boxOf, type Hit, isInside } from 'kits/drag/hits';
import { TokenStack } from 'kits/drag/TokenStack';

const gap = (box: Box, at: Point): number => {
  const { x, y } = middle(box);
  return Math.hypot(Math.max(0, Math.abs(at.x - x) - box.width / 2), Math.max(0, Math.abs(at.y - y) - box.height / 2));
};

/** Clocks that make things older or younger, one on each. Over their own pile they do nothing, whatever lies below it. */
export class ClockStack extends TokenStack {
  /** So far from a clock's middle it still works, in widths of the clock. */
  reach = 0.4;
  override grows = 1.15;
  override hitSound = 'lv316_successS';
  override misses = 'home' as const;
  override hits: Hit = (clock, target) => {
    const box = clock.worldBox();
    const at = middle(box);
    return !this.isPile(at) && (gap(boxOf(target), at) <= this.reach * box.width || isInside(target, at));
  };

  /** The one on the finger has left a gap there. */
  private isPile(at: Point): boolean {
    return this.left.some((clock) => clock.opacity > 0 && holds(clock.worldBox(), at));
  }
}

/** From the bottom of the pile to its top. */
const pileOf = (rows: readonly number[]): { x: number; y: number }[] =>
  rows.flatMap((count, row) => Array.from({ length: count }, (_, i) => ({ x: (i - (count - 1) / 2) * 56, y: row * 36 })));

interface Plan extends NodeFields {
  /** In the order in which they are tried; without it, all places by number. */
  onto?: readonly string[];
  refusedBy?: readonly string[];
  reach?: number;
  size?: number;
  /** How many lie in each row, from the lowest up. */
  rows?: readonly number[];
}

/** Ten of them in a pile; its foot is at (0, 0). What they lie in stands before and behind it. */
export const Clocks = ({ onto = [], refusedBy = [], reach = 0.4, size = 92, rows = [4, 3, 2, 1], ...place }: Plan): Markup => (
  <node name="clocks" {...place}>
    <ClockStack onto={onto} refusedBy={refusedBy} reach={reach} />
    {pileOf(rows).map(({ x, y }, i) => (
      <Prop name={`clock${i}`} of="alarm-clock" size={size} x={x} y={y + size / 2} isCentred angle={((i * 7) % 5) * 5 - 10} />
    ))}
  </node>
);
