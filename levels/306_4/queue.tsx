/*
 * Draws the crowd twice: behind the door as the fourth scene, and again, smaller, in the picture
 * that closes the level. Figures get their roll through hold, while Monster puts one beside a
 * Thing as a node of its own. The queue starts at opacity 0 and the end picture starts inactive,
 * so neither shows until something else brings it in. Within Outside the jambs come after the
 * queue, so that they overlap those who stand at its edges.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Scene } from 'kits/find/Scene';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './cabin';

/**
 * It is centred, so x and y mean its middle. Monster places it at 54, 36 within its own node, so
 * the roll grows with the body: at a scale of 1.1 the usual 60 comes out as 66.
 */
const Paper = ({ x, y, size = 60 }: { x: number; y: number; size?: number }): Markup => <Prop of="roll-of-paper" size={size} x={x} y={y} isCentred />;

/** It is no haunting: they all just need to go, and each has brought paper. */
const Monster = ({ x, y, scale = 1, children }: { x: number; y: number; scale?: number; children: Markup }): Markup => (
  <node x={x} y={y} scale={scale}>
    <ClipPlayer usual="tremble" auto />
    {children}
    <Paper x={54} y={36} />
  </node>
);
/**
 * One object serves the figures of both pictures, so they can't come to hold different things. The
 * const assertion keeps the name literal instead of widening it to string.
 */
const PAPER = { L: 'roll-of-paper' } as const;
const VAMPIRE = { hair: 'long', hairColour: 'black', skin: 'moon' } as const;

/** What is behind the door. */
export const Outside = (): Markup => (
  <Scene name="scene4">
    <Room wall="tiles" tone="lime" floor="tiles" floorTone="green" light="spooky" y={60} carpet={null} />
    <node name="queue" opacity={0}>
      <Monster x={246} y={-50} scale={1.1}>
        <Thing of="fluff" light="day" />
      </Monster>
      <Figure name="vampire2" who="heroine" costume="qipao" look={VAMPIRE} mood="weepy" pose="bursting" hold={PAPER} x={-216} y={-100} scale={1.1} />
      <Figure who="zombie" mood="shy" pose="bursting" hold={PAPER} x={-66} y={-110} scale={1.1} />
      <Monster x={226} y={-200} scale={1.2}>
        <Thing of="ragDoll" look="eerie" light="day" />
      </Monster>
      <Figure name="ghost" who="ghost" mood="shy" pose="bow" hold={PAPER} x={90} y={-200} scale={1.3} />
    </node>
    <Sprite picture={art.jamb} x={-362} />
    <Sprite picture={art.jamb} x={362} />
  </Scene>
);

/** Now he is the last one. */
export const TheEnd = (): Markup => (
  <node name="end" active={false}>
    <Room wall="tiles" tone="green" floor="tiles" floorTone="teal" light="spooky" y={270} carpet={null} />
    <Sprite picture={art.door} x={-270} y={580} scale={0.96} />
    <Sprite picture={art.busy} x={-252} y={400} />
    <Figure who="zombie" mood="laughing" pose="bursting" hold={PAPER} x={-64} y={110} scale={0.8} />
    <Figure who="heroine" costume="qipao" look={VAMPIRE} mood="winking" pose="bursting" hold={PAPER} x={46} y={104} scale={0.82} />
    <Monster x={150} y={98} scale={0.94}>
      <Thing of="fluff" light="day" />
    </Monster>
    <Monster x={256} y={90} scale={0.94}>
      <Thing of="ragDoll" look="eerie" light="day" />
    </Monster>
    <Sprite picture={art.hill} x={-196} y={-380} />
    <Figure name="last" who="boss" mood="crying" pose="bursting" x={120} y={-420} scale={1.46} />
    <Sprite picture={art.slip('8')} x={262} y={-150} scale={1.5} angle={-8} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
