/*
 * Paints the second view, the teahouse, with the last four finds in it. It starts inactive; the
 * controller turns it on when the round window is tapped and off again through "btn_close". Order
 * matters: room, scroll and guests lie under the sepia sheet and take its tint, while furniture
 * and fakes come after it and keep their own colours. The number at the end of a fake's name is
 * its place in TITLES, so "fan_8" belongs to the eighth title. Battery, smoke and stream wait
 * inactive.
 */
import { Figure, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Panorama } from 'kits/find/Panorama';
import { Fake } from './Fake';
import * as fakes from './fakes';
import * as ink from './ink';
import { Smear } from './town';

/**
 * The guests are dyed with these mixes because a plain palette tone would stand out as the fakes
 * do. The fan is placed before the table top, so that the table hides part of it, and the cup
 * after it, so that it stands on top.
 */
const { CLOTHS } = ink;

/** Nobody wears glasses, a pencil or anything bright: it would be an eleventh find. */
const Guests = (): Markup => [
  <Figure
    name="player"
    who="heroine"
    costume="palace"
    look={{ dyes: { main: CLOTHS.rust, second: CLOTHS.pale, trim: CLOTHS.deep, legs: CLOTHS.pale } }}
    mood="happy"
    pose="sitFloor"
    x={-170}
    y={-120}
    scale={0.9}
  />,
  <Figure
    name="hostess"
    who="granny"
    costume="palace"
    look={{ dyes: { main: CLOTHS.moss, legs: CLOTHS.ink, trim: CLOTHS.deep }, extras: [], hold: { R: ink.teapot } }}
    mood="happy"
    x={60}
    y={-190}
    scale={0.8}
  />,
  <Figure
    name="official"
    who="teacher"
    costume="official"
    look={{
      dyes: { main: CLOTHS.dusk, second: CLOTHS.deep, trim: CLOTHS.rust, legs: CLOTHS.dusk },
      hair: 'topknot',
      hat: null,
      extras: [],
      hold: { R: ink.paperFan },
    }}
    mood="smug"
    pose="wave"
    facing="left"
    x={250}
    y={-190}
    scale={0.8}
  >
    <Sprite name="hat" picture={fakes.winged} y={100} scale={1.35}>
      <Worn on="fringe" />
    </Sprite>
  </Figure>,
];

/** A second sheet over the first. */
export const Teahouse = (): Markup => (
  <Panorama name="2" active={false}>
    <Sprite picture={ink.parlour} />
    <Sprite name="scroll" picture={ink.picture} x={-50} y={270} />
    <Guests />
    <Sprite picture={ink.sepia} mixes="glass" />
    <Sprite picture={fakes.vase} x={-20} y={-130} />
    <Sprite picture={fakes.lowTable} x={-170} y={-66} />
    <Sprite name="battery" picture={fakes.battery} x={-290} y={44} active={false} />
    <Fake name="zither_7" of={fakes.keyboard} x={-170} y={-36} at={[60, 0]} />
    <Sprite picture={fakes.burner} x={110} y={224} />
    <Sprite name="smoke" picture={fakes.waves} x={230} y={330} active={false} />
    <Fake name="incense_9" of={fakes.router} x={230} y={216} at={[0, 20]} />
    <Fake name="fan_8" of={fakes.fan} x={170} y={-250} at={[0, 0]} />
    <Sprite picture={fakes.tableTop} x={170} y={-130} />
    <Thing name="cup" of="teaBowl" look="steaming" tone="sand" accent="walnut" x={202} y={-126} scale={0.6} />
    <Sprite name="stream" picture={ink.stream} x={202} y={-92} active={false} />
    <Fake name="tortoise_10" of={fakes.robot} x={60} y={-410} at={[114, 8]}>
      <Thing name="cat" of="cat" look="sleeps" y={4} scale={0.8} />
    </Fake>
    <node name="btn_close" x={-230} y={290} width={170} height={170}>
      <Sprite picture={ink.wayOut}>
        <ClipPlayer usual="pulse" auto />
      </Sprite>
    </node>
    <Smear />
  </Panorama>
);
