/*
 * Gives the level's click the sound of a camera.
 */
import type { Sounds } from 'sound';
export const sounds: Sounds = { lv750_9_click: { effect: 'camera' } };
