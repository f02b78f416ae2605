interface Thing {
  onTop?: Map<string, Topped> | null;
}

/** A number field of a thing, as tweens and clips move it. */
export class Field {
  private readonly getter: (() => number) | undefined;
  private readonly setter: ((value: number) => void) | undefined;

  constructor(
    private readonly thing: Thing,
    private readonly key: string,
  ) {
    // Most fields are accessors of their class, and calling these directly is much quicker than going by name each time.
    let home: object | null = thing;
    while (home && !Object.hasOwn(home, key)) home = Object.getPrototypeOf(home);
    const { get, set } = (home && Object.getOwnPropertyDescriptor(home, key)) || {};
    this.getter = get;
    this.setter = set;
  }

  get shown(): number {
    return this.getter ? this.getter.call(this.thing) : ((this.thing as Record<string, number>)[this.key] ?? 0);
  }
  set shown(value: number) {
    if (this.setter) this.setter.call(this.thing, value);
    else (this.thing as Record<string, number>)[this.key] = value;
  }

  /** Without what lies on top of it for a while: a breath, the press of a button. */
  get own(): number {
    return this.thing.onTop?.get(this.key)?.own ?? this.shown;
  }
  set own(value: number) {
    const topped = this.thing.onTop?.get(this.key);
    if (topped) topped.own = value;
    else this.shown = value;
  }
}

const straight = (from: number, to: number, k: number): number => from + (to - from) * k;

const CHANNELS = [0xff0000, 0xff00, 0xff] as const;
const mixed = (from: number, to: number, k: number): number =>
  CHANNELS.reduce((sum, mask) => sum | (((from & mask) + ((to & mask) - (from & mask)) * k) & mask), 0);

/** How to get from one value of a field to another. */
export const between = (key: string): ((from: number, to: number, k: number) => number) => (key === 'color' ? mixed : straight);

/** Adds an amount that changes with time, beside whatever else moves the same field. */
export const addedTo = (field: Field): ((amount: number) => void) => {
  let rest = 0;
  let added = 0;
  let seen = Number.NaN;
  return (amount) => {
    const now = field.shown;
    if (now !== seen) rest = now - added;
    added = amount;
    field.shown = rest + amount;
    seen = field.shown;
  };
};

/** A field with something on top of it. */
export class Topped {
  private rest = 0;
  private extra = 0;
  private seen = Number.NaN;

  constructor(private readonly field: Field) {}

  get own(): number {
    const now = this.field.shown;
    // Somebody has moved what is shown.
    if (now !== this.seen) this.rest = now - this.extra;
    this.seen = now;
    return this.rest;
  }
  set own(value: number) {
    this.rest = value;
    this.show();
  }
  add(change: number): void {
    this.rest = this.own;
    const extra = this.extra + change;
    this.extra = Math.abs(extra) < 1e-9 ? 0 : extra;
    this.show();
  }
  private show(): void {
    this.field.shown = this.rest + this.extra;
    this.seen = this.field.shown;
  }
}

/** Puts an amount on top of a field, in place of the one before; it may depend on the field's own value. Tweens to a value and copies leave it out. */
export const onTopOf = (thing: Thing, key: string): ((amount: (own: number) => number) => void) => {
  let last = 0;
  return (amount) => {
    thing.onTop ??= new Map();
    const field = thing.onTop.get(key) ?? new Topped(new Field(thing, key));
    thing.onTop.set(key, field);
    const now = amount(field.own);
    field.add(now - last);
    last = now;
  };
};

/** "scale" stands for two fields: what is mirrored has two different ones. */
export const split = <T>(values: object): [key: string, value: T][] =>
  Object.entries(values).flatMap(([key, value]) => (key === 'scale' ? ['scaleX', 'scaleY'] : [key]).map((one): [string, T] => [one, value]));
