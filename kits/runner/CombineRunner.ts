import type { Tone } from 'art/palette';
import { type Node, type Point, type Touch, tween } from 'engine';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { showOnly } from 'kits/story/looks';
import { BubbleAt } from 'kits/story/Speech';
import { Comes } from './Comes';
import { LevelCtrl_CounterRunner } from './CounterRunner';
import { LANE } from './depth';
import { type Offer, type Offers, SIDES, type Side } from './GatePlate';
import type { LevelFallItem } from './LevelFallItem';
import { Steered } from './Steered';
import type { Sum } from './sums';
import { REACH } from './TugBoard';
import { typesOf } from './waves';

/** Both halves of the last offer stay where thumbs reach them and nobody stands before them. */
const STOPS = 1.5;
const WAITS = 1.8;
/** So long before the decision a hero who stands between them brings them together: what he says then hides nothing of it. */
const JOINS = 0.8;
/** Whoever reaches for the last two when the hero has just gone to one of them isn't too late. */
const GRACE = 0.6;
const APART = { left: -245, right: 245 } as const;

/**
 * One counter pulls two ways, red above zero and blue below, and either way is good if the hero goes far enough.
 * The last two gates must not be passed: a tap makes one of them, or a thumb that takes the hero between them.
 */
export abstract class LevelCtrl_CombineRunner extends LevelCtrl_CounterRunner {
  override wants = 'both' as const;
  override middle = 'left' as const;
  override isShuffled = true;
  override platetime = 4;
  override better = '110_4_7';
  override passes = 'lv516_76_kp';
  /** To either side of zero. */
  goal = 900;
  /** The last two are not one yet. */
  isfail = true;
  /** The hero has taken one of the last two for himself. */
  protected hasChosen = false;
  /** Where a thumb has taken the hero since the last two came: to neither of them. */
  private isBetween = false;
  /** To taps on the last two gates; each ends that. */
  private readonly listening: (() => void)[] = [];
  /** What becomes of a hero who comes to the gates after they were made one. */
  abstract merged: Reaction;

  /** What the nurse says beside the road, while the hero can be steered already. */
  abstract story: readonly [Line, Line];
  /** The last pictures: "won" and "lost" of the node "end". The winner sits on "chair", and speaks from its "voice" if there is one. */
  abstract success: Reaction;
  abstract failure: Reaction;
  /** What can still come to either side. */
  private readonly coming: Partial<Record<Sum['calc'], number>> = {};

  override load(): void {
    for (const wave of this.gameitemlist) for (const type of typesOf(wave)) this.expect(this.itemdata[type]);
    for (const plate of this.gates) for (const side of SIDES) this.expect(plate[side]);
    // It is told before the counter changes.
    for (const event of ['caught', 'escaped']) this.find('map/dropNode').on(event, (item: LevelFallItem) => this.expect(item, -1), this);
    super.load();
  }
  /** The last plate counts for nobody who wins. */
  private get gates(): readonly Offers[] {
    return this.levelplatedata.slice(0, -1);
  }
  private expect(sum?: Sum, times = 1): void {
    if (sum) this.coming[sum.calc] = (this.coming[sum.calc] ?? 0) + times * sum.num;
  }
  /** Neither end can be reached any more: nobody has to play on for a loss. Whoever has chosen is at the end anyway, and says what has become of him. */
  protected override isSure(): boolean {
    const { coming, goal, hasChosen, isfail, weightcount } = this;
    return isfail && !hasChosen && weightcount + (coming['+'] ?? 0) < goal && weightcount - (coming['-'] ?? 0) > -goal;
  }

  protected override get isWon(): boolean {
    return !this.isfail && Math.abs(this.weightcount) >= this.goal;
  }

  override async play() {
    const [before, after] = this.story;
    void this.tell(
      [
        { who: 'teller', says: before, sound: '110_4_6' },
        { who: 'teller', says: after },
      ],
      'teller',
    );
    await this.held();
    await this.RunGame();
    this.halt();
    await this.silence();
    await this.gameEnd(this.isWon);
  }

  private async gameEnd(isWon: boolean): Promise<void> {
    const end = this.find('end');
    if (isWon) await this.blackout();
    end.active = true;
    showOnly(end, isWon ? 'won' : 'lost');
    if (isWon) {
      const [chair, hero] = [this.find('chair'), this.find('hero')];
      chair.add(this.find('rider'));
      hero.the(BubbleAt).place = chair.child('voice') ?? hero;
    }
    await this.perform(isWon ? this.success : this.failure);
    if (isWon) this.win();
    else this.lose();
  }

