import { clone, game, link, middle, Node, register, type Steps, tween } from 'engine';
import { BaseSys } from './BaseSys';

/** How cells appear and vanish: all at once, or one after the other. */
export const GenerateAnim_316 = { none: 0, fade: 1, bounce: 2, flip: 3, fadeInTurn: 4, bounceInTurn: 5, flipInTurn: 6 } as const;
type Anim = (typeof GenerateAnim_316)[keyof typeof GenerateAnim_316];
const { none, fadeInTurn } = GenerateAnim_316;

interface Way {
  /** What a cell looks like before it appears, and when it has vanished. */
  readonly gone: Partial<Pick<Node, 'opacity' | 'scaleX' | 'scaleY'>>;
  /** From there to a cell of this scale; `first` is the share of the time in which it shows its back. */
  readonly comes: (t: Steps<Node>, seconds: number, scale: number, first: number) => unknown;
  readonly goes: (t: Steps<Node>, seconds: number, scale: number) => unknown;
}
const GONE = { scaleX: 0, scaleY: 0 };
const WAYS: readonly Way[] = [
  {
    gone: { opacity: 0 },
    comes: (t, seconds) => t.to(seconds, { opacity: 255 }, 'fade'),
    goes: (t, seconds) => t.to(seconds, { opacity: 0 }, 'fade'),
  },
  {
    gone: GONE,
    comes: (t, seconds, scale) => t.to(seconds, { scaleX: scale, scaleY: scale }, 'backOut'),
    goes: (t, seconds) => t.to(seconds, GONE, 'backIn'),
  },
  {
    gone: { scaleX: 0 },
    comes: (t, seconds, scale, first) => t.to(seconds * first, { scaleX: -scale }).to(seconds * (1 - first), { scaleX: scale }),
    goes: (t, seconds, scale) => [0, -scale, 0].forEach((scaleX) => t.to(seconds / 3, { scaleX })),
  },
];

/** Fills its node with a grid of equal cells, of which one, anywhere, is another one. */
export class GenerateGridItems extends BaseSys {
  static readonly EventType = {
    GENERATE_SPOT: 'GENERATE_SPOT',
    GENERATE_COMPLETE: 'GENERATE_COMPLETE',
    DESTROY_COMPLETE: 'DESTROY_COMPLETE',
  } as const;
  /** What the cells are copies of: their size is that of the first one. */
  fillNode = link();
  spotNode = link();
  row = 4;
  col = 4;
  /** Between two rows, and between two cells of a row; they shrink and grow with the cells. */
  rowSpace = 0;
  colSpace = 0;
  generateAnim: Anim = none;
  destroyAnim: Anim = none;
  /** For one cell. */
  animTime = 0.2;
  /** From one to the next, where they come or go in turn. */
  animInterval = 0.1;
  /** Row by row, from the left. */
  fillAllNodes: Node[] = [];
  private readonly rowNodes: Node[] = [];
  private scale = 1;

  /** Puts a new grid in the place of the old one. */
  async generate(): Promise<void> {
    this.clear();
    this.fill();
    this.spot();
    await this.animate(this.generateAnim, 'comes');
    this.emit(GenerateGridItems.EventType.GENERATE_COMPLETE);
  }
  async destroyItems(): Promise<void> {
    // A new one may follow at once, and that has to stay.
    if (this.destroyAnim !== none) await this.animate(this.destroyAnim, 'goes');
    this.clear();
    this.emit(GenerateGridItems.EventType.DESTROY_COMPLETE);
  }

  /** Takes the grid away; its listeners stay. */
  override clear(): void {
    for (const cell of this.fillAllNodes.splice(0)) {
      cell.detach();
      cell.destroy();
    }
  }
  /** All cells, as large as fits. */
  fill(): void {
    const { node, fillNode, row, col } = this;
    const [wide, high] = [fillNode.width + this.colSpace, fillNode.height + this.rowSpace];
    this.scale = Math.min(node.width / (wide * col - this.colSpace), node.height / (high * row - this.rowSpace));
    const { x, y } = middle(node.rect);
    for (let r = 0; r < row; r++) {
      const line = this.rowAt(r);
      line.position = { x, y: y + ((row - 1) / 2 - r) * high * this.scale };
      for (let c = 0; c < col; c++) this.fillAllNodes.push(this.put(fillNode, line, (c - (col - 1) / 2) * wide * this.scale));
    }
  }
  /** One of them, anywhere, becomes the odd one. */
  spot(): void {
    const at = Math.floor(game.random() * this.fillAllNodes.length);
    const old = this.fillAllNodes[at];
    if (!old?.parent) return;
    const odd = this.put(this.spotNode, old.parent, old.x, old.index);
    this.fillAllNodes[at] = odd;
    old.detach();
    old.destroy();
    this.emit(GenerateGridItems.EventType.GENERATE_SPOT, odd);
  }

  private rowAt(r: number): Node {
    this.rowNodes[r] ??= this.node.add(new Node(`row_${r}`));
    return this.rowNodes[r];
  }
  private put(template: Node, line: Node, x: number, index?: number): Node {
    const fields = { x, y: 0, scale: this.scale, active: this.generateAnim === none };
    return line.add(Object.assign(clone(template), fields), index);
  }

  private async animate(anim: Anim, way: 'comes' | 'goes'): Promise<void> {
    const isInTurn = anim >= fadeInTurn;
    const how = WAYS[(anim - 1) % WAYS.length];
    if (!how) return;
    const cells = this.fillAllNodes.map((cell, i) => {
      if (way === 'comes') Object.assign(cell, how.gone, { active: true });
      const steps = tween(cell).delay(isInTurn ? this.animInterval * i : 0);
      how[way](steps, this.animTime, this.scale, isInTurn ? 1 / 3 : 1 / 2);
      return steps.done;
    });
    await Promise.all(cells);
  }
}
register({ '316_GenerateGridItems': GenerateGridItems });
