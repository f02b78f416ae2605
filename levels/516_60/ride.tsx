/*
 * Draws granny's ride with all her belongings in one node and defines how they move. The order of
 * the nodes is the order of the layers: the inside of the basin, then granny, then its front, then
 * what lies over her legs. New things are there from the start but inactive, and get switched on
 * as she earns them; old ones fly off with a clip. The ending clones the whole node in its current
 * state, so whatever she has by then comes along.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ClipPlayer, clip, type Markup, Particles, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { Sparks } from 'kits/swap/parts';
import * as art from './drawings';

const onTop = { onTop: true } as const;
/**
 * A flat picture can't turn round, so its width goes through 0 to -1 and back to 1 within 0.52.
 * The sign changes just the tilt. The last values are the resting ones, so the next whirl starts
 * straight.
 */
const whirls = (way: 1 | -1) => clip({ scaleX: { 0.13: 0, 0.26: -1, 0.39: 0, 0.52: 1 }, angle: { 0.2: 12 * way, 0.52: [0, 'backOut'] } }, onTop);
/**
 * For the armchair: a tilt of 15 to one side, upright again at 0.6.
 */
const leans = (way: 1 | -1) => clip({ angle: { 0.14: [15 * way, 'quadOut'], 0.6: [0, 'backOut'] }, y: { 0.14: 16, 0.3: 0 } }, onTop);
/**
 * Two hops, 30 and then 14 high, with the tilt going from 7 to -7 in between.
 */
const bumps = clip({ y: { 0.1: 30, 0.22: 0, 0.3: 14, 0.4: 0 }, angle: { 0.1: 7, 0.22: -7, 0.4: 0 } }, onTop);
/**
 * Ends at -70 and does not come back by itself, unlike the clips above.
 */
const sinks = clip({ y: { 0.2: 20, 0.5: [-70, 'quadIn'] } }, onTop);
/**
 * The controller joins 'whirl' or 'lean' with 'Left' or 'Right' to get a name, so a search for
 * leanLeft finds nothing there. Keep both halves as they are.
 */
const clips = { whirlLeft: whirls(1), whirlRight: whirls(-1), leanLeft: leans(1), leanRight: leans(-1), bumps, sinks };

/** Each thing of hers has its own way to leave. */
const flights = {
  // The index spreads the pages out: they end at x 330, 160 and -10, with turns of 500, 180 and
  // -140. They fade during the last half second.
  page: (i: number) =>
    clip(
      {
        active: { 0: true, 1.5: false },
        x: { 0: 0, 1.5: 330 - i * 170 },
        y: { 0: 0, 0.5: [200, 'quadOut'], 1.5: 520 },
        angle: { 1.5: 500 - i * 320 },
        opacity: { 1: 1, 1.5: 0 },
      },
      onTop,
    ),
  ghost: clip(
    {
      active: { 0: true, 1.6: false },
      x: { 0.4: 60, 0.8: -40, 1.2: 70, 1.6: -20 },
      y: { 0: 0, 1.6: 560 },
      scaleY: { 0.8: 1.4, 1.6: 1 },
      opacity: { 1.1: 1, 1.6: 0 },
    },
    onTop,
  ),
  sail: clip(
    {
      active: { 0: true, 1.6: false },
      scale: { 0: 0.4, 0.5: [1.1, 'backOut'] },
      x: { 0.5: 0, 1.6: [460, 'quadIn'] },
      y: { 0.5: 60, 1.6: [480, 'quadIn'] },
      angle: { 0.5: -8, 1.6: 24 },
    },
    onTop,
  ),
  // Called with 1 and -1 for the two slippers, which part to opposite sides. After each beat it
  // slips back a little, 90 to 60 and 190 to 160, and that makes it look like flapping.
  flap: (way: 1 | -1) =>
    clip(
      {
        active: { 0: true, 1.5: false },
        x: { 1.5: 260 * way },
        y: { 0.2: 90, 0.35: 60, 0.6: 190, 0.75: 160, 1: 330, 1.5: 560 },
        angle: { 0.2: 50 * way, 0.35: -30 * way, 0.6: 50 * way, 0.75: -30 * way, 1: 50 * way, 1.5: 90 * way },
      },
      onTop,
    ),
};
/**
 * Inactive at first; the controller turns it on when she sets off. The const assertion keeps pairs
 * such as life as fixed pairs and not as lists of any length.
 */
