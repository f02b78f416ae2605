/** What both have got, in the same order on both sides: nobody shall say that it isn't fair. */
import { Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { type LevelTargetEffect, LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { Reaction } from 'kits/story/cues';
import * as art from './drawings';

interface Plan {
  name: string;
  side: number;
  x: number;
  y?: number;
  effect: LevelTargetEffect;
  /** As it was, after one bamboo, and after one too many. */
  looks: readonly Markup[];
  /** What the first bamboo changes beside its look. */
  does?: Reaction;
}
const Possession = ({ name, side, x, y = -366, effect, looks, does = [] }: Plan): Markup => (
  <node name={name} x={x} y={y} scale={1.1}>
    <LevelTargetItem id={side} effectType={effect} takes={2} does={does} />
    {looks.map((look) => (
      <node>{look}</node>
    ))}
    <node name="rect" y={52} width={108} height={120} />
  </node>
);

const Pet = ({ of }: { of: 'hen' | 'duck' }): readonly Markup[] => [
  <Thing name={of} of={of} look="sits" scale={0.92} />,
  [<Sprite picture={art.stilts} />, <Thing of={of} look="flies" y={66} scale={0.92} />],
  <Sprite picture={art.highStilts} />,
];
/** On stilts it can still be given something: that reaches from their feet to its comb. */
const rises = (name: string): Reaction => [{ who: `${name}/rect`, to: { y: 92, height: 200 }, seconds: 0 }];
const SEAT = [art.stone, art.stool, art.throne];
const WATER = [art.dry, art.drips, art.fountain];

export const Possessions = ({ side, names, pet }: { side: number; names: readonly [string, string, string]; pet: 'hen' | 'duck' }): Markup => {
  const way = side ? 1 : -1;
  return [
    <Possession name={names[0]} side={side} x={296 * way} y={-340} effect="jellyCurve" looks={Pet({ of: pet })} does={rises(names[0])} />,
    <Possession name={names[1]} side={side} x={182 * way} effect="fade" looks={WATER.map((picture) => <Sprite picture={picture} />)} />,
    <Possession name={names[2]} side={side} x={70 * way} y={-346} effect="fill" looks={SEAT.map((picture) => <Sprite picture={picture} />)} />,
  ];
};
