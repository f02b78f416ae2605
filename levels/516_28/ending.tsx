/*
 * Builds the closing picture, which stays inactive under the name end until the controller asks
 * for it as the poster. Signs from SIGNS shine over the night sky, and the moon hangs among them
 * with its note. Its picture lies 176 below the swaying node, so that the top of the cord is at
 * the node's origin.
 */
import { Figure, Room } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import * as sky from './sky';

/**
 * The name picks the picture from sky.lit, and its type rejects a sign that isn't known there.
 * Places count from the middle of the end node, and the space around (0, 186) is left to the moon.
 */
const SIGNS: readonly (readonly [name: sky.Sign, x: number, y: number, scale: number])[] = [
  ['perm', -250, 500, 1.15],
  ['pig', -20, 520, 1],
  ['slippers', 230, 500, 1.1],
  ['pot', -262, 262, 1],
  ['pancake', 262, 262, 1],
];

/** All is where it belongs, but for one thing, which he calls a lamp. */
export const Ending = (): Markup => (
  <node name="end" active={false}>
    <Room wall="stripes" tone="violet" floor="planks" light="night" carpet={null} y={-60} />
    <node y={190}>
      <Sprite picture={sky.night} />
      <Sprite picture={sky.wideWay} y={196} angle={14} />
    </node>
    {SIGNS.map(([name, x, y, scale]) => (
      <Sprite picture={sky.lit[name]} x={x} y={y} scale={scale} />
    ))}
    <node name="moon" x={0} y={186}>
      <ClipPlayer usual="sway" auto />
      <Sprite picture={art.moon} y={-176} />
      <Sprite picture={art.note} x={176} y={-70} angle={6} />
    </node>
    <Sprite picture={art.fallenShade} x={-150} y={-404} scale={0.8} />
    <Figure name="owner" who="grandpa" mood="scared" pose="shrug" x={0} y={-456} scale={1.06} />
    <Figure who="granny" mood="winking" pose="crossed" x={-240} y={-400} scale={0.96} />
    <Figure who="boy" costume="pyjamas" mood="laughing" pose="point" facing="left" x={236} y={-430} scale={1.06} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
