/** Steps in which the player brings a tool to several targets, and the tool or the target then works by itself. */
import { ClipPlayer, Component, holds, links, maybe, type Node, register } from 'engine';
import { report, signal } from './events';
import { WorkTask } from './ToolTask';

abstract class Visiting extends WorkTask {
  /** The targets, in the order in which they are tried. */
  taskNodeArr = links();
  compCount = 0;
  currTaskNode: Node | null = null;

  protected override addEvent(): void {
    this.node.on('TASK_MOVETOOL_COMPONE', this.onCompOne, this);
    super.addEvent();
  }

  isCanCtrl(): boolean {
    return this.currTaskNode === null;
  }
  protected override get isFree(): boolean {
    return this.isCanCtrl();
  }

  protected override moved(): void {
    const place = this.tool.toWorld();
    const target = this.taskNodeArr.find((one) => this.isOpen(one) && holds(one.worldBox(), place));
    if (!target) return;
    this.isTouching = false;
    this.currTaskNode = target;
    this.work(target);
  }

  onCompOne(): void {
    const target = this.currTaskNode;
    if (!target) return;
    this.currTaskNode = null;
    this.compCount += 1;
    this.leave(target);
    this.refreshProgressBar(this.compCount / this.taskNodeArr.length);
    if (this.compCount === this.taskNodeArr.length) this.finish();
  }

  protected abstract isOpen(target: Node): boolean;
  protected abstract work(target: Node): void;
  protected abstract leave(target: Node): void;
}

/** The tool works, at the child "toolAlignPos" of each target, and the target vanishes. */
export class Task_MoveTool_cleanKZ extends Visiting {
  protected override taken(): void {
    signal(this.tool, 'KZ_STOPANI');
  }
  protected isOpen(target: Node): boolean {
    return target.active;
  }
  protected work(target: Node): void {
    const { tool } = this;
    this.putTool(target.at('toolAlignPos').placeIn(tool.parent ?? tool));
    signal(tool, 'KZ_PLAYANI');
  }
  protected leave(target: Node): void {
    target.active = false;
  }
}

/** Each target works, and stays; the tool goes back to where it rests. */
export class Task_MoveTool_nAni_cleanKZ extends Visiting {
  readonly compNodeArr: Node[] = [];

  protected isOpen(target: Node): boolean {
    return !this.compNodeArr.includes(target);
  }
  protected work(target: Node): void {
    signal(target, 'KZ_PLAYANI');
  }
  protected leave(target: Node): void {
    this.compNodeArr.push(target);
    signal(this.tool, 'KZ_ONRESET');
  }
}

/**
 * Works when it is told: it plays the first clip of its player, and the second one when it is told to stop.
 * The first clip calls `ani_comp` at the moment when the work is done.
 */
export class Tool_MoveTool_cleanKZ extends Component {
  /** Without a word, the player on its own node. */
  anim = maybe(ClipPlayer);
  private isFirstPass = true;

  override load(): void {
    this.anim ??= this.node.the(ClipPlayer);
    this.anim.node.on('finished', this.pass, this);
  }
  override enable(): void {
    this.node.on('KZ_PLAYANI', this.playAni, this);
    this.node.on('KZ_STOPANI', this.stopAni, this);
  }
  override disable(): void {
    this.node.off('KZ_PLAYANI', this.playAni, this);
    this.node.off('KZ_STOPANI', this.stopAni, this);
  }

  playAni(): void {
    this.isFirstPass = true;
    playNth(this.anim, 0);
  }
  stopAni(): void {
    playNth(this.anim, 1);
  }
  private pass(): void {
    this.isFirstPass = false;
  }

  /** A clip that loops tells it once. */
  ani_comp(): void {
    const [work] = Object.values(this.anim?.clips ?? {});
    const loops = typeof work === 'object' && work.loops;
    if (!loops || this.isFirstPass) report(this.node, 'TASK_MOVETOOL_COMPONE');
  }
}

/** Plays one of a player's own clips by its place. */
export const playNth = (player: ClipPlayer | null, place: number): void => {
  const name = Object.keys(player?.clips ?? {})[place];
  if (name) void player?.play(name);
};

register({ Task_MoveTool_cleanKZ, Task_MoveTool_nAni_cleanKZ, Tool_MoveTool_cleanKZ });
