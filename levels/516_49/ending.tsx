/*
 * Draws what follows the last verdict: a spring and a winter picture, and the father who walks
 * into either. Both pictures start inactive, and he waits at x -800, until `won` or `lost` shows
 * one and slides him in. Those reactions find their actors by name, so `grandpa`, `grandma`,
 * `tanned` and `role4` have to stay as they are. The scene puts him after the two pictures, which
 * keeps him in front.
 */
import { Figure, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import type { Actor } from 'art/troupe';
import { type Markup, Shape, Sprite } from 'engine';
import * as art from './drawings';

/**
 * Whoever stands right of the middle is mirrored by a negative `scaleX`, so the pair frames the
 * bed; the height keeps its sign. The look adds rings and a shovel to the common fur.
 */
const Tired = ({ name, who, x, y }: { name: string; who: Actor; x: number; y: number }): Markup => (
  <Figure
    name={name}
    who={who}
    look={{ ...art.FUR, sewn: [{ bone: 'face', art: art.rings, isHigh: true }], hold: { R: art.shovel } }}
    mood="sleepy"
    pose="wave"
    x={x}
    y={y}
    scaleX={x > 0 ? -1.34 : 1.34}
    scaleY={1.34}
  />
);
/** With sunglasses, and a ring to swim in. */
const Tanned = (): Markup => (
  <Figure
    name="tanned"
    who="charmer"
    costume="seaside"
    look={{ hat: null, skin: 'brown', extras: ['bearEars', 'shades', 'swimRing'] }}
    mood="laughing"
    pose="cheer"
    x={-190}
    y={236}
    scale={0.64}
  />
);

/**
 * Eight puddles, one for each place in the row of snowmen, run from -308 to 308 in steps of 88.
 * The bed is built as in the scene, with the sleeper between pillows and quilt. `poster` is empty
 * here; `ending` names it as the place for the finale.
 */
export const Spring = (): Markup => (
  <node name="won" active={false}>
    <Shape width={720} height={1900} color={colour(TONES.sky.base)} />
    <Sprite picture={art.inSpring} y={20} />
    {Array.from({ length: 8 }, (_, i) => (
      <Sprite picture={art.puddle} x={(i - 3.5) * 88} y={250} />
    ))}
    <Sprite picture={art.meadow} y={-210} />
    <Sprite picture={art.pillows} y={40} scale={1.06} />
    <Tired name="grandpa" who="guard" x={-222} y={-352} />
    <Tired name="grandma" who="neighbour" x={226} y={-300} />
    <Figure who="boy" look={art.FUR} mood="asleep" pose="cheer" shadow={false} x={0} y={-390} scale={1.76}>
      <Sprite picture={art.bubble} x={20} y={26}>
        <Worn on="face" />
      </Sprite>
    </Figure>
    <Sprite picture={art.quilt} y={-292} />
    <Sprite picture={art.meadow} y={-430} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/**
 * These three have no names, since `lost` moves only the father. The pots come first, so the
 * family stands before them.
 */
export const Hungry = (): Markup => (
  <node name="lost" active={false}>
    <Sprite picture={art.inWinter} y={20} />
    <Sprite picture={art.snow} y={-230} />
    <Sprite picture={art.pots} y={-250} scale={1.1} />
    <Figure who="guard" look={art.FUR} mood="cheeky" pose="rubBelly" x={-230} y={-380} />
    <Figure who="neighbour" look={art.FUR} mood="cheeky" pose="rubBelly" x={230} y={-380} />
    <Figure who="boy" look={art.FUR} mood="cheeky" pose="rubBelly" x={0} y={-450} />
  </node>
);

/** He comes over the hill. */
export const Father = (): Markup => (
  <node name="role4" x={-800}>
    <Tanned />
  </node>
);
