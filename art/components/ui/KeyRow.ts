import { ROLE } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, fade, times } from 'art/svg';
import { live } from './live';

/** Keys that open the treasure, and places for those still to come. */
export const KeyRow = live({ keys: 0, of: 3 }, ({ keys, of }) => {
  const w = of * 64 + 28;
  return (
    box(-w / 2, -32, w, 74, ROLE.barEdge, 26) +
    box(-w / 2, -38, w, 74, ROLE.barField, 26) +
    times(of, (i) => at(-w / 2 + 46 + i * 64, -1, dot(0, 0, 27, ROLE.barEdge) + (i < keys ? prop('key', 46) : fade(0.22, prop('key', 42)))))
  );
});
