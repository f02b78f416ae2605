import type { Figure } from 'art/components/Figure';
import { held } from 'art/figure';
import type { Held, Look } from 'art/figure/types';
import { balloons, melon, sack } from './drawings';

/** Things by their numbers. */
export const [BALLOONS, RICE, MELON, HANGER, MOP, BRIEFCASE, PEN, KETCHUP, LAPTOP, DRYER, COMB, PILLOW, RAINCOAT, SHIRT, SPARE] = [
  1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15,
] as const;

export interface Disguise extends Partial<Pick<Figure, 'pose' | 'move' | 'mood' | 'shadow'>> {
  readonly look: Partial<Look>;
  /** What else hangs on him, by name. */
  readonly parts: readonly string[];
  /** How high he is in the air. */
  readonly up: number;
}

const HAIR = { [DRYER]: 'crew', [COMB]: 'parted', [PILLOW]: 'spiky' } as const;

/** He looks like everybody who comes home from the office. */
export const isHidden = (has: ReadonlySet<number>): boolean => !has.has(BALLOONS) && has.has(BRIEFCASE) && has.has(SHIRT);

const hands = (has: ReadonlySet<number>): Partial<Record<'L' | 'R' | 'both', Held>> => {
  const shopping = has.has(RICE) || has.has(MELON);
  if (has.has(BALLOONS)) return { R: balloons, ...(has.has(BRIEFCASE) && { L: held('briefcase') }) };
  if (has.has(BRIEFCASE)) return { R: held('briefcase'), ...(shopping && { L: held('shopping-bags') }) };
  const carried = has.has(RICE) ? sack : has.has(MELON) ? melon : null;
  if (!carried) return {};
  // Below the hanger, which lies on his shoulders.
  const [x, y] = carried.grip ?? [16, 16];
  return { both: has.has(HANGER) ? { ...carried, grip: [x, y - 11] } : carried };
};

/** What all that he was given makes of him. Whoever still floats, or stands straight, can hide nothing. */
export const disguised = (chosen: readonly number[]): Disguise => {
  const has = new Set(chosen);
  const [floats, hidden] = [!has.has(RICE) && !has.has(MELON), isHidden(has)];
  const isBent = has.has(BRIEFCASE) && !floats;
  const hair = Object.entries(HAIR).find(([thing]) => has.has(Number(thing)))?.[1];
  return {
    pose: isBent ? 'slouch' : 'stand',
    move: floats ? 'hover' : null,
    up: floats ? (has.has(BALLOONS) ? 190 : 70) : 0,
    // Behind him there is only the wall, up there.
    shadow: !has.has(BALLOONS),
    look: {
      outfit: hidden ? 'shirt' : 'hero',
      dyes: has.has(SPARE)
        ? { main: 'green', legs: 'green', second: 'lime' }
        : hidden
          ? { main: 'blue', legs: 'slate' }
          : { main: 'blue', legs: 'blue', second: 'red' },
      extras: [...(hidden ? [] : (['mask'] as const)), ...(has.has(PEN) ? (['rings'] as const) : [])],
      hold: hands(has),
      ...(has.has(HANGER) && !isBent && { frame: 'bull' as const }),
      ...(hair && { hair }),
    },
    parts: [
      ...(hair ? [] : ['lock']),
      ...(has.has(HANGER) && !isBent ? ['hanger'] : []),
      ...(has.has(MOP) && !isBent ? ['mop'] : []),
      ...(has.has(KETCHUP) ? ['ketchup'] : []),
      ...(has.has(LAPTOP) ? ['screen'] : []),
      ...(has.has(RAINCOAT) ? ['raincoat', 'star'] : []),
      ...(has.has(SHIRT) ? (hidden ? ['tie'] : ['shirt', 'star']) : []),
    ],
  };
};
