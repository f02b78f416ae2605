/*
 * Lays out the level as one tree of named nodes, on which the controller and the steps act by
 * path. The invitation in startScene covers the road at first and fades once it has been read out.
 * Then the rail in dropNode brings one pair of things after another, while role walks in from x
 * 800 and the light follows it. What she picks is switched on inside role/guest. At the end the
 * controller turns on the end node and one of the two pictures in it.
 */
import { Figure, OnTrack, onRoad, Prop, Road, Room, Thing, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { extra } from 'art/crowd';
import { TONES } from 'art/palette';
import { ClipPlayer, clip, Label, type Markup, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Board } from 'kits/swap/Board';
import { LaneHero } from 'kits/swap/LaneHero';
import { Slots, Sparks, SwipeArea } from 'kits/swap/parts';
import { Beam } from './Beam';
import { lv516_59_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Party, Queue } from './ending';
import { Behind, Glitter } from './glitter';
import { lines } from './lines';

/**
 * The last keys, scale 0.94 and angle -3, are the values that the letter has in the tree, so it
 * comes to rest just as it was placed. Change both together.
 */
const shown = clip({ scale: { 0.2: [1.04, 'quadOut'], 0.7: [0.94, 'backOut'] }, angle: { 0.2: 2, 0.7: [-3, 'backOut'] } });
/**
 * One round is two steps in 1.2 seconds: up by 14 with a lean of 3, down, then up again with a
 * lean of -3. It ends at 0 for both values, so the loop closes without a jerk. The skids clip has
 * a player of its own on the same node and turns the angle too, and both are marked onTop.
 */
const tiptoes = clip(
  { y: { 0.3: [14, 'sineInOut'], 0.6: [0, 'sineInOut'], 0.9: [14, 'sineInOut'], 1.2: [0, 'sineInOut'] }, angle: { 0.3: 3, 0.9: -3, 1.2: 0 } },
  { onTop: true, loops: true },
);
/** Long enough to be wondered at: it is what the last picture comes from. */
const grabs = (way: 1 | -1) =>
  clip({ active: { 0: true, 1: false }, x: { 0: 420 * way, 0.25: [60 * way, 'quadOut'], 0.6: 60 * way, 1: [520 * way, 'quadIn'] } });

/** They have no brakes. */
const skids = clip(
  {
    x: { 0.35: [-90, 'sineOut'], 1: [90, 'sineInOut'], 1.6: [-60, 'sineInOut'], 2.1: [36, 'sineInOut'], 2.5: 0 },
    angle: { 0.35: -14, 1: 14, 1.6: -10, 2.1: 6, 2.5: 0 },
  },
  { onTop: true },
);
/**
 * The heart is inactive in the tree, so the clip itself switches it on at 0 and off at 2.4
 * seconds. In between it springs up to full size, beats twice and shrinks to nothing. The
 * controller sets active and scale afresh on the copy in the end picture, where the heart may
 * stay.
 */
const draws = clip(
  { active: { 0: true, 2.4: false }, scale: { 0: 0.2, 0.6: [1, 'backOut'], 1: 0.9, 1.4: 1.05, 1.8: 0.9, 2.2: 1, 2.4: 0 } },
  { onTop: true },
);
/**
 * Distances along the road, with gaps that grow from 0.55 to 1.4. Each one gets a guest on either
 * side, ten in all. On the right the numbers for extra run 21, 23 up to 29, on the left 34, 36 up
 * to 42, so no number comes twice.
 */
const FARS = [0.95, 1.5, 2.2, 3.2, 4.6] as const;
/** They have come to see the bride. */
const Guests = (): Markup =>
  FARS.flatMap((far, i) =>
    ([-1, 1] as const).map((side) => (
      <Figure who={extra(i * 2 + (side > 0 ? 21 : 34))} {...onRoad(1.75 * side, far)} facing={side > 0 ? 'left' : 'right'}>
        <OnTrack lane={1.75 * side} far={far} again />
      </Figure>
    )),
  );

/**
 * Later nodes lie over earlier ones: she walks in front of her light, and the invitation covers
 * both. Whatever she may wear or carry has to stay inside guest, because the controller clones
 * that node for the end picture and would leave behind anything outside it. The strings given to
 * LevelCtrl are names of nodes, as is the role that Beam follows. The sleeves sit at y 394, the
 * middle of the cloths, and lie after Slots so that they reach over what hangs there.
 */
export const scene = (
  <LevelRoot name="516_lv_59" panel="516_59">
    <LevelCtrl dropNode="dropNode" role="role" TouchNode="TouchNode" end="end" music="lv516_59_bgm" />
    <Road side="wedding" light="night" speed={-0.5}>
      <Guests />
    </Road>
    <Sprite name="disco" picture={art.disco} mixes="light" y={300} active={false}>
      <ClipPlayer usual="turn" auto />
    </Sprite>
    <SwipeArea hint="左右滑，别太亮" />
    <node name="dropNode" y={-290}>
      <Board seconds={3} size={0.8} from={170} bounces stays />
      <Sprite picture={art.rail} />
      <Slots apart={156} y={394} />
      {([-1, 1] as const).map((way, i) => (
        <node name={`sleeve${i + 1}`} y={394} active={false}>
          <ClipPlayer clips={{ grabs: grabs(way) }} />
          <Sprite picture={art.sleeve} scaleX={way} />
        </node>
      ))}
    </node>
    <node name="beam" x={0} y={-405}>
      <Beam on="role" />
      <Sprite name="light" picture={art.beam} />
    </node>
    <node name="role" x={800} y={-400}>
      <LaneHero />
      <node name="guest">
        <ClipPlayer clips={{ tiptoes }} auto />
        <ClipPlayer clips={{ skids }} />
        <Behind />
        <Sparks />
        <Figure
          name="hero"
          who="neighbour"
          costume="pyjamas"
          look={{ extras: ['earrings', 'mole', 'curlers'] }}
          pose="hush"
          mood="smug"
          light="day"
          scale={0.84}
        >
          <node name="socks" active={false}>
            <Sprite picture={art.sock}>
              <Worn on="shinL" />
            </Sprite>
            <Sprite picture={art.sock}>
              <Worn on="shinR" />
            </Sprite>
          </node>
          <Sprite name="pin" picture={art.pin} x={28} y={52} active={false}>
            <Worn on="chest" />
          </Sprite>
          <Sprite name="clip" picture={art.clip} x={44} y={104} angle={-30} active={false}>
            <Worn />
          </Sprite>
          <Glitter />
        </Figure>
        <Figure name="passenger" who="boy" pose="sitFloor" mood="laughing" light="day" shadow={false} active={false} x={-148} y={-6} scale={0.62} />
        <Sprite name="heart" picture={art.heart} y={110} active={false}>
          <ClipPlayer clips={{ draws }} />
        </Sprite>
      </node>
    </node>
    <node name="startScene">
      <Room wall="panels" floor="planks" light="evening" door={{ x: 236 }}>
        <Thing of="letterbox" look="mail" x={20} y={250} scale={2} />
        <Thing of="clothesRail" x={-200} y={-170} scale={1.3} />
        <Prop of="mirror-ball" size={120} isCentred x={-240} y={230} />
      </Room>
      <Figure who="neighbour" costume="pyjamas" pose="cheer" mood="shocked" x={-10} y={-450} look={{ extras: ['earrings', 'mole', 'curlers'] }} />
      <Sprite name="letter" picture={art.letter} y={190} angle={-3} scale={0.94}>
        <ClipPlayer clips={{ shown }} />
        <Label text={lines.invited.text.replace('，', '，\n')} size={52} leading={1.4} color={colour(TONES.red.dark)} y={-24} />
      </Sprite>
    </node>
    <node name="end" active={false}>
      <Party />
      <Queue />
    </node>
  </LevelRoot>
);
