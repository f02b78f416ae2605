import { Room } from 'art/components';
import { ClipPlayer, clip, Particles, Shape, Sprite } from 'engine';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv516_17_LevelCtrl as LevelCtrl } from './controller';
import { ball, carpet, dust, flapsShut, flapsUp, loudspeaker, parcel, parcelBack, spots, sun } from './drawings';
import { Cupboard, Remote, Roles, Television, Waiting, Walled } from './things';

/** The ball turns. */
const drift = clip(
  { x: { 1.8: [26, 'sineInOut'], 3.7: [0, 'sineInOut'] }, y: { 0.9: [-12, 'sineInOut'], 2.8: [12, 'sineInOut'], 3.7: [0, 'sineInOut'] } },
  { onTop: true, loops: true },
);

export const scene = (
  <LevelRoot name="516_lv_17" panel="516_17">
    <LevelCtrl target="target" floor="floor" dusk="dusk" spots="spots" ball="ball" />
    <Room wall="stripes" tone="cream" floor="planks" light="day" y={320} />
    <Sprite picture={carpet} y={-55} />
    <Sprite name="sun" picture={sun} />
    <Particles of={dust} x={-40} y={40} />
    <Shape name="dusk" y={-470} width={720} height={1600} anchorY={0} color={0x4a1fa0} opacity={0} />
    <Sprite name="spots" picture={spots} opacity={0}>
      <ClipPlayer clips={{ drift }} auto />
    </Sprite>
    <Sprite name="ball" picture={ball} x={-132} y={880} />
    <node name="floor">
      <Cupboard />
      <Television />
      <Walled />
      <Waiting />
      <Remote />
      <Roles />
    </node>
    <Sprite name="parcelBack" picture={parcelBack} y={-594} />
    <node name="target" y={-574}>
      <TokenStack isCentred grows={1.1} order="tree" />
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
  </LevelRoot>
);
