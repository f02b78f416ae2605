/*
 * Lays out the closing picture, inactive at first, and gives the names of its passenger nodes. The
 * controller remembers who hid where; just before the poster comes up, it goes through the places
 * and recasts the node that seatFor names for that role. Role numbers are positions in PLACES, so
 * role 2, the coat, has no node here.
 */
import { Figure } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { Window } from './carriage';
import { Elephant } from './elephant';
import { Guest } from './places';
import type { Animal } from './roles';
import * as art from './train';

/**
 * The animals are only what the nodes start with, since seat() puts the player's own cast in. If
 * nobody took the lamp, passenger8 gets whoever hid in the coat, dressed in role 2.
 */
const PASSENGERS: readonly (readonly [role: number, who: Animal, x: number, y: number, scale: number])[] = [
  [4, 'octopus', -250, 500, 0.92],
  [0, 'penguin', -244, 296, 1.1],
  [3, 'hedgehog', -244, 76, 1.1],
  [8, 'flamingo', 230, 444, 1.22],
  [7, 'monkey', 258, 212, 1],
  [6, 'sloth', 262, -10, 0.84],
];

/** Where each role sits in the last picture; the player has cast them by then. */
export const seatFor = (role: number): string => `passenger${role}`;

/** The conductor has checked everything, and sits down on what is there to sit on. */
export const Report = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.compartment} scale={1.5} y={-70} />
    <node x={4} y={50} scale={1.5}>
      <Window name="moonrise" x={0} />
    </node>
    <Sprite picture={art.berths} x={-244} y={10} />
    {PASSENGERS.map(([role, who, x, y, scale]) => (
      <Guest name={seatFor(role)} role={role} who={who} x={x} y={y} scale={scale} />
    ))}
    <Elephant eyes="beams" x={-10} y={-120} />
    <Guest name={seatFor(1)} role={1} who="parrot" x={-250} y={-66} scale={0.84} />
    <Figure who="teacher" costume="guard" mood="happy" pose="sit" x={10} y={-190} scale={1.3} shadow={false} />
    <Sprite picture={art.report} x={20} y={-20} angle={4}>
      <Sprite picture={art.fingers} />
    </Sprite>
    <Figure who="charmer" look={{ sewn: [art.topHat] }} mood="winking" pose="hush" x={-14} y={-446} scale={0.53} />
    <Guest name={seatFor(5)} role={5} who="snake" x={-252} y={-372} scale={1.05} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
