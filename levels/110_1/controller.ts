import { link } from 'engine';
import { StoryLevel } from 'kits/story/StoryLevel';
import { dialoglist, faildialoglist, others } from './lines';
import { bad, finds, good, guardWakes, refusals, squints, surfaces } from './reactions';

const GOOD = Object.keys(good).length;

/** He threw one yuan into the wishing fountain, and nothing came of it. So he waits on the bottom until the guard has his break. */
export class lv110_1_LevelCtrl extends StoryLevel {
  override wrongTries = refusals;
  /** What stands on its back is told to whoever taps it, too; and the small print can't be read with bare eyes. */
  override asides = { sign: refusals.sign, bed_people: refusals.bed_people, 'people/afloat/duck': refusals.duck, print: squints, heap: finds };
  override timeUp = guardWakes;
  /** Ten things in the order of their numbers. */
  icon = link();
  /** He has so many good things already. */
  plan = 0;

  override play(): void {
    void this.openShutter();
    for (const [i, item] of this.icon.children.entries()) this.onDrop(item, () => void this.Check(i));
    this.guide(this.icon.at(0), { to: 'rect', thenPanel: false });
    void this.say('people/grandpa', others.wish);
  }

  /** It is waited for: a tap while he still speaks opens it as soon as he has done. */
  private async openShutter(): Promise<void> {
    await this.tapped('click_men');
    await this.input.during(this.clip('click_men', 'fadeOut'));
    // Tapped while he spoke, it opens just before the hand would come.
    this.hideGuide();
  }
  private async Check(index: number): Promise<void> {
    const open = this.input.close();
    // It takes the place of his calm breath, for good.
    void this.clip('people', 'jelly');
    void this.say('people/grandpa', dialoglist[index]);
    this.find('qipao_ani').active = true;
    if (bad[index]) return this.fail(index);
    if (this.plan === GOOD - 1) this.decide('won');
    await this.perform(good[index] ?? []);
    this.find('qipao_ani').active = false;
    await this.perform({ who: 'people/grandpa', mood: 'stuffed' });
    void this.steal();
    if (this.plan === GOOD) return this.SuccessAni();
    open();
    // All else that is still to be seen gives him away.
    if (this.plan === GOOD - 1 && this.find('click_men').active) this.guide('click_men', { after: 1, thenPanel: false });
  }
  /** The guard's tea tells how much time is left to him. */
  private async steal(): Promise<void> {
    const pearl = this.find('bed_people/tea/pearls').at(this.plan);
    this.plan += 1;
    await this.perform([{ who: 'thief', clip: 'steals', sound: 'lv110_1_jump', meanwhile: true }, { wait: 0.4 }, { who: pearl, shown: false }]);
  }

  private async SuccessAni(): Promise<void> {
    await this.perform([
      { who: 'guard', pose: 'stand', mood: 'shocked', says: others.empty },
      { who: 'guard', move: 'walk', facing: 'right', meanwhile: true },
      { who: 'bed_people', to: { x: 400 }, seconds: 1 },
      { who: 'bed_people', shown: false },
      { who: 'people/grandpa', mood: 'laughing', pose: 'splash', hold: null, meanwhile: true },
      ...surfaces(0.5),
      { who: 'toss', clip: 'toss', sound: 'lv110_1_coin', meanwhile: true },
      { who: 'people/grandpa', pose: 'cheer', wait: 1 },
    ]);
    this.find('end').active = true;
    this.sound('lv110_1_splash');
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
  private async fail(index: number): Promise<void> {
    this.decide('lost');
    await this.perform(bad[index] ?? []);
    await this.perform([
      { who: 'guard', mood: 'furious', pose: 'point', facing: 'left', says: faildialoglist[index - GOOD] },
      { who: 'failnode', shown: true },
      { who: 'failnode/di', clip: 'fadeIn' },
      { who: 'failnode/zhuazi', shown: true, to: { x: 0, y: -330 }, seconds: 0.1, sound: 'lv110_1_splash' },
      { wait: 1 },
    ]);
    this.lose();
  }
}
