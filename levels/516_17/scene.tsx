/*
 * Lays out the whole stage as one tree, in which later siblings are drawn over earlier ones.
 * LevelCtrl is given the paths of the nodes it works on, so renaming or moving one of them means
 * changing its attributes, too. What belongs to the ending is there from the start but unseen:
 * dusk and spots have opacity 0, the ball hangs high up, and the sign and the party are inactive.
 */
import { Room } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { ClipPlayer, clip, Particles, Shape, Sprite } from 'engine';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv516_17_LevelCtrl as LevelCtrl } from './controller';
import { BALL, ball, carpet, dust, flapsShut, flapsUp, loudspeaker, parcel, parcelBack, sign, spots, sun } from './drawings';
import { CENTRE, Cupboard, Remote, Roles, Television, Tower, Waiting, Walled } from './things';

/** The ball turns. */
const drift = clip(
  { x: { 1.8: [26, 'sineInOut'], 3.7: [0, 'sineInOut'] }, y: { 0.9: [-12, 'sineInOut'], 2.8: [12, 'sineInOut'], 3.7: [0, 'sineInOut'] } },
  { onTop: true, loops: true },
);

/**
 * The ten loudspeakers stand in two rows of five, 60 apart from -120 to 120. The first five are at
 * y 42 and the others at y 10, so the later, lower row covers the feet of the one behind: number 7
 * is at x 0, y 10.
 */
export const scene = (
  <LevelRoot name="516_lv_17" panel="516_17">
    <LevelCtrl target="target" floor="floor" tower="floor/tower" dusk="dusk" spots="spots" ball="ball" />
    <Room wall="stripes" tone="cream" floor="planks" carpet={null} light="day" y={182} />
    <Sprite picture={carpet} y={CENTRE} scaleX={1.08} scaleY={0.9} />
    <Sprite name="sun" picture={sun} />
    <Particles of={dust} x={-40} y={40} />
    <Shape name="dusk" y={-900} width={720} height={2030} anchorY={0} color={0x4a1fa0} opacity={0} />
    <Sprite name="spots" picture={spots} opacity={0}>
      <ClipPlayer clips={{ drift }} auto />
    </Sprite>
    <Sprite name="ball" picture={ball} x={BALL.x} y={960} />
    <Sprite name="sign" picture={sign} x={-150} y={416} active={false} />
    <node name="floor">
      <Waiting />
      <Cupboard />
      <Television />
      <Walled />
      <Remote />
      <Tower />
      <Roles />
    </node>
    {/* One reaches into the parcel, or for its label. */}
    <Sprite name="parcelBack" picture={parcelBack} y={-594} width={344} height={122} />
    <node name="target" y={-574}>
      <TokenStack vessel="parcelBack" />
      {Array.from({ length: 10 }, (_, i) => (
        <Sprite name={`speaker${i}`} picture={loudspeaker} x={(i % 5) * 60 - 120} y={i < 5 ? 42 : 10} scale={0.8}>
          <node name="rect" width={40} height={40} />
        </Sprite>
      ))}
    </node>
    <node name="parcel" y={-594}>
      <Sprite name="flapsUp" picture={flapsUp} />
      <Sprite name="flapsShut" picture={flapsShut} active={false} />
      <Sprite name="front" picture={parcel} />
    </node>
    <Confetti name="party" y={60} active={false} />
  </LevelRoot>
);
