import { build, Label, link } from 'engine';
import { AssetManager, GameData, isBuilt, LevelConfig, ListenerManager, ListenerType } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { handOver } from 'shell/purse/handOver';
import { refreshBars } from 'shell/purse/refreshBars';
import { showScreen } from 'shell/showScreen';
import { firstToPlay } from './firstToPlay';
import type { levelItem } from './levelItem';
import { Pages } from './Pages';
import { tempUnlockLayer } from './TempUnlockLayer';

/** The level that is likely to be played begins without a wait. */
const fetchFirst = (): void => {
  const entry = LevelConfig[GameData.leveltype]?.[firstToPlay()];
  if (entry && isBuilt(entry.localRes)) AssetManager.preLoadRes(entry);
};

/** The level list. */
export class Level extends BaseLayer {
  pages = link(Pages);
  pageViewlabel = link(Label);
  leftbtn = link();
  rightbtn = link();
  backbtn = link();

  override load(): void {
    const { pages } = this;
    ListenerManager.getInstance().register(ListenerType.UnlokLevel, this, this.ShowtempUnlock);
    pages.node.on('page-turning', this.updataPage, this);
    this.onTap(this.leftbtn, () => pages.view.turnTo(pages.view.page - 1));
    this.onTap(this.rightbtn, () => pages.view.turnTo(pages.view.page + 1));
    this.onTap(this.backbtn, this.BackBtnOnClick);
  }
  override enable(): void {
    super.enable();
    this.pages.init();
    this.pages.turnToUnlockLevel();
    this.updataPage();
    this.once(refreshBars);
    this.once(handOver, 0.3);
    this.once(fetchFirst, 1);
  }

  private updataPage(): void {
    const { count, view } = this.pages;
    this.pageViewlabel.text = count ? `${view.page + 1}/${count}` : '';
  }
  private BackBtnOnClick(): void {
    showScreen(GameData.isclassifymode ? 'main' : 'PreStartUI');
  }
  private ShowtempUnlock(cell: levelItem): void {
    this.node.add(build(tempUnlockLayer(cell)));
  }
}
