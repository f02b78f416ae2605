import type { Level } from './Level';

type Slip = 'wrong' | 'none';

/**
 * Plays a level in which boards come down a road, each with the side to swipe to, and tells how it ends.
 * At some of them, or at all, the player slips: swipes the other way, or not at all.
 */
export const playBoards = async (
  level: Level,
  sides: readonly ('left' | 'right')[],
  slips: Slip | Readonly<Record<number, Slip>> = {},
): Promise<Level['result']> => {
  for (const [step, side] of sides.entries()) {
    await level.until(() => level.sees('dropNode') || level.result, { within: 30 });
    if (level.result) break;
    const slip = typeof slips === 'string' ? slips : slips[step];
    const isLeft = (side === 'left') !== (slip === 'wrong');
    if (slip !== 'none') await level.flick('TouchNode', isLeft ? 'left' : 'right');
    await level.until(() => !level.sees('dropNode'), { within: 30 });
  }
  await level.until(() => level.result, { within: 40 });
  return level.result;
};
