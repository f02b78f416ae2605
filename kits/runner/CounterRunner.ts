import { onRoad } from 'art/components/spots';
import { Track } from 'art/components/Track';
import { colour } from 'art/components/ui/caption';
import { TONES, type Tone } from 'art/palette';
import { clone, distance, game, holds, type Node, Particles, type Touch, tween } from 'engine';
import { SLIP } from 'kits/drag/Belated';
import type { Reaction } from 'kits/story/cues';
import { LastMove } from 'kits/story/LastMove';
import type { Line } from 'kits/story/lines';
import { StoryLevel, type Who } from 'kits/story/StoryLevel';
import { RandomUtils } from 'services';
import { burst, flyNumber } from './burst';
import { CounterSign } from './CounterSign';
import { LANE, PACE } from './depth';
import { GatePlate, type Offer, type Offers, SIDES, type Side } from './GatePlate';
import { type Fall, LevelFallItem } from './LevelFallItem';
import { ProgressPill } from './ProgressPill';
import { Steered } from './Steered';
import { type Bounds, bandOf, reckon, type Sum, written } from './sums';
import { shuffled, typesOf } from './waves';

export interface ItemType extends Sum {
  /** The name of its `Falling` in the scene. */
  readonly prename: string;
  /** Who throws it; else it comes out of the distance. */
  readonly from?: string;
  /** What happens when it is caught, beside the sum, and when it has got away. What somebody only feels at that passes by itself. */
  readonly does?: Reaction;
  readonly misses?: Reaction;
}

/** What the hero is within a band of the counter. */
export interface Band {
  readonly becomes: Reaction;
  /** Said when it is reached for the first time. */
  readonly says?: Line;
}

/** Where things stand that show what will come; the hero is at 1. */
const SAMPLE = 2.2;
/** Where nobody beside the road can be seen any more. */
const BEYOND = 560;
/** Seconds. Whoever lets go sooner has only tapped, or swiped. */
const TAP = 0.4;

/** A hero is steered down a road. What is caught changes a counter, and after each wave so does one of two gates. */
export abstract class LevelCtrl_CounterRunner extends StoryLevel {
  /** What falls. */
  itemdata: readonly ItemType[] = [];
  /** How many of each type there are in each wave. */
  gameitemlist: readonly (readonly number[])[] = [];
  /** Seconds from one to the next. */
  droptime = 1;
  fall: Fall = { speed: 300, triggey1: -500, triggey2: -650 };
  /** Where they pass the hero, from the middle of the road. */
  poslist: readonly number[] = [LANE, -LANE, 0];

  /** The gates after each wave. */
  levelplatedata: readonly Offers[] = [];
  /** Seconds until gates reach the hero. */
  platetime = 3;
  /** The gate that takes a hero in the middle. */
  middle: Side | null = null;
  /** Chance says which gate stands on which side. */
  isShuffled = false;

  weightcount = 0;
  bounds: Bounds = {};
  /** Which way of the counter is good news? */
  wants: 'more' | 'less' | 'both' = 'more';
  /** Canvas units between the box that catches and what is seen of the hero: there he gets what he wants, and is spared the rest. */
  overlap = 30;
  /** Rising limits between the bands of the counter, and what the hero is in each of them. */
  lvdata: readonly number[] = [];
  /** A limit itself belongs to the band above it. */
  isReached = false;
  bands: readonly Band[] = [];

  /** Heard when the counter changes for the better or for the worse, and at each gate if that has a sound of its own. */
  better = 'lv306_16_2';
  worse = 'lv_106_err';
  passes = '';

  /** Plates that have passed. */
  gamestep = 0;
  /** Nothing counts any more. */
  isgameove = false;
  /** The band that the counter is in. */
  rolelv = 0;
  private readonly reached = new Set<number>();
  protected hasDecided = false;
  private stop: (() => void) | null = null;
  /** When a thumb took the hero. */
  private since = 0;

  /** What the sign over the hero says. */
  protected abstract counted(value: number): { text: string; tone?: Tone };
  /** Is it won, if nothing changes any more? */
  protected abstract get isWon(): boolean;

  get hero(): Node {
    return this.find('map/role');
  }
  get plate(): GatePlate {
    return this.find('map/plate').the(GatePlate);
  }

