import { type Figure, Track } from 'art/components';
import { held } from 'art/figure';
import { type Bubble, distance, holds, link, type Node, TOUCH_EVENTS, type Touch } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { feelOn } from 'kits/drag/nearby';
import type { Way } from 'kits/drag/Swipes';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { write } from 'kits/story/write';
import type { Step } from 'kits/swap/offers';
import { LevelCtrl_SwapPair } from 'kits/swap/SwapPair';
import { lines } from './lines';
import { steps, warm } from './steps';

/** What the last board brings. */
const [KETTLE, POOL] = ['dropNode/item1/icon', 'dropNode/item2/icon'] as const;
/** Where it was let go tells whether that was wrong. */
const QUIETLY = { misses: 'home', missSound: '' } as const;

/** Short enough for its threads to end above the words. */
const mop = held('mop', 96);

/** Canvas units: whoever moves less has only tapped. */
const TAP = 40;

/** Whoever has to mind the luggage finds somebody else for it, and joins them. */
const bathes: Reaction = [
  { who: 'end/girl', mood: 'smug', pose: 'hips', wait: 0.5 },
  { who: 'end/girl', pose: 'jump', mood: 'laughing', to: { x: 40, y: -140 }, seconds: 0.4, ease: 'quadOut', sound: 'lv316_step' },
  { who: 'end/girl', shown: false },
  { who: 'stand-in', clip: 'popIn', meanwhile: true },
  { who: 'splash', shown: true, sound: '300_ef_waterfade', meanwhile: true },
  { who: 'bather', mood: 'laughing', meanwhile: true },
  { who: 'bather2', mood: 'laughing', meanwhile: true },
  { who: 'swimmer', clip: 'popIn' },
];

/** He wants to the beach and she into the snow, and their luggage has got mixed up. */
export class LevelCtrl_110_5 extends LevelCtrl_SwapPair {
  override steps = steps;
  override mistake: Reaction = [
    { who: 'minder', pose: 'sitGasp', mood: 'shocked', meanwhile: true },
    { who: 'mother', says: lines.lolly },
    { who: 'father', says: lines.winter },
    { who: 'minder', pose: 'sit', mood: 'bored', meanwhile: true },
  ];
  end = link();
  /** Hot water has come into the empty pool. */
  isSpecial = false;

  override async play() {
    const isEager = await this.touchedDuring(this.startAnim(), this.TouchNode, 'swipe');
    const touched = this.ready({ until: 'told' });
    // Whoever has swiped while she still spoke doesn't have to do it again.
    if (isEager) this.swiped('right');
    else await touched;
    await this.RunGame();
    await this.wait(1);
    await this.gameEnd();
  }

  private async startAnim() {
    await this.say('startScene/girl', lines.mixedUp);
    void this.clip('startScene', 'fadeOut');
  }

  private get isLast(): boolean {
    return this.gamestep === steps.length - 1;
  }
  private get thoughts(): Node[] {
    return this.rolesNode.members.map((one) => one.at('name'));
  }

