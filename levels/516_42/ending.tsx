/*
 * Draws the two closing pictures of the level: supper by a bonfire under a dry sky, and a flood on
 * which a bath floats with both neighbours in it. Neither function takes input or keeps state. The
 * scene mounts both inside nodes that start inactive, so the sway and float clips marked auto
 * belong to pictures that stay hidden until their node is switched on. Over the supper the tenant
 * is turned by 180 degrees and sits in a masked node of 440 by 840, so that he hangs head down and
 * is cut off at the edges of that window.
 */
import { Figure, Prop, Thing, Within } from 'art/components';
import { ClipPlayer, clip, type Markup, Mask, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/**
 * Carries the duck across the flood. The values are added to the place of its node: that rests at
 * x -420, so 900 more brings it to 480 at 1.6, from beyond one side to beyond the other. Meanwhile
 * it rocks 8 degrees either way and is level again at the same moment as it arrives, so both
 * tracks must end together if the time is changed. Its player has no auto, unlike those of its
 * neighbours here, so the clip has to be started by name.
 */
const passes = clip({ x: { 1.6: 900 }, angle: { 0.2: 8, 0.6: -8, 1: 8, 1.4: -8, 1.6: 0 } }, { onTop: true });

/** The first dry evening. The smoke rises straight up. */
export const Supper = (): Markup => (
  <>
    <Sprite picture={art.drySky} />
    <Sprite picture={art.summit} y={-60} />
    <Sprite picture={art.smoke} x={4} y={-240} scale={0.9}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <Sprite picture={art.hole} x={-10} y={446} scale={1.16} />
    <node x={-20} y={126} width={440} height={840}>
      <Mask />
      <Figure
        name="upstairs"
        who="charmer"
        look={{ outfit: 'pyjamas', hat: 'shower' }}
        mood="furious"
        pose="cheer"
        angle={180}
        y={420}
        scale={1.3}
        shadow={false}
      />
    </node>
    <Sprite picture={art.patches.wool} x={-150} y={450} />
    <Sprite picture={art.patches.lid} x={-130} y={516} />
    <Sprite picture={art.patches.quilt} x={110} y={520} />
    <Sprite picture={art.patches.stones} x={120} y={430} />
    <Thing name="mop" of="mop" look="clean" light="day" x={-204} y={10} scale={1.3}>
      <ClipPlayer usual="sway" auto />
    </Thing>
    <node name="notice" x={190} y={6}>
      <ClipPlayer usual="sway" auto />
      <Sprite picture={art.sign} scale={0.8} />
    </node>
    <Thing of="bonfire" look="burning" light="day" x={14} y={-400} scale={1.3} />
    {/* It isn't the guest. */}
    <Prop of="leafy-green" size={104} x={2} y={-214} angle={-12} />
    <Thing of="cookingPot" look="soup" light="day" x={14} y={-290} scale={1.1} />
    <Figure name="cook" who="granny" costume="sage" mood="puzzled" pose="hips" hold={{ R: 'spoon' }} x={-214} y={-410} scale={1.16} />
    <node name="guest" x={240} y={-420} scale={1.1}>
      <Sprite picture={art.shorn} />
      <Sprite picture={art.heads.calm} />
      <Sprite picture={art.cosy} y={196} scale={0.86} />
    </node>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </>
);

/** Who sends up a ladder gets all that comes down. */
export const Flood = (): Markup => (
  <>
    <Sprite picture={art.wetSky} />
    <Sprite picture={art.peak} x={230} y={40} />
    <node x={240} y={84} scale={0.7}>
      <Sprite picture={art.shorn} />
      <Sprite name="fleece" picture={art.coat} />
      <Sprite picture={art.heads.shocked} />
    </node>
    <Sprite picture={art.flood} y={20} />
    <node x={-56} y={-370}>
      <ClipPlayer usual="float" auto />
      <Thing of="waterline" light="day" scale={3.7} y={36}>
        <Within>
          <Thing of="bath" light="day" shadow={false} scale={0.42} y={-22}>
            <Within>
              <Figure who="charmer" costume="swim" look={{ hat: 'shower' }} mood="laughing" pose="cheer" x={60} y={-30} scale={0.8} />
              <Figure name="rower" who="granny" costume="sage" mood="furious" x={-60} y={30} scale={0.8} />
            </Within>
          </Thing>
        </Within>
      </Thing>
      <Prop of="broom" size={330} x={-236} y={-84} angle={8} />
    </node>
    <node name="0" x={-420} y={-480}>
      <ClipPlayer clips={{ passes }} />
      <Thing of="rubberDuck" light="day" scale={1.3} />
    </node>
    <PanelBar />
  </>
);
