/** Clothes with nobody in them, for hangers, shelves and signs. */
import { measure } from '../measure';
import { darker, SKIN, warmer } from '../palette';
import { at, type Svg } from '../svg';
import { GEAR } from './gear';
import { puppet } from './puppet';
import { solve } from './solve';
import type { Look, Part } from './types';

const NOBODY: Look = { sex: 'm', age: 'child', hair: 'bald', outfit: 'tshirt', skin: 'fair' };
const skin = SKIN.fair;
/** Bodies paint their shadows with these. */
const SKINS = new RegExp([skin, darker(skin, 0.1), ...[0.12, 0.14, 0.2, 0.22, 0.24].map((by) => warmer(skin, by))].join('|'), 'gi');

const BODY = /^(cape|tail|pelvis|skirt\d|torso|(arm|fore|leg|shin|foot)[LR])$/;
/** Which parts of a figure belong to what a look names. */
const belongs = ({ key }: Part, { outfit, hat, shoes, hair, extras = [] }: Partial<Look>): boolean =>
  (!!outfit && BODY.test(key)) ||
  (!!shoes && /^foot/.test(key)) ||
  (!!hat && /^hat/.test(key)) ||
  (!!hair && /^(hair|high|fringe)$/.test(key)) ||
  (extras.some((name) => !(name in GEAR)) && /^(extras|jewels)$/.test(key)) ||
  extras.some((name) => key === `${name} near` || key === `${name} far`);

/** What this look names, around (0, 0) and as large as asked for. */
export const clothes = (look: Partial<Look>, size: number): Svg => {
  const { parts, body } = puppet({ ...NOBODY, hat: null, ...look });
  const spots = solve(body, { armL: { out: 22 }, armR: { out: 22 } });
  const art = parts
    .filter((part) => belongs(part, look))
    .map(({ bone, svg }) => at(spots[bone].x, spots[bone].y, svg.replace(SKINS, 'none'), [spots[bone].sx, spots[bone].sy], spots[bone].turn))
    .join('');
  const { x, y, w, h } = measure(art);
  const scale = size / Math.max(w, h, 1);
  return at((-x - w / 2) * scale, (-y - h / 2) * scale, art, scale);
};
