import { Figure, Thing, Within } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { Sage } from './sages';

/** Those who have read the sign. */
const ROW = [
  ['straw', 'shocked'],
  ['official', 'crying'],
  ['kerchief', 'puzzled'],
  ['toque', 'furious'],
  ['halo', 'weepy'],
  ['party', 'dizzy'],
  ['shower', 'bored'],
] as const;

/** It would have been free, and only he on the fish hasn't looked up yet. */
export const Shore = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.painting} y={-265} scaleX={1.1} scaleY={2.1} />
    <Sprite picture={art.poster} y={478} />
    {ROW.map(([hat, mood], i) => (
      <Sage hat={hat} mood={mood} x={-286 + i * 94} y={88} scale={0.62} />
    ))}
    <Sprite picture={art.fish} x={-132} y={-312} scale={1.5} />
    <Sage hat="emperor" mood="smug" pose="crossLegged" x={-132} y={-232} scale={1.12} shadow={false} />
    <Thing name="boat" of="rowboat" x={222} y={-376} scale={1.02}>
      <Within>
        <Figure who="granny" mood="smug" hold={{ R: 'sunflower' }} y={14} scale={0.8} />
      </Within>
    </Thing>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
