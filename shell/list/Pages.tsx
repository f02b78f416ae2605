import { LevelCell } from 'art/components/ui/LevelCell';
import { Button, build, Component, game, type Markup, Node, PageView } from 'engine';
import { GameData, isBuilt, LevelConfig, type LevelEntry } from 'services';
import { firstToShow } from './firstToPlay';
import { levelItem as LevelItem } from './levelItem';

/** A cell with its edge and shadow, and the distance of the two columns. */
const CELL = { h: 366, across: 352 } as const;

const levelCell = (index: number, { iconTitle, localRes }: LevelEntry): Markup => (
  <LevelCell name={localRes} no={index + 1} title={iconTitle || ' '} isSoon={!isBuilt(localRes)}>
    <Button sound="button" />
    <LevelItem index={index} />
  </LevelCell>
);

/**
 * The pages of the level list. Only those next to the window are in the game, and their cells are made one by one
 * before anybody gets there.
 */
export class Pages extends Component {
  private perPage = 0;
  private mode = -1;

  get view(): PageView {
    return this.node.the(PageView);
  }
  get count(): number {
    return this.view.pages.length;
  }

  override load(): void {
    this.node.on('page-turning', this.show, this);
    this.node.on('scroll-ended', this.prepare, this);
    game.events.on('resize', this.refit, this);
  }

  /** Makes the pages of the current mode, unless they are there. */
  init(): void {
    const { width, height } = game.screen;
    const perPage = width / height < 0.5 ? 6 : 4;
    if (perPage === this.perPage && GameData.leveltype === this.mode) return;
    Object.assign(this, { perPage, mode: GameData.leveltype });
    this.view.clear();
    const levels = LevelConfig[this.mode]?.length ?? 0;
    for (let page = 1; (page - 1) * perPage < levels; page++) this.view.add(Object.assign(new Node(`${page}`), { active: false }));
  }

  /** The page before the first level that is still to be won, so that one sees what came before; the first one when all are won. */
  turnToUnlockLevel(): void {
    this.turnTo(Math.max(0, firstToShow() - 1));
  }
  /** Where this level is. */
  pageOf(index: number): number {
    return Math.floor(index / this.perPage);
  }
  private turnTo(index: number): void {
    void this.view.turnTo(this.pageOf(index), 0);
    this.show();
    this.prepare();
  }
  /** Another canvas has room for more cells, or for less. */
  private refit(): void {
    const first = this.view.page * this.perPage;
    this.perPage = 0;
    if (!this.isRunning) return;
    this.init();
    this.turnTo(first);
    this.node.emit('page-turning', this.view);
  }

  private show(): void {
    const { page, pages } = this.view;
    this.cancel(this.fillNext);
    while (this.fill(page));
    const shown = pages[page];
    if (shown) shown.active = true;
  }
  /** While nothing moves, the neighbours get ready. */
  private prepare(): void {
    this.view.pages.forEach((page, i) => {
      page.active = Math.abs(i - this.view.page) <= 1;
    });
    this.every(this.fillNext, 0);
  }
  private readonly fillNext = (): void => {
    const { page } = this.view;
    if (!this.fill(page + 1) && !this.fill(page - 1)) this.cancel(this.fillNext);
  };
  /** Puts the next cell on a page; false if it is full. */
  private fill(page: number): boolean {
    const on = this.view.pages[page];
    const done = on?.children.length ?? 0;
    const index = page * this.perPage + done;
    const entry = LevelConfig[this.mode]?.[index];
    if (!on || !entry || done === this.perPage) return false;
    const rows = this.perPage / 2;
    const gap = (this.node.height - rows * CELL.h) / (rows + 1);
    const cell = on.add(build(levelCell(index, entry)));
    cell.x = (done % 2 ? 0.5 : -0.5) * CELL.across;
    cell.y = ((rows - 1) / 2 - Math.floor(done / 2)) * (CELL.h + gap);
    return true;
  }
}
