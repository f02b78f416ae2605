import { Component, holds, link, maybe, type Point, register, stopTweens, type Touch, tween } from 'engine';
import { report } from './events';
import { ToolTask } from './ToolTask';

const PULSE = 'pulse';

/** A step that is done with one tap. */
export class Task_Click_cleanKZ extends Component {
  btn = link();
  /** Flashes when it is done. */
  isShowSplash_comp = false;

  override enable(): void {
    tween(this.btn)
      .tag(PULSE)
      .forever((t) => t.to(0.6, { scale: 1.1 }).to(0.6, { scale: 1 }));
    this.btn.on('touchEnd', this.tap, this);
    this.btn.on('touchCancel', this.tap, this);
  }
  /** What was tapped may go on in the next step, and asks for nothing there. */
  override disable(): void {
    stopTweens(this.btn, PULSE);
    tween(this.btn).to(0.1, { scale: 1 });
  }
  /** Wherever the finger is lifted. */
  private tap({ state }: Touch): void {
    if (state !== 'lifted') return;
    this.btn.off('touchEnd', this.tap, this);
    this.btn.off('touchCancel', this.tap, this);
    report(this.node, 'KZ_CLEAN_COMPONE');
    if (this.isShowSplash_comp) report(this.node, 'KZ_CLEAN_SPLASH');
  }
}

/** A step in which the player only looks on. */
export class Task_Wait_cleanKZ extends Component {
  /** Seconds. */
  delayTime = 2;

  override enable(): void {
    this.once(this.end, this.delayTime);
  }
  private readonly end = (): void => report(this.node, 'KZ_CLEAN_COMPONE');
}

/** A step that is done when the tool is dropped where it belongs: it becomes part of the picture. */
export class Task_ChangeState_cleanKZ extends ToolTask {
  /** Where the tool must be dropped. */
  rect = link();
  /** To be seen afterwards. */
  node_show = link();
  /** To be seen until then. */
  node_hide = maybe();
  private toolStartPos: Point = { x: 0, y: 0 };

  override start(): void {
    super.start();
    this.show(false);
  }
  private show(isDone: boolean): void {
    this.node_show.opacity = isDone ? 255 : 0;
    if (this.node_hide) this.node_hide.opacity = isDone ? 0 : 255;
  }

  protected override taken(): void {
    this.toolStartPos = this.tool.position;
  }
  protected override released(): void {
    if (!holds(this.rect.worldBox(), this.tool.toWorld())) {
      this.putTool(this.toolStartPos);
      return;
    }
    this.removeEvent();
    this.tool.opacity = 0;
    this.show(true);
    this.once(() => this.complete(), 1.2);
  }
}

register({ Task_Click_cleanKZ, Task_Wait_cleanKZ, Task_ChangeState_cleanKZ });
