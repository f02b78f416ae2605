/*
 * Describes the level's icon: the neighbour dressed as a guard, with the bare tail and ears from
 * the drawings sewn onto chest and face.
 */
import { held } from 'art/figure';
import type { IconRecipe } from 'art/icons/icon';
import { at } from 'art/svg';
import { TROUPE } from 'art/troupe';
import { ears, tail } from './drawings';

/**
 * The troupe's figure is spread first, so the outfit and missing hat below replace its own.
 */
const fox = {
  ...TROUPE.neighbour,
  outfit: 'guard',
  hat: null,
  hold: { L: held('clipboard') },
  sewn: [
    { bone: 'chest', art: at(26, 24, tail, 0.72) },
    { bone: 'face', art: ears, isHigh: true },
  ],
} as const;

export const icon: IconRecipe = { back: 'yellow', who: fox, mood: 'angry', pose: 'hips' };
