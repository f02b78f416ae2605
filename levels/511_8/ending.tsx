import { Figure } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { bill, waiter } from './creatures';
import { InPot } from './guests';
import * as art from './hall';
import { tub } from './vessels';

/** They had two hours. */
export const Bill = (): Markup => (
  <node name="end" active={false}>
    {[-1, 0].map((i) => (
      <Sprite picture={art.hall} x={i * art.HALL + 180} y={40} />
    ))}
    <Sprite picture={art.plates} x={-296} y={-110} scale={1.2} />
    <Sprite picture={art.plates} x={300} y={-110} scale={1.2} />
    <Sprite picture={art.sign} y={530} scale={1.3} />
    <Sprite picture={waiter} y={240} scale={1.06} />
    <Figure who="grandpa" hold="lobster" mood="smug" pose="sitFloor" x={-290} y={186} scale={0.56} shadow={false} />
    <Figure who="boy" move="flee" angle={180} x={296} y={404} scale={0.56} shadow={false} />
    <Sprite picture={tub} x={296} y={188} scale={0.66} />
    <Sprite picture={bill} y={92} scale={1.9} />
    <InPot name="teapot_2" isOpen x={-256} y={-190} scale={0.6} />
    <InPot name="shell_6" isOpen x={256} y={-190} scale={0.58} />
    <Figure who="ghost" mood="shy" x={-136} y={-212} scale={0.66} />
    <Figure who="heroine" look={{ extras: ['curlers'] }} mood="winking" x={138} y={-212} scale={0.66} />
    <InPot name="tureen_1" isOpen x={-258} y={-456} scale={0.7} />
    <InPot name="steamer_5" isOpen x={-86} y={-466} scale={0.7} />
    <InPot name="camera_7" isOpen x={92} y={-456} scale={0.64} />
    <InPot name="bin_10" isOpen x={262} y={-456} scale={0.66} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
