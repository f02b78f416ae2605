import { LevelCtrl_SpecialRunner } from 'kits/runner/SpecialRunner';
import { lost, won } from './ending';
import { lines } from './lines';
import { bands, items, limits, plates } from './weight';

/** What is left when a dog has had a good bite, and how much there may be before. */
const BITTEN = 190;
const BITES = 217;

/** The Moon has eaten until he is round, and heaven's door is narrow. */
export class lv516_81_LevelCtrl extends LevelCtrl_SpecialRunner {
  override weightcount = 999;
  override wants = 'less' as const;
  override lvdata = limits;
  override bands = bands;
  /** He is round, and wider than others. */
  override overlap = 50;
  override itemdata = items;
  override gameitemlist = plates.map(() => [2, 2, 2, 2, 2, 2]);
  override fall = { speed: 250, triggey1: -550, triggey2: -650 };
  override platetime = 4;
  override levelplatedata = plates;
  override wakes = [{ who: 'dog', look: 'sits', clip: 'jump', sound: 'lv316_step' }];
  override tooEarly = [{ who: 'dog', clip: 'wobble' }];
  override beside = [{ who: 'dog', seems: 'startled', wait: 0.6 }];

  override async play() {
    await this.startAnim();
    // Only three misses are forgiven: nobody spends them on finding out how he is held.
    await this.held({ isFirm: true });
    await this.RunGame();
    this.halt();
    await this.silence();
    await this.gameEnd(this.isWon);
  }

  private async startAnim(): Promise<void> {
    const gate = this.find('startScene');
    gate.active = true;
    await this.perform([
      { who: 'leaves', clip: 'shake', sound: '110_4_8', meanwhile: true },
      { who: 'sunrise', clip: 'jelly', meanwhile: true },
      { who: 'role1', mood: 'shocked', clip: 'jelly', meanwhile: true },
      { who: 'role2', says: lines.open },
    ]);
    void this.clip(gate, 'fadeOut');
    void this.talk([
      ['hero', lines.shrunk],
      ['hero', lines.fifteenth],
    ]);
  }

  protected override get isWon() {
    return this.weightcount <= 100 && this.isSpecial;
  }
  protected override counted(value: number) {
    return { text: `当前体重：${value}斤` };
  }
  /** He bites off what is too much; of too much he can only hang. */
  protected override async SpecialEvent(): Promise<void> {
    const isBitten = this.weightcount <= BITES;
    this.caldweight({ calc: '-', num: isBitten ? this.weightcount - BITTEN : -11 });
    await this.perform([
      { who: 'biter', clip: 'popIn', sound: 'lv306_8_11' },
      { who: 'hero', mood: 'shocked', wait: 2 },
    ]);
    if (!isBitten) return;
    await this.perform([
      { who: 'hero', mood: 'happy', meanwhile: true },
      { who: 'biter', clip: 'popOut' },
    ]);
  }

  private async gameEnd(isWon: boolean): Promise<void> {
    await this.blackout();
    const isHeld = this.find('biter').active;
    this.find('map').active = false;
    this.find('startScene').active = true;
    await this.perform(isWon ? won : lost(this.rolelv, isHeld));
    if (!isWon) {
      this.lose();
      return;
    }
    await this.blackout();
    this.find('end').active = true;
    await this.finale({ on: 'poster', says: ['sun', lines.stuck], cast: 'all' });
    this.win();
  }
}
