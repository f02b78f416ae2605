/*
 * Puts the level together: a wide village that can be scrolled, and around it the things that stay
 * on the screen. Backdrop, table and dishes are short pictures repeated side by side. Parts find
 * each other by name: FindSystems is given the panorama `zi` and the counter `plan`, and the
 * controller's cues reach for nodes such as `thief`, `loot` and `gift`. Order is depth, so the
 * guests come before the board that hides their feet, and the closing poster comes last, over
 * everything.
 */
import { Figure, Prop, Thing } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems, IN_PLACE } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LC_77_32 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Seated } from './ending';
import { Table } from './guests';

/**
 * Five lanes reach from -720 to 2880, beyond both ends of the panorama. The two landscapes take
 * turns; Math.abs is needed there because -1 % 2 is -1, which is no index.
 */
const LANES = [-1, 0, 1, 2, 3];
/**
 * Ten tables of 360, from -2 to 7, cover the same stretch as the five lanes.
 */
const TABLES = Array.from({ length: 10 }, (_, i) => i - 2);
/**
 * One round moves the dishes by exactly one lane, so each strip ends where its neighbour began and
 * the jump back can't be seen. The row has a sixth strip for this: at the end of a round its right
 * edge is at 3600 - 720 = 2880, where the table ends.
 */
const flows = clip({ x: { 16: -art.LANE } }, { onTop: true, loops: true });

/** Those who have no seat. */
const Yard = (): Markup => [
  <Thing of="clayJar" x={230} y={-420} />,
  <Thing of="clayJar" x={330} y={-436} scale={0.8} />,
  <Thing name="hen" of="hen" x={560} y={-430} />,
  <Thing of="steamer" look="buns" x={760} y={-436} scale={1.1} />,
  <Figure name="girl" who="girl" hold="bouquet" mood="happy" x={980} y={-452} scale={0.84} />,
  <node name="bouquet" x={1045} y={-325} width={84} height={90} />,
  <Sprite name="gift" picture={art.rosette} x={1100} y={-260} scale={1.6} active={false} />,
  <Thing name="packet" of="redPacket" x={1180} y={-446} angle={12} scale={0.7} />,
  <Prop name="chick" of="baby-chick" size={60} x={1420} y={-430} />,
  <Prop name="chick2" of="baby-chick" size={60} x={1500} y={-446} />,
  <Thing name="hen2" of="hen" look="runs" x={1600} y={-436} />,
  <Thing of="clayJar" x={1900} y={-430} />,
  <Thing of="steamer" look="buns" x={2030} y={-440} />,
];

/**
 * The thief stands outside the panorama, so he comes from the edge of the screen wherever the
 * player has scrolled, and the loot is his child, so it leaves with him. Titles and pictures of
 * the FindBar both follow the numbers of the spots, from 1 to 8; a change in one order needs the
 * same change in the other.
 */
export const scene = (
  <LevelRoot name="77_lv_32">
    <LevelCtrl music="lv77_32_feast" />
    <FindSystems scene="zi" count="plan" {...IN_PLACE} />
    <Panorama name="zi" w={2160} starts={720} isFree>
      <node name="village" x={-360}>
        {LANES.map((i) => (
          <Sprite picture={art.lane[Math.abs(i) % 2]} x={i * art.LANE} />
        ))}
        {LANES.map((i) => (
          <Sprite picture={art.lanterns} x={i * art.LANE} y={440} />
        ))}
        {LANES.map((i) => (
          <Sprite picture={art.ground} x={i * art.LANE} />
        ))}
        <Thing of="flowerArch" x={1080} y={-60} scale={1.3} />
        <Sprite picture={art.sign} x={1080} y={350} />
        <Table />
        <node name="board" y={-44} width={4400} height={260} anchorY={1.1}>
          {TABLES.map((i) => (
            <Sprite picture={art.table} x={i * art.TABLE} />
          ))}
          {TABLES.map((i) => (
            <Sprite picture={art.gutter} x={i * art.TABLE} />
          ))}
          <node name="dishes">
            <ClipPlayer clips={{ flows }} auto />
            {[...LANES, 4].map((i) => (
              <Sprite picture={art.dishes} x={i * art.LANE} />
            ))}
          </node>
        </node>
        <Yard />
      </node>
    </Panorama>
    <Sprite name="thief" picture={art.chopsticks} x={-400} y={-90}>
      <Prop name="loot" of="dumpling" size={64} isCentred active={false} />
    </Sprite>
    <FindBar name="answer" titles={['听说有席', '正长身体', '路过执勤', '来谈生意', '新娘发小', '来做家访', '自己长的', '捡根骨头']}>
      <Prop of="crab" size={52} isCentred />
      <Prop of="watermelon" size={52} isCentred />
      <Sprite picture={art.lamp} scale={0.8} />
      <Sprite picture={art.sale} scale={0.7} />
      <Prop of="tomato" size={52} isCentred />
      <Sprite picture={art.pen} />
      <Prop of="mushroom" size={52} isCentred />
      <Sprite picture={art.yoyo} y={-5} scale={0.7} />
    </FindBar>
    <CounterPill name="plan" icon="red-envelope" text="0/8" x={-250} y={-440} />
    <Seated />
  </LevelRoot>
);
