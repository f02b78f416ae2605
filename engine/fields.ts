/** Number fields of things, as tweens and clips move them. */
export interface Field {
  read(): number;
  write(value: number): void;
}

/** Most fields are accessors of their class, and calling these directly is much quicker than going by name each time. */
export const fieldOf = (target: object, key: string): Field => {
  const thing = target as Record<string, number>;
  let home: object | null = target;
  while (home && !Object.hasOwn(home, key)) home = Object.getPrototypeOf(home);
  const { get, set } = (home && Object.getOwnPropertyDescriptor(home, key)) || {};
  return {
    read: () => (get ? get.call(target) : (thing[key] as number)),
    write: (value) => {
      if (set) set.call(target, value);
      else thing[key] = value;
    },
  };
};

const straight = (from: number, to: number, k: number): number => from + (to - from) * k;

const CHANNELS = [0xff0000, 0xff00, 0xff] as const;
const mixed = (from: number, to: number, k: number): number =>
  CHANNELS.reduce((sum, mask) => sum | (((from & mask) + ((to & mask) - (from & mask)) * k) & mask), 0);

/** How to get from one value of a field to another. */
export const between = (key: string): ((from: number, to: number, k: number) => number) => (key === 'color' ? mixed : straight);

/** Adds an amount that changes with time, beside whatever else moves the same field. */
export const addedTo = ({ read, write }: Field): ((amount: number) => void) => {
  let rest = 0;
  let added = 0;
  let seen = Number.NaN;
  return (amount) => {
    const now = read();
    if (now !== seen) rest = now - added;
    added = amount;
    write(rest + amount);
    seen = read();
  };
};

/** A field's own value, and what lies on top of it for a while: a breath, the press of a button. */
export class Topped implements Field {
  private own = 0;
  private extra = 0;
  private seen = Number.NaN;

  constructor(private readonly shown: Field) {}

  read(): number {
    const now = this.shown.read();
    // Somebody has moved what is shown.
    if (now !== this.seen) this.own = now - this.extra;
    this.seen = now;
    return this.own;
  }
  write(value: number): void {
    this.own = value;
    this.show();
  }
  add(change: number): void {
    this.read();
    const extra = this.extra + change;
    this.extra = Math.abs(extra) < 1e-9 ? 0 : extra;
    this.show();
  }
  private show(): void {
    this.shown.write(this.own + this.extra);
    this.seen = this.shown.read();
  }
}

interface Thing {
  onTop?: Map<string, Topped> | null;
}

/** Puts an amount on top of a field, in place of the one before; it may depend on the field's own value. Tweens to a value and copies leave it out. */
export const onTopOf = (thing: Thing, key: string): ((amount: (own: number) => number) => void) => {
  let last = 0;
  return (amount) => {
    thing.onTop ??= new Map();
    const field = thing.onTop.get(key) ?? new Topped(fieldOf(thing, key));
    thing.onTop.set(key, field);
    const now = amount(field.read());
    field.add(now - last);
    last = now;
  };
};

/** A field without what lies on top of it. */
export const ownOf = (thing: Thing, key: string): Field => {
  const shown = fieldOf(thing, key);
  const own = (): Field => thing.onTop?.get(key) ?? shown;
  return { read: () => own().read(), write: (value) => own().write(value) };
};

/** "scale" stands for two fields: what is mirrored has two different ones. */
export const split = <T>(values: object): [key: string, value: T][] =>
  Object.entries(values).flatMap(([key, value]) => (key === 'scale' ? ['scaleX', 'scaleY'] : [key]).map((one): [string, T] => [one, value]));
