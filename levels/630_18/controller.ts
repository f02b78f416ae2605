import { link, Particles, tween } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_SwipeChoice } from 'kits/swap/SwipeChoice';
import { GUARDS, tinkles } from './jokes';
import { lines } from './lines';
import { steps } from './steps';

/** All open one eye. It is after ten, so they close it again. */
const blink: Reaction = [
  ...GUARDS.map((who) => ({ who, mood: 'winking' as const, meanwhile: true })),
  { wait: 1.2 },
  ...GUARDS.map((who) => ({ who, mood: 'asleep' as const, meanwhile: true })),
];
/** Shoes with bells, and bangles: from then on every step is heard. */
const TINKLES = [1, 6];
/** Where a basket hides from whoever walks before it. */
const BEHIND = { left: -20, middle: 150, right: 20 } as const;
/** Where it overtakes her: beside her, not through her. */
const PAST = { left: 90, middle: -250, right: -250 } as const;
/** Where she is, for her own light. */
const LANES = { left: -180, middle: 0, right: 180 } as const;

/** A queen dowager wants noodles, and only nobodies may leave the palace. */
export class LevelCtrl_630_18 extends LevelCtrl_SwipeChoice {
  override steps = steps;
  override first = 8;
  override wrong = this.right;
  override turns = { left: [() => this.follow()], right: [() => this.follow()], bump: [{ who: 'hero', strikes: 'hush' as const }] };
  end = link();
  private tinkles = false;

  override async play() {
    void this.ready();
    void this.talk([
      ['hero', lines.hungry],
      ['watchman', lines.rule],
      ['hero', lines.nobody],
    ]);
    await this.RunGame();
    await this.gameEnd();
  }
  /** When she stops, it stops. Beside the wall there is no room for a wish. */
  private follow() {
    if (this.tinkles) void this.perform(tinkles(2));
    if (this.find('wish').active) void this.clip('wish', 'popOut');
    tween(this.find('lit')).to(0.5, { x: LANES[this.role.lane] }, 'backOut');
    tween(this.find('follower')).delay(0.35).to(0.7, { x: BEHIND[this.role.lane] }, 'sineInOut');
  }

  /** It is a small palace for two who want to leave it. */
  protected override changes(isRight: boolean): Reaction {
    this.find('smoke').the(Particles).restart();
    // The cart has gone by: above her nobody is hidden but a sleeper, and aside the basket would speak.
    this.find('hero').the(BubbleAt).firm = true;
    void this.say('hero', isRight ? lines.more : lines.royal);
    void this.perform({ who: 'hero', strikes: isRight ? 'wave' : 'hush' });
    const step = this.gamestep;
    if (!isRight && this.role.lane !== 'middle' && TINKLES.includes(step)) this.tinkles = true;
    return [
      ...(step === 2 ? [{ who: 'beads', shown: true }] : []),
      ...(step === steps.length - 1
        ? [{ who: 'follower', to: { x: PAST[this.role.lane], y: -760, scale: 1.3 }, seconds: 1.6, meanwhile: true }]
        : []),
      ...(isRight ? [{ wait: 1.2 }] : blink),
      // She sneaks on as before.
      { who: 'hero', mood: 'calm' },
    ];
  }

  private async gameEnd() {
    await this.wait(1);
    await this.blackout();
    this.end.active = true;
    const scene = this.isfail ? '0' : '1';
    showOnly(this.end, scene);
    const main = this.createrole(this.figure, `end/${scene}/main`);
    Object.assign(main, { pose: 'offer', mood: 'happy' });
    await this.perform([
      { who: `${scene}/main`, to: { x: -190 } },
      { who: `${scene}/villain`, to: { x: 150 } },
    ]);
    if (this.isfail) {
      await this.say('0/villain/cook', lines.back);
      await this.perform([
        { who: '0/bearers', to: { x: -190 }, seconds: 0.7, sound: 'lv630_18_run' },
        { who: main.node, mood: 'crying', pose: 'cheer' },
        { who: '0/main', to: { y: -104 }, ease: 'backOut' },
        { who: '0/villain/cook', mood: 'cheeky', sound: 'lv630_18_slurp', wait: 0.6 },
      ]);
      this.lose();
      return;
    }
    await this.perform([
      { who: '1/villain/cook', wears: { hat: 'emperor' } },
      { who: 'toque', shown: true, to: { x: 96, y: 44, angle: -140 }, seconds: 0.6, ease: 'quadIn', meanwhile: true },
      { who: '1/villain/cook', mood: 'scared' },
      { who: main.node, mood: 'shocked', meanwhile: true },
      { who: '1/villain/cook', says: lines.mother },
    ]);
    await this.blackout();
    showOnly(this.end, 'supper');
    Object.assign(this.createrole(this.figure, 'end/supper/place'), { pose: 'crossLegged', mood: 'love', hold: 'chopsticks', light: 'day' });
    this.sound('lv630_18_run');
    this.sound('lv630_18_slurp');
    this.win();
  }
}
