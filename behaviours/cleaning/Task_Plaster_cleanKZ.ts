import { Component, distance, holds, links, type Node, type Point, register, Sprite, tween } from 'engine';
import { WorkTask } from './ToolTask';

/** Units a second. */
const SPEED = 75;

/** Stands on a target of a plaster step: its child "target", a filled sprite, fills up while the tool goes along the route. */
export class PlasterTaskData extends Component {
  /** At least two points, from its node. */
  toolRoutePos: readonly Point[] = [];
  /** Pairs of the place of a point in the route and the angle that the tool takes there. */
  toolAngleChangeArr: readonly Point[] = [{ x: 0, y: 0 }];

  get taskNode(): Node {
    return this.node;
  }
  get filling(): Sprite {
    return this.node.at('target').the(Sprite);
  }
}

/** A step in which the player brings the tool to each target, and it then does its work along a route. */
export class Task_Plaster_cleanKZ extends WorkTask {
  /** The targets, in the order in which they are tried. */
  taskDataArr = links(PlasterTaskData);
  isPlayingAni = false;
  readonly compTaskNodeArr: Node[] = [];
  compCount = 0;

  override start(): void {
    super.start();
    for (const { filling } of this.taskDataArr) filling.fillRange = 0;
  }
  protected override get isFree(): boolean {
    return !this.isPlayingAni;
  }

  protected override moved(): void {
    const place = this.tool.toWorld();
    const target = this.taskDataArr.find(
      ({ taskNode, filling }) => !this.compTaskNodeArr.includes(taskNode) && holds(filling.node.worldBox(), place),
    );
    if (!target) return;
    this.isPlayingAni = true;
    this.compTaskNodeArr.push(target.taskNode);
    this.onPlaster(target);
  }

  onPlaster(target: PlasterTaskData): void {
    const { tool } = this;
    const { taskNode, toolRoutePos: route, toolAngleChangeArr: angles, filling } = target;
    const home = tool.parent ?? taskNode;
    const [first] = route;
    taskNode.add(tool);
    tool.angle = angles[0]?.y ?? 0;
    this.putTool({ ...first });

    const way = tween(tool);
    let length = 0;
    for (const [i, point] of route.entries()) {
      const step = distance(route[i - 1] ?? point, point);
      const turn = angles.find(({ x }) => x === i);
      length += step;
      if (i) way.to(step / SPEED, { x: point.x, y: point.y });
      if (i && i < route.length - 1 && turn) way.set({ angle: turn.y });
    }
    way.call(() => this.comeBack(target, home));
    tween(filling).to(length / SPEED, { fillRange: 1 });
  }

  private comeBack({ taskNode }: PlasterTaskData, home: Node): void {
    home.add(this.tool);
    this.tool.angle = 0;
    this.putTool({ x: 0 });
    this.isPlayingAni = false;
    const other = taskNode.child('other');
    if (other) tween(other).to(1, { opacity: 0 });
    this.onCompOne();
  }
  onCompOne(): void {
    this.compCount += 1;
    this.refreshProgressBar(this.compCount / this.taskDataArr.length);
    if (this.compCount === this.taskDataArr.length) this.finish();
  }
}
register({ PlasterTaskData, Task_Plaster_cleanKZ });
