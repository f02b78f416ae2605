import { game, type Node, playClip, type Touch } from 'engine';
import { onTap } from 'kits/story/taps';
import { BaseSys } from './BaseSys';
import { coverOf } from './Cover';
import { EcsMag_316, type EntityClass } from './EcsMag_316';
import { MEANT, type SpotCom } from './entities';

/** Hears the taps on all spots of one class. Whether a tap is a find, the level decides. */
export abstract class Spots<C extends SpotCom> extends BaseSys {
  protected abstract readonly kind: EntityClass<C>;
  private readonly _registeredTapSpots = new Set<Node>();

  override load(): void {
    this.update();
  }
  /** Spots that are shown in the course of the play can be tapped from then on. */
  override update(): void {
    for (const spot of EcsMag_316.getComs(this.kind)) this.hook(spot);
  }
  protected hook(spot: C): void {
    if (this._registeredTapSpots.has(spot.node)) return;
    this._registeredTapSpots.add(spot.node);
    this.met(spot);
    const tap = (touch: Touch): void => {
      if (!spot.enabled || spot.isFind) return;
      touch.notes.isAnswered = true;
      // Its time will come.
      if (!this.interactable) {
        void playClip(spot.node, 'shake');
        return;
      }
      const cover = coverOf(spot.node);
      // An edge that looks out is no find yet.
      if (cover) cover.reached(touch);
      else {
        // Two quick taps mean one find, and not what comes to light behind it, too.
        game.touches.ignoreDoubleTap(touch.point);
        this.tapped(spot, touch);
      }
    };
    onTap(spot.node, this, tap, { sound: '' });
    spot.node.on(MEANT, tap, this);
  }
  /** Called once for each spot. */
  protected met(_spot: C): void {}
  protected abstract tapped(spot: C, touch: Touch): void;

  /** Marks what is still to be found under this number, and gives it back. */
  protected take(id: number): C[] {
    const spots = this.interactable ? EcsMag_316.getAttrById(id, this.kind).filter((spot) => !spot.isFind) : [];
    for (const spot of spots) spot.isFind = true;
    return spots;
  }
}
