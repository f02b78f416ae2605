import { game, register } from 'engine';
import { BaseSys } from './BaseSys';
import { EcsMag_316 } from './EcsMag_316';
import { StateCom } from './entities';

/** Watches the states that levels write into their entities, and tells of each new one. Listeners get the number, and read the state themselves. */
export class StateNodeSys extends BaseSys {
  static readonly EventType = { ENTER_STATE: 'enter_state', UPDATE_STATE: 'update_state', EXIT_STATE: 'leave_state' } as const;
  /** In each run it visits all entities; or `updateCount` at random, or by their numbers, until all have had their turn. */
  updateType: 0 | 1 | 2 = 0;
  updateCount = 1;
  /** It runs in every so many steps; 0 is all of them. */
  intervalFrame = 0;
  private _curFrame = 0;
  /** What was told last. */
  private stateMap = new Map<StateCom, number>();

  override load(): void {
    this.stateMap = new Map();
  }
  override update(seconds: number): void {
    const all = this.interactable ? this.stateNodes.filter(({ enabled }) => enabled) : [];
    if (!all.length || !this.isDue()) return;
    const inTurn = this.updateType ? this.updateCount / all.length : 1;
    const share = Math.min(1, this.intervalFrame > 0 ? inTurn / (this.intervalFrame + 1) : inTurn);
    for (const entity of this.choose(all)) this.visit(entity, seconds / share, share);
  }
  override disable(): void {
    if (!this.interactable) return;
    for (const entity of this.stateNodes.filter(({ enabled }) => enabled)) this.leave(entity);
  }

  get stateNodes(): StateCom[] {
    return EcsMag_316.getComs(StateCom);
  }
  getAttrById(id: number): StateCom[] {
    return EcsMag_316.getAttrById(id, StateCom);
  }
  setAttrById(id: number, fields: Partial<StateCom>): boolean {
    return EcsMag_316.setAttrById(id, StateCom, fields);
  }

  private isDue(): boolean {
    this._curFrame += 1;
    if (this._curFrame < this.intervalFrame) return false;
    this._curFrame = 0;
    return true;
  }
  /** The found flag marks those that have had their turn. */
  private choose(all: readonly StateCom[]): readonly StateCom[] {
    if (!this.updateType) return all;
    const left = all.filter(({ isFind }) => !isFind);
    if (!left.length) for (const entity of all) entity.isFind = false;
    if (this.updateType === 2) return left.sort((a, b) => a.id - b.id).slice(0, this.updateCount);
    while (left.length > this.updateCount) left.splice(Math.floor(game.random() * left.length), 1);
    return left;
  }
  private visit(entity: StateCom, seconds: number, share: number): void {
    const { id, state } = entity;
    entity.isFind = true;
    if (this.stateMap.get(entity) !== state) {
      this.leave(entity);
      this.stateMap.set(entity, state);
      this.emit(StateNodeSys.EventType.ENTER_STATE, id);
    }
    this.emit(StateNodeSys.EventType.UPDATE_STATE, id, seconds, share);
  }
  private leave(entity: StateCom): void {
    const told = this.stateMap.get(entity);
    if (told === undefined) return;
    this.stateMap.delete(entity);
    this.emit(StateNodeSys.EventType.EXIT_STATE, entity.id, told);
  }
}
register({ '316_StateNodeSys': StateNodeSys });
