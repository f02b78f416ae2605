/*
 * Builds the chair once with what it can look like at its different weights. The variants lie
 * ready side by side under their names, such as `tower`, `half` and `bare` for the luggage, and
 * start inactive but for the one shown at the outset. The hero sits between the back of the cabin
 * and its front, so the order of the children makes the depth. Clips are attached to the parts
 * that leave or move, and cues play them by name.
 */
import { Figure, Prop, Thing } from 'art/components';
import { Clothes } from 'art/components/Clothes';
import { Worn } from 'art/components/Worn';
import { ClipPlayer, clip, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { boot, chairBack, floor, fronts, pole, throne, toyChest } from './drawings';

/**
 * Each boot lifts by 24 and lands within 0.16, the late one starting 0.12 after the other. The
 * early one's key at 0.28 looks idle, but without it that clip would end at 0.16 and the two would
 * fall out of step as they loop.
 */
const steps = (late: boolean) =>
  clip(
    { y: late ? { 0.12: 0, 0.2: [24, 'sineOut'], 0.28: [0, 'sineIn'] } : { 0.08: [24, 'sineOut'], 0.16: [0, 'sineIn'], 0.28: 0 } },
    { loops: true, onTop: true },
  );
/**
 * The floor falls by 44 in 0.3, then tips by 8 degrees where it lies and fades. It is switched off
 * at 0.6, once it can no longer be seen.
 */
const drops = clip(
  { y: { 0.3: [-44, 'quadIn'], 0.5: -44 }, angle: { 0.3: 0, 0.5: 8 }, opacity: { 0.3: 1, 0.6: 0 }, active: { 0.6: false } },
  { onTop: true },
);
/**
 * Sits on the node around both the balloon and its load, so the two sway, rise and fade as one.
 * The climb of 520 gathers speed because of `quadIn`, and the fade begins at 0.9 so that nothing
 * is left to see when the node goes off at 1.15.
 */
const flies = clip(
  {
    active: { 0: true, 1.15: false },
    x: { 0.4: 30, 0.8: -20, 1.15: 30 },
    y: { 0: 0, 1.15: [520, 'quadIn'] },
    angle: { 0.4: 9, 0.8: -9, 1.15: 5 },
    opacity: { 0.9: 1, 1.15: 0 },
  },
  { onTop: true },
);
/**
 * Shows the hat, throws it up by 78, holds it there from 0.35 to 0.6 while it tilts from 14 to
 * -14, and brings it down level. The hat is inactive before and after, so playing the clip is all
 * it takes. Its seat at 112 above the head belongs to the node around it.
 */
const hops = clip(
  { active: { 0: true, 0.9: false }, y: { 0.35: [78, 'quadOut'], 0.6: 78, 0.9: [0, 'quadIn'] }, angle: { 0.35: 14, 0.6: -14, 0.9: 0 } },
  { onTop: true },
);

/** A sedan chair with all that an emperor needs for a school trip, and with two who carry it. */
export const Chair = () => (
  <node name="chair">
    <Figure name="dayong" who="father" costume="official" move="dash" speed={0.4} mood="weepy" x={-122} scale={0.6}>
      <BubbleAt place="map/voice" />
    </Figure>
    <Figure name="laoqian" who="grandpa" costume="official" move="dash" speed={0.4} ahead={0.3} mood="bored" x={122} scale={0.6}>
      <node y={112}>
        <Worn on="fringe" />
        <Clothes name="hat" of={{ hat: 'official' }} size={208} active={false}>
          <ClipPlayer clips={{ hops }} />
        </Clothes>
      </node>
    </Figure>
    <Sprite picture={pole} />
    <node name="cabin" scaleX={0.94}>
      <Sprite picture={chairBack} />
      <Sprite name="throne" picture={throne} />
      <Sprite name="chest" picture={toyChest} />
      <Sprite name="floor" picture={floor}>
        <ClipPlayer clips={{ drops }} />
      </Sprite>
      <node name="boots" active={false}>
        {[-24, 24].map((x, i) => (
          <Sprite picture={boot} x={x} scaleX={Math.sign(x)}>
            <ClipPlayer clips={{ steps: steps(i === 1) }} auto />
          </Sprite>
        ))}
      </node>
      <Figure name="hero" who="boy" costume="emperor" mood="smug" shadow={false} y={236} scale={0.5}>
        <BubbleAt place="map/voice" />
        <node name="returned" active={false}>
          <Worn on="handR" />
          <Thing of="eraser" x={14} y={-30} scale={0.7} />
        </node>
      </Figure>
      <node name="front">
        {Object.entries(fronts).map(([name, picture]) => (
          <Sprite name={name} picture={picture} active={name === 'closed'} />
        ))}
      </node>
      {/* Nobody is to touch them. */}
      <node name="snacks" y={84} active={false}>
        <Prop of="french-fries" size={64} isCentred x={-30} angle={10} />
        <Prop of="hamburger" size={64} isCentred x={28} y={-6} />
      </node>
      <node name="luggage">
        <node name="tower">
          <Thing of="gong" x={72} y={204} scale={0.36} />
          <Thing of="stoneLion" x={-78} y={200} scale={0.42} />
          <Thing of="bath" look="foam" x={0} y={224} scale={0.34} />
        </node>
        <node name="half" active={false}>
          <Thing of="stoneLion" x={-58} y={208} scale={0.36} />
          <Thing of="rockingHorse" x={36} y={216} scale={0.42} />
        </node>
        <node name="bare" active={false} />
      </node>
    </node>
    <node name="flight" active={false} y={330}>
      <ClipPlayer clips={{ flies }} />
      <Prop name="load" of="teddy-bear" size={62} isCentred y={-58} />
      <Prop name="lift" of="balloon" size={84} isCentred />
    </node>
  </node>
);
