import { game } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { StoryLevel, type Who } from 'kits/story/StoryLevel';
import { Draggable } from './Draggable';
import type { DragPlan } from './DragPlan';

/** What one thing does, once. */
export interface Use {
  /** Where it has to be dropped; a thing without a place is tapped. */
  readonly on?: Who | readonly Who[];
  /** It does so at the first tug, wherever it is pulled. */
  readonly isTouchy?: true;
  /** It has counted when all of this is over. Others can be used meanwhile. */
  readonly does: Reaction;
  /** Without a word it counts. One that "helps" only opens the way for others, a "fatal" one loses. */
  readonly is?: 'helps' | 'fatal';
  /** It can't be touched until this one has been used. */
  readonly after?: string;
  /** Its place says no until so many have been accepted, and it begins when those are done. */
  readonly from?: number;
  /** It does the same as this one: whichever comes second does nothing. */
  readonly like?: string;
}

/** A table of things, each with its reaction: some count, some are fatal, some are only funny. */
export abstract class LevelCtrl_PropReaction extends StoryLevel {
  abstract readonly uses: Readonly<Record<string, Use>>;
  /** How many have to count. */
  abstract readonly goal: number;
  /** Who else takes notice of what is dragged there, and says no. */
  refusing: readonly Who[] = [];
  /** How all of them are dragged. */
  drags: Partial<DragPlan> = {};
  /** Follows when no reaction is going on any more: everybody composes himself. */
  rest: Reaction = [];
  /** How many have counted. */
  gamestep = 0;
  /** A fatal one was used. */
  isfail = false;
  /** By name; whatever does the same as another one has that one's name. */
  protected readonly used = new Set<string>();
  /** End the taps that are waited for, by what they would do. */
  private readonly stops = new Map<string, () => void>();
  private going = 0;
  private readonly reactions: Promise<void>[] = [];
  /** So many have been accepted; they count when their reaction is over, but they can't be undone. */
  private accepted = 0;
  private settle = (): void => {};

  /** Follows each one that counts, with its number from 1. */
  protected counted(_count: number): Reaction {
    return [];
  }

  /** From now on things can be used. Settles when enough have counted, or when a fatal one has done its worst; then nothing can be touched any more. */
  protected async usedUp(): Promise<void> {
    for (const [name, { after }] of Object.entries(this.uses)) if (!after) this.offer(name);
    await new Promise<void>((resolve) => {
      this.settle = resolve;
    });
  }

  private offer(name: string): void {
    const { on, is, from = 0, isTouchy, like = name } = this.uses[name] as Use;
    if (isTouchy) {
      this.hearTug(name);
      return;
    }
    if (on === undefined) {
      const stop = this.onTap(name, () => {
        this.tellPanel('CLOSEGUIDE');
        this.stir('right', name);
        void this.use(name);
      });
      const others = this.stops.get(like);
      this.stops.set(like, () => {
        others?.();
        stop();
      });
      return;
    }
    const refusedBy = this.refusing.map((who) => this.find(who));
    const accepts = (): boolean => this.accepted >= from;
    // Sooner or later a fatal one is all that is left, and nothing may ask for it then.
    // And whoever lets it go beside that place, or gives it to somebody there, doesn't lose.
    const drags: Partial<DragPlan> = { glints: is !== 'fatal', comes: is !== 'fatal', ...this.drags, ...(is === 'fatal' && { hits: 'itself' }) };
    void this.dropped(name, on, { ...drags, refusedBy, accepts }).then(() => this.use(name));
  }

  private hearTug(name: string): void {
    const node = this.find(name);
    const tugged = (): void => {
      game.touches.breakOffIn(node);
      this.stir('right', node);
      void this.use(name);
    };
    node.attach(Draggable, { ...this.drags, lifts: 'moved', misses: 'home' });
    node.onNext('lifted', tugged, this);
  }

  /** It does what it does, if nothing like it has done so before. */
  protected async use(name: string): Promise<void> {
    const use = this.uses[name] as Use;
    const { is, like = name, from } = use;
    if (this.used.has(like)) return;
    this.used.add(like);
    this.stops.get(like)?.();
    for (const [other, { after }] of Object.entries(this.uses)) if (after === name) this.offer(other);
    if (is === 'fatal') {
      this.isfail = true;
      void this.hush();
      this.stir('wrong', name);
    }
    if (!is) this.accepted += 1;
    if (this.isfail || this.accepted === this.goal) this.decide(this.isfail ? 'lost' : 'won');
    const reaction = from ? Promise.all(this.reactions).then(() => this.follow(use)) : this.follow(use);
    this.reactions.push(reaction);
    await this.act(reaction);
  }
  private async follow({ is, does }: Use): Promise<void> {
    for (const cue of does) {
      // A fatal one has the last word, whatever was still to come of another thing.
      if (this.isfail && is !== 'fatal') return;
      await this.perform([cue]);
    }
    if (is === 'fatal') this.settle();
    else if (!is && !this.isfail && this.gamestep < this.goal) this.count();
  }
  /** Everybody composes himself when this is over, unless something else still goes on. */
  protected async act(reaction: Promise<void>): Promise<void> {
    this.going += 1;
    await reaction;
    this.going -= 1;
    if (!this.going && !this.isfail && this.gamestep < this.goal) void this.perform(this.rest);
  }
  private count(): void {
    this.gamestep += 1;
    void this.perform(this.counted(this.gamestep));
    if (this.gamestep === this.goal) this.settle();
  }
}
