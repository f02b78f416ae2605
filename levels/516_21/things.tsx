/** What the money goes into: how 大勇 has mended it, and how it ought to be. */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, type Markup, Mask, Sprite } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import { newWindow } from './reactions';

/** With its shoelace, up to the ceiling, and its light. */
export const Lamp = (): Markup => (
  <Target
    name="2"
    x={10}
    y={400}
    spot={[0, 110, 130, 460]}
    sound="lv516_21_switch"
    before={
      <>
        <Sprite picture={art.shoelace} y={30} />
        <Thing of="torch" look="on" angle={90} x={20} scale={0.7} />
        <Sprite picture={art.shortTape} y={10} />
      </>
    }
    after={
      <node y={50}>
        <Sprite picture={art.cord} />
        <Thing of="chandelier" look="on" tone="violet" scale={0.68} />
      </node>
    }
  />
);

/**
 * Not a Target, because two things are dropped here: the father on the node "window", and a note
 * on "4" inside it. The repair is therefore done by newWindow, which fills the panes and moves
 * "role" from x 46 to x 4. The bird waits at x 180, beyond the masked garden's edge at 110, until
 * the finale brings it in.
 */
export const Window = (): Markup => (
  <node name="window" x={-205} y={225} width={220} height={240}>
    <node name="garden" width={220} height={240}>
      <Mask />
      <Thing of="outlook" look="garden" w={220} h={240} />
      <Sprite picture={art.garden} y={-70} />
      <node name="role" x={46}>
        <Sprite picture={art.slippers} y={-92} />
        <Figure name="outside" who="father" look={art.FATHER} mood="laughing" pose="cheer" y={-200} scale={0.62} active={false} />
      </node>
      <Prop name="bird" of="bird" size={58} x={180} y={90} active={false} />
    </node>
    <node name="panes">
      <node name="old">
        <Thing of="window" look="bare" w={220} h={240} />
        <Sprite picture={art.umbrella} x={-30} y={34} angle={10} />
        <Sprite picture={art.pizzaBox} x={-56} y={-62} />
        <Sprite picture={art.tape} x={-96} y={-6} />
      </node>
      <node name="newwindow" active={false}>
        <Thing of="window" look="bare" w={220} h={240} />
        <Sprite picture={art.curtains} />
      </node>
    </node>
    {/* From its sill to the bars that hang before it. */}
    <node name="4" y={4} width={220} height={292}>
      <LevelTargetItem does={newWindow} />
    </node>
  </node>
);

/**
 * Twelve points as x, y, x, y, in order round the hole. Keep the count even and the order
 * unbroken, or the mask gets a wrong outline.
 */
const HOLE = [-56, 30, -36, 56, 0, 48, 34, 60, 58, 30, 48, 4, 62, -26, 26, -52, -8, -42, -40, -54, -62, -20, -50, 2];
/**
 * Turns the flat list into points: an even index makes one with the number after it, and an odd
 * index returns an empty array, which flatMap drops. The factor 0.9 keeps the mask inside the torn
 * rim, so the first point, (-56, 30), becomes (-50.4, 27).
 */
const gap = HOLE.flatMap((x, i) => (i % 2 ? [] : { x: x * 0.9, y: (HOLE[i + 1] ?? 0) * 0.9 }));

/**
 * The mask shows only as much of the neighbour as the gap lets through, and the tape comes after
 * it so as not to be cut off. The neighbour turns up again on the sofa in the finale, when this
 * hole is already covered.
 */
export const Hole = (): Markup => (
  <Target
    name="5"
    x={48}
    y={185}
    how="fill"
    sound="lv316_paper"
    before={
      <>
        <Thing of="wallHole" look="dark" tone="sand" />
        <node name="peeping">
          <Mask by="forms" forms={[gap]} />
          <Figure name="neighbour" who="neighbour" look={{ hold: { R: art.seedInHand } }} move="eat" y={-242} scale={0.86} watches="nan" />
        </node>
        <Sprite picture={art.tape} x={-62} y={52} />
      </>
    }
    after={<Sprite picture={art.theEnd} />}
  />
);

/**
 * Both pictures stand on the same threshold and contain the same frame, so the exchange changes
 * only what hangs in it.
 */
export const Door = (): Markup => (
  <Target
    name="6"
    x={268}
    y={-120}
    spot={[10, 170, 120, 330]}
    how="fill"
    sound="lv516_21_cat"
    before={<Sprite picture={art.doorUpsideDown} />}
    after={<Sprite picture={art.door} />}
  />
);

/** With it goes the aerial. */
export const Television = (): Markup => (
  <Target
    name="7"
    x={96}
    y={-150}
    spot={[-4, 120, 190, 234]}
    locked
    sound="lv516_21_pig"
    does={[{ who: 'reception', shown: false }]}
    before={
      <>
        <Thing of="tv" scale={0.76} />
        <node name="pd" x={-10} y={128}>
          <Sprite name="half" picture={art.halfShow} active={false} />
          <Sprite picture={art.snow} />
        </node>
        <Sprite picture={art.cardboard} y={128} />
      </>
    }
    after={
      <>
        <Thing of="tv" x={-40} scale={1.04} />
        <node name="screen" x={-40} y={174} width={233} height={135}>
          <Mask />
          <node name="show" scale={0.96}>
            <Sprite picture={art.show} />
            <Sprite name="trotter" picture={art.trotter} x={36} y={-62} angle={-30} scale={1.4}>
              <ClipPlayer usual="sway" auto />
            </Sprite>
            <Sprite picture={art.star} />
          </node>
          <node name="live" active={false}>
            <Thing of="outlook" look="garden" w={240} h={140} />
            <Figure name="onair" who="father" look={art.FATHER} mood="laughing" pose="cheer" y={-178} scale={0.62} shadow={false} />
            <Sprite picture={art.onAir} />
          </node>
        </node>
      </>
    }
  />
);

