import { link, register } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { StoryLevel } from 'kits/story/StoryLevel';
import { leveldialogData, PLAN } from './lines';
import { allInBed, hammers, inSilk, knocks, LEAKS, listens, paid, refusals, scare, silence } from './reactions';

/** One night, one bed, eight coins: five ways in have to be shut, and there are seven temptations. */
export class lv623_LevelCtrl extends StoryLevel {
  override wrongTries = refusals;
  override asides = { window: knocks };
  override timeUp = allInBed;
  /** Her coins. */
  qian = link();
  /** Coins that are left, but for one. */
  index = 7;

  override async play() {
    this.onDrop('chuizi', () => this.perform(hammers));
    this.onDrop(this.qian, () => this.pay());
    // On the bed and on the floor there is nothing to pay for: she tells it, whatever it was.
    this.onStray(this.node, (thing) => this.refuse(thing, 'meizi'));
    this.onTap('guizimen', () => this.openCabinet());
    // Whoever pays for what is behind it sees first what that is.
    this.onMiss(this.qian, (place) => place === this.find('water') && this.openCabinet());
    for (const place of Object.keys(paid)) this.needs(place, this.qian, { who: place, clip: 'jelly' });
    this.needs('crack', 'chuizi', { who: 'spoon', clip: 'shake', sound: 'lv623_scrape' });
    this.beckon({ guizimen: { who: 'guizimen', clip: 'wobble' } }, 7);
    this.guide(this.qian, { to: 'floor', thenPanel: false });
    await this.say('meizi', leveldialogData[PLAN]);
  }
  private openCabinet(): void {
    this.find('water').the(LevelTargetItem).interactable = true;
    void this.perform({ who: 'guizimen', clip: 'fadeOut', sound: 'openBox' });
  }
  private async pay(): Promise<void> {
    this.index -= 1;
    if (this.index >= 0) return;
    const leak = LEAKS.find(([place]) => this.find(place).the(LevelTargetItem).takes > 0);
    this.decide(leak ? 'lost' : 'won');
    await this.settled();
    await this.gameoverAnim(leak);
  }

  private async gameoverAnim(leak?: (typeof LEAKS)[number]): Promise<void> {
    if (!leak) {
      await this.perform(silence);
      await this.poster('quiet');
      return this.win();
    }
    const [place, scene] = leak;
    if (place === 'water' && !this.find('pyjamas').the(LevelTargetItem).takes) await this.perform(inSilk);
    await this.perform([...listens, ...scene]);
    // Nobody comes in for water: she has called herself.
    if (place !== 'water') await this.perform(scare);
    this.lose();
  }
}
register({ lv623_LevelCtrl });
