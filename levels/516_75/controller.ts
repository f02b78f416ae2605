import { tween } from 'engine';
import { LevelCtrl_CombineRunner } from 'kits/runner/CombineRunner';
import type { Offers } from 'kits/runner/GatePlate';
import type { Reaction } from 'kits/story/cues';
import { BOTH } from './ending';
import { items, plates } from './growing';
import { lines } from './lines';

const UP_AND_DOWN: Reaction = [
  { who: 'taiyi', clip: 'jump', meanwhile: true },
  { who: 'map/role', clip: 'jump', sound: '110_4_8' },
];

/** As high as the top of her rock, and there it hangs. */
const PAN_FLIES = { who: 'pan', shown: true, to: { x: -256, y: 500, angle: -192 }, seconds: 0.6, sound: '110_4_8', meanwhile: true } as const;

/** Granny is a demon, grandpa an immortal, and both feed the child. */
export class lv516_75_LevelCtrl extends LevelCtrl_CombineRunner {
  override itemdata = items;
  override gameitemlist = plates.map(() => [3, 3, 3, 3]);
  override levelplatedata = plates;
  override fall = { speed: 300, triggey1: -800, triggey2: -880 };

  override story = [lines.whose, lines.rule] as const;
  override merged: Reaction = [
    { who: 'eff', clip: 'popIn', meanwhile: true },
    { who: 'hero', pose: 'hide', mood: 'shy', says: lines.hug },
  ];
  /** Whom he takes after wears all of it. */
  override success: Reaction = [
    { who: 'eff', shown: false, wait: 1 },
    { who: 'hero', pose: 'ride', mood: 'laughing', says: lines.won },
    { who: 'wonGranny', wears: { hat: null }, mood: 'laughing', meanwhile: true },
    { who: 'wonGrandpa', wears: { hat: null }, mood: 'laughing', meanwhile: true },
    { who: 'cheers', shown: true, sound: '110_4_8', meanwhile: true },
    { who: 'wonMother', wears: BOTH, mood: 'smug', clip: 'jelly', sound: '300_ef_findS_2' },
    () => this.finale({ on: 'poster', cast: 'all' }),
  ];
  /** Their father takes whoever takes after nobody, and throws him much too high. */
  override failure: Reaction = [
    { who: 'map/role', to: { x: -110 } },
    { who: 'taiyi', to: { x: 130 }, sound: 'lv316_step' },
    () => this.sulk(),
    () => this.say('taiyi', this.verdict),
    ...UP_AND_DOWN,
    ...UP_AND_DOWN,
    { who: 'map/role', to: { x: 30, y: 430, angle: 360, scale: 0.05 }, seconds: 1, sound: 'lv511_10_lsm' },
    { who: 'map/role', shown: false },
    { who: 'granny', mood: 'shocked', pose: 'plead', meanwhile: true },
    { who: 'grandpa', mood: 'shocked', pose: 'plead', meanwhile: true },
    // Or they see it over each other's shoulders.
    { who: 'herArms', mood: 'shocked', meanwhile: true },
    { who: 'hisArms', mood: 'shocked', meanwhile: true },
    { who: 'star', clip: 'popIn', sound: '300_ef_findS_2' },
    { who: 'taiyi', pose: 'shrug', mood: 'shocked', wait: 1 },
  ];

  /** The old people leave their places to stand in the last two gates, and come back unless they have fallen into each other's arms. */
  override async dropNodemvoe(offers: Offers): Promise<void> {
    const places = this.gamestep === plates.length - 1 ? ['granny', 'grandpa'] : [];
    for (const who of places) tween(this.find(who)).to(0.5, { opacity: 0 });
    await super.dropNodemvoe(offers);
    if (this.isfail) for (const who of places) tween(this.find(who)).to(0.5, { opacity: 255 });
  }

  /** Whoever he doesn't take after doesn't smile at it. */
  private sulk(): Promise<void> {
    const isHers = this.verdict === lines.onlyGranny;
    const isHis = this.verdict === lines.onlyGrandpa;
    return this.perform([
      ...(isHers ? [] : [{ who: 'granny', mood: 'angry', pose: 'hips', meanwhile: true } as const]),
      ...(isHis ? [PAN_FLIES] : []),
      ...(isHis ? [] : [{ who: 'grandpa', mood: 'sad', meanwhile: true } as const]),
    ]);
  }
  private get verdict() {
    if (Math.abs(this.weightcount) < this.goal) return lines.weak;
    return this.weightcount > 0 ? lines.onlyGranny : lines.onlyGrandpa;
  }
}
