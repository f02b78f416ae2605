import { Drawing, redrawn } from './Drawing';
import type { Picture } from './Picture';

type Range = readonly [from: number, to: number];

/** How a burst, or a stream of particles looks. Each particle takes a value of its own from a range. */
export interface Spray {
  /** How many in all, or each second in a stream. */
  readonly amount: number;
  /** Without end; else all begin together. */
  readonly streams?: boolean;
  /** Seconds. */
  readonly life: Range;
  /** Units a second. */
  readonly speed: Range;
  /** Degrees, counter-clockwise from the right, and how far they may go astray to each side. */
  readonly angle?: number;
  readonly spread?: number;
  /** Half width and height of the area in which they begin. */
  readonly area?: readonly [x: number, y: number];
  /** Units a second, each second; upwards if positive. */
  readonly pull?: number;
  /** Share of its speed that the air takes from a particle in a second. */
  readonly drag?: number;
  /** Width at its birth, and how many times as wide it is in the end. */
  readonly size: Range;
  readonly grows?: number;
  /** Degrees; a picture is turned anyhow without a word. */
  readonly tilt?: Range;
  /** Degrees a second. */
  readonly spin?: Range;
  /** Each particle takes one; without a word it is the node's. */
  readonly colors?: readonly number[];
  /** Soft round spots without one. */
  readonly picture?: Picture;
}

/** A particle at one moment; y points up. */
export interface Particle {
  x: number;
  y: number;
  /** Degrees. */
  angle: number;
  width: number;
  /** 0 to 1. */
  opacity: number;
  /** 0xRRGGBB, -1 for the node's. */
  color: number;
}

/** The same number from 0 to 1 for the same particle and question. */
const chance = (particle: number, question: number): number => {
  let mixed = Math.imul(particle + 1, 0x9e3779b1) ^ Math.imul(question + 1, 0x85ebca6b);
  mixed = Math.imul(mixed ^ (mixed >>> 15), 0x2c1b3c6d);
  return ((mixed ^ (mixed >>> 13)) >>> 0) / 2 ** 32;
};

/** A burst of small things, or a stream of them, that nobody has to move: where each one is follows from its age. */
export class Particles extends Drawing {
  declare of: Spray | null;
  /** Begins whenever the node is shown. */
  plays = true;
  private age = Number.NaN;
  /** Seconds after which a stream has stopped. */
  private stopped = Number.POSITIVE_INFINITY;

  override enable(): void {
    if (this.plays) this.restart();
  }
  override update(seconds: number): void {
    if (Number.isNaN(this.age)) return;
    this.age += seconds;
    if (this.of && this.age > this.end) this.age = Number.NaN;
    this.node.redraw();
  }

  restart(): void {
    this.age = 0;
    this.stopped = Number.POSITIVE_INFINITY;
  }
  /** A stream runs dry; what flies already goes on. */
  stop(): void {
    this.stopped = Math.min(this.stopped, this.age);
  }

  /** How many can be seen at once. */
  get most(): number {
    const { of } = this;
    if (!of) return 0;
    return of.streams ? Math.ceil(of.amount * of.life[1]) + 1 : of.amount;
  }
  /** All that are to be seen now. */
  *now(): Generator<Particle> {
    const { of, age } = this;
    if (!of || Number.isNaN(age)) return;
    const [first, last] = of.streams
      ? [Math.max(0, Math.ceil((age - of.life[1]) * of.amount)), Math.min(age, this.stopped) * of.amount]
      : [0, of.amount - 1];
    for (let i = first; i <= last; i++) {
      const particle = at(of, i, age - (of.streams ? i / of.amount : 0));
      if (particle) yield particle;
    }
  }

  private get end(): number {
    const { life, streams } = this.of ?? { life: [0, 0] };
    return life[1] + (streams ? this.stopped : 0);
  }
}
redrawn(Particles, { of: null });

const at = (of: Spray, i: number, age: number): Particle | null => {
  const within = ([from, to]: Range, question: number): number => from + (to - from) * chance(i, question);
  const share = age / within(of.life, 0);
  if (share > 1) return null;
  const { angle = 90, spread = 180, area = [0, 0], pull = 0, drag = 0, grows = 1, colors = [] } = of;
  const way = ((angle + within([-spread, spread], 1)) * Math.PI) / 180;
  const path = within(of.speed, 2) * (drag ? (1 - Math.exp(-drag * age)) / drag : age);
  return {
    x: within([-area[0], area[0]], 4) + Math.cos(way) * path,
    y: within([-area[1], area[1]], 5) + Math.sin(way) * path + (pull * age * age) / 2,
    angle: within(of.tilt ?? [0, of.picture ? 360 : 0], 6) + within(of.spin ?? [0, 0], 7) * age,
    width: within(of.size, 3) * (1 + (grows - 1) * share),
    opacity: Math.min(1, 3 * (1 - share)),
    color: colors[Math.floor(chance(i, 8) * colors.length)] ?? -1,
  };
};