  protected override counted(value: number) {
    return value < 0 ? ({ text: `仙气：${value}`, tone: 'sky' } as const) : ({ text: `妖气：${value}`, tone: 'red' } as const);
  }
  /** The star on the board goes along. */
  override caldweight(sum: Sum): void {
    super.caldweight(sum);
    const pull = Math.max(-1, Math.min(1, this.weightcount / this.goal));
    tween(this.find('pull')).to(0.4, { x: -REACH * pull }, 'backOut');
  }
  protected override toneOf({ calc }: Sum): Tone {
    return calc === '+' ? 'red' : 'blue';
  }
  /** Either colour is good, but whoever has begun with one dodges the other. */
  protected override isSought({ calc }: Sum): boolean {
    return calc === '+' ? this.weightcount >= 0 : this.weightcount <= 0;
  }
  /** Nothing counts after the merger. */
  protected override worth(sum: Sum): Sum {
    return this.isfail ? sum : { ...sum, num: 0 };
  }

  override async dropNodemvoe(offers: Offers): Promise<void> {
    if (this.gamestep === this.levelplatedata.length - 1) this.armMerger();
    await super.dropNodemvoe(offers);
  }
  protected override async pass(side: Side): Promise<void> {
    if (this.isfail && this.isBetween) void this.CombinePlate();
    if (!this.isfail) {
      void this.perform(this.merged);
      return;
    }
    const plate = this.gates[this.gamestep];
    for (const one of SIDES) this.expect(plate?.[one], -1);
    this.hasChosen = !plate;
    await super.pass(side);
  }
  protected override async change(offer: Offer): Promise<void> {
    if (!this.hasChosen) return super.change(offer);
    this.hero.the(Steered).enabled = false;
    await this.wait(GRACE);
    if (!this.isfail) {
      void this.perform(this.merged);
      return;
    }
    this.disarm();
    await super.change(offer);
    this.settle();
  }

  private armMerger(): void {
    this.platetime = 5;
    Object.assign(this.plate.node.the(Comes), { ends: STOPS, waits: WAITS });
    this.once(() => {
      this.pace = 0;
    }, this.platetime - WAITS);
    this.once(() => {
      // A thumb that rests on him says nothing by itself.
      if (this.hero.the(Steered).isHeld) this.seeWhere();
      if (this.isfail && this.isBetween && !this.hasDecided) void this.CombinePlate();
    }, this.platetime - JOINS);
    for (const side of SIDES) {
      const gate = this.plate.gate(side);
      gate.x = APART[side];
      this.listening.push(this.onTap(gate, () => this.CombinePlate()));
    }
    const joint = this.plate.node.at('joint');
    joint.active = true;
    void this.tapped(joint).then(() => this.CombinePlate());
    this.hero.on('steered', ({ point }: Touch) => this.mend(joint, point), this);
    // A tap on him where he has rolled to is over before anybody asks who holds him.
    this.hero.on('taken', this.seeWhere, this);
  }
  /** Nobody can make them one any more, and words may hang where they stood. */
  private disarm(): void {
    this.plate.node.at('joint').active = false;
    for (const stop of this.listening) stop();
  }
  /** Whoever still holds the hero takes him up to what is to be joined, or lets him stand below it, and means the same as with a tap there. */
  private mend(joint: Node, thumb: Point): void {
    this.seeWhere();
    if (joint.active && joint.holds(thumb)) void this.CombinePlate();
  }
  private seeWhere(): void {
    this.isBetween = Math.abs(this.hero.x) < LANE / 2;
  }
  /** From the tap on: nothing counts any more, so it is won or lost. */
  private async CombinePlate(): Promise<void> {
    this.isfail = false;
    this.settle();
    this.plate.node.at('joint').active = false;
    this.plate.stays = true;
    for (const side of SIDES)
      tween(this.plate.gate(side))
        .to(0.25, { x: Math.sign(APART[side]) * 60 }, 'quadIn')
        .to(0.5, { opacity: 0 });
    await this.wait(0.5);
    await this.clip(this.plate.node.at('item3'), 'popIn');
  }
}
