import { Figure, Room, Thing, Worn } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { frosting, stand, table } from './drawings';
import { GIFTS } from './gifts';

const Mouth = () => (
  <Sprite picture={frosting} x={2} y={15}>
    <Worn on="face" />
  </Sprite>
);
const WITNESSES = [
  ['grandpa', -200, 40],
  ['neighbour', 200, 50],
  ['guard', -312, 30],
  ['heroine', 312, 20],
  ['father', -262, -230],
  ['boss', 264, -210],
] as const;

/** Eight fakes, and the only thing that was certainly genuine. */
export const Birthday = (): Markup => (
  <node name="end" active={false}>
    <Room wall="lattice" floor="carpet" light="evening" y={120} />
    {WITNESSES.map(([who, x, y]) => (
      <Figure
        who={who}
        costume={who === 'neighbour' || who === 'heroine' ? 'palace' : 'official'}
        mood={x < 0 ? 'shy' : 'smug'}
        listens={false}
        x={x}
        y={y}
        scale={0.96}
      >
        <Mouth />
      </Figure>
    ))}
    <Thing of="throne" y={-110} scale={1.55} />
    <Figure
      name="dowager"
      who="granny"
      costume="palace"
      look={{ hat: 'crown', dyes: { main: 'wine', legs: 'gold', second: 'cream', trim: 'gold' } }}
      pose="sitGasp"
      mood="shocked"
      y={-50}
      scale={1.32}
    >
      <Mouth />
    </Figure>
    <Sprite picture={table} y={-196} />
    <Sprite picture={stand} y={-206} />
    {GIFTS.map(({ is }, i) => (
      <node x={(i < 4 ? -312 : 102) + (i % 4) * 70} y={-206 - (i % 2) * 26} scale={0.42}>
        {is()}
      </node>
    ))}
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
