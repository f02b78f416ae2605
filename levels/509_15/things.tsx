/** Who is at the beach, and what becomes of the holidays of all but one. */
import { Figure, Thing, Within } from 'art/components';
import { held } from 'art/figure';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { StandsOut } from 'kits/drag/StandsOut';
import { Target } from 'kits/drag/Target';
import { Cover } from 'kits/find/Cover';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { jobs } from './reactions';

/**
 * Shared by the five clips below. Each of them ends at 0, where it may start again without a jump.
 */
const loop = { onTop: true, loops: true } as const;
/** Up into the air, and down into the pan. */
const tossed = clip({ y: { 0.35: [74, 'quadOut'], 0.7: [0, 'quadIn'], 1: 0 } }, loop);
/**
 * Runs 0.3 behind the other toss: these eggs leave the pan when the first are almost at the top,
 * and come down last.
 */
const tossedLater = clip({ y: { 0.3: 0, 0.65: [74, 'quadOut'], 1: [0, 'quadIn'] } }, loop);
const shakes = clip({ angle: { 0.1: 15, 0.3: -15, 0.5: 15, 0.7: -15, 0.9: 15, 1: 0 } }, loop);
/**
 * Up in 0.15 and down in 0.1, so the blow is faster than the lift.
 */
const chops = clip({ y: { 0.15: 16, 0.25: 0 } }, loop);
/**
 * The way back takes only 0.01, too short to be seen: the bags seem to fly one way again and
 * again.
 */
const thrown = clip({ x: { 0.5: 34, 0.51: 0 } }, loop);

/**
 * The reaction has just the sound and the boy's words; the cooking is seen by exchanging before
 * for after. The cook and both egg pictures share one origin, without which the eggs would miss
 * their pans.
 */
export const Octopus = (): Markup => (
  <Target
    name="octopus"
    x={-60}
    y={186}
    spot={[0, 70, 220, 130]}
    does={jobs.octopus}
    before={
      <Sprite picture={art.dozing}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
    }
    after={
      <>
        <Sprite picture={art.cook} />
        {[tossed, tossedLater].map((toss, i) => (
          <Sprite picture={art.eggs[i] ?? null}>
            <ClipPlayer clips={{ toss }} auto />
          </Sprite>
        ))}
      </>
    }
  />
);

/**
 * The seal starts inactive and locked. Opening the wave makes it pop in, and after that the
 * controller lets it take a slip. The wave comes later among the children, to be drawn over it.
 * The nodes from and aside are where the guiding hand starts and ends, here 160 to the left.
 */
export const Seal = (): Markup => (
  <>
    <Target
      name="seal"
      x={226}
      y={146}
      active={false}
      locked
      does={jobs.seal}
      before={
        <>
          <Thing of="seal" look="startled" y={-22} shadow={false} />
          <Sprite picture={art.surf} />
        </>
      }
      after={
        <>
          <Thing of="seal" look="claps" y={-8} shadow={false} />
          <Sprite picture={art.surf} />
          <Sprite picture={art.floatingBin} x={84} y={4} />
          <Sprite picture={art.flyingBags} x={-36} y={150}>
            <ClipPlayer clips={{ thrown }} auto />
          </Sprite>
        </>
      }
    />
    <Sprite name="wave" picture={art.wave} x={236} y={146}>
      <Cover swipe="any" way="fades" />
      <node name="from" x={70} y={60} />
      <node name="aside" x={-90} y={60} />
    </Sprite>
  </>
);

/**
 * The order matters: the open tent behind her, the shut one in front, and the flash over both. She
 * is inactive until the tent is opened. At her scale of 0.58 the rect comes to about 168 by 261,
 * close to the tent's 172 by 262.
 */
