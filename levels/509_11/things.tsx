/** A temple that nobody visits, and all that can be bought for it. */
import { Figure, Thing, Worn } from 'art/components';
import { Skeleton } from 'art/components/Skeleton';
import { Rays } from 'art/components/ui/Rays';
import { ClipPlayer, clip, type Markup, Particles, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { Target } from 'kits/drag/Target';
import { likes } from './gods';
import { bought } from './reactions';
import * as art from './temple';

/** The floor of the temple. */
const FLOOR = -150;
/**
 * His look before the gold; bought.god later sets outfit and dyes anew.
 */
const VEST = { outfit: 'sport', dyes: { main: 'white', legs: 'sky' }, hat: null } as const;

/**
 * Later pictures cover earlier ones: the pillars hide the edges of the wall, and the sign hangs
 * before the roof. The corners sit in "before" because lands looks for them there. The left one
 * covers x -244 to -188, the foot of the pillar, and both end at 285 + 33 = 194 + 124 = 318, the
 * top of the wall. The names must stay, since the cues address "wall/rect" by path.
 */
export const Temple = (): Markup => (
  <>
    <Sprite picture={art.terrace} y={FLOOR - 10} />
    <Target
      name="wall"
      y={FLOOR}
      spot={[-130, 190, 130, 290]}
      how="fill"
      does={bought.wall}
      before={
        <>
          <Sprite picture={art.bareWall} />
          {/* Above the ring light, up to the pillar on the right. */}
          <node name="corner" x={160} y={285} width={168} height={66} />
          {/* The pillar on the left. */}
          <node name="corner" x={-216} y={194} width={56} height={248} />
        </>
      }
      after={<Sprite picture={art.heaven} />}
    />
    <Sprite picture={art.pillars} y={FLOOR} />
    <Sprite picture={art.roof} y={FLOOR + 20} />
    <Target
      name="sign"
      y={258}
      how="fill"
      does={bought.sign}
      before={
        <>
          <Sprite picture={art.woodenSign} />
          {/* The roof that it hangs on. */}
          <node name="corner" y={-4} width={520} height={130} />
        </>
      }
      after={
        <>
          <Sprite picture={art.neonSign}>
            <ClipPlayer usual="flicker" auto />
          </Sprite>
          <Sprite picture={art.moths}>
            <ClipPlayer usual="float" auto />
          </Sprite>
        </>
      }
    />
  </>
);

/**
 * The halo comes before the figure so that it shines behind him, and it stays hidden until
 * bought.light pops it in. The curlers are his child, so they move with his face; the cue finds
 * them by name.
 */
export const God = (): Markup => (
  <>
    <Sprite name="halo" picture={art.halo} y={66} active={false} />
    <Sprite picture={art.seat} y={-226} />
    <Figure name="god" who="grandpa" look={VEST} mood="bored" pose="sit" y={-250} scale={1.2}>
      <LevelTargetItem does={bought.god} />
      <Sprite name="curlers" picture={art.curlers} y={-18}>
        <Worn on="face" />
      </Sprite>
    </Figure>
    <Thing name="slippers" of="slippers" x={0} y={-262} scale={0.8} active={false} />
  </>
);

/**
 * The place starts out not interactable, and refusals.light has him say that it is too early. The
 * node stands on the foot of the stand, so the ring is at -214 + 226 = 12. It fades out after its
 * move, and the separate halo takes over.
 */
export const Light = (): Markup => (
  <node name="light" x={150} y={-214}>
    <LevelTargetItem interactable={false} does={bought.light} />
    <Sprite picture={art.ringOff} />
  </node>
);

/**
 * Both pictures contain the table, so the swap changes what lies on it and leaves the rest still.
 */
export const Offerings = (): Markup => (
  <Target
    name="offerings"
    x={-250}
    y={-232}
    how="fill"
    does={bought.offerings}
    before={<Sprite picture={art.driedPeach} />}
    after={<Sprite picture={art.waxFruit} />}
  />
);

/**
 * The hens are outside the target, so they remain when its picture changes. The negative scaleX
 * mirrors them. When bought.burner moves hen1 from x 84 to -78 and turns scaleX to 0.62, she
 * crosses to the other side of the burner and faces the other way.
 */
export const Burner = (): Markup => (
  <>
    <Target
      name="burner"
      x={122}
      y={-452}
      does={bought.burner}
      before={<Sprite picture={art.coldBurner} />}
      after={
        <>
          <Sprite picture={art.phoneOnAir} y={86} />
          <Sprite picture={art.burner} />
        </>
      }
    />
    {/* Two of the three who watch at first. */}
    <node x={122} y={-462}>
      <Thing name="hen1" of="hen" x={84} y={112} scaleX={-0.62} scaleY={0.62} />
      <Thing name="hen2" of="hen" x={128} scaleX={-0.8} scaleY={0.8} />
    </node>
  </>
);

/**
 * She starts with needles in her hands; bought.wife gives her the sign to hold instead and drops
 * the headset on her. Her name also serves the lion's head, which is refused at "../../wife".
 */
export const Wife = (): Markup => (
  <>
    <Thing of="stool" x={264} y={-330} scale={1.1} />
    <Figure
      name="wife"
      who="granny"
      costume="palace"
      look={{ dyes: { main: 'purple' }, hold: { both: art.needles } }}
      mood="bored"
      x={264}
      y={-346}
      scale={0.96}
    >
      <LevelTargetItem does={bought.wife} />
      <Sprite name="headset" picture={art.headset} y={54} active={false}>
        <Worn on="face" />
      </Sprite>
    </Figure>
  </>
);

/**
 * The string reaches 20 + 230 = 250, up to the curled corner of the roof, so gourd and roof have
 * to be moved together.
 */
export const Gourd = (): Markup => (
  <Target
    name="gourd"
    x={292}
    y={20}
    how="fill"
    does={bought.gourd}
    before={<Sprite picture={art.plainGourd} />}
    after={<Sprite picture={art.microphone} />}
  />
);

/**
 * The shoulders are a sibling of the figure, not a child: the lion's head looks for them at
 * "../../shoulders", beside the opened cupboard, and a fragment adds no level of its own. They
 * cover y -322 to 150. What he wears, what he bites and the spear are separate nodes, so that cues
 * can show or hide each by name.
 */
export const Guard = (): Markup => (
  <>
    {/* All of him, and as much above as a head that is put on from there needs. */}
    <node name="shoulders" x={470} y={-86} width={176} height={472} />
    <Figure
      name="guard"
      who="guard"
      costume="official"
      look={{ dyes: { main: 'green' }, hat: 'helmet' }}
      mood="asleep"
      pose="sentry"
      x={470}
      y={-320}
      scale={1.06}
    >
      <Skeleton animations={{ dj: { move: 'groove' }, dz: { move: 'disco' } }} />
      <LevelTargetItem interactable={false} />
      <Thing name="worn" of="lionDanceHead" y={62} scale={1.04} active={false}>
        <Worn on="face" />
      </Thing>
    </Figure>
    <Sprite name="tasted" picture={art.tasted} x={464} y={-100} angle={-10} active={false}>
      <ClipPlayer />
    </Sprite>
    <Sprite name="spear" picture={art.spear} x={388} y={-330} />
  </>
);

/**
 * Two nodes at one spot: the reaction opened hides the first and shows the second. "inside" covers
 * the same 220 by 330 as the target, from the floor up, and is where the pile's ingots are
 * refused. "rect" covers the drum, from 3 to 113. The path of the draggable counts two levels up,
 * so the head must stay a direct child of "opened".
 */
export const Cupboard = (): Markup => (
  <>
    <Target
      name="cupboard"
      x={608}
      y={-200}
      width={220}
      height={330}
      anchorY={0}
      spot={[21, 170, 138, 330]}
      does={bought.cupboard}
      before={
        <>
          <Sprite picture={art.dusty} />
          {/* Above the guard's helmet. */}
          <node name="corner" x={-85} y={308} width={62} height={48} />
        </>
      }
      after={
        <>
          <Sprite picture={art.clean} />
          <Sprite name="beats" picture={art.beats} />
        </>
      }
    />
    <node name="opened" x={608} y={-200} active={false}>
      <node name="inside" y={165} width={220} height={330} />
      <Sprite picture={art.open} />
      {/* The drum. */}
      <node name="rect" y={58} width={170} height={110} />
      <Thing name="lionHead" of="lionDanceHead" y={206} scale={0.78}>
        <Draggable onto={['../../shoulders']} refusedBy={['../../wife']} />
      </Thing>
    </node>
  </>
);

/**
 * Lasts 7 seconds, as long as the wait in dance; change both together. Four hops peak at 190, 230,
 * 120 and 90, rising with quadOut and falling with quadIn like a real jump. During the second he
 * turns once backwards, to -360 at 2.7. The key at 2.71 sets the angle to 0, which looks the same;
 * without it he would unwind slowly until 5.6.
 */
const leaps = clip(
  {
    x: { 0: -300, 1.2: [60, 'sineInOut'], 3.4: [60, 'linear'], 4.4: [-40, 'sineInOut'], 7: 0 },
    y: {
      0: 0,
      0.6: [190, 'quadOut'],
      1.2: [0, 'quadIn'],
      1.6: 0,
      2.1: [230, 'quadOut'],
      2.7: [0, 'quadIn'],
      3.4: 0,
      3.9: [120, 'quadOut'],
      4.4: [0, 'quadIn'],
      5: 0,
      5.3: [90, 'quadOut'],
      5.6: [0, 'quadIn'],
    },
    angle: { 0: -12, 0.6: 10, 1.2: 0, 1.6: 0, 2.7: [-360, 'sineInOut'], 2.71: 0, 5.6: 0, 6: 8, 6.4: -8, 7: 0 },
  },
  { onTop: true },
);
/** It has the stage to itself. */
export const Dance = (): Markup => (
  <node name="dance" active={false}>
    <Sprite picture={art.dusk} />
    <Rays r={440} y={-60}>
      <ClipPlayer usual="turn" auto />
    </Rays>
    <Particles of={likes({ amount: 45, area: [340, 20] })} y={-440} />
    <Sprite picture={art.mist} y={-360} />
    <node name="hop" x={230} y={-440}>
      <Sprite picture={art.drum} />
      <node y={118}>
        <ClipPlayer usual="jump" auto />
        <Thing of="hen" look="startled" x={-34} scale={0.62} />
        <Thing of="hen" look="flies" x={40} scale={0.62} />
      </node>
    </node>
    <node x={-20} y={-330}>
      <ClipPlayer clips={{ leaps }} auto />
      <Sprite picture={art.lionBody} y={0} />
      <Thing of="lionDanceHead" look="roaring" x={146} y={210} scale={1.2}>
        <ClipPlayer usual="sway" auto />
      </Thing>
    </node>
  </node>
);
