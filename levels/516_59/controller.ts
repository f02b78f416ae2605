import { clone, link } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import type { Step } from 'kits/swap/offers';
import { LevelCtrl_SwipeChoice } from 'kits/swap/SwipeChoice';
import { lines } from './lines';
import { steps } from './steps';

const HERO = 'role/guest/hero';
const sneaks = (facing: 'left' | 'right'): Reaction => [
  { who: HERO, move: 'sneak', facing },
  { who: HERO, wait: 0.5 },
  { who: HERO, pose: 'hush' },
];

/** A guest whose wardrobe can be seen from the moon must not outshine the bride. */
export class lv516_59_LevelCtrl extends LevelCtrl_SwipeChoice {
  override steps = steps;
  override turns = { left: sneaks('left'), right: sneaks('right'), bump: [{ who: HERO, clip: 'shake' }] };
  /** Who takes nothing stays as she is. */
  override missed: Reaction = [];
  end = link();
  /** The light was bored once, and drew a heart on her. */
  private isFavourite = false;

  override async play() {
    await this.input.during(this.invite());
    // The first board calls her in; a swipe sends her straight on.
    void this.perform([{ wait: 0.6 }, { who: HERO, says: lines.modest }]);
    void this.ready();
    await this.RunGame();
    await this.blackout();
    await this.gameEnd();
  }
  private async invite() {
    const { clip: sound, text } = lines.invited;
    await this.perform([
      { who: 'letter', clip: 'shown', sound: 'lv306_1_3', meanwhile: true },
      { sound, wait: 0.2 * text.length },
    ]);
    void this.clip('startScene', 'fadeOut');
  }

  /** The light gets bored, or cannot get enough. Whatever she leaves that glitters is taken by somebody else. */
  protected override changes(isRight: boolean): Reaction {
    const modest = this.gamestep + 1 - 2 * this.errcount;
    const isLeft = this.steps[this.gamestep]?.side === 'right';
    if (this.role.lane === 'middle') {
      this.isFavourite = true;
      return [{ who: 'role/guest/heart', clip: 'draws' }];
    }
    return [
      { who: 'beam/light', to: { scaleX: 1 - 0.09 * modest, opacity: 255 - 22 * Math.max(0, modest) }, meanwhile: true },
      ...(isRight
        ? [
            { who: isLeft ? 'sleeve1' : 'sleeve2', clip: 'grabs', meanwhile: true },
            { wait: 0.6 },
            { who: `dropNode/${isLeft ? 'item1' : 'item2'}/icon`, to: { x: isLeft ? -480 : 480 }, seconds: 0.4, ease: 'quadIn' as const },
          ]
        : []),
    ];
  }

  /** The next rail comes when the hand is gone: it isn't after what hangs there. */
  protected override async roleStep(step: Step, isRight: boolean): Promise<void> {
    await super.roleStep(step, isRight);
    if (isRight) await this.wait(0.5);
  }

  private async gameEnd() {
    this.end.active = true;
    showOnly(this.end, this.isfail ? '1' : '0');
    const guest = this.find(`${this.isfail ? 1 : 0}/roleNode`).add(clone(this.find('role/guest')));
    guest.x = 0;
    // Whoever was only passed by has this from the light, and shines with it.
    Object.assign(guest.at('heart'), { active: this.isFavourite, scale: 0.6 });
    // On the other end of the train he hides neither the old man's envelope nor who speaks.
    guest.at('passenger').x = 148;
    const she = guest.at('hero');
    if (this.isfail) {
      await this.perform([
        { who: '1/queue', says: lines.packet },
        { who: she, facing: 'right', pose: 'receive', mood: 'love' },
        { who: '1/bride', says: lines.here },
      ]);
      this.lose();
      return;
    }
    await this.perform([
      // At last it is hers.
      { who: '0/bride', mood: 'love', wait: 1.2 },
      { who: '0/light', to: { x: 20, opacity: 0 }, seconds: 0.8, meanwhile: true },
      { who: '0/bride', mood: 'puzzled', meanwhile: true },
      { who: '0/mc', shown: true, from: { x: 500, y: 0 }, seconds: 0.8, sound: 'lv306_1_3' },
      { who: '0/disco', clip: 'fadeIn', meanwhile: true },
      { who: '0/mc/star', says: lines.mine },
      ...['guest1', 'guest2', 'guest3', 'guest4', 'bride'].map((who) => ({ who: `0/${who}`, wears: { extras: ['shades'] }, wait: 0.16 }) as const),
      // The plug is beside her.
      { who: she, pose: 'point', mood: 'smug' },
      { who: '0/bride', mood: 'bored', says: lines.off },
    ]);
    await this.finale({ on: '0/poster', cast: 'all' });
    this.win();
  }
}