  override load(): void {
    super.load();
    Object.assign(this.node.get(LastMove) ?? {}, { isRoad: true });
    this.find('map/dropNode').on('caught', this.triggeitem, this);
    this.find('map/dropNode').on('escaped', this.escape, this);
    for (const event of ['steered', 'released']) this.hero.on(event, () => this.tellPanel('CLOSEGUIDE'), this);
    this.teachHolding();
    // Only the clock ends it on the road: then nothing comes any more.
    this.node.on('ended', () => this.isgameove || game.cover(this.find('map'), this.node.at('ui/xx'), 'ring out'), this);
    this.rolelv = this.band();
    this.updataKg();
    this.showProgress();
  }

  protected override useful(): readonly Node[] {
    return this.hero.the(Steered).enabled ? [this.hero] : super.useful();
  }

  /** From now on the hero can be steered, and a hand shows how. Settles with the first touch. */
  ready(): Promise<void> {
    this.hero.the(Steered).enabled = true;
    this.showHolding();
    return new Promise((resolve) => this.hero.onNext('taken', resolve, this)).then(() => this.tellPanel('SWITCHGUIDEHINT', true));
  }
  private showHolding(): void {
    this.guide('map/role/grip', { to: 'map/aside', hint: 'gudiehint', until: 'told' });
  }
  /** Whoever only taps is shown once more how to steer, until they have held the hero for once, or the first gates have passed. */
  private teachHolding(): void {
    let knows = false;
    const take = (): void => {
      this.since = game.time;
      // Later the hand may show something else.
      if (this.find('gudiehint').active) this.hideGuide();
    };
    const letGo = (): void => {
      knows ||= game.time - this.since >= TAP;
      if (!knows && !this.gamestep && !this.isgameove) this.showHolding();
    };
    this.hero.on('taken', take, this);
    this.hero.on('released', letGo, this);
  }

  /** As `ready`, but nothing comes before somebody holds the hero: until then one thing of each kind stands on the road. Where the first mistake is the last, `isFirm`: a tap is not enough. */
  protected async held({ isFirm = false } = {}): Promise<void> {
    const kinds = [this.itemdata.find(({ calc }) => calc !== '-'), this.itemdata.find(({ calc }) => calc === '-')];
    const samples = kinds.flatMap((kind, i) => (kind ? this.sample(kind.prename, i ? 1 : -1) : []));
    await this.ready();
    if (isFirm) await this.grasped();
    for (const sample of samples)
      tween(sample)
        .to(0.3, { opacity: 0 })
        .call(() => sample.destroy());
  }
  /** Somebody holds the hero already, and doesn't let go at once. */
  private grasped(): Promise<void> {
    return new Promise((resolve) => {
      const begin = (): void => this.once(resolve, TAP);
      this.hero.on('taken', begin, this);
      this.hero.on('released', () => this.cancel(resolve), this);
      begin();
    });
  }
  private sample(prename: string, side: -1 | 1): Node {
    const thing = this.find('map/far').add(clone(this.find(`map/temp/${prename}`)));
    return Object.assign(thing, onRoad(side, SAMPLE));
  }

  /** People beside the road tell what this is about, while the hero can be steered already. They leave with the first touch, or when all is said, and speak on from beyond the edge. */
  protected async tell(story: Reaction, ...tellers: readonly Who[]): Promise<void> {
    const taken = new Promise<void>((resolve) => this.hero.onNext('taken', () => resolve(), this));
    await Promise.race([taken, this.perform(story)]);
    for (const teller of tellers.map((who) => this.find(who))) tween(teller).to(0.8, { x: Math.sign(teller.x || 1) * BEYOND }, 'quadIn');
  }

  /** How fast the road goes by: as fast as things come, or not at all. */
  protected set pace(distance: number) {
    this.find('map/road').the(Track).speed = distance;
    // No words hide what comes.
    this.find('map/ahead').active = distance > 0;
    const wake = this.hero.at('wake').the(Particles);
    if (distance) wake.restart();
    else wake.stop();
  }
  /** Nobody steers any more, nothing counts, and the road stands: for an ending. */
  halt(): void {
    this.hero.the(Steered).enabled = false;
    this.settle();
    this.pace = 0;
  }

