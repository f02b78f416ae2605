/*
 * Builds the scenes and both endings as trees of nodes. The controller finds nodes by path, such
 * as below/monster_7/face, so a renamed or newly wrapped node breaks its cues. Children listed
 * later stand in front: in the bed the lipstick and the plait come before the pillow and the quilt
 * that hide them, and the arm comes before the bed. Here y grows upwards. Both endings, succ and
 * fail, start inactive and wait for the controller, and what should appear later within a scene,
 * such as the sobs, is inactive too.
 */
import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { ClipPlayer, type Markup, type NodeFields, Sprite } from 'engine';
import { Also, Clue } from 'kits/find/Clue';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { FindBar } from 'kits/find/FindBar';
import { Scene } from 'kits/find/Scene';
import { Floor } from 'panel/Floor';
import * as art from './drawings';

/**
 * Father and daughter wear it in every scene and in both endings, so it is named once for them
 * all.
 */
const NIGHTDRESS = 'pyjamas';

/**
 * With anchorX at 0.62 the leaf's 500 reach from -310 to 190. On the right that is just the edge
 * of the door, which is 380 wide; on the left it goes well past the door, so a tap on the father
 * at -226 opens it as well. The leaf is also the one thing the controller waits for here.
 */
export const DoorScene = (): Markup => (
  <Scene name="door" isFirst>
    <Sprite picture={art.hall} />
    {/* With the sobs that come from below it, and him who is to go in. */}
    <node name="leaf" y={-8} width={500} height={836} anchorX={0.62}>
      <Sprite picture={art.door} y={18} />
    </node>
    <Sprite picture={art.sobs} x={36} y={-372} scale={0.7}>
      <ClipPlayer usual="pulse" auto />
    </Sprite>
    <Figure name="listener" who="father" costume={NIGHTDRESS} view="back" x={-226} y={-520} scale={1.2} />
  </Scene>
);

/** What she has hidden in it lies under the pillow and the upper quilt. */
const Bed = (): Markup => [
  <Sprite picture={art.arm} x={-266} y={-296} />,
  <Sprite name="bed" picture={art.bed} y={-96} />,
  <Clue name="lipstick_3" x={-196} y={-42} w={90} h={60}>
    <Sprite picture={art.lipstick} />
  </Clue>,
  <node name="pillow" x={-206} y={-34} width={160} height={84}>
    <Cover moves={{ x: 130 }} sound="lv316_scatter" />
    <Sprite picture={art.pillow} />
  </node>,
  <Sprite picture={art.blanket} x={156} y={-62} />,
  <Clue name="plait_4" x={236} y={-26} w={84} h={148}>
    <Sprite name="plait" picture={art.plait} y={-74} scale={1.4}>
      <ClipPlayer usual="tremble" auto />
    </Sprite>
  </Clue>,
  <node name="quilt" x={156} y={-62} width={300} height={190} anchorY={0.42}>
    <Cover way="fades" sound="lv316_curtain" hides={['../teddy']} />
    <Sprite picture={art.quilt} />
  </node>,
  <Prop name="teddy" of="teddy-bear" size={104} x={86} y={-62} />,
];

/** She has an answer to everything. */
export const Bedroom = (): Markup => (
  <Scene name="bedroom">
    <Floor top={-546} />
    <Room wall="wallpaper" floor="planks" light="night" carpet="pink">
      <Thing name="wardrobe" of="wardrobe" x={250} scale={0.86} />
    </Room>
    <Sprite picture={art.ceiling} />
    <node name="poster_1" x={-226} y={268} width={180} height={240}>
      <SpotCom />
      <Sprite name="notice" picture={art.poster} />
    </node>
    <Bed />
    <Clue name="cups_2" x={206} y={-296} w={230} h={100}>
      <Sprite picture={art.cups} scale={1.1} />
    </Clue>
    <Clue name="tissues_5" x={-250} y={-296} w={182} h={110}>
      <Sprite name="tissues" picture={art.tissues} x={-16} />
    </Clue>
    <Figure name="girl" who="girl" costume={NIGHTDRESS} mood="cheeky" pose="stand" x={-40} y={-470} scale={1.1} />
    {/* We are in his place: he only looks in when he speaks. */}
    <Figure name="dad" who="father" costume={NIGHTDRESS} x={560} />
    <Sprite name="sobs" picture={art.sobs} x={166} y={-190} scale={0.8} active={false} />
    <FindBar name="bar1" inRow={5} titles={['招聘', '茶杯', '口红', '辫子', '纸巾']}>
      <Sprite picture={art.poster} scale={0.22} />
      <Sprite picture={art.cups} scale={0.28} />
      <Sprite picture={art.lipstick} scale={0.7} />
      <Sprite picture={art.plait} scale={0.4} y={-16} />
      <Sprite picture={art.tissues} scale={0.4} />
    </FindBar>
  </Scene>
);