export const Heroine = (): Markup => (
  <>
    <Sprite picture={art.tentOpen} x={-280} y={-56} />
    <Figure
      name="heroine"
      who="heroine"
      costume="seaside"
      look={{ hold: { R: held('mobile-phone') } }}
      mood="cheeky"
      x={-280}
      y={-60}
      scale={0.58}
      active={false}
    >
      <LevelTargetItem interactable={false} does={jobs.heroine} />
      {/* As wide as the tent in which she stands. */}
      <node name="rect" y={225} width={290} height={450} />
    </Figure>
    <Sprite name="tent" picture={art.tentShut} x={-280} y={-56}>
      <Cover swipe="any" way="fades" />
      <node name="from" x={-50} y={100} />
      <node name="aside" x={110} y={100} />
    </Sprite>
    <Sprite name="flash" picture={art.flash} x={-272} y={60} scale={0.8} active={false} />
  </>
);

/**
 * In his own measure, before the scale of 0.62. The low part on the left takes in the shells,
 * which are at about (-106, -23) from him; the space above them stays free.
 */
const WITH_SHELLS = [
  { x: -196, y: -44 },
  { x: 124, y: -44 },
  { x: 124, y: 336 },
  { x: -90, y: 336 },
  { x: -90, y: 44 },
  { x: -196, y: 44 },
];

/**
 * The shells and the stall are drawn over him, and his reaction hides the one before the other
 * pops in at nearly the same spot. The node his must remain his sibling, as the bubble looks for
 * it one level up.
 */
export const Grandpa = (): Markup => (
  <>
    <Figure
      name="grandpa"
      who="grandpa"
      costume="seaside"
      facing="left"
      pose="crouch"
      mood="bored"
      look={{ dyes: { main: 'teal' } }}
      x={292}
      y={-70}
      scale={0.62}
    >
      <LevelTargetItem does={jobs.grandpa} />
      <Outline corners={WITH_SHELLS} />
      {/* Above him they would be the wave's. */}
      <BubbleAt place="../his" />
    </Figure>
    <node name="his" x={270} y={-315} />
    <Sprite name="shells" picture={art.shells} x={226} y={-84} />
    <Sprite name="stall" picture={art.fishStall} x={212} y={-100} scale={0.86} active={false} />
  </>
);

/**
 * She has no LevelTargetItem, since no job is hers: the scene names her among those who refuse.
 */
export const Mother = (): Markup => (
  <>
    <Sprite picture={art.deckchair} x={50} y={-108} />
    <Figure
      name="mother"
      who="mother"
      costume="seaside"
      look={{ extras: ['shades'], shoes: 'bare', dyes: { main: 'pink' } }}
      pose="lounge"
      mood="smug"
      hold={{ R: 'coconut' }}
      x={50}
      y={-96}
      scale={0.84}
    >
      {/* Above her they would be the octopus's. */}
      <BubbleAt place="../words" firm />
    </Figure>
    <node name="words" x={156} y={-100} />
    <Sprite picture={art.radio} x={-74} y={-116} />
  </>
);

/**
 * The controller and the reactions reach the face by the path buried/face, so it has to stay a
 * direct child. After his meal the reaction brings the hat back to y 84, where it starts: both
 * numbers belong together.
 */
export const Father = (): Markup => (
  <node name="buried" x={-256} y={-256}>
    <Thing of="spade" x={8} y={24} scale={1.05} />
    <Thing of="mound" tone="sand" scale={0.72}>
      <Within>
        <Figure name="father" who="father" mood="asleep" y={-176} shadow={false}>
          <LevelTargetItem interactable={false} does={jobs.father} />
          {/* As high as the hat that he has just lost. */}
          <node name="rect" y={340} width={160} height={320} />
        </Figure>
      </Within>
    </Thing>
    <Sprite name="leftovers" picture={art.leftovers} y={44} scale={0.95} active={false} />
    <Sprite name="hat" picture={art.hat} y={84}>
      <StandsOut />
      <Cover swipe="any" moves={{ y: 100 }} />
      <node name="from" />
      <node name="aside" y={130} />
    </Sprite>
    {/* Stays where it is when the hat hops. */}
    <node name="face" y={82} width={140} height={152} />
  </node>
);

/**
 * The traces of the broom come before her, so that she stands on them.
 */
