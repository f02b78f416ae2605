import { Figure } from 'art/components/Figure';
import { distance, holds, link, type Point, type Touch } from 'engine';
import { Swipes, type Way } from 'kits/drag/Swipes';
import type { Reaction } from 'kits/story/cues';
import { isOnSomebody, isThing, seenAt } from 'kits/story/seenAt';
import { BoardRunner } from './BoardRunner';
import { LaneHero, type Turn } from './LaneHero';
import type { Offer, Side, Step } from './offers';

/** Who moves less than this has only tapped. */
const TAP = 60;
/** The way of a short or leisurely swipe, if it goes across rather than up or down. */
const aside = ({ startPoint, point }: Touch): Side | null => {
  const across = point.x - startPoint.x;
  if (Math.abs(across) < Math.abs(point.y - startPoint.y)) return null;
  return across < 0 ? 'left' : 'right';
};

/** A hero takes what comes down in their lane; the first of two things is the right one. In the middle there is nothing, and that is wrong too. */
export abstract class LevelCtrl_SwipeChoice extends BoardRunner {
  role = link(LaneHero);
  /** How the hero changes lanes. */
  turns: Partial<Readonly<Record<Turn, Reaction>>> = {};
  /** Follows when nothing was taken, if that is no mistake like others. */
  missed: Reaction | null = null;
  /** The last board has passed by: perhaps nobody knows yet how to get something. */
  private hasPassed = false;
  /** The hero has been swiped to where he stands. */
  private hasSwiped = false;

  override load(): void {
    super.load();
    this.TouchNode.the(Swipes).isAcross = true;
    this.TouchNode.on('touchEnd', this.bring, this);
    this.role.node.on('turn', (turn: Turn) => void this.perform(this.turns[turn] ?? []), this);
  }

  protected override swiped(way: Way, touch?: Touch): void {
    if (touch && this.isPull(touch)) return;
    if ((way !== 'left' && way !== 'right') || !this.role.ask(way)) return;
    this.hasSwiped = true;
    this.tellPanel('CLOSEGUIDE');
  }
  protected override crept(touch: Touch): void {
    const isTap = distance(touch.startPoint, touch.point) < TAP;
    if (isTap ? this.isPoke(touch.point) : this.isPull(touch)) return;
    // Also whoever slowly takes the hero up to a thing, or over to a lane.
    const isLed = holds(this.figure.node.worldBox(), touch.startPoint);
    // Whoever pulls a thing straight down wants the hero to be there.
    const isPulledDown = touch.point.y < touch.startPoint.y;
    const side = this.thingAt(touch.point) ?? (isTap || isLed ? this.laneAt(touch.point) : isPulledDown ? this.thingAt(touch.startPoint) : null);
    // Nor does a missed board wait for whoever swipes gently.
    const aimed = side ?? (isTap ? null : aside(touch));
    if (aimed) this.send(aimed);
    else super.crept(touch);
  }
  /** Whoever has swiped already, and then taps somebody who watches, or something that lies there, doesn't mean the lane. */
  private isPoke(point: Point): boolean {
    return this.hasSwiped && !this.thingAt(point) && seenAt(this.node, point, isThing, isOnSomebody) !== null;
  }
  /** Whoever taps the lane on one side of the road wants the hero there, also where a thing still has to come down, or hangs from. */
  private laneAt(point: Point): Side | null {
    const { node, apart } = this.role;
    const x = node.parent?.toLocal(point).x ?? 0;
    if (Math.abs(x) < apart / 2) return null;
    return x < 0 ? 'left' : 'right';
  }
  /** Whoever taps a thing on the board wants it: the hero goes below it, also from halfway to the other one. */
  protected send(side: Side): void {
    if (this.role.lane !== side) this.role.roleMove(side);
    this.tellPanel('CLOSEGUIDE');
  }
  /** A thing is brought down to the hero, who goes below it. */
  private isPull(touch: Touch): boolean {
    const pull = this.pulled(touch, [this.figure]);
    if (!pull) return false;
    if (this.role.lane !== pull.side && !this.role.ask(pull.side)) return true;
    this.TouchNode.the(Swipes).answer();
    this.tellPanel('CLOSEGUIDE');
    return true;
  }
  /** It may have swung aside on its way, like a swipe: what counts is that it has come down to the hero. */
  private bring(touch: Touch): void {
    const { y, height } = this.figure.node.worldBox();
    const pull = this.takesSwipes && touch.point.y < y + height && this.pulled(touch, [this.figure]);
    if (pull) this.send(pull.side);
  }
  protected override isRight({ side }: Step): boolean {
    return this.role.lane === side;
  }
  protected override answerTo(step: Step, isRight: boolean): Reaction {
    return (this.role.lane === 'middle' && this.missed) || super.answerTo(step, isRight);
  }
  protected override async approach(step: Step): Promise<void> {
    this.role.roleMove('middle');
    this.hasSwiped = false;
    for (const { wears } of step.items) this.prepare(this.figure, wears);
    if (this.hasPassed) this.showSwipe();
    await super.approach(step);
    // Whoever keeps a finger on a thing, or on a lane, wants it as well.
    if (this.role.lane === 'middle') this.TouchNode.the(Swipes).hurry();
  }

  /** The hero's figure. */
  get figure(): Figure {
    return this.role.node.all(Figure)[0] as Figure;
  }
  /** What the hero gets; null in the middle. */
  taken({ side, items: [first, second] }: Step): Offer | null {
    if (this.role.lane === 'middle') return null;
    return this.role.lane === side ? first : second;
  }
  protected override async roleStep(step: Step, isRight: boolean): Promise<void> {
    const offer = this.taken(step);
    this.hasPassed = !offer;
    if (!offer) {
      this.startle(this.figure);
      // As long as taking something lasts: a swipe that comes a moment too late was meant for this board, not for the next one.
      await this.wait(0.6);
      return;
    }
    if (offer.isFatal) this.isfail = true;
    await this.dropNode.give(this.role.lane as Side);
    this.take(this.figure, offer, { isRight, mood: isRight ? 'happy' : 'sad' });
    await this.wait(0.4);
  }
}
