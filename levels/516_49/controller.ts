import type { Node } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import type { Cue, Reaction } from 'kits/story/cues';
import { LevelCtrl_Interrogation, type Side } from 'kits/suspects/Interrogation';
import { lines } from './lines';
import { aside, awake, lost, OPENING, refusals, won, wornOut } from './reactions';
import { roledata } from './trials';

const NAMES = ['left', 'right'] as const;
const SOUP = 2;

/** Two bears lie in one bed, and only one of them hibernates. */
export class lv516_49_LevelCtrl extends LevelCtrl_Interrogation {
  override wrongTries = refusals;
  override asides = { quilt: [aside], boy: awake };
  roledata = roledata;

  override async startAnim() {
    await this.perform(OPENING);
    this.guide('camera', { to: this.right, thenPanel: false });
    // A new bubble begins at once.
    for (const name of NAMES) {
      this.onTap(name, () => {
        const [thing] = this.toTry();
        // Nobody can be pointed out before he has been put to the test.
        if (thing) this.guide(thing, { to: name, thenPanel: false });
        else this.pointsOut();
        return this.clip(`${name}/bubble`, 'popIn');
      });
    }
    this.beckon({ 'hand/rect': { who: 'lefthand', clip: 'wobble' }, broadcast: { who: 'broadcast', clip: 'wobble' } });
  }

  /** Out into the snow, and another snowman; but whoever was asleep wants breakfast. */
  override accused(side: Side, isRight: boolean, trial: (typeof roledata)[number]): Reaction {
    const who = NAMES[side];
    const boy: Cue = {
      who: 'boy',
      hold: {},
      pose: isRight ? 'receive' : 'hide',
      mood: isRight ? 'laughing' : 'scared',
      clip: 'jump',
      meanwhile: true,
    };
    const [caught, woken] = side ? [lines.caughtHer, lines.wokenHer] : [lines.caught, lines.woken];
    const confesses = trial === roledata[SOUP] ? lines.saltAgain : caught;
    return [
      boy,
      ...(isRight && side ? [{ who: `prison/${this.plan}/right/hers`, shown: true }] : []),
      { who, look: isRight ? 'caught' : 'woken', clip: isRight ? 'jump' : 'shake', says: isRight ? confesses : woken },
      { who: 'boy', pose: 'receive', mood: 'cheeky' },
      () => this.pointsOut(6),
    ];
  }
  /** With an empty sledge there are only his paw and the horn left to try, and nobody sees that they can be. */
  private pointsOut(after = 0): void {
    const [spot] = this.useful();
    if (spot && !this.toTry().length) this.guide(spot, { after });
  }
  /** What is left on the sledge. */
  private toTry(): Node[] {
    return this.node.all(Draggable).flatMap(({ isRunning, node }) => (isRunning ? node : []));
  }

  override async ending(isWon: boolean) {
    await this.blackout();
    await this.perform(isWon ? won : lost);
    if (!isWon) return;
    void this.perform(wornOut);
    await this.finale({ on: 'poster', says: ['tanned', lines.success], cast: 'all' });
  }
}
