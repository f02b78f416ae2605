/*
 * Lets the actors on the start screen act in turn every 3.5 seconds, and answer with a line and a
 * move when touched. Both ways end in `act`, which moves the shared `turn` on.
 */
import { Figure } from 'art/components/Figure';
import type { MoveName } from 'art/figure';
import { Component, game, type Node } from 'engine';
import { type Line, voicesOf } from 'kits/story/lines';
import { Speech } from 'kits/story/Speech';
import { lines } from './lines';

/** What each of them likes to do. */
const ACTS: Readonly<Record<string, readonly MoveName[]>> = {
  boss: ['laugh', 'stomp'],
  granny: ['disco', 'wave'],
  heroine: ['wave', 'groove'],
  boy: ['jump', 'disco'],
  ghost: ['shiver', 'laugh'],
};

/** Actors who wait for their play: now and then one of them does something, and whoever is poked has a word to say. */
export class Troupe extends Component {
  /**
   * Picks the actor, the move and the line by remainder. With five actors, turn 5 is the first
   * one's again, now with move 5 % 2 = 1.
   */
  private turn = 0;

  override load(): void {
    void game.audio.load('troupe', voicesOf(...Object.values(lines)));
    for (const actor of this.actors) actor.on('touchEnd', () => this.answer(actor), this);
  }
  override enable(): void {
    this.every(this.actNext, 3.5);
  }

  private get actors(): readonly Node[] {
    return this.node.children.filter((child) => child.get(Figure));
  }
  /**
   * An arrow function, so that it keeps `this` when handed to the timer.
   */
  private readonly actNext = (): void => {
    const { actors } = this;
    const actor = actors[this.turn % actors.length];
    if (actor) this.act(actor);
  };
  private act(actor: Node): void {
    const acts = ACTS[actor.name] ?? [];
    const move = acts[this.turn++ % acts.length];
    if (move) void actor.the(Figure).play(move, { once: true });
  }
  private answer(actor: Node): void {
    const said: readonly Line[] = lines[actor.name as keyof typeof lines];
    // Read before `act` raises the turn, so line and move share one number.
    const line = said[this.turn % said.length];
    if (line) void this.node.the(Speech).say(actor, line);
    this.act(actor);
  }
}
