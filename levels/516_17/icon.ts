/*
 * Describes the icon as data: granny laughing and cheering, with a loudspeaker.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'yellow', who: 'granny', mood: 'laughing', pose: 'cheer', thing: 'speakerBox', look: 'still' };
