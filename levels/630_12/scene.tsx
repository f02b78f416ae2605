/*
 * Builds the level as one tree of nodes: a room with a hidden night version, a window with its
 * suns, the people, the things that suffer from the heat, and what the player can drag. Draggables
 * are tied to their goals by name: `onto` and `refusedBy` hold node names or paths such as
 * `sky/outside`, and some of these, like `dog` and `hen`, are declared in the targets that `Floor`
 * adds. Renaming or moving a node therefore means changing those lists too. What belongs to a
 * later moment, such as the husband, the inspector and the button, is already in place but starts
 * inactive.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { ClipPlayer, clip, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Outline } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import { LevelCtrl_630_12 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Bedtime } from './ending';
import { Floor, Table } from './things';

/** All but the last one: x, y, size. */
const CROWD = [
  [-196, 52, 0.92],
  [-104, 60, 0.86],
  [-6, 56, 0.92],
  [92, 62, 0.86],
  [190, 52, 0.94],
  [-206, -46, 1],
  [-112, -52, 1.02],
  [108, -52, 1.02],
  [204, -46, 1],
] as const;
/** The window, as seen from the last one. */
const SKY = [
  { x: -234, y: -74 },
  { x: 238, y: -74 },
  { x: 238, y: 154 },
  { x: -234, y: 154 },
];
/**
 * The area of `sky/outside`. Left, right and below it equals the node's own box of 550 by 290,
 * that is 275 and 145 from the middle; only the top is raised, from 145 to 340. With the sky at y
 * 342 and scale 0.9, and the node at -14, it reaches from about 199 up to 635 in the level, so a
 * throw that lands well above the window still counts.
 */
const ABOVE = [
  { x: -275, y: -145 },
  { x: 275, y: -145 },
  { x: 275, y: 340 },
  { x: -275, y: 340 },
];
/**
 * The plane starts inactive, so the clip has to show it at 0 and hide it again at 0.9. In between
 * it crosses from lower left to upper right and shrinks from 1.3 to 0.4, as if flying away; most
 * of the climb, from -90 to 40, is done by 0.5. The constant's name is also the clip's name,
 * because it is handed over as `{ sails }`.
 */
const sails = clip({
  active: { 0: true, 0.9: false },
  x: { 0: -120, 0.9: 210 },
  y: { 0: -90, 0.5: [40, 'sineOut'], 0.9: 90 },
  scale: { 0: 1.3, 0.9: 0.4 },
});
/**
 * Spread into the draggable of all three slips, so they share one goal, one list of refusals and
 * one sound. The goal is the same node as for the bow, and `hitSound` has to match a key in the
 * level's sounds.
 */
const paper = { onto: ['sky/outside'], refusedBy: ['guest', 'dog', 'woman', 'door'], hitSound: 'lv630_12_paper' };

/**
 * Repeated nodes get their names from their index: the crowd is `0` to `8`, the slips `slip0` to
 * `slip2`, the ice `0` to `7`. In the crowd `i % 3` picks both the picture and the arrow's tilt,
 * so sun 4 has `suns[1]` and an arrow at 0 degrees, its neighbours -14 and 14. Ice cubes stand 70
 * apart, from -316 to 174, every second one 10 higher. Changing the order of such an array also
 * changes which name belongs to which place.
 */
