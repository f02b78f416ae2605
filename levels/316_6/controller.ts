/*
 * Runs the level: what each find and each idle tap sets off, and the ending once all eight are
 * found. The finds and asides are lists of cues naming nodes of the scene, so a node renamed there
 * has to be renamed here. The play method waits for the finds, then lets the guard's supper run in
 * the carriage before the ninth picture takes its place.
 */
import { Figure } from 'art/components';
import { ClipPlayer, register } from 'engine';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import type { Cue } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

const holdsTight: Cue = { who: 'guard', mood: 'scared', clip: 'shake' };

/** Eight passengers make themselves at home in a carriage, until somebody sees them. */
export class LevelCtrl_316_6 extends FindLevel {
  /**
   * The keys are the numbers at the end of the scene's case names, so 4 belongs to hotpot_4. The
   * first find stops the swinging through the boy's parent, since the clip player sits on the
   * case: he has to stay its direct child.
   */
  override finds: Finds = {
    1: [() => this.find('boy').parent?.the(ClipPlayer).stop(), { who: 'boy', mood: 'shy', hold: null, sound: '300_ef_eatL' }],
    2: [
      { who: 'grandpa', mood: 'shy', pose: 'sitHug', hold: null },
      { who: 'paper', clip: 'popIn', sound: 'lv316_paper' },
    ],
    3: [
      { who: 'granny', mood: 'shy', pose: 'sitHug' },
      { who: 'cabbage0', to: { x: -62, y: 62, angle: 0 }, seconds: 0.3, ease: 'quadOut', sound: 'lv316_small_thing' },
    ],
    4: [
      { who: 'steam', clip: 'fadeOut', meanwhile: true },
      { who: 'boss', mood: 'shy', pose: 'sit', hold: null },
      { who: 'pot', look: 'lidded', how: 'jelly', sound: 'lv316_door_close_lock' },
    ],
    5: [
      () => this.find('neighbour').the(Figure).talk(0),
      { who: 'shout', clip: 'popOut', meanwhile: true },
      { who: 'neighbour', mood: 'shy', pose: 'sitGasp', hold: null },
      { who: 'cabbage2', to: { angle: 0 }, ease: 'backOut' },
    ],
    6: [{ who: 'zombie', mood: 'shy', pose: 'blockBow' }],
    7: [
      { who: 'father', mood: 'shy', pose: 'sitHug', hold: null },
      { who: 'lamp', look: 'off', sound: 'lv306_button' },
    ],
    8: [
      { who: 'smell', clip: 'fadeOut', meanwhile: true },
      { who: 'charmer', mood: 'shy' },
      { who: 'rose', clip: 'popIn', sound: 'lv316_small_thing' },
    ],
  };
  /**
   * The knees are a separate node but answer as the guard. The ghost's four cues form one answer;
   * the last hides him and puts x back to 0 after his slide to -200, ready for the next tap.
   */
  override asides: Answers = {
    guard: [holdsTight],
    knees: [holdsTight],
    teacher: [{ who: 'teacher', strikes: 'hush' }],
    cabbages_3: [{ who: 'cabbage1', clip: 'wobble' }],
    pane: [
      [
        { who: 'ghost', mood: 'cheeky', from: { y: -120 }, sound: 'lv316_horror' },
        { who: 'ghost', mood: 'scared', clip: 'shake', wait: 0.3 },
        { who: 'ghost', clip: 'fadeOut', to: { x: -200 }, seconds: 0.4 },
        { who: 'ghost', to: { x: 0 }, seconds: 0, shown: false },
      ],
    ],
  };

  override async play() {
    this.find('neighbour').the(Figure).talk(300);
    await this.allFound();
    this.decide('won');
    // Both have to end before the blackout, or it would cut into the supper or the last find.
    await Promise.all([this.settled(), this.supper()]);
    await this.blackout();
    // The ring lies inside the ninth node, so that has to be shown first.
    await this.perform([
      { who: 'ninth', shown: true, sound: 'lv316_cheer', wait: 0.7 },
      { who: 'ring9', shown: true, sound: this.findSound },
    ]);
    await this.finale({ on: 'ring9', fills: 0.47, cast: 'all' });
    // The result stays empty until here, after the whole ending.
    this.win();
  }

  /** It is peaceful at last. So he lifts the lid a finger wide, and everybody smells it. */
  private async supper(): Promise<void> {
    const guard = this.find('guard');
    const eyes = guard.the(Figure);
    await this.wait(0.4);
    // A look left, right and then down at the box, 0.4 seconds apart.
    eyes.gaze = [-1, 0];
    await this.wait(0.4);
    eyes.gaze = [1, 0];
    await this.wait(0.4);
    eyes.gaze = [0, -1];
    await this.perform([
      { who: 'aroma', clip: 'fadeIn', meanwhile: true },
      { who: 'box', look: 'full', how: 'jelly', sound: 'lv316_open_cabinet' },
      { who: guard, mood: 'love' },
    ]);
    // Everybody but the guard himself, even those made shy by a find.
    for (const figure of this.find('carriage').all(Figure)) if (figure !== eyes) Object.assign(figure, { watches: guard, mood: 'shocked' });
    await this.wait(0.8);
  }
}
register({ '316_6_LevelCtrl': LevelCtrl_316_6 });
