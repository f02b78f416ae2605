import { link, type Node } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';
import { Queue } from 'kits/story/Queue';
import { StoryLevel } from 'kits/story/StoryLevel';

/** Something that tells some of a line-up from the rest. */
export interface Clue {
  /** A thing that is dropped on the line-up, or on `onto`. */
  readonly drops?: string;
  readonly onto?: string;
  /** Or one of these is tapped. */
  readonly taps?: readonly string[];
  /** Comes before the line. */
  readonly before?: Reaction;
  /** Somebody's line; all see what the clue shows as long as it lasts. */
  readonly says: Cue;
  /** What else is to be seen meanwhile. */
  readonly with?: Reaction;
  /** Children of the line-up, counted from 0. */
  readonly clears: readonly number[];
  /** Looks while the line lasts: of those who stay, and of those who are cleared. */
  readonly stays: string;
  readonly cleared: string;
}

/** Seconds between the end of a line and the next clue: by then they have gone. */
const GOING = 0.6;

/**
 * All look alike, and one of them is wanted. Each clue, in whatever order, clears some, who leave in a way of their own; when all clues are used, the wanted one is left.
 * Each actor is a node whose children are its looks, or with a child "looks" that has them; the first is the usual one.
 */
export abstract class LevelCtrl_Lineup extends StoryLevel {
  Actors = link();
  abstract readonly runlist: readonly Clue[];
  /** Clues used so far. */
  gamestep = 0;
  private taken = 0;
  /** Two may be used at the same moment. */
  private readonly clues = new Queue();

  /** How somebody who is cleared leaves. */
  protected abstract leaves(actor: Node): Reaction;
  /** What each clue changes in the picture around. */
  protected changes(_step: number): Reaction {
    return [];
  }
  /** The last scene, before the level is won. */
  protected abstract ending(): Promise<unknown>;

  /** Who hasn't left yet: what loses the level does so only on them. */
  protected get present(): readonly Node[] {
    return this.Actors.children.filter((actor) => actor.isActiveInTree);
  }

  /** From now on clues count. */
  protected search(): void {
    this.show(this.Actors.children, null);
    for (const clue of this.runlist) {
      void this.used(clue).then(() => this.take(clue));
      if (clue.drops !== undefined) this.find(clue.drops).on('lifted', () => this.perform(this.lookUp(clue)), this);
    }
  }
  /** Whom a clue is meant for is seen as soon as it is lifted. */
  private lookUp({ onto }: Clue): Reaction {
    const all = onto === undefined ? this.Actors.children.map((actor) => actor.child('looks') ?? actor) : [onto];
    return all.map((who) => ({ who, clip: 'jelly', meanwhile: true }));
  }
  protected used({ drops, onto, taps = [] }: Clue): Promise<Node> {
    return drops === undefined ? this.tappedAny(...taps) : this.dropped(drops, onto ?? this.Actors);
  }

  /** The last one decides it. */
  private take(clue: Clue): void {
    this.taken += 1;
    if (this.taken === this.runlist.length) this.decide('won');
    void this.clues.add(() => this.onItemEvent(clue));
  }
  private async onItemEvent(clue: Clue) {
    await this.input.during(this.ActorLeave(clue));
    this.gamestep += 1;
    void this.perform(this.changes(this.gamestep));
    if (this.gamestep === this.runlist.length) await this.end();
  }
  private async ActorLeave({ before = [], says, with: more = [], clears, stays, cleared }: Clue) {
    await this.perform(before);
    const all = this.Actors.children;
    const going = clears.flatMap((index) => all[index] ?? []);
    this.show(all, stays);
    this.show(going, cleared);
    void this.perform(more);
    await this.perform(says);
    this.show(all, null);
    for (const actor of going) void this.perform(this.leaves(actor));
    await this.wait(GOING);
  }
  /** Without a look they are as usual. */
  protected show(actors: readonly Node[], look: string | null): void {
    for (const actor of actors) void this.perform({ who: actor.child('looks') ?? actor, look: look ?? 0, how: 'jelly' });
  }

  private async end() {
    await this.ending();
    this.win();
  }
}
