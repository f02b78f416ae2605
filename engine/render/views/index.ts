import { type Drawing, Label, Pieces, Sprite } from 'engine';
import { LabelView } from './LabelView';
import { PiecesView } from './PiecesView';
import { SpriteView } from './SpriteView';
import type { DrawingView, Painter, ViewOf } from './View';

// biome-ignore lint/suspicious/noExplicitAny: each view takes the drawing that it stands beside
const VIEWS: readonly (readonly [new () => Drawing, ViewOf<any>])[] = [
  [Sprite, SpriteView],
  [Label, LabelView],
  [Pieces, PiecesView],
];

export const viewOf = (drawing: Drawing, painter: Painter): DrawingView | null => {
  const found = VIEWS.find(([kind]) => drawing instanceof kind);
  return found ? new found[1](drawing, painter) : null;
};
