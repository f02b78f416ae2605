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
