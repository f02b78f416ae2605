/*
 * Shows one text at a time, growing it into view and shrinking it away. Both ways tween the same
 * node, so whichever starts later takes over from the other.
 */
import { Component, Label, link, stopTweens, tween } from 'engine';
import { AudioManager } from 'services';

/** The panel's own popup for hints; hidden until it is opened. */
export class HintPopup extends Component {
  titleLabel = link(Label);
  animationNode = link();
  btn_close = link();
  /** Sells the level's whole answer. */
  answerbtn = link();

  override load(): void {
    this.btn_close.on('touchEnd', this.close, this);
  }

  open(text: string): void {
    this.node.active = true;
    this.titleLabel.text = text;
    // Without this, a close still under way would reach its end and hide the popup just reopened.
    stopTweens(this.animationNode);
    this.animationNode.scale = 0;
    tween(this.animationNode).to(0.6, { scale: 1 }, 'backOut');
  }

  close(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    stopTweens(this.animationNode);
    tween(this.animationNode)
      .to(0.4, { scale: 0 }, 'backIn')
      .call(() => {
        this.node.active = false;
      });
  }
}
