/** What is seen through the peephole: a kitchen as wide as a square, and three times the same cat. */
import { Figure, Prop } from 'art/components';
import { type Markup, Mask, ScrollView, Sprite } from 'engine';
import { Also, Clue } from 'kits/find/Clue';
import { FindBar } from 'kits/find/FindBar';
import { Scene } from 'kits/find/Scene';
import { Lens } from 'kits/glass/Lens';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './guises';
import { Courier, Granny, Plumber } from './heads';
import { basket, chairLeg, fly, frame, type Hour, hushed, kitchen, LARGE, magnet, prints, tail } from './home';
import { mouse } from './mouse';

/** The middle of the round. */
export const HIGH = 128;
/** What a finger pulls about in it. */
const WIDE = 1240;

/**
 * What differs from one look through the peephole to the next.
 */
interface Plan {
  /**
   * Names the scene. Opened uses female, male and old again for its heads and guises.
   */
  name: string;
  /**
   * Chooses the colours of the kitchen.
   */
  hour: Hour;
  /**
   * Goes inside the sight, after the kitchen, so it moves along when the view is pulled.
   */
  children?: Markup;
  /**
   * Goes outside the round and stays where it is.
   */
  bar?: Markup;
}
/** What gives her away. Once it has been seen, she covers it. */
const Slip = ({ children, ...place }: Parameters<typeof Clue>[0]): Markup => (
  <Clue {...place}>
    {children}
    <Sprite name="paw" picture={art.coverUp} scale={1.5} active={false} />
  </Clue>
);
/**
 * The round is a window 676 wide onto a sight 1240 wide, so the view can be pulled 282 to either
 * side; the heights are equal, which leaves nothing to pull up or down. Both ScrollView and Lens
 * find the sight by its name. The frame is painted after the round, so its rim covers the edge of
 * the lens. The nodes words and excuse are empty and only mark places for the bubbles: the mouse's
 * is one step up from the figure.
 */
const Peephole = ({ name, hour, children, bar }: Plan): Markup => (
  <Scene name={name}>
    <node name="round" y={HIGH} width={2 * LARGE} height={2 * LARGE}>
      <ScrollView content="./sight" inertia={false} />
      {/* The lens cuts it, and the rim around is felt. */}
      <Mask enabled={false} />
      <Lens shows="./sight" />
      <node name="sight" width={WIDE} height={2 * LARGE}>
        <Sprite picture={kitchen(hour)} />
        <node name="magnet" x={480} y={250} width={90} height={90}>
          <Sprite name="calm" picture={magnet} />
          <Sprite name="hushed" picture={hushed} active={false} />
        </node>
        <Sprite name="fly" picture={fly} x={-310} y={250} />
        {children}
      </node>
      <node name="from" x={-150} y={-150} />
      <node name="to" x={150} y={-150} />
    </node>
    <Sprite picture={frame} y={HIGH} />
    <node name="words" x={76} y={-330} />
    {/* So far aside that nothing she has on is hidden while she speaks of it. */}
    <node name="excuse" x={236} y={-330} />
    <Figure name="mouse" who="boy" look={mouse} mood="puzzled" x={-246} y={-640} scale={1.2}>
      <BubbleAt place="../words" />
    </Figure>
    {bar}
  </Scene>
);

/**
 * The only look with no clues and no bar. The tail comes out just to the right of the chair leg,
 * which is painted after it.
 */
export const Nobody = () => (
  <Peephole name="nobody" hour="night">
    <Sprite name="tail" picture={tail} x={-70} y={-50} />
    <Sprite picture={chairLeg} x={-140} />
  </Peephole>
);

/**
 * The number at the end of a name ties a spot to its clue: ear_1 is the first title and the first
 * picture in the bar, and lobe_1 counts for the same one. The prints and the basket share 3; they
 * lie beyond the round's radius of 338, so the view has to be pulled to find them. The strap comes
 * before the apron, to hang behind her, and the box comes last. The excuse path climbs from
 * visitor past sight and round to the scene, so another node in between would break it.
 */
export const Female = () => (
  <Peephole
    name="female"
    hour="night"
    bar={
      <FindBar inRow={5} titles={['耳朵', '胡须', '脚印', '蘸酱', '尾巴']}>
        <Sprite picture={art.ear} scale={0.3} y={2} />
        <Sprite picture={art.lash} scale={0.38} x={-20} />
        <Sprite picture={prints} scale={0.26} x={-8} />
        <Sprite picture={art.ketchup} scale={0.34} />
        <Sprite picture={art.strap} scale={0.26} />
      </FindBar>
    }
  >
    <Sprite picture={basket} x={-480} y={20} />
    <Also name="nest_3" x={-480} y={20} w={230} h={130} />
    <Slip name="prints_3" x={-440} y={-150} w={240} h={110}>
      <Sprite name="prints" picture={prints} x={-26} />
    </Slip>
    <node name="visitor">
      <BubbleAt place="../../../excuse" />
      <node name="mouth" y={-60} />
      <Slip name="strap_5" x={-242} y={-118} w={170} h={200}>
        <Sprite name="strap" picture={art.strap} x={26} y={10} />
      </Slip>
      <Sprite picture={art.apron} />
      <Courier y={56} scale={0.9} />
      <Slip name="ear_1" x={-118} y={200} w={130} h={180}>
        <Sprite name="ear" picture={art.ear} x={8} y={6} />
      </Slip>
      <Also name="lobe_1" x={-80} y={104} w={60} h={50} />
      <Slip name="lash_2" x={224} y={20} w={120} h={120}>
        <Sprite name="lash" picture={art.lash} x={-60} y={-10} />
      </Slip>
      <Slip name="ketchup_4" x={90} y={-128} w={130} h={130}>
        <Sprite name="ketchup" picture={art.ketchup} y={-20} />
      </Slip>
      <Sprite name="box" picture={art.takeaway} />
    </node>
  </Peephole>
);

