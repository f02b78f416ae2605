/*
 * Lays out the whole level as one tree: the hall with throne, guests, gifts, shelf and tools, and
 * after it the birthday party. For each of the eight steps both guests and both gifts are built
 * beforehand and start inactive, so a step only needs to switch nodes on and off. STEPS, GIFTS and
 * GUESTS are joined by their index, which also serves as the name of the nodes. Other parts find
 * nodes by path, such as hall/goodsNode/left, so a renamed node has to be renamed there too.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Confetti } from 'art/components/ui/Confetti';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv651_6_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Birthday } from './ending';
import { GIFTS } from './gifts';
import { GUESTS } from './guests';
import { type Side, STEPS } from './steps';

/**
 * An effect switches itself on at 0 and off at 0.9, so nothing has to hide it afterwards. It
 * springs from 0.3 to 1.1 of its size, settles at 1, and fades between 0.6 and 0.9.
 */
const shows = clip({ active: { 0: true, 0.9: false }, scale: { 0: 0.3, 0.25: [1.1, 'backOut'], 0.7: 1 }, opacity: { 0: 255, 0.6: 255, 0.9: 0 } });

/**
 * One behaviour for all five tools: gifts on either side take them, guests refuse them. The tool
 * goes back after use because it is needed again: the glass serves in three steps and the brush in
 * two.
 */
const Tool = (): Markup => (
  <Draggable
    onto={['hall/goodsNode/left', 'hall/goodsNode/right']}
    refusedBy={['hall/role1Node', 'hall/role2Node']}
    isCentred
    grows={1.15}
    after="back"
    hitSound=""
  />
);

/** What this side has brought, step by step. */
const Goods = ({ side }: { side: Side }): Markup => (
  <node name={side ? 'right' : 'left'} x={side ? 190 : -190} y={-122}>
    {GIFTS.map(({ seems, is, trace, proof }, i) => {
      // Decides what is built on this side. For the soup the fake side is 1: the right gets the
      // fan as its trace and the watery bowl as its truth, the left gets the dumplings as its
      // proof. An index without a step would make neither side the fake.
      const isFake = STEPS[i]?.fake === side;
      return (
        <node name={`${i}`} active={false}>
          <node name="seems">
            {seems()}
            {isFake && trace?.()}
          </node>
          {isFake && (
            <node name="is" active={false}>
              {is()}
            </node>
          )}
          {!isFake && proof && (
            <node name="proof" active={false}>
              {proof()}
            </node>
          )}
        </node>
      );
    })}
    <Sprite name="shards" picture={art.shards} active={false} />
    <node name="rect" y={90} width={220} height={230} />
  </node>
);

/**
 * Later children are drawn over earlier ones: the guests stand behind the table, the gifts lie on
 * it, and the party comes last to cover the hall. The lanterns, one for each step, hang in two
 * groups of four, from -330 to -132 and from 132 to 330, which keeps the middle free for the
 * queen.
 */
export const scene = (
  <LevelRoot name="651_lv_6" panel="651_6" shelf={false}>
    <LevelCtrl />
    <node name="hall">
      <Room wall="lattice" floor="carpet" light="evening" y={120} />
      {STEPS.map((_, i) => (
        <Thing name={`lantern${i}`} of="lantern" look="off" x={(i < 4 ? -330 : 132) + (i % 4) * 66} y={478} scale={0.52} />
      ))}
      <Thing of="throne" y={80} scale={1.1} />
      <Figure
        name="granny"
        who="granny"
        costume="palace"
        look={{ hat: 'crown', dyes: { main: 'wine', legs: 'gold', second: 'cream', trim: 'gold' } }}
        pose="sit"
        mood="smug"
        y={132}
        scale={0.92}
      >
        <BubbleAt place="hall/queenWords" firm />
      </Figure>
      {/* Beside her, where nobody's hat hides who speaks. */}
      <node name="queenWords" x={-196} y={286} />
      {/* Over their heads, whatever hangs there: from below it would be the gift that speaks, and from the middle the queen. */}
      <node name="leftWords" x={-180} y={296} />
      <node name="rightWords" x={180} y={296} />
      <node name="role1Node" x={-196} width={300} height={560}>
        {GUESTS.map(([left], i) => left(`${i}`, 'hall/leftWords'))}
      </node>
      <node name="role2Node" x={196} width={300} height={560}>
        {GUESTS.map(([, right], i) => right(`${i}`, 'hall/rightWords'))}
      </node>
      <Sprite picture={art.table} y={-120} />
      <node name="goodsNode" active={false}>
        {/* They stay, whatever a gift turns out to be. */}
        {[-190, 190].map((x) => (
          <Sprite picture={art.cushion} x={x} y={-126} />
        ))}
        <Goods side={0} />
        <Goods side={1} />
        <node name="btns" y={-222}>
          <CaptionButton name="0" caption="糊弄" tone="yellow" w={244} h={96} x={-190} />
          <CaptionButton name="1" caption="糊弄" tone="yellow" w={244} h={96} x={190} />
        </node>
      </node>
      <node name="effects" y={30}>
        {Object.entries({ ring: art.ring, cloud: art.cloud, ripples: art.ripples, burst: art.burst }).map(([name, picture]) => (
          <Sprite name={name} picture={picture} active={false}>
            <ClipPlayer clips={{ shows }} />
          </Sprite>
        ))}
        <Confetti name="feathers" of={art.feathers} amount={60} active={false} />
      </node>
      <Sprite picture={art.shelf} y={-592} />
      <node name="shame" y={-584}>
        {GIFTS.map(({ is }, i) => (
          <node name={`${i}`} x={-326 + i * 68} scale={0.38} active={false}>
            {is()}
          </node>
        ))}
      </node>
      <Sprite picture={art.tray} y={-404} />
      <node name="tableNode" y={-394}>
        <Prop name="glass" of="magnifying-glass-tilted-left" size={122} isCentred x={-270}>
          <Tool />
        </Prop>
        <Prop name="brush" of="paintbrush" size={118} isCentred x={-136}>
          <Tool />
        </Prop>
        <Thing name="dryer" of="hairDryer" x={0} y={-50} scale={0.9}>
          <Tool />
        </Thing>
        <Thing name="spoon" of="ladle" x={124} y={-62}>
          <Tool />
        </Thing>
        <Prop name="hammer" of="hammer" size={124} isCentred x={264}>
          <Tool />
        </Prop>
        <Sprite picture={art.lastSign} x={264} y={-70} />
      </node>
    </node>
    <Birthday />
  </LevelRoot>
);
