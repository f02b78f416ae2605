import { type Bubble, game, holds, middle, NOBODY, type Node, type Point, register, stopTweens, type Touch } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { isInside } from 'kits/drag/hits';
import { thingAt } from 'kits/drag/thingAt';
import type { Reaction } from 'kits/story/cues';
import { Guide } from 'kits/story/Guide';
import type { Line } from 'kits/story/lines';
import { showOnly } from 'kits/story/looks';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { Lesson } from './Lesson';
import { lines } from './lines';
import * as then from './reactions';
import { Sash } from './Sash';

const FOOD: ReadonlySet<string> = new Set(['dangao', 'niaoshi', 'huotuirou']);

/** Whoever wants to leave an extra lesson must not be seen to move. */
export class LevelCtrl_630_16 extends StoryLevel {
  override music = 'lv630_16_bgm';
  override manner = SOFTLY;
  override wrongTries: Answers = {
    ...then.refusals,
    pilers: [[() => this.hungry.size || this.perform(then.steel)]],
    scarecrow: [[...then.shut, () => this.showWindow()]],
    // It was never locked, and the key is still there for the safe.
    fridge: [[() => this.openFridge()]],
  };
  /** It stands before the window, which would take its taps. */
  override asides: Answers = {
    lighter: [{ who: 'lighter', clip: 'jelly' }],
    // The fridge beside it opens at a tap, so this is tried as well.
    safedoor: [[() => this.find('yaoshi').active && this.perform(then.locked)]],
  };
  /** She has caught them, and goes on looking. */
  override timeUp: Reaction = [() => this.dismiss(), ...then.turns];
  /** Crows that are still hungry: whoever has got something is none of them, though it takes a while to leave. */
  private readonly hungry = new Set(['crow0', 'crow1', 'crow2']);
  isLooking = false;
  /** The player has something in hand. */
  isTouching = false;
  /** It opens with the hand on it, whatever the other hand lifts or puts down meanwhile. */
  private isAtFridge = false;
  private isFridgeOpen = false;
  /** An open one gives like all else, and so does what stands beside it. */
  private endsFridgeTaps = (): void => {};
  isWindowOpen = false;
  /** Once shown how it opens, the player sees it again whenever she writes. */
  private hasAskedForWindow = false;
  /** His chain is off. */
  private isFatherFree = false;
  private isOver = false;

  override async play() {
    this.obeyTeacher();
    this.onMiss('items', (_, { name }) => this.perform(FOOD.has(name) ? then.beg(this.hungry) : then.noted([...this.hungry].at(-1))));
    for (const side of ['folded', 'open']) this.onTap(`pamphlet/${side}`, () => this.unfold());
    this.find('pamphlet/open/beside').on('touchStart', this.reachPast, this);
    this.guide('pamphlet/folded', { hint: 'guide' });
    this.sound('lv630_16_wy');
    void this.say('main', lines.wish);
    void this.feed('dangao', lines.cake);
    void this.openSafe();
    this.endsFridgeTaps = this.onTap('fridge', () => this.openFridge());
    // What is held out to a crow isn't meant for her, though she writes right below.
    const isForCrow = (thing: Node): boolean => [...this.hungry].some((crow) => this.find(`${crow}/rect`).holds(thing.toWorld()));
    // Nor is what is stuck on the window, the board or the pot beside her.
    const isOnHer = (charm: Node): boolean => {
      const [at, her] = [middle(charm.worldBox()), this.find('villain')];
      return isInside(her, at) && !!thingAt(this.node, at, charm)?.lineage.includes(her);
    };
    void this.dropped('fuzhou', 'villain', { comes: false, glints: false, accepts: (_, __, charm) => !isForCrow(charm) && isOnHer(charm) }).then(() =>
      this.end('failure', lines.charm),
    );
    for (const early of ['sash', 'lighter']) this.find(early).on('touchStart', this.sticks, this);
    await this.freeFather();
    await this.callHeadmaster();
    this.needs('tape', 'meigongdao', { who: 'tape', clip: 'shake' });
    // Or held out to her: her legs are below the desk.
    await this.dropped('meigongdao', ['tape', 'main']);
    await this.perform(then.cut);
    this.onGiven('button', (button) => this.countsAsTap(button));
    // Or out of the open window, past the scarecrow.
    await this.insist('button', 'scarecrow');
    await this.end('success', lines.win);
  }

  private obeyTeacher() {
    const hear = (event: string, heard: (source: Node) => unknown): void =>
      void this.node.on(event, ({ source }: Bubble<null>) => heard(source), this);
    // What is on its way by itself when she turns was let go in time.
    let isByItself = false;
    const begin = (_: Point, id: number): void => {
      isByItself = id === NOBODY;
    };
    game.touches.everywhere.on('start', begin, this);
    hear('lifted', ({ name }) => {
      this.isTouching = !isByItself;
      if (name === 'pilers') void this.perform(then.crows(this.hungry, 'startled'));
    });
    hear('released', ({ name }) => {
      this.isTouching = false;
      if (name === 'pilers') void this.perform(then.crows(this.hungry, 'sits'));
    });
    hear('squeaks', () => this.perform(then.squeaks));
    hear('turns', () => {
      this.isLooking = true;
      this.holdBackHand();
      void this.perform(then.turns);
    });
    this.node.on('guided', (isShown: boolean) => isShown && this.isLooking && this.holdBackHand(), this);
    hear('writes', () => {
      this.isLooking = false;
      void this.perform(then.writes(this.isFatherFree));
      if (this.hasAskedForWindow) this.showWindow();
    });
  }
  /** While she looks it would show what loses. The note may be read. */
  private holdBackHand() {
    for (const place of ['items', 'window']) this.node.the(Guide).leave(this.find(place));
  }
  override update() {
    if (this.isLooking && (this.isTouching || this.isAtFridge)) void this.end('failure', lines.caught);
  }

