/*
 * Builds the man at the bottom, the strand of beard that rises from him and the lily it ends in.
 * They share the node "people", so his breath moves them together. The strand starts at 118 and is
 * UP long, so the floating part sits at 118 + 190 = 308; change one and the beard comes apart.
 * Without `all`, the mask, comb, abacus and lotus are built but inactive, so they can be switched
 * on later by name; straw and ring-buoy start inactive either way.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, type NodeFields, Sprite } from 'engine';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import * as art from './drawings';

/** From his chin up to the surface. */
const UP = 190;
/**
 * It ends at the scale of 1, so the next round goes on without a jump.
 */
const holdsBreath = clip({ scale: { 0.5: [1.02, 'sineInOut'], 1: [1, 'sineInOut'] } }, { onTop: true, loops: true });

interface Hider extends NodeFields {
  /** He has everything that one needs down there. */
  all?: boolean;
  /**
   * When left out, Figure does not get the property at all, rather than an undefined one.
   */
  watches?: string;
}
/** 老钱 on the bottom of the fountain, and his beard on its surface. */
export const Hider = ({ all = false, watches, ...place }: Hider): Markup => (
  <node name="people" {...place}>
    <ClipPlayer clips={{ holdsBreath }} auto />
    <node name="lily" y={118}>
      <Sprite name="strand" picture={art.strand(UP)} />
      <Sprite name="comb" picture={art.comb} x={-118} y={86} angle={66} active={all} />
      <node x={-118} y={86} width={80} height={130}>
        <KeptFree />
      </node>
    </node>
    <Figure
      name="grandpa"
      who="grandpa"
      pose="crossLegged"
      mood="stuffed"
      light="day"
      scale={1.1}
      shadow={false}
      hold={all ? { L: 'umbrella' } : null}
      {...(watches && { watches })}
    >
      <BubbleAt place="people/words" />
      <node name="mask" active={all} y={48}>
        <Worn on="face" />
        <Sprite picture={art.mask} />
        <Sprite name="eyes" picture={art.eyes} scale={0.8} />
      </node>
      <Prop name="abacus" of="abacus" size={86} isCentred y={-2} active={all}>
        <Worn on="hip" />
      </Prop>
      <Sprite name="straw" picture={art.straw} x={6} y={14} active={false}>
        <Worn on="face" />
      </Sprite>
    </Figure>
    <node name="words" x={16} y={390} />
    <Prop name="quan" of="ring-buoy" size={210} isCentred y={62} active={false} />
    <node name="afloat" x={-120} y={118 + UP}>
      <ClipPlayer usual="float" auto />
      <Sprite picture={art.lily} />
      <Thing name="duck" of="rubberDuck" x={-44} y={4} scale={0.86} />
      <Prop name="lotus" of="lotus" size={84} x={48} y={-2} active={all} />
      <node y={44} width={190} height={110}>
        <KeptFree />
      </node>
    </node>
  </node>
);
