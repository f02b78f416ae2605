/** What money makes of people. */
import type { Figure } from 'art/components';
import type { Guise } from 'kits/story/Guises';
import * as art from './drawings';

/**
 * Shared by the rich father, the charmer and the adviser of the last scene, so a change here
 * recolours all three.
 */
export const GOLD: Figure['look'] = { dyes: { main: 'gold', second: 'amber', trim: 'red', legs: 'gold', shoes: 'red' } };
/**
 * `hat: null` takes off the crown that `rich` put on.
 */
export const FATHER = {
  rich: { costume: 'suit', look: { ...GOLD, hat: 'crown' }, mood: 'smug' },
  broke: { costume: 'apron', look: { hat: null }, mood: 'weepy', shows: ['plates'] },
} satisfies Record<string, Guise>;
/**
 * The empty `sewn` removes the price tag he starts with, and `leaves` repeats it so that the tag
 * doesn't come back.
 */
export const CHARMER = {
  gold: { look: { ...GOLD, sewn: [] }, mood: 'love' },
  leaves: { look: { ...GOLD, hat: 'straw', sewn: [] }, mood: 'cheeky', shows: ['bag'] },
} satisfies Record<string, Guise>;
export const PRICED: Figure['look'] = { sewn: [{ bone: 'chest', art: art.tag }] };
export const MOTHER = {
  gown: { costume: 'qipao', mood: 'love' },
  crowned: { costume: 'qipao', look: { hat: 'crown' }, mood: 'smug' },
} satisfies Record<string, Guise>;
