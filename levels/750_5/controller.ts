import type { Figure } from 'art/components';
import type { Node, Point, Touch } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { StoryLevel } from 'kits/story/StoryLevel';
import { Pair } from 'kits/swap/Pair';
import { awake, lost, won } from './ending';
import { Parcel } from './Parcel';
import { type Delivery, deliveries, type Taker } from './parcels';

/** Seconds from the helicopter to the ground, on the left and on the right. */
const FALLS = { box1: 7.4, box2: 5.5 } as const;
/** Seconds more in which somebody looks from one bowl to a tree that glows. */
const THINKS = 3;
/** From the tree's stem to the end of its leaves, and to the end of the coin on its top, which the leaves don't reach. */
const LEAVES = 86;
const [TOP, LEAVES_TOP] = [30, 225];
/** A finger that goes so far up or down has pulled at something. */
const PULL = 60;
const SIDES = ['left', 'right'] as const;
const FIGURES: Readonly<Record<Taker, string>> = { xiaohai: 'xiaohai/girl', nvren: 'nvren/mother' };
const both = (mood: Figure['mood']): Reaction => Object.values(FIGURES).map((who) => ({ who, mood }));

/** Parcels fall on two people who can change places, and each parcel is for one of them. */
export class lv750_5_LevelCtrl extends StoryLevel {
  /** What is falling now. */
  private gameCount = 0;
  private readonly arrived: Record<Taker, Set<Delivery>> = { nvren: new Set(), xiaohai: new Set() };
  private readonly refused = new Set<Delivery>();
  private readonly praised = new Set<Delivery>();
  /** Somebody has found out what a tap does. */
  private hasSwapped = false;
  /** One bowl has become two. */
  private isDouble = false;

  override async play() {
    this.find('field').on('touchStart', this.TouchStart, this);
    this.find('field').on('touchEnd', this.bring, this);
    this.onTap('flower', (touch) => {
      if (this.delivery?.what === 'noodles') return;
      // Beside its leaves, and above them, somebody's feet are meant.
      const { x, y } = this.find('flower').toLocal(touch.point);
      if (x > LEAVES || (x > TOP && y > LEAVES_TOP)) this.TouchStart(touch);
      else void this.dropCoin();
    });
    for (const name of ['box1', 'box2']) this.find(name).on('reached', (taker: Node) => this.checkTrigger(name, taker), this);
    for (const delivery of deliveries) {
      this.teach(delivery);
      await this.drop(delivery);
      this.gameCount += 1;
    }
    await this.silence();
    await this.gameOver();
  }

  private get delivery(): Delivery {
    return deliveries[this.gameCount] as Delivery;
  }
  private parcel(name: string): Parcel {
    return this.find(name).the(Parcel);
  }

  /** Below a parcel of her own nobody is told to go away. */
  private teach({ box, for: takers }: Delivery): void {
    if (this.hasSwapped) return;
    if (takers.includes(this.below(box))) this.hideGuide();
    else this.guide('middle', { hint: 'gudie', until: 'told', thenPanel: false });
  }
  private below(box: string): Taker {
    const pair = this.find('pair').the(Pair);
    return pair.on(box === 'box1' ? 'left' : 'right').name as Taker;
  }
  private async drop({ box, what, wishes }: Delivery): Promise<void> {
    for (const who of ['nvren', 'xiaohai'] as const) {
      const wish = this.find(`${who}/name/wish`);
      wish.active = who in wishes;
      void this.perform({ who: wish.at('load'), look: wishes[who] ?? null });
    }
    if (what === 'quilt')
      void this.perform([
        { who: 'snow', shown: true },
        { who: 'nvren/mother', mood: 'weepy' },
        ...['xiaohai/fd1', 'nvren/fd2'].map((who) => ({ who, shown: true, meanwhile: true })),
      ]);
    const isLast = what === 'noodles';
    if (isLast) void this.perform({ who: 'flower', look: 'eager', how: 'jelly' });
    const asked = isLast ? this.tapped('flower').then(() => this.doubleItem()) : null;
    await this.perform({ who: 'copter', to: { x: this.find(box).x }, ease: 'sineInOut' });
    const landed = this.parcel(box).fall(what, FALLS[box]);
    if (asked) await this.share(asked);
    else await landed;
    await this.away(box);
  }
  /** Somebody may have the only bowl long before it is too late to ask for another one. */
  private async share(asked: Promise<void>): Promise<void> {
    await Promise.race([asked, this.wait(FALLS.box1 + THINKS)]);
    // Her tears and the tree that stirs tell some what to do: it is not too late yet.
    if (!this.isDouble) await Promise.race([asked, this.regret()]);
    this.decide(this.isWon ? 'won' : 'lost');
    if (!this.isDouble) return;
    const pair = this.find('pair').the(Pair);
    const hungry = SIDES.filter((side) => !this.arrived[pair.on(side).name as Taker].has(this.delivery));
    await Promise.all(hungry.map((side) => this.parcel(side === 'left' ? 'box1' : 'box2').fall('noodles', FALLS.box2)));
  }
  /** What nobody wants, a bear signs for. */
  private async away(box: string): Promise<void> {
    const { delivery } = this;
    if (delivery.for.some((who) => this.arrived[who].has(delivery))) return;
    // Whoever has set out for it in the last moment still gets it.
    const who = this.below(box);
    if (delivery.for.includes(who)) {
      this.deliver(box, who);
      return;
    }
    const [bear, parcel] = [this.find('bear'), this.find(box)];
    const { x } = parcel;
    await this.perform([
      { who: parcel, to: { x: bear.x, y: bear.y + 60, scale: 0.4 }, seconds: 0.7, ease: 'sineOut' },
      { who: 'bear', clip: 'jump', sound: 'lv306_8_11', meanwhile: true },
      // That was hers.
      ...delivery.for.map((one) => ({ who: FIGURES[one], mood: 'sad', meanwhile: true }) as const),
      { who: parcel, clip: 'popOut' },
    ]);
    // The next one falls where people stand.
    parcel.x = x;
  }

