/** Nine heaps of mess, and what they are with a label on them. */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Mask, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import { type Mess, opened, shows } from './reactions';

/**
 * The place of one exhibit and its two looks. Apart from `name`, `label` and `after`, which
 * `Exhibit` takes out, the fields go to the `Target` as they are.
 */
interface Plan {
  /**
   * Also the key into `shows` and `art.titles`, and the first part of paths such as
   * "sock/after/sold".
   */
  name: Mess;
  x: number;
  y: number;
  before: Markup;
  /**
   * Just the mess itself, as art: the beam, the title and the sold badge are added around it.
   */
  after: Markup;
  /** Only where a label has to land on less than the drawing: its middle and its size. */
  spot?: readonly [x: number, y: number, width: number, height: number];
  /** Where it hangs then. */
  label: readonly [x: number, y: number];
  /**
   * Set for the cabinet, whose refusal knocks and opens it instead of taking the label.
   */
  locked?: boolean;
}
/**
 * Joins a plan with its entry in `shows`, which supplies the sound, the host's pose and his line.
 * The beam lies behind the art, the title and the badge in front. The badge starts inactive: a
 * second label on the same mess plays `flips` on it, and that clip switches it on and, after 1.5
 * seconds, off again. `flips` is declared further down, which works because it is read when an
 * exhibit is built, after the whole module has run.
 */
const Exhibit = ({ name, label: [x, y], after, ...plan }: Plan): Markup => (
  <Target
    name={name}
    {...shows[name]}
    {...plan}
    after={
      <>
        <Sprite picture={art.beam} />
        {after}
        <Sprite picture={art.titles[name]} x={x} y={y} />
        <Sprite name="sold" picture={art.sold} x={x + 46} y={y + 34} angle={-14} active={false}>
          <ClipPlayer clips={{ flips }} />
        </Sprite>
      </>
    }
  />
);

/** Up, to be read, and down again. */
const flips = clip({ active: { 0: true, 1.5: false }, scale: { 0: 0, 0.3: [1, 'backOut'], 1.25: 1, 1.5: [0, 'backIn'] } }, { onTop: true });
/** From the roof into the bucket, on the beat. */
const falls = clip({ y: { 0: 860, 0.7: [0, 'quadIn'], 1.3: 0 }, opacity: { 0: 1, 0.7: 1, 0.72: 0, 1.3: 0 } }, { onTop: true, loops: true });
/**
 * The head is 54 above the middle of the drawing, so from -130 it starts at -76, below the
 * window's lower edge at -62. He is up after two seconds, just when `knocks` begins to show.
 */
const climbs = clip({ y: { 0: -130, 2: [0, 'sineOut'] } }, { onTop: true });
/** Once he is up there he knocks, and again and again. */
const knocks = clip({ scale: { 0: 0, 2: 0, 2.1: [1.2, 'backOut'], 2.3: 1, 2.4: 1.2, 2.6: 1, 3.4: 1, 3.5: 0 } }, { onTop: true, loops: true });

/**
 * The open door stands at the back and the closed one hangs in front of it on "leaf", together
 * with the window and the knocking. Fading "leaf" is therefore all the reactions need to open it.
 * The mask has the 104 by 124 of the pane, so whoever climbs behind it shows within the glass and
 * nowhere else. The ribbon belongs to the target and not to the leaf.
 */
const Door = () => (
  <node name="door" x={-262} y={42}>
    <Thing of="door" look="open" scale={0.8} />
    <Target name="men" {...opened} spot={[0, 180, 168, 360]} before={<node />} after={<Sprite picture={art.ribbon} y={130} />} />
    <node name="leaf">
      <Thing of="door" scale={0.8} />
      <node y={210}>
        <Sprite picture={art.pane} />
        <node width={104} height={124}>
          <Mask />
          <Sprite name="heiwuchang" picture={art.broad}>
            <ClipPlayer clips={{ climbs }} auto />
          </Sprite>
        </node>
      </node>
      <Sprite picture={art.knocks} x={6} y={84}>
        <ClipPlayer clips={{ knocks }} auto />
      </Sprite>
    </node>
  </node>
);

/**
 * The host and the two tall pieces by the wall. The refusal of the shut cabinet knocks on
 * "wardrobe", so that name has to stay in `before`. "eyes" starts hidden. The fridge is drawn
 * alike before and after, and the rope posts alone make it art.
 */
const Back = () => (
  <>
    <Figure name="host" who="charmer" look={{ dyes: { legs: 'sky' } }} mood="scared" pose="plead" x={-112} y={6} scale={0.8} />
    <Exhibit
      name="cabinet"
      x={64}
      y={42}
      locked
      label={[0, 242]}
      before={
        <>
          <Thing name="wardrobe" of="wardrobe" scale={0.58} />
          <Sprite name="sleeve" picture={art.sleeve} x={20} y={110} />
          <Thing name="eyes" of="darkEyes" y={110} scale={0.5} active={false} />
        </>
      }
      after={
        <>
          <Thing of="wardrobe" look="open" scale={0.58} />
          <Sprite picture={art.hole} y={118}>
            <ClipPlayer usual="turn" auto />
          </Sprite>
        </>
      }
    />
    <Exhibit
      name="fridge"
      x={250}
      y={36}
      label={[0, 242]}
      before={<Sprite picture={art.fridge} />}
      after={
        <>
          <Sprite picture={art.fridge} />
          <Thing of="ropePosts" y={-26} scale={0.66} />
        </>
      }
    />
  </>
);

