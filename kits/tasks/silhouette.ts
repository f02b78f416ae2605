/*
 * Draws a dressed figure as a flat silhouette with a rim and visible eyes, and returns it as a
 * picture. The figure is dressed and posed, its parts are placed by the solved bones, and the
 * joined result is stained twice: light copies pushed outward, then one deep copy on top.
 */
import { dressed, type Hands, puppetOf } from 'art/components/dress';
import { bearingOf, borne, holding, idle, type Look, type MoodName, type OutfitName, type Part, type PoseName, shown, solve } from 'art/figure';
import { stained } from 'art/light';
import { measure } from 'art/measure';
import { TONES } from 'art/palette';
import { SIZE } from 'art/people';
import { pictureNamed } from 'art/pictures';
import { at, flip, nameFor, type Svg, times } from 'art/svg';
import type { Actor } from 'art/troupe';
import type { Picture } from 'engine';

const { violet } = TONES;
/** Width of the light rim. */
const RIM = 6;
const EYES = /^(whites|pupils):/;

interface Casting {
  who?: Actor | Look;
  costume?: OutfitName | null;
  look?: Partial<Look>;
  hold?: Hands;
  mood?: MoodName;
  pose?: PoseName;
  facing?: 'left' | 'right';
}

/** Somebody who is missing: one deep colour with a light rim, and wide awake. */
export const silhouette = ({ who = 'girl', costume = null, look = {}, hold = null, mood = 'calm', pose = 'stand', facing }: Casting): Picture => {
  const worn = dressed({ who, costume, look, hold });
  const puppet = puppetOf(worn, 'front');
  const stance = holding(borne(idle(worn, pose, mood), bearingOf(mood)), worn);
  const spots = solve(puppet.body, stance);
  const place = ({ bone, svg }: Part): Svg => at(spots[bone].x, spots[bone].y, svg, [spots[bone].sx, spots[bone].sy], spots[bone].turn);
  const parts = shown(puppet, stance, { mood });
  const all = parts.map(place).join('');
  // Twelve copies, 30 degrees apart, are shifted by RIM: copy 0 goes to (6.0, 0.0), copy 3 to
  // (0.0, 6.0). What sticks out from under the deep copy is the rim.
  const around = times(12, (i) => {
    const turn = (i * Math.PI) / 6;
    return `<use href="#around" x="${(Math.cos(turn) * RIM).toFixed(1)}" y="${(Math.sin(turn) * RIM).toFixed(1)}"/>`;
  });
  // Drawn last and unstained, or the deep colour would cover them.
  const eyes = parts.filter(({ key }) => EYES.test(key)).map(place);
  const art = `<defs><g id="around">${stained(all, violet.light)}</g></defs>${around}${stained(all, violet.deep)}${eyes.join('')}`;
  const turned = (svg: Svg): Svg => at(0, 0, facing === 'left' ? flip(svg) : svg, SIZE);
  const { x, y, w, h } = measure(turned(all));
  // Only the bare figure was measured, so each side grows by the rim at its final scale, plus one.
  const edge = RIM * SIZE + 1;
  return pictureNamed(nameFor('silhouette', turned(art)), () => turned(art), { x: x - edge, y: y - edge, w: w + 2 * edge, h: h + 2 * edge });
};
