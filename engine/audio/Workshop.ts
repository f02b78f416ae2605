import { report } from 'engine/problems';
import type { Recipe } from './Output';
import type { Renderer } from './Renderer';

/** Bulky pieces that are kept beside the one in use. */
const BULKY_KEPT = 2;

interface Piece<Made> {
  readonly key: string;
  readonly recipe: Recipe;
  readonly isBulky: boolean;
  made: Made | null;
  /** Ends when it is made, with null if that can't be done. */
  readonly ready: Promise<Made | null>;
  readonly finish: (made: Made | null) => void;
}

/** Has recipes rendered in the order in which they will be needed, keeps what may be played, and forgets the rest. */
export class Workshop<Made> {
  /** In the order of the last use. */
  private readonly pieces = new Map<string, Piece<Made>>();
  private waiting: Piece<Made>[] = [];
  private readonly inWork = new Set<Piece<Made>>();

  constructor(
    private readonly renderer: Renderer,
    private readonly rate: number,
    private readonly finished: (samples: Float32Array<ArrayBuffer>) => Made,
  ) {}

  /** The whole list of what may be played, most urgent first. Bulky recipes wait until somebody gets them. */
  async want(recipes: readonly Recipe[]): Promise<void> {
    const wanted = new Set(recipes.filter((recipe) => !this.renderer.isBulky(recipe)).map((recipe) => this.piece(recipe)));
    for (const piece of this.pieces.values()) if (!piece.isBulky && !wanted.has(piece)) this.forget(piece);
    this.waiting = [...this.waiting.filter((piece) => piece.isBulky), ...[...wanted].filter((piece) => !piece.made && !this.inWork.has(piece))];
    this.work();
    await Promise.all([...wanted].map((piece) => piece.ready));
  }

  /** What is ready for use at this moment. */
  at(recipe: Recipe): Made | null {
    return this.pieces.get(keyOf(recipe))?.made ?? null;
  }

  /** Makes it next, unless it is there already. */
  get(recipe: Recipe): Promise<Made | null> {
    const piece = this.piece(recipe);
    if (piece.isBulky) this.keepFewBulky(piece);
    if (!piece.made && !this.inWork.has(piece)) this.waiting = [piece, ...this.waiting.filter((one) => one !== piece)];
    this.work();
    return piece.ready;
  }

  private piece(recipe: Recipe): Piece<Made> {
    const key = keyOf(recipe);
    const known = this.pieces.get(key);
    if (known) return known;
    let finish: Piece<Made>['finish'] = () => {};
    const ready = new Promise<Made | null>((resolve) => {
      finish = resolve;
    });
    const piece = { key, recipe, isBulky: this.renderer.isBulky(recipe), made: null, ready, finish };
    this.pieces.set(key, piece);
    return piece;
  }

  private keepFewBulky(newest: Piece<Made>): void {
    this.pieces.delete(newest.key);
    this.pieces.set(newest.key, newest);
    const bulky = [...this.pieces.values()].filter((piece) => piece.isBulky);
    for (const piece of bulky.slice(0, -BULKY_KEPT)) this.forget(piece);
  }

  private forget(piece: Piece<Made>): void {
    this.pieces.delete(piece.key);
    this.waiting = this.waiting.filter((one) => one !== piece);
    if (!this.inWork.has(piece)) piece.finish(null);
  }

  private work(): void {
    while (this.inWork.size < this.renderer.hands) {
      const piece = this.waiting.find((one) => !one.isBulky || this.hasHandForBulky());
      if (!piece) return;
      this.waiting = this.waiting.filter((one) => one !== piece);
      this.inWork.add(piece);
      void this.make(piece);
    }
  }

  /** One hand always stays free for the short sounds, where there are two. */
  private hasHandForBulky(): boolean {
    const busy = [...this.inWork].filter((piece) => piece.isBulky).length;
    return busy < Math.max(1, this.renderer.hands - 1);
  }

  private async make(piece: Piece<Made>): Promise<void> {
    try {
      piece.made = this.finished(await this.renderer.render(piece.recipe, this.rate));
    } catch (error) {
      this.pieces.delete(piece.key);
      report('audio', piece.key, error);
    }
    this.inWork.delete(piece);
    piece.finish(piece.made);
    this.work();
  }
}

const keyOf = (recipe: Recipe): string => JSON.stringify(recipe);
