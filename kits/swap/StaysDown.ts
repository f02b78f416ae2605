import type { Reaction } from 'kits/story/cues';
import type { Step } from './offers';
import { LevelCtrl_SwipeChoice } from './SwipeChoice';

/** A hero at the bottom of some water takes what is heavy. The first thing that is light ends it, and so does an empty hand: `missed` says how they come up. */
export abstract class LevelCtrl_StaysDown extends LevelCtrl_SwipeChoice {
  override forgives = 0;

  /** What they have got is tried out in the middle. */
  protected override answerTo(step: Step, isRight: boolean): Reaction {
    const answer = super.answerTo(step, isRight);
    this.role.roleMove('middle');
    // It would float up below their feet.
    if (!isRight) this.figure.shadow = false;
    return [{ wait: 0.2 }, ...answer];
  }
}
