import { Component, game, register, type Touch } from 'engine';
import { onTap } from 'kits/story/taps';

/** Canvas units to the left and right, all in all: who tries again begins where he stopped. */
const FAR = 150;
/** Seconds. The second of two quick taps doesn't take it away again. */
const SOON = 0.5;

/** A large page: a tap closes it, and fingers that rub to and fro turn it once. The node then hears "turned". */
export class Calendar extends Component {
  private rubbed = 0;
  private since = 0;
  private isClosing = false;

  override enable(): void {
    Object.assign(this, { since: game.time, isClosing: false });
  }
  override load(): void {
    const close = (): void => {
      if (this.isClosing || game.time - this.since < SOON) return;
      this.isClosing = true;
      this.node.emit('closed');
    };
    const stop = onTap(this.node, this, close);
    const rub = ({ delta, notes }: Touch): void => {
      this.rubbed += Math.abs(delta.x);
      if (this.rubbed <= FAR) return;
      notes.isDrag = true;
      stop();
      this.node.off('touchMove', rub, this);
      this.node.emit('turned');
    };
    this.node.on('touchMove', rub, this);
  }
}
register({ '316_23_Calendar': Calendar });
