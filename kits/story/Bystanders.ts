import { Figure } from 'art/components/Figure';
import type { MoodName, PoseName } from 'art/figure';
import { Component, distance, game, middle, type Node } from 'engine';

type Taking = readonly [mood: MoodName, strikes: PoseName | null];

/** What those who only watch make of a move, each in another way. */
const TAKINGS = {
  wrong: [
    ['puzzled', 'shrug'],
    ['laughing', null],
    ['shocked', 'plead'],
    ['smug', 'hips'],
  ],
  right: [
    ['happy', 'cheer'],
    ['laughing', null],
    ['love', null],
  ],
  sad: [
    ['weepy', 'plead'],
    ['shocked', null],
    ['bored', 'shrug'],
  ],
} as const satisfies Record<string, readonly Taking[]>;
export type Verdict = keyof typeof TAKINGS;

/** So many take it in, the nearest first, one after the other. */
const [MOST, LATER] = [3, 0.12];
/** Who is needed for the story has begun by then. */
const SOON = 0.25;
/** Whoever weeps has other worries. */
const WEEPS: ReadonlySet<MoodName> = new Set<MoodName>(['crying', 'weepy']);

/** On a level's root: nobody stands there like furniture. Whoever has nothing to do looks at what the player has just done, and takes it in for a moment. */
export class Bystanders extends Component {
  private turn = 0;
  private isOver = false;
  /** What is about to be taken in. */
  private news: { readonly verdict: Verdict; readonly what: Node; readonly since: number } | null = null;

  override load(): void {
    this.node.on('finale', () => Object.assign(this, { isOver: true }), this);
    this.node.on('ended', () => Object.assign(this, { isOver: true }), this);
  }

  /** A drop counts as right, unless the level calls it wrong at the same time. */
  take(verdict: Verdict, what: Node): void {
    if (!this.news) this.once(() => this.hear(), SOON);
    if (this.news?.verdict !== 'wrong') this.news = { verdict, what, since: game.time };
  }
  private hear(): void {
    const { news } = this;
    this.news = null;
    if (news && !this.isOver) this.react(news.verdict, news.what, news.since);
  }
  private react(verdict: Verdict, what: Node, since: number): void {
    const at = middle(what.worldBox());
    const away = ({ node }: Figure): number => distance(middle(node.worldBox()), at);
    // Whoever the move has brought shows at first how he feels.
    const isThere = (one: Figure): boolean =>
      one.came < since && one.isFree && !WEEPS.has(one.mood) && one.node.isActiveInTree && one.node.opacity > 0 && isOnScreen(one.node);
    const near = this.node
      .all(Figure)
      .filter(isThere)
      .sort((a, b) => away(a) - away(b));
    for (const [i, one] of near.slice(0, MOST).entries()) {
      const [mood, pose] = this.takingOf(one, verdict);
      this.once(() => {
        if (!one.isFree) return;
        one.notice(mood, what.isActiveInTree && !what.lineage.includes(one.node) ? what : null);
        if (pose && one.pose === 'stand' && !one.move && !one.hold) void one.strike(pose);
      }, i * LATER);
    }
  }
  private takingOf({ mood }: Figure, verdict: Verdict): Taking {
    // Who is sad makes fun of nobody, and only looks.
    if (mood === 'sad' && verdict === 'wrong') return [mood, null];
    return TAKINGS[verdict][this.turn++ % TAKINGS[verdict].length] as Taking;
  }
}

const isOnScreen = (node: Node): boolean => {
  const { x } = middle(node.worldBox());
  return x > 0 && x < game.screen.width;
};
