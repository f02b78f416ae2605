/*
 * Finds the art that the texts in some code lead to. `Stock` indexes all names once, and each
 * `Needs` looks its texts up there: props are noted, things are handed to a `Cut` that follows
 * what they are made of, and plans are replaced by what their entry names. All of that happens in
 * the constructor; afterwards the sets and the cut are only read.
 */
import { join } from 'node:path';
import { Cut } from './art-cut.ts';
import { outlineOf } from './art-letters.ts';
import { moduleAt } from './art-modules.ts';
import { type Home, loadProps, plansIn, thingsIn } from './art-names.ts';

/** All that drawings can ask for by name. */
export class Stock {
  readonly things: ReadonlyMap<string, Home>;
  readonly plans: ReadonlyMap<string, readonly Home[]>;
  private readonly art: string;
  private allProps: ReadonlyMap<string, string> | undefined;

  constructor(art: string) {
    this.art = art;
    this.things = thingsIn(art);
    this.plans = plansIn(art);
  }

  get props(): ReadonlyMap<string, string> {
    this.allProps ??= loadProps();
    return this.allProps;
  }

  /** What the texts and letters of some code lead to. */
  needs(texts: Iterable<string>, letters: Iterable<string> = []): Needs {
    // Each gets a cut of its own, since what one bundle keeps must not show up in another's code.
    return new Needs(this, new Cut(join(this.art, 'things')), texts, letters);
  }
}

export class Needs {
  /** Tables by their module. */
  readonly tables = new Map<string, Set<string>>();
  readonly props = new Set<string>();
  readonly letters: Set<string>;
  readonly cut: Cut;
  private readonly stock: Stock;

  constructor(stock: Stock, cut: Cut, texts: Iterable<string>, letters: Iterable<string>) {
    this.stock = stock;
    this.cut = cut;
    this.letters = new Set(letters);
    for (const text of texts) this.add(text);
    // Has to follow the loop above, which fills the cut. Texts inside things are looked up among
    // the props only.
    for (const text of cut.texts) if (stock.props.has(text)) this.props.add(text);
    for (const letter of cut.letters) this.letters.add(letter);
  }

  private add(name: string): void {
    // No `else` here: `dog` can be a prop and a thing at once. A text that names nothing is passed
    // over.
    if (this.stock.props.has(name)) this.props.add(name);
    const thing = this.stock.things.get(name);
    if (thing) this.addThing(thing);
    for (const plan of this.stock.plans.get(name) ?? []) this.addPlan(plan);
  }

  private addThing({ file, variable }: Home): void {
    const [table = ''] = variable.split('.');
    this.tables.set(file, (this.tables.get(file) ?? new Set()).add(table));
    this.cut.keep(file, variable);
  }

  private addPlan({ file, variable }: Home): void {
    const [table = '', entry = ''] = variable.split('.');
    const plan = moduleAt(file).declarations.get(table)?.entries?.get(entry);
    // Names of plans are passed over, so one plan never brings in another and this can't go round
    // in circles.
    for (const text of plan?.texts ?? []) if (!this.stock.plans.has(text)) this.add(text);
    for (const letter of plan?.letters ?? []) this.letters.add(letter);
  }

  get isEmpty(): boolean {
    return !this.tables.size && !this.props.size && !this.letters.size;
  }

  /** A module that registers props and letters: some things are drawn as soon as their module runs. */
  get propsCode(): string {
    const props = Object.fromEntries([...this.props].map((name) => [name, this.stock.props.get(name)]));
    const letters = Object.fromEntries([...this.letters].map((letter) => [letter, outlineOf(letter)]));
    // `register` isn't imported here; the plugin in art.ts puts that line in front.
    return `register(${JSON.stringify({ props, letters })});`;
  }
}
