/*
 * Plays the level as a player would, by taps and drags, and checks how it ends. dress deals with
 * one room and leaves by the door; toHuman strings the first two rooms together, and toQuestion
 * goes on from there to the two buttons. Most tests change a single move on that way. The others
 * start the level themselves, because they look at something in the middle of the first room.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * A single name is dragged onto the room's rect, a pair onto the thing it names.
 */
type Move = string | readonly [thing: string, onto: string];

/** Goes through a room, and opens the door: a "!" is a tap. */
const dress = async (level: Level, room: string, moves: readonly Move[]): Promise<void> => {
  await level.until(() => level.sees(room), { within: 20 });
  for (const move of moves) {
    // 'mianju' becomes a drag onto 'rect'. For a tap like 'muguimen!' the target is not used.
    const [thing, onto] = typeof move === 'string' ? [move, 'rect'] : move;
    if (thing.endsWith('!')) await level.tap(`${room}/${thing.slice(0, -1)}`);
    else await level.drag(`${room}/${thing}`, `${room}/${onto}`);
    // Gives the move time to play out before the next one begins.
    await level.run({ seconds: 1 });
  }
  await level.run({ seconds: 2 });
  await level.tap('opendoorBtn');
};
/**
 * The default is two moves, first the shirt and then the iron, both onto the room. One drag
 * between the two needs a pair inside the list.
 */
const toHuman = async (shirt: readonly Move[] = ['baiyifu1', 'niutietu']): Promise<Level> => {
  const level = await openLevel('516_29');
  await level.run({ seconds: 1 });
  await level.tap('startScene/rect');
  await dress(level, 'room101', ['pohongyi', 'muguimen!', 'mianju', 'tuoba', ['lanzhu', 'huiyaoshui'], 'hongyaoshui']);
  await dress(level, 'room102', [...shirt, 'maozi1', 'shuibei', 'kouhong']);
  return level;
};
const toQuestion = async (halves: readonly [string, string] = ['shuzi2', 'shuzi1'], lamp: Move = 'ggx'): Promise<Level> => {
  const level = await toHuman();
  // An empty list still waits and opens the door: this one already passes as he is.
  await dress(level, 'room103', []);
  await dress(level, 'room104', [lamp, 'diban!', halves, 'shuzi3']);
  await level.until('btns', { within: 20 });
  return level;
};

test('three monsters pass for humans, and the mirror shows who inspects them', async () => {
  const level = await toQuestion();
  await level.tap('room104/sword');
  // A tap on the sword only calls the hand that shows the way; the drag is what wins.
  await level.until('guidehand', { within: 1 });
  await level.drag('room104/sword', 'role1');
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end/1')]).toEqual(['won', true]);
});

test.each([0, 1])('answer %i gives everything away', async (answer) => {
  const level = await toQuestion();
  await level.tap(`btns/${answer}`);
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end/0')]).toEqual(['lost', true]);
});

test('either half of the comb can be carried to the other one, and the lamp to the dark mirror', async () => {
  const level = await toQuestion(['shuzi1', 'shuzi2'], ['ggx', 'mirror']);
  expect(level.sees('btns')).toBe(true);
});

test.each([
  ['niutietu', 'baiyifu1'],
  ['baiyifu1', 'niutietu'],
] as const)('%s let go on %s: he puts the shirt on and is ironed in it', async (thing, onto) => {
  // This pair is the only move made with shirt or iron, so one drag has to do the work of two.
  const level = await toHuman([[thing, onto]]);
  await level.until(() => level.sees('room103'), { within: 20 });
  expect(level.result).toBeNull();
});

test.each([
  ['huiyaoshui', 'lanzhu'],
  ['lanzhu', 'huiyaoshui'],
] as const)('whoever gives %s to the ghost sees %s hop, which it belongs to', async (thing, other) => {
  const level = await openLevel('516_29');
  await level.run({ seconds: 1 });
  await level.tap('startScene/rect');
  await level.until('opendoorBtn', { within: 20 });
  // Noted before the drag, as a hop can only be told from where it started.
  const { y } = level.at(other);
  await level.drag(thing, 'room101/rect');
  await level.until(() => level.at(other).y > y + 20, { within: 2 });
});

test('the paint can be taken while it still turns red', async () => {
  const level = await openLevel('516_29');
  await level.run({ seconds: 1 });
  await level.tap('startScene/rect');
  await level.until('opendoorBtn', { within: 20 });
  await level.drag('pohongyi', 'room101/rect');
  await level.tap('muguimen');
  await level.drag('mianju', 'room101/rect');
  await level.drag('lanzhu', 'huiyaoshui');
  const paint = level.at('hongyaoshui');
  // Doesn't wait for full opacity, so the drag begins while the colour is still changing.
  await level.until(() => paint.active && paint.opacity > 100);
  await level.drag(level.place(paint), level.place('room101/rect'));
  await level.until(() => !paint.active, { within: 2 });
});

// Differs from the way to the question in one move: the bottle in the third room.
test('whoever makes a human being more beautiful makes him suspicious', async () => {
  const level = await toHuman();
  await dress(level, 'room103', ['xifashui']);
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('lost');
});
