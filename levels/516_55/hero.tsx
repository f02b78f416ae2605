/*
 * Builds the figure that the scene puts into its role node, together with the clips that move it.
 * The single moves play on the chair node and the endless pushing on the seat inside it, so both
 * can tilt her at once without writing to the same node. Nearly everything she may be given hangs
 * here already, inactive, and steps names these nodes and clips by string: whoever renames one has
 * to change both places.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ClipPlayer, clip, type Markup, Particles, Sprite } from 'engine';
import { Sparks } from 'kits/swap/parts';
import * as art from './drawings';

const onTop = { onTop: true } as const;
/**
 * She shrinks to a tenth of her width at 0.14 and is full again at 0.28, as if turned edge-on. The
 * sign of way picks the tilt: left gets 9, right gets -9.
 */
const rolls = (way: 1 | -1) => clip({ scaleX: { 0.14: 0.1, 0.28: 1 }, angle: { 0.14: 9 * way, 0.5: [0, 'backOut'] } }, onTop);
/**
 * Two whole turns of a flat picture, 0.48 each: 0 is the edge, -1 the mirrored side. The last key
 * has to be 1, or she would stay mirrored or squeezed.
 */
const spins = clip({ scaleX: { 0.12: 0, 0.24: -1, 0.36: 0, 0.48: 1, 0.6: 0, 0.72: -1, 0.84: 0, 0.96: 1 } }, onTop);
const bumps = clip({ x: { 0.08: 0, 0.14: -26, 0.4: 0 }, angle: { 0.1: 8, 0.24: -5, 0.4: 0 } }, onTop);
/**
 * Both values are back at 0 by 0.6 and are held there until 1.1. That is the rest between two
 * pushes, and it lets the loop begin again without a jump.
 */
const pushes = clip({ y: { 0.18: 8, 0.5: 0, 1.1: 0 }, angle: { 0.18: 2.5, 0.6: 0, 1.1: 0 } }, { onTop: true, loops: true });

/** The stand rolls over whoever is in its way. */
const flattened = clip({ scaleY: { 0.12: 0.3, 0.5: 0.3, 0.8: [1, 'backOut'] }, scaleX: { 0.12: 1.4, 0.5: 1.4, 0.8: [1, 'backOut'] } }, onTop);
/** She sees nothing any more: here is a wall, and there is another. */
const gropes = clip(
  { x: { 0.3: [-70, 'quadIn'], 0.4: -50, 0.9: [60, 'quadIn'], 1: 44, 1.4: 0 }, angle: { 0.3: 0, 0.36: 14, 0.5: 0, 0.9: 0, 0.96: -14, 1.1: 0 } },
  onTop,
);
/**
 * The curler is inactive in the markup, so the clip itself shows it at 0 and hides it at 1.7. It
 * hops up, drops, bounces once at 0.7 and then falls away, growing to 1.8 and making 900 / 360 =
 * 2.5 turns.
 */
const rollsAway = clip(
  {
    active: { 0: true, 1.7: false },
    x: { 0: 0, 0.4: 90, 1.7: 230 },
    y: { 0: 0, 0.1: [40, 'quadOut'], 0.5: [-300, 'quadIn'], 0.7: [-250, 'quadOut'], 0.9: [-320, 'quadIn'], 1.7: -620 },
    angle: { 1.7: -900 },
    scale: { 0.9: 1, 1.7: 1.8 },
  },
  onTop,
);
/**
 * Speed times life decides how far a drop gets: from 380 × 0.5 = 190 to 460 × 0.7 = 322. Change
 * one and the rain ends higher or lower on her.
 */
const RAIN = {
  amount: 44,
  streams: true,
  life: [0.5, 0.7],
  speed: [380, 460],
  angle: -90,
  spread: 3,
  area: [120, 10],
  size: [15, 26],
  colors: [TONES.sky.dark, TONES.blue.light].map(colour),
} as const;

/** 美玲 on wheels, with all that makes a boss, or doesn't. */
export const Mother = (): Markup => (
  <node name="chair">
    <ClipPlayer clips={{ left: rolls(1), right: rolls(-1), spins, bumps, gropes, flattened }} />
    <node name="seat">
      <ClipPlayer clips={{ pushes }} auto />
      <Sprite name="rays" picture={art.rays} y={196} scale={0.62} active={false}>
        <ClipPlayer usual="turn" auto />
      </Sprite>
      <Sparks />
      <Thing of="officeChair" look="boss" scale={1.5} />
      <Figure name="hero" who="mother" costume="blouse" pose="sit" mood="sleepy" y={68} scale={0.9} shadow={false}>
        <Sprite name="stain" picture={art.stain} y={24} active={false}>
          <Worn on="chest" />
        </Sprite>
        <node name="leather" active={false}>
          <Sprite picture={art.polished} scale={0.86}>
            <Worn on="footL" />
          </Sprite>
          <Sprite picture={art.polished} scale={0.86}>
            <Worn on="footR" />
          </Sprite>
        </node>
        <node name="bunnies" active={false}>
          <Sprite picture={art.bunny}>
            <Worn on="footL" />
          </Sprite>
          <Sprite picture={art.bunny}>
            <Worn on="footR" />
          </Sprite>
        </node>
        <Sprite name="slices" picture={art.slices} y={54} scale={1.35} active={false}>
          <Worn on="face" />
        </Sprite>
        <Prop name="case" of="briefcase" size={104} isCentred x={-70} y={62} angle={-6} active={false} />
        <Sprite name="shopping" picture={art.shopping} x={-76} y={70} active={false} />
      </Figure>
      <Sprite name="tracks" picture={art.tracks} y={60} active={false} />
      <node name="cloud" y={390} active={false}>
        <Particles of={RAIN} y={-40} />
        <Sprite picture={art.cloud} scale={0.72}>
          <ClipPlayer usual="float" auto />
        </Sprite>
      </node>
      <Sprite name="curler" picture={art.curler} x={40} y={330} active={false}>
        <ClipPlayer clips={{ rollsAway }} />
      </Sprite>
    </node>
  </node>
);
