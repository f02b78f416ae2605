import type { Touch } from 'engine';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { ABOVE, fiveMinutes, knocks, refusals, revival } from './reactions';

/** Nothing wakes the best employee but the noise of an office, so the boss carries one to his bed. */
export class LevelCtrl_509_13 extends StoryLevel {
  // What he asks for is written where the boss may just be speaking.
  private readonly sleepsOn: Answers[string] = [[() => this.hush(), ...fiveMinutes]];
  override wrongTries: Answers = { ...refusals, ...Object.fromEntries(['coffin', 'slippers', ...ABOVE].map((part) => [part, this.sleepsOn])) };
  override asides = knocks;

  override async play() {
    for (const who of ['boss', 'megaphone', 'clock', 'crow']) this.find(who).follows = this.holdOut;
    this.find('pumpkin/after').follows = this.handUp;
    // Whatever works already works faster for a moment.
    this.onMiss('notes', (place) => place && this.clip(place, 'jelly'));
    await this.input.during(this.say('boss', lines.opening));
    this.guide('notes', { to: 'clock' });
    await this.allFilled();
    this.decide('won');
    await this.settled();
    await this.perform(revival);
    await this.poster('end', { sound: 'lv509_13_print' });
    this.win();
  }
  /** To the bed: it makes as much noise as at a tap. The picture doesn't go with that finger, unless there is more of it on the left. */
  private readonly holdOut = (touch: Touch): void => {
    if (touch.point.x > touch.startPoint.x && this.find('picture').x > -1) touch.stop();
  };
  /** Coffee for him: his bed is above it. */
  private readonly handUp = (touch: Touch): void => {
    const { point, startPoint } = touch;
    if (point.y - startPoint.y > Math.abs(point.x - startPoint.x) / 2) touch.stop();
  };
}
