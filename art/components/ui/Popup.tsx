import { Component, link, type Markup, maybe, type Touch, tween } from 'engine';
import { enter, leave } from './entrance';
import { type PanelPlan, PopupPanel } from './PopupPanel';
import { Veil } from './Veil';

const DIM = 180;

/** Shows a panel over the darkened place, and takes it away again. Nothing below it can be touched meanwhile. */
export class Popup extends Component {
  panel = link();
  veil = link();
  closeButton = maybe();

  override load(): void {
    this.node.on('touchStart', (touch: Touch) => touch.stop(), this);
    this.closeButton?.on('tap', this.close, this);
  }
  override enable(): void {
    this.veil.opacity = 0;
    tween(this.veil).to(0.2, { opacity: DIM });
    void enter(this.panel);
  }

  open(): void {
    this.node.active = true;
  }
  /** It is heard as "closed" when it has gone. */
  async close(): Promise<void> {
    tween(this.veil).to(0.2, { opacity: 0 });
    await leave(this.panel);
    this.node.active = false;
    this.node.emit('closed');
  }
}

/** A whole popup, hidden until `the(Popup).open()`. */
export const PopupBox = ({ name = 'popup', active = false, x = 0, y = 0, closable = true, ...panel }: PanelPlan): Markup => (
  <node name={name} active={active} x={x} y={y} width={720} height={2400}>
    <Popup panel="./panel" veil="./veil" closeButton={closable ? './panel/close' : undefined} />
    <Veil name="veil" />
    <PopupPanel name="panel" {...panel} closable={closable} />
  </node>
);
