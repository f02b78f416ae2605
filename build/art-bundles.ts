import { readdirSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { forgetModule, moduleAt } from './art-modules.ts';
import { type Needs, Stock } from './art-needs.ts';

/** Code that names art. */
const NAMING = /^(art\/(components|icons|places)|behaviours|kits|levels|panel|shell|testing)\/.*\.tsx?$|^art\/.*\.(test|scene)\.tsx?$/;
/** What these name counts only where somebody names the plan. */
const PLANS = /^art\/places\/(lands|house-plans|roadsides)\.ts$/;
/** All others share with their folder. An icon is drawn while the game is built, and no level needs its art. */
const ALONE = /\.(test|scene|page)\.tsx?$|^levels\/[^/]+\/icon\.ts$/;
/** All things, for those who show or check them. */
const EVERYTHING = 'everything';

/** Which files download their art together, and what they need. */
export class Bundles {
  private readonly root: string;
  private readonly naming: RegExp;
  private readonly known = new Map<string, Needs>();
  private stock: Stock | undefined;

  constructor(root: string, naming = NAMING) {
    this.root = root;
    this.naming = naming;
  }

  /** A folder or a single file, as a path from the root. */
  of(file: string): string | undefined {
    const path = file.startsWith(this.root) ? relative(this.root, file) : '';
    if (!this.naming.test(path) || PLANS.test(path)) return undefined;
    return ALONE.test(path) ? path : dirname(path);
  }

  needs(bundle: string): Needs {
    const needs = this.known.get(bundle) ?? this.findNeeds(bundle);
    this.known.set(bundle, needs);
    return needs;
  }

  forget(file: string): void {
    forgetModule(file);
    this.known.clear();
    if (file.startsWith(join(this.root, 'art'))) this.stock = undefined;
  }

  private findNeeds(bundle: string): Needs {
    this.stock ??= new Stock(join(this.root, 'art'));
    if (bundle === EVERYTHING) return this.stock.needs([...this.stock.things.keys(), ...this.stock.plans.keys()]);
    const mentions = this.sources(bundle).map((file) => moduleAt(file).mentions);
    const [texts, letters] = [mentions.flatMap((one) => [...one.texts]), mentions.flatMap((one) => [...one.letters])];
    return this.stock.needs(texts, letters);
  }

  private sources(bundle: string): string[] {
    if (ALONE.test(bundle)) return [join(this.root, bundle)];
    const files = readdirSync(join(this.root, bundle)).map((file) => join(this.root, bundle, file));
    return files.filter((file) => this.of(file) === bundle);
  }
}
