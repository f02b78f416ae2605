/** Arms and legs, and what the hands hold. */
import { TONES } from '../palette';
import { at, cut, fade, flip } from '../svg';
import { legHeight } from './body';
import { foreArm, lapArt, lowerLeg, upperArm, upperLeg } from './garments';
import { isHung } from './holding';
import { fingers, HANDS, type HandName, SHOES } from './limbs';
import { heldBy, LAYER, type Maker, part, thingArt, worn } from './parts';
import type { Held, Part, Side } from './types';

const mirrored = (side: Side, art: string): string => (side === 'L' ? flip(art) : art);
/** The right side of the picture lies in the shade. */
const isFar = (side: Side): boolean => side === 'R';

function legParts({ look, o, b, c, view }: Maker, side: Side): Part[] {
  if (o.floats) return [];
  const far = isFar(side);
  const low = LAYER.legs + (far ? 0 : 3);
  const shoe = SHOES[look.shoes ?? o.shoes];
  const foot = Math.min(1.26, Math.max(1, b.leg * 1.12));
  const outwards = far ? 1 : -1;
  const shin = lowerLeg(b, o.legs, c, far, outwards);
  // Under a gown a bent knee must not poke out.
  const gown = o.skirts?.some((s) => !s.apron && s.long > 0.8);
  return [
    // A trouser leg falls over the shoe, a bare ankle stands in it.
    part(
      `foot${side}`,
      `foot${side}`,
      o.legs.long < 2 ? low + 1.5 : low,
      at(0, b.ankle - 13 * foot, shoe(c.shoes, c.skin), [view === 'back' ? foot * 0.74 : foot, foot]),
    ),
    part(`shin${side}`, `shin${side}`, low + 1, gown ? cut(`M-40 ${b.shin * 0.45} H40 V${b.shin + 20} H-40Z`, shin) : shin),
    part(`leg${side}`, `leg${side}`, low + 2, gown ? '' : upperLeg(b, o.legs, c, far, outwards)),
  ];
}

function lapParts({ o, b, c }: Maker, side: Side): Part[] {
  const skirt = o.skirts?.find((s) => !s.apron);
  if (!skirt) return [];
  const far = isFar(side);
  const { thigh, shin } = lapArt(b, skirt, c, legHeight(b), far);
  return [
    part(`lap${side}`, `leg${side}`, LAYER.skirt + (far ? 1 : 3), thigh, { drape: 'folds' }),
    part(`hem${side}`, `shin${side}`, LAYER.skirt + (far ? 0 : 2), shin, { drape: 'folds' }),
  ];
}

const SHAPES = Object.keys(HANDS) as HandName[];
const FREE = SHAPES.filter((shape) => shape !== 'clasp');
/** A hand in all its shapes; a pose shows one. */
const handParts = (side: Side, skin: string, size: number, carries: boolean): Part[] =>
  (carries ? SHAPES : FREE).flatMap((shape) => [
    // Before the face a hand needs a shadow, or skin melts into skin.
    part(`dusk${side}:${shape}`, `hand${side}`, LAYER.arms + 1, fade(0.3, mirrored(side, at(0, -2, HANDS[shape](TONES.red.deep), size * 1.12))), {
      arm: side,
      shape,
      dusk: true,
    }),
    part(
      `hand${side}:${shape}`,
      `hand${side}`,
      shape === 'clasp' ? LAYER.fingers : LAYER.arms + 2,
      mirrored(side, at(0, 0, HANDS[shape](skin), size)),
      { arm: side, shape },
    ),
  ]);

export function limbParts(m: Maker, side: Side): Part[] {
  const { look, o, b, c } = m;
  const far = isFar(side);
  const palm = (0.84 + b.arm * 0.42) * Math.min(1, 0.46 + (b.upper + b.fore) / 130);
  const held = heldBy(m, side);
  const arm = { arm: side };
  return [
    ...legParts(m, side),
    ...lapParts(m, side),
    ...handParts(side, c.skin, palm, !!look.hold?.both),
    ...(held ? grasp(held, side, at(0, 0, fingers(c.skin), palm)) : []),
    part(`fore${side}`, `fore${side}`, LAYER.arms + 3, foreArm(b, o.top, c, far) + (far ? '' : at(0, b.fore, worn(look, c, 'wrist'), b.arm)), arm),
    part(`arm${side}`, `arm${side}`, LAYER.arms + 4, upperArm(b, o.top, c, far), arm),
  ];
}

/** A thing lies in the palm, with the fingers around it. */
function grasp(held: Held, side: Side, fingersArt: string): Part[] {
  const place = (art: string): string => (held.tool ? mirrored(side, at(0, 8, art, 1, 90)) : art);
  const bone = held.tool ? (`hand${side}` as const) : (`thing${side}` as const);
  const around = held.tool ? fingersArt : at(0, 0, mirrored(side, fingersArt), 1, isHung(held) ? 90 : 0);
  return [
    part(`thing${side}`, bone, LAYER.held, place(thingArt(held)), { arm: side }),
    part(`grip${side}`, bone, LAYER.fingers, place(around), { arm: side }),
  ];
}
