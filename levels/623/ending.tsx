/*
 * Draws the pictures the night can end with, all hidden at first. Star is a lost night, with the
 * whole family in her bed; Scare is the cry that comes before it when somebody has got in; Quiet
 * is the won one, with the others asleep outside. The reactions and the controller reach them by
 * the names star, scare and quiet, so a name changed here has to be changed there as well. The
 * scene puts them after the furniture, and they therefore lie over the room.
 */
import { Figure, Prop, Thing, Within, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ClipPlayer, type Markup, Shape, Sprite } from 'engine';
import { barred, bed, cry, headboard, house } from './drawings';

/** Everybody lies across it; she has the last ten centimetres. */
export const Star = (): Markup => (
  <node name="star" active={false}>
    <Shape width={720} height={2400} color={colour(TONES.violet.dark)} />
    <Sprite picture={bed} />
    <node angle={38} x={-30} y={-60}>
      <Figure who="father" costume="pyjamas" mood="asleep" pose="blockBow" shadow={false} y={-210} scale={1.3} />
    </node>
    <node angle={-44} x={110} y={150}>
      <Figure who="girl" costume="pyjamas" mood="asleep" pose="cheer" shadow={false} y={-130} scale={1.14} />
    </node>
    <node angle={116} x={-64} y={-290}>
      <Figure who="boy" costume="pyjamas" mood="asleep" pose="jump" shadow={false} y={-130} scale={1.14} />
    </node>
    <Thing of="pig" look="sleeps" x={-232} y={-100} scale={1.1} />
    <Thing of="dog" look="sleeps" x={-210} y={280} scale={1.15} />
    <Thing of="cat" look="sleeps" x={110} y={-420} scale={1.15} />
    <node angle={-4} x={264} y={-90}>
      <Figure who="mother" costume="pyjamas" mood="weepy" pose="prim" shadow={false} y={-200} scale={1} />
    </node>
  </node>
);

/**
 * Spread into father, girl and boy in Quiet, who then add their own pose, place and size. The
 * mother does not take it, for she is the one who is awake. as const keeps the words literal;
 * without it mood would widen to string and no longer fit a prop that takes only certain words.
 * Star has no night light, so its sleepers spell their props out.
 */
const asleep = { costume: 'pyjamas', mood: 'asleep', light: 'night', shadow: false } as const;

/** The house, cut open: all of them sleep where they have been stopped, and one is awake. */
export const Quiet = (): Markup => (
  <node name="quiet" active={false}>
    <Sprite picture={house} />
    <node x={-292} y={60}>
      <ClipPlayer usual="float" auto />
      <Thing of="partyBalloon" look="bunch" light="evening" x={12} y={330} scale={0.85} />
      <Figure who="father" {...asleep} pose="slouch" scale={0.66} />
    </node>
    <Figure who="girl" {...asleep} pose="curl" x={34} y={362} scale={0.76}>
      <Prop of="spoon" size={70} light="night">
        <Worn on="handR" />
      </Prop>
    </Figure>
    <Figure who="boy" {...asleep} pose="slouch" x={278} y={-128} scale={0.72} />
    <Thing of="dog" look="sleeps" light="night" x={-196} y={-352} scale={1.2} />
    <Thing of="pig" look="sleeps" light="night" x={10} y={-352} scale={1.14} />
    <Thing of="cat" look="sleeps" light="night" x={200} y={-352} scale={1.1} />
    <Sprite picture={headboard} y={-126} scale={0.94} />
    <Thing of="bedcover" y={-136} w={390} h={170} tone="violet">
      <Within>
        <Figure
          name="awake"
          who="mother"
          costume="pyjamas"
          look={{ extras: ['rings'] }}
          mood="bored"
          pose="prim"
          shadow={false}
          y={40}
          scale={1.02}
        />
      </Within>
      <Thing of="photo" look="family" y={104} scale={1.2} />
    </Thing>
    <Sprite picture={barred} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/** What she hears every night. */
export const Scare = (): Markup => (
  <Sprite name="scare" picture={cry} y={-270} active={false}>
    <ClipPlayer usual="tremble" auto />
  </Sprite>
);
