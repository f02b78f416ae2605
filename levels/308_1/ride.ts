/*
 * Runs the lift: pressed buttons queue up, are served one at a time, and each ride ends in an
 * errand, a mix-up, an invitation or the family. `press` fills the queue, and `serve` empties it
 * through `ride` and `arrive`. The lady on the fifth floor halts the queue until she has left.
 * `next`, `waiting` and `isInvited` are shared by all of this, and they are set before anything is
 * awaited, so that overlapping calls see them. Subclasses supply the two endings.
 */
import { game, Label, type Node, type Point } from 'engine';
import { thingAt } from 'kits/drag/thingAt';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { StoryLevel, type Who } from 'kits/story/StoryLevel';
import { Lift } from './building';
import { DOORWAY } from './liftArt';
import { lines, more } from './lines';

/** Seconds: from floor to floor, for the doors, for a word at each stop, and until a lady gives up. */
const [SPEED, DOORS, STOP, PATIENCE] = [1, 1, 1.4, 5];
/** What she gets at each stop of her list, if she comes in its order. */
const ERRANDS: readonly Reaction[] = [
  [{ who: 'rider', says: more.bought, mood: 'happy', strikes: 'cheer', meanwhile: true }],
  [{ who: 'rider', says: more.slurps, mood: 'stuffed', strikes: 'rubBelly', meanwhile: true }],
  [
    { who: 'helmet', clip: 'drop', sound: 'lv306_1_1' },
    { who: 'rider', says: more.wok, mood: 'cheeky', strikes: 'salute', meanwhile: true },
  ],
  [{ who: 'rider', says: more.second, mood: 'shy', strikes: 'hush', meanwhile: true }],
  [
    { who: 'rider', shown: false },
    { who: 'rest', look: 'empty', sound: 'lv308_1_snore' },
    { who: 'napper', shown: true, wait: 1.4 },
    { who: 'napper', shown: false },
    { who: 'rest', look: 'messy' },
    { who: 'rider', shown: true, says: more.minute, mood: 'shocked', strikes: 'jump', meanwhile: true },
  ],
];

/** The lift obeys nothing but her shopping list. */
export abstract class LiftStory extends StoryLevel {
  private readonly lift = new Lift();
  /** Somebody waits for a fourth player. */
  private isInvited = false;
  /** The button that it obeys just now, and those pressed meanwhile. */
  private next = 0;
  /**
   * Oldest first. A button can be in it twice, as in 4, 2, 4, because `press` compares only with
   * the last one.
   */
  private readonly waiting: number[] = [];
  /** Where she can be sent, by a tap there or by pulling her to it. */
  private readonly ways = new Map<Node, () => unknown>();

  /**
   * Registers one action for both gestures, so a tap and a pull can't come to differ.
   */
  protected sends(place: Who, go: () => unknown): void {
    this.onTap(place, go);
    this.ways.set(this.find(place), go);
  }
  /** Whoever pulls her somewhere sends her there. */
  protected followsFinger(): void {
    const isHer = (point: Point): boolean => ['mother', 'rider'].includes(thingAt(this.node, point)?.name ?? '');
    // The finger that started on her. Others are ignored until it is lifted.
    let finger: number | null = null;
    const begin = (point: Point, id: number): void => {
      if (isHer(point)) finger = id;
    };
    const end = (point: Point, id: number): void => {
      if (id !== finger) return;
      finger = null;
      // Let go on herself, she hasn't been pulled anywhere.
      if (isHer(point)) return;
      const met = game.touches.under(point)?.lineage ?? [];
      // The first node met that has a way wins; the exit counts only if there is none.
      const place = met.find((one) => this.ways.has(one));
      if (place) this.ways.get(place)?.();
      else if (met.includes(this.find('exit'))) this.countsAsTap('exit');
    };
    game.touches.everywhere.on('start', begin, this);
    game.touches.everywhere.on('end', end, this);
  }

  protected openLift(): void {
    // The buttons have to be children in the order of the floors, as their place gives the number.
    for (const [i, button] of this.find('elevatorBtn').children.entries()) this.sends(button, () => this.press(i + 1));
    this.sends('views/5/chair', () => this.offerSeat());
  }
  /** Whoever sits down has lost: that has to be said with an answer. */
  private async offerSeat(): Promise<void> {
    if (this.find('dialog').active) for (const answer of ['dialog/0', 'dialog/1']) void this.clip(answer, 'beat');
    await this.perform({ who: 'views/5/chair', clip: 'jump', sound: 'lv316_step' });
  }

  /** Whoever presses on while it moves, or while she speaks, is taken there next. */
  private async press(button: number): Promise<void> {
    // It is compared with the last one waiting, or with the one being served if none waits. While
    // it rides to 4, another 4 is dropped, but after a 2 it is taken.
    if (this.lift.isHome || button === (this.waiting.at(-1) ?? this.next)) return;
    this.waiting.push(button);
    this.light();
    if (!this.next) await this.serve();
  }
  private async serve(): Promise<void> {
    // `next` also works as a lock: a second call during a ride ends here at once.
    while (!this.next && !this.lift.isHome) {
      const button = this.waiting.shift();
      if (!button) return;
      this.next = button;
      // Kept now, because `ride` overwrites the floor and `arrive` needs to know where she came
      // from.
      const from = this.lift.floor;
      await this.ride(from, this.lift.press(button));
      await this.arrive(button, from);
      if (this.waiting.length) await this.wait(STOP);
      this.next = 0;
      // First she has to get rid of the lady.
      if (this.isInvited) return;
    }
  }
  private light(): void {
    for (const [i, { children }] of this.find('elevatorBtn').children.entries())
      for (const lamp of children) lamp.active = [this.next, ...this.waiting].includes(i + 1);
  }

