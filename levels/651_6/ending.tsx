/*
 * Builds the closing party as one node that starts inactive: six witnesses and the dowager, all
 * with icing round their mouths, behind a table with the bare cake stand. The eight gifts come
 * from GIFTS through is(), so they look here just as they did when they were exposed, four on each
 * side of the stand.
 */
import { Figure, Room, Thing, Worn } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { banquet, frosting, stand } from './drawings';
import { GIFTS } from './gifts';

const Mouth = () => (
  <Sprite picture={frosting} x={2} y={12} scale={1.7}>
    <Worn on="face" />
  </Sprite>
);
/**
 * Who, x and y. The sign of x also picks the mood: grandpa at -200 is shy, the neighbour at 200
 * smug.
 */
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
    <Thing of="throne" y={-150} scale={1.55} />
    <Figure
      name="dowager"
      who="granny"
      costume="palace"
      look={{ hat: 'crown', dyes: { main: 'wine', legs: 'gold', second: 'cream', trim: 'gold' } }}
      pose="sitGasp"
      mood="shocked"
      y={-86}
      scale={1.36}
    >
      <Mouth />
    </Figure>
    <Sprite picture={banquet} y={-160} />
    {GIFTS.map(({ is }, i) => (
      <node x={(i < 4 ? -276 : 276) + (i % 2 ? 36 : -36)} y={i % 4 < 2 ? -206 : -296} scale={0.38}>
        {is()}
      </node>
    ))}
    <Sprite picture={stand} y={-330} scale={1.55} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
