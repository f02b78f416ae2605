import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { keyhole, laterRefusals, leans, payDay, refusals, unlocked } from './reactions';

/** What the dog's wages are spent on. */
const PLACES = ['kennel', 'father', 'mother', 'bowl', 'sign'];

/** 大勇 won't get up, so the dog goes to work. For that he needs five things, and from then on the family works for him. */
export class LevelCtrl_509_14 extends StoryLevel {
  override wrongTries: Answers = refusals;
  override asides: Answers = { key: [keyhole] };

  override async play() {
    this.onDrop(this, ({ name }) => name === 'dog' && this.input.during(this.settled()));
    // He takes no words along to where he stands next.
    this.onDrop(this, ({ name }) => name === 'father' && this.hush('father'));
    this.needs('box', 'key', { who: 'cat', clip: 'jelly', sound: 'lv509_14_snore' });
    this.onMiss('key', () => this.reply(keyhole));
    this.onStray('packet', () => this.reply(leans));
    void this.dropped('key').then(() => this.perform(unlocked));
    this.beckon({ key: { who: 'key', clip: 'shake', sound: 'lv509_14_jingle' }, packet: { who: 'packet', clip: 'jump' } }, 6);
    void this.open();
    // Nor does the bowl have anything for him.
    const ends = ['dog', 'bowl'].map((who) => this.onTap(who, () => this.showMoney()));
    await this.allFilled('dog');
    for (const end of ends) end();
    await this.settled();
    this.payDay();
    await this.allFilled();
    this.decide('won');
    await Promise.all([this.settled(), this.wait(3)]);
    await this.poster('end');
    this.win();
  }
  /** Whoever asks the dog, or would feed him, sees what would help him; his last wish costs more than there is. */
  private showMoney(): Promise<void> {
    const note = this.find('notes').the(TokenStack).left.at(-1);
    return this.reply((note ? [note] : ['key', 'packet']).map((who) => ({ who, clip: 'jump' })));
  }
  private async open(): Promise<void> {
    if ((await this.say('mother', lines.opening)) === 'replaced') return;
    this.sound('lv509_14_0');
    this.guide('notes', { to: 'dog' });
  }

  private payDay(): void {
    for (const place of PLACES) this.find(place).the(LevelTargetItem).interactable = true;
    this.wrongTries = laterRefusals;
    this.find('notes').the(TokenStack).refill();
    this.task('旺财发工资了，给全家花掉');
    this.beckon(Object.fromEntries(PLACES.map((who) => [who, { who, clip: 'jelly' }])));
    this.onMiss('notes', () => this.showPlaces());
    void this.perform(payDay);
  }
  /** Whoever offers a note to somebody who has had his share sees what is left; nobody thinks of the sign. */
  private showPlaces(): void {
    for (const place of PLACES) if (this.find(place).the(LevelTargetItem).interactable) void this.clip(place, 'jelly');
  }
}
