/** Puts a figure together: a look becomes a body and a list of parts. Faces and draw order are in show.ts. */
import { CLOTH, type Colour, darker, HAIR, lighter, SKIN, TONES } from '../palette';
import { at, box, cut, fade, flip, nameFor, path } from '../svg';
import { type Aside, behindEar, earShift, nearSide, onFace, onHat, onHead, onTrunk } from './aside';
import { type Body, bodyOf, legHeight } from './body';
import { DETAILS, type Detail } from './details';
import { BEARDS, type Beard, EXTRAS, type Extra, type ExtraName } from './extras';
import { faceMap } from './eyes';
import {
  capeArt,
  foreArm,
  ghostTail,
  lapArt,
  lowerLeg,
  type Paint,
  pelvis,
  type Skirt,
  skirtArt,
  torsoOutline,
  torsoShadow,
  upperArm,
  upperLeg,
} from './garments';
import { GEAR, type Gear, type GearName } from './gear';
import { frontHair, hairTones, rearHair } from './hair';
import { HATS, type Hat } from './hats';
import { bareHead, ears, features, nearEar, nose, skull } from './head';
import { isHung } from './holding';
import { fingers, HANDS, type HandName, SHOES } from './limbs';
import { OUTFITS, type Outfit } from './outfits';
import { HAIR_PIVOT } from './solve';
import type { BoneName, Dyes, Held, Look, Part, Side } from './types';

/** `side` is turned to the right of the picture. */
export type View = 'front' | 'side' | 'back';
export interface Puppet {
  /** Equal names mean equal parts. */
  name: string;
  look: Look;
  body: Body;
  view: View | 'profile';
  parts: readonly Part[];
}

/** Draw order, low first. A pose may lift an arm before the face or put it behind the body; see show.ts. */
export const LAYER = {
  hair: 0,
  cape: 4,
  behind: 6,
  legs: 12,
  tucked: 20,
  pelvis: 22,
  skirt: 24,
  torso: 30,
  arms: 40,
  /** Before the arms, and the fingers before it. */
  held: 45,
  fingers: 45.5,
  head: 60,
  face: 70,
  fringe: 80,
  front: 90,
} as const;

interface Maker {
  look: Look;
  o: Outfit;
  b: Body;
  c: Paint;
  view: View | 'profile';
}
const asideOf = (view: Maker['view']): Aside | null => (view === 'side' || view === 'profile' ? view : null);

export const part = (key: string, bone: BoneName, layer: number, svg: string, more?: Partial<Part>): Part => ({
  key,
  bone,
  layer,
  svg,
  ...more,
});

/** Seen from behind, the right hand is on the other side of the picture. */
export const heldBy = ({ look, view }: Pick<Puppet, 'look' | 'view'>, side: Side): Held | undefined =>
  look.hold?.[view !== 'back' ? side : side === 'L' ? 'R' : 'L'];

export const hairColourOf = (look: Look): string => named(HAIR, look.hairColour ?? (look.age === 'old' ? 'grey' : 'black'));

/** A colour by its name in the palette, or as it is. */
const named = (table: Readonly<Record<string, string>>, colour: string): string => table[colour] ?? colour;
const dyed = (colour: Colour): string => named(CLOTH, colour);

function paintOf(look: Look, outfit: Outfit): Paint {
  const [main, second, trim, legs, shoes] = outfit.dyes;
  const d: Dyes = { main, second, trim, legs, shoes, ...look.dyes };
  return {
    main: dyed(d.main),
    second: dyed(d.second),
    trim: dyed(d.trim),
    legs: dyed(d.legs),
    shoes: dyed(d.shoes),
    skin: SKIN[look.skin ?? 'fair'],
  };
}

export function puppet(look: Look, view: Maker['view'] = 'front'): Puppet {
  const o: Outfit = OUTFITS[look.outfit];
  const b = bodyOf(look);
  const m: Maker = { look, o, b, c: paintOf(look, o), view };
  const parts = [...torsoParts(m), ...limbParts(m, 'L'), ...limbParts(m, 'R'), ...headParts(m), ...gearParts(m), ...sewnParts(m)];
  const name = nameFor('figure', JSON.stringify([look, view]));
  return { name, look, body: b, view, parts: parts.filter((q) => q.svg).sort((q, r) => q.layer - r.layer) };
}

