/** From a pose to the place of every bone. Hands and feet are given by where they are; elbows and knees follow. */
import { type Aside, faceShift } from './aside';
import { type Body, legHeight } from './body';
import { BONES, joint, mixNum, on, type Point, RAD, spot, UPRIGHT, unplaced } from './bones';
import type { Landmark, Pose } from './pose';
import type { Side, Spot, Spots } from './types';

/** Loose hair swings from the back of the head, this high above the neck. */
export const HAIR_PIVOT = 70;

/** What both hands carry is this high on the chest. */
const LOAD = 0.3;

const within = (k: number): number => Math.max(-1, Math.min(1, k));

/** The turn of a limb that hangs down at 0 and points from one place to another. */
const aim = (from: Point, to: Point): number => Math.atan2(from.x - to.x, to.y - from.y) / RAD;

interface Reach {
  first: number;
  second: number;
  k1: number;
  k2: number;
}

/** Two segments that end at a target. `bend` 1 or -1 lets the joint give way to the right or left; 0 only shortens them. */
function reach(from: Spot, to: Point, a: number, b: number, bend: number): Reach {
  const d = Math.max(1, Math.hypot(to.x - from.x, to.y - from.y));
  const full = a + b;
  const k = d > full ? Math.min(d / full, 1.1) : mixNum(d / full, 1, Math.min(1, Math.abs(bend)));
  const la = a * k;
  const lb = b * k;
  const cos = (la * la + d * d - lb * lb) / (2 * la * d);
  const open = Math.acos(Math.max(-1, Math.min(1, cos))) / RAD;
  const line = aim(from, to);
  const first = line - Math.sign(bend || 1) * open;
  const elbow = on({ ...from, turn: first }, 0, la);
  return { first, second: aim(elbow, to), k1: k, k2: k };
}

/** Half from the side is as good as wholly so. */
export const asideIn = ({ side = 0, strides }: Pose): Aside | null => (strides ? 'profile' : side > 0.4 ? 'side' : null);

/** Places all bones for a pose, in the figure's own space. */
export function solve(b: Body, pose: Pose): Spots {
  const leg = b.thigh + b.shin;
  const reachOfArm = b.upper + b.fore;
  const [hx, down, tilt = 0] = pose.hip ?? [0, 0];
  const s = unplaced();
  s.root = spot(0, 0);
  const narrow = pose.side ?? 0; // a body seen half from the side is slimmer
  s.hip = spot(hx * leg, -legHeight(b) + down * leg, tilt, 1 - 0.2 * narrow);
  const stoop = (pose.stoop ?? 0) + b.stoop;
  const breath = 1 + (pose.breath ?? 0) * 0.022 - stoop * 0.4;
  s.chest = joint(s.hip, 0, -b.pelvis, pose.chest ?? 0, 1 - (pose.strides ? 0.2 : 0.1) * narrow, breath);
  s.cape = joint(s.chest, 0, -b.torso + 4, pose.swing ?? 0);
  s.load = joint(s.chest, 0, -b.torso * LOAD);

  // The head, and its fake third dimension: features slide over the skull, ears and loose hair the other way.
  const [look, ly] = pose.look ?? [0, 0];
  // A turned head is drawn so; only the rest of the way is left to slide.
  const aside = asideIn(pose);
  const way = aside ? 1 : (pose.profile ?? 0);
  const lx = look - way * 0.7;
  const [gx, gy] = pose.gaze ?? [0, 0];
  const h = b.head;
  s.head = joint(s.chest, 0, -b.torso * breath - 5 - b.nape + ((pose.duck ?? 0) + b.stoop * 2) * 15, pose.head ?? 0);
  s.face = joint(s.head, lx * 10 * h + way * faceShift(b, aside ?? 'side'), ly * 6 * h);
  s.gaze = joint(s.face, within(gx) * 4 * h, within(gy) * 4.6 * h);
  // The nose is nearest to the viewer, and goes furthest.
  s.nose = joint(s.face, (lx * 6 + way * (pose.strides ? 8 : 3)) * h, ly * 4 * h);
  s.fringe = joint(s.head, lx * 3 * h, ly * 2 * h);
  s.ears = joint(s.head, -lx * 5 * h, -ly * 3 * h);
  s.hair = joint(s.head, -lx * 2.5 * h, -HAIR_PIVOT * h, (pose.swing ?? 0) - (pose.head ?? 0) * 0.5);
  s.over = joint(s.head, 0, -50 * h);
  if (way < 0) for (const bone of ['head', 'face', 'gaze', 'nose', 'fringe', 'ears', 'hair'] as const) s[bone].sx = -1;

  for (const side of ['L', 'R'] as const) placeLeg(s, b, side, pose, leg);
  placeSkirt(s, b, pose);
  for (const side of ['L', 'R'] as const) placeArm(s, b, side, pose, reachOfArm);
  return turned(s, b, pose, leg);
}

