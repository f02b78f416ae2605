/*
 * Leafs through four pages with flicks and checks which page is seen and what `LoopPage` tells.
 * The `PageView` beside it does the scrolling; `LoopPage` moves the end pages round and sends one
 * notice for each page turned. A flick needs some time after it until the page has settled.
 */
import { PageView } from 'engine';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { LoopPage } from './LoopPage';

const open = async () => {
  const level = await openScene(
    <node name="carousel" width={720} height={1280}>
      <PageView content="./pages" />
      <LoopPage />
      <node name="pages">
        {['a', 'b', 'c', 'd'].map((name) => (
          <node name={name} width={720} height={1280} />
        ))}
      </node>
    </node>,
  );
  const [loop, view] = [level.root.the(LoopPage), level.root.the(PageView)];
  const heard: string[] = [];
  for (const type of Object.values(LoopPage.EventType)) loop.on(type, () => void heard.push(type));
  // The page seen is the one within 1 of x 540; half-way between two pages there is none.
  return { level, loop, heard, shown: () => view.pages.find((page) => Math.abs(page.toWorld().x - 540) < 1)?.name };
};

test('one can leaf on and on, both ways, also with two quick flicks', async () => {
  const { level, heard, shown } = await open();
  const seen = [shown()];
  for (const way of ['right', 'right', 'left', 'left', 'left', 'left', 'left', 'left'] as const) {
    await level.flick(level.root, way);
    await level.run({ seconds: 1 });
    seen.push(shown());
  }
  // From `a`, two to the right give d and c, then six to the left give d, a, b, c, d, a.
  expect(seen.join('')).toBe('adcdabcda');
  expect(heard.splice(0)).toEqual([...Array(2).fill('prev_page'), ...Array(6).fill('next_page')]);
  for (let i = 0; i < 2; i++) await level.flick(level.root, 'left');
  await level.run({ seconds: 1 });
  expect([heard.length, shown()]).toEqual([2, 'c']);
});

test('it stands still while nothing may be touched', async () => {
  const { level, loop, heard, shown } = await open();
  loop.interactable = false;
  // `lateUpdate` hands `interactable` on to the view, so a frame must pass before the flick.
  await level.step();
  await expect(level.flick(level.root, 'left')).rejects.toThrow('nothing there listens');
  expect([heard, shown()]).toEqual([[], 'a']);
});
