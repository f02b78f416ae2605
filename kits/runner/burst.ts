import { Component, clone, game, Label, Node, tween } from 'engine';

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
/** So near to the edge of the screen it would be cut. */
const EDGE = 100;

/** Whoever it goes along with may be steered to the edge of the screen meanwhile: then it is on the other side. */
class Beside extends Component {
  override enable(): void {
    this.lateUpdate();
  }
  override lateUpdate(): void {
    const { x } = this.node.toWorld();
    if (x < EDGE) this.node.x = BESIDE.x;
    if (x > game.screen.width - EDGE) this.node.x = -BESIDE.x;
  }
}

/** A number flies up beside whoever has caught something, and goes along. */
export const flyNumber = (text: string, catcher: Node, color: number): void => {
  const node = catcher.add(new Node('number'));
  node.position = BESIDE;
  Object.assign(node, { color, scale: 0.4 });
  node.attach(Label, { text, size: 58, outline: 0xffffff, outlineWidth: 7 });
  node.attach(Beside);
  tween(node)
    .to(0.18, { scale: 1.15 }, 'backOut')
    .to(0.45, { y: BESIDE.y + 130, scale: 0.9 }, 'quadOut')
    .to(0.15, { opacity: 0 })
    .call(() => node.destroy());
};