/** Names of what there are two of: putting them together each time takes longer than all the sums. */
const OWN = {
  L: { leg: 'legL', shin: 'shinL', foot: 'footL', arm: 'armL', fore: 'foreL', hand: 'handL', thing: 'thingL' },
  R: { leg: 'legR', shin: 'shinR', foot: 'footR', arm: 'armR', fore: 'foreR', hand: 'handR', thing: 'thingR' },
} as const;

function placeLeg(s: Spots, b: Body, side: Side, pose: Pose, leg: number): void {
  const own = OWN[side];
  const k = side === 'L' ? -1 : 1;
  const l = pose[own.leg] ?? {};
  const half = k * b.hipJoint * (1 - 0.62 * (pose.side ?? 0));
  const top = joint(s.hip, half, 0);
  const ankle = { x: half * 1.06 + (l.x ?? 0) * leg, y: -b.ankle - (l.y ?? 0) * leg };
  const r = reach(top, ankle, b.thigh * (l.thigh ?? 1), b.shin * (l.shin ?? 1), l.knee ?? 0);
  s[own.leg] = { ...top, turn: r.first, sy: r.k1 * (l.thigh ?? 1) };
  const knee = on(s[own.leg], 0, b.thigh * s[own.leg].sy);
  s[own.shin] = spot(knee.x, knee.y, r.second, 1, r.k2 * (l.shin ?? 1));
  const end = on(s[own.shin], 0, b.shin * s[own.shin].sy);
  const toe = l.toe ?? k * 0.72;
  s[own.foot] = spot(end.x, end.y, (l.foot ?? 0) * Math.sign(toe), Math.abs(toe) < 0.5 ? Math.sign(toe) * 0.5 : toe);
}

/** A skirt follows the knees: it leans with them, widens when they part and gets shorter when the hips sink. */
function placeSkirt(s: Spots, b: Body, pose: Pose): void {
  const middle = (s.shinL.x + s.shinR.x) / 2;
  const spread = Math.abs(s.shinR.x - s.shinL.x) / (2 * b.hipJoint);
  const lean = Math.atan2(s.hip.x - middle, b.thigh * 1.4) / RAD;
  const wide = (1 - 0.12 * (pose.side ?? 0)) * (1 + Math.min(0.28, Math.max(0, spread - 1) * 0.16));
  const long = Math.min(1.04, Math.max(0.5, -s.hip.y / legHeight(b)));
  s.skirt = joint(s.hip, 0, -b.pelvis, lean * 0.5 - s.hip.turn * 0.6 + (pose.swing ?? 0) * 0.5, wide, long);
}

