import { Thing } from 'art/components/Thing';
import type { Tone } from 'art/palette';
import { Component, type Node, playClip, tween } from 'engine';
import type { Reaction } from 'kits/story/cues';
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
  /** What happens to a hero who takes it, beside the sum. */
  readonly becomes?: Reaction;
}
export const SIDES = ['left', 'right'] as const;
export type Side = (typeof SIDES)[number];
export type Offers = Readonly<Record<Side, Offer>>;

/** Where the picture of a gate has its middle. */
const MIDDLE = 150;
const ABOVE_NAME = 182;

/** Two gates that come down the road side by side. */
export class GatePlate extends Component {
  private offers: Offers | null = null;

  gate(side: Side): Node {
    return this.node.at(side === 'left' ? 'item1' : 'item2');
  }

  /** Comes with these gates; settles when they reach the hero. */
  async come(offers: Offers, seconds: number): Promise<void> {
    this.offers = offers;
    for (const side of SIDES) this.dress(this.gate(side), offers[side]);
    await this.node.the(Comes).come(seconds);
  }
  /** The hero goes through this one, and the other one is spent. */
  take(side: Side): Offer {
    if (!this.offers) throw new Error('The gates offer nothing yet');
    this.gate(side === 'left' ? 'right' : 'left')
      .at('frame')
      .the(Thing).look = 'spent';
    void playClip(this.gate(side), 'beat');
    return this.offers[side];
  }
  /** Goes by, and is soon not to be seen any more. */
  async leave(): Promise<void> {
    await tween(this.node).to(0.5, { opacity: 0 }).done;
  }

  private dress(gate: Node, { sign, name = '', tone = 'blue', ...sum }: Offer): void {
    Object.assign(gate.at('frame').the(Thing), { look: 'good', tone });
    write(gate.at('lbl'), sign ? '' : written(sum));
    write(gate.at('name'), name);
    const signs = this.node.at('signs');
    const icon = gate.at('icon');
    icon.y = name ? ABOVE_NAME : MIDDLE;
    for (const old of icon.children.slice()) signs.add(old);
    if (sign) icon.add(signs.at(sign));
  }
}
