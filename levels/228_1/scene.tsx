/*
 * Builds the node tree of the level: four pictures on a paged strip, two scrolling lists of
 * draggable pieces, the line of the song and the closing picture. Each entry of pieces.ts becomes
 * a list item, and its id and names are turned into the paths of its gap, its filling and its
 * other targets. Lists and pictures are thus tied together by node names, and a rename in
 * places.tsx has to be followed here, in pieces.ts and in reactions.ts.
 */
import { placed } from 'art';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { ClipPlayer, clip, Layout, type Markup, PageView, ScrollView, Sprite } from 'engine';
import { TuneClock } from 'kits/clock/TuneClock';
import { Draggable } from 'kits/drag/Draggable';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LC_228_1 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Bedtime } from './ending';
import { Item_228_1 as Item } from './Item_228_1';
import { type Piece, PROPS, ROLES } from './pieces';
import { Balcony, LivingRoom, Shop, Town } from './places';
import { LINE_Y, VERSES } from './songs';

/** The picture ends here, and the remote control begins. */
const EDGE = -236;

/**
 * The kind goes into the item names, as in item_prop_111, which is a key of wrongTries; h also
 * limits the size of the icons.
 */
interface ListPlan {
  name: string;
  kind: string;
  pieces: readonly Piece[];
  y: number;
  w: number;
  h: number;
}
/**
 * The shift of (w - 680) / 2 lines up the left edges: widths 680 and 540 give x 0 and -70, and
 * both lists begin at -340. The content is anchored on its left, so it grows to the right as the
 * layout resizes it.
 */
const List = ({ name, kind, pieces, y, w, h }: ListPlan): Markup => (
  <node name={`${name}List`} x={(w - 680) / 2} y={y} width={w} height={h}>
    <ScrollView content={`./${name}`} takesOver={false} />
    <node name={name} x={-w / 2} anchorX={0} height={h}>
      <Layout spacing={10} left={10} right={10} resizes />
      {pieces.map((piece) => (
        <Entry kind={kind} piece={piece} h={h} />
      ))}
    </node>
  </node>
);
/** The number of a piece begins with that of its picture. */
const sceneOf = ({ id }: Piece): string => `pages/strip/scene${Math.floor(id / 100)}`;
const Entry = ({ kind, piece, h }: { kind: string; piece: Piece; h: number }): Markup => {
  const { frame } = piece.picture;
  // Fits the picture into 150 by h - 14 without distortion: a frame of 300 by 200 in a list 120
  // high gets the smaller of 0.5 and 0.53, so 150 by 100. Small pictures are enlarged, and a
  // narrow one still gets an item 100 wide to take hold of.
  const scale = Math.min(150 / frame.w, (h - 14) / frame.h);
  return (
    <node name={`item_${kind}_${piece.id}`} width={Math.max(100, frame.w * scale)} height={h}>
      <Draggable
        lifts="up"
        rise={50}
        hits="finger"
        isCentred
        grows={1.4}
        misses="home"
        liftSound=""
        hitSound="findword_success"
        missSound="228-err"
      />
      <Item
        eventId={piece.id}
        preEventIdArr={piece.needs}
        targetNode={`${sceneOf(piece)}/place${piece.id}`}
        isFor={piece.isFor?.map((name) => `${sceneOf(piece)}/${name}`) ?? []}
        compShowNodeArr={[`${sceneOf(piece)}/${piece.shows}`]}
        compHideNodeArr={[`${sceneOf(piece)}/place${piece.id}`]}
      />
      <Sprite name="icon" picture={placed(piece.picture, { scale })} x={-(frame.x + frame.w / 2) * scale} y={(frame.y + frame.h / 2) * scale} />
    </node>
  );
};

/** The thing flies out of the picture into the gap of the line. */
const comes = clip({ active: { 0: true, 1: false }, x: { 0.9: [0, 'quadIn'] }, y: { 0.9: [0, 'quadIn'] }, scale: { 0: 1.1, 0.9: 0.5 } });
/**
 * Matched to VERSES by index, so the order must be that of the verses; a verse beyond these gets
 * no picture.
 */
const MISSING = [art.television, art.keys.mute, art.keys.forward, art.keys.off];

/**
 * Mind the names: word_1 to word_3 go to LevelCtrl, while word1 and onwards are the things that
 * fly in. Each of those has a parent over its gap, so the clip ends at 0, 0: a missing word at
 * index 2 puts the parent half a letter left of the middle.
 */
const Line = (): Markup => (
  <node name="line" y={LINE_Y}>
    <Sprite name="word_1" />
    <Sprite name="word_2" opacity={0} />
    <Sprite name="word_3" kind="filled" fillRange={0} />
    <Sprite name="ball" picture={art.ball} active={false} />
    {VERSES.map(({ text, missing }, i) => (
      <node x={(text.indexOf(missing) - 2.5) * art.LETTER}>
        <Sprite name={`word${i + 1}`} picture={MISSING[i] ?? null} x={i ? 100 : 380} y={340} active={false}>
          <ClipPlayer clips={{ comes }} />
        </Sprite>
      </node>
    ))}
    {VERSES.map((_, i) => (
      <node name={`song${i + 1}`} active={false}>
        <TuneClock tune={`228-s0${i + 1}`} />
      </node>
    ))}
  </node>
);

/**
 * The pages are 1140 high and centred at EDGE + 570, so their lower edge is EDGE. The strip takes
 * that shift back, which makes scene coordinates equal to the level's and lets each Song outline
 * coincide with the Line, though the Line stays put when pages turn.
 */
export const scene = (
  <LevelRoot name="228_lv_1">
    <ShowTapOnRect />
    <LevelCtrl
      scenes="pages"
      layout_role="layout_roleList/layout_role"
      layout_prop="layout_propList/layout_prop"
      word_1="line/word_1"
      word_2="line/word_2"
      word_3="line/word_3"
      qiangge="pages/strip/scene1/qiangge"
      ykq="ykq"
      ghostWoman="pages/strip/scene1/screen/ghostWoman"
      guishou_ani="pages/strip/scene1/screen/guishou_ani"
    />
    <node name="pages" y={EDGE + 570} width={720} height={1140}>
      <PageView content="./strip" ease="backOut" takesOver />
      <node name="strip" y={-EDGE - 570}>
        <LivingRoom />
        <Balcony />
        <Shop />
        <Town />
      </node>
    </node>
    <Sprite picture={art.remote} y={EDGE - 78} />
    <List name="layout_role" kind="role" pieces={ROLES} y={EDGE - 182} w={680} h={172} />
    <List name="layout_prop" kind="prop" pieces={PROPS} y={EDGE - 344} w={540} h={120} />
    <Line />
    <Sprite name="ykq" picture={art.flyingRemote} x={-60} y={60} active={false} />
    <Bedtime />
  </LevelRoot>
);