/**
 * The armchair and the knot are repeated with the same numbers in both looks, so nothing jumps
 * when the glass case appears. The zombie is raised by 50, since the marble at 0.9 is about 56
 * high, and his spot covers 240 by 268 from the floor up. His "xiaoshetou" is shown by his own
 * reaction and hidden again by that of the pot.
 */
const Middle = () => (
  <>
    <Exhibit
      name="cables"
      x={-262}
      y={-180}
      label={[0, -4]}
      before={
        <>
          <Thing of="armchair" tone="violet" scale={0.82} />
          <Sprite picture={art.knot} y={84} />
        </>
      }
      after={
        <>
          <Thing of="armchair" tone="violet" scale={0.82} />
          <Sprite picture={art.knot} y={84} />
          <Sprite picture={art.glassCase} y={44} />
        </>
      }
    />
    <Exhibit
      name="zombie"
      x={10}
      y={-216}
      spot={[0, 134, 240, 268]}
      label={[0, 20]}
      before={
        <Figure who="zombie" mood="bored" pose="block" scale={0.7}>
          <Sprite picture={art.washing} scale={1.2} y={-10}>
            <Worn on="thingL" />
          </Sprite>
          <Sprite picture={art.washing} scale={1.2} y={-10}>
            <Worn on="thingR" />
          </Sprite>
        </Figure>
      }
      after={
        <>
          <Sprite picture={art.marble} scale={0.9} />
          <Figure who="zombie" mood="smug" pose="salute" shadow={false} y={50} scale={0.7}>
            <Sprite name="maozi" picture={art.lampshade} y={92} scale={1.3}>
              <Worn on="fringe" />
            </Sprite>
            <Prop name="xiaoshetou" of="dove" size={84} y={166}>
              <Worn on="fringe" />
            </Prop>
          </Figure>
        </>
      }
    />
    <Exhibit name="laundry" x={222} y={-186} label={[0, 4]} before={<Sprite picture={art.laundry} />} after={<Sprite picture={art.summit} />} />
  </>
);

/**
 * The bucket takes labels on 90 by 110 instead of on the whole path of its drop. Afterwards the
 * drop moves to x -52, because the pail stands at -62 in the orchestra and that is scaled by 0.84.
 * The tower is lifted by 84 onto its pedestal, and the girl is placed at the same height.
 */
const Front = () => (
  <>
    <Exhibit
      name="sock"
      x={-258}
      y={-404}
      label={[0, -20]}
      before={<Thing of="sock" look="smelly" />}
      after={
        <>
          <Sprite picture={art.frame} y={90} />
          <Thing of="sock" look="smelly" y={40} />
        </>
      }
    />
    <Exhibit
      name="bucket"
      x={-88}
      y={-420}
      spot={[0, 40, 90, 110]}
      label={[0, -14]}
      before={
        <>
          <Sprite picture={art.drop} y={46}>
            <ClipPlayer clips={{ falls }} auto />
          </Sprite>
          <Sprite picture={art.bucket} />
        </>
      }
      after={
        <>
          <Sprite picture={art.drop} x={-52} y={72}>
            <ClipPlayer clips={{ falls }} auto />
          </Sprite>
          <Sprite picture={art.orchestra} y={26} scale={0.84} />
        </>
      }
    />
    <Exhibit
      name="dishes"
      x={74}
      y={-424}
      label={[0, 34]}
      before={<Sprite picture={art.tower} />}
      after={
        <>
          <Sprite picture={art.pedestal} />
          <Sprite picture={art.tower} y={84} scale={0.92} />
          <Figure who="girl" costume="hero" mood="stuffed" pose="haunt" facing="left" x={92} y={84} scale={0.3} />
        </>
      }
    />
    <Exhibit
      name="pot"
      x={250}
      y={-420}
      label={[0, -8]}
      before={<Thing of="cookingPot" look="boilingOver" tone="ink" />}
      after={
        <>
          <Thing of="cookingPot" look="empty" tone="ink" />
          <Sprite picture={art.cloud} y={150}>
            <ClipPlayer usual="float" auto />
          </Sprite>
          <Thing of="fan" look="turning" x={84} scale={0.5} />
        </>
      }
    />
  </>
);

/**
 * Goes from back to front. The landlord waits inactive at the door's place and comes after the
 * middle row, so he walks in front of it but behind the front row. "leak" has a size and no
 * picture: it is there to catch a label dropped on the ceiling. The searching beam starts at x
 * -190, where its reaction also puts it back.
 */
export const Flat = (): Markup => (
  <>
    <Sprite picture={art.roof} />
    <node name="leak" x={-84} y={540} width={110} height={130} />
    <Thing of="bulb" look="on" x={60} y={700} scale={1.4} />
    <Door />
    <Back />
    <Middle />
    <Figure name="boss" who="boss" mood="angry" x={-262} y={44} scale={0.7} active={false} />
    <Front />
    <Sprite name="search" picture={art.beam} x={-190} y={-330} active={false} />
  </>
);
