import { Component, link, type Picture, register, Sprite } from 'engine';
import { SpriteFrameManager } from 'services';

/** Its third state is locked. */
const LOCKED = 2;

/** A level's icon on the background of its state. */
export class Item_corridor extends Component {
  /** One background for each state. */
  sfArr_bj: readonly Picture[] = [];
  sp_bj = link(Sprite);
  sp_show = link(Sprite);
  node_lock = link();
  private path = '';

  /** The icon comes when it has loaded: `init('Icon/516_21', 0)`. */
  init(path: string, state: number): void {
    this.path = path;
    this.sp_show.picture = null;
    SpriteFrameManager.getSpriteFrame(path, (icon) => {
      // Another one may have been asked for meanwhile.
      if (path === this.path) this.sp_show.picture = icon;
    });
    this.sp_bj.picture = this.sfArr_bj[state] ?? null;
    this.node_lock.active = state === LOCKED;
  }
}
register({ Item_corridor });
