import { FindLevel } from 'kits/find/FindLevel';
import { FloatCount } from 'kits/find/FloatCount';

/** A key lies behind the curtain, a ring in the photo, a bone in the chest, and a coin under the plant, which sticks. */
export class LevelCtrl_900_1 extends FindLevel {
  override finds = { 1: { who: 'key_1', clip: 'popOut' }, 3: { who: 'bone_3', clip: 'popOut' } };
  override asides = {
    dog: [
      { who: 'dog', look: 'startled' },
      { who: 'dog', look: 'sleeps' },
    ],
  };

  override async play() {
    this.node.the(FloatCount).init(4, 0, '$1/$2');
    await this.allFound();
    this.decide('won');
    await this.settled();
    this.win();
  }
}
