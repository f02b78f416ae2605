/*
 * Runs the level from the greeting to the verdict. The base class does the counting, fed by the
 * fields below; this class adds the opening talk, the goal and the two endings.
 */
import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import type { Reaction } from 'kits/story/cues';
import { lost, won } from './ending';
import { bands, FORGETS, items, limits, plates } from './harvest';
import { lines } from './lines';

/**
 * In jin, and reached by exactly 750, as isWon compares with >=.
 */
const GOAL = 750;

/** He had nearly got to the end. */
const asked: Reaction = [
  { who: 'nainai', says: lines.hello },
  { who: 'count', look: 'low', meanwhile: true },
  { who: 'forgotten', clip: 'tumbles', sound: '110_4_8', meanwhile: true },
  { who: 'hero', mood: 'shocked', pose: 'shrug', says: lines.forgot },
  { who: 'hero', mood: 'smug', pose: 'stand' },
];

/** An old man brings in the harvest, and counts each grain of it. */
export class lv651_9_LevelCtrl extends LevelCtrl_CounterRunner {
  override bounds = { least: 0, whole: 'down' } as const;
  override lvdata = limits;
  override isReached = true;
  override bands = bands;
  override itemdata = items;
  /**
   * One row for each pair of plates, so the two lists cannot differ in length.
   */
  override gameitemlist = plates.map(() => [3, 3, 2, 3, 3, 2]);
  override droptime = 1.2;
  override fall = { speed: 300, triggey1: -690, triggey2: -800 };
  override levelplatedata = plates;

  override async play() {
    // Not awaited: it goes on while the opening talk is told.
    void this.ready();
    await this.tell(asked, 'nainai');
    await this.RunGame();
    this.halt();
    await this.gameEnd();
  }

  protected override get isWon() {
    return this.weightcount >= GOAL;
  }
  protected override counted(value: number) {
    return { text: `粮食：${value}斤` };
  }

  protected override passBetween(): void {
    super.passBetween();
    // Started without waiting, so that the run does not stop for it.
    void this.perform(FORGETS);
  }

  private async gameEnd(): Promise<void> {
    // Read once, before the first await, so that scene, reaction and result all follow the same
    // verdict.
    const { isWon } = this;
    await this.blackout();
    this.find('end').active = true;
    this.find(isWon ? 'won' : 'lost').active = true;
    // Must come before won is performed, so that the cart is already in its new parent then.
    if (isWon) this.find('parent').add(this.find('cart'));
    await this.perform(isWon ? won : lost);
    if (isWon) await this.finale({ on: 'poster', cast: 'all' });
    if (isWon) this.win();
    else this.lose();
  }
}
