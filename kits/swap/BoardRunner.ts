import { Figure } from 'art/components/Figure';
import { type Box, clone, distance, holds, link, middle, type Node, Particles, type Point, type Touch } from 'engine';
import type { Way } from 'kits/drag/Swipes';
import type { Reaction } from 'kits/story/cues';
import type { Guidance } from 'kits/story/Guide';
import { LastMove } from 'kits/story/LastMove';
import { StoryLevel, type Who } from 'kits/story/StoryLevel';
import { AudioManager, type End } from 'services';
import { Board } from './Board';
import { type Clothes, type Offer, type Side, type Step, withMore } from './offers';

const SIDES = ['left', 'right'] as const;
/** A finger that goes to somebody misses the middle by so much, at most. */
const AIMED = Math.PI / 6;
/** How far from its middle a thing is still touched, sideways and upwards, in its widths: it hangs on a plate that is a little larger. */
const AROUND = 0.62;
const wayOf = (from: Point, to: Point): number => Math.atan2(to.y - from.y, to.x - from.x);

/** Boards with two things come down a road, and swipes decide who takes what. The swipes are felt on `TouchNode`. */
export abstract class BoardRunner extends StoryLevel {
  dropNode = link(Board);
  TouchNode = link();
  /** The boards, in the order in which they come. */
  steps: readonly Step[] = [];
  /** Seconds until the first of them has come, at the least: whoever meets it has just read what to do, or what is said meanwhile. */
  first = 6;
  /** Heard when a board is met in the right way, or in the wrong one. */
  right = 'lv306_16_2';
  wrong = 'lv_106_err';
  /** Follows each mistake for which the board has no reaction of its own. */
  mistake: Reaction = [];
  /** After so many mistakes the next one ends it at once. Without a number it goes on to the last board, and a single one is remembered. */
  forgives: number | null = null;

  gamestep = 0;
  /** Mistakes so far. */
  errcount = 0;
  /** Lost; it stays so to the end. */
  isfail = false;
  /** No board comes any more. */
  isgameover = false;
  /** Not between two boards: a late swipe is meant for neither. */
  protected takesSwipes = false;

  override load(): void {
    super.load();
    Object.assign(this.node.get(LastMove) ?? {}, { isRoad: true });
  }

  /** The player swipes. */
  protected abstract swiped(way: Way, touch?: Touch): void;
  /** Did they meet the board in the right way? */
  protected abstract isRight(step: Step): boolean;
  /** They take what they have met. */
  protected abstract roleStep(step: Step, isRight: boolean): Promise<void>;

  /** From now on swipes count, and a hand shows how. Settles with the first touch, which takes the hand away, or leaves it there until a board has come. */
  ready({ until = 'touch' }: Pick<Guidance, 'until'> = {}): Promise<void> {
    const { TouchNode, steps } = this;
    if (steps[0]) this.dropNode.showAfar(steps[0]);
    TouchNode.on('swipe', (way: Way, touch?: Touch) => this.takesSwipes && this.swiped(way, touch), this);
    this.takesSwipes = true;
    TouchNode.on('touchStart', () => this.input.isOpen && AudioManager.playEffect(AudioManager.audioName.BUTTON), this);
    // Whoever only taps, or creeps, is shown once more how to get something.
    TouchNode.on('slow', (touch: Touch) => this.takesSwipes && this.crept(touch), this);
    this.showSwipe(until);
    // A swipe may have begun on a thing that lies over it.
    return new Promise((resolve) => {
      for (const type of ['touchStart', 'swipe']) TouchNode.onNext(type, resolve, this);
    });
  }
  protected crept(_touch: Touch): void {
    this.showSwipe();
  }
  /** Whoever drags a thing from the board down to somebody wants them to have it, wherever the finger goes on its way: from which side, and to whom? */
  protected pulled({ startPoint, point }: Touch, takers: readonly Figure[]): { side: Side; taker: Figure } | null {
    const side = this.sideAt(startPoint);
    const off = ({ node }: Figure): number => Math.abs(wayOf(startPoint, point) - wayOf(startPoint, middle(node.worldBox())));
    const [taker] = [...takers].sort((a, b) => off(a) - off(b));
    return side && taker && off(taker) < AIMED ? { side, taker } : null;
  }
  /** Or they drag somebody up to a thing. */
  protected carried({ startPoint, point }: Touch, takers: readonly Figure[]): { side: Side; taker: Figure } | null {
    const taker = takers.find(({ node }) => holds(node.worldBox(), startPoint));
    const off = (side: Side): number =>
      Math.abs(wayOf(startPoint, point) - wayOf(startPoint, middle(this.dropNode.item(side).at('icon').worldBox())));
    const side: Side = off('left') < off('right') ? 'left' : 'right';
    return taker && off(side) < AIMED ? { side, taker } : null;
  }
  /** Each thing has its half of the board: whoever begins beside its drawing, above it or on its name means it, too. Below that stands somebody from whom a swipe may begin. */
  private sideAt(point: Point): Side | null {
    const [left, right] = SIDES.map((side) => this.dropNode.item(side).at('icon').worldBox()) as [Box, Box];
    const half = distance(middle(left), middle(right)) / 2;
    const isOn = (box: Box): boolean => Math.abs(point.x - middle(box).x) < half && point.y >= box.y && point.y <= box.y + box.height + half / 2;
    return isOn(left) ? 'left' : isOn(right) ? 'right' : this.thingAt(point);
  }
  /** Which of the two things is touched there, or its name below it? Somebody who looks out between them is neither. */
  protected thingAt(point: Point): Side | null {
    const isOn = (side: Side): boolean => {
      const item = this.dropNode.item(side);
      const icon = item.at('icon').worldBox();
      const { x, y } = middle(icon);
      const plate = item.child('plate');
      return Math.max(Math.abs(point.x - x), Math.abs(point.y - y)) < icon.width * AROUND || (!!plate?.active && holds(plate.worldBox(), point));
    };
    return SIDES.find(isOn) ?? null;
  }
  protected showSwipe(until: Guidance['until'] = 'touch'): void {
    const { TouchNode } = this;
    this.guide(TouchNode.at('from'), { to: TouchNode.at('to'), hint: TouchNode.child('gudiehint') ?? undefined, until });
  }
  /** From now on the panel's own finger may come. */
  protected closegudie(): void {
    this.hideGuide();
    this.tellPanel('SWITCHGUIDEHINT', true);
  }

