/** The skeleton: its tree, places of bones, and the way between two poses. */
import type { BoneName, Spot, Spots } from './types';

/** The tree. Parents come before their children. */
export const PARENT: Record<BoneName, BoneName | null> = {
  root: null,
  hip: 'root',
  skirt: 'hip',
  chest: 'hip',
  cape: 'chest',
  load: 'chest',
  head: 'chest',
  ears: 'head',
  face: 'head',
  gaze: 'face',
  fringe: 'head',
  hair: 'head',
  over: 'head',
  legL: 'hip',
  shinL: 'legL',
  footL: 'shinL',
  legR: 'hip',
  shinR: 'legR',
  footR: 'shinR',
  armL: 'chest',
  foreL: 'armL',
  handL: 'foreL',
  thingL: 'handL',
  armR: 'chest',
  foreR: 'armR',
  handR: 'foreR',
  thingR: 'handR',
};

export const BONES = Object.keys(PARENT) as readonly BoneName[];

/** Cups, bags and what hovers over a head stay upright whatever the body does. */
export const UPRIGHT = ['over', 'thingL', 'thingR'] as const;

export interface Point {
  x: number;
  y: number;
}
/** Degrees times this are radians. */
export const RAD = Math.PI / 180;
export const mixNum = (a: number, b: number, t: number): number => a + (b - a) * t;
export const spot = (x: number, y: number, turn = 0, sx = 1, sy = 1): Spot => ({ x, y, turn, sx, sy });
/** A point given in a bone's own frame. Scale is never inherited: a short thigh does not squeeze the foot. */
export function on(bone: Spot, x: number, y: number): Point {
  const c = Math.cos(bone.turn * RAD);
  const s = Math.sin(bone.turn * RAD);
  return { x: bone.x + x * c - y * s, y: bone.y + x * s + y * c };
}
export const joint = (bone: Spot, x: number, y: number, turn = 0, sx = 1, sy = 1): Spot => {
  const q = on(bone, x, y);
  return spot(q.x, q.y, bone.turn + turn, sx, sy);
};

/** The same places, each seen from its parent: for a node tree, and for blending. */
export function local(s: Spots): Spots {
  const out = {} as Spots;
  for (const name of BONES) {
    const parent = PARENT[name];
    const me = s[name];
    const up = parent ? s[parent] : spot(0, 0);
    const q = on(spot(0, 0, -up.turn), me.x - up.x, me.y - up.y);
    out[name] = { ...me, ...q, turn: me.turn - up.turn };
  }
  return out;
}

function world(l: Spots): Spots {
  const out = {} as Spots;
  for (const name of BONES) {
    const parent = PARENT[name];
    const up = parent ? out[parent] : spot(0, 0);
    out[name] = { ...l[name], ...on(up, l[name].x, l[name].y), turn: up.turn + l[name].turn };
  }
  return out;
}

/** A smooth way from one pose to another: joints turn the short way round and limbs keep their length. */
export function blend(from: Spots, to: Spots, t: number): Spots {
  const a = local(from);
  const b = local(to);
  const out = {} as Spots;
  for (const name of BONES) {
    const p = a[name];
    const q = b[name];
    const arc = ((((q.turn - p.turn) % 360) + 540) % 360) - 180;
    out[name] = { x: mixNum(p.x, q.x, t), y: mixNum(p.y, q.y, t), turn: p.turn + arc * t, sx: mixNum(p.sx, q.sx, t), sy: mixNum(p.sy, q.sy, t) };
  }
  const spots = world(out);
  for (const name of UPRIGHT) spots[name].turn = 0;
  return spots;
}
