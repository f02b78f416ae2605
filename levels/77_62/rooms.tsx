/** The same question at three times: on his first birthday, before sunrise, and on a stage. */
import { Figure, Nature, Prop, Room, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { Also } from 'kits/find/Clue';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { Flash, Glow, Pendulum, Shadow } from 'kits/tasks/Task';
import * as art from './drawings';

/**
 * Turns the boy into the baby of this room. Without as const the values 'baby' and 'bean' would
 * widen to string and lose their exact types.
 */
const BABY = { age: 'baby', hair: 'bean', extras: [] } as const;

/**
 * A number at the end of a name ties the thing to its clue, so pull_1, string_1 and knot_1 all
 * count for the ladle. They follow the string with y turned round, because y grows upward here and
 * downward in a drawing: the curve's middle at (13, -113), placed at (192, -274), comes to (205,
 * -161), close to string_1. The flag and lap nodes are empty places for speech, found by a full
 * path that contains the task number. The waiter starts at x -1000, far left of all the others.
 */
export const Birthday = (): Markup => [
  <Nature land="park" light="day" bare />,
  <Sprite picture={art.banner} y={390} />,
  <Sprite name="timetable_5" picture={art.timetable} x={0} y={210} scale={1.15}>
    <SpotCom />
  </Sprite>,
  /* It hangs from the question mark, and the hand that shows it lies on both. */
  <Also name="balloon_5" x={0} y={402} w={132} h={132} />,
  <Sprite picture={art.cloth} y={-150} />,
  <node name="flag" x={-190} y={215} />,
  <Shadow
    no={1}
    name="father1"
    speaksAt="task0/task0view/picture/flag"
    firm
    who="father"
    mood="happy"
    pose="propose"
    x={-236}
    y={-236}
    scale={1.3}
  />,
  <Shadow no={2} name="mother1" who="mother" mood="happy" pose="propose" facing="left" x={236} y={-236} scale={1.3} />,
  <node name="lap" x={300} y={-205} />,
  <Shadow
    no={3}
    name="baby1"
    speaksAt="task0/task0view/picture/lap"
    firm
    who="boy"
    costume="romper"
    look={BABY}
    mood="puzzled"
    pose="sitFloor"
    x={0}
    y={-262}
    scale={1.2}
  />,
  <Sprite name="car_2" picture={art.honeyCar} x={-96} y={-440}>
    <SpotCom />
  </Sprite>,
  <Sprite name="pillow_4" picture={art.pillow} x={-250} y={-340}>
    <SpotCom />
  </Sprite>,
  <Sprite picture={art.string} x={192} y={-274} />,
  /* The string is the ladle's, but the knee beside it is mother's. */
  <Also name="pull_1" x={195} y={-216} w={32} h={70} />,
  <Also name="string_1" x={208} y={-156} w={36} h={60} />,
  <Also name="knot_1" x={238} y={-96} w={52} h={70} />,
  <Sprite name="ladle_1" picture={art.ladle} x={88} y={-322}>
    <SpotCom />
  </Sprite>,
  <Sprite name="bottle_3" picture={art.bottle} x={150} y={-414}>
    <SpotCom />
  </Sprite>,
  <node name="waiter" x={-1000} y={-640}>
    <Thing of="handcart" x={-20} scale={1.2} />
    <Thing of="cake" x={-20} y={90} scale={1.4} />
    <Prop of="candle" size={70} x={-20} y={220} />
    <Figure name="gossip" who="neighbour" mood="happy" pose="offer" x={-226} scale={1.1} />
  </node>,
];

/**
 * Clue 10 lies behind the portrait. The hole starts inactive almost exactly where the painting
 * hangs, with father2 inside it, so that he appears together with the hole. The Cover on the
 * painting names it by the relative path ../hole_10, which holds only while both are siblings. The
 * wall and between nodes mark where mother2 and boy2 speak; their paths begin with task1, so this
 * room has to stay in the task with that number.
 */
export const Breakfast = (): Markup => [
  <Room wall="tiles" tone="sky" floor="tiles" light="night" window={{ x: 236, y: 250 }}>
    <Thing of="pendant" look="on" x={236} y={470} />
  </Room>,
  <Sprite name="hole_10" picture={art.hole} x={-180} y={296} scale={1.08} active={false}>
    <SpotCom />
    <Figure name="father2" who="father" costume="suit" hold={{ R: 'bouquet' }} mood="shy" pose="crossLegged" shadow={false} y={-146} scale={0.94} />
  </Sprite>,
  <Sprite name="painting" picture={art.portrait} x={-186} y={296}>
    <Cover isLocked way="falls" sound="lv316_slide" shows={['../hole_10']} />
  </Sprite>,
  <node name="wall" x={236} y={190} />,
  <node name="between" x={50} y={190} />,
  <Shadow
    no={4}
    name="mother2"
    speaksAt="task1/task1view/picture/wall"
    who="mother"
    costume="apron"
    hold={{ L: 'cooking' }}
    mood="happy"
    x={220}
    y={-330}
    scale={1.3}
  />,
  <Shadow no={5} name="boy2" speaksAt="task1/task1view/picture/between" firm who="boy" mood="sleepy" x={-76} y={-300} scale={1.36} />,
  <Sprite picture={art.board} y={-170} />,
  <Sprite name="toast_7" picture={art.toast} x={-256} y={-190}>
    <SpotCom />
  </Sprite>,
  <Sprite name="sums_6" picture={art.sums} x={20} y={-226} scale={1.1}>
    <SpotCom />
  </Sprite>,
  <Sprite name="lunch_8" picture={art.lunch} x={236} y={-200}>
    <SpotCom />
  </Sprite>,
  <Sprite name="dog_9" picture={art.voter} x={-150} y={-500} scale={1.5}>
    <SpotCom />
  </Sprite>,
];

/**
 * Listed from back to front, with the room and the drapes before what stands on them. The two Also
 * areas widen small clues: touching the reporter counts for the camera and touching the column for
 * the trophy. The column drawing is 248 high and hangs down from y 92 to -156, and column_15, 240
 * high around -30, covers 90 to -150. The flash keeps its plain name because the reaction to clue
 * 14 hides it.
 */
const Stage = (): Markup => [
  <Room wall="plain" tone="yellow" floor="planks" light="evening" carpet="red" />,
  <Sprite picture={art.drapes} />,
  <Thing of="spotlight" look="on" x={-300} y={490} scale={1.2} angle={14} />,
  <Thing of="spotlight" look="on" x={300} y={490} scale={1.2} angle={-14} />,
  <Pendulum x={0} y={440}>
    <Sprite picture={art.award} scale={0.9} />
  </Pendulum>,
  <Figure name="reporter" who="grandpa" mood="happy" x={-290} y={-100} scale={0.9} />,
  <Also name="reporter_14" x={-296} y={60} w={150} h={320} />,
  <Prop name="camera_14" of="camera" size={120} x={-280} y={70}>
    <SpotCom />
  </Prop>,
  <Flash name="flash" x={-236} y={150} />,
  <Sprite picture={art.column} x={276} y={92} />,
  <Also name="column_15" x={276} y={-30} w={116} h={240} />,
  <Sprite name="trophy_15" picture={art.trophy} x={276} y={150} scale={0.86}>
    <SpotCom />
  </Sprite>,
];
/** He sits between the two, and somebody else is on the phone. */
const Family = (): Markup => [
  <Thing of="throne" x={0} y={-280} scale={1.15} />,
  <Figure name="boy3" who="boy" mood="scared" pose="sitHug" x={0} y={-256} scale={1.1} shadow={false} />,
  <node name="phone" x={96} y={-150} width={110} height={130} active={false}>
    <Glow name="glow" />
    <Thing of="phone" look="ringing" y={-50} scale={0.54} />
  </node>,
  <Shadow no={6} name="father3" who="father" costume="groom" mood="happy" pose="offer" x={-236} y={-370} scale={1.1} />,
  <Shadow
    no={7}
    name="mother3"
    who="mother"
    costume="qipao"
    look={{ hair: 'bun' }}
    mood="happy"
    pose="offer"
    facing="left"
    x={244}
    y={-370}
    scale={1.1}
  >
    {/* Her hand is at the phone, and a tap there is meant for that. */}
    <node name="face3" x={-40} y={302} width={130} height={184} />
  </Shadow>,
];
/** All that has been done for his vote. */
const Bribes = (): Markup => [
  <Sprite name="ducks_12" picture={art.ducks} x={-224} y={-460} scale={0.76}>
    <SpotCom />
  </Sprite>,
  <Sprite name="plates_13" picture={art.plates} x={-66} y={-420} scale={0.9}>
    <SpotCom />
  </Sprite>,
  <Sprite name="coupon_11" picture={art.shell} x={74} y={-400} active={false}>
    <SpotCom />
  </Sprite>,
  <Sprite name="hammerTarget" picture={art.egg} x={74} y={-400}>
    <Cover isLocked way="fades" shows={['../coupon_11']} />
  </Sprite>,
  <Sprite name="hammer" picture={art.gavel} x={190} y={-420} />,
];
/**
 * Stage comes first as the ground for the other two. Three things start inactive: the phone, the
 * wok and coupon_11. The last shares its point (74, -400) with the egg, whose Cover shows it
 * through ../coupon_11, so the two must stay siblings and move together.
 */
export const Gala = (): Markup => [
  <Stage />,
  <Family />,
  <Bribes />,
  <Thing name="wok" of="wok" look="burning" x={-226} y={-330} scale={1.3} active={false} />,
];
