import type { Recipe } from './Output';

/** Turns recipes into samples. The game brings its own; it does the work away from the main thread. */
export interface Renderer {
  /** How many recipes it can work on at once. */
  readonly hands: number;
  /** Mono samples from -1 to 1. */
  render(recipe: Recipe, rate: number): Promise<Float32Array<ArrayBuffer>>;
  secondsOf(recipe: Recipe): number;
  /** Minutes of music: made only when asked for, and soon forgotten. */
  isBulky(recipe: Recipe): boolean;
  /** The same tune with a change, equally long, for the next time round; null if it has only one form. */
  variationOf(recipe: Recipe): Recipe | null;
}
