import { Component, distance, link, Node, type Point, Shape, type Touch, tween } from 'engine';
import { Element_NetworkMeme } from './Element_NetworkMeme';

/** The next cell may lie so much farther away than it is wide: neighbours do, across a corner nobody does. */
const GAP = 10;
const THICK = 46;
/** So wide is the frame around the cells: a thumb that begins or ends there means the one beside. */
const FRAME = 27;

/**
 * A finger goes from cell to cell, and takes each of them once.
 * Its node hears "joined" with the newest cell, and at the end "traced" with all of them.
 */
export class Trace extends Component {
  /** Of the way that is traced next. */
  tempColor = 0xffffff;
  /** Where the stems grow that tie the cells together; it lies behind them. */
  stems = link();
  m_elementArr: readonly Element_NetworkMeme[] = [];
  tempElementArr: Element_NetworkMeme[] = [];
  /** Do these begin something that can be found here? */
  begins: (cells: readonly Element_NetworkMeme[]) => boolean = () => false;
  /** The way so far, for who goes on with it after letting go. */
  private earlier: Element_NetworkMeme[] = [];
  private m_isMoving = false;
  /** Where the finger has left the way. */
  private stray: Element_NetworkMeme | null = null;
  private stem: Shape | null = null;

  override start(): void {
    this.m_elementArr = this.node.all(Element_NetworkMeme);
    const { width, height } = this.node;
    this.node.reach = ({ x, y }) => Math.abs(x) <= width / 2 + FRAME && Math.abs(y) <= height / 2 + FRAME;
    this.node.on('touchStart', this._touchStart, this);
    this.node.on('touchMove', this._touchMove, this);
    this.node.on('touchEnd', this._touchEnd, this);
    this.node.on('touchCancel', this._touchEnd, this);
  }

  get lastElement(): Element_NetworkMeme | null {
    return this.tempElementArr.at(-1) ?? null;
  }
  /** Has the finger gone on across a corner? */
  get isSkew(): boolean {
    return this.stray?.getState() === 0;
  }
  private cellAt(point: Point): Element_NetworkMeme | undefined {
    if (!this.node.feels(point)) return undefined;
    const at = this.node.toLocal(point);
    return [...this.m_elementArr].sort((one, other) => distance(one.node, at) - distance(other.node, at))[0];
  }
  /** The free cell there, if the way can go on to it. */
  checkIsTouchElement(point: Point): Element_NetworkMeme | null {
    const { lastElement } = this;
    const found = this.cellAt(point);
    if (!found || found.getState() === 1) return null;
    if (lastElement && !isBeside(lastElement, found)) return null;
    return found;
  }

  private _touchStart({ point }: Touch): void {
    this.tempElementArr = [];
    const cell = this.checkIsTouchElement(point);
    this.m_isMoving = !!cell;
    if (!cell) {
      // It has its saying already, and shakes its head.
      this.cellAt(point)?.play('error');
      return;
    }
    this.stem = this.stems.add(new Node('stem')).attach(Shape);
    Object.assign(this.stem, { kind: 'line', thickness: THICK });
    this.stem.node.color = this.tempColor;
    this.join(cell);
  }
  private _touchMove({ way, point }: Touch): void {
    if (!this.m_isMoving) return;
    for (const place of way) {
      const next = this.checkIsTouchElement(place);
      if (next) {
        this.turn(next);
        this.join(next);
        continue;
      }
      const found = this.cellAt(place);
      const skipped = found?.getState() === 0 && this.between(this.tempElementArr, found);
      if (found && skipped) {
        this.join(skipped);
        this.join(found);
      } else if (!this.stray && found !== this.lastElement) this.stray = found ?? null;
    }
    this.grow(point);
  }
  /** The free cell through which a saying leads on to the next one. */
  private between(way: readonly Element_NetworkMeme[], next: Element_NetworkMeme): Element_NetworkMeme | undefined {
    const last = way.at(-1);
    const leads = (one: Element_NetworkMeme): boolean => !!last && isBeside(last, one) && isBeside(one, next) && this.begins([...way, one, next]);
    return this.m_elementArr.find((one) => one !== next && one.getState() === 0 && leads(one));
  }
  /** A thumb that cuts a corner of a saying has touched the cell on the inner side of it, and means the one on the outer side. */
  private turn(next: Element_NetworkMeme): void {
    const { lastElement, tempElementArr } = this;
    const meant = this.begins([...tempElementArr, next]) ? null : this.between(tempElementArr.slice(0, -1), next);
    if (!lastElement || !meant) return;
    lastElement.setColorAndState(0xffffff, 0);
    tempElementArr.pop();
    this.join(meant);
  }
  private _touchEnd(): void {
    if (!this.m_isMoving) return;
    this.m_isMoving = false;
    this.addEarlier();
    this.grow();
    const cells = this.tempElementArr;
    this.tempElementArr = [];
    this.node.emit('traced', cells);
  }

  /** Whoever taps the characters of a saying one by one, or goes on where the finger has let go, means the way through all of them. */
  private addEarlier(): void {
    const cells = this.tempElementArr;
    const [first] = cells;
    if (!first) return;
    const again = this.earlier.indexOf(first);
    const before = again < 0 ? this.earlier : this.earlier.slice(0, again);
    const last = before.at(-1);
    const isNew = cells.length > 1 && this.begins(cells);
    const goesOn = !isNew && !!last && isBeside(last, first) && before.every((one) => one.getState() === 0);
    let way = goesOn ? [...before, ...cells] : cells;
    while (way.length > cells.length && !this.begins(way)) way = way.slice(1);
    if (way.length === cells.length) way = this.withRest(cells);
    for (const one of way) one.setColorAndState(this.tempColor, 1);
    this.earlier = this.tempElementArr = way;
  }

  /** Whoever has begun in the middle of a saying, and now brings what was missing before it, means both. */
  private withRest(cells: Element_NetworkMeme[]): Element_NetworkMeme[] {
    const { earlier, lastElement } = this;
    if (!lastElement || earlier.length < 2 || this.begins(earlier)) return cells;
    const rest = earlier.slice(earlier.indexOf(lastElement) + 1);
    const [next] = rest;
    const way = [...cells, ...rest];
    return next && isBeside(lastElement, next) && rest.every((one) => one.getState() === 0) && this.begins(way) ? way : cells;
  }

  private join(cell: Element_NetworkMeme): void {
    this.tempElementArr.push(cell);
    this.stray = null;
    cell.play('selected');
    cell.setColorAndState(this.tempColor, 1);
    this.grow();
    this.node.emit('joined', cell);
  }
  /** The stem leads through the cells, and on to the finger. */
  private grow(to?: Point): void {
    if (!this.stem) return;
    const cells = this.tempElementArr.map(({ node }) => node.placeIn(this.stems));
    this.stem.points = to ? [...cells, this.stems.toLocal(to)] : cells;
  }
  /** Nothing was found there. */
  wither(): void {
    const node = this.stem?.node;
    this.stem = null;
    if (node)
      tween(node)
        .to(0.2, { opacity: 0 })
        .call(() => node.destroy());
  }
}

const isBeside = (one: Element_NetworkMeme, other: Element_NetworkMeme): boolean => distance(one.node, other.node) <= other.node.width + GAP;
