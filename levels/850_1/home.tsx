/*
 * Lays out the three places around the father, each as a node without a position of its own, so
 * that the coordinates in all of them count from the same origin. Things that come later, such as
 * the fried egg and the teapot, are there from the start but inactive, until the reactions in
 * gifts.ts call them up by name. The two clips are handed to the players of the cat and the whirl,
 * and the same reactions start them by the keys "turns" and "whirls".
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { cushion, friday, glint, hook, jar, legs, pan, paw, saturday, shirt, stove, toTake } from './drawings';

/** Three times round, and down again a hand further on. */
const turns = clip({
  scaleX: { 0: 0.9, 0.15: -0.9, 0.3: 0.9, 0.45: -0.9, 0.6: 0.9, 0.75: -0.9, 0.9: 0.9 },
  x: { 0: 80, 0.3: 80, 0.9: 178 },
});
/**
 * It ends at the scale of 0.4 with which it began, so little is left to vanish when gifts.ts hides
 * it. The './legs' track reaches the child of that name, which turns twice, by 720 degrees, while
 * the cloud only rocks by 14 to each side.
 */
const whirls = clip({
  angle: { 0: 0, 0.3: 14, 0.6: -14, 0.9: 14, 1.2: -14, 1.5: 0 },
  scale: { 0: 0.4, 0.2: [0.9, 'backOut'], 0.8: 1, 1.3: 0.9, 1.5: 0.4 },
  './legs': { angle: { 0: 0, 1.5: 720 } },
});

/** Where 大勇 ought to be: a bed, and the calendar above it. */
export const Bedroom = () => (
  <node name="bedroom">
    <Room
      name="room"
      y={270}
      wall="stripes"
      floor="planks"
      carpet={null}
      light="morning"
      window={{ x: 262, y: 70, w: 130, h: 170, curtain: 'coral' }}
    />
    <Thing of="picture" x={196} y={596} />
    <Sprite name="hook" picture={hook} x={-169} y={406} />
    <node name="calendar" x={42} y={370}>
      <Sprite picture={saturday} />
      <Sprite name="friday" picture={friday} />
    </node>
    <Thing name="bed" of="bed" look="made" x={30} y={112} />
    <Sprite name="shirt" picture={shirt} x={86} y={206} />
    <Thing name="cat" of="cat" look="sleeps" x={80} y={196} scale={0.9}>
      <ClipPlayer clips={{ turns }} />
      <Sprite name="paw" picture={paw} x={-40} y={30} active={false} />
      <node name="mouth" x={22} y={24} />
    </Thing>
  </node>
);

/**
 * Things that replace each other share a spot: goji and teapot at -304, -122, thermos and tea at
 * -134, 12. Move both of a pair, or the picture jumps at the change.
 */
export const Kitchen = () => (
  <node name="kitchen">
    <Figure name="mother" who="mother" pose="carry" x={-262} y={-100} scale={0.75}>
      <Prop name="hearts" of="two-hearts" size={90} x={-76} y={420} active={false}>
        <ClipPlayer usual="float" auto />
      </Prop>
    </Figure>
    <Sprite picture={stove} x={-362} y={4} />
    <Thing name="pot" of="cookingPot" look="empty" x={-314} y={18} scale={0.6} />
    <Sprite name="pan" picture={pan} x={-222} y={14}>
      <Thing name="smoke" of="smoke" look="thin" y={60} scale={0.6} active={false} />
    </Sprite>
    <Sprite name="friedEgg" picture={toTake.friedEgg} x={-222} y={36} active={false} />
    <Thing name="thermos" of="thermosCup" look="shut" x={-134} y={12} scale={0.85} />
    <Sprite name="tea" picture={toTake.tea} x={-134} y={12} scale={0.85} active={false} />
    <Thing name="lunch" of="lunchBox" look="full" tone="coral" x={-266} y={2} scale={0.72} active={false} />
    <Sprite name="goji" picture={jar} x={-304} y={-122} />
    <Prop name="teapot" of="teapot" size={90} x={-304} y={-122} active={false} />
    <Prop name="egg" of="egg" size={84} x={-206} y={-122} />
  </node>
);

/**
 * The gleam stands beside the keys and is no child of theirs, so gifts.ts has to hide it before
 * they fly off, or it would go on flickering where they lay.
 */
export const Parlour = () => (
  <node name="parlour">
    <Sprite name="keys" picture={toTake.keys} x={196} y={44} />
    <Sprite name="gleam" picture={glint} x={206} y={58}>
      <ClipPlayer usual="flicker" auto />
    </Sprite>
    <Thing name="sofa" of="sofa" tone="coral" x={256} y={-150} w={214} />
    <Sprite name="cushion" picture={cushion} x={214} y={-58} />
    <Thing name="whirl" of="fightCloud" look="one" x={250} y={-40} active={false}>
      <ClipPlayer clips={{ whirls }} />
      <Sprite name="legs" picture={legs} />
    </Thing>
  </node>
);
