/*
 * Draws a red curtain in two mirrored halves and moves them: closing puts both back to x 0 at
 * once, opening slides them apart in 0.4 seconds. The halves are found by their order under the
 * node, so the left one has to come first in the markup.
 */
import { ROLE, TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box, times } from 'art/svg';
import { Component, type Markup, Sprite, stopTweens, tween } from 'engine';
import { FullScreen } from 'shell/FullScreen';

const W = 364;
const FOLDS = 7;
const FOLD = W / FOLDS;
const { base, dark, light } = TONES.red;

/** Cloth from the middle outwards; it is as long as any phone. */
const drape = picture(
  box(0, 0, W, 60, base) +
    times(
      FOLDS,
      (i) => box(i * FOLD, 0, FOLD * 0.42, 60, dark, 0, 'opacity=".6"') + box((i + 0.66) * FOLD, 0, FOLD * 0.15, 60, light, 0, 'opacity=".5"'),
    ) +
    box(W - 2, 0, 14, 60, ROLE.shade, 0, 'opacity=".25"'),
);

/** Hides the stage while a play is on its way. */
export class Curtain extends Component {
  close(): void {
    this.node.active = true;
    for (const half of this.node.children) {
      // A slide still under way would pull the half off again after x is set.
      stopTweens(half);
      half.x = 0;
    }
  }
  open(): void {
    const [left, right] = this.node.children;
    if (left) tween(left).to(0.4, { x: -W - 20 }, 'quadIn');
    if (right)
      tween(right)
        .to(0.4, { x: W + 20 }, 'quadIn')
        .set({ active: false });
  }
}

/**
 * Starting 364 from the middle and 376 wide, each half reaches 12 past it, so no gap shows.
 */
const Half = ({ side }: { side: 1 | -1 }): Markup => (
  <node>
    <Sprite picture={drape} kind="sliced" borders={[2, 2, 2, 2]} keepsSize width={W + 12} height={2400} anchorX={0} scaleX={side} x={side * -W} />
  </node>
);

export const Curtains = ({ name }: { name: string }): Markup => (
  <node name={name} active={false}>
    <FullScreen />
    <Curtain />
    <Half side={1} />
    <Half side={-1} />
  </node>
);
