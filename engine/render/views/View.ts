import type { Drawing, Node } from 'engine';
import type { Container } from 'pixi.js';
import type { Sheets } from '../Sheets';

/** What drawings need of the renderer. */
export interface Painter {
  readonly sheets: Sheets;
  /** Pixels for a unit at the size at which a node stands on the screen. */
  sharpness(node: Node): number;
  /** Something arrived late, and the screen needs another look. */
  repaint(): void;
}

/** The picture of one drawing component, in the node's own space with y down. */
export interface DrawingView {
  readonly body: Container;
  update(): void;
  destroy(): void;
}

export type ViewOf<D extends Drawing> = new (drawing: D, painter: Painter) => DrawingView;