  /** Board after board; settles when the last one has been answered, or when it is all over. */
  async RunGame(): Promise<void> {
    while (this.gamestep < this.steps.length && !this.isgameover) {
      const step = this.steps[this.gamestep] as Step;
      this.dropNode.fill(step);
      this.takesSwipes = true;
      await this.approach(step);
      this.takesSwipes = false;
      this.closegudie();
      const isRight = this.isRight(step);
      if (!isRight) this.errcount += 1;
      if (this.errcount > (this.forgives ?? 0)) this.isfail = true;
      this.sound(isRight ? this.right : this.wrong);
      this.stir(isRight ? 'right' : 'wrong', this.dropNode);
      void this.perform(this.changes(isRight));
      const taken = this.roleStep(step, isRight);
      if (this.isfail && this.forgives !== null) this.isgameover = true;
      if (this.isgameover || step === this.steps.at(-1)) this.settle();
      await taken;
      await this.react(this.answerTo(step, isRight));
      this.gamestep += 1;
    }
  }
  /** The last board is met. */
  private settle(): void {
    const { outcome } = this;
    if (outcome) this.decide(outcome);
    else this.tellPanel('CLOSESETTIME');
  }
  /** How it ends when the last board is met; null if something else can still change that. */
  protected get outcome(): End | null {
    return this.isfail ? 'lost' : 'won';
  }
  protected override useful(): readonly Node[] {
    return this.takesSwipes ? [this.TouchNode] : super.useful();
  }
  /** What a step, right or wrong, changes in the picture around them. It goes on while the next board comes; `gamestep` and `errcount` tell how far it is. */
  protected changes(_isRight: boolean): Reaction {
    return [];
  }
  protected answerTo({ ifRight = [], ifWrong = this.mistake }: Step, isRight: boolean): Reaction {
    return isRight ? ifRight : ifWrong;
  }
  /** Nobody can swipe meanwhile. */
  private async react(reaction: Reaction): Promise<void> {
    if (reaction.length) await this.input.during(this.perform(reaction));
  }
  /** The board comes, and is gone when its things are taken. */
  protected async approach({ seconds = this.dropNode.seconds }: Step): Promise<void> {
    await this.dropNode.dropNodemvoe(this.gamestep ? seconds : Math.max(this.first, seconds));
    void this.dropNode.leave();
  }

  /** The board waits for as long as this thing is held. */
  protected waitsFor(thing: Who): void {
    const node = this.find(thing);
    node.on('lifted', () => this.dropNode.pause(), this);
    node.on('released', () => this.dropNode.resume(), this);
  }

  /** Both things have passed somebody by, who doesn't laugh at that like those who only watch. */
  protected startle(figure: Figure): void {
    void this.perform({ who: figure.node, feels: 'shocked' });
  }

  /** Somebody wears what they got as well, and shows what they think of it. */
  protected take(
    figure: Figure,
    { wears = {}, brings, hides, joke = [] }: Offer,
    { isRight, mood }: { isRight: boolean; mood: Figure['mood'] },
  ): void {
    const beside = figure.node.parent;
    const guest = brings === undefined ? null : beside?.child(brings);
    const gone = hides === undefined ? null : beside?.child(hides);
    Object.assign(figure, withMore(figure, wears), { mood });
    void this.clip(figure, isRight ? 'jelly' : 'shake');
    if (isRight) beside?.child('sparks')?.the(Particles).restart();
    if (guest) void this.clip(guest, 'popIn');
    if (gone) gone.active = false;
    if (!isRight) void this.perform(joke);
  }
  /** Puts a copy of somebody there, with all that they wear. */
  protected createrole(figure: Figure, parent: Who): Figure {
    const node = this.find(parent).add(clone(figure.node));
    Object.assign(node, { x: 0, y: 0, scaleX: Math.abs(node.scaleX) });
    return node.the(Figure);
  }
  protected prepare(figure: Figure, ...clothes: readonly (Clothes | undefined)[]): void {
    for (const one of clothes) if (one) figure.prepare(withMore(figure, one));
  }
}
