/*
 * Drives the chart editor by key codes and reads its answers from the level's log. The one test
 * writes a chart of two notes, changes one, then leaves edit mode and plays the chart to its end.
 */
import { Label } from 'engine';
import { openLevel } from 'testing';
import { expect, test } from 'vitest';
import { ChartEditor } from './ChartEditor';
import { Generate, Trigger } from './Generate';

const open = async () => {
  const level = await openLevel('327_4', { player: 'quick' });
  await level.run({ seconds: 1 });
  const generator = level.at('generator');
  // Attached only if the level hasn't got one, so that no key is handled twice.
  const editor = generator.get(ChartEditor) ?? generator.attach(ChartEditor);
  const press = async (...keys: string[]): Promise<string | undefined> => {
    for (const key of keys) editor.press(key);
    await level.step();
    // The step comes first; then the newest log entry is taken as the answer to the last key.
    return level.records.log.at(-1);
  };
  return { level, generator, press, chart: async () => JSON.parse((await press('KeyO')) ?? '') };
};

test('the keyboard writes a song, and then it can be played', async () => {
  const { level, generator, press, chart } = await open();
  expect(Object.keys(await chart())).toHaveLength(120);
  expect(await press('KeyE')).toBe('编辑模式');
  await press('KeyR', 'ArrowRight', 'ArrowRight');
  const first = await press('Digit2', 'Space');
  // Charts are keyed by time with two decimals, so the expected key is rounded likewise.
  const now = generator.the(Generate).currentTime.toFixed(2);
  expect(first).toBe(`添加：{${now}:{type:1}}`);
  await press('KeyS');
  await level.run({ seconds: 2 });
  await level.tap('btns/0');
  const [, later = ''] = Object.keys(await chart());
  expect(await chart()).toEqual({ [now]: { type: 1 }, [later]: { type: 0 } });

  await press('KeyS');
  await level.touch(generator.all(Trigger).at(-1)?.node ?? '').then((finger) => finger.lift());
  await level.run({ seconds: 0.5 });
  await level.tap('ctrl/right');
  expect(await chart()).toEqual({ [now]: { type: 1 }, [later]: { type: 2 } });

  // Winds back ahead of the first note, so that both pass again.
  for (let i = 0; i < 20; i++) await press('ArrowLeft');
  expect(await press('KeyE')).toBe('播放模式');
  for (const { node, keyType } of generator.all(Trigger)) {
    await level.until(() => node.x < 10);
    await level.tap(`btns/${keyType}`);
  }
  await level.until('fanhui', { within: 20 });
  await level.run({ seconds: 1 });
  expect(level.at('end/result/panel/combo').the(Label).text.trim()).toBe('2');
});
