/*
 * Puts the level together as one tree. The layers of the panorama run from back to front:
 * greenery, the gardener's plot, the neighbours, the tools, the judge. The prize stands outside
 * the panorama and so does not belong to what is scrolled.
 */
import { Figure } from 'art/components';
import { Sprite } from 'engine';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_306_31 as LevelCtrl } from './controller';
import { Prize } from './ending';
import { minusCard } from './garden';
import { Green, Neighbours, OwnPlot, Tools } from './plots';

/**
 * The minus card is a child of the judge, so it goes along when he walks in.
 */
export const scene = (
  <LevelRoot name="306_lv_31">
    <LevelCtrl />
    <Panorama w={1440} isStiff>
      <Green />
      <OwnPlot />
      <Neighbours />
      <Tools />
      <Figure name="judge" who="teacher" mood="happy" hold={{ L: 'clipboard' }} x={-520} y={-260} scale={1}>
        <Sprite name="minus" picture={minusCard} x={60} y={120} active={false} />
      </Figure>
    </Panorama>
    <Prize />
  </LevelRoot>
);