function torsoParts({ look, o, b, c, view: from }: Maker): Part[] {
  const view = from === 'back' ? 'back' : 'front';
  const aside = asideOf(from);
  const seen = (art: string): string => (aside ? onTrunk(b, aside, art) : art);
  // Details are cut a hair wider than the cloth, or its colour would shine through along the edge.
  const outline = torsoOutline(b, o.top);
  const inner = torsoOutline(b, { ...o.top, loose: (o.top.loose ?? 0) + 0.5 });
  const fill = c[o.top.dye ?? 'main'];
  const details: readonly Detail[] = o.details.map((name) => DETAILS[name]);
  const paint = (loose: boolean): string =>
    details
      .filter((d) => !!d.loose === loose)
      .map((d) => d[view]?.(b, c) ?? '')
      .join('');
  const neck = box(-b.neck, -b.torso - 8 - Math.max(0, b.nape), b.neck * 2, 18 + Math.max(0, b.nape), darker(c.skin, 0.1), 5);
  const seat = o.legs.long > 0 ? c[o.legs.dye ?? 'legs'] : c[o.skirts?.[0]?.dye ?? 'main'];
  // A big belly goes over the belt, not under it.
  const tucked = !!o.top.tucked && ((look.build ?? 0) < 1.2 || !!o.skirts);
  return [
    part('cape', 'cape', view === 'front' ? LAYER.cape : LAYER.arms + 8, o.cape ? capeArt(b, c[o.cape]) : ''),
    o.floats
      ? part('tail', 'skirt', LAYER.skirt, ghostTail(b, fill, b.pelvis + legHeight(b)))
      : part('pelvis', 'hip', LAYER.pelvis, pelvis(b, seat, !tucked, tucked && o.details.includes('strap') ? c.shoes : undefined, view === 'front')),
    ...skirtParts(o.skirts ?? [], (s, sits) => seen(skirtArt(b, s, c, legHeight(b), view === 'front', sits)), view),
    part(
      'torso',
      'chest',
      tucked ? LAYER.tucked : LAYER.torso,
      seen(neck + path(outline, fill) + cut(inner, paint(false) + torsoShadow(b)) + paint(true)),
    ),
    part('load', 'load', LAYER.held, at(0, 0, thingArt(look.hold?.both), (b.upper + b.fore) / 69)),
  ];
}

const skirtParts = (skirts: readonly Skirt[], art: (s: Skirt, sits: boolean) => string, view: View): Part[] =>
  skirts
    .filter((s) => view === 'front' || !s.apron)
    .flatMap((s, i) =>
      s.apron
        ? [part(`skirt${i}`, 'skirt', LAYER.torso + i + 1, art(s, false))]
        : (['hangs', 'sits'] as const).map((drape) =>
            part(`skirt${i}${drape === 'sits' ? ' sits' : ''}`, 'skirt', LAYER.skirt + i + 1, art(s, drape === 'sits'), { drape }),
          ),
    );

