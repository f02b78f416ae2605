/*
 * Builds the closing picture of the level as one node, "end", which starts inactive and so stays
 * hidden until something activates it. The lit hall and the motto form the back, the flashes and
 * the star play their clips by themselves, and the two figures stand in barrels among the animals
 * that were their clothes. The empty node "poster" draws nothing and only marks an area of 700 by
 * 1050.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { star } from './beasts';
import * as art from './hall';

/**
 * Pairs of x and y, two on each side of the middle. The const assertion keeps them as tuples, so
 * that x and y are known to be numbers when they are taken apart below.
 */
const FLASHES = [
  [-300, 330],
  [306, 380],
  [-250, 180],
  [290, 200],
] as const;

/** Next season everybody wears what they have: fur, feathers, or nothing at all. */
export const NextSeason = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.gala} />
    <Sprite picture={art.motto} y={490} />
    {FLASHES.map(([x, y]) => (
      <Sprite picture={art.flash} x={x} y={y}>
        <ClipPlayer usual="flicker" auto />
      </Sprite>
    ))}
    <Prop of="peacock" size={350} x={-206} y={-110} />
    {/* On his elbow: behind him only half of its face would be seen. */}
    <Prop of="octopus" size={190} x={208} y={250} />
    <Sprite name="star" picture={star} y={-310} scale={1.24}>
      <ClipPlayer usual="breathe" auto />
    </Sprite>
    <Figure name="his" who="charmer" costume="swim" look={{ hair: 'strands' }} mood="crying" pose="stand" x={-252} y={-430} scale={1.16}>
      <Sprite picture={art.barrel} y={24} />
    </Figure>
    <Figure name="hers" who="heroine" costume="swim" mood="shocked" pose="stand" x={246} y={-430} scale={1.16}>
      <Sprite picture={art.barrel} y={24} />
    </Figure>
    <Thing of="fox" x={-130} y={-400} scale={0.8} />
    <Prop of="rabbit" size={110} x={124} y={-400} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
