/*
 * Plays the level through touches and checks what a player would see and how it ends. A full run
 * opens the level, waits for the guiding hand, may bring the soap (Specialitem), lets dressUp
 * steer past every sign and asks end for the result. The shorter tests stop earlier and look at
 * the hand, the rail or what is said.
 */
import { Figure } from 'art/components';
import { Label } from 'engine';
import { type Level, type Options, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * Kept in the order in which the signs come: dressUp waits for one after the other and would wait
 * in vain for one already past.
 */
const DOGS = ['小狗睡衣', '耷拉耳', '小狗牌', '黑鼻头', '遛狗绳', '大骨头', '飞盘', '摇尾巴', '警犬帽', '旺财'];

/** Sees to it that 豆豆 runs below what makes a dog, but for some mistakes. */
const dressUp = async (level: Level, mistakes: readonly string[] = []): Promise<void> => {
  const name = (side: 1 | 2): string => level.at(`dropNode/item${side}/lbl`).the(Label).text;
  await level.tap('TouchNode');
  for (const his of DOGS) {
    await level.until(() => name(1) === his || name(2) === his);
    // He is role1, and the sign that is his may hang on either side.
    const isHeLeft = level.at('rolesNode/role1').x < level.at('rolesNode/role2').x;
    // The first comparison tells whether he is below his own sign. They swap when that is so but a
    // mistake is wanted, or when it is not so and none is. Example: he is right, his sign left, no
    // mistake: false === false, so they swap.
    if ((isHeLeft === (name(1) === his)) === mistakes.includes(his)) await level.flick('TouchNode', 'up');
  }
};
const end = async (level: Level): Promise<unknown> => {
  // The closing scene plays before the level is won or lost, hence the long limit.
  await level.until(() => level.result, { within: 60 });
  return level.result;
};

test.each(['quick', 'slow'] satisfies Options['player'][])('a %s player makes a dog and a cat, and remembers the soap', async (player) => {
  const level = await openLevel('516_78', { player });
  await level.until('guidehand');
  await level.drag('Specialitem', 'rolesNode/role2/role');
  // Soap doesn't answer the lesson; only the first change of places, within dressUp, hides the
  // hand.
  expect(level.sees('guidehand')).toBe(true);
  await dressUp(level);
  expect(level.sees('guidehand')).toBe(false);
  expect(await end(level)).toBe('won');
});

test.each([
  ['without soap', []],
  ['with whiskers on the dog', ['黑鼻头']],
  ['with a dog that is all cat', DOGS],
])('%s it is bath time', async (_, mistakes) => {
  const level = await openLevel('516_78');
  await level.until('guidehand');
  // Each row has one reason to lose: either the soap is missing, or it is there and a mistake
  // spoils it.
  if (mistakes.length) await level.drag('Specialitem', 'rolesNode/role1/role');
  await dressUp(level, mistakes);
  await level.until('role2pos/role', { within: 30 });
  if (mistakes.length) await level.until(() => level.texts.some((text) => text.includes('穿串')), { within: 30 });
  // She goes into the tub first. Right then he still has the shocked face both were given; his own
  // turn soon makes it scared, so look at once.
  await level.until(() => !level.sees('role2pos/role'), { within: 30 });
  // He is next.
  expect(level.at('role1pos/role').the(Figure).mood).toBe('shocked');
  expect(await end(level)).toBe('lost');
});

test.each(['role1pos/role', '0/boss/father', 'a tap', 'she is pulled to it'])(
  'he asks for soap himself, and then it is not too late for it: %s',
  async (place) => {
    const level = await openLevel('516_78', { player: 'quick' });
    await level.until('guidehand');
    await dressUp(level);
    // From here the controller waits only 2 seconds more for soap, unless somebody is holding it.
    await level.until(() => level.texts.some((text) => text.includes('地上没肥皂')), { within: 30 });
    if (place === 'a tap') await level.tap('Specialitem');
    else if (place === 'she is pulled to it') await level.drag(level.place('role2pos/role'), 'Specialitem');
    else await level.drag('Specialitem', place);
    expect(await end(level)).toBe('won');
  },
);

test('the rail waits as long as somebody holds the soap, and soap beside the children comes back', async () => {
  const level = await openLevel('516_78');
  await level.until('guidehand');
  await level.tap('TouchNode');
  await level.run({ seconds: 2 });
  const { y } = level.at('dropNode');
  const finger = await level.touch('Specialitem');
  await finger.moveTo({ x: 540, y: 900 }, { seconds: 5 });
  // Five seconds of holding may move the rail by less than 30.
  expect(Math.abs(level.at('dropNode').y - y)).toBeLessThan(30);
  await finger.lift();
  await level.run({ seconds: 0.6 });
  expect(level.sees('Specialitem')).toBe(true);
});

test('whoever brings the soap at once still hears why they run', async () => {
  const level = await openLevel('516_78', { player: 'quick' });
  // There is no wait for the hand, so the soap comes while the reason is still being told.
  await level.drag('Specialitem', 'rolesNode/role1/role');
  await level.until(() => level.texts.some((text) => text.includes('快跑')), { within: 10 });
});

test('a swipe that begins on the soap sends them off, too', async () => {
  const level = await openLevel('516_78');
  await level.until('guidehand');
  await level.flick('Specialitem', 'left');
  await level.run({ seconds: 1 });
  expect(level.sees('guidehand')).toBe(false);
});

test('whoever only sees to the soap is still shown how they change places', async () => {
  const level = await openLevel('516_78');
  await level.until('guidehand');
  await level.tap('TouchNode');
  await level.tap('Specialitem');
  await level.run({ seconds: 1 });
  // Neither tap has made them change places, so the hand must still be there.
  expect(level.sees('guidehand')).toBe(true);
  await level.flick('TouchNode', 'up');
  expect(level.sees('guidehand')).toBe(false);
  // Now it shows how the soap gets to them.
  await level.tap('Specialitem');
  await level.run({ seconds: 1 });
  expect(level.sees('guidehand')).toBe(true);
});
