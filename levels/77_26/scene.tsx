/*
 * Puts the level together: the market, with its hall laid six times in a row, lies inside the
 * panorama, while the table, the counter and the ending are beside it and do not move along.
 */
import { CounterPill } from 'art/components/ui/pills';
import { Sprite } from 'engine';
import { FindSystems } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LC_77_26 as LevelCtrl } from './controller';
import { Eleventh } from './ending';
import { HALL, hall } from './hall';
import { Market, Table } from './market';

/**
 * FindSystems is given names, "zi" for the panorama and "plan" for the pill, so they must be
 * renamed together.
 */
export const scene = (
  <LevelRoot name="77_lv_26">
    <LevelCtrl music="lv77_26_home" />
    <FindSystems scene="zi" count="plan" />
    <Panorama name="zi" w={2400} starts={720} isFree>
      <node name="market" x={-360}>
        {[-1, 0, 1, 2, 3, 4].map((i) => (
          <Sprite picture={hall} x={i * HALL} />
        ))}
        <Market />
      </node>
    </Panorama>
    <Table />
    <CounterPill name="plan" icon="fork-and-knife-with-plate" text="0/10" x={-256} y={446} />
    <Eleventh />
  </LevelRoot>
);
