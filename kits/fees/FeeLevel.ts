import { game, holds, middle, type Node, type Point, ScrollView, stopTweens, tween } from 'engine';
import { areaOf } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { StoryLevel, type Who } from 'kits/story/StoryLevel';
import { coinsFrom } from './coins';

/** Seconds: what becomes of a thing before the coins come, from the last payment to the end, and until somebody who was hidden takes a bill. */
const [CHANGES, ENDS, WAKES] = [1, 4, 0.3];
/** Canvas units: whoever pulls the picture along goes further than from a thing to who stands beside it. */
const FAR = 400;

/** One bill after the other is paid, each by something of the family's own. */
export abstract class FeeLevel extends StoryLevel {
  /** Who pays, and has a reason for each thing, by its name. */
  abstract readonly payer: Who;
  abstract readonly reasons: Readonly<Record<string, Line>>;

  /** Settles some seconds after the last bill was paid. */
  protected async allPaid(): Promise<void> {
    this.onDrop('bills', ({ name }) => this.pay(name));
    // Whatever has paid already says so, if it has no answer of its own.
    this.onMiss('bills', (place) => place && !(place.name in this.wrongTries) && this.clip(place, 'jelly'));
    for (const thing of Object.keys(this.reasons)) if (this.find(thing).the(LevelTargetItem).interactable) this.wantsBill(thing);
    // Whoever looks for what is left sees it stir.
    this.beckon(Object.fromEntries(Object.keys(this.reasons).map((thing) => [thing, { who: thing, clip: 'jelly' }])));
    game.touches.everywhere.on('start', this.reach, this);
    await this.allFilled();
    game.touches.everywhere.off('start', this.reach, this);
    this.decide('won');
    await Promise.all([this.settled(), this.silence(), this.wait(ENDS)]);
  }
  /** Whoever taps what could pay sees what it wants to be given. */
  private wantsBill(thing: string): void {
    this.needs(thing, 'bills', { who: thing, clip: 'jelly' });
  }
  /** Whoever pulls a thing to who is to be paid sees that a bill goes to it. */
  private readonly reach = (from: Point, finger: number): void => {
    const touched = game.touches.under(from)?.lineage ?? [];
    const thing = Object.keys(this.reasons).find((name) => touched.includes(this.find(name)));
    if (!thing || !this.find(thing).the(LevelTargetItem).interactable) return;
    // The picture may go with the finger, and they with it.
    const goals = [this.payer, ...Object.keys(this.wrongTries)].map((who) => this.find(who).seenBox());
    const lifted = (to: Point, id: number): void => {
      if (id !== finger) return;
      game.touches.everywhere.off('end', lifted, this);
      // Whoever only pulls the picture along stays level.
      const across = Math.abs(to.x - from.x);
      const isLevel = across > FAR && Math.abs(to.y - from.y) < across / 2;
      if (!isLevel && goals.some((goal) => goal && holds(goal, to) && !holds(goal, from))) this.guide('bills', { to: thing });
    };
    game.touches.everywhere.on('end', lifted, this);
  };
  /** Of what pays at the edge of the screen there may be no more than a finger: the picture goes on to it, so that everybody sees what becomes of it. */
  private showWhole(thing: Node): void {
    const { width } = game.screen;
    const box = areaOf(thing).worldBox();
    const { x, y } = middle(box);
    const view = thing.lineage.find((one) => one.get(ScrollView))?.the(ScrollView);
    if (!view || (x >= 0 && x <= width)) return;
    const [from, to] = x < 0 ? [box.x, 0] : [box.x + box.width, width];
    // As all that moves by itself, it stops for a finger.
    stopTweens(view.content, 'peek');
    tween(view.content)
      .tag('peek')
      .by(0.4, { x: view.node.toLocal({ x: to, y }).x - view.node.toLocal({ x: from, y }).x }, 'sineInOut');
  }
  private async pay(thing: string): Promise<void> {
    this.showWhole(this.find(thing));
    void this.say(this.payer, this.reasons[thing]);
    await Promise.all([this.settled(), this.wait(CHANGES)]);
    coinsFrom(this.find(thing));
    this.sound('lv509_money');
  }

  /** Somebody hides behind this, and pays like all others once it has been opened with a tap. The hand that shows it taps on `sign`. */
  protected async uncovered(cover: Who, hidden: Who, opens: Reaction, sign = cover): Promise<void> {
    let isShut = true;
    // Whoever has guessed it, and holds out a bill, only has to be shown how it opens.
    this.onMiss('bills', (place) => isShut && place === this.find(hidden) && this.guide(sign));
    await this.tapped(cover);
    isShut = false;
    void this.perform(opens);
    await this.wait(WAKES);
    const { name } = Object.assign(this.find(hidden).the(LevelTargetItem), { interactable: true }).node;
    this.wantsBill(name);
  }
}
