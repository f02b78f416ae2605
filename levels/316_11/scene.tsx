/*
 * Lays out the level as one tree of nodes, from the park at the back to the leaves in the player's
 * hand. Eight targets come from Back and Front, and the wife and the husband are the other two,
 * which makes the ten of the counter. Parts find each other by name: bubbles go to words and
 * reply, the leaf stack refuses parents and tree but accepts foliage by its path, and the count
 * refers to the pill. Renaming or moving such a node means changing those strings as well. What
 * belongs to the end starts inactive.
 */
import { Figure, Nature, Thing } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { FloatCount } from 'kits/find/FloatCount';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_316_11 as LevelCtrl } from './controller';
import * as art from './drawings';
import { GENTLEMAN, LADY, Sold } from './ending';
import * as overheard from './overheard';
import { Back, Front } from './things';

/**
 * Sideways swing and turn are back at 0 when the loop ends, so they start again without a jerk,
 * while the fall covers 900 in one go. The values are added to where each leaf stands, and so one
 * clip serves all five.
 */
const sails = clip(
  { x: { 2: [60, 'sineInOut'], 4: [0, 'sineInOut'], 8: 0 }, y: { 8: -900 }, angle: { 2: 50, 4: -40, 6: 50, 8: 0 } },
  { onTop: true, loops: true },
);
/**
 * The remainder spreads the starting heights to 480, 653, 826, 579 and 752, so that the leaves do
 * not come down in a row.
 */
const Leaves = (): Markup =>
  [-300, -190, -20, 130, 260].map((x, i) => (
    <Sprite name={`leaf${i}`} picture={art.drifting} x={x} y={480 + ((i * 173) % 420)}>
      <ClipPlayer clips={{ sails }} auto />
    </Sprite>
  ));

/**
 * The twelve leaves of the hand are two more than there are targets. Counted from the middle at
 * 5.5, they form a fan: the first is at x -170.5, about 39 lower than the middle ones and turned
 * by 27.5, and the last mirrors it.
 */
export const scene = (
  <LevelRoot name="316_lv_11">
    <ShowTapOnRect />
    <LevelCtrl />
    <FloatCount count="count" />
    <Nature land="park" light="afternoon" y={60} bare />
    <Sprite picture={art.yard} y={-20} />
    <node name="words" x={-30} y={220} />
    {/* Any higher they would seem to be those of the father behind the tree. */}
    <node name="reply" x={10} y={66} />
    <Back />
    <node name="parents">
      <Figure name="father" who="father" mood="happy" x={186} y={4} scale={0.84} />
      <Figure name="mother" who="mother" mood="love" x={286} y={-70} scale={0.84} />
    </node>
    <node name="tree" x={352} y={360} width={90} height={600}>
      <Sprite picture={art.trunk} />
      <Sprite name="crown" picture={art.crown} x={-60} y={90}>
        {/* Whoever picks a leaf from the tree pays with it, too. */}
        <node name="foliage" x={-110} width={340} height={190} />
      </Sprite>
    </node>
    <Figure name="wife" who="girl" look={{ shoes: 'heel' }} mood="happy" pose="hips" x={-140} y={-196} scale={0.95}>
      <BubbleAt place="words" />
      <LevelTargetItem does={[{ who: 'wife', wears: LADY }, ...overheard.wife]} />
    </Figure>
    <Figure name="husband" who="boy" mood="bored" x={232} y={-210} scale={0.95}>
      <BubbleAt place="reply" firm />
      <LevelTargetItem does={[{ who: 'husband', wears: GENTLEMAN }, ...overheard.husband]} />
    </Figure>
    <Front />
    <Sprite name="sign" picture={art.sign} x={130} y={-440} active={false} />
    <Thing name="cash" of="suitcase" look="money" x={-60} y={-480} scale={1.2} active={false} />
    <Figure name="visitor" who="boss" mood="love" hold={{ R: 'briefcase' }} x={-480} y={-470} active={false} />
    <node name="leaves">
      <Leaves />
    </node>
    <node name="money" y={-550}>
      <TokenStack hits="on" refusedBy={['parents', 'tree']} vessel="tree/crown/foliage" />
      {Array.from({ length: 12 }, (_, i) => (
        <node x={(i - 5.5) * 31} y={(i - 5.5) ** 2 * -1.3 - 20} angle={(5.5 - i) * 5} width={110} height={150}>
          <Sprite picture={art.leaf} y={20} />
        </node>
      ))}
    </node>
    <CounterPill name="count" icon="coin" text="(0/10)" x={-250} y={-470} />
    <Sold />
  </LevelRoot>
);
