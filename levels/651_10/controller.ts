import { link, type Point, type Touch } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Draggable } from 'kits/drag/Draggable';
import { HITS, type Hit } from 'kits/drag/hits';
import type { Way } from 'kits/drag/Swipes';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import type { Turn } from 'kits/swap/LaneHero';
import type { Offer, Side, Step } from 'kits/swap/offers';
import { LevelCtrl_SwipeChoice } from 'kits/swap/SwipeChoice';
import { lines } from './lines';
import { steps } from './steps';

/** The rouge comes off. */
const unmasked: Reaction = ['guard', 'girl', 'aunt'].flatMap((who) => [
  { who: `puff_${who}`, clip: 'popIn', sound: 'lv651_10_puff', meanwhile: true },
  { who: `1/${who}`, wears: { skin: 'zombie', sewn: [] }, mood: 'laughing', wait: 0.25 },
  { who: `puff_${who}`, clip: 'fadeOut', meanwhile: true },
]);

/** A clock held to his chest, or a heart: hollow, they belong together. */
const hollow: Reaction = [
  { who: 'hero', feels: 'puzzled', sound: '110_4_8', meanwhile: true },
  { who: 'item1/icon', clip: 'jelly', meanwhile: true },
  { who: 'item2/icon', clip: 'jelly' },
];

/** So far below a thing its basket reaches. */
const BASKET = 80;
/** Whoever puts the one into the basket of the other means the same. */
const joins: Hit = (thing, target, { x, y }) => HITS.boxes(thing, target) || HITS.finger(thing, target, { x, y: y + BASKET });

/** Seen from a thing. Whoever takes hold of its basket means the thing, too. */
const inBasket = ({ x, y }: Point): boolean => Math.abs(x) < 138 && y < 0 && y > -190;

/** Seconds until a thing lies in its basket again. */
const BACK = 0.3;

/** Somebody without a pulse is made a living person, on the way to lunch with her parents. */
export class lv651_10_LevelCtrl extends LevelCtrl_SwipeChoice {
  override steps = steps;
  override turns = { bump: [{ who: 'hero', strikes: 'tipHat' as const }] };
  override wrongTries: Answers = { hero: [hollow] };
  /** Whoever went without doesn't laugh. */
  override mistake: Reaction = [{ who: 'hero', mood: 'sad' }];
  /** Before their door. */
  end = link();
  /** The clock is in the heart. */
  lastFlag = false;

  override async play() {
    await this.input.during(this.enters());
    void this.ready();
    await this.RunGame();
    this.role.roleMove('middle');
    await this.wait(1);
    await this.gameEnd();
  }
  private async enters() {
    await this.perform([{ who: this.role.node, to: { x: 0 }, seconds: 1 }]);
    Object.assign(this.figure, { move: 'totter', facing: 'right' });
    await this.say(this.figure, lines.alive);
    void this.clip('wish', 'popOut');
  }

  /** Flies know who is dead. The fewer are left, the better he walks. */
  protected override changes(isRight: boolean): Reaction {
    const alive = this.gamestep + 1 - this.errcount;
    this.figure.move = alive < 3 ? 'totter' : alive < 6 ? 'stroll' : 'groove';
    const fly = this.find('flies').children.find(({ active }) => active === isRight);
    return fly ? [{ who: fly, clip: isRight ? 'fadeOut' : 'popIn' }] : [];
  }

