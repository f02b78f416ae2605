/*
 * Builds the closing picture: the four creatures in raincoats on a plank under a parasol, looking
 * up while a cloud drifts in. It starts inactive, but its clips are set to run by themselves.
 * SEATS gives creature, place and size, and later sprites cover earlier ones.
 */
import { Figure, Thing, Within } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import * as art from './drawings';

/**
 * It starts and ends at angle 0, so the loop has no jerk.
 */
const dangles = clip({ angle: { 0: 0, 0.7: [2, 'sineInOut'], 2.1: [-2, 'sineInOut'], 2.8: [0, 'sineInOut'] } }, { onTop: true, loops: true });
/**
 * An offset that shrinks to 0, so the cloud comes to rest at its own x.
 */
const nears = clip({ x: { 0: 130, 2.4: [0, 'sineOut'] } }, { onTop: true });
/** From left to right: the snowman has the middle. */
const SEATS = [
  [0, -250, 0.92],
  [2, 250, 0.92],
  [1, 106, 0.94],
  [3, -78, 1.18],
] as const;

/** All of them high and dry, until somebody looks up. */
export const HighAndDry = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.sunny} />
    <Sprite picture={art.shade} y={286} />
    <Sprite picture={art.plank} y={-156} />
    {SEATS.map(([who, x, scale]) => (
      <Sprite picture={art.seated('up')[who] ?? null} x={x} y={-262} scale={scale}>
        <ClipPlayer clips={{ dangles }} auto />
      </Sprite>
    ))}
    <Sprite name="cloud" picture={art.cloud} x={190} y={500} scale={1.2}>
      <ClipPlayer clips={{ nears }} auto />
    </Sprite>
    <Thing of="waterline" x={196} y={-410} scale={0.9}>
      <Within>
        <Figure who="guard" mood="laughing" move="paddle" y={-200} scale={0.9} />
      </Within>
    </Thing>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