function limbParts({ look, o, b, c, view }: Maker, side: Side): Part[] {
  const k = side === 'L' ? -1 : 1;
  const far = side === 'R';
  const low = LAYER.legs + (far ? 0 : 3);
  const mirror = (art: string): string => (side === 'L' ? flip(art) : art);
  const shoe = SHOES[look.shoes ?? o.shoes];
  const foot = Math.min(1.26, Math.max(1, b.leg * 1.12));
  const palm = (0.84 + b.arm * 0.42) * Math.min(1, 0.46 + (b.upper + b.fore) / 130);
  const held = heldBy({ look, view }, side);
  const arm = { arm: side };
  // Under a gown a bent knee must not poke out.
  const gown = o.skirts?.some((s) => !s.apron && s.long > 0.8);
  const shin = lowerLeg(b, o.legs, c, far, k);
  const legs = o.floats
    ? []
    : [
        // A trouser leg falls over the shoe, a bare ankle stands in it.
        part(
          `foot${side}`,
          `foot${side}`,
          o.legs.long < 2 ? low + 1.5 : low,
          at(0, b.ankle - 13 * foot, shoe(c.shoes, c.skin), [view === 'back' ? foot * 0.74 : foot, foot]),
        ),
        part(`shin${side}`, `shin${side}`, low + 1, gown ? cut(`M-40 ${b.shin * 0.45} H40 V${b.shin + 20} H-40Z`, shin) : shin),
        part(`leg${side}`, `leg${side}`, low + 2, gown ? '' : upperLeg(b, o.legs, c, far, k)),
      ];
  const skirt = o.skirts?.find((s) => !s.apron);
  const lap = skirt && lapArt(b, skirt, c, legHeight(b), far);
  const hands = (Object.keys(HANDS) as HandName[]).flatMap((shapeName) => [
    // Before the face a hand needs a shadow, or skin melts into skin.
    part(`dusk${side}:${shapeName}`, `hand${side}`, LAYER.arms + 1, fade(0.3, mirror(at(0, -2, HANDS[shapeName](TONES.red.deep), palm * 1.12))), {
      ...arm,
      shape: shapeName,
      dusk: true,
    }),
    part(
      `hand${side}:${shapeName}`,
      `hand${side}`,
      shapeName === 'clasp' ? LAYER.fingers : LAYER.arms + 2,
      mirror(at(0, 0, HANDS[shapeName](c.skin), palm)),
      { ...arm, shape: shapeName },
    ),
  ]);
  return [
    ...legs,
    part(`lap${side}`, `leg${side}`, LAYER.skirt + (far ? 1 : 3), lap?.thigh ?? '', { drape: 'folds' }),
    part(`hem${side}`, `shin${side}`, LAYER.skirt + (far ? 0 : 2), lap?.shin ?? '', { drape: 'folds' }),
    ...hands,
    ...(held ? grasp(held, side, at(0, 0, fingers(c.skin), palm)) : []),
    part(`fore${side}`, `fore${side}`, LAYER.arms + 3, foreArm(b, o.top, c, far) + (far ? '' : at(0, b.fore, worn(look, c, 'wrist'), b.arm)), arm),
    part(`arm${side}`, `arm${side}`, LAYER.arms + 4, upperArm(b, o.top, c, far), arm),
  ];
}

/** A thing lies in the palm, with the fingers around it. */
function grasp(held: Held, side: Side, fingersArt: string): Part[] {
  const mirror = (art: string): string => (side === 'L' ? flip(art) : art);
  const place = (art: string): string => (held.tool ? mirror(at(0, 8, art, 1, 90)) : art);
  const bone = held.tool ? (`hand${side}` as const) : (`thing${side}` as const);
  const around = held.tool ? fingersArt : at(0, 0, mirror(fingersArt), 1, isHung(held) ? 90 : 0);
  return [
    part(`thing${side}`, bone, LAYER.held, place(thingArt(held)), { arm: side }),
    part(`grip${side}`, bone, LAYER.fingers, place(around), { arm: side }),
  ];
}

function thingArt(t?: Held): string {
  if (!t) return '';
  const [gx, gy] = t.grip ?? [16, 16];
  const k = t.size / 32;
  return at(0, 0, at(-gx * k, -gy * k, t.art, k), 1, t.turn ?? 0);
}

/** Later ones lie over those before them. */
function gearParts({ look, b, view }: Maker): Part[] {
  return (look.extras ?? []).flatMap((name, i) => {
    if (!(name in GEAR)) return [];
    const { bone, near, far, isHigh }: Gear = GEAR[name as GearName];
    const [front, back] = view === 'back' ? [far, near] : [near, far];
    const layer = (isHigh && view !== 'back' ? LAYER.front : LAYER.arms - 4) + i / 100;
    return [part(`${name} near`, bone, layer, front?.(b) ?? ''), part(`${name} far`, bone, LAYER.hair - 2 + i / 100, back?.(b) ?? '')];
  });
}

const sewnParts = ({ look, b, view }: Maker): Part[] =>
  (look.sewn ?? []).map(({ bone, art, isHigh }, i) => {
    const aside = asideOf(view);
    const round = bone === 'face' ? onFace : bone === 'chest' && onTrunk;
    return part(
      `sewn${i}`,
      bone,
      (isHigh ? LAYER.front : LAYER.arms - 3) + i / 100,
      view === 'back' ? '' : aside && round ? round(b, aside, art) : art,
    );
  });

const extrasOf = ({ extras = [] }: Look): Extra[] => extras.flatMap((name): Extra | [] => (name in EXTRAS ? EXTRAS[name as ExtraName] : []));
const hasSnout = (look: Look): boolean => extrasOf(look).some((extra) => extra.isNose);
const worn = (look: Look, c: Paint, where: Extra['where']): string =>
  extrasOf(look)
    .filter((extra) => extra.where === where)
    .map((extra) => extra.art(faceMap(look), c))
    .join('');

