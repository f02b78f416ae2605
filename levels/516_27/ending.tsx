import { Figure, Nature, Thing, Within } from 'art/components';
import { held } from 'art/figure';
import { type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import * as looks from './looks';

/** Somebody who can't sleep, in a bed on the hill. */
export const Bed = ({ name, ...place }: { name: string; x: number; y: number; scale: number }): Markup => (
  <Thing of="bedcover" {...place}>
    <Within>
      <Figure name={name} who="father" costume="pyjamas" mood="scared" y={50} />
    </Within>
  </Thing>
);

/** The night shift, changed: one has his hair done, the other one howls. */
export const End = (): Markup => (
  <node name="end" active={false}>
    <Nature land="farm" light="night" y={60} bare />
    <Sprite picture={art.moon} x={170} y={290} scale={1.25} />
    <Sprite picture={art.hill} y={50} />
    <Bed name="sleeper" x={2} y={-10} scale={0.66} />
    <Sprite picture={art.rock} x={206} y={-330} />
    <Figure
      name="howler"
      who="mother"
      look={{ ...looks.SHEEP, ...looks.DARK, ...looks.LEATHER }}
      mood="smug"
      pose="hips"
      x={206}
      y={-336}
      scale={1.5}
    />
    <Sprite name="howl" picture={art.howl} x={160} y={420} active={false} />
    <Sprite picture={art.stand} x={-330} y={-330} scale={1.44} />
    <Thing of="armchair" tone="pink" x={-190} y={-340} scale={1.3}>
      <Figure
        name="permed"
        who="guard"
        look={{ ...looks.WOLF, ...looks.WOOLLY, ...looks.HOOFED, ...looks.ROLLED, hold: { both: held('newspaper', 132) } }}
        mood="love"
        pose="sit"
        y={10}
        scale={1.15}
      >
        <BubbleAt place="end/spoken" />
      </Figure>
    </Thing>
    <Sprite picture={art.dome} x={-190} y={210} scale={1.36} />
    {[-270, -10, 262].map((x) => (
      <Thing of="sheep" look="sleeps" light="day" x={x} y={-430} scale={1.05} />
    ))}
    {/* Beside his curls it would hang above the bed. */}
    <node name="spoken" x={-200} y={-500} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);

/** Neither fish nor fowl: back into the queue. */
export const Queue = (): Markup => (
  <node name="queue" active={false}>
    <Nature land="farm" light="night" bare />
    <Bed name="counter" x={0} y={40} scale={0.6} />
    <Figure name="half" who="guard" look={looks.HALF_WOLF} mood="sad" x={-170} y={-300} scale={1.3} />
    <Figure name="other" who="mother" look={looks.HALF_SHEEP} mood="bored" x={170} y={-300} scale={1.3} />
    <Thing of="hurdle" x={20} y={-500} scale={1.4} />
    <Thing of="sheep" look="sits" light="day" x={-250} y={-570} scale={1.25} />
    <PanelBar />
  </node>
);
