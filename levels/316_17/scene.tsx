/*
 * Builds the level's tree of nodes, where clocks are dropped on nine things and on the guest. The
 * nine bring their own reactions from things.tsx, while the guest carries ages, which first
 * squeezes his beard to no height and then lets it grow. The three figures that speak share the
 * one node called words for their bubbles. Sky layers, cook, beard and worm start inactive, so
 * they stay hidden until something switches them on by name.
 */
import { Figure, Nature, Prop, Worn } from 'art/components';
import { Label, type Markup, Sprite } from 'engine';
import { Clocks } from 'kits/clock/Clocks';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { Reaction } from 'kits/story/cues';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_316_17 as LevelCtrl } from './controller';
import * as art from './drawings';
import { FiftyYearsLater } from './ending';
import { lines } from './lines';
import { Back, Front, Sides } from './things';

/** Down it goes, from his chin to the furrows. */
const ages: Reaction = [
  { who: 'guest', mood: 'shocked', wears: { hairColour: 'white', beard: 'full' }, meanwhile: true },
  { who: 'beard', shown: true, to: { scaleY: 0 }, seconds: 0 },
  { who: 'beard', to: { scaleY: 1 }, seconds: 0.8, ease: 'backOut', meanwhile: true },
  { who: 'waiter', mood: 'laughing', says: lines.guest },
];

/**
 * Lies at the same height as the morning field, so it covers that field exactly once it is active.
 * The light must be a key of art.field, since it picks both sky and field.
 */
const Hour = ({ name, light }: { name: string; light: keyof typeof art.field }): Markup => (
  <node name={name} active={false}>
    <Nature land="farm" light={light} y={190} bare />
    <Sprite picture={art.field[light]} y={190} />
  </node>
);

/**
 * Siblings are painted in order, so the clocks pass in front of the guest and behind the things of
 * Front. The rows add up to 5 + 4 + 1 = 10, one clock for each name in onto; a new target needs a
 * change in both.
 */
export const scene = (
  <LevelRoot name="316_lv_17">
    <LevelCtrl />
    <Nature land="farm" light="morning" y={190} bare />
    <Sprite picture={art.field.day} y={190} />
    <Hour name="day" light="day" />
    <Hour name="evening" light="evening" />
    <Hour name="night" light="night" />
    <Back />
    <node name="sign" y={184}>
      <Sprite name="front" picture={art.sign}>
        <Label name="waited" text="5分钟" size={54} x={56} y={238} />
      </Sprite>
      <Sprite name="back" picture={art.signBack} active={false} />
    </node>
    <node name="words" x={0} y={168} />
    <Figure name="waiter" who="charmer" mood="happy" x={-142} y={-40} scale={0.8}>
      <BubbleAt place="words" />
    </Figure>
    <Sides />
    <Figure
      name="cook"
      who="grandpa"
      costume="cook"
      look={{ hat: 'toque' }}
      hold={{ both: 'steaming-bowl' }}
      mood="happy"
      x={150}
      y={-30}
      scale={0.82}
      active={false}
    >
      <BubbleAt place="words" />
      <Prop of="steaming-bowl" size={112} y={-26}>
        <Worn on="load" />
      </Prop>
    </Figure>
    <Figure name="guest" who="boss" mood="angry" heeds={false} y={-180} shadow={false}>
      <BubbleAt place="words" />
      <LevelTargetItem does={ages} />
      <Sprite picture={art.table} y={-110} />
      <Sprite name="beard" picture={art.beard} y={-12} active={false}>
        <Worn on="face" />
      </Sprite>
      <node name="rect" x={10} y={198} width={210} height={296} />
    </Figure>
    <Sprite name="wish" picture={art.wish} y={270} scale={0.8} />
    <Sprite picture={art.dish} y={-150} />
    <Clocks
      y={-150}
      size={84}
      rows={[5, 4, 1]}
      onto={['flour', 'egg', 'bowl', 'chopsticks', 'onion', 'kitchen', 'soup', 'cat', 'napkin', 'guest']}
      refusedBy={['waiter', 'sign', 'wish']}
    />
    <Front />
    <Sprite name="worm" picture={art.worm} x={126} y={-400} active={false} />
    <FiftyYearsLater />
  </LevelRoot>
);
