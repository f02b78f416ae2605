/** A street from a row of house names. */
import type { Light } from '../light';
import { mix, ROLE, TONES } from '../palette';
import { STAGE } from '../stage';
import { at, box, dot, line, path, type Svg, times } from '../svg';
import { rounded } from '../volume';
import { floorAir } from './air';
import { HOUSES, type House } from './house-plans';
import { doorOf, drawHouse } from './houses';
import { compose, type Item, type Place } from './place';
import { sky, skyline } from './sky';

const { floor } = STAGE;

export interface StreetPlan {
  /** A house by its name; `door` opens it. Its door is the thing `<house> door`. */
  houses: readonly (House | { is: House; door: 'closed' | 'open' })[];
  light?: Light;
  w?: number;
  /** Foot line of the kerb: a high road (900) for cars, a low one (1060) leaves room for people. */
  kerb?: number;
  things?: readonly Item[];
}

const paving = (w: number, kerb: number): Svg => {
  // Rows lie further apart towards the viewer: 44, 60, 80, 106, then 130. Those at or below the
  // kerb are dropped, and the joints of the last one left end at the kerb.
  const rows = [floor, floor + 44, floor + 104, floor + 184, floor + 290, floor + 420].filter((y) => y < kerb);
  // Joints spread from the middle as the rows come nearer, and odd rows are shifted by half a
  // slab: with `w` 720 and a low kerb, the first joint of the second row moves from 60 to about
  // 51.
  return (
    box(0, floor, w, kerb - floor, TONES.white.dark) +
    rows
      .map((y, j) =>
        line(
          `M0 ${y}H${w}` +
            times(
              w / 120 + 1,
              (i) => `M${w / 2 + (i * 120 + (j % 2) * 60 - w / 2) * (1 + (y - floor) / 1500)} ${y}V${Math.min(rows[j + 1] ?? kerb, kerb)}`,
            ),
          mix(TONES.white.dark, TONES.grey.base, 0.4),
          4,
        ),
      )
      .join('')
  );
};

export const street = ({ houses, light = 'day', w = STAGE.w, kerb = 1060, things = [] }: StreetPlan): Place => {
  let x = -20;
  let row = '';
  const doors: Item[] = [];
  houses.forEach((house, i) => {
    const { is, door } = typeof house === 'string' ? { is: house, door: 'closed' as const } : house;
    const plan = HOUSES[is];
    row += at(x, floor + 4, rounded(drawHouse(plan, light, i), 'house'));
    const spot = doorOf(plan);
    // `spot` is measured within the house, so the house's own `x` is added, and this has to happen
    // before `x` moves on. The foot line is the same as that of the house.
    doors.push({ ...spot, x: x + spot.x, y: floor + 4, look: door, name: `${is} door` });
    // Houses 300 wide would start at -20, 306 and 632. The row is not cut or squeezed to fit `w`.
    x += plan.w + 26;
  });
  const road =
    box(0, kerb, w, STAGE.bottom - kerb, TONES.grey.dark) +
    box(0, kerb - 14, w, 16, '#ffffff') +
    box(0, kerb + 2, w, 14, TONES.grey.light) +
    box(0, kerb + 16, w, 10, ROLE.shade, 0, 'opacity=".2"') +
    times(w / 180 + 1, (i) => path(`M${i * 180 + 10} ${kerb + 110}h96l10 20h-106Z`, '#ffffff', 'opacity=".85"'));
  // From far to near, each part covering those before it. The houses hide the green strip behind
  // them, and the paving, which starts at `floor`, covers the last 4 units of the houses.
  const back =
    sky(w, light, 700) +
    skyline(w, floor, 420, light, mix(TONES.sky.base, '#ffffff', 0.2), 2) +
    box(0, floor - 60, w, 60, TONES.green.base) +
    times(w / 60 + 1, (i) => dot(i * 62, floor - 62, 38, TONES.green.base)) +
    row +
    paving(w, kerb) +
    box(0, floor, w, 16, ROLE.shade, 0, 'opacity=".14"') +
    road +
    floorAir(TONES.violet, w, 0);
  return compose(w, light, back, [...doors, ...things]);
};
