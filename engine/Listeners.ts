import { guarded } from './problems';

// biome-ignore lint/suspicious/noExplicitAny: each event type has its own arguments
export type Handler = (...args: any[]) => void;

/** Somebody who listens: what they asked for ends with them. */
export interface Listening {
  readonly heard: Set<Listeners>;
}

interface Entry {
  readonly type: string;
  readonly fn: Handler;
  readonly owner: Listening | undefined;
  readonly once: boolean;
  gone: boolean;
}

/** Handlers by event type, called in the order in which they were added. */
export class Listeners {
  private entries: Entry[] = [];

  get size(): number {
    return this.entries.length;
  }

  /** Adding the same handler for the same owner again changes nothing. */
  on(type: string, fn: Handler, owner?: Listening, once = false): void {
    if (this.entries.some((e) => e.type === type && e.fn === fn && e.owner === owner)) return;
    this.entries.push({ type, fn, owner, once, gone: false });
    owner?.heard.add(this);
  }

  /** Without a handler, all handlers of the type go; an owner narrows it down. */
  off(type: string, fn?: Handler, owner?: Listening): void {
    this.drop((e) => e.type === type && (!fn || e.fn === fn) && (!owner || e.owner === owner));
  }

  offOwner(owner: Listening): void {
    this.drop((e) => e.owner === owner);
  }

  clear(): void {
    this.drop(() => true);
  }

  /** A handler and an owner narrow it down. */
  has(type: string, fn?: Handler, owner?: Listening): boolean {
    return this.entries.some((e) => e.type === type && (!fn || e.fn === fn) && (!owner || e.owner === owner));
  }

  emit(type: string, ...args: unknown[]): void {
    for (const entry of this.entries.filter((e) => e.type === type)) {
      if (entry.gone) continue;
      if (entry.once) this.drop((e) => e === entry);
      guarded(entry.owner, `event "${type}"`, () => entry.fn.apply(entry.owner, args));
    }
  }

  private drop(isMeant: (entry: Entry) => boolean): void {
    for (const entry of this.entries) if (isMeant(entry)) entry.gone = true;
    this.entries = this.entries.filter((e) => !e.gone);
  }
}
