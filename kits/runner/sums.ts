/** What a caught thing or a gate does to the counter. */
export interface Sum {
  readonly calc: '+' | '-' | 'x' | '÷';
  readonly num: number;
}

/** Where the counter ends, and whether it stays a whole number. */
export interface Bounds {
  readonly least?: number;
  readonly most?: number;
  readonly whole?: 'up' | 'down';
}

const CALC: Readonly<Record<Sum['calc'], (a: number, b: number) => number>> = {
  '+': (a, b) => a + b,
  '-': (a, b) => a - b,
  x: (a, b) => a * b,
  '÷': (a, b) => a / b,
};
const WHOLE = { up: Math.ceil, down: Math.floor } as const;

export const reckon = (value: number, { calc, num }: Sum, { least = -Infinity, most = Infinity, whole }: Bounds = {}): number => {
  const result = CALC[calc](value, num);
  const rounded = whole ? WHOLE[whole](result) : result;
  return Math.max(least, Math.min(most, rounded));
};

/** As it stands on a gate: "-110", "x0.25". */
export const written = ({ calc, num }: Sum): string => `${calc}${num}`;

/**
 * The number of the band that a value lies in: how many of these rising limits it has passed.
 * A limit itself belongs to the band below it, or to the one above if limits are `reached`.
 */
export const bandOf = (limits: readonly number[], value: number, { reached = false } = {}): number =>
  limits.filter((limit) => value > limit || (reached && value === limit)).length;
