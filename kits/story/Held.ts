import { Component, register, TOUCH_EVENTS, type Touch } from 'engine';
import { inputOf } from './InputGate';

/** For what goes on as long as a finger rests on it. Its node hears "pressed", then again and again "held" with the seconds since the press, and "released". */
export class Held extends Component {
  /** Seconds from one "held" to the next. */
  step = 0.1;
  private finger: Touch | null = null;
  private seconds = 0;

  override enable(): void {
    this.node.on('touchStart', this.press, this);
    this.node.on('touchEnd', this.release, this);
    this.node.on('touchCancel', this.release, this);
  }
  override disable(): void {
    for (const type of TOUCH_EVENTS) this.node.off(type, undefined, this);
    if (this.finger) this.release(this.finger);
  }

  private press(touch: Touch): void {
    if (this.finger || !inputOf(this.node).isOpen) return;
    Object.assign(this, { finger: touch, seconds: 0 });
    this.every(this.goOn, this.step);
    this.node.emit('pressed');
  }
  /** While people speak it waits. */
  private readonly goOn = (): void => {
    if (!inputOf(this.node).isOpen) return;
    this.seconds += this.step;
    this.node.emit('held', this.seconds);
  };
  private release(touch: Touch): void {
    if (touch !== this.finger) return;
    this.finger = null;
    this.cancel(this.goOn);
    this.node.emit('released');
  }
}
register({ Held });
