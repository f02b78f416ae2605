/*
 * Describes the level's icon: the troupe's boss dressed as emperor, shocked, with an alarm clock.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

const emperor = { ...TROUPE.boss, outfit: 'emperor', hat: 'emperor', extras: ['shades'] } as const;

export const icon: IconRecipe = { back: 'violet', who: emperor, mood: 'shocked', prop: 'alarm-clock' };
