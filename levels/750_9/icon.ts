/*
 * Composes the level's icon from photo 3: a puzzled father beside a mother who has her own cut-out
 * sewn on.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TONES } from 'art/palette';
import { person, SIZE } from 'art/people';
import { at } from 'art/svg';
import { write } from 'art/text';
import { cutOut } from './drawings';
import { dressedFor } from './family';

const mother = dressedFor(3, 'mother');
/**
 * Drawn at full size; the icon shrinks it by 1 / SIZE.
 */
const hole = cutOut(person(mother, { pose: 'prim', grounded: false })) + write(0, -300, '?', { size: 130, fill: TONES.coral.base });

export const icon: IconRecipe = {
  back: 'palace',
  who: dressedFor(3, 'father'),
  mood: 'puzzled',
  and: { who: { ...mother, sewn: [{ bone: 'root', art: at(0, 0, hole, 1 / SIZE), isHigh: true }] }, pose: 'prim' },
};
