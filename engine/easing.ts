/**
 * Maps progress from 0 to 1 onto eased progress. The base curves are written in their In form; out
 * turns one round, inOut joins both halves, and easingOf finds the result by name or lets a
 * function through as it is. On the way a value may leave the range, as with back and elastic.
 */
export type Easing = (k: number) => number;

const { PI, abs, cos, sin, sqrt } = Math;

const quad: Easing = (k) => k * k;
const cubic: Easing = (k) => k * k * k;
const quart: Easing = (k) => k ** 4;
const quint: Easing = (k) => k ** 5;
/**
 * The cosine of a quarter turn comes out as about 6e-17, not 0, and would end just short of 1.
 */
const sine: Easing = (k) => (k === 1 ? 1 : 1 - cos((k * PI) / 2));
/**
 * Without the exception it would begin at 2 ** -10, about 0.001.
 */
const expo: Easing = (k) => (k === 0 ? 0 : 2 ** (10 * (k - 1)));
const circ: Easing = (k) => 1 - sqrt(1 - k * k);
const back: Easing = (k) => k * k * (k + 1.70158 * (k - 1));
const elastic: Easing = (k) => (k === 0 || k === 1 ? k : -(2 ** (10 * (k - 1))) * sin(((k - 1.075) * 2 * PI) / 0.3));
const bounce: Easing = (k) => 1 - bounced(1 - k);

const bounced: Easing = (k) => {
  // This is 2.75 squared, so the first arc reaches exactly 1 at 1 / 2.75, where the next one takes
  // over.
  const n = 7.5625;
  if (k < 1 / 2.75) return n * k * k;
  if (k < 2 / 2.75) return n * (k - 1.5 / 2.75) ** 2 + 0.75;
  if (k < 2.5 / 2.75) return n * (k - 2.25 / 2.75) ** 2 + 0.9375;
  return n * (k - 2.625 / 2.75) ** 2 + 0.984375;
};

/**
 * Runs the curve backwards from its end: quad at 0.25 becomes 1 - 0.75 squared, 0.4375.
 */
const out =
  (ease: Easing): Easing =>
  (k) =>
    1 - ease(1 - k);
const inOut =
  (ease: Easing): Easing =>
  (k) =>
    k < 0.5 ? ease(2 * k) / 2 : 1 - ease(2 - 2 * k) / 2;

export const EASINGS = {
  linear: (k: number) => k,
  quadIn: quad,
  quadOut: out(quad),
  quadInOut: inOut(quad),
  cubicIn: cubic,
  cubicOut: out(cubic),
  cubicInOut: inOut(cubic),
  quartIn: quart,
  quartOut: out(quart),
  quartInOut: inOut(quart),
  quintIn: quint,
  quintOut: out(quint),
  quintInOut: inOut(quint),
  sineIn: sine,
  sineOut: out(sine),
  sineInOut: inOut(sine),
  expoIn: expo,
  expoOut: out(expo),
  expoInOut: inOut(expo),
  circIn: circ,
  circOut: out(circ),
  circInOut: inOut(circ),
  backIn: back,
  backOut: out(back),
  backInOut: inOut(back),
  elasticIn: elastic,
  elasticOut: out(elastic),
  elasticInOut: inOut(elastic),
  bounceIn: bounce,
  bounceOut: out(bounce),
  bounceInOut: inOut(bounce),
  smooth: (k: number) => k * k * (3 - 2 * k),
  fade: (k: number) => k * k * k * (k * (6 * k - 15) + 10),
  /** Ends where it began: a wobble like jelly. */
  jelly: (k: number) => abs(sin(1.2 * PI * k) * sin(2 * PI * k)),
  /** Ends where it began: swells once and goes down again. */
  swell: (k: number) => 1 - 4 * (k - 0.5) ** 2,
} as const satisfies Record<string, Easing>;

export type EasingName = keyof typeof EASINGS;

export const easingOf = (ease: EasingName | Easing): Easing => (typeof ease === 'string' ? EASINGS[ease] : ease);
