/** Who lives in these teeth, and where. */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { type Held, held } from 'art/figure';
import { ClipPlayer, clip, type Markup, Mask, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { BubbleAt } from 'kits/story/Speech';
import { rinsed, scrubbed } from './answers';
import * as art from './drawings';
import type { Who } from './lines';

/** Where the teeth stand on the gum. */
const FOOT = -300;
/**
 * Tenant and Pane both fall back on this. Whoever gets a size of his own has to hand the same one
 * to his Pane.
 */
const SIZE = 0.56;
/** Who is so tall that his horns and his foam would be above the window. */
const LANKY = 0.46;
/**
 * Played when somebody already found is knocked at again. It ends at angle 0 and scale 1, so
 * repeated knocks leave no tilt behind.
 */
const nods = clip({ angle: { 0.15: 6, 0.45: -6, 0.7: 0 }, scale: { 0.3: 1.06, 0.7: 1 } }, { onTop: true });

/**
 * Whatever isn't size or children goes straight on to Figure, after the default look. A look given
 * here therefore replaces the horns altogether, which is why the boss names his hat again.
 */
interface Tenant extends Partial<Pick<Figure, 'who' | 'mood' | 'pose' | 'hold' | 'costume' | 'move' | 'facing' | 'look'>> {
  /**
   * Must end in the number of a spot that has a line, as in boss_1; the compiler refuses another
   * ending.
   */
  name: `${string}_${Who}`;
  who: NonNullable<Figure['who']>;
  x: number;
  y: number;
  size?: number;
  /**
   * False for those who turn up only after something else has happened, such as an opened door, a
   * clean tooth or the third ring.
   */
  active?: boolean;
  /**
   * Comes before the foam, so the foam is drawn over it.
   */
  children?: Markup;
}
/** Wears horns; and foam, once there is no way round it. */
const Tenant = ({ size = SIZE, children = null, ...cast }: Tenant): Markup => (
  <Figure look={{ hat: 'horns' }} {...cast} scale={size} shadow={false}>
    <SpotCom />
    <ClipPlayer clips={{ nods }} />
    {children}
    <Sprite name="mark" picture={art.foam} y={96} active={false}>
      <Worn on="fringe" />
    </Sprite>
  </Figure>
);
/** One looks in from the street: what stands below the sill can't be seen. */
const Room = ({ x, y, w = art.ROOM.w, h = art.ROOM.h, children }: { x: number; y: number; w?: number; h?: number; children: Markup }): Markup => (
  <node x={x} y={y} width={w} height={h}>
    <Mask />
    {children}
  </node>
);
/**
 * Measured in units of the street. The rect is a child of a scaled figure, so each number is
 * divided by size: 124 becomes about 221 at 0.56, and is 124 again on the screen.
 */
interface Pane {
  /** Its middle, from his feet. */
  x?: number;
  /**
   * In a Room this is the tenant's own y with the sign turned: granny stands at -110 and has 110
   * here, which puts the rect right in the middle of the window.
   */
  y: number;
  w?: number;
  h?: number;
  /**
   * The scale of the tenant around it. With another number the rect would be too large or too
   * small, and off its place.
   */
  size?: number;
}
/** All of the window is the one who looks out of it, and whoever lies in the sun is his deck chair, too. */
const Pane = ({ x = 0, y, w = art.ROOM.w, h = art.ROOM.h, size = SIZE }: Pane): Markup => (
  <node name="rect" x={x / size} y={y / size} width={w / size} height={h / size} />
);
/**
 * Middle of the window: -300 + 92 + 56 = -152. The mask then runs from -208 to -96, just as the
 * opening is drawn.
 */
const IN_ROOM = FOOT + art.ROOM.y + art.ROOM.h / 2;
/**
 * The same for the basin: -300 + 108 + 59 = -133. The drink, the bather's mask and the drop target
 * all go by it.
 */
const IN_POOL = FOOT + art.POOL.y + art.POOL.h / 2;

/**
 * The target for the glass is much larger than the drink: 300 high with its anchor at 0.56, it
 * reaches from about -301 to -1 and so takes in the whole tooth. The bather comes after the drink,
 * in a Room of the basin's size, so she is seen before the water but cut off at its edges. The
 * places that refuse the glass are mostly those for which the controller has an answer of its own.
 */
const Left = (): Markup => [
  <Sprite name="glass" picture={art.glass} x={470} y={-24}>
    <Draggable
      onto={['../pool']}
      refusedBy={['../boss_1', '../grandpa_3', '../neighbour_5', '../milk', '../healthy1', '../wok', '../kitchen']}
      hits="finger"
      misses="home"
    />
  </Sprite>,
  <Sprite name="healthy1" picture={art.healthy} x={96} y={FOOT} />,
  <Sprite picture={art.noodle} x={440} y={-110} />,
  <Sprite picture={art.pool} x={330} y={FOOT} />,
  <node name="pool" x={330} y={IN_POOL} width={226} height={300} anchorY={0.56}>
    <LevelTargetItem does={rinsed} />
    <Sprite name="straw" picture={art.straw} x={44} y={62} />
    <node name="drink">
      <Sprite name="cola" picture={art.cola} />
      <Sprite name="water" picture={art.water} active={false} />
    </node>
  </node>,
  <Room x={330} y={IN_POOL} w={art.POOL.w} h={art.POOL.h}>
    <Tenant name="heroine_8" who="heroine" costume="swim" pose="cheer" mood="happy" x={0} y={-178} active={false}>
      <Pane y={178} w={art.POOL.w} h={art.POOL.h} />
    </Tenant>
  </Room>,
  <Sprite name="rainbow" picture={art.rainbow} x={330} y={-70} active={false} />,
  <Sprite name="kitchen" picture={art.kitchen} x={575} y={FOOT} />,
  <Room x={575} y={IN_ROOM}>
    <Tenant name="granny_2" who="granny" mood="happy" x={0} y={-110}>
      <Pane y={110} />
    </Tenant>
  </Room>,
  <Sprite picture={art.rail} x={575} y={-226} />,
  // Behind the rail nobody would see what she fries.
  <Thing name="wok" of="wok" look="empty" x={622} y={-232} scale={0.66}>
    <Sprite picture={art.sweets} y={62} />
  </Thing>,
];
/** In the hand that isn't behind his head. */
const drink: Held = { ...held('tropical-drink'), size: 108, turn: 0 };
/**
 * The neighbour and her party wait inactive until the Cover shows them; the controller looks at
 * whether she is active to decide between opening the door and knocking. Grandpa sits in the gap
 * between the block, which ends at about 1123, and the next tooth, which begins at about 1211, so
 * his Pane of 96 just fills it. The leaf follows him in the list because it has to hide him. The
 * boss has a Pane of 331 by 151, wide enough for the lounger as well.
 */
const Middle = (): Markup => [
  <node name="milk" x={790} y={FOOT} width={170} height={200} anchorY={0}>
    <Cover look="open" sound="300_ef_open_cabinet" shows={['../neighbour_5', '../party']} />
    <Sprite name="shut" picture={art.milk} />
    <Sprite name="open" picture={art.parlour} active={false} />
  </node>,
  <Tenant name="neighbour_5" who="neighbour" mood="cheeky" x={790} y={-276} size={0.46} active={false}>
    <Pane y={50} w={164} h={156} size={0.46} />
  </Tenant>,
  <node name="party" x={790} y={-286} active={false}>
    <Thing of="slime" x={-48} scale={0.34} />
    <Thing of="slime" x={50} scale={0.34} tone="green" />
    <Thing of="mahjong" scale={0.8} y={-4} />
  </node>,
  <Tenant name="grandpa_3" who="grandpa" mood="smug" x={1162} y={-292} size={0.54}>
    <Pane x={8} y={69} w={96} h={154} size={0.54} />
    <BubbleAt place="../pavement" />
  </Tenant>,
  // Above him they would be the landlord's words.
  <node name="pavement" x={1120} y={-500} />,
  <Sprite picture={art.savings} x={1150} y={-284} />,
  <Sprite name="spinach" picture={art.spinach} x={1164} y={-226} />,
  <Sprite name="healthy2" picture={art.healthy} x={1306} y={FOOT} />,
  <Prop of="umbrella-on-ground" size={190} x={1076} y={-64} />,
  <node name="block" x={1010} y={FOOT}>
    <Sprite name="lit" picture={art.block} />
    <Sprite name="dark" picture={art.nobodyHome} active={false} />
  </node>,
  <Sprite picture={art.lounger} x={1000} y={-58} />,
  <Tenant name="boss_1" who="boss" look={{ hat: 'horns', hold: { L: drink } }} mood="smug" pose="lie" x={1000} y={-20} size={0.74}>
    <Pane x={-20} y={60} w={331} h={151} size={0.74} />
  </Tenant>,
];
/** Who lives within reach of the brush. */
const BRUSHED = ['boss_1', 'grandpa_3', 'neighbour_5', 'guard_6', 'agent_7'].map((who) => `../${who}`);
/**
 * Two brushes: the player drags the one named brush, while action is shown only during the
 * scrubbing and moves by the cues in scrubbed. Children of sticky are named after its looks, so
 * the cue that asks for clean finds the polished tooth.
 */
const Right = (): Markup => [
  <Prop name="brush" of="toothbrush" size={150} x={1436} y={-40}>
    <Draggable
      onto={['../sticky']}
      refusedBy={[...BRUSHED, '../milk', '../uvula', '../grey', '../healthy2', '../healthy3']}
      hits="finger"
      misses="home"
      missSound=""
    />
  </Prop>,
  <node name="sticky" x={1560} y={FOOT} width={254} height={250} anchorY={0}>
    <LevelTargetItem does={scrubbed} />
    <Sprite name="dirty" picture={art.sticky} />
    <Sprite name="clean" picture={art.polished} active={false} />
  </node>,
  <Prop name="action" of="toothbrush" size={180} x={1560} y={-250} active={false} />,
  <Sprite name="grey" picture={art.empty} x={1830} y={FOOT} />,
  <Room x={1830} y={IN_ROOM}>
    <Tenant name="zombie_4" who="zombie" mood="sleepy" x={0} y={-122} size={LANKY}>
      <Pane y={122} size={LANKY} />
    </Tenant>
  </Room>,
  <Thing of="flowerPot" x={1872} y={-212} scale={0.42} />,
  <Sprite name="healthy3" picture={art.healthy} x={2070} y={FOOT} />,
];
/** Whoever has come down to the street. */
export const Evicted = (): Markup => [
  <Tenant name="agent_7" who="charmer" mood="smug" pose="offer" x={1560} y={-330} size={0.64} active={false} />,
  <Figure name="sleeper" who="guard" look={{ hat: 'horns' }} pose="sitFloor" mood="asleep" x={1296} y={210} scale={0.64} active={false} />,
  <Tenant name="guard_6" who="guard" mood="sleepy" x={1296} y={-304} size={0.64} active={false} />,
];

/**
 * The three parts return bare lists with no node around them. So all their pieces are siblings,
 * and a path such as ../boss_1 reaches from the glass on the left to the roof in the middle.
 */
export const Street = (): Markup => [<Left />, <Middle />, <Right />];
