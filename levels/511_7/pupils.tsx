import { Figure, Thing, Worn } from 'art/components';
import type { Look, MoodName } from 'art/figure';
import type { Actor } from 'art/troupe';
import type { Markup } from 'engine';

const UNIFORM = { age: 'child', outfit: 'tracksuit', dyes: { main: 'blue', second: 'white', trim: 'white', legs: 'blue', shoes: 'white' } } as const;

/** All of them are eight again, and each has kept the one thing that he is known by. */
export const PUPILS: readonly (readonly [who: Actor, look?: Partial<Look>])[] = [
  ['boss'],
  ['granny', { hairColour: 'grey' }],
  ['guard', { hat: 'police' }],
  ['neighbour'],
  ['charmer'],
  ['heroine'],
  ['father'],
  ['mother'],
  ['zombie'],
  ['grandpa'],
];

interface Place {
  name: string;
  no: number;
  x: number;
  y: number;
  scale: number;
  mood?: MoodName;
  bag?: boolean;
  active?: boolean;
}
export const Pupil = ({ no, bag = true, ...place }: Place): Markup => {
  const [who = 'boss', look = {}] = PUPILS[no] ?? [];
  return (
    <Figure who={who} look={{ ...UNIFORM, ...look }} {...place}>
      <node name="rect" x={6} y={166} width={170} height={364} />
      <node name="floor" x={20} y={-270} />
      {bag && (
        <Thing name="bag" of="schoolbag" x={-46} y={-60} scale={0.8}>
          <Worn on="chest" />
        </Thing>
      )}
    </Figure>
  );
};

/** Where they stand in the doorway, the first ones in front: x, y. */
const SEATS = [
  [226, 94],
  [164, 98],
  [196, 136],
  [140, 140],
  [228, 178],
  [172, 182],
  [200, 220],
  [142, 224],
  [226, 262],
  [176, 266],
] as const;
/** Whoever is in stays to be seen: they look out behind the teacher's back. */
export const Peeking = (): Markup =>
  SEATS.map(([x, y], no) => (
    <Pupil name={`in${no + 1}`} no={no} x={x} y={y} scale={0.4} mood={no % 2 ? 'happy' : 'cheeky'} bag={false} active={false} />
  )).reverse();
