import { register } from 'engine';
import { LevelCtrl_RoomDress } from 'kits/dress/RoomDress';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { rooms } from './rooms';

/** A hotel costs 380 a night, and a museum nothing: one only has to be old enough. */
export class lv327_56_LevelCtrl extends LevelCtrl_RoomDress {
  override rooms = rooms;
  override inspector = lines;
  // The teeth belong to the suit, and are tried on that as well.
  override refusing = ['role1', 'hushifu2'];
  override wrongTries: Answers = {
    // Something has touched his pane.
    role1: [{ who: 'role1', mood: 'puzzled', sound: 'lv327_56_wrap' }],
    // Over her eyes.
    hongtang: [
      [
        { who: 'role/hong', shown: true, to: { y: -62 }, seconds: 0.2, meanwhile: true },
        { who: 'role', mood: 'dizzy', strikes: 'plead' },
        { who: 'role/hong', shown: false, to: { y: 0 }, seconds: 0.1 },
      ],
    ],
    // Thirty years don't fit into any zip.
    hushifu2: [{ who: 'role', mood: 'furious', strikes: 'hush', clip: 'shake' }],
    // They want a dinosaur to bite with.
    juanzhi: [
      [
        { who: 'role', mood: 'shocked', does: 'jump', sound: 'lv327_56_teeth', meanwhile: true },
        { who: 'hushifu2', clip: 'shake' },
      ],
    ],
    any: [
      { who: 'role', mood: 'puzzled', strikes: 'shrug' },
      { who: 'role', mood: 'shocked', does: 'jump' },
    ],
  };

  override timeUp: Reaction = [
    { who: 'role1', look: 'rejects', meanwhile: true },
    { who: 'role', mood: 'shocked', clip: 'tremble' },
  ];

  /** The hall can be played in meanwhile. His sum stays until she has said what it means. */
  protected override async opening() {
    void this.perform([
      { sound: 'lv316_door_close_lock', wait: 3.4 },
      { who: 'startScene', clip: 'fadeOut' },
    ]);
  }
  /** He looks at the slippers first. */
  protected override judged(isReady: boolean): Reaction {
    return [
      { who: 'role', ...(isReady ? { mood: 'asleep' } : { mood: 'shocked', clip: 'tremble' }), meanwhile: true },
      { who: 'beam', clip: 'wanders' },
      // Whoever isn't old enough is warm, and that is measured.
      ...(isReady ? [] : [{ who: 'warm', clip: 'popIn' }]),
    ];
  }
  protected override async leave() {
    await super.leave();
    this.find('beam').active = false;
  }
  protected override async ending() {
    await this.leave();
    this.end.active = true;
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
register({ lv327_56_LevelCtrl });
