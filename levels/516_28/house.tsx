/*
 * Builds the rooms side by side along one x axis and, as a second layer, the stars and the sky.
 * Sky has to be drawn after House: its veil comes first and the stars follow, so raising the
 * veil's opacity darkens the rooms but not the stars. Both layers use the same coordinates, so
 * whoever moves a thing in a room must move its stars in Hoards as well. The number that ends
 * stars_N and signN stands for the same place in both.
 */
import { Prop, Room, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, type Picture, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { SpotCom } from 'kits/find/entities';
import * as art from './drawings';
import * as sky from './sky';

/**
 * Dips to 0.55 at 0.3, is back at 0.6 and then rests until 1.5. The values at 0 and 1.5 are equal,
 * so the loop has no visible seam.
 */
const twinkles = clip({ opacity: { 0: 1, 0.3: 0.55, 0.6: 1, 1.5: 1 }, scale: { 0: 1, 0.3: 0.9, 0.6: 1.06, 1.5: 1 } }, { onTop: true, loops: true });
export const Twinkle = (): Markup => <ClipPlayer clips={{ twinkles }} auto />;

/**
 * Only name, w, h, n and beam are taken out by Stars; the rest goes on to the node as it is.
 */
interface Swarm {
  /** Ends with the number of the place. */
  name: string;
  x?: number;
  y?: number;
  /**
   * Together with h also the seed of the picture: 150 by 80 gives 230. A new size therefore
   * scatters the stars anew.
   */
  w?: number;
  /**
   * The beam hangs at -h / 2, the lower edge of the box: at -35 for a height of 70.
   */
  h?: number;
  /**
   * How many stars are drawn, not how many are counted: stars_10 draws 7, and its entry in AMOUNTS
   * is 50000.
   */
  n?: number;
  /**
   * False for whatever has to be uncovered first; stars_4, stars_9 and stars_10 leave it out.
   */
  active?: boolean;
  /** Where it comes out. */
  beam?: Picture;
}
/** What is found: stars, crowded into whatever they were put in. */
export const Stars = ({ name, w = 130, h = 90, n = 14, beam, ...place }: Swarm): Markup => (
  <node name={name} {...place} width={w} height={h}>
    <SpotCom />
    {beam && <Sprite picture={beam} y={-h / 2} />}
    <Sprite picture={sky.swarm(w, h, n, w + h)}>
      <Twinkle />
    </Sprite>
  </node>
);

/**
 * The clips lie under the plunger at the same spot and stay behind when it is dragged away. The
 * wheel is a node of its own, so it can turn without the meter.
 */
const Bath = (): Markup => (
  <>
    <Thing name="tub" of="bath" look="full" x={-196} scale={0.9}></Thing>
    <Sprite name="glitter" picture={sky.swarm(200, 26, 9)} x={-206} y={-22}>
      <Twinkle />
    </Sprite>
    <Sprite picture={art.clips} x={20} y={80} />
    <Prop name="plunger" of="plunger" size={110} x={20} y={80} angle={180} isCentred>
      <Draggable onto={['../tub']} hits="boxes" />
    </Prop>
    <node name="meter" x={-60} y={150} width={90} height={106}>
      <Sprite picture={art.meter} />
      <Sprite name="wheel" picture={art.wheel} y={-20} />
    </node>
  </>
);
/**
 * The stars of pot and fridge, and the seal on its door, are not in here but in Hoards, at nearly
 * the same x.
 */
const Kitchen = (): Markup => (
  <>
    <Thing name="stove" of="kitchen" x={176} y={-160} scale={0.78} />
    <Thing name="pot" of="cookingPot" look="lidded" x={206} y={-34} scale={0.9}></Thing>
    <Thing name="fridge" of="fridge" x={400} scale={0.88}></Thing>
  </>
);
/**
 * Only the post of the lamp stands here. Its shade is in Hoards at the same x of 820, drawn after
 * the stars it covers.
 */
const Parlour = (): Markup => (
  <>
    <Thing of="roundTable" x={590} scale={0.9} />
    <Sprite name="pancake" picture={art.pancake} x={590} y={-6} />
    <Prop name="sunflower" of="sunflower" size={120} x={744} y={-170} />
    <Sprite name="lampPost" picture={art.lampPost} x={820} y={-160} />
    <Thing name="window" of="window" x={985} y={70} w={130} h={170} />
    <Prop name="owl" of="owl" size={86} x={985} y={0} />
    <Sprite name="torch" picture={art.torch} x={1016} y={34} active={false} />
  </>
);
/**
 * The shelf is drawn after the crack at the same x of 1250 and so hides it. Its own rect is 220
 * wide, about 172 at a scale of 0.78, which just covers the 170 of the crack. The outer node holds
 * the position, so the shelf itself starts from y 0.
 */
const Store = (): Markup => (
  <>
    <Thing of="wallShelf" look="bare" x={1100} y={-22} scale={0.84} />
    <Thing name="pig" of="piggyBank" x={1100} y={-44} />
    <node name="crack" x={1250} y={-20} width={170} height={160}>
      <Sprite name="rect" picture={art.cracks} />
      <Thing name="hole" of="wallHole" look="dark" scale={1.2} active={false} />
      <Sprite name="sofa" picture={art.tinySofa} y={-20} active={false} />
      <Sprite name="moved" picture={art.moved} y={20} active={false} />
    </node>
    <node x={1250} y={-160}>
      <Thing name="shelf" of="bookshelf" y={0} scale={0.78}>
        {/* Without its shadow, on which the hand would tap. */}
        <node name="rect" y={200} width={220} height={390} />
      </Thing>
    </node>
  </>
);
/**
 * Drawn last, so these lie in front of the furniture. The hammer reaches '../crack' and '../pig'
 * only because Store and Floor are fragments: a node around either of them would break the paths.
 */
const Floor = (): Markup => (
  <>
    <Thing name="dog" of="dog" x={664} y={-226} scale={0.9}>
      <Prop name="shades" of="sunglasses" size={70} x={2} y={52} />
    </Thing>
    <Thing name="slippers" of="slippers" x={930} y={-184} />
    <Prop name="hammer" of="hammer" size={96} x={1110} y={-196}>
      {/* Whoever swipes on at the end of the rooms has called nobody. */}
      <Draggable onto={['../crack']} refusedBy={['../pig']} hits="boxes" comes={false} />
    </Prop>
  </>
);

/** One room after the other, and each lit by more than it should be. */
export const House = (): Markup => (
  <Room
    name="di"
    wall={[
      { is: 'tiles', tone: 'yellow', w: 460 },
      { is: 'stripes', tone: 'yellow', w: 400 },
      { is: 'wallpaper', tone: 'cream', w: 600 },
      { is: 'panels', tone: 'sand' },
    ]}
    floor="planks"
    w={1800}
    carpet={null}
  >
    <Bath />
    <Kitchen />
    <Parlour />
    <Store />
    <Floor />
  </Room>
);
/** However dark the house has become, what is left of the stars shines. */
const Hoards = (): Markup => (
  <>
    <node name="stars_1" x={-200} y={14} width={290} height={150} active={false}>
      <SpotCom />
      <Sprite picture={art.galaxy}>
        <ClipPlayer usual="float" auto />
      </Sprite>
    </node>
    <Stars name="stars_2" x={206} y={70} w={150} h={80} active={false} />
    <Sprite name="seal" picture={art.sealLight} x={400} y={42}>
      <Twinkle />
    </Sprite>
    <Stars name="stars_3" x={390} y={-50} w={130} h={170} n={20} active={false} />
    <Stars name="stars_4" x={590} y={2} w={150} h={42} n={12} />
    <Stars name="stars_5" x={820} y={114} w={110} h={110} n={12} active={false} />
    <Sprite name="lampshade" picture={art.lampShade} x={820} y={106} />
    <Stars name="stars_9" x={1100} y={76} w={80} h={70} n={7} beam={art.slotBeam} />
    <node name="stars_8" x={1250} y={-14} width={140} height={130} active={false}>
      <SpotCom />
      <Sprite picture={art.couple}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
    </node>
    <Stars name="stars_10" x={930} y={-146} w={140} h={50} n={7} beam={art.beams} />
  </>
);

/** By the number of the place; the first one is the Milky Way. */
const SIGNS: readonly (readonly [no: number, name: sky.Sign, x: number])[] = [
  [6, 'perm', -240],
  [7, 'coat', -24],
  [2, 'pot', 196],
  [3, 'fridge', 400],
  [4, 'pancake', 590],
  [5, 'lamp', 800],
  [10, 'slippers', 960],
  [9, 'pig', 1110],
  [8, 'hole', 1290],
];
/** Black, until somebody gives it something to show. */
export const Sky = (): Markup => (
  <>
    <Sprite name="veil" picture={sky.veil} x={540} y={250} opacity={0} />
    <Hoards />
    <node name="sky" x={540} y={250}>
      <Sprite picture={sky.roof} />
      <node name="sign1" y={182}>
        <Sprite picture={sky.dimWay} />
        <Sprite name="lit" picture={sky.milkyWay} active={false} />
      </node>
      {SIGNS.map(([no, name, x]) => (
        <node name={`sign${no}`} x={x - 540} y={84}>
          <Sprite picture={sky.unlit[name]} />
          <Sprite name="lit" picture={sky.lit[name]} active={false} />
        </node>
      ))}
    </node>
  </>
);