  private get isLast(): boolean {
    return this.gamestep === steps.length - 1;
  }
  /** Below an empty heart he knocks on his chest, which is still hollow. */
  protected override swiped(way: Way, touch?: Touch): void {
    const { lane } = this.role;
    const isEmpty = this.isLast && !this.lastFlag;
    const isFlung = isEmpty && !!touch && this.isFlungOver(way, touch);
    if (isFlung) this.once(() => this.node.the(Belated).bring(this.find('item2/icon'), this.find('item1/icon')), BACK);
    // He is needed on the left, where the heart is.
    if (!isFlung) super.swiped(way, touch);
    else if (way === 'left') super.swiped(way);
    if (isEmpty && !isFlung && this.role.lane !== lane) void this.reply(hollow);
  }
  /** Whoever flicks the one thing towards the other means both of them. */
  private isFlungOver(way: Way, { startPoint }: Touch): boolean {
    return this.thingAt(startPoint) === (way === 'left' ? 'right' : 'left');
  }
  protected override thingAt(point: Point): Side | null {
    const isIn = (side: Side): boolean => inBasket(this.dropNode.item(side).at('icon').toLocal(point));
    return super.thingAt(point) ?? (['left', 'right'] as const).find(isIn) ?? null;
  }
  /** Whoever only taps there needs no lesson in swiping yet. */
  protected override crept(touch: Touch): void {
    if (this.isLast && !this.lastFlag) void this.reply(hollow);
    else super.crept(touch);
  }
  /** The last board comes twice: until the heart has its clock, and then with both. */
  protected override async approach(step: Step) {
    if (!this.isLast) return super.approach(step);
    const [heart, clock] = [this.find('item1/icon'), this.find('item2/icon')];
    // Until now all boards wanted swipes. Whoever soon brings the two together never sees it.
    const teach = (after: number): void => this.guide(clock, { to: heart, after, until: 'told' });
    for (const one of [heart, clock]) {
      one.reach = inBasket;
      one.on('lifted', this.hideGuide, this);
      one.on('released', () => teach(2), this);
      this.waitsFor(one);
    }
    const plan = { hits: joins, hitSound: 'lv651_10_mag', refusedBy: [this.figure.node] } as const;
    const want = (side: Side): void => {
      this.send(side);
      void this.reply(hollow);
    };
    const deafen = [this.onTap(heart, () => want('left')), this.onTap(clock, () => want('right'))];
    // The heart around the clock is as good as the clock in the heart.
    const around = this.dropped(heart, clock, { ...plan, after: 'back' }).then(() => {
      clock.active = false;
    });
    const passes = super.approach({ ...step, seconds: 11 });
    // In place of a hand that swipes, for whoever has missed the board before.
    teach(5);
    await Promise.race([passes, this.dropped(clock, heart, plan), around]);
    this.hideGuide();
    // From now on a thumb that begins there swipes.
    heart.get(Draggable)?.remove();
    for (const stop of deafen) stop();
    if (clock.active) return;
    this.lastFlag = true;
    this.find('item3').active = true;
    // It isn't his yet, and whoever has just joined them may think that all is done.
    const isHis = this.role.lane === step.side;
    if (!isHis) this.showSwipe();
    this.role.node.on('turn', (turn: Turn) => turn === step.side && this.dropNode.hurry(2), this);
    await this.dropNode.dropNodemvoe(isHis ? 4 : 8);
    void this.dropNode.leave();
  }
  protected override isRight(step: Step): boolean {
    return super.isRight(step) && (!this.isLast || this.lastFlag);
  }
  /** An empty heart is no help. */
  override taken(step: Step): Offer | null {
    return this.isLast && !this.lastFlag ? null : super.taken(step);
  }

  private async gameEnd() {
    await this.blackout();
    this.end.active = true;
    this.find(this.isfail ? 'end/2' : 'end/1').active = true;
    const guest = this.createrole(this.figure, 'end/role');
    Object.assign(guest, { pose: 'bow', mood: 'happy' });
    await this.perform({ who: 'end/role', from: { x: 210 } });
    if (this.isfail) {
      Object.assign(guest, { pose: 'offer', mood: 'crying' });
      // Only flies comfort him, and one sees him cry.
      guest.node.at('butterfly').active = false;
      guest.node.at('kulian').active = true;
      await this.say('2/aunt', lines.cold);
      this.lose();
      return;
    }
    // Bowed, he would hide his face behind his heart.
    await this.wait(0.4);
    guest.pose = 'stand';
    await this.say(guest, lines.hello);
    await this.perform([
      { who: guest.node.at('susSocks'), clip: 'rings', sound: 'lv651_10_ring' },
      { who: guest.node, mood: 'scared', strikes: 'plead', sound: '110_4_8' },
      { wait: 0.6 },
      ...unmasked,
      { who: '1/aunt', says: lines.tired },
    ]);
    await this.blackout();
    this.find('home').active = true;
    Object.assign(this.createrole(this.figure, 'home/place'), { pose: 'wave', hold: 'poultry-leg', mood: 'laughing' });
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
