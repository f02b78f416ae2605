/*
 * Lays out two rooms for a game of finding things, each as a Scene with a background, things to
 * touch and a FindBar at the end. The number that closes a name ties the parts together: a Clue
 * and an Also with the same number count as one find, as robot_3 and strip_3 do, and the bar lists
 * its icons in the order of these numbers, 1 to 5 in the hall and 6 to 10 in the bedroom. Clues
 * marked inactive stay out of play until something switches them on. Siblings are layered in the
 * order written, so moving one can change what covers it.
 */
import { Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Also, Clue } from 'kits/find/Clue';
import { FindBar } from 'kits/find/FindBar';
import { Scene } from 'kits/find/Scene';
import * as living from './living';
import * as villa from './villa';

/** Every second or so somebody seems to have paid for electricity. */
const blinks = clip({ opacity: { 0: 0, 0.2: 255, 0.7: 255, 0.9: 0, 1.4: 0 } }, { loops: true });
/**
 * One key and no loop: at 0.1 seconds the light is full, and no later key takes it down. The
 * blinking clip, in contrast, is at full light only from 0.2 to 0.7 of its 1.4 seconds and dark
 * from 0.9 on. Both belong to the same player on the lamp's shine.
 */
const stays = clip({ opacity: { 0.1: 255 } });
/** Now the one side, now the other. */
const steps = clip({ opacity: { 0: 255, 0.45: 255, 0.46: 0, 0.9: 0 } }, { loops: true });
/** To and fro, until there is a colour. */
const wiped = clip({ x: { 0.2: 26, 0.5: -26, 0.8: 20, 1: 0 }, opacity: { 0: 255, 1: 0 }, active: { 1: false } });

/** Two roses that have withered, and one flower that has not. */
const Mantelpiece = (): Markup => [
  <Sprite name="skull" picture={villa.skull} x={-140} y={112} />,
  <Sprite name="rose2" picture={villa.vase} x={-66} y={76} />,
  <Sprite name="rose" picture={villa.vase} x={100} y={76} />,
  <Clue name="flower_4" x={18} y={150} w={104} h={150}>
    <Sprite picture={living.flower} y={-74} />
  </Clue>,
];

/** Somebody has cleaned, and been to the shops. */
const Floor = (): Markup => [
  <Sprite picture={living.strip} x={60} y={-410} />,
  // Whoever taps the shine beside the two has seen it as well.
  <Also name="strip_3" x={175} y={-410} w={370} h={88} />,
  <Also name="sparkles_3" x={-342} y={-410} w={36} h={70} />,
  <Clue name="robot_3" x={96} y={-400} w={170} h={110}>
    <Sprite picture={living.robot} />
  </Clue>,
  <Clue name="news_5" x={236} y={-134} w={120} h={156} active={false}>
    <Sprite picture={living.news} y={-16} angle={-14} />
  </Clue>,
  <node name="box" x={222} y={-290} width={140} height={150} anchorY={0}>
    <Sprite picture={living.bag} />
  </node>,
  // Whoever taps the bag once more wants what looks out of it.
  <Also name="bag_5" x={222} y={-215} w={140} h={150} active={false} />,
];

/**
 * Art inside a Clue is shifted back from the middle of the touch area to where the thing stands.
 * The tea's area lies at -14 and its picture at -106 within it, which gives -120, the height of
 * the table; the living flower comes to 150 - 74 = 76, level with the withered ones. Whoever moves
 * an area has to correct the picture in it. The suit holds both its drawings at one scale and
 * shows one at a time.
 */
