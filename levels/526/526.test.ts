/*
 * Plays the level from outside, by dragging, tapping and waiting, and reads the outcome from
 * visible nodes, the shown number and the store. Two helpers carry most of it: one builds many
 * times over, the other reads the total once the number has settled. Three tables in between check
 * the pure rules without opening a level. The totals rest on prices: a windmill adds 10, a ship
 * 1000, a skyscraper 15000.
 */
import { Label } from 'engine';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { slotFor, stageOf, unlocksIn } from './rules';

const build = async (level: Level, name: string, many: number, onto = 'face'): Promise<void> => {
  for (let i = 0; i < many; i++) {
    // Her plea may come up after any building, so it is closed before the next drag. One that
    // follows the last drag stays open, and some tests count on that.
    if (level.sees('ok')) {
      await level.run({ seconds: 0.8 });
      await level.tap('ok');
    }
    await level.drag(`btn_${name}`, onto);
  }
};
const pollution = async (level: Level): Promise<string> => {
  // The number runs after the truth by a tenth of the gap per update. From 0 to 24000 it arrives
  // with the 75th, so reading it at once would give something in between.
  await level.run({ seconds: 2.5 });
  return level.at('degreeLvUI/num').the(Label).text;
};

test('who goes on and on makes her sneeze, and all is worth nothing', async () => {
  const level = await openLevel('526');
  await level.run({ seconds: 3 });
  await build(level, 'fangwu', 1);
  // A locked button gives nothing to drag, so the cheaper buildings have to open the dearer ones
  // before their turn comes.
  await build(level, 'lunchuan', 17);
  await build(level, 'huagc', 2);
  await build(level, 'supergc', 10);
  await build(level, 'motiandalou', 17);
  await level.until('next_btn', { within: 20 });
  await level.run({ seconds: 3 });
  await level.tap('next_btn');
  await level.until(() => level.result, { within: 10 });
  // The store holds the JSON text itself, hence the comparison with a string.
  expect([level.result, level.stored.lv526_unlockdata]).toEqual(['won', '[true,true,true,true,true,true,true,true,true]']);
});

test('who turns back in time hears her purr, and may begin anew with all that is unlocked', async () => {
  const level = await openLevel('526', { player: 'quick' });
  await build(level, 'lunchuan', 24);
  expect(await pollution(level)).toBe('24000');
  await build(level, 'fengche', 6);
  // Six windmills add their full 60, which shows that they went to free fur and replaced no ship.
  expect(await pollution(level)).toBe('24060');
  // Now all places are taken, and each windmill stands in for a ship.
  await build(level, 'fengche', 13);
  await level.until('restart_btn', { within: 10 });
  await level.tap('restart_btn');
  await level.run({ seconds: 1 });
  // "black" covers a button while it is locked. The total is back at 0, yet supergc stays open,
  // while motiandalou was never reached.
  expect([await pollution(level), level.sees('btn_supergc/black'), level.sees('btn_motiandalou/black')]).toEqual(['0', false, true]);
});

test('what is locked opens with a video, and two skyscrapers at once leave no warning out', async () => {
  const level = await openLevel('526');
  // A tap on a locked button shows the video, and the unlocking comes only with its callback, so
  // the test waits before it looks.
  await level.tap('btn_motiandalou');
  await level.run({ seconds: 1 });
  expect(level.sees('btn_motiandalou/black')).toBe(false);
  await build(level, 'motiandalou', 2);
  await level.run({ seconds: 1 });
  expect([level.sees('ok'), level.sees('btn_huagc/black'), level.sees('btn_supergc/black')]).toEqual([true, false, false]);
});

test.each([
  ['its roof', 150, 0],
  ['the gap beside it', 90, -8],
])('a windmill that is let go on %s stands in for a skyscraper', async (_, height, aside) => {
  const level = await openLevel('526');
  await level.tap('btn_motiandalou');
  await level.run({ seconds: 1 });
  await build(level, 'motiandalou', 1);
  await level.run({ seconds: 1 });
  const slot = level.at('rects').at(0);
  const turn = (aside * Math.PI) / 180;
  // The middle of the planet is taken to be 201 below the origin of the place. Height 90 at -8
  // degrees gives 291 from the middle, or about (-40, 87) in the place's own coordinates.
  const up = 201 + height;
  await level.drag('btn_fengche', slot.toWorld({ x: up * Math.sin(turn), y: up * Math.cos(turn) - 201 }));
  // 10 means that the skyscraper is gone; on free fur the windmill would have made it 15010.
  expect(await pollution(level)).toBe('10');
});

