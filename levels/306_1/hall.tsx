/** The hall of a manor, 1440 wide: by night as the stream shows it, and by day as it is. */
import { Figure, Prop, Room, Thing } from 'art/components';
import { ClipPlayer, type Markup, Mask, Shape, Sprite } from 'engine';
import { Also } from 'kits/find/Clue';
import { Cover } from 'kits/find/Cover';
import { MarkCom } from 'kits/find/entities';
import {
  cable,
  chip,
  cobweb,
  drop,
  eyes,
  gilt,
  goldWatch,
  jarEyes,
  landing,
  leak,
  moon,
  moonLamp,
  rod,
  sauce,
  scrawl,
  sherds,
  smoke,
  stamp,
  tallClock,
  thread,
  thumps,
  tub,
  wail,
} from './drawings';

/**
 * Props of Fake, which turns them into a node at (x, y) with a hidden stamp inside. Whatever is
 * nested counts from that point, so bat_1 at (-190, 318) with the usual stamp offset of (30, -30)
 * has its stamp at (-160, 288). Moving a fraud therefore moves its stamp and its children too, but
 * not the scenery drawn separately beside it.
 */
interface Plan {
  /**
   * Ends in the number of the fraud. Also areas with the same number belong to it, as rod_1 does
   * to bat_1, and the number is also its place in the FindBar of the scene: bat_1 goes with the
   * fishing pole, mic_10 with the microphone. Numbers 1 to 6 stand in Night, 7 to 10 in Day. Some
   * names are repeated in paths, so a change here has to be made there as well.
   */
  name: string;
  x: number;
  y: number;
  /**
   * Width of the node, 110 if left out, as is the height. It is independent of what is drawn
   * inside: ladder_8 is 150 by 120 and has no picture of its own, since the ladder is a separate
   * Prop.
   */
  w?: number;
  h?: number;
  /**
   * Counts as true when left out. Frauds that lie behind something start with false: cable_5 in
   * the coffin, drum_4 in the wall, torch_6 in the jar. The Cover on each of these names the fraud
   * in its shows list, so a fraud that starts inactive needs such an entry, or nothing in the hall
   * brings it to light.
   */
  active?: boolean;
  /** Beside what gives it away, so that this is seen as well. */
  stamped?: { x: number; y: number };
  /**
   * Drawn before the stamp, so that the stamp lies on top of them. They may be left out where the
   * telltale thing is drawn elsewhere: clock_9 has none, because the tall clock is a Sprite of its
   * own, placed before it.
   */
  children?: Markup;
}
/** A fraud: a stamp is drawn beside whatever gives it away. */
const Fake = ({ name, x, y, w = 110, h = 110, active = true, stamped = { x: 30, y: -30 }, children }: Plan): Markup => (
  <node name={name} x={x} y={y} width={w} height={h} active={active}>
    <MarkCom markNode="./stamp" />
    {children}
    <Sprite name="stamp" picture={stamp} {...stamped} scale={0.8} active={false} />
  </node>
);

/**
 * Both halls take their room from here, so wallpaper, floor and size agree and the light alone
 * differs. Anything changed for one hall alone would no longer line up when the glass shows day
 * over night. The width of 1450 is 10 more than the 1440 of the panorama.
 */
const Walls = ({ light }: { light: 'spooky' | 'afternoon' }): Markup => (
  <Room
    wall={[
      { is: 'wallpaper', tone: 'green', w: 724 },
      { is: 'wallpaper', tone: 'green' },
    ]}
    floor="planks"
    floorTone="walnut"
    light={light}
    w={1450}
  />
);

// what both have, and what a hammer brings to light

const Drummer = ({ name, active = false }: { name: string; active?: boolean }): Markup => (
  <node name={name} x={632} y={180} active={active}>
    <Thing of="crack" look="hole" w={180} h={240} />
    <Figure who="girl" mood="laughing" pose="cheer" shadow={false} y={-84} scale={0.52} />
  </node>
);
/**
 * Drawn in both halls at the same spot, (352, -96), so that he lies in the same place by night and
 * through the glass. By night he is inactive himself and the Cover of the coffin shows him. By day
 * he is active from the start, but inside sleeperByDay, which is inactive: that way he and the
 * open coffin appear together, while shutByDay goes. Without a name of its own for each use, the
 * paths would be harder to tell apart.
 */
