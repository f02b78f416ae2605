/*
 * Describes the icon: the girl with a halo, paired with the furious teacher.
 */
import { thingPicture } from 'art';
import type { IconRecipe } from 'art/icons/icon';
import { at } from 'art/svg';
import { TROUPE } from 'art/troupe';
import { ROBE } from './people';

/**
 * Same offset and scale as the scene's hat, with y negated because SVG's y grows downward.
 */
const hat = at(0, -78, thingPicture('wizardHat').svg(), 0.95);

export const icon: IconRecipe = {
  back: 'classroom',
  who: { ...TROUPE.girl, hat: 'halo' },
  mood: 'happy',
  pose: 'prim',
  and: { who: { ...TROUPE.teacher, outfit: 'sage', ...ROBE, sewn: [{ bone: 'fringe', art: hat, isHigh: true }] }, mood: 'furious', pose: 'hips' },
};
