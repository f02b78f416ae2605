import { Component, game, Label, link, Sprite, stopTweens, tween } from 'engine';

const CAPTION = '资源加载中...';
/** How much the bar may grow in one step. */
const GROWTH = 0.03;

/** The cover over a screen that isn't ready: a caption and a bar that catches up with the work. */
export class WaitingLayer extends Component {
  fillSprite = link(Sprite);
  lbl_tips = link(Label);
  private currProgress = 0;

  override update(): void {
    const { fillSprite, currProgress } = this;
    if (fillSprite.fillRange < currProgress) fillSprite.fillRange = Math.min(1, fillSprite.fillRange + GROWTH);
  }

  /** Also while the last one still fades away. */
  open(caption: string): void {
    stopTweens(this.node);
    Object.assign(this.node, { active: true, opacity: 255 });
    this.fillSprite.fillRange = 0;
    this.lbl_tips.text = caption;
  }
  progress(share: number): void {
    this.currProgress = share;
  }
  close(): void {
    this.currProgress = 0;
    stopTweens(this.node);
    tween(this.node).to(0.5, { opacity: 0 }).set({ active: false });
  }
}

const layer = (): WaitingLayer | null => game.find('Canvas/WaitingUI')?.get(WaitingLayer) ?? null;

/** Covers the screen; without a caption it speaks of loading. */
export const waitingStartFunc = (caption = CAPTION): void => layer()?.open(caption);
/** How much of the work is done, 0 to 1. */
export const waitingFunc = (share: number): void => layer()?.progress(share);
export const waitingEndFunc = (): void => layer()?.close();
