import { Figure } from 'art/components';
import type { MoveName } from 'art/figure';
import { Component, distance, type EasingName, type Node, type Point, register, stopTweens, tween } from 'engine';

/** Units a second, and from one to the next. */
const [PACE, APART] = [200, 100];

/**
 * People one behind the other, the first of them at the child "start". Whoever is let in goes by way of "wait", before the guard, to "end".
 * Every move begins where they stand.
 */
export class Queue extends Component {
  private people: readonly Node[] = [];
  private readonly places: Record<'start' | 'wait' | 'end', Point> = { start: { x: 0, y: 0 }, wait: { x: 0, y: 0 }, end: { x: 0, y: 0 } };

  override load(): void {
    for (const name of ['start', 'wait', 'end'] as const) this.places[name] = this.node.at(name).position;
    this.people = this.node.children.filter((child) => child.get(Figure));
    for (const [i, one] of this.people.entries()) one.position = this.placeOf(i);
  }

  get all(): readonly Node[] {
    return this.people;
  }
  get first(): Node | null {
    return this.people[0] ?? null;
  }
  /** Down the stair, away from the guard. */
  placeOf(i: number): Point {
    const { start, wait } = this.places;
    const far = (i * APART) / distance(start, wait);
    return { x: start.x + (start.x - wait.x) * far, y: start.y + (start.y - wait.y) * far };
  }

  /** Everybody moves up. */
  async moveUp(): Promise<void> {
    await Promise.all(this.people.map((one, i) => this.walk(one, this.placeOf(i), APART / PACE)));
  }
  async toGuard(): Promise<void> {
    const { start, wait } = this.places;
    if (this.first) await this.walk(this.first, wait, distance(start, wait) / PACE);
  }
  /** The first one goes in, and is seen no more. */
  async goIn({ move = 'walk', seconds = distance(this.places.wait, this.places.end) / PACE, ease = 'sineInOut' }: Partial<Way> = {}): Promise<void> {
    const { first } = this;
    if (!first) return;
    tween(first)
      .delay(seconds * 0.8)
      .to(seconds * 0.2, { opacity: 0 });
    await this.walk(first, this.places.end, seconds, move, ease);
  }
  /** The first one counts as being inside. */
  leave(): void {
    const [first, ...others] = this.people;
    this.people = others;
    if (first) first.active = false;
  }

  private async walk(one: Node, to: Point, seconds: number, move: MoveName | null = 'walk', ease: EasingName = 'linear'): Promise<void> {
    const figure = one.the(Figure);
    if (move) Object.assign(figure, { move, facing: 'right' });
    // Whoever is called while she still moves up goes from there.
    stopTweens(one, 'walk');
    await tween(one).tag('walk').to(seconds, { x: to.x, y: to.y }, ease).done;
    if (move) figure.move = null;
  }
}
interface Way {
  /** How she goes there; null leaves her as she is. */
  readonly move: MoveName | null;
  readonly seconds: number;
  readonly ease: EasingName;
}
register({ '316_15_Ani': Queue });
