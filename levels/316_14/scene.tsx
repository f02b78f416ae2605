/*
 * Puts the level together: the pages that turn, the counter with the pieces to drag, and the
 * hidden ending. ICONS says which pieces there are, PICTURES what each shows and places() where
 * each may land. The node names map and pages begin the drop paths, here and in pages.tsx.
 */
import { Clothes, Thing } from 'art/components';
import { type Markup, PageView, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_316_14 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Office } from './ending';
import { ICONS, pageOf } from './jobs';
import { Pages } from './pages';

/**
 * Page 1 is at index 0, so read this with pageOf(), not with the first digit itself.
 */
const PAGES = [1, 2, 3].map((no) => [`map/pages/page_${no}/role_${no}`, `map/pages/page_${no}/ground_${no}`] as const);
/** Anywhere on its own page, where nobody else could be meant, and all other places. */
const places = (id: number) => {
  // For 23, pageOf() gives 1, so role_2 and ground_2 take it and the other four places refuse it.
  // An id without a page would be refused by all six.
  const onto: readonly string[] = PAGES[pageOf(id)] ?? [];
  return { onto, refusedBy: PAGES.flat().filter((place) => !onto.includes(place)) };
};
/** The upper edge of what lies ready. */
const EDGE = -392;
/** The hint lies on the end of the lower row. */
const UPPER = 7;

/**
 * Keyed by the ids in ICONS, so a new id there does not compile until it has a picture here.
 */
const PICTURES: Readonly<Record<(typeof ICONS)[number], Markup>> = {
  11: <Thing of="whistle" scale={0.62} />,
  12: <Clothes of={{ outfit: 'police' }} size={78} />,
  13: <Thing of="trafficLight" look="red" y={-38} scale={0.24} />,
  14: <Thing of="cone" y={-34} scale={0.74} />,
  21: <Thing of="plan" look="house" y={-26} scale={0.56} />,
  22: <Thing of="drill" y={-34} scale={0.6} />,
  23: <Thing of="paintCan" look="open" tone="pink" y={-34} scale={0.68} />,
  24: <Clothes of={{ outfit: 'worker' }} size={78} />,
  31: <Thing of="magicHat" y={-32} scale={0.52} />,
  32: <Thing of="handkerchief" scale={0.62} />,
  33: [<Thing of="spotlight" look="off" y={46} scale={0.5} />, <Sprite picture={art.shine} y={-10} />],
  34: <Clothes of={{ outfit: 'flashy' }} size={78} />,
};

export const scene = (
  <LevelRoot name="316_lv_14">
    <LevelCtrl pageView="map" music="lv316_bg_6" />
    <node name="map" width={720} height={1800}>
      <PageView content="./pages" seconds={0.5} />
      <node name="pages">
        <Pages />
      </node>
    </node>
    <Sprite picture={art.counterTop} y={EDGE} />
    <node name="bottomScrollView">
      {ICONS.map((id, i) => {
        // Counts from 1, unlike pageOf(), hence the page - 1 below: 23 gives 2 and takes
        // frames[1].
        const page = Math.floor(id / 10);
        return (
          <node name={`tubiao_${id}`} x={-306 + (i % UPPER) * 102} y={i < UPPER ? -450 : -560} scale={0.9} width={112} height={112}>
            <Sprite picture={art.frames[page - 1] ?? null} />
            <node name="thing">{PICTURES[id]}</node>
            <Draggable {...places(id)} misses="home" />
          </node>
        );
      })}
    </node>
    <Office />
  </LevelRoot>
);
