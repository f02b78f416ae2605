/*
 * Lays out a night-time level as one tree of nodes, some of whose names are handed to the
 * controller. The wolf and the sheep stand in role1 and role2 with the things for their hands
 * already attached but inactive, and the gifts wait below them in the same way. Between the
 * pictures lie bare areas such as sky, track, bed and overhead, which have a size but show nothing
 * themselves. Clips sit on the nodes that they move, and the closing parts come from the ending
 * module.
 */
import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { KeptFree } from 'kits/story/Speech';
import { lv516_27_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Bed, End, Queue } from './ending';
import type { gifts } from './gifts';
import * as looks from './looks';

/**
 * The node that this plays on starts inactive, so the clip itself switches it on at 0 and off at
 * 0.8, just when the opacity reaches 0. The second 255, at 0.3, holds the puff solid until its
 * quick swelling to 1.6 is over; without it the fading would begin at once.
 */
const puffs = clip({ active: { 0: true, 0.8: false }, scale: { 0: 0.4, 0.3: [1.6, 'quadOut'], 0.8: 2 }, opacity: { 0: 255, 0.3: 255, 0.8: 0 } });
/**
 * A dip to -20 comes before the rise to 250 at 0.8. She is down again at 1.4, while x takes until
 * 1.6 to come back. Each track has to end at 0, or she would be left tilted or beside her place.
 */
const leaps = clip(
  {
    x: { 0.4: -40, 1: [-70, 'sineInOut'], 1.6: 0 },
    y: { 0.2: -20, 0.8: [250, 'quadOut'], 1.4: [0, 'quadIn'] },
    angle: { 0.4: 12, 1.1: -12, 1.4: 0 },
  },
  { onTop: true },
);

/** In the order in which they come. At night nobody would know curlers from bricks. */
const ITEMS = {
  jumper: <Sprite picture={art.jumper} />,
  charcoal: <Sprite picture={art.charcoal} />,
  toffee: <Prop of="candy" size={130} isCentred light="day" />,
  moon: <Sprite picture={art.moon} scale={0.3} />,
  textbook: <Sprite picture={art.textbook} />,
  letter: <Sprite picture={art.letter} />,
  hooves: <Sprite picture={art.mittens} />,
  jacket: <Sprite picture={art.jacket} />,
  grass: <Sprite picture={art.grass} />,
  pillow: <Thing of="pillow" light="day" y={-36} />,
  curlers: <Thing of="curlers" light="day" y={-36} scale={1.2} />,
  hurdle: <Thing of="hurdle" light="day" y={-50} scale={0.8} />,
  dryer: <Thing of="hairDryer" light="day" y={-56} />,
  leg: <Prop of="poultry-leg" size={130} isCentred light="day" />,
} satisfies Record<keyof typeof gifts, Markup>;

/**
 * Puts a thing into one hand of a figure, unseen until its node is made active. Such names aren't
 * unique in the scene: leg is in a hand of both figures and among the items too, so it has to be
 * looked for below the right parent.
 */
const Held = ({ name, on, children }: { name: string; on: 'thingL' | 'thingR'; children?: Markup }): Markup => (
  <node name={name} active={false}>
    <Worn on={on} />
    {children}
  </node>
);

/**
 * The node names given to LevelCtrl are plain strings, so whoever renames a node has to rename it
 * there too. The items follow the order of the keys in ITEMS, and its satisfies clause makes a
 * gift without a picture a type error. The puff and the overhead area share x -196 with role1: if
 * the wolf gets another place, they have to go with him.
 */
