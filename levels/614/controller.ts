/*
 * Runs level 614 from the first drag to the win. `play` first registers what happens on a drop and
 * on a miss, then waits until all beds are filled and plays the closing scenes in order. After
 * each filled bed the panel moves on to a free one.
 */
import { link, type Node, register, Sprite } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { StoryLevel } from 'kits/story/StoryLevel';
import { AudioManager } from 'services';
import { cross, startled } from './drawings';
import { leveltextdata, TASK } from './lines';
import { bedded, groping, refusals, supper } from './reactions';

/** Ten piglets sleep anywhere, only not in the sty. When all of them snore, there is one bed left on the farm. */
export class lv614_LevelCtrl extends StoryLevel {
  override wrongTries = refusals;
  override asides = { sty: refusals.sty, mother: refusals.mother };
  /**
   * `wakeAll` stands before the supper steps, so the piglets are switched on when those begin.
   */
  override timeUp = [() => this.wakeAll(), ...supper];
  /** The piglets, in a barrow. */
  target = link();

  override async play() {
    AudioManager.setMusicVolume(0.4);
    this.onDrop(this.target, (bed) => {
      this.pointPanelAtNext();
      this.onTap(bed, () => this.turnOver(bed));
    });
    this.onMiss(this.target, (refusing, piglet) => this.stayAwake(refusing, piglet));
    for (const { node: bed } of this.node.all(LevelTargetItem)) this.needs(bed, this.target, { who: bed, clip: 'jelly' });
    this.guide(this.target, { to: 'cart' });
    this.pointPanelAtNext();
    // Not awaited: the wait for the beds begins while the father is still speaking.
    void this.input.during(this.say('father', leveltextdata[TASK]));
    await this.allFilled();
    this.decide('won');
    // The groping starts while other things still settle; `bedded` has to wait for both.
    await Promise.all([this.settled(), this.perform(groping)]);
    await this.perform(bedded);
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
  private pointPanelAtNext(): void {
    // When no place is free, the panel stays where it pointed last.
    const free = this.node.all(LevelTargetItem).find(({ interactable }) => interactable);
    if (free) this.pointPanelAt(this.target, free);
  }

  private turnOver(bed: Node): Promise<void> {
    // A bed without an `after` child falls back to `mask`.
    return this.perform({ who: bed.child('after') ?? 'mask', clip: 'wobble', sound: 'lv614_snore' });
  }
  /** Wider awake than before, and thirsty, or dripping wet. A sleeper only turns over. */
  private async stayAwake(refusing: Node | null, piglet: Node): Promise<void> {
    piglet.the(Sprite).picture = (refusing ? cross : startled) ?? null;
    // A miss that hit nothing ends here too, with a startled face; the sty gets neither branch,
    // only the cross face.
    if (!refusing || refusing.name === 'pond') await this.perform({ who: piglet.at('thirst'), clip: 'thirst', sound: 'lv614_drop' });
    else if (refusing.get(LevelTargetItem)) await this.turnOver(refusing);
  }
  private wakeAll(): void {
    for (const piglet of this.target.children) piglet.active = true;
  }
}
register({ lv614_LevelCtrl });
