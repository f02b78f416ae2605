import type { Node } from '../Node';
import type { Picture } from './Picture';

/** What the renderer does for those who show pictures. A game without a screen has nothing to draw, and nothing to wait for. */
export const pictures = {
  /** Settles when all that is to be seen now has been drawn. */
  ready: async (): Promise<void> => {},
  /** Draws pictures that this node will show, when there is time: other looks, moods. */
  prepare: (_pictures: readonly Picture[], _node: Node): void => {},
};
