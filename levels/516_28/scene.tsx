/*
 * Puts the level together as one tree: the wide panorama with house and sky, three people in front
 * of it, and the counter. The people stand outside the panorama, so they stay where they are while
 * the rooms are swiped past. They carry the two hoards that house.tsx leaves out, stars_6 in the
 * hair and stars_7 in the coat. The counter's 100000000 is the sum of AMOUNTS, so changing one
 * amount means changing another or this text.
 */
import { Figure, Worn } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import { FindSystems } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import { Level_516_28 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Ending } from './ending';
import { House, Sky, Twinkle } from './house';
import { swarm } from './sky';

/** What glitters in her hair. */
const curls = swarm(170, 130, 18, 300);

/**
 * Several parts find each other by name: FindSystems needs "contents" and "plan", and each
 * BubbleAt needs the node named in its place. The panorama's 1800 is also the width of the Room.
 * Hair and lining start inactive and hide the stars inside them, whatever those are set to
 * themselves. The cap comes after the hair and is drawn over it.
 */
export const scene = (
  <LevelRoot name="516_lv_28" panel="516_28" shelf={false}>
    <LevelCtrl />
    <FindSystems scene="contents" count="plan" />
    <Panorama name="contents" w={1800}>
      <node name="home" y={-50}>
        <House />
        <Sky />
        <Sprite name="ceiling" picture={art.lamp} x={600} y={236}>
          <Sprite name="hare" picture={art.hare} y={-124} active={false} />
        </Sprite>
      </node>
    </Panorama>
    <Figure name="lnn" who="granny" mood="happy" pose="prim" x={-250} y={-596}>
      <BubbleAt place="words" />
      <node name="hair" active={false}>
        <Worn />
        <Sprite name="bun" picture={art.bigHair} y={10} />
        <node name="stars_6" y={156} width={220} height={200}>
          <SpotCom />
          <Sprite picture={curls}>
            <Twinkle />
          </Sprite>
        </node>
      </node>
      <Sprite name="smoke" picture={art.smoke} y={110} active={false}>
        <KeptFree />
        <Worn />
        <ClipPlayer usual="sway" auto />
      </Sprite>
      <Sprite name="cap" picture={art.cap} y={24} scale={0.9}>
        <Worn />
        <ClipPlayer usual="pulse" auto />
      </Sprite>
    </Figure>
    <Figure name="lyy" who="grandpa" costume="coat" look={{ hat: null }} mood="smug" pose="proud" heeds={false} x={-34} y={-596}>
      <BubbleAt place="hisWords" />
      <Sprite name="hem" picture={art.hem} y={-44}>
        <Worn on="hip" />
        <Twinkle />
      </Sprite>
      <node name="lining" scale={0.9} active={false}>
        <Worn on="chest" />
        <Sprite picture={art.openCoat} />
        <node name="stars_7" width={280} height={200}>
          <SpotCom />
          <Sprite picture={art.stock}>
            <Twinkle />
          </Sprite>
        </node>
      </node>
    </Figure>
    <Figure name="xnh" who="boy" costume="pyjamas" mood="sad" hold={{ L: 'jar' }} x={212} y={-596}>
      <BubbleAt place="boysWords" firm />
      <Sprite name="glowWorm" picture={art.glowWorm} active={false}>
        <Worn on="thingL" />
      </Sprite>
    </Figure>
    <node name="words" x={-236} y={-636} />
    <node name="hisWords" x={126} y={-290} />
    {/* Whatever the rooms behind him show: farther to the left they would be grandpa's. */}
    <node name="boysWords" x={222} y={-300} />
    <CounterPill name="plan" icon="star" text="0/100000000" y={450} />
    <Ending />
  </LevelRoot>
);
