/** One private room: tonight, three years later, and as a sight for tourists. */
import { Figure, Prop, Room, Thing } from 'art/components';
import { held } from 'art/figure';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { BubbleAt } from 'kits/story/Speech';
import { Flash, Glow, Pendulum, Shadow } from 'kits/tasks/Task';
import * as art from './drawings';

/** So large that its lens looks out of his fist. */
const CAMERA = { ...held('camera'), size: 92, grip: [16, 27] } as const;

/**
 * Numbers that end a name tie a spot to its line and title: laces_1 to plan_5 are the five finds
 * of this room. Runners_2, laces_1 and plan_5 are children of the shadows, so they go wherever
 * their shadow is put. The empty node "over" only marks a place: grandpa1 names it by its full
 * path in speaksAt, so renaming or moving it means changing that string too. The waiter starts far
 * left of the room. Its parts are placed relative to it, so the handcart at 160 begins at -1000 +
 * 160 = -840.
 */
export const Tonight = (): Markup => [
  <Room wall="panels" tone="red" floor="planks" light="evening">
    <Thing of="lantern" x={-262} y={500} scale={0.78} />
    <Thing of="lantern" x={262} y={500} scale={0.78} />
    <Thing of="chandelier" look="on" x={0} y={496} scale={0.9} />
  </Room>,
  <Shadow no={3} name="girl1" who="girl" x={0} y={-190} />,
  <Shadow no={1} name="boss1" who="boss" mood="smug" pose="stand" x={-208} y={-304} scale={1.36}>
    <Sprite name="runners_2" picture={art.runners} x={0} y={20} scale={1.16}>
      <SpotCom />
    </Sprite>
  </Shadow>,
  <node name="over" x={214} y={300} />,
  <Shadow no={2} name="grandpa1" speaksAt="task0/task0view/picture/over" who="grandpa" mood="smug" pose="stand" x={208} y={-304} scale={1.42}>
    <Sprite name="laces_1" picture={art.laces} x={0} y={14} scale={0.95}>
      <SpotCom />
    </Sprite>
    <Sprite name="plan_5" picture={art.corner} x={38} y={186} scale={0.8}>
      <SpotCom />
    </Sprite>
  </Shadow>,
  <Sprite picture={art.table} y={-70} />,
  <Thing of="dish" look="bones" x={0} y={-104} scale={0.9} />,
  <Thing of="dish" look="lastDumpling" x={-226} y={-84} scale={0.7} />,
  <Prop of="teapot" size={70} x={206} y={-112} />,
  <node name="battery_4" x={-106} y={-50} width={100} height={110}>
    <SpotCom />
    <Thing of="phone" look="lowBattery" y={-50} scale={0.52} angle={14} />
  </node>,
  <node name="purse_3" x={108} y={-56} width={120} height={100}>
    <SpotCom />
    <Thing of="wallet" look="shut" y={-44} scale={0.84} />
    <Prop of="locked" size={48} x={10} y={-38} />
  </node>,
  <node name="waiter" x={-1000} y={-530}>
    <Sprite picture={art.train} />
    <Thing name="dog" of="dog" look="sits" x={-270} y={-20} scale={0.8} />
    <Figure name="bearer" who="guard" costume="cook" mood="happy" pose="offer" x={-20} scale={1.1} />
    <Thing of="handcart" x={160} y={-16} scale={1.1} />
    <Prop of="roll-of-paper" size={120} x={160} y={66} />
  </node>,
];

/**
 * Two pairs of spots share a number here, chair_6 with letter_6 and bed_8 with slippers_8, so
 * seven spots serve five finds. The hole starts inactive and the painting's Cover names it as
 * ../hole_10, which works only while both stay siblings; they also share the position 0, 250. In
 * curtain_7 the shoes stand at 130 - 210 = -80, and the curtain's own position is 130 + 230 = 360.
 * The bed's spot is on the outer node with its fixed 300 by 120, while the swaying clip plays on
 * the sprite inside. The right web is the left one mirrored by a negative scaleX.
 */
