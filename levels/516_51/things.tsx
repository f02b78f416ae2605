/** What the parents hide: child 0 is the cover with its trace, child 1 what the magnifier finds. */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, type Markup, Mask, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

/** The book, and 美玲's face above it. */
const READER = [
  { x: -66, y: -68 },
  { x: -66, y: 125 },
  { x: 66, y: 125 },
  { x: 66, y: -68 },
];
/**
 * The hearts that float beside the shut book belong to child 0, since they are the trace, and the
 * open book with its own hearts is child 1. The corners of READER count from this node: at (-104,
 * -78) they cover x -170 to -38 and y -146 to 47 in home.
 */
export const Book = (): Markup => (
  <node name="1" x={-104} y={-78}>
    <LevelTargetItem effectType="jellyCurve" />
    <Outline corners={READER} />
    <node name="upsideDown">
      <Prop of="two-hearts" size={34} x={40} y={66}>
        <ClipPlayer usual="float" auto />
      </Prop>
      <Sprite picture={art.bookShut} />
    </node>
    <Sprite picture={art.bookOpen} y={-22}>
      <Sprite picture={art.filmStar} x={34} y={34}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
      <Prop of="two-hearts" size={30} x={62} y={40}>
        <ClipPlayer usual="float" auto />
      </Prop>
    </Sprite>
  </node>
);

/**
 * The order of the two pictures carries the meaning: the plant without sweets is the cover and the
 * one with them the find. Swapped, the secret would be the cover.
 */
export const PotPlant = (): Markup => (
  <node name="2" x={-296} y={-420}>
    <LevelTargetItem effectType="jellyCurve" />
    <Sprite picture={art.sweetless} />
    <Sprite picture={art.sweetTree} />
  </node>
);

/**
 * Each look is made of several parts, so a node wraps them and they count as one child. The hat
 * follows the size of the dog: at scale 1.1 its height of 130 becomes 143, hence the 144 below.
 * The node "rect" comes last, because in front of the others it would push cover and find off
 * their places 0 and 1.
 */
export const Dog = (): Markup => (
  <node name="3" x={206} y={-430}>
    <LevelTargetItem effectType="jellyCurve" />
    <node name="angel">
      <Thing of="dog" look="sits" />
      <Sprite picture={art.creamHat} y={130} />
    </node>
    <node name="thief">
      <Thing of="cake" look="cut" x={76} y={6} />
      <Thing of="dog" look="sits" x={-36} scale={1.1} />
      <Sprite picture={art.napkin} x={-36} y={66} />
      <Sprite picture={art.creamHat} x={-36} y={144} scale={1.2} />
      <Sprite picture={art.fork} x={14} y={30} angle={-14} />
    </node>
    <node name="rect" y={97} width={100} height={190} />
  </node>
);

/**
 * Both pictures share the origin of the node, so the drumsticks come up just where the salad lies.
 */
export const Salad = (): Markup => (
  <node name="4" x={-136} y={-316}>
    <LevelTargetItem effectType="fill" />
    <Sprite picture={art.salad} />
    <Sprite picture={art.drumsticks} />
  </node>
);

/**
 * Cover and find are told apart by their place among the children, so the second picture does
 * without a name.
 */
export const HouseRules = (): Markup => (
  <node name="5" x={0} y={328}>
    <LevelTargetItem effectType="fill" />
    <Sprite name="rules" picture={art.houseRules} />
    <Sprite picture={art.smallPrint} />
  </node>
);

/**
 * The scale sits on the node and not on the pictures, so that both sets shrink alike and stay in
 * line.
 */
export const Television = (): Markup => (
  <node name="6" x={-270} y={-165} scale={0.92}>
    <LevelTargetItem effectType="fill" />
    <Sprite picture={art.coolTelevision} />
    <Sprite picture={art.hotTelevision} />
  </node>
);

/** Its shade, its pole and its shoes, but not the floor beside them: while the lens hangs there, the finger may be on the dog's hat. */
const LAMP = [
  { x: -62, y: 225 },
  { x: -42, y: 320 },
  { x: 42, y: 320 },
  { x: 62, y: 225 },
  { x: 16, y: 225 },
  { x: 16, y: 30 },
  { x: 30, y: 30 },
  { x: 30, y: -14 },
  { x: -50, y: -14 },
  { x: -50, y: 30 },
  { x: -16, y: 30 },
  { x: -16, y: 225 },
];
/**
 * The purple shoes are the trace and stand in one node with the lamp, so that they come and go
 * with it. The neighbour has to stay the second child. LAMP is measured from this node: the pole,
 * 32 wide, covers x 144 to 176 in home, which leaves the dog at x 206 free.
 */
export const FloorLamp = (): Markup => (
  <node name="7" x={160} y={-205}>
    <LevelTargetItem effectType="jellyCurve" />
    <Outline corners={LAMP} />
    <node name="lamp">
      <Thing of="floorLamp" look="off" scale={0.84} />
      <Sprite picture={art.purpleShoes} y={2} />
    </node>
    <Figure name="neighbour" who="neighbour" look={art.LAMP} hold="microphone" mood="shocked" pose="think" scale={0.7} />
  </node>
);

