/*
 * Puts the level together. The room is built from the walls forward to the family, with the night
 * mask over all of it. The node for shown pieces, the counter, the bar and the ending follow
 * outside the map, so the mask doesn't cover them.
 */
import { Room } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_306_30 as LevelCtrl } from './controller';
import { Lessons } from './ending';
import { night } from './farmhouse';
import * as work from './homework';
import { Bed, Family, Floor, Stove, Walls } from './room';

/**
 * In the order of the pieces' numbers, which the bar's titles follow too: the eighth is the bale,
 * with '10086'.
 */
const PICTURES = [work.diary, work.potato, work.buns, work.nest, work.cutting, work.copybook, work.words, work.bale, work.hat, work.plan];

/** Each piece is a joke of its own, and has to be read. */
const SHOWN = { stayTime: 1, iconShowTime: 0.2, moveShowSpeed: 1200, moveBackSpeed: 1600 };

/**
 * The ten titles add up to the counter's 11430, so a changed title changes that text as well.
 */
export const scene = (
  <LevelRoot name="306_lv_30">
    <ShowTapOnRect />
    <LevelCtrl />
    <FindSystems scene="shown" count="count" aniOpration={SHOWN} />
    <node name="map">
      <Room wall="panels" tone="mint" floor="planks" light="evening" />
      <Walls />
      <Stove />
      <Bed />
      <Floor />
      <Family />
      <Sprite name="mask" picture={night} />
    </node>
    <node name="shown" x={6} y={334} />
    <CounterPill name="count" icon="pencil" text="0/11430" y={-438} />
    <FindBar inRow={5} shows={4.7} titles={['1', '200', '8', '60', '10', '15', '50', '10086', '400', '600']}>
      {PICTURES.map((picture) => (
        <Sprite picture={picture} scale={picture === work.bale ? 0.26 : 0.31} />
      ))}
    </FindBar>
    <Lessons />
  </LevelRoot>
);
