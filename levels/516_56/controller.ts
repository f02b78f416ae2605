import { Figure } from 'art/components';
import { type Box, clone, holds, link, type Point, type Touch } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { isThing, seenAt } from 'kits/story/seenAt';
import type { LaneHero, Turn } from 'kits/swap/LaneHero';
import { LevelCtrl_SwipeChoice } from 'kits/swap/SwipeChoice';
import { STOREY } from './drawings';
import { lines } from './lines';
import { steps } from './steps';

/** She doesn't fly with somebody who packs like that. */
const getsOff: Reaction = [
  { who: 'role/pack/grip', shown: false },
  { who: 'role/pack/mom', clip: 'popOut' },
  { who: 'momNode', shown: true, clip: 'popIn', sound: 'lv516_56_clang' },
  { who: 'momNode/gran', pose: 'sit', mood: 'angry', clip: 'shake', wait: 1 },
];

/** Seconds for which the last board waits when granny is on board. */
const RETURNS = 1.5;
/** And for who has fetched her first and has both things still to look at, or has only tapped her and is shown how she comes along. */
const CHOOSES = 3.5;

/** Until 小满 stands in another lane. */
const ARRIVES = 0.5;
/** Seconds within which a thumb has swiped. Who takes longer from granny to the rocket carries her. */
const SWIPED = 0.35;

/** A family goes to the moon, and forgets the one who can cook. */
export class lv516_56_LevelCtrl extends LevelCtrl_SwipeChoice {
  override steps = steps;
  override turns = {
    left: [{ who: 'role/pack', clip: 'hops' }],
    right: [{ who: 'role/pack', clip: 'hops' }],
    bump: [{ who: 'role/pack/kid', clip: 'shake', mood: 'scared' as const }],
  };
  /** All is said before the first board has come. */
  override first = 8;
  end = link();
  /** Granny has come along. */
  ismom = false;

  override get figure() {
    return this.find('role/pack/kid').the(Figure);
  }

  override async play() {
    void this.perform([
      { who: 'role/pack/kid', says: lines.all },
      { who: 'rocket/window', says: lines.pyjamas },
      { who: 'role/pack/kid', mood: 'shocked', says: lines.count },
    ]);
    void this.ready({ until: 'told' });
    this.role.node.onNext('turn', () => this.hideGuide(), this);
    // A swipe may begin on her, so she can't take the finger herself.
    this.TouchNode.on('touchStart', this.askGranny, this);
    this.TouchNode.on('touchEnd', this.carryGranny, this);
    // Nobody can fetch her and choose at the same time.
    this.waitsFor('momNode');
    await this.RunGame();
    if (this.outcome === 'won') {
      this.role.roleMove('middle');
      await this.say('role/pack/kid', lines.hold);
    } else if (this.ismom) await this.perform(getsOff);
    await this.blackout();
    await this.gameEnd();
  }

  protected override get outcome() {
    return this.ismom ? super.outcome : 'lost';
  }
  /** The floor beside her is the right lane. */
  private isAtGranny(point: Point): boolean {
    return !this.ismom && seenAt(this.find('momNode'), point, isThing) !== null;
  }
  private askGranny({ point, notes }: Touch): void {
    if (!this.isAtGranny(point)) return;
    void this.perform(this.isHushed());
    const { gamestep, role } = this;
    const { lane } = role;
    const places = [this.figure.node, this.find('aboard')].map((node) => node.worldBox());
    // Beside her stands 小满 herself, who may be meant.
    if (!places.some((place) => holds(place, point))) this.once(() => Object.assign(notes, { carried: { lane, gamestep, places } }), SWIPED);
  }
  /** Too early: 小满, who has taken that for a swipe, goes back to where she stood, and a hand shows what can be done now. */
  private carryGranny({ notes, state, point }: Touch): void {
    const carried = notes.carried as { lane: LaneHero['lane']; gamestep: number; places: Box[] } | undefined;
    if (!carried?.places.some((place) => holds(place, point)) || state !== 'lifted' || !this.input.isOpen) return;
    if (this.gamestep === carried.gamestep && this.role.lane !== carried.lane) this.role.roleMove(carried.lane);
    this.showSwipe();
  }
  /** Whoever taps granny sends nobody to that side. */
  protected override crept(touch: Touch): void {
    if (![touch.startPoint, touch.point].every((point) => this.isAtGranny(point))) super.crept(touch);
  }

