import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

const STAGES = [
  ['photos_1', 'ticket_2', 'ticketbox', 'bow_3', 'notice_4', 'prints_5'],
  ['flippers_6', 'badge_7', 'badgebox', 'snorkel_8', 'salad_9', 'alarm_10'],
  ['face_11', 'arms_13', 'patch_14', 'slip_15', 'coffin_12', 'coffinbox'],
];
const lookAround = async (level: Level): Promise<void> => {
  await level.tap('goes/1');
  for (const stage of STAGES) {
    await level.until(stage[0] ?? '', { within: 40 });
    for (const name of stage) await level.tap(name);
  }
  await level.until('trusts', { within: 40 });
};

test.each([
  ['the zombie, and stays on the pier', 1, 'won'],
  ['the seller, and hugs a palm', 0, 'lost'],
] as const)('whoever has seen all believes %s', async (_, button, result) => {
  const level = await openLevel('306_35');
  await lookAround(level);
  await level.tap(`trusts/${button}`);
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe(result);
});

test('whoever goes at once goes down with the island', async () => {
  const level = await openLevel('306_35', { player: 'quick' });
  await level.tap('goes/0');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('lost');
});
