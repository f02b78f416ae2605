import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { Component, game, Label, Node, NodePool, type Point, Sprite, tween } from 'engine';
import { pieces } from './gold';

/** Seconds: no piece waits longer, and none flies for less or for more than twice as long. */
const [WAIT, FLIGHT] = [0.5, 0.5];
/** They come from a ring around the find. */
const RADIUS = 50;
/** An amount rises so far, and no higher than this: there the clock hangs. */
const [RISE, HIGHEST] = [100, 430];

const floating = (): Node => {
  const node = new Node('amount');
  node.color = colour(TONES.yellow.light);
  node.attach(Label, { size: 68, outline: colour(TONES.red.deep), outlineWidth: 9 });
  return node;
};
const flying = (): Node => {
  const node = new Node('piece');
  node.attach(Sprite);
  return node;
};

/** What has been found flies to the task above the level, where the sum climbs with each piece that arrives. */
export class Savings extends Component {
  title = '';
  target = 0;
  private sum = 0;
  private amounts!: NodePool;
  private pieces!: NodePool;

  override load(): void {
    this.amounts = this.node.attach(NodePool, { make: floating });
    this.pieces = this.node.attach(NodePool, { make: flying });
    this.write();
  }

  /** From a point of the canvas. Settles when all of it has arrived. */
  async add(amount: number, from: Point): Promise<void> {
    const place = this.node.toLocal(from);
    const count = Math.ceil(8 + 12 * game.random());
    const sent = Array.from({ length: count }, () => this.send(amount / count, place));
    // Before the coins, which would hide it.
    void this.show(amount, { ...place, y: Math.min(place.y, HIGHEST - RISE) });
    await Promise.all(sent);
  }

  private async show(amount: number, place: Point): Promise<void> {
    const node = this.amounts.take();
    node.the(Label).text = `+${amount}`;
    this.node.add(node);
    Object.assign(node, { ...place, opacity: 0, scale: 0.6 });
    await tween(node)
      .to(0.25, { opacity: 255, scale: 1 }, 'backOut')
      .to(0.75, { y: place.y + RISE })
      .to(0.2, { opacity: 0 }).done;
    this.amounts.put(node);
  }
  private async send(share: number, place: Point): Promise<void> {
    const node = this.pieces.take();
    const way = 2 * Math.PI * game.random();
    node.the(Sprite).picture = pieces[Math.floor(pieces.length * game.random())] ?? null;
    this.node.add(node);
    Object.assign(node, { x: place.x + RADIUS * Math.cos(way), y: place.y + RADIUS * Math.sin(way), scale: 1 });
    await tween(node)
      .delay(WAIT * game.random())
      .to(FLIGHT * (1 + game.random()), { ...this.goal, scale: 0.2 + 0.5 * game.random() }, 'sineIn').done;
    this.pieces.put(node);
    this.sum += share;
    this.write();
  }

  private get goal(): Point {
    const task = game.find('Canvas/game/titleLabel');
    return this.node.toLocal(task?.toWorld() ?? { x: game.screen.width / 2, y: game.screen.height });
  }
  private write(): void {
    this.node.bubble('task', `${this.title}(${Math.round(this.sum)}/${this.target})`);
  }
}