export const Granny = (): Markup => (
  <>
    <Sprite name="swept" picture={art.swept} x={80} y={-284} active={false} />
    <Figure
      name="granny"
      who="granny"
      costume="seaside"
      look={{ extras: ['glasses', 'swimRing'], dyes: { main: 'purple' } }}
      mood="smug"
      x={96}
      y={-280}
      scale={0.62}
    >
      <LevelTargetItem does={jobs.granny} />
    </Figure>
  </>
);

/**
 * The phone opens with a tap, so it has no from and aside, and the controller points the hand at
 * the phone itself. The idea and the bell each appear and vanish during the call, before she
 * comes; the blackboard waits for her slip.
 */
export const Teacher = (): Markup => (
  <>
    <Sprite picture={art.beachTowel} x={272} y={-444} />
    <Sprite name="phone" picture={art.phone} x={272} y={-444}>
      <StandsOut />
      <Cover way="fades" />
    </Sprite>
    <Sprite name="blackboard" picture={art.easel} x={206} y={-300} active={false} />
    <Figure
      name="teacher"
      who="teacher"
      look={{ extras: ['glasses', 'swimRing'] }}
      mood="angry"
      facing="left"
      x={292}
      y={-310}
      scale={0.6}
      active={false}
    >
      <LevelTargetItem interactable={false} does={jobs.teacher} />
    </Figure>
    <Sprite name="idea" picture={art.idea} x={46} y={-196} active={false} />
    <Sprite name="bell" picture={art.bell} x={-16} y={-222} active={false} />
  </>
);

/**
 * The crab is 26 higher once it works and drawn before the board, so it chops from behind.
 */
export const Crab = (): Markup => (
  <Target
    name="crab"
    x={-120}
    y={-270}
    does={jobs.crab}
    before={<Sprite picture={art.crab} />}
    after={
      <>
        <Sprite picture={art.crab} y={26}>
          <ClipPlayer clips={{ chops }} auto />
        </Sprite>
        <Sprite picture={art.board} y={-6} scale={0.8} />
      </>
    }
  />
);

/**
 * In her own measure, before the scale of 0.66. The upper right is cut away for the crab: it is at
 * about (233, 282) from her, beyond x 118 and above y 218, and so outside.
 */
const WITH_CASTLE = [
  { x: -97, y: -27 },
  { x: 285, y: -27 },
  { x: 285, y: 218 },
  { x: 118, y: 218 },
  { x: 118, y: 301 },
  { x: -97, y: 301 },
];

/**
 * Both castles share one node, sand first and towels second, and her reaction asks for look 1. A
 * third drawing put before them would upset that.
 */
export const Girl = (): Markup => (
  <>
    <node name="castles" x={-164} y={-462}>
      <Sprite picture={art.castle} scale={0.8} />
      <Sprite picture={art.towelCastle} scale={0.8} active={false} />
    </node>
    <Figure name="girl" who="girl" costume="seaside" look={{ dyes: { main: 'yellow' } }} mood="cheeky" x={-274} y={-456} scale={0.66}>
      <LevelTargetItem does={jobs.girl} />
      {/* With her castle, but not with the crab above it. */}
      <Outline corners={WITH_CASTLE} />
      <node name="rect" x={106} y={136} width={346} height={326} />
    </Figure>
  </>
);

/**
 * The wet dog and the washing share a node, so they shake as one. The drops are outside it and
 * pulse without turning along.
 */
export const Dog = (): Markup => (
  <Target
    name="dog"
    x={130}
    y={-462}
    does={jobs.dog}
    before={<Thing of="dog" look="sits" scale={0.86} />}
    after={
      <>
        <Sprite picture={art.drops} y={70}>
          <ClipPlayer usual="pulse" auto />
        </Sprite>
        <node>
          <ClipPlayer clips={{ shakes }} auto />
          <Thing of="dog" look="runs" scale={0.86} />
          <Sprite picture={art.wetWash} y={76} />
        </node>
      </>
    }
  />
);
