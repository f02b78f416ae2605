import { StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { refusals } from './reactions';

/** They still need a hand. */
const TOOLS = ['hat', 'balloons', 'paint'];

/** 王姐 has told everybody that she lives in a palace. Now somebody comes to see it, and she has ten notes of ten yuan. */
export class LevelCtrl_509_9 extends StoryLevel {
  override wrongTries = refusals;

  override async play() {
    // Whatever is paid for already shows its price once more.
    this.onMiss('notes', (place) => place && this.clip(place, 'jelly'));
    this.beckon(Object.fromEntries(TOOLS.map((who) => [who, { who, clip: 'jump' }])));
    void this.say('neighbour', lines.opening);
    this.guide('notes', { to: 'path', after: 1 });
    await this.allFilled();
    this.decide('won');
    await this.settled();
    await this.poster('end', { sound: 'lv509_9_gasp' });
    this.win();
  }
}
