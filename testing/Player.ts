import { ClipPlayer, game, Label, type Node, type Point, type UsualClip } from 'engine';
import { meant } from 'kits/story/findNode';
import { centre, touchPoint, Unreachable, whyAbsent, whyMissing, whyUnseen } from './aim';
import type { Records } from './surroundings';

/** A node by its path or by itself, or a point of the canvas. */
export type Target = string | Node | Point;
export type Direction = 'left' | 'right' | 'up' | 'down';

/** Seconds. */
const PACES = {
  quick: { pause: 0, press: 0, drag: 0.25 },
  usual: { pause: 0.2, press: 0.1, drag: 0.4 },
  slow: { pause: 4, press: 0.5, drag: 2 },
} as const;
export type Pace = keyof typeof PACES;

const WAYS: Readonly<Record<Direction, Point>> = { left: { x: -1, y: 0 }, right: { x: 1, y: 0 }, up: { x: 0, y: 1 }, down: { x: 0, y: -1 } };

/** It can be seen already, but not yet as it will be. */
const isComing = (node: Node): boolean =>
  node.lineage.some((one) => one.components.some((part) => part instanceof ClipPlayer && part.isPlaying && ENTRANCES.has(part.current)));
const ENTRANCES: ReadonlySet<string> = new Set<UsualClip>(['popIn', 'fadeIn', 'drop']);

// A test may replace the global one.
const { setImmediate } = globalThis;
/** Lets everything run that waits for a promise. */
export const settled = (): Promise<void> => new Promise((resolve) => setImmediate(resolve));

/** Eyes, hands and patience of somebody who plays. Time is the game's own: a minute of it is over at once. */
export class Player {
  private readonly pace: (typeof PACES)[Pace];
  private fingers = 0;

  constructor(
    readonly records: Records,
    pace: Pace = 'usual',
  ) {
    this.pace = PACES[pace];
  }

  /** Where paths begin. */
  protected get top(): Node {
    return game.root;
  }
  /** By its path, or as levels do by its name alone, if only one has it. */
  find(path: string): Node | null {
    const [found, ...others] = meant(this.top, path);
    return (others.length ? null : found) ?? game.root.child(path);
  }
  at(path: string): Node {
    const found = this.find(path);
    if (!found) throw new Unreachable(whyMissing(path, path.startsWith('Canvas') ? game.root : this.top));
    return found;
  }
  sees(path: string): boolean {
    const node = this.find(path);
    return !!node && !whyUnseen(node);
  }
  /** All texts that can be read now. */
  get texts(): string[] {
    return game.root.all(Label).flatMap((label) => (label.text && label.isRunning && !whyUnseen(label.node) ? label.text : []));
  }
  /** Names of all clips that were heard so far. */
  get sounds(): string[] {
    return this.records.heard.names();
  }
  get log(): readonly string[] {
    return this.records.log;
  }
  get stored(): Readonly<Record<string, string>> {
    return this.records.stored;
  }

  async run({ seconds }: { seconds: number }): Promise<void> {
    for (let steps = Math.round(seconds * 60); steps > 0; steps--) await this.step();
  }
  /** Waits until a node is to be seen and has come all the way, or until something is true. */
  async until(what: string | (() => unknown), { within = 10 }: { within?: number } = {}): Promise<void> {
    const isSo = typeof what === 'string' ? () => this.sees(what) && !isComing(this.at(what)) : what;
    const end = game.time + within;
    while (!isSo()) {
      if (game.time > end) throw new Error(`Waited ${within} s in vain for ${this.wish(what)}`);
      await this.step();
    }
  }
  private wish(what: string | (() => unknown)): string {
    if (typeof what === 'string') return `"${what}": ${whyUnseen(this.at(what))}`;
    return `${what}\nTo be read: ${this.texts.join(' | ') || 'nothing'}`;
  }

  async tap(target: Target): Promise<void> {
    await this.hold(target, { seconds: this.pace.press });
  }
  async hold(target: Target, { seconds }: { seconds: number }): Promise<void> {
    const finger = await this.touch(target);
    await this.run({ seconds });
    await finger.lift();
  }
  /** Takes something, goes to each of `via`, and lets go over `to`, which may move meanwhile. */
  async drag(from: Target, to: Target, { via = [], seconds = this.pace.drag }: { via?: readonly Target[]; seconds?: number } = {}): Promise<void> {
    const finger = await this.touch(from);
    const stops = [...via, to];
    for (const stop of stops) await finger.moveTo(stop, { seconds: seconds / stops.length });
    await finger.lift();
  }
  async swipe(from: Target, direction: Direction, { distance = 400, seconds = 0.25 } = {}): Promise<void> {
    const finger = await this.touch(from);
    const { x, y } = WAYS[direction];
    await finger.moveTo({ x: finger.point.x + x * distance, y: finger.point.y + y * distance }, { seconds });
    await finger.lift();
  }
  /** A short, quick swipe. */
  flick(from: Target, direction: Direction): Promise<void> {
    return this.swipe(from, direction, { distance: 150, seconds: 0.06 });
  }

  /** Puts a finger down and leaves it there. What can't be touched yet is waited for a while. */
  async touch(target: Target, { within = 10 }: { within?: number } = {}): Promise<Finger> {
    await this.run({ seconds: this.pace.pause });
    const point = await this.reached(target, game.time + within);
    this.fingers += 1;
    const finger = new Finger(this, this.fingers, point);
    await finger.put('start');
    return finger;
  }
  private async reached(target: Target, end: number): Promise<Point> {
    while (true) {
      try {
        return this.touchPoint(target);
      } catch (error) {
        if (!(error instanceof Unreachable) || game.time > end) throw error;
        await this.step();
      }
    }
  }
  private touchPoint(target: Target): Point {
    const node = this.nodeOf(target);
    return node ? touchPoint(node) : (target as Point);
  }

  /** Where something is now. */
  place(target: Target): Point {
    const node = this.nodeOf(target);
    if (!node) return target as Point;
    const why = whyAbsent(node);
    if (why) throw new Unreachable(`Nobody can find "${target}": ${why}`);
    return centre(node);
  }
  private nodeOf(target: Target): Node | null {
    if (typeof target === 'string') return this.at(target);
    return 'children' in target ? target : null;
  }

  async step(): Promise<void> {
    game.step();
    await settled();
  }
}

/** A finger on the glass. */
export class Finger {
  constructor(
    private readonly player: Player,
    private readonly id: number,
    public point: Point,
  ) {}

  async moveTo(target: Target, { seconds = 0.2 }: { seconds?: number } = {}): Promise<void> {
    for (let steps = Math.max(1, Math.round(seconds * 60)); steps > 0; steps--) {
      const { x, y } = this.player.place(target);
      this.point = onScreen({ x: this.point.x + (x - this.point.x) / steps, y: this.point.y + (y - this.point.y) / steps });
      await this.put('move');
    }
  }
  async lift(): Promise<void> {
    await this.put('end');
  }

  async put(kind: 'start' | 'move' | 'end'): Promise<void> {
    game.touches.put(kind, this.point, this.id);
    await this.player.step();
  }
}

const onScreen = ({ x, y }: Point): Point => ({
  x: Math.min(game.screen.width, Math.max(0, x)),
  y: Math.min(game.screen.height, Math.max(0, y)),
});
