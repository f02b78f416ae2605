import { Component, clone, Label, link, Node, tween } from 'engine';

const PIECES = 5;
const TURN = 360 / PIECES;
const REACH = 100;

/** A caught thing bursts into five small ones, which fly apart and fade. */
export const burst = (thing: Node, layer: Node): void => {
  const { x, y } = thing.placeIn(layer);
  for (let k = 0; k < PIECES; k++) {
    const piece = layer.add(clone(thing));
    const angle = k * TURN;
    const way = (angle * Math.PI) / 180;
    Object.assign(piece, { x, y, scale: 0.5, angle });
    tween(piece)
      .to(0.5, { x: x + REACH * Math.cos(way), y: y + REACH * Math.sin(way), opacity: 0, angle: angle + 90 }, 'quadOut')
      .call(() => piece.destroy());
  }
};

/** Beside the head, and not before the face. */
const BESIDE = { x: 128, y: 190 };

/** From the middle of the road: further out the edge of the screen would cut a number. */
const FARTHEST = 280;

/** Keeps to one side of a catcher who runs on, as far as it can be read there. */
class Beside extends Component {
  /** Its middle is that of the screen. */
  road = link();
  side = 1;
  override lateUpdate(): void {
    const x = this.node.parent?.placeIn(this.road).x ?? 0;
    this.node.x = Math.max(-FARTHEST, Math.min(FARTHEST, x + this.side * BESIDE.x)) - x;
  }
}

/** A number flies up on that side of whoever has caught something, and goes along. */
export const flyNumber = (text: string, catcher: Node, road: Node, side: 1 | -1, color: number): void => {
  const node = catcher.add(new Node('number'));
  const { x, y } = BESIDE;
  node.position = { x: side * x, y };
  Object.assign(node, { color, scale: 0.4 });
  node.attach(Beside, { road, side });
  node.attach(Label, { text, size: 58, outline: 0xffffff, outlineWidth: 7 });
  tween(node)
    .to(0.18, { scale: 1.15 }, 'backOut')
    .to(0.45, { y: y + 130, scale: 0.9 }, 'quadOut')
    .to(0.15, { opacity: 0 })
    .call(() => node.destroy());
};
