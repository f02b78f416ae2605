import { Component, Label, maybe, type Node, type Picture, register, Sprite } from 'engine';
import { BitTool } from './BitTool';
import { com_316 } from './EcsMag_316';

/** A spot hears it with the touch that was meant for it, though it lay beside its area. */
export const MEANT = 'meant';

/** Something to find. It is known by the number in its node's name: "sock_5" is spot 5. Several may share one. */
export class SpotCom extends Component {
  /** Bits; the lowest says that it is found. */
  value = 0;

  get id(): number {
    return Number(this.node.name.split('_')[1]) || 0;
  }
  set id(id: number) {
    this.node.name = `${this.node.name.split('_')[0]}_${id}`;
  }
  get isFind(): boolean {
    return BitTool.hasOne(this.value, 0);
  }
  set isFind(isFind: boolean) {
    this.value = BitTool.setBitValue(this.value, 0, 1, isFind ? 1 : 0);
  }
}

/** Something that has states; what they look like is the level's matter. */
export class StateCom extends SpotCom {
  state = 0;
}

/** Something to find that gets a mark of its own. */
export class MarkCom extends SpotCom {
  markNode = maybe(Sprite);

  get mark(): Sprite | null {
    return this.markNode ?? this.node.get(Sprite);
  }
  set mark(mark: Sprite | null) {
    this.markNode = mark;
  }
}

/** A place for the picture of what is found. */
export class IconCom extends SpotCom {
  icon = maybe(Sprite);
  title = maybe(Label);

  get titleStr(): string {
    return this.title?.text ?? '';
  }
  set titleStr(text: string) {
    if (this.title) this.title.text = text;
  }
}

/** The same, with a large picture that flies in. Without one, that of the icon does. */
export class IconScaleCom extends IconCom {
  scaleTarget: Node | null = null;
  scaleImg: Picture | null = null;
  /** At the place where it is shown around, and when it arrives. */
  scaleSize = 1;
  lastSize = 0.2;
  /** Is to be seen until it has arrived. */
  blank = maybe();
}

const ENTITIES = {
  '316_SpotCom': SpotCom,
  '316_StateCom': StateCom,
  '316_IconCom': IconCom,
  '316_IconScaleCom': IconScaleCom,
  '316_MarkCom': MarkCom,
};
Object.values(ENTITIES).forEach(com_316);
register(ENTITIES);
