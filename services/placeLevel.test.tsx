import { game, Node } from 'engine';
import { expect, test } from 'vitest';
import { placeLevel } from './placeLevel';

/** What is to be seen above and below the 1280 of a level, in its own units. */
const spare = (root: Node): number[] => {
  const top = root.toLocal({ x: 0, y: game.screen.height }).y - 640;
  const bottom = -root.toLocal({ x: 0, y: 0 }).y - 640;
  return [top, bottom].map(Math.round);
};

test('a level stands low on a tall phone, but never shows more than is painted above it', () => {
  const content = game.root.add(new Node());
  const root = placeLevel(<node name="level" />, content);
  const seen = [1920, 1950, 2340, 2640].map((height) => {
    game.resize(height);
    content.position = { x: 540, y: height / 2 };
    return spare(root);
  });
  expect(seen).toEqual([
    [0, 0],
    [10, 10],
    [240, 40],
    [240, 240],
  ]);
});
