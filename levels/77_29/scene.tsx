/*
 * Puts the level together. The town slides inside the Panorama, which is three screens wide and
 * starts at the middle one. Eaves, washing line, counter and ending are its siblings, so they stay
 * put and lie in front.
 */
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, clip, Sprite } from 'engine';
import { FindSystems } from 'kits/find/FindSystems';
import { ANI } from 'kits/find/Icon2Scale';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LC_77_29 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Away } from './ending';
import { Town } from './town';
import { Line } from './washing';

/**
 * One screen more on either side than the panorama's three, so its edges are never bare.
 */
const BAYS = [-1, 0, 1, 2, 3].map((i) => i * art.BAY);
/**
 * Moves by exactly one BAY and starts over. The copies stand one BAY apart, so the jump back is
 * not seen; the extra copy at -2 fills the left as the row moves away.
 */
const races = (seconds: number) => clip({ x: { [seconds]: art.BAY } }, { onTop: true, loops: true });

export const scene = (
  <LevelRoot name="77_lv_29">
    <LevelCtrl music="lv77_29_gale" />
    <FindSystems scene="zi" count="plan" aniType={ANI.straight} aniOpration={{ stayTime: 0, iconShowTime: 0, backTime: 0.5 }} fills="next" />
    <Panorama name="zi" w={2160} starts={720} isFree>
      <node name="roofs" x={-360}>
        {BAYS.map((x, i) => (
          <Sprite picture={art.town[i % 2]} x={x} />
        ))}
        <node name="clouds">
          <ClipPlayer clips={{ races: races(14) }} auto />
          {[-2 * art.BAY, ...BAYS].map((x) => (
            <Sprite picture={art.clouds} x={x} />
          ))}
        </node>
        <Town />
        <node name="gusts">
          <ClipPlayer clips={{ races: races(2.4) }} auto />
          {[-2 * art.BAY, ...BAYS].map((x) => (
            <Sprite picture={art.gusts} x={x} />
          ))}
        </node>
      </node>
    </Panorama>
    <Sprite picture={art.eaves} x={-360} y={-66} />
    <Line />
    <CounterPill name="plan" icon="socks" text="0/8" x={-262} y={446} />
    <Away />
  </LevelRoot>
);
