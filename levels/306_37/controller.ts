import { Figure } from 'art/components';
import { Popup } from 'art/components/ui/Popup';
import { holds, register, type Touch } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { Clock } from './Clock';
import { mopping } from './drawings';
import { gags } from './gags';
import { lines } from './lines';
import { MusicEffect } from './MusicEffect';
import { QueueNodeMag } from './QueueNodeMag';
import { comesBack, type Trick, tricks, WEARY } from './tricks';

/** Who may be tried with a wrong thing, the head of the queue before all others in it. */
const PLACES = ['dog', 'aunt', 'horn', 'head', 'line', 'wet', 'grooms'];
const ASIDES = ['wet', 'grooms', 'caution', 'bucket'];
/** In all the white she has to be seen. */
const waves = { who: 'bride', strikes: 'wave', clip: 'jump' } as const;
/** Whom a thing is for makes himself known when somebody else is given it. */
const MINE = {
  bone: { who: 'dream', clip: 'jelly' },
  phone: { who: 'aunt', clip: 'nod' },
  megaphone: { who: 'horn', strikes: 'wave', clip: 'jump' },
  ...Object.fromEntries(tricks.filter(({ on }) => on === 'head').map(({ what }) => [what, waves])),
} as const satisfies Readonly<Record<string, Cue>>;
/** How the grooms bear it, from so many weddings on. */
const PATIENCE = { 3: 'tired', 6: 'asleep' } as const;

/** Ten brides, ten grooms, and between them a floor that 王姐 has just mopped. */
export class LevelCtrl_306_37 extends StoryLevel {
  override manner = SOFTLY;
  override wrongTries: Answers = { ...gags, horn: [[() => this.wantsToBeHeard()]], line: [[() => this.pointAhead()]] };
  /** The hour at which she goes home. */
  targetTime = 5;
  private gone = 0;

  override async play() {
    await this.selectNextFemale();
    // Whatever is brought while she still speaks follows by itself.
    for (const trick of tricks) void this.offer(trick);
    await this.input.during(this.say('aunt', lines.opening));
    // They are his, and no part of the floor.
    this.find('toes').on('touchStart', () => {}, this);
    for (const who of ASIDES) this.onTap(who, () => this.refuse(who));
    // It hangs over the floor, which would answer for it.
    this.needs('dream', 'bone', MINE.bone);
    this.node.on('touchEnd', this.leadAcross, this);
    // The hand says what can be turned; only a tap beside the clock closes it.
    for (const part of ['face', 'hour']) this.onTap(part, () => this.clip('hour', 'beat'));
    for (const [what, says] of Object.entries(MINE)) this.onMiss(what, (refusing) => refusing && this.perform(says));
    this.beckon({
      dog: { who: 'dream', clip: 'jelly' },
      horn: { who: 'horn', strikes: 'point' },
      bad_guy: { who: 'bad_guy', clip: 'wobble' },
      clock: { who: 'clock', clip: 'beat' },
    });
    this.guide('bone', { to: 'dog' });
  }
  /** Whoever pulls a bride straight over the floor sees who is in the way. */
  private leadAcross({ startPoint, point }: Touch): void {
    const isAt = (places: readonly string[], where: typeof point) => places.some((place) => holds(this.find(place).worldBox(), where));
    if (!this.input.isOpen || this.find('watch').active || !isAt(['head', 'line'], startPoint) || isAt(['head', 'line'], point)) return;
    if (isAt(['wet', 'aunt', 'grooms'], point)) void this.refuse('aunt');
  }
  private get queue(): QueueNodeMag {
    return this.find('females').the(QueueNodeMag);
  }

  private async offer({ id, what, on, asks, does }: Trick): Promise<void> {
    if (what === 'clock') await this.turnTo(this.targetTime);
    else if (what === on) {
      await Promise.race([this.dropped(what, what, { hits: () => true, isEager: true, grows: 1 }), this.tapped(what)]);
      this.find(what).active = false;
    } else {
      // What lies at her feet has been brought to her.
      const takers = [on, ...(asks ? [asks] : []), ...(asks === 'aunt' ? ['feet'] : [])];
      const refusedBy = PLACES.filter((place) => !takers.includes(place)).map((place) => this.find(place));
      const place = await this.dropped(what, takers, { misses: 'home', refusedBy });
      // She holds up what she has been given herself.
      if (what === 'photo' && place.name !== on) Object.assign(this.find('album'), { x: this.find('aunt').x, y: this.find('aunt').y + 180 });
    }
    if (id === 8) void this.sing();
    await this.letPass(does);
  }
  private async sing(): Promise<void> {
    const notes = this.find('notes').the(MusicEffect);
    void notes.play();
    await this.wait(2);
    notes.stop();
  }

