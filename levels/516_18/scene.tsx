/*
 * Lays out the level as a tree of named nodes: his half, her half, the post between them, the
 * opening room and the closing scene, each drawn over the ones before. The controller and the cues
 * in `shares` address these nodes by name, so names and nesting can't be changed here alone. Each
 * place that takes notes carries a target with its list of reactions from `shares`, one for each
 * note it accepts. On her side the places for the second round start closed, and the controller
 * opens them once the stand has had its five.
 */
import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ClipPlayer, Label, type Markup, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import { lv516_18_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Ends, Lorry, Steam } from './ending';
import { CHARMER, FATHER, MOTHER, PRICED } from './looks';
import { left, right } from './shares';

/** Whose half it is: two stories go on side by side. Whoever reaches for a note that is gone has the next one. */
const Whose = ({ text, ...given }: { name: string; text: string; x: number; active?: boolean }): Markup => (
  <node {...given} y={-446} width={290} height={190}>
    <Label text={text} y={-76} size={34} outline={colour(TONES.ink.deep)} />
  </node>
);

/** Five banknotes, as a hand holds them. */
const Notes = ({
  name,
  onto,
  label,
  ...place
}: {
  /**
   * Also the stem of the notes' own names: with i from -2 to 2, `qians` holds `qians_1` to
   * `qians_5`. The controller goes through the children of this node to make the notes answer to
   * taps.
   */
  name: string;
  /**
   * Paths of the places a note may be brought to, whether or not they are open at the moment.
   */
  onto: readonly string[];
  /**
   * Path of the caption above the notes. Without it the stack is given no `vessel` at all.
   */
  label?: string;
  /**
   * Where the middle note lies. The others fan out from it by 34 to the side, 7 down and 12 in
   * angle for each step, so the outermost are 68 away, 14 lower and turned by 24.
   */
  x: number;
  y: number;
  /**
   * False for the notes she has yet to earn: they wait hidden until the controller pops them in.
   */
  active?: boolean;
}): Markup => (
  <node name={name} {...place}>
    <TokenStack spends="touched" isCentred hits="on" onto={onto} {...(label && { vessel: label })} />
    {[-2, -1, 0, 1, 2].map((i) => (
      <Prop name={`${name}_${i + 3}`} of="yen-banknote" size={118} isCentred x={i * 34} y={-Math.abs(i) * 7} angle={-i * 12} />
    ))}
  </node>
);

/** It stands above what is measured of somebody, and a note that ends there is for him too. */
const Hair = ({ up, x = 0 }: { up: number; x?: number }): Markup => <node name="hair" x={x} y={up} width={100} height={70} />;

/** He himself, and above the father's head the towers: whoever puts money into these puts it into his company. */
const COMPANY = [
  { x: -100, y: -20 },
  { x: 120, y: -20 },
  { x: 120, y: 311 },
  { x: 290, y: 311 },
  { x: 290, y: 592 },
  { x: -100, y: 592 },
];
/**
 * Towers, charmer and his riches share the node `company`, so one cue can roll them away together,
 * while the father stays behind because he is outside it. They leave to the right and vanish
 * behind her half, which works because that half is drawn later. The charmer takes four notes and
 * the father one, which uses up the five in either order. `his` is an empty node marking where the
 * charmer's bubble hangs.
 */
const Left = (): Markup => (
  <node name="leftscene">
    <Sprite picture={art.night} />
    <node name="company">
      <node name="bj2" x={-180} y={30} scale={0.98}>
        <Sprite picture={art.skyline} />
        <Sprite picture={art.cardboard} active={false} />
      </node>
      <node name="sf" x={-92} y={-240}>
        <Thing of="stool" />
        <Thing of="throne" scale={0.8} active={false} />
      </node>
      <Figure name="charmer" who="charmer" costume="flashy" look={PRICED} mood="cheeky" pose="offer" x={-278} y={-150} scale={0.9}>
        <LevelTargetItem turns={left.charmer} />
        <Guises of={CHARMER} />
        <BubbleAt place="leftscene/his" firm />
        <Outline corners={COMPANY} />
        <Thing name="bag" of="suitcase" y={-100} scale={0.7}>
          <Worn on="thingL" />
        </Thing>
      </Figure>
      <Sprite name="xl" picture={art.luckyCat} x={-318} y={-300} scale={0.8} active={false} />
      <Thing name="bao" of="glassTower" x={-224} y={-310} scale={0.66} active={false} />
    </node>
    <Figure name="father" who="father" mood="happy" x={-112} y={-290} scale={0.98}>
      <LevelTargetItem turns={left.father} />
      <Guises of={FATHER} />
      <Hair up={390} />
      <Sprite name="plates" picture={art.plates} y={6}>
        <Worn on="chest" />
      </Sprite>
    </Figure>
    <Whose name="his5" text="爸爸的五张" x={-180} />
    <Notes name="qians" onto={['leftscene/father', 'leftscene/company/charmer']} label="leftscene/his5" x={-180} y={-420} />
    <node name="his" x={-232} y={232} />
  </node>
);

/**
 * Both of her stacks get the same five paths, such as `rightscene/dog`. Which of them accept a
 * note depends on `interactable` of each target: in the first round that is `stand` alone.
 */