/** He only wanted to frighten somebody. */
const Monster = ({ tone, children, ...place }: NodeFields & { tone?: 'pink'; children?: Markup }): Markup => (
  <node {...place} width={120} height={110} anchorY={0}>
    <node name="mouth" y={56} />
    <Thing name="fur" of="fluff" {...(tone && { tone })} />
    {children}
  </node>
);
/**
 * Returns a list and not a node around it, so the face and the braids become direct children of
 * the monster. That is what keeps the paths monster_7/face and monster_7/braids true. The braids
 * come last and hang in front of the face. Given no children, the monster wears the painted smile,
 * as the pupil and the colleague do; only the one below the bed brings a face that can change.
 */
const Dressed = ({ children = <Sprite picture={art.rouge} /> }: { children?: Markup }): Markup => [
  children,
  <Sprite name="braids" picture={art.braids} />,
];

/**
 * Shared by the room below the bed and by the losing ending, so the dust lies in the same places
 * in both. The index becomes part of the name, and the controller lists 0, 1 and 2 by hand for
 * what a tap does: a fourth point would be drawn, but would need its own entry there.
 */
const DUST = [
  [-228, -434],
  [210, -380],
  [-290, -350],
] as const;
/**
 * The monster fills the middle: 120 by 110 at a scale of 3.1 is about 372 by 341. The clues that
 * overlap him are therefore listed after him and lie in front. Of his faces only sad starts
 * active, and the controller switches to the others. An Also widens a clue by its number: the
 * syringe hangs at -236 + 126 = -110, while the box of queue_9 ends at -126, so injection_9 takes
 * the taps there. The bar counts from 6, and its titles and small pictures must keep the same
 * order as the clues.
 */
export const Below = (): Markup => (
  <Scene name="below">
    <Floor top={-546} />
    <Sprite picture={art.below} />
    {DUST.map(([x, y], i) => (
      <Sprite name={`dust${i}`} picture={art.dust} x={x} y={y} />
    ))}
    <Sprite name="lights" picture={art.lights} />
    {/* The player is to ask him, and all of his fur is to blame. */}
    <Monster name="monster_7" x={16} y={-330} scale={3.1}>
      <SpotCom />
      <Dressed>
        <node name="face">
          {Object.entries(art.plight).map(([name, picture]) => (
            <Sprite name={name} picture={picture} active={name === 'sad'} />
          ))}
        </node>
      </Dressed>
      <Sprite name="tear" picture={art.tear} x={-24} y={62}>
        <ClipPlayer usual="flicker" auto />
      </Sprite>
    </Monster>
    {/* The ring goes round braids that can be seen, and above his words. */}
    <Clue name="hair_7" x={212} y={-186} w={250} h={160} />
    <Also name="braids_7" x={220} y={-190} w={280} h={190} />
    <Also name="braids_7" x={-170} y={-196} w={230} h={150} />
    <Also name="head_7" x={16} y={20} w={330} h={170} />
    <Clue name="table_6" x={-70} y={-390} w={230} h={150}>
      <Sprite name="table" picture={art.table} y={-10} scale={1.15} />
    </Clue>
    <Clue name="exam_8" x={262} y={-40} w={140} h={170}>
      <Sprite name="exam" picture={art.exam} />
    </Clue>
    <Clue name="queue_9" x={-236} y={-110} w={220} h={150}>
      <Sprite name="queue" picture={art.queue} scale={0.94} />
      <Sprite picture={art.injection} x={126} y={62} scale={0.94} />
    </Clue>
    {/* Before his forehead. */}
    <Also name="injection_9" x={-110} y={-44} w={100} h={110} />
    <Clue name="lamp_10" x={258} y={262} w={130} h={130}>
      <Sprite name="lamp" picture={art.darkLamp} y={20} />
    </Clue>
    <FindBar name="bar2" first={6} inRow={5} titles={['茶桌', '发型', '考卷', '排队', '小灯']}>
      <Sprite picture={art.table} scale={0.3} />
      <Sprite picture={art.braids} scale={0.36} y={-24} />
      <Sprite picture={art.exam} scale={0.34} />
      <Sprite picture={art.queue} scale={0.28} />
      <Sprite picture={art.darkLamp} scale={0.5} y={16} />
    </FindBar>
  </Scene>
);

