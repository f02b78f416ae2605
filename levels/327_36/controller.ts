import { register } from 'engine';
import { RuleLevel } from 'kits/rules/RuleLevel';
import type { Line } from 'kits/story/lines';
import { SOFTLY } from 'kits/story/Speech';
import type { Answers } from 'kits/story/StoryLevel';
import { answer } from './entry';
import { Task_327_36 } from './tasks';

/** A night shift in an aquarium: whoever breaks a rule stays, in a seal's suit. */
export class LevelCtrl_327_36 extends RuleLevel {
  override music = '327_36_bgm';
  override manner = SOFTLY;
  override wrongTries: Answers = {
    shrimp: [{ who: 'pool/spoon', clip: 'shake', sound: '327_36_scan' }],
    // Scanned too early: whoever is hungry and seen comes first, and there is no oil in the water yet.
    seal_3: [
      [
        { who: 'pool/spoon', clip: 'shake', meanwhile: true },
        { who: 'pool/female', mood: 'furious', strikes: 'point' },
      ],
    ],
    seal_event: [{ who: 'me', mood: 'puzzled', strikes: 'shrug' }],
    flower: [{ who: 'stage/female', mood: 'weepy', strikes: 'hush', sound: '327_36_sneeze' }],
    box: [{ who: 'stage/female', mood: 'puzzled', strikes: 'think' }],
  };

  override async play() {
    this.tellPanel('ADDHINTLIST', answer.split(/\n(?=【)/));
    const tasks = this.node.all(Task_327_36);
    for (const [i, task] of tasks.entries()) {
      if (i) await this.blackout();
      for (const one of tasks) one.node.active = one === task;
      await task.doTask(this);
      this.tellPanel('UPDATEHINT');
    }
    this.win();
  }

  /** Somebody in charge says why, and the night gets longer. What waits for this waits for good. */
  async onFail(line: Line, from = 'female'): Promise<never> {
    this.decide('lost');
    this.stir('wrong', from);
    await this.perform([
      { who: 'me', mood: 'shocked', does: 'jump', meanwhile: true },
      { who: from, shown: true, mood: 'furious', clip: 'jelly' },
      { who: from, says: line },
    ]);
    await this.perform([
      { who: 'fail', shown: true, sound: '300_ef_jumpScare' },
      { who: 'fail/stamp', clip: 'drop', sound: '327_36_stamp' },
      { wait: 1.2 },
    ]);
    this.lose();
    return new Promise(() => {});
  }
}
register({ LevelCtrl_327_36 });
