import { register } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** A tenth of the summer comes with each clock. */
const TENTH = 25.5;

const peeks: Reaction = [
  { who: 'dog', shown: true, from: { y: -70 }, seconds: 0.3, sound: 'lv316_18_dog' },
  { wait: 0.9 },
  { who: 'dog', shown: false },
];
/** What is summer already rings back. */
const rings: Reaction = [
  { who: 'cicada', clip: 'popIn', sound: 'lv316_18_cicada' },
  { who: 'cicada', clip: 'shake' },
  { who: 'cicada', shown: false },
];

/** 老钱 saves the heating: clocks turn his yard from winter to summer, until he sees what the summer costs. */
export class LevelCtrl_316_18 extends StoryLevel {
  override wrongTries: Answers = {
    oldMan: [[{ who: 'quilts', clip: 'jelly', sound: 'lv316_scatter' }]],
    wall: [peeks],
    any: [rings],
  };

  override async play() {
    const meadow = this.find('meadow');
    this.onDrop('clocks', () => {
      meadow.opacity += TENTH;
    });
    this.guide('clocks', { to: 'snowman' });
    await this.allFilled();
    this.decide();
    await this.perform([
      { who: 'snowfall', clip: 'fadeOut', meanwhile: true },
      { who: 'warm', shown: true, from: {}, seconds: 3, meanwhile: true },
      { wait: 3 },
      { who: 'winter', shown: false },
    ]);
    await this.poster('end', { who: 'winder', says: lines.end, sound: 'lv316_18_winds' });
    this.win();
  }
}
register({ '316_18_LevelCtrl': LevelCtrl_316_18 });
