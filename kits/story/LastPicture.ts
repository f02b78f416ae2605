import { game } from 'engine';
import type { Cue, Reaction } from './cues';
import { type Shot, subtitle, turnTo } from './finale';
import { findNode } from './findNode';
import type { Said, StoryLevel, Who } from './StoryLevel';

/** What the last picture shows, and what happens in it. */
export interface Finale extends Omit<Shot, 'without'> {
  /** What makes it funny: the camera goes there, and everybody looks at it. */
  readonly on: Who | readonly Who[];
  /** Somebody's last words; they stay. */
  readonly says?: readonly [who: Who | null, line: Said];
  /** What single ones do instead of laughing, gasping or cheering: cues with a `who`. "all" go on as they are. */
  readonly cast?: Reaction | 'all';
  /** Who may be left out of it, though everybody could see them before; tests ask about all others. */
  readonly without?: readonly Who[];
  /** Only where the rules of the level fix it: so many seconds from beginning to end, or until something else is over. Else all words can be read. */
  readonly lasts?: number | Promise<unknown>;
}

/** The last picture of a level that is won, and the catalogue's result line below it. */
export class LastPicture {
  /** When the result line has been read. */
  private read = 0;

  constructor(private readonly level: StoryLevel) {}

  /** Seconds until the result line has been read. */
  get unread(): number {
    return this.read - game.time;
  }
  /** Whatever happens in it, no button lies on it. */
  private clear(): void {
    this.level.node.bubble('finale', null);
  }

  async show({ on, says, cast = [], without = [], lasts, ...shot }: Finale): Promise<void> {
    const { level } = this;
    level.decide('won');
    this.clear();
    if (typeof lasts !== 'object') void level.hush();
    const end = typeof lasts === 'number' ? level.wait(lasts) : lasts;
    // Little time is left: the line is there from the beginning.
    if (typeof lasts === 'number') this.conclude();
    const subjects = ([on].flat() as Who[]).map((who) => level.find(who));
    const cues = cast === 'all' ? [] : cast;
    const busy = cues.flatMap((cue) => (typeof cue === 'object' && cue.who !== undefined ? level.find(cue.who) : []));
    void level.perform(cues);
    await turnTo(level.node, subjects, cast === 'all' ? [level.node] : busy, { ...shot, without: without.map((who) => level.find(who)) });
    if (says) await level.say(...says, { stays: true });
    this.conclude();
    await (end ?? level.wait(this.unread));
    if (lasts) this.read = 0;
  }
  async poster(scene: Who, does: Reaction | Cue, lines: readonly string[]): Promise<void> {
    const { level } = this;
    const picture = level.find(scene);
    level.decide('won');
    await level.blackout(...lines);
    picture.active = true;
    this.clear();
    await level.perform(does);
    await this.show({ on: findNode(picture, 'poster'), within: picture, cast: 'all' });
  }
  conclude(): void {
    this.clear();
    const seconds = subtitle(this.level.node);
    if (seconds) this.read = game.time + seconds;
  }
}
