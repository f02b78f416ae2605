/*
 * Plays level 327_59 as a player would, finding questions by their words and waiting for what is
 * on the screen. One helper gets past the first card, another asks a question, and the tests
 * combine them into a won game, a card opened at awkward moments and three ways to lose.
 */
import { Choice } from 'art/components/ui/Choice';
import { middle } from 'engine';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * The three questions are shuffled, so the button is looked up by its text. The long wait covers
 * all that is said and done before the next questions appear.
 */
const ask = async (level: Level, words: string): Promise<void> => {
  const isIt = (i: number): boolean => level.sees(`btns/${i}`) && level.at(`btns/${i}`).the(Choice).text === words;
  await level.until(() => [0, 1, 2].some(isIt), { within: 40 });
  const button = `btns/${[0, 1, 2].find(isIt)}`;
  // Dragged to whom it is for, it has been asked as well.
  if (words === '您和洗衣机是亲戚？') await level.drag(button, middle(level.at('roles/0/role').worldBox()));
  else await level.tap(button);
};
const open = async (player: Pace = 'quick'): Promise<Level> => {
  const level = await openLevel('327_59', { player });
  const told = '点击屏幕查看伪人信息';
  await level.until(() => level.texts.includes(told), { within: 15 });
  // Not this screen: the words stay.
  await level.tap('drawer');
  expect(level.texts).toContain(told);
  await level.tap('computer');
  // The card takes half a second to open and ignores taps until it has its full size.
  await level.run({ seconds: 1.5 });
  await level.tap('popup');
  expect(level.texts).toContain('通过信息来用对话激怒伪人现出原形');
  return level;
};

// The first man needs two outbursts, and the second counts only at the last question: angry, calm,
// angry makes 1, 1, 2.
test.each<Pace>(['usual', 'quick'])('a %s player makes four people lose their tempers, and not one gets wet', async (player) => {
  const level = await open(player);
  for (const words of [
    '您和洗衣机是亲戚？',
    '喝点什么？',
    '保修期过了吧？',
    '大爷，您掉渣了。',
    '地摊上捏的吧？',
    '下雨天敢出门吗？',
    '您甜得我牙疼。',
    '能舔一口吗？',
  ])
    await ask(level, words);
  // Waits for the words to come and then to go, so that his answer is over.
  for (const isSaid of [true, false]) await level.until(() => level.texts.includes('当我是糖葫芦呢！') === isSaid, { within: 20 });
  // Nobody asks anything more.
  await level.until(() => level.sees('drawer/shut/glint'), { within: 12 });
  await level.tap('drawer');
  await level.run({ seconds: 1 });
  // Dropped in the wrong place first: the ant has to survive that and still be there for the right
  // one.
  await level.drag('ant', 'computer');
  await level.run({ seconds: 1 });
  await level.drag('ant', 'roles/2/role');
  for (const words of ['来杯热茶？', '鼻子挺特别。']) await ask(level, words);
  await level.run({ seconds: 7 });
  await level.drag('curtain', 'roles/3/role');
  await level.until(() => level.result, { within: 40 });
  expect([level.result, level.sees('ant'), level.sees('curtain')]).toEqual(['won', false, false]);
});

// The words waited for are the second man's, so the card is asked for while he arrives or soon
// after. Once open, it has to stay open for two more seconds.
test.each([0, 1.2, 2.1])('the next card can be asked for %s s after its man has begun to speak', async (seconds) => {
  const level = await open();
  for (const words of ['您和洗衣机是亲戚？', '打折时买的吧？', '保修期过了吧？']) await ask(level, words);
  await level.until(() => level.texts.includes('一张老人票，省两块。'), { within: 30 });
  await level.run({ seconds });
  await level.tap(level.place('computer'));
  await level.until(() => level.at('popup').scale === 1, { within: 5 });
  await level.run({ seconds: 2 });
  expect(level.at('popup').scale).toBe(1);
});

// All three end with less than two outbursts. In the second, the first two questions both anger
// him but count once, and the calm last one adds nothing.
test.each([
  ['is never provoked', ['您几位？', '喝点什么？', '会游泳吗？']],
  ['calms down in the end', ['您和洗衣机是亲戚？', '打折时买的吧？', '会游泳吗？']],
  ['is provoked too late', ['您几位？', '喝点什么？', '保修期过了吧？']],
])('who %s goes for a swim', async (_, questions) => {
  const level = await open();
  for (const words of questions) await ask(level, words);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('left/0')]).toEqual(['lost', true]);
});
