import { PageView, register } from 'engine';
import { BaseSys } from 'kits/find/BaseSys';
import { AudioManager } from 'services';

/** Where the page stands that is to be seen: it has one on each side. */
const MIDDLE = 1;

/** Makes the `PageView` of its node a carousel without ends, of three pages or more. */
export class LoopPage extends BaseSys {
  static readonly EventType = { PREV_PAGE: 'prev_page', NEXT_PAGE: 'next_page' } as const;

  get pageView(): PageView {
    return this.node.the(PageView);
  }

  override load(): void {
    this.node.on('scroll-began', () => void AudioManager.playEffect('lv316_transition'), this);
    this.node.on('scroll-ended', this.turned, this);
    this.rotate(-1);
  }
  override lateUpdate(): void {
    this.pageView.enabled = this.interactable;
  }

  private turned(): void {
    const { page } = this.pageView;
    // A quick finger may have turned several.
    for (let left = Math.abs(page - MIDDLE); left > 0; left--) {
      this.rotate(page - MIDDLE);
      this.emit(page < MIDDLE ? LoopPage.EventType.PREV_PAGE : LoopPage.EventType.NEXT_PAGE);
    }
  }
  /** The last page goes before the first one, or the first one behind the last; what is to be seen stays. */
  private rotate(way: number): void {
    const { pages, content } = this.pageView;
    if (way < 0) content.at(pages.length - 1).index = 0;
    else content.at(0).toFront();
    void this.pageView.turnTo(MIDDLE, 0);
  }
}
register({ '316_LoopPage': LoopPage });
