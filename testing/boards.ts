import type { Level } from './Level';

/**
 * Plays a level in which boards come down a road, each with the side to swipe to, and tells how it ends.
 * At some of them the player slips: swipes the other way, or not at all.
 */
export const playBoards = async (
  level: Level,
  sides: readonly ('left' | 'right')[],
  slips: Readonly<Record<number, 'wrong' | 'none'>> = {},
): Promise<Level['result']> => {
  for (const [step, side] of sides.entries()) {
    await level.until(() => level.sees('dropNode') || level.result, { within: 30 });
    if (level.result) break;
    const isLeft = (side === 'left') !== (slips[step] === 'wrong');
    if (slips[step] !== 'none') await level.flick('TouchNode', isLeft ? 'left' : 'right');
    await level.until(() => !level.sees('dropNode'), { within: 30 });
  }
  await level.until(() => level.result, { within: 40 });
  return level.result;
};
