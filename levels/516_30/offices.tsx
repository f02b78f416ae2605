/** Three offices in the clouds, and in each of them somebody who had other plans. */
import { Clothes, Figure, Prop, Room, Thing } from 'art/components';
import { TONES, type Tone } from 'art/palette';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { Stand } from 'kits/dress/Stand';
import { BubbleAt } from 'kits/story/Speech';
import { looks, Monkey, Thunder, Wealth } from './costumes';
import * as art from './drawings';

/**
 * The banks of cloud come after the high clouds and lie over them. The tone is looked up as a ramp
 * here, while Room takes it by name; an office has to give both the same one to look whole.
 */
const Sky = ({ tone }: { tone: Tone }): Markup => (
  <>
    <Sprite picture={art.clouds(TONES[tone])} />
    <Sprite picture={art.floorOf(TONES[tone])} />
  </>
);
/**
 * Foot is the same for all three gods, while top and base have defaults that an office may
 * replace: the first asks for a top of 420, the third for a base of 0. The puff precedes the
 * children, so the figure stands in front of it. The tests find that figure as office1/stand/role
 * and so on.
 */
const Cloud = ({ top = 200, base = 75, children }: { top?: number; base?: number; children: Markup }): Markup => (
  <Stand foot={-316} {...{ top, base }}>
    <Sprite picture={art.puff} y={-60} scale={1.12} />
    {children}
  </Stand>
);

/**
 * The names are handles for drags, taps and tests, so they can't be changed here alone. The armour
 * exists twice, as wsz on the floor and hidden on the figure. The node xiezi1 holds the napping
 * and the offended cloud in one spot, so waking it is a swap. It has no picture of its own, hence
 * the size: with anchorY 0.2, its 110 reach from 22 below its origin to 88 above.
 */
const Thunders = (): Markup => (
  <node name="office1">
    <Room wall="plain" tone="violet" floor="carpet" floorTone="violet" light="evening" />
    <Sky tone="violet" />
    <Sprite name="bolt" picture={art.bolt} x={290} y={330}>
      <ClipPlayer usual="flicker" auto />
    </Sprite>
    <Cloud top={420}>
      <Figure name="role" who="boy" look={looks.boy} mood="sleepy" scale={1.55} light="day">
        <Thunder />
      </Figure>
    </Cloud>
    {/* The one that was woken is back, and weeps with fright. */}
    <node name="rain" x={296} y={224} active={false}>
      <Sprite picture={art.rain} y={-8} />
      <Sprite picture={art.offended} y={16} scale={0.86} />
    </node>
    <Sprite name="falao" picture={art.drum} x={-84} y={-330} scale={0.76} />
    <Sprite name="wsz" picture={art.suit} x={-254} y={-466} scale={1.1} />
    <node name="xiezi1" x={-254} y={-392} width={170} height={110} anchorY={0.2}>
      <StandsOut />
      <Sprite name="napping" picture={art.napping} />
      <Sprite name="offended" picture={art.offended} active={false} />
    </node>
    <Sprite name="tuoba" picture={art.supper} x={-64} y={-474} />
  </node>
);

/**
 * The whole and the broken piggy bank share position and scale exactly, so one can replace the
 * other without a jump; move them together. The red clothes start inactive just above them, and
 * the tests reach for them only after the hammer has been dragged to the bank. The cat's node is
 * anchored at its foot, because the cat is drawn upwards from the floor.
 */
const Treasury = (): Markup => (
  <node name="office2">
    <Room wall="plain" tone="yellow" floor="carpet" floorTone="yellow" light="day" />
    <Sky tone="yellow" />
    <node name="money">
      <Thing of="coins" look="stacks" x={20} y={-160} scale={1.4} />
      <Thing of="coins" look="heap" x={320} y={-170} scale={1.6} />
    </node>
    <Cloud>
      <Figure name="role" who="grandpa" look={looks.grandpa} mood="weepy" x={-20} scale={1.16}>
        <Wealth />
      </Figure>
    </Cloud>
    <Sprite picture={art.puff} x={262} y={218} scale={0.74} />
    <Thing name="mianju" of="ingot" x={292} y={262} />
    <node name="hua" x={246} y={256} scale={0.82} width={130} height={180} anchorY={0}>
      <StandsOut />
      <Sprite picture={art.cat} />
      <Sprite picture={art.paw} x={62} y={94}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
    </node>
    <Sprite name="fulu" picture={art.wish} x={40} y={320} scale={0.74} />
    <Thing name="gc" of="piggyBank" x={-222} y={-476} scale={1.65} />
    <Thing name="eff" of="piggyBank" look="broken" x={-222} y={-476} scale={1.65} active={false} />
    <Clothes name="guanfu" of={looks.red} size={150} x={-214} y={-350} active={false} />
    <Prop name="chuizi" of="hammer" size={116} x={-46} y={-336} />
    <Sprite name="maozi1" picture={art.hatOnFloor} x={-24} y={-474} />
  </node>
);

/**
 * The bubble looks for its place by the full path scenes/office3/words, so renaming that node, the
 * office or the common parent would leave it without one. The cape on the cloud comes before the
 * figure and therefore hangs behind her. It is the same picture as hongzuan on the floor, there at
 * 0.56 and here at 1.32. The skirt hangs among the peaches, away from the things on the floor.
 */
const Orchard = (): Markup => (
  <node name="office3">
    <Room wall="plain" tone="pink" floor="carpet" floorTone="pink" light="morning" />
    <Sky tone="pink" />
    <Sprite picture={art.canopy} x={190} y={360} />
    <node name="peaches">
      {[
        [70, 430],
        [300, 300],
        [190, 260],
      ].map(([x = 0, y = 0]) => (
        <Prop of="peach" size={56} isCentred {...{ x, y }} />
      ))}
    </node>
    <Sprite name="baiqunzi1" picture={art.skirt} x={76} y={296} />
    {/* So much lies before her cloud that it can't take anything. */}
    <Cloud base={0}>
      <Sprite name="cape" picture={art.cape} scale={1.32} active={false} />
      <Sprite picture={art.stones} y={-14} />
      <Figure name="role" who="girl" look={looks.girl} pose="sitFloor" mood="stuffed" scale={1.4}>
        <BubbleAt place="scenes/office3/words" />
        <Monkey />
      </Figure>
    </Cloud>
    <node name="words" x={110} y={150} />
    <Sprite name="guaizhang1" picture={art.washing} x={-186} y={-286} />
    <Sprite name="maozi" picture={art.capOnFloor} x={-272} y={-474} />
    <Sprite name="hongzuan" picture={art.cape} x={-146} y={-474} scale={0.56} />
    <Sprite name="zhuaiz1" picture={art.sign} x={-26} y={-390} scale={0.78} />
    <Sprite name="lazhu" picture={art.hoop} x={92} y={-480} />
    <Sprite name="shizijia" picture={art.saddle} x={270} y={-458} />
  </node>
);

/**
 * The name of this node is the first part of the path by which the third office finds its bubble.
 */
export const Offices = (): Markup => (
  <node name="scenes">
    <Thunders />
    <Treasury />
    <Orchard />
  </node>
);
