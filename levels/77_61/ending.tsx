import { Figure, Nature, Thing } from 'art/components';
import { extra } from 'art/crowd';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** He wants to go home, and his own dog sells the tickets. */
export const Home = (): Markup => (
  <node name="home" active={false}>
    <Nature land="farm" light="evening" bare y={100} />
    <Sprite picture={art.neonGate} x={-60} y={20} scale={1.75} />
    {[3, 10, 17].map((seed, i) => (
      <Figure who={extra(seed, { age: 'adult' })} mood="happy" pose="wave" hold="mobile-phone" x={-292 + i * 108} y={-50} scale={0.62} />
    ))}
    <Sprite picture={art.booth} x={146} y={-330} scale={2.5} />
    <Thing name="clerk" of="dog" look="sits" x={146} y={-306} scale={1.82} />
    <Sprite picture={art.cap} x={146} y={-72} scale={2.45} />
    <Sprite picture={art.counter} x={146} y={-212} scale={2.5} />
    <Sprite picture={art.paw} x={34} y={-194} />
    <Figure name="farmer" who="father" costume="farmer" mood="weepy" pose="shrug" x={-196} y={-400} scale={1.2} />
    <Thing of="farmTool" look="hoe" x={-316} y={-400} angle={-8} scale={1.3} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
