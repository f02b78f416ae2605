import { Figure, Nature, Prop, Thing } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { ClipPlayer, Particles, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { drop, guard, springBack, springFront, springRim, wishes } from './drawings';

const steam = { amount: 12, streams: true, life: [2, 3.4], speed: [30, 80], spread: 30, area: [270, 20], size: [40, 90], grows: 1.8 } as const;

const Parents = () => (
  <>
    <Figure
      name="bather"
      who="father"
      look={{ hat: 'straw', outfit: 'seaside', dyes: { main: 'orange', second: 'white', trim: 'yellow' } }}
      mood="love"
      pose="soak"
      x={-100}
      y={-80}
    />
    <Figure
      name="bather2"
      who="mother"
      look={{ hat: 'beanie', outfit: 'coat', dyes: { main: 'sky', second: 'white', trim: 'red' } }}
      mood="love"
      pose="soak"
      facing="left"
      x={100}
      y={-84}
    />
  </>
);

/** Water to sit in, snow to look at. Somebody has to mind the luggage: why not a crab? */
export const Spring = () => (
  <>
    <Nature land="snow" light="morning" />
    <Thing of="palmTree" x={-286} y={-70} />
    <node y={276}>
      <ClipPlayer usual="float" auto />
      <Sprite picture={wishes.beach} x={-84} scale={1.35} />
      <Sprite picture={wishes.peak} x={84} scale={1.35} />
      <Prop of="red-heart" isCentred size={78} y={-4} />
    </node>
    <node y={-150} scale={1.06}>
      <Sprite picture={springBack} />
      <Particles of={steam} opacity={90} y={20} />
      <Parents />
      <Sprite picture={springFront} />
      <Thing of="rubberDuck" x={-196} y={-64} scale={0.9} />
      <Figure
        name="swimmer"
        who="girl"
        look={{ extras: ['swimRing'] }}
        mood="laughing"
        pose="splash"
        shadow={false}
        active={false}
        y={-104}
        scale={0.84}
      />
      <node name="splash" active={false} y={-30}>
        <Confetti amount={40} of={[drop]} />
      </node>
      <Sprite picture={springRim} />
    </node>
    <Thing of="kettle" x={-196} y={-412} scale={0.9} />
    <Thing name="case" of="suitcase" x={-24} y={-430} scale={1.1} />
    <Thing of="suitcase" tone="coral" x={150} y={-424} scale={0.92} />
    <Sprite name="guard" picture={guard} x={-24} y={-322} scale={0.9} />
    <Prop of="snowman-without-snow" size={104} x={152} y={-334} />
    <node name="poster" y={-100} width={532} height={530} />
    <Figure name="girl" who="girl" costume="coat" look={{ hat: null }} mood="crying" pose="shrug" x={268} y={-420} scale={0.8}>
      <node name="mouth" x={-84} y={120} />
    </Figure>
    <PanelBar />
  </>
);
