/*
 * Runs the level list: paging, arrows, the way back and the popups that belong to it. Each time it
 * is shown, `enable` rebuilds the pages, turns to the level to unlock, and then spreads the slower
 * work over the next second. `updataPage` follows every turn of a page and compares it with the
 * next playable level, so that an arrow can point the way. Whether anything was left to play is
 * remembered from one showing to the next.
 */
import { RoundButton } from 'art/components/ui/RoundButton';
import { build, Label, link } from 'engine';
import { AssetManager, GameData, LevelConfig, ListenerManager, ListenerType, leadOn } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { openOnCanvas } from 'shell/openOnCanvas';
import { handOver } from 'shell/purse/handOver';
import { refreshBars } from 'shell/purse/refreshBars';
import { showScreen } from 'shell/showScreen';
import { beckon } from './beckon';
import { curtainCall } from './CurtainCall';
import { firstToPlay, firstToShow } from './firstToPlay';
import type { levelItem } from './levelItem';
import { Pages } from './Pages';
import { tempUnlockLayer } from './TempUnlockLayer';

/** How far an arrow swells that leads to the next level. */
const ARROW = 1.15;

/** The level that is likely to be played begins without a wait. */
const fetchFirst = (): void => {
  // With nothing left to play the index is negative, no entry is found and nothing is loaded.
  const entry = LevelConfig[GameData.leveltype]?.[firstToPlay()];
  if (entry) AssetManager.preLoadRes(entry);
};

/** The level list. */
export class Level extends BaseLayer {
  pages = link(Pages);
  pageViewlabel = link(Label);
  leftbtn = link(RoundButton);
  rightbtn = link(RoundButton);
  backbtn = link();
  /** When the list was last shown, there was still something to play. */
  private hadMore = false;

  override load(): void {
    const { pages } = this;
    ListenerManager.getInstance().register(ListenerType.UnlokLevel, this, this.ShowtempUnlock);
    pages.node.on('page-turning', this.updataPage, this);
    this.onTap(this.leftbtn.node, () => pages.view.turnTo(pages.view.page - 1));
    this.onTap(this.rightbtn.node, () => pages.view.turnTo(pages.view.page + 1));
    this.onTap(this.backbtn, this.BackBtnOnClick);
  }
  override enable(): void {
    super.enable();
    leadOn();
    // The order matters: the pages must exist before one is turned to, and the label and arrows
    // read the resulting count and page.
    this.pages.init();
    this.pages.turnToUnlockLevel();
    this.updataPage();
    this.once(refreshBars);
    this.once(handOver, 0.3);
    this.once(fetchFirst, 1);
    this.thankPlayer();
  }

  /** The last play that is ready has just been won. */
  private thankPlayer(): void {
    // Only the change from something to nothing brings the curtain call. `hadMore` starts as
    // false, so a player who comes back with everything won is not thanked again.
    const hasMore = firstToPlay() >= 0;
    if (this.hadMore && !hasMore) openOnCanvas(curtainCall(firstToShow() < 0));
    this.hadMore = hasMore;
  }
  private updataPage(): void {
    const { count, view } = this.pages;
    const next = firstToPlay();
    // Pages count from 0: page 2 of 5 reads "3/5".
    this.pageViewlabel.text = count ? `${view.page + 1}/${count}` : '';
    this.leftbtn.disabled = view.page === 0;
    this.rightbtn.disabled = view.page >= count - 1;
    // A negative `next` belongs to no level, so the check keeps this arrow from luring the player
    // back to nothing.
    beckon(this.leftbtn.node, next >= 0 && this.pages.pageOf(next) < view.page, ARROW);
    beckon(this.rightbtn.node, this.pages.pageOf(next) > view.page, ARROW);
  }
  private BackBtnOnClick(): void {
    showScreen(GameData.isclassifymode ? 'main' : 'PreStartUI');
  }
  private ShowtempUnlock(cell: levelItem): void {
    this.node.add(build(tempUnlockLayer(cell)));
  }
}