/** All that is seen through the window: whoever holds the lens to the sky means the tree as well. */
const VIEW = [
  { x: -95, y: -8 },
  { x: -95, y: 192 },
  { x: 95, y: 192 },
  { x: 95, y: -8 },
];
/** In front of the window, on the street. */
export const Tree = (): Markup => (
  <node name="8" x={0} y={-92}>
    <LevelTargetItem effectType="jellyCurve" interactable={false} />
    <Outline corners={VIEW} />
    <Sprite picture={art.bushOnWheels} />
    <node name="delivery">
      <Figure name="courier" who="charmer" look={art.COURIER} mood="shy" pose="wave" x={-12} y={-76} scale={0.56}>
        <BubbleAt place="home/outside" firm />
      </Figure>
      <Sprite picture={art.scooter} x={-14} y={-8} scale={1.3} />
    </node>
  </node>
);

/**
 * The mask cuts the street to the 190 by 200 of the pane. Without it the tree and the courier, who
 * stand at its lower edge, would hang out over the wall. The frame and the blind come after the
 * street and lie over it. The blind has one node for each state, of which "down" is active at
 * first.
 */
export const Window = (): Markup => (
  <node name="window" x={-226} y={268} width={190} height={200}>
    <node name="street" width={190} height={200}>
      <Mask />
      <Thing of="outlook" look="garden" w={190} h={200} />
      <Tree />
    </node>
    <Thing of="window" look="bare" w={190} h={200} />
    <node name="blind" y={112}>
      <Thing name="down" of="blind" look="closed" tone="sky" w={206} h={206} />
      <Thing name="up" of="blind" look="open" tone="sky" w={206} h={206} active={false} />
    </node>
  </node>
);

/**
 * Both raised poses share these feet. They are 38 higher than the resting ones, at 104 instead of
 * 66, and a little further apart.
 */
const LiftedFeet = (): Markup => [-40, 26].map((x) => <Sprite picture={art.liftedFoot} x={x} y={104} />);

/** 大勇's feet, and all of what they rest on, but not the air beside his ankles: from there the lens looks at the book. */
const FEET = [
  { x: -88, y: -7 },
  { x: -88, y: 64 },
  { x: -60, y: 64 },
  { x: -60, y: 151 },
  { x: 48, y: 151 },
  { x: 48, y: 64 },
  { x: 88, y: 64 },
  { x: 88, y: -7 },
];
/**
 * One node for each state, and only "drumming" is active at first. "lifted" is the second child
 * and so the find, while "playing" comes after it and is a further state. A single foot sways, the
 * other one rests. The node "rect" reaches from y -7 to 151, the same heights as the corners of
 * FEET, so a change to one concerns the other.
 */
export const Feet = (): Markup => (
  <node name="9" x={52} y={-300} width={190} height={130} anchorY={0}>
    <LevelTargetItem interactable={false} />
    <Outline corners={FEET} />
    <node name="drumming">
      <Sprite picture={art.blanket} />
      <Sprite picture={art.foot} x={-34} y={66}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
      <Sprite picture={art.foot} x={20} y={66} />
    </node>
    <node name="lifted" active={false}>
      <Sprite picture={art.blanketWithButtons} y={-18} />
      <LiftedFeet />
    </node>
    <node name="playing" active={false}>
      <Sprite picture={art.console} x={-18} y={-26} />
      <LiftedFeet />
    </node>
    <node name="rect" y={72} width={150} height={158} active={false} />
  </node>
);

/**
 * Three states that exclude each other: shut, open with the letter in it, and open without it.
 * "emptied" repeats the look of "open" because the letter hangs inside that node and goes with it.
 * The node "rect" has the same lower edge as the box, -65, but reaches 24 higher, to 89.
 */
export const LetterBox = (): Markup => (
  <node name="10" x={166} y={206} width={110} height={130}>
    <LevelTargetItem interactable={false} />
    <Thing name="shut" of="letterbox" look="stuffed" tone="red" />
    <node name="open" active={false}>
      <Thing of="letterbox" look="open" tone="red" />
      <Sprite picture={art.forDoudou} y={24} angle={-6} />
    </node>
    <Thing name="emptied" of="letterbox" look="open" tone="red" active={false} />
    <node name="rect" y={12} width={110} height={154} active={false} />
  </node>
);

/**
 * Apart from the door, though both stand on the same spot: the scene puts the child between them,
 * so that he is in front of the opening and behind the closed door.
 */
export const DoorWay = (): Markup => <Sprite picture={art.doorway} x={290} y={-120} />;
/**
 * The scene refers to it as "home/door", so the name has to stay.
 */
export const Door = (): Markup => <Thing name="door" of="door" look="closed" tone="teal" w={118} h={286} x={290} y={-120} />;

/** Behind a small table. */
export const Parents = (): Markup => [
  <Thing of="sofa" tone="orange" accent="teal" x={-28} y={-210} w={330} />,
  <Figure name="mother" who="mother" mood="shy" pose="sit" x={-104} y={-190} scale={0.72}>
    <node name="mouth" x={30} y={340} />
    <BubbleAt place="home/hers" firm />
  </Figure>,
  <node name="seat" x={45} y={-140} width={300} height={360} anchorY={0}>
    <Mask />
    <Figure name="father" who="father" mood="smug" pose="sit" y={-50} scale={0.72} shadow={false}>
      <BubbleAt place="home/his" firm />
    </Figure>
  </node>,
  <Thing of="coffeeTable" tone="walnut" x={-136} y={-400} w={170} />,
];