/**
 * The order counts: the controller takes index 1 for the call and the other two for believing her,
 * so a new answer put before the middle one would change who wins. The buttons stand 114 apart, at
 * -350, -464 and -578. That leaves a gap between the two on show, into which the call fits when it
 * appears.
 */
const ANSWERS = [
  ['btn_top', '信她，关灯睡觉', -350, 'blue'],
  ['btn_center', '打给妖怪的妈妈', -464, 'green'],
  ['btn_bottom', '信她，坐下喝茶', -578, 'violet'],
] as const;
/**
 * The middle button starts inactive and is brought in by the controller once the popup has been
 * studied. The buttons end at -90 + 220 = 130 and the phone's box begins at 270 - 60 = 210, so the
 * two don't share any taps. That box is also where a carried call may be let go. The trembling
 * sits on the phone inside and not on the node around it, so the box stays still while the phone
 * rings, and the jump played on the node doesn't get in its way.
 */
export const Selecting = (): Markup => (
  <Scene name="selecting">
    <Room wall="wallpaper" floor="planks" light="night" carpet="pink" />
    <Sprite picture={art.ceiling} />
    <node name="sign" y={90}>
      <ClipPlayer usual="sway" auto />
      <Sprite picture={art.help} x={120} />
    </node>
    <Sprite name="bed" picture={art.bed} y={-40} />
    <Figure name="angel" who="girl" costume={NIGHTDRESS} look={{ hat: 'halo' }} mood="happy" pose="plead" x={-120} y={-290} scale={1.3} />
    <node name="phone" x={270} y={-210} width={120} height={200}>
      <Thing of="phone" look="ringing" y={-90}>
        <ClipPlayer usual="tremble" auto />
      </Thing>
    </node>
    <node name="answers">
      {ANSWERS.map(([name, caption, y, tone]) => (
        <CaptionButton {...{ name, caption, tone, y }} x={-90} w={440} active={name !== 'btn_center'} />
      ))}
    </node>
  </Scene>
);

/** She has come in her good glasses. */
export const Graduation = (): Markup => (
  <node name="succ" active={false}>
    <Sprite picture={art.hall} />
    <Sprite picture={art.doorway} />
    <Figure name="dad" who="father" costume={NIGHTDRESS} x={560} y={60} />
    <Monster name="mama" tone="pink" x={-70} y={-170} scale={3.5}>
      <Sprite picture={art.glasses} y={72} scale={1.1} />
      <Prop of="handbag" size={44} x={50} y={32} />
    </Monster>
    <Monster name="pupil" x={176} y={-320} scale={1.9}>
      <Dressed />
      <Prop of="backpack" size={46} x={-56} y={2} />
    </Monster>
    <Sprite picture={art.diploma} x={-70} y={-250} angle={-4} scale={1.1} />
    <Figure name="teacher" who="girl" costume={NIGHTDRESS} mood="laughing" pose="wave" x={-250} y={-370} scale={1.1} />
    <node name="poster" y={0} width={700} height={980} />
  </node>
);

/** The next guest. */
export const NextGuest = (): Markup => (
  <node name="fail" active={false}>
    <Sprite picture={art.below} />
    {DUST.map(([x, y], i) => (
      <Sprite name={`dust${i}`} picture={art.dust} x={x} y={y} />
    ))}
    <Sprite picture={art.lights} />
    <Sprite picture={art.queue} x={166} y={110} scale={1.3} />
    <Monster name="colleague" x={190} y={-260} scale={1.9}>
      <Dressed />
    </Monster>
    <Figure name="guest" who="father" costume={NIGHTDRESS} mood="scared" pose="sitFloor" look={{ hat: 'crown' }} x={-70} y={-360} scale={1.4}>
      <Sprite picture={art.ninth} scale={0.7}>
        <Worn on="chest" />
      </Sprite>
    </Figure>
    <Sprite picture={art.injection} x={-10} y={10} scale={1.1} />
    <Sprite picture={art.table} x={110} y={-420} scale={1.2} />
  </node>
);
