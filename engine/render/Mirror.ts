import { Drawing, Mask, type Node } from 'engine';
import { CHANGED, watcher } from 'engine/Node';
import { Container, Graphics } from 'pixi.js';
import { viewOf } from './views';
import type { DrawingView, Painter } from './views/View';

/** What stands for a node on the screen. */
interface NodeView {
  readonly box: Container;
  drawing: Drawing | null;
  own: DrawingView | null;
  cut?: Graphics | undefined;
}

/** Keeps a tree of containers in step with the tree of nodes; only what has changed is touched. */
export class Mirror {
  private changed: Node[] = [];

  constructor(
    private readonly painter: Painter,
    private readonly stage: Container,
  ) {
    watcher.changed = (node) => this.changed.push(node);
  }

  /** Begins anew with this tree. */
  show(root: Node): void {
    this.stage.removeChildren();
    this.stage.addChild(this.make(root).box);
  }

  /** True if anything on the screen has changed. */
  sync(): boolean {
    if (!this.changed.length) return false;
    const nodes = this.changed;
    this.changed = [];
    for (const node of nodes) {
      const { changes } = node;
      node.changes = 0;
      if (node.view) this.update(node, node.view as NodeView, changes);
      else if (node.active && node.parent?.view) this.order(node.parent, node.parent.view as NodeView);
    }
    return true;
  }

  private update(node: Node, view: NodeView, changes: number): void {
    if (!node.parent && !node.isRoot) {
      this.drop(node);
      return;
    }
    if (changes & CHANGED.place) this.place(node, view);
    if (changes & CHANGED.tree) this.order(node, view);
    if (changes & CHANGED.look) this.draw(node, view);
  }

  private make(node: Node): NodeView {
    const view: NodeView = { box: new Container(), drawing: null, own: null };
    node.view = view;
    this.place(node, view);
    this.draw(node, view);
    this.order(node, view);
    return view;
  }

  private place(node: Node, { box }: NodeView): void {
    box.position.set(node.x, -node.y);
    box.scale.set(node.scaleX, node.scaleY);
    box.angle = -node.angle;
    box.alpha = node.opacity / 255;
    box.visible = node.active;
  }

  /** Hidden nodes get a view when they are first shown. */
  private order(node: Node, view: NodeView): void {
    const boxes = node.drawOrder.filter((child) => child.active || child.view).map((child) => ((child.view as NodeView) ?? this.make(child)).box);
    const all = [view.cut, view.own?.body, ...boxes].filter((one) => one !== undefined);
    const old = view.box.children;
    if (all.length === old.length && all.every((one, i) => one === old[i])) return;
    view.box.removeChildren();
    if (all.length) view.box.addChild(...all);
  }

  private draw(node: Node, view: NodeView): void {
    const drawing = node.get(Drawing);
    if (drawing !== view.drawing) {
      view.own?.destroy();
      view.drawing = drawing;
      view.own = drawing && viewOf(drawing, this.painter);
      if (view.own) view.box.addChildAt(view.own.body, 0);
    }
    if (view.own) view.own.body.visible = drawing?.enabled ?? false;
    view.own?.update();
    this.cut(node, view);
  }

  private cut(node: Node, view: NodeView): void {
    const isCut = node.get(Mask)?.isRunning ?? false;
    if (isCut) {
      view.cut ??= view.box.addChildAt(new Graphics(), 0);
      const { x, y, width, height } = node.rect;
      view.cut.clear().rect(x, -y - height, width, height).fill(0xffffff);
      view.box.mask = view.cut;
    } else if (view.cut) {
      view.box.mask = null;
      view.cut.destroy();
      view.cut = undefined;
    }
  }

  private drop(node: Node): void {
    const view = node.view as NodeView | null;
    if (!view) return;
    node.view = null;
    for (const child of node.children) this.drop(child);
    view.own?.destroy();
    view.box.destroy();
  }
}
