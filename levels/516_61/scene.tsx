/*
 * Lays out the level as a tree of nodes and defines the clips that move them. The controller finds
 * nodes and clips by name, and the steps name the things to be brought, so a name changed here has
 * to be changed there as well. Things that come later start inactive until a clip, an offer or the
 * controller shows them. The end is the last child, so it covers the board and the travellers once
 * it is made active.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { KeptFree } from 'kits/story/Speech';
import { Board } from 'kits/swap/Board';
import { Pair } from 'kits/swap/Pair';
import { Slots, Sparks, SwipeArea } from 'kits/swap/parts';
import { lv516_61_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Punished, Together, Tunnel } from './ending';

/**
 * Switches its node on at 0 and off at 1.6, so whoever plays it has nothing to tidy up.
 */
const whirls = clip(
  { active: { 0: true, 1.6: false }, angle: { 0: -20, 0.4: 20, 0.8: -20, 1.2: 20, 1.6: 0 }, scale: { 0: 0.3, 0.3: [1.1, 'backOut'], 1.6: 1 } },
  { onTop: true },
);
/**
 * Crosses from -560 to 560 in an arc that is 90 high in the middle, and is hidden again at the
 * end.
 */
const passes = clip(
  { active: { 0: true, 2.6: false }, x: { 0: -560, 2.6: 560 }, y: { 0: 0, 1.3: [90, 'sineOut'], 2.6: [0, 'sineIn'] }, angle: { 0: -8, 2.6: 10 } },
  { onTop: true },
);
/**
 * Returns to 0 before it starts over, so the loop has no jump. The ending turns auto off, as there
 * they stand on a floor.
 */
const flies = clip({ y: { 0.7: [16, 'sineInOut'], 1.4: [0, 'sineInOut'] }, angle: { 0.7: 3, 1.4: 0 } }, { onTop: true, loops: true });

/**
 * Shuts to about a quarter of the height and springs open. It rests at 1 from 0.46 to 0.6 and
 * again up to 0.22, which makes a pause between two bites.
 */
const snaps = clip({ scaleY: { 0.22: 1, 0.32: [0.24, 'quadIn'], 0.46: [1, 'backOut'], 0.6: 1 } }, { onTop: true, loops: true });

/** From their feet to the middle, around which they turn. */
const WAIST = 118;
/**
 * A figure turns around its feet, so the feet are led along a circle to keep the waist still.
 * Halfway, at 0.25, they are at (0, 236) and the waist is still at 118. The angle has to be linear
 * and the eases sine, as only together do they follow the circle; another ease would make the
 * waist wobble.
 */
const somersault = clip(
  {
    angle: { 0.5: [360, 'linear'] },
    x: { 0.125: [WAIST, 'sineOut'], 0.25: [0, 'sineIn'], 0.375: [-WAIST, 'sineOut'], 0.5: [0, 'sineIn'] },
    y: { 0.125: [WAIST, 'sineIn'], 0.25: [2 * WAIST, 'sineOut'], 0.375: [WAIST, 'sineIn'], 0.5: [0, 'sineOut'] },
  },
  { onTop: true },
);

/**
 * Both travellers have one, called led, above their heads; a mistake plays its clip on both at
 * once.
 */
const Puzzled = (): Markup => (
  <Sprite name="led" picture={art.marks} y={304} active={false}>
    <ClipPlayer clips={{ whirls }} />
  </Sprite>
);
/**
 * The sedan chair comes before the figure and is behind him, the other things come after it and
 * are in front. Their names are what his offers bring. He has no shadow while he flies; the ending
 * gives his copy one.
 */
const Emperor = (): Markup => (
  <node name="role1">
    <ClipPlayer clips={{ flies }} auto />
    <Thing name="vehicle" of="sedanChair" look="open" y={-56} scale={0.94} light="day" active={false} />
    <Sparks />
    <Figure
      name="role"
      who="boss"
      costume="pyjamas"
      look={{ dyes: { main: 'gold', legs: 'gold' } }}
      move="hover"
      mood="scared"
      scale={0.84}
      light="day"
      shadow={false}
    >
      <ClipPlayer clips={{ somersault }} />
    </Figure>
    <Thing name="food" of="cloche" look="open" x={-96} y={-30} scale={0.6} light="day" active={false} />
    <Sprite name="game" picture={art.jar} x={-124} y={116} scale={0.62} active={false} />
    <Thing name="ball" of="imperialSeal" x={118} y={80} scale={0.66} light="day" active={false} />
    <Sprite name="ted" picture={art.memorials} x={92} y={10} scale={0.72} active={false} />
    <Sprite name="name" picture={art.signs.old} x={130} y={236} />
    <Puzzled />
  </node>
);
/**
 * Has a basket where the emperor has a ball. Neither the basket nor the scooter is among the
 * things that fade after 3 seconds, so he keeps both.
 */
const Boy = (): Markup => (
  <node name="role2">
    <ClipPlayer clips={{ flies }} auto />
    <Thing name="basket" of="schoolbag" x={-56} y={76} scale={0.9} light="day" active={false} />
    <Prop name="vehicle" of="kick-scooter" size={200} y={-46} light="day" active={false} />
    <Sparks />
    <Figure name="role" who="boy" costume="pyjamas" move="hover" mood="scared" scale={1.02} light="day" shadow={false}>
      <ClipPlayer clips={{ somersault }} />
    </Figure>
    <Sprite name="food" picture={art.pancake} x={92} y={96} scale={0.56} active={false} />
    <Prop name="game" of="video-game" size={116} isCentred x={92} y={92} light="day" active={false} />
    <Sprite name="ted" picture={art.homework} x={8} y={56} scale={0.66} active={false} />
    <Sprite name="name" picture={art.signs.today} x={130} y={236} />
    <Puzzled />
  </node>
);

/**
 * The bites and the beard are inside dropNode so that they share its coordinates: the controller
 * puts one at the x of a slot and the other at minus that x, which fits because the slots lie
 * evenly around the middle.
 */
export const scene = (
  <LevelRoot name="516_lv_61" panel="516_61">
    <LevelCtrl dropNode="dropNode" rolesNode="rolesNode" TouchNode="TouchNode" end="end" />
    <Tunnel />
    {art.latecomers.map((picture, i) => (
      <Sprite name={`late${i}`} picture={picture} y={330} scale={0.9} active={false}>
        <ClipPlayer clips={{ passes }} />
      </Sprite>
    ))}
    <SwipeArea hint="滑一下，换位置" />
    <node name="told" y={-553} width={340} height={90}>
      <KeptFree />
    </node>
    <node name="dropNode" y={130}>
      <Board seconds={4.5} size={0.72} from={90} bounces falls={240} />
      <Sprite picture={art.frames} />
      <Slots apart={168} y={12} name={-122} />
      <node name="bites" y={10} active={false}>
        <Sprite picture={art.glare} y={74} />
        <Sprite picture={art.jaws} y={6}>
          <ClipPlayer clips={{ snaps }} auto />
        </Sprite>
      </node>
      <Sprite name="aged" picture={art.beard} y={50} active={false} />
    </node>
    <node name="rolesNode" y={-400}>
      <Pair apart={180} />
      <Emperor />
      <Boy />
    </node>
    <node name="end" active={false}>
      <Together />
      <Punished />
    </node>
  </LevelRoot>
);
