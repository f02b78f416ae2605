/*
 * Plays two levels of the built game in one go, through touches, and reads what it has saved. Both
 * visits use the same page, so `localStorage` is all that links the second to the first.
 */
import { expect, inject, test } from 'vitest';
import { Hands } from './Hands';
import { openPage } from './open';
import { eatDumplings, raiseChild } from './plays';

const { page, errors } = await openPage();
/**
 * Made anew by each `open`, since the page is loaded again.
 */
let hands: Hands;

const open = async (): Promise<void> => {
  await page.goto(inject('address'));
  await page.waitForSelector('#curtain', { state: 'detached' });
  hands = await Hands.on(page);
  await hands.tap('Canvas/PreStartUI/start');
};
/**
 * Gives null for a key that was never saved.
 */
const kept = (key: string): Promise<unknown> => page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? 'null'), key);

test('a new player wins the first two levels, and finds everything again the next day', { timeout: 180_000 }, async () => {
  await open();
  await hands.tap('Canvas/level/view/content/1/544_1');
  await eatDumplings(hands, page);
  await hands.tap('Canvas/game/resultLayer/panel/body/normal');
  await hands.tap('Canvas/game/boxLayer/panel/continue');
  // Compares just these fields; others in the save may differ.
  expect(await kept('Find')).toMatchObject({ gold: 100, key: 1, energy: 50 });

  // Loading again drops everything in memory, so the second level can be entered only if the first
  // win was saved.
  await open();
  await hands.tap('Canvas/level/view/content/1/516_75');
  await raiseChild(hands, page);
  await hands.tap('Canvas/game/resultLayer/panel/body/video');
  await hands.tap('Canvas/game/boxLayer/panel/open');
  for (const box of [1, 5, 9]) await hands.tap(`Canvas/game/openBoxLayer/panel/boxes/${box}`);
  await hands.tap('Canvas/game/openBoxLayer/panel/continue');
  await hands.tap('Canvas/level/back');
  expect(await kept('Find')).toMatchObject({ key: 0 });
  expect(await kept('Lv_COMP_TIME')).toBe(2);
  expect(errors).toEqual([]);
});
