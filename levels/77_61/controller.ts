import { middle, type Node, type Point, register, type Touch } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { isInside } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { Cue } from 'kits/story/cues';
import { StoryLevel } from 'kits/story/StoryLevel';
import { onTap } from 'kits/story/taps';
import { OPENING, titlelist } from './lines';

/** Above this there is only sky. */
const SKY = 340;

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

  override async play() {
    const money = this.find('clicknode');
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
  /** Whoever only taps a shabby place sees how the money gets there; whoever taps the money, where it may go. */
  private show(): void {
    const at = this.node.toWorld(this.fell);
    const { shabby } = this;
    const place = shabby.find((one) => isInside(one, at)) ?? (isInside(this.find('purse'), at) ? shabby.at(-1) : null);
    if (place) this.guide('purse', { to: place });
  }
  /** Whoever pulls a shabby place to the money has some brought there. */
  private fetch({ startPoint, point, state }: Touch): void {
    const purse = this.find('purse');
    if (state !== 'lifted' || !isInside(purse, point) || isInside(purse, startPoint)) return;
    const place = this.shabby.find((one) => isInside(one, startPoint));
    if (place) this.node.the(Belated).bring(this.find('clicknode'), place, { taken: middle(purse.worldBox()) });
  }
  /** At a place that is famous already, more money is one more thing to take a picture of. */
  private photograph({ name }: Node): unknown {
    const place = Number(name);
    return place && this.perform({ who: `visitor${place - 1}`, clip: 'jump', sound: 'lv77_61_camera' });
  }
  /** Money that lies about is eaten, or flies away. */
  private eat(): Promise<void> {
    const { x, y } = this.fell;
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
