/** Everything on the neck that no mood changes. */
import { lighter } from '../palette';
import { at, cut, flip } from '../svg';
import { behindEar, earShift, nearSide, onFace, onHat, onHead } from './aside';
import { BEARDS, type Beard } from './extras';
import { faceMap } from './eyes';
import { frontHair, hairTones, rearHair } from './hair';
import { HATS, type Hat } from './hats';
import { bareHead, ears, features, nearEar, nose, skull } from './head';
import { asideOf, dyed, hairColourOf, hasSnout, LAYER, type Maker, part, worn } from './parts';
import { HAIR_PIVOT } from './solve';
import type { Part } from './types';

/** Head-sized drawings fitted to this very head. */
const sized = ({ b }: Maker, art: string): string => at(0, 0, art, [b.head * b.wide, b.head * b.high]);

/**
 * Besides the parts it hands back two facts about the style: headParts passes the outline on to
 * the skull, and earParts reads overEars to choose between ears and loose earrings.
 */
function hairParts({ look, o, b, c, view }: Maker): { parts: Part[]; outline: string; overEars: boolean } {
  const front = view !== 'back';
  const aside = asideOf(view);
  const base = hairColourOf(look);
  // Hair and hats go round full cheeks.
  const roomy = (art: string): string => at(0, 0, art, [b.head * b.wide * (1 + Math.max(0, look.build ?? 0) * 0.012), b.head * b.high]);
  // Only the two parts on the 'hair' bone go through here, and only they get the HAIR_PIVOT
  // offset. The widening in roomy starts above a build of 0: a build of 10 gives a factor of 1.12,
  // a negative one gives 1.
  const swings = (art: string): string => roomy(at(aside ? -7 : 0, HAIR_PIVOT, art, aside ? [0.92, 1] : 1));
  // A trim of the very colour of the hair would vanish in it, so it is lightened first.
  const tones = hairTones(base, c.trim === base ? lighter(c.trim) : c.trim);
  // Only undefined falls back on the outfit's hat; any other falsy value leaves the head bare.
  const hatName = look.hat === undefined ? o.hat : look.hat;
  const hat: Hat | undefined = hatName ? HATS[hatName] : undefined;
  // Caps match the shirt, woolly hats what goes with it.
  const cloth = look.hatDye ? { ...c, main: dyed(look.hatDye), trim: dyed(look.hatDye) } : c;
  const h = (front ? frontHair : rearHair)(look.hair, tones, hat?.cut !== undefined);
  // A hat replaces whatever hair would stick out above its curved rim.
  const under = (art: string): string =>
    hat?.cut === undefined ? art : cut(`M-90 ${hat.cut + 46} L-54 ${hat.cut} Q0 ${hat.cut - 22} 54 ${hat.cut} L90 ${hat.cut + 46} V160 H-90Z`, art);
  // The hat's cut comes first, in the hair's own coordinates; turning and scaling follow, so the
  // rim still fits.
  const fringe = roomy(nearSide(aside, under(h.fringe), 'onTop'));
  const top = roomy((front ? hat?.front : (hat?.rear ?? hat?.front))?.(cloth) ?? '');
  // From the front the hair lies at 0, behind everything but the back of the hat and far gear.
  // From behind it rises to 78, over the head at 60. The hat at 84 covers the fringe at 80.
  const parts = [
    part('hatBack', 'hair', front ? LAYER.hair - 1 : LAYER.fringe + 6, swings(front ? (hat?.back?.(cloth) ?? '') : '')),
    part('hair', 'hair', front ? LAYER.hair : LAYER.fringe - 2, swings(nearSide(aside, under(h.back), 'behind'))),
    part('high', 'fringe', LAYER.head - 2, roomy(under((aside ? flip(h.high) : h.high) + nearSide(aside, h.backing, 'behind')))),
    part('nape', 'head', LAYER.fringe - 1, aside ? roomy(under(cut(behindEar(aside), rearHair(look.hair, tones, true).cap))) : ''),
    part('fringe', 'fringe', LAYER.fringe, aside ? onHead(b, aside, fringe) : fringe),
    part('hat', 'fringe', LAYER.fringe + 4, aside ? onHat(b, aside, top) : top),
  ];
  return { parts, outline: h.outline, overEars: !!h.overEars };
}

/** The ears, and what hangs on them: under long hair the earrings hang out in front. */
function earParts(m: Maker, overEars: boolean): Part[] {
  const { look, c, view } = m;
  const aside = asideOf(view);
  const rings = view === 'back' ? '' : worn(look, c, 'ears');
  // From the side one earring is left: the clip keeps x from -99 to 0, and the rest moves to the
  // near ear.
  const jewels = aside ? at(17 + earShift(aside), 3, cut('M-99 -99 H0 V60 H-99Z', rings)) : rings;
  if (overEars) return [part('jewels', 'head', LAYER.fringe + 1, sized(m, at(0, 8, jewels)))];
  const bare = aside ? at(earShift(aside), 0, nearEar(c.skin)) : ears(look, c.skin);
  // From the side the near ear lies at 80.5, just over the fringe; otherwise the ears at 59 are
  // tucked behind the head.
  return [part('ears', 'ears', aside ? LAYER.fringe + 0.5 : LAYER.head - 1, sized(m, bare + jewels))];
}

function faceParts(m: Maker): Part[] {
  const { look, b, c, view } = m;
  if (view === 'back') return [];
  const aside = asideOf(view);
  const map = faceMap(look);
  const beard: Beard = look.beard ? BEARDS[look.beard] : {};
  const base = hairColourOf(look);
  // Fitting to the head comes before the turn, because onFace gets art that already has its final
  // size.
  const onto = (art: string): string => (aside ? onFace(b, aside, sized(m, art)) : sized(m, art));
  return [
    part(
      'features',
      'face',
      LAYER.head + 1,
      onto(features(map, c.skin, look.age, !!aside) + worn(look, c, 'skin') + (beard.chin?.(map, base) ?? '')),
    ),
    // A laugh opens below it.
    part('lip', 'face', LAYER.face + 5, beard.lip ? onto(beard.lip(map, base)) : ''),
    part('nose', 'nose', LAYER.fringe + 1.5, hasSnout(look) ? '' : sized(m, nose(look.nose ?? 'button', c.skin, map, look.age, !!aside))),
    part('extras', 'face', LAYER.fringe + 2, onto(worn(look, c, 'face'))),
  ];
}

/**
 * Hair has to be made first, since both the ears and the skull depend on its result. The order of
 * the list matters only between parts of equal layer, as puppet sorts it afterwards.
 */
export function headParts(m: Maker): Part[] {
  const { look, c, view } = m;
  const isTurned = !!asideOf(view);
  const hair = hairParts(m);
  const head = bareHead(skull(look, isTurned), c.skin, view === 'back' || isTurned ? '' : hair.outline);
  return [...hair.parts, ...earParts(m, hair.overEars), part('head', 'head', LAYER.head, sized(m, head)), ...faceParts(m)];
}