  /** One storey up, and one number less. She has something to say each time, and each time something hisses. */
  protected override changes(): Reaction {
    const next = this.gamestep + 1;
    // The first two things hang in the picture from the start; the others are let down from above it.
    this.dropNode.from = 520;
    // Nobody laughs who has been forgotten.
    if (next === this.steps.length) return this.ismom ? [] : [{ who: 'momNode/gran', mood: 'sad', strikes: 'wave' }];
    return [
      { who: 'rocket', to: { y: 290 - next * STOREY }, seconds: 1.6, ease: 'quadInOut', meanwhile: true },
      { who: 'town', to: { y: -300 - next * 70 }, seconds: 1.6, meanwhile: true },
      ...(next === this.steps.length - 1 ? this.calls() : this.isHushed()),
    ];
  }
  private isHushed(): Reaction {
    return [{ who: 'momNode/gran', strikes: 'wave', meanwhile: true }, { wait: 0.5 }, { who: 'hiss', clip: 'hisses', sound: 'lv516_56_hiss' }];
  }
  /** The last chance: all light falls on her. */
  private calls(): Reaction {
    return [
      { who: 'momNode/gran', pose: 'cheer', mood: 'shocked' },
      // Whoever lifts her to the rocket wants her to fly, too.
      () => void this.dropped('momNode', ['role', 'aboard']).then(() => this.fetched()),
      () => void this.onTap('momNode', () => this.showWay()),
      // Let go on the floor: the hand shows whom she comes along with.
      () => this.onMiss('momNode', () => this.showWay()),
      () => this.role.node.on('turn', (way: Turn) => way === 'right' && this.seekGranny(), this),
      () => this.TouchNode.on('touchStart', this.touchKid, this),
      () => this.TouchNode.on('touchEnd', this.sendKid, this),
      { who: 'beam', shown: true, clip: 'fadeIn', meanwhile: true },
      { who: 'way', shown: true, clip: 'fadeIn', meanwhile: true },
      () => void this.clip('momNode/gran', 'hops'),
    ];
  }
  /** Whoever only taps her wants her to come as well: a hand shows how, and there is time for it. */
  private showWay(): void {
    if (this.ismom) return;
    this.guide('momNode', { to: 'role' });
    this.giveTime(CHOOSES);
  }
  /** Granny sits on that side: whoever sends 小满 over there may want to fetch her, and is shown how as soon as she has arrived. */
  private seekGranny(): void {
    if (this.ismom || this.role.lane !== 'right') return;
    this.giveTime(CHOOSES);
    this.once(() => this.role.lane === 'right' && this.showWay(), ARRIVES);
  }
  /** The same thumb has something to do yet. */
  private giveTime(seconds: number): void {
    this.dropNode.pause();
    this.cancel(this.goOn);
    this.once(this.goOn, seconds);
  }
  private readonly goOn = (): void => {
    const isInHand = !this.ismom && this.find('momNode').get(Draggable)?.isLifted;
    if (!isInHand) this.dropNode.resume();
  };
  private touchKid(touch: Touch): void {
    if (holds(this.figure.node.worldBox(), touch.point)) touch.notes.kidFrom = this.role.lane;
  }
  /** Whoever sends 小满 to her wants the same. She brings her back to where she stood: she was not sent below the other thing. */
  private sendKid({ notes, state, point }: Touch): void {
    const granny = this.find('momNode');
    const isThere = notes.kidFrom && state === 'lifted' && holds(granny.worldBox(), point);
    if (!isThere || this.ismom || !this.input.isOpen || granny.get(Draggable)?.isLifted) return;
    granny.active = false;
    this.role.roleMove(notes.kidFrom as LaneHero['lane']);
    this.sound('lv306_16_2');
    granny.bubble('dropped', this.role.node);
  }
  private fetched() {
    this.ismom = true;
    // It may still show how she comes along.
    this.hideGuide();
    this.sound('lv516_56_clang');
    // Over there she was for granny, not for the bed: what to take is still to be chosen.
    if (this.role.lane === 'right') this.role.roleMove('middle');
    if (this.role.lane === 'middle') {
      this.giveTime(CHOOSES);
      this.role.node.onNext('turn', this.goOn, this);
      this.once(this.remind, RETURNS);
    } else this.giveTime(RETURNS);
    for (const gone of ['beam', 'way']) this.find(gone).active = false;
    void this.perform([
      { who: 'role/pack/grip', shown: true, clip: 'popIn', meanwhile: true },
      { who: 'role/pack/mom', shown: true, clip: 'popIn' },
      { who: 'role/pack/kid', mood: 'angry' },
    ]);
  }

  /** With granny on board all seems done, but something is still to be chosen. A hand would swipe towards one of the two things. */
  private readonly remind = (): void => {
    if (!this.takesSwipes || this.role.lane !== 'middle') return;
    for (const side of ['left', 'right'] as const) void this.clip(this.dropNode.item(side).at('icon'), 'beat');
    this.once(this.remind, RETURNS);
  };

  private async gameEnd() {
    const isRight = this.outcome === 'won';
    this.end.active = true;
    showOnly(this.end, isRight ? '0' : '1');
    if (isRight) {
      await this.perform([
        { who: '0/grain', to: { y: -210, angle: 300 }, seconds: 2.4, meanwhile: true },
        { who: '0/boy/face', says: lines.when },
      ]);
      await this.finale({ on: '0/poster', cast: 'all' });
      this.win();
      return;
    }
    for (const hers of ['mom', 'grip']) this.find(`role/pack/${hers}`).active = false;
    // With all that she has on her back.
    const pack = this.find('1/role').add(clone(this.find('role/pack')));
    pack.at('kid').the(Figure).mood = 'sad';
    await this.talk([
      ['1/boy', lines.paste],
      ['1/gran', lines.here],
    ]);
    this.lose();
  }
}
