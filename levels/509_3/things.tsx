/** What frightens people, until a baby moves in. */
import { Figure, Thing } from 'art/components';
import type { MoodName } from 'art/figure';
import { ClipPlayer, type Markup, type NodeFields, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import { ashamed } from './reactions';

/**
 * The name is required because reactions find the baby by it, and the ending has a second one. The
 * place is spread last, so a caller can override any default here.
 */
export const Baby = ({ name, ...place }: NodeFields & { name: string }): Markup => (
  <Figure name={name} who="boy" costume="romper" look={{ age: 'baby' }} mood="laughing" pose="sitCheer" shadow={false} {...place} />
);
/**
 * Baby, teeth and quilt are siblings of the target, so they outlast the change from lantern to
 * cradle. Their order seats the baby in the mouth, behind the teeth and later under the quilt. The
 * pumpkin, teeth and quilt share x and scale, or the edges would not meet.
 */
export const Pumpkin = (): Markup => (
  <>
    <Target
      name="pumpkin"
      x={6}
      y={-420}
      // Without its shadow, which lies on the corner of the cupboard.
      spot={[0, 146, 350, 300]}
      how="fill"
      does={[
        { who: 'teeth', shown: false },
        { who: 'quilt', clip: 'popIn' },
      ]}
      before={<Sprite picture={art.lantern} scale={0.94} />}
      after={<Sprite picture={art.cradle} scale={0.94} />}
    />
    <Baby name="baby" x={6} y={-400} scale={0.78} />
    <Sprite name="teeth" picture={art.teeth} x={6} y={-412} scale={0.94} />
    <Sprite name="quilt" picture={art.quilt} x={6} y={-408} scale={0.94} active={false} />
  </>
);
/**
 * The foam and then the duck follow the cold cauldron, so that they lie in front of its rim.
 */
export const Cauldron = (): Markup => (
  <Target
    name="cauldron"
    x={-128}
    y={-100}
    sound="lv509_3_foam"
    before={<Thing of="cauldron" scale={0.95} />}
    after={
      <>
        <Thing of="cauldron" look="cold" scale={0.95} />
        <Sprite picture={art.foam} y={118} />
        <Thing of="rubberDuck" x={10} y={126} scale={0.7} />
      </>
    }
  />
);
/**
 * The same mirror at the same scale is in both states, so only the whiskers seem to appear.
 */
export const Mirror = (): Markup => (
  <Target
    name="mirror"
    x={-286}
    y={-60}
    how="fill"
    sound="lv509_3_write"
    before={<Thing of="hauntedMirror" look="ghost" scale={0.84} />}
    after={
      <>
        <Thing of="hauntedMirror" look="ghost" scale={0.84} />
        <Sprite picture={art.whiskers} x={0} y={146} scale={0.8} />
      </>
    }
  />
);
/**
 * Locked at first: the snorer, a door at the same x and y, covers the opening, and a bill refused
 * here makes it shake and snore. Once it has faded out, the steps in ashamed hide the lump, show
 * the fluff, let it grow to 2 and fade it away. They find both by name.
 */
export const Monster = (): Markup => (
  <>
    <Target
      name="monster"
      x={268}
      y={-250}
      locked
      how={null}
      does={ashamed}
      before={
        <>
          <Sprite picture={art.openCupboard} />
          <Sprite name="lump" picture={art.lump} y={14} />
          <Thing name="fluff" of="fluff" look="startled" y={14} scale={0.8} active={false} />
        </>
      }
      after={<node />}
    />
    <node name="snorer" x={268} y={-250}>
      <Sprite picture={art.cupboardDoor} />
      <Sprite picture={art.zzz} x={-10} y={212}>
        <ClipPlayer usual="float" auto />
      </Sprite>
      {/* All of the cupboard, and its snoring. */}
      <node name="rect" y={118} width={190} height={250} />
    </node>
  </>
);
/**
 * Nothing takes the cloud's place, so its leaving is played by name: it rises by 40 and shrinks to
 * nothing within a second.
 */
export const Thunder = (): Markup => (
  <Target
    name="thunder"
    x={250}
    y={268}
    how={null}
    sound="lv509_3_thunder"
    does={[{ who: 'cloud', to: { scale: 0, y: 40 }, seconds: 1 }]}
    before={
      <Sprite name="cloud" picture={art.thunder}>
        <ClipPlayer usual="float" auto />
      </Sprite>
    }
    after={<node />}
  />
);
/** Wide awake, round and round. */
export const HangingBats = (): Markup => (
  <>
    <Sprite picture={art.strings} />
    {[-104, 0, 104].map((x) => (
      <Thing of="bat" look="flies" x={x} y={x ? -152 : -184} scale={0.6} />
    ))}
    {/* What they get for it. */}
    {[-104, 0, 104].map((x) => (
      <Sprite picture={art.sweet} x={x} y={x ? -164 : -196} />
    ))}
  </>
);
/**
 * Shares x and y with the beam in the scene, so the bats hang from it; move both together.
 * Afterwards the clip sits on the parent node, so ring, bats and sweets sway as one.
 */
export const Bats = (): Markup => (
  <Target
    name="bats"
    x={-36}
    y={250}
    how="fill"
    before={[-96, 0, 96].map((x) => <Thing of="bat" look="sleeps" x={x} y={-128} scale={0.78} />)}
    after={
      <node y={-14}>
        <ClipPlayer usual="sway" auto />
        <HangingBats />
      </node>
    }
  />
);
export const Count = (): Markup => (
  <Target
    name="count"
    x={440}
    y={250}
    how="fill"
    sound="lv509_3_write"
    before={<Sprite picture={art.portrait} />}
    after={<Sprite picture={art.scribbled} />}
  />
);
/**
 * Its origin is the corner from which the threads spread left and down, hence an x at the very
 * edge of the room.
 */
export const Web = (): Markup => (
  <Target name="web" x={722} y={440} how="fill" sound="lv509_3_wipe" before={<Sprite picture={art.web} />} after={<Sprite picture={art.cleaner} />} />
);
/**
 * The node called flames is the whole candlestick, so all of it shrinks away. The gloom is not in
 * here but in the scene, and is found by its name.
 */
export const Candles = (): Markup => (
  <Target
    name="candles"
    x={612}
    y={-170}
    how={null}
    sound="lv509_3_out"
    does={[
      { who: 'flames', to: { scale: 0 }, seconds: 1 },
      { who: 'gloom', clip: 'fadeIn' },
    ]}
    before={<Sprite name="flames" picture={art.candlestick} />}
    after={<node />}
  />
);
/**
 * Figure and nappies share one node, so the washing stays on the arms at any place and scale. The
 * ending uses it again with a sleepy mood.
 */
export const Rack = ({ mood = 'happy', ...place }: NodeFields & { mood?: MoodName }): Markup => (
  <node {...place}>
    <Figure who="zombie" look={{ hat: 'kerchief' }} mood={mood} pose="haunt" />
    <Sprite picture={art.nappies} x={24} y={212} />
  </node>
);
/**
 * Pose and scale are equal before and after, so the arms stay put when the washing appears on
 * them.
 */
export const Zombie = (): Markup => (
  <Target
    name="zombie"
    x={430}
    y={-400}
    sound="300_ef_cloth"
    before={<Figure who="zombie" mood="calm" pose="haunt" scale={0.94} />}
    after={<Rack scale={0.94} />}
  />
);
