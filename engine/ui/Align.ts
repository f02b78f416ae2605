import { Component } from '../Component';
import { Field } from '../fields';
import { game } from '../Game';
import { around, type Box } from '../geometry';
import { maybe } from '../link';

/** Where a node begins and how long it is, along one side. */
const fitted = (from: number, room: number, near: number | null, far: number | null, length: number): { start: number; length: number } | null => {
  if (near !== null && far !== null) return { start: from + near, length: room - near - far };
  if (near !== null) return { start: from + near, length };
  return far === null ? null : { start: from + room - far - length, length };
};

/** Keeps the edges of its node at these distances from those of another node, or of the canvas. Two opposite ones stretch it. */
export class Align extends Component {
  /** The canvas, if there is none. */
  to = maybe();
  left: number | null = null;
  right: number | null = null;
  top: number | null = null;
  bottom: number | null = null;

  override preload(): void {
    this.arrange();
    game.events.on('resize', this.arrange, this);
  }

  /** Aligns now; it happens by itself when the node comes, and when the canvas changes. */
  arrange(): void {
    const { node } = this;
    const room = this.room();
    const wide = fitted(room.x, room.width, this.left, this.right, node.width * node.scaleX);
    const tall = fitted(room.y, room.height, this.bottom, this.top, node.height * node.scaleY);
    if (wide) {
      node.width = wide.length / node.scaleX;
      this.put('x', wide.start + node.anchorX * wide.length);
    }
    if (tall) {
      node.height = tall.length / node.scaleY;
      this.put('y', tall.start + node.anchorY * tall.length);
    }
  }

  /** It may just slide in: that goes on from its new place. */
  private put(key: 'x' | 'y', place: number): void {
    new Field(this.node, key).own = place;
  }

  /** What it is aligned to, in the space of its node's parent. */
  private room(): Box {
    const { x, y, width, height } = this.to?.rect ?? { x: 0, y: 0, ...game.screen };
    const corners = [
      { x, y },
      { x: x + width, y: y + height },
    ].map((corner) => this.to?.toWorld(corner) ?? corner);
    return around(corners.map((corner) => this.node.parent?.toLocal(corner) ?? corner));
  }
}
