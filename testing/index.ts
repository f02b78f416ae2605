/** For tests alone: a game without a browser, and somebody who plays it. */
import { game, problems } from 'engine';
import { afterEach, expect } from 'vitest';
import { Level } from './Level';
import { speakAgain } from './surroundings';

export { type Drive, drive } from './drive';
export { Level, type Options, openLevel, openScene } from './Level';
export { type Direction, type Finger, type Pace, Player, type Target } from './Player';
export { newGame, type Surroundings } from './surroundings';

/** What must hold for every game that was played. */
afterEach(async () => {
  const left = await Level.open?.close();
  speakAgain();
  expect(problems, 'errors while the game ran').toEqual([]);
  expect([...game.audio.missing], 'clips that somebody wanted to hear and nobody has').toEqual([]);
  expect(left ?? [], 'left behind by the closed level').toEqual([]);
});
