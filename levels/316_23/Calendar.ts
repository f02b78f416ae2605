import { Component, distance, register, type Touch } from 'engine';
import { onTap } from 'kits/story/taps';

/** Canvas units, all in all: who tries again begins where he stopped. */
const FAR = 150;
/** Of the page: there it is turned up, and a finger is as large as that. */
const [CORNER, FINGER] = [{ x: 170, y: -220 }, 80];

/** A large page: a tap closes it, and a tap on its corner, or fingers that rub to and fro, or tear it upwards or down, turn it once. The node then hears "turned". */
export class Calendar extends Component {
  private rubbed = 0;

  override load(): void {
    const stop = onTap(this.node, this, (touch) => (this.isOnCorner(touch) ? turn() : this.node.emit('tap')));
    const rub = ({ delta, notes }: Touch): void => {
      this.rubbed += Math.max(Math.abs(delta.x), Math.abs(delta.y));
      if (this.rubbed <= FAR) return;
      notes.isDrag = true;
      turn();
    };
    const turn = (): void => {
      stop();
      this.node.off('touchMove', rub, this);
      this.node.emit('turned');
    };
    this.node.on('touchMove', rub, this);
  }
  private isOnCorner({ point }: Touch): boolean {
    return distance(this.node.at('page').toLocal(point), CORNER) < FINGER;
  }
}
register({ '316_23_Calendar': Calendar });
