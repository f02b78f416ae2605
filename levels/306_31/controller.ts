import { game, type Point, register, tween } from 'engine';
import { isInside } from 'kits/drag/hits';
import { LevelCtrl_PropReaction, type Use } from 'kits/drag/PropReaction';
import { StandsOut } from 'kits/drag/StandsOut';
import type { Reaction } from 'kits/story/cues';
import { InputGate } from 'kits/story/InputGate';
import { InTurn } from 'kits/story/InTurn';
import type { Line } from 'kits/story/lines';
import { SOFTLY } from 'kits/story/Speech';
import type { Answers, Who } from 'kits/story/StoryLevel';
import { cabbage } from './garden';
import { lines } from './lines';
import { asides, changes, early, lunch } from './uses';

/** He has eaten the garden, so he has to be it. */
export class LevelCtrl_306_31 extends LevelCtrl_PropReaction {
  override manner = SOFTLY;
  override asides = asides;
  override goal = 6;
  /** What moves his mouth now. */
  private saying: Line | null = null;
  /** Everybody knows now what it is about, or has begun without. */
  private isThrough = false;
  override uses: Readonly<Record<string, Use>> = {
    soil: { on: 'role', does: [() => this.cover()] },
    skunk: { isTouchy: true, after: 'soil', does: this.alone(changes.skunk) },
    rake: { on: 'role', from: 2, does: this.alone(changes.rake) },
    peony: { on: 'role', from: 3, does: this.alone(changes.peony) },
    shovel: { on: 'role', from: 3, does: this.alone(changes.shovel) },
    can: { on: 'role', from: 5, does: this.alone(changes.can) },
    trough: { on: 'role', is: 'fatal', does: lunch },
  };
  /** They are his tools, but it isn't he who is to bloom; and the skunk can be poked with them. */
  override refusing = ['grandpa', 'skunk'];
  override wrongTries: Answers = Object.fromEntries(Object.entries(early).map(([name, line]) => [name, [this.alone([() => this.grunt(line)])]]));

  override async play() {
    this.hearNeighbours();
    const used = this.usedUp();
    this.guide('soil', { to: 'role' });
    // The trough smells good without that, and whoever follows his nose has lost.
    this.beckon({ skunk: { who: 'skunk', clip: 'jelly' } });
    void this.begin().then(() => Object.assign(this, { isThrough: true }));
    await used;
    if (this.isfail) this.lose();
    else await this.prizeGiving();
  }

  override refuse(what: Who, on: Who = what): Promise<void> {
    if (this.find(on).name === 'skunk') return this.poke();
    if (this.find(on).name !== 'grandpa') return super.refuse(what, on);
    const line = this.find(what).name === 'trough' ? lines[20] : lines[19];
    return this.reply({ who: 'grandpa', feels: 'shocked', says: line });
  }
  /** Nothing else can be done until it is over. */
  private alone(reaction: Reaction): Reaction {
    return [() => this.input.during(this.perform(reaction))];
  }
  /** Whoever pokes the skunk while he still speaks of the earth needn't come again. */
  private async cover(): Promise<void> {
    const skunk = this.find('skunk');
    let isPoked = false;
    const touched = (point: Point): void => {
      isPoked ||= !!this.node.the(InputGate).feltBelow(point)?.lineage.includes(skunk);
    };
    game.touches.everywhere.on('start', touched, this);
    await this.perform(this.alone(changes.soil));
    game.touches.everywhere.off('start', touched, this);
    if (isPoked) void this.use('skunk');
  }
  /** As soon as somebody does something, the rest is dropped. */
  private async begin(): Promise<void> {
    this.node.on('dropped', () => this.fallSilent(), this);
    if ((await this.say('grandpa', lines[3])) === 'replaced') return;
    if ((await this.grunt(lines[4], ['fear', 'gulp'])) === 'replaced') return;
    await this.grunt(lines[5]);
  }
  private fallSilent(): void {
    this.saying = null;
    void this.hush();
  }
  /** As a pig he opens his mouth, as a garden he had better not. */
  private async grunt(line: Line, [open, shut] = ['open', 'close']): Promise<'heard' | 'replaced'> {
    const heard = this.say('role', line);
    this.saying = line;
    void heard.then(() => {
      if (this.saying === line) this.saying = null;
    });
    while (this.saying === line && this.find('state/pig').active) {
      void this.perform({ who: 'pig', look: open });
      await this.wait(0.1);
      void this.perform({ who: 'pig', look: shut });
      await this.wait(0.1);
    }
    void this.perform({ who: 'pig', look: 'close' });
    return heard;
  }

  private hearNeighbours(): void {
    const stories = new InTurn({ role: [lines[1], lines[2]] });
    // A garden gives away nothing, and a pig interrupts nobody.
    const chats = (): boolean => this.isThrough && !this.used.size;
    this.onTap('role', ({ point }) => {
      // He comes to the skunk as well.
      if (!this.used.has('skunk') && isInside(this.find('skunk'), point)) return this.poke();
      return chats() ? this.grunt(stories.next('role') ?? lines[1]) : this.reply({ who: 'role', clip: 'jelly', sound: 'lv306_31_pig' });
    });
    const trough = this.find('trough');
    trough.on('lifted', () => this.clip('drool', 'popIn'), this);
    trough.on('released', () => this.clip('drool', 'fadeOut'), this);
    // It lies there like a part of the garden, and from now on it is what is missing.
    this.onDrop('soil', () => this.find('skunk/asleep').attach(StandsOut));
    this.onTap('skunk', () => this.poke());
  }
  private poke(): Promise<void> {
    // It is as touchy as that.
    if (this.used.has('soil')) return this.use('skunk');
    // There is no use for it before there is earth.
    void this.clip('soil', 'jump');
    return this.perform({ who: 'skunk', seems: 'awake', wait: 0.4 });
  }

  private async prizeGiving(): Promise<void> {
    await tween(this.find('view/picture')).to(0.5, { x: 0 }, 'sineInOut').done;
    await this.perform([
      // In her hand on his side: else nobody knows what he follows.
      { who: 'judge', hold: {}, wears: { hold: { R: cabbage } }, walks: -190 },
      { who: 'judge', mood: 'love', wait: 0.5 },
      // The prize is a cabbage, and it goes where she goes.
      { who: 'role', to: { x: -124 }, seconds: 1.6, meanwhile: true },
      { who: 'state', clip: 'jump', meanwhile: true },
      { who: 'judge', walks: -296 },
      { who: 'state', clip: 'jump', meanwhile: true },
      { who: 'judge', facing: 'right', mood: 'shocked', says: lines[13] },
    ]);
    await this.poster('end', { sound: 'lv306_beauty' });
    this.win();
  }
}
register({ '306_31_LevelCtrl': LevelCtrl_306_31 });
