/*
 * Builds the closing picture, which stays hidden until the controller calls `poster('dishes')`
 * after an even share. It is stacked from back to front: the sky, the rays, the clouds and the
 * rock, then the two armoured disciples, the master with the fish on his face, the dirty bowl with
 * its tools, and the foam. The node `poster` draws nothing and only spans an area of 700 by 1050.
 */
import { Figure, Nature, Worn } from 'art/components';
import { Rays } from 'art/components/ui/Rays';
import { type Markup, Particles, Sprite } from 'engine';
import * as bowl from './bowl';
import * as art from './drawings';
import { boss, brother } from './people';
import { SAGE, tools } from './wear';

/**
 * Slower, bigger and wider spread than the foam around a fighter.
 */
const foam = {
  amount: 9,
  streams: true,
  life: [2, 4],
  speed: [50, 120],
  angle: 90,
  spread: 30,
  area: [600, 300],
  size: [24, 70],
  picture: bowl.bubble,
} as const;

/** The water was shared out fairly. The bowl wasn't. */
export const Dishes = (): Markup => (
  <node name="dishes" active={false}>
    <Nature land="mountain" light="morning" bare />
    <Rays r={900} y={120} />
    <Sprite picture={art.clouds} y={20} />
    <Sprite picture={art.rock} y={30} />
    <Figure {...brother.dressed} look={brother.armour} mood="furious" pose="point" x={-238} y={-110} scale={1.34} />
    <Figure {...boss.dressed} look={boss.armour} mood="angry" pose="point" facing="left" x={238} y={-110} scale={1.46} />
    <Figure who="boy" costume="sage" look={SAGE} mood="happy" pose="cheer" y={-362} scale={1.1}>
      <Sprite picture={bowl.fishGlad} y={-90} scale={0.5} angle={12}>
        <Worn on="face" />
      </Sprite>
    </Figure>
    <Sprite picture={bowl.dirty} y={20} scale={1.15} />
    <Sprite picture={tools.sponge} x={-64} y={190} scale={1.15} angle={-14} />
    <Sprite picture={tools.brush} x={66} y={200} scale={1.15} angle={14} />
    <node y={-100}>
      <Particles of={foam} />
    </node>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
