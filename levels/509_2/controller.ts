import { FeeLevel } from 'kits/fees/FeeLevel';
import { reasons } from './lines';
import { refusals } from './reactions';

/** The most dreaded pirates of the sea have eaten ten bowls of noodles, and have no money. So the ship has to pay. */
export class LevelCtrl_509_2 extends FeeLevel {
  override wrongTries = refusals;
  override payer = 'captain';
  override reasons = reasons;

  override async play() {
    this.guide('bills', { to: 'cannon' });
    await this.allPaid();
    await this.poster('end', { sound: 'lv509_2_pot' });
    this.win();
  }
}
