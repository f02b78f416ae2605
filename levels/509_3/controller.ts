import { passing } from 'art/components/ui/inTheWay';
import type { MoodName } from 'art/figure';
import { FeeLevel } from 'kits/fees/FeeLevel';
import { fees, opening, reasons } from './lines';
import { opened, refusals, refusalsOfHug } from './reactions';

/** What bringing up a child makes of a ghost, bill by bill. */
const WEARY: readonly MoodName[] = ['happy', 'winking', 'laughing', 'shy', 'smug', 'shocked', 'bored', 'sleepy', 'scared', 'love'];
/** Of these he speaks too plainly for that. */
const FACES: Readonly<Record<string, MoodName>> = { candles: 'scared' };

/** A baby lies on the doorstep of the haunted house, and all that is dreadful in there turns out to be just what he needs. */
export class LevelCtrl_509_3 extends FeeLevel {
  override wrongTries = refusals;
  override payer = 'ghost';
  override reasons = reasons;

  override async play() {
    // Words that make way for the monster would hide a page of the album, and he has fled before they are read.
    passing.add(this.find('fluff'));
    this.guide('bills', { to: 'pumpkin' });
    void this.say('ghost', opening.found);
    let age = 0;
    this.onDrop('bills', ({ name }) => this.grow(age++, name));
    void this.uncovered('snorer', 'monster', opened);
    this.beckon({ snorer: { who: 'snorer', clip: 'shake', sound: 'lv509_3_snore' } }, 8);
    await this.allPaid();
    await this.poster('end', { sound: 'lv509_3_baby' });
    this.win();
  }
  /** A bottle of milk is gone, and he is a little older. */
  private async grow(age: number, paidBy: string): Promise<void> {
    if (age === fees.length - 2) this.wrongTries = refusalsOfHug;
    await this.perform([
      { who: 'ghost', mood: FACES[paidBy] ?? WEARY[age] ?? 'sleepy' },
      { who: `milk${9 - age}`, clip: 'spent' },
      { who: `page${age}`, clip: 'pops' },
    ]);
  }
}