export const Hall = (): Markup => (
  <Scene name="hall" isFirst>
    <Sprite picture={villa.hall} />
    <node name="ancestor" x={-60} y={300} width={110} height={138} />
    <node name="ancestor2" x={70} y={330} width={110} height={138} />
    <Sprite name="web" picture={villa.cobweb} x={-360} y={470} width={200} height={200} />
    <Thing name="bat" of="bat" look="sleeps" tone="grey" x={10} y={390} scale={0.56} />
    <Sprite picture={villa.candles} x={206} y={300} />
    <Clue name="lamp_1" x={206} y={316} w={150} h={130}>
      <Sprite name="light" picture={living.shine}>
        <ClipPlayer clips={{ blinks, stays }} auto />
      </Sprite>
      <Sprite picture={living.lamp} y={30} />
    </Clue>
    <Mantelpiece />
    <node name="kaiguan" x={176} y={130} width={100} height={220}>
      <Sprite picture={villa.holder} />
      <node name="grip" width={40} height={60} />
    </node>
    <node name="suit" x={288} y={-140} width={146} height={330} anchorY={0}>
      <Sprite name="shut" picture={villa.suit} scale={0.95} />
      <Sprite name="open" picture={villa.suitOpen} scale={0.95} active={false} />
    </node>
    <Sprite picture={villa.table} x={-10} y={-120} />
    <Clue name="tea_2" x={-10} y={-14} w={160} h={220}>
      <Sprite picture={living.tea} y={-106} />
      <Sprite picture={living.steam} x={-30} y={66}>
        <ClipPlayer usual="float" auto />
      </Sprite>
    </Clue>
    {/* The steam rises before the flower's pot, which is touched as well. */}
    <Also name="pot_4" x={18} y={86} w={84} h={22} />
    <Floor />
    <FindBar name="icons_0" inRow={5} titles={['灯会亮', '奶茶', '扫地的', '活花', '租房']}>
      <Prop of="light-bulb" size={50} isCentred />
      <Prop of="bubble-tea" size={50} isCentred />
      <Prop of="robot" size={50} isCentred />
      <Prop of="sunflower" size={50} isCentred />
      <Prop of="newspaper" size={50} isCentred />
    </FindBar>
  </Scene>
);

/**
 * The photo's clue has the place and size of the painting, so it can take over once the dusty mask
 * has been wiped off; the mask's player has no auto and waits to be told. The rag finds its target
 * by a path relative to itself, so both must remain siblings. The first dancer has no clip and
 * stays visible, while later ones cover it for about half of each 0.9 seconds. The bills hang over
 * the window at 84, 0 and -84 for the first three, and are named by their index.
 */
export const Bedroom = (): Markup => (
  <Scene name="bedroom">
    <Sprite picture={villa.bedroom} />
    <Sprite name="web2" picture={villa.cobweb} x={-360} y={470} width={200} height={200} />
    <node name="painting" x={-210} y={216} width={256} height={208}>
      <Sprite picture={living.family} />
      <Sprite name="mask" picture={living.dusty}>
        <ClipPlayer clips={{ wiped }} />
      </Sprite>
    </node>
    <Clue name="photo_6" x={-210} y={216} w={256} h={208} active={false} />
    {living.dancing.map((step, i) => (
      <Sprite picture={step} x={150} y={230}>
        {i ? <ClipPlayer clips={{ steps }} auto /> : null}
      </Sprite>
    ))}
    <Clue name="window_7" x={150} y={230} w={220} h={240} active={false} />
    <node name="ft" x={150} y={230} width={290} height={280}>
      {living.bills.map((one, i) => (
        <Sprite name={`${i}`} picture={one} y={84 - i * 84} angle={i === 1 ? 5 : -4} />
      ))}
    </node>
    <Clue name="clock_9" x={-232} y={16} w={130} h={130}>
      <Sprite picture={living.alarm} y={4} />
    </Clue>
    <Clue name="table_10" x={284} y={-10} w={140} h={190}>
      <Sprite picture={living.timetable} scale={0.84} />
    </Clue>
    <Clue name="coffin_8" x={80} y={-230} w={330} h={150}>
      <Sprite picture={living.bed} scale={0.92} />
    </Clue>
    <Sprite name="rag" picture={living.rag} x={60} y={-410}>
      <Draggable onto={['../painting']} misses="home" />
    </Sprite>
    <FindBar name="icons_1" first={6} inRow={5} titles={['合影', '跳舞的', '被窝', '六点半', '课表']}>
      <Prop of="framed-picture" size={50} isCentred />
      <Prop of="folding-hand-fan" size={50} isCentred />
      <Prop of="bed" size={50} isCentred />
      <Prop of="alarm-clock" size={50} isCentred />
      <Prop of="calendar" size={50} isCentred />
    </FindBar>
  </Scene>
);
