/*
 * Runs the story from the girl's plea to the win: a hand points from the bone to the dog, and the
 * rest waits for that drop.
 */
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** The dog lies on the sofa, and only a bone moves it. */
export class LevelCtrl_900_1 extends StoryLevel {
  override wrongTries: Answers = {
    broccoli: [
      { who: 'dog', clip: 'shake', says: lines.no },
      { who: 'dog', clip: 'jump', says: lines.never },
    ],
  };

  override async play() {
    await this.input.during(this.say('girl', lines.please));
    // The hint isn't awaited, so the wait for the drop begins while it is shown.
    this.guide('bone', { to: 'dog' });
    await this.dropped('bone');
    // Decided before the dog gets up, so the outcome is settled while the cues still play.
    this.decide('won');
    await this.perform([
      { who: 'dog', look: 'startled', how: 'jelly', says: lines.thanks },
      { who: 'dog', look: 'runs', to: { x: 400 }, sound: 'lv316_step' },
      { who: 'girl', mood: 'laughing', does: 'jump' },
    ]);
    await this.finale({ on: 'girl' });
    this.win();
  }
}
