/** Chest, hips and what hangs from them. */
import { darker } from '../palette';
import { at, box, cut, path } from '../svg';
import { onTrunk } from './aside';
import { legHeight } from './body';
import { DETAILS, type Detail } from './details';
import { capeArt, ghostTail, pelvis, type Skirt, skirtArt, torsoOutline, torsoShadow } from './garments';
import { asideOf, LAYER, type Maker, part, thingArt, type View } from './parts';
import type { Part } from './types';

export function trunkParts({ look, o, b, c, view: from }: Maker): Part[] {
  // Anything that is not `back` counts as `front` here, the views from the side too; `aside` tells
  // those apart.
  const view = from === 'back' ? 'back' : 'front';
  const aside = asideOf(from);
  const seen = (art: string): string => (aside ? onTrunk(b, aside, art) : art);
  // Details are cut a hair wider than the cloth, or its colour would shine through along the edge.
  const outline = torsoOutline(b, o.top);
  const inner = torsoOutline(b, { ...o.top, loose: (o.top.loose ?? 0) + 0.5 });
  const fill = c[o.top.dye ?? 'main'];
  const details: readonly Detail[] = o.details.map((name) => DETAILS[name]);
  // What is not loose is drawn inside the cut and ends at the edge of the cloth. Loose details
  // come after it and may reach beyond. A detail with no art for this view adds nothing.
  const paint = (loose: boolean): string =>
    details
      .filter((d) => !!d.loose === loose)
      .map((d) => d[view]?.(b, c) ?? '')
      .join('');
  // The top rises with `nape` and the height grows by as much, so the lower end stays 10 below the
  // top of the chest. With a nape of 6 the box starts at -torso - 14, is 24 high and ends at
  // -torso + 10. A negative nape counts as 0.
  const neck = box(-b.neck, -b.torso - 8 - Math.max(0, b.nape), b.neck * 2, 18 + Math.max(0, b.nape), darker(c.skin, 0.1), 5);
  const seat = o.legs.long > 0 ? c[o.legs.dye ?? 'legs'] : c[o.skirts?.[0]?.dye ?? 'main'];
  // A big belly goes over the belt, not under it.
  const tucked = !!o.top.tucked && ((look.build ?? 0) < 1.2 || !!o.skirts);
  // `layer` gives the draw order, not the place in this list. Seen from the back, the cape moves
  // over the arms and the load goes behind the body. A figure that floats gets a tail on the skirt
  // bone instead of a pelvis.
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
    part('load', 'load', view === 'front' ? LAYER.held : LAYER.behind + 5, at(0, 0, thingArt(look.hold?.both), (b.upper + b.fore) / 69)),
  ];
}

/**
 * An apron has no part in the back view and lies over the torso. Any other skirt gives two parts,
 * one hanging and one for sitting, told apart by `drape`. `i` counts after the filter, so later
 * skirts lie higher: a skirt and an apron give skirt0, "skirt0 sits" and skirt1 from the front,
 * but only the first two from the back.
 */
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
