/*
 * Asks the questions in turn; the first wrong answer ends the talk with a loss, and a win needs
 * all of them answered well.
 */
import { StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';

/**
 * What is right is an index from 0: 2 is the third answer, 0 the first.
 */
const QUESTIONS = [
  { asks: lines.where, answers: ['厨房', '客厅', '学校'], right: 2, laughs: lines.school },
  { asks: lines.what, answers: ['作业', '薯片', '空气'], right: 0, laughs: lines.homework },
];

/** Mother asks, and only what sounds good lets him go to bed. */
export class LevelCtrl_900_1 extends StoryLevel {
  override async play() {
    for (const { asks, answers, right, laughs } of QUESTIONS) {
      await this.say('mother', asks);
      if ((await this.choose('answers', answers)) !== right) return this.caught();
      // True only at the last question, and before mother's reply. Decided any earlier, the next
      // question would never settle, because onButtons asks nobody after a decision.
      if (asks === lines.what) this.decide('won');
      await this.perform([{ who: 'mother', mood: 'happy', says: laughs }]);
    }
    await this.finale({ on: ['boy', 'mother'], cast: [{ who: 'boy', mood: 'smug' }] });
    this.win();
  }

  private async caught() {
    this.decide('lost');
    await this.perform([
      { who: 'boy', mood: 'scared', meanwhile: true },
      { who: 'mother', mood: 'furious', does: 'stomp', says: lines.caught },
    ]);
    this.lose();
  }
}
