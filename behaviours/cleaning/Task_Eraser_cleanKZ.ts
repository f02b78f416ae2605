import { type Box, distance, game, holds, insidePolygon, Mask, type Point, register, tween } from 'engine';
import { AudioManager } from 'services';
import { signal } from './events';
import { WorkTask } from './ToolTask';

/** Seconds in which the rest goes by itself. */
const REST = 0.5;

/**
 * A step in which an area is rubbed: the tool draws on the mask of the child "mask", so that what lies below shows or, with an inverted mask, vanishes.
 * It is done when more than nine tenths have been touched and the finger is lifted.
 */
export class Task_Eraser_cleanKZ extends WorkTask {
  /** Degrees, while it is in the hand. */
  toolWorkingAngle = 0;
  /** A clip that sounds as long as the player rubs. */
  audioNameKey = '';
  /** The corners of the area on "mask"; without any it is all of that node. */
  maskPolygon: readonly Point[] = [];
  /** Points all over the area; null where the tool has been. */
  cleanPos: (Point | null)[] = [];
  cleanPosCount = 0;
  private maskGraphics!: Mask;
  /** Where the tool has drawn last. */
  private last: Point = { x: 0, y: 0 };

  override load(): void {
    this.maskGraphics = this.node.at('mask').the(Mask);
  }
  override start(): void {
    super.start();
    this.initData();
  }
  /** Also when the level is left in the middle of it, the sound ends. */
  override disable(): void {
    this.onTouch_end();
  }

  initData(): void {
    const { width, height } = this.sizeNode;
    const outline = this.maskPolygon.length ? this.maskPolygon : cornersOf(this.maskGraphics.node.rect);
    this.cleanPos = gridOf(width, height, this.tool.width / 4).filter((point) => insidePolygon(point, outline));
  }
  /** So many points fill the bar. */
  private get enough(): number {
    return (this.cleanPos.length / 10) * 9;
  }

  protected override taken(): void {
    this.tool.angle = this.toolWorkingAngle;
    this.last = this.tool.position;
    if (this.audioNameKey) void AudioManager.playEffect(this.audioNameKey, true);
  }
  protected override moved(): void {
    const { tool, last } = this;
    signal(tool, 'KZ_TOOL_MOVING');
    const mask = this.maskGraphics.node;
    const [from, to] = [last, tool.position].map((place) => mask.toLocal(tool.parent?.toWorld(place) ?? place)) as [Point, Point];
    this.maskGraphics.stroke(from, to, tool.height);
    this.cover(last);
    this.last = tool.position;
  }
  protected override released(): void {
    signal(this.tool, 'KZ_TOOL_MOVE_END');
    if (this.audioNameKey) game.audio.stopEffects();
    if (!this.isRunning) return;
    this.putTool({ x: 0 });
    if (this.cleanPosCount <= this.enough) return;
    this.removeEvent();
    this.clearRest();
    this.finish();
  }

  /** All that the tool has swept on its way from there. */
  private cover(from: Point): void {
    const boxes = sweep(this.tool.ownBox(), { x: from.x - this.tool.x, y: from.y - this.tool.y });
    for (const [i, point] of this.cleanPos.entries()) {
      if (!point || !boxes.some((box) => holds(box, point))) continue;
      this.cleanPos[i] = null;
      this.cleanPosCount += 1;
      const progress = this.cleanPosCount / this.enough;
      this.refreshProgressBar(Math.min(1, progress));
      if (progress <= 1) signal(this.tool, 'KZ_TOOL_WORKING', progress);
    }
  }

  /** The last corners go by themselves, in a circle that grows from where the tool was. */
  private clearRest(): void {
    const { maskGraphics, sizeNode, last } = this;
    const { forms } = maskGraphics;
    const reach = Math.hypot(sizeNode.width, sizeNode.height);
    tween(maskGraphics).run(REST, (share) => {
      maskGraphics.forms = forms;
      maskGraphics.circle(last.x, last.y, reach * share);
    });
  }
}
register({ Task_Eraser_cleanKZ });

const cornersOf = ({ x, y, width, height }: Box): Point[] => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
];

/** Column by column from the upper left corner; the right and the lower edge are left out. */
const gridOf = (width: number, height: number, step: number): Point[] => {
  const [columns, rows] = [Math.ceil(width / step), Math.ceil(height / step)];
  return Array.from({ length: columns * rows }, (_, i) => ({
    x: Math.floor(i / rows) * step - width / 2,
    y: height / 2 - (i % rows) * step,
  }));
};

/** A box, and where it was on its way from so far away, without gaps. */
const sweep = (box: Box, { x, y }: Point): Box[] => {
  const steps = Math.max(1, Math.ceil(distance({ x, y }, { x: 0, y: 0 }) / (Math.min(box.width, box.height) / 2)));
  return Array.from({ length: steps }, (_, i) => ({ ...box, x: box.x + (x * i) / steps, y: box.y + (y * i) / steps }));
};
