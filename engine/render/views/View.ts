import type { Drawing, Node } from 'engine';
import type { Box } from '../patches';
import type { Letters } from '../textures/Letters';
import type { Sheets } from '../textures/Sheets';

/** What drawings need of the renderer. */
export interface Painter {
  readonly sheets: Sheets;
  readonly letters: Letters;
  /** Pixels for a unit at the size at which a node stands on the screen, in steps. */
  sharpness(node: Node): number;
}

/** Keeps the patches of a node's box in step with its drawing. */
export interface DrawingView {
  update(): void;
  /** It may have become larger or smaller on the screen, or its textures are lost. */
  sharpen(): void;
  destroy(): void;
}

export type ViewOf<D extends Drawing> = new (drawing: D, box: Box, painter: Painter) => DrawingView;