const Sleeper = ({ name, active = false }: { name: string; active?: boolean }): Markup => (
  <node name={name} x={352} y={-96} active={active}>
    <Figure who="father" mood="asleep" pose="sleep" costume="pyjamas" x={10} y={6} scale={0.62} shadow={false} />
    <Thing of="phone" look="game" x={56} y={22} scale={0.36} angle={-16} />
  </node>
);

/**
 * Gives two torches without a node around them, so the caller has to place them. By day their node
 * is at y = 52. By night they sit in torch_6 at y = 89, inside a node moved by -37, and 89 - 37 is
 * 52 again. The first torch thus comes to (994, 58) in both halls, and a change to one of these
 * offsets needs the same change in the other hall.
 */
const Torches = (): Markup => [<Thing of="torch" look="off" x={-16} y={6} />, <Thing of="torch" look="off" x={12} y={50} angle={8} />];

/**
 * Later children lie over earlier ones, so the tinted vision comes last and covers the whole
 * width, from -360 to 1080. Coffin, wall and jar each carry a locked Cover whose lists reach into
 * both halls: breaking the jar shows torch_6 and the sherds here and torchByDay there, and hides
 * jarByDay. Leave out the path into the day and the glass would still show the jar whole. The
 * three mapped leaks are named from 8 + i, giving leak8, leak9 and leak10; the scene refers to
 * leak9, the one at the clock, so their order matters.
 */
