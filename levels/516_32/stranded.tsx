import { Figure, Thing } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { type Markup, Shape, Sprite } from 'engine';
import * as art from './drawings';

/** Both planes are gone. Who never sleeps is asleep, and who is in bed by nine is not. */
export const Stranded = (): Markup => (
  <node name="lost" active={false}>
    <Sprite picture={art.emptyHall} />
    <Shape y={-900} width={720} height={2030} anchorY={0} color={colour(TONES.ink.deep)} opacity={130} />
    <node y={396}>
      <Sprite picture={art.board} />
      <Sprite picture={art.gone} />
    </node>
    <Thing of="suitcase" look="bursting" x={-210} y={-200} scale={1.4} />
    <Thing of="suitcase" look="bursting" tone="coral" x={220} y={-200} scale={1.4} />
    <Figure
      who="granny"
      costume="hoodie"
      look={{ extras: ['glasses'], shoes: 'sneaker' }}
      mood="asleep"
      pose="sitFloor"
      x={-150}
      y={-440}
      angle={-10}
      scale={1.7}
    />
    <Figure who="heroine" costume="pyjamas" look={{ hair: 'bun' }} mood="bored" pose="sitFloor" x={150} y={-450} scale={1.7} />
    <Thing of="cat" look="sleeps" x={-20} y={-570} scale={1.2} />
  </node>
);
