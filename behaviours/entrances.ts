/** How nodes come and go. Times are in seconds. */
import { Component, distance, type Point, register, stopTweens, tween } from 'engine';
import { moving } from './Moving';

/** Pops in whenever it is shown. */
export const Ani_ScaleShow = moving(
  { delayTime: 0, durTime: 1 },
  {
    runs: 'shown',
    at: () => ({ scale: 0 }),
    steps: (t, { delayTime, durTime }) => t.delay(delayTime).to(durTime, { scale: 1.1 }).to(0.05, { scale: 1 }),
  },
);

/** Flies from one place to another, hops by `my` and vanishes. */
export const Ani_cap = moving(
  { startPosi: { x: 0, y: 0 } as Point, endPosi: { x: 0, y: 0 } as Point, moveSpeed: 600, my: 100, delayTime: 0 },
  {
    runs: 'shown',
    at: ({ startPosi }) => ({ position: startPosi }),
    steps: (t, { startPosi, endPosi, moveSpeed, my, delayTime }) =>
      t
        .delay(delayTime)
        .to(moveSpeed > 0 ? distance(startPosi, endPosi) / moveSpeed : 0, { x: endPosi.x, y: endPosi.y })
        .by(0.2, { y: my })
        .to(1, { opacity: 0 }),
  },
);

/** Fades in or out whenever it is shown, and when its node hears "ANI_SHOW" or "ANI_HIDE". */
export class Ani_OpacityShoworHide extends Component {
  isShow = true;
  delayTime = 0;
  durTime = 1;

  override enable(): void {
    if (this.isShow) this.onShow();
    else this.onHide();
  }
  override start(): void {
    this.node.on('ANI_SHOW', this.onShow, this);
    this.node.on('ANI_HIDE', this.onHide, this);
  }

  onShow(): void {
    this.node.opacity = 0;
    tween(this.node).delay(this.delayTime).to(this.durTime, { opacity: 255 });
  }
  onHide(delay = 0): void {
    tween(this.node)
      .delay(delay || this.delayTime)
      .to(this.durTime, { opacity: 0 });
  }
}

export const UIMoveDirection = { up: 0, dowm: 1, left: 2, rigjt: 3 } as const;
const WAYS: readonly Point[] = [
  { x: 0, y: 1 },
  { x: 0, y: -1 },
  { x: -1, y: 0 },
  { x: 1, y: 0 },
];

/** Slides in from one side whenever it is shown, to the place where the scene has put it. */
export class UIAni_move extends Component {
  effectType: (typeof UIMoveDirection)[keyof typeof UIMoveDirection] = UIMoveDirection.left;
  distance = 400;
  time = 0.5;
  Endpos: Point = { x: 0, y: 0 };

  override load(): void {
    // In the first step others still arrange the screen.
    this.once(() => {
      this.Endpos = this.node.position;
    });
  }
  override enable(): void {
    this.once(this.animationIn);
  }
  override disable(): void {
    stopTweens(this.node);
  }

  readonly animationIn = (): void => {
    const { node, distance, time, Endpos } = this;
    const { x, y } = WAYS[this.effectType] as Point;
    node.position = { x: node.x + x * distance, y: node.y + y * distance };
    tween(node).to(time, { ...Endpos }, 'backOut');
  };
}

register({ Ani_ScaleShow, Ani_cap, Ani_OpacityShoworHide, UIAni_move });