  /** From now on nothing counts. */
  protected settle(): void {
    this.isgameove = true;
    this.decide(this.isWon ? 'won' : 'lost');
  }

  /** The move that decides is seen: nobody is drawn back from it to the middle, through the post of a gate. */
  private settleHere(): void {
    const steered = this.hero.the(Steered);
    steered.stays = true;
    this.settle();
    steered.stays = false;
  }

  /** Waves and plates in turn, as long as there is something to offer, or until the counter has decided. */
  async RunGame(): Promise<void> {
    this.pace = PACE;
    const decided = new Promise<void>((resolve) => Object.assign(this, { stop: resolve }));
    await Promise.race([this.run(), decided]);
  }
  private async run(): Promise<void> {
    for (let offers = this.offers(); offers; offers = this.offers()) {
      await this.createlevel(this.wave());
      if (this.hasDecided) return;
      await this.dropNodemvoe(offers);
      if (this.hasDecided) return;
      await this.rest();
      this.gamestep += 1;
      this.showProgress();
    }
  }
  /** Is it won or lost for certain, whatever still comes? Asked after each change of the counter, and when something has got away. */
  protected isSure(): boolean {
    return false;
  }
  /** The gates of this step; null ends the run. */
  protected offers(): Offers | null {
    return this.levelplatedata[this.gamestep] ?? null;
  }
  /** The types of what falls in this step. */
  protected wave(): readonly number[] {
    return typesOf(this.gameitemlist[this.gamestep] ?? []);
  }
  /** Between a plate and the next wave. */
  protected async rest(): Promise<void> {}

  private showProgress(): void {
    const { gamestep, levelplatedata } = this;
    const pill = this.find('map').child('progressText')?.the(ProgressPill);
    if (pill) pill.text = `剩余事件： ${gamestep}/${levelplatedata.length}`;
  }

  /** Things of these types fall in any order; settles when the next one would begin. */
  async createlevel(types: readonly number[]): Promise<void> {
    for (const type of shuffled(types)) {
      if (this.hasDecided) return;
      this.createitem(type);
      await this.wait(this.droptime);
    }
  }
  private createitem(type: number): void {
    const { prename, from, does = null, misses = null, ...sum } = this.itemdata[type] as ItemType;
    const thing = clone(this.find(`map/temp/${prename}`));
    const thrower = from === undefined ? null : this.find(from);
    const lane = this.poslist[RandomUtils.getRandomInt(0, this.poslist.length - 1)] ?? 0;
    if (thrower) void this.clip(thrower, 'jelly');
    // What comes later lies behind.
    this.find('map/far')
      .add(thing, 0)
      .attach(LevelFallItem, {
        ...{ ...sum, does, misses, lane, fall: this.fall, from: thrower },
        ...{ road: this.find('map/dropNode'), rect: this.hero.at('rect'), beside: this.isSought(sum) ? this.overlap : 0 },
      });
  }

  /** Two gates come, and the one on the hero's side counts. */
  async dropNodemvoe({ left, right, between = 0 }: Offers): Promise<void> {
    const { hero, plate } = this;
    const isTurned = this.isShuffled && RandomUtils.getRandomInt(0, 1) === 1;
    // Where there is a free way between them, whoever lets go means that one.
    const swiped = between ? null : this.swipeTo;
    hero.on('released', this.sendTo, this);
    if (swiped) hero.on('released', swiped, this);
    await plate.come(isTurned ? { left: right, right: left, between } : { left, right, between }, this.platetime);
    hero.off('released', this.sendTo, this);
    if (swiped) hero.off('released', swiped, this);
    if (this.hasDecided) return;
    const side = Math.abs(hero.x) > between ? (hero.x > 0 ? 'right' : 'left') : this.middle;
    if (side) await this.pass(side);
    else this.passBetween();
    const isLast = this.gamestep === this.levelplatedata.length - 1;
    if (isLast) this.settleHere();
    await plate.leave();
    if (!isLast) hero.the(Steered).lead(0);
  }
  /** Whoever taps a gate wants to go through that one: nobody has to hold the hero there. */
  private sendTo({ point, startPoint, target }: Touch): void {
    if (target === this.hero || distance(point, startPoint) > SLIP) return;
    const side = SIDES.find((one) => holds(this.plate.gate(one).worldBox(), point));
    if (side) this.sendThrough(side);
  }
  private sendThrough(side: Side): void {
    this.hero.the(Steered).lead(side === 'left' ? -LANE : LANE);
  }
  /** Whoever swipes to one side wants to go through the gate there. */
  private swipeTo({ point, startPoint }: Touch): void {
    const way = point.x - startPoint.x;
    const { x } = this.find('map').toLocal(point);
    if (game.time - this.since < TAP && Math.abs(way) > SLIP && way * x > 0 && Math.abs(x) > LANE / 2)
      this.hero.the(Steered).lead(Math.sign(x) * LANE);
  }
  /** The hero was in the middle, and neither gate counts. */
  protected passBetween(): void {
    this.sound(this.worse);
  }
  protected async pass(side: Side): Promise<void> {
    // Nobody drives through the post between them.
    if (!this.hero.x) this.sendThrough(side);
    const offer = this.plate.take(side);
    this.sound(this.passes || this.soundOf(offer));
    this.caldweight(offer);
    await this.change(offer);
  }
  /** What a gate makes of the hero; the road goes on meanwhile. */
  protected async change({ becomes }: Offer): Promise<void> {
    if (becomes) void this.perform(becomes);
  }

