/*
 * Holds what befalls her on the way: things that start inactive and wait for their clip to be
 * played by name. The clip itself switches its node on at 0, and most of them switch it off again
 * at the end, so nobody has to tidy up. Mishaps is placed inside her node and moves with her,
 * while the empty chair and the gentlemen have places of their own in the scene.
 */
import { Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import * as art from './drawings';

const onTop = { onTop: true } as const;

/** Down from the gate, over her head, and off to either side. */
const covers = clip(
  {
    active: { 0: true, 1.7: false },
    './cloth0': {
      x: { 0: -130, 0.22: [-16, 'quadIn'], 0.95: -16, 1.5: [-460, 'quadIn'] },
      y: { 0: 250, 0.22: [0, 'quadIn'], 0.95: 0, 1.5: [170, 'quadOut'] },
      angle: { 0: 30, 0.22: 7, 0.4: 13, 0.6: 2, 0.8: 13, 0.95: 7, 1.5: 110 },
    },
    './cloth1': {
      x: { 0: 130, 0.34: [18, 'quadIn'], 1.1: 18, 1.65: [460, 'quadIn'] },
      y: { 0: 270, 0.34: [16, 'quadIn'], 1.1: 16, 1.65: [190, 'quadOut'] },
      angle: { 0: -30, 0.34: -9, 0.5: -2, 0.7: -14, 0.9: -2, 1.1: -9, 1.65: -110 },
    },
  },
  onTop,
);
/**
 * There is no switching off here: once it has come, the fir stays. It grows from 0.4 to full size
 * as it nears, then sways until 0.8.
 */
const comes = clip(
  { active: { 0: true }, y: { 0: 330, 0.45: [0, 'quadIn'] }, scale: { 0: 0.4, 0.45: [1, 'quadIn'] }, angle: { 0.45: 0, 0.52: 7, 0.66: -5, 0.8: 0 } },
  onTop,
);
/**
 * It drops to -90, bounces to -60 and slides away, turning almost twice.
 */
const rollsOff = clip(
  { active: { 0: true, 1.2: false }, x: { 1.2: 420 }, y: { 0.25: [-90, 'quadIn'], 0.45: -60, 0.65: -110, 1.2: -180 }, angle: { 1.2: -700 } },
  onTop,
);
const passes = clip({ active: { 0: true, 1.5: false }, x: { 0: -420, 1.5: 420 }, angle: { 0: -5, 0.5: 5, 1: -5, 1.5: 5 } }, onTop);

/** What comes over her on her way; it goes where she goes, and is no part of what she has got. */
export const Mishaps = (): Markup => (
  <>
    <node name="cloths" y={164} active={false}>
      <ClipPlayer clips={{ covers }} />
      {art.cloths.map((picture, i) => (
        <Sprite name={`cloth${i}`} picture={picture} />
      ))}
    </node>
    <Sprite name="bottom" picture={art.bottom} y={-20} active={false}>
      <ClipPlayer clips={{ rollsOff }} />
    </Sprite>
    <Thing name="fir" of="pine" look="snowy" y={-60} scale={1.3} active={false}>
      <ClipPlayer clips={{ comes }} />
    </Thing>
  </>
);

/** Nobody sits in it. */
export const EmptyChair = (): Markup => (
  <Sprite name="emptyChair" picture={art.emptyChair} y={130} active={false}>
    <ClipPlayer clips={{ passes }} />
  </Sprite>
);

/**
 * He is back under his hat at 1.2, before he leaves at 1.4. The clip moves the inner node, as the
 * outer one holds place and mirroring: 170 becomes 136 outwards on either side.
 */
const greets = clip(
  {
    active: { 0: true, 1.7: false },
    x: { 0: 170, 0.25: [0, 'backOut'], 1.4: 0, 1.7: [170, 'quadIn'] },
    './hat': { y: { 0.35: 0, 0.55: [46, 'quadOut'], 1: 46, 1.2: 0 }, angle: { 0.35: 0, 0.55: 24, 0.75: 14, 0.95: 24, 1.2: 0 } },
  },
  onTop,
);
/** Whoever scrapes along the edge of the slope meets somebody with manners there. */
export const Gentlemen = (): Markup =>
  (['left', 'right'] as const).map((side) => (
    <node x={side === 'left' ? -282 : 282} y={-540} scaleX={side === 'left' ? -0.8 : 0.8} scaleY={0.8}>
      <node name={`${side}Gentleman`} active={false}>
        <ClipPlayer clips={{ greets }} />
        <Sprite picture={art.snowman} />
        <Sprite name="hat" picture={art.topHat} y={186} />
      </node>
    </node>
  ));
