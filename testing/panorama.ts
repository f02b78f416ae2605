import type { Level } from './Level';

/** On a free piece of sky or wall. */
const Y = 1500;

/** Pulls a wide picture until its left or right end is seen. */
export const lookAtEnd = async (level: Level, end: 'left' | 'right'): Promise<void> => {
  const [x, way] = end === 'right' ? ([1040, 'left'] as const) : ([40, 'right'] as const);
  for (const _ of [1, 2, 3]) await level.swipe({ x, y: Y }, way, { distance: 1000 });
  await level.run({ seconds: 0.5 });
};
export const tapAll = async (level: Level, ...names: readonly string[]): Promise<void> => {
  for (const name of names) await level.tap(name);
};
