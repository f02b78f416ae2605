import { Component, type Node, playClip, Sprite } from 'engine';
import { cracked, stern } from './drawings';

const [COUNT, ROW] = [30, 10];

/** Thirty years on the wall, and thirty times the same face. So many of them can't hold it any longer. */
export class Portraits extends Component {
  private laughing = 0;

  show(laughing: number): void {
    for (const [i, { node }] of this.node.all(Sprite).entries()) {
      if (i < laughing === i < this.laughing) continue;
      node.the(Sprite).picture = i < laughing ? cracked : stern;
      if (i < laughing) void playClip(node, 'jump');
    }
    this.laughing = laughing;
  }
  /** Whoever pokes one of them sees it lose its face for a moment. */
  poke(node: Node): void {
    const all = this.node.all(Sprite);
    const i = all.findIndex((one) => one.node === node);
    const portrait = all[i];
    if (!portrait) return;
    portrait.picture = cracked;
    void playClip(node, 'jump');
    this.once(() => Object.assign(portrait, { picture: i < this.laughing ? cracked : stern }), 0.6);
  }
}

/** From the middle outwards, so that it spreads. */
const PLACES = Array.from({ length: COUNT }, (_, i) => ({ x: ((i % ROW) - (ROW - 1) / 2) * 66, y: Math.floor(i / ROW) * -76 })).sort(
  (a, b) => Math.hypot(a.x, a.y * 1.5) - Math.hypot(b.x, b.y * 1.5),
);
export const Wall = ({ name }: { name: string }) => (
  <node name={name} y={452}>
    <Portraits />
    {PLACES.map((place) => (
      <Sprite picture={stern} {...place} />
    ))}
  </node>
);
