/*
 * Draws the cart with everything that may lie on it, and gives it its movement. All loads are in
 * the tree from the start but inactive, so a reaction needs only to show them by name. The old man
 * stands between the back and the front of the cart, and the front is drawn after him and the load
 * to cover their lower edges. His three numbers share one loop of 3 seconds: number 0 is seen from
 * 0.05 to 0.95, number 1 from 1.05 to 1.95, so no two overlap. Of the high and low counts, the
 * high one is active at first.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { cabbages, carrots, cartBack, cartFront, counts, heap, king, loot } from './drawings';

/** Out of his mouth, one after the other. */
const spoken = (turn: number) =>
  clip(
    {
      opacity: { 0: 0, [0.05 + turn]: 0, [0.2 + turn]: 1, [0.7 + turn]: 1, [0.95 + turn]: 0, 3: 0 },
      x: { 0: 0, [0.05 + turn]: 0, [0.95 + turn]: [46, 'quadOut'], 3: 46 },
      y: { 0: 0, [0.05 + turn]: 0, [0.95 + turn]: [70, 'quadOut'], 3: 70 },
    },
    { loops: true, onTop: true },
  );
/** Somebody has spoken, or bumped into the cart. */
const tumbles = clip(
  { active: { 0: true, 0.8: false }, y: { 0.15: [20, 'quadOut'], 0.8: [-230, 'quadIn'] }, angle: { 0.8: 140 }, opacity: { 0.6: 1, 0.8: 0 } },
  { onTop: true },
);
/**
 * Three hops of 0.4 seconds, each lower than the one before: 90, 70 and 60. Going up slows down
 * and coming down speeds up, while x runs on to 240. It fades during the last 0.2 seconds, and the
 * clip then switches the thief off.
 */
const flees = clip(
  {
    active: { 0: true, 1.2: false },
    x: { 0.4: 70, 0.8: 150, 1.2: 240 },
    y: { 0.2: [90, 'quadOut'], 0.4: [0, 'quadIn'], 0.6: [70, 'quadOut'], 0.8: [0, 'quadIn'], 1: [60, 'quadOut'], 1.2: [0, 'quadIn'] },
    opacity: { 1: 1, 1.2: 0 },
  },
  { onTop: true },
);

/** It creaks, and whoever pushes it trots. */
const jolts = clip({ y: { 0.14: [6, 'quadOut'], 0.28: [0, 'quadIn'] }, angle: { 0.14: 0.8, 0.42: -0.8, 0.56: 0 } }, { loops: true, onTop: true });
/**
 * Has the same keys in time as jolts, 0.56 seconds in all, so man and cart stay in step. He is a
 * child of the cart, so his 9 come on top of its 6; a change to one clip's timing needs the same
 * in the other.
 */
const trots = clip({ y: { 0.14: [9, 'sineOut'], 0.28: [0, 'sineIn'] }, angle: { 0.14: 3, 0.42: -3, 0.56: 0 } }, { loops: true, onTop: true });

/** How far he has got. */
const Count = () => (
  <node name="count" x={70} y={250} scale={1.25}>
    {Object.entries(counts).map(([name, pictures]) => (
      <node name={name} active={name === 'high'}>
        {pictures.map((picture, turn) => (
          <Sprite picture={picture}>
            <ClipPlayer clips={{ spoken: spoken(turn) }} auto />
          </Sprite>
        ))}
      </node>
    ))}
    <Sprite name="forgotten" picture={counts.high[2]} active={false}>
      <ClipPlayer clips={{ tumbles }} />
    </Sprite>
  </node>
);

/** A cart, all that can be on it, and an old man who counts it. */
export const Cart = () => (
  <node name="cart">
    <ClipPlayer clips={{ jolts }} auto />
    <Figure
      name="pusher"
      who="neighbour"
      look={{ hat: 'kerchief' }}
      active={false}
      pose="offer"
      facing="left"
      move="dash"
      speed={0.5}
      x={124}
      y={14}
      scale={0.66}
    />
    <Sprite picture={cartBack} />
    <Figure name="hero" who="grandpa" costume="farmer" look={{ hat: 'straw' }} mood="smug" pose="stand" shadow={false} y={34} scale={0.74}>
      <ClipPlayer clips={{ trots }} auto />
      <BubbleAt place="map/voice" />
      <Count />
    </Figure>
    <Sprite name="heap" picture={heap} y={88} scaleX={1.2} scaleY={1.25} active={false} />
    <node name="baskets" y={88}>
      {[-68, 0, 68].map((x, i) => (
        <Thing name={`basket${i}`} of="basket" look="full" active={false} x={x} scale={0.52} />
      ))}
    </node>
    <node name="crates" y={142}>
      <Sprite name="crate0" picture={carrots} active={false} x={-40} />
      <Sprite name="crate1" picture={cabbages} active={false} x={40} />
    </node>
    <Sprite picture={cartFront} />
    <Sprite name="meat" picture={king} active={false} y={92} scale={0.55} />
    <node name="thief" active={false} x={100} y={40}>
      <ClipPlayer clips={{ flees }} />
      <Prop name="culprit" of="mouse" size={80} isCentred />
      <Sprite picture={loot} x={-6} y={46} />
    </node>
  </node>
);