export const Later = (): Markup => [
  <Room wall="panels" tone="red" floor="planks" light="night" window={{ x: -216, y: 260 }}>
    <Thing of="chandelier" look="off" x={0} y={440} angle={-9} />
  </Room>,
  <Sprite picture={art.web} x={-360} y={470} scale={1.2} />,
  <Sprite picture={art.web} x={360} y={470} scaleX={-1.1} scaleY={1.1} />,
  <Sprite name="hole_10" picture={art.hole} x={0} y={250} scale={1.1} active={false}>
    <SpotCom />
  </Sprite>,
  <Sprite name="painting" picture={art.carp} x={0} y={250}>
    <Cover isLocked way="falls" sound="lv316_slide" shows={['../hole_10']} />
  </Sprite>,
  <node name="curtain_7" x={290} y={130} width={150} height={500}>
    <SpotCom />
    <Sprite picture={art.runners} x={0} y={-210} />
    <Thing of="curtain" look="closed" x={0} y={230} w={150} h={420} />
  </node>,
  <Thing name="chair_6" of="chair" look="front" x={-296} y={-250} scale={1.1}>
    <SpotCom />
  </Thing>,
  <Sprite name="letter_6" picture={art.note} x={-296} y={-120} scale={1.1}>
    <SpotCom />
  </Sprite>,
  <node name="left" x={-262} y={70} />,
  <node name="right" x={300} y={70} />,
  <Shadow
    no={4}
    name="grandpa2"
    speaksAt="task1/task1view/picture/left"
    who="grandpa"
    costume="pyjamas"
    look={{ hat: 'beanie' }}
    mood="sleepy"
    x={-120}
    y={-290}
    scale={1.14}
  />,
  <Shadow no={5} name="girl2" speaksAt="task1/task1view/picture/right" who="girl" look={{ tall: 1 }} mood="puzzled" x={130} y={-210} scale={1.12} />,
  <Sprite picture={art.dustyTable} y={-90} scaleX={0.74} />,
  <node name="bed_8" y={-92} width={300} height={120}>
    <SpotCom />
    <Sprite name="bed" picture={art.bed} scale={1.15}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
  </node>,
  <Sprite name="watch_9" picture={art.watch} x={-130} y={-330} scale={1.2}>
    <SpotCom />
  </Sprite>,
  <Thing name="slippers_8" of="slippers" x={120} y={-370} scale={0.8}>
    <SpotCom />
  </Thing>,
  <Sprite picture={art.strip} x={0} y={380} />,
];

/**
 * Camera_14 is an empty node at the same point as the flash, and neither is a child of the
 * tourist, so moving him means moving both by hand. Bill_15 is an empty node as well: the picture
 * it lies over belongs to hen_15 and ends up at -136 - 40 = -176, which is bill_15's own height.
 * The phone, the tied sprite and savings_11 start inactive; the piggy bank's Cover names the last
 * as ../savings_11, so these two must stay siblings. The girl's bubble finds the empty node "hers"
 * by its full path. Tally_13 and plates_13 share one number, too.
 */
export const Sight = (): Markup => [
  <Room wall="panels" tone="red" floor="planks" light="evening" door={{ x: 270 }} />,
  <Sprite name="tally_13" picture={art.tally} x={-250} y={230}>
    <SpotCom />
  </Sprite>,
  <Figure name="tourist_14" who="charmer" look={{ hold: { R: CAMERA } }} mood="happy" pose="wave" x={-290} y={-130} scale={0.74}>
    <SpotCom />
  </Figure>,
  <node name="camera_14" x={-196} y={74} width={76} height={70}>
    <SpotCom />
  </node>,
  <Flash name="flash" x={-196} y={74} />,
  <node name="hers" x={270} y={124} />,
  <Figure name="girl3" who="girl" look={{ tall: 1 }} mood="bored" x={282} y={-180} scale={0.95}>
    <BubbleAt place="task2/task2view/picture/hers" firm />
  </Figure>,
  <Thing of="counter" x={270} y={-300} w={200} h={130} />,
  <node name="phone" x={240} y={-130} width={110} height={130} active={false}>
    <Glow name="glow" />
    <Thing of="phone" look="home" y={-50} scale={0.54} />
  </node>,
  <Pendulum x={-40} y={470}>
    <Sprite name="sign_12" picture={art.sign}>
      <SpotCom />
    </Sprite>
  </Pendulum>,
  <Shadow no={6} name="boss3" who="boss" mood="angry" pose="haunt" x={-222} y={-330} scale={1.12} />,
  <Shadow no={7} name="grandpa3" who="grandpa" mood="angry" pose="haunt" facing="left" x={134} y={-330} scale={1.12} />,
  <node name="bill_15" x={-44} y={-176} width={220} height={60}>
    <SpotCom />
  </node>,
  <node name="hen_15" x={-44} y={-136} width={90} height={150}>
    <SpotCom />
    <Sprite picture={art.fought} y={-40} scale={0.8} />
    <Thing name="hen" of="hen" look="sits" y={-40} scale={0.8} />
    <Prop of="baby-chick" size={40} x={-36} y={-48} />
    <Prop of="baby-chick" size={40} x={42} y={-48} />
    <Prop of="hatching-chick" size={42} x={4} y={-56} />
  </node>,
  <Sprite name="tied" picture={art.tied} x={88} y={-350} active={false} />,
  <Sprite name="plates_13" picture={art.plates} x={-276} y={-320}>
    <SpotCom />
  </Sprite>,
  <Sprite name="savings_11" picture={art.brokenPig} x={150} y={-400} active={false}>
    <SpotCom />
  </Sprite>,
  <Thing name="hammerTarget" of="piggyBank" x={150} y={-450}>
    <Cover isLocked way="fades" shows={['../savings_11']} />
  </Thing>,
  <Thing of="ropePosts" x={-190} y={-480} scale={1.1} />,
  <Prop name="hammer" of="hammer" size={96} isCentred x={0} y={-420} />,
];
