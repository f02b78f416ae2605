/*
 * Builds the whole level as one tree: the road with all that falls or waits along it, the guard of
 * the start, and the ending. Items, signs and clips are made first and handed to the tree below.
 * Most of what matters here is the names, since the reactions and the item data find their nodes
 * by them.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { Comes } from 'kits/runner/Comes';
import { CounterSign } from 'kits/runner/CounterSign';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Chair } from './chair';
import { lv651_8_LevelCtrl as LevelCtrl } from './controller';
import { limit, parapet } from './drawings';
import { End, FlyingBath, FlyingToys } from './ending';

/**
 * Each name equals the prename of an item in weight.ts, odd spellings included; change one and the
 * other must follow. Red marks what adds 10 to the weight, green what takes 10 off.
 */
const falling = [
  <Falling name="shutiao" tone="red">
    <Prop of="french-fries" size={84} isCentred />
  </Falling>,
  <Falling name="huluob" tone="green">
    <Prop of="balloon" size={92} isCentred />
  </Falling>,
  <Falling name="hanbao" tone="red">
    <Prop of="hamburger" size={84} isCentred />
  </Falling>,
  <Falling name="sucai" tone="green">
    <Prop of="kite" size={84} isCentred />
  </Falling>,
  <Falling name="yingliao" tone="red">
    <Prop of="cup-with-straw" size={84} isCentred />
  </Falling>,
  <Falling name="chegnzi" tone="green">
    <Prop of="feather" size={84} isCentred />
  </Falling>,
];

/** An empty hanger, and nothing on it that sparkles. */
const Hanger = ({ name }: { name: string }) => (
  <node name={name}>
    <Thing of="hanger" accent="ink" y={76} scale={1.6} />
    {[-70, 0, 74].map((x, i) => (
      <Prop of="sparkles" isCentred size={46} x={x} y={i % 2 ? -70 : -20}>
        <ClipPlayer usual="flicker" auto />
      </Prop>
    ))}
  </node>
);
/**
 * The names are what clothes('gold') and clothes('silver') give as their sign.
 */
const signs = [<Hanger name="gold" />, <Hanger name="silver" />];

/**
 * The heart pops up within 0.2 seconds, rises by 60 and fades from 0.5 on. The clip switches its
 * node on at the start and off at 0.8, so the heart can stay inactive between two kisses.
 */
const blown = clip(
  { active: { 0: true, 0.8: false }, scale: { 0: 0, 0.2: [1, 'backOut'], 0.8: 1 }, y: { 0: 0, 0.8: 60 }, opacity: { 0.5: 1, 0.8: 0 } },
  { onTop: true },
);
/** Up and away, for as long as he misses it. */
const leaves = clip(
  {
    active: { 0: true, 3: false },
    y: { 0: -90, 3: [170, 'sineInOut'] },
    angle: { 0.75: 6, 1.5: -6, 2.25: 6, 3: 0 },
    opacity: { 0: 0, 0.2: 1, 2.7: 1, 3: 0 },
  },
  { onTop: true },
);
/**
 * One shake takes 0.4 seconds. The last key repeats 0 at 0.9, which only makes a pause of half a
 * second before the loop starts again.
 */
const no = clip({ x: { 0.1: -9, 0.3: 9, 0.4: 0, 0.9: 0 } }, { onTop: true, loops: true });

/**
 * What hangs inside RunnerRoad belongs to the run, whereas the start and the ending are its
 * siblings. The heart, the two flying loads, the girl and the tailor all begin inactive. The girl
 * and the tailor come along lanes on opposite sides, -600 and 580.
 */
export const scene = (
  <LevelRoot name="651_lv_8" panel="651_8">
    <LevelCtrl />
    <RunnerRoad
      side="palace"
      light="evening"
      hint="按住轿子，左右拖"
      hero={<Chair />}
      counter={<CounterSign name="weightcountui" y={352} w={200} goal="到97" />}
      {...{ falling, signs }}
    >
      <Thing of="archway" y={172} scale={0.42} />
      <Sprite name="limit" picture={limit} y={290} scale={0.8} />
      <Figure name="granny" who="granny" costume="palace" look={{ hat: 'crown' }} x={-212} y={288} scale={0.4} />
      <Sprite picture={parapet} x={-212} y={330} scale={0.8} />
      <Prop name="kiss" of="red-heart" isCentred size={54} active={false} x={-150} y={400}>
        <ClipPlayer clips={{ blown }} />
      </Prop>
      <node name="bathtub" active={false}>
        <ClipPlayer clips={{ leaves }} />
        <FlyingBath />
      </node>
      <node name="toys" active={false}>
        <ClipPlayer clips={{ leaves }} />
        <FlyingToys />
      </node>
      <node name="xiaoman" active={false}>
        <Comes lane={-600} />
        {/* Whatever he catches on his way, she warns of the clothes. */}
        <Figure who="girl" pose="crossed" mood="bored" heeds={false}>
          <ClipPlayer clips={{ no }} auto />
        </Figure>
      </node>
      <node name="tailor" active={false}>
        <Comes lane={580} />
        <Figure who="charmer" pose="bow" mood="smug" facing="left" heeds={false} />
      </node>
    </RunnerRoad>
    <node name="startScene">
      <Figure name="role2" who="guard" hold={{ R: 'stop-sign' }} x={266} y={-300} scale={0.76} />
    </node>
    <End />
  </LevelRoot>
);
