import { Figure } from 'art/components';
import { link } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { floats, rises } from 'kits/swap/afloat';
import type { Step } from 'kits/swap/offers';
import { LevelCtrl_StaysDown } from 'kits/swap/StaysDown';
import { COOKED, DUMPLING, ICE } from './drawings';
import { lines } from './lines';
import { steps, UP } from './steps';

/** One of the class comes up, and is eaten. */
const eaten = (mate: string): Reaction => [
  { who: mate, to: { y: 150 }, seconds: 1.3, ease: 'sineInOut' },
  { who: `${mate}/sticks`, shown: true, sound: '110_4_7', wait: 0.2 },
  { who: mate, to: { x: 10, y: 340, scale: 0.26 }, seconds: 0.6, ease: 'quadIn' },
  { who: mate, shown: false, sound: '300_ef_eatL' },
  { who: 'boy', clip: 'nod' },
];

/** Dumplings that float are done. So a dumpling teaches how to stay at the bottom. */
export class lv516_68_LevelCtrl extends LevelCtrl_StaysDown {
  override steps = steps;
  override first = 8;
  override missed = floats(UP);
  override turns = {
    left: [{ who: 'hero', clip: 'jump' }],
    right: [{ who: 'hero', clip: 'jump' }],
    bump: [{ who: 'hero', clip: 'shake', sound: 'lv516_68_bell' }],
  };
  end = link();

  override async play() {
    void this.perform(eaten('mate0'));
    void this.ready();
    void this.talk([
      ['boy', lines.rule],
      ['hero', lines.strangers],
    ]);
    await this.RunGame();
    await this.gameEnd();
  }
  protected override async approach(step: Step) {
    Object.assign(this.figure, { mood: 'calm' });
    this.find('boy').the(Figure).mood = 'happy';
    await super.approach(step);
  }
  /** Twice more it is shown what comes of floating; else whoever stays below is a dinner that he goes without. */
  protected override changes(isRight: boolean): Reaction {
    if (!isRight) return [{ who: 'boy', mood: 'love' }];
    return this.gamestep === 2 ? eaten('mate1') : this.gamestep === 5 ? eaten('mate2') : [{ who: 'boy', mood: 'sad' }];
  }

  private async gameEnd() {
    if (this.isfail) {
      await this.perform([
        { who: 'role2', to: { x: -200 }, meanwhile: true },
        // One who has become a bun would hide his face, and his last words with it.
        { who: 'hero', to: { scale: 1 }, meanwhile: true },
        { who: 'role', to: { x: 130 } },
        // Where his words usually hang, she floats now.
        { who: 'role2/words', to: { x: 300, y: 110 }, seconds: 0 },
        { who: 'boy', says: lines.done },
      ]);
      this.end.active = true;
      const victim = this.createrole(this.figure, 'end/zhua/victim');
      victim.mood = 'crying';
      await this.perform([
        { who: 'end/role2', to: { scale: 3.4 }, seconds: 0.2 },
        { wait: 1 },
        { who: 'zhua', to: { y: 100 }, seconds: 1, ease: 'backInOut', sound: 'lv516_65_jj' },
      ]);
      this.lose();
      return;
    }
    await this.perform([
      { sound: 'lv516_68_bell' },
      { who: 'boy', mood: 'love', wait: 0.5 },
      { who: 'role2', to: { x: 620 }, seconds: 1, meanwhile: true },
      { wait: 0.5 },
      { who: 'hero', mood: 'happy', says: lines.air },
      () => this.letGo(),
      ...rises(UP - 60),
      { who: 'hero', clip: 'beat', wears: COOKED, mood: 'love', sound: 'lv516_68_stamp', wait: 0.8 },
      // He has had something else, and looks away.
      { who: 'boy', mood: 'stuffed' },
      { who: 'steam', shown: false },
      { who: 'saucer', clip: 'popIn', meanwhile: true },
      { who: 'body', to: { y: 130, scale: 1.8 }, seconds: 0.8, ease: 'backInOut', meanwhile: true },
      { who: 'role2', to: { x: 0 }, seconds: 0.8, ease: 'quadOut' },
      { who: 'water', shown: false },
      { who: 'boy', pose: 'wave', wears: { hold: { R: ICE } }, meanwhile: true },
      { who: 'hero', mood: 'shocked' },
    ]);
    this.win();
  }
  /** All that she had on her lies on the bottom with the rest. */
  private letGo() {
    this.find('body/wok').active = false;
    this.find('left').active = true;
    Object.assign(this.figure, { look: DUMPLING, shadow: false });
  }
}
