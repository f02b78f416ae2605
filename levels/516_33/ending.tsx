/*
 * Draws the two closing pictures of the level. Both roots start inactive and lie ready until they
 * are switched on. `Known` sets a crowd in staggered rows around the people on stage, and `Curls`
 * fills the picture with 72 curls that pop up at scattered times. Its middle sprite has a clip
 * without `auto`, so that one has to be played by name.
 */
import { Figure, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** On three tiers, and all of them know. */
const CROWD = Array.from({ length: 17 }, (_, i) => ({ x: -310 + (i % 6) * 124 + (Math.floor(i / 6) % 2) * 30, y: 190 - Math.floor(i / 6) * 124 }));

/** The dove has packed. */
export const Known = (): Markup => (
  <node name="known" active={false}>
    <Sprite picture={art.tent} y={120} />
    {CROWD.map(({ x, y }, i) => (
      <Sprite picture={art.crowd[i % 3]} x={x} y={y} scaleX={i % 2 ? -1 : 1}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
    ))}
    <Sprite picture={art.ring} y={-196} />
    {[-226, 0, 226].map((x) => (
      <Sprite picture={art.gossip} x={x} y={552} scale={1.3}>
        <ClipPlayer usual="float" auto />
      </Sprite>
    ))}
    <Figure name="unmasked" who="charmer" mood="shocked" pose="shrug" x={-110} y={-450} scale={1.3} />
    <Sprite name="moving" picture={art.moving} x={134} y={-12} active={false}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <Figure who="neighbour" mood="smug" pose="gossip" x={246} y={-450} scale={1.05} />
    <Figure who="girl" mood="laughing" pose="cheer" x={86} y={-460} scale={0.8} />
    <Thing of="rubberChicken" x={-290} y={-450} scale={0.9} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/**
 * Starts at -40, where its sprite already lies, so nothing jumps. The second `y` key holds it
 * there while it rocks for one second; without it the fall would begin at once.
 */
const sinks = clip({
  angle: { 0: 0, 0.25: 16, 0.5: -16, 0.75: 16, 1: 0 },
  y: { 0: -40, 1: -40, 1.7: [-340, 'quadIn'] },
  active: { 0: true, 1.7: false },
});
/**
 * Keeps the scale at 0 until `after`, then pops up within 0.3 seconds. Curl 4 gets (28 % 27) *
 * 0.05 = 0.05, the latest ones 1.3, so all stand by 1.6.
 */
const comes = (after: number) => clip({ scale: { 0: 0, [after]: 0, [after + 0.3]: [1.5, 'backOut'] } });
/** More and more, until there is nothing else. */
export const Curls = (): Markup => (
  <node name="end" active={false}>
    {Array.from({ length: 72 }, (_, i) => (
      <Sprite picture={art.curls} x={-350 + (i % 6) * 140} y={-864 + Math.floor(i / 6) * 156} scale={0}>
        <ClipPlayer clips={{ comes: comes(((i * 7) % 27) * 0.05) }} auto />
      </Sprite>
    ))}
    <Sprite name="sp_anim" picture={art.surrender} y={-40}>
      <ClipPlayer clips={{ sinks }} />
    </Sprite>
    <Sprite picture={art.curls} x={-90} y={-300} scale={1.9} />
    <Sprite picture={art.curls} x={110} y={-320} scale={1.9} />
  </node>
);
