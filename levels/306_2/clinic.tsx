/** An animal clinic in which even the air has its price. */
import { Figure, Prop, Thing } from 'art/components';
import { TONES } from 'art/palette';
import { ClipPlayer, type Markup, Mask, ScrollView, Shape, Sprite } from 'engine';
import { Also } from 'kits/find/Clue';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { Lens } from 'kits/glass/Lens';
import {
  angel,
  belt,
  bones,
  bowl,
  catTail,
  degree,
  emergency,
  halo,
  heirloom,
  honest,
  mask,
  scanner,
  smile,
  suite,
  tag,
  tail,
  torso,
} from './drawings';
import { FEES } from './fees';

/**
 * What one overcharged thing needs in order to be found. `x` and `y` place its touch area in the
 * parent, while the tag and the children are placed from the middle of that area: the fan at
 * (-214, 120) with its tag at (-56, 100) shows the tag at (-270, 220).
 */
interface Plan {
  /**
   * Ties the thing to everything else: it ends the node's name, picks label and price from FEES,
   * and names the tag that the controller lets fall. A number that FEES lacks gives an empty label
   * and a price of 0 instead of an error.
   */
  no: number;
  /**
   * Joined with the number to make the node's name, so `ward` and 5 become `ward_5`. The curtain
   * and the cabinet refer to such names in their paths, and so does the guiding hand with
   * `noise_10`; a new name has to be changed there as well.
   */
  name: string;
  x: number;
  y: number;
  /**
   * Size of the touch area only, 130 if left out. It neither scales nor clips what is drawn
   * inside.
   */
  w?: number;
  h?: number;
  /**
   * False for what is still behind a cover. `flask_6` and `ward_5` start like this and are listed
   * in `shows` of the cabinet and the curtain, so neither can be found before its cover is opened.
   */
  active?: boolean;
  /** Where its tag hangs. */
  tagged: { x: number; y: number };
  /**
   * Drawn before the tag, which therefore lies on top. May be left out where the things stand in
   * the tree on their own, as with the ward, whose cat is a separate node.
   */
  children?: Markup;
}
/** What is drawn in it belongs to it, wherever its area ends: the chair with the mask is part of what breathing costs. */
const Swindle = ({ no, name, x, y, w = 130, h = 130, active = true, tagged, children }: Plan): Markup => (
  <node name={`${name}_${no}`} x={x} y={y} width={w} height={h} active={active}>
    <SpotCom />
    {children}
    <Sprite name={`tag${no}`} picture={tag(...(FEES[no] ?? ['', 0]))} {...tagged} scale={0.92} />
  </node>
);

/**
 * A list and not a node, so that all of these become siblings: the covers reach `../flask_6`,
 * `../ward_5` and `../catTail` that way, and would miss them if one were wrapped in a node. Later
 * entries lie over earlier ones, which is why the curtain follows the cat and the extra touch
 * areas come last. The controller moves some things to fixed places: the bear jumps to (-84, 66)
 * and returns to (-58, 8), so whoever moves him here has to change his way back, too.
 */
