import { Figure } from 'art/components/Figure';
import type { MoodName, PoseName } from 'art/figure';
import { type Bubble, Component, type Node } from 'engine';

/** How somebody takes what is dragged past. */
export interface Taking {
  readonly mood: MoodName;
  /** Only who stands about and has nothing in his hands takes it. */
  readonly pose?: PoseName;
  /** He has no eye for it. */
  readonly isAway?: boolean;
}
/** Nobody drags for longer. */
const LONG = 600;

/** On a figure: whatever the player drags anywhere in the level, these eyes follow it, and face and hands tell what it is worth to them. */
export class Longs extends Component {
  /** By the name of the place over which it hangs, or else of the thing; `any` is for all else. */
  takes: Readonly<Record<string, Taking>> = { any: { mood: 'love' } };
  private before: PoseName | null = null;
  private thing: Node | null = null;
  /** What hangs on the finger. */
  private moving: Node | null = null;

  override start(): void {
    const level = this.node.lineage.at(-1) ?? this.node;
    level.on('lifted', ({ source, data }: Bubble<Node>) => this.see(source, data), this);
    level.on('over', ({ data }: Bubble<Node | null>) => this.take(data), this);
    level.on('released', () => this.forget(), this);
  }
  private see(thing: Node, moving: Node): void {
    Object.assign(this, { thing, moving });
    this.take(null);
  }
  private take(place: Node | null): void {
    const taking = this.takes[place?.name ?? ''] ?? this.takes[this.thing?.name ?? ''] ?? this.takes.any;
    this.relax();
    if (!taking || !this.moving) return;
    const figure = this.node.the(Figure);
    figure.notice(taking.mood, taking.isAway ? null : this.moving, LONG);
    if (!taking.pose || figure.pose !== 'stand' || figure.move || figure.hold) return;
    this.before = figure.pose;
    figure.pose = taking.pose;
  }
  private forget(): void {
    this.relax();
    this.moving = null;
    this.node.the(Figure).notice(this.node.the(Figure).mood, null, 0);
  }
  /** Unless the story has put him in another pose meanwhile. */
  private relax(): void {
    const figure = this.node.the(Figure);
    if (this.before && Object.values(this.takes).some(({ pose }) => pose === figure.pose)) figure.pose = this.before;
    this.before = null;
  }
}
