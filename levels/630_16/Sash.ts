import { Component, type Touch } from 'engine';
import { inputOf } from 'kits/story/InputGate';

/** On the canvas: a shorter way leaves it as it was. */
const ENOUGH = 50;

/** A window that goes up with the finger. Left too low it slides down again; else its node hears "opened". While it is held, it is "lifted", as what can be dragged. */
export class Sash extends Component {
  private finger: Touch | null = null;
  private home = 0;
  private last = 0;

  override enable(): void {
    this.home = this.node.y;
    this.node.on('touchStart', this.hold, this);
    this.node.on('touchMove', this.push, this);
    this.node.on('touchEnd', this.letGo, this);
    this.node.on('touchCancel', this.letGo, this);
  }
  private hold(touch: Touch): void {
    if (this.finger || !inputOf(this.node).isOpen) return;
    this.finger = touch;
    this.last = touch.point.y;
    this.node.scale = 1.1;
    this.node.bubble('lifted', null);
  }
  private push(touch: Touch): void {
    const { y } = touch.point;
    if (touch !== this.finger || y <= this.last) return;
    const { a } = this.node.parent?.worldMatrix() ?? { a: 1 };
    this.node.y += (y - this.last) / a;
    this.last = y;
  }
  private letGo(touch: Touch): void {
    if (touch !== this.finger) return;
    this.finger = null;
    this.node.scale = 1;
    this.node.bubble('released', null);
    if (Math.abs(touch.point.y - touch.startPoint.y) > ENOUGH) {
      this.node.bubble('opened', null);
      this.remove();
    } else this.node.y = this.home;
  }
}
