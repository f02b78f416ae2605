import { clone, Label, Node, tween } from 'engine';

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

const ASIDE = 130;

/** A number flies up from where something was caught. */
export const flyNumber = (text: string, from: Node, layer: Node, color: number): void => {
  const node = layer.add(new Node('number'));
  const { x, y } = from.placeIn(layer);
  // Not before the face of whoever has caught it.
  node.position = { x: x > 50 ? x - ASIDE : x + ASIDE, y: y + 20 };
  Object.assign(node, { color, scale: 0.4 });
  node.attach(Label, { text, size: 58, outline: 0xffffff, outlineWidth: 7 });
  tween(node)
    .to(0.18, { scale: 1.15 }, 'backOut')
    .to(0.45, { y: y + 130, scale: 0.9 }, 'quadOut')
    .to(0.15, { opacity: 0 })
    .call(() => node.destroy());
};
