/*
 * Builds the hidden closing picture, in which the boy hangs from ten floating sleepers. One table
 * places both the sleepers and the ends of their strings, so a change there moves the two
 * together.
 */
import { Figure, Nature } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';
import type { Sleeper } from './lines';
import { Blown } from './sleepers';

/** Where each of the ten floats. */
const SKY: readonly (readonly [who: Sleeper, x: number, y: number, scale: number])[] = [
  ['god', -120, 342, 0.6],
  ['emcee', 110, 352, 0.6],
  ['neighbor', -270, 212, 0.62],
  ['oldwoman', 0, 184, 0.66],
  ['beggar', 262, 212, 0.62],
  ['dog', -136, 160, 0.8],
  ['male', 150, 42, 0.66],
  ['oldman', -276, 0, 0.66],
  ['female', 0, -50, 0.68],
  ['mouse', 270, -40, 0.9],
];
/**
 * The strings are drawn from this point, so it is subtracted from each place: the god at (-120,
 * 342) becomes (-166, 568). Nothing ties it to the figure, so if the boy is moved or scaled, it
 * has to be adjusted too.
 */
const FIST = { x: 46, y: -226 } as const;

/** The biggest bunch of balloons of his life. */
export const Afloat = (): Markup => (
  <node name="end" active={false}>
    <Nature land="park" light="day" />
    <Sprite picture={art.strings(SKY.map(([, x, y]) => [x - FIST.x, y - FIST.y]))} {...FIST} />
    {SKY.map(([who, x, y, scale]) => (
      <node x={x} y={y}>
        <ClipPlayer usual="float" auto />
        <Blown who={who} x={0} y={0} scale={scale} />
      </node>
    ))}
    <Sprite picture={art.below} y={-470} />
    <Figure who="boy" mood="shocked" pose="cheer" shadow={false} y={-420} scale={1.05} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
