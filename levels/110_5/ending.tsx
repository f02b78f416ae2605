import { Figure, Nature, Prop, Thing } from 'art/components';
import { Particles, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { springBack, springFront } from './drawings';

const steam = { amount: 10, streams: true, life: [2, 3.4], speed: [30, 80], spread: 30, area: [260, 20], size: [60, 120], grows: 1.8 } as const;

/** Water to sit in, snow to look at; and somebody has to mind the luggage. */
export const Spring = () => (
  <>
    <Nature land="snow" light="morning" />
    <PanelBar />
    <node x={-52} y={-110} scale={0.92}>
      <Sprite picture={springBack} />
      <Particles of={steam} opacity={130} y={20} />
      <Figure
        who="father"
        look={{ hat: 'straw', outfit: 'seaside', dyes: { main: 'orange', second: 'white', trim: 'yellow' } }}
        mood="love"
        pose="kneel"
        x={-130}
        y={-96}
      />
      <Figure
        who="mother"
        look={{ hat: 'beanie', outfit: 'coat', dyes: { main: 'sky', second: 'white', trim: 'red' } }}
        mood="love"
        pose="kneel"
        x={0}
        y={-96}
      />
      <Sprite picture={springFront} />
      <node x={-236} y={-40}>
        <Thing of="rubberDuck" scale={1.25} />
        <Prop of="crab" size={68} x={-40} y={70} />
        <Prop of="snowman-without-snow" size={76} x={28} y={56} />
      </node>
    </node>
    <Thing of="suitcase" x={126} y={-462} scale={0.92} />
    <Thing of="suitcase" tone="coral" x={274} y={-462} scale={0.92} />
    <Figure name="girl" who="girl" costume="coat" look={{ hat: null }} mood="crying" pose="shrug" x={212} y={-366} scale={0.9} />
  </>
);
