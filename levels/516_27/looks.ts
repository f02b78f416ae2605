/** What the two are dressed in, from the first wool to the last hoof. */
import type { Figure } from 'art/components';
import type { Sewn } from 'art/figure/types';
import * as art from './drawings';

type Look = Figure['look'];
const FUR = '#584b74';
const on = (bone: Sewn['bone'], art: string, isHigh = false): Sewn => ({ bone, art, isHigh });
const ears = (colour: string): Sewn[] => [on('ears', art.ears(colour), true)];

export const WOLF: Look = { hair: 'hood', hairColour: FUR, hat: null, extras: ['wolf'], sewn: [on('face', art.fangs, true)] };
export const FLOURED: Look = { skin: 'ghost' };
const wool: Look = { outfit: 'fur', dyes: { main: 'white', second: 'white', legs: 'navy', shoes: 'bark' } };
const fleece = on('chest', art.fleece('white'));
export const WOOLLY: Look = { ...wool, sewn: [fleece, on('face', art.fangs, true)] };
export const TOOTHLESS: Look = { sewn: [fleece] };
const hooves = [on('handL', art.hoof), on('handR', art.hoof)];
export const HOOFED: Look = { dyes: { main: 'white', second: 'white', legs: 'white', shoes: 'ink' }, sewn: [fleece, ...hooves] };
export const ROLLED: Look = { sewn: [fleece, ...hooves, on('face', art.rollers, true)] };
export const CURLY: Look = { hair: 'none', extras: ['wolf'], sewn: [fleece, ...hooves, on('face', art.curls('white'), true)] };
export const BURST: Look = { hair: 'hood', extras: ['wolf'], sewn: [on('face', art.tufts, true), on('face', art.fangs, true)] };

const number = on('chest', art.number);
export const SHEEP: Look = { hair: 'perm', hairColour: 'white', extras: [], sewn: [...ears('#ffc0cb'), number] };
export const SCARRED: Look = { sewn: [...ears('#ffc0cb'), number, on('face', art.scar, true)] };
const fierce = [...ears(FUR), on('face', art.scar, true), on('face', art.fangs, true)];
export const DARK: Look = { hairColour: FUR, sewn: [number, ...fierce] };
export const LEATHER: Look = {
  outfit: 'hoodie',
  dyes: { main: 'ink', second: 'ink', trim: 'silver', legs: 'slate', shoes: 'red' },
  sewn: [on('chest', art.lapels), ...fierce],
};
export const SHADED: Look = { sewn: [on('chest', art.lapels), ...fierce, on('face', art.shades, true)] };
export const FED: Look = { sewn: [on('chest', art.lapels), on('chest', art.bib), ...fierce] };
