import { Figure } from 'art/components';
import { link, register } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { onTap } from 'kits/story/taps';
import { GameGlobal } from 'services';
import { lines } from './lines';
import { refusals } from './shares';

/** What granny's earnings are for. */
const DREAMS = ['mother', 'house', 'table', 'dog'] as const;

/** He invests in a company, she in granny. Both sides run at once, and the player pays for both. */
export class lv516_18_LevelCtrl extends StoryLevel {
  override wrongTries: Answers = refusals;
  Startscene = link();
  leftscene = link();
  rightscene = link();
  Ends = link();

  override async play() {
    this.tellPanel('ADDHINTLIST', (GameGlobal.currLevelData?.answer ?? '').split(/\n+(?=（最后）)/));
    await this.input.during(this.opening());
    this.guide('qians', { to: 'charmer' });
    this.showHow('qians', ['charmer', 'father']);
    this.showHow('qians2', ['stand']);
    this.showHow('earned', DREAMS);
    // With the last note the clock stops: there is nothing to do until the last scene.
    void this.allFilled();
    await Promise.all([this.spendLeft(), this.spendRight()]);
    this.tellPanel('UPDATEHINT', 1);
    await this.showEnd();
  }

  private async opening(): Promise<void> {
    await this.say('gambler', lines.bet);
    void this.clip(this.Startscene, 'fadeOut');
    void this.say('mother', lines.deal);
  }

  /** It was painted on cardboard, and has wheels. */
  private async spendLeft(): Promise<void> {
    // His money stays on his side, as he says himself: whoever can still take some there asks for it.
    this.onStray('qians', () => {
      const takers = ['charmer', 'father'].filter((who) => this.takesMore(who));
      return this.perform([...takers.map((who) => ({ who, strikes: 'plead', meanwhile: true }) as const), { who: 'father', says: lines.mine }]);
    });
    await this.allFilled(this.leftscene);
    await this.settled();
    // Whatever goes well on her half, he doesn't laugh now.
    this.find('father').the(Figure).heeds = false;
    await this.perform([
      { who: 'his5', shown: false },
      { who: 'father', mood: 'puzzled', says: lines.interest },
      { who: 'charmer', look: 'leaves', clip: 'jelly', says: lines.leaves },
      { who: 'bj2', look: 1, how: 'jelly', sound: 'lv516_18_paper', wait: 0.6 },
      { who: 'father', mood: 'shocked', meanwhile: true },
      { who: 'company', to: { x: 460 }, seconds: 1.6, ease: 'quadIn', sound: 'lv516_18_wheels' },
      { who: 'company', shown: false },
      { who: 'father', look: 'broke', clip: 'jelly', to: { x: -180 }, sound: 'lv516_18_pop', wait: 0.6 },
    ]);
  }

  /** Whoever only taps the notes sees for whom they are. */
  private showHow(notes: string, places: readonly string[]): void {
    const answer = (): void => {
      const to = places.find((who) => this.takesMore(who));
      if (to) this.guide(notes, { to });
    };
    for (const note of this.find(notes).children) onTap(note, this, answer, { sound: '' });
  }

  private takesMore(who: string): boolean {
    return this.find(who).the(LevelTargetItem).interactable;
  }

  private async spendRight(): Promise<void> {
    this.onMiss('qians2', () => this.takesMore('stand') && this.say('mother', lines.first));
    await this.allFilled('stand');
    await this.settled();
    await this.perform([
      // It turns round, and its name can still be read.
      { who: 'lorry/lettering', to: { scaleX: -1 }, seconds: 0.1, meanwhile: true },
      { who: 'stand', to: { scaleX: -1 }, seconds: 0.1 },
      { who: 'stand', to: { x: 520 }, seconds: 1, ease: 'quadIn', sound: 'lv516_18_rolls' },
      { who: 'lorry/lettering', to: { scaleX: 1 }, seconds: 0.1, meanwhile: true },
      { who: 'stand', to: { scaleX: 1 }, seconds: 0.1 },
      { who: 'stand', to: { x: 120 }, seconds: 1, ease: 'quadOut', sound: 'lv516_18_horn' },
      { who: 'her5', shown: false },
      { who: 'earned5', shown: true },
      // Her words keep clear of what lies there already.
      { who: 'earned', clip: 'popIn', sound: 'lv516_18_shine' },
    ]);
    for (const place of DREAMS) this.find(place).the(LevelTargetItem).interactable = true;
    // As long as there is something for her, she asks for it.
    this.wrongTries = { ...refusals, any: [{ who: 'mother', mood: 'happy', strikes: 'plead' }] };
    void this.allFilled('mother').then(() => Object.assign(this, { wrongTries: refusals }));
    // What she has earned stays on her side, and granny wants none of it: it is for those who have had nothing yet.
    this.onMiss('earned', () => this.perform(DREAMS.filter((who) => this.takesMore(who)).map((who) => ({ who, clip: 'jelly', meanwhile: true }))));
    void this.say('driver', lines.soldOut);
    await this.allFilled(this.rightscene);
    this.find('earned5').active = false;
    await this.settled();
  }

  private async showEnd(): Promise<void> {
    await this.blackout();
    this.tellPanel('CLOSESETTIME');
    this.Ends.active = true;
    this.task('拖旺财去见投资大师');
    void this.say('adviser', lines.adviser);
    const showHow = () => this.guide('hound', { to: 'adviser' });
    showHow();
    onTap(this.find('hound'), this, showHow, { sound: '' });
    // He knows for whom it growls, wherever it is let go.
    this.onStray('hound', () => this.perform({ who: 'adviser', feels: 'scared', strikes: 'hide' }));
    await this.dropped('hound', 'adviser', { refusedBy: [this.find('washer')] });
    this.decide('won');
    await this.perform([
      { who: 'biter', clip: 'popIn', sound: 'lv516_18_gou', meanwhile: true },
      { who: 'adviser', look: 'flees', meanwhile: true },
      { who: 'lost', clip: 'fadeIn', meanwhile: true },
      { who: 'office', look: 1, how: 'jelly', sound: 'lv516_18_paper', wait: 0.5 },
      { who: 'runaway', to: { x: -14 }, seconds: 1.2, sound: 'lv516_18_wheels', meanwhile: true },
      { who: 'washer', mood: 'shocked', meanwhile: true },
      { who: 'fine', clip: 'drop', sound: 'lv516_18_pop' },
    ]);
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
register({ lv516_18_LevelCtrl });
