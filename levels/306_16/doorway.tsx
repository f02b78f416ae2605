/** Inside, where 豆豆 is a mouse, and hungry. */
import { Figure, Prop, Room } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { Scene } from 'kits/find/Scene';
import * as art from './home';
import { mouse } from './mouse';

/** The middle of the hole in it. */
export const EYE = { x: 60, y: 96 };

/**
 * The leaf's size and anchor repeat the outer box of the door picture, which runs from y -234 to
 * 368 and is 602 high. Counted from the bottom, 368 / 602 puts the node's origin in the middle of
 * the peephole, so the dark, the eye and the knock need no offsets. If that box changes, these
 * numbers must follow. The boy's watches path is built from node names, so renaming scenes, door
 * or leaf breaks it.
 */
export const Door = () => (
  <Scene name="door" isFirst>
    <Room wall="wallpaper" tone="mint" floor="planks" floorTone="wood" light="evening" carpet={null} />
    <node name="leaf" {...EYE} width={428} height={602} anchorY={368 / 602}>
      <Sprite picture={art.door}>
        <StandsOut />
      </Sprite>
      <Sprite picture={art.dark} />
      <node name="eye">
        <Sprite picture={art.eye} />
        <Sprite picture={art.pupil} x={-18} y={-8}>
          <ClipPlayer usual="float" auto />
        </Sprite>
        <node name="wears">
          <Sprite name="lashes" picture={art.lashes} active={false} />
          <Sprite name="brow" picture={art.brow} active={false} />
          <Sprite name="goggles" picture={art.goggles} active={false} />
        </node>
      </node>
      <Sprite name="knock" picture={art.knock} />
    </node>
    <Figure name="boy" who="boy" look={mouse} mood="happy" x={-210} y={-420} scale={1.2} watches="scenes/door/leaf" />
    <Prop name="chestnut" of="chestnut" size={100} x={250} y={-400} />
  </Scene>
);
