/** The lift: a doorway, ten buttons, her list, and she herself. */
import { Figure, Thing, Worn } from 'art/components';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { Label, type Markup, Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { BubbleAt } from 'kits/story/Speech';
import { Asleep } from './Asleep';
import * as goods from './goods';
import * as art from './liftArt';

/**
 * The views are centred on X and Y, and the leaves, the screen and her two choices are placed from
 * the same numbers, so the doorway can be moved at one place. Each leaf starts W * 3 / 4 from the
 * middle: one of half the width would then cover W / 2 to W, just clear of the opening.
 */
const { x: X, y: Y, w: W } = art.DOORWAY;
/**
 * Counts from the middle of the doorway, as the lobby lies inside the views node. The glass door
 * hangs ten lower, so it reaches below the family's feet.
 */
const FLOOR = -300;

/**
 * The floor's number is the node's whole name. Only 10 starts visible, which has to agree with the
 * floor a new Lift starts on and with the "10" on the screen.
 */
const View = ({ no, tone, children }: { no: number; tone: Parameters<typeof art.lookOut>[0]; children: Markup }): Markup => (
  <node name={`${no}`} active={no === 10}>
    <Sprite picture={art.lookOut(tone)} />
    {children}
  </node>
);

/** Four of the family, pressed flat. */
const Lobby = () => (
  <node name="1" active={false}>
    <Sprite picture={art.lobby} />
    <Figure who="father" look={{ dyes: { main: 'blue' } }} mood="weepy" pose="plead" x={-164} y={FLOOR} scale={1.2} />
    <Figure who="girl" mood="shocked" pose="block" x={-58} y={FLOOR} scale={0.92} />
    <Figure name="asks" who="boy" mood="crying" pose="cheer" x={180} y={FLOOR} scale={1.1} />
    <Sprite name="exit" picture={art.glassDoor} y={FLOOR - 10} width={W} height={560} />
    <Sprite picture={goods.question} x={120} y={100} scale={1.05} />
  </node>
);
/**
 * Order is depth here: the two under sheets come first, then the lady, and the board and the chair
 * cover what is below them. Sitter 2 leans right and sits on the left, sitter 0 leans left and
 * sits on the right, so both lean towards the table. The lady is inactive and has no opacity
 * either, so she needs both changed before she is seen.
 */
const Table = () => (
  <View no={5} tone="green">
    <Sprite name="three" picture={art.three} y={252} scale={0.86} active={false} />
    <Sprite picture={goods.sitters[2] ?? null} x={-176} y={-150} />
    <Sprite picture={goods.sitters[0] ?? null} x={176} y={-150} />
    <Figure
      name="lady"
      who="heroine"
      costume="qipao"
      look={{ skin: 'ghost', extras: ['earrings'] }}
      mood="happy"
      pose="receive"
      y={-250}
      scale={1.02}
      opacity={0}
      active={false}
    >
      {/* On her other side they would hide the list. */}
      <BubbleAt place="./words" firm />
      <node name="words" x={-166} y={272} />
    </Figure>
    <Sprite name="board" picture={goods.board} y={-130} scale={1.06} />
    <Sprite name="chair" picture={goods.freeChair} y={-316} scale={0.94} />
  </View>
);

/** What the doors open on, floor by floor. */
const Views = () => (
  <node name="views" x={X} y={Y}>
    <Lobby />
    <View no={2} tone="red">
      <Thing of="bowl" look="noodles" y={-150} scale={3.4} />
    </View>
    <View no={3} tone="teal">
      <Sprite picture={goods.bookOpen} y={-120} scale={1.4} />
    </View>
    <View no={4} tone="coral">
      <Sprite picture={goods.shoes} y={-250} scale={1.3} />
    </View>
    <Table />
    <View no={6} tone="orange">
      {/* For sale, and empty: who is to cook in it is still open. */}
      <Thing of="wok" x={-20} y={-100} scale={2.7} />
    </View>
    <View no={7} tone="violet">
      <Thing of="mannequin" look="dress" x={-120} y={-250} scale={2} />
      <Thing of="mannequin" look="suit" x={120} y={-250} scale={2} />
    </View>
    <View no={8} tone="yellow">
      <Thing of="floorLamp" look="off" x={-150} y={-250} scale={1.3} />
      <Thing of="floorLamp" look="off" x={0} y={-230} scale={1.3} tone="teal" />
      <Thing of="floorLamp" look="off" x={150} y={-250} scale={1.3} tone="red" />
    </View>
    <View no={9} tone="pink">
      <Thing of="tierCake" y={-250} scale={2.4} />
    </View>
    <View no={10} tone="blue">
      <Thing name="rest" of="bed" look="messy" y={-210} scale={1.2}>
        <Asleep name="napper" />
      </Thing>
    </View>
  </node>
);

/**
 * Stays inactive until the controller's enter() has darkened the screen and put the floors away.
 * The wall comes after the views and the leaves, so it covers what reaches beyond its opening. The
 * ticks are named 0 to 6, from y 180 down to -180, one for each entry of ORDER. Keys stand five in
 * a row with the low numbers below: btn7 has i = 6, so x is -286 + 107 = -179 and y is -312.
 */
export const Cabin = () => (
  <node name="elevatorScene" active={false}>
    {/* Behind all the rest: whoever is tapped looks up. */}
    <node width={720} height={1760}>
      <ShowTapOnRect />
    </node>
    <Views />
    <Sprite name="left" picture={art.leftLeaf} x={X - (W * 3) / 4} y={Y} />
    <Sprite name="right" picture={art.rightLeaf} x={X + (W * 3) / 4} y={Y} />
    <Sprite picture={art.wall} />
    <node name="elevatorScreen" x={X} y={452}>
      <Sprite picture={art.screen} />
      <Label name="floor_num" text="10" size={56} x={-24} color={art.GLOWS} />
      <Sprite name="arrow" picture={art.arrow} x={48} active={false} />
    </node>
    <node name="list" x={282} y={196}>
      <Sprite picture={art.list} />
      <node name="ticks">
        {Array.from({ length: 7 }, (_, i) => (
          <Sprite name={`${i}`} picture={art.tick} x={34} y={180 - i * 60} active={false} />
        ))}
      </node>
    </node>
    <node name="elevatorBtn">
      {art.keys.map((key, i) => (
        <Sprite name={`btn${i + 1}`} picture={key} x={-286 + (i % 5) * 107} y={i < 5 ? -424 : -312}>
          <Sprite name="selected" picture={art.litKeys[i] ?? null} active={false} />
        </Sprite>
      ))}
    </node>
    <Figure name="rider" who="mother" look={{ extras: ['quiltCape'] }} mood="smug" pose="proud" x={302} y={-560} scale={1.02}>
      <Thing name="helmet" of="wok" x={8} y={136} scaleX={-0.9} scaleY={-0.9} active={false}>
        <Worn on="fringe" />
      </Thing>
    </Figure>
    <node x={X}>
      <Choices name="dialog" y={-190} of={2} wide={W - 10} size={36} />
    </node>
  </node>
);
