/*
 * Runs the level on top of the counter runner: the fields set it up, play tells the opening, waits
 * for a firm hold, runs the game and hands over to gameEnd. In between the base class can ask wave
 * and offers for what comes next and isSure whether the outcome is settled. The numbers come from
 * marks.ts, the stories from ending.ts.
 */
import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import type { Offers } from 'kits/runner/GatePlate';
import { RandomUtils } from 'services';
import { lost, SLAP, won } from './ending';
import { lines } from './lines';
import { bands, GOAL, gates, items, limits, START } from './marks';

const { getRandomInt } = RandomUtils;
const ITEMS = 10;

/** A teacher has to get three times as many marks, on a sheet of paper as long as a street. */
export class lv516_57_LevelCtrl extends LevelCtrl_CounterRunner {
  override weightcount = START;
  override bounds = { most: GOAL } as const;
  override lvdata = limits;
  override bands = bands;
  override itemdata = items;
  override droptime = 2;
  override fall = { speed: 200, triggey1: -570, triggey2: -650 };
  override middle = 'left' as const;
  override isShuffled = true;

  override async play() {
    await this.perform([{ who: 'boy', says: lines.confiscated }, ...SLAP]);
    void this.clip('study', 'fadeOut');
    // Not awaited, so she speaks while the game is already waiting to be held.
    void this.perform({ who: 'hero', says: lines.edge, sound: '300_ef_release' });
    // She stands on the very edge: nothing comes before somebody holds her.
    await this.held({ isFirm: true });
    await this.RunGame();
    this.halt();
    await this.gameEnd();
  }

  protected override get isWon() {
    return this.weightcount >= GOAL;
  }
  /**
   * 349 is still red, 350 is violet.
   */
  protected override counted(value: number) {
    return { text: `${value}分`, tone: value < 350 ? ('red' as const) : ('violet' as const) };
  }
  protected override wave(): readonly number[] {
    return Array.from({ length: ITEMS }, () => getRandomInt(0, 1));
  }
  /**
   * The left gate comes from 0 to 2 and the right from 2 to 4. Both could be 2, so in that case
   * the right one starts at 3 and the same gate never stands twice.
   */
  protected override offers(): Offers {
    const first = getRandomInt(0, 2);
    const second = getRandomInt(first === 2 ? 3 : 2, 4);
    return { left: gates[first], right: gates[second] } as Offers;
  }
  /**
   * Exactly START is still open; one mark less is lost.
   */
  protected override isSure(): boolean {
    return this.weightcount >= GOAL || this.weightcount < START;
  }

  private async gameEnd(): Promise<void> {
    // Read once, so that pictures, story and result agree after the waits.
    const { isWon } = this;
    // The last mark is read.
    await this.wait(0.9);
    await this.blackout();
    this.find('map').active = false;
    this.find(isWon ? 'won' : 'study').active = true;
    await this.perform(isWon ? won : lost);
    if (isWon) await this.finale({ on: 'poster', cast: 'all' });
    if (isWon) this.win();
    else this.lose();
  }
}
