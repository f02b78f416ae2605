import { type Node, register, type Touch } from 'engine';
import { EcsMag_316 } from './EcsMag_316';
import { SpotCom } from './entities';
import { Spots } from './Spots';

/** Things to find by a tap. */
export class SpotSys extends Spots<SpotCom> {
  static readonly EventType = { TAP_SPOT: 'TAP_SPOT', FIND_SPOT: 'FIND_SPOT' } as const;
  protected readonly kind = SpotCom;

  protected override tapped(spot: SpotCom, touch: Touch): void {
    this.emit(SpotSys.EventType.TAP_SPOT, spot.id, spot, touch);
  }
  /** Those below a node can be tapped at once, not only from the next step on. */
  registerTapSpot(root: Node): void {
    for (const spot of root.all(SpotCom)) this.hook(spot);
  }
  findSpot(id: number): void {
    for (const spot of this.take(id)) this.emit(SpotSys.EventType.FIND_SPOT, id, spot);
  }
  getSpotAttr(id: number): SpotCom[] {
    return EcsMag_316.getAttrById(id, SpotCom);
  }
  setSpotAttr(id: number, fields: Partial<SpotCom>): void {
    EcsMag_316.setAttrById(id, SpotCom, fields);
  }
}
register({ '316_SpotSys': SpotSys });
