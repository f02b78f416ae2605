import { game, middle, type Node, type Point, register, type Touch } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { isInside } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { Cue } from 'kits/story/cues';
import { StoryLevel } from 'kits/story/StoryLevel';
import { onTap } from 'kits/story/taps';
import { OPENING, titlelist } from './lines';

/** Above this there is only sky. */
const SKY = 340;
/** A finger that rests for so long sees the money lie there: letting go of it is no tap any more. */
const RESTS = 0.4;

/** A village with nothing to see: money buys it no new things, only new names. */
export class Level_77_61 extends StoryLevel {
  override music = 'lv77_61_bgm';
  override wrongTries = {
    father: [
      { who: 'father', mood: 'love', strikes: 'think', sound: 'lv77_61_write' },
      { who: 'father', mood: 'smug', strikes: 'point' },
    ] as const,
    neighbour: [{ who: 'neighbour', mood: 'love', clip: 'jelly', sound: 'lv77_61_count' }] as const,
  };
  private fell: Point = { x: 0, y: 0 };
  private since = 0;

  override async play() {
    const money = this.find('clicknode');
    money.on('touchStart', () => Object.assign(this, { since: game.time }), this);
    money.on('touchEnd', ({ point }: Touch) => Object.assign(this.fell, this.node.toLocal(point)), this);
    money.on('touchEnd', (touch: Touch) => this.fetch(touch), this);
    this.onMiss(money, (refusing) => (refusing ? this.photograph(refusing) : this.eat()));
    onTap(money, this, () => this.show(), { sound: '' });
    this.guide('purse', { to: 'checknode/1' });
    void this.say('father', titlelist[OPENING]);
    await this.allFilled();
    this.decide('won');
    await this.settled();
    await this.perform([
      { who: 'di', shown: false },
      { who: 'di_1', from: { y: -60 }, meanwhile: true },
      { who: 'gate', look: 'neon', how: 'jelly', sound: 'lv77_61_neon', meanwhile: true },
      { who: 'party', shown: true, wait: 1.6 },
    ]);
    await this.poster('home');
    this.win();
  }

  /** The places that nobody has paid for yet. */
  private get shabby(): readonly Node[] {
    return this.find('checknode').children.filter((one) => one.the(LevelTargetItem).takes > 0);
  }
  /** Whoever only taps a shabby place sees how the money gets there; whoever taps the money, where it may go. A finger that rests on a place has money for it. */
  private show(): void {
    const at = this.node.toWorld(this.fell);
    const { shabby } = this;
    const touched = shabby.find((one) => isInside(one, at));
    const place = touched ?? (isInside(this.find('purse'), at) ? shabby.at(-1) : null);
    if (touched && game.time - this.since >= RESTS) this.pay(touched);
    else if (place) this.guide('purse', { to: place });
  }
  private pay(place: Node): void {
    this.node.the(Belated).bring(this.find('clicknode'), place, { taken: middle(this.find('purse').worldBox()) });
  }
  /** Whoever pulls a shabby place to the money has some brought there. */
  private fetch({ startPoint, point, state }: Touch): void {
    const purse = this.find('purse');
    if (state !== 'lifted' || !isInside(purse, point) || isInside(purse, startPoint)) return;
    const place = this.shabby.find((one) => isInside(one, startPoint));
    if (place) this.pay(place);
  }
  /** At a place that is famous already, more money is one more thing to take a picture of. */
  private photograph({ name }: Node): unknown {
    const place = Number(name);
    return place && this.perform({ who: `visitor${place - 1}`, clip: 'jump', sound: 'lv77_61_camera' });
  }
  /** Money that lies about is eaten, or flies away. The gate shows for a moment what it will be when all else is paid for. */
  private eat(): Promise<void> {
    const { x, y } = this.fell;
    if (isInside(this.find('gate'), this.node.toWorld(this.fell)))
      return this.perform({ who: 'gate', seems: 'neon', how: 'jelly', sound: 'lv77_61_neon' });
    const pig: Node = this.find('pig');
    if (y < SKY) Object.assign(pig, { x, y: y - 40 });
    const meal: readonly Cue[] = [
      { who: pig, clip: 'popIn', sound: 'lv77_61_eat' },
      { who: pig, clip: 'jelly' },
      { who: pig, clip: 'popOut' },
    ];
    const theft: readonly Cue[] = [
      { who: 'crow', shown: true, to: { x: 440 }, seconds: 1.4, sound: 'lv316_crow' },
      { who: 'crow', shown: false, to: { x: -420 }, seconds: 0 },
    ];
    return this.perform(y < SKY ? meal : theft);
  }
}
register({ Level_77_61 });
