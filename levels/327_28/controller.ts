import { register } from 'engine';
import { RuleLevel } from 'kits/rules/RuleLevel';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { SOFTLY } from 'kits/story/Speech';
import type { Answers } from 'kits/story/StoryLevel';
import { task_1 } from './feeding';
import { task_3 } from './hut';
import { task_2 } from './veranda';

/** Her first day as a keeper of volcanoes, and the last one of somebody who has waited for it for three hundred years. */
export class lv327_28_LevelCtrl extends RuleLevel {
  override music = '327_28_bgm';
  override manner = SOFTLY;
  override wrongTries: Answers = {
    // The shadow feels for it; somebody has to make way.
    gold: [[{ who: 'shadow', clip: 'shake' }, () => this.find('shadow').active && this.guide('task_3/curtain', { to: 'task_3/away' })]],
    // It has no wish to be cut out; there is something to cut elsewhere.
    scissors: [
      [
        { who: 'shadow', clip: 'shake', meanwhile: true },
        { who: 'task_3/teddy', clip: 'jump' },
      ],
    ],
  };
  /** A hungry mountain has a voice, too. */
  override asides: Answers = Object.fromEntries(
    ['dolphin_normal', 'dolphin_pink', 'black_water'].map((mountain) => [
      mountain,
      [{ who: `task_1/${mountain}`, clip: 'jelly', sound: '327_28_rumble' }],
    ]),
  );

  override async play() {
    const tasks = [task_1, task_2, task_3];
    for (const [i, task] of tasks.entries()) {
      if (i) await this.blackout();
      for (const k of tasks.keys()) this.find(`task_${k + 1}`).active = k === i;
      await task(this);
    }
    await this.poster('end');
    this.win();
  }

  /** Whoever makes a mistake takes over. What waits for this waits for good. */
  async gameOver(senior: string, line?: Line, comes: Reaction = []): Promise<never> {
    this.decide('lost');
    this.find('btns').active = false;
    await this.perform([
      { who: 'me', mood: 'shocked', meanwhile: true },
      ...comes,
      { who: senior, mood: 'love', pose: 'receive', clip: 'jelly', ...(line && { says: line }) },
      { who: 'overNode', shown: true, sound: '300_ef_jumpScare', wait: 1.6 },
    ]);
    this.lose();
    return new Promise(() => {});
  }
}
register({ lv327_28_LevelCtrl });
