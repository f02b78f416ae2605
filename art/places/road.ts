/** A road that runs away from the viewer, for runners. Everything on it is placed by lane and distance. */
import type { Light } from '../light';
import { TONES, type Tone } from '../palette';
import { drawPiece } from '../piece';
import { find } from '../registry';
import { STAGE } from '../stage';
import { box, line, path, type Svg, times } from '../svg';
import { write } from '../text';
import { compose, type FreeItem, type Place, put, type Spotted } from './place';
import { HORIZON, SIDES, type Side, type SidePlan } from './roadsides';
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

/** A strip of ground between two sides (in half road widths) and two distances. */
const strip = (left: number, right: number, near: number, far: number, fill: string): Svg => {
  const p = (side: number, z: number): string => `${STAGE.w / 2 + (side * HALF) / z} ${HORIZON + RISE / z}`;
  return path(`M${p(left, near)}L${p(right, near)}L${p(right, far)}L${p(left, far)}Z`, fill);
};

/** A gate over a lane, and what it does to the runners: good ones are blue or green, bad ones red. Its foot is at (0, 0). */
export const gate = (label: string, tone: Tone = 'blue', w = 270, h = 290): Svg =>
  drawPiece(find('things', 'gateway'), { tone, w, h }) +
  write(0, -h * 0.5, label, { size: h * 0.4, fill: '#ffffff', rim: TONES[tone].deep, rimWidth: 18 });

export interface RoadPlan {
  side: Side;
  light?: Light;
  /** How far the runner has come; a game counts it up and draws the road anew, or scrolls the things alone. */
  run?: number;
  things?: readonly (FreeItem & { lane?: number; far?: number })[];
}

export const road = ({ side, light = 'day', run = 0, things = [] }: RoadPlan): Place => {
  const plan: SidePlan = SIDES[side];
  // far bands would flicker, so the ground is plain beyond them
  const bands = Array.from({ length: 12 }, (_, i) => ({
    near: Math.max(0.42, 0.5 + i * 0.5 - (run % 2) * 0.5),
    far: 1 + i * 0.5 - (run % 2) * 0.5,
    even: (i + Math.floor(run)) % 2,
  })).reverse();
  const ground =
    box(0, HORIZON, STAGE.w, STAGE.bottom - HORIZON, plan.ground[0]) +
    bands.map(({ near, far, even }) => (even ? '' : box(0, HORIZON + RISE / far, STAGE.w, RISE / near - RISE / far, plan.ground[1]))).join('') +
    strip(-1.1, 1.1, 0.5, 60, plan.edge[0]) +
    bands.map(({ near, far, even }) => (even ? '' : strip(-1.1, 1.1, near, far, plan.edge[1]))).join('') +
    strip(-1, 1, 0.5, 60, plan.road) +
    bands
      .map(({ near, far, even }) =>
        even
          ? times(LANES - 1, (k) => {
              const x = -1 + ((k + 1) * 2) / LANES;
              return strip(x - 0.018, x + 0.018, near, far, TONES.white.light);
            })
          : '',
      )
      .join('');
  const verge = Array.from({ length: 16 }, (_, i) => {
    const item = plan.row[(i * 3 + (i >> 2)) % plan.row.length];
    const aside = item && 'is' in item && item.is === 'cottage' ? 3.4 : 2.4;
    return item ? [put(item, roadSpot((i % 2 ? 1 : -1) * (aside + (i % 3) * 0.2), 1.1 + (i >> 1) * 0.85 + (i % 2) * 0.3))] : [];
  }).flat();
  const back =
    sky(STAGE.w, light, HORIZON + 10, 560) +
    plan.beyond(light) +
    box(0, HORIZON, STAGE.w, 110, plan.ground[0]) +
    strip(-1, 1, 6, 60, plan.road) +
    ground +
    line(`M0 ${HORIZON}H720`, '#ffffff', 3, 'opacity=".4"');
  return compose(STAGE.w, light, back, [
    ...verge,
    ...things.map(({ lane = 0, far, ...item }) => put(item, far === undefined ? undefined : roadSpot(lane, far))),
  ]);
};
