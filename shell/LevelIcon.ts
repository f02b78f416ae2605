import { Component, Sprite } from 'engine';
import { SpriteFrameManager } from 'services';

/** Puts a level's icon on the sprite of its node, as soon as it is there. */
export class LevelIcon extends Component {
  /** "Icon/516_21". */
  of = '';

  override preload(): void {
    SpriteFrameManager.getSpriteFrame(this.of, (icon) => {
      if (this.isAlive) this.node.the(Sprite).picture = icon;
    });
  }
}