export const Pot = (): Markup => (
  <Target
    name="10"
    x={-286}
    y={-190}
    spot={[0, 105, 60, 205]}
    sound="lv306_beauty"
    before={<Sprite picture={art.broomInPot} scale={0.86} />}
    after={<Sprite picture={art.blooming} />}
  />
);

/**
 * The new hands are laid over the dial of the cuckoo clock and have to match it. The dial is 6
 * below the middle of its picture, and 6 * 0.82 is about 5, hence y -5; its scale is 0.76 * 0.82,
 * about 0.62. Whoever changes one of these has to change the others.
 */
export const Clock = (): Markup => (
  <Target
    name="9"
    x={166}
    y={316}
    sound="lv516_21_tick"
    before={<Sprite picture={art.deadClock} />}
    after={
      <>
        <Sprite picture={art.cuckooClock} scale={0.82} />
        <node y={-5} scale={0.62}>
          <Sprite picture={art.shortHand} angle={-60} />
          <Sprite name="longHand" picture={art.longHand} />
          <Sprite picture={art.pin} />
        </node>
      </>
    }
  />
);

/**
 * The finale needs "dog" and "guest", which exist only on the mended sofa; that works because the
 * controller waits for all ten repairs first. The guest stays inactive until then and comes in
 * from x -260.
 */
export const Sofa = (): Markup => (
  <Target
    name="1"
    x={-212}
    y={-405}
    spot={[6, 88, 230, 170]}
    sound="lv516_21_boing"
    before={
      <>
        <Thing of="sofa" look="torn" tone="grey" w={270} angle={-4} y={6} />
        <Sprite picture={art.books} x={-100} y={-10} />
        <Sprite picture={art.spring} x={-50} y={76}>
          <ClipPlayer usual="sway" auto />
        </Sprite>
        <Sprite picture={art.tape} x={54} y={96} />
      </>
    }
    after={
      <>
        <Thing of="sofa" tone="teal" w={290} />
        <Sprite picture={art.cushion} x={78} y={74} scale={0.8} />
        <Thing name="dog" of="dog" look="sleeps" x={-50} y={74} scale={0.9} />
        <Figure name="guest" who="neighbour" hold="popcorn" mood="laughing" pose="sitRaise" x={66} y={14} scale={0.74} active={false} />
      </>
    }
  />
);

/**
 * Locked until the father is outside, when stepOut makes it interactable; LOCKED in the controller
 * has to name the same targets. The controller lets "sitting" speak once it is active and
 * "standing" before that, so both names matter.
 */
export const Mother = (): Markup => (
  <Target
    name="3"
    x={6}
    y={-430}
    spot={[10, 145, 100, 280]}
    locked
    sound="lv516_21_sigh"
    before={
      <Figure name="standing" who="mother" look={{ hold: { both: art.extinguisher } }} mood="angry" pose="carry" watches="nan" scale={0.75}>
        <node name="mouth" x={-2} y={385} />
      </Figure>
    }
    after={
      <>
        <Thing of="armchair" tone="orange" w={176} />
        <Figure
          name="sitting"
          who="mother"
          look={{ extras: ['earrings', 'shades'] }}
          hold="tropical-drink"
          mood="smug"
          pose="sitRaise"
          y={20}
          scale={0.75}
        >
          <node name="mouth" x={-2} y={352} />
        </Figure>
        <Sprite picture={art.atRest} x={-92} y={-16} />
      </>
    }
  />
);

/**
 * Before the repair the boy is painted after the table, as its fourth leg; afterwards he comes
 * before it, so that the table hides his lower half. The dishes follow the height of the top: 182
 * lies within 166 to 202 on the old table, and 122 within 112 to 148 on the new one.
 */
export const Table = (): Markup => (
  <Target
    name="8"
    x={232}
    y={-430}
    spot={[0, 125, 210, 260]}
    sound="lv516_21_eat"
    before={
      <>
        <Sprite picture={art.threeLegs} />
        <Figure name="leg" who="boy" mood="weepy" pose="cheer" gaze={[0, 1]} x={70} y={-4} scale={0.58} />
        {/* Mended with him: he is held by the same tape as the leg beside him. */}
        <Sprite picture={art.shortTape} x={92} y={146} angle={60} />
        <Thing of="dish" look="dumplings" x={-10} y={182} scale={0.8} />
      </>
    }
    after={
      <>
        <Figure name="eating" who="boy" mood="stuffed" hold="dumpling" move="eat" x={-36} y={74} scale={0.66} shadow={false} />
        <Sprite picture={art.fourLegs} />
        <Thing of="dish" look="lastDumpling" x={54} y={122} scale={0.62} />
      </>
    }
  />
);
