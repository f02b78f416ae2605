/*
 * Plays the level from outside by dragging shells and waiting, and checks how it ends. Two shells
 * come first; lent to the mouse and its hole they bring ten more, and spent otherwise they lose
 * the level. The other tests cover shells that have to come back to where they lay.
 */
import { openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * One place for each of the ten shells; with the two lent before they make the twelve that win. A
 * place listed twice takes a second payment.
 */
const REST = ['role_oldwomen', 'role_oldwomen', 'coffin', 'coffin', 'table', 'bonfire', 'draw', 'bg', 'window', 'door'];

test('whoever trusts the smallest gets ten back, and one peanut', async () => {
  const level = await openLevel('327_19');
  await level.run({ seconds: 3 });
  // A slip pays nobody.
  const { x, y } = level.place('money_1/0');
  await level.drag('money_1/0', { x, y: y + 90 });
  await level.run({ seconds: 1 });
  await level.drag('money_1/0', 'mouse/hollow');
  await level.run({ seconds: 2 });
  await level.drag('money_1/1', 'mouse_hole');
  await level.until(() => level.sees('money_2'), { within: 20 });
  await level.run({ seconds: 2 });
  for (const [i, place] of REST.entries()) {
    await level.drag(`money_2/${i}`, place);
    await level.run({ seconds: 3 });
  }
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

// In both cases two shells are gone without both halves of the mouse's business being paid, which
// is what decides for 'lost'.
test.each([
  ['door', 'table'],
  ['mouse', 'door'],
])('%s and %s bring nothing back', async (...places) => {
  const level = await openLevel('327_19');
  await level.run({ seconds: 3 });
  for (const [i, place] of places.entries()) {
    await level.drag(`money_1/${i}`, place);
    // Whoever passes the mouse over sees it weep while there is still a shell.
    if (!i) await level.run({ seconds: 1.2 });
    // Going to the door first passes the mouse over, so it weeps; paid first itself, it has no
    // reason to.
    if (!i) expect(level.sees('mouse/tear')).toBe(place === 'door');
    await level.run({ seconds: 2 });
  }
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});

test('whoever takes the crab, the frog or the bat for the smallest gets his shell back', async () => {
  const level = await openLevel('327_19');
  await level.run({ seconds: 3 });
  // Frog and bat sit inside places that take shells themselves, so the smaller one has to win over
  // what is behind it.
  for (const one of ['crab', 'coffin/look/trunk/frog', 'bg/bat']) {
    await level.drag('money_1/0', one);
    await level.run({ seconds: 2 });
    expect(level.sees('money_1/0')).toBe(true);
  }
});

test.each(['mouse', 'mouse_hole'])('one more for the %s is for the bank', async (place) => {
  const level = await openLevel('327_19');
  await level.run({ seconds: 3 });
  for (const shell of ['money_1/0', 'money_1/1']) {
    await level.drag(shell, place);
    await level.run({ seconds: 3 });
  }
  await level.until(() => level.sees('money_2'), { within: 20 });
  await level.run({ seconds: 2 });
  // By now both halves are paid, even though both shells went to the same place, and neither takes
  // a third.
  await level.drag('money_2/0', place);
  await level.run({ seconds: 2 });
  expect(level.sees('money_2/0')).toBe(true);
});
