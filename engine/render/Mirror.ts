import { Drawing, Mask, type Node, report } from 'engine';
import { CHANGED, watcher } from 'engine/changes';
import { guarded } from 'engine/problems';
import type { Container } from 'pixi.js';
import { MaskView } from './MaskView';
import type { Painter } from './Painter';
import { Box } from './patches';
import { viewOf } from './views';

/** After so many looks around, what has been hidden gives its pictures back. */
const LEFT = 4;

const boxOf = (node: Node): Box | null => node.view as Box | null;
const isShown = ({ active, opacity }: Node): boolean => active && opacity > 0;

/** Keeps a tree of boxes in step with the tree of nodes; only what has changed is touched. */
export class Mirror {
  private changed: Node[] = [];
  private root: Node | null = null;
  /** Was to be seen and is no more: nobody knows whether it comes back. */
  private readonly left = new WeakSet<Node>();

  constructor(
    private readonly painter: Painter,
    private readonly stage: Container,
  ) {
    watcher.changed = (node) => this.changed.push(node);
  }

  /** Brings the screen up to date with this tree; true if anything on it has changed. */
  sync(root: Node): boolean {
    if (root !== this.root) this.begin(root);
    if (!this.changed.length) return false;
    const nodes = this.changed;
    this.changed = [];
    const parents = new Set<Node>();
    for (const node of nodes) {
      const { changes } = node;
      node.changes = 0;
      // A new one was seen to with its parent.
      if (changes) this.update(node, changes, parents);
    }
    for (const parent of parents) this.arrange(parent);
    return true;
  }

  /** A look at everything, from time to time: what has grown is drawn finer, and what is hidden is drawn ahead. */
  care(): void {
    if (this.root) this.careFor(this.root);
  }
  private careFor(node: Node): void {
    const box = boxOf(node);
    if (box) {
      box.unseen = isShown(node) ? 0 : box.unseen + 1;
      if (box.unseen > LEFT) this.drop(node);
      else guarded(node, 'drawing', () => box.view?.sharpen());
    } else if (!this.left.has(node)) this.painter.sheets.prepare(node.get(Drawing)?.pictures ?? [], this.painter.sharpness(node));
    for (const child of node.children) this.careFor(child);
  }

  private begin(root: Node): void {
    if (this.root) this.drop(this.root);
    this.root = root;
    this.stage.addChild(this.make(root));
  }

  private update(node: Node, changes: number, parents: Set<Node>): void {
    const box = boxOf(node);
    if (!node.parent && !node.isRoot) this.drop(node);
    else if (!box) {
      // Hidden nodes get a box when they are shown.
      if (isShown(node) && node.parent && boxOf(node.parent)) parents.add(node.parent);
    } else {
      if (changes & CHANGED.place) box.move();
      if (changes & CHANGED.tree) parents.add(node);
      if (changes & CHANGED.look) this.draw(node, box);
    }
  }

  private make(node: Node): Box {
    const box = new Box(node);
    node.view = box;
    node.changes = 0;
    box.move();
    this.draw(node, box);
    this.arrange(node);
    return box;
  }

  /** Puts the boxes of its children into their order. */
  private arrange(node: Node): void {
    const parent = boxOf(node);
    if (!parent) return;
    const boxes = node.drawOrder.filter((child) => isShown(child) || child.view).map((child) => boxOf(child) ?? this.make(child));
    const first = parent.cutting ? MaskView.parts : 0;
    boxes.forEach((box, i) => {
      if (parent.children[first + i] !== box) parent.addChildAt(box, first + i);
    });
    while (parent.children.length > first + boxes.length) parent.removeChildAt(parent.children.length - 1);
  }

  /** A drawing that fails leaves a gap until it changes, and the rest is to be seen all the same. */
  private draw(node: Node, box: Box): void {
    try {
      this.show(node, box);
    } catch (error) {
      report(node, 'drawing', error);
      this.clear(box);
    }
  }
  private show(node: Node, box: Box): void {
    const drawing = node.get(Drawing);
    const shown = drawing?.enabled ? drawing : null;
    if (shown !== box.drawing) {
      this.clear(box);
      box.view = shown && viewOf(shown, box, this.painter);
      box.drawing = shown;
    }
    box.view?.update();
    const mask = node.get(Mask);
    if (mask || box.cutting) this.cut(mask?.enabled ? mask : null, box);
  }

  private clear(box: Box): void {
    box.view?.destroy();
    box.view = null;
    box.drawing = null;
    box.paint([]);
  }

  private cut(mask: Mask | null, box: Box): void {
    if (!box.cutting?.suits(mask)) {
      box.cutting?.destroy();
      box.cutting = mask && new MaskView(mask, box);
    }
    box.cutting?.update();
  }

  private drop(node: Node): void {
    // All of it leaves the screen at once.
    boxOf(node)?.removeFromParent();
    for (const child of node.children) this.drop(child);
    const box = boxOf(node);
    if (!box) return;
    this.left.add(node);
    node.view = null;
    box.view?.destroy();
    box.destroy();
  }
}