const BUSINESS = ['stand', 'mother', 'house', 'table', 'dog'].map((name) => `rightscene/${name}`);
/**
 * The children of `shop` are the stages of her business, and cues pick them by position: 0 is the
 * dish she starts with, 3 the handcart and 5 the lorry. Inserting or reordering one would show the
 * wrong stage for a note. House and table likewise keep the old picture before the new one. The
 * nodes `hers` and `fromTheLorry` lie outside `stand`, so the places for her bubbles neither move
 * nor flip when the stand turns round and drives off.
 */
const Right = (): Markup => (
  <node name="rightscene">
    <Sprite picture={art.morning} />
    <node name="house" x={226} y={20} scale={1.15}>
      <LevelTargetItem turns={right.house} interactable={false} />
      <Sprite picture={art.oldHouse} />
      <Sprite picture={art.newHouse} active={false} />
    </node>
    <Figure name="mother" who="mother" mood="happy" x={290} y={-140} scale={0.9}>
      <LevelTargetItem turns={right.mother} interactable={false} />
      <Guises of={MOTHER} />
      <node name="rect" x={20} y={205} width={126} height={410} />
    </Figure>
    <node name="stand" x={120} y={-240}>
      <LevelTargetItem turns={right.stand} />
      <Figure name="granny" who="granny" mood="happy" pose="offer" x={-20} y={30} scale={0.94}>
        {/* On the other half they would hang above the father, once he stands there alone. */}
        <BubbleAt place="rightscene/hers" firm />
        <Hair up={325} x={14} />
      </Figure>
      <node name="shop">
        <Thing of="dish" look="dumplings" x={50} y={-10} scale={0.7} />
        <node active={false}>
          <Thing of="cookingPot" look="soup" y={-20} scale={1.2} />
          <Steam x={72} y={86} />
        </node>
        <node active={false}>
          {[0, 1, 2].map((i) => (
            <Thing of="steamer" look={i === 2 ? 'buns' : 'shut'} x={70} y={-20 + i * 62} scale={0.8} />
          ))}
          <Steam x={70} y={200} />
        </node>
        <node active={false}>
          <Thing of="handcart" y={-30} scale={0.86} />
          <Thing of="steamer" look="buns" x={20} y={50} scale={0.8} />
          <Steam x={84} y={96} />
        </node>
        <node active={false}>
          <Thing of="stall" x={16} y={-40} scale={0.72} />
          <Thing of="dish" look="dumplings" x={16} y={30} scale={0.6} />
          <Sprite picture={art.queue} x={112} y={-50} />
        </node>
        <node name="lorry" active={false} scale={0.46} x={14}>
          <Lorry driver="driver" words="rightscene/fromTheLorry" />
        </node>
      </node>
    </node>
    <node name="table" x={286} y={-330} scale={0.9}>
      <LevelTargetItem turns={right.table} interactable={false} />
      <Sprite picture={art.wobbly} />
      <node active={false}>
        <Thing of="roundTable" look="laid" scale={0.62} />
        <Thing of="dish" look="dumplings" y={86} scale={0.5} />
      </node>
      <node name="rect" y={40} width={190} height={120} />
    </node>
    <node name="dog" x={156} y={-354}>
      <LevelTargetItem turns={right.dog} interactable={false} />
      <Thing name="pet" of="dog" scale={0.62} />
      <Prop name="bone" of="bone" size={54} isCentred x={50} y={18} active={false} />
      <node name="rect" y={48} width={100} height={120} />
    </node>
    <Whose name="her5" text="妈妈的五张" x={112} />
    <Whose name="earned5" text="妈妈的五张" x={112} active={false} />
    <Notes name="qians2" onto={BUSINESS} label="rightscene/her5" x={124} y={-420} />
    <Notes name="earned" onto={BUSINESS} label="rightscene/earned5" x={124} y={-420} active={false} />
    <node name="hers" x={118} y={205} />
    <node name="fromTheLorry" x={234} y={-186} />
  </node>
);

/**
 * The attributes of `LevelCtrl` are node names for the linked fields of the controller, so each
 * has to match a node below. The opening room is drawn over both halves and hides them until the
 * controller fades it out. The closing scene comes last, so that it covers everything else once it
 * is switched on.
 */
export const scene = (
  <LevelRoot name="516_lv_18" panel="516_18" shelf={false}>
    <LevelCtrl Startscene="Startscene" leftscene="leftscene" rightscene="rightscene" Ends="Ends" />
    <Left />
    <Right />
    <Sprite picture={art.post} />
    <node name="Startscene">
      <Room wall="stripes" floor="planks" light="evening" />
      <Figure name="unheard" who="granny" mood="happy" pose="offer" x={-22} y={-250} scale={1}>
        <Thing of="dish" look="dumplings">
          <Worn on="thingL" />
        </Thing>
      </Figure>
      <Figure name="gambler" who="father" mood="smug" x={-196} y={-330} scale={1.25}>
        <Thing of="banknotes" look="few" y={-44}>
          <Worn on="thingR" />
        </Thing>
      </Figure>
      <Figure name="investor" who="mother" mood="smug" x={196} y={-330} scale={1.22}>
        <Thing of="banknotes" look="few" y={-44}>
          <Worn on="thingL" />
        </Thing>
      </Figure>
      <Sprite picture={art.dreamOfTower} x={-200} y={320} scale={1.1}>
        <ClipPlayer usual="pulse" auto />
        {/* His words keep clear of it. */}
        <node width={320} height={190}>
          <KeptFree />
        </node>
      </Sprite>
    </node>
    <Ends />
  </LevelRoot>
);
