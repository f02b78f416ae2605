/** The troupe, sixty years from now. */
import type { Look } from 'art/figure';
import { TONES } from 'art/palette';
import { at, dot, line, pair, path, STAR, times } from 'art/svg';
import { write } from 'art/text';
import { type Actor, TROUPE } from 'art/troupe';

const { yellow, pink, sky, white, violet } = TONES;

/** Something that glitters for each of them. */
const chain = line('M-34 -58Q0 6 34 -58', yellow.base, 8) + dot(0, -16, 17, yellow.base) + write(0, -16, '福', { size: 20, fill: yellow.deep });
const star = at(0, -30, path(STAR, pink.base), 0.6) + dot(-4, -34, 5, white.light);
const bow = pair(path('M0 -56L34 -72V-40Z', sky.base) + dot(22, -56, 4, white.light)) + dot(0, -56, 8, sky.dark);
/**
 * Rows of five, 19 apart and 22 below one another: i = 7 lands at (0, -28).
 */
const sequins = times(14, (i) =>
  dot(-38 + (i % 5) * 19, -50 + Math.floor(i / 5) * 22, 6, [yellow.light, pink.light, sky.light][i % 3] ?? violet.light),
);
const GLITTER = [chain, star, bow, sequins];

/**
 * The index is the person's number in the queue, the hall and the ending, so a new order also
 * changes who dances how there.
 */
const ORDER: readonly (readonly [who: Actor, changes?: Partial<Look>])[] = [
  ['granny'],
  ['grandpa', { hat: 'party' }],
  ['neighbour', { hairColour: 'grey' }],
  ['boss', { hat: 'headband' }],
  ['mother', { hairColour: 'white' }],
  ['father', { hairColour: 'grey' }],
  ['teacher', { hairColour: 'white', hat: 'crown' }],
  ['charmer', { hairColour: 'grey' }],
  ['heroine', { hairColour: 'white' }],
  ['boy', { hair: 'spiky', hairColour: 'white' }],
];
/**
 * The changes are spread last and win over what stands above them: an entry with extras of its own
 * would lose the shades. The glitter goes round in fours, so person 5 wears the star.
 */
export const seniors = ORDER.map(
  ([who, changes], i): Look => ({
    ...TROUPE[who],
    age: 'old',
    extras: ['shades'],
    sewn: [{ bone: 'chest', art: GLITTER[i % GLITTER.length] ?? chain }],
    ...changes,
  }),
);

/**
 * The rest pattern makes a new object without the beard and leaves the look in TROUPE as it was.
 */
const shaven = ({ beard: _, ...look }: Look): Look => look;
/** The grandson: the same face, and not yet a beard. */
export const young = shaven(TROUPE.guard);
