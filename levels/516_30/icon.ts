/*
 * Describes the level's icon as a laughing boy in the same armour drawings that the level uses, so
 * a change to the armour shows in both.
 */
import { held } from 'art/figure';
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { armourArt, helmetArt } from './drawings';

/**
 * The troupe's boy is spread first, so what he holds and wears here replaces his own.
 */
const thunder = {
  ...TROUPE.boy,
  hold: { L: held('poultry-leg'), R: held('poultry-leg') },
  sewn: [
    { bone: 'chest', art: armourArt },
    { bone: 'face', art: helmetArt, isHigh: true },
  ],
} as const;

export const icon: IconRecipe = { back: 'violet', who: thunder, mood: 'laughing', pose: 'cheer', prop: 'drum' };
