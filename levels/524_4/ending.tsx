/*
 * Stages the last scene and what happens in it. Bus builds the inactive node end, with the carrier
 * and her load inside; leaving and caught are lists of cues that move its parts, change their
 * moods and let them speak. The controller turns end on and then performs leaving before caught,
 * which relies on bus and guard having arrived. Cues find their nodes by name or path, such as
 * coin2 or end/hen, so names must change in both places. Stowaway, arm, second coin and egg start
 * inactive and wait for their cue.
 */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { BubbleAt } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './burden';
import { FACES } from './faces';
import { leveltextdata as lines } from './lines';
import { puller } from './luggage';
import { sign } from './stop';

/**
 * It swings 2.4 degrees one way, then the other, and is back at 0 after two seconds, so the loop
 * has no jump. It plays on the load node, so bag, slippers, tuft, zip and arm tilt as one while
 * the niece below stands still.
 */
const sways = clip({ angle: { 0.5: [2.4, 'sineInOut'], 1.5: [-2.4, 'sineInOut'], 2: [0, 'sineInOut'] } }, { onTop: true, loops: true });

/** A small young woman below a bag as big as a cow. */
const Carrier = (): Markup => (
  <node name="role1" x={60} y={-400}>
    <Figure name="niece" who="heroine" pose="cheer" mood="weepy" scale={0.98} />
    <node name="load" y={556}>
      <ClipPlayer clips={{ sways }} auto />
      <Sprite name="slippers" picture={art.slippers} x={300} y={10} />
      <Figure name="stowaway" who="grandpa" mood="shocked" shadow={false} x={-142} y={-260} scale={1.24} listens={false} active={false} />
      <Sprite name="tuft" picture={art.tuft} x={-262} y={20}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
      <Sprite picture={art.burden} />
      <Sprite name="zip" picture={puller} x={120} y={26} angle={-6} scale={1.7}>
        <Sprite name="face" picture={FACES.startled} scale={0.56} y={4} />
      </Sprite>
      <node name="arm" x={-66} y={-70} active={false}>
        <Sprite picture={art.arm} />
        <Sprite name="coin1" picture={art.coins[0]} x={-206} y={-36} />
        <Sprite name="coin2" picture={art.coins[1]} x={-178} y={-12} active={false} />
      </node>
    </node>
  </node>
);

/**
 * The hen is no child of the load, so the cues have to keep it there: it lands at x 110 over a
 * carrier at 60, and then both go 56 to the left, to 54 and 4, with the same time and easing.
 * Change one and the hen slides off its seat. Bus and guard likewise share 1.6 seconds and
 * quadOut, though they cover 1150 and 738.
 */
export const Bus = (): Markup => (
  <node name="end" active={false}>
    <Nature land="snow" light="morning" bare />
    <Sprite name="bus" picture={art.bus} x={-1150} y={70} />
    <Sprite picture={sign} x={236} y={8} />
    <Thing of="stool" x={150} y={-330} scale={0.9} />
    <Carrier />
    <Figure name="role2" who="granny" mood="happy" x={262} y={-400} scale={0.92} facing="left">
      <BubbleAt place="end/words" />
    </Figure>
    {/* On the floor: above her head the tail would point at who stands beside her. */}
    <node name="words" x={90} y={-590} />
    <Thing name="hen" of="hen" x={170} y={-440} scale={0.9}>
      <Prop name="egg" of="egg" size={54} x={-78} active={false} />
    </Thing>
    <Figure name="guard" who="guard" mood="angry" x={-1000} y={-400} scale={1.12} facing="right" />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);

/** The hen has a seat, and so has somebody else. */
export const leaving: Reaction = [
  // The curtain is still opening.
  { wait: 0.7 },
  { who: 'end/hen', look: 'flies', to: { x: 110, y: 330 }, seconds: 0.7, sound: 'lv524_4_hen', meanwhile: true },
  { who: 'end/role2', says: lines.hen },
  { who: 'end/hen', look: 'sits', meanwhile: true },
  { who: 'hen/egg', clip: 'popIn', sound: 'lv306_1_3', meanwhile: true },
  { who: 'role1/niece', says: lines.seat },
  { who: 'end/bus', to: { x: 0 }, seconds: 1.6, ease: 'quadOut', sound: 'lv524_4_brake', meanwhile: true },
  { who: 'end/guard', to: { x: -262 }, seconds: 1.6, ease: 'quadOut', meanwhile: true },
  { who: 'end/hen', to: { x: 54 }, seconds: 2.4, ease: 'sineInOut', meanwhile: true },
  { who: 'end/role1', to: { x: 4 }, seconds: 2.4, ease: 'sineInOut' },
  { who: 'end/guard', pose: 'point', says: lines.fare },
];
/** One coin. Two coins. It costs twenty. */
export const caught: Reaction = [
  { who: 'tuft', shown: false },
  { who: 'stowaway', shown: true, to: { y: -66 }, seconds: 0.3, ease: 'backOut', sound: 'lv306_1_3' },
  { wait: 0.5 },
  { who: 'stowaway', mood: 'winking', meanwhile: true },
  { who: 'arm', clip: 'popIn', sound: 'lv524_4_coin' },
  { who: 'end/guard', clip: 'shake', pose: 'crossed' },
  { wait: 0.4 },
  { who: 'coin2', clip: 'popIn', sound: 'lv524_4_coin' },
  { who: 'end/role2', mood: 'shocked', meanwhile: true },
];
