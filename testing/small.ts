/** For tests of small things, without a level and without a player. */
import { build, game, type Markup, type Node } from 'engine';

export { settled } from './Player';

export const show = (markup: Markup): Node => game.root.add(build(markup));

/** All at once: whoever waits for a promise goes on afterwards. */
export const run = (seconds: number): void => steps(Math.round(seconds * 60));
export const steps = (count: number): void => {
  for (let i = 0; i < count; i++) game.step();
};
