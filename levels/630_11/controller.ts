import { register } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { cheers, late, leaves, recovers, refusals, refusalsOfWarmBed } from './reactions';

/** What helps her, one after the other: a stove for the soup, the soup, and a bottle once she is up. */
const HER_CURE = ['kitchen/before', 'soup', 'wife/before'];

/** The heating on the moon has failed, and the jade rabbit has ten bottles. */
export class LevelCtrl_630_11 extends StoryLevel {
  override wrongTries = refusals;
  override timeUp = late;
  /** Nothing wakes him; and the soup is for whoever lies in that bed. */
  override asides = { man: refusals.man ?? [], soup: refusals.soup ?? [] };
  private warmed = 0;
  /** She has had her soup, maybe long before he comes. */
  private isUp = false;

  override async play() {
    this.onDrop('money', ({ name }) => this.warm(name));
    // Nor does anybody shake him out of his bed.
    const stop = this.onTap('bed', () => this.reply(refusals.man?.[0] ?? []));
    void this.dropped('man').then(() => {
      stop();
      this.open('bed');
      void this.perform(leaves);
    });
    // Wherever else they are put down, one sees where they belong.
    for (const thing of ['man', 'soup']) this.onStray(thing, () => this.refuse(thing));
    // She at the window is not the one for whom it is.
    this.onMiss('soup', (refusing) => refusing?.name === 'weaver' && this.clip(refusing, 'shake'));
    for (const zone of ['washing', 'dog', 'kid', 'kitchen', 'window', 'ceiling', 'wall', 'floor']) this.wantsWarmth(zone);
    this.guide('money/0', { to: 'washing' });
    void this.say('speaker', lines.opening);
    await this.find('money').the(TokenStack).allSpent();
    this.decide('won');
    await this.settled();
    await this.poster('end', { sound: 'lv630_11_bill' });
    this.win();
  }

  private open(zone: string): void {
    this.find(zone).the(LevelTargetItem).interactable = true;
    this.wantsWarmth(zone);
  }
  /** Whoever taps it sees what would help. */
  private wantsWarmth(zone: string): void {
    this.needs(zone, 'money', { who: `${zone}/before`, clip: 'jelly' });
  }
  private showCure(): unknown {
    const next = HER_CURE.find((one) => this.find(one).isActiveInTree);
    return next && this.clip(next, 'beat');
  }
  private warm(zone: string): void {
    void this.perform([
      { who: 'bundle', mood: this.warmed % 2 ? 'shocked' : 'weepy', meanwhile: true },
      { who: 'rabbit', ...cheers[this.warmed++ % cheers.length] },
    ]);
    if (zone === 'floor') void this.clip('rabbit', 'rolls');
    // Whoever else is offered some knows for whom it is.
    const others = ['husband', 'kid', 'dog', 'weaver'].map((who) => this.find(who));
    if (zone === 'kitchen')
      void this.dropped('soup', 'pillow', { refusedBy: others }).then(() => {
        this.isUp = true;
        void this.perform(recovers);
      });
    if (zone !== 'bed') return;
    const answers = refusalsOfWarmBed(() => this.showCure());
    this.wrongTries = answers;
    // Whoever taps her there sees what gets her up.
    this.onTap('bed', () => this.reply(answers.bed?.[0] ?? []));
    void this.clip('husband', 'popIn');
    if (this.isUp) void this.perform({ who: 'husband', look: 'flowers' });
    this.open('wife');
  }
}
register({ LevelCtrl_630_11 });
