import { likeness } from 'art/components/likeness';
import { type Bubble, type Clip, Component, clip, distance, link, links, type Node, type Point, playClip, Sprite, type Touch, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { HITS, type Hit } from 'kits/drag/hits';
import { inputOf } from 'kits/story/InputGate';
import { onTap } from 'kits/story/taps';
import { AudioManager } from 'services';
import { type Cell, type Grid, share } from './Grid';
import { lv524_4_Item as Item } from './Item';
import { TILES } from './luggage';

/** Of its true size, on the finger. */
const IN_HAND = 1.06;
/** Canvas units that a finger slips during a tap, and seconds in which two taps belong together. */
const [SLIP, TWICE] = [40, 2];
/** By then whatever was let go lies in the case, or is back on the table; on its way there it passes over cells. */
const ARRIVES = 0.5;
/** Degrees for each unit by which it moves in a step, and the most. */
const [LEANS, LEAN] = [0.7, 14];
/** How far what went into the quilt sticks out of it. */
const ASIDE = 40;
const [RED, GREEN] = TILES;

const folding = (turn: () => void): Clip =>
  clip(
    { scaleX: { 0.12: [0.2, 'quadIn'], 0.34: [1, 'backOut'] }, scaleY: { 0.12: 1.12, 0.34: [1, 'backOut'] }, call: { 0.12: turn } },
    { onTop: true },
  );

/**
 * A case with cells, and things on the table before it. What lies in the case is where it was put: so nothing can be in two places, or in none.
 * Rising events: "folded" and "packed" from a thing, "foldedEmpty" from what something still belongs in, "joined" from what has taken another one in, "full" when nothing is left on the table, "settled" when all lies still again, and "unready" from what wants two taps before something fits.
 */
export class Packing extends Component {
  grid!: Grid;
  Boxs = link();
  /** The things, the first one behind. */
  items = links();
  /** Holds the ghost. */
  tempNodeParent = link();
  private currNode: Item | null = null;
  private tempNode: Node | null = null;
  private currPos = '';
  private before = { x: 0, y: 0 };
  private taps = 0;
  private tapped: Item | null = null;
  /** What has to be folded, or opened, before the two that met last go together. */
  private unready: Item | null = null;
  /** Has kept out what was refused last. */
  private large: Item | null = null;

  override load(): void {
    for (const node of this.items) this.prepare(node.the(Item));
    this.node.on('lifted', ({ source }: Bubble) => this.take(source.the(Item)), this);
    this.node.on('over', ({ source, data }: Bubble) => this.hover(source.the(Item), !!data), this);
    this.node.on('released', () => this.letGo(), this);
    this.node.on('dropped', ({ source, data }: Bubble<Node>) => void this.drop(source.the(Item), data), this);
    this.node.on('missed', ({ source }: Bubble) => this.refuse(source.the(Item)), this);
    this.Boxs.at('rect').on('touchStart', () => void AudioManager.playEffect('button'), this);
  }
  private prepare(item: Item): void {
    const { node, home, piece } = item;
    const drag = node.the(Draggable);
    // What goes into the quilt may be covered with it, too.
    const belongs = (other: Item): boolean => other.id === piece.partner || other.piece.partner === item.id;
    const partners = this.items.filter((other) => belongs(other.the(Item)));
    // One thing at a time, however many fingers there are.
    const picks = (): Node | null => (this.currNode && this.currNode !== item ? null : node);
    Object.assign(drag, { onto: [...partners, this.Boxs], hits: this.takes, home, quietOver: home, picks });
    // Before it is lifted: on the finger all things have their true size.
    node.on('touchStart', () => Object.assign(drag, { grows: IN_HAND / node.scaleX }), this);
    if (piece.folded) onTap(node, this, (touch) => this.tap(item, touch), { sound: '' });
    item.dress();
  }
  itemOf(id: number): Item {
    return (this.items[id] as Node).the(Item);
  }
  private get all(): Item[] {
    return this.items.filter(({ active }) => active).map((node) => node.the(Item));
  }
  private cellsOf({ data, node }: Item): readonly Cell[] | null {
    return this.grid.under(data, node.position);
  }
  isPacked(item: Item): boolean {
    return item !== this.currNode && !!this.cellsOf(item);
  }
  get isFull(): boolean {
    return this.all.every((item) => this.isPacked(item));
  }
  /** Where it would lie now; null if it lies outside, or there is no room. */
  private isCanPutCat(item: Item, there: Point = item.node.position): readonly Cell[] | null {
    return this.grid.under(item.data, there, this.takenBeside(item));
  }
  private takenBeside(...items: readonly Item[]): readonly Cell[] {
    return this.all.filter((other) => !items.includes(other)).flatMap((other) => this.cellsOf(other) ?? []);
  }
  /** Long johns must be small, and the quilt open; whoever finds room in the case wants to lie there. */
  private readonly takes: Hit = (thing, target, finger) => {
    const item = thing.the(Item);
    if (target === this.Boxs) return !!this.isCanPutCat(item);
    const other = target.the(Item);
    const [inner, outer] = item.piece.partner === other.id ? [item, other] : [other, item];
    const isOn = HITS.on(thing, target, finger);
    this.unready = null;
    if (isOn && inner.piece.folded) this.unready = inner.isFolded ? (outer.isFolded ? outer : null) : inner;
    const cells = this.cellsOf(item);
    return isOn && !this.unready && !(this.isPacked(other) && cells && !share(cells, this.takenBeside(item)));
  };

  private take(item: Item): void {
    this.currNode = item;
    this.unready = null;
    this.large = null;
    this.currPos = '';
    this.before = item.node.position;
    item.mood = 'startled';
    this.tempNode = likeness(item.node, this.tempNodeParent);
    Object.assign(this.tempNode, { opacity: 128, active: false, zIndex: 0 });
    const { partner } = item.piece;
    if (partner !== undefined && this.itemOf(partner).node.active) {
      this.itemOf(partner).feels('glad');
      void playClip(this.itemOf(partner).node, 'hop');
    }
  }
  private hover(item: Item, isWelcome: boolean): void {
    if (this.currNode === item) item.mood = isWelcome ? 'glad' : 'startled';
  }
  override update(): void {
    const item = this.currNode;
    if (!item) return;
    const { node } = item;
    const lean = Math.max(-LEAN, Math.min(LEAN, (this.before.x - node.x) * LEANS));
    node.angle += (lean - node.angle) * 0.2;
    this.before = node.position;
    this.showTempNode(this.isCanPutCat(item));
  }
  private showTempNode(cells: readonly Cell[] | null): void {
    const place = cells?.map(({ row, column }) => `${row}_${column}`).join() ?? '';
    if (place === this.currPos) return;
    this.currPos = place;
    if (this.tempNode) Object.assign(this.tempNode, { active: !!cells, scale: 1, angle: 0, ...(cells && this.grid.snap(cells)) });
    if (cells) void AudioManager.playEffect('lv524_4_tick');
    this.changetile(cells ?? []);
  }
  /** Green is taken, and red is where it would lie now. */
  private changetile(preview: readonly Cell[]): void {
    const taken = this.all.filter((item) => this.isPacked(item)).flatMap((item) => this.cellsOf(item) ?? []);
    for (const cell of this.grid.cells) {
      const tile = this.Boxs.at(`${cell.row}_${cell.column}`);
      const isAimed = share([cell], preview);
      tile.opacity = isAimed || share([cell], taken) ? 255 : 0;
      tile.the(Sprite).picture = (isAimed ? RED : GREEN) ?? null;
    }
  }
  private letGo(): void {
    this.currNode?.feels('calm', 0);
    this.currNode = null;
    this.tempNode?.destroy();
    this.tempNode = null;
    this.once(this.settle, ARRIVES);
  }

  private readonly settle = (): void => {
    if (this.currNode) return;
    this.changetile([]);
    this.node.bubble('settled', null);
    this.large?.node.bubble('unready', null);
  };

  /** The teeth of the zip chatter; and what wants two taps first beats twice, or what takes up more room than it has to, or what it goes with, or else whatever helps now. */
  private refuse(item: Item): void {
    item.feels('cross');
    void playClip(this.node.at('case'), 'chatters');
    const isLarge = (one: Item): boolean => one.canFold && !one.isFolded && (one === item || this.isPacked(one));
    this.large = this.unready ?? [item, ...this.all].find(isLarge) ?? null;
    const { partner } = item.piece;
    const helps = this.large?.node ?? (partner === undefined ? this.next()?.[0] : this.itemOf(partner).node);
    if (helps) void playClip(helps, 'beat');
  }

  private async drop(item: Item, target: Node): Promise<void> {
    item.node.scale = IN_HAND;
    if (target === this.Boxs) await this.put(item);
    else if (item.piece.partner === target.the(Item).id) await this.join(item, target.the(Item));
    else await this.cover(item, target.the(Item));
  }
  /** The quilt is laid over what goes into it. */
  private async cover(item: Item, other: Item): Promise<void> {
    const open = inputOf(this.node).close();
    await this.join(other, item);
    if (this.isCanPutCat(item)) await this.put(item);
    else await this.sendHome(item);
    open();
  }
  private async put(item: Item): Promise<void> {
    const { node } = item;
    const cells = this.isCanPutCat(item);
    if (!cells) return;
    const open = inputOf(node).close();
    void AudioManager.playEffect('lv501_fang');
    item.feels('glad');
    await tween(node).to(0.12, { ...this.grid.snap(cells), scaleX: 1, scaleY: 1 }, 'quadOut').done;
    void playClip(node, 'thud');
    void playClip(this.node.at('case'), 'bulge');
    this.changetile([]);
    open();
    node.bubble('packed', item);
    if (this.isFull) this.node.bubble('full', null);
  }
  /** One goes into the other, or both become something new. */
  private async join(item: Item, other: Item): Promise<void> {
    const open = inputOf(this.node).close();
    const { makes } = item.piece;
    const [node, partner] = [item.node, other.node];
    other.mood = 'startled';
    await tween(node).to(0.16, { ...partner.position, scale: 0.2 }, 'quadIn').done;
    node.active = false;
    if (makes === undefined) {
      other.isFull = true;
      other.dress();
      this.makeRoom(other);
      other.feels('glad');
      void AudioManager.playEffect('lv524_4_cloth');
      await playClip(partner, 'jelly');
    } else await this.compound(other, this.itemOf(makes));
    this.changetile([]);
    open();
    (makes === undefined ? partner : this.itemOf(makes).node).bubble('joined', null);
  }
  /** On the table it moves up, so that one sees what sticks out of it. */
  private makeRoom({ node, home }: Item): void {
    // It hops meanwhile.
    const isAtHome = Math.abs(node.x - home.x) < 1;
    home.x += ASIDE;
    if (isAtHome) void tween(node).to(0.16, { x: home.x }, 'quadOut');
  }
  private async compound({ node }: Item, product: Item): Promise<void> {
    const flour = this.node.at('flour');
    await playClip(node, 'whirl');
    node.active = false;
    flour.position = product.node.position;
    flour.active = false;
    flour.active = true;
    void AudioManager.playEffect('lv524_4_hc');
    product.feels('glad');
    await playClip(product.node, 'popIn');
  }

  /** The second tap folds it, or opens it again where there is room. */
  private tap(item: Item, { point, startPoint }: Touch): void {
    if (distance(point, startPoint) > SLIP || !item.canFold) return;
    this.taps = this.tapped === item ? this.taps + 1 : 1;
    this.tapped = item;
    this.once(this.forget, TWICE);
    if (this.taps < 2) void playClip(item.node, 'beat');
    else {
      this.forget();
      this.once(() => void this.fold(item), 0.05);
    }
  }
  private readonly forget = (): void => {
    this.taps = 0;
  };
  private async fold(item: Item): Promise<void> {
    const { node } = item;
    const open = inputOf(node).close();
    const [before, wasPacked] = [item.data, this.isPacked(item)];
    const turn = (): void => {
      item.isFolded = !item.isFolded;
      item.dress();
    };
    void AudioManager.playEffect('lv524_4_cloth');
    await playClip(node, folding(turn));
    item.feels(item.isFolded ? 'cross' : 'glad');
    if (wasPacked) {
      // At the edge it opens towards the middle.
      const cells = this.isCanPutCat(item, this.grid.turned(node.position, before, item.data));
      if (cells) await tween(node).to(0.1, this.grid.snap(cells), 'quadOut').done;
      else await this.sendHome(item);
    }
    this.changetile([]);
    open();
    node.bubble(item.piece.opens && !item.isFull ? 'foldedEmpty' : 'folded', null);
  }
  /** It has opened where there is no room for it. */
  private async sendHome({ node, home }: Item): Promise<void> {
    const { x, y, scaleX, scaleY } = home;
    await tween(node).to(0.2, { x, y, scaleX, scaleY }, 'quadOut').done;
    // What it lay over is free again.
    this.changetile([]);
  }

  /** What helps now: something to tap, or to drag somewhere. */
  next(): readonly [what: Node, to: Node | null] | null {
    // What lies in the case by itself takes up room there as well.
    const [smaller] = this.all.filter(({ piece, isFolded }) => piece.folded && !piece.opens && !isFolded);
    if (smaller) return [smaller.node, null];
    const [half] = this.all.filter(({ piece }) => piece.partner !== undefined);
    if (half) {
      const { node, isFolded } = this.itemOf(half.piece.partner as number);
      return isFolded ? [node, null] : [half.node, node];
    }
    const [large] = this.all.filter(({ isFull, isFolded }) => isFull && !isFolded);
    if (large) return [large.node, null];
    const waiting = this.all.filter((item) => !this.isPacked(item));
    const [first] = waiting;
    if (!first) return null;
    const cells = this.roomFor(waiting, this.takenBeside(...waiting));
    if (cells) {
      const aim = this.node.at('aim');
      aim.position = this.grid.snap(cells);
      return [first.node, aim];
    }
    // Something lies in the way: it comes out again.
    const packed = this.all.filter((item) => this.isPacked(item));
    const inTheWay = packed.find((one) => this.roomFor([...waiting, one], this.takenBeside(...waiting, one))) ?? packed[0];
    return inTheWay ? [inTheWay.node, inTheWay.home] : null;
  }
  /** Where the first of these can lie so that the others find room, too. */
  private roomFor([item, ...others]: readonly Item[], taken: readonly Cell[]): readonly Cell[] | null {
    if (!item) return [];
    return this.grid.places(item.data).find((cells) => !share(cells, taken) && this.roomFor(others, [...taken, ...cells])) ?? null;
  }
}