  private async letPass(does: Reaction): Promise<void> {
    const open = this.input.close();
    const isLast = !this.queue.nodes.length;
    if (isLast) this.decide('won');
    // She may have pointed to the head of the queue.
    this.find('bride').the(Figure).facing = 'right';
    // With the last one through there is nothing left to guard.
    await this.perform(isLast ? does.filter((cue) => cue !== comesBack) : does);
    this.find('bride').destroy();
    this.weaken();
    if (isLast) {
      await this.poster('end', { sound: 'lv306_37_blow' });
      this.win();
      return;
    }
    await this.selectNextFemale();
    open();
  }
  private async selectNextFemale(): Promise<void> {
    const walkers = this.queue.nodes.map((node) => node.the(Figure));
    const head = this.queue.nodes[0];
    // Whoever is next would hide what she is given, and speak in her place.
    head?.toFront();
    // Seen from the side they would go backwards.
    for (const one of walkers) one.move = 'stroll';
    await this.wait(this.queue.sortNodes());
    for (const one of walkers) one.move = null;
    this.queue.shift();
    if (head) head.name = 'bride';
  }
  /** One pair less has to wait, and 王姐 gets weaker. */
  private weaken(): void {
    const grooms = this.find('grooms').children;
    const patience = PATIENCE[this.gone as keyof typeof PATIENCE];
    void this.perform([
      { who: grooms[this.gone] ?? 'grooms', clip: 'popOut', meanwhile: true },
      ...(patience ? grooms.slice(this.gone).map((who): Cue => ({ who, look: patience, meanwhile: true })) : []),
    ]);
    this.gone += 1;
    void this.perform([
      { who: `couple${this.gone}`, clip: 'popIn', meanwhile: true },
      { who: 'aunt', facing: 'left', ...WEARY[this.gone], wears: mopping(this.gone) },
    ]);
  }
  /** He has no voice: a microphone has nothing to say for him, a megaphone has. */
  private async wantsToBeHeard(): Promise<void> {
    await this.perform(gags.horn?.[0] ?? []);
    if (this.find('megaphone').isActiveInTree) await this.clip('megaphone', 'beat');
  }
  /** Order must be: the second one points at the head of the queue. */
  private async pointAhead(): Promise<void> {
    const second = this.queue.nodes[0];
    if (second) await this.perform({ who: second, strikes: 'point', facing: 'left' });
  }

  /** Settles when the hand has been turned to this hour; until then the clock can be opened again and again. */
  private async turnTo(hour: number): Promise<void> {
    const [watch, clock] = [this.find('watch'), this.find('dial').the(Clock)];
    // It says when she goes home.
    const leave = this.onTap('bucket', () => this.clip('clock', 'beat'));
    for (let isRight = false; !isRight; ) {
      await this.tapped('clock');
      clock.setTime([3, 0]);
      clock.enabled = true;
      watch.the(Popup).open();
      isRight = await new Promise<boolean>((resolve) => {
        // It reads the hour that has passed; whoever drags the hand to the figure means it before that, too.
        clock.node.on(Clock.EventType.DRAG_POINT, (passed: number) => (passed === hour || clock.nearestHour === hour) && resolve(true), this);
        watch.onNext('closed', () => resolve(false), this);
      });
      clock.node.off(Clock.EventType.DRAG_POINT, undefined, this);
      if (!isRight) void this.refuse('watch');
    }
    leave();
    clock.enabled = false;
    clock.setTime([hour, 0]);
    this.find('smallHand').angle = this.find('hour').angle;
    await this.wait(1);
    await watch.the(Popup).close();
  }
}
register({ '306_37_LevelCtrl': LevelCtrl_306_37 });