  private triggeitem(item: LevelFallItem): void {
    if (this.hasDecided) return;
    const { node, does } = item;
    const isWanted = this.isWanted(item);
    this.tellPanel('CLOSEGUIDE');
    this.sound(this.soundOf(item));
    flyNumber(written(this.worth(item)), this.hero.at('body'), colour(TONES[this.toneOf(item)].dark));
    this.caldweight(item);
    if (does) void this.reply(does);
    this.stir(isWanted ? 'right' : 'wrong', this.hero);
    void this.clip(this.hero.at('body'), isWanted ? 'jelly' : 'shake');
    if (isWanted) burst(node.at('air/item'), this.find('map/effnode'));
    if (isWanted) node.destroy();
    else void this.clip(node, 'wobble').then(() => node.destroy());
  }
  private escape({ misses }: LevelFallItem): void {
    if (this.isgameove) return;
    if (misses) void this.reply(misses);
    this.judge();
  }
  private soundOf(sum: Sum): string {
    return this.isWanted(sum) ? this.better : this.worse;
  }
  /** The colour of its number. */
  protected toneOf(sum: Sum): Tone {
    return this.isWanted(sum) ? 'green' : 'red';
  }
  /** What changes nothing is no mistake. */
  private isWanted(sum: Sum): boolean {
    const change = reckon(this.weightcount, sum) - this.weightcount;
    return this.wants === 'both' || (this.wants === 'more' ? change >= 0 : change <= 0);
  }
  /** Does he reach for it? */
  protected isSought(sum: Sum): boolean {
    return this.isWanted(sum);
  }

  /** What a sum does by now. */
  protected worth(sum: Sum): Sum {
    return sum;
  }
  caldweight(sum: Sum): void {
    if (this.isgameove) return;
    this.weightcount = reckon(this.weightcount, this.worth(sum), this.bounds);
    this.updataKg();
    this.judge();
  }
  private judge(): void {
    if (this.isgameove || !this.isSure()) return;
    this.hasDecided = true;
    this.settleHere();
    // What still comes is for nobody.
    for (const node of [this.plate.node, this.find('map/far'), this.find('map/dropNode')]) tween(node).to(0.5, { opacity: 0 });
    this.stop?.();
  }
  private updataKg(): void {
    const sign = this.find('weightcountui');
    Object.assign(sign.the(CounterSign), this.counted(this.weightcount));
    void this.clip(sign, 'beat');
    const band = this.band();
    if (band === this.rolelv) return;
    this.rolelv = band;
    this.updataRole(band);
  }
  private band(): number {
    return bandOf(this.lvdata, this.weightcount, { reached: this.isReached });
  }
  /** The counter has come to another band. */
  protected updataRole(band: number): void {
    const { becomes, says } = this.bands[band] ?? {};
    if (becomes) void this.perform(becomes);
    if (says && !this.reached.has(band)) void this.say('hero', says);
    this.reached.add(band);
  }
}
