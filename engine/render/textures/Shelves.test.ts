/*
 * Puts 200 random rectangles on a page and marks each cell they cover, to show that they stay
 * inside, never overlap and fill over 70% of it.
 */
import { chance } from 'testing/surroundings';
import { expect, test } from 'vitest';
import { Shelves } from './Shelves';

test('whatever is put on a page lies on it, and on nothing else', () => {
  const [page, random] = [new Shelves(300, 400), chance(1)];
  const taken = new Set<number>();
  let area = 0;
  for (let i = 0; i < 200; i++) {
    const [width, height] = [1 + Math.floor(random() * 90), 1 + Math.floor(random() * 60)];
    const spot = page.room(width, height);
    if (!spot) continue;
    area += width * height;
    expect(spot.x + width <= 300 && spot.y + height <= 400).toBe(true);
    for (let y = spot.y; y < spot.y + height; y++) for (let x = spot.x; x < spot.x + width; x++) taken.add(y * 300 + x);
  }
  // A cell covered twice counts once in the set but twice in the summed area.
  expect(taken.size).toBe(area);
  expect(area).toBeGreaterThan(0.7 * 300 * 400);
});
