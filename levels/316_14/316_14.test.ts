/*
 * Plays the level with drags and swipes, as a player would, and looks at what is then in sight.
 * One test goes through all three pages to the win; the others take one rule each: the order of
 * pages, refused icons, hidden helpers, and touches that must or must not turn the page. Each test
 * opens a level of its own, so none depends on another.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * Four icons and one more errand make five finds a page. Where there are two drags, the first
 * brings out the thing for the second: the hammer frees `zuozi`, and the leaf buys `goldMulberry`.
 */
const PAGES = [
  { icons: [11, 12, 13, 14], drags: [['handkerchief', 'roadSign']] },
  {
    icons: [21, 22, 23, 24],
    drags: [
      ['hammer', 'bulge'],
      ['zuozi', 'role_2'],
    ],
  },
  {
    icons: [31, 32, 33, 34],
    drags: [
      ['goldLeaf', 'monkeyCard'],
      ['goldMulberry', 'role_3'],
    ],
  },
] as const;
/**
 * Pages count from 0 and ladies from 1, so page 1 is worked for `role_2`.
 */
const work = async (level: Level, page: number): Promise<void> => {
  const { icons, drags } = PAGES[page] ?? PAGES[0];
  for (const icon of icons) await level.drag(`tubiao_${icon}`, `role_${page + 1}`);
  for (const [thing, place] of drags) {
    // The second thing only pops in after the first drag has played out.
    await level.until(thing);
    await level.drag(thing, place);
  }
};

test.each<Pace>(['usual', 'quick'])('a %s player finds work for all three', async (player) => {
  const level = await openLevel('316_14', { player });
  for (const page of [0, 1, 2]) {
    // Nothing is swiped here: the controller turns to the next unfinished page when the emperor
    // has left.
    await level.until(`role_${page + 1}`, { within: 20 });
    await work(level, page);
  }
  await level.until(() => level.result, { within: 60 });
  // The poster has to be up by then, as the controller waits for it before it calls the win.
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('pages may be done in any order, and a thing for another page comes back', async () => {
  const level = await openLevel('316_14');
  await level.drag('tubiao_21', 'role_1');
  await level.run({ seconds: 1 });
  expect([level.sees('tubiao_21'), level.sees('nan_21')]).toEqual([true, false]);
  await level.swipe('map', 'left');
  await level.until('role_2');
  await work(level, 1);
  // After page 1 the controller looks at page 2 before page 0, so the third lady comes ahead of
  // the first.
  await level.until('role_3', { within: 20 });
  expect(level.sees('role_1')).toBe(false);
});

test.each([
  ['tubiao_21', 'role_1', true],
  // The cloth for that lies beside it.
  ['tubiao_32', 'roadSign', false],
])('%s on %s shows the next page: %s', async (icon, place, isShown) => {
  const level = await openLevel('316_14');
  const page = level.at('map/pages');
  const { x } = page;
  await level.drag(icon, place);
  await level.run({ seconds: 0.4 });
  // The strip moves left to show what lies to the right, so x gets smaller.
  expect(page.x < x - 40).toBe(isShown);
});

test('the lamp finds the rabbit only once he is there', async () => {
  const level = await openLevel('316_14');
  for (const role of ['role_2', 'role_3']) {
    await level.swipe('map', 'left');
    await level.until(role);
  }
  const isThere: boolean[] = [];
  // The order is the point: 33 alone leaves the assistant out of sight, and 31 after it brings
  // him.
  for (const icon of [33, 31]) {
    await level.drag(`tubiao_${icon}`, 'role_3');
    await level.run({ seconds: 4 });
    isThere.push(level.sees('assistant'));
  }
  expect(isThere).toEqual([false, true]);
});

test('whatever is meant for her may be dropped anywhere on her page', async () => {
  const level = await openLevel('316_14');
  for (const icon of [14, 12]) {
    // A bare point instead of a node, so no lady has to be hit.
    await level.drag(`tubiao_${icon}`, { x: 800, y: 640 });
    await level.run({ seconds: 2 });
  }
  expect([level.sees('nan_14'), level.sees('tubiao_12')]).toEqual([true, false]);
});

test('a thumb at the lower right turns the page, and takes no tool along', async () => {
  const level = await openLevel('316_14');
  await level.swipe('map', 'left');
  await level.until('hammer');
  await level.run({ seconds: 2 });
  const { x, y } = level.place('map/pages/page_2');
  await level.drag({ x: x + 400, y: y - 400 }, { x: x - 300, y: y - 400 }, { seconds: 0.15 });
  await level.until('role_3');
});

test('whoever turns a finished page at once still sees the emperor on it', async () => {
  const level = await openLevel('316_14');
  await work(level, 0);
  // By this sound the last errand is done, and the swipe below comes while the page is held.
  await level.until(() => level.sounds.includes('lv316_14_4'), { within: 20 });
  const { x, y } = level.place('map');
  await level.drag({ x: x + 200, y }, { x: x - 200, y }, { seconds: 0.2 });
  await level.until('emperor_1');
  // The swipe must not bring her early: the page stays shut, or is turned back, until the farewell
  // is over.
  expect(level.sees('role_2')).toBe(false);
  await level.until('role_2');
  await level.swipe('map', 'left');
  await level.until('role_3');
});

test('a finger that rubs at the mud, or pulls at the wallpaper, turns no page', async () => {
  const level = await openLevel('316_14');
  await level.run({ seconds: 2 });
  for (const [place, lady, other] of [
    ['roadSign', 'role_1', 'role_2'],
    ['bulge', 'role_2', 'role_3'],
  ] as const) {
    const { x, y } = level.place(place);
    // Quick and leftward, the way that would bring the other lady.
    await level.drag({ x: x + 50, y: y + 40 }, { x: x - 60, y: y + 40 }, { seconds: 0.1 });
    await level.run({ seconds: 1 });
    expect([level.sees(lady), level.sees(other)]).toEqual([true, false]);
    await level.swipe('map', 'left');
    await level.run({ seconds: 2 });
  }
});
