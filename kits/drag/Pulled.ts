import { Component, distance, register, type Touch } from 'engine';

/** So far a finger has to move on it, in canvas units, there and back counted too. */
const ENOUGH = 50;

/** Something to be pulled aside by any movement: its node hears "pulled" once. */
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
  }
  override disable(): void {
    this.node.off('touchStart', undefined, this);
    this.node.off('touchMove', undefined, this);
  }
  private pull({ point }: Touch): void {
    this.way += this.last ? distance(point, this.last) : 0;
    this.last = point;
    if (this.way <= ENOUGH) return;
    this.remove();
    this.node.emit('pulled');
  }
}
register({ Pulled });
