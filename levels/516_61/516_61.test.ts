/*
 * Plays the whole level by swiping: once without a mistake, and once with the seal given to the
 * wrong one. Names on the board are compared with the list of what is his.
 */
import { Label } from 'engine';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

const HIS = ['御膳', '龙袍', '蛐蛐罐', '玉玺', '皇冠', '奏折', '轿子'];

/** Sees to it that the emperor is below what is his, but for one thing. */
const fly = async (level: Level, mistake?: string): Promise<unknown> => {
  const name = (side: 1 | 2): string => level.at(`dropNode/item${side}/lbl`).the(Label).text;
  for (const his of HIS) {
    await level.until(() => name(1) === his || name(2) === his, { within: 30 });
    const isHeLeft = level.at('rolesNode/role1').x < level.at('rolesNode/role2').x;
    // Swipes if he is wrongly placed, or if he is well placed but this is the mistake. He is left
    // and his meal right: false === false, so he is moved.
    if ((isHeLeft === (name(1) === his)) === (his === mistake)) await level.flick('TouchNode', 'right');
  }
  await level.until(() => level.result, { within: 60 });
  return level.result;
};

test('both get what belongs to their time, and arrive in it', async () => {
  expect(await fly(await openLevel('516_61'))).toBe('won');
});

test('with the seal in the wrong hands both are late', async () => {
  const level = await openLevel('516_61', { player: 'quick' });
  expect(await fly(level, '玉玺')).toBe('lost');
  expect(['basket', 'vehicle'].map((what) => level.at(`rolesNode/role2/${what}`).active)).toEqual([false, true]);
});
