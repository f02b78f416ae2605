import { Figure, Thing, Worn } from 'art/components';
import { held } from 'art/figure';
import { TROUPE } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import type { Sleeper } from './lines';

/** Nobody is flatter. */
const FLAT = { scaleX: 1.5, scaleY: 0.3 } as const;

/** 老李, cut in stone. */
const STONE = { ...TROUPE.guard, hat: null, skin: 'moon', outfit: 'sage', sewn: [art.laurel] } as const;

/** What she hasn't sent off yet: on the other side her hair would hide it. */
const PICTURED: Figure['look'] = { hold: { L: held('mobile-phone', 130) } };

/** How they lie there, and what becomes of them when they are blown up. */
const LOOKS: Readonly<Record<Sleeper, readonly [fat: Markup, thin: Markup]>> = {
  female: [
    <Figure who="heroine" mood="asleep" hold="mobile-phone" shadow={false} />,
    <Figure who="heroine" mood="winking" pose="sitCheer" look={PICTURED} shadow={false}>
      <node y={53}>
        <Worn on="thingL" />
        <Sprite picture={art.screen} />
        <Figure who="heroine" mood="asleep" shadow={false} x={-7} y={-22} scaleX={0.36} scaleY={0.11} />
      </node>
    </Figure>,
  ],
  male: [
    <Figure who="charmer" costume="sport" mood="asleep" look={{ sewn: [art.number] }} shadow={false} />,
    <Figure who="charmer" costume="sport" mood="laughing" move="run" look={{ sewn: [art.number] }} shadow={false} />,
  ],
  dog: [<Thing of="dog" look="sleeps" scale={1.5} />, <Thing of="dog" look="runs" scale={1.3} shadow={false} />],
  oldwoman: [
    <Figure who="granny" costume="sport" mood="asleep" look={{ hat: 'headband' }} shadow={false} />,
    <Figure who="granny" costume="sport" mood="happy" pose="splits" look={{ hat: 'headband' }} shadow={false} />,
  ],
  emcee: [
    <Figure who="teacher" mood="asleep" shadow={false} />,
    <Figure who="teacher" mood="happy" pose="sitRaise" hold="microphone" shadow={false} />,
  ],
  god: [
    <Figure who={STONE} mood="asleep" shadow={false} />,
    <Figure who={STONE} mood="smug" pose="cheer" shadow={false}>
      <BubbleAt place="view/picture/godSays" firm />
    </Figure>,
  ],
  mouse: [
    [
      <Thing of="mouse" look="sleeps" scale={1.3} />,
      <Sprite picture={art.computerMouse} x={-8} y={34} scaleX={1 / FLAT.scaleX} scaleY={1 / FLAT.scaleY} />,
    ],
    <Thing of="mouse" look="startled" scale={1.1} shadow={false}>
      <BubbleAt place="view/picture/mouseSays" firm />
    </Thing>,
  ],
  oldman: [<Figure who="grandpa" mood="asleep" shadow={false} />, <Figure who="grandpa" mood="smug" hold="newspaper" shadow={false} />],
  beggar: [
    <Figure who="father" mood="asleep" shadow={false} />,
    <Figure who="father" mood="shocked" pose="sitRaise" look={{ hold: { R: art.iceLolly } }} shadow={false} />,
  ],
  neighbor: [<Figure who="neighbour" mood="asleep" shadow={false} />, <Figure who="neighbour" mood="angry" pose="hips" shadow={false} />],
};

interface Plan {
  who: Sleeper;
  x: number;
  y: number;
  scale?: number;
  active?: boolean;
  /** How high above him a stroke of the pump still counts: he may lie at the bottom of something. */
  reach?: number;
  /** How far below him it counts, too: on what he lies on. */
  under?: number;
  /** And how wide that is. */
  wide?: number;
  /** How much higher he lies than he will stand: one has to see his face. */
  up?: number;
}
export const Lying = ({ who, reach = 155, under = 15, wide = 300, up = 0, ...place }: Plan): Markup => (
  <node name={who} {...place}>
    <node name="fat" y={up} {...FLAT}>
      {LOOKS[who][0]}
    </node>
    <node name="thin" active={false}>
      {LOOKS[who][1]}
    </node>
    <node name="rect" y={(reach - under) / 2} width={wide} height={reach + under} />
  </node>
);
/** As a balloon, rounder than ever. */
export const Blown = ({ who, ...place }: Plan): Markup => (
  <node {...place} scaleX={(place.scale ?? 1) * 1.2}>
    {LOOKS[who][1]}
  </node>
);