export const Practice = (): Markup => [
  <Thing of="wallShelf" look="bare" x={-250} y={300} w={190} />,
  <Swindle no={2} name="expert" x={-286} y={344} w={110} h={120} tagged={{ x: 28, y: 86 }}>
    <Sprite picture={degree} x={100} y={8} scale={0.82} />
    <Sprite picture={bowl} y={-62} scale={0.9} />
    <Prop name="fish" of="tropical-fish" size={52} isCentred y={-16} />
  </Swindle>,
  <node name="cabinet" x={-40} y={350} width={130} height={146}>
    <Cover isLocked={false} sound="lv316_door_open_lock" shows={['../flask_6']} hides={['./lock']} way="opens" />
    <Thing name="doors" of="medicineCabinet" look="shut" w={130} h={140} />
    <Sprite name="lock" picture={heirloom} y={-8} />
  </node>,
  <Swindle no={6} name="flask" x={-40} y={350} w={110} h={120} active={false} tagged={{ x: 0, y: -76 }}>
    <Thing of="medicineCabinet" look="empty" w={150} h={140} y={6} />
    <Thing name="flask" of="thermosFlask" look="open" x={-14} y={-50} scale={0.66} />
  </Swindle>,

  <Swindle no={1} name="fan" x={-214} y={120} w={90} h={170} tagged={{ x: -56, y: 100 }}>
    <Thing of="chair" x={-86} y={-76} scale={0.72} />
    <Sprite picture={mask} x={-86} y={16} />
    <Thing name="blower" of="fan" look="turning" y={-80} scale={0.74} />
  </Swindle>,
  <Swindle no={3} name="needles" x={-124} y={142} w={110} h={80} tagged={{ x: 0, y: 72 }}>
    <Thing of="stool" y={-106} scale={0.9} />
    <Prop name="hedgehog" of="hedgehog" size={84} y={-40} />
  </Swindle>,
  <Figure name="nurse" who="neighbour" costume="nurse" mood="sleepy" pose="stand" shadow={false} x={58} y={60} scale={0.7} />,
  <Thing of="counter" tone="mint" x={58} y={34} w={180} h={110} />,
  <Swindle no={4} name="smile" x={58} y={226} w={110} h={110} tagged={{ x: 0, y: 76 }}>
    <Sprite name="grin" picture={smile} y={-4} />
  </Swindle>,
  <Sprite name="honest" picture={honest} x={70} y={94} scale={0.8}>
    <Sprite name="halo" picture={halo} y={54} active={false} />
  </Sprite>,
  <Thing name="bear" of="bear" look="sits" x={-58} y={8} scale={0.48} />,
  // He is about to sit down on it.
  <Also name="sitter_3" x={-58} y={54} w={86} h={96} />,
  <Sprite name="suite" picture={suite} x={228} y={312} scale={0.9} />,
  <Thing of="carton" look="empty" x={228} y={40} scale={1.1} />,
  <Thing name="lodger" of="cat" look="sleeps" x={228} y={92} scale={0.62} />,
  <Swindle no={5} name="ward" x={228} y={110} w={150} h={140} active={false} tagged={{ x: 0, y: 100 }} />,
  <Sprite name="catTail" picture={catTail} x={158} y={50} scale={0.7} angle={180} />,
  <Thing name="drape" of="curtain" look="closed" tone="red" x={228} y={286} w={166} h={246}>
    <Cover way="fades" sound="lv316_curtain" shows={['../ward_5']} hides={['../catTail']} />
  </Thing>,
  // They hang before the fan, the cabinet and the edge of the curtain.
  <Also name="tag_3" x={-124} y={214} w={120} h={62} />,
  <Also name="tag_4" x={58} y={302} w={120} h={62} />,
];

/** 旺财, and what he has in him. He is 566 long, and is pushed to and fro. */
export const Patient = (): Markup => [
  <node name="belt" y={-280} width={720} height={230}>
    <ScrollView content="./dog" inertia={false} />
    <Mask enabled={false} />
    <Sprite name="rollers" picture={belt} y={-86} />
    {/* Whoever pulls at the top of the scanner pushes him, too. */}
    <node name="arch" y={134} width={300} height={48} />
    <node name="dog" width={1180} height={230}>
      <Sprite name="tail" picture={tail} x={284} y={-20}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
      <Sprite name="belly" picture={torso} y={-92} />
      <Sprite name="face" picture={angel} x={-272} y={32} />
      <node name="inside">
        <Sprite picture={bones} y={-18} />
        <Thing of="armchair" x={34} y={-88} scale={0.5} />
        <Thing of="tv" look="on" x={118} y={-88} scale={0.32} />
        <Thing name="mouse" of="mouse" look="sits" x={34} y={-62} scale={0.62} />
        <Prop name="clock" of="alarm-clock" size={92} isCentred x={-96} y={-36} />
        <Thing name="roast" of="cloche" look="open" x={-206} y={-84} scale={0.66} />
        <Thing name="duck" of="rubberDuck" x={222} y={-82} scale={0.95} />
        <Shape width={1240} height={252} y={-2} color={Number(`0x${TONES.sky.base.slice(1)}`)} opacity={84} />
        {/* Each as high as the thing with its tag. */}
        <Swindle no={7} name="lodging" x={64} y={0} w={170} h={200} tagged={{ x: 0, y: 68 }} />
        <Swindle no={8} name="heart" x={-96} y={0} w={116} h={200} tagged={{ x: 0, y: 68 }} />
        <Swindle no={9} name="food" x={-206} y={0} w={116} h={200} tagged={{ x: 0, y: 68 }} />
        {/* It reaches almost to the clock. */}
        <Also name="lid_9" x={-142} y={-20} w={40} h={74} />
        <Swindle no={10} name="noise" x={222} y={0} w={130} h={200} tagged={{ x: 0, y: 68 }} />
      </node>
    </node>
  </node>,
  <node name="scanner" y={-268} width={250} height={220}>
    <Lens shows="../belt/dog/inside" form="rectangle" />
    <Sprite picture={scanner} y={-4} />
  </node>,
];

/**
 * Nothing here has a fee; these three only answer when they are tapped. Both the sign and the
 * snail send the snail to x = -100, which is 12 from where it starts, in 1.5 seconds. That goal is
 * a place and not a distance: if the snail started to the right of -100, it would creep backwards.
 */
export const Waiting = (): Markup => [
  <Sprite name="emergency" picture={emergency} x={-112} y={-18} scale={0.8} />,
  <Prop name="snail" of="snail" size={70} x={-112} y={-112} />,
  <Prop name="octopus" of="octopus" size={76} x={-40} y={424} />,
];
