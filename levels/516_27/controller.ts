import { link, register } from 'engine';
import { LevelCtrl_PairAssign } from 'kits/share/PairAssign';
import type { Who } from 'kits/story/StoryLevel';
import { blown, gifts, refusals } from './gifts';
import { lines } from './lines';
import { FLOURED } from './looks';

/** A sheep is tired of being counted, and a wolf of howling. They change shifts. */
export class lv516_27_LevelCtrl extends LevelCtrl_PairAssign {
  override gifts = {
    ...gifts,
    // Until then only the curlers can have gone to the wrong one.
    dryer: { ...gifts.dryer, does: [() => this.perform(this.isgamefaill ? blown.straight : blown.curly)] },
    curlers: { ...gifts.curlers, tempts: [() => this.keepsCurlers(), ...gifts.curlers.tempts] },
  };
  override wrongTries = refusals;
  /** Nothing else makes him sleep. */
  override refusing = ['father'];
  override asides = {
    wolfWish: [{ who: 'wolf', feels: 'love' }],
    sheepWish: [{ who: 'sheep', feels: 'love' }],
    queued: refusals.any,
    father: refusals.father,
  } as const;
  startScene = link();
  end = link();

  override async play() {
    void this.startAnim();
    void this.taken().then(() => this.clip(this.startScene, 'fadeOut'));
    // Whoever only taps the first thing is shown once more that it can be dragged, and to whom.
    this.onTap('jumper', () => this.guide('jumper', { to: this.role1Node, thenPanel: false }));
    await this.oneByOne();
    await this.gameEnds();
  }

  private async startAnim(): Promise<void> {
    if ((await this.say('sheep', lines.tired)) === 'heard') await this.disguise();
  }
  /** Flour was a first idea. Something better to wear lies there already. */
  private async disguise(): Promise<void> {
    if ((await this.say('wolf', lines.swap)) === 'replaced') return;
    void this.perform({ who: 'pateff', clip: 'puffs', sound: 'lv516_27_flour' });
    void this.perform({ who: 'wolf', wears: FLOURED, clip: 'jelly' });
    const heard = await this.say('wolf', lines.floured);
    await this.perform({ who: 'wolf', wears: { skin: 'tan' } });
    if (heard === 'heard') void this.say('wolf', lines.dress);
  }

  /** Only the wolf has something to say about the hurdle. Wherever else it is brought, that place answers, or the sheep in the queue. */
  override refuse(what: Who, on: Who = what): Promise<void> {
    const place = on === what ? this.find('queued') : this.find(on);
    return super.refuse(place === this.role1Node ? what : place, place);
  }

  /** She has put them away: whoever wants them back for the wolf touches her. */
  private keepsCurlers(): void {
    this.onTap('sheep', () => this.reply({ who: 'sheep', feels: 'smug', says: lines.keepsCurlers }));
  }

  private async gameEnds(): Promise<void> {
    await this.blackout();
    if (this.isgamefaill) {
      this.find('queue').active = true;
      await this.talk([
        ['half', lines.half],
        ['other', lines.queue],
      ]);
      this.lose();
      return;
    }
    this.end.active = true;
    await this.talk([
      ['sleeper', lines.counts],
      ['permed', lines.perming],
    ]);
    await this.perform([
      { who: 'howler', mood: 'smug', says: lines.sleep, meanwhile: true },
      { wait: 0.9 },
      { who: 'sleeper', mood: 'asleep', sound: 'lv516_27_snore', wait: 0.8 },
      { who: 'howler', mood: 'laughing', sound: 'lv516_27_howl', meanwhile: true },
      { who: 'howl', clip: 'popIn' },
    ]);
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
register({ lv516_27_LevelCtrl });
