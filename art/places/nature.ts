/** Open country from a few words. */
import type { Light } from '../light';
import { TONES } from '../palette';
import { STAGE } from '../stage';
import { chance } from '../svg';
import { openAir } from './air';
import { HORIZON, LANDS, type Land, type LandPlan, type Strewn } from './lands';
import { moonlight, moonlit, nearWood } from './moonlight';
import { compose, type Item, type Place } from './place';
import { sky } from './sky';

/** Deals the things of a land over its width: every thing once a round, each round in another order. */
const strew = (plan: readonly Strewn[], w: number, seed: number, clear: number): Item[] =>
  plan.flatMap(({ items, gap, y, scale = [1, 1] }, row) => {
    const random = chance(seed * 17 + row * 71);
    let round: Strewn['items'][number][] = [];
    return Array.from({ length: Math.ceil(w / gap) }, (_, i): Item[] => {
      if (!round.length) round = [...items];
      const [item] = round.splice(Math.floor(random() * round.length), 1);
      const x = gap * (i + 0.35 + random() * 0.3);
      const off = x - w / 2;
      const aside = Math.abs(off) < clear ? w / 2 + (off < 0 ? -clear : clear) : x;
      return item
        ? [
            {
              ...item,
              x: aside,
              y: y[0] + random() * (y[1] - y[0]),
              scale: scale[0] + random() * (scale[1] - scale[0]),
              flip: random() < 0.4 && !('look' in item),
              haze: Math.max(0, 0.34 - row * 0.14),
            },
          ]
        : [];
    }).flat();
  });

export interface NaturePlan {
  land: Land;
  light?: Light;
  w?: number;
  /** Leaves out the land's own trees and houses, so that a level can place all itself. */
  bare?: boolean;
  /** Another number deals the trees and houses anew. */
  seed?: number;
  things?: readonly Item[];
}

export const nature = ({ land, light = 'day', w = STAGE.w, bare = false, seed = 1, things = [] }: NaturePlan): Place => {
  const { paint, strewn = [], sunX = w * 0.76, horizon = HORIZON, clear = 0, wooded = false, ground = 'green', mist }: LandPlan = LANDS[land];
  const dark = moonlit(light);
  const back =
    sky(w, light, horizon + 30, sunX) +
    paint(w, light) +
    openAir(TONES[ground], w, light, horizon, mist) +
    (dark ? moonlight(w, light, horizon) : '');
  return compose(
    w,
    light,
    back,
    [...(bare ? [] : strew(strewn, w, seed, clear)), ...things, ...(dark && wooded ? nearWood(w, light) : [])],
    horizon + 20,
  );
};
