import { distance, game, type Node, type Touch } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { isDecided } from 'services';
import { Guide } from './Guide';
import { inputOf } from './InputGate';
import type { StoryLevel } from './StoryLevel';
import { onTap } from './taps';
import { write } from './write';

/** Canvas units. Whoever slides off an answer no further than this has thought better of it. */
const CARRIED = 200;
/** Canvas units. What is so wide has several things in it. */
const HOLDER = 300;

/** The taps that a level waits for. */
export class AwaitedTaps {
  /** Where somebody waits for a tap: what it does, and how the waiting ends without one. */
  private readonly waits = new Map<Node, { readonly tap: () => void; readonly stop: () => void; readonly isOnly: boolean }>();

  constructor(private readonly level: StoryLevel) {}

  get places(): readonly Node[] {
    return [...this.waits.keys()];
  }

  /** Is a tap on that one awaited, and no choice? What stands out for a tap always wants one. */
  want(thing: Node): boolean {
    const { lineage } = thing;
    const wait = lineage.map((one) => this.waits.get(one)).find((one) => one);
    if (wait) return wait.isOnly;
    // The rim may be that of a picture in it.
    const rimmed = thing.width < HOLDER ? thing.all(StandsOut) : [];
    return [...rimmed, ...lineage.map((one) => one.get(StandsOut))].some((rim) => rim?.isRunning);
  }

  /** Settles at a tap on one of these. Several are a choice, unless all mean the same. */
  on(nodes: readonly Node[], isChoice = nodes.length > 1): Promise<Node> {
    return new Promise((resolve) => {
      const waits = nodes.map((node) => {
        this.waits.get(node)?.stop();
        const tap = (): void => {
          for (const { stop } of waits) stop();
          this.level.tellPanel('CLOSEGUIDE');
          resolve(node);
        };
        const stopHearing = onTap(node, this.level, tap);
        const stop = (): void => {
          stopHearing();
          if (this.waits.get(node) === wait) this.waits.delete(node);
        };
        const wait = { tap, stop, isOnly: !isChoice };
        this.waits.set(node, wait);
        return wait;
      });
    });
  }
  /** Something else that was done there means the same. Was a tap awaited? */
  count(node: Node): boolean {
    const wait = this.waits.get(node);
    wait?.tap();
    return !!wait;
  }
  onGiven(button: Node, given: (answer: Node) => unknown): () => void {
    const { level } = this;
    const give = ({ current, startPoint, point, state }: Touch): void => {
      const isCarried = state === 'lifted' && inputOf(current).isOpen && distance(startPoint, point) > CARRIED;
      const answer = isCarried && level.given(current, point);
      if (answer) given(answer);
    };
    button.on('touchCancel', give, level);
    return () => button.off('touchCancel', give, level);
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
      // A finger that was there before the hand hasn't sent it away.
      level.node.the(Guide).leave(holder);
    };
    holder.active = true;
    // Whoever still taps what has led to the question doesn't answer it.
    game.touches.ignoreImpatience();
    // Time may run out before somebody answers: then no question is left over in the picture of the loss.
    level.node.onNext('decided', hide, level);
    const stops = all.map((button) => this.onGiven(button, (answer) => this.count(answer)));
    const chosen = await this.on(all);
    for (const stop of stops) stop();
    level.node.off('decided', hide, level);
    hide();
    return all.indexOf(chosen);
  }
}
