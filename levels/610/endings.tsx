/*
 * Builds the three pictures that can end the level: a loss under red stripes, a loss in the
 * newspaper, and the poster of a win. They stay off until the controller shows them by the names
 * shibai, baozhi and end. They wait in the state from which its animations start, the stripes with
 * an empty fill and the paper at a tenth of its size. The boy on the poster is called son so that
 * the controller can put the ears on him.
 */
import { thingPicture } from 'art';
import { Figure, Nature, Prop, Thing } from 'art/components';
import { Veil } from 'art/components/ui/Veil';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { Bear, Captain, UNIFORM } from './people';

/** Three red stripes; no claws, it is chilli oil from her paw. */
export const Claws = (): Markup => (
  <node name="shibai" active={false}>
    <Veil name="chunhei" active={false} />
    <Sprite
      name="zhuahen"
      picture={thingPicture('clawMarks', { look: 'paint' })}
      kind="filled"
      fillFrom="bottom"
      fillStart={1}
      fillRange={0}
      y={80}
      scale={4.4}
    />
    <Prop name="slips" of="dumpling" size={190} isCentred x={60} y={240} active={false} />
  </node>
);

/**
 * Later children lie over earlier ones, so the two figures stand on the printed page but behind
 * the caption. All of them hang under paper and turn and grow with it, while the veil stays still.
 */
export const Morning = (): Markup => (
  <node name="baozhi" active={false}>
    <Veil opacity={170} />
    <node name="paper" scale={0.1}>
      <Sprite picture={art.news} />
      <Figure who="father" look={UNIFORM} mood="stuffed" x={110} y={-300} scale={1.05} shadow={false} />
      {/* Not from the other side: what is written on her would be mirrored. */}
      <Bear mood="laughing" pose="offer" x={-110} y={-300} scale={1.05} shadow={false} />
      <Prop of="dumpling" size={92} isCentred x={16} y={-150} />
      <Sprite picture={art.caption} />
    </node>
  </node>
);

/**
 * For each cub its x and its scale in the queue. The keys are those of scarves and muffs, and f is
 * the smallest, at 0.86.
 */
const QUEUE = { h: [-256, 1.1], b: [-84, 1.1], f: [94, 0.86] } as const;
/** Dinner runs after everybody but the foxes, who have written the last rule. */
export const Poster = (): Markup => (
  <node name="end" active={false}>
    <Nature land="snow" light="evening" bare>
      <Thing of="pine" look="snowy" x={-270} y={30} scale={1.5} />
    </Nature>
    <Bear x={150} y={-190} facing="left" move="run" mood="laughing" scale={1.95} serves={170}>
      <Sprite picture={art.steam} x={-190} y={262} scale={0.86} />
    </Bear>
    <Captain x={-230} y={-200} runs bare facing="left" move="run" mood="happy" scale={1.15} />
    <Figure name="son" who="boy" costume="coat" x={0} y={-230} facing="left" move="run" mood="laughing" scale={1.1} />
    {(['h', 'b', 'f'] as const).map((cub) => (
      <node x={QUEUE[cub][0]} y={-420} scale={QUEUE[cub][1]}>
        <Thing of="fox">
          <Sprite picture={art.scarves[cub]} y={60} />
          <Sprite picture={art.muffs[cub]} y={162} scale={0.84} />
        </Thing>
        <Thing of="bowl" y={-20} scale={0.8} />
      </node>
    ))}
    <Sprite picture={art.lastRule} x={242} y={-330} scale={0.7} angle={4} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
