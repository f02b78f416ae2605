import { Component, distance, type Point, register, stopTweens, tween } from 'engine';
import { report } from './events';

/** The tweens of a slide: a hand that takes the node stops them. */
export const SLIDE = 'slide';

/** Slides in from one place to another whenever it is shown, and comes back there when it is told. */
export class Ani_PosiShow extends Component {
  startPosi: Point = { x: 0, y: 0 };
  endPosi: Point = { x: 0, y: 0 };
  /** Units a second. */
  moveSpeed = 200;
  /** Seconds. */
  delayTime = 0;

  private get seconds(): number {
    return distance(this.startPosi, this.endPosi) / this.moveSpeed;
  }

  override enable(): void {
    this.node.on('KZ_ONRESET', this.onReset, this);
    stopTweens(this.node);
    this.node.position = this.startPosi;
    tween(this.node)
      .tag(SLIDE)
      .delay(this.delayTime)
      .to(this.seconds, { ...this.endPosi });
  }
  override disable(): void {
    this.node.off('KZ_ONRESET', this.onReset, this);
  }

  /** Slides away again. */
  onHide(hidden: () => void = () => {}): void {
    stopTweens(this.node);
    this.node.position = this.endPosi;
    tween(this.node)
      .tag(SLIDE)
      .to(this.seconds, { ...this.startPosi })
      .call(hidden);
  }
  onReset(): void {
    tween(this.node)
      .tag(SLIDE)
      .to(1, { ...this.endPosi });
  }
}

/** The level flashes when its node is hidden, for example because its step is over. */
export class Ani_disable_splash extends Component {
  override disable(): void {
    report(this.node, 'KZ_CLEAN_SPLASH');
  }
}

register({ Ani_PosiShow, Ani_disable_splash });
