/*
 * Puts the level together as one tree under a single root: the controller, the garden picture, the
 * pieces of the party and, after all of these, `Eleventh`.
 */
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_306_37 as LevelCtrl } from './controller';
import { garden } from './drawings';
import { Eleventh } from './ending';
import { Couples, Floor, Gifts, Guests, Queue, Watch } from './party';

export const scene = (
  <LevelRoot name="306_lv_37">
    <ShowTapOnRect />
    <LevelCtrl />
    <Sprite picture={garden} />
    <Guests />
    <Floor />
    <Couples />
    <Queue />
    <Gifts />
    <Watch />
    <Eleventh />
  </LevelRoot>
);
