import type { Tone } from 'art/palette';
import { aloft, type Lit, thingPicture } from 'art/pictures';
import { find } from 'art/registry';
import type { LookOf, ThingName } from 'art/things';
import { type Picture, pictures, redrawn } from 'engine';
import { Depicted } from './Depicted';
import { lightOn } from './Place';
import type { Reveal } from './reveal';

/** A thing with more looks than these is one of a kind: the game shows some of them at most. */
const FEW = 5;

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
  /** Whatever flies has none. */
  declare shadow: boolean;

  /** Its other looks are drawn while nothing else happens. */
  override start(): void {
    const looks = Object.keys(find('things', this.of).looks);
    const light = lightOn(this.node, this);
    if (looks.length > 1 && looks.length <= FEW)
      pictures.prepare(
        looks.map((look) => this.depict(light, look)),
        this.node,
      );
  }

  protected override depict(light: Lit, look = this.look): Picture {
    const { of, tone, accent, w, h, shadow } = this;
    const standing = thingPicture(of, {
      ...light,
      ...(look && { look: look as LookOf<ThingName> }),
      tone: tone ?? undefined,
      accent: accent ?? undefined,
      w: w || undefined,
      h: h || undefined,
    });
    return shadow ? standing : aloft(standing);
  }

  /** Changes its look, with an effect; settles when that is over. */
  show(look: string, how?: Reveal): Promise<void> {
    return this.reveal(() => {
      this.look = look;
    }, how);
  }
}
redrawn(Thing, { of: '' as ThingName, look: '', tone: null, accent: null, w: 0, h: 0, shadow: true });
