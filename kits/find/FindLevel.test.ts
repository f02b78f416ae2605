/*
 * Plays the find scene with a quick player, once through to the win and once with touches that
 * must find nothing. Both tests share state only within their own freshly opened level, so the
 * order of taps inside a test matters: covers go first, then what lies behind them.
 */
import { Thing } from 'art/components';
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { FindLevel } from './FindLevel';
import { scene } from './find.scene';

const open = (): Promise<Level> => openScene(scene, { player: 'quick' });
const room = 'view/picture/room';

test('covers open, stick, or show something closer; what lies behind can be found from then on', async () => {
  const level = await open();
  // The curtain still hangs before the key, so the touch has to fail and name what is in the way.
  await expect(level.touch(`${room}/key_1`, { within: 0.2 })).rejects.toThrow('curtain');
  await level.tap(`${room}/curtain`);
  await level.tap(`${room}/key_1`);
  await level.tap(`${room}/chest`);
  expect(level.at(`${room}/chest`).the(Thing).look).toBe('open');
  await level.tap(`${room}/bone_3`);
  for (const _ of [1, 2]) await level.tap(`${room}/plant`);
  await level.run({ seconds: 1 });
  expect(level.sees(`${room}/plant`)).toBe(true);
  await level.tap(`${room}/plant`);
  await level.run({ seconds: 1 });
  level.root.the(FindLevel).discover('coin_4');
  // The second call must change nothing: discover skips a spot that is already found. Counted
  // twice, coin_4 would spoil the 3/4 below.
  level.root.the(FindLevel).discover('coin_4');
  for (const _ of ['looks', 'and looks again']) {
    await level.tap(`${room}/photo`);
    await level.run({ seconds: 0.5 });
    expect(level.sees('photobox/panel/ring_2')).toBe(true);
    await level.tap('photobox/panel/close');
    await level.run({ seconds: 0.5 });
  }
  // Key, bone and coin make three. Looking at the photo twice without tapping the ring neither
  // counts nor wins.
  expect([level.result, level.texts.includes('3/4')]).toEqual([null, true]);
  await level.tap(`${room}/photo`);
  await level.tap('photobox/panel/ring_2');
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

test('what does not count answers too, but a finger that scrolls opens nothing', async () => {
  const level = await open();
  const dog = level.at(`${room}/dog`).the(Thing);
  const looks: string[] = [];
  for (const _ of [1, 2]) {
    await level.tap(`${room}/dog`);
    await level.run({ seconds: 0.5 });
    looks.push(dog.look);
  }
  // The second tap brings the dog back to its first look, so its answers go round.
  expect(looks).toEqual(['startled', 'sleeps']);
  await level.swipe(`${room}/curtain`, 'left');
  await level.run({ seconds: 1 });
  expect(level.at(`${room}/curtain`).active).toBe(true);
  const lamp = level.at(`${room}/lamp`);
  const before = level.sounds.length;
  await level.tap(lamp);
  await level.run({ seconds: 0.1 });
  // The lamp is caught while it swells; it sounds, yet the counter stays at 0/4.
  expect([lamp.scaleX > 1, level.sounds.slice(before), level.texts.includes('0/4')]).toEqual([true, ['lv501_fang'], true]);
});
