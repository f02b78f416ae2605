/*
 * Sets the numbers for a run with a counter that has to fall, and ends it with a win or a loss.
 * The base class runs the game; the outcome is read from weightcount afterwards.
 */
import { type ItemType, LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import type { Offers } from 'kits/runner/GatePlate';

/** Carrots are good, chips are not. */
export class LevelCtrl_900_1 extends LevelCtrl_CounterRunner {
  override weightcount = 200;
  override wants = 'less' as const;
  override lvdata = [120, 160];
  /**
   * Two limits in lvdata make three bands, so there are three builds. The start of 200 lies above
   * both, and 3.5 is also the build that the scene gives the hero.
   */
  override bands = [0, 2, 3.5].map((build) => ({ becomes: [{ who: 'hero', wears: { build }, clip: 'jelly' }] }));
  override itemdata: readonly ItemType[] = [
    { prename: 'carrot', calc: '-', num: 10 },
    { prename: 'chips', calc: '+', num: 10 },
  ];
  override gameitemlist = [
    [3, 2],
    [3, 2],
  ];
  /**
   * Left and then right, without anything caught: 200 - 50 = 150, and 150 ÷ 2 = 75.
   */
  override levelplatedata: readonly Offers[] = [
    { left: { calc: '-', num: 50 }, right: { calc: '+', num: 50, tone: 'red' } },
    { left: { calc: 'x', num: 2, tone: 'red' }, right: { calc: '÷', num: 2 } },
  ];

  override async play() {
    void this.ready();
    await this.RunGame();
    if (this.isWon) this.win();
    else this.lose();
  }
  /**
   * Exactly 100 still wins.
   */
  protected override get isWon() {
    return this.weightcount <= 100;
  }
  protected override counted(value: number) {
    return { text: `${value}斤` };
  }
}
