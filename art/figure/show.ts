/** What of a puppet is to be seen: the face of a mood, the hands of a pose, all in draw order. */
import { SKIN } from '../palette';
import { at, path } from '../svg';
import { type Aside, onFace } from './aside';
import { brow, eye, faceInk, faceMap, inProfile } from './eyes';
import { skull } from './head';
import { MARKS, type Mark, MOODS, type MoodName, type MoodRow, TEMPERS } from './moods';
import { MOUTHS, type MouthName } from './mouths';
import { hairColourOf, heldBy, LAYER, part } from './parts';
import type { Pose } from './pose';
import { type Puppet, puppet } from './puppet';
import { asideIn, solve } from './solve';
import type { BoneName, Look, Part, Spots } from './types';

/** A mood; the mouth of someone speaking and closed lids can be laid over it. */
export interface Expression {
  mood: MoodName;
  mouth?: MouthName;
  blink?: boolean;
}

/** Whites, pupils, and lids with their brows. A profile has one eye, and what goes round that far gets steeper. */
function eyesOf(look: Look, { eyes, eyes2 = eyes, brow: right, brow2: left = right }: MoodRow, blink: boolean, isProfile: boolean) {
  const m = faceMap(look);
  const own = faceInk(look, SKIN[look.skin ?? 'fair'], hairColourOf(look));
  const ink = isProfile ? inProfile(own) : own;
  const pair = isProfile
    ? ([[-1, eyes, { ...right, tilt: right.tilt - 12 }]] as const)
    : ([
        [-1, eyes2, left],
        [1, eyes, right],
      ] as const);
  const shown = pair.map(([side, name, over]) => {
    const now = blink && name !== 'joy' ? 'shut' : name;
    return { ...eye(side, now, m, ink), now, brow: brow(side, over, m, ink) };
  });
  const all = (layer: 'whites' | 'pupils' | 'lids' | 'brow'): string => shown.map((one) => one[layer]).join('');
  return { names: shown.map(({ now }) => now).join(), whites: all('whites'), pupils: all('pupils'), lids: all('lids') + all('brow') };
}

/** The parts that a mood swaps. Equal keys mean equal pictures. */
function faceParts({ look, body }: Puppet, e: Expression, aside: Aside | null): Part[] {
  const row: MoodRow = e.mood === 'calm' ? { ...MOODS.calm, ...TEMPERS[look.temper ?? 'sunny'] } : MOODS[e.mood];
  const m = faceMap(look);
  const skin = SKIN[look.skin ?? 'fair'];
  const [gx, gy] = row.gaze ?? [0, 0];
  const eyes = eyesOf(look, row, !!e.blink, aside === 'profile');
  const mouth = e.mouth ?? row.mouth;
  const size = (art: string): string => at(0, 0, art, [body.head * body.wide, body.head * body.high]);
  const marks = (where: Mark['where']): string =>
    size(
      (row.marks ?? [])
        .map((name): Mark => MARKS[name])
        .filter((k) => k.where === where)
        .map((k) => k.art(m, skin))
        .join(''),
    );
  const list = [
    part(`tint:${e.mood}`, 'head', LAYER.head + 0.5, row.tint ? size(path(skull(look, !!aside), row.tint, 'opacity=".24"')) : ''),
    part(`under:${e.mood}`, 'face', LAYER.face - 1, marks('under')),
    part(`whites:${eyes.names}`, 'face', LAYER.face, size(eyes.whites)),
    part(`pupils:${eyes.names}:${gx},${gy}`, 'gaze', LAYER.face + 1, size(at(gx * 2.6, gy * 3, eyes.pupils))),
    // Brows can be seen through any fringe.
    part(`brows:${e.mood}:${eyes.names}`, 'face', LAYER.fringe + 0.2, size(eyes.lids)),
    part(`mouth:${mouth}`, 'face', LAYER.face + 4, size(at(0, m.mouthY, MOUTHS[mouth], m.mouth))),
    part(`marks:${e.mood}`, 'face', LAYER.fringe + 1, marks(undefined)),
    part(`over:${e.mood}`, 'over', LAYER.front + 9, marks('over')),
  ].filter((q) => q.svg);
  return aside ? list.map((q) => (TURNS.has(q.bone) ? { ...q, key: `${q.key} ${aside}`, svg: onFace(body, aside, q.svg) } : q)) : list;
}
const TURNS: ReadonlySet<BoneName> = new Set<BoneName>(['face', 'gaze']);

