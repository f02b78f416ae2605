import { game, link, type Node, type Point, ProgressBar, tween } from 'engine';
import { isInside, isOnLimb } from 'kits/drag/hits';
import type { Reaction } from 'kits/story/cues';
import { Queue } from 'kits/story/Queue';
import { StoryLevel } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';

/** Seconds until somebody has seen what a trial brings to light. */
const UNSEEN = 0.7;

/** Of the two suspects: 0 is the left one. */
export type Side = 0 | 1;

/** Something that the player tries on both suspects, and what it brings to light. */
export interface Trial<Look extends string = string> {
  /** A thing that is dropped on either of them, or on `onto`, wherever else it is meant as well. */
  readonly drops?: string;
  readonly onto?: string | readonly string[];
  /** Or one of these is tapped: a thing, or the same spot on both of them. */
  readonly taps?: readonly string[];
  /** Comes before they show what they are. */
  readonly before?: Reaction;
  /** Then something in an `Alone` waits until it is tapped away: a letter, a question. */
  readonly card?: string;
  /** To be seen until the verdict. */
  readonly shows?: string;
  /** Guises of the two; '' is the usual one. */
  readonly looks: readonly [left: Look | '', right: Look | ''];
  readonly says?: Reaction;
  /** Who is the false one? */
  readonly answer: Side;
}

/** The same spot on both suspects. */
export const onBoth = (spot: string): readonly string[] => [`left/${spot}`, `right/${spot}`];

/**
 * Of two suspects one is false, each time anew. The player tries one thing after the other on them, in any order, and accuses one of them after each.
 * A single wrong verdict loses the level, but only in the end.
 */
export abstract class LevelCtrl_Interrogation extends StoryLevel {
  /** Figures with `Guises`. They are there from the first moment, or fade in when the scene hides them. */
  left = link();
  right = link();
  /** An `Accusation`. */
  btns = link();
  /** `Verdicts`. */
  prison = link();
  /** Fills up with each verdict; its child "lbl" has the number. */
  ProgressBar = link(ProgressBar);
  abstract readonly roledata: readonly Trial[];
  plan = 0;
  isfail = false;
  /** Two may begin at the same moment. */
  private readonly trials = new Queue();

  /** Before the two come. */
  protected abstract startAnim(): Promise<unknown>;
  /** What becomes of the accused. */
  protected abstract accused(side: Side, isRight: boolean, trial: Trial): Reaction;
  /** The last scene, when all is decided. */
  protected abstract ending(isWon: boolean): Promise<unknown>;

  get rolearr(): readonly [Node, Node] {
    return [this.left, this.right];
  }

  override async play() {
    this.count();
    // What is tapped before they have come is tried then.
    for (const trial of this.roledata) void this.tried(trial).then(() => this.trials.add(() => this.onItemEvent(trial)));
    await this.input.during(this.startAnim());
    await this.startquestion();
  }
  private tried({ drops, onto, taps = [] }: Trial): Promise<Node> {
    return drops === undefined ? this.tapped(...taps) : this.dropped(drops, onto ?? this.rolearr);
  }

  private async startquestion() {
    this.dress('', '');
    await Promise.all(this.rolearr.map((who) => who.active || this.clip(who, 'fadeIn')));
  }
  private dress(...looks: readonly [string, string]): void {
    for (const [i, who] of this.rolearr.entries()) void this.perform({ who, look: looks[i] ?? '' });
  }

  private async onItemEvent(trial: Trial) {
    await this.input.during(this.perform(trial.before ?? []));
    if (trial.card) await this.handOver(trial.card);
    const isCaught = await this.isCaughtDuring(this.input.during(this.examine(trial)), trial);
    // Whoever points at the false one, or pulls at him, has accused him; who takes the other one for him sees the button below that one move.
    const stop = this.onTap(this.btns, ({ target, startPoint }) => {
      if (target === this.btns && this.sideAt(startPoint) === trial.answer) this.countsAsTap(this.btns.at(`${trial.answer}`));
    });
    const chosen = this.choose(this.btns);
    if (isCaught) this.countsAsTap(this.btns.at(`${trial.answer}`));
    const side = (await chosen) as Side;
    stop();
    await this.input.during(this.Btnfun(trial, side));
    if (this.plan === this.roledata.length) await this.finish();
    else void this.startquestion();
  }
  /** Of the two, the one at a point; -1 is none. */
  private sideAt(point: Point): number {
    return this.rolearr.findIndex((who) => isInside(who, point) || isOnLimb(who, point));
  }
  /** Both buttons say the same: whichever is brought to one of them accuses that one. */
  override given(_: Node, to: Point): Node | null {
    return this.btns.child(`${this.sideAt(to)}`);
  }
  /** Whoever points at the false one while somebody still speaks needn't do it again; in the first moment he has seen nothing yet, and only taps on. */
  private async isCaughtDuring(goes: Promise<unknown>, { answer }: Trial): Promise<boolean> {
    const began = game.time;
    let isCaught = false;
    const point = (at: Point): void => {
      const side = this.sideAt(at);
      // A spot that is still to be tried means only itself.
      const isTrial = this.useful().some((spot) => isInside(spot, at));
      if (game.time - began > UNSEEN && side >= 0) isCaught = side === answer && !isTrial;
    };
    game.touches.everywhere.on('start', point, this);
    await goes;
    game.touches.everywhere.off('start', point, this);
    return isCaught;
  }
  /** While it comes nobody has seen it yet: an impatient thumb doesn't put it away. */
  private async handOver(card: string) {
    const isRead = this.choose(card);
    await this.input.during(Promise.all(this.find(card).children.map((one) => this.clip(one, 'popIn'))));
    await isRead;
  }
  private async examine({ shows, looks, says = [] }: Trial) {
    if (shows) void this.clip(shows, 'fadeIn');
    this.dress(...looks);
    await this.perform(says);
  }

  private async Btnfun(trial: Trial, side: Side) {
    const isRight = trial.answer === side;
    this.isfail ||= !isRight;
    if (this.plan === this.roledata.length - 1) this.decide(this.isfail ? 'lost' : 'won');
    if (trial.shows) void this.clip(trial.shows, 'fadeOut');
    if (isRight) this.sound('lv306_16_2');
    this.stir(isRight ? 'right' : 'wrong', this.prison);
    await this.perform(this.accused(side, isRight, trial));
    // Whoever has been caught goes as what he is.
    if (isRight) await Promise.all(this.rolearr.map((who) => this.clip(who, 'fadeOut')));
    const mark = this.prison.at(this.plan).child(isRight ? 'right' : 'wrong');
    if (mark) await this.perform({ who: mark, shown: true, from: { y: -50 } });
    this.plan += 1;
    this.count();
  }
  private count(): void {
    const { length } = this.roledata;
    write(this.ProgressBar.node.at('lbl'), `${this.plan}/${length}`);
    tween(this.ProgressBar).to(0.3, { value: this.plan / length });
  }

  private async finish() {
    await this.ending(!this.isfail);
    if (this.isfail) this.lose();
    else this.win();
  }
}