  private async ride(from: number, to: number): Promise<void> {
    void this.hush();
    // Not awaited: she fades in 0.8 seconds while the doors take 1 to shut. If nobody is waiting
    // it does nothing.
    void this.ladyLeaves();
    await this.moveDoors(true);
    const way = Math.sign(to - from);
    // With `from` equal to `to` there is no step, and the doors only shut and open. From 10 to 8
    // it shows 9, then 8.
    for (let floor = from; floor !== to; floor += way) {
      this.display(floor + way, way);
      await this.perform([
        { who: 'elevatorScene', to: { x: 2, y: 3 }, seconds: SPEED / 2 },
        { who: 'elevatorScene', to: { x: 0, y: 0 }, seconds: SPEED / 2 },
      ]);
    }
    this.lift.floor = to;
    this.display(to, 0);
    // Done behind shut doors, as is the change of view.
    this.find('views/5/lady').active = false;
    showOnly(this.find('views'), `${to}`);
    this.sound('lv308_1_ding');
    await this.moveDoors(false);
    // The button goes dark on arrival, unless it has been pressed again for later.
    for (const lamp of this.find(`btn${this.next}`).children) lamp.active = this.waiting.includes(this.next);
  }
  private moveDoors(isShut: boolean): Promise<void> {
    // Shut, the leaves stand 134 from the middle of the doorway and meet there. Open, they stand
    // 402 away, just outside it.
    const far = (DOORWAY.w * (isShut ? 1 : 3)) / 4;
    return this.perform([
      { sound: 'lv308_1_doors' },
      { who: 'left', to: { x: DOORWAY.x - far }, seconds: DOORS, meanwhile: true },
      { who: 'right', to: { x: DOORWAY.x + far }, seconds: DOORS },
    ]);
  }
  private display(floor: number, way: number): void {
    this.find('floor_num').the(Label).text = `${floor}`;
    // The picture points down, so going up needs -1. At rest `-way` is zero, and `|| 1` keeps the
    // scale from collapsing.
    Object.assign(this.find('elevatorScreen/arrow'), { active: way !== 0, scaleY: -way || 1 });
  }

  private async arrive(button: number, from: number): Promise<void> {
    const { done, floor } = this.lift;
    for (const [i, tick] of this.find('ticks').children.entries()) tick.active = i < done;
    // Not awaited, so that buttons still work while she asks.
    if (floor === 5 && from !== 5) return void this.invite();
    if (floor === 1) return this.seeFamily();
    this.stir(done ? 'right' : 'wrong', 'list');
    const wrong = { who: 'rider', says: button === 1 ? more.early : more.mixed, mood: 'dizzy', strikes: 'shrug', meanwhile: true } as const;
    // One stop done picks the first errand. With none done the index is -1, which finds nothing
    // and leaves `wrong`.
    await this.perform(ERRANDS[done - 1] ?? wrong);
  }

  /** She is pale, well dressed, and has waited since January. */
  private async invite(): Promise<void> {
    // Set before the first await, so that `serve` sees it as soon as `arrive` returns.
    this.isInvited = true;
    void this.greet();
    this.once(this.givesUp, PATIENCE);
    const choice = await this.choose('dialog', ['来一圈', '我还得做早饭']);
    // Otherwise she might give up in the middle of the reply.
    this.cancel(this.givesUp);
    if (choice === 0) {
      this.isInvited = false;
      return this.sitDown();
    }
    await this.perform({ who: 'rider', says: more.stays, mood: 'smug', pose: 'proud' });
    // A button pressed during the reply has already sent her away, and then she says nothing more.
    if (this.isInvited) await this.perform({ who: 'lady', mood: 'sad', says: more.pouts });
    await this.ladyLeaves();
  }
  private async greet(): Promise<void> {
    await this.perform([
      { who: 'three', clip: 'popIn', sound: 'lv308_1_tiles', meanwhile: true },
      { who: 'rider', mood: 'shocked', pose: 'hide', meanwhile: true },
      { who: 'lady', shown: true, mood: 'happy', pose: 'receive', to: { opacity: 235 }, seconds: 0.8 },
    ]);
    // Whoever has answered at once isn't asked again.
    if (this.find('dialog').active) await this.perform({ who: 'lady', says: lines.three, strikes: 'wave' });
  }
  /**
   * A field and not a method, because `once` and `cancel` need the same function with `this`
   * bound.
   */
  private readonly givesUp = (): void => void this.ladyLeaves();
  private async ladyLeaves(): Promise<void> {
    if (!this.isInvited) return;
    // Cleared before the fade, so a second call can't play it again.
    this.isInvited = false;
    this.find('dialog').active = false;
    await this.perform([
      { who: 'three', clip: 'fadeOut', meanwhile: true },
      // Nobody is left to hide from.
      { who: 'rider', mood: 'smug', pose: 'proud', meanwhile: true },
      { who: 'lady', mood: 'sad', pose: 'limp', to: { opacity: 0 }, seconds: 0.8 },
    ]);
    // Takes up what was pressed while she was there. During a ride it ends at once.
    await this.serve();
  }
  protected abstract sitDown(): Promise<void>;
  /**
   * Awaited by `serve`, so no other button is served until it is over.
   */
  protected abstract seeFamily(): Promise<void>;
}
