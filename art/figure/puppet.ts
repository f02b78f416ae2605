/** Puts a figure together: a look becomes a body and a list of parts. Faces and draw order are in show.ts. */
import { SKIN } from '../palette';
import { nameFor } from '../svg';
import { onFace, onTrunk } from './aside';
import { type Body, bodyOf } from './body';
import type { Paint } from './garments';
import { GEAR, type Gear, type GearName } from './gear';
import { headParts } from './headParts';
import { limbParts } from './limbParts';
import { OUTFITS, type Outfit } from './outfits';
import { asideOf, dyed, LAYER, type Maker, part } from './parts';
import { trunkParts } from './trunkParts';
import type { Dyes, Look, Part } from './types';

/**
 * Treat it as fixed once made: show.ts caches turned copies and part lists by the object itself,
 * so changes would go unnoticed, and a fresh puppet of an equal look starts with empty caches.
 */
export interface Puppet {
  /** Equal names mean equal parts. */
  name: string;
  /**
   * Kept because show.ts builds the side views anew from it.
   */
  look: Look;
  body: Body;
  view: Maker['view'];
  parts: readonly Part[];
}

function paintOf(look: Look, outfit: Outfit): Paint {
  const [main, second, trim, legs, shoes] = outfit.dyes;
  // The look's dyes are spread last and win one by one: a look that sets only `main` keeps the
  // outfit's other four.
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
  const parts = [...trunkParts(m), ...limbParts(m, 'L'), ...limbParts(m, 'R'), ...headParts(m), ...gearParts(m), ...sewnParts(m)];
  const name = nameFor('figure', JSON.stringify([look, view]));
  // Empty drawings are dropped here, so makers may return '' for what is not seen. The sort is
  // stable: on equal layers the list order above decides.
  return { name, look, body: b, view, parts: parts.filter((q) => q.svg).sort((q, r) => q.layer - r.layer) };
}

/** Later ones lie over those before them. */
function gearParts({ look, b, view }: Maker): Part[] {
  return (look.extras ?? []).flatMap((name, i) => {
    if (!(name in GEAR)) return [];
    const { bone, near, far, isHigh }: Gear = GEAR[name as GearName];
    const [front, back] = view === 'back' ? [far, near] : [near, far];
    // The index breaks ties: the third extra lies at 36.02, or at 90.02 if high, over the first at
    // 36 or 90.
    const layer = (isHigh && view !== 'back' ? LAYER.front : LAYER.arms - 4) + i / 100;
    return [part(`${name} near`, bone, layer, front?.(b) ?? ''), part(`${name} far`, bone, LAYER.hair - 2 + i / 100, back?.(b) ?? '')];
  });
}

const sewnParts = ({ look, b, view }: Maker): Part[] =>
  (look.sewn ?? []).map(({ bone, art, isHigh }, i) => {
    const aside = asideOf(view);
    // Only art on the face or chest is bent round in side views; on other bones this is false and
    // the art stays flat.
    const round = bone === 'face' ? onFace : bone === 'chest' && onTrunk;
    return part(
      `sewn${i}`,
      bone,
      (isHigh ? LAYER.front : LAYER.arms - 3) + i / 100,
      view === 'back' ? '' : aside && round ? round(b, aside, art) : art,
    );
  });
