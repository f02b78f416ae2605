import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** Three coins furnish a room, and granny keeps her knitting to herself. */
export class LevelCtrl_900_1 extends StoryLevel {
  override wrongTries: Answers = { granny: [{ who: 'granny', mood: 'angry', says: lines.no }] };

  override async play() {
    await this.input.during(this.say('granny', lines.please));
    await this.allFilled();
    this.decide('won');
    await this.settled();
    await this.perform([{ who: 'granny', mood: 'laughing', does: 'jump' }]);
    await this.finale({ on: 'granny' });
    this.win();
  }
}
