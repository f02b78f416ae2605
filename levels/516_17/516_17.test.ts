/*
 * Plays the room of ten dancers with real drags and taps, and reads the outcome from the sounds,
 * the result and the nodes. Most tests hand out loudspeakers through give, which takes the names
 * of the markers on the floor. The dancers' stands count from 0, so marker 8 belongs to stand7.
 */
import { Sprite } from 'engine';
import { findNode } from 'kits/story/findNode';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';
import { biscuits } from './drawings';
import { lv516_17_role } from './role';

/** Into their faces: that counts as well. */
const give = async (level: Level, ...people: readonly number[]): Promise<void> => {
  for (const who of people) {
    const { x, y, width, height } = findNode(level.root, `floor/${who}`).worldBox();
    // Four fifths of the way up the box, in the middle: about where a face is.
    await level.drag('target', { x: x + width / 2, y: y + height * 0.8 });
  }
};

test.each<Pace>(['quick', 'slow'])('a %s player finds those who hide, and makes all ten dance', async (player) => {
  const level = await openLevel('516_17', { player });
  // These three are still hidden, so the gifts must come to nothing; they are given again below.
  await give(level, 8, 9, 10);
  await level.tap('floor/door');
  // A wrong place for the remote, which must stay usable afterwards.
  await level.drag('floor/control', 'floor/4');
  // A remote control is brought there, or just pressed.
  await (player === 'quick' ? level.tap('floor/control') : level.drag('floor/control', 'floor/television'));
  await level.drag('floor/hammer', 'floor/wall');
  // The first dancer starts this music, so its absence shows that the early gifts were refused.
  expect(level.sounds).not.toContain('lv516_17_bgm');
  await give(level, 10, 9, 8, 7, 6, 5, 4, 3, 2);
  await level.run({ seconds: 4 });
  // Nine dance by now, and nine must not win.
  expect([level.result, level.sounds.includes('lv516_17_bgm')]).toEqual([null, true]);
  await give(level, 1);
  await level.until(() => level.result);
  expect(level.result).toBe('won');
  // The pace is 0.25 + 0.025 for each dancer, so ten make 0.5. A dancer who is not active gives
  // false instead and fails the comparison.
  expect(level.root.all(lv516_17_role).map(({ rotate, dancer }) => dancer.active && rotate)).toEqual(Array(10).fill(0.5));
});

test('a hammer knocks at the door, too, and is still there for the wall', async () => {
  const level = await openLevel('516_17');
  // For the hammer the door counts as a miss, and the controller takes that miss as a knock which
  // uncovers 8.
  await level.drag('floor/hammer', 'floor/door');
  await level.run({ seconds: 1 });
  await give(level, 8);
  await level.drag('floor/hammer', 'floor/wall');
  await level.run({ seconds: 1 });
  // The bricks beside him are his as well.
  await level.drag('target', level.at('floor/10').toWorld({ x: -80, y: 250 }));
  await level.run({ seconds: 1 });
  expect([7, 9].map((id) => level.at(`stand${id}/dancer`).active)).toEqual([true, true]);
});

test.each([
  ['greenChair', -1, 0],
  ['greenChair', 1, 0],
  ['pinkChair', -1, 6],
])('a loudspeaker on an arm of the %s (%i) is for whoever sits there', async (chair, side, id) => {
  const level = await openLevel('516_17');
  // The point is in the chair's own coordinates, 92 to the left or right of its middle.
  await level.drag('target', level.at(`floor/${chair}`).toWorld({ x: 92 * side, y: 85 }));
  await level.run({ seconds: 1 });
  expect(level.at(`stand${id}/dancer`).active).toBe(true);
});

test('nobody dances before those who still sit in their chairs', async () => {
  const level = await openLevel('516_17');
  await give(level, 2, 3, 4, 5, 6);
  await level.run({ seconds: 4 });
  // Markers 1 and 7 got nothing and still sit; the lower of the two is the limit for all stands.
  const sitting = Math.min(...['1', '7'].map((name) => level.at(`floor/${name}`).zIndex));
  for (let second = 0; second < 20; second++) {
    await level.run({ seconds: 1 });
    expect(Math.max(...level.root.all(lv516_17_role).map(({ stand }) => stand.zIndex))).toBeLessThan(sitting);
  }
});

test('when all in sight dance, a loudspeaker on the carpet brings a sign from each who hides', async () => {
  const level = await openLevel('516_17');
  await give(level, 1, 2, 3, 4, 5, 6, 7);
  const sign = async (): Promise<string | undefined> => {
    const before = level.sounds.length;
    // The tower takes no loudspeaker, so this counts as a stray one and askForOne answers.
    await level.drag('target', 'floor/tower');
    await level.run({ seconds: 1 });
    // Only sounds since the drop count, or an earlier knock would pass for the sign.
    return level.sounds.slice(before).find((sound) => ['lv316_step', 'lv516_17_knock'].includes(sound));
  };
  // 8 comes before 9 and 10 among those still waiting, so the sign is his.
  expect(await sign()).toBe('lv316_step');
  await level.tap('floor/door');
  await level.drag('floor/control', 'floor/television');
  await level.run({ seconds: 1 });
  await give(level, 8, 9);
  // With 8 and 9 dancing only 10 is left, behind the wall.
  expect(await sign()).toBe('lv516_17_knock');
});

test('only the clock can lose it', async () => {
  const level = await openLevel('516_17');
  await give(level, 1, 2, 3);
  await level.until(() => level.result, { within: 190 });
  expect(level.result).toBe('lost');
});

test('with each round of the boy there are fewer biscuits, up to the last', async () => {
  const level = await openLevel('516_17');
  const left = () => biscuits.indexOf(level.at('plate').the(Sprite).picture as (typeof biscuits)[number]);
  await level.run({ seconds: 10 });
  // Nobody dances yet, and the plate serves only an active dancer.
  expect(left()).toBe(0);
  await give(level, 4, 7, 6, 5, 3, 2, 1);
  for (const round of [1, 2, 3]) await level.until(() => left() === round, { within: 25 });
  // Time for a further round: without a next picture the plate keeps its last one.
  await level.run({ seconds: 25 });
  expect(left()).toBe(3);
});
