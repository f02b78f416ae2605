import { Figure, Nature, Prop, Thing } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { Particles, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { drop, guard, ripple, sign, spring, springRim } from './drawings';

/**
 * Broader and slower than the steam in scene.tsx: an area 270 wide against 60, and a life of 2 to
 * 3.4 against 0.8 to 1.4.
 */
const steam = { amount: 12, streams: true, life: [2, 3.4], speed: [30, 80], spread: 30, area: [270, 20], size: [40, 90], grows: 1.8 } as const;

/**
 * The two mirror each other about x 0, at -186 and 186, with the same height and scale, so move
 * them together. Each ripple lies 114 above the origin of its figure and 6 nearer the middle. The
 * names differ from `father` and `mother` in scene.tsx, whose figures belong to the same tree.
 */
const Parents = () => (
  <>
    <Figure
      name="bather"
      who="father"
      look={{ hat: 'straw', outfit: 'seaside', dyes: { main: 'orange', second: 'white', trim: 'yellow' } }}
      mood="love"
      pose="soak"
      x={-186}
      y={-84}
      scale={1.16}
    />
    <Sprite picture={ripple} x={-180} y={30} scale={1.1} />
    <Figure
      name="bather2"
      who="mother"
      look={{ hat: 'beanie', outfit: 'coat', dyes: { main: 'sky', second: 'white', trim: 'red' } }}
      mood="love"
      pose="soak"
      facing="left"
      x={186}
      y={-84}
      scale={1.16}
    />
    <Sprite picture={ripple} x={180} y={30} scale={1.1} />
  </>
);

/** Water to sit in, snow to look at. Somebody has to mind the luggage: why not a crab? */
export const Spring = () => (
  <>
    <Nature land="snow" light="morning" />
    <Thing of="palmTree" x={-300} y={60} />
    <Sprite picture={sign} y={462} />
    <Sprite picture={spring} y={-10} />
    <Particles of={steam} opacity={90} y={60} />
    <Parents />
    <Thing of="rubberDuck" x={-262} y={-96} scale={0.9} />
    <node name="swimmer" active={false} y={-110}>
      <Figure who="girl" look={{ extras: ['swimRing'] }} mood="laughing" pose="splash" shadow={false} />
      <Sprite picture={ripple} y={40} scaleY={0.6} />
    </node>
    <node name="splash" active={false} y={-60}>
      <Confetti amount={40} of={[drop]} />
    </node>
    <Sprite picture={springRim} y={-10} />
    <Thing of="kettle" x={-262} y={-436} />
    <Thing name="case" of="suitcase" x={-80} y={-440} scale={1.1} />
    <Thing of="suitcase" tone="coral" x={84} y={-440} scale={1.1} />
    <Sprite name="guard" picture={guard} y={-346} scale={1.4} />
    <Prop name="stand-in" of="snowman-without-snow" size={150} x={264} y={-440} active={false} />
    <node name="poster" y={85} width={700} height={1050} />
    <Figure name="girl" who="girl" costume="coat" look={{ hat: null }} mood="crying" pose="shrug" x={262} y={-436} scale={0.8}>
      <node name="mouth" x={-84} y={120} />
    </Figure>
    <PanelBar />
  </>
);
