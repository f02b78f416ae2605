/** What the two are dressed in, from the first wool to the last hoof. */
import type { Figure } from 'art/components';
import { sewnOn } from 'art/figure/sewn';
import type { Sewn } from 'art/figure/types';
import * as art from './drawings';

type Look = Figure['look'];
/**
 * First the colour of the wolf's hood; from DARK on the sheep has it in her hair and ears.
 */
const FUR = '#584b74';
const ears = (colour: string): Sewn[] => [sewnOn('ears', art.ears(colour), true)];

/**
 * The whole look he starts with. Most that follow are partial and go on top of it.
 */
export const WOLF: Look = { hair: 'hood', hairColour: FUR, hat: null, extras: ['wolf'], sewn: [sewnOn('face', art.fangs, true)] };
export const FLOURED: Look = { skin: 'ghost' };
const wool: Look = { outfit: 'fur', dyes: { main: 'white', second: 'white', legs: 'navy', shoes: 'bark' } };
const fleece = sewnOn('chest', art.fleece('white'));
export const WOOLLY: Look = { ...wool, sewn: [fleece, sewnOn('face', art.fangs, true)] };
/**
 * A new sewn list replaces the old one entirely: the fangs go because they are left out, and the
 * fleece stays only because it is named again.
 */
export const TOOTHLESS: Look = { sewn: [fleece] };
const hooves = [sewnOn('handL', art.hoof, true), sewnOn('handR', art.hoof, true)];
export const HOOFED: Look = { dyes: { main: 'white', second: 'white', legs: 'white', shoes: 'ink' }, sewn: [fleece, ...hooves] };
export const ROLLED: Look = { sewn: [fleece, ...hooves, sewnOn('face', art.rollers, true)] };
export const CURLY: Look = { hair: 'none', extras: ['wolf'], sewn: [fleece, ...hooves, sewnOn('face', art.curls('white'), true)] };
/**
 * The wolf breaks through: hood and fangs return, while fleece and hooves are left out.
 */
export const BURST: Look = { hair: 'hood', extras: ['wolf'], sewn: [sewnOn('face', art.tufts, true), sewnOn('face', art.fangs, true)] };

const number = sewnOn('chest', art.number('1000'));
export const SHEEP: Look = { hair: 'perm', hairColour: 'white', extras: [], sewn: [...ears('#ffc0cb'), number] };
export const SCARRED: Look = { sewn: [...ears('#ffc0cb'), number, sewnOn('face', art.scar, true)] };
/**
 * Shared by the looks from DARK on, so that no change of clothes loses her scar or fangs.
 */
const fierce = [...ears(FUR), sewnOn('face', art.scar, true), sewnOn('face', art.fangs, true)];
export const DARK: Look = { hairColour: FUR, sewn: [number, ...fierce] };
export const LEATHER: Look = {
  outfit: 'hoodie',
  dyes: { main: 'ink', second: 'ink', trim: 'silver', legs: 'slate', shoes: 'red' },
  sewn: [sewnOn('chest', art.lapels), ...fierce],
};
/**
 * Changes only what is sewn on; the outfit is still LEATHER's, which is put on again after the
 * jump.
 */
export const SHADED: Look = { sewn: [sewnOn('chest', art.lapels), ...fierce, sewnOn('face', art.shades, true)] };
export const FED: Look = { sewn: [sewnOn('chest', art.lapels), sewnOn('chest', art.bib), ...fierce] };
/** Back in the queue, each with a number; his hangs below his chin. */
export const HALF_WOLF: Look = { ...WOLF, ...WOOLLY, ...BURST, sewn: [fleece, ...(BURST?.sewn ?? []), sewnOn('chest', art.number('1001', -20))] };
/**
 * sewn has to follow the spreads, or LEATHER's own list would win and the number would be missing.
 */
export const HALF_SHEEP: Look = { ...SHEEP, ...LEATHER, sewn: [...(LEATHER?.sewn ?? []), number] };
