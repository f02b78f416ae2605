import { ROLE, TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box, times } from 'art/svg';
import { Component, type Markup, type NodeFields, Sprite, stopTweens, tween } from 'engine';

const W = 364;
const FOLDS = 7;
const { base, dark, light } = TONES.red;

const drape = picture(
  box(0, 0, W, 100, base) +
    times(FOLDS, (i) => {
      const fold = W / FOLDS;
      return box(i * fold, 0, fold * 0.42, 100, dark, 0, 'opacity=".6"') + box((i + 0.66) * fold, 0, fold * 0.15, 100, light, 0, 'opacity=".5"');
    }) +
    box(0, 66, W, 12, TONES.yellow.base) +
    box(W - 10, 0, 10, 100, ROLE.shade, 0, 'opacity=".2"'),
);

/** Two halves of cloth that close over a stage and part again. */
export class Curtain extends Component {
  /** The share of each half that stays to be seen at the side. */
  rest = 0;

  close(): void {
    this.node.active = true;
    for (const half of this.node.children) {
      stopTweens(half);
      half.scaleX = 1;
    }
  }
  /** Closes before everybody's eyes. */
  async fall(seconds = 0.4): Promise<void> {
    if (!this.node.active) for (const half of this.node.children) half.scaleX = this.rest;
    this.node.active = true;
    await this.draw(1, seconds);
  }
  async open(seconds = 0.4): Promise<void> {
    await this.draw(this.rest, seconds);
    if (!this.rest) this.node.active = false;
  }
  private async draw(scaleX: number, seconds: number): Promise<void> {
    const halves = this.node.children;
    for (const half of halves) stopTweens(half);
    await Promise.all(halves.map((half) => tween(half).to(seconds, { scaleX }, 'quadInOut').done));
  }
}

interface Plan extends NodeFields {
  /** The stage between them. */
  w: number;
  h: number;
  rest?: number;
  children?: Markup;
}

/** They are closed at first; (0, 0) is the middle of the stage. */
export const Curtains = ({ w, h, rest = 0, children, ...node }: Plan): Markup => (
  <node {...node}>
    {children}
    <Curtain rest={rest} />
    {[-1, 1].map((side) => (
      <node x={(side * w) / 2}>
        <Sprite
          picture={drape}
          kind="sliced"
          borders={[2, 2, 2, 40]}
          keepsSize
          anchorX={0}
          anchorY={0.5}
          scaleX={-side}
          width={w / 2 + 2}
          height={h}
        />
      </node>
    ))}
  </node>
);
