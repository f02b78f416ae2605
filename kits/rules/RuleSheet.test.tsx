/*
 * Checks how a sheet is found, leafed through and closed, in a level whose story reads page 1 from
 * a note and then page 2 from the girl. Page 3 is never read, so it shows where leafing must end.
 * Each test opens the scene anew and begins with the note still hanging.
 */
import { Figure, Prop, Room } from 'art/components';
import { register } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { RuleLevel } from './RuleLevel';
import { RuleSheet } from './RuleSheet';

class Reader extends RuleLevel {
  override async play() {
    await this.readNote('note', 1);
    await this.readNote('girl', 2);
  }
}
register({ Reader });

const scene = (
  <LevelRoot name="reading">
    <Reader />
    <Room wall="plain" floor="planks">
      <Figure name="girl" who="girl" />
    </Room>
    <Prop name="note" of="scroll" size={120} isCentred x={-200} />
    <RuleSheet pages={[{ rules: ['一'] }, { rules: ['二'] }, { rules: ['三'] }]} />
  </LevelRoot>
);

test('one leafs through what one has read, and through nothing else', async () => {
  const level = await openScene(scene);
  const seen = () => ['page1', 'page2', 'page3', 'prev', 'next'].filter((name) => level.sees(`rules/sheet/panel/${name}`));
  const after = async (button: string) => {
    await level.tap(button);
    await level.run({ seconds: 1 });
    return seen();
  };
  expect(await after('note')).toEqual(['page1']);
  await after('rules/sheet/panel/close');
  // Page 1 is known by now, so there is a way back; page 3 isn't, so there is no arrow on.
  expect(await after('girl')).toEqual(['page2', 'prev']);
  expect(await after('rules/sheet/panel/prev')).toEqual(['page1', 'next']);
  expect(await after('rules/sheet/panel/close')).toEqual([]);
  expect(await after('rules/icon')).toEqual(['page1', 'next']);
  const { x, y } = level.place('rules/sheet/panel/page1');
  await level.drag({ x: x + 100, y }, { x: x - 100, y });
  expect(seen()).toEqual(['page2', 'prev']);
  // The same swipe of 200 to the left, well over the 60 that turn a page, would now lead to page
  // 3, which stays shut.
  await level.drag({ x: x + 100, y }, { x: x - 100, y });
  expect(seen()).toEqual(['page2', 'prev']);
});

test('whoever taps beside the sheet sees what closes it', async () => {
  const level = await openScene(scene);
  // Asked for before the note is taken down. The point lies within the panel's area, so the tap
  // makes the close button beat; outside that area it would put the sheet away.
  const beside = level.place('note');
  await level.tap('note');
  await level.run({ seconds: 1.2 });
  await level.tap(beside);
  await level.run({ seconds: 0.1 });
  expect(level.at('rules/sheet/panel/close').scale).toBeGreaterThan(1);
  expect(level.sees('rules/sheet')).toBe(true);
});

test('whoever touches something else before it is read sees the note beat, and the hand again', async () => {
  const level = await openScene(scene);
  const note = level.at('note');
  // Any touch that ends before the note is tapped calls `guide` again.
  await level.tap(level.place('girl'));
  await level.run({ seconds: 0.1 });
  expect([note.scale > 1, level.sees('guidehand')]).toEqual([true, true]);
});
