import type { Bubble, Node } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import type { DragPlan } from 'kits/drag/DragPlan';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { StoryLevel } from './StoryLevel';

/** The drops that a level waits for. */
export class AwaitedDrops {
  constructor(private readonly level: StoryLevel) {}

  /** Settles with the target at the first drop of a thing, or of one below a node. With targets it can be dragged there from now on. */
  of(node: Node, targets: readonly Node[], plan: Partial<DragPlan>): Promise<Node> {
    if (targets.length) Object.assign(node.get(Draggable) ?? node.attach(Draggable), plan, { onto: targets });
    const landedOn = node.get(Draggable)?.landedOn;
    if (landedOn) return Promise.resolve(landedOn);
    return new Promise((resolve) => node.onNext('dropped', ({ data }: Bubble<Node>) => resolve(data), this.level));
  }
  /** Wherever a finger lets go of it; a tap will do. */
  async anywhere(node: Node, to: Node): Promise<void> {
    const tapped = new Promise<void>((resolve) => node.onNext('missed', (miss: Bubble) => resolve(this.letTapDo(miss)), this.level));
    const anywhere = { hits: () => true, after: 'back', grows: 1, forgivesTaps: false, misses: 'home', missSound: '' } as const;
    await Promise.race([tapped, this.of(node, [to], anywhere)]);
    node.get(Draggable)?.remove();
  }
  private letTapDo({ source, stop }: Bubble): void {
    stop();
    this.level.tellPanel('CLOSEGUIDE');
    this.level.stir('right', source);
  }
  /** Settles when no target below a node takes anything more. */
  async all(below: Node): Promise<void> {
    const { node } = this.level;
    const targets = below.all(LevelTargetItem);
    while (targets.some(({ takes }) => takes > 0)) await new Promise<void>((resolve) => node.onNext('dropped', () => resolve(), this.level));
    if (below === node) this.level.tellPanel('CLOSESETTIME');
  }
}
