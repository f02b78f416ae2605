import { type Lit, propPicture } from 'art/pictures';
import type { PropName } from 'art/props';
import { type Picture, redrawn } from 'engine';
import { Depicted } from './Depicted';
import type { Reveal } from './reveal';

/** A ready-made small thing. The node is the middle of its foot. */
export class Prop extends Depicted {
  declare of: PropName;
  declare size: number;
  /** The node is its middle instead: for what hangs, flies or lies in a slot. */
  declare isCentred: boolean;

  protected override depict(light: Lit): Picture {
    return propPicture(this.of, this.size, { ...light, stands: !this.isCentred });
  }

  /** Becomes something else, with an effect; settles when that is over. */
  show(of: PropName, how?: Reveal): Promise<void> {
    return this.reveal(() => {
      this.of = of;
    }, how);
  }
}
redrawn(Prop, { of: '' as PropName, size: 80, isCentred: false });
