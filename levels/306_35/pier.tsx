/** One of them is handsome, the other one is right. */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { Sprite } from 'engine';
import { Also, Clue } from 'kits/find/Clue';
import { FindBar } from 'kits/find/FindBar';
import { Scene } from 'kits/find/Scene';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import { Floor } from 'panel/Floor';
import * as art from './drawings';
import { Island, Pier } from './place';
import { bow } from './turtle';

/** Whoever reaches into his life ring means him, too. */
const Hole = () => <node name="hole" x={-46} y={70} width={70} height={70} />;

/**
 * The node names are addresses for the asides in finds.ts: `offer/seller`, `offer/zombie`,
 * `offer/her`, `banner` and `suitcase`. A renamed node loses its reaction to a finger. The banner
 * is a child of Island, which puts its children into `body`, the node with the float clip, so it
 * moves with the island instead of hanging in the air. The figures follow the Pier because they
 * have to stand in front of the island and get the touch before it. Scale is left at 1 here, so
 * the island gets the deep `surf` and not `ripples`.
 */
export const Offer = () => (
  <Scene name="offer" isFirst>
    <Floor top={-546} />
    <Pier>
      <Island water={-90}>
        <Sprite name="banner" picture={art.banner} y={300} />
      </Island>
    </Pier>
    <Figure name="seller" who="charmer" mood="smug" pose="offer" hold="loudhailer" x={-236} y={-350} scale={1.08} />
    <Figure name="zombie" who="zombie" look={art.rescuer} mood="sad" pose="stand" x={228} y={-350} scale={1.08}>
      <Hole />
    </Figure>
    <Figure name="her" who="heroine" look={art.graduate} mood="puzzled" x={0} y={-500} scale={1.12} />
    <Thing name="suitcase" of="suitcase" x={-120} y={-490} scale={0.66} />
  </Scene>
);

/** Where the tickets are sold. */
export const Stall = () => (
  <Scene name="stall">
    <Pier edge={-130}>
      <Island x={150} y={150} scale={0.62} water={-90}>
        <Also name="palm_3" x={216} y={394} w={160} h={130} />
        <Clue name="bow_3" x={196} y={260} w={190} h={170}>
          <Sprite picture={bow} />
        </Clue>
      </Island>
    </Pier>
    <Figure name="seller" who="charmer" mood="smug" pose="wave" x={-214} y={-290} />
    <Sprite picture={art.booth} x={-190} y={-300} />
    <Sprite picture={art.counter} x={-190} y={-300} />
    <Clue name="photos_1" x={-190} y={-210} w={300} h={124}>
      <Sprite name="photos" picture={art.photos} />
    </Clue>
    <Clue name="ticket_2" x={-92} y={-84} w={134} h={90}>
      <Sprite name="ticket" picture={art.ticket} scale={0.86} />
    </Clue>
    <Clue name="notice_4" x={66} y={-40} w={190} h={116}>
      <Sprite name="notice" picture={art.notice} scale={0.82} />
    </Clue>
    <Clue name="prints_5" x={10} y={-420} w={340} h={150}>
      <Sprite name="prints" picture={art.print} />
    </Clue>
    <Figure name="her" who="heroine" look={art.graduate} mood="happy" x={276} y={-400} />
    <FindBar name="bar1" inRow={5} titles={['照片', '船票', '椰树', '告示', '脚印']}>
      <Prop of="camera" size={48} isCentred />
      <Prop of="admission-tickets" size={48} isCentred />
      <Prop of="palm-tree" size={48} isCentred />
      <Prop of="three-oclock" size={48} isCentred />
      <Sprite picture={art.printIcon} scale={0.17} />
    </FindBar>
  </Scene>
);

/**
 * How much larger the two suspects, the seller and his rival, are drawn for their searches. The
 * node inside each figure has scale 1 / TALL, which cancels this, so what hangs there is measured
 * in units of the scene: `alarm_10` stays 150 by 170, where without that node it would grow to 270
 * by 306. Clues beside the figure, such as `badge_7` and `patch_14`, are placed by coordinates
 * that fit a body of this height. Whoever changes TALL must move them as well, or they no longer
 * lie on him.
 */
