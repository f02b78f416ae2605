import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import type { Offers } from 'kits/runner/GatePlate';
import { lost, won } from './ending';
import { bands, GOAL, items, limits, plates } from './fleet';
import { lines } from './lines';

/** The nearer she comes, the larger they are, and the lower they stand: no button hides them. */
const NEARER = { scale: 0.09, y: -10 } as const;

/** A girl builds a ship of bottles, and in each of them is a letter from her mother. */
export class lv516_58_LevelCtrl extends LevelCtrl_CounterRunner {
  override bounds = { least: 0, whole: 'up' } as const;
  override lvdata = limits;
  override isReached = true;
  override bands = bands;
  override itemdata = items;
  override gameitemlist = plates.map(() => [10]);
  override droptime = 1.5;
  override fall = { speed: 200, triggey1: -570, triggey2: -925 };
  override levelplatedata = plates;

  override async play() {
    await this.say('role_bb', lines.adrift);
    void this.ready();
    await this.RunGame();
    this.halt();
    await this.gameEnd();
  }

  protected override get isWon() {
    return this.weightcount >= GOAL;
  }
  protected override counted(value: number) {
    return { text: `${value}/${GOAL}` };
  }
  override async dropNodemvoe(offers: Offers): Promise<void> {
    this.find('map/plate/joint').active = !!offers.between;
    await super.dropNodemvoe(offers);
  }
  /** Nothing is gained there, and nothing lost. */
  protected override passBetween(): void {
    void this.perform({ who: 'onlooker', clip: 'gets' });
  }
  protected override async rest(): Promise<void> {
    const { scale, y } = this.find('island');
    void this.perform({ who: 'island', to: { scale: scale + NEARER.scale, y: y + NEARER.y }, seconds: 3 });
  }

  private async gameEnd(): Promise<void> {
    if (!this.isWon) {
      await this.perform(lost);
      this.lose();
      return;
    }
    await this.poster('end', won);
    this.win();
  }
}
