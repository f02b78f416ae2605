import { Track } from 'art/components';
import { clone, link } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { LevelCtrl_SwipeChoice } from 'kits/swap/SwipeChoice';
import { lines } from './lines';
import { steps } from './steps';

/** Granny goes skiing in her washbasin, until somebody gives her what she deserves. */
export class lv516_60_LevelCtrl extends LevelCtrl_SwipeChoice {
  override steps = steps;
  override first = 8;
  override forgives = 1;
  /** Straight on, and she takes both cloths along for a moment. */
  override missed: Reaction = [
    { who: 'ride', clip: 'bumps', meanwhile: true },
    { who: 'cloths', clip: 'covers', meanwhile: true },
  ];
  override turns = {
    left: [() => this.swerve('left')],
    right: [() => this.swerve('right')],
    bump: [{ who: 'ride', clip: 'bumps', meanwhile: true }, () => void this.clip(`${this.role.lane}Gentleman`, 'greets')],
  };
  /** The foot of the slope. */
  end = link();

  override async play() {
    void this.ready();
    void this.setOff();
    await this.RunGame();
    await this.gameEnd();
  }
  /** She sits there already, and tells the price list what she thinks of it. */
  private async setOff() {
    await this.say('granny', lines.dear);
    this.find('slope').the(Track).speed = -2.4;
    this.find('ride/snow').active = true;
  }
  /** A basin whirls, an armchair leans into the bend. */
  private swerve(way: 'left' | 'right') {
    const how = this.find('ride/chair').active ? 'lean' : 'whirl';
    void this.clip('role/ride', how + (way === 'left' ? 'Left' : 'Right'));
  }
  /** The crack in the basin grows, and so does the bump on her head. */
  protected override changes(): Reaction {
    return this.gamestep > 3 ? [] : [{ who: 'cracks', look: this.gamestep }];
  }

  private async gameEnd() {
    await this.blackout();
    this.end.active = true;
    showOnly(this.end, this.isfail ? '1' : '0');
    if (this.isfail) {
      Object.assign(this.createrole(this.figure, '1/role'), { pose: 'stand', mood: 'dizzy' });
      await this.say('1/role/granny', lines.basin);
      this.lose();
      return;
    }
    this.figure.mood = 'laughing';
    const ride = this.find('0/place').add(clone(this.find('role/ride')));
    ride.at('nan').active = false;
    await this.say('0/nan/grandpa', lines.sheet);
    await this.finale({ on: '0/poster', cast: 'all' });
    this.win();
  }
}
