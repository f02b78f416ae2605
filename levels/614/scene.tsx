/*
 * Lays out the whole level as one tree, from the yard at the back to the ending in front. Later
 * siblings cover earlier ones, which is why the piglets stand between the two halves of the
 * barrow. The reactions find their actors here by name, such as "splash", "never" or "whirl", so a
 * name can only be changed in both places.
 */
import { Nature, Thing } from 'art/components';
import { ClipPlayer, clip, Particles, Sprite } from 'engine';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Noise } from 'kits/story/Noise';
import { lv614_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Sty } from './ending';
import { Beds } from './things';

/** From the top down, and so from back to front. */
const PILE = [
  [0, -388],
  [-78, -404],
  [76, -406],
  [-108, -464],
  [-38, -462],
  [40, -464],
  [108, -462],
  [-78, -526],
  [0, -528],
  [78, -526],
] as const;
/**
 * Dealt out by i % 5, so piglets 2 and 7 are both startled, and four of the ten are calm.
 */
const FACES = [art.glad, art.calm, art.startled, art.calm, art.cross];
/**
 * The drop reaches 12 after 0.2 seconds, stays there until 1, and is back at 0 when it is switched
 * off at 1.2.
 */
const thirst = clip({ active: { 0: true, 1.2: false }, y: { 0.2: [12, 'backOut'], 1: 12, 1.2: 0 } }, { onTop: true });
/**
 * The longest life, 0.9, is also how long the pond's refusal waits before it hides the node; a
 * longer one would be cut short.
 */
const splash = {
  amount: 22,
  life: [0.5, 0.9],
  speed: [160, 380],
  angle: 90,
  spread: 40,
  area: [30, 6],
  pull: -800,
  size: [10, 20],
  picture: art.drop,
} as const;
/**
 * Without any leaves this is null, and the scene then leaves out the falling ones.
 */
const [leaf = null] = art.leaves;
/**
 * Even the slowest leaf with the shortest life sinks about 620, 70 times 9 at a slight slant, from
 * its start at y 560.
 */
const falling = {
  amount: 0.7,
  streams: true,
  life: [9, 12],
  speed: [70, 100],
  angle: -100,
  spread: 16,
  area: [420, 10],
  size: [20, 30],
  spin: [-70, 70],
} as const;

/**
 * "whirl" starts at x -1300 and comes last, so it covers "end" at the moment when that is switched
 * on, and then carries on to 1300.
 */
export const scene = (
  <LevelRoot name="lv_614" panel="614" shelf={false}>
    <LevelCtrl target="target" music="lv614_home" />
    <Nature name="yard" land="harvest" light="afternoon" bare>
      <Thing name="house" of="cottage" x={-62} y={148} scale={0.86} />
      <Thing of="fence" x={196} y={-104} w={220} />
    </Nature>
    <Sprite picture={art.tree} x={-336} y={124} />
    <Sprite name="sty" picture={art.sty} x={222} y={166} />
    <node name="mother" x={100} y={142} scale={0.62}>
      <Sprite name="waiting" picture={art.waiting} />
      <Sprite name="giving" picture={art.giving} active={false} />
    </node>
    <Sprite name="pond" picture={art.pond} x={-236} y={-30} scale={0.8} />
    <Thing name="dog" of="dog" look="sleeps" x={142} y={-230} scale={0.8} />
    <Beds />
    <node name="splash" x={-296} y={-46} active={false}>
      <Particles of={splash} />
    </node>
    <node y={560}>{leaf && <Particles of={{ ...falling, picture: leaf }} />}</node>
    <Sprite picture={art.barrowBack} y={-554} />
    <node name="target">
      <TokenStack
        spends="first"
        isNearest
        grows={1}
        refusedBy={['sty', 'mother', 'pond']}
        forgivesTaps={false}
        wobbleSeconds={[0.1, 0.1, 0.1]}
        missSound=""
        hitSound="button"
      />
      {PILE.map(([x, y], i) => (
        <Sprite name={`piglet${i}`} picture={FACES[i % 5] ?? null} x={x} y={y}>
          <node name="rect" width={40} height={40} />
          <Sprite name="thirst" picture={art.drop} x={-34} y={50} active={false}>
            <ClipPlayer clips={{ thirst }} />
          </Sprite>
        </Sprite>
      ))}
    </node>
    <Sprite picture={art.barrow} y={-600} />
    <Noise name="never" text="不睡猪窝！" y={-300} />
    <Noise name="bleats" text="咩～" x={-268} y={-62} size={48} />
    <node name="end" active={false}>
      <Sty />
    </node>
    <Sprite name="whirl" picture={art.whirl} x={-1300} active={false} />
  </LevelRoot>
);
