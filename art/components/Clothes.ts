import type { Look } from 'art/figure';
import { clothes } from 'art/figure/clothes';
import { type Lit, picture } from 'art/pictures';
import { type Picture, redrawn } from 'engine';
import { Depicted } from './Depicted';

/** What somebody could put on, with nobody in it: `<Clothes of={{ hat: 'straw' }} size={120} />`. The node is its middle. */
export class Clothes extends Depicted {
  declare of: Partial<Look>;
  declare size: number;

  protected override depict(light: Lit): Picture {
    return picture(clothes(this.of, this.size), light);
  }
}
redrawn(Clothes, { of: {}, size: 120 });
