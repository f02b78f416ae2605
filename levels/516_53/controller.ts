import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import type { Reaction } from 'kits/story/cues';
import { lost, won } from './ending';
import { lines } from './lines';
import { bands, items, limits, plates, waves } from './wardrobe';

const GOAL = 100;

/** One more, and he can't stand any longer. */
const dressed: Reaction = [
  { who: 'tenth', to: { x: 0, y: 280 }, seconds: 0.4, ease: 'quadIn', sound: '300_ef_release' },
  { who: 'tenth', shown: false },
  { who: 'clad', clip: 'jelly', sound: '110_4_8' },
];

/** A man of forty has been dressed by his mother, and rolls to work. */
export class lv516_53_LevelCtrl extends LevelCtrl_CounterRunner {
  override weightcount = 700;
  override bounds = { least: 70 } as const;
  override wants = 'less' as const;
  override lvdata = limits;
  override bands = bands;
  override itemdata = items;
  override gameitemlist = waves;
  override droptime = 2;
  override fall = { speed: 200, triggey1: -570, triggey2: -650 };
  override levelplatedata = plates;
  /** Who lets go does as his mother says. */
  override middle = 'left' as const;

  override async play() {
    const taken = this.ready();
    const told = this.perform({ who: 'mother', says: lines.more });
    // It reaches him wherever he rolls, and doesn't wait in the air.
    void Promise.race([taken, told]).then(() => this.perform(dressed));
    await this.tell([() => told, { who: 'hero', mood: 'shocked', says: lines.rolling }, { who: 'hero', mood: 'weepy' }], 'mother');
    // She is at the window when she has said it and gone, and not before.
    await Promise.all([told, this.wait(0.8)]);
    this.find('granny').active = true;
    await this.RunGame();
    this.halt();
    await this.gameEnd();
  }

  protected override get isWon() {
    return this.weightcount <= GOAL;
  }
  protected override counted(value: number) {
    return { text: `${value}斤` };
  }

  private async gameEnd(): Promise<void> {
    const { isWon } = this;
    await this.blackout();
    this.find('end').active = true;
    this.find(isWon ? 'won' : 'lost').active = true;
    if (!isWon) this.find('cork').add(this.find('clad'));
    await this.perform(isWon ? won : lost(this.rolelv));
    if (isWon) await this.finale({ on: 'poster', cast: 'all' });
    if (isWon) this.win();
    else this.lose();
  }
}