export const Night = (): Markup => (
  <node name="night">
    <Walls light="spooky" />
    <Sprite picture={landing} x={-216} y={-76} />
    <Sprite picture={rod} x={-200} y={430} />
    <Sprite picture={thread} x={-190} y={460} />
    <Fake name="bat_1" x={-190} y={318} w={170} h={120}>
      <Thing name="bat" of="bat" look="flies" y={-70} scale={0.95}>
        <ClipPlayer usual="float" auto />
      </Thing>
    </Fake>
    <Fake name="writing_2" x={120} y={290} w={240} h={130}>
      <Sprite name="scrawl" picture={scrawl} y={20} />
      <Sprite name="drop" picture={drop} x={-12} y={-40} active={false} />
    </Fake>
    <Thing of="wallShelf" look="bare" x={178} y={150} w={150} />
    <Sprite picture={sauce} x={206} y={178} scale={0.9} />
    <Sprite name="chip" picture={chip} x={138} y={140} angle={78} />
    <Also name="rod_1" x={-270} y={430} w={172} h={80} />
    <Also name="sauce_2" x={170} y={160} w={130} h={140} />
    <Thing name="mirror" of="hauntedMirror" x={56} y={-150} scale={0.86} />
    <Thing of="phone" look="photo" x={56} y={-66} scale={0.34} />
    <Figure
      name="lady"
      who="granny"
      costume="ghost"
      look={{ hair: 'long', hairColour: 'black', extras: [] }}
      pose="haunt"
      mood="furious"
      shadow={false}
      x={-216}
      y={-46}
      scale={0.68}
    >
      <ClipPlayer usual="float" auto />
    </Figure>
    <Sprite name="leak" picture={leak} x={-216} y={-74}>
      <ClipPlayer usual="breathe" auto />
    </Sprite>
    <Thing name="socket" of="socket" look="plugged" x={164} y={70} scale={0.6} />
    <Sprite name="cable" picture={cable} x={158} y={42} />
    <Thing name="coffin" of="coffin" x={330} y={-180}>
      <Cover
        isLocked
        look="open"
        how="jelly"
        shows={['../sleeper', '../dreamer_5', '../cable_5', 'view/picture/day/sleeperByDay']}
        hides={['view/picture/day/shutByDay']}
      />
    </Thing>
    <Sleeper name="sleeper" />
    <Also name="dreamer_5" x={331} y={-27} w={240} h={112} active={false} />

    <Fake name="cable_5" x={166} y={10} w={90} h={150} active={false} />
    <node name="portrait" x={484} y={300}>
      <node name="frame" width={184} height={220} />
      <node width={140} height={176}>
        <Mask />
        <Shape width={140} height={176} color={0x2b1b3d} />
        <Figure name="ancestor" who="grandpa" costume="official" mood="furious" y={-226} scale={0.95} watches="charmer" shadow={false} />
      </node>
      <Sprite picture={gilt} />
    </node>
    <Thing name="wall" of="crack" look="large" x={632} y={180} scale={1.05}>
      <Cover isLocked way="fades" shows={['../drummer', '../girl_4', '../drum_4', 'view/picture/day/drummerByDay']} hides={['../thumps']} />
      {/* Whoever strikes the portrait beside it means that. */}
      <node name="rect" width={120} height={220} />
    </Thing>
    <Sprite name="thumps" picture={thumps} x={632} y={180}>
      <ClipPlayer usual="breathe" auto />
    </Sprite>
    <Drummer name="drummer" />
    <Also name="girl_4" x={632} y={216} w={120} h={110} active={false} />
    <Fake name="drum_4" x={632} y={116} active={false}>
      <Prop name="drum" of="long-drum" size={110} isCentred />
    </Fake>
    <Sprite name="moon" picture={moon} x={910} y={340} />
    <Sprite name="clock" picture={tallClock(0)} x={782} y={200} />
    <Thing name="vase" of="vase" look="empty" tone="violet" x={800} y={-200} scale={1.45} />
    <Sprite name="wail" picture={wail} x={868} y={34}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <Thing of="wallShelf" look="bare" x={1010} y={70} w={140} />
    <node name="jar" x={1010} y={50} width={130} height={120} anchorY={0}>
      <Cover
        isLocked
        way="fades"
        sound="lv306_jarBreak"
        shows={['../torch_6', '../sherds', 'view/picture/day/torchByDay']}
        hides={['view/picture/day/jarByDay']}
      />
      <Thing of="clayJar" look="shut" />
      <Sprite name="jarEyes" picture={jarEyes} y={56} />
    </node>
    <Sprite name="sherds" picture={sherds} x={1010} y={52} active={false} />
    {/* Down to the sherds below them. */}
    <Fake name="torch_6" x={1010} y={89} w={140} h={140} stamped={{ x: 30, y: -15 }} active={false}>
      <node y={-37}>
        <Torches />
      </node>
    </Fake>
    {[
      [484, 190],
      [782, 8],
      [800, -204],
    ].map(([x = 0, y = 0], i) => (
      <Sprite name={`leak${8 + i}`} picture={leak} x={x} y={y} scale={0.76}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
    ))}
    <Thing of="chest" look="open" tone="violet" x={968} y={-230} />
    <Fake name="hand_3" x={960} y={-56} w={130} h={170} stamped={{ x: 46, y: -84 }}>
      <Thing name="hand" of="spookHand" y={-60} scale={1.15} />
      <Sprite name="goldwatch" picture={goldWatch} y={-36} />
    </Fake>
    <Thing name="candle" of="candle" x={590} y={-190} scale={0.8} />
    <Sprite name="smoke" picture={smoke} x={590} y={-40} active={false} />
    <Sprite picture={cobweb} x={1020} y={400} />
    <Prop name="spider" of="spider" size={56} x={1000} y={330} />
    <Sprite name="catEyes" picture={eyes} x={782} y={392} />
    <Shape name="vision" x={-360} y={-900} width={1440} height={2030} anchorX={0} anchorY={0} color={0x04301c} opacity={74} />
  </node>
);

