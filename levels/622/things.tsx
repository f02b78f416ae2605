/** Inside it is warm; everything long enough in the draught turns into a board. */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Mask, Particles, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { Spans } from 'kits/drag/Spans';
import { StandsOut } from 'kits/drag/StandsOut';
import { Guises } from 'kits/story/Guises';
import { Noise } from 'kits/story/Noise';
import { BubbleAt } from 'kits/story/Speech';
import { BOARDS, type Board, boards, GAPS } from './boards';
import * as art from './drawings';
import { SHOULDER } from './reactions';

/**
 * The emitter stands at x 140, while the doorway's mask ends at 125, half of its width of 250, so
 * the flakes start out of sight and drift in. The constant assertion keeps each range a pair
 * instead of a plain list of numbers.
 */
const SNOW = {
  amount: 9,
  streams: true,
  life: [2, 3],
  speed: [130, 240],
  angle: -150,
  spread: 20,
  area: [40, 460],
  size: [6, 15],
  picture: art.flakes,
} as const;
/**
 * Both pieces hang on bones of her head, so they go along with every pose that the guises give
 * her. The icon sews on the same two and adds its boards.
 */
const sewn = [
  { bone: 'fringe', art: art.frosted, isHigh: true },
  { bone: 'nose', art: art.icicle, isHigh: true },
] as const;
/**
 * Shared by the doorway, the lost game and the ending, so that she looks the same in all three. It
 * sets no mood or pose: each place adds its own after the spread, where it would also win over
 * anything set here.
 */
export const SELLER = { who: 'neighbour', costume: 'coat', look: { sewn, hat: null } } as const;

/** What she looks like after so many boards: nearer each time, and then less of her. */
const Path = () => (
  <node name="jiekePos" x={-170} y={130} width={250} height={440}>
    <Mask />
    <Sprite picture={art.night} />
    <node x={140}>
      <Particles of={SNOW} />
    </node>
    <node name="jieke" x={20} y={-110} scale={0.52}>
      <Thing of="fridge" light="day" x={-6} y={60} scale={0.94} />
      <Figure name="seller" {...SELLER} light="day" mood="happy" pose="wave">
        <Guises
          of={{
            leans: { mood: 'laughing', pose: 'lean' },
            bends: { mood: 'cheeky', pose: 'point' },
            offers: { mood: 'happy', pose: 'offer' },
            peeps: { mood: 'love', pose: 'stand' },
          }}
        />
        {/* Over the boards, also when they hide her mouth. */}
        <BubbleAt place="men/aloft" />
      </Figure>
    </node>
  </node>
);

/**
 * The slots are numbered from 1, as is the controller's step: the first board to arrive fills
 * slot1, whichever board it is. They have no picture until then, and GAPS needs an entry for each
 * board. The bubble's anchor is here and not inside jieke, because that node moves and grows with
 * each stop. The rect reaches from -250 to 220, lower than the opening, which ends at -220.
 */
const Door = () => (
  <node name="men" x={-170} y={130}>
    <Sprite picture={art.frame} />
    <node name="aloft" x={124} y={176} />
    {GAPS.map((y, i) => (
      <Sprite name={`slot${i + 1}`} y={y} active={false} />
    ))}
    {/* Also what is let go on the threshold. */}
    <node name="rect" y={-15} width={250} height={470} />
  </node>
);

/**
 * Both guises of the monster share the yeti node, so one move takes along whichever is shown. At x
 * 230 the left glove still reaches to 230 - 76 - 32 = 122, past the mask's edge at 100, so he is
 * gone from view without being hidden. The cooler is outside that node: it stays behind and can be
 * tapped. The sill comes after the masked node, in front of his feet.
 */
const Monster = () => (
  <node name="photo" x={214} y={336}>
    <Sprite picture={art.cave} />
    <node width={200} height={196}>
      <Mask />
      <Thing name="cooler" of="airConditioner" light="day" y={0} scale={0.8} />
      <node name="yeti">
        <Thing name="cold" of="grumbler" tone="white" accent="sky" light="day" look="startled" y={-104} scale={0.84}>
          <ClipPlayer usual="tremble" auto />
        </Thing>
        <node name="boxes" active={false}>
          <Thing name="grumbler" of="grumbler" tone="white" accent="sky" light="day" look="roars" y={-104} scale={0.84} />
          <Prop of="boxing-glove" size={64} isCentred x={-76} y={46} scaleX={-1} />
          <Prop of="boxing-glove" size={64} isCentred x={76} y={46} />
        </node>
      </node>
    </node>
    <Sprite picture={art.sill} y={-96} />
  </node>
);

/**
 * The socks lie exactly over the bare shins and come last, so fading them out is enough to show
 * the cold legs. The flying hat is a separate sprite, since the one he wears belongs to the figure
 * and can't leave it. His rect covers about -188 to 182 in the hut, from below the socks up to his
 * head: 115 plus or minus 210.5, times 0.88, from -104.
 */
const Grandpa = () => (
  <>
    <Thing of="stool" x={196} y={-150} scale={1.1} />
    <Sprite picture={art.shins} x={196} y={-160} />
    <Figure
      name="meinv"
      who="grandpa"
      costume="sage"
      look={{ hat: 'beanie', shoes: 'bare' }}
      mood="scared"
      pose="sitHug"
      x={196}
      y={-104}
      scale={0.88}
    >
      <BubbleAt place="beside" />
      <node name="rect" y={115} width={165} height={421} />
    </Figure>
    <Thing name="shaker" of="seasoning" look="pepper" x={88} y={176} angle={-118} scale={0.74} active={false} />
    <Sprite name="hat" picture={art.flying} x={196} y={186} active={false} />
    <node name="beside" x={24} y={-200} />
    <Sprite name="wazi" picture={art.worn} x={196} y={-160} />
  </>
);

