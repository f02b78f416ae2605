/*
 * Builds the whole tree of the level. The ten targets stand inside a `Panorama` 1440 wide, while
 * the payer and the bills are its siblings. Targets reach nodes elsewhere in the tree by name, as
 * `Melon` does with `slice`, so names here must match those in `things.tsx` and `reactions.ts`.
 * `Landing` is built with the rest but starts inactive.
 */
import { Figure, Nature, Prop, Worn } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { Bills } from 'kits/fees/Bills';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { PanelBar } from 'panel/TimeHintPanel';
import { LevelCtrl_509_1 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Landing } from './ending';
import { fees } from './lines';
import { Clerk, Dog, Granny, Hen, Leaver, Melon, Mother, Oxygen, Pig, Suitcase, Three } from './things';

/**
 * `Clerk` stands before the other targets and `Leaver` after them, so the man who runs out passes
 * in front of the queue.
 */
export const scene = (
  <LevelRoot name="509_lv_1">
    <LevelCtrl music="lv509_1_main" />
    <Panorama w={1440} isStiff>
      <Nature land="farm" light="evening" w={1440} y={200} bare />
      <Sprite picture={art.moon} x={60} y={270} />
      <Sprite picture={art.cabbages} x={-330} y={90} scale={0.7} />
      <Sprite picture={art.cabbages} x={130} y={60} scale={0.7} />
      <Sprite picture={art.station} x={-270} y={110} />
      <Sprite picture={art.rocket} x={988} y={30} />
      <Sprite picture={art.ladder} x={988} y={0} />
      <Clerk />
      <Sprite name="arrow" picture={art.boarding} x={280} y={40} />
      <Hen />
      <Pig />
      <Granny />
      <Three />
      <Oxygen />
      <Dog />
      <Suitcase />
      <Mother />
      <Melon />
      <Leaver />
    </Panorama>
    <PanelBar shelf />
    <Figure name="payer" who="grandpa" hold="purse" mood="smug" x={-284} y={-700}>
      <Prop name="slice" of="watermelon" size={96} y={-20} active={false}>
        <ClipPlayer />
        <Worn on="face" />
      </Prop>
    </Figure>
    <Bills fees={fees} sheet={art.bill} refusedBy={['payer']} />
    <Landing />
  </LevelRoot>
);
