/*
 * Describes the icon: the shocked master, with the bowl added to what he wears.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { worn } from './bowl';
import { SAGE } from './wear';

/**
 * The default lets the spread below work without `sewn`.
 */
const { sewn = [] } = SAGE;

export const icon: IconRecipe = {
  back: 'mountain',
  who: { ...TROUPE.boy, outfit: 'sage', ...SAGE, sewn: [...sewn, { bone: 'chest', art: worn, isHigh: true }] },
  mood: 'shocked',
  pose: 'carry',
};