/** What is seen of a head that turns while the body stays. */
const HEAD: ReadonlySet<BoneName> = new Set<BoneName>(['head', 'face', 'gaze', 'nose', 'fringe', 'ears', 'hair']);

const turned = { side: new WeakMap<Puppet, Puppet>(), profile: new WeakMap<Puppet, Puppet>() };
/** The same figure, seen from the side. */
const turnedTo = (who: Puppet, to: Aside | null): Puppet => {
  const known = to ? turned[to].get(who) : who;
  if (known || !to) return known ?? who;
  const other = puppet(who.look, to);
  const renamed = { ...other, parts: other.parts.map((q) => ({ ...q, key: `${q.key} ${to}` })) };
  turned[to].set(who, renamed);
  return renamed;
};

const drapeOf = (pose: Pose): NonNullable<Part['drape']> => {
  const [, down] = pose.hip ?? [0, 0];
  if (down < 0.3 || pose.lies) return 'hangs';
  return asideIn(pose) ? 'folds' : 'sits';
};

/** Hands have the shape the pose wants, and arms the layer; null leaves a part out. */
function posed(who: Puppet, q: Part, pose: Pose): Part | null {
  if (q.drape && q.drape !== drapeOf(pose)) return null;
  if (!q.arm) return q;
  const arm = pose[`arm${q.arm}`] ?? {};
  const shape = heldBy(who, q.arm) ? 'fist' : (arm.shape ?? 'rest');
  // From behind, the body hides what the arms do before it.
  const layer = who.view !== 'back' ? arm.layer : arm.layer === 'behind' ? undefined : 'behind';
  if ((q.shape && q.shape !== shape) || (q.dusk && layer !== 'front')) return null;
  return layer ? { ...q, layer: q.layer + LAYER[layer] - LAYER.arms } : q;
}

const seen = new WeakMap<Puppet, Map<string, readonly Part[]>>();

/** The parts to draw, in order. The same list comes back until something in it changes, so compare it by identity. */
export function shown(who: Puppet, pose: Pose, e: Expression): readonly Part[] {
  const { armL: l, armR: r } = pose;
  const seenAside = who.view === 'back' ? null : (asideIn(pose) ?? (who.view === 'side' ? 'side' : null));
  const headAside = seenAside ?? (who.view === 'front' && pose.profile ? 'side' : null);
  const key = [drapeOf(pose), seenAside, headAside, e.mood, e.mouth, e.blink, l?.shape, l?.layer, r?.shape, r?.layer].join();
  const known = seen.get(who) ?? new Map<string, readonly Part[]>();
  seen.set(who, known);
  let list = known.get(key);
  if (!list) {
    const body = turnedTo(who, seenAside).parts.filter((q) => !HEAD.has(q.bone));
    const head = turnedTo(who, headAside).parts.filter((q) => HEAD.has(q.bone));
    const parts = [...body, ...head].map((q) => posed(who, q, pose)).filter((q) => q !== null);
    list = [...parts, ...(who.view === 'back' ? [] : faceParts(who, e, headAside))].sort((a, b) => a.layer - b.layer);
    known.set(key, list);
  }
  return list;
}

/** One figure as SVG text, standing at 0,0. */
export function draw(who: Puppet, pose: Pose = {}, e: Expression = { mood: 'calm' }, spots: Spots = solve(who.body, pose)): string {
  return shown(who, pose, e)
    .map((q) => {
      const s = spots[q.bone];
      return at(s.x, s.y, q.svg, [s.sx, s.sy], s.turn);
    })
    .join('');
}
