import type { Label } from '../drawing/Label';
import type { Picture } from '../drawing/Picture';
import type { Sprite } from '../drawing/Sprite';
import { type Easing, type EasingName, easingOf } from '../easing';
import type { Node } from '../Node';
import type { Numbers, Tween } from '../tweens';

/** Values by the second at which they are reached; an easing says how: `{ 0: 0, 0.3: [1, 'backOut'] }`. */
type Frames<T> = Readonly<Record<number, T | readonly [T, EasingName | Easing]>>;

type Fields = Omit<Numbers<Node> & Numbers<Sprite> & Numbers<Label>, 'changes' | 'index'>;

/** What happens to one node. A row that says nothing for second 0 begins with what is there. */
type Tracks = { readonly [field in keyof Fields]?: Frames<number> } & {
  readonly active?: Frames<boolean>;
  readonly picture?: Frames<Picture | null>;
  readonly text?: Frames<string>;
  /** Called in passing, with the node. */
  readonly call?: Readonly<Record<number, (node: Node) => void>>;
};

/** Fields of the player's own node, and of nodes below it by their path: `'./arm/hand': { angle: … }`. */
type Score = Tracks & { readonly [below: `./${string}`]: Tracks };

export interface Key {
  readonly time: number;
  readonly value: unknown;
  readonly ease: Easing;
}
export interface Track {
  readonly path: string;
  readonly field: string;
  readonly keys: readonly Key[];
}

interface Options {
  loops: boolean;
  /** If it is to last longer than its last frame. */
  seconds: number;
  /**
   * It comes on top of what the node is and does, and leaves nothing behind but `active`:
   * places and angles count from the node's own, scales and opacity are shares of them.
   * Without it, all values are those of the node: y 40 is a place, and an opacity goes up to 255.
   */
  onTop: boolean;
}

export interface Timeline extends Readonly<Options> {
  readonly tracks: readonly Track[];
}
/** Frames, or a function that says it in the steps of a tween: `(t) => t.by(0.2, { y: 40 }).by(0.2, { y: -40 })`. */
export type Clip = Timeline | ((steps: Tween<Node>, node: Node) => unknown);

const keysOf = (frames: Frames<unknown>): Key[] =>
  Object.entries(frames)
    .map(([time, frame]) => {
      const [value, ease] = Array.isArray(frame) ? frame : [frame, 'linear'];
      return { time: Number(time), value, ease: easingOf(ease) };
    })
    .sort((a, b) => a.time - b.time);

const tracksOf = (score: object, path = ''): Track[] =>
  Object.entries(score).flatMap(([field, frames]) =>
    field.startsWith('./') ? tracksOf(frames, field.slice(2)) : { path, field, keys: keysOf(frames) },
  );

/** The one field whose two meanings look alike. */
const checkOpacity = (tracks: readonly Track[], onTop: boolean): void => {
  const values = tracks.flatMap(({ field, keys }) => (field === 'opacity' ? keys.map(({ value }) => Number(value)) : []));
  const most = Math.max(0, ...values);
  if (onTop && most > 2) throw new Error(`On top, an opacity is a share: 1, not ${most}`);
  if (!onTop && most > 0 && most <= 1) throw new Error(`An opacity goes up to 255, and ${most} can't be seen; with { onTop: true } it is a share`);
};

/** Writes a clip: `clip({ scale: { 0: 0, 0.3: [1, 'backOut'] }, './lid': { angle: { 0.2: 40 } } })`. */
export const clip = (score: Score, { loops = false, seconds = 0, onTop = false }: Partial<Options> = {}): Timeline => {
  const tracks = tracksOf(score);
  checkOpacity(tracks, onTop);
  const last = Math.max(seconds, ...tracks.flatMap(({ keys }) => keys.map(({ time }) => time)));
  return { tracks, loops, onTop, seconds: last };
};