test('once she is ill, a hand carries a windmill that went to free fur on to what itches', async () => {
  const level = await openLevel('526');
  await level.tap('btn_motiandalou');
  await level.run({ seconds: 1 });
  await build(level, 'motiandalou', 2);
  await build(level, 'fengche', 1);
  await level.run({ seconds: 0.5 });
  expect([level.sees('guidehand'), await pollution(level)]).toEqual([true, '30010']);
  // However long one looks on, it points at the same skyscraper.
  const itches = level.at('rects').at(0).toWorld({ x: 0, y: 0 });
  await level.run({ seconds: 10 });
  // The point was measured before the ten seconds, so this hits the skyscraper only if she has
  // stopped turning. One of two is replaced: 15000 + 10 + 10 = 15020.
  await level.drag('btn_fengche', itches);
  expect(await pollution(level)).toBe('15020');
});

test.each([
  ['free fur waves', 1, 'plant'],
  ['with no fur left the dearer ones do', 30, 'btn_lunchuan'],
])('where the same castle stands already, %s', async (_, many, waves) => {
  const level = await openLevel('526', { player: 'quick' });
  await build(level, 'chengbao', many);
  await level.run({ seconds: 1 });
  // With one castle, place 5 still has its plant. Thirty castles fill all places, so a dearer
  // button has to move instead.
  const node = many === 1 ? level.at('rects').at(5).at(waves) : level.at(waves);
  const scale = node.scaleX;
  await level.drag('btn_chengbao', level.at('rects').at(0).toWorld({ x: 0, y: 40 }));
  // Short on purpose: the wave has to be caught while the scale is still away from where it began.
  await level.run({ seconds: 0.1 });
  expect(node.scaleX).not.toBe(scale);
});

test('whoever only taps what itches her sees a windmill go there', async () => {
  const level = await openLevel('526');
  await level.tap('btn_motiandalou');
  await level.run({ seconds: 1 });
  await build(level, 'motiandalou', 2);
  await level.run({ seconds: 1 });
  await level.tap('ok');
  await level.run({ seconds: 1 });
  await level.tap(level.at('rects').at(0).toWorld({ x: 0, y: 40 }));
  await level.run({ seconds: 0.5 });
  expect(level.sees('guidehand')).toBe(true);
});

test('a double tap that closes her plea buys nothing', async () => {
  const level = await openLevel('526', { player: 'quick' });
  await build(level, 'lunchuan', 17);
  await level.run({ seconds: 1 });
  // Takes x from the button and y from the plea, so that both taps fall on one point in line with
  // supergc.
  const at = { x: level.place('btn_supergc').x, y: level.place('ok').y };
  for (let i = 0; i < 2; i++) await level.tap(at);
  await level.run({ seconds: 1 });
  expect([level.sees('ok'), level.sees('btn_supergc/black')]).toEqual([false, true]);
});

// The pairs sit on either side of a limit: a stage begins at its limit, not after it.
test.each([
  [0, 0],
  [2399, 0],
  [2400, 1],
  [24000, 4],
  [359999, 6],
  [360000, 7],
])('a total of %i is stage %i', (total, stage) => {
  expect(stageOf(total)).toBe(stage);
});

// 0 marks a free place, and the first one wins. With none free, 10 goes to the first 700 and 100
// to the first 10, both at index 1, so a tie falls to the earlier place.
test.each([
  ['the first free place', [10, 0, 50, 0], 50, 1],
  ['that of the dearest, for what is cheap', [50, 700, 50, 700], 10, 1],
  ['that of the cheapest, for all else', [50, 10, 700, 10], 100, 1],
])('a building takes %s', (_, values, value, place) => {
  expect(slotFor(values, value)).toBe(place);
});

const usual = [true, true, true, true, true, true, false, false, false];
// Text that does not parse, an object, a list that is too short and lists of nine with wrong types
// all fall back to the usual six. The last one shows that 1 does not pass for true.
test.each(['', 'nonsense', '{"6":true}', '[true]', '["a","b",1,1,1,1,1,1,1]', '[true,true,true,true,true,true,1,1,1]'])(
  'what is stored as %s unlocks nothing',
  (text) => {
    expect(unlocksIn(text)).toEqual(usual);
  },
);

test('whoever pulls a ship off her sees a windmill go there, and whoever pulls her to the windmill has that built', async () => {
  const level = await openLevel('526');
  await build(level, 'lunchuan', 1);
  // Her dream has turned, and hangs over the buildings.
  await level.run({ seconds: 8 });
  // Measured after the wait, because she turns meanwhile, and 40 above the foot, so that the
  // finger is on the ship.
  const ship = level.at('rects').at(0).toWorld({ x: 0, y: 40 });
  await level.drag(ship, { x: 100, y: 1100 });
  await level.run({ seconds: 0.5 });
  expect([await pollution(level), level.sees('guidehand')]).toEqual(['1000', true]);
  await level.drag('face', 'btn_fengche');
  // The ship went back to its place, so the windmill is added: 1000 + 10.
  expect(await pollution(level)).toBe('1010');
});