  protected override async approach(step: Step) {
    for (const [i, thought] of this.thoughts.entries()) {
      showOnly(thought, 0);
      (this.rolesNode.figures[i] as Figure).mood = 'calm';
    }
    if (this.isLast) this.offerKettle();
    await super.approach(step);
    // From now on it belongs to whoever stands below it.
    if (this.isLast) for (const thing of [KETTLE, POOL]) this.find(thing).get(Draggable)?.remove();
  }
  /** The kettle comes to the pool, or the pool to the kettle. As long as somebody holds one of them, all the luggage waits. */
  private offerKettle() {
    const [kettle, pool] = [this.find(KETTLE), this.find(POOL)];
    // Whoever takes the suitcase or the name on it means what lies in there.
    feelOn(kettle, [this.find('dropNode/stove')]);
    feelOn(pool, [this.find('dropNode/case')]);
    // Whoever has both standing right doesn't swipe from one to the other: however quick it was, it was thrown there.
    const thrownTo = (place: string) => ({
      isThrown: ({ point }: Touch): boolean => this.rolesNode.side === 'right' && holds(this.find(place).worldBox(), point),
    });
    const poured = this.dropped(kettle, ['dropNode/case', 'dropNode/belowCase'], { ...QUIETLY, ...thrownTo('dropNode/case') });
    const filled = this.dropped(pool, ['dropNode/stove', 'dropNode/belowStove'], {
      ...QUIETLY,
      ...thrownTo('dropNode/stove'),
      after: 'back',
      isSecret: true,
    });
    void Promise.race([poured, filled]).then(() => this.SpecialEvent());
    for (const [thing, other] of [
      [kettle, pool],
      [pool, kettle],
    ] as const) {
      this.handsDown(thing);
      // Whoever only taps one of them sees what it goes with.
      thing.on('touchEnd', ({ startPoint, point }: Touch) => distance(startPoint, point) < TAP && this.clip(other, 'jump'), this);
      thing.on('lifted', () => this.halt(), this);
      thing.on('released', () => this.goOn(), this);
    }
  }
  /** The belt stands still, and the board on it. */
  private halt(): void {
    this.dropNode.pause();
    this.find('map').the(Track).speed = 0;
  }
  private goOn(): void {
    this.dropNode.resume();
    this.find('map').the(Track).speed = 0.45;
  }
  /** The child takes none of it. */
  private isHers({ point }: Touch): boolean {
    return holds(this.find('minder').worldBox(), point);
  }
  protected override swiped(way: Way, touch?: Touch): void {
    // However quickly it is offered to her.
    if (touch && this.isLast && this.thingAt(touch.startPoint) && this.isHers(touch)) void this.clip('minder', 'shake');
    else super.swiped(way, touch);
  }
  /** Taken down to one of them it is luggage like all the rest. */
  private handsDown(thing: Node) {
    let finger: Touch | null = null;
    const hold = (touch: Touch) => {
      finger = touch;
    };
    const miss = (missed: Bubble) => {
      const isOnIt = !!finger && holds(thing.worldBox(), finger.startPoint);
      // Away from each other they can't mean that: it is a swipe like all others.
      const isSwipe = !!finger && (finger.point.x - finger.startPoint.x) * (thing === this.find(POOL) ? 1 : -1) > TAP;
      // She shakes her head by herself.
      if (!finger || (isOnIt && (this.isHers(finger) || (!isSwipe && !this.pulled(finger, this.rolesNode.figures)))))
        return this.perform({ who: thing, clip: 'shake', sound: this.wrong });
      missed.stop();
      return this.swiped('down', finger);
    };
    thing.on('touchStart', hold, this);
    thing.on('missed', miss, this);
  }
  private SpecialEvent() {
    this.isSpecial = true;
    this.find(KETTLE).active = false;
    const pool = this.find(POOL);
    pool.get(Draggable)?.remove();
    // Swipes may begin there again.
    for (const type of TOUCH_EVENTS) pool.off(type, undefined, this);
    write(this.find('dropNode/item1/lbl'), '空了');
    write(this.find('dropNode/item2/lbl'), '热池子');
    void this.perform({ who: 'dropNode/icon1', clip: 'popIn', sound: '300_ef_waterfade' });
    void this.finish();
  }
  protected override swapped(): void {
    super.swapped();
    // Whoever goes on doing what the hand shows brings both back.
    this.hideGuide();
    if (this.isSpecial) void this.finish();
  }
  /** Who has done all that the last board asks for doesn't wait for it. If only the two stand wrong, a hand shows that, and there is time for it. */
  private async finish(): Promise<void> {
    if (this.rolesNode.side === 'right') {
      this.goOn();
      this.dropNode.hurry(2);
      return;
    }
    this.showSwipe('told');
    this.halt();
    await this.wait(3);
    this.goOn();
  }

  protected override isRight(step: Step): boolean {
    return super.isRight(step) && (!this.isLast || this.isSpecial);
  }
  protected override async roleStep(step: Step, isRight: boolean) {
    for (const thought of this.thoughts) showOnly(thought, isRight ? 1 : 2);
    await super.roleStep(this.isSpecial ? warm : step, isRight);
    if (this.isLast && !isRight) await this.input.during(this.lament());
  }
  private async lament() {
    if (!this.isSpecial) await this.say('mother', this.rolesNode.side === 'right' ? lines.tea : lines.dry);
    await this.say('father', lines.months);
  }

  private async gameEnd() {
    if (this.isfail) {
      // Nobody is pleased with anything any more: one wrong suitcase, and he sweats and she freezes.
      for (const thought of this.thoughts) showOnly(thought, 2);
      await this.perform([
        { who: 'minder', pose: 'sit', mood: 'sad', meanwhile: true },
        { who: 'father', hold: null, wears: { hold: { R: mop } }, mood: 'sad', clip: 'jelly', meanwhile: true },
        { who: 'mother', mood: 'happy', says: lines.home },
      ]);
      await this.wait(1);
      this.lose();
      return;
    }
    await this.blackout();
    this.end.active = true;
    await this.say('end/girl', lines.spring);
    await this.perform(bathes);
    void this.perform({ who: 'guard', clip: 'jump' });
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
