/** What lamps do to a painted background. */
import type { Picture } from 'engine';
import { type Light, tint } from '../light';
import { pictureNamed } from '../pictures';
import { STAGE } from '../stage';
import { dot, hash, nameFor, path, type Svg } from '../svg';

/** A patch of lamplight: a ball around a flame, or a cone under a shade, so many units long. */
export interface Pool {
  readonly x: number;
  readonly y: number;
  readonly r: number;
  readonly cone: number;
}

export const reaches = (p: Pool, x: number, y: number): boolean =>
  p.cone ? Math.abs(p.x - x) < p.r * 0.9 && y > p.y : Math.hypot(p.x - x, p.y - y + 120) < p.r;

/** A ball of light fades outwards; a cone has an edge, as the lampshade has. */
const poolShape = ({ x, y, r, cone }: Pool): Svg => {
  if (!cone) return dot(x, y, r, 'url(#pool)');
  const low = y + cone;
  const neck = r * 0.16;
  const shape = (half: number): Svg =>
    path(`M${x - neck} ${y}H${x + neck}L${x + half} ${low}A${half} ${half * 0.26} 0 0 1 ${x - half} ${low}Z`, 'url(#cone)');
  return shape(r) + shape(r * 0.82) + dot(x, y, r * 0.45, 'url(#pool)');
};
/** A cone fades on its way down. */
const CONE =
  '<linearGradient id="cone" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".7"/><stop offset="1" stop-color="#fff" stop-opacity=".22"/></linearGradient>';
const POOL =
  '<radialGradient id="pool"><stop stop-color="#fff"/><stop offset=".35" stop-color="#fff" stop-opacity=".8"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>';

/** Lamplight is the same drawing again in warmer colours, seen only where a lamp reaches. */
const lit = (art: Svg, light: Light, pools: readonly Pool[]): Svg => {
  if (!pools.length) return tint(art, light);
  const shapes = pools.map(poolShape).join('');
  const id = `lamps-${hash(shapes).toString(36)}`;
  return `${tint(art, light)}${POOL}${CONE}<mask id="${id}">${shapes}</mask><g mask="url(#${id})">${tint(art, light, 1, 0.8)}</g>`;
};

/** The background in its light, with the lamps that shine on it, and so much lower as its place is raised. */
export const paintedBack = (art: Svg, w: number, light: Light, pools: readonly Pool[], raised: number): Picture =>
  pictureNamed(nameFor('place', light + raised + JSON.stringify(pools) + art), () => lit(art, light, pools), {
    x: 0,
    y: STAGE.top + raised,
    w,
    h: STAGE.bottom - STAGE.top,
  });
