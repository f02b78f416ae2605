/*
 * Lays out the whole level as one tree, from the tent at the back to the two closing pictures at
 * the end. `placeOf` sets both the women and the chickens that fall on them, so the two groups
 * stay aligned. The node names are the link to the logic: reactions move `floor`, `hammer` or
 * `feather` by name, and draggables list the names that refuse them. A renamed node therefore has
 * to be renamed there, too.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Outline } from 'kits/drag/hits';
import { StandsOut } from 'kits/drag/StandsOut';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { LADIES } from './clues';
import { lv516_33_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Curls, Known } from './ending';

/**
 * The slipper is up at 50 after half a second, stays there until 1.6 and is back at 0 by 1.9. The
 * repeated 50 is what makes it wait in the air.
 */
const flies = clip({ y: { 0.5: [50, 'quadOut'], 1.6: 50, 1.9: 0 }, opacity: { 0.5: 0, 1.6: 0, 1.9: 1 } }, { onTop: true });
/**
 * Moves the parent of all the chickens, so they drop as one and keep their own places. They land
 * at 0.45, bounce up to 60, lie still from 0.8 and fade between 1.1 and 1.5. The `active` keys
 * show the node, which starts hidden, and put it away just when the fade ends.
 */
const rains = clip({
  active: { 0: true, 1.5: false },
  y: { 0: 500, 0.45: [0, 'quadIn'], 0.62: [60, 'quadOut'], 0.8: [0, 'quadIn'], 1.5: 0 },
  opacity: { 0: 255, 1.1: 255, 1.5: 0 },
});

/** Three rows of six. */
const placeOf = (i: number) => ({ x: -275 + (i % 6) * 110, y: [100, -20, -140][Math.floor(i / 6)] ?? 0 });
/** All three rows, without the heads of the two who stand before them. */
const ROWS = [
  [-350, 235],
  [350, 235],
  [350, -204],
  [200, -204],
  [200, -235],
  [-250, -235],
  [-250, -140],
  [-350, -140],
].map(([x = 0, y = 0]) => ({ x, y }));
/**
 * Each of these names has its answer in `refusals`. `Actors` is left out because the tools that
 * take this list alone may be meant for a woman in the rows; the hammer and the letter add it
 * themselves.
 */
const OTHERS = ['role', '7', 'girl', 'bonfire', 'floor'];
/**
 * Placed inside an item, it makes that item draggable. Whatever is changed here changes for all
 * six items that use it.
 */
const Tool = (): Markup => <Draggable refusedBy={OTHERS} />;

/**
 * `Actors` stands at y 60, so each woman subtracts 60 to end up where `placeOf` says, while the
 * chickens, whose parent is at 0, don't. Woman 7 gets x -165 and y -80, which is -20 on the stage,
 * and her chicken lands at 130. Of her looks just the first is active at the start. The book comes
 * between hole and trapdoor, so that the boards cover its place until they are gone.
 */
export const scene = (
  <LevelRoot name="516_lv_33" panel="516_33" shelf={false}>
    <LevelCtrl music="lv516_33_bgm" Actors="Actors" />
    <Sprite name="tent" picture={art.tent} />
    {Array.from({ length: 17 }, (_, i) => (
      <Sprite
        name={`fan${i}`}
        picture={art.fans[i % 3]}
        x={i < 9 ? -320 + i * 80 : -280 + (i - 9) * 80}
        y={i < 9 ? 428 : 356}
        scaleX={i % 2 ? -1 : 1}
        active={false}
      />
    ))}
    <Sprite picture={art.ring} y={-40} />
    <Sprite picture={art.lights} />
    <node name="Actors" width={700} height={470} y={60}>
      <Outline corners={ROWS} />
      {LADIES.map((name, i) => (
        <node name={name} x={placeOf(i).x} y={placeOf(i).y - 60}>
          <node name="looks">
            <ClipPlayer usual="breathe" auto />
            {Object.entries(art.ladies).map(([look, picture], n) => (
              <Sprite name={look} picture={picture} active={!n} />
            ))}
          </node>
          <node name="body" y={112} width={110} height={148} />
          <node name="shoe" width={110} height={76}>
            <ClipPlayer clips={{ flies }} />
            <Sprite picture={art.slippers} />
          </node>
        </node>
      ))}
    </node>
    <node name="wood" active={false}>
      <ClipPlayer clips={{ rains }} />
      {LADIES.map((_, i) => (
        <Thing of="rubberChicken" x={placeOf(i).x} y={placeOf(i).y + 150} scale={0.48} angle={i * 47} />
      ))}
    </node>
    <Sprite name="hole" picture={art.hole} x={0} y={-262} />
    <Thing name="5" of="spellBook" x={0} y={-288} scale={0.52} active={false}>
      <Tool />
    </Thing>
    <Sprite name="floor" picture={art.trapdoor} x={0} y={-262} />
    <Prop name="hammer" of="hammer" size={130} isCentred x={60} y={-200} active={false} />
    <Thing name="bonfire" of="bonfire" look="embers" shine={1} x={196} y={-304} scale={0.8} />
    <Figure name="role" who="charmer" mood="scared" heeds={false} x={-294} y={-348} scale={0.62}>
      <Sprite name="feather" picture={art.tail} y={20}>
        <Worn on="handR" />
      </Sprite>
      <BubbleAt place="his" firm />
    </Figure>
    <node name="his" x={-130} y={-282} />
    <Sprite name="stool" picture={art.stool} x={-190} y={-322} />
    <Thing name="7" of="magicHat" x={-190} y={-268} scale={0.56}>
      <StandsOut />
    </Thing>
    <Figure name="girl" who="girl" mood="puzzled" facing="left" x={290} y={-346} scale={0.7} />
    <Sprite picture={art.edge} y={-372} />
    {/* What is meant for others than her lies beside them. */}
    <Prop name="9" of="hammer" size={92} x={-92} y={-368}>
      <Draggable refusedBy={[...OTHERS, 'Actors']} />
    </Prop>
    <Prop name="3" of="love-letter" size={80} x={120} y={-352}>
      <Draggable refusedBy={[...OTHERS, 'Actors']} />
    </Prop>
    <Sprite name="0" picture={art.rumour} x={-262} y={-452} scale={1.06}>
      <Tool />
    </Sprite>
    <Prop name="1" of="popcorn" size={108} x={-128} y={-462}>
      <Tool />
    </Prop>
    <Sprite name="2" picture={art.eggs} x={0} y={-454} scale={1.1}>
      <Tool />
    </Sprite>
    <Thing name="4" of="speakerBox" x={136} y={-464} scale={0.52}>
      <Tool />
    </Thing>
    <Sprite name="8" picture={art.wand} x={272} y={-446}>
      <Tool />
    </Sprite>
    <Known />
    <Curls />
  </LevelRoot>
);
