/*
 * Runs the level from the opening talk to one of two endings. The fields hand the road its limits,
 * items and gates from garden.ts; play then waits until either the run is over or the bucket has
 * been poured, stops the road and lets gameEnd show the result. The pour arrives through
 * SpecialEvent, which adds its weight, plays its pictures and then calls used to release play.
 */
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { flyNumber } from 'kits/runner/burst';
import type { Offer } from 'kits/runner/GatePlate';
import { LevelCtrl_SpecialRunner } from 'kits/runner/SpecialRunner';
import { written } from 'kits/runner/sums';
import type { Reaction } from 'kits/story/cues';
import { lost, won } from './ending';
import { bands, items, limits, plates } from './garden';
import { lines } from './lines';

const promise: Reaction = [
  { who: 'hero', says: lines.sow },
  { who: 'teller', says: lines.tend },
  { who: 'hero', mood: 'shy', clip: 'shake', sound: 'lv306_12_16' },
];

/** From her roof she sees how he gets on. */
const goesHome: Reaction = [{ wait: 3.5 }, { who: 'watcher', clip: 'popIn' }];

/** A drumstick grows on its way across the night market, where everybody else would rather cook it. */
export class lv544_2_LevelCtrl extends LevelCtrl_SpecialRunner {
  override lvdata = limits;
  override isReached = true;
  override bands = bands;
  override itemdata = items;
  /**
   * One pair for each gate, so it grows along with plates.
   */
  override gameitemlist = plates.map(() => [5, 5]);
  override fall = { speed: 250, triggey1: -570, triggey2: -670 };
  override platetime = 4;
  override levelplatedata = plates;
  override wakes = [
    { who: 'stench', shown: true, meanwhile: true },
    { who: 'lid', clip: 'dances', sound: 'lv316_step' },
  ];
  override tooEarly = [{ who: 'glove', clip: 'presses' }];
  override beside = [{ who: 'Specialitem', clip: 'wobble' }];
  /**
   * Does nothing until play puts the resolve of its promise here.
   */
  private used = (): void => {};

  override async play() {
    // Not awaited: the talk goes on while play already waits in held, and she goes home only after
    // it.
    void this.tell(promise, 'teller').then(() => this.perform(goesHome));
    await this.held({ isFirm: true });
    // Whoever has poured the bucket out needs no last gate.
    await Promise.race([this.RunGame(), new Promise<void>((resolve) => Object.assign(this, { used: resolve }))]);
    // The race doesn't stop the loser, so after a pour RunGame may still be going.
    this.halt();
    await this.silence();
    await this.gameEnd(this.isWon);
  }

  protected override get isWon() {
    // Weight alone is not enough, the bucket must be used as well. With its 18, a weight of 78
    // reaches 96 and wins, while 76 ends at 94 and loses.
    return this.isSpecial && this.weightcount >= 96;
  }
  protected override counted(value: number) {
    return { text: `成长值: ${value}`, tone: 'green' } as const;
  }
  /** The pictures on the gates don't tell what they are worth. */
  protected override async change(offer: Offer): Promise<void> {
    flyNumber(written(offer), this.hero.at('body'), colour(TONES[this.toneOf(offer)].dark));
    await super.change(offer);
  }
  protected override async SpecialEvent(): Promise<void> {
    this.cancel(this.goOn);
    this.caldweight({ calc: '+', num: 18 });
    this.settle();
    await this.perform([
      { who: 'tipped', shown: true, meanwhile: true },
      { who: 'pour', clip: 'falls', sound: 'lv511_10_bubble' },
      { who: 'tipped', clip: 'popOut' },
    ]);
    // Comes last, or the ending would cut off the pour.
    this.used();
  }

  private async gameEnd(isWon: boolean): Promise<void> {
    await this.blackout();
    // The scenes change places only after the blackout has been awaited, so nobody sees the swap.
    this.find('map').active = false;
    this.find(isWon ? 'won' : 'lost').active = true;
    await this.perform(isWon ? won : lost);
    if (isWon) await this.finale({ on: 'poster', says: ['farewell', lines.flown], cast: 'all' });
    if (isWon) this.win();
    else this.lose();
  }
}
