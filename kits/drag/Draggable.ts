import { Component, links, maybe, type Node, type Touch } from 'engine';
import { AudioManager } from 'services';
import { inputOf } from '../story/InputGate';
import { Carried } from './Carried';
import { HITS, type Hit } from './hits';
import { LevelTargetItem } from './LevelTargetItem';

/** How a thing can be dragged, and what becomes of it. Under the finger it stays, whatever the scale of its parents. */
export class DragPlan extends Component {
  /** Places to drop it on, in the order in which they are tried. A marked one must be open. */
  onto = links();
  /** Places that take notice and say no. */
  refusedBy = links();
  /** A copy on top of everything moves in its place, or else the thing itself. */
  isCopied = true;
  /** What is seen on the finger instead of the thing. */
  shownAs = maybe();
  /** It is lifted at once, after half a second, when it is pulled up, or when the finger has moved at all. */
  lifts: 'at once' | 'held' | 'up' | 'moved' = 'at once';
  /** For "up": how far the finger has to rise. */
  rise = 60;
  /** Taken by its middle, wherever it was touched. */
  isCentred = false;
  /** How far above the finger it hangs, so that the finger does not hide it. */
  above = 0;
  /** Its size on the finger. */
  grows = 1.1;
  hits: keyof typeof HITS | Hit = 'boxes';
  /** Lands as soon as it meets its target, not only when it is let go. */
  isEager = false;
  /** Once it has landed it is gone, lies where it was dropped, or is back for the next time. */
  after: 'gone' | 'lies' | 'back' = 'gone';
  /** Beside all targets it wobbles and goes home, goes home, or stays where it was dropped. */
  misses: 'wobble' | 'home' | 'lies' = 'wobble';
  wobble: readonly number[] = [15, -15, 0];
  wobbleSeconds: readonly number[] = [0.1, 0.2, 0.1];
  /** Over this it goes home without a word; without one, over its own place. */
  quietOver = maybe();
  liftSound = 'button';
  hitSound = 'lv306_16_2';
  missSound = 'lv_106_err';
  /** The level's own word on a target: if not, the next one is tried. */
  accepts: ((target: Node, thing: Node) => boolean) | null = null;
  /** What is lifted when this is touched; without it, it is this. */
  picks: (() => Node | null) | null = null;
}

/**
 * Lets the player drag its node. From there rise "lifted", then "dropped" with the target,
 * or "missed" with the target that refused it, if there was one.
 */
export class Draggable extends DragPlan {
  /** Where it has landed, once it is gone for good. */
  landedOn: Node | null = null;
  private finger: Touch | null = null;
  private carried: Carried | null = null;

  override enable(): void {
    this.node.on('touchStart', this.touch, this);
    this.node.on('touchMove', this.pull, this);
    this.node.on('touchEnd', this.letGo, this);
    this.node.on('touchCancel', this.letGo, this);
  }
  override disable(): void {
    for (const type of ['touchStart', 'touchMove', 'touchEnd', 'touchCancel']) this.node.off(type, undefined, this);
    this.finger = null;
    this.carried?.putBack();
    this.carried = null;
  }

  get isLifted(): boolean {
    return this.carried !== null;
  }

  private touch(touch: Touch): void {
    if (this.finger || this.carried || !inputOf(this.node).isOpen) return;
    this.finger = touch;
    if (this.lifts === 'at once') this.lift();
    if (this.lifts === 'held') this.once(this.lift, 0.5);
  }
  private readonly lift = (): void => {
    const thing = this.picks ? this.picks() : this.node;
    if (!thing || !this.finger) return;
    this.carried = new Carried(thing, this.finger.startPoint, this);
    this.carried.follow(this.finger.point);
    if (this.liftSound) void AudioManager.playEffect(this.liftSound);
    thing.bubble('lifted', null);
  };

  private pull(touch: Touch): void {
    if (touch !== this.finger) return;
    if (!this.carried && this.isPulled(touch)) this.lift();
    if (!this.carried) return;
    // A list must not scroll with it.
    touch.stop();
    this.carried.follow(touch.point);
    if (this.isEager && this.findTarget(touch).target) this.letGo(touch);
  }
  private isPulled({ point, startPoint }: Touch): boolean {
    const [x, y] = [point.x - startPoint.x, point.y - startPoint.y];
    if (this.lifts === 'up') return y >= this.rise && y > Math.abs(x);
    return this.lifts === 'moved' && Math.hypot(x, y) >= 5;
  }

  /** Whatever has happened meanwhile: what was lifted is put down. */
  private letGo(touch: Touch): void {
    const { carried } = this;
    if (touch !== this.finger) return;
    this.finger = null;
    this.cancel(this.lift);
    if (!carried) return;
    const { target, refusing } = touch.state === 'broken' ? { target: null, refusing: null } : this.findTarget(touch);
    if (target) this.land(carried, target);
    else void this.miss(carried, touch, refusing);
  }

  private findTarget({ point }: Touch): { target: Node | null; refusing: Node | null } {
    const { carried, hits } = this;
    const isHit: Hit = typeof hits === 'string' ? HITS[hits] : hits;
    if (!carried) return { target: null, refusing: null };
    const met = (targets: readonly Node[]): Node[] => targets.filter((target) => isOpen(target) && isHit(carried.node, target, point));
    const places = met(this.onto);
    const target = places.find((one) => this.accepts?.(one, carried.thing) ?? true) ?? null;
    return { target, refusing: places[0] ?? met(this.refusedBy)[0] ?? null };
  }

  private land(carried: Carried, target: Node): void {
    const { thing } = carried;
    this.carried = null;
    if (this.after === 'lies') carried.layDown();
    else if (this.after === 'back') carried.putBack();
    else {
      carried.vanishIn(target);
      this.landedOn = target;
    }
    if (this.hitSound) void AudioManager.playEffect(this.hitSound);
    void target.get(LevelTargetItem)?.hit();
    thing.bubble('dropped', target);
  }

  private async miss(carried: Carried, touch: Touch, refusing: Node | null): Promise<void> {
    const isQuiet = touch.state === 'broken' || (!refusing && (this.quietOver ?? this.node).holds(touch.point));
    const input = inputOf(this.node);
    if (this.misses === 'lies' && !refusing) carried.layDown();
    else {
      if (isQuiet || this.misses === 'home') await input.during(carried.flyHome());
      else {
        if (this.missSound) void AudioManager.playEffect(this.missSound);
        await input.during(carried.wobble(this.wobble, this.wobbleSeconds));
      }
      carried.putBack();
    }
    this.carried = null;
    if (!isQuiet) carried.thing.bubble('missed', refusing);
  }
}

const isOpen = (target: Node): boolean => target.get(LevelTargetItem)?.isOpen ?? target.active;
