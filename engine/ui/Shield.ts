import { Component } from '../Component';
import { TOUCH_EVENTS, type Touch } from '../Touches';

/** Keeps fingers away from what lies below its node. A thumb that holds the phone may rest on it, while another finger taps what it carries. */
export class Shield extends Component {
  override load(): void {
    for (const type of TOUCH_EVENTS) this.node.on(type, this.keep, this);
  }
  private keep(touch: Touch): void {
    touch.leaveRoom();
    touch.stop();
  }
}
