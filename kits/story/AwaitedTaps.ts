import { game, type Node } from 'engine';
import { isDecided } from 'services';
import type { StoryLevel } from './StoryLevel';
import { onTap } from './taps';
import { write } from './write';

/** The taps that a level waits for. */
export class AwaitedTaps {
  /** Stops whoever waits for a tap there, as long as somebody does. */
  private readonly stops = new Map<Node, () => void>();

  constructor(private readonly level: StoryLevel) {}

  get places(): readonly Node[] {
    return [...this.stops.keys()];
  }

  /** Settles at a tap on one of these. */
  on(nodes: readonly Node[]): Promise<Node> {
    return new Promise((resolve) => {
      const stops = nodes.map((node) => {
        this.stops.get(node)?.();
        const stopHearing = onTap(node, this.level, () => {
          for (const stop of stops) stop();
          this.level.tellPanel('CLOSEGUIDE');
          resolve(node);
        });
        const stop = (): void => {
          stopHearing();
          if (this.stops.get(node) === stop) this.stops.delete(node);
        };
        this.stops.set(node, stop);
        return stop;
      });
    });
  }
  /** The same for the buttons below a node, which are there only meanwhile; with words they get these. */
  async onButtons(holder: Node, words?: readonly string[]): Promise<number> {
    const { level } = this;
    // Another move may have decided it while the question was still being said: nobody is asked any more.
    if (isDecided(level.node)) return new Promise(() => {});
    const all = holder.children.filter((child) => !child.isMade);
    if (words) for (const [i, button] of all.entries()) write(button, words[i] ?? '');
    const hide = (): void => {
      holder.active = false;
    };
    holder.active = true;
    // Whoever still taps what has led to the question doesn't answer it.
    game.touches.ignoreImpatience();
    // Time may run out before somebody answers: then no question is left over in the picture of the loss.
    level.node.onNext('decided', hide, level);
    const chosen = await this.on(all);
    level.node.off('decided', hide, level);
    hide();
    return all.indexOf(chosen);
  }
}
