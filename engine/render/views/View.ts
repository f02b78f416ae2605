import type { Drawing } from 'engine';
import type { Painter } from '../Painter';
import type { Box } from '../patches';

/** Keeps the patches of a node's box in step with its drawing. */
export interface DrawingView {
  update(): void;
  /** It may have become larger or smaller on the screen, or its textures are lost. */
  sharpen(): void;
  destroy(): void;
}

export type ViewOf<D extends Drawing> = new (drawing: D, box: Box, painter: Painter) => DrawingView;
