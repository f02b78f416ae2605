/*
 * Plays the level from outside, by dragging, touching and waiting, and checks what can be seen or
 * heard afterwards. Two tests go through all ten things to a won or a lost end; the others stay
 * with the tub, the first thing to turn up, and try the ways of handing it over or missing.
 * `tubFront` in sight is the sign that the tub has reached its owner, and `items/tub` still in
 * sight that it hasn't.
 */
import { Figure } from 'art/components';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * The order of the keys is the order of play, the same as in gifts.ts, and each number equals the
 * `for` of that gift.
 */
const OWNERS = { tub: 2, board: 1, phones: 1, cup: 2, rocket: 1, bird: 2, yarn: 2, game: 1, coat: 2, guitar: 1 };
/**
 * Things come out one at a time, so each is awaited before it is dragged. The half second lets it
 * finish popping out, and the second after the drag lets the reaction begin.
 */
const share = async (level: Level, owners: Readonly<Record<string, number>>) => {
  for (const [thing, owner] of Object.entries(owners)) {
    await level.until(`items/${thing}`, { within: 12 });
    await level.run({ seconds: 0.5 });
    await level.drag(`items/${thing}`, `role${owner}`);
    await level.run({ seconds: 1 });
  }
};

// The long wait at the end covers the closing scene, as the result comes only after it.
test.each<Pace>(['usual', 'quick'])('a %s player gives granny all that is loud, and nobody wants the eleventh thing', async (player) => {
  const level = await openLevel('516_32', { player });
  await share(level, OWNERS);
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

// The spread keeps phones in third place and changes only the owner, so the things are still
// dragged in the order in which they appear.
test('one thing in the wrong hands is thrown away, and both planes are gone', async () => {
  const level = await openLevel('516_32');
  await share(level, { ...OWNERS, phones: 2 });
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('lost')]).toEqual(['lost', true]);
});

// Each row has a place to let go and the sound that must answer. The tub has to be in sight
// afterwards, since a miss neither gives it away nor throws it out.
test.each([
  ['the cat on the belt reaches for what is let go beside both of them', { x: 540, y: 640 }, 'lv516_32_cat'],
  ['nobody loses by what is let go beside the wrong one', { x: 460, y: 760 }, 'lv516_32_cat'],
  ['老李 has no use for what has an owner', { x: 540, y: 940 }, 'lv516_32_stamp'],
])('%s', async (_, place, sound) => {
  const level = await openLevel('516_32');
  await level.drag('items/tub', place);
  await level.until(() => level.sounds.includes(sound));
  expect(level.sees('items/tub')).toBe(true);
});

// The first pull starts at granny's side and leaves the tub lying, as it is for role 2; the second
// starts at the other side and succeeds.
test('whoever is pulled to a thing has it if it is hers, and nobody loses by that', async () => {
  const level = await openLevel('516_32');
  await level.until('items/tub', { within: 12 });
  await level.run({ seconds: 1 });
  await level.drag({ x: 240, y: 900 }, 'items/tub');
  await level.run({ seconds: 1 });
  expect(level.sees('items/tub')).toBe(true);
  await level.drag({ x: 840, y: 900 }, 'items/tub');
  await level.until(() => level.sees('tubFront'));
});

// The wish hangs apart from the role, so it has to count as a target of its own.
test('what is brought to the cloud with the wish for it has arrived', async () => {
  const level = await openLevel('516_32');
  await level.until('items/tub', { within: 12 });
  await level.drag('items/tub', 'wishes/tub');
  await level.until(() => level.sees('tubFront'));
});

// Only x changes; the tub keeps its own height and is never dropped on the figure itself.
test('a thing that is only pushed aside lies at the feet of its owner, who has it', async () => {
  const level = await openLevel('516_32');
  await level.until('items/tub', { within: 12 });
  await level.drag('items/tub', { x: 800, y: level.place('items/tub').y });
  await level.until(() => level.sees('tubFront'));
});

// The touch begins 0.2 seconds after the tub becomes active, while it is still growing. Its place
// is copied at that moment.
test('who reaches for a thing while it still pops out has it a moment later, and no hand shows it any more', async () => {
  const level = await openLevel('516_32', { player: 'quick' });
  await level.until(() => level.at('items/tub').isActiveInTree, { within: 12 });
  await level.run({ seconds: 0.2 });
  const finger = await level.touch({ ...level.place('items/tub') });
  await finger.moveTo('role2', { seconds: 0.5 });
  await finger.lift();
  await level.until(() => level.sees('tubFront'));
  expect(level.sees('guidehand')).toBe(false);
});

// `y` is taken as a plain number before the drag, because `tub.y` itself changes during the hop.
test('who wants to give a whole case back sees the thing hop that has come out of it', async () => {
  const level = await openLevel('516_32');
  await level.run({ seconds: 12 });
  const tub = level.at('items/tub');
  const { y } = tub;
  await level.drag('greenCase', 'role1');
  await level.until(() => tub.y > y + 10, { within: 1 });
});

// `isFree` turns false while a figure is busy with a gesture. The tub is for role 2, so the young
// one must be busy and granny not.
test('only the owner holds out her hand for what is packed into a full case', async () => {
  const level = await openLevel('516_32');
  await level.run({ seconds: 12 });
  await level.drag('items/tub', 'redCase');
  await level.until(() => !level.at('role2/young').the(Figure).isFree, { within: 1 });
  expect(level.at('role1/granny').the(Figure).isFree).toBe(true);
});
