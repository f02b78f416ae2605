/*
 * Puts the level together as one tree with two places in it. The bus stop is there from the start,
 * while the packing table under "maps" is inactive until it is switched on. The controller is
 * given both by name, so these strings have to match the names of the nodes, one of which is set
 * inside Departure.
 */
import { Figure, Nature, Prop } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { ROLE } from 'art/palette';
import { Label, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { Bag, Suitcase } from './cases';
import { lv524_4_LevelCtrl as LevelCtrl } from './controller';
import { Bus } from './ending';
import * as art from './luggage';
import { Departure } from './stop';

/**
 * The order of siblings is the order of drawing: the miser comes between the table and its edge,
 * so the edge can cover him. Both pictures need the same y to meet.
 */
export const scene = (
  <LevelRoot name="524_lv_4" panel="524_4" shelf={false}>
    <LevelCtrl maps="maps" startScene="startScene" music="lv524_4_home" />
    <Nature name="village" land="snow" light="morning" />
    <Departure />
    <node name="maps" active={false}>
      <node name="words" x={-46} y={326} />
      <Figure name="niece" who="heroine" mood="puzzled" heeds={false} x={-236} y={76} scale={0.98}>
        <BubbleAt place="maps/words" firm />
      </Figure>
      <Figure name="granny" who="granny" mood="happy" x={236} y={140} scale={0.96}>
        <BubbleAt place="maps/words" firm />
      </Figure>
      <Sprite name="table" picture={art.table} y={300} />
      <Figure name="miser" who="grandpa" mood="sad" pose="sitFloor" hold="purse" x={-110} y={-710} scale={0.8} shadow={false} />
      <Prop name="purse" of="purse" size={90} x={-110} y={-628} active={false} />
      <Sprite picture={art.edge} y={300} />
      <Suitcase />
      <Bag />
      <Label name="gudiehint" text={'拖动物品\n放置背包里'} size={38} color={colour(ROLE.ink)} x={-2} y={356} active={false} />
    </node>
    <Sprite name="busShadow" picture={art.busShadow} x={1300} active={false} />
    <Bus />
  </LevelRoot>
);
