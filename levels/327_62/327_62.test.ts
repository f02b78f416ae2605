/*
 * Plays level 327_62 through drags and taps and checks how it ends. A helper opens the level and
 * waits for its notes, another buys wishes one after the other. The tests cover winning, both ways
 * of losing, and moves that must not cost a note or must bring up the guiding hand.
 */
import { Figure } from 'art/components';
import { Guide } from 'kits/story/Guide';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const spend = async (level: Level, ...wishes: string[]) => {
  for (const wish of wishes) {
    // Pays with the first note that is still active. The index among the children serves as its
    // number, so they must stand in the order of their names.
    await level.drag(`note${level.root.at('target').children.findIndex((note) => note.active)}`, wish);
    // Lets one purchase play out before the next note is looked up.
    await level.run({ seconds: 3.2 });
  }
};
const open = async (player: Pace) => {
  const level = await openLevel('327_62', { player });
  // Counting starts at 0, so this is the last of eight notes.
  await level.until('note7');
  return level;
};

// Eight wishes use up all eight notes, at either pace.
test.each<Pace>(['usual', 'quick'])('a %s player buys eight wishes, and the photo has a beard', async (player) => {
  const level = await open(player);
  await spend(level, 'boots', 'floss', 'puppy', 'kite', 'horse', 'sugar', 'film', 'mother');
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('role2')]).toEqual(['won', true]);
});

test('one note in the safe, and the fair is over', async () => {
  const level = await open('usual');
  await spend(level, 'boots', 'safe');
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['lost', true]);
});

// Dragged the wrong way round, from the thing to the money, so all eight notes must remain.
test.each(['accounts', 'safe'])('whoever pulls %s to his money puts none there', async (thrift) => {
  const level = await open('usual');
  await level.run({ seconds: 1 });
  await level.drag(thrift, 'note3');
  await level.run({ seconds: 2 });
  expect(level.root.at('target').children.filter((note) => note.active)).toHaveLength(8);
});

test('a note held out to him beside the account book is not put in there', async () => {
  const level = await open('usual');
  await level.run({ seconds: 1 });
  const book = level.at('accounts').seenBox() ?? level.at('accounts').worldBox();
  // Just outside the book, 20 to the left of its edge and at half its height: a near miss.
  await level.drag('note3', { x: book.x - 20, y: book.y + book.height / 2 });
  await level.run({ seconds: 2 });
  expect(level.root.at('target').children.filter((note) => note.active)).toHaveLength(8);
});

// The wrong drag is tried in both directions, since neither involves a note.
test.each([
  ['boy', 'horse'],
  ['boots', 'boy'],
])('whoever brings %s to %s sees that it wants a note', async (what, to) => {
  const level = await open('usual');
  await level.run({ seconds: 1 });
  await level.drag(level.place(what), level.place(to));
  await level.until(() => level.root.the(Guide).hand.node.active, { within: 2 });
});

test('whoever gives him the notes themselves is not sent to the safe', async () => {
  const level = await open('usual');
  const boy = level.at('boy').the(Figure);
  // The second wait is shorter, so the hands are looked at soon after the repeated gift.
  for (const seconds of [2.5, 0.8]) {
    await level.run({ seconds: 1 });
    await level.drag('note7', 'boy');
    await level.run({ seconds });
  }
  const [left, right] = [boy.placeOf('handL').x, boy.placeOf('handR').x];
  // Hands held evenly cancel out, as -60 and 60 do; an arm stretched out to point would leave a
  // larger sum.
  expect(Math.abs(left + right)).toBeLessThan(20);
});

test('when the time is up and nothing has been bought, he is not pleased', async () => {
  const level = await open('usual');
  await level.run({ seconds: 1 });
  const boy = level.at('boy').the(Figure);
  // Checked first, so that the sad face at the end is known to be a change.
  expect(boy.mood).toBe('shy');
  await level.until(() => level.result, { within: 200 });
  expect([level.result, boy.mood]).toEqual(['lost', 'sad']);
});

// Tapping both the note and the wish must not buy anything silently; the hand has to appear within
// two seconds.
test('whoever taps a note in the middle of the fan, and then a wish, sees that it wants to be dragged', async () => {
  const level = await open('usual');
  await level.run({ seconds: 1 });
  await level.tap('note4');
  await level.tap(level.place('floss'));
  await level.until(() => level.root.the(Guide).hand.node.active, { within: 2 });
});
