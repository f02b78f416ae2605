import { Figure, Nature, Thing } from 'art/components';
import { Align, type Markup, middle, type Node, type Picture, Sprite } from 'engine';
import { areaOf, HITS, type Hit, inFront } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { PanelBar } from 'panel/TimeHintPanel';
import { changes, type Thing as Served, type Time } from './changes';
import { lv509_8_LevelCtrl as LevelCtrl } from './controller';
import { FiveMinutes } from './ending';
import { Father, Girl, Goose, Mother } from './family';
import { Bicycle, Fence, Field, House, Mountain, River, Road, Shed } from './farm';
import { SugarClock } from './SugarClock';
import * as art from './sweets';

/** From the bottom of a jar to its top. */
const ROWS = [
  [-50, 30],
  [0, 28],
  [50, 30],
  [-26, 66],
  [26, 68],
  [-50, 102],
  [48, 102],
] as const;

/** It is enough to touch a thing, or what sticks out of it. Only who offers a sweet to the telephone means none of those who stand around it. */
const touches: Hit = (sweet, thing, finger) => {
  const phone = thing.parent?.child('phone');
  // What it rings with is only air.
  const set = phone?.child('set');
  const isForPhone = !!set && inFront([set], middle(areaOf(sweet).worldBox())) !== null;
  return isForPhone ? thing === phone : thing !== phone && (HITS.boxes(sweet, thing) || HITS.on(sweet, thing, finger));
};

/** Whoever has had a sweet may stand before something that hasn't: what would spoil that was meant for him. */
const isMeant =
  (time: Time) =>
  (place: Node, _: Node, sweet: Node): boolean => {
    const served = place.parent?.children.filter((one) => one.get(LevelTargetItem)?.takes === 0) ?? [];
    const seen = inFront([place, ...served], middle(areaOf(sweet).worldBox())) ?? place;
    return seen === place || changes[place.name as Served].wants === time;
  };

const Jar = ({ name, x, count, sweet, front }: { name: Time; x: number; count: number; sweet: Picture; front: Picture }): Markup => (
  <>
    {/* A thumb right beside it means it, too: it ends within its sign, so that the goose's ball and the sweet in granny's hand before it are left alone. */}
    <node name={`${name}Glass`} x={x} width={152} height={160} anchorY={0}>
      <Sprite picture={art.jarBack} />
    </node>
    <node name={name} x={x}>
      <TokenStack
        vessel={`jars/${name}Glass`}
        placesBreathe
        quietOver="low"
        hits={touches}
        accepts={isMeant(name)}
        refusedBy={['view/picture/phone']}
      />
      {ROWS.slice(0, count).map(([across, up], i) => (
        <Sprite picture={sweet} x={across} y={up} angle={((i * 37) % 50) - 25} scale={0.86}>
          <node name="rect" width={40} height={40} />
        </Sprite>
      ))}
    </node>
    <Sprite picture={front} x={x} />
  </>
);

export const scene = (
  <LevelRoot name="509_lv_8">
    <LevelCtrl music="lv509_8_home" />
    <node name="low" y={-660} width={720} height={440} />
    <Panorama w={1440} isStiff>
      <Nature land="farm" light="afternoon" w={1440} y={160} bare />
      <Fence />
      <House />
      <Mountain />
      <River />
      <Field />
      <Shed />
      <Bicycle />
      <Road />
      <Sprite picture={art.post} x={126} y={-110} />
      <Girl />
      <Father />
      <node name="ear" x={8} y={-120} width={110} height={320} />
      <Thing name="leftRope" of="skippingRope" x={-40} y={-296} active={false} />
      <Mother />
      <Goose />
      <node name="phone" x={126} y={60} width={114} height={120} anchorY={0.38}>
        <Sprite name="set" picture={art.telephone} />
        <Sprite name="ringing" picture={art.ringing} active={false} />
      </node>
    </Panorama>
    <PanelBar shelf />
    <node name="jars" y={-634}>
      <Jar name="past" x={-94} count={5} sweet={art.pastSweet} front={art.pastJar} />
      <Jar name="future" x={106} count={7} sweet={art.futureSweet} front={art.futureJar} />
    </node>
    <Figure name="granny" who="granny" costume="apron" look={{ hold: { R: art.sample } }} mood="smug" x={-286} y={-690} />
    <node name="offered" x={-202} y={-540} width={72} height={64} />
    <node name="hearts" x={-150} height={54}>
      <Align top={101} />
      {[0, 1].map((i) => (
        <Sprite name={`heart${i}`} picture={art.heartShape} x={i * 62}>
          <Sprite name="fill" picture={art.heartFill} />
        </Sprite>
      ))}
    </node>
    <SugarClock seconds={180} x={150} />
    <FiveMinutes />
  </LevelRoot>
);
