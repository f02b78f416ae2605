import { FeeLevel } from 'kits/fees/FeeLevel';
import { before, reasons } from './lines';
import { opened, refusals } from './reactions';

/** To the moon for one yuan; all else costs extra. But nobody knows more about saving than 老钱. */
export class LevelCtrl_509_1 extends FeeLevel {
  override wrongTries = refusals;
  override payer = 'payer';
  override reasons = reasons;

  override async play() {
    void this.say('payer', before.opening);
    this.guide('bills', { to: 'dog' });
    // Whoever follows the arrow sees who else could pay.
    this.onTap('arrow', () => this.perform({ who: 'picture', to: { x: -660 }, seconds: 0.5, ease: 'sineInOut' }));
    void this.uncovered('stall', 'clerk', opened, 'pause');
    this.beckon({ stall: { who: 'stall', clip: 'shake', sound: 'lv509_1_eat' } }, 8);
    await this.allPaid();
    await this.poster('end', { sound: 'lv509_1_cock' });
    this.win();
  }
}
