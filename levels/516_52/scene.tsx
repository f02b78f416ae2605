/*
 * Puts the level together as one tree: room, canvas, throne with the boss, tools, meter, buttons
 * and the later stages from the ending. LevelRoot wraps it all, and the controller inside gets the
 * names of the meter and the end node as strings, so renaming a node means changing them too. What
 * isn't needed at the start is mounted but inactive. Siblings are listed from back to front, so
 * the arms come after the boss and reach over him.
 */
import { Clothes, Figure, Room, Thing } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { ROLE } from 'art/palette';
import { ClipPlayer, clip, Label, ProgressBar, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv516_52_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Briefing, Dinner, Photo } from './ending';
import { Headgear } from './Headgear';
import { Sounds } from './Laughs';
import { Wall } from './Portraits';
import { Rubbed } from './Rubbed';
import { SKINS } from './skins';
import { Arms } from './tools';

const onTop = { onTop: true } as const;
/**
 * A short nudge: 3 degrees to one side and a little squashed, then upright again by 0.14. It plays
 * on the outer node, while the clips of role play on the node inside it, so a nudge and a laugh
 * can overlap without writing to the same angle.
 */
const seat = {
  left: clip({ angle: { 0: 3, 0.14: [0, 'quadOut'] }, scaleY: { 0: 0.96, 0.14: [1, 'backOut'] } }, onTop),
  right: clip({ angle: { 0: -3, 0.14: [0, 'quadOut'] }, scaleY: { 0: 0.96, 0.14: [1, 'backOut'] } }, onTop),
};
/**
 * The three are equally long. The hop is over at 0.22 and the tremble at 0.54, but a last key at
 * 0.72 holds them at rest until then. Rocking lifts him by 14 at each far end, 0.18 and 0.54, and
 * sets him down in the middle.
 */
const role = {
  hops: clip({ y: { 0.1: [16, 'quadOut'], 0.22: [0, 'quadIn'], 0.72: 0 } }, onTop),
  trembles: clip({ x: { 0.06: 6, 0.12: -6, 0.18: 6, 0.24: -6, 0.3: 6, 0.36: -6, 0.42: 6, 0.48: -6, 0.54: 0, 0.72: 0 } }, onTop),
  rocks: clip({ angle: { 0.18: [-7, 'sineOut'], 0.54: [7, 'sineInOut'], 0.72: [0, 'sineIn'] }, y: { 0.18: 14, 0.36: 0, 0.54: 14, 0.72: 0 } }, onTop),
};
/**
 * Starts at its smallest and lowest instead of moving there, so a press shows at once, even in the
 * middle of the one before.
 */
const pressed = clip({ scale: { 0: 0.88, 0.13: [1, 'backOut'] }, y: { 0: -10, 0.13: 0 } }, onTop);
/**
 * It has no way back: the canvas stays down, tilted by 7 and half as high. The eyes are its
 * children and go with it.
 */
const falls = clip({ y: { 0.7: [-900, 'quadIn'] }, scaleY: { 0.7: 0.5 }, angle: { 0.7: 7 } }, onTop);

/**
 * Lists give the nodes their numbers: eyes0 to eyes2, the plates and the skin buttons, which
 * follow the order of SKINS. The plates stand at -152, -20 and 112, centred over the big button at
 * -20. A skin without an outfit of its own is shown in the suit, because the look is spread after
 * that default.
 */
export const scene = (
  <LevelRoot name="516_lv_52" panel="516_52" shelf={false}>
    <LevelCtrl music="lv516_52_bgm" ProgressBar="meter" end="end" />
    <Room name="studio" wall="panels" floor="planks" light="evening" />
    <Wall name="portraits" />
    <Sprite name="canvas" picture={art.landscape} y={246}>
      <ClipPlayer clips={{ falls }} />
      {art.HOLES.map(([x, y], i) => (
        <Sprite name={`eyes${i}`} picture={art.gaze} x={x} y={-y} />
      ))}
    </Sprite>
    <Sprite picture={art.lamp} x={-316} y={-190} scale={0.8} />
    <Sprite picture={art.lamp} x={322} y={-190} scaleX={-0.8} scaleY={0.8} />
    <node name="seat" y={-236}>
      <ClipPlayer clips={seat} />
      <node name="roleNode">
        <ClipPlayer clips={role} />
        <Thing of="throne" scale={1.34} />
        <node name="armrests" y={125} width={350} height={250} />
        <Figure name="boss" who="boss" light="day" mood="smug" pose="sit" y={4} scale={1.24} shadow={false}>
          <Headgear />
          <Rubbed />
        </Figure>
      </node>
    </node>
    <node name="tools" y={90}>
      <Arms />
    </node>
    <Sprite name="camera" picture={art.camera} x={-290} y={-610} scale={0.86} />
    <node name="meter" x={-4} y={246} active={false}>
      <ProgressBar bar="./bar" />
      <Sprite picture={art.glass} />
      <Sprite name="bar" picture={art.mercury} kind="filled" />
      <Sprite picture={art.marks} />
    </node>
    <Sounds />
    <node name="items" y={-322} active={false}>
      {art.tools.map((picture, i) => (
        <Sprite name={`${i}`} picture={picture} x={(i - 1) * 132 - 20}>
          <Sprite name="xuanzhong" picture={art.stamp} x={6} y={-44} active={false} />
        </Sprite>
      ))}
    </node>
    <Sprite name="punish_btn" picture={art.button} x={-20} y={-500} active={false}>
      <ClipPlayer clips={{ pressed }} />
      <Rubbed />
      <node name="around" width={370} height={240} />
    </Sprite>
    <Label name="gudiehint" text="快点！别停！" size={36} color={colour(ROLE.ink)} x={-20} y={-608} active={false} />
    <Briefing />
    <Photo />
    {/* Beside the photo, too: he may still change for it. */}
    <node name="rolesbar" x={306} y={-290} active={false}>
      {Object.entries(SKINS).map(([name, look], i) => (
        <node name={`${i}`} y={-124 * i} width={104} height={124}>
          {art.grounds.map((picture, ground) => (
            <Sprite name={`ground${ground}`} picture={picture} />
          ))}
          {name === 'bailing' ? <Thing of="dinoSuit" y={-42} scale={0.33} /> : <Clothes of={{ outfit: 'suit', ...look }} size={76} />}
          <Sprite name="shipin" picture={art.video} x={24} y={44} scale={0.7} />
        </node>
      ))}
    </node>
    <Dinner />
  </LevelRoot>
);
