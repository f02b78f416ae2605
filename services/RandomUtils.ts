import { game } from 'engine';

export const RandomUtils = {
  /** A whole number; both ends may come. */
  getRandomInt: (min: number, max: number): number => Math.floor(game.random() * (max - min + 1)) + min,
};
