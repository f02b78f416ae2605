import { Figure, Prop, Thing } from 'art/components';
import type { MoodName } from 'art/figure';
import type { Actor } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { WASHING } from './washing';

/** Whoever stands on the lower roof, and on the higher one. */
const BELOW: readonly (readonly [who: Actor, mood: MoodName, x: number, y: number])[] = [
  ['boy', 'laughing', -292, -226],
  ['neighbour', 'shocked', -180, -226],
  ['ghost', 'crying', -56, -226],
  ['charmer', 'smug', 76, -296],
  ['father', 'scared', 196, -296],
  ['girl', 'love', 300, -296],
];
/** As on the line: four and four. */
const SAILS = [
  { x: -262, y: 490 },
  { x: -92, y: 476 },
  { x: 84, y: 476 },
  { x: 256, y: 490 },
  { x: -286, y: 334 },
  { x: -170, y: 322 },
  { x: 172, y: 322 },
  { x: 292, y: 334 },
];

/** Eight sails, and nobody at the helm. */
export const Away = (): Markup => (
  <node name="end" active={false}>
    {[-1, 0].map((i) => (
      <Sprite picture={art.town[i + 1]} x={i * art.BAY + 360} y={-190} />
    ))}
    {[-1, 0].map((i) => (
      <Sprite picture={art.clouds} x={i * art.BAY + 200} y={90} />
    ))}
    <node angle={4}>
      {[556, 394].map((y) => (
        <Sprite picture={art.cord} x={102} y={y} scale={1.3} />
      ))}
      {Object.values(WASHING).map(({ picture, sizes }, i) => (
        <Sprite picture={picture} {...SAILS[i]} angle={8} scale={sizes[1] * 1.7} />
      ))}
      <Figure who="granny" pose="hang" mood="laughing" y={14} scale={1.06} shadow={false} />
    </node>
    <Thing of="slippers" look="one" x={150} y={70} angle={40} scale={0.8} />
    {BELOW.map(([who, mood, x, y]) => (
      <Figure who={who} mood={mood} pose="wave" x={x} y={y} scale={0.6} />
    ))}
    <Prop of="leaf-fluttering-in-wind" size={60} x={-230} y={90} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