export const scene = (
  <LevelRoot name="516_lv_27" panel="516_27">
    <LevelCtrl role1Node="role1" role2Node="role2" items="items" startScene="startScene" end="end" music="lv516_27_bgm" />
    <Nature land="farm" light="night" bare />
    <node name="sky" y={500} width={720} height={500} />
    {/* The ground before her feet, where a hurdle belongs. */}
    <node name="track" x={220} y={-370} width={270} height={180} />
    <Sprite name="clouds" picture={art.clouds} x={180} y={330} />
    <Sprite name="sun" picture={art.moon} x={170} y={290} active={false} />
    <Sprite picture={art.hill} y={30} />
    <Bed name="father" x={0} y={-40} scale={0.62} />
    {/* As far up as a pillow on his face reaches. */}
    <node name="bed" y={54} width={200} height={390} />
    {/* Where a dryer is held over the wolf's head. */}
    <node name="overhead" x={-196} y={250} width={260} height={260} />
    {/* Words beside his head would be his, and he says nothing. */}
    <node x={0} y={240} width={150} height={180}>
      <KeptFree />
    </node>
    <Thing of="fence" x={-270} y={-120} />
    <Thing of="fence" x={270} y={-120} />
    <Sprite name="qingshu" picture={art.letter} x={310} y={-70} scale={0.7} active={false} />
    <Figure name="man" who="father" costume="pyjamas" mood="sleepy" x={-420} y={-300} active={false} />
    <node name="role1" x={-196} y={-300}>
      <Figure name="wolf" who="guard" look={looks.WOLF} mood="sad" scale={1.24}>
        {/* His ears stand above what is measured of him, and a dryer that is held there is for him too. */}
        <node name="ears" y={400} width={126} height={60} />
        <Held on="thingR" name="bitten">
          <Prop of="candy" size={150} isCentred light="day" />
          <Sprite picture={art.lostFangs} y={-18} />
        </Held>
        <Held on="thingR" name="textbook">
          <Sprite picture={art.textbook} x={14} y={-44} />
        </Held>
        <Held on="thingR" name="grass">
          <Sprite picture={art.grass} y={-40} scale={0.8} />
        </Held>
        <Held on="thingR" name="leg">
          <Prop of="poultry-leg" size={90} isCentred light="day" />
        </Held>
        <Sprite name="dome" picture={art.dome} y={16} active={false}>
          <Worn on="face" />
        </Sprite>
      </Figure>
    </node>
    <node name="role2" x={196} y={-300}>
      <ClipPlayer clips={{ leaps }} />
      <Figure name="sheep" who="mother" look={looks.SHEEP} mood="crying" scale={1.2}>
        <Held on="thingL" name="letter">
          <Sprite picture={art.letter} scale={0.9} />
        </Held>
        <Held on="thingL" name="pillow">
          <Thing of="pillow" light="day" y={-30} />
        </Held>
        <Held on="thingL" name="curlers">
          <Thing of="curlers" light="day" />
        </Held>
        {/* She looks to the left by then: it is the hand that she eats with. */}
        <Held on="thingR" name="leg">
          <Prop of="poultry-leg" size={110} isCentred light="day" />
        </Held>
      </Figure>
    </node>
    <Thing name="jump" of="hurdle" light="day" x={170} y={-350} scale={1.2} active={false} />
    <Thing name="queued" of="sheep" look="sits" light="day" x={-250} y={-570} scale={1.25} />
    <node name="items" y={-410} scale={1.2}>
      {Object.entries(ITEMS).map(([name, picture]) => (
        <node name={name} width={140} height={140} active={false}>
          {picture}
        </node>
      ))}
    </node>
    <Sprite name="pateff" picture={art.puff} x={-196} y={40} active={false}>
      <ClipPlayer clips={{ puffs }} />
    </Sprite>
    <node name="startScene">
      <Sprite name="wolfWish" picture={art.dreamOfMeadow} x={-190} y={310} scale={1.2}>
        <ClipPlayer usual="pulse" auto />
        <Thing of="sheep" look="sleeps" light="day" y={-34} scale={0.7} />
      </Sprite>
      <Sprite name="sheepWish" picture={art.dreamOfMoon} x={190} y={310} scale={1.2}>
        <ClipPlayer usual="pulse" auto />
        <Prop of="wolf" size={96} isCentred x={-22} />
      </Sprite>
    </node>
    <Queue />
    <End />
  </LevelRoot>
);
