import { Thing } from 'art/components/Thing';
import type { Tone } from 'art/palette';
import { Component, type Node, tween } from 'engine';
import { write } from 'kits/story/write';
import { Comes } from './Comes';
import { type Sum, written } from './sums';

/** What a gate does, and what is to be seen on it. */
export interface Offer extends Sum {
  readonly tone?: Tone;
  /** A picture, by its name among the plate's signs; without one the sum is written on the gate. */
  readonly sign?: string;
  /** Words below it. */
  readonly name?: string;
}
export type Side = 'left' | 'right';

/** Two gates that come down the road side by side. */
export class GatePlate extends Component {
  private offers: Readonly<Record<Side, Offer>> | null = null;

  gate(side: Side): Node {
    return this.node.at(side === 'left' ? 'item1' : 'item2');
  }
  offerOn(side: Side): Offer {
    if (!this.offers) throw new Error('The gates offer nothing yet');
    return this.offers[side];
  }

  /** Comes with these gates; settles when they reach the hero. */
  async come(left: Offer, right: Offer, seconds: number): Promise<void> {
    this.offers = { left, right };
    for (const side of ['left', 'right'] as const) this.dress(this.gate(side), this.offers[side]);
    await this.node.the(Comes).come(seconds);
  }
  /** Goes by, and is soon not to be seen any more. */
  async leave(): Promise<void> {
    await tween(this.node).to(0.5, { opacity: 0 }).done;
  }

  private dress(gate: Node, { sign, name = '', tone = 'blue', ...sum }: Offer): void {
    gate.at('frame').the(Thing).tone = tone;
    write(gate.at('lbl'), sign ? '' : written(sum));
    write(gate.at('name'), name);
    const signs = this.node.at('signs');
    const icon = gate.at('icon');
    for (const old of icon.children.slice()) signs.add(old);
    if (sign) icon.add(signs.at(sign));
  }
}
