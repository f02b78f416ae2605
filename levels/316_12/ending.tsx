import { Figure, Prop, Room, Thing } from 'art/components';
import { extra } from 'art/crowd';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** They are still at it, and somebody lives on that. */
export const Show = (): Markup => (
  <node name="end" active={false}>
    <Room wall="panels" tone="red" floor="planks" light="evening" y={160} carpet={null} />
    <Sprite picture={art.sign} y={610} scale={1.2} />
    <Figure who="boss" mood="furious" pose="offer" x={-236} y={-160} scale={1.4} />
    <Figure who="grandpa" mood="furious" pose="offer" facing="left" x={236} y={-160} scale={1.4} />
    <Sprite picture={art.fought} y={66} scale={1.15} />
    <Thing of="hen" look="sits" y={70} scale={1.4} />
    {[-58, 60].map((x) => (
      <Prop of="baby-chick" size={62} x={x} y={58} />
    ))}
    <Prop of="hatching-chick" size={66} x={2} y={40} />
    <Thing of="ropePosts" x={-190} y={-290} scale={1.4} />
    {[4, 11, 23].map((seed, i) => (
      <Figure who={extra(seed, { age: 'adult' })} view="back" hold={{ R: 'mobile-phone' }} pose="cheer" x={-296 + i * 112} y={-640} scale={0.98} />
    ))}
    <Sprite picture={art.booth} x={190} y={-420} scale={1.12} />
    <Figure who="girl" look={{ tall: 1 }} hold={{ R: 'red-envelope' }} mood="laughing" pose="wave" x={190} y={-420} scale={0.96} />
    <Sprite picture={art.till} x={190} y={-420} scale={1.12} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
