import { LevelCtrl_CombineRunner } from 'kits/runner/CombineRunner';
import type { Reaction } from 'kits/story/cues';
import { items, plates } from './growing';
import { lines } from './lines';

/** The boss is a baby again: whoever brings him up decides what he grants. */
export class lv516_76_LevelCtrl extends LevelCtrl_CombineRunner {
  override goal = 940;
  override itemdata = items;
  override gameitemlist = plates.map(() => [2, 3, 3, 2]);
  override levelplatedata = plates;
  override fall = { speed: 250, triggey1: -600, triggey2: -650 };

  override story = [lines.basket, lines.plan] as const;
  override merged: Reaction = [
    { who: 'eff', clip: 'popIn', sound: '110_4_8', meanwhile: true },
    { who: 'circle', clip: 'popIn', meanwhile: true },
    { who: 'hero', mood: 'laughing', says: lines.granted },
  ];
  override success: Reaction = [
    { who: 'eff', shown: false, wait: 1 },
    { who: 'holidaymaker', says: lines.won },
    { who: 'cheers', shown: true, sound: '110_4_8', meanwhile: true },
    { who: 'holidaymaker', mood: 'laughing', clip: 'jump' },
    { wait: 1.5 },
  ];
  /** One great sweep of the broom. */
  override failure: Reaction = [
    { who: 'map/role', to: { x: -110 } },
    { who: 'taiyi', to: { x: 130 }, sound: 'lv316_step' },
    { who: 'taiyi', pose: 'offer', meanwhile: true },
    { who: 'photo', clip: 'popIn' },
    () => this.perform({ who: 'taiyi', clip: 'shake', says: this.verdict }),
    { who: 'photo', shown: false },
    { who: 'taiyi', pose: 'stand', meanwhile: true },
    { who: 'taiyi', clip: 'wobble', sound: 'lv511_10_dust', meanwhile: true },
    { wait: 0.25 },
    { who: 'map/role', to: { x: -700, y: 500, angle: 360, scale: 0.5 }, seconds: 1, sound: '110_4_8' },
    { wait: 1 },
  ];

  /** Without a circle there is nothing that a child could have scribbled. Whoever has got to the last offer was boss enough, whatever it has cost him. */
  private get verdict() {
    if (!this.isfail) return lines.lost;
    return this.hasChosen ? lines.stranger : lines.neither;
  }
}
