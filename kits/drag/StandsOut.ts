import { Depicted } from 'art/components/Depicted';
import { made } from 'art/components/ui/made';
import { TONES } from 'art/palette';
import { picture, standingOut } from 'art/pictures';
import { hash, path } from 'art/svg';
import { Component, game, middle, type Node, type Picture, Sprite, tween } from 'engine';
import { inputOf } from 'kits/story/InputGate';
import { coversPlace } from 'kits/story/seenAt';
import { isDecided, resultOf } from 'services';

const star = (r: number, colour: string): string => path(`M0 ${-r}Q3 -3 ${r} 0Q3 3 0 ${r}Q-3 3 ${-r} 0Q-3 -3 0 ${-r}Z`, colour);
const GLINT = picture(star(34, TONES.yellow.light) + star(24, '#ffffff'));
/** Seconds between two glints of one thing. */
const [SOONEST, SPREAD] = [5, 6];

/** Seconds in which a rim fades. */
const FADES = 0.3;

/** A star flashes on something that can be touched. */
export const glint = (node: Node): void => {
  if (isDecided(node)) return;
  const box = node.worldBox();
  const star = made(Sprite, node, 'glint');
  star.picture = GLINT;
  const at = node.toLocal({ ...middle(box), y: middle(box).y + box.height * 0.28 });
  Object.assign(star.node, { ...at, scale: 0 });
  tween(star.node)
    .to(0.25, { scale: 1, angle: 40 }, 'sineOut')
    .to(0.4, { scale: 0, angle: 110 }, 'sineIn')
    .call(() => star.node.destroy());
};

/** Says at a glance that its node can be touched: a light rim around its picture, and a glint now and then. Both end with the move that decides the level. */
export class StandsOut extends Component {
  /** Only while this is so does it glint: of a whole stack, the next one does. */
  isNext: () => boolean = () => true;
  private plain: Picture | null = null;
  /** The node's own picture, or the only one in it. */
  private sprite: Sprite | null = null;

  override enable(): void {
    // What only comes with the last picture can't be taken any more.
    if (isDecided(this.node)) return;
    resultOf(this.node)?.node.on('decided', this.fade, this);
    // What hung there before may not be gone yet.
    const [only = null, ...others] = this.node.all(Sprite).filter(({ node }) => node.isAlive);
    const sprite = this.node.get(Sprite) ?? (others.length ? null : only);
    this.sprite = sprite;
    if (sprite instanceof Depicted) sprite.standsOut = true;
    else if (sprite?.picture) {
      this.plain = sprite.picture;
      sprite.picture = standingOut(sprite.picture);
    }
    if (sprite) this.every(this.flash, SOONEST + (hash(this.node.path) % 100) * (SPREAD / 100));
  }
  override disable(): void {
    const { sprite } = this;
    resultOf(this.node)?.node.off('decided', this.fade, this);
    this.cancel(this.flash);
    if (sprite instanceof Depicted) sprite.standsOut = false;
    else if (sprite && this.plain && sprite.picture === standingOut(this.plain)) sprite.picture = this.plain;
  }

  private fade(): void {
    const { sprite } = this;
    const before = sprite?.picture;
    this.enabled = false;
    if (!sprite || !before || sprite.picture === before || sprite.kind !== 'simple' || sprite.keepsSize) return;
    const rim = made(Sprite, sprite.node, 'rim', 0);
    Object.assign(rim, { picture: before, mixes: sprite.mixes });
    rim.node.color = sprite.node.color;
    tween(rim.node)
      .to(FADES, { opacity: 0 })
      .call(() => rim.node.destroy());
  }
  readonly flash = (): void => {
    if (this.node.opacity && inputOf(this.node).isOpen && this.isNext() && !this.isCovered) glint(this.node);
  };
  /** A question or a card lies over it and keeps all fingers for itself. What hears them move may be where it is dragged from. */
  private get isCovered(): boolean {
    const taker = game.touches.under(middle(this.node.worldBox()));
    const isRelated = !taker || taker.lineage.includes(this.node) || this.node.lineage.includes(taker);
    return !isRelated && coversPlace(taker) && !taker.events.has('touchMove');
  }
}

export const hears = ({ events }: Node): boolean => events.has('touchStart');
/** All that stands out for a touch of this node, but not what is touched itself in it. */
export const rimsOf = (node: Node): StandsOut[] => node.all(StandsOut).filter((rim) => rim.node === node || !hears(rim.node));

/** It can't be used any more, and no longer looks as if it could. */
export const spend = (node: Node): void => {
  for (const rim of rimsOf(node)) rim.enabled = false;
};
