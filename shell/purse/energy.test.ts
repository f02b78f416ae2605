import { openShell } from 'testing/Shell';
import { expect, test } from 'vitest';

const lastAddEnergyTime = new Date('2026-03-10T23:59').getTime();

/** Ten points before midnight; one more comes every hundred seconds. */
test.each([
  ['four minutes later', '2026-03-11T00:03', '12'],
  ['a day later', '2026-03-11T23:59', '50'],
  ['with a clock that was set back by a year', '2025-03-10T23:59', '10'],
])('energy %s', async (_, date, energy) => {
  const guest = openShell({ date: '2026-03-10T23:59', stored: { Find: JSON.stringify({ energy: 10, lastAddEnergyTime }) } });
  guest.turnClock(date);
  await guest.run({ seconds: 2 });
  expect(guest.texts).toContain(energy);
  await guest.run({ seconds: 100 });
  expect(guest.texts).toContain(`${Math.min(50, Number(energy) + 1)}`);
});
