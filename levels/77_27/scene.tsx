/*
 * Puts the level together: controller, the two views, the seller, the title box, the find bar, the
 * counter and the auction. The controller reaches into this tree by name, for example "seller",
 * "hammer", "kuang/title" and "end", so a renamed node has to be renamed there as well. The title
 * box and the auction start inactive; a find plays the clip "shows" on the box, which turns it on,
 * fades it and turns it off again after 1.5 seconds.
 */
import { Figure, Prop } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, clip, Label, Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems, IN_PLACE } from 'kits/find/FindSystems';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LC_77_27 as LevelCtrl } from './controller';
import { Auction } from './ending';
import * as fakes from './fakes';
import { INK, rod, strip } from './ink';
import { TITLES } from './lines';
import { Teahouse } from './teahouse';
import { Town } from './town';

/** For a second, and then it goes. */
const shows = clip({ active: { 0: true, 1.5: false }, opacity: { 0: 0, 0.12: 255, 1: 255, 1.5: 0 }, scale: { 0: 0.7, 0.2: [1, 'backOut'] } });

/**
 * The ten icons in the bar stand in the order of TITLES, which also gives the numbers of the
 * finds: the eighth is the fan. Reordering one without the other puts a wrong word under an icon.
 * The 10 in "0/10" is plain text and doesn't follow the length of TITLES.
 */
export const scene = (
  <LevelRoot name="77_lv_27">
    <LevelCtrl music="lv77_27_scroll" />
    <FindSystems scene="1" count="plan" {...IN_PLACE} />
    <Town />
    <Teahouse />
    <Sprite picture={rod} y={-478} />
    <Figure name="seller" who="boss" mood="smug" hold="hammer" pose="wave" x={-258} y={-590} scale={0.86} shadow={false} />
    {/* It sticks out over the silk, and is not painted on it. */}
    <node name="hammer" x={-126} y={-366} width={90} height={120} />
    {/* Beside the count, where it hides nothing that a find brings. */}
    <node name="kuang" x={20} y={444} active={false}>
      <ClipPlayer clips={{ shows }} />
      <Sprite picture={strip} />
      <Label name="title" text="" size={40} color={colour(INK.deep)} />
    </node>
    <FindBar name="answer" inRow={5} titles={TITLES.map(([, slot]) => slot)}>
      <Prop of="mobile-phone" size={50} isCentred />
      <Prop of="video-camera" size={50} isCentred />
      <Prop of="vertical-traffic-light" size={50} isCentred />
      <Prop of="bubble-tea" size={50} isCentred />
      <Prop of="aerial-tramway" size={50} isCentred />
      <Prop of="satellite-antenna" size={50} isCentred />
      <Prop of="musical-keyboard" size={50} isCentred />
      <Sprite picture={fakes.fan} scale={0.36} />
      <Prop of="antenna-bars" size={50} isCentred />
      <Prop of="robot" size={50} isCentred />
    </FindBar>
    <CounterPill name="plan" icon="magnifying-glass-tilted-left" text="0/10" x={-256} y={446} />
    <Auction />
  </LevelRoot>
);
