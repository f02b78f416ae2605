/** Ten shabby places, and what they are called from now on. */
import { Figure, Prop, Thing } from 'art/components';
import { extra } from 'art/crowd';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import { KeptFree } from 'kits/story/Speech';
import * as art from './drawings';
import { titlelist } from './lines';

/**
 * One row tells everything about a place but its words. Those are found by the row's index in
 * titlelist, so a row that moves has to take its line along.
 */
interface Place {
  /**
   * A greater y is further up the meadow and so further away; the drawing order is taken from it.
   */
  readonly at: readonly [x: number, y: number];
  /** Where somebody stops to take a picture. */
  readonly admired: readonly [x: number, y: number];
  /**
   * Makes the visitor sit down where the others stand and wave.
   */
  readonly sits?: boolean;
  /**
   * A function, so that the markup is built when Spots is drawn and not when another module merely
   * reads the list. The result is put into a node that breathes.
   */
  readonly before: () => Markup;
  /**
   * Unlike what was there before, this gets no breathing around it.
   */
  readonly after: () => Markup;
}

/**
 * The index counts from 0 and the names from 1: row 0 is checknode/1, its visitor is visitor0 and
 * its line is titlelist[0]. The controller relies on the same shift when it lets a visitor jump.
 */
export const PLACES: readonly Place[] = [
  {
    at: [-10, -420],
    admired: [-150, -400],
    before: () => <Thing of="pothole" look="puddle" scale={1.1} />,
    after: () => [
      <Thing of="ropePosts" y={24} scale={0.9} />,
      <Sprite picture={art.mirrorSign} y={36} scale={0.9}>
        <KeptFree />
      </Sprite>,
      <Sprite picture={art.mirrorPool} />,
    ],
  },
  {
    at: [228, -220],
    // That is what one pays for.
    admired: [226, -180],
    sits: true,
    before: () => <Thing of="boulder" />,
    // The cushion comes first so that the boulder lies on it, smaller and 14 higher than before.
    after: () => [
      <Sprite picture={art.cushion} />,
      <Thing of="boulder" y={14} scale={0.76} />,
      <Prop of="kiss-mark" size={40} isCentred x={38} y={46} />,
    ],
  },
  {
    at: [-214, -30],
    admired: [-98, -60],
    before: () => <Prop of="ox" size={170} />,
    after: () => [
      <Sprite picture={art.ringLight} x={-92} />,
      <Prop of="ox" size={170} />,
      <Prop of="sunglasses" size={66} isCentred x={-44} y={112} />,
      <Sprite picture={art.likes} x={76} y={140} />,
    ],
  },
  {
    at: [222, 280],
    admired: [104, 236],
    before: () => <Thing of="tree" look="bare" scale={0.6} angle={-14} />,
    // The tree keeps its scale and its lean, so the money seems to add only ribbons and a sign.
    after: () => [
      <Thing of="tree" look="bare" scale={0.6} angle={-14} />,
      <Sprite picture={art.wishes} x={30} y={-60} scale={0.8} />,
      <Sprite picture={art.wishSign} x={8} y={-22} scale={0.8} />,
    ],
  },
  {
    at: [-232, 130],
    admired: [-130, 96],
    before: () => <Thing of="haystack" scale={0.96} />,
    after: () => [
      <Thing of="haystack" scale={1.06} />,
      <Sprite picture={art.hotel} x={6} />,
      // They are free.
      <Prop of="lady-beetle" size={34} isCentred x={-34} y={104} angle={-24} />,
      <Prop of="bug" size={36} isCentred x={30} y={130} angle={30} />,
    ],
  },
  {
    at: [214, -50],
    admired: [104, -84],
    before: () => <Thing of="well" scale={0.62} />,
    after: () => [
      <Thing of="well" scale={0.62} />,
      <Sprite picture={art.cafe} y={20} scale={0.8} />,
      <Prop of="ice" size={50} isCentred x={0} y={54} />,
      <Prop of="cup-with-straw" size={70} x={-62} y={-10} />,
      <Sprite picture={art.stool} x={74} y={-8} />,
    ],
  },
  {
    at: [240, 110],
    admired: [138, 76],
    before: () => <Thing of="scarecrow" scale={0.5} />,
    after: () => [<Thing of="scarecrow" look="crow" scale={0.56} />, <Sprite picture={art.office} y={82} scale={0.7} />],
  },
  {
    at: [-236, -216],
    admired: [-110, -240],
    before: () => [<Thing of="hen" scale={0.9} />, <Prop of="egg" size={40} x={-44} y={-4} />, <Prop of="egg" size={40} x={46} y={-4} />],
    // Hen and dome share y 56, the top of the podium. The dome comes after the hen and is mostly
    // transparent, so she is seen through the glass.
    after: () => [
      <Thing of="podium" scale={0.5} />,
      <Thing of="hen" y={56} scale={0.72} />,
      <Sprite picture={art.dome} y={56} scale={0.95} />,
      <Sprite picture={art.surprise} y={16} scale={1.3} />,
    ],
  },
  {
    at: [-236, 282],
    admired: [-128, 250],
    before: () => <Sprite picture={art.outhouse} scale={0.72} />,
    // The fountain reaches 32 to the left of x 104 and the steps end at about 83, so it overlaps
    // them and has to be drawn second.
    after: () => [<Sprite picture={art.marbleLoo} scale={0.74} />, <Sprite picture={art.fountain} x={104} y={-10} scale={0.8} />],
  },
  {
    at: [14, 130],
    admired: [-70, 130],
    before: () => [<Thing of="kennel" look="old" scale={0.72} />, <Thing of="dog" look="sleeps" y={-6} scale={0.52} />],
    // The dog sits at the height of the booth's sill and is drawn after it, so he seems to look
    // out of the window. Stamp and cap come later still, to lie in front of him.
    after: () => [
      <Sprite picture={art.booth} scale={0.9} />,
      <Thing of="dog" look="sits" y={36} scale={0.5} />,
      <Sprite picture={art.stamp} x={34} y={52} />,
      <Sprite picture={art.cap} y={104} scale={0.7} />,
    ],
  },
];
/** What stands further down the meadow is nearer, and comes before the rest. */
const FROM_BACK = [...PLACES.entries()].sort(([, one], [, other]) => other.at[1] - one.at[1]);
/**
 * The places are drawn in the order of FROM_BACK but named by their rows. The last child is thus
 * the nearest, not the tenth: the controller counts on that when it points from the money to the
 * last place still unpaid, at first checknode/1. Once paid, a place lets its visitor drop in while
 * the neighbour says the new name.
 */
