/*
 * Runs the level from the first words to the win or the loss. The boards are played by the
 * inherited RunGame from `steps`, with the overrides here supplying the cues for a missed board,
 * for turning and for the eyes in the dark. Once it is over, gameEnd reads `isfail` and shows one
 * child of the `end` node: '1' after a loss, '0' after a win.
 */
import { link } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { floats } from 'kits/swap/afloat';
import type { Step } from 'kits/swap/offers';
import { LevelCtrl_StaysDown } from 'kits/swap/StaysDown';
import { EYES } from './ending';
import { lines } from './lines';
import { steps, UP } from './steps';

/** Whoever comes up for air on a Friday works on Saturday. She thinks that she is alone down there. */
export class lv516_65_LevelCtrl extends LevelCtrl_StaysDown {
  override steps = steps;
  override first = 8;
  override missed: Reaction = [{ who: 'sy', shown: true }, ...floats(UP)];
  /**
   * The two drifts are clips that the scene hangs on her under the same names, so a clip renamed
   * there must be renamed here.
   */
  override turns = {
    left: [{ who: 'body', clip: 'drifts' }],
    right: [{ who: 'body', clip: 'driftsBack' }],
    bump: [{ who: 'body', clip: 'shake' }],
  };
  end = link();

  override async play() {
    void this.ready();
    void this.talk([
      ['boss', lines.who],
      ['hero', lines.diving],
    ]);
    // The calls above aren't awaited, so the boards start while the two are still talking. This
    // one must be, since gameEnd depends on how the game went.
    await this.RunGame();
    await this.gameEnd();
  }
  protected override async approach(step: Step) {
    // Takes off the face that the last step's reaction left her with, before the next board is
    // approached.
    this.figure.mood = 'stuffed';
    await super.approach(step);
  }
  /** Somebody in the dark has seen it. */
  protected override changes(isRight: boolean): Reaction {
    // With `gamestep` at 3 it is `eyes3` that pops in. The scene makes these nodes from EYES,
    // which has nine places for nine steps, so a new step needs a new place there.
    return isRight ? [{ who: `eyes${this.gamestep}`, clip: 'popIn' }] : [];
  }

  private async gameEnd() {
    if (this.isfail) {
      this.figure.mood = 'weepy';
      await this.say('boss', lines.saturday);
      this.end.active = true;
      showOnly(this.end, '1');
      Object.assign(this.createrole(this.figure, 'end/1/victim'), { mood: 'crying', shadow: true });
      // Whoever looked out during the game is there at the end: `eyes2` switched on puts
      // `witness2` on as well. The two lists are matched by index alone.
      for (const i of EYES.keys()) this.find(`witness${i}`).active = this.find(`eyes${i}`).active;
      await this.perform([
        { who: '1/role2', to: { scale: 2.3 }, seconds: 0.2 },
        { wait: 1 },
        // Nobody has seen anything.
        ...[...EYES.keys()].map((i) => ({ who: `witness${i}`, look: 'shut', meanwhile: true })),
        { who: 'zhua', to: { y: -418 }, seconds: 0.5, ease: 'backOut', sound: 'lv516_65_jj' },
      ]);
      this.lose();
      // Without this the loss would run on into the cues of the win and call win too.
      return;
    }
    await this.perform([
      { who: 'jingcha', shown: true, from: { x: 300 }, sound: 'lv516_65_ring' },
      { who: 'jingcha', says: lines.headquarters },
      { who: 'boss', mood: 'scared', wait: 0.5 },
      { who: 'boss', mood: 'stuffed', to: { y: 60 }, seconds: 0.25, ease: 'quadOut' },
      { who: 'boss', to: { y: -560 }, seconds: 0.7, ease: 'quadIn', sound: '300_ef_waterfade' },
    ]);
    await this.blackout();
    this.end.active = true;
    showOnly(this.end, '0');
    Object.assign(this.createrole(this.figure, 'end/0/place'), { mood: 'shocked' });
    await this.perform([
      { wait: 0.8 },
      { who: 'chief', shown: true, from: { y: 700 }, seconds: 1 },
      { who: 'chief', clip: 'jelly', sound: '110_4_8', says: lines.me },
      { who: 'chief', mood: 'stuffed' },
    ]);
    this.win();
  }
}