/** In the afternoon, with the family at work. */
export const Day = (): Markup => (
  <node name="day">
    <Walls light="afternoon" />
    <Sprite picture={landing} x={-216} y={-76} />
    <Thing of="fan" look="turning" x={-306} y={-82} scale={0.62} />
    <Thing of="stool" x={-210} y={-78} scale={1} />
    <Figure
      name="ladyByDay"
      who="granny"
      costume="dress"
      look={{ dyes: { main: 'white' } }}
      mood="stuffed"
      pose="sit"
      shadow={false}
      x={-210}
      y={-62}
      scale={0.5}
    />
    {/* In her hand it would be behind the bath. */}
    <Thing of="bowl" look="noodles" x={-234} y={-26} scale={0.5} />
    <Fake name="bath_7" x={-210} y={-20} w={90} h={120}>
      <Sprite picture={tub} y={-44} scale={0.74} />
    </Fake>
    <Also name="bather_7" x={-210} y={40} />
    {/* What blows her veil. */}
    <Also name="fan_7" x={-290} y={0} w={100} h={150} />
    <Sprite picture={rod} x={-200} y={430} />
    <Prop of="bat" size={90} x={-180} y={270} />
    <Sprite picture={scrawl} x={120} y={310} />
    <Thing of="wallShelf" look="bare" x={178} y={150} w={150} />
    <Sprite picture={sauce} x={206} y={178} scale={0.9} />
    <Thing of="hauntedMirror" x={56} y={-150} scale={0.86} />
    <Figure name="filmer" who="ghost" mood="winking" pose="wave" shadow={false} x={56} y={-80} scale={0.5} />
    <Thing name="films" of="phone" look="photo" x={56} y={-66} scale={0.34} />
    <Thing name="shutByDay" of="coffin" look="closed" x={330} y={-180} />
    <node name="sleeperByDay" active={false}>
      <Thing of="coffin" look="open" x={330} y={-180} />
      <Sleeper name="sleeps" active />
    </node>
    <Prop of="ladder" size={250} x={484} y={-160} />
    <Figure
      name="ancestorByDay"
      who="grandpa"
      costume="official"
      look={{ hat: null }}
      mood="smug"
      pose="stand"
      x={484}
      y={74}
      scale={0.95}
      shadow={false}
    />
    <Sprite picture={gilt} x={484} y={300} />
    <Fake name="ladder_8" x={484} y={260} w={150} h={120} />
    {[350, 140, 20, -110].map((y) => (
      <Also name="rungs_8" x={484} y={y} w={150} h={130} />
    ))}
    <Thing of="crack" look="large" x={632} y={180} scale={1.05} />
    <Drummer name="drummerByDay" />
    <Sprite name="lamp" picture={moonLamp} x={910} y={340} />
    <Sprite picture={tallClock(2)} x={782} y={200} />
    <Fake name="clock_9" x={782} y={296} w={128} h={150} stamped={{ x: -38, y: -46 }} />
    <Also name="lamp_9" x={910} y={340} />
    <Also name="case_9" x={782} y={125} w={128} h={190} />
    <Figure name="howler" who="neighbour" mood="laughing" pose="bow" x={800} y={-190} scale={0.8} />
    <Thing of="vase" look="empty" tone="violet" x={800} y={-200} scale={1.45} />
    <Fake name="mic_10" x={842} y={-26} w={90} h={90}>
      <Prop of="microphone" size={80} isCentred angle={160} />
    </Fake>
    {/* With all her curls. */}
    <Also name="howls_10" x={794} y={-11} w={156} h={130} />
    <Also name="vase_10" x={800} y={-132} w={140} h={130} />
    <Thing of="wallShelf" look="bare" x={1010} y={70} w={140} />
    <Thing name="jarByDay" of="clayJar" look="shut" x={1010} y={50} />
    <node name="torchByDay" x={1010} y={52} active={false}>
      <Sprite picture={sherds} />
      <Torches />
    </node>
    <Thing of="chest" look="open" tone="violet" x={968} y={-230} />
    <Thing of="spookHand" x={960} y={-116} scale={1.15} />
    <Thing of="cat" look="startled" x={782} y={356} scale={0.5} />
  </node>
);
