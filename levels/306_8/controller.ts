import { game, type Node, register, type Touch } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { HITS, type Hit } from 'kits/drag/hits';
import { Icon2Scale } from 'kits/find/Icon2Scale';
import type { Cue, Reaction } from 'kits/story/cues';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { gags } from './gags';
import { lines } from './lines';
import { type Method, makings, methods } from './methods';

/** What is held hangs above the finger: either of them may touch the place. */
const touches: Hit = (thing, place, finger) => HITS.boxes(thing, place) || HITS.finger(thing, place, finger);
const HELD = { hits: touches, above: 80, misses: 'home', hitSound: 'button', missSound: 'button' } as const;
/** Tools lie where they were put down, unless that is outside the room. */
const TOOL = { ...HELD, misses: 'lies' } as const;
const TOOLS = ['socks', 'hammer', 'remote', 'mallet', 'flyer'];
const ASIDES = ['beauty', 'guard', 'cat', 'rose', 'counter', 'cock', 'nightstand'];
/** Whoever only taps one of them, or strikes her with it, sees what it goes with, or on which side that stands. */
const PAIRS = { remote: 'aircon', socks: 'tofu', tofu: 'socks', hammer: 'cock', mallet: 'gong', flyer: 'painting' };

/** 桂香 has slept for a hundred years less one day, and nothing wakes her but a bargain. */
export class LevelCtrl_306_8 extends StoryLevel {
  /** Whoever tries to break the glass hears what a tap on it tells, too. */
  override wrongTries: Answers = {
    ...gags,
    dome: [[() => this.study('note')]],
    // She can't read with her eyes shut; somebody else has to.
    flyer: [
      [
        { who: 'beauty', strikes: 'hush', wait: 0.6 },
        { who: 'painting', clip: 'wobble' },
      ],
      [{ who: 'beauty', strikes: 'block' }, () => this.guide('flyer', { to: 'painting' })],
    ],
  };
  private readonly earned = new Set<number>();
  /** Counts her answers: only after the newest one does she lie as before. */
  private turn = 0;
  /** What is to be seen now, and should not be hidden. */
  private shows = 0;

  override async play() {
    this.onStray(this.node, (thing) => (TOOLS.includes(thing.name) ? this.guard(thing) : this.refuse(thing)));
    for (const who of ASIDES) this.onTap(who, () => this.refuse(who));
    this.onTap('dome', () => this.study('note'));
    this.onTap('painting', () => {
      void this.refuse('painting');
      // Below the glass it stays where it is.
      if (!this.find('dome').active) void this.clip('flyer', 'jump');
    });
    // Where the room ends, whoever pulls at it means what lies below the glass.
    this.find('dome').on('touchMove', (touch: Touch) => touch.delta.x < 0 && this.isAtEnd() && touch.stop(), this);
    // Whoever strikes or switches it on with a bare finger sees what does that.
    this.needs('gong', 'mallet', { who: 'gong', clip: 'wobble' });
    this.needs('aircon', 'remote', { who: 'aircon', clip: 'jelly' });
    for (const [tool, other] of Object.entries(PAIRS)) this.onTap(tool, () => this.pointTo(other));
    // Whoever strikes her sees what else could be struck, once she has answered.
    for (const tool of ['hammer', 'mallet'] as const) {
      this.onMiss(tool, (place) => place?.name === 'role' && this.once(() => this.isBusy || this.pointTo(PAIRS[tool]), 1));
    }
    this.beckon({
      phone: [() => this.earned.has(2) || this.clip('phone', 'shake')],
      lamp: [() => this.earned.has(5) || this.clip('lamp', 'wobble')],
    });
    for (const [tool, { on, does }] of Object.entries(makings)) void this.useTool(tool, on).then(() => this.show(() => this.perform(does)));
    // The dish to the socks is as good as the socks to the dish.
    void this.dropped('tofu', 'socks', { ...HELD, refusedBy: [this.find('role')] }).then(() => this.show(() => this.perform(makings.socks.does)));
    for (const method of methods) this.offer(method);
    this.guide('pistol', { to: 'role' });
    await this.useTool('flyer', 'painting');
    this.decide('won');
    await this.wakeUp();
    this.win();
  }

