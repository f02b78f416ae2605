/*
 * Sets the stage: an evening beach with the teacher on a pier at the left, the mermaid on a rock
 * at the right, and the chest and its heap between them. Props that belong to a reaction are
 * already in place but inactive, and the cues in gifts.ts reach them by node name. ITEMS draws the
 * gifts, and a loop gives each its name, its place in the heap and its clip. A node can therefore
 * be renamed only together with its cues and the names handed to LevelCtrl.
 */
import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ClipPlayer, clip, type Markup, Shape, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Dream } from 'kits/story/Speech';
import { lv516_36_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Ashore, Below } from './ending';
import type { gifts } from './gifts';

/**
 * The key at 0 makes the inactive item visible. It starts tiny, on its side and 290 too low,
 * shoots 30 past its place by 0.2 and has settled upright at 0.25.
 */
const leaps = clip(
  { active: { 0: true }, scale: { 0: 0, 0.25: [1, 'backOut'] }, y: { 0: -290, 0.2: [30, 'quadOut'], 0.25: 0 }, angle: { 0: -90, 0.25: 0 } },
  { onTop: true },
);
/**
 * Flashes twice: bright at 0.05, down to 90 at 0.2, bright again at 0.3. Then it fades and
 * switches itself off.
 */
const strikes = clip({ active: { 0: true, 0.9: false }, opacity: { 0: 0, 0.05: 255, 0.2: 90, 0.3: 255, 0.9: 0 } });
/**
 * The cloud stays dense until 0.3, while it grows quickly to 1.6; after that it only thins out,
 * and at 0.8 it hides itself.
 */
const puffs = clip({ active: { 0: true, 0.8: false }, scale: { 0: 0.4, 0.3: [1.6, 'quadOut'], 0.8: 2 }, opacity: { 0.3: 255, 0.8: 0 } });
/**
 * Has no key that shows the ball, so a cue must have made it visible before. It goes 560 left and
 * 560 up with two full turns, shrinks to 0.3 and is switched off on arrival.
 */
const flies = clip(
  { x: { 0.7: [-560, 'sineOut'] }, y: { 0.7: [560, 'sineOut'] }, angle: { 0.7: 720 }, scale: { 0.7: 0.3 }, active: { 0.7: false } },
  { onTop: true },
);

/**
 * Used once inside each figure, where it is fixed to the face. It stays inactive until its clip
 * runs.
 */
const Smog = (): Markup => (
  <Sprite name="smog" picture={art.puff} active={false}>
    <Worn on="face" />
    <ClipPlayer clips={{ puffs }} />
  </Sprite>
);
/**
 * What the loop in the scene passes to each drawing. `children` carries the player for leaps, so a
 * drawing that doesn't spread all of this onto its node couldn't jump out.
 */
interface Place {
  name: string;
  x: number;
  y: number;
  active: boolean;
  children: Markup;
}
/** Where something lies in the heap: it grows upwards, and a bit of everything can be seen. */
const heap = (i: number) => ({ x: (i % 3) * 66 - 66, y: -206 + Math.floor(i / 3) * 72 + (i % 3) * 8 });
/** In the order in which they come. */
const ITEMS = {
  // The position in this table is the index for heap, so moving an entry moves its gift. The menu
  // has index 0 and lies at x -66, y -206.
  menu: (place) => <Sprite picture={art.menu} {...place} />,
  // y is taken out of place, so the spread can't overwrite the lowered value. At index 1 the heap
  // gives -198, and the phone is set at -256.
  phone: ({ y, ...place }) => <Thing of="phone" look="home" scale={0.62} y={y - 58} {...place} />,
  ticket: (place) => <Sprite picture={art.passage} {...place} />,
  noodles: (place) => <Prop of="steaming-bowl" size={120} isCentred {...place} />,
  // Index 4 is the middle of the second row: x is 1 * 66 - 66 = 0, y is -206 + 72 + 8 = -126.
  shoes: (place) => <Prop of="running-shoe" size={120} isCentred {...place} />,
  ball: (place) => <Prop of="soccer-ball" size={100} isCentred {...place} />,
  octopus: (place) => <Prop of="octopus" size={120} isCentred {...place} />,
  book: (place) => <Sprite picture={art.book} {...place} />,
  shell: (place) => <Prop of="spiral-shell" size={110} isCentred {...place} />,
  flower: (place) => <Sprite picture={art.flower} {...place} />,
  tail: (place) => <Sprite picture={art.tail} {...place} />,
  bowl: (place) => <Sprite picture={art.bowl} {...place} />,
} satisfies Record<keyof typeof gifts, (place: Place) => Markup>;

/** From the pier under her shoes to the cloud with her wish, with a hand held out above the heap. */
const HER_REACH = [
  { x: -120, y: -110 },
  { x: 114, y: -110 },
  { x: 114, y: 246 },
  { x: 156, y: 246 },
  { x: 156, y: 640 },
  { x: -120, y: 640 },
];
/** From the rock that she sits on to the cloud with the tea. */
const MERMAIDS_REACH = [
  { x: -101, y: -110 },
  { x: 165, y: -110 },
  { x: 165, y: 463 },
  { x: 90, y: 640 },
  { x: -137, y: 640 },
  { x: -101, y: 463 },
];

