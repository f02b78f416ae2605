import type { Light } from 'art/light';
import { type Lit, standingOut } from 'art/pictures';
import { type Picture, redrawn, Sprite } from 'engine';
import { lightOn } from './Place';
import { type Reveal, reveal } from './reveal';

/** A sprite that finds its picture from a few words, in the light of its place. */
export abstract class Depicted extends Sprite {
  /** Without a word it is that of the place. */
  declare light: Light | null;
  /** Reach of its own light: a pumpkin, a candle. */
  declare shine: number;
  /** Share of the air that lies before it, for what is far away. */
  declare haze: number;
  /** It has a light rim, as all have that can be taken. */
  declare standsOut: boolean;

  protected abstract depict(light: Lit): Picture;

  override preload(): void {
    const picture = this.depict({ ...lightOn(this.node, this), haze: this.haze });
    this.picture = this.standsOut ? standingOut(picture) : picture;
  }
  override changed(field: string): void {
    super.changed(field);
    if (this.life.preloaded && !(field in Sprite.prototype)) this.preload();
  }

  /** Changes what is to be seen, with an effect. */
  protected reveal(change: () => void, how?: Reveal): Promise<void> {
    return reveal(this, change, how);
  }
}
redrawn(Depicted as unknown as new () => Depicted, { light: null, shine: 0, haze: 0, standsOut: false });
