import { Figure } from 'art/components/Figure';
import type { MoodName, MoveName, PoseName } from 'art/figure';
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

/** Whoever it has happened to himself finds nothing funny about it. */
const OWN_WRONG = [
  ['puzzled', null],
  ['shocked', null],
] as const satisfies readonly Taking[];
/** Nobody smiles when the time is up, each in another way. */
const LOSSES = [
  ['sad', null],
  ['shocked', 'plead'],
  ['weepy', null],
  ['puzzled', 'shrug'],
] as const satisfies readonly Taking[];
/** Plain smiles; who is smug, or peeps with one eye, may have won. */
const SMILES: ReadonlySet<MoodName> = new Set<MoodName>(['calm', 'happy', 'laughing', 'love', 'cheeky', 'shy']);
/** What nobody goes on doing then. */
const MERRY: ReadonlySet<MoveName> = new Set<MoveName>(['laugh', 'jump']);

/** So many take it in, the nearest first, one after the other. */
const [MOST, LATER] = [3, 0.12];
/** Who is needed for the story has begun by then. */
const SOON = 0.25;
/** What they feel is no joke to them: they are relieved at most. */
const GRIM: ReadonlySet<MoodName> = new Set<MoodName>(['scared', 'sad', 'angry', 'furious']);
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

  /** A drop counts as right, unless the level calls it wrong or sad at the same time. */
  take(verdict: Verdict, what: Node): void {
    if (!this.news) this.once(() => this.hear(), SOON);
    const known = this.news?.verdict;
    if (known !== 'wrong' && !(known === 'sad' && verdict === 'right')) this.news = { verdict, what, since: game.time };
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
    const isThere = (one: Figure): boolean => one.came < since && one.isFree && !WEEPS.has(one.mood) && isSeen(one);
    const near = this.node
      .all(Figure)
      .filter(isThere)
      .sort((a, b) => away(a) - away(b));
    const taken = new Map<string, Taking>();
    const seeing = near.slice(0, MOST);
    const isTwin = ({ twin }: Figure): boolean => !!twin && seeing.some((one) => one.twin === twin);
    for (const [i, one] of near.filter((one) => seeing.includes(one) || isTwin(one)).entries()) {
      // Nothing tells twins apart but what the story says of them.
      const [mood, pose] = taken.get(one.twin) ?? this.takingOf(one, verdict, what);
      if (one.twin) taken.set(one.twin, [mood, pose]);
      this.once(
        () => {
          if (!one.isFree) return;
          one.notice(mood, what.isActiveInTree && !what.lineage.includes(one.node) ? what : null);
          if (pose && one.pose === 'stand' && !one.move && !one.hold) void one.strike(pose);
        },
        one.twin ? 0 : i * LATER,
      );
    }
  }
  /** The time is up, and nobody smiles at it; what the level itself shows then comes on top. */
  lament(): void {
    const smiling = this.node.all(Figure).filter((one) => one.heeds && SMILES.has(one.mood) && isSeen(one));
    for (const [i, one] of smiling.entries()) {
      const [mood, pose] = LOSSES[i % LOSSES.length] as Taking;
      one.mood = mood;
      if (one.move && MERRY.has(one.move)) one.move = null;
      if (pose && one.pose === 'stand' && !one.move && !one.hold) one.pose = pose;
    }
  }
  private takingOf({ mood, node }: Figure, verdict: Verdict, what: Node): Taking {
    // Who is sad makes fun of nobody, and only looks.
    if (mood === 'sad' && verdict === 'wrong') return [mood, null];
    const isHis = node.lineage.includes(what) || what.lineage.includes(node);
    if (verdict === 'right' && GRIM.has(mood)) return ['happy', null];
    const takings: readonly Taking[] = verdict === 'wrong' && (isHis || GRIM.has(mood)) ? OWN_WRONG : TAKINGS[verdict];
    return takings[this.turn++ % takings.length] as Taking;
  }
}

const isSeen = ({ node }: Figure): boolean => {
  const { x } = middle(node.worldBox());
  return node.isActiveInTree && node.opacity > 0 && x > 0 && x < game.screen.width;
};