  private TouchStart(touch: Touch): void {
    // One thumb may hold the phone.
    touch.leaveRoom();
    if (this.input.isOpen) this.swap();
  }
  private swap(): void {
    if (!this.find('pair').the(Pair).swap()) return;
    this.hasSwapped = true;
    this.hideGuide();
    this.sound('lv516_change_role');
    // Both want the last bowl: no other place helps, but the tree does.
    if (this.delivery?.what === 'noodles' && !this.isDouble) void this.clip('flower', 'jelly');
  }
  /** Whoever pulls the bowl to the tree asks for a second one as well. */
  private bring(touch: Touch): void {
    if (!this.input.isOpen) return;
    const tree = this.find('flower');
    if (tree.holds(touch.point)) this.countsAsTap(tree);
    // A quick finger lifts while they are still on their way.
    if (this.joins(touch)) void this.wait(0.1).then(() => this.swap());
  }
  /** Whoever pulls a parcel down to the one it is for, or her up to it, has sent her away with the first touch: she comes back. */
  private joins({ startPoint, point }: Touch): boolean {
    const { delivery } = this;
    if (!delivery || !this.find(delivery.box).active) return false;
    const [from, to] = [startPoint, point].map((at) => this.find('pair').toLocal(at)) as [Point, Point];
    const way = delivery.box === 'box1' ? -1 : 1;
    if (Math.min(from.x * way, to.x * way) < 0 || Math.abs(from.y - to.y) < PULL) return false;
    return !delivery.for.includes(this.below(delivery.box));
  }
  private checkTrigger(box: string, taker: Node): void {
    const { delivery } = this;
    const who = taker.parent?.name as Taker;
    if (delivery.for.includes(who)) this.deliver(box, who);
    else if (!this.refused.has(delivery)) {
      this.refused.add(delivery);
      this.sound('lv_106_err');
      this.stir('wrong', taker);
      void this.clip(taker.parent as Node, 'shake');
    }
  }
  private deliver(box: string, who: Taker): void {
    const { delivery } = this;
    this.arrived[who].add(delivery);
    this.parcel(box).end();
    this.find(box).active = false;
    this.find(`${who}/name/wish`).active = false;
    this.sound('lv306_16_2');
    this.stir('right', who);
    void this.perform(delivery.does[who] ?? []);
    if (delivery.what === 'noodles' && !this.isDouble) void this.perform([...both('puzzled'), { who: 'flower', clip: 'jelly' }]);
    // Words about two bowls would hide the second one while it is still in the air.
    else if (!this.praised.has(delivery) && delivery.for.every((one) => this.arrived[one].has(delivery))) {
      this.praised.add(delivery);
      void this.say(FIGURES[delivery.for[0] as Taker], delivery.says);
    }
  }

  /** He has no signal, but he has heard that. */
  private async dropCoin() {
    const [coin, tree, he] = [this.find('coin'), this.find('flower'), this.find('nanren')];
    void this.clip(tree, 'wobble');
    if (coin.active) return;
    this.find('camp').add(coin);
    Object.assign(coin, { active: true, x: tree.x + 70, y: tree.y + 170, scale: 1 });
    await this.perform({ who: coin, to: { y: tree.y + 12 }, ease: 'bounceOut', sound: 'lv316_money' });
    const from = coin.placeIn(he);
    Object.assign(he.add(coin), from);
    await this.perform([
      { who: coin, to: { x: 0, y: 110, scale: 0.6 }, seconds: 0.3, ease: 'quadIn' },
      { who: coin, shown: false },
    ]);
  }

  /** Money is no use here, but its tree is: it makes two of one. */
  private doubleItem(): void {
    this.isDouble = true;
    this.sound('lv316_money');
    void this.perform([...both('love'), { who: 'flower', clip: 'jelly' }]);
  }

  private lacks(who: Taker): boolean {
    return deliveries.some((one) => one.what !== 'noodles' && one.for.includes(who) && !this.arrived[who].has(one));
  }
  private get isWon(): boolean {
    return this.isDouble && !this.lacks('xiaohai') && !this.lacks('nvren');
  }
  /** One sees what somebody has never got, and whom nobody has asked for more. */
  private async regret(): Promise<void> {
    for (const [who, has] of Object.entries(this.arrived)) {
      const missed = deliveries.find((one) => one.for.includes(who as Taker) && !has.has(one));
      if (!missed) continue;
      const wish = this.find(`${who}/name/wish`);
      void this.perform([
        { who: wish.at('load'), look: missed.what },
        { who: wish, clip: 'popIn', meanwhile: true },
        { who: FIGURES[who as Taker], mood: 'crying' },
      ]);
    }
    if (!this.isDouble) void this.clip('flower', 'jelly');
    await this.wait(2);
  }
  private async gameOver(): Promise<void> {
    const { isWon } = this;
    if (!isWon && this.isDouble) await this.regret();
    await this.blackout();
    this.find('camp').active = false;
    this.find(isWon ? 'mapWin' : 'mapFail').active = true;
    if (this.isDouble && this.lacks('xiaohai') && !this.lacks('nvren')) void this.perform(awake);
    await this.perform(isWon ? won : lost);
    if (isWon) await this.finale({ on: 'poster', cast: 'all' });
    if (isWon) this.win();
    else this.lose();
  }
}
