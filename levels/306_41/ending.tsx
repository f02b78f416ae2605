/*
 * Builds the closing picture inside one node, `end`, which starts inactive. Carriage, passengers,
 * doorway and tide follow each other from back to front, so the doorway and the water cover parts
 * of the people.
 */
import { Figure, Prop } from 'art/components';
import type { MoodName, PoseName } from 'art/figure';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/**
 * The outer two come last because they stand lower, at y -190 against -26 and -40, and so nearer.
 * Each seed picks a colleague.
 */
const CARRIAGE: readonly (readonly [seed: number, mood: MoodName, pose: PoseName, x: number, y: number])[] = [
  [3, 'weepy', 'hide', -170, -40],
  [8, 'crying', 'plead', 0, -26],
  [5, 'crying', 'stand', 170, -40],
  [12, 'weepy', 'plead', -236, -190],
  [14, 'crying', 'hide', 236, -190],
];

/** He is not the only one whose holiday is over. */
export const Train = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.carriage} />
    {CARRIAGE.map(([seed, mood, pose, x, y]) => (
      <Figure who={art.colleague(seed)} mood={mood} pose={pose} x={x} y={y} scale={0.94} />
    ))}
    <Figure name="boss" who="boss" look={art.DUCK_RING} mood="crying" pose="cuddle" x={-104} y={-330} scale={1.12} />
    <Figure name="last" who="father" costume="suit" look={art.HOLIDAY} mood="crying" pose="cheer" x={120} y={-330} scale={1.12} />
    <Sprite picture={art.doorway} />
    <Sprite picture={art.tide} x={-360} y={-280} />
    <Prop of="tropical-fish" size={84} x={250} y={-370} />
    <Sprite picture={art.duck} x={-264} y={-330} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
