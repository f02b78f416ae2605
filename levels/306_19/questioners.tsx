/** Two who would like to know what she has seen, and what they have on. */
import { Figure, Prop, Road, Worn } from 'art/components';
import type { BoneName } from 'art/figure/types';
import type { Light } from 'art/light';
import { type Markup, Sprite } from 'engine';
import { Also, Clue } from 'kits/find/Clue';
import { FindBar } from 'kits/find/FindBar';
import { Scene } from 'kits/find/Scene';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './car';
import { paved } from './robbers';

/**
 * What differs between the two stops at the window; the road, the car door, the teacher and the
 * place for speech are the same in both.
 */
interface Plan {
  /**
   * Also the first part of paths used elsewhere: the moods and remarks in the questions look for
   * `police/questioner` or `toll/teacher`, so it has to agree with the scene names there.
   */
  name: string;
  light: Light;
  /**
   * Comes last in the scene, so that it is drawn over the window and the teacher.
   */
  bar: Markup;
  /**
   * Drawn after the road but before pane and frame, which puts the man outside the car. His bubble
   * looks for `../words`, so his figure has to be a direct child of the scene.
   */
  children?: Markup;
}
/** He stands outside, and she sits where she can see all of him. */
const AtWindow = ({ name, light, children, bar }: Plan): Markup => (
  <Scene name={name}>
    <Road side="country" light={light} />
    {children}
    <Sprite name="pane" picture={art.pane} />
    <Sprite picture={art.frame} />
    <node name="words" x={90} y={-496} />
    <Figure name="teacher" who="teacher" mood="puzzled" x={-250} y={-690} scale={1.2}>
      <BubbleAt place="../words" />
    </Figure>
    {bar}
  </Scene>
);

/** So large he is at the window. */
const SIZE = 1.68;
/** What he has on moves with him; its ring is as large as all others. */
const OnHim = ({ on, children }: { on: BoneName; children: Markup }): Markup => (
  <node scale={1 / SIZE}>
    <Worn on={on} />
    {children}
  </node>
);

/**
 * Holds clues 7 to 11. The bar counts its titles from `first`, so titles and pictures have to
 * stand in the order of the clue numbers: the fourth is 7 + 3 = 10, the trousers. Cap and radio
 * hang on his bones and follow the salute, whereas belt, trousers and soles are placed in the
 * scene. Whoever changes his position or SIZE has to move those three by hand.
 */
export const Police = () => (
  <AtWindow
    name="police"
    light="evening"
    bar={
      <FindBar inRow={5} first={7} titles={['腰带', '帽徽', '对讲', '裤子', '鞋底']}>
        <Sprite picture={art.belt} scale={0.3} />
        <Sprite picture={art.bottleTop} scale={0.5} />
        <Prop of="banana" size={52} isCentred />
        <Sprite picture={art.trousers} scale={0.4} />
        <Sprite picture={art.stuck} scale={0.28} />
      </FindBar>
    }
  >
    <Figure name="questioner" who="charmer" costume="police" look={paved} mood="happy" pose="salute" x={10} y={-242} scale={SIZE}>
      <BubbleAt place="../words" />
      <Prop name="banana" of="banana" size={84} isCentred>
        <Worn on="handR" />
      </Prop>
      <OnHim on="fringe">
        {/* All of the cap is suspicious. */}
        <Also name="peak_8" x={1} y={229} w={250} h={145} />
        <Clue name="cap_8" x={18} y={259} w={110} h={100} />
      </OnHim>
      <OnHim on="handR">
        <Clue name="radio_9" x={0} y={0} w={120} h={130} />
      </OnHim>
    </Figure>
    <Clue name="belt_7" x={10} y={31} w={170} h={80} />
    <Clue name="trousers_10" x={10} y={-109} w={150} h={204} />
    {/* Below both of his soles, which it holds. */}
    <Clue name="sole_11" x={12} y={-262} w={190} h={90}>
      <Sprite name="stuck" picture={art.stuck} />
    </Clue>
  </AtWindow>
);

/**
 * Holds clues 12 to 16, with the bar in the order of their numbers: the third title is 12 + 2 =
 * 14, the mat. Mat and hammer come before the figure and so lie behind him; invoice and tape
 * measure come after and lie in front. No clue here hangs on a bone, so all five have to be moved
 * along if he is. The node over his hair is no clue, but has an answer of its own among the
 * asides.
 */
export const Toll = () => (
  <AtWindow
    name="toll"
    light="night"
    bar={
      <FindBar inRow={5} first={12} titles={['金表', '卷尺', '脚垫', '发票', '锤子']}>
        <Sprite picture={art.watch} scale={0.42} />
        <Sprite picture={art.measure} scale={0.12} y={24} />
        <Sprite picture={art.mat} scale={0.17} />
        <Sprite picture={art.invoice} scale={0.15} />
        <Sprite picture={art.hammer} scale={0.16} y={12} />
      </FindBar>
    }
  >
    <Clue name="mat_14" x={30} y={-280} w={240} h={80}>
      <Sprite name="mat" picture={art.mat} />
    </Clue>
    <Clue name="hammer_16" x={-220} y={180} w={180} h={230}>
      <Sprite name="hammer" picture={art.hammer} angle={12} x={-6} y={-10} />
    </Clue>
    <Figure
      name="questioner"
      who="boss"
      costume="guard"
      look={{ hat: 'cap', hair: 'curly', hairColour: 'blond' }}
      mood="smug"
      pose="hips"
      x={0}
      y={-276}
      scale={1.84}
    >
      <BubbleAt place="../words" />
    </Figure>
    <node name="blond" x={-16} y={172} width={240} height={206} />
    <Clue name="watch_12" x={-130} y={-66} w={100} h={100} />
    <Clue name="invoice_15" x={196} y={-130} w={150} h={300}>
      <Sprite name="invoice" picture={art.invoice} x={-20} scale={0.8} />
    </Clue>
    <Clue name="measure_13" x={288} y={156} w={90} h={500}>
      <Sprite name="measure" picture={art.measure} y={204} />
    </Clue>
  </AtWindow>
);
