import { Figure, Nature, Thing } from 'art/components';
import { extra } from 'art/crowd';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { PANDA } from './visitors';

/** What follows a wrong verdict, by the visitor that it was about. */
export const Regret = (): Markup => (
  <node name="lost" active={false}>
    <Nature land="forest" light="evening" />
    <node name="0">
      {[0, 1, 2, 3, 4, 5].map((i) => (
        <Figure
          who={extra(i + 3, { age: 'adult', outfit: 'suit' })}
          look={{ sewn: [art.HOOD_REAL] }}
          mood="sleepy"
          pose="carry"
          hold={{}}
          x={-264 + i * 100}
          y={-150 - (i % 2) * 150}
          scale={0.9}
        />
      ))}
      <Thing of="pillow" x={-60} y={-360} scale={1.6} />
    </node>
    <node name="1">
      {[0, 1, 2, 3, 4, 5].map((i) => (
        <Figure who="neighbour" look={{ sewn: [art.HOOD_REAL] }} mood="happy" move="plaza" x={-270 + i * 108} y={-120 - (i % 2) * 190} scale={0.9} />
      ))}
      <Thing of="speakerBox" look="booming" y={-420} scale={1.3} />
    </node>
    <node name="2">
      <Sprite picture={art.badge} y={210} scale={2.2} />
      <Thing of="suitcase" look="bursting" x={60} y={-260} scale={1.4} />
      <Figure who="girl" mood="crying" costume="guard" look={{ hat: 'police' }} x={-150} y={-330} scale={1.1} />
    </node>
  </node>
);

/** She has clocked in, and that was all for today. */
export const Asleep = (): Markup => (
  <node name="end" active={false}>
    <Nature land="forest" light="day" />
    <Sprite picture={art.grove} y={160} />
    <Sprite picture={art.onDuty} y={476} scale={1.1} />
    <Sprite picture={art.rock} y={-330} scale={1.36} />
    <Figure who="heroine" look={{ ...PANDA, sewn: [...PANDA.sewn, ...art.LIMBS] }} mood="asleep" pose="crossLegged" x={10} y={-232} scale={1.6} />
    <Figure who="girl" mood="love" costume="guard" look={{ hat: 'police' }} pose="hush" x={-272} y={-420} scale={0.86} />
    <Figure who="guard" mood="shocked" hold="dumpling" x={276} y={-420} scaleX={-0.84} scaleY={0.84} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
