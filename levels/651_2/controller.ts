import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import type { Offers } from 'kits/runner/GatePlate';
import { typesOf } from 'kits/runner/waves';
import type { Reaction } from 'kits/story/cues';
import { RandomUtils } from 'services';
import { lost, won } from './ending';
import { lines } from './lines';
import { bands, items, limits, plates, tucks, waves } from './rescue';

const GOAL = 1000;
/** The sun is out, and he is on holiday. */
const arrival: Reaction = [
  { who: 'patient', says: lines.prize, sound: 'lv511_10_fire' },
  { who: 'prize', clip: 'popOut', meanwhile: true },
  { who: 'hole', clip: 'popIn', sound: '300_ef_findS_2', meanwhile: true },
  // Nothing shines on what is to be seen through him.
  { who: 'beam', clip: 'fadeOut', meanwhile: true },
  { who: 'patient', says: lines.sweat },
  { who: 'hole', shown: false },
  { who: 'patient', look: 'puddle', how: 'jelly', meanwhile: true },
  { who: 'doctor', says: lines.save, sound: 'lv316_cart' },
];

/** A snowman has won a week in the desert, and everybody treats him for a cold. */
export class lv651_2_LevelCtrl extends LevelCtrl_CounterRunner {
  override bounds = { least: 0, whole: 'up' } as const;
  override lvdata = limits;
  override bands = bands;
  override itemdata = items;
  override droptime = 1.8;
  override fall = { speed: 200, triggey1: -450, triggey2: -675 };
  override levelplatedata = plates;
  override better = 'lv651_2_sucess';

  override async play() {
    void this.ready();
    void this.tell(arrival, 'suitcase');
    await this.RunGame();
    this.halt();
    await this.wait(2);
    await this.gameEnd();
  }

  protected override get isWon() {
    return this.weightcount >= GOAL;
  }
  protected override counted(value: number) {
    return { text: `生还希望:${value}` };
  }
  /** Any of the cold things, and any of the hot ones. */
  protected override wave(): readonly number[] {
    const [colds, hots] = waves[this.gamestep] ?? [0, 0];
    return typesOf([colds, 0, hots, 0]).map((type) => type + RandomUtils.getRandomInt(0, 1));
  }
  /** Who doesn't choose has chosen nothing that helps. */
  protected override passBetween(): void {
    const { num } = this.levelplatedata[this.gamestep]?.left ?? { num: 0 };
    this.caldweight({ calc: '-', num });
    void this.perform(tucks(null));
  }
  /** Time to see the last cup off, and then to read. */
  override async dropNodemvoe(offers: Offers): Promise<void> {
    await this.wait(2);
    await super.dropNodemvoe(offers);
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
