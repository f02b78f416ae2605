/*
 * Announces taps on MarkCom spots, marks them as found by their number and draws their rings.
 * These are separate steps: a tap only emits TAP_SPOT, and a listener such as FindLevel then calls
 * findSpot and markSpotsById. The spots come from the registry in EcsMag_316.
 */
import { drawMark } from 'art/components/ui/FindRing';
import { register } from 'engine';
import { EcsMag_316 } from './EcsMag_316';
import { MarkCom } from './entities';
import { Spots } from './Spots';

/** Things to find by a tap that get a ring. */
export class Find2Mark extends Spots<MarkCom> {
  static readonly EventType = {
    TAP_SPOT: 'TAP_SPOT',
    FIND_SPOT: 'FIND_SPOT',
    FIND_ALL_SPOTS: 'FIND_ALL_SPOTS',
    MARK_SPOT: 'MARK_SPOT',
    MARK_SPOTS_BY_ID: 'FIND_SPOTS_BY_ID',
  } as const;
  /** In which a ring is drawn. */
  seconds = 0.5;
  protected readonly kind = MarkCom;

  protected override met({ markNode }: MarkCom): void {
    if (markNode) markNode.node.active = false;
  }
  protected override tapped(spot: MarkCom): void {
    this.emit(Find2Mark.EventType.TAP_SPOT, spot.id, spot);
  }

  findSpot(id: number): void {
    const found = this.take(id);
    for (const spot of found) this.emit(Find2Mark.EventType.FIND_SPOT, spot);
    if (found.length) this.isFindAllSpots();
  }
  isFindAllSpots(): boolean {
    // Spots that are switched off count here, unlike in getAttrById, so a hidden one still holds
    // back the end. An empty registry gives true.
    const areAll = EcsMag_316.getComs(MarkCom).every((spot) => spot.isFind);
    if (areAll) this.emit(Find2Mark.EventType.FIND_ALL_SPOTS);
    return areAll;
  }

  async markSpotsById(id: number): Promise<void> {
    const spots = this.getAttrById(id);
    if (!this.interactable || !spots.length) return;
    // The rings are drawn side by side, so two take 0.5 seconds, not 1. A spot without a mark
    // returns at once and emits no MARK_SPOT.
    await Promise.all(spots.map((spot) => this.markSpot(spot)));
    this.emit(Find2Mark.EventType.MARK_SPOTS_BY_ID, id);
  }
  async markSpot(spot: MarkCom): Promise<void> {
    if (!this.interactable || !spot.mark) return;
    drawMark(spot.mark, this.seconds);
    await this.wait(this.seconds);
    this.emit(Find2Mark.EventType.MARK_SPOT, spot.id);
  }

  getAttrById(id: number): MarkCom[] {
    return EcsMag_316.getAttrById(id, MarkCom);
  }
  setAttrById(id: number, fields: Partial<MarkCom>): boolean {
    return EcsMag_316.setAttrById(id, MarkCom, fields);
  }
}
register({ '316_Find2Mark': Find2Mark });
