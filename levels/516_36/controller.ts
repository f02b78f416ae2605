import { Figure } from 'art/components';
import { link, register } from 'engine';
import { type Gift, LevelCtrl_PairAssign } from 'kits/share/PairAssign';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { gifts, refusals, slaps } from './gifts';
import { lines } from './lines';

/** A teacher wants to be a fish, and a mermaid a customer. The sea has all that either needs for the other's life. */
export class lv516_36_LevelCtrl extends LevelCtrl_PairAssign {
  /** Before she has feet she plays with what there is. */
  override gifts: Readonly<Record<string, Gift>> = {
    ...gifts,
    ball: { for: 2, does: [() => this.perform(this.find('coat').active ? gifts.ball.does : slaps)] },
  };
  override wrongTries = refusals;
  override asides: Answers = {
    tailWish: [{ who: 'teacher', feels: 'love' }],
    teaWish: [{ who: 'mermaid', feels: 'love' }],
    // Fifty of them, and each touch reminds her.
    homework: [
      [
        { who: 'homework', clip: 'jelly', meanwhile: true },
        { who: 'teacher', feels: 'crying' },
      ],
    ],
    // Already in school, and can't wait.
    man: [{ who: 'man', clip: 'jump' }],
    // Whoever wants them back hears that they are gone for good.
    saoba: [{ who: 'teacher', feels: 'smug', says: lines.confiscated }],
    hzp: [{ who: 'mermaid', feels: 'love', says: lines.keepsBowl }],
  };
  override timeUp: Reaction = [
    { who: 'teacher', mood: 'sad' },
    { who: 'mermaid', mood: 'sad' },
  ];
  boxrect = link();
  startScene = link();
  end = link();

  override async play() {
    const open = this.input.close();
    void this.perform({ who: 'shandian1', clip: 'strikes', sound: '300_ef_lightning' });
    void this.clip(this.startScene, 'fadeOut');
    this.onTap('boxrect', () => this.release());
    await this.perform({ who: 'boxrect', clip: 'drop', sound: 'lv516_36_slap' });
    open();
    this.guide('boxrect');
    this.items.on('shared', this.breathe, this);
    void this.talk([
      ['mermaid', lines.thirsty],
      ['teacher', lines.tired],
      ['mermaid', lines.who],
      ['teacher', lines.me],
    ]);
    await this.allTaken();
    await this.gameEnds();
  }

  /** Who has a tail belongs under water, and has to hold her breath there. */
  private breathe(): void {
    const teacher = this.find('teacher').the(Figure);
    const { extras = [] } = teacher.look;
    if (extras.includes('wineTail') && !extras.includes('fishbowl')) teacher.mood = 'stuffed';
  }
  private async release(): Promise<void> {
    // It is on its way out, with nothing left in it.
    if (this.gamestep === this.items.children.length - 1) return;
    void this.perform([{ who: 'boxrect', seems: 'open', clip: 'jelly', sound: 'lv516_36_chest' }, { sound: 'lv516_36_spit' }]);
    const item = await this.additem('leaps');
    if (item && !this.gamestep) this.guide(item, { to: 'role2' });
    if (this.gamestep === this.items.children.length - 1) await this.clip('boxrect', 'fadeOut');
  }

  private async gameEnds(): Promise<void> {
    if (this.isgamefaill) {
      await this.perform([
        { who: 'boxrect', clip: 'fadeIn', meanwhile: true },
        { who: 'teacher', mood: 'sad', meanwhile: true },
        { who: 'mermaid', mood: 'sad', says: lines.nobody },
        { who: 'teacher', says: lines.marks },
      ]);
      await this.blackout();
      this.find('lost').active = true;
      await this.wait(2.4);
      this.lose();
      return;
    }
    await this.blackout();
    this.end.active = true;
    await this.perform([
      { who: 'fish', from: { x: 500 }, seconds: 1, sound: 'lv516_36_bubbles' },
      { who: 'role3', clip: 'popIn', sound: 'lv516_36_slap', meanwhile: true },
      { who: 'escaped', mood: 'shocked' },
    ]);
    await this.finale({ on: 'poster', cast: 'all', says: ['role3', lines.pupil] });
    this.win();
  }
}
register({ lv516_36_LevelCtrl });
