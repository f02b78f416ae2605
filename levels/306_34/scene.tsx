/*
 * Lays out the level as one tree: the controller and the savings counter, the find systems bound
 * to map, the panorama with its hiding places, and the bar of ten finds. The places decide what
 * can be uncovered; the bar names and draws the same finds. Its titles and icons follow the number
 * at the end of the names in places: sleeper_1 is first, dumplings_10 last, and the socks 61 to 63
 * share the sixth entry.
 */
import { Prop, Thing } from 'art/components';
import { Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { ANI } from 'kits/find/Icon2Scale';
import { Panorama } from 'kits/find/Panorama';
import { Hammer } from 'kits/glass/Hammer';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './cave';
import { LevelCtrl_306_34 as LevelCtrl } from './controller';
import { Dragon } from './dragons';
import { SavedAgain } from './ending';
import { bank, fat, lid } from './gold';
import { Bed, Front, Hanging, Walls, Wardrobe, Window } from './places';
import { Savings } from './Savings';

/**
 * The const assertion keeps backEase the literal sineInOut instead of widening it to string.
 */
const FLIES = { stayTime: 0, iconShowTime: 0, moveShowSpeed: 900, moveBackSpeed: 900, backTime: 1, backEase: 'sineInOut' } as const;

/** What no hammer is needed for. */
const SOFT = ['winged_mother/mother', 'winged_boy/boy', 'dog', 'steamer', 'family', 'curtain', 'closet/wardrobe', 'lamp_2'].map(
  (place) => `../${place}`,
);

/**
 * Later children lie in front, so the hammer is drawn over the whole cave. Its paths start at its
 * own node: ../wall is a sibling in map, ../pig/bank sits one level deeper. Both are the locked
 * covers in places, so renaming either there must be repeated here and in SOFT.
 */
export const scene = (
  <LevelRoot name="306_lv_34">
    <LevelCtrl />
    <Savings title="压岁钱" target={2000} />
    <FindSystems scene="map" aniType={ANI.straight} aniOpration={FLIES} />
    <Panorama name="map">
      <Sprite picture={art.cave} />
      <Window />
      <Bed />
      <Walls />
      <Wardrobe />
      {/* In front of it, or nobody would see the hole in the last sock. */}
      <Hanging />
      <Dragon name="mother" who="mother" mood="smug" pose="hips" x={-56} y={-452} scale={0.86}>
        <BubbleAt place="words" />
      </Dragon>
      <Dragon name="boy" who="boy" mood="sad" pose="stand" hold={{ R: 'red-envelope' }} x={66} y={-456} scale={0.9} />
      <Front />
      <Prop name="moth" of="butterfly" size={54} x={140} y={-326} active={false} />
      <Thing name="hammer" of="squeakHammer" x={-210} y={-40} scale={0.62} active={false}>
        <Hammer breaks={['../wall', '../pig/bank']} refusedBy={SOFT} />
      </Thing>
    </Panorama>
    <FindBar inRow={5} shows={1.2} titles={['被窝', '吊灯', '爸爸', '看门龙', '窗帘', '袜子', '石墙', '存钱罐', '全家福', '饺子']}>
      <Sprite picture={lid} y={-10} scale={0.2} />
      <Prop of="light-bulb" size={52} isCentred />
      <Prop of="dragon-face" size={52} isCentred />
      <Sprite picture={art.guardDragon} />
      <Prop of="sunrise-over-mountains" size={52} isCentred />
      <Sprite picture={fat} scale={0.44} />
      <Prop of="brick" size={52} isCentred />
      <Sprite picture={bank} y={-22} scale={0.28} />
      <Sprite picture={art.family} scale={0.29} />
      <Prop of="dumpling" size={52} isCentred />
    </FindBar>
    <node name="words" x={-280} y={-262} />
    <SavedAgain />
  </LevelRoot>
);
