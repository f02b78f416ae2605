/*
 * Builds the two closing pictures on the moon, which scene.tsx keeps under its inactive node
 * "end". Dinner is the node "0", with the family and granny's wok around the floating rice; Tubes
 * is the node "1", where three of them hold paste and granny cooks on a screen. Both begin with
 * Moon, so that the sky lies behind the rest, and both take the suits of the family from dressed.
 */
import { Figure, Thing, Worn } from 'art/components';
import type { MoodName } from 'art/figure';
import type { HairName } from 'art/figure/hair';
import type { Look } from 'art/figure/types';
import type { Actor } from 'art/troupe';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/**
 * Shared by whoever goes through dressed. Granny's look in Dinner is written out by hand, as she
 * keeps her glasses too.
 */
const suit = { extras: ['spaceHelmet'] } as const;
/** What doesn't fit under glass is tucked in. */
const TUCKED: Partial<Record<Actor, HairName>> = { mother: 'bob', boy: 'bowl', girl: 'spaceBuns' };
/**
 * Somebody without an entry in TUCKED keeps the usual hair, as spreading undefined adds nothing:
 * the father gets just the helmet, the girl the helmet and spaceBuns.
 */
const dressed = (who: Actor): Partial<Look> => ({ ...suit, ...(TUCKED[who] && { hair: TUCKED[who] }) });
const Moon = (): Markup => (
  <>
    <Sprite picture={art.universe} />
    <Sprite picture={art.moon} y={-70} />
  </>
);
/**
 * x, y and scale go to the outer node, so figure and bowl move as one. The bowl sits at 56 for the
 * children and at 124 for the grown-ups, whose hands are higher.
 */
const Hungry = ({ who, mood, ...place }: { who: Actor; mood: MoodName; x: number; y: number; scale?: number }): Markup => (
  <node name={who} {...place}>
    <Figure name="face" who={who} costume="space" look={dressed(who)} pose="carry" mood={mood} gaze={[0, 1]} light="day" />
    <Thing of="bowl" look="empty" y={who === 'boy' || who === 'girl' ? 56 : 124} light="day" />
  </node>
);

/** There is no hurry up there, least of all for rice. */
export const Dinner = () => (
  <node name="0">
    <Moon />
    <Sprite picture={art.earth} x={250} y={470} />
    <Sprite name="rice" picture={art.rice} y={356}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <Hungry who="father" mood="shocked" x={-256} y={-190} scale={0.92} />
    <Hungry who="mother" mood="happy" x={256} y={-190} scale={0.92} />
    <Figure
      name="cook"
      who="granny"
      costume="space"
      look={{ hair: 'lowBun', extras: ['glasses', 'spaceHelmet'] }}
      pose="carry"
      mood="smug"
      y={-120}
      scale={1.15}
      light="day"
    />
    <Thing of="wok" x={2} y={-76} scale={1.34} light="day" />
    <Hungry who="boy" mood="love" x={-160} y={-430} scale={1.06} />
    <Hungry who="girl" mood="puzzled" x={160} y={-430} scale={1.06} />
    <Thing of="dog" x={0} y={-440} light="day" scale={1.1}>
      <Sprite picture={art.globe} y={104} />
    </Thing>
    <Sprite name="grain" picture={art.grain} x={-160} y={190} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);

/**
 * Worn ties the tube to the hand of the figure around it, so it has to be placed inside a Figure.
 */
const Tube = (): Markup => (
  <Sprite picture={art.paste} scale={0.5} y={10}>
    <Worn on="thingR" />
  </Sprite>
);
/**
 * Who, x and y. The boy isn't among them, since he stands in front, larger and crying, under a
 * name of his own.
 */
const FACES = [
  ['father', -270, -130],
  ['mother', -110, -150],
] as const;
/** What they have, and what they could have had. */
export const Tubes = () => (
  <node name="1">
    <Moon />
    <Sprite picture={art.earth} x={-230} y={400} scale={0.8} />
    <Sprite picture={art.screen} x={176} y={60} scale={1.36} />
    <Thing of="stool" x={176} y={40} scale={0.94} light="day" />
    <Figure name="gran" who="granny" pose="sit" mood="happy" x={176} y={76} scale={0.78} shadow={false} light="day">
      <Thing of="wok" look="frying" y={18} scale={0.9} light="day" />
    </Figure>
    {FACES.map(([who, x, y]) => (
      <Figure who={who} costume="space" look={dressed(who)} mood="sad" x={x} y={y} scale={0.85} light="day">
        <Tube />
      </Figure>
    ))}
    <Figure name="boy" who="boy" costume="space" look={dressed('boy')} mood="crying" x={-190} y={-420} light="day">
      <Tube />
    </Figure>
    <node name="role" x={60} y={-420} />
    <PanelBar />
  </node>
);