function placeArm(s: Spots, b: Body, side: Side, pose: Pose, length: number): void {
  const own = OWN[side];
  const k = side === 'L' ? -1 : 1;
  const a = pose[own.arm] ?? {};
  // From the side both arms hang from the middle of the trunk.
  const away = pose.strides ? (k < 0 ? 0.04 : 0.3) : 1 - (k < 0 ? 0.34 : 0.2) * (pose.side ?? 0);
  const top = joint(s.chest, k * b.shoulder * away, -b.torso * 0.75 * s.chest.sy - (pose.shrug ?? 0) * 7);
  const short = 1 - (a.short ?? 0);
  let first: number;
  let second: number;
  let k1 = short;
  let k2 = short;
  if (a.to) {
    const [name, dx, dy] = a.to;
    const [bone, x, y] = LANDMARKS[name](b);
    const mark = on(bone === 'shin' ? s[own.shin] : s[bone], k * x, y);
    const hand = { x: mark.x + k * dx * length, y: mark.y + dy * length };
    // Of the two ways to bend, take the one that puts the elbow on the wanted side, and rather low.
    const ways = [1, -1].map((bend) => reach(top, hand, b.upper * short, (b.fore + 7) * short, bend));
    const outward = (r: Reach): number => -Math.sin(r.first * RAD) * k * (a.elbow ?? 1) + Math.cos(r.first * RAD);
    const r = ways.reduce((best, way) => (outward(way) > outward(best) ? way : best));
    [first, second, k1, k2] = [r.first, r.second, r.k1 * short, r.k2 * short];
  } else {
    // A wide body keeps hanging arms away from itself.
    const out = a.out ?? 10;
    const room = Math.max(0, ((b.waist - b.shoulder) * 0.72) / length) / RAD;
    first = s.chest.turn - k * (out + room * Math.max(0, Math.cos(out * RAD)));
    second = first + k * (a.bend ?? 12);
  }
  s[own.arm] = { ...top, turn: first, sy: k1 };
  const elbow = on(s[own.arm], 0, b.upper * k1);
  s[own.fore] = spot(elbow.x, elbow.y, second, 1, k2);
  const wrist = on(s[own.fore], 0, b.fore * k2);
  s[own.hand] = spot(wrist.x, wrist.y, a.fingers === undefined ? second + k * (a.wrist ?? 0) : -k * a.fingers);
  s[own.thing] = joint(s[own.hand], 0, 8);
}

/** Where landmarks lie: a bone, and a place on it, outwards and down. */
const LANDMARKS: Record<Landmark, (b: Body) => readonly [bone: 'chest' | 'head' | 'face' | 'shin', x: number, y: number]> = {
  waist: (b) => ['chest', b.waist + 3, 2],
  belly: (b) => ['chest', 0, -b.torso * 0.22],
  load: (b) => ['chest', 0, -b.torso * LOAD],
  heart: (b) => ['chest', 0, -b.torso * 0.62],
  chin: (b) => ['head', 0, 4 * b.head],
  cheek: (b) => ['head', 46 * b.head * b.wide, -22 * b.head],
  crown: (b) => ['head', 30 * b.head, -92 * b.head],
  mouth: (b) => ['face', 0, -12 * b.head],
  eye: (b) => ['face', 20 * b.head, -36 * b.head],
  brow: (b) => ['face', 24 * b.head, -66 * b.head],
  knee: () => ['shin', 0, 0],
};

/** A large head must not sink into the bed. */
function settle(s: Spots, b: Body): void {
  const sunk = on(s.head, 0, -50 * b.head).y + 46 * b.head;
  if (sunk > 0) for (const name of BONES) s[name].y -= sunk;
}

/** Turns and lifts the whole figure about its hips. */
function turned(s: Spots, b: Body, pose: Pose, leg: number): Spots {
  const { turn = 0, x = 0, y = 0 } = pose;
  const { x: fromX, y: fromY } = s.hip;
  const toX = fromX + x * leg;
  const toY = (pose.lies ? -b.waist - 4 : fromY) - y * leg;
  const c = Math.cos(turn * RAD);
  const d = Math.sin(turn * RAD);
  for (const name of BONES) {
    const one = s[name];
    const [dx, dy] = [one.x - fromX, one.y - fromY];
    one.x = toX + dx * c - dy * d;
    one.y = toY + dx * d + dy * c;
    one.turn += turn;
  }
  if (pose.lies) settle(s, b);
  for (const name of UPRIGHT) s[name].turn = 0;
  s.over.x += 38 * b.head;
  s.over.y -= 60 * b.head;
  return s;
}
