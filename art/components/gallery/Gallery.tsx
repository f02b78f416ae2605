/*
 * Lays out exhibits in a grid, one sheet at a time. `load` wires the tabs and arrows, which lead
 * to `open`; that clears the shelf, cuts the sheet's share out of the page's exhibits and hands
 * each to `put`. There the exhibit is built on a stage inside its cell and scaled to fit. A tap on
 * the cell passes the built node to the exhibit and shows the words it gives, or else its name.
 */
import { Button, build, Component, Label, link, Mask, type Node } from 'engine';
import { CaptionButton } from '../ui/CaptionButton';
import type { Exhibit, Page } from './exhibits';

const WIDE = 712;
const HIGH = 985;
/**
 * The grid reaches from here down to 474 - 985 = -511.
 */
const TOP = 474;
const CAPTION = 34;
/** Hair, hats and jumps reach beyond the box of a figure, by this share of its height. */
const HAIR = 0.22;

/** What has no size of its own is as large as the screen. */
const SCREEN = { x: -360, y: -640, width: 720, height: 1280 };

/** Shows one page of exhibits after the other. */
export class Gallery extends Component {
  pages: readonly Page[] = [];
  page = 0;
  sheet = 0;
  shelf = link();
  tabs = link();
  words = link(Label);
  back = link();
  next = link();

  override load(): void {
    if (this.pages.length > 1) for (const [i, { title }] of this.pages.entries()) this.addTab(title, i);
    this.back.on('tap', () => this.open(this.page, this.sheet - 1), this);
    this.next.on('tap', () => this.open(this.page, this.sheet + 1), this);
    this.open(this.page);
  }

  open(page: number, sheet = 0): void {
    const shown = this.pages[page];
    if (!shown) return;
    const all = shown.exhibits();
    const size = shown.columns * shown.rows;
    // An empty page still has one sheet, which keeps the remainder below from dividing by 0.
    const sheets = Math.max(1, Math.ceil(all.length / size));
    // Leafing wraps round: of 3 sheets, -1 becomes 2 and 3 becomes 0.
    Object.assign(this, { page, sheet: (sheet + sheets) % sheets });
    this.shelf.destroyChildren();
    const shownNow = all.slice(this.sheet * size, (this.sheet + 1) * size);
    for (const [i, one] of shownNow.entries()) this.put(one, shown, i);
    // A lone cell has no caption by default, so its name goes beside the page title.
    const only = size === 1 ? shownNow[0]?.name : '';
    this.words.text = `${shown.title} ${this.sheet + 1}/${sheets} ${only}`;
  }

  /**
   * Seven tabs to a row: the tab with index 7 begins the second row at x -303, y -62.
   */
  private addTab(title: string, i: number): void {
    const tab = build(<CaptionButton name={title} caption={title} tone="violet" w={96} h={54} x={(i % 7) * 101 - 303} y={-Math.floor(i / 7) * 62} />);
    tab.on('tap', () => this.open(i), this);
    this.tabs.add(tab);
  }
  private put(exhibit: Exhibit, { columns, rows, isLettered = columns * rows === 1 }: Page, i: number): void {
    const [w, h] = [WIDE / columns, HIGH / rows];
    const caption = isLettered ? 0 : CAPTION;
    const cell = build(
      <node
        name={exhibit.name.split(' ')[0] ?? ''}
        x={((i % columns) + 0.5) * w - WIDE / 2}
        y={TOP - (Math.floor(i / columns) + 0.5) * h}
        width={w - 4}
        height={h - 4}
      >
        <Button press="stays" />
        <node name="stage" width={SCREEN.width} height={SCREEN.height}>
          {columns * rows === 1 && <Mask />}
        </node>
        {caption > 0 && <Label name="name" text={exhibit.name} size={18} color={0x4a3560} fit="shrink" width={w - 8} height={24} y={14 - h / 2} />}
      </node>,
    );
    this.shelf.add(cell);
    const stage = cell.at('stage');
    const node = stage.add(build(exhibit.show()));
    shrink(stage, node, w - (isLettered ? 4 : 16), isLettered ? h - 4 : (h - CAPTION) * (1 - HAIR));
    // Has to follow `shrink`, which sets y afresh; the lift leaves the bottom of the cell to the
    // caption.
    stage.y += caption / 2;
    cell.on('tap', () => this.tell(exhibit.tap?.(node) ?? exhibit.name), this);
  }
  private tell(words: string): void {
    this.words.text = words;
  }
}

/** Makes an exhibit as large as its cell allows. */
const shrink = (stage: Node, node: Node, w: number, h: number): void => {
  const { x, y, width, height } = node.width ? node.ownBox() : SCREEN;
  const scale = Math.min(1, w / Math.max(1, width), h / Math.max(1, height));
  // Brings the centre of the box to 0: x -100 and width 300 have their centre at 50, so at scale
  // 0.5 the stage moves to -25.
  Object.assign(stage, { scale, x: -(x + width / 2) * scale, y: -(y + height / 2) * scale });
};