/** It holds until somebody has read it. */
const sticks = clip(
  {
    active: { 0: true, 2.1: false },
    scale: { 0: 1.5, 0.1: [1, 'quadIn'] },
    angle: { 0: -8, 1.5: -8, 1.6: 14, 2.1: 60 },
    y: { 1.6: 0, 2.1: [-190, 'quadIn'] },
    opacity: { 1.9: 1, 2.1: 0 },
  },
  { onTop: true },
);
/**
 * Every tag has the same name, because the controller looks it up inside the thing that came back.
 * The clip switches it on at the start and off at 2.1 seconds, so the same tag can be used for the
 * next price.
 */
const Tag = (place: { x?: number; y: number }): Markup => (
  <Thing name="tag" of="priceCard" {...place} scale={0.74} active={false}>
    <ClipPlayer clips={{ sticks }} />
  </Thing>
);
/** Hers comes through whatever gap is left. */
const Arm = () => (
  <node name="arm" {...SHOULDER} active={false}>
    <Sprite picture={art.sleeve}>
      <Spans to="../hand" />
    </Sprite>
    <Sprite name="hand" picture={art.hand} />
  </node>
);

/**
 * The telephone and its empty cradle share one spot, and the carton's cues swap them. The cord
 * hides separately inside the cradle: he holds the receiver during the call, and it may dangle
 * only after he has let go. Towels and kettle accept each other, so either can be dragged to the
 * other for the same board.
 */
const Room = () => (
  <>
    <Sprite picture={art.shelf} x={24} y={216} />
    <Prop name="shouji" of="telephone" size={92} x={24} y={216}>
      <StandsOut />
    </Prop>
    <Sprite name="offHook" picture={art.offHook} x={24} y={216} active={false}>
      <node name="dangling" x={42} y={-8} active={false}>
        <Sprite picture={art.cord} />
        <Prop of="telephone-receiver" size={58} isCentred x={8} y={-66} />
      </node>
    </Sprite>
    <Thing name="shuini" of="towels" x={30} y={50} scale={0.86}>
      <Draggable onto={['kqs']} refusedBy={['men']} />
      <Tag x={-30} y={-78} />
    </Thing>
    <Thing name="table" of="table" x={-190} y={-350} scale={0.84}>
      <LevelTargetItem />
    </Thing>
    <Prop name="sledge" of="sled" size={170} x={70} y={-430}>
      <LevelTargetItem />
    </Prop>
  </>
);

/** On the shelf in front. */
const Tools = () => (
  <>
    <Thing name="kqs" of="kettle" look="boiling" x={-290} y={-616} scale={0.9}>
      <Draggable onto={['shuini']} refusedBy={['meinv']} />
      <Tag x={14} y={-10} />
    </Thing>
    <Thing name="huangdou" of="seasoning" look="pepper" x={-172} y={-616} scale={0.9}>
      <Draggable onto={['meinv']} />
      <Tag x={14} y={-10} />
    </Thing>
    <Prop name="quantao" of="boxing-glove" size={100} x={-58} y={-616}>
      <Draggable onto={['photo']} refusedBy={['shouji']} />
      <Tag x={14} y={-10} />
    </Prop>
    <Prop name="cuizi" of="hammer" size={104} x={64} y={-616}>
      <Draggable onto={['table', 'sledge']} refusedBy={['meinv']} after="back" hitSound="" />
      <Tag x={14} y={-10} />
    </Prop>
  </>
);

/** Where each of them was made. */
const MADE: Readonly<Record<Board, readonly [x: number, y: number]>> = {
  table: [-190, -300],
  carton: [24, -196],
  snow: [190, -330],
  towel: [104, -40],
  door: [214, 268],
  sledge: [70, -400],
  socks: [200, -266],
};
/**
 * Each name is the board's key plus "Board", which is how the controller finds it, both to pop it
 * in and to hear of its drop. Carton and snow appear exactly where the parcel and the avalanche
 * have just been hidden, so those places must change together.
 */
const Boards = () => (
  <node name="wall">
    {BOARDS.map((board) => (
      <Sprite name={`${board}Board`} picture={boards[board]} x={MADE[board][0]} y={MADE[board][1]} active={false}>
        <Draggable onto={['men']} hits="boxes" misses="lies" hitSound="right" />
      </Sprite>
    ))}
  </node>
);

/** Ordered a minute ago. */
const Parcel = () => (
  <node name="parcel" x={24} y={-196} active={false}>
    <Prop name="parachute" of="parachute" size={190} y={70} />
    <Thing name="carton" of="carton" />
  </node>
);
/** The clock has run out, and she has plugged it in. */
const Sold = () => (
  <node name="sold" active={false}>
    <Thing of="fridge" look="open" x={-160} y={-330} scale={1.2} />
    <Figure {...SELLER} mood="laughing" pose="cheer" x={30} y={-400} scale={1.1} />
  </node>
);

/**
 * Later children are drawn over earlier ones. The doorway's view must come before the door, or she
 * would stand in front of the boards that shut her out, and her arm comes after the tools it
 * reaches for. Hidden things are in the tree from the start, so that cues can find them by name.
 */
export const Hut = (): Markup => (
  <>
    <Thing of="pendant" x={20} y={720} />
    <Path />
    <Door />
    <Monster />
    <Room />
    <Grandpa />
    <Tools />
    <Arm />
    <Boards />
    <Sprite name="avalanche" picture={art.fallen} x={190} y={-330} active={false} />
    <Noise name="sneeze" text="阿嚏！" size={76} x={50} y={84} />
    <Parcel />
    <Sold />
  </>
);
