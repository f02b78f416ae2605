import { Component, link, type Markup, maybe, Shield, stopTweens, tween } from 'engine';
import { enter, leave } from './entrance';
import { type PanelPlan, PopupPanel } from './PopupPanel';
import { DIM, Veil } from './Veil';

/** Shows a panel over the darkened place, and takes it away again. Nothing below it can be touched meanwhile. */
export class Popup extends Component {
  panel = link();
  veil = link();
  closeButton = maybe();
  /** It is only read: who hears "covers" stands still meanwhile. Else one goes on playing in it. */
  isBreak = false;
  /** Nobody has seen anything yet: the second of two quick taps doesn't close it. */
  isComing = false;

  override load(): void {
    // A tap beside the panel is no move in the play below it.
    this.node.attach(Shield);
    this.closeButton?.on('tap', () => this.isComing || this.close(), this);
  }
  override enable(): void {
    this.veil.opacity = 0;
    if (this.isBreak) this.node.bubble('covers', this.node);
    void this.come();
  }

  open(): void {
    // It may just be on its way out.
    if (this.isRunning) void this.come();
    this.node.active = true;
  }
  private async come(): Promise<void> {
    this.isComing = true;
    this.dim(DIM);
    await enter(this.panel);
    this.isComing = false;
  }
  private dim(opacity: number): void {
    stopTweens(this.veil);
    tween(this.veil).to(0.2, { opacity });
  }

  /** It is heard as "closed" when it has gone. */
  async close(): Promise<void> {
    this.dim(0);
    await leave(this.panel);
    this.node.active = false;
    this.node.emit('closed');
  }
}

/** A whole popup, hidden until `the(Popup).open()`. */
export const PopupBox = ({
  name = 'popup',
  active = false,
  x = 0,
  y = 0,
  closable = true,
  isBreak = false,
  ...panel
}: PanelPlan & { isBreak?: boolean }): Markup => (
  <node name={name} active={active} x={x} y={y} width={720} height={2400}>
    <Popup panel="./panel" veil="./veil" closeButton={closable ? './panel/close' : undefined} isBreak={isBreak} />
    <Veil name="veil" />
    <PopupPanel name="panel" {...panel} closable={closable} />
  </node>
);