export const Spots = (): Markup => (
  <node name="checknode">
    {FROM_BACK.map(([i, { at, before, after }]) => (
      <Target
        name={`${i + 1}`}
        x={at[0]}
        y={at[1]}
        before={
          <node>
            <ClipPlayer usual="breathe" auto />
            {before()}
          </node>
        }
        after={after()}
        sound="lv77_61_till"
        does={[{ who: `visitor${i}`, from: { y: -90 }, meanwhile: true }]}
        says={['neighbour', titlelist[i]]}
      />
    ))}
  </node>
);

/**
 * All are hidden until their place is paid for. Each turns towards it: the first stands at x -150,
 * left of the puddle at -10, and so faces right. The seeds go up by 7 from 3, and the first three,
 * 3, 10 and 17, are those of the crowd in the ending.
 */
export const Visitors = (): Markup =>
  PLACES.map(({ admired: [x, y], at, sits }, i) => (
    <Figure
      name={`visitor${i}`}
      who={extra(i * 7 + 3, { age: 'adult' })}
      mood="happy"
      pose={sits ? 'sit' : 'wave'}
      hold="mobile-phone"
      facing={at[0] < x ? 'left' : 'right'}
      watches={`checknode/${i + 1}`}
      x={x}
      y={y}
      scale={0.36}
      active={false}
    />
  ));