/**
 * The bar begins at 6, after the five of Female, and its pictures run in the order 6 to 9, while
 * the spots are written in the order they are painted. The wool stands outside visitor because it
 * belongs to the kitchen: with its middle at x 386 it lies past the rim until the view is pulled.
 * The wrench comes before the tools, so that it sticks out from behind the case, and case_6 counts
 * for it too.
 */
export const Male = () => (
  <Peephole
    name="male"
    hour="morning"
    bar={
      <FindBar inRow={4} first={6} titles={['扳手', '工牌', '手套', '毛线']}>
        <Sprite picture={art.wrench} scale={0.36} />
        <Sprite picture={art.badge} scale={0.36} />
        <Sprite picture={art.glove} scale={0.34} y={6} />
        <Prop of="yarn" size={52} isCentred />
      </FindBar>
    }
  >
    <Slip name="wool_9" x={386} y={-220} w={230} h={160}>
      <Sprite name="wool" picture={art.wool} x={14} y={-10} />
    </Slip>
    <node name="visitor">
      <BubbleAt place="../../../excuse" />
      <node name="mouth" y={-60} />
      <Sprite picture={art.dungarees} />
      <Plumber y={56} scale={0.9} />
      <Slip name="badge_7" x={-26} y={-236} w={170} h={130}>
        <Sprite name="badge" picture={art.badge} />
      </Slip>
      <Slip name="glove_8" x={-236} y={-86} w={150} h={170}>
        <Sprite name="glove" picture={art.glove} x={14} y={-10} />
      </Slip>
      {/* The claws, and the cuff. */}
      <Also name="claw_8" x={-140} y={-78} w={64} h={60} />
      <Also name="claws_8" x={-212} y={14} w={90} h={36} />
      <Also name="cuff_8" x={-242} y={-188} w={130} h={40} />
      <Slip name="wrench_6" x={178} y={-150} w={150} h={150}>
        <Sprite name="wrench" picture={art.wrench} />
      </Slip>
      <Sprite name="tools" picture={art.tools} x={160} y={-240} />
      <Also name="case_6" x={165} y={-260} w={200} h={100} />
    </node>
  </Peephole>
);

/**
 * The bar goes on from 10 to 13. Both ears come before Granny, so the scarf covers where they
 * join; the teeth, the napkin and the rod come after her. The extra spots follow the pictures,
 * with y turned over, since pictures count it downwards and nodes upwards. For the rod's foot: x
 * is -231 + 5 + 140 = -86 and y is -92 + 104 - 330 = -318, which falls inside foot_12, from -147
 * to -77 and from -336 to -236. Move the rod and that spot must move as well.
 */
export const Old = () => (
  <Peephole
    name="old"
    hour="evening"
    bar={
      <FindBar inRow={4} first={10} titles={['圆耳', '假牙', '拐杖', '餐巾']}>
        <Sprite picture={art.roundEar} scale={0.38} />
        <Sprite picture={art.teeth} scale={0.34} />
        <Sprite picture={art.rod} scale={0.16} y={20} />
        <Sprite picture={art.napkin} scale={0.32} />
      </FindBar>
    }
  >
    <Sprite picture={art.peanuts} x={400} y={-150} scale={1.2} />
    <node name="visitor">
      <BubbleAt place="../../../excuse" />
      <node name="mouth" y={-60} />
      <Sprite picture={art.shawl} />
      <Slip name="ears_10" x={150} y={236} w={150} h={150}>
        <Sprite name="ears" picture={art.hanging} />
      </Slip>
      <Sprite picture={art.roundEar} x={-140} y={262} />
      <Also name="otherEar_10" x={-140} y={262} w={120} h={120} />
      <Granny y={46} scale={0.86} />
      <Slip name="teeth_11" x={0} y={-36} w={220} h={110}>
        <Sprite name="teeth" picture={art.teeth} />
      </Slip>
      <Also name="hinge_11" x={122} y={-36} w={30} h={60} />
      <Slip name="napkin_13" x={10} y={-214} w={190} h={150}>
        <Sprite name="napkin" picture={art.napkin} />
      </Slip>
      <Also name="hem_13" x={10} y={-166} w={226} h={60} />
      <Also name="point_13" x={10} y={-304} w={90} h={36} />
      <Slip name="rod_12" x={-231} y={-92} w={200} h={290}>
        <Sprite name="rod" picture={art.rod} x={5} y={104} />
      </Slip>
      <Also name="foot_12" x={-112} y={-286} w={70} h={100} />
    </node>
  </Peephole>
);
