/*
 * Plays the level as a finger would and checks what is to be seen: texts, nodes and where things
 * stand. Each test opens a level of its own, so nothing carries over between them. Time passes
 * only as far as a test lets it run, so the waits between steps matter: they let animations and
 * the controller's answers finish before the next touch or check.
 */
import { Figure } from 'art/components';
import { GuideHand } from 'art/components/ui/GuideHand';
import { type Level, lookAtEnd, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * Gives him one thing after another, with five seconds for each to play out; the order is that of
 * the arguments.
 */
const give = async (level: Level, ...things: readonly string[]): Promise<void> => {
  for (const thing of things) {
    await level.drag(thing, 'roleNode/rect');
    await level.run({ seconds: 5 });
  }
};

// Phone, dumbbell, seascape, his run, skipping rope, hula hoop, quilt, onion, corset and tea make
// the ten. The level is won only once each of them is used.
test('ten things get a hundred jin of water out of a cloud', async () => {
  const level = await openLevel('306_7');
  await level.run({ seconds: 1 });
  // The farmer is no place for it: a miss sends it home, from where it can be dragged again.
  await level.drag('phone', 'farmer');
  await level.run({ seconds: 2 });
  await level.drag('phone', 'roleNode/rect');
  await level.run({ seconds: 1 });
  // With two of three episodes on, two thirds of the phone's share are shown. The whole share is a
  // little over 20, since 79 are left afterwards, and two thirds of that round down to 13.
  for (const episode of ['0', '1']) await level.tap(`drama/panel/frame/${episode}`);
  expect(level.texts).toContain('13斤');
  // Two are not enough.
  await level.tap('submit');
  // The popup is still open after the refused submit. Tapping an episode that is on would turn it
  // off, so only the third is tapped.
  await level.tap('drama/panel/frame/2');
  await level.tap('submit');
  await level.run({ seconds: 3.5 });
  expect(level.texts).toContain('目标剩余：79斤');
  await give(level, 'dumbbell', 'seascape');
  // Here he is the one who is dragged: his run through the gate counts as one of the ten.
  await level.drag('roleNode', 'doorNode');
  await level.run({ seconds: 5 });
  await give(level, 'skippingRope');
  await lookAtEnd(level, 'left');
  await give(level, 'hulaHoop');
  // The quilt can't be taken while its cupboard is shut.
  await level.tap('cabinet_down');
  await give(level, 'quilt');
  // Only what blows is left here: the room gives towards the rest.
  const { x } = level.place('sign');
  await level.until(() => level.place('sign').x < x, { within: 10 });
  await lookAtEnd(level, 'right');
  await give(level, 'onion');
  for (const cupboard of ['cabinet_up', 'water_machine']) await level.tap(cupboard);
  await give(level, 'corset', 'tea');
  // The closing poster comes before the win, hence the long wait.
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('whoever lets the wind at him begins again, once he has read why', async () => {
  const level = await openLevel('306_7');
  await level.run({ seconds: 1 });
  // Something has to be lost first, or the full hundred at the end would not prove a new
  // beginning.
  await level.drag('dumbbell', 'roleNode/rect');
  await level.run({ seconds: 4 });
  await lookAtEnd(level, 'left');
  // What only brushes him was to be cleared away.
  const { x, y } = level.place('roleNode/rect');
  // Winds count only near his middle, so 250 to the left of it is a miss.
  await level.drag('fan', { x: x - 250, y });
  await level.run({ seconds: 6 });
  expect(level.sees('action_6')).toBe(false);
  await level.drag('hairDryer', 'roleNode/rect');
  await level.run({ seconds: 6 });
  expect(level.texts).toContain('点击屏幕重新开始');
  await level.tap('action_6/panel');
  await level.run({ seconds: 2 });
  expect(level.texts).toContain('目标剩余：100斤');
});

test('whoever taps what blows sees the hand give him something else', async () => {
  const level = await openLevel('306_7');
  await level.run({ seconds: 1 });
  await lookAtEnd(level, 'left');
  await level.tap('fan');
  await level.run({ seconds: 1 });
  // Nothing has been used yet, so the hand takes the phone and not the fan.
  expect(level.at('guidehand').the(GuideHand).takes?.name).toBe('phone');
});

// The sign turns both directions into one check: the phone has to move more than 100 the way of
// the swipe. The total must stay at 100 and the gate must stay out of it.
test.each([
  ['left', -1],
  ['right', 1],
] as const)('a short swipe to the %s over him is for the room, though he fills its middle and the gate is near', async (way, sign) => {
  const level = await openLevel('306_7');
  await level.run({ seconds: 1 });
  const { x } = level.place('phone');
  await level.swipe('roleNode/rect', way, { distance: 200 });
  await level.run({ seconds: 2 });
  expect(sign * (level.place('phone').x - x)).toBeGreaterThan(100);
  expect(level.texts).toContain('目标剩余：100斤');
  expect(level.sees('action_4')).toBe(false);
});

// Each row names a thing and the node that has to appear. A shut cupboard only opens; what is in
// it isn't given to him yet.
test.each([
  ['phone', 'drama'],
  ['seascape', 'action_3'],
  // Right beside the gate
  ['dumbbell', 'action_1'],
  ['cabinet_down', 'cabinet_down/open'],
])('whoever carries him to the %s wants him to have it', async (thing, shown) => {
  const level = await openLevel('306_7');
  await level.run({ seconds: 1 });
  await level.drag('roleNode/rect', thing);
  await level.run({ seconds: 2.5 });
  expect(level.sees(shown)).toBe(true);
});

// The two differ in time: the controller takes anything under 0.35 seconds for a swipe, so the
// pull is given a whole second.
test('where the room ends, a swipe from the gate sends nobody out; a pull does', async () => {
  const level = await openLevel('306_7');
  await level.run({ seconds: 1 });
  await lookAtEnd(level, 'right');
  await level.swipe('doorNode', 'left', { distance: 240 });
  await level.run({ seconds: 2 });
  expect(level.sees('action_4')).toBe(false);
  await level.drag('doorNode', 'roleNode/rect', { seconds: 1 });
  await level.run({ seconds: 2 });
  expect(level.sees('action_4')).toBe(true);
});

// After his run he can't be dragged any more, and the controller finds him by his rect instead.
// This checks that a pull still reaches him.
test('what sticks out of a cupboard can be pulled to him after his run, too', async () => {
  const level = await openLevel('306_7');
  await level.run({ seconds: 1 });
  await level.drag('roleNode/rect', 'doorNode');
  await level.run({ seconds: 8 });
  await lookAtEnd(level, 'right');
  await level.drag('water_machine', 'roleNode/rect');
  await level.run({ seconds: 1 });
  expect(level.sees('water_machine/open')).toBe(true);
});

test('he points at the gate until he has had his run', async () => {
  const level = await openLevel('306_7');
  await level.run({ seconds: 1 });
  const figure = level.at('roleNode').the(Figure);
  // Bound to the figure, so that the wrapper below can count and still let the original do its
  // work.
  const strike = figure.strike.bind(figure);
  let points = 0;
  figure.strike = (pose) => {
    if (pose === 'point') points += 1;
    return strike(pose);
  };
  await level.tap('doorNode');
  await level.run({ seconds: 2 });
  expect(points).toBe(1);
  await level.drag('roleNode/rect', 'doorNode');
  await level.run({ seconds: 8 });
  // Whatever he pointed at during the run is not to count.
  points = 0;
  await level.tap('doorNode');
  await level.run({ seconds: 2 });
  expect(points).toBe(0);
});
