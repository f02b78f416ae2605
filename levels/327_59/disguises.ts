import type { Look } from 'art/figure';
import { inCostume } from 'art/troupe';
import type { Guise } from 'kits/story/Guises';
import { carrot, crack, crumbs, drops, shine, steam, wire } from './drawings';

const onFace = (art: string) => ({ bone: 'face', art, isHigh: true }) as const;
const [WIRE, CARROT, WET] = [onFace(wire), onFace(carrot), onFace(drops)];
const CRUMBS = { bone: 'chest', art: crumbs } as const;

/** Hat, winter coat and dark glasses, at forty degrees in the shade. */
export const disguises: readonly Look[] = [
  inCostume('boss', 'coat', {
    skin: 'moon',
    hat: 'official',
    dyes: { main: 'slate' },
    extras: ['shades'],
    sewn: [WIRE],
  }),
  inCostume('grandpa', 'coat', { skin: 'brown', hat: 'cap', dyes: { main: 'bark' }, extras: ['shades'], sewn: [CRUMBS] }),
  inCostume('heroine', 'coat', { skin: 'cat', hat: 'straw', dyes: { main: 'pink' }, extras: ['shades'] }),
  inCostume('father', 'coat', {
    skin: 'ghost',
    hat: 'straw',
    dyes: { main: 'red' },
    extras: ['shades'],
    sewn: [CARROT, WET],
  }),
];

/** Nobody shouts through dark glasses. Each has his own way to lose his temper, and to slip up without losing it. */
export const guises: readonly Readonly<Record<'angry' | 'slips', Guise>>[] = [
  { angry: { mood: 'furious', pose: 'hips', look: { extras: [], sewn: [WIRE, onFace(steam)] } }, slips: { mood: 'shocked', pose: 'rubBelly' } },
  { angry: { mood: 'angry', pose: 'hips', look: { extras: [], sewn: [CRUMBS, onFace(crack)] } }, slips: { mood: 'puzzled', pose: 'secretive' } },
  { angry: { mood: 'furious', pose: 'crossed', look: { extras: [], sewn: [onFace(shine)] } }, slips: { mood: 'shy', pose: 'fidget' } },
  { angry: { mood: 'shocked', pose: 'block', look: { extras: [], sewn: [CARROT, WET] } }, slips: { mood: 'scared', pose: 'tipHat' } },
];
