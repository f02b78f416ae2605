import { Figure } from 'art/components/Figure';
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
  /** Words above it. */
  readonly name?: string;
  /** Stands on top of the gate and tells whose it is; also one of the signs. */
  readonly crest?: string;
  /** What happens to a hero who takes it, beside the sum. */
  readonly becomes?: Reaction;
}
export const SIDES = ['left', 'right'] as const;
export type Side = (typeof SIDES)[number];
export interface Offers extends Readonly<Record<Side, Offer>> {
  /** There is a free way between the gates, so wide to either side of the middle. */
  readonly between?: number;
}

/** Where the picture of a gate has its middle; a name stands above it, where no hero hides it. */
const MIDDLE = 150;
const BELOW_NAME = 122;

/** Two gates that come down the road side by side. */
export class GatePlate extends Component {
  /** There is something on it that is worth looking at, even when it has arrived. */
  stays = false;
  private offers: Offers | null = null;
  private between = 0;

  /** Whoever is to be seen on a gate is a picture, and keeps the face that tells what one gets there. */
  override load(): void {
    for (const one of this.node.all(Figure)) Object.assign(one, { heeds: false, listens: false });
  }

  gate(side: Side): Node {
    return this.node.at(side === 'left' ? 'item1' : 'item2');
  }

  /** Comes with these gates; settles when they reach the hero. */
  async come(offers: Offers, seconds: number): Promise<void> {
    this.offers = offers;
    for (const side of SIDES) this.strip(this.gate(side));
    for (const side of SIDES) this.dress(this.gate(side), offers[side]);
    this.part(offers.between ?? 0);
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
    if (!this.stays) await tween(this.node).to(0.5, { opacity: 0 }).done;
  }

  private part(between: number): void {
    this.gate('left').x -= between - this.between;
    this.gate('right').x += between - this.between;
    this.between = between;
  }
  private dress(gate: Node, { sign, name = '', crest, tone = 'blue', ...sum }: Offer): void {
    Object.assign(gate.at('frame').the(Thing), { look: 'good', tone });
    write(gate.at('lbl'), sign ? '' : written(sum));
    write(gate.at('name'), name);
    gate.at('icon').y = name ? BELOW_NAME : MIDDLE;
    const signs = this.node.at('signs');
    if (sign) gate.at('icon').add(signs.at(sign));
    if (crest) gate.at('crest').add(signs.at(crest));
  }
  private strip(gate: Node): void {
    for (const place of ['icon', 'crest']) for (const sign of gate.at(place).children.slice()) this.node.at('signs').add(sign);
  }
}
