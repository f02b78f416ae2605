import { Figure, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { tableau } from 'kits/idioms/tableau';
import * as art from './drawings';
import { bather } from './muddle';
import { tenants } from './tenants';

/** All nine are at home, and he feels so too. */
export const AtHome = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.bright} y={520} />
    <Sprite picture={art.neon} y={594} />
    {tenants.map((tenant, i) => (
      <Sprite picture={tableau(tenant, art.W, art.H, true)} x={-238 + (i % 3) * 238} y={450 - Math.floor(i / 3) * 190} />
    ))}
    <Sprite picture={art.pavement} y={-40} />
    <Sprite picture={bather} x={-110} y={-268} scale={1.04} />
    <Thing of="bath" x={-110} y={-416} scale={1.1} />
    <Figure name="landlady" who="neighbour" look={{ extras: ['curlers'] }} mood="shocked" x={196} y={-452} scale={1.08} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
