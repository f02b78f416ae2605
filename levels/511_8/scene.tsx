/*
 * Puts the whole level together as one tree, ordered from back to front. In the panorama the halls
 * come first, then what swims outside, then the buffet, and after it food and guests, which would
 * vanish behind it if they came earlier. The sign, the bar, the popup and the ending lie outside
 * the panorama and after it.
 */
import { Prop } from 'art/components';
import { Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { IN_SLOTS } from 'kits/find/SceneStory';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv511_8_levelCtrl as LevelCtrl } from './controller';
import { Afloat, Laid, Outside } from './creatures';
import { Bill } from './ending';
import { Guests, Hidden } from './guests';
import * as art from './hall';
import { MirrorBox } from './mirror';

/**
 * Tiles from -720 to 2880, a hall apart. Halls and buffets share the list, so their seams fall in
 * the same places.
 */
const BAYS = [-1, 0, 1, 2, 3, 4].map((i) => i * art.HALL);

/**
 * Titles and icons in the bar are matched by position and follow the numbers in the clue names:
 * the fourth is the lunch box, for box_4. Ten of each, five in a row, make two rows.
 */
export const scene = (
  <LevelRoot name="511_lv_8">
    <LevelCtrl music="lv306_1_2" />
    <FindSystems scene="contents" {...IN_SLOTS} />
    <Panorama name="contents" w={2400} isFree>
      <node name="scene" x={-360}>
        {BAYS.map((x) => (
          <Sprite picture={art.hall} x={x} />
        ))}
        <Outside />
        {BAYS.map((x) => (
          <Sprite picture={art.buffet} x={x} />
        ))}
        <Afloat />
        <Laid />
        <Hidden />
        <Guests />
      </node>
    </Panorama>
    <node name="staNode" x={230} y={-130} />
    <node name="endNode" x={-230} y={-130} />
    <node name="sign" y={410} width={464} height={104}>
      <Sprite name="green" picture={art.mossy} />
      <Sprite name="clean" picture={art.sign} active={false} />
    </node>
    <FindBar
      name="icons_bar"
      inRow={5}
      titles={['还差两盘', '专挑大虾', '马上化好', '打包带走', '先转一圈', '还在剥蟹', '先别动筷', '最后一口', '等她化妆', '还在等位']}
    >
      <Prop of="watch" size={50} isCentred />
      <Prop of="shrimp" size={50} isCentred />
      <Prop of="lipstick" size={50} isCentred />
      <Prop of="bento-box" size={50} isCentred />
      <Prop of="dumpling" size={50} isCentred />
      <Prop of="crab" size={50} isCentred />
      <Prop of="camera" size={50} isCentred />
      <Prop of="soft-ice-cream" size={50} isCentred />
      <Prop of="rose" size={50} isCentred />
      <Prop of="ticket" size={50} isCentred />
    </FindBar>
    <MirrorBox />
    <Bill />
  </LevelRoot>
);
