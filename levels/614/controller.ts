import { link, type Node, register, Sprite } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { StoryLevel } from 'kits/story/StoryLevel';
import { AudioManager } from 'services';
import { cross, startled } from './drawings';
import { leveltextdata, TASK } from './lines';
import { bedded, beds, groping, refusals, supper } from './reactions';

const GOAL = 10;

/** Ten piglets sleep anywhere, only not in the sty. When all of them snore, there is one bed left on the farm. */
export class lv614_LevelCtrl extends StoryLevel {
  override wrongTries = refusals;
  override timeUp = [() => this.wakeAll(), ...supper];
  /** The piglets, in a barrow. */
  target = link();
  plan = 0;

  override async play() {
    AudioManager.setMusicVolume(0.4);
    this.onDrop(this.target, (place) => this.onpointevent(place));
    this.onMiss(this.target, (refusing, piglet) => this.stayAwake(refusing, piglet));
    this.guide(this.target, { to: 'cart' });
    this.pointPanelAtNext();
    await this.input.during(this.say('father', leveltextdata[TASK]));
  }

  private async onpointevent(place: Node): Promise<void> {
    this.plan += 1;
    const asleep = this.perform(beds[place.name] ?? []);
    if (this.plan < GOAL) return this.pointPanelAtNext();
    this.tellPanel('CLOSESETTIME');
    await Promise.all([asleep, this.perform(groping)]);
    await this.perform(bedded);
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
  private pointPanelAtNext(): void {
    const free = Object.keys(beds).find((bed) => this.find(bed).the(LevelTargetItem).interactable);
    this.pointPanelAt(this.target, free);
  }

  /** Wider awake than before, and thirsty, or dripping wet. A sleeper only turns over. */
  private async stayAwake(refusing: Node | null, piglet: Node): Promise<void> {
    piglet.the(Sprite).picture = (refusing ? cross : startled) ?? null;
    if (!refusing || refusing.name === 'pond') await this.perform({ who: piglet.at('thirst'), clip: 'thirst', sound: 'lv614_drop' });
    else if (refusing.name in beds) await this.perform({ who: refusing.child('asleep') ?? 'mask', clip: 'wobble', sound: 'lv614_snore' });
  }
  private wakeAll(): void {
    for (const piglet of this.target.children) piglet.active = true;
  }
}
register({ lv614_LevelCtrl });