  /** Things are hidden when they have done their work. */
  protected override get unfinished(): readonly Node[] {
    const isFree = (thing: string): boolean => this.find(thing).active && !(thing === 'flyer' && this.find('dome').active);
    const taps = methods.filter(({ no, on }) => !on && !this.earned.has(no)).map(({ what }) => what);
    const places = Object.entries(PAIRS).flatMap(([tool, place]) => (isFree(tool) ? place : []));
    return [...taps, ...['pistol', 'stinky', 'feather'].filter(isFree), ...places].map((who) => this.find(who));
  }
  private isAtEnd(): boolean {
    const room = this.find('picture');
    return room.toWorld({ x: room.rect.x + room.rect.width, y: 0 }).x < game.screen.width + 1;
  }
  private pointTo(place: string): void {
    this.peek([this.find(place)]);
    void this.clip(place, 'jelly');
  }
  /** 咪咪 lays a paw on whatever is put down somewhere. */
  private guard({ x, y }: Node): Promise<void> {
    return this.perform([
      { who: 'paw', shown: true, to: { x, y: -700 }, seconds: 0 },
      { who: 'paw', to: { y: y - 10 }, seconds: 0.4, ease: 'backOut', sound: 'lv306_8_purr', wait: 1 },
      { who: 'paw', to: { y: -700 }, seconds: 0.3 },
      { who: 'paw', shown: false },
    ]);
  }
  private useTool(tool: string, on: string) {
    const others = ['role', 'cock', 'gong', 'aircon', 'tofu', 'painting', 'dome', 'above', 'below', 'left', 'right'].filter((place) => place !== on);
    return this.dropped(tool, on, { ...TOOL, refusedBy: others.map((who) => this.find(who)) });
  }
  private offer(method: Method): void {
    const { what, on } = method;
    if (!on) {
      this.onTap(what, () => this.try(method));
      // Whoever drags it over to her means the same, and not to look round the room.
      this.find(what).on('touchMove', (touch: Touch) => touch.stop(), this);
    } else if (on === 'role') void this.dropped(what, on, HELD).then(() => this.try(method));
    else void this.useTool(what, on).then(() => this.try(method));
  }

  /** No close-up hides what happens, or takes a thing out of the player's hand. */
  private get isBusy(): boolean {
    return this.shows > 0 || this.node.all(Draggable).some(({ isLifted }) => isLifted);
  }
  private async show(what: () => Promise<void>): Promise<void> {
    this.shows += 1;
    await what();
    this.shows -= 1;
  }
  private async try(method: Method): Promise<void> {
    const { begins, closeUp } = method;
    if (begins) await this.perform(begins);
    if (closeUp) {
      while (this.isBusy) await this.wait(0.1);
      await this.study(closeUp);
    }
    await this.show(() => this.answer(method));
  }
  private async answer({ no, does }: Method): Promise<void> {
    this.turn += 1;
    const { turn } = this;
    await this.perform(does);
    if (turn === this.turn) void this.perform({ who: 'beauty', look: 'nv0' });
    await this.earn(no);
  }
  /** With each of them a padlock drops off the dome. */
  private async earn(no: number): Promise<void> {
    if (this.earned.has(no)) return;
    this.earned.add(no);
    await this.perform([() => this.node.the(Icon2Scale).showIcon(no, this.find('role').toWorld())]);
    if (no === 8) return;
    // The last of them may have been tried at the other end of the room.
    if (this.earned.size === methods.length) await this.perform({ who: 'picture', to: { x: -360 }, seconds: 0.8, ease: 'sineInOut' });
    await this.clip(`lock${no}`, 'drops');
    if (methods.every((method) => !this.find(`lock${method.no}`).active)) await this.clip('dome', 'fadeOut');
  }

  private async wakeUp(): Promise<void> {
    // A telephone that still rings doesn't send her back to sleep.
    this.turn += 1;
    const wakes: Reaction = [
      { who: 'painting', look: 'state2', sound: 'lv306_8_12' },
      { who: 'prince', clip: 'popIn' },
      { who: 'prince', says: lines.prince },
      { who: 'guard', mood: 'shocked', meanwhile: true } satisfies Cue,
      { who: 'beauty', look: 'awake', wait: 1 },
    ];
    await this.perform(wakes);
    await this.earn(8);
    await this.poster('end', { sound: lines.end.clip });
  }
}
register({ '306_8_LevelCtrl': LevelCtrl_306_8 });
