/** Ten corners of a courtyard, before and after ten yuan. */
import { Figure, Thing, Worn } from 'art/components';
import { type Clip, ClipPlayer, clip, type Markup, Particles, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import { lines } from './lines';
import { flies, floats, gilded } from './reactions';

/**
 * A swaying tag for the after side of a target. Its x and y count from the target's own origin, so
 * it moves along when the target is moved.
 */
const Price = ({ x, y }: { x: number; y: number }): Markup => (
  <Sprite picture={art.tag} x={x} y={y}>
    <ClipPlayer usual="sway" auto />
  </Sprite>
);

/** Path, wall and pothole take more than their drawings show. */
export const Path = (): Markup => (
  <Target
    name="path"
    spot={[6, -150, 200, 400]}
    how="fill"
    sound="lv509_9_cloth"
    does={[{ who: 'neighbour', mood: 'shy' }]}
    says={['neighbour', lines.carpet]}
    before={<Sprite picture={art.way} />}
    after={
      <>
        <Sprite picture={art.way} />
        <Sprite picture={art.carpet} />
        <Price x={-66} y={-290} />
      </>
    }
  />
);

/** Whoever pays for the gate means its sign. */
export const Sign = (): Markup => (
  <Target
    name="sign"
    y={342}
    spot={[0, -130, 250, 340]}
    how={null}
    sound="lv509_9_stamp"
    does={[
      { who: 'neighbour', mood: 'smug' },
      { who: 'sign', look: 'after', how: 'pop' },
    ]}
    says={['neighbour', lines.sign]}
    before={<Sprite picture={art.community} />}
    after={
      <>
        <Sprite picture={art.palace} />
        <Price x={112} y={-54} />
      </>
    }
  />
);

/**
 * The limousine takes the tricycle's place altogether, unlike the wall and the pothole, whose old
 * drawing stays underneath the new one.
 */
export const Cart = (): Markup => (
  <Target
    name="cart"
    x={-236}
    y={-80}
    how="fill"
    sound="lv509_9_horn"
    does={[{ who: 'neighbour', mood: 'laughing' }]}
    says={['neighbour', lines.car]}
    before={<Sprite picture={art.tricycle} scale={0.92} />}
    after={
      <>
        <Sprite picture={art.limousine} scale={0.84} />
        <Price x={96} y={66} />
      </>
    }
  />
);

/**
 * Both tracks are back at rest, scaleX at 1 and angle at 0, when the two seconds are over, so the
 * loop closes without a jump.
 */
const waves = clip(
  { scaleX: { 0.7: [0.97, 'sineInOut'], 1.5: [1.02, 'sineInOut'], 2: [1, 'sineInOut'] }, angle: { 1: [1.5, 'sineInOut'], 2: [0, 'sineInOut'] } },
  { onTop: true, loops: true },
);
/**
 * The washing line stays behind the sea view. The waves play inside the sea view's sprite, so the
 * line and the price tag next to it keep still.
 */
export const Wall = (): Markup => (
  <Target
    name="wall"
    x={-236}
    y={256}
    spot={[-4, 217, 240, 800]}
    how="fill"
    sound="lv509_9_wind"
    does={[{ who: 'neighbour', mood: 'love' }]}
    says={['neighbour', lines.sea]}
    before={<Sprite picture={art.washingLine} />}
    after={
      <>
        <Sprite picture={art.washingLine} />
        <Sprite picture={art.seaView}>
          <ClipPlayer clips={{ waves }} auto />
        </Sprite>
        <Price x={-70} y={-116} />
      </>
    }
  />
);

/**
 * The golf drawing is laid over the pothole, which has to stay in the after side as well: it is
 * the hole of the course.
 */
export const Pothole = (): Markup => (
  <Target
    name="pothole"
    x={-166}
    y={-250}
    spot={[0, 0, 132, 64]}
    how="fill"
    sound="lv509_9_ball"
    does={[{ who: 'neighbour', mood: 'winking' }]}
    says={['neighbour', lines.golf]}
    before={<Sprite picture={art.pothole} />}
    after={
      <>
        <Sprite picture={art.pothole} />
        <Sprite picture={art.golf} />
        <Price x={52} y={42} />
      </>
    }
  />
);

/**
 * Paying here has no line and no price tag; it brings the hat. The hat waits 74 above the carton,
 * at the same x, and is a node of its own, not part of the after side.
 */
export const Parcel = (): Markup => (
  <Target
    name="parcel"
    x={-84}
    y={-446}
    sound="300_ef_paper"
    does={[{ who: 'hat', clip: 'popIn' }]}
    before={<Thing of="carton" look="shut" />}
    after={<Thing of="carton" look="empty" />}
  />
);
/**
 * Inactive until the parcel's popIn, so it cannot be dragged before the carton is paid for. Its
 * goal is walker/guard, a guard who keeps moving, and his flies reaction does the rest.
 */
export const Hat = (): Markup => (
  <Thing name="hat" of="propellerHat" look="still" x={-84} y={-372} active={false}>
    <Draggable onto={['walker/guard']} forgivesTaps={false} refusedBy={['well/father', 'cat']} />
  </Thing>
);

/**
 * One payment brings two things, the present in the after side and the balloons beside the girl.
 * Either can be dragged to the other, and both carry floats, so the outcome is the same. The
 * present's path, rubbish/after/airmail, leads through the after side. The rect inside the
 * balloons is scaled with them: its position becomes 84 + 0.8 × 25 = 104 and -206 - 0.8 × 80 =
 * -270, its size 184 by 336, which reaches over the girl at x 140.
 */
export const Rubbish = (): Markup => (
  <>
    <Target
      name="rubbish"
      x={268}
      y={-436}
      how="fill"
      sound="300_ef_paper"
      does={[
        { who: 'balloons', clip: 'popIn' },
        { who: 'girl', pose: 'wave', facing: 'left', mood: 'happy' },
      ]}
      before={<Sprite picture={art.rubbish} scale={0.9} />}
      after={
        <Sprite name="airmail" picture={art.giantPresent} scale={0.8}>
          <LevelTargetItem does={floats} />
          <Draggable onto={['balloons']} after="back" isSecret />
          <Thing name="bunch" of="partyBalloon" look="bunch" y={275} scale={1.25} active={false} />
        </Sprite>
      }
    />
    <Figure name="girl" who="girl" mood="bored" x={140} y={-440} scale={0.66} />
    <Thing name="balloons" of="partyBalloon" look="bunch" x={84} y={-206} scale={0.8} active={false}>
      <LevelTargetItem does={floats} />
      <Draggable onto={['rubbish/after/airmail']} forgivesTaps={false} />
      {/* She holds them: whoever brings the present to her means the balloons. */}
      <node name="rect" x={25} y={-80} width={230} height={420} />
    </Thing>
  </>
);

/**
 * The lives fit the fall. With pull as a steady downward acceleration, a drop at speed 300 and
 * angle 70 rises at about 282, turns after 0.45 seconds and is level with its start again after
 * 0.9; one at 230 needs 0.7.
 */
const jet = (angle: number) =>
  ({ amount: 26, streams: true, life: [0.7, 0.9], speed: [230, 300], angle, spread: 8, pull: -620, size: [9, 15], picture: art.drop }) as const;
/**
 * The order of the children puts him into the water: the back of the basin, stool, father and
 * rain, then the front. Paying for the basin pops up the paint, and the paint on the father plays
 * gilded, which shows the rain. His rect, scaled by 0.62, lies at y 30 + 90 = 120 and measures
 * about 229 by 279, nearly the basin's own spot of 240 by 274 at y 118. So paint dropped on the
 * water reaches him, too.
 */
export const Basin = (): Markup => (
  <node name="well" x={240} y={-186}>
    {/* He sits in it: whoever pays him pays for the water. */}
    <Target
      name="basin"
      spot={[0, 118, 240, 274]}
      how="fill"
      sound="lv509_9_water"
      does={[{ who: 'paint', clip: 'popIn' }]}
      before={<Sprite picture={art.basinBack} />}
      after={<Sprite picture={art.waterBack} />}
    />
    <Sprite picture={art.stool} y={36} />
    <Figure name="father" who="father" look={{ hold: { R: art.newspaper } }} mood="bored" pose="sit" y={30} scale={0.62} shadow={false}>
      <LevelTargetItem does={gilded} />
      {/* Whoever paints the fountain paints him: he is what gives the water. */}
      <node name="rect" y={145} width={370} height={450} />
    </Figure>
    <node name="rain" y={250} active={false}>
      <Particles of={jet(70)} />
      <Particles of={jet(110)} />
    </node>
    <Sprite picture={art.basinFront} />
    <Thing name="paint" of="paintCan" look="open" tone="yellow" x={66} y={-56} scale={0.8} active={false}>
      <Draggable onto={['well/father']} forgivesTaps={false} refusedBy={['walker/guard']} />
    </Thing>
  </node>
);

/**
 * Both clips drive the walker node. The patrol can be broken off anywhere and facing either way,
 * so fly first returns to x 0 and scaleX 1. Its loop starts and ends at x 0, y 510, where the
 * climb has left him, and so repeats without a jerk.
 */
const moves = {
  // The drawing faces left: scaleX 1 suits the way to -100, and -1 mirrors it for the way back to
  // 100. The walker is placed at x 100, so the first leg has its full length, too.
  patrol: (t) => t.forever((t) => t.to(0.01, { scaleX: 1 }).to(2, { x: -100 }).to(0.01, { scaleX: -1 }).to(2, { x: 100 })),
  /** Above the gate: in it he would seem to stand there. */
  fly: (t) =>
    t
      .to(0.2, { x: 0, scaleX: 1 })
      .to(1, { y: 510, scale: 0.7 }, 'sineInOut')
      .forever((t) => t.to(1, { x: -48, y: 520 }, 'sineInOut').to(2, { x: 48, y: 504 }, 'sineInOut').to(1, { x: 0, y: 510 }, 'sineInOut')),
} satisfies Record<string, Clip>;
/**
 * The clips move this outer node, and guard, hat and shadow go along. The walking legs belong to
 * the figure itself, which is why flies has to end that move separately. In the air his size is
 * 0.7 × 0.6 = 0.42. The propeller is there from the start, inactive, and flies shows it when the
 * dragged hat arrives.
 */
export const Walker = (): Markup => (
  <node name="walker" x={100} y={-110}>
    <ClipPlayer clips={moves} auto />
    <Sprite name="underfoot" picture={art.underfoot} />
    <Figure name="guard" who="guard" move="walk" facing="left" mood="bored" scale={0.6} shadow={false}>
      <LevelTargetItem does={flies} />
      <Thing name="propeller" of="propellerHat" look="spinning" y={84} scale={1.3} active={false}>
        <Worn on="fringe" />
      </Thing>
    </Figure>
  </node>
);

/**
 * The mane comes before the cat, so it lies behind the head. Both cats have the scale 0.66, and
 * the animal keeps its size when it sits up. soldOut is no child of this target: it stands in the
 * scene, inactive, until this reaction pops it in.
 */
export const Cat = (): Markup => (
  <Target
    name="cat"
    x={-102}
    y={208}
    how="fill"
    sound="lv509_9_cat"
    does={[
      { who: 'neighbour', mood: 'cheeky' },
      { who: 'soldOut', clip: 'popIn', meanwhile: true },
    ]}
    says={['neighbour', lines.lion]}
    before={<Thing of="cat" look="sleeps" scale={0.66} />}
    after={
      <>
        <Sprite picture={art.mane} y={64} scale={0.74} />
        <Thing of="cat" look="sits" tone="grey" accent="white" scale={0.66} />
        <Price x={-48} y={20} />
      </>
    }
  />
);

/** Whoever pays for a window or a crack of this house gets a door, too. */
export const Door = (): Markup => (
  <Target
    name="door"
    x={250}
    y={58}
    spot={[-8, 380, 240, 760]}
    how="fill"
    sound="lv509_9_cloth"
    does={[{ who: 'neighbour', mood: 'happy' }]}
    says={['neighbour', lines.door]}
    before={<Sprite picture={art.oldDoor} />}
    after={
      <>
        <Sprite picture={art.paintedDoor} />
        <Price x={60} y={190} />
      </>
    }
  />
);
