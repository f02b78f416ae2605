/** What one track of a clip does to its node as time goes by. */
import { between, Field, onTopOf, split } from '../fields';
import type { Node } from '../Node';
import type { Key, Track } from './clip';

export interface Row {
  /** Shows the moment `now`; `before` is the one that was shown last. */
  show(now: number, before: number): void;
  /** Takes away what only came on top. */
  leave?(): void;
}

const CLOSE = 1e-6;

/** The value of a number track at a moment. */
const course = (field: string, keys: readonly Key[], start: number): ((now: number) => number) => {
  const mix = between(field);
  const frames = [...(keys[0]?.time ? [{ time: 0, value: start, end: start, ease: (k: number) => k }] : [])];
  for (const { time, ease, value } of keys as readonly (Key & { value: number })[]) {
    const from = frames.at(-1);
    // Some easings end elsewhere than they are told: the next frame goes on from there.
    frames.push({ time, value, ease, end: from ? mix(from.end, value, ease(1)) : value });
  }
  return (now) => {
    const i = Math.max(
      0,
      frames.findLastIndex(({ time }) => time <= now + CLOSE),
    );
    const [from, to] = [frames[i], frames[i + 1]];
    if (!from) return start;
    return to ? mix(from.end, to.value, to.ease((now - from.time) / (to.time - from.time))) : from.end;
  };
};

const number = (target: object, { field, keys }: Track): Row => {
  const place = new Field(target, field);
  const at = course(field, keys, place.own);
  let last = Number.NaN;
  return {
    show(now) {
      const value = at(now);
      // Where nothing changes, others may have their way.
      if (value !== last) place.own = value;
      last = value;
    },
  };
};

const offset = (target: object, { field, keys }: Track): Row => {
  const add = onTopOf(target, field);
  const at = course(field, keys, 0);
  return { show: (now) => add(() => at(now)), leave: () => add(() => 0) };
};

const share = (target: object, { field, keys }: Track): Row => {
  const size = new Field(target, field);
  // What appears may have been squeezed to nothing before, and a share of that would never be seen.
  if (!size.own && keys[0]?.time === 0 && keys[0].value === 0) size.own = field === 'opacity' ? 255 : 1;
  const add = onTopOf(target, field);
  const at = course(field, keys, 1);
  return { show: (now) => add((own) => own * (at(now) - 1)), leave: () => add(() => 0) };
};

const ON_TOP: Readonly<Record<string, typeof number>> = { x: offset, y: offset, angle: offset, scaleX: share, scaleY: share, opacity: share };

const jumps = (target: object, { field, keys }: Track): Row => {
  let last: Key | undefined;
  return {
    show(now) {
      const key = keys.findLast(({ time }) => time <= now + CLOSE);
      if (key && key !== last) Object.assign(target, { [field]: key.value });
      last = key;
    },
  };
};

const calls = (node: Node, { keys }: Track): Row => ({
  show(now, before) {
    const isPassed = (time: number): boolean =>
      now > before ? time > before + CLOSE && time <= now + CLOSE : time < before - CLOSE && time >= now - CLOSE;
    for (const { time, value } of keys) if (isPassed(time)) (value as (node: Node) => void)(node);
  },
});

export const rowsOf = (own: Node, track: Track, onTop: boolean): Row[] => {
  const node = track.path ? own.at(track.path) : own;
  if (track.field === 'call') return [calls(node, track)];
  const target = track.field in node ? node : node.components.find((component) => track.field in component);
  if (!target) throw new Error(`${node.path} has nothing with "${track.field}"`);
  if (typeof track.keys[0]?.value !== 'number') return [jumps(target, track)];
  return split<readonly Key[]>({ [track.field]: track.keys }).map(([field, keys]) =>
    ((onTop && ON_TOP[field]) || number)(target, { ...track, field, keys }),
  );
};