const snow = {
  amount: 26,
  streams: true,
  life: [0.4, 0.9],
  speed: [120, 340],
  angle: 90,
  spread: 80,
  area: [130, 8],
  pull: -300,
  size: [16, 34],
  grows: 1.5,
  colors: [TONES.white.light, TONES.sky.base].map(colour),
} as const;

/**
 * Called as a plain function, with the drawing as its second argument, not as a tag. The node
 * stays hidden until its clip, always named flies, switches it on.
 */
const Flying = ({ name, flies, y = 120 }: { name: string; flies: ReturnType<typeof clip>; y?: number }, art: Markup): Markup => (
  <node name={name} y={y} active={false}>
    <ClipPlayer clips={{ flies }} />
    {art}
  </node>
);

/** What she slides on, and all that she has got so far. */
export const Ride = (): Markup => (
  <node name="ride">
    <ClipPlayer clips={clips} />
    <Particles name="snow" of={snow} active={false} />
    <Sprite name="glow" picture={art.warmth} y={150} active={false}>
      <ClipPlayer usual="pulse" auto />
    </Sprite>
    <node name="chair" active={false}>
      <Sprite picture={art.underChair} y={18} />
      <Sprite picture={art.basin} x={104} y={216} angle={-56} scale={0.8} />
      <Thing of="armchair" tone="red" scale={1.34} y={14} />
    </node>
    <Sprite name="inside" picture={art.basinInside} />
    <Sparks />
    <Figure name="granny" who="granny" costume="cardigan" look={{ hat: 'bowl' }} pose="sitCheer" mood="laughing" y={36} scale={0.86} shadow={false}>
      <Sprite name="frost" picture={art.frost} y={27} active={false}>
        <Worn on="face" />
      </Sprite>
      <Sprite name="tongue" picture={art.blueTongue} y={5} scale={0.62} active={false}>
        <Worn on="face" />
      </Sprite>
      <node name="steam" active={false}>
        <Worn on="face" />
        <Sprite picture={art.puff} x={-104} y={20}>
          <ClipPlayer usual="float" auto />
        </Sprite>
        <Sprite picture={art.puff} x={92} y={20}>
          <ClipPlayer usual="float" auto />
        </Sprite>
      </node>
    </Figure>
    <node name="basin">
      <Sprite picture={art.basin} />
      <node name="cracks">
        {art.cracks.map((picture, i) => (
          <Sprite name={`${i}`} picture={picture} active={false} />
        ))}
      </node>
    </node>
    {/* In the basin she sits lower than in the armchair: a blanket as high as there would hide her face. */}
    <Sprite name="boots" picture={art.fluffy} y={-62} active={false} />
    <Sprite name="blanket" picture={art.blanket} y={-14} active={false} />
    <node name="nan" x={-200} active={false}>
      <Parachutist />
    </node>
    {[0, 1, 2].map((i) => Flying({ name: `page${i}`, flies: flights.page(i) }, <Prop of="newspaper" size={120} isCentred />))}
    {Flying({ name: 'sack', flies: flights.ghost }, <Sprite picture={art.sack} />)}
    {Flying({ name: 'sheet', flies: flights.sail, y: 200 }, <Sprite picture={art.parachute} scale={0.8} />)}
    {([1, -1] as const).map((way) =>
      Flying({ name: way > 0 ? 'slipper1' : 'slipper2', flies: flights.flap(way), y: 30 }, <Thing of="slippers" look="one" />),
    )}
  </node>
);

/** He has come on a bedsheet. */
export const Parachutist = ({ words }: { words?: string }): Markup => (
  <>
    <Sprite picture={art.parachute} y={430} />
    <Figure name="grandpa" who="grandpa" look={{ shoes: 'bootie', dyes: { shoes: 'white' } }} pose="hang" mood="scared" scale={0.84}>
      {words ? <BubbleAt place={words} /> : null}
    </Figure>
  </>
);
