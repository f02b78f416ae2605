/** Where the stairs lead, what fits into the bag, and what the lift obeys. */

/** Where the escalators called "up" and "down" really lead. */
export const EXITS: Readonly<Record<number, readonly [up: number, down: number]>> = {
  10: [9, 8],
  9: [8, 10],
  8: [7, 9],
  7: [8, 6],
  6: [5, 7],
  5: [4, 6],
  4: [5, 3],
  3: [2, 4],
  2: [10, 10],
};
/** Is it one floor down, and no detour? */
export const isHonest = (floor: number, to: number | undefined): boolean => to === floor - 1;

export type Item = 'poem' | 'lighter' | 'lamp' | 'lit' | 'half' | 'otherHalf' | 'diary' | 'toolbox' | 'clue';

/** What becomes one, and what it becomes. */
const PAIRS: Partial<Record<Item, readonly [other: Item, both: Item]>> = {
  lighter: ['lamp', 'lit'],
  lamp: ['lighter', 'lit'],
  half: ['otherHalf', 'clue'],
  otherHalf: ['half', 'clue'],
};
/** What it waits for, to become one with it. */
export const mateOf = (item: Item): Item | undefined => PAIRS[item]?.[0];

export interface Taken {
  /** Where it ends up. */
  readonly slot: number;
  /** It has become this, together with what lay there. */
  readonly both?: Item;
  readonly other?: Item;
}

/** Five slots are enough for seven things, as two pairs become one each. */
export class Bag {
  private readonly slots: (Item | null)[] = [null, null, null, null, null];

  /** Puts it in, or says null if there is no room; then nothing has changed. */
  take(item: Item): Taken | null {
    const [other, both] = PAIRS[item] ?? [];
    const partner = other ? this.slots.indexOf(other) : -1;
    const slot = partner < 0 ? this.slots.indexOf(null) : partner;
    if (slot < 0) return null;
    const isPair = partner >= 0 && both && other;
    this.slots[slot] = isPair ? both : item;
    return isPair ? { slot, both, other } : { slot };
  }
  has(item: Item): boolean {
    return this.slots.includes(item);
  }
  use(item: Item): void {
    this.slots[this.slots.indexOf(item)] = null;
  }
}

/** Her shopping list: the lift goes to the ground floor only after all of it. */
export const ORDER = [4, 2, 6, 2, 10, 5, 1] as const;

export class Lift {
  floor = 10;
  private readonly pressed: number[] = [];

  /** So many errands of the list are done, in one go up to the last button. */
  get done(): number {
    const isDone = (count: number): boolean => ORDER.slice(0, count).join() === this.pressed.slice(-count).join();
    return [7, 6, 5, 4, 3, 2, 1].find(isDone) ?? 0;
  }
  get isHome(): boolean {
    return this.floor === 1;
  }
  /** Where it goes now: nowhere, if somebody wants down too early. */
  press(button: number): number {
    this.pressed.push(button);
    return button === 1 && this.done < ORDER.length ? this.floor : button;
  }
}
