import type { Figure } from 'art/components/Figure';
import { distance, holds, link, type Touch } from 'engine';
import { Swipes, type Way } from 'kits/drag/Swipes';
import { BoardRunner } from './BoardRunner';
import type { Step } from './offers';
import { Pair } from './Pair';

/** Canvas units: whoever moves less has only tapped, or rests a thumb. */
const SLIPS = 140;

/** Two stand side by side, and each is to meet what is meant for them. A swipe, whichever way, lets them change places. */
export abstract class LevelCtrl_SwapPair extends BoardRunner {
  rolesNode = link(Pair);
  /** They have changed places before. */
  private knowsHow = false;
  /** The finger that has let them do so last, and its way. */
  private latest: { touch: Touch | undefined; way: Way } | null = null;

  protected override swiped(way: Way, touch?: Touch): void {
    const swipes = this.TouchNode.the(Swipes);
    const { figures } = this.rolesNode;
    // Whoever drags one of them over, rests on the way and goes on wants them there, and not back.
    const goesOn = touch && touch === this.latest?.touch && way === this.latest.way;
    if (goesOn && figures.some(({ node }) => holds(node.worldBox(), touch.startPoint))) return;
    const pull = touch ? (this.pulled(touch, figures) ?? this.carried(touch, figures)) : null;
    if (pull?.taker.node.lineage.includes(this.rolesNode.on(pull.side))) {
      // It comes down to them anyway.
      swipes.answer();
      void this.clip(pull.taker, 'nod');
      return;
    }
    if (!this.rolesNode.swap()) {
      // Whoever takes both over at once, a thumb on each, doesn't want them back.
      if (touch !== this.latest?.touch && this.latest?.touch?.state === 'held') swipes.answer();
      return;
    }
    this.knowsHow = true;
    this.latest = { touch, way };
    // Whoever drags one of them slowly to the other side doesn't want both back.
    swipes.answer();
    this.tellPanel('CLOSEGUIDE');
    this.swapped();
  }
  /** Whoever slowly leads one of them over, or a thing down to one, wants that as well. Whoever knows how to swipe and only taps is not told to swipe now: they may stand as they should. */
  protected override crept(touch: Touch): void {
    const { startPoint, point } = touch;
    const { figures } = this.rolesNode;
    const isLed = figures.some(({ node }) => holds(node.worldBox(), startPoint)) || !!this.pulled(touch, figures);
    if (isLed && distance(startPoint, point) > SLIPS) this.swiped(point.x < startPoint.x ? 'left' : 'right', touch);
    else if (!this.knowsHow) super.crept(touch);
    else for (const figure of figures) void this.clip(figure, 'nod');
  }
  /** They are on their way. */
  protected swapped(): void {
    this.sound('lv516_change_role');
  }
  protected override isRight({ side }: Step): boolean {
    return this.rolesNode.side === side;
  }
  protected override async approach(step: Step): Promise<void> {
    const [first, second] = step.items;
    for (const figure of this.rolesNode.figures) this.prepare(figure, first.wears, second.wears);
    await super.approach(step);
  }

  /** Each takes what they have met, like it or not. */
  protected override async roleStep({ side, items }: Step, isRight: boolean): Promise<void> {
    const [one, two] = this.rolesNode.figures as [Figure, Figure];
    const [first, second] = this.rolesNode.side === side ? items : [items[1], items[0]];
    await this.dropNode.give('left', 'right');
    this.take(one, first, { isRight, mood: isRight ? 'laughing' : 'shocked' });
    this.take(two, second, { isRight, mood: isRight ? 'happy' : 'angry' });
    await this.wait(0.4);
  }
}
