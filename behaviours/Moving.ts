import { Component, type Node, stopTweens, type Tween, tween } from 'engine';

/** How a node stood before anything moved it. */
export type First = Readonly<Pick<Node, 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY'>>;

interface Rule<Settings> {
  /**
   * "shown": begins whenever the node is shown, and ends with everything else that moves the node when it is hidden.
   * "once": begins at the node's start and goes on as long as the node lives; while the node is hidden, it waits.
   */
  runs: 'shown' | 'once';
  /** What the node takes on at the beginning, before the first step. */
  at?: (settings: Settings, first: First) => Partial<Node>;
  steps: (t: Tween<Node>, settings: Settings, first: First) => unknown;
}

/** Moves its node by steps of a tween. */
export abstract class Moving extends Component {
  protected abstract readonly rule: Rule<this>;
  private first: First | null = null;

  override load(): void {
    if (this.rule.runs === 'shown') this.remember();
  }
  override enable(): void {
    if (this.rule.runs === 'shown') this.MoveBeign();
  }
  override start(): void {
    if (this.rule.runs === 'once') this.MoveBeign();
  }
  override disable(): void {
    if (this.rule.runs === 'shown') this.scaleEnd();
  }

  /** Begins from the first step. */
  MoveBeign(): void {
    const { node, rule } = this;
    const first = this.first ?? this.remember();
    Object.assign(node, rule.at?.(this, first));
    rule.steps(tween(node), this, first);
  }
  /** Ends whatever moves the node, where it stands. */
  scaleEnd(): void {
    stopTweens(this.node);
  }

  private remember(): First {
    const { x, y, angle, scaleX, scaleY } = this.node;
    this.first = { x, y, angle, scaleX, scaleY };
    return this.first;
  }
}

/** A behaviour as data: its settings with their usual values, and what it does with its node. */
export const moving = <Settings extends object>(usual: Settings, rule: Rule<Settings>): (new () => Moving & Settings) => {
  class Made extends Moving {
    protected override readonly rule = rule as Rule<object>;
    constructor() {
      super();
      Object.assign(this, usual);
    }
  }
  return Made as never;
};
