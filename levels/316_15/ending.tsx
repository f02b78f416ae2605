/*
 * Builds the closing picture as a hidden node, which the controller brings up as the poster once
 * the queue is empty. What comes later in the markup lies further in front: the hill, two rows of
 * ladies, the prince, and the guard before his rays. Each number from 0 to 9 stands in one row
 * only.
 */
import { Figure, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Lady } from './cast';
import * as art from './drawings';

/** Who stands behind whom: numbers in the queue. */
const ROWS = [
  { x: -282, apart: 112, y: 276, scale: 0.62, all: [0, 3, 6, 8, 7, 1] },
  { x: -286, apart: 108, y: 96, scale: 0.78, all: [5, 2, 4, 9] },
] as const;
/**
 * Chosen by her number, not by her place, so she keeps her pose when the rows are rearranged:
 * number 6 takes hips.
 */
const POSES = ['cheer', 'wave', 'hips', 'cheer'] as const;
/**
 * Number 6 takes love, as 6 divides by 3.
 */
const MOODS = ['love', 'laughing', 'happy'] as const;

/** He runs for his life, and the shoe fits somebody else. */
export const Midnight = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.hill} />
    {ROWS.map(({ x, apart, y, scale, all }) =>
      all.map((no, i) => (
        <Lady name={`hunter${no}`} no={no} x={x + i * apart} y={y} scale={scale} mood={MOODS[no % 3] ?? 'love'} pose={POSES[no % 4] ?? 'cheer'} />
      )),
    )}
    <Figure name="prince" who="charmer" costume="groom" look={{ hat: 'crown', shoes: 'bare' }} mood="scared" pose="run" x={176} y={-370} scale={1.56}>
      <Sprite picture={art.hisShoe} y={-6} scale={0.56}>
        <Worn on="footR" />
      </Sprite>
    </Figure>
    <Sprite picture={art.glory} x={-146} y={-326} scale={0.84}>
      <ClipPlayer usual="turn" auto />
    </Sprite>
    <Figure name="fits" who="guard" mood="love" pose="sitFloor" x={-200} y={-340} scale={1.05}>
      <Sprite picture={art.hisShoe} y={-6} scale={0.8}>
        <Worn on="footR" />
      </Sprite>
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
