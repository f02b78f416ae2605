/** Two rooms, each as wide as the screen, and a door that leads from the one to the other. */
import { Figure, Prop, Room, Thing } from 'art/components';
import { ClipPlayer, type Markup, Mask, Shape, Sprite } from 'engine';
import { Also, Clue } from 'kits/find/Clue';
import { Cover } from 'kits/find/Cover';
import {
  bell,
  bench,
  board,
  drape,
  egg,
  evidence,
  feather,
  footprint,
  hen,
  henPeeks,
  notes,
  outline,
  ovenOpen,
  ovenShut,
  pane,
  polish,
  rail,
  scales,
  slip,
  steam,
  steamed,
  string,
} from './drawings';

/**
 * Later siblings are drawn over earlier ones, so the shut oven has to follow the open one and the
 * bench. Its Cover reaches bench_2 and oven_2 by paths relative to its own node; both start
 * inactive, so whoever renames or moves them must change `shows` too, or they stay hidden. The
 * oven hangs from its lower edge (anchorY 0): -164 plus half of 178 gives -75, the y of oven_2,
 * which fills the same area. Names end in the number of the find, shared by a Clue and its Also;
 * the prints come out as print_31, print_32 and print_33.
 */
export const Kitchen = (): Markup => (
  <node name="kitchen">
    <Room wall="tiles" tone="sky" floor="tiles" floorTone="sand" light="night" carpet={null} />
    <node name="window" x={62} y={262} width={190} height={190}>
      <node width={176} height={176}>
        <Mask />
        <Shape width={176} height={176} color={0x2a2f6b} />
        <Prop of="high-voltage" shine={60} size={90} x={48} y={-10} />
        <Figure name="witness" who="neighbour" mood="shocked" pose="stand" shadow={false} x={-18} y={-218} scale={0.86} />
      </node>
      <Shape name="flash" width={176} height={176} opacity={0} />
      <Sprite picture={pane} />
    </node>
    <Sprite name="rail" picture={rail} x={-196} y={220} />
    <Clue name="rail_4" x={-171} y={170} w={56} h={120}>
      <Sprite name="feather" picture={feather} x={0} y={-10} />
    </Clue>
    <Sprite picture={ovenOpen} x={-226} y={-164} />
    {/* Whoever taps the open oven, or the basket, means what lies in it. */}
    <Also name="oven_2" x={-226} y={-75} w={184} h={178} active={false} />
    <Clue name="bench_2" x={-226} y={-72} w={130} h={80} active={false}>
      <Sprite picture={bench} y={-10} />
    </Clue>
    <node name="oven" x={-226} y={-164} width={184} height={178} anchorY={0}>
      <Cover way="fades" sound="lv306_3_2" shows={['../bench_2', '../oven_2']} />
      <Sprite picture={ovenShut} />
    </node>
    <Sprite name="steam" picture={steam} x={-226} y={22} scale={0.8}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <Thing of="wallShelf" look="bare" x={-30} y={66} w={210} />
    <Clue name="board_5" x={-74} y={68} w={130} h={60}>
      <Sprite name="cucumber" picture={board} y={-10} />
    </Clue>
    <Clue name="egg_6" x={36} y={90} w={74} h={120}>
      <Sprite name="egg" picture={egg} y={-2} scale={0.84} />
    </Clue>
    <Figure name="cook" who="guard" costume="cook" mood="scared" pose="plead" x={142} y={-146} scale={0.66} />
    {[
      [-86, -176],
      [24, -162],
      [150, -190],
    ].map(([x = 0, y = 0], i) => (
      <Clue name={`print_${31 + i}`} x={x} y={y} w={70} h={62}>
        <Sprite picture={footprint} angle={-70} />
      </Clue>
    ))}
    <Thing of="beam" look="on" x={62} y={-370} w={420} h={300} opacity={90} />
    <Clue name="outline_1" x={70} y={-302} w={210} h={170}>
      <Sprite name="chalk" picture={outline} y={-48} scale={0.64} />
    </Clue>
    <Sprite picture={evidence(1)} x={-84} y={-330} />
    <Also name="number_1" x={-88} y={-304} w={70} h={70} />
    <Thing name="door1" of="door" x={284} y={-120} w={150} h={370} />
    <Sprite name="slip" picture={slip} y={100} active={false} />
  </node>
);

/**
 * Starts inactive, unlike the kitchen. The victim comes before the tub, so that the foam is in
 * front of her, and the curtain comes after both to hide them. It spans x -228 to 72 (-78 with 150
 * to each side), which takes in the victim's -163 to 7. victim_13, tub_13 and bell_14 stay
 * inactive until the curtain's Cover shows them, and that Cover starts locked. The basket hides
 * string_9 and basket_9 in the same way, but without a lock. Of the two hens in one node, soaks is
 * active at first and peeks is not, so they don't overlap.
 */
export const Bathroom = (): Markup => (
  <node name="bathroom" active={false}>
    <Room wall="tiles" tone="teal" floor="tiles" floorTone="sand" light="evening" carpet={null} />
    <Thing of="wallShelf" look="bare" x={-296} y={226} w={120} />
    <Clue name="radio_11" x={-296} y={250} w={100} h={80}>
      <Prop name="radio" of="radio" size={92} isCentred />
    </Clue>
    <Sprite name="notes" picture={notes} x={-270} y={352}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <Also name="notes_11" x={-266} y={368} w={120} h={120} />
    <Clue name="mirror_7" x={-292} y={80} w={96} h={126}>
      <Sprite picture={steamed} scale={0.76} />
    </Clue>
    <Clue name="victim_13" x={-78} y={70} w={170} h={180} active={false}>
      <node name="hen" y={-30} scale={1.15}>
        <Sprite name="soaks" picture={hen} />
        <Sprite name="peeks" picture={henPeeks} active={false} />
      </node>
    </Clue>
    <Thing name="tub" of="bath" look="foam" x={-78} y={-170} w={310} h={190} />
    <Also name="tub_13" x={-78} y={-75} w={336} h={210} active={false} />
    {/* With its sign and its cord. */}
    <Clue name="bell_14" x={136} y={190} w={110} h={290} active={false}>
      <Sprite name="bell" picture={bell} />
    </Clue>
    <node name="curtain" x={-78} y={32} width={300} height={330}>
      <Cover isLocked way="slides" sound="lv306_3_15" shows={['../victim_13', '../tub_13', '../bell_14']} />
      <Sprite name="drape" picture={drape} y={170} scaleX={0.86} />
    </node>
    <Thing of="wallShelf" look="bare" x={136} y={-14} w={100} />
    <Clue name="polish_12" x={134} y={-4} w={100} h={80}>
      <Sprite picture={polish} x={-22} />
    </Clue>
    <Clue name="scales_8" x={76} y={-262} w={160} h={96}>
      <Sprite name="scales" picture={scales} y={-18} />
    </Clue>
    <Clue name="string_9" x={232} y={-184} w={110} h={70} active={false}>
      <Sprite picture={string} y={-2} />
    </Clue>
    <Thing name="basket" of="laundryBasket" look="full" x={232} y={-300} scale={1.15}>
      <Cover look="empty" how="jelly" sound="lv306_3_10" shows={['../string_9', '../basket_9']} />
    </Thing>
    <Also name="basket_9" x={232} y={-244} w={140} h={120} active={false} />
    <Clue name="slippers_10" x={-74} y={-232} w={110} h={70}>
      <Thing name="slippers" of="slippers" tone="red" y={-34} scale={0.8} />
    </Clue>
    <Thing name="door2" of="door" x={284} y={-120} w={150} h={370} />
  </node>
);
