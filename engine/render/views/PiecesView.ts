/*
 * Draws a list of pictures, each moved, turned and scaled by its own place. Every picture has one
 * holder, shared by all pieces that show it, and those announced in `soon` get theirs ahead of
 * time. An update rebuilds the layers when the list or a drawing has changed, and otherwise just
 * moves the corners of the existing ones. A holder whose drawing changes marks the layers as stale
 * and has the node redrawn, which leads back to the update.
 */
import type { Picture, Piece, PiecePlace, Pieces } from 'engine';
import type { Painter } from '../Painter';
import { type Box, ink, type Layer, onto, type Swatch } from '../patches';
import { PictureHolder } from './PictureHolder';
import { part } from './surfaces';
import type { DrawingView } from './View';

/** A piece that is to be seen: its corners as they are drawn, and where they are by now. */
interface Placed {
  readonly place: PiecePlace;
  /**
   * A copy, since `layer.positions` is overwritten by each move; without it, turns and scales
   * would pile up.
   */
  readonly corners: readonly number[];
  readonly layer: Layer & { tint: number };
}

/** Pictures in one flat list. A new list is shown when all of it is drawn; until then the old one goes on. */
export class PiecesView implements DrawingView {
  private readonly holders = new Map<Picture, PictureHolder>();
  private shown: readonly Piece[] = [];
  private soon: readonly Picture[] = [];
  private placed: readonly Placed[] = [];
  /** A picture has arrived, or is there in another size. */
  private isStale = false;

  constructor(
    private readonly drawing: Pieces,
    private readonly box: Box,
    private readonly painter: Painter,
  ) {}

  update(): void {
    const { pieces, soon, node } = this.drawing;
    if (soon !== this.soon) {
      this.soon = soon;
      for (const picture of soon) this.hold(picture);
    }
    // `shown` changes when a list is fully drawn, so a list still waiting is tried again at each
    // update.
    if (pieces !== this.shown || this.isStale) this.arrange(pieces);
    const tint = ink(node.color);
    for (const { place, corners, layer } of this.placed) {
      move(corners, place, layer.positions);
      layer.tint = tint;
    }
    this.box.paint(this.placed.map((one) => one.layer));
  }
  sharpen(): void {
    for (const holder of this.holders.values()) holder.sharpen();
  }
  destroy(): void {
    for (const holder of this.holders.values()) holder.destroy();
  }

  private arrange(pieces: readonly Piece[]): void {
    // It counts as a gap if no older pieces are there to fill it. All pictures are asked for
    // before the check below, so that none waits for another.
    const drawn = pieces.map(({ picture }) => this.hold(picture, !this.placed.length).shown?.swatch);
    if (!drawn.every((swatch) => swatch)) return;
    this.shown = pieces;
    this.isStale = false;
    this.placed = pieces.map(({ picture, place }, i) => {
      const surface = onto(drawn[i] as Swatch, part(picture.frame));
      return { place, corners: surface.positions.slice(), layer: { ...surface, tint: 0 } };
    });
    // Holders are let go after the new layers stand, so the old list keeps its drawings while it
    // waits.
    this.letGo(new Set([...pieces.map((piece) => piece.picture), ...this.soon]));
  }

  private hold(picture: Picture, isMissed = false): PictureHolder {
    const known = this.holders.get(picture);
    if (known) return known;
    const holder = new PictureHolder(this.painter, this.drawing.node, () => {
      this.isStale = true;
      this.drawing.node.redraw();
    });
    this.holders.set(picture, holder);
    holder.show(picture, isMissed);
    return holder;
  }
  private letGo(used: ReadonlySet<Picture>): void {
    for (const [picture, holder] of this.holders) {
      if (used.has(picture)) continue;
      holder.destroy();
      this.holders.delete(picture);
    }
  }
}

/**
 * Scales, then turns, then shifts. Corners count downwards but places upwards, hence `-y`: at 90
 * degrees, the corner (10, 0) of a piece at (0, 0) goes to (0, -10), which is straight up on the
 * screen.
 */
const move = (corners: readonly number[], { x, y, angle, scaleX, scaleY }: PiecePlace, into: number[]): void => {
  const turn = (angle * Math.PI) / 180;
  const cos = Math.cos(turn);
  const sin = Math.sin(turn);
  for (let i = 0; i < corners.length; i += 2) {
    const across = (corners[i] as number) * scaleX;
    const down = (corners[i + 1] as number) * scaleY;
    into[i] = x + cos * across + sin * down;
    into[i + 1] = -y - sin * across + cos * down;
  }
};
