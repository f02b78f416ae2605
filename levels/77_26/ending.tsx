/*
 * Builds the last picture of the market as a node that starts inactive: the father as a zombie,
 * sitting among aubergines with ten guests and the girl around him. The order of the parts makes
 * the depth: hall, back guests, HEAP, father, NEAR, crate, front guests, girl. Both groups of
 * guests and both heaps are drawn by the same two helpers from plain tables.
 */
import { Figure } from 'art/components';
import type { MoodName, PoseName } from 'art/figure';
import type { Actor } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import * as goods from './goods';
import { HALL, hall } from './hall';

/**
 * Order matters here, as x and y are both numbers and a swap would still compile.
 */
type Place = readonly [who: Actor, mood: MoodName, pose: PoseName, x: number, y: number];
/** Ten bowls, and all of them empty. */
const BACK: readonly Place[] = [
  ['zombie', 'sad', 'wave', -276, 130],
  ['mother', 'laughing', 'offer', -146, 170],
  ['heroine', 'shocked', 'wave', -10, 190],
  ['charmer', 'smug', 'offer', 140, 170],
  ['boss', 'laughing', 'wave', 276, 130],
];
/**
 * Listed after the crate, while BACK comes before the first heap; a guest changes depth by
 * changing lists.
 */
const FRONT: readonly Place[] = [
  ['neighbour', 'cheeky', 'wave', -290, -100],
  ['grandpa', 'smug', 'wave', 296, -100],
  ['granny', 'laughing', 'offer', -268, -330],
  ['ghost', 'scared', 'offer', 280, -310],
  ['boy', 'puzzled', 'offer', -146, -450],
];
/** How they lie: x, y, turn, size. */
const HEAP = [
  [-190, -40, -26, 1.5],
  [190, -40, 24, 1.5],
  [-96, 90, -12, 1.4],
  [100, 90, 12, 1.4],
] as const;
/**
 * Laid after the father and lower than HEAP, about where his crossed legs are.
 */
const NEAR = [
  [-196, -190, -34, 1.5],
  [196, -190, 30, 1.5],
  [-100, -262, -16, 1.5],
  [102, -262, 14, 1.5],
  [0, -282, 3, 1.5],
] as const;
/**
 * The two kinds alternate, beginning with aubergine2. The tables count turns the opposite way to
 * angle: the first of HEAP has -26 and gets 26.
 */
const Heap = ({ of }: { of: typeof HEAP | typeof NEAR }): Markup =>
  of.map(([x, y, turn, scale], i) => <Sprite picture={i % 2 ? goods.aubergine : goods.aubergine2} x={x} y={y} angle={-turn} scale={scale} />);
/**
 * Guests right of the middle face left and the rest face right, so both sides look inwards; the
 * one at -10 faces right.
 */
const Guests = ({ of }: { of: readonly Place[] }): Markup =>
  of.map(([who, mood, pose, x, y]) => (
    <Figure who={who} hold="emptyBowl" mood={mood} pose={pose} facing={x > 0 ? 'left' : 'right'} x={x} y={y} scale={0.8} />
  ));

/** He has tasted it. */
export const Eleventh = (): Markup => (
  <node name="end" active={false}>
    {[-1, 0].map((i) => (
      <Sprite picture={hall} x={i * HALL + 200} y={60} />
    ))}
    <Guests of={BACK} />
    <Heap of={HEAP} />
    <Figure
      name="eleventh"
      who="father"
      look={{ skin: 'zombie', sewn: [goods.stalk, goods.spoon] }}
      mood="stuffed"
      pose="crossLegged"
      y={-400}
      scale={1.9}
      shadow={false}
    />
    <Heap of={NEAR} />
    <Sprite picture={goods.crate(480)} y={-490} scale={1.16} />
    <Guests of={FRONT} />
    <Figure who="girl" look={{ sewn: [] }} mood="laughing" pose="point" facing="left" x={150} y={-450} scale={0.84} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
