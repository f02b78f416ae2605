import { Prop } from 'art/components';
import { FloatButton } from 'art/components/ui/FloatButton';
import { game } from 'engine';
import { openLevel } from 'testing';
import { expect, test } from 'vitest';
import { seatFor } from './ending';
import { type Place, roleIn } from './places';

test('whoever pulls at everything hides eight animals, and the ninth is a seat', async () => {
  const level = await openLevel('77_46');
  const hide = async (who: string, where: string): Promise<void> => {
    await level.drag(who, where);
    await level.run({ seconds: 1 });
  };
  const tap = async (what: string): Promise<void> => {
    await level.tap(what);
    await level.run({ seconds: 0.8 });
  };
  await level.run({ seconds: 1 });
  await hide('flamingo', 'coat');
  await hide('monkey', 'coat');
  await hide('monkey', 'seat');
  expect(level.texts).toContain('1/8');
  await tap('goods2');
  await hide('monkey', 'seat');
  await level.drag('goods1', 'mattress');
  await level.run({ seconds: 1 });
  await hide('penguin', 'berth');
  await tap('goods5');
  await hide('octopus', 'blind');
  // The carriage stays where it is.
  await level.swipe('goods3', 'left');
  await level.run({ seconds: 0.8 });
  expect([level.at('goods3').x < -300, level.at('picture').x]).toEqual([true, -720]);
  await tap('leftbtn');
  await level.swipe('goods6', 'up');
  await level.run({ seconds: 1 });
  await hide('snake', 'case');
  await level.swipe('goods7', 'right');
  await level.run({ seconds: 1 });
  await hide('sloth', 'niche');
  await tap('goods4');
  await hide('parrot', 'lamp');
  await tap('rightbtn');
  await tap('rightbtn');
  await level.drag('goods9', 'goods8');
  await level.run({ seconds: 1 });
  await level.swipe('goods8', 'right');
  await level.run({ seconds: 1 });
  await level.drag('goods9', 'goods8_rect');
  await level.run({ seconds: 1 });
  await hide('hedgehog', 'cupboard');
  await level.until(() => level.result, { within: 30 });
  // In the last picture all are what they have become, and the coat sits in the bunk that nobody took.
  const seen = ['lamp', 'bunk'].map(
    (place) =>
      level
        .at(seatFor(roleIn(place as Place)))
        .at('who')
        .the(Prop).of,
  );
  expect([level.result, ...seen]).toEqual(['won', 'parrot', 'flamingo']);
});

test('after two minutes the tickets are checked', async () => {
  const level = await openLevel('77_46');
  await level.run({ seconds: 119 });
  expect([level.result, level.texts.some((text) => text.startsWith('时间'))]).toEqual([null, false]);
  // It has no panel: the game's own bar helps.
  expect(
    ['hint', 'restart', 'btn_hint'].map((name) =>
      game.root
        .at('Canvas/game')
        .all(FloatButton)
        .some(({ node }) => node.name === name && node.isActiveInTree),
    ),
  ).toEqual([true, true, true]);
  await level.until(() => level.result, { within: 5 });
  expect(level.result).toBe('lost');
});

test('what falls through the floor comes back in a trunk, and a quick finger finds it at home before that', async () => {
  const level = await openLevel('77_46', { player: 'quick' });
  const trunk = () => level.sees('trunk/shape');
  await level.drag('goods1', 'goods2');
  await level.run({ seconds: 0.6 });
  expect(trunk()).toBe(true);
  await level.drag('goods1', 'goods2');
  await level.drag('goods1', 'mattress');
  await level.run({ seconds: 2 });
  expect([trunk(), level.sees('made')]).toEqual([false, true]);
});

test('the coat can be brought to an animal, and a swipe that begins on it still pulls the carriage', async () => {
  const level = await openLevel('77_46');
  await level.run({ seconds: 1 });
  await level.drag('hook', 'penguin');
  await level.run({ seconds: 1 });
  expect([level.texts.includes('1/8'), level.sees('money/penguin'), level.at('picture').x]).toEqual([true, false, -720]);
  const other = await openLevel('77_46');
  await other.swipe('hook', 'left');
  await other.run({ seconds: 1 });
  expect([other.texts.includes('0/8'), other.at('picture').x < -800]).toEqual([true, true]);
});

test('an animal that is carried to an arrow finds the next compartment there', async () => {
  const level = await openLevel('77_46');
  await level.run({ seconds: 1 });
  await level.drag('penguin', 'rightbtn');
  await level.run({ seconds: 1 });
  expect([level.at('picture').x, level.sees('money/penguin')]).toEqual([-1440, true]);
});