function headParts({ look, o, b, c, view }: Maker): Part[] {
  const m = faceMap(look);
  const base = hairColourOf(look);
  const build = look.build ?? 0;
  const front = view !== 'back';
  const aside = asideOf(view);
  const isTurned = !!aside;
  const size = (art: string): string => at(0, 0, art, [b.head * b.wide, b.head * b.high]);
  // Hair and hats go round full cheeks.
  const roomy = (art: string): string => at(0, 0, art, [b.head * b.wide * (1 + Math.max(0, build) * 0.012), b.head * b.high]);
  const round = (art: string): string => (aside ? onHead(b, aside, art) : art);
  const onto = (art: string): string => (aside ? onFace(b, aside, art) : art);
  const onTop = (art: string): string => (aside ? onHat(b, aside, art) : art);
  const swings = (art: string): string => at(isTurned ? -7 : 0, HAIR_PIVOT, art, isTurned ? [0.92, 1] : 1);
  const tones = hairTones(base, c.trim === base ? lighter(c.trim) : c.trim);
  const hatName = look.hat === undefined ? o.hat : look.hat;
  const hat: Hat | undefined = hatName ? HATS[hatName] : undefined;
  const h = (front ? frontHair : rearHair)(look.hair, tones, hat?.cut !== undefined);
  // A hat replaces whatever hair would stick out above its curved rim.
  const under = (art: string): string =>
    hat?.cut === undefined ? art : cut(`M-90 ${hat.cut + 46} L-54 ${hat.cut} Q0 ${hat.cut - 22} 54 ${hat.cut} L90 ${hat.cut + 46} V160 H-90Z`, art);
  const facing = (where: Extra['where']): string => (front ? worn(look, c, where) : '');
  const beard: Beard = look.beard ? BEARDS[look.beard] : {};
  const skinDeep = onto(size(features(m, c.skin, look.age, isTurned) + facing('skin') + (beard.chin?.(m, base) ?? '')));
  const jewels = facing('ears');
  const atEar = (art: string): string => (aside ? at(17 + earShift(aside), 3, cut('M-99 -99 H0 V60 H-99Z', art)) : art);
  return [
    part('hatBack', 'hair', front ? LAYER.hair - 1 : LAYER.fringe + 6, roomy(swings(front ? (hat?.back?.(c) ?? '') : ''))),
    part('hair', 'hair', front ? LAYER.hair : LAYER.fringe - 2, roomy(swings(nearSide(aside, under(h.back))))),
    part('high', 'fringe', LAYER.head - 2, roomy(under((isTurned ? flip(h.high) : h.high) + nearSide(aside, h.backing)))),
    part(
      'ears',
      'ears',
      isTurned ? LAYER.fringe + 0.5 : LAYER.head - 1,
      h.overEars ? '' : size((aside ? at(earShift(aside), 0, nearEar(c.skin)) : ears(look, c.skin)) + atEar(jewels)),
    ),
    part('head', 'head', LAYER.head, size(bareHead(skull(look, isTurned), c.skin, front && !isTurned ? h.outline : ''))),
    part('features', 'face', LAYER.head + 1, front ? skinDeep : ''),
    // A laugh opens below it.
    part('lip', 'face', LAYER.face + 5, front && beard.lip ? onto(size(beard.lip(m, base))) : ''),
    part('nose', 'nose', LAYER.fringe + 1.5, front && !hasSnout(look) ? size(nose(look.nose ?? 'button', c.skin, m, look.age, isTurned)) : ''),
    part('nape', 'head', LAYER.fringe - 1, aside ? roomy(under(cut(behindEar(aside), rearHair(look.hair, tones, true).cap))) : ''),
    part('fringe', 'fringe', LAYER.fringe, round(roomy(nearSide(aside, under(h.fringe))))),
    // Under long hair the earrings hang out in front.
    part('jewels', 'head', LAYER.fringe + 1, h.overEars ? size(at(0, 8, atEar(jewels))) : ''),
    part('extras', 'face', LAYER.fringe + 2, onto(size(facing('face')))),
    part('hat', 'fringe', LAYER.fringe + 4, onTop(roomy((front ? hat?.front : (hat?.rear ?? hat?.front))?.(c) ?? ''))),
  ];
}
