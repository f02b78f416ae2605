import { distance, type Node, type Point, type Touch } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import type { Reaction } from 'kits/story/cues';
import { Comes } from './Comes';
import { LevelCtrl_CounterRunner } from './CounterRunner';
import { PACE } from './depth';
import type { Offers } from './GatePlate';

/** Seconds to see what it has done, and to get back to the hero. */
const RETURNS = 2;
/** Seconds for a try: for whoever has steered up to now, has only tapped it, or has missed the hero. */
const TRIES = 3;
/** Seconds until the hero stands where a tap has sent him. */
const STANDS = 0.1;
/** Canvas units; whoever goes less far has only tapped. */
const PULL = 100;

/**
 * Something waits beside the road from the beginning: the node "Specialitem", which is `Draggable` onto all that is seen of the hero, but not enabled yet.
 * At the last plate it wakes, and the plate stands still for a moment, and while it is held. A thumb that steers the hero may fetch it, too.
 */
export abstract class LevelCtrl_SpecialRunner extends LevelCtrl_CounterRunner {
  override middle = 'right' as const;
  override better = '110_4_7';
  override passes = 'lv516_76_kp';
  /** It has been used. */
  isSpecial = false;
  /** Seconds from the last plate's start: what fell before it is gone by then. */
  wakesAfter = 1.7;
  /** The last plate is to be seen. */
  private isLast = false;
  /** It was pulled along since then, and comes as soon as it is awake. */
  private isCalled = false;
  /** How it shows that it is needed, what it does when it is touched too soon, and when it is dropped beside the hero. */
  abstract wakes: Reaction;
  abstract tooEarly: Reaction;
  abstract beside: Reaction;

  override load(): void {
    super.load();
    const item = this.find('Specialitem');
    item.on('lifted', this.hold, this);
    item.on('released', () => this.once(this.goOn, TRIES), this);
    this.onTap(item, ({ point, startPoint }) => this.isSpecial || this.isgameove || this.answer(item, distance(point, startPoint) > PULL));
    this.onMiss(item, () => {
      this.showWay();
      return this.perform(this.beside);
    });
    this.hero.on('steered', ({ point }: Touch) => this.fetch(item, point), this);
    // Who only goes on steering is shown once more what is needed now.
    this.hero.on('released', () => this.once(() => this.isWaiting(item) && this.guide(item, { to: this.hero }), STANDS), this);
    void this.dropped(item).then(() => {
      this.isSpecial = true;
      this.once(this.goOn, RETURNS);
      return this.SpecialEvent();
    });
  }
  /** Whoever still holds the hero takes him there, instead of bringing it to him. */
  private fetch(item: Node, thumb: Point): void {
    if (this.isWaiting(item) && item.holds(thumb)) this.bring(item);
  }
  /** It is awake, and nobody has taken it yet. */
  private isWaiting(item: Node): boolean {
    const { enabled, isLifted } = item.the(Draggable);
    return enabled && !isLifted && item.active && !this.isSpecial && !this.isgameove;
  }
  /** To a tap, or to a pull that began before it was awake. */
  private answer(item: Node, isPulled: boolean): void {
    this.isCalled ||= this.isLast && isPulled;
    if (!item.the(Draggable).enabled) void this.perform(this.isCalled ? this.wakes : this.tooEarly);
    else if (isPulled) this.bring(item);
    else this.showWay();
  }
  private bring(item: Node): void {
    this.hideGuide();
    this.hold();
    item.active = false;
    this.sound('lv306_16_2');
    item.bubble('dropped', this.hero);
  }
  /** What it does to the hero. */
  protected abstract SpecialEvent(): unknown;

  override async dropNodemvoe(offers: Offers): Promise<void> {
    if (this.gamestep === this.levelplatedata.length - 1) {
      this.platetime += 1;
      this.isLast = true;
      this.once(() => this.wake(), this.wakesAfter);
    }
    await super.dropNodemvoe(offers);
  }
  private wake(): void {
    const item = this.find('Specialitem');
    item.the(Draggable).enabled = true;
    if (this.isCalled) {
      this.bring(item);
      return;
    }
    void this.perform(this.wakes);
    this.showWay();
    this.hold();
    this.once(this.goOn, TRIES);
  }
  /** Also to whoever has only tapped it, or missed. He has let go of the hero, who is back in the middle then. */
  private showWay(): void {
    if (!this.isgameove) this.guide('Specialitem', { to: 'map/home' });
  }
  private hold(): void {
    this.cancel(this.goOn);
    this.plate.node.the(Comes).isHalted = true;
    this.pace = 0;
  }
  protected readonly goOn = (): void => {
    this.plate.node.the(Comes).isHalted = false;
    if (!this.isgameove) this.pace = PACE;
  };
}
