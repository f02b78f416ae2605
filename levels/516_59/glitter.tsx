/*
 * Keeps the glittering things in two groups, because some have to be painted behind a figure and
 * others move with its body. Both groups start hidden in the scene, and a step's brings names the
 * node that a wrong choice puts on her, such as tail or hero/skates. The party mounts both with
 * shown, so the star there wears the whole lot at once.
 */
import { Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';

/**
 * The letters complete the names of body parts, as in shinL or footR. The skate is drawn pointing
 * right, so L is also the side that gets mirrored.
 */
const onFeet = ['L', 'R'] as const;

/** All that must not be worn at a wedding: behind somebody … */
export const Behind = ({ shown = false }): Markup => (
  <>
    <Sprite name="tail" picture={art.tail} y={150} active={shown} />
    <Sprite name="train" picture={art.train} y={10} active={shown} />
  </>
);
/** … and on them. */
export const Glitter = ({ shown = false }): Markup => (
  <>
    <node name="sequins" active={shown}>
      <Worn on="chest" />
      <Sprite picture={art.sequins} y={-34} />
      {[-34, 8, 40].map((x, i) => (
        <Sprite picture={art.glint} x={x} y={-10 + i * 26}>
          <ClipPlayer usual="flicker" auto />
        </Sprite>
      ))}
    </node>
    <node name="fairy" active={shown}>
      {onFeet.map((side) => (
        <Sprite picture={art.fairySock}>
          <Worn on={`shin${side}`} />
          <ClipPlayer usual="flicker" auto />
        </Sprite>
      ))}
    </node>
    <Sprite name="opera" picture={art.opera} active={shown}>
      <Worn on="face" />
    </Sprite>
    <node name="skates" active={shown}>
      {onFeet.map((side) => (
        <Sprite picture={art.skate} scaleX={side === 'L' ? -1 : 1}>
          <Worn on={`foot${side}`} />
        </Sprite>
      ))}
    </node>
    <Sprite name="ball" picture={art.ball} y={180} active={shown}>
      <Worn />
    </Sprite>
    <Sprite name="flowers" picture={art.flowers} x={-160} y={100} active={shown} />
  </>
);