export const scene = (
  <LevelRoot name="630_lv_12" panel="630_12">
    <LevelCtrl music="lv630_12_bgm" />
    <node name="map">
      <Room wall="plain" tone="sand" floor="planks" light="day" y={130} carpet={null} />
      <Room name="night" wall="plain" tone="sand" floor="planks" light="night" y={130} carpet={null} active={false} />
    </node>
    <Sprite picture={art.beam} y={830} />
    <Sprite name="glare" picture={art.glare} y={170} />
    <node name="sky" x={-8} y={342} scale={0.9}>
      <Sprite picture={art.night} />
      <Sprite name="day" picture={art.day} />
      <node name="crowd">
        {CROWD.map(([x, y, scale], i) => (
          <node name={`${i}`} x={x} y={y} scale={scale}>
            <Sprite picture={art.suns[i % 3] ?? null} />
            <Sprite name="arrow" picture={art.arrow} x={-24} y={-8} angle={-14 + (i % 3) * 14} active={false} />
          </node>
        ))}
      </node>
      <Sprite name="sun" picture={art.sun} x={-2} y={-44} scale={1.1}>
        <LevelTargetItem interactable={false} />
        {/* Alone in the sky it is cooled wherever in the window the ice is let go. */}
        <Outline corners={SKY} />
      </Sprite>
      <Sprite picture={art.frame} />
      {/* With its frame and sill, and for whoever throws too high the wall above. */}
      <node name="outside" y={-14} width={550} height={290}>
        <Outline corners={ABOVE} />
      </node>
      <node name="words" x={-70} y={-100} />
      <Sprite name="plane" picture={art.plane} active={false}>
        <ClipPlayer clips={{ sails }} />
      </Sprite>
    </node>
    <Sprite picture={art.tube} x={306} y={352} />
    <Sprite name="mercury" picture={art.mercury} x={306} y={278} />
    <Thing name="door" of="door" x={300} y={10} scale={0.5} />
    <Sprite name="notice" picture={art.notice} x={160} y={158} scale={0.82} />
    <node name="guest" x={-264} y={-70} scale={0.84}>
      <Figure name="giant" who="boss" costume="farmer" mood="smug" pose="sitFloor" look={{ hat: null }} scale={0.86} />
      <Sprite picture={art.barrel} x={104} y={-14} scale={0.9} />
      <Sprite picture={art.straw} x={100} y={96} />
      {/* It goes with him, as far as he runs. */}
      <Thing name="chaser" of="cockroach" look="sits" x={118} y={94} scale={0.9} active={false} />
    </node>
    <Thing name="bench" of="bench" x={-10} y={-96} scale={0.66} />
    <Figure name="woman" who="mother" costume="palace" mood="fainted" pose="prone" x={-14} y={-22} scale={0.7}>
      <Guises
        of={{
          melts: {},
          sits: { mood: 'dizzy', pose: 'sit' },
          wakes: { mood: 'puzzled', pose: 'sit' },
          cool: { mood: 'happy', pose: 'sitCheer' },
        }}
      />
    </Figure>
    <Table />
    {/* Right above his head: anywhere else his words would seem to be hers. */}
    <node name="husbandWords" x={190} y={330} />
    {/* What he has done all day, beside him: before his own clothes nobody would see a fish. */}
    <Figure
      name="husband"
      who="father"
      costume="hero"
      look={{ hold: { L: art.angled } }}
      mood="happy"
      pose="receive"
      x={246}
      y={-130}
      scale={0.92}
      active={false}
    >
      <BubbleAt place="husbandWords" firm />
    </Figure>
    <Floor />
    <Thing name="heater" of="heater" look="on" x={306} y={-210} scale={0.78}>
      <Sprite picture={art.note} y={136} />
    </Thing>
    <Prop name="bow" of="bow-and-arrow" size={98} isCentred x={-304} y={350}>
      <Draggable onto={['sky/outside']} refusedBy={['dog', 'guest', 'woman']} />
    </Prop>
    <node name="trash">
      {[
        [-104, -318],
        [112, -440],
        [226, -334],
      ].map(([x = 0, y = 0], i) => (
        <Sprite name={`slip${i}`} picture={art.slip} x={x} y={y}>
          <Draggable {...paper} />
        </Sprite>
      ))}
    </node>
    <Thing name="cockroach" of="cockroach" look="sits" x={318} y={-400} scale={0.7}>
      <Draggable onto={['guest']} refusedBy={['woman', 'dog', 'hen', 'door', 'sky/outside']} />
      <ClipPlayer usual="nod" />
    </Thing>
    <node name="ice" y={-566}>
      <TokenStack spends="first" hits="on" isNearest refusedBy={['sky/crowd', 'guest', 'woman', 'heater']} hitSound="lv306_16_2" />
      {[0, 1, 2, 3, 4, 5, 6, 7].map((i) => (
        <Sprite name={`${i}`} picture={art.ice} x={-316 + i * 70} y={(i % 2) * 10} />
      ))}
    </node>
    {/* He hides neither the guest nor the notes that he finds, and below him his words would seem to be the sun's. */}
    <Figure name="inspector" who="guard" costume="official" mood="angry" pose="stand" x={-84} y={-262} scale={1.02} active={false}>
      <Sprite name="returned" picture={art.sun} x={76} y={130} />
      <node name="below" x={84} y={-90} width={750} height={470}>
        <KeptFree />
      </node>
    </Figure>
    <CaptionButton name="button" caption="开门" x={0} y={-566} w={230} active={false} />
    <Bedtime />
  </LevelRoot>
);
