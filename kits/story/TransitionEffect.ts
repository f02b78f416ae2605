import { made } from 'art/components/ui/made';
import { Component, type Easing, type EasingName, link, type Node, pictures, register, Shield, Snapshot, tween } from 'engine';
import { Queue } from './Queue';

/** Changes a scene behind a picture of itself, and fades over to a picture of the new state. */
export class TransitionEffect extends Component {
  /** What is changed: it should fill the screen, as places do. */
  scene = link();
  private readonly changes = new Queue();

  /** Settles when only the new state is to be seen. Whoever asks meanwhile has his turn afterwards. */
  transition(change: () => unknown, seconds = 1, ease: EasingName | Easing = 'smooth'): Promise<void> {
    return this.changes.add(() => this.fade(change, seconds, ease));
  }

  private async fade(change: () => unknown, seconds: number, ease: EasingName | Easing): Promise<void> {
    const covers = [this.cover(1)];
    // What can't be seen can't be touched.
    covers[0]?.attach(Shield);
    try {
      change();
      await this.wait(0);
      await this.wait(pictures.ready());
      const after = this.cover(2);
      covers.push(after);
      after.opacity = 0;
      await tween(after).to(seconds, { opacity: 255 }, ease).done;
    } finally {
      for (const cover of covers) cover.destroy();
    }
  }
  /** Shows right above the scene what that looks like now. */
  private cover(above: number): Node {
    const { parent, index } = this.scene;
    if (!parent) throw new Error('A scene without a parent has no room above it');
    const snapshot = made(Snapshot, parent, 'renderCover', index + above);
    snapshot.take(this.scene);
    return snapshot.node;
  }
}
register({ '316_TransitionEffect': TransitionEffect });