  /** It may be read at any time, also while she looks. */
  private unfold() {
    const isOpen = this.find('pamphlet/open').active;
    showOnly(this.find('pamphlet'), isOpen ? 'folded' : 'open');
    // No bubble lies on what is read.
    void this.hush();
    void this.input.during(this.perform({ who: isOpen ? 'folded' : 'open', clip: 'jelly', sound: '630_14_pamphlet' }));
  }

  /** Whoever has read enough takes a thing beside it at once: it folds up, and the finger that goes on moving holds the thing. */
  private readonly reachPast = (touch: Touch) => {
    const isThere = this.find('items').children.some((one) => one.active && holds(one.worldBox(), touch.point));
    if (this.isLooking || !isThere || this.find('pamphlet/open').holds(touch.point)) return;
    touch.isEarly = true;
    showOnly(this.find('pamphlet'), 'folded');
  };

  private async openSafe() {
    await this.dropped('yaoshi', 'safedoor', { refusedBy: ['chains', 'fridge'].map((name) => this.find(name)) });
    await this.perform(then.safe);
    await this.feed('niaoshi', lines.birdFeed);
  }
  private async openFridge() {
    if (this.isFridgeOpen) return;
    this.isFridgeOpen = true;
    this.endsFridgeTaps();
    this.isAtFridge = true;
    await this.perform(then.fridge);
    this.isAtFridge = false;
    await this.feed('huotuirou', lines.meat);
  }
  /** One crow for each: if the one it was meant for has gone, another one takes it. */
  private async feed(food: string, line: Line) {
    const { name } = await this.dropped(food, ['crow0', 'crow1', 'crow2'], { isNearest: true });
    const eater = this.hungry.has(name) ? name : [...this.hungry][0];
    if (!eater) return;
    this.hungry.delete(eater);
    // From now on nobody tells.
    if (!this.hungry.size) {
      Object.assign(this.find('pilers').the(Draggable), { comes: true, glints: true });
      this.needs('chains', 'pilers', { who: 'chains', clip: 'shake' });
    }
    await this.perform(then.fed(`${eater}/bird`, food, line));
  }

  private async freeFather() {
    // Whoever puts them down beside him hasn't touched his chain.
    await this.dropped('pilers', 'chains', {
      comes: false,
      glints: false,
      hits: 'itself',
      refusedBy: ['tape', 'main'].map((name) => this.find(name)),
    });
    if (this.hungry.size) {
      this.decide('lost');
      await this.perform(then.report([...this.hungry]));
      return this.end('failure', lines.caught);
    }
    this.isFatherFree = true;
    await this.perform(then.freed);
  }
  /** So far the window can't be opened, and nothing lit behind it: whoever could help is tied. */
  private readonly sticks = () => this.perform(then.stuck(this.isFatherFree));
  private async callHeadmaster() {
    const sash = this.find('sash');
    for (const one of [sash, this.find('lighter')]) one.off('touchStart', this.sticks, this);
    sash.attach(Sash);
    sash.onNext(
      'opened',
      () => {
        this.isWindowOpen = true;
        void this.perform(then.open);
        this.needs('scarecrow', 'lighter', { who: 'crackers', clip: 'shake' });
      },
      this,
    );
    // A tap is not enough.
    this.onTap(sash, () => this.showWindow());
    await this.dropped('lighter', 'scarecrow', { accepts: () => this.isWindowOpen, refusedBy: ['tape', 'main'].map((name) => this.find(name)) });
    this.dismiss();
    this.timeUp = then.returns;
    await this.perform(then.bang);
  }
  /** It goes up. */
  private showWindow() {
    this.hasAskedForWindow = true;
    if (!this.isWindowOpen) this.guide('sash', { to: 'above' });
  }
  /** She teaches no more. */
  private dismiss() {
    const villain = this.find('villain');
    villain.get(Lesson)?.remove();
    stopTweens(villain);
    this.isLooking = false;
  }

  private async end(how: 'success' | 'failure', line: Line): Promise<void> {
    if (this.isOver) return new Promise(() => {});
    this.isOver = true;
    this.decide(how === 'success' ? 'won' : 'lost');
    this.dismiss();
    for (const one of this.node.all(Draggable)) one.remove();
    await this.blackout();
    this.find(how).active = true;
    this.find('corrected').active = line === lines.charm;
    if (how === 'success') {
      await this.finale({ on: 'poster', cast: 'all', says: ['pursuer', line] });
      return this.win();
    }
    await this.say('judge', line);
    await this.wait(0.5);
    this.lose();
    return new Promise(() => {});
  }
}
register({ LevelCtrl_630_16 });
