import { Component, link, type Node, type Point, register, Shape, Sprite, type Steps } from 'engine';
import { elephant, headOnly } from './train';

/** Half as wide as it is where it begins, and at its tip. */
const [ROOT, TIP] = [31, 14];
/** Where the tip hangs while it has nothing to do. */
const REST: Point = { x: -18, y: -136 };
/** So high it goes before it comes down on something. */
const RISE = 210;
/** Seconds in which a thing falls through the floor and comes back, and in which the trunk pats it and goes. */
const [FALLS, RISES, STAYS, LETS_GO] = [0.28, 0.5, 0.3, 0.35];
const [STEPS, ROUND] = [24, 5];

const mix = (a: number, b: number, k: number): number => a + (b - a) * k;
const between = (a: Point, b: Point, k: number): Point => ({ x: mix(a.x, b.x, k), y: mix(a.y, b.y, k) });
/** On the curve from (0, 0) to the tip. */
const bend = (tip: Point, k: number): Point => {
  const lift = RISE * Math.min(1, Math.max(0, (tip.y - REST.y) / 240));
  const [from, up, over] = [
    { x: 0, y: 0 },
    { x: 54, y: lift - 40 },
    { x: tip.x + 20, y: tip.y + lift + 40 },
  ];
  const [a, b, c] = [between(from, up, k), between(up, over, k), between(over, tip, k)];
  return between(between(a, b, k), between(b, c, k), k);
};
/** Where its skin lies, from the root to the tip: -1 and 1 are its edges. The tip is round. */
const along = (tip: Point, side: number): Point[] =>
  Array.from({ length: STEPS + ROUND + 1 }, (_, i) => {
    const k = Math.min(1, i / STEPS);
    const turn = (Math.max(0, i - STEPS) / ROUND) * (Math.PI / 2);
    const [here, next] = [bend(tip, k - 0.01), bend(tip, k)];
    const [right, up] = [next.x - here.x, next.y - here.y];
    const wide = mix(ROOT, TIP, k) / Math.max(Math.hypot(right, up), 1e-6);
    const [aside, on] = [side * wide * Math.cos(turn), wide * Math.sin(turn)];
    return { x: next.x - up * aside + right * on, y: next.y + right * aside + up * on };
  });
const band = (tip: Point, from: number, to: number): Point[] => [...along(tip, from), ...along(tip, to).reverse()];

/** It brings back what has fallen through the floor, and is nobody's: there is no elephant on board. Its node is where it grows. */
export class Trunk extends Component {
  /** All that is seen of the animal, with its trunk hanging down. */
  skin = link(Sprite);
  shape = link(Shape);
  shine = link(Shape);
  private thing: Node | null = null;
  private tip = REST;
  /** From 1 to 0 it goes back to where it hangs. */
  private out = 0;

  /** The way home of something that was let go. */
  fetch(steps: Steps<Node>, thing: Node, home: Node): void {
    const rise = (k: number): void => {
      thing.position = thing.parent?.toLocal(between(this.node.toWorld(REST), home.toWorld(), k)) ?? thing;
    };
    const take = (): void => {
      Object.assign(this, { thing, out: 1 + STAYS / LETS_GO });
    };
    steps.by(FALLS, { y: -900 }, 'quadIn').call(take).run(RISES, rise, 'sineInOut');
  }

  override update(seconds: number): void {
    // It has come home, or a finger did not wait for it.
    if (!this.thing?.isAlive) this.out = Math.max(0, this.out - seconds / LETS_GO);
  }
  override lateUpdate(): void {
    const { thing, shape, shine, skin } = this;
    const out = Math.min(1, this.out);
    if (thing?.isAlive) this.tip = thing.placeIn(this.node);
    const tip = between(REST, this.tip, out);
    shape.node.active = shine.node.active = out > 0;
    skin.picture = out > 0 ? headOnly : elephant;
    if (!out) return;
    shape.points = band(tip, 1, -1);
    shine.points = band(tip, 0.1, -0.62);
  }
}
register({ Trunk });
