/*
 * Plays level 509_8 as a player would and checks what is then seen. Sweets are dragged from a jar
 * of the past and a jar of the future onto people and things, swipes bring up the farther ones,
 * and time moves on through run and until. Each test opens a level of its own, so nothing carries
 * over. The order inside a test matters: far things need the swipes first, and the chairs need an
 * open shed.
 */
import { Figure } from 'art/components';
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import { meets } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

type Sweets = Partial<Record<'past' | 'future', readonly string[]>>;
/**
 * Sweets go one at a time, in the order in which the jars are written in the object, so a caller
 * can put the future before the past.
 */
const give = async (level: Level, sweets: Sweets): Promise<void> => {
  for (const [jar, things = []] of Object.entries(sweets)) for (const thing of things) await level.drag(`jars/${jar}`, thing);
};
const goOn = async (level: Level, ...from: readonly string[]): Promise<void> => {
  for (const thing of from) await level.swipe(thing, 'left', { distance: 560 });
};
/**
 * Sweets still active, as past and then future. Full jars count [5, 7].
 */
const left = (level: Level): number[] => ['past', 'future'].map((jar) => level.at(`jars/${jar}`).children.filter(({ active }) => active).length);

// These are all twelve sweets, five of the past and seven of the future, so both jars are empty at
// the win.
test.each<Pace>(['quick', 'slow'])('a %s player makes children of the parents, and the farm does the work', async (player) => {
  const level = await openLevel('509_8', { player });
  await level.run({ seconds: 3 });
  await give(level, { past: ['mother', 'father', 'goose'], future: ['girl', 'house', 'fence'] });
  await goOn(level, 'goose', 'bicycle');
  await give(level, { past: ['field', 'river'], future: ['bicycle', 'mountain', 'road'] });
  // The chairs are behind the shutter, so it has to go before their sweet is given.
  await level.tap('shutter');
  await level.run({ seconds: 1 });
  await give(level, { future: ['chairs'] });
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('a wrong sweet costs a heart and is swapped, so that the rest can still be done', async () => {
  const level = await openLevel('509_8');
  await give(level, { past: ['house'] });
  // The house wants the future. At first the wrong sweet is simply spent, and the house does look
  // old.
  expect([left(level), level.sees('house/past')]).toEqual([[4, 7], true]);
  await level.run({ seconds: 7 });
  // By now the swap is done: the past sweet is back and one of the future is used instead, hence
  // [5, 6]. The heart with the higher number goes first.
  expect([left(level), level.sees('heart1/fill'), level.sees('heart0/fill')]).toEqual([[5, 6], false, true]);
  await give(level, { past: ['mother', 'father', 'goose'], future: ['girl', 'fence'] });
  await goOn(level, 'goose', 'bicycle');
  // The chairs come first on purpose, while the shed is still shut. That sweet is not spent, so of
  // the four given here one stays in the jar.
  await give(level, { future: ['chairs', 'bicycle', 'mountain', 'road'], past: ['river', 'field'] });
  // The first one has only knocked at the shed, and that opened it.
  expect([left(level), level.sees('shutter')]).toEqual([[0, 1], false]);
  await level.run({ seconds: 1 });
  await give(level, { future: ['chairs'] });
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

/** From the middle of the screen, in the scene's own measure. */
const at = (x: number, y: number) => ({ x: 540 + 1.5 * x, y: 960 + 1.5 * y });

// Each point is on a face where somebody else is close by. A target that is no longer interactable
// has taken its sweet; three of the past and one of the future leave [2, 6].
test('whoever stands in front takes a sweet with his whole face, and not the next one', async () => {
  const level = await openLevel('509_8');
  const faces = { girl: at(-235, -27), mother: at(0, -10), father: at(265, 60), goose: at(73, -282) };
  for (const [name, face] of Object.entries(faces)) {
    await level.drag(`jars/${name === 'girl' ? 'future' : 'past'}`, face);
    expect(level.at(name).the(LevelTargetItem).interactable, name).toBe(false);
  }
  expect(left(level)).toEqual([2, 6]);
});

test.each([
  ['future', 'mother', 'father'],
  ['past', 'fence', 'mother'],
] as const)('the next sweet arrives, though it was given while a wrong one from the %s was still swapped', async (jar, wrong, next) => {
  const level = await openLevel('509_8');
  await level.run({ seconds: 4 });
  await level.drag(`jars/${jar}`, wrong);
  // No time is run after the wrong sweet, so this finger takes one from the jar of the past while
  // the swap is still going on.
  const finger = await level.touch(at(-94, -560));
  await finger.moveTo(level.place(next));
  await finger.lift();
  await level.run({ seconds: 12 });
  expect(level.sees(`${next}/past`)).toBe(true);
});

// The points are on the signs, 80 away from where another test touches the jar itself. One sweet
// from each jar leaves [4, 6].
test('whoever takes a jar by its sign has a sweet in his hand', async () => {
  const level = await openLevel('509_8');
  await level.run({ seconds: 3 });
  await level.drag(at(-94, -480), 'mother');
  await level.drag(at(106, -480), 'house');
  expect([left(level), level.sees('mother/past'), level.sees('house/future')]).toEqual([[4, 6], true, true]);
});

// Both sweets are of the future, so [5, 5] also shows that nothing else took one.
test('a sweet for the tool that sticks out of a thing is for that thing, and not for its neighbour', async () => {
  const level = await openLevel('509_8');
  await goOn(level, 'goose', 'bicycle');
  const tools = { road: at(73, -253), mountain: at(-27, 133) };
  for (const [name, tool] of Object.entries(tools)) {
    await level.drag('jars/future', tool);
    expect(level.at(name).the(LevelTargetItem).interactable, name).toBe(false);
  }
  expect(left(level)).toEqual([5, 5]);
});

// The jars stay full at [5, 7]: a knock opens the shed but costs no sweet.
test('a sweet for the ridge of the shed knocks there, and spoils nothing of the river behind it', async () => {
  const level = await openLevel('509_8');
  await goOn(level, 'goose', 'bicycle');
  await level.drag('jars/future', at(207, 33));
  await level.run({ seconds: 1 });
  expect([left(level), level.sees('shutter')]).toEqual([[5, 7], false]);
});

test('whoever taps what looks out below the shutter lets it out', async () => {
  const level = await openLevel('509_8');
  await goOn(level, 'goose', 'bicycle');
  // The shutter lifts by itself now and then. The tap at -215 is meant for the gap below it, so it
  // must first have risen past -175.
  await level.until(() => level.at('shutter').y > -175, { within: 15 });
  await level.tap(at(200, -215));
  await level.run({ seconds: 1 });
  expect(level.sees('shutter')).toBe(false);
});

test.each(['past', 'future'] as const)('her words hide nothing of the %s of the mountain', async (time) => {
  const level = await openLevel('509_8');
  await goOn(level, 'goose', 'bicycle');
  await give(level, { [time]: ['mountain'] });
  await level.run({ seconds: 0.5 });
  const words = level
    .at('dialogs')
    .all(SpeechBubble)
    .filter(({ node }) => node.isActiveInTree);
  const mountain = level.at(`mountain/${time}`).seenBox();
  // Exactly one false is expected, so this also fails if no bubble is up, if there are two, or if
  // the mountain has no box to compare.
  expect(words.map(({ node }) => mountain && meets(node.worldBox(), mountain))).toEqual([false]);
});

test('nobody laughs while she cries over an old mother', async () => {
  const level = await openLevel('509_8');
  await level.run({ seconds: 4 });
  await level.drag('jars/future', 'mother');
  await level.run({ seconds: 1 });
  // An old mother is the wrong choice, and a second later both the others must show it in their
  // faces.
  expect(['busyFather', 'busyGirl'].map((who) => level.at(who).the(Figure).face)).toEqual(['weepy', 'crying']);
});

test('two wrong sweets lose', async () => {
  const level = await openLevel('509_8');
  await give(level, { future: ['father', 'goose'] });
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});

// The telephone takes no sweets, so each one goes back: the jars stay at [5, 7] and no heart is
// lost.
test('a sweet for the telephone is for none of those around it', async () => {
  const level = await openLevel('509_8');
  await give(level, { past: ['phone'], future: ['phone'] });
  // They laugh about it, and their hands come near.
  await level.run({ seconds: 0.7 });
  await give(level, { future: ['phone'] });
  expect([left(level), level.sees('heart1/fill')]).toEqual([[5, 7], true]);
});

// Two levels, because the first must still be undecided after ten seconds. In the second the
// mother got the right sweet, and the telephone loses the game all the same.
test('her telephone takes the mother away, unless she is old enough not to care', async () => {
  const old = await openLevel('509_8');
  await give(old, { future: ['mother'] });
  await old.drag('phone', 'ear');
  await old.run({ seconds: 10 });
  expect([old.result, old.sees('phone')]).toEqual([null, true]);

  const young = await openLevel('509_8');
  await give(young, { past: ['mother'] });
  await young.drag('phone', 'ear');
  await young.until(() => young.result, { within: 20 });
  expect(young.result).toBe('lost');
});

test('a telephone that is let go beside the mother, or on the goose before her, rings on', async () => {
  const level = await openLevel('509_8');
  await level.run({ seconds: 4 });
  // All three points are close to her but not on her ear, and the telephone must survive each of
  // them.
  for (const place of [at(-93, -280), at(107, -293), at(-87, -187)]) {
    await level.drag('phone', place);
    await level.run({ seconds: 2 });
  }
  expect([level.sees('phone'), level.sees('busyMother/rope')]).toEqual([true, true]);
});

test('whoever only taps the telephone is not shown how to lose with it', async () => {
  const level = await openLevel('509_8');
  await level.run({ seconds: 4 });
  const heights: number[] = [];
  for (let i = 0; i < 3; i++) await level.tap('phone');
  for (let i = 0; i < 6; i++) {
    await level.run({ seconds: 0.5 });
    // The hand comes and goes, so its height is noted only while it can be seen.
    if (level.sees('guidehand')) heights.push(level.place('guidehand').y);
  }
  expect(Math.max(...heights)).toBeLessThan(level.place('phone').y - 300);
  // Without this the check above would prove nothing: the maximum of an empty list is minus
  // infinity, which is below any height.
  expect(heights).not.toEqual([]);
});

test('a second sweet for the grown girl spoils nothing of the fence behind her', async () => {
  const level = await openLevel('509_8');
  await give(level, { future: ['girl'] });
  await level.run({ seconds: 3 });
  await level.drag('jars/past', at(-233, 80));
  await level.run({ seconds: 1 });
  await level.drag(at(-233, 80), 'jars/past');
  await level.run({ seconds: 1 });
  // The sweet of the past is carried to the fence and back again, and only the girl's is gone. One
  // of the future at the very same point does reach the fence.
  expect([left(level), level.sees('fence/past')]).toEqual([[5, 6], false]);
  await level.drag('jars/future', at(-233, 80));
  await level.run({ seconds: 1 });
  expect(level.sees('fence/future')).toBe(true);
});
