/*
 * Works out which declarations and table entries of one folder's modules are reachable from chosen
 * names, and rewrites those modules without the rest. `keep` marks a piece and follows its
 * variables, through imports too as long as they stay in the folder; on the way `texts` and
 * `letters` gather what the kept pieces mention. `codeOf` only reads these marks, so every `keep`
 * has to come before it.
 */
import { dirname } from 'node:path';
import { type Declaration, type Import, type Module, moduleAt, type Piece } from './art-modules.ts';

/** The part of a folder of modules that somebody needs: whole declarations, and single entries of tables. */
export class Cut {
  readonly texts = new Set<string>();
  readonly letters = new Set<string>();
  private readonly kept = new Map<Module, Set<Piece>>();
  private readonly folder: string;

  constructor(folder: string) {
    this.folder = folder;
  }

  /** Keeps a variable, or one entry of it (`SEATS.sofa`), and all that it is made of. */
  keep(file: string, variable: string): void {
    const module = moduleAt(file);
    const [name = '', entry = ''] = variable.split('.');
    const one = module.declarations.get(name);
    if (one) this.keepDeclared(file, module, one, entry);
    for (const { from, names } of module.imports) {
      const there = names.get(name);
      // An import may rename: with `import { SEATS as CHAIRS }`, keeping `CHAIRS.sofa` goes on as
      // `SEATS.sofa` in the other module.
      if (there && this.holds(from)) this.keep(from, entry ? `${there}.${entry}` : there);
    }
  }

  private keepDeclared(file: string, module: Module, one: Declaration, entry: string): void {
    this.keepPiece(file, module, one);
    const entries = one.entries?.get(entry);
    // Without an entry, or with one that the table doesn't have, all entries are kept, because it
    // can't be told which of them are used.
    for (const piece of entries ? [entries] : (one.entries?.values() ?? [])) this.keepPiece(file, module, piece);
  }

  private keepPiece(file: string, module: Module, piece: Piece): void {
    const kept = this.kept.get(module) ?? new Set();
    if (kept.has(piece)) return;
    // Marked before its variables are followed, so that pieces that mention each other don't
    // recurse for ever.
    this.kept.set(module, kept.add(piece));
    for (const text of piece.texts) this.texts.add(text);
    for (const letter of piece.letters) this.letters.add(letter);
    for (const variable of piece.variables) this.keep(file, variable);
  }

  holds(file: string): boolean {
    return dirname(file) === this.folder;
  }

  /** The module with all else blanked out, so that lines stay where they were. */
  codeOf(file: string, linked: (file: string) => string): string {
    const module = moduleAt(file);
    const kept = this.kept.get(module) ?? new Set();
    const used = new Set([...kept].flatMap(({ variables }) => [...variables].map((name) => name.split('.')[0] ?? '')));
    const edits = [...this.dropped(module, kept), ...module.imports.map((one) => this.importEdit(one, used, linked))];
    let code = module.code;
    // From the last edit to the first: a cut moves what stands behind it, never what stands
    // before.
    for (const { start, end, text } of edits.sort((a, b) => b.start - a.start)) code = code.slice(0, start) + text + code.slice(end);
    return code;
  }

  private dropped({ code, declarations }: Module, kept: ReadonlySet<Piece>): Edit[] {
    // A kept table offers its entries for dropping, a declaration that isn't kept offers itself.
    // The set matters because all names of a torn object share one piece, which must be blanked
    // only once.
    const pieces = new Set([...declarations.values()].flatMap((one): Piece[] => (kept.has(one) ? [...(one.entries?.values() ?? [])] : [one])));
    // The comma behind an entry goes too, or `{ , b }` would be left.
    return [...pieces].filter((one) => !kept.has(one)).map(({ start, end }) => blank(code, start, code[end] === ',' ? end + 1 : end));
  }

  /** Browsers refuse to import a name that the other module has lost, even if nobody uses it. */
  private importEdit({ start, end, from, names }: Import, used: ReadonlySet<string>, linked: (file: string) => string): Edit {
    const needed = [...names].filter(([name]) => used.has(name)).map(([name, there]) => (name === there ? name : `${there} as ${name}`));
    const source = JSON.stringify(this.holds(from) ? linked(from) : from);
    return { start, end, text: needed.length ? `import { ${needed.join(', ')} } from ${source};` : '' };
  }
}

interface Edit {
  readonly start: number;
  readonly end: number;
  readonly text: string;
}
const blank = (code: string, start: number, end: number): Edit => ({ start, end, text: code.slice(start, end).replace(/[^\n]/g, '') });
