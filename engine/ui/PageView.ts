import { Component } from '../Component';
import type { EasingName } from '../easing';
import { link } from '../link';
import type { Node } from '../Node';
import { isTweening, stopTweens, tween } from '../tweens';
import { Pull } from './Pull';

/** How much of a page has to be pulled, or flung, to turn it. */
const ENOUGH = 0.3;

/**
 * Pages side by side, one of them in the window; swipes turn them.
 * Its node hears "scroll-began", "page-turning" as soon as another page is the current one, and "scroll-ended".
 */
export class PageView extends Component {
  /** Holds the pages: a child of this node. */
  content = link();
  /** Time for a turn. */
  seconds = 0.3;
  ease: EasingName = 'quadOut';
  takesOver = true;
  readonly axis = 'x';
  private readonly finger = new Pull(this);
  private current = 0;
  private arranged: readonly Node[] = [];

  override enable(): void {
    this.finger.watch();
  }
  override disable(): void {
    this.finger.letGo();
  }

  get pages(): readonly Node[] {
    return this.content.children;
  }
  /** The current page, from 0; while pages turn, that is the one that comes. */
  get page(): number {
    return this.current;
  }
  /** What is in the window, with fractions between two pages: for a row of dots. */
  get position(): number {
    return -this.offset / this.node.width;
  }

  add(page: Node): void {
    this.content.add(page);
    this.arrange();
  }
  /** Removes all pages, at once. */
  clear(): void {
    for (const page of this.pages.slice()) {
      page.detach();
      page.destroy();
    }
  }

  /** Ends when the pages stand still again. Without time it happens at once, and only "page-turning" tells of it. */
  turnTo(page: number, seconds = this.seconds): Promise<void> {
    this.arrange();
    this.arranged = this.content.drawOrder;
    stopTweens(this.content, 'page');
    const next = Math.max(0, Math.min(this.pages.length - 1, page));
    if (seconds > 0) this.finger.begin();
    else this.offset = -next * this.node.width;
    this.show(next);
    if (seconds <= 0) return Promise.resolve(this.finger.end());
    const x = this.content.x - this.offset - next * this.node.width;
    tween(this.content)
      .tag('page')
      .to(seconds, { x }, this.ease)
      .call(() => this.finger.end());
    return new Promise((resolve) => this.node.onNext('scroll-ended', () => resolve(), this));
  }

  pull(distance: number): void {
    stopTweens(this.content, 'page');
    const isBeyond = this.position < 0 || this.position > this.pages.length - 1;
    this.offset += isBeyond ? distance * ENOUGH : distance;
  }

  override update(): void {
    if (this.content.drawOrder !== this.arranged) this.turnTo(this.page, 0);
    if (this.finger.goesOn() || !this.finger.isMoving || isTweening(this.content, 'page')) return;
    const way = this.position - this.page - (this.finger.speed * 15) / this.node.width;
    this.finger.speed = 0;
    void this.turnTo(this.page + (way > ENOUGH ? 1 : way < -ENOUGH ? -1 : 0));
  }

  /** How far the first page is from the middle of the window. */
  private get offset(): number {
    return this.content.x - this.middle;
  }
  private set offset(value: number) {
    this.content.x = this.middle + value;
  }
  private get middle(): number {
    return (0.5 - this.node.anchorX) * this.node.width;
  }

  private arrange(): void {
    this.pages.forEach((page, i) => {
      page.x = i * this.node.width + (page.anchorX - 0.5) * page.width;
    });
  }
  private show(page: number): void {
    if (page === this.current) return;
    this.current = page;
    this.node.emit('page-turning', this);
  }
}
