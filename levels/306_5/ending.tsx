/*
 * Builds the closing picture as one node, which starts inactive and is brought up by the
 * controller as its `ending` poster. `seller` and `soldOut` are the names its last cues call: he
 * speaks and takes the money bag, then the sold-out sign, inactive until then, pops in. The order
 * of the children is their depth: the pig sits between the ring and the front of the ring, and the
 * foam comes after the sofa and all that is on it.
 */
import { Figure, Nature, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as ice from './ice';
import { COTTON_WOOL } from './people';
import * as pool from './pool';
import * as truth from './truth';

/**
 * Place, angle and scale go to the outer node, where the float clip plays, so the children drift
 * as one. They keep their own places around it: the seller's y of 96 comes to -174 in the scene.
 */
const Drifting = ({ children, ...node }: { x: number; y: number; angle?: number; scale?: number; children: Markup }): Markup => (
  <node {...node}>
    <ClipPlayer usual="float" auto />
    {children}
  </node>
);

/** The South Pole is a swimming pool now, and he still sells the tickets. */
export const Pool = (): Markup => (
  <node name="ending" active={false}>
    <Nature land="beach" light="day" y={200} bare />
    <Thing of="palmTree" x={-310} y={200} scale={1.25} />
    <Thing of="palmTree" x={330} y={210} scale={1.2} />
    <Sprite picture={pool.water} y={60} />
    <Figure who="guard" look={{ hat: null }} hold={{ R: 'loudhailer' }} mood="happy" x={-266} y={206} scale={0.8} />
    <Sprite picture={truth.penguinSuit} x={-266} y={204} scale={0.82} />
    <Figure
      name="jumper"
      who="heroine"
      costume="fur"
      look={{ hat: 'beanie', extras: ['shades'] }}
      mood="laughing"
      pose="jump"
      x={248}
      y={170}
      scale={0.86}
      shadow={false}
    />
    <Drifting x={0} y={-270}>
      <Sprite picture={ice.iceSofa} scale={1.5} />
      <Figure
        name="seller"
        who="father"
        costume="swim"
        look={{ ...COTTON_WOOL, dyes: { main: 'red' } }}
        mood="laughing"
        pose="sitCheer"
        hold={{ R: 'admission-tickets' }}
        x={0}
        y={96}
        scale={1.5}
        shadow={false}
      />
      <Sprite picture={pool.price} x={196} y={150} angle={-6} />
      <Sprite name="soldOut" picture={pool.soldOut} x={204} y={108} angle={-12} scale={0.9} active={false} />
      <Sprite picture={pool.foam} />
    </Drifting>
    <Drifting x={-262} y={-330} angle={-8}>
      <Sprite picture={pool.ring} scale={1.1} />
      <Thing of="pig" look="sits" scale={0.9} y={20} />
      <Sprite picture={pool.ringFront} scale={1.1} />
    </Drifting>
    <Drifting x={264} y={-340} angle={6}>
      <Sprite picture={pool.ring} scale={1.1} />
      <Thing of="penguin" look="sits" scale={0.8} y={10} />
      <Sprite picture={pool.ringFront} scale={1.1} />
    </Drifting>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
