import { Component, distance, playClip, type Touch, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { inputOf } from 'kits/story/InputGate';

/** A finger that goes further is no tap. */
const STILL = 30;
const GROWS = 2;

/** Comes out of the basket as long as a finger is on it, so that one sees what it is; not while nothing can be taken. Whoever only taps it sees it hop: up is the way out. */
export class Nears extends Component {
  override load(): void {
    const size = this.node.scale;
    const go = (scale: number, zIndex: number): void => {
      this.node.zIndex = zIndex;
      void tween(this.node).tag('nears').to(0.1, { scale });
    };
    const canBeTaken = (): boolean => inputOf(this.node).isOpen && this.node.all(Draggable).some(({ picks }) => !picks || picks() !== null);
    this.node.on('touchStart', () => canBeTaken() && go(size * GROWS, 1), this);
    this.node.on(
      'touchEnd',
      ({ point, startPoint }: Touch) => {
        go(size, 0);
        if (canBeTaken() && distance(point, startPoint) < STILL) void playClip(this.node, 'jump');
      },
      this,
    );
    this.node.on('touchCancel', () => go(size, 0), this);
  }
}
