/*
 * Builds the scene that follows a win: the child enthroned on the sofa among the finds, his
 * parents at desks in front of the room. It starts inactive, and the reactions switch it on by its
 * node name once the home is hidden. They also make the judge jump, and the finale goes on the
 * poster node, so these names have to match.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { held } from 'art/figure';
import { type Markup, Mask, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/**
 * The mask cuts garden and courier to the 170 by 190 of the opening. The window frame stays
 * outside the masked node and goes on top.
 */
const Delivery = (): Markup => (
  <node x={-252} y={262} width={170} height={190}>
    <node width={170} height={190}>
      <Mask />
      <Thing of="outlook" look="garden" w={170} h={190} />
      <Figure who="charmer" look={art.COURIER} mood="happy" pose="wave" x={-14} y={-190} scale={0.64} />
    </node>
    <Thing of="window" look="bare" w={170} h={190} />
  </node>
);

/**
 * Everything is placed relative to the sofa and moves with it. Napkin and hat share the dog's x,
 * -128. Here y grows upwards, unlike in the drawings.
 */
const Seized = (): Markup => (
  <Thing of="sofa" tone="orange" accent="teal" y={-200} w={420}>
    <Thing of="dog" look="sits" x={-128} y={66} />
    <Sprite picture={art.napkin} x={-128} y={122} scale={0.92} />
    <Sprite picture={art.creamHat} x={-128} y={198} scale={1.1} />
    <Thing of="cake" look="cut" x={128} y={74} />
    <Figure
      name="judge"
      who="boy"
      look={{ hat: 'crown', extras: ['shades'], hold: { R: held('poultry-leg', 110) } }}
      mood="laughing"
      pose="sitRaise"
      y={22}
      scale={1.05}
      shadow={false}
    />
  </Thing>
);

/** All evidence has been seized, and it tastes good. */
export const Punished = (): Markup => (
  <node name="punished" active={false}>
    <Room wall="wallpaper" tone="mint" floor="planks" light="day">
      <Delivery />
      <Sprite picture={art.newRules} x={0} y={288} />
      <Sprite picture={art.sweetTree} x={-288} y={-210} scale={1.1} />
      <Figure name="lampLady" who="neighbour" look={art.LAMP} mood="shocked" pose="stand" x={268} y={-240} scale={0.9} />
      <Seized />
      <Prop of="video-game" size={100} x={-12} y={-262} angle={-8} />
    </Room>
    <Figure name="writer" who="father" hold="pencil" mood="weepy" pose="carry" x={-165} y={-500} scale={0.95} />
    <Figure name="author" who="mother" hold="pencil" mood="crying" pose="carry" x={140} y={-500} scale={0.95} />
    <Thing of="schoolDesk" x={-165} y={-462} w={230} />
    <Sprite picture={art.eightHundred} x={-165} y={-462} />
    <Thing of="schoolDesk" x={140} y={-462} w={230} />
    <Sprite picture={art.aThousand} x={140} y={-462} />
    <node name="poster" y={10} width={700} height={1280} />
    <PanelBar />
  </node>
);
