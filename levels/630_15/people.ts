/** Who they are, and what they look like in bamboo. */
import type { Figure } from 'art/components';
import type { Look } from 'art/figure/types';
import type { Guise } from 'kits/story/Guises';
import { armed, breastplate, type Chest, crown, plates } from './wear';

type Dressed = Pick<Figure, 'who' | 'costume' | 'look'>;
interface Disciple {
  readonly dressed: Partial<Dressed>;
  readonly guises: Readonly<Record<string, Guise>>;
  readonly crowned: Partial<Look>;
  /** From head to foot, for a fight. */
  readonly armour: Partial<Look>;
}

/**
 * The names of the guises must match `looks` in the scene, for none, one and two bamboos.
 * `crowned` and `armour` spread `look` first, because the scene passes them in place of the whole
 * `look` from `dressed`, and the dyes would be lost otherwise.
 */
const disciple = (who: 'guard' | 'boss', chest: Chest, tool: 'sponge' | 'brush', look: Partial<Look>): Disciple => ({
  dressed: { who, costume: 'monk', look },
  guises: {
    bare: { pose: 'crossed' },
    clad: { pose: 'proud', mood: 'smug', look: { sewn: breastplate(chest) } },
    // He can't bend any more.
    stiff: { pose: 'block', mood: 'laughing', look: { sewn: plates(chest) } },
  },
  crowned: { ...look, sewn: [...breastplate(chest), crown] },
  armour: { ...look, sewn: [...plates(chest), armed(tool)] },
});

export const brother = disciple('guard', { top: 84, half: 56 }, 'sponge', { dyes: { main: 'brown', second: 'wine', trim: 'bark', legs: 'brown' } });
/**
 * Measured larger than his brother, to go with his larger scale in the scene. The watch stays on
 * in `crowned` and `armour`, too.
 */
export const boss = disciple('boss', { top: 92, half: 62 }, 'brush', {
  dyes: { main: 'slate', second: 'forest', trim: 'bark', legs: 'slate' },
  extras: ['watch'],
});