const TALL = 1.8;
/** All that he wears is there to save himself. */
export const Seller = () => (
  <Scene name="guide">
    <Pier edge={-130}>
      <Island x={210} y={130} scale={0.36} water={-90} />
    </Pier>
    <Clue name="salad_9" x={72} y={-150} w={210} h={190}>
      <Sprite name="salad" picture={art.salad} x={-36} y={-40} angle={-40} />
    </Clue>
    <Figure name="suspect" who="charmer" look={art.early} mood="smug" pose="wave" x={-70} y={-440} scale={TALL}>
      {/* The ring stays on it, however he bows. */}
      <node scale={1 / TALL}>
        <Worn on="thingR" />
        <Clue name="alarm_10" x={0} y={74} w={150} h={170} />
      </node>
    </Figure>
    <node name="grin" x={-94} y={170} width={270} height={360} />
    <Clue name="flippers_6" x={-70} y={-430} w={270} h={120}>
      <Sprite name="flippers" picture={art.flippers} y={-6}>
        <KeptFree />
      </Sprite>
    </Clue>
    <Clue name="badge_7" x={-74} y={-130} w={120} h={120}>
      <Sprite name="badge" picture={art.badge} />
    </Clue>
    <Clue name="snorkel_8" x={-214} y={-96} w={120} h={300}>
      <Sprite name="snorkel" picture={art.snorkel} y={-50} />
    </Clue>
    {/* From anywhere else his words would seem to be the seller's. */}
    <node name="words" x={222} y={-300} />
    <Figure name="nanzhu2" who="zombie" mood="calm" pose="point" facing="left" x={270} y={-380} active={false}>
      <BubbleAt place="../words" />
    </Figure>
    <FindBar name="bar2" first={6} inRow={5} titles={['鞋子', '工牌', '吸管', '青菜', '闹钟']}>
      <Sprite picture={art.flippers} scale={0.24} />
      <Sprite picture={art.badge} scale={0.4} />
      <Sprite picture={art.snorkel} scale={0.2} y={6} />
      <Prop of="leafy-green" size={48} isCentred />
      <Prop of="alarm-clock" size={48} isCentred />
    </FindBar>
  </Scene>
);

/** All that he carries is there to save others. */
export const Helper = () => (
  <Scene name="friend">
    <Pier edge={-130}>
      <Island x={-200} y={130} scale={0.36} water={-90} />
    </Pier>
    {/* In one piece: stiff as he is, he bows with all that hangs on him. */}
    <node name="him" x={66} y={-440}>
      <Figure name="nanzhu2" who="zombie" mood="shy" pose="block" scale={TALL}>
        <node scale={1 / TALL}>
          <Worn on="face" />
          <Clue name="face_11" x={0} y={108} w={220} h={220}>
            <Sprite name="plaster" picture={art.plaster} x={6} y={72} />
          </Clue>
        </node>
      </Figure>
      {[-209, 217].map((x) => (
        <Also name="hand_13" x={x} y={456} w={110} h={90} />
      ))}
      <Clue name="arms_13" x={0} y={320} w={520} h={200}>
        <Sprite name="rings" picture={art.rings} y={10}>
          <KeptFree />
        </Sprite>
      </Clue>
      <Clue name="patch_14" x={0} y={320} w={100} h={100}>
        <Sprite name="heart" picture={art.heart} />
      </Clue>
      <Clue name="slip_15" x={60} y={200} w={110} h={140}>
        <Sprite name="tides" picture={art.tides} />
      </Clue>
    </node>
    <Clue name="coffin_12" x={-10} y={-470} w={380} h={130}>
      <Sprite name="coffin" picture={art.casket} />
    </Clue>
    <Figure name="nanguimi2" who="charmer" mood="angry" pose="point" x={-286} y={-410} active={false} />
    <FindBar name="bar3" first={11} inRow={5} titles={['脸色', '箱子', '胳膊', '补丁', '纸条']}>
      <Sprite picture={art.plaster} scale={0.44} />
      <Sprite picture={art.casket} scale={0.15} />
      <Prop of="ring-buoy" size={48} isCentred />
      <Sprite picture={art.heart} scale={0.46} />
      <Sprite picture={art.tides} scale={0.38} />
    </FindBar>
  </Scene>
);

/** Whom does she believe? */
export const Doubt = () => (
  <Scene name="doubt">
    <Pier>
      <Island water={-90} face="peeps" />
    </Pier>
    <Figure name="seller" who="charmer" look={art.tickets} mood="happy" pose="offer" x={-250} y={-370} scale={1.14} />
    <node name="tickets" width={90} height={80} x={-90} y={-135} />
    <Figure name="zombie" who="zombie" look={art.rescuer} mood="shy" pose="stand" x={234} y={-370} scale={1.14}>
      <Hole />
    </Figure>
    <Figure name="her" who="heroine" look={art.graduate} mood="puzzled" x={0} y={-500} scale={1.12} />
  </Scene>
);
