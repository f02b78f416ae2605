/*
 * Builds the two endings, children '0' and '1' of the scene's `end` node, and the places of the
 * eyes in the dark. Office, the winning one, seats nine of the staff under water: the back five
 * and their desks are listed before the front four and theirs, so the front covers the back.
 * Caught, the losing one, repeats the pool with one witness for each place in EYES. Both leave an
 * empty node, `place` or `victim`, into which the controller puts the heroine as she looks at that
 * moment.
 */
import { Figure, Prop, Road, Thing } from 'art/components';
import { extra } from 'art/crowd';
import type { Look } from 'art/figure';
import { type Actor, TROUPE } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import { afloat, badge, deepEnd, looksAway, pool } from './drawings';

/**
 * Replaces `sewn` as a whole, so whatever a look had sewn on before is lost. Without a hair colour
 * the locks are black.
 */
const wet = (look: Look): Look => ({ ...look, sewn: [afloat(look.hairColour ?? 'black')] });
/**
 * Somebody from the troupe, already wet; the extras from the crowd go through `wet` directly.
 */
const actor = (who: Actor): Look => wet(TROUPE[who]);

/** They have been there since noon. */
const STAFF: readonly (readonly [Look, x: number, y: number])[] = [
  [actor('father'), -284, 180],
  [actor('mother'), -142, 180],
  [wet(extra(7)), 0, 180],
  [actor('charmer'), 142, 180],
  [actor('teacher'), 284, 180],
  [actor('neighbour'), -282, -60],
  [wet(extra(12)), -150, -60],
  [actor('zombie'), 172, -60],
  [wet(extra(21)), 288, -60],
];
/**
 * The children stand 132 above the desk's own origin. They are beside the scaled desk and not
 * inside it, so 0.84 doesn't shrink them and their scales count as written.
 */
const Desk = ({ x, y, children }: { x: number; y: number; children?: Markup }): Markup => (
  <node x={x} y={y}>
    <Thing of="desk" scale={0.84} />
    <node y={132}>{children}</node>
  </node>
);

/** Not one bubble. */
export const Office = () => (
  <node name="0">
    <Road side="city" light="afternoon" />
    <Sprite picture={deepEnd} y={700} />
    {STAFF.slice(0, 5).map(([who, x, y]) => (
      <Figure who={who} mood="stuffed" x={x} y={y} scale={0.6} />
    ))}
    <Desk x={-214} y={140}>
      <Thing of="laptop" look="work" scale={0.4} x={-60} />
      <Thing of="bowl" look="noodles" scale={0.6} x={64} />
    </Desk>
    <Desk x={66} y={140}>
      <Thing of="mahjong" look="hand" scale={0.8} />
    </Desk>
    <Desk x={330} y={140}>
      <Thing of="laptop" look="game" scale={0.4} x={-70} />
    </Desk>
    {STAFF.slice(5).map(([who, x, y]) => (
      <Figure who={who} mood="stuffed" x={x} y={y} scale={0.68} />
    ))}
    <Desk x={-220} y={-110}>
      <Thing of="bowl" look="noodles" scale={0.7} x={-60} />
      <Thing of="laptop" look="film" scale={0.44} x={50} />
    </Desk>
    <Desk x={240} y={-110}>
      <Thing of="mahjong" look="won" scale={0.8} />
    </Desk>
    <Thing of="officeChair" look="boss" x={70} y={-400} scale={1.7} />
    <Figure
      name="chief"
      who="boss"
      look={{ extras: ['watch', 'swimRing'], sewn: [afloat('black')] }}
      pose="sit"
      mood="stuffed"
      x={70}
      y={-330}
      scale={1.16}
      active={false}
    >
      {/* Beside him they would be hers, or hide somebody. */}
      <BubbleAt place="../hisWords" firm />
    </Figure>
    <node name="hisWords" x={60} y={-570} />
    <node name="place" x={-206} y={-400} />
    <Prop of="file-cabinet" size={170} x={284} y={-350} />
    <Prop of="printer" size={110} x={284} y={-202} />
    <Thing of="safe" x={262} y={-424} scale={0.7} />
    <Prop of="rock" size={90} x={324} y={-440} />
    <PanelBar />
  </node>
);

/** Where somebody looks out of the dark: beside her, and above all that she gathers. */
export const EYES = [
  [-252, -150],
  [248, -176],
  [-152, -210],
  [155, -131],
  [-262, -262],
  [254, -284],
  [149, -211],
  [-150, -300],
  [-181, -77],
] as const;

/**
 * Open and shut lie in the same place, and the losing end switches to `shut` by a cue. The width
 * and height give the node a box of its own, which the test uses to tap it. Caught lowers each `y`
 * by 156 because its pool stands at 50 instead of 206: the first pair goes from -150 to -306 and
 * keeps its place in the water.
 */
export const Eyes = ({ name, x, y, active = true }: { name: string; x: number; y: number; active?: boolean }): Markup => (
  <node name={name} x={x} y={y} width={90} height={50} active={active}>
    <Prop name="open" of="eyes" size={92} isCentred light="day" />
    <Sprite name="shut" picture={looksAway} active={false} />
  </node>
);

/** One bubble was enough. */
export const Caught = () => (
  <node name="1">
    <Road side="city" light="afternoon" />
    <node name="role2" y={-330} scale={0}>
      <Figure who="boss" mood="laughing" listens={false} />
    </node>
    <Sprite picture={pool} y={50} />
    {EYES.map(([x, y], i) => (
      <Eyes name={`witness${i}`} x={x} y={y - 156} />
    ))}
    <node name="victim" y={-530} scale={1.1} />
    <Sprite name="zhua" picture={badge} y={1150} />
    <PanelBar />
  </node>
);
