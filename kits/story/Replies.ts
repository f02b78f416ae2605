import { Figure } from 'art/components/Figure';
import { Drawing, isGesture, type Node, playClip } from 'engine';
import { isDecided } from 'services';
import type { Cue, Reaction } from './cues';
import { InTurn } from './InTurn';
import type { StoryLevel } from './StoryLevel';

/** Answers to wrong tries, each in its turn: by the name of what was tried, or else of what it was dropped on; `any` is for all else. */
export type Answers = Readonly<Record<string, readonly (Reaction | Cue)[]>>;

/** Seconds for which one still sees what somebody felt at a try that changed nothing. */
const FELT = 0.8;

/** Whose pose or clothes change too has been changed for good. */
const LASTING = ['pose', 'move', 'look', 'wears', 'adds', 'hold', 'costume'] as const satisfies readonly (keyof Cue)[];

/** How a level replies to what doesn't change it: wrong tries, and taps on what is only there. */
export class Replies {
  private toWrong = new InTurn<Reaction | Cue>({});

  constructor(private readonly level: StoryLevel) {}

  /** What has no answer on a place that is drawn makes it shake. */
  async refuse(what: Node, on: Node): Promise<void> {
    const { wrongTries } = this.level;
    if (this.toWrong.rows !== wrongTries) this.toWrong = new InTurn(wrongTries);
    const answer = this.toWrong.next(what.name, on.name);
    this.level.stir('wrong', on);
    if (answer) await this.play(answer);
    else if (on !== what && on.get(Drawing)) void playClip(on, 'shake');
  }
  /** Gives the answers to taps on all that have some, each by what the level calls at such a tap. */
  asides(): readonly (readonly [at: Node, answer: () => unknown])[] {
    const answers = new InTurn(this.level.asides);
    return Object.keys(answers.rows).map((name) => [this.level.find(name), () => this.play(answers.next(name) ?? [])]);
  }
  /** Whoever only feels otherwise is soon as before. */
  async play(reaction: Reaction | Cue): Promise<void> {
    const ends = new Map<Figure, () => void>();
    // How they feel in the end, only the ending says.
    const stay = (): void => {
      for (const figure of ends.keys()) figure.mood = figure.feeling;
    };
    const calm = (): void => {
      this.level.node.off('decided', stay, this.level);
      for (const end of ends.values()) end();
    };
    this.level.node.on('decided', stay, this.level);
    await this.level.perform(this.ofThoseThere(this.passing([reaction].flat(), ends)));
    this.level.once(calm, FELT);
  }
  /** The same cues, but until it is decided no mood in them is for good: each has its end. */
  private passing(cues: Reaction, ends: Map<Figure, () => void>): Reaction {
    const changed = new Set(cues.map((cue) => typeof cue === 'object' && LASTING.some((key) => cue[key] !== undefined) && cue.who));
    return cues.flatMap((cue) => {
      if (typeof cue === 'function' || !cue.mood || cue.who === undefined || changed.has(cue.who)) return [cue];
      const { mood, ...rest } = cue;
      const figure = this.level.find(cue.who).get(Figure);
      const feel = (): void => {
        if (figure && isDecided(figure.node)) figure.mood = mood;
        else if (figure) ends.set(figure, figure.feel(mood));
      };
      return [feel, rest];
    });
  }
  /** Whoever isn't there any more makes no gesture: it would bring him back, and only a cue that says so may do that. */
  ofThoseThere(reaction: Reaction): Reaction {
    const isThere = ({ who, shown }: Cue): boolean => shown === true || who === undefined || this.level.find(who).isActiveInTree;
    // A cue before this one may have brought him.
    return reaction.map((cue) => (typeof cue === 'object' && isGesture(cue.clip) ? () => isThere(cue) && this.level.perform(cue) : cue));
  }
}
