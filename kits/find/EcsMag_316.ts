import { type Component, type ComponentClass, Listeners, type Node } from 'engine';

/** A class of entities. Each is filed under its own class, never under the one that it is derived from. */
export type EntityClass<C extends Entity = Entity> = new () => C;
export interface Entity extends Component {
  readonly id: number;
}

/** Knows all entities of the game, in the order in which they have first been shown. */
export class EcsMag_316 extends Listeners {
  static readonly ins = new EcsMag_316();
  private readonly _coms = new Map<unknown, Component[]>();

  static regCom(com: Component): void {
    const all = EcsMag_316.ins.listOf(com.constructor);
    if (!all.includes(com)) all.push(com);
  }
  static destroyCom(com: Component): void {
    const all = EcsMag_316.ins.listOf(com.constructor);
    if (all.includes(com)) all.splice(all.indexOf(com), 1);
  }

  /** Also on a node that has never been shown. */
  static addCom<C extends Component>(node: Node, kind: new () => C): C {
    const com = node.attach(kind);
    EcsMag_316.regCom(com);
    return com;
  }
  static removeCom(node: Node, kind: ComponentClass): void {
    const com = node.get(kind);
    if (!com) return;
    com.remove();
    EcsMag_316.destroyCom(com);
  }

  /** A new list: whoever gets it may change it. */
  static getComs<C extends Component>(kind: new () => C): C[] {
    return (EcsMag_316.ins.listOf(kind) as C[]).filter(({ life }) => !life.ended);
  }
  /** Those that are switched on. */
  static getAttrById<C extends Entity>(id: number, kind: EntityClass<C>): C[] {
    return EcsMag_316.getComs(kind).filter((com) => com.enabled && com.id === id);
  }
  /** Gives fields to all of them; false if there is none. */
  static setAttrById<C extends Entity>(id: number, kind: EntityClass<C>, fields: Partial<C>): boolean {
    const coms = EcsMag_316.getAttrById(id, kind);
    for (const com of coms) Object.assign(com, fields);
    return coms.length > 0;
  }

  /** Makes entities of a class: they come into the registry when they are first shown, and leave it when they end. */
  static com(kind: ComponentClass): void {
    const { preload, unload } = kind.prototype;
    kind.prototype.preload = function (this: Component): void {
      EcsMag_316.regCom(this);
      preload.call(this);
    };
    kind.prototype.unload = function (this: Component): void {
      EcsMag_316.destroyCom(this);
      unload.call(this);
    };
  }

  private listOf(kind: unknown): Component[] {
    const list = this._coms.get(kind) ?? [];
    this._coms.set(kind, list);
    return list;
  }
}
export const com_316 = EcsMag_316.com;
