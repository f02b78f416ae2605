/*
 * Supplies the trials and the reactions to an accusation; the base class conducts them.
 */
import { LevelCtrl_Interrogation, type Side, type Trial } from 'kits/suspects/Interrogation';

/** One of two girls is a cat. */
export class LevelCtrl_900_1 extends LevelCtrl_Interrogation {
  /**
   * Looks are given for left, then right, and the answer is the index of the cat: with answer 1
   * the right one is greedy, with answer 0 the left one is caught.
   */
  readonly roledata: readonly Trial[] = [
    { drops: 'fish', card: 'question', looks: ['', 'greedy'], says: [{ who: 'right', says: '喵？' }], answer: 1 },
    { taps: ['left/head', 'right/head'], shows: 'lamp', looks: ['caught', ''], answer: 0 },
  ];

  protected override startAnim() {
    return this.say(null, '谁是猫？');
  }
  protected override accused(side: Side, isRight: boolean) {
    const who = side ? 'right' : 'left';
    return [{ who, look: isRight ? 'caught' : 'wronged', says: isRight ? '喵！' : '哼！' }];
  }
  protected override ending(isWon: boolean) {
    return this.say(null, isWon ? '两只猫！' : '抓错了！');
  }
}
