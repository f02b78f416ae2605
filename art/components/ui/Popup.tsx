import { game, link, type Markup, maybe } from 'engine';
import { Layer } from './Layer';
import { type PanelPlan, PopupPanel } from './PopupPanel';
import { Veil } from './Veil';

/** A popup that a level opens and closes again and again. */
export class Popup extends Layer {
  panel = link();
  veil = link();
  closeButton = maybe();
  /** It is only read: who hears "covers" stands still meanwhile. Else one goes on playing in it. */
  isBreak = false;
  protected readonly entrance = 'scale';

  override load(): void {
    this.closeButton?.on('tap', this.putAway, this);
  }
  override enable(): void {
    super.enable();
    game.touches.ignoreImpatience();
    if (this.isBreak) this.node.bubble('covers', this.node);
  }

  open(): void {
    // It may just be on its way out.
    if (this.isRunning) super.enable();
    this.node.active = true;
  }
  /** As the cross does. */
  putAway(): void {
    // A second tap on the cross isn't meant for what lies below it. Where any tap closes it, that may have been meant all along.
    if (this.closeButton !== this.panel) game.touches.ignoreImpatience();
    void this.close();
  }
  /** It is heard as "closed" when it has gone. */
  close(): Promise<void> {
    return this.animationOut();
  }
  protected override afterwards(): void {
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