/**
 * Later nodes are drawn over earlier ones, so the order here is also the depth: the heap covers
 * the figures, and the wishes float above it. The outlines are measured from their role nodes. The
 * teacher's ends at -206 + 156 = -50 and the mermaid's begins at 196 - 137 = 59, which leaves a
 * gap in the middle, so one spot can't belong to both. Whoever moves a role or widens an outline
 * has to keep them apart.
 */
export const scene = (
  <LevelRoot name="516_lv_36" panel="516_36">
    <LevelCtrl role1Node="role1" role2Node="role2" items="items" boxrect="boxrect" startScene="startScene" end="end" music="lv516_36_bgm" />
    <Nature land="beach" light="evening" bare />
    <node name="leftScene">
      <Sprite picture={art.lamp} x={-330} y={-196} />
      <Sprite name="jp" picture={art.passage} x={-292} y={24} angle={-12} scale={0.86} active={false} />
      <Sprite picture={art.pier} x={-86} y={-170} />
      <Thing name="homework" of="homeworkPile" look="high" x={-318} y={-182} scale={0.9} />
      {/* Beside her they would lie behind the heap. */}
      <Prop name="saoba" of="running-shoe" size={90} x={-308} y={-74} active={false} />
    </node>
    <node name="role1" x={-206} y={-186}>
      <Outline corners={HER_REACH} />
      <Figure name="teacher" who="teacher" scale={1.14} look={{ extras: ['glasses'] }} mood="sad">
        <Sprite name="xl" picture={art.pearls} y={110} active={false}>
          <Worn on="chest" />
        </Sprite>
        <Prop name="conch" of="spiral-shell" size={84} isCentred x={92} y={50} active={false}>
          <Worn on="face" />
        </Prop>
        <Smog />
      </Figure>
      <node name="rect" y={240} width={210} height={490} />
    </node>
    <Prop name="kept" of="spiral-shell" size={70} x={-284} y={-196} active={false} />
    <Sprite name="bg" picture={art.memory} x={-130} y={-200} scale={0.8} active={false} />
    <Sprite name="man" picture={art.curious} x={-250} y={-340} scale={0.76} active={false} />
    <node name="rightScene">
      <Sprite name="gzt" picture={art.longMenu} x={288} y={-110} active={false} />
      <Sprite picture={art.rock} x={200} y={-180} />
    </node>
    <node name="role2" x={196} y={-190}>
      <Outline corners={MERMAIDS_REACH} />
      <Figure name="mermaid" who="heroine" scale={1.14} costume="swim" look={{ hair: 'wavy', extras: ['greenTail'], shoes: 'none' }} mood="sad">
        <Sprite name="coat" picture={art.coat} x={-34} active={false}>
          <Worn on="thingL" />
        </Sprite>
        <Smog />
      </Figure>
      <node name="rect" x={32} y={218} width={266} height={490} />
    </node>
    <node name="gwd" x={186} y={-340} active={false}>
      <Sprite picture={art.star} scale={1.2} />
      <Thing of="phone" look="shopping" y={-10} scale={0.62} />
    </node>
    <Sprite name="hua" picture={art.flower} x={296} y={-352} active={false} />
    <Sprite name="hzp" picture={art.bowl} x={300} y={-200} active={false} />
    <Prop name="guifu" of="soccer-ball" size={80} isCentred x={110} y={-180} active={false}>
      <ClipPlayer clips={{ flies }} />
    </Prop>
    <node name="boxrect" y={-462} width={250} height={180} anchorY={0} active={false}>
      <Sprite name="closed" picture={art.chest} />
      <Sprite name="open" picture={art.openChest} active={false} />
    </node>
    <node name="items">
      {Object.entries(ITEMS).map(([name, Item], i) => (
        <Item {...{ name }} {...heap(i)} active={false}>
          <ClipPlayer clips={{ leaps }} />
        </Item>
      ))}
    </node>
    <node name="wishes">
      <Sprite name="tailWish" picture={art.wishesTail} x={-150} y={390}>
        <Dream of="role1/teacher" />
        <ClipPlayer usual="pulse" auto />
      </Sprite>
      <Sprite name="teaWish" picture={art.wishesTea} x={170} y={390}>
        <Dream of="role2/mermaid" />
        <ClipPlayer usual="pulse" auto />
      </Sprite>
    </node>
    <node name="startScene">
      <Shape name="storm" y={-900} width={720} height={2030} anchorY={0} color={colour(TONES.ink.deep)} opacity={120} />
      <Sprite name="shandian1" picture={art.bolt} y={230} scale={1.4} active={false}>
        <ClipPlayer clips={{ strikes }} />
      </Sprite>
    </node>
    <Ashore />
    <Below />
  </LevelRoot>
);
