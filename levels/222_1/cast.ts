/** Who has been waiting since there has been a light; the foremost comes first. */
import type { Figure } from 'art/components';

/**
 * A person's node must bear one of these names, since says in Crossings casts person.name to this
 * type without a check.
 */
export type Walker = 'father' | 'boss' | 'charmer' | 'heroine' | 'teacher' | 'guard' | 'neighbour' | 'boy';
interface Waiting {
  readonly who: Walker;
  readonly costume?: NonNullable<Figure['costume']>;
  readonly look?: Figure['look'];
  readonly hold: Figure['hold'];
}
/**
 * The end picture places them by index: 0 to 3 at y 200, the rest at 60; the charmer, index 2,
 * gets x -90 + 2 * 122 + 36 = 190.
 */
export const CAST: readonly Waiting[] = [
  { who: 'father', costume: 'fur', hold: 'meat-on-bone' },
  { who: 'boss', costume: 'emperor', look: { hat: 'emperor' }, hold: 'scroll' },
  { who: 'charmer', costume: 'scholar', look: { hat: 'kerchief' }, hold: 'paintbrush' },
  { who: 'heroine', costume: 'palace', hold: 'folding-hand-fan' },
  { who: 'teacher', costume: 'official', look: { hat: 'official' }, hold: 'open-book' },
  { who: 'guard', costume: 'monk', look: { hair: 'bald' }, hold: 'prayer-beads' },
  { who: 'neighbour', costume: 'qipao', hold: 'mirror' },
  { who: 'boy', hold: 'bubble-tea' },
];
