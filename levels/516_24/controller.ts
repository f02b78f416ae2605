import { likeness } from 'art/components/likeness';
import { link, register } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { StoryLevel } from 'kits/story/StoryLevel';
import { asksFor, checks, refusals } from './checks';
import { lines } from './lines';

/** 小满 spends all her New Year's money on keeping a beast out that has only come for New Year's money. */
export class lv516_24_LevelCtrl extends StoryLevel {
  override wrongTries = refusals;
  /** However proud she was of the last thing that she bought. */
  override timeUp = [
    { who: 'price', shown: false },
    { who: 'girl', mood: 'scared' as const, pose: 'hide' as const },
  ];
  /** Eight red envelopes. */
  target = link();
  end = link();

  override async play() {
    for (const tool of ['plank', 'hammer'] as const) this.onStray(tool, () => this.reply(asksFor[tool]));
    this.needs('door/rect', 'plank', ...asksFor.plank);
    this.needs('gap/rect', 'hammer', ...asksFor.hammer);
    void this.dropped('plank').then(() => this.nail());
    void this.dropped('hammer').then(() => this.strike());
    await this.input.during(this.say('girl', lines.fears));
    this.guide(this.target, { to: 'stove' });
    await this.target.the(TokenStack).allSpent();
    this.decide(this.weak ? 'lost' : 'won');
    await this.settled();
    await this.perform([
      { who: 'beast', to: { y: -260, opacity: 0 }, meanwhile: true },
      { sound: 'lv516_24_knock', wait: 0.5 },
    ]);
    await this.showEnd();
  }

  private async nail(): Promise<void> {
    this.unlock('door');
    await this.perform([
      { who: 'nailed', clip: 'popIn', sound: 'lv516_24_cz' },
      { who: 'blows', shown: false },
    ]);
  }
  /** To fix a board. She hits too hard. */
  private async strike(): Promise<void> {
    // Whoever has the money for it at hand already spends it on the hole.
    await this.input.during(this.perform({ who: 'mallet', clip: 'hits', sound: 'lv516_24_cz' }));
    this.unlock('gap');
    await this.perform([
      { who: 'loose', shown: false },
      { who: 'hole', clip: 'popIn', sound: 'lv516_24_mb' },
      { who: 'girl', mood: 'shocked', strikes: 'plead' },
    ]);
  }
  private unlock(place: 'door' | 'gap'): void {
    this.find(place).the(LevelTargetItem).interactable = true;
    this.wrongTries = { ...this.wrongTries, [place]: refusals.any };
  }

  /** Where it gets in. */
  private get weak(): (typeof checks)[number] | undefined {
    const isMissing = (place: string): boolean => this.find(place).the(LevelTargetItem).takes > 0;
    return checks.find(({ needs }) => needs.some(isMissing));
  }
  private async showEnd(): Promise<void> {
    const { weak } = this;
    if (weak) {
      await this.perform(weak.fails);
      this.lose();
      return;
    }
    await this.blackout();
    this.end.active = true;
    Object.assign(likeness(this.find('house'), this.find('besieged')), { x: 0, y: 0, scale: 1 });
    await this.perform({ who: 'gift', clip: 'drop', sound: 'lv516_24_star' });
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
register({ lv516_24_LevelCtrl });
