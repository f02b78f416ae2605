/*
 * Puts the level together: the controller and the finding systems first, then the hall with both
 * models, and around it what belongs to the player, namely the buttons, the row of animals and the
 * counter. Nodes that are needed later are built here already but start inactive, such as the
 * second motto, the buttons and the ending.
 */
import { Figure, Prop } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, Sprite } from 'engine';
import { FindRow } from 'kits/find/FindRow';
import { FindSystems } from 'kits/find/FindSystems';
import { ANI } from 'kits/find/Icon2Scale';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { snore } from './beasts';
import { LevelCtrl_306_20 as LevelCtrl } from './controller';
import { NextSeason } from './ending';
import * as art from './hall';
import { Man, Wardrobe, Woman } from './models';

const FLIES = { stayTime: 0, iconShowTime: 0, moveShowSpeed: 900, moveBackSpeed: 900, backTime: 1, backEase: 'sineInOut' } as const;
/**
 * The order ties three lists together: the titles of the row below and the numbers in the names of
 * models.tsx follow it. The fourth is the crocodile, 鳄鱼 and bag_4.
 */
const ANIMALS = ['bear', 'peacock', 'snake', 'crocodile', 'hedgehog', 'fox', 'butterfly', 'octopus', 'rabbit', 'lizard'] as const;

/**
 * The systems are given the counter by its name, "plan", so the two have to be renamed together.
 * Its first text, 0/10, holds the number of ANIMALS and does not follow if that changes.
 */
export const scene = (
  <LevelRoot name="306_lv_20">
    <LevelCtrl />
    <FindSystems count="plan" aniType={ANI.straight} aniOpration={FLIES} fills="next" />
    <Panorama>
      <Sprite picture={art.hall} />
      <node name="motto" y={420} width={380} height={96}>
        <Sprite name="front" picture={art.motto} />
        <Sprite name="back" picture={art.honest} active={false} />
      </node>
      <Woman />
      <Man />
      <Sprite name="snore" picture={snore} x={-40} y={258}>
        <ClipPlayer usual="float" auto />
      </Sprite>
      <Figure name="keeper" who="guard" mood="puzzled" pose="stand" y={-706} scale={0.95} />
    </Panorama>
    <Wardrobe />
    <FindRow titles={['棕熊', '孔雀', '蛇', '鳄鱼', '刺猬', '狐狸', '蝴蝶', '章鱼', '兔子', '变色龙']}>
      {ANIMALS.map((of) => (
        <Prop of={of} size={72} isCentred />
      ))}
    </FindRow>
    <CounterPill name="plan" icon="paw-prints" text="0/10" x={-262} y={-456} />
    <NextSeason />
  </LevelRoot>
);
