/*
 * A level with two pictures is stepped on, and each change of picture is noted.
 */
import { picture } from 'art';
import { dot } from 'art/svg';
import { Sprite } from 'engine';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { LevelRoot } from './LevelRoot';
import { Water } from './Water';

test('water shows its pictures in turn, again and again', async () => {
  const of = ['#00f', '#08f'].map((blue) => picture(dot(0, 0, 9, blue)));
  const level = await openScene(
    <LevelRoot name="900_lv_1">
      <Water name="rain" of={of} />
    </LevelRoot>,
  );
  const seen: number[] = [];
  for (let i = 0; i < 60; i++) {
    await level.step();
    const now = of.indexOf(level.at('rain').the(Sprite).picture as (typeof of)[0]);
    // Only changes count, however many steps a picture stays. Five entries need two whole loops of
    // 0.28 seconds, with a change every 0.14.
    if (now !== seen.at(-1)) seen.push(now);
  }
  expect(seen.slice(0, 5)).toEqual([0, 1, 0, 1, 0]);
});
