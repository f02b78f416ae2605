import { Figure } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { Elephant } from './elephant';
import { Guest } from './places';
import type { Animal } from './roles';
import * as art from './train';

const PASSENGERS: readonly (readonly [role: number, who: Animal, x: number, y: number])[] = [
  [8, 'flamingo', -262, 480],
  [0, 'penguin', -88, 470],
  [4, 'octopus', 88, 476],
  [6, 'sloth', 262, 470],
  [5, 'snake', -262, 262],
  [7, 'monkey', 262, 262],
  [3, 'hedgehog', -262, 56],
  [1, 'parrot', 262, 56],
];

/** The conductor has checked everything, and sits down on what is there to sit on. */
export const Report = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.compartment} scale={1.5} y={-70} />
    {PASSENGERS.map(([role, who, x, y]) => (
      <Guest role={role} who={who} x={x} y={y} scale={0.94} />
    ))}
    <Elephant eyes="beams" x={-10} y={-120} />
    <Figure who="teacher" costume="guard" mood="happy" pose="sit" x={-60} y={-190} scale={1.15} shadow={false} />
    <Sprite picture={art.report} x={94} y={-30} angle={5} scale={0.86} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
