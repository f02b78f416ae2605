import { Component, type Node, register } from 'engine';
import { Lantern } from './Lantern';
import { type PartView, TREES, type Tree } from './trees';

/** A tree of lanterns: who hangs there, who is still missing, and which part of it is shown. */
export class Family extends Component {
  no = 0;
  readonly finishIcon = new Set<number>();

  /** The light goes with its lantern. */
  override update(): void {
    for (const id of this.finishIcon) this.shine(id).position = this.icon(id).position;
  }
  get tree(): Tree {
    return TREES[this.no] as Tree;
  }
  get isFull(): boolean {
    return this.finishIcon.size === this.tree.people.length;
  }
  icon(id: number): Node {
    return this.node.at(`icon_${id}`);
  }
  /** The unlit lantern in somebody's place. */
  noneIcon(id: number): Node {
    return this.icon(id).at('none');
  }
  lantern(id: number): Lantern {
    return this.icon(id).at('lit/lantern').the(Lantern);
  }
  whose(noneIcon: Node): number {
    return this.tree.people.findIndex((_, id) => this.noneIcon(id) === noneIcon);
  }

  private shine(id: number): Node {
    return this.node.at(`shine_${id}`);
  }
  light(id: number): void {
    this.finishIcon.add(id);
    this.noneIcon(id).active = false;
    this.icon(id).at('lit').active = true;
    this.shine(id).active = true;
  }
  /** All on the same string as this one. */
  private tiedTo(id: number): number[] {
    const ties = this.tree.lines.flat().filter(({ from, to }) => [from, to].flat().includes(id));
    return [...new Set(ties.flatMap(({ from, to }) => [from, to].flat()))].filter((one) => one !== id);
  }
  private hungFrom(above: readonly number[]): number[] {
    const ties = this.tree.lines.flat().filter(({ from }) => `${from}` === `${above}`);
    return ties.map(({ to }) => to);
  }
  /** Those of them who hang already. */
  relativesOf(id: number): Lantern[] {
    return this.tiedTo(id)
      .filter((one) => this.finishIcon.has(one))
      .map((one) => this.lantern(one));
  }
  /** Each string and heart, and whom it ties; all who hang from the same lantern or heart begin there. */
  get strings(): { node: Node; ties: readonly number[] }[] {
    return this.tree.lines.flatMap((line, i) => {
      const { children } = this.node.at(`line_${i}`);
      return line.flatMap(({ from, to, is }, k) => {
        const node = children[k];
        return node ? [{ node, ties: [from, to, ...this.hungFrom(is === 'married' ? [from, to].flat() : [from].flat())].flat() }] : [];
      });
    });
  }
  /** The places beside somebody's lantern, or on a string, where nobody hangs yet. */
  roomBeside(place: Node): Node[] {
    const id = this.tree.people.findIndex((_, one) => this.lantern(one).node === place);
    const near = this.strings.find(({ node }) => node === place)?.ties ?? this.tiedTo(id);
    return near.filter((one) => !this.finishIcon.has(one)).map((one) => this.noneIcon(one));
  }
  /** Only what belongs to this part; without a part, all of it. */
  show(part?: PartView): void {
    for (const id of this.tree.people.keys()) this.icon(id).active = !part || part.icon.includes(id);
    for (const id of this.finishIcon) this.shine(id).active = this.icon(id).active;
    for (const i of this.tree.lines.keys()) this.node.at(`line_${i}`).active = !part || part.line.includes(i);
  }
  /** Nobody hangs there any more. */
  hideLines(lines: Iterable<number> = this.tree.lines.keys()): void {
    for (const i of lines) this.node.at(`line_${i}`).active = false;
  }
}
register({ Family });
