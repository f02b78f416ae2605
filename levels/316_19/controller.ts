import { register } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';

/** Nobody who digs here sees much. */
const mole: Reaction = [
  { who: 'mole', clip: 'popIn', sound: 'lv316_dig' },
  { who: 'mole', clip: 'nod' },
  { who: 'mole', clip: 'popOut' },
];
/** Somebody in there feels about for paper, and finds none. */
const gropes: Reaction = [
  { who: 'hand', shown: true, from: { x: 60 }, seconds: 0.3, sound: 'lv316_19_knock' },
  { who: 'hand', clip: 'wobble', wait: 0.7 },
  { who: 'hand', clip: 'popOut' },
];

/** An expert has an idea of everything she digs up, and clocks show what it was. */
export class LevelCtrl_316_19 extends StoryLevel {
  override manner = SOFTLY;
  override wrongTries: Answers = {
    // Whoever brings a clock has knocked, too.
    door: [[...gropes, () => this.open()]],
    expert: [
      { who: 'expert', mood: 'furious', strikes: 'hips' },
      { who: 'expert', mood: 'shy', strikes: 'hide' },
    ],
    any: [{ who: 'expert', mood: 'weepy', strikes: 'plead' }],
  };

  override async play() {
    this.onStray('clocks', () => this.perform(mole));
    this.guide('clocks', { to: 'pot' });
    this.beckon({ door: { who: 'close', clip: 'shake', sound: 'lv316_19_knock' } });
    void this.opened();
    await this.allFilled();
    this.decide('won');
    await this.settled();
    await this.poster('end', { sound: 'lv316_19_end' });
    this.win();
  }

  private async opened(): Promise<void> {
    await this.tapped('door');
    await this.open();
  }
  private async open(): Promise<void> {
    if (this.find('seatFind').active) return;
    await this.perform([
      { who: 'door', look: 'open', sound: 'lv316_door_open_lock', meanwhile: true },
      { who: 'seatFind', shown: true },
    ]);
  }
}
register({ '316_19_LevelCtrl': LevelCtrl_316_19 });
