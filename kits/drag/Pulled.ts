import { Component, clip, distance, playClip, register, type Touch } from 'engine';
import { AudioManager } from 'services';
import { spend } from './StandsOut';

/** So far a finger has to move on it, in canvas units, there and back counted too. */
const ENOUGH = 50;
const sways = clip({ angle: { 0.1: 4, 0.3: -3, 0.45: 1, 0.55: 0 } }, { onTop: true });

/** Something to be pulled aside by any movement: its node hears "pulled" once. Whoever only taps sees that it hangs loose. */
export class Pulled extends Component {
  private way = 0;
  private last: Touch['point'] | null = null;

  override enable(): void {
    this.node.on(
      'touchStart',
      ({ point }: Touch) => {
        this.last = point;
      },
      this,
    );
    this.node.on('touchMove', this.pull, this);
    this.node.on('touchEnd', this.sway, this);
  }
  override disable(): void {
    this.node.off('touchStart', undefined, this);
    this.node.off('touchMove', undefined, this);
    this.node.off('touchEnd', undefined, this);
  }
  private sway(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    void playClip(this.node, sways);
  }
  private pull({ point }: Touch): void {
    this.way += this.last ? distance(point, this.last) : 0;
    this.last = point;
    if (this.way <= ENOUGH) return;
    this.remove();
    spend(this.node);
    this.node.emit('pulled');
  }
}
register({ Pulled });
