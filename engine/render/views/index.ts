/*
 * Picks the view that belongs to a drawing and creates it. The table pairs each class of drawing
 * with its view, and a kind of drawing without a row gets no view.
 */
import { type Drawing, Label, Particles, Pieces, Shape, Snapshot, Sprite, Trail } from 'engine';
import type { Painter } from '../Painter';
import type { Box } from '../patches';
import { LabelView } from './LabelView';
import { ParticlesView } from './ParticlesView';
import { PiecesView } from './PiecesView';
import { ShapeView } from './ShapeView';
import { SnapshotView } from './SnapshotView';
import { SpriteView } from './SpriteView';
import { TrailView } from './TrailView';
import type { DrawingView, ViewOf } from './View';

// biome-ignore lint/suspicious/noExplicitAny: each view takes the drawing that it stands beside
const VIEWS: readonly (readonly [new () => Drawing, ViewOf<any>])[] = [
  [Sprite, SpriteView],
  [Label, LabelView],
  [Pieces, PiecesView],
  [Shape, ShapeView],
  [Particles, ParticlesView],
  [Trail, TrailView],
  [Snapshot, SnapshotView],
];

export const viewOf = (drawing: Drawing, box: Box, painter: Painter): DrawingView | null => {
  // The first row that matches wins, and `instanceof` also accepts subclasses: a class that
  // extends another one in the table has to stand before it.
  const found = VIEWS.find(([kind]) => drawing instanceof kind);
  return found ? new found[1](drawing, box, painter) : null;
};
