/*
 * Supplies the parts that are put on three figures, and the clothes they wear underneath. A
 * costume goes inside a Figure, where Worn ties a part to a place on the body; parts without it,
 * such as the drum and the ingot, stand at fixed coordinates. In the offices the parts start
 * hidden, and their names let them be switched on one by one. In finished pictures shown turns
 * them on together.
 */
import { Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** Armour in the only size that there is, two roast legs and a drum. */
export const Thunder = ({ shown = false }): Markup => (
  <>
    <node name="armour" active={shown}>
      <Sprite picture={art.armour}>
        <Worn on="chest" />
      </Sprite>
      <Sprite picture={art.helmet}>
        <Worn on="face" />
      </Sprite>
    </node>
    <node name="drum" active={shown}>
      <Sprite picture={art.rings} y={70}>
        <ClipPlayer usual="flicker" auto />
      </Sprite>
      <Sprite picture={art.drum} y={52} scale={0.78} />
    </node>
    <node name="sticks" active={shown}>
      <Sprite picture={art.sticks.L}>
        <Worn on="thingL" />
      </Sprite>
      <Sprite picture={art.sticks.R}>
        <Worn on="thingR" />
      </Sprite>
    </node>
  </>
);
/**
 * The account runs against the rest: it is active when shown is false, so he starts with it in his
 * left hand and has lost it in the finished picture. The wish goes to the other hand, so the two
 * never share a place.
 */
export const Wealth = ({ shown = false }): Markup => (
  <>
    <Sprite name="hat" picture={art.coinHat} active={shown}>
      <Worn on="face" />
    </Sprite>
    <Sprite name="wish" picture={art.wish} active={shown} y={-60}>
      <Worn on="thingR" />
    </Sprite>
    <Sprite name="account" picture={art.account} active={!shown}>
      <Worn on="thingL" />
    </Sprite>
    <Thing name="ingot" of="ingot" look="heap" x={-110} y={0} active={shown} light="day" />
  </>
);
/** On her card nothing hides the skirt: the sign stands beside her. */
export const Monkey = ({ shown = false, holdsSign = shown }: { shown?: boolean; holdsSign?: boolean }): Markup => (
  <>
    <Sprite name="skirt" picture={art.skirt} active={shown}>
      <Worn on="hip" />
    </Sprite>
    <Sprite name="knot" picture={art.knot} active={shown}>
      <Worn on="chest" />
    </Sprite>
    <Sprite picture={art.ears}>
      <Worn on="face" />
    </Sprite>
    <Sprite name="cap" picture={art.cap} active={shown}>
      <Worn on="face" />
    </Sprite>
    <Sprite name="staff" picture={art.staff} active={shown} angle={-12}>
      <Worn on="thingR" />
    </Sprite>
    <Sprite name="sign" picture={art.upsideDown} active={holdsSign}>
      <Worn on="thingL" />
    </Sprite>
  </>
);
/**
 * Kept apart from the costumes because a figure may change one without the other: grandpa starts
 * in patched clothes and appears in red at both endings. Red has no hat of its own, which leaves
 * the head free for the one in Wealth. The constant assertion keeps names such as 'pyjamas' as
 * exact values instead of any string.
 */
export const looks = {
  boy: { outfit: 'pyjamas', dyes: { main: 'lilac', legs: 'lilac' } },
  grandpa: { outfit: 'patched' },
  girl: { outfit: 'pyjamas', dyes: { main: 'pink', legs: 'pink' }, build: 2.6 },
  /** He had locked it away, to save on washing. */
  red: { outfit: 'official', hat: null, dyes: { main: 'red', legs: 'red' } },
  king: { outfit: 'monk', dyes: { main: 'amber', legs: 'amber' }, build: 0 },
} as const;
