/** Eight fathers, what they do at each command, and how eight times somebody finds it easier another way. */
import type { Figure } from 'art/components';
import { extra } from 'art/crowd';
import type { Look } from 'art/figure';
import { held } from 'art/figure/grips';
import type { Colour } from 'art/palette';
import type { Guise } from 'kits/story/Guises';

/** He can't walk yet. */
export const SERGEANT: Partial<Look> = {
  age: 'baby',
  hat: 'police',
  extras: ['dummy'],
  dyes: { main: 'forest', second: 'amber', trim: 'amber', legs: 'forest', shoes: 'bark' },
};

/** So large that it looks out of his fist. */
const BOTTLE = held('baby-bottle', 104);

/** At each command, in the order of the buttons. */
export const DRILL: readonly Guise[] = [
  { pose: 'stand', mood: 'calm', hold: { R: 'teddy-bear' }, look: { hold: { L: BOTTLE } } },
  { pose: 'faceRight', facing: 'left', mood: 'calm' },
  { pose: 'crouch', mood: 'calm' },
  { pose: 'casual', mood: 'happy' },
  { pose: 'cheer', mood: 'happy', hold: { R: 'teddy-bear' }, look: { hold: { L: BOTTLE } } },
  { move: 'walk', mood: 'calm' },
];

/** Who does it in his own way: the command, the number of the find, and what is seen. */
interface Odd {
  readonly at: number;
  readonly id: number;
  readonly is: Guise;
  /** Where a finger finds him, with all that he has brought: left, lower, right and upper edge. */
  readonly box: readonly [number, number, number, number];
}
export interface Father {
  readonly name: string;
  readonly who: Figure['who'];
  readonly look?: Partial<Look>;
  readonly odd: Odd;
}

const apron = (main: Colour, trim: Colour): Partial<Look> => ({ outfit: 'apron', dyes: { main, trim } });
const someone = (seed: number, as: Partial<Look>, main: Colour, trim: Colour): Look =>
  extra(seed, { sex: 'm', age: 'adult', ...as, ...apron(main, trim) });

export const SQUAD: readonly Father[] = [
  { name: 'father', who: 'father', look: apron('sky', 'pink'), odd: { at: 1, id: 4, is: { pose: 'limp', mood: 'dizzy' }, box: [-125, 0, 125, 445] } },
  {
    name: 'charmer',
    who: 'charmer',
    look: apron('purple', 'yellow'),
    odd: { at: 0, id: 6, is: { pose: 'hips', mood: 'winking', hold: { R: 'teddy-bear' } }, box: [-125, 0, 195, 465] },
  },
  { name: 'boss', who: 'boss', look: apron('white', 'lime'), odd: { at: 2, id: 10, is: { pose: 'sit', mood: 'smug' }, box: [-160, -30, 165, 425] } },
  {
    name: 'guard',
    who: 'guard',
    look: apron('blue', 'orange'),
    odd: { at: 4, id: 5, is: { pose: 'cheer', mood: 'scared', hold: {} }, box: [-130, 0, 130, 535] },
  },
  {
    name: 'zombie',
    who: 'zombie',
    look: apron('forest', 'lilac'),
    odd: { at: 2, id: 8, is: { pose: 'haunt', mood: 'calm', hold: {} }, box: [-100, 0, 160, 420] },
  },
  {
    name: 'tall',
    who: someone(11, { frame: 'pole', hair: 'short' }, 'red', 'white'),
    odd: { at: 5, id: 3, is: { pose: 'ride', mood: 'laughing', hold: {} }, box: [-145, -25, 150, 420] },
  },
  {
    name: 'glasses',
    who: someone(20, { hair: 'curtains', extras: ['square'] }, 'teal', 'yellow'),
    odd: { at: 4, id: 7, is: { pose: 'bursting', mood: 'scared', hold: {} }, box: [-200, 0, 110, 415] },
  },
  {
    name: 'curls',
    who: someone(33, { hair: 'curly', hairColour: 'ginger' }, 'lilac', 'sky'),
    odd: { at: 3, id: 9, is: { pose: 'curl', mood: 'asleep', hold: {} }, box: [-240, -25, 125, 275] },
  },
];
