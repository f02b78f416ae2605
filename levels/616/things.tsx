import { Clothes, Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** Three for each wish, in the order of their numbers. */
export const SETS: readonly (readonly Markup[])[] = [
  [
    <Thing of="partyBalloon" look="bunch" y={-9} scale={0.54} />,
    <Thing of="grainSack" y={-56} scale={0.88} />,
    <Thing of="watermelon" y={-48} scale={0.9} />,
  ],
  [
    <Thing of="hanger" look="bare" y={50} scale={1} />,
    <Thing of="mop" y={-64} scale={0.68} />,
    <Thing of="briefcase" look="papers" y={-42} scale={0.9} />,
  ],
  [<Prop of="pen" size={92} isCentred />, <Sprite picture={art.bottle} scale={0.9} />, <Thing of="laptop" look="work" y={-40} scale={0.64} />],
  [<Thing of="hairDryer" look="blowing" y={-48} scale={0.9} />, <Sprite picture={art.comb} />, <Thing of="pillow" y={-32} scale={0.92} />],
  [
    <Sprite picture={art.wet} y={-9} scale={0.56} />,
    <Clothes of={{ outfit: 'shirt', dyes: { main: 'blue' } }} size={126} />,
    <Clothes of={{ outfit: 'hero', dyes: { main: 'green', legs: 'green', second: 'lime' } }} size={126} />,
  ],
];
