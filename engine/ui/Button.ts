import { Component } from '../Component';
import { onTopOf } from '../fields';
import { game } from '../Game';
import { maybe } from '../link';
import type { Node } from '../Node';
import { watchPalm } from '../palm';
import { TOUCH_EVENTS, type Touch } from '../Touches';

type Give = (depth: number) => void;

/** Seconds in which it gives way, and comes back. */
const QUICK = 0.07;

/** How a button gives way under the finger, from 0 to 1. */
const WAYS = {
  shrinks: (node: Node): Give => {
    const axes = [onTopOf(node, 'scaleX'), onTopOf(node, 'scaleY')];
    return (depth) => {
      for (const add of axes) add((own) => -0.07 * own * depth);
    };
  },
  sinks: (node: Node): Give => {
    const add = onTopOf(node, 'y');
    return (depth) => add(() => -6 * depth);
  },
  stays: (): Give => () => {},
};

/** Makes a node a button: `node.on('tap', …)` hears each press that ends on it. */
export class Button extends Component {
  /** If not, it still stands in the way of what lies below. */
  interactable = true;
  press: keyof typeof WAYS = 'shrinks';
  /** What gives way; without one, the whole node. */
  face = maybe();
  /** What a tap sounds like. The engine only passes the name on, with the game-wide event "buttonSound". */
  sound = '';
  /** Its touches are heard further up too: the level takes a press of this button for a touch of its own. */
  rises = false;
  private finger: Touch | null = null;
  private endsWatch = (): void => {};
  private give: Give | null = null;
  /** How far it has given way, 0 to 1, and how far it will. */
  private depth = 0;
  private goal = 0;

  override enable(): void {
    this.node.on('touchStart', this.take, this);
    this.node.on('touchMove', this.feel, this);
    this.node.on('touchEnd', this.letGo, this);
    this.node.on('touchCancel', this.letGo, this);
  }
  override disable(): void {
    for (const type of TOUCH_EVENTS) this.node.off(type, undefined, this);
    this.forget();
    this.giveWay(0);
  }
  override update(seconds: number): void {
    const way = this.goal - this.depth;
    if (way) this.giveWay(this.depth + Math.sign(way) * Math.min(Math.abs(way), seconds / QUICK));
  }

  private giveWay(depth: number): void {
    if (depth === this.depth) return;
    if (!this.depth || !this.give) this.give = WAYS[this.press](this.face ?? this.node);
    this.depth = depth;
    this.give(depth);
  }

  private take(touch: Touch): void {
    this.keep(touch);
    if (!this.interactable) return;
    this.forget();
    this.finger = touch;
    this.goal = 1;
    this.endsWatch = watchPalm(this, touch, this.forget);
  }
  private readonly forget = (): void => {
    this.endsWatch();
    this.finger = null;
    this.goal = 0;
  };
  private feel(touch: Touch): void {
    this.keep(touch);
    if (touch === this.finger) this.goal = this.isOn(touch) ? 1 : 0;
  }
  private letGo(touch: Touch): void {
    this.keep(touch);
    if (touch !== this.finger) return;
    const isTap = this.interactable && touch.state === 'lifted' && this.isOn(touch);
    this.forget();
    if (!isTap) return;
    if (this.sound) game.events.emit('buttonSound', this.sound);
    this.node.emit('tap', touch);
  }

  private keep(touch: Touch): void {
    if (!this.rises) touch.hush();
  }
  /** Where it would be at rest: a finger on its edge must not lose it because it gives way. */
  private isOn({ point }: Touch): boolean {
    const { depth } = this;
    this.giveWay(0);
    const isOn = this.node.feels(point);
    this.giveWay(depth);
    return isOn;
  }
}
