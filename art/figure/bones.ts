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
  nose: 'face',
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

/** With room for all bones: objects that get so many fields one by one are slow ever after. */
export const unplaced = (): Spots => ({ ...PARENT }) as unknown as Spots;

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

/** Where a bone lies as seen from its parent. */
function seenFrom(up: Spot, me: Spot): Point {
  const c = Math.cos(up.turn * RAD);
  const s = Math.sin(up.turn * RAD);
  const dx = me.x - up.x;
  const dy = me.y - up.y;
  return { x: dx * c + dy * s, y: dy * c - dx * s };
}

const GROUND = spot(0, 0);

/** A smooth way from one pose to another: joints turn the short way round and limbs keep their length. */
export function blend(from: Spots, to: Spots, t: number): Spots {
  const out = unplaced();
  for (const name of BONES) {
    const parent = PARENT[name];
    const [a, b] = [from[name], to[name]];
    const [upA, upB, up] = parent ? [from[parent], to[parent], out[parent]] : [GROUND, GROUND, GROUND];
    const p = seenFrom(upA, a);
    const q = seenFrom(upB, b);
    const turn = a.turn - upA.turn;
    const arc = ((((b.turn - upB.turn - turn) % 360) + 540) % 360) - 180;
    const place = on(up, mixNum(p.x, q.x, t), mixNum(p.y, q.y, t));
    out[name] = spot(
      place.x,
      place.y,
      up.turn + turn + arc * t,
      a.sx * b.sx < 0 ? (t < 0.5 ? a.sx : b.sx) : mixNum(a.sx, b.sx, t),
      mixNum(a.sy, b.sy, t),
    );
  }
  for (const name of UPRIGHT) out[name].turn = 0;
  return out;
}
