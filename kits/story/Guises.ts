import { Figure } from 'art/components/Figure';
import { Component } from 'engine';

const FIELDS = ['costume', 'look', 'hold', 'mood', 'view', 'facing', 'speed', 'pose', 'move'] as const;
type Acting = Pick<Figure, (typeof FIELDS)[number]>;
const actingOf = (figure: Figure): Acting => Object.fromEntries(FIELDS.map((field) => [field, figure[field]])) as unknown as Acting;

/** What somebody looks like at times. */
export interface Guise extends Partial<Acting> {
  /** Children of the figure that are hidden in all guises that don't name them. */
  readonly shows?: readonly string[];
}

/** Gives a figure looks by name, as things have them: `{ who: 'father', look: 'caught' }`. What a guise doesn't say is as in the scene, and so is any look without a guise. */
export class Guises extends Component {
  of: Readonly<Record<string, Guise>> = {};
  private usual: Acting | null = null;
  private shown: readonly string[] = [];

  override load(): void {
    const figure = this.node.the(Figure);
    this.usual = actingOf(figure);
    this.show([]);
  }
  /** What they wear is drawn while nothing else happens. */
  override start(): void {
    for (const guise of Object.values(this.of)) if (guise.look) this.node.the(Figure).prepare({ look: { ...this.usual?.look, ...guise.look } });
  }
  take(name: string | number | null): void {
    const { usual } = this;
    if (!usual) return;
    const { shows = [], ...guise }: Guise = this.of[name ?? ''] ?? {};
    const figure = this.node.the(Figure);
    const next: Acting = { ...usual, ...guise, look: { ...usual.look, ...guise.look } };
    for (const field of FIELDS)
      if (field === 'pose' || JSON.stringify(figure[field]) !== JSON.stringify(next[field])) Object.assign(figure, { [field]: next[field] });
    this.show(shows);
  }
  /** Takes a guise until what comes back is called. Whatever the story has changed meanwhile stays. */
  lend(name: string | number | null): () => void {
    const figure = this.node.the(Figure);
    const [before, shown] = [actingOf(figure), this.shown];
    this.take(name);
    const [lent, lentShown] = [actingOf(figure), this.shown];
    return () => {
      for (const field of FIELDS)
        if (figure[field] === lent[field] && lent[field] !== before[field]) Object.assign(figure, { [field]: before[field] });
      if (this.shown === lentShown) this.show(shown);
    };
  }
  private show(names: readonly string[]): void {
    this.shown = names;
    const all = new Set(Object.values(this.of).flatMap(({ shows = [] }) => shows));
    for (const name of all) this.node.at(name).active = names.includes(name);
  }
}
