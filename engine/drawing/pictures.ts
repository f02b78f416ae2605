import type { Node } from '../Node';
import type { Picture } from './Picture';

/** What could be seen of a node at one moment. Whoever has it taken says when nobody needs it any more. */
export interface Photo {
  discard(): void;
}

/** What the renderer does for those who show pictures. A game without a screen has nothing to draw, and nothing to wait for. */
export const pictures = {
  /** Settles when all that is to be seen now has been drawn. */
  ready: async (): Promise<void> => {},
  /** Draws pictures that this node will show, when there is time: other looks, moods. */
  prepare: (_pictures: readonly Picture[], _node: Node): void => {},
  /** What the screen shows of this node and all below it, without whatever lies before or behind. */
  photograph: (_node: Node): Photo => ({ discard: () => {} }),
};
