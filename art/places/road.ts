/** A road that runs away from the viewer, for runners. Everything on it is placed by lane and distance. */
import type { Picture } from 'engine';
import { type Light, tint } from '../light';
import { TONES, type Tone } from '../palette';
import { picture, pictureNamed } from '../pictures';
import { drawPiece } from '../piece';
import { find } from '../registry';
import { STAGE } from '../stage';
import { box, clip, line, path, type Svg, times } from '../svg';
import { write } from '../text';
import { openAir } from './air';
import { LITTER } from './litter';
import { compose, type FreeItem, type Place, put, type Spotted } from './place';
import { DEEP, HORIZON, SIDES, type Side, type SidePlan } from './roadsides';
import { sky } from './sky';

/** Distance 1 is where the runner is; the numbers make that foot line 1000 and a road 560 wide. */
const RISE = STAGE.people - HORIZON;
const HALF = 300;
const LANES = 3;

/** Where a thing stands that is `far` away (1 = beside the runner) in `lane` (-1, 0, 1; 2 is the verge). */
export const roadSpot = (lane: number, far: number): Spotted => ({
  x: STAGE.w / 2 + (lane * 2 * HALF) / LANES / far,
  y: HORIZON + RISE / far,
  scale: 1 / far,
});

/** A point by half road widths, distance and height, as a path writes it. */
const point = (side: number, far: number, up = 0): string => `${STAGE.w / 2 + (side * HALF) / far} ${HORIZON + (RISE - up) / far}`;
/** A strip of ground between two sides (in half road widths) and two distances. */
const strip = (left: number, right: number, near: number, far: number, fill: string): Svg =>
  path(`M${point(left, near)}L${point(right, near)}L${point(right, far)}L${point(left, far)}Z`, fill);

/** A gate over a lane, and what it does to the runners: good ones are blue or green, bad ones red. Its foot is at (0, 0). */
export const gate = (label: string, tone: Tone = 'blue', w = 270, h = 290): Svg =>
  drawPiece(find('things', 'gateway'), { tone, w, h }) +
  write(0, -h * 0.5, label, { size: h * 0.4, fill: '#ffffff', rim: TONES[tone].deep, rimWidth: 18 });

export interface RoadPlan {
  side: Side;
  light?: Light;
  /** Without its stripes and what stands beside it: for a game in which these come along. */
  bare?: boolean;
  things?: readonly (FreeItem & { lane?: number; far?: number })[];
}

const STRIPE = 0.5;
/** Beyond that, stripes would only flicker. */
const STRIPED = 6.5;
/** What is nearer lies below the picture. */
const NEAREST = 0.5;

/** The ground in one of its two colours; the road is striped with both. */
const groundOf = ({ ground, edge, road: tarmac, walls, motif, shade = 'wood' }: SidePlan, k: 0 | 1, light: Light): Svg =>
  box(0, HORIZON, STAGE.w, STAGE.bottom - HORIZON, ground[k]) +
  strip(-1.1, 1.1, NEAREST, 60, edge[k]) +
  strip(-1, 1, NEAREST, 60, tarmac) +
  times(k || motif ? 0 : LANES - 1, (i) => {
    const x = -1 + ((i + 1) * 2) / LANES;
    return strip(x - 0.018, x + 0.018, NEAREST, STRIPED, TONES.white.light);
  }) +
  (walls?.(point) ?? '') +
  openAir(TONES[shade], STAGE.w, light, HORIZON, walls ? 0.16 : 0.34);

/** Where the second colour is to be seen by somebody who has come so far: upper and lower edges. */
export const stripesAt = (run: number): readonly (readonly [top: number, bottom: number])[] =>
  Array.from({ length: STRIPED + 1 }, (_, i) => i + NEAREST - (run - Math.floor(run)))
    .filter((near) => near + STRIPE > NEAREST && near < STRIPED)
    .map((near) => [HORIZON + RISE / (near + STRIPE), HORIZON + RISE / Math.max(NEAREST, near)]);

/** The ground in its second colour, from the horizon down. */
export const stripes = (side: Side, light: Light = 'day'): Picture =>
  pictureNamed(`stripes ${side} ${light}`, () => tint(groundOf(SIDES[side], 1, light), light), {
    x: 0,
    y: HORIZON,
    w: STAGE.w,
    h: STAGE.bottom - HORIZON,
  });

/** How far one sees. */
export const depthOf = (side: Side): number => (SIDES[side] as SidePlan).deep ?? DEEP;

/** What stands along the road. */
export const verge = (side: Side): readonly { item: FreeItem; lane: number; far: number }[] => {
  const { row, aside }: SidePlan = SIDES[side];
  return Array.from({ length: 16 }, (_, i) => {
    const item = row[(i * 3 + (i >> 2)) % row.length] as FreeItem;
    const lane = aside ?? ('is' in item && item.is === 'cottage' ? 3.4 : 2.4) + (i % 3) * 0.2;
    return { item, lane: (i % 2 ? 1 : -1) * lane, far: 1.1 + (i >> 1) * 0.85 + (i % 2) * 0.3 };
  }).filter(({ far }) => far < depthOf(side));
};

/** What comes again and again on the road itself; null for most. */
export const motif = (side: Side, light: Light = 'day'): Picture | null => {
  const art = (SIDES[side] as SidePlan).motif;
  return art ? picture(art, { light }) : null;
};

/** What lies on it here and there. */
export const litter = (side: Side, light: Light = 'day'): readonly Picture[] => (LITTER[side] ?? []).map((art) => picture(art, { light }));

export const road = ({ side, light = 'day', bare = false, things = [] }: RoadPlan): Place => {
  const plan: SidePlan = SIDES[side];
  const rows = stripesAt(0).map(([top, bottom]) => box(0, top, STAGE.w, bottom - top, '#fff'));
  const back =
    sky(STAGE.w, light, HORIZON + 10, 560) +
    plan.beyond(light) +
    groundOf(plan, 0, light) +
    (bare ? '' : clip(rows.join(''), groundOf(plan, 1, light))) +
    (plan.walls ? '' : line(`M0 ${HORIZON}H720`, '#ffffff', 3, 'opacity=".4"'));
  return compose(STAGE.w, light, back, [
    ...(bare ? [] : verge(side).map(({ item, lane, far }) => put(item, roadSpot(lane, far)))),
    ...things.map(({ lane = 0, far, ...item }) => put(item, far === undefined ? undefined : roadSpot(lane, far))),
  ]);
};
