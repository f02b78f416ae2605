import { Component, isTweening, link, type Point, stopTweens, TOUCH_EVENTS, type Touch, tween } from 'engine';
import { report } from './events';
import { SLIDE } from './slides';

/** Seconds in which what one sees of a tool follows it to another place. */
const GLIDE = 0.18;

/** A step that is done with a tool: the player drags it by its "core/touchNode". */
export abstract class ToolTask extends Component {
  /** Its scale is that of the tool's parent on the canvas. */
  sizeNode = link();
  tool = link();
  /** Seconds until the tool can be taken. */
  delayTime = 0;
  isTouching = false;
  private corePlace: Point = { x: 0, y: 0 };

  override start(): void {
    this.corePlace = this.tool.at('core').position;
    this.once(() => this.addEvent(), this.delayTime);
  }

  protected addEvent(): void {
    const handle = this.tool.at('core/touchNode');
    handle.on('touchStart', this.onTouch_start, this);
    handle.on('touchMove', this.onTouch_move, this);
    handle.on('touchEnd', this.onTouch_end, this);
    handle.on('touchCancel', this.onTouch_end, this);
  }
  protected removeEvent(): void {
    const handle = this.tool.at('core/touchNode');
    for (const type of TOUCH_EVENTS) handle.off(type, undefined, this);
  }

  onTouch_start(): void {
    if (!this.isFree) return;
    this.isTouching = true;
    stopTweens(this.tool, SLIDE);
    this.catchTool();
    this.taken();
  }
  onTouch_move({ delta }: Touch): void {
    if (!this.isTouching || !this.isFree) return;
    const { tool, sizeNode } = this;
    tool.position = { x: tool.x + delta.x / sizeNode.scaleX, y: tool.y + delta.y / sizeNode.scaleY };
    this.moved();
  }
  onTouch_end(): void {
    if (!this.isTouching) return;
    this.isTouching = false;
    this.released();
  }

  /** May the tool be dragged now? */
  protected get isFree(): boolean {
    return true;
  }
  protected taken(): void {}
  protected moved(): void {}
  protected released(): void {}

  /** The tool is there at once, and its picture slides after it. */
  protected putTool(place: Partial<Point>): void {
    const core = this.tool.at('core');
    const seen = core.toWorld();
    Object.assign(this.tool, place);
    core.position = this.tool.toLocal(seen);
    stopTweens(core, SLIDE);
    tween(core)
      .tag(SLIDE)
      .to(GLIDE, { ...this.corePlace }, 'quadOut');
  }
  /** A picture that still slides is taken where it is seen. */
  private catchTool(): void {
    const { tool, corePlace } = this;
    const core = tool.at('core');
    if (!isTweening(core, SLIDE)) return;
    stopTweens(core, SLIDE);
    const seen = tool.toWorld({ x: core.x - corePlace.x, y: core.y - corePlace.y });
    tool.position = tool.parent?.toLocal(seen) ?? seen;
    core.position = corePlace;
  }

  protected complete(): void {
    report(this.node, 'KZ_CLEAN_COMPONE');
  }
}

/** A step that tells how far it is; at its end the tool fades away. */
export abstract class WorkTask extends ToolTask {
  override start(): void {
    super.start();
    // After the level has hidden the bar for a new step.
    this.once(() => this.refreshProgressBar(0));
  }

  refreshProgressBar(progress: number): void {
    report(this.node, 'KZ_CLEAN_PROGRESSBAR', progress);
  }
  protected finish(): void {
    tween(this.tool)
      .to(1, { opacity: 0 })
      .call(() => this.complete());
  }
}
