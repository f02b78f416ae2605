/** Nine things to blow with. Two of them stick. */
import { Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { hook, limp, peg, reek, steam, threads, umbrella } from './drawings';

/** Whoever blows at the cockroach himself means her breath, too. */
const Gift = (): Markup => <Draggable onto={['granny', 'airtube']} refusedBy={['charmer', 'girl']} forgivesTaps={false} liftsEarly />;
/** It loses: it doesn't ask to be taken, and beside her it doesn't count. */
const Sticky = (): Markup => (
  <Draggable onto={['granny']} refusedBy={['charmer', 'airtube', 'girl']} hits="middle" forgivesTaps={false} glints={false} liftsEarly />
);

/**
 * The names are numbers that tie a thing to its reaction, its line and its twin in `props`, so
 * they can't be dealt out afresh by position. `Gift` or `Sticky` sits inside a thing and makes it
 * draggable. Seven lie here in two rows, and the lower row comes later so that it overlaps the
 * upper. On a loss the cow pops up at the trumpet's place, which is why the reaction hides
 * `items/6` first.
 */
export const OnTable = (): Markup => (
  <node name="items">
    <Prop name="0" of="hot-pepper" size={116} isCentred x={-262} y={-284}>
      <Gift />
    </Prop>
    <Prop name="4" of="honey-pot" size={122} isCentred x={-90} y={-284}>
      <Sticky />
      <Sprite picture={threads} x={46} y={4} />
    </Prop>
    <Sprite name="1" picture={limp} x={84} y={-284}>
      <Gift />
    </Sprite>
    <Prop name="6" of="trumpet" size={124} isCentred x={258} y={-284}>
      <Gift />
    </Prop>
    <Thing name="3" of="bill" look="short" scale={0.8} x={-176} y={-436}>
      <Gift />
    </Thing>
    <Prop name="2" of="folding-hand-fan" size={128} isCentred x={-32} y={-436}>
      <Gift />
    </Prop>
    <Thing name="5" of="garlicBulb" scale={1.1} x={112} y={-436}>
      <Gift />
    </Thing>
  </node>
);

/**
 * The other two things, 7 and 8, numbered on from the same series. They have a node of their own
 * because the loss fades out `hooks` as a whole, to clear the stage for his last words. Each hook
 * comes before its thing, or it would be drawn across it.
 */
export const OnHooks = (): Markup => (
  <node name="hooks">
    <Sprite picture={hook} x={-14} y={358} />
    <Prop name="7" of="lollipop" size={100} isCentred x={-8} y={268}>
      <Sticky />
      <Sprite picture={threads} x={-12} y={-46} />
    </Prop>
    <Sprite picture={hook} x={104} y={358} />
    <Thing name="8" of="hairDryer" scale={0.86} x={102} y={214}>
      <Gift />
    </Thing>
  </node>
);

/**
 * She needs several puffs: a small balloon of 0.3 grows to full size, sinks back to 0.9 and then
 * shoots up to 3, a little beyond it on the way because of `backOut`. At a size of 110 that makes
 * 330. It holds until 1.4 and shrinks to 0.4 as its air goes. The reaction plays this before the
 * wind enters the tube, so the air seems to come out of the balloon.
 */
const grows = clip({ scale: { 0: 0.3, 0.5: 1, 0.6: 0.9, 1.1: [3, 'backOut'], 1.4: 3, 1.6: [0.4, 'quadIn'] } });
/**
 * Height and width work against each other, as with something soft: at 0.3 it is 1.5 tall and 0.85
 * wide, at 0.5 it is 0.8 tall and 1.25 wide. Both are back at 1 by 0.9, so the trumpet isn't left
 * out of shape. It runs alongside the breath, not before it.
 */
const swallows = clip({ scaleY: { 0: 1, 0.3: [1.5, 'sineOut'], 0.5: 0.8, 0.7: 1.4, 0.9: 1 }, scaleX: { 0: 1, 0.3: 0.85, 0.5: 1.25, 0.9: 1 } });
/**
 * Starts with half a swing, 9 degrees in 0.06, and goes on with whole ones of 18 in 0.12, so the
 * speed stays the same until the last stretch eases back to 0. It keys the angle alone and leaves
 * the `scaleX` that mirrors the dryer as it is.
 */
const shakes = clip({ angle: { 0: 0, 0.06: 9, 0.18: -9, 0.3: 9, 0.42: -9, 0.54: 9, 0.66: 0 } });

/** The same things on her, each under its own number. */
export const OnGranny = (): Markup => (
  <node name="props" x={-186} y={24}>
    <node name="0" active={false}>
      <Sprite picture={steam} x={-70} y={96} />
      <Prop of="hot-pepper" size={92} isCentred x={18} y={-18} angle={-40} />
    </node>
    <Prop name="1" of="balloon" size={110} isCentred x={-10} y={20} active={false}>
      <ClipPlayer clips={{ grows }} />
    </Prop>
    <Prop name="2" of="folding-hand-fan" size={150} isCentred x={20} y={-100} active={false} />
    <Thing name="3" of="bill" look="endless" x={22} y={-96} active={false} />
    <Prop name="4" of="honey-pot" size={100} isCentred x={30} y={-86} active={false} />
    <node name="5" active={false}>
      <Sprite picture={reek} x={96} y={-16} />
      <Thing of="garlicBulb" scale={1.15} x={16} y={-56} />
    </node>
    <Prop name="6" of="trumpet" size={160} isCentred x={56} y={8} angle={-40} active={false}>
      <ClipPlayer clips={{ swallows }} />
    </Prop>
    <Prop name="7" of="lollipop" size={110} isCentred x={34} y={-70} active={false} />
    <Thing name="8" of="hairDryer" look="blowing" scaleX={-1} x={36} y={-120} active={false}>
      <ClipPlayer clips={{ shakes }} />
    </Thing>
  </node>
);

/** Whoever is blown at makes the best of it. He turns about his middle, or he would fly through the glass. */
export const Bug = (): Markup => (
  <node name="bug" x={-40} y={-22}>
    <Prop name="case" of="luggage" size={62} x={-38} y={-40} />
    <Thing name="cockroach" of="cockroach" y={-40} scale={0.88} />
    <node name="comfort" y={-40}>
      <Prop name="0" of="admission-tickets" size={44} isCentred x={34} y={50} angle={20} active={false} />
      <Sprite name="2" picture={umbrella} x={44} y={64} active={false} />
      <Sprite name="5" picture={peg} y={62} active={false} />
      <Prop name="6" of="headphone" size={60} isCentred y={74} active={false} />
    </node>
  </node>
);
