import type { Tone } from 'art/palette';
import { type Lit, thingPicture } from 'art/pictures';
import type { LookOf, ThingName } from 'art/things';
import { redrawn } from 'engine';
import type { Picture } from 'engine/drawing/Picture';
import { Depicted } from './Depicted';
import type { Reveal } from './reveal';

/** Markup names only looks that the thing has. */
type Words = { [N in ThingName]: { of: N; look?: LookOf<N> | undefined } }[ThingName];

/** A door, a sofa, a lamp: `look` changes its picture. The node is the middle of its foot, its centre or the point it hangs from. */
export class Thing extends Depicted {
  declare static readonly attributes: Words;
  declare of: ThingName;
  /** One of its looks; '' is the usual one. */
  declare look: string;
  declare tone: Tone | null;
  declare accent: Tone | null;
  declare w: number;
  declare h: number;

  protected override depict(light: Lit): Picture {
    const { of, look, tone, accent, w, h } = this;
    return thingPicture(of, {
      ...light,
      ...(look && { look: look as LookOf<ThingName> }),
      tone: tone ?? undefined,
      accent: accent ?? undefined,
      w: w || undefined,
      h: h || undefined,
    });
  }

  /** Changes its look, with an effect; settles when that is over. */
  show(look: string, how?: Reveal): Promise<void> {
    return this.reveal(() => {
      this.look = look;
    }, how);
  }
}
redrawn(Thing, { of: '' as ThingName, look: '', tone: null, accent: null, w: 0, h: 0 });
