/*
 * Draws the closing picture, which stays inactive until its node is turned on. Rows of the flock
 * come first, then the ten members, then the girl, larger than they are. A smaller scale needs
 * more pictures to fill its row: at 0.2 there are 5 + 1 = 6, at 0.56 there are 3. Odd rows are
 * shifted by 0.4 of a step, so that the seams do not line up.
 */
import { Figure } from 'art/components';
import type { MoodName } from 'art/figure';
import type { Actor } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** Wide rows of them, from the far end of the wall. */
const ROWS = [
  [440, 0.2],
  [392, 0.26],
  [326, 0.34],
  [240, 0.44],
  [130, 0.56],
] as const;
/**
 * The same ten actors as in the tour. Nothing ties the two lists together, so whoever is swapped
 * there has to be swapped here as well.
 */
const MEMBERS: readonly (readonly [who: Actor, mood: MoodName, x: number, y: number])[] = [
  ['father', 'sleepy', -290, -20],
  ['mother', 'happy', -146, -4],
  ['granny', 'laughing', 0, 6],
  ['grandpa', 'smug', 146, -4],
  ['teacher', 'angry', 290, -20],
  ['boss', 'angry', -270, -200],
  ['charmer', 'winking', -136, -214],
  ['guard', 'happy', 140, -214],
  ['neighbour', 'cheeky', 272, -200],
  ['boy', 'happy', -236, -376],
];
const yellow = { hat: 'cap', dyes: { trim: 'yellow' } } as const;

/** She has called ten, and the wall comes. */
export const Gathered = (): Markup => (
  <node name="end" active={false}>
    {[-1, 0].map((i) => (
      <Sprite picture={art.hills} x={i * art.HILLS + 360} y={130} />
    ))}
    <Sprite picture={art.tower} x={-190} y={420} scale={0.7} />
    <Sprite picture={art.tower} x={200} y={400} scale={0.9} />
    {ROWS.flatMap(([y, scale], row) =>
      Array.from({ length: Math.ceil(1 / scale) + 1 }, (_, i) => (
        <Sprite picture={art.flock[(i + row) % 3]} x={(i - 0.5 / scale + (row % 2) * 0.4) * art.HILLS * scale} y={y} scale={scale} />
      )),
    )}
    {MEMBERS.map(([who, mood, x, y]) => (
      <Figure who={who} look={yellow} mood={mood} x={x} y={y} scale={0.82} />
    ))}
    <Figure who="girl" look={{ hold: { R: art.megaphone } }} mood="shocked" x={30} y={-410} scale={1.36} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
