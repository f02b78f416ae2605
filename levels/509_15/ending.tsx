/*
 * Builds the closing picture, which stays inactive until the controller asks for the poster named
 * end, once the slips have been dealt with. Children are drawn in order: sand and sky first, then
 * the sleepers, then mother with her towels, and the panel's bar last. The poster node has no
 * picture of its own and only gives a place and a size.
 */
import { Figure, Nature, Thing } from 'art/components';
import type { Actor } from 'art/troupe';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/** One day of her work, and all of them lie on the sand. */
export const AllDone = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.eveningBeach ?? null} y={-560} />
    <Nature land="beach" light="evening" y={300} bare />
    {[-210, 0, 210].map((x) => (
      <Sprite picture={art.deckchair} x={x} y={110} />
    ))}
    <Sprite picture={art.spent} y={188} scale={1.3}>
      <ClipPlayer usual="breathe" auto />
    </Sprite>
    <Sprite picture={art.pans} x={-240} y={70} />
    <Sleeper who="grandpa" x={-206} y={-40} />
    <Sleeper who="heroine" x={232} y={-40} />
    <Sleeper who="granny" x={-190} y={-190} />
    <Sleeper who="teacher" x={232} y={-190} />
    <Sleeper who="father" x={-186} y={-330} />
    <Sleeper who="girl" x={226} y={-330} />
    <Sleeper who="boy" x={110} y={-446} />
    <Thing of="dog" look="sleeps" x={-110} y={-450} />
    <Sprite picture={art.crab} x={-270} y={-400} angle={180} />
    <Thing of="seal" look="sleeps" x={240} y={60} />
    <Figure
      name="fresh"
      who="mother"
      costume="seaside"
      look={{ shoes: 'bare', dyes: { main: 'pink' }, hold: { both: art.freshTowels } }}
      mood="happy"
      y={-350}
      scale={1.16}
    />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);

/**
 * Gives the seven sleepers one size, 0.6 against mother's 1.16. It may stand below AllDone, which
 * looks it up only when called, after this module has loaded.
 */
const Sleeper = ({ who, x, y }: { who: Actor; x: number; y: number }): Markup => (
  <Figure who={who} costume="seaside" look={{ extras: ['quilt'] }} pose="sleep" mood="asleep" x={x} y={y} scale={0.6} shadow={false} />
);
