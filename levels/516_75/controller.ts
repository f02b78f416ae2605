import { LevelCtrl_CombineRunner } from 'kits/runner/CombineRunner';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { BubbleAt } from 'kits/story/Speech';
import { items, plates } from './growing';
import { lines } from './lines';

const UP_AND_DOWN: Reaction = [
  { who: 'taiyi', clip: 'jump', meanwhile: true },
  { who: 'map/role', clip: 'jump', sound: '110_4_8' },
];

/** Granny is a demon, grandpa an immortal, and both feed the child. */
export class lv516_75_LevelCtrl extends LevelCtrl_CombineRunner {
  override itemdata = items;
  override gameitemlist = plates.map(() => [3, 3, 3, 3]);
  override levelplatedata = plates;
  override fall = { speed: 300, triggey1: -800, triggey2: -880 };
  override merged: Reaction = [
    { who: 'eff', clip: 'popIn', meanwhile: true },
    { who: 'hero', pose: 'hide', mood: 'shy', says: lines.hug },
  ];

  override async startAnim() {
    await this.say('mother', lines.whose);
    await this.perform([
      { who: 'baby', mood: 'crying', sound: '110_4_6' },
      { who: 'furen', clip: 'sway', meanwhile: true },
      { wait: 1.5 },
      { who: 'mother', says: lines.rule },
    ]);
    await this.blackout();
    this.find('startScene').active = false;
    this.hero.active = true;
  }

  override async gameEnd(isWon: boolean) {
    const end = this.find('end');
    if (isWon) await this.blackout();
    end.active = true;
    showOnly(end, isWon ? 'won' : 'lost');
    if (isWon) await this.GameSuccess();
    else await this.GameFail();
  }

  private async GameSuccess() {
    this.find('hero').the(BubbleAt).remove();
    this.find('chair').add(this.find('child'));
    this.find('eff').active = false;
    await this.wait(1);
    await this.perform([
      { who: 'hero', pose: 'ride', mood: 'laughing', says: lines.won },
      { who: 'wonGranny', mood: 'sad', pose: 'stand', sound: '110_4_8', meanwhile: true },
      { who: 'wonGrandpa', mood: 'sad', pose: 'stand', meanwhile: true },
      { who: 'wonMother', mood: 'smug', clip: 'nod' },
      { wait: 1 },
    ]);
    this.win();
  }

  /** Their father takes whoever takes after nobody, and throws him much too high. */
  private async GameFail() {
    await this.perform([
      { who: 'map/role', to: { x: -110 } },
      { who: 'taiyi', to: { x: 130 }, sound: 'lv316_step' },
      { who: 'taiyi', mood: 'laughing', says: this.verdict },
      ...UP_AND_DOWN,
      ...UP_AND_DOWN,
      { who: 'map/role', to: { x: -60, y: 380, angle: 360, scale: 0.05 }, seconds: 1, sound: 'lv511_10_lsm' },
      { who: 'map/role', shown: false },
      { who: 'star', clip: 'popIn', sound: '300_ef_findS_2' },
      { who: 'taiyi', pose: 'shrug', mood: 'shocked', wait: 1 },
    ]);
    this.lose();
  }
  private get verdict() {
    if (Math.abs(this.weightcount) < this.goal) return lines.weak;
    return this.weightcount > 0 ? lines.onlyGranny : lines.onlyGrandpa;
  }
}
