/** Three who have no time for each other, and a goose. */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { held } from 'art/figure';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import * as home from './home';
import * as own from './people';
import { brush } from './sweets';
import { Timely } from './Timely';

const washing = held('basket', 104);
/** Over the head and below the feet. */
const swings = clip({ scaleY: { 0.3: [-0.6, 'sineInOut'], 0.6: [1, 'sineInOut'] } }, { loops: true });
/**
 * Keeps time with swings: both loops last 0.6, and the jump peaks at 0.3, just when the rope's
 * scaleY reaches -0.6 and it passes below the feet. Change one length alone and she drifts out of
 * step with the rope.
 */
const hops = clip({ y: { 0.15: 0, 0.3: [34, 'quadOut'], 0.45: [0, 'quadIn'], 0.6: 0 } }, { onTop: true, loops: true });

/**
 * The rope stands outside the hopping node, so her jump does not lift it. Nothing here has a place
 * of its own: the caller sets it, since both Mother and the ending use this.
 */
export const SkippingMother = (): Markup => (
  <>
    <Sprite name="rope" picture={own.rope} y={104}>
      <ClipPlayer clips={{ swings }} auto />
    </Sprite>
    <node>
      <ClipPlayer clips={{ hops }} auto />
      <Figure
        name="youngMother"
        who="mother"
        look={{ age: 'child', hair: 'braids', extras: ['mud'], hold: { L: own.handle, R: own.handle }, sewn: [own.mothersBadge] }}
        mood="laughing"
        scale={1.06}
      />
    </node>
  </>
);
/**
 * The controller reads the active state of mother/future to decide whether the phone can still
 * reach her, so in the present look and as a child she answers it and the level is lost. One
 * Figure per state lets it find her current face.
 */
export const Mother = (): Markup => (
  <Timely
    name="mother"
    x={10}
    y={-290}
    now={
      <Figure name="busyMother" who="mother" costume="apron" look={{ dyes: { main: 'pink' }, hold: { both: washing } }} mood="sleepy" scale={0.98}>
        <Thing name="rope" of="skippingRope" x={64} y={-58} scale={0.9}>
          <Worn on="hip" />
        </Thing>
      </Figure>
    }
    past={<SkippingMother />}
    future={
      <>
        <Thing of="armchair" tone="pink" scale={1.05} />
        <Figure name="oldMother" who="mother" look={{ age: 'old', hair: 'bun', hairColour: 'white' }} mood="calm" pose="sitRaise" y={6} scale={0.9} />
      </>
    }
  />
);

/**
 * The string is a still picture from his hand to the kite, and only the kite sways. Move one of
 * them and the other has to follow.
 */
export const KiteFather = (): Markup => (
  <>
    <Figure
      name="youngFather"
      who="father"
      costume="tshirt"
      look={{ age: 'child', extras: ['mud'], sewn: [own.fathersBadge] }}
      mood="laughing"
      pose="cheer"
      scale={1.02}
    />
    <Sprite picture={own.kiteString} x={68} y={190} />
    <Prop of="kite" size={190} x={60} y={400} isCentred angle={14}>
      <ClipPlayer usual="sway" auto />
    </Prop>
  </>
);
/**
 * Each state holds exactly one Figure, because the controller gives its mood to whichever is
 * active. The old man's beard is a separate sprite laid over him, so it does not move with a pose.
 */
export const Father = (): Markup => (
  <Timely
    name="father"
    x={252}
    y={-262}
    now={
      <>
        {/* A laptop in his hands would be a tool, and he has a toy. */}
        <Figure name="busyFather" who="father" costume="suit" mood="bored" pose="crossed" scale={0.9} />
        <Prop of="kite" size={136} x={-78} y={44} isCentred angle={-8} />
      </>
    }
    past={<KiteFather />}
    future={
      <>
        <Figure name="oldFather" who="father" costume="suit" look={{ age: 'old', hairColour: 'white' }} mood="sleepy" scale={0.9} />
        <Sprite picture={own.beard} y={170} scale={0.9} />
        <Thing of="laptop" look="work" y={64} scale={0.56} />
      </>
    }
  />
);

/**
 * She comments on every drop, so each state needs a Figure for the controller to speak through.
 * The tub comes after the figure in order to hide her lower half. The corners run round the
 * outline from one neighbour to the next; House lists its own the other way round.
 */
export const Girl = (): Markup => (
  <Timely
    name="girl"
    x={-246}
    y={-240}
    corners={[
      [-95, -25],
      [-95, 250],
      [-50, 312],
      [60, 312],
      [135, 270],
      [135, 170],
      [125, 100],
      [130, -40],
    ]}
    spot={[0, 130, 170, 270]}
    now={
      <>
        <Figure name="busyGirl" who="girl" mood="sad" y={10} scale={0.98} />
        <Thing of="washTub" look="laundry" scale={1.15} />
        <Sprite picture={brush} x={64} y={96} angle={-32} />
      </>
    }
    past={
      <>
        <Figure
          name="baby"
          who="girl"
          look={{ age: 'baby', outfit: 'romper', extras: ['dummy'] }}
          mood="happy"
          pose="cheer"
          y={16}
          scale={1.1}
          shadow={false}
        />
        <Thing of="washTub" look="suds" scale={1.15} />
      </>
    }
    // So low that the fence behind her can be seen painting itself.
    future={<GrownGirl name="grown" y={-44} scale={1.04} />}
  />
);
/** In her mother's dress, and with her mother's hands. */
export const GrownGirl = (place: { name: string; x?: number; y?: number; scale: number }): Markup => (
  <Figure
    who="girl"
    look={{ age: 'adult', tall: 1, outfit: 'housekeeper', dyes: { main: 'pink' }, extras: ['freckles'] }}
    mood="angry"
    pose="hips"
    {...place}
  />
);

/**
 * No state has a Figure here, so the goose can change its look but cannot take a mood or speak
 * through face. The ball's top is 73 high, at scale 1.1 about 80, which is why the gosling stands
 * at y 78.
 */
export const Goose = (): Markup => (
  <Timely
    name="goose"
    x={128}
    y={-452}
    now={
      <>
        <Sprite picture={home.goose} scale={0.82} />
        <Sprite picture={home.ball} x={-96} scale={0.86} />
      </>
    }
    past={
      <>
        <Sprite picture={home.ball} scale={1.1} />
        <Sprite picture={home.gosling} y={78}>
          <ClipPlayer usual="sway" auto />
        </Sprite>
      </>
    }
    future={<Sprite picture={home.teacher} scale={0.9} />}
  />
);
