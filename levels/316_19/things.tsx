/** Ten finds, as experts see them and as they were. From back to front. */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, type Markup, type Point, Sprite } from 'engine';
import { AGES } from 'kits/clock/ages';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import { lines } from './lines';

/**
 * Taken from `lines`, so a find without a spoken line does not compile, and a new line calls for a
 * mood here and two signs in drawings.ts.
 */
type Name = keyof typeof lines;

/** How the expert bears it, each time a little worse. */
const MOODS = {
  mural: 'puzzled',
  mask: 'shocked',
  pot: 'love',
  warrior: 'angry',
  beast: 'happy',
  sceptre: 'dizzy',
  seat: 'shy',
  tablets: 'furious',
  weapon: 'scared',
  stele: 'crying',
} as const;

/** All from its top down to the lower edge of its sign: below that the next one begins. */
const withSign = (left: number, right: number, top: number): Point[] => [
  { x: left, y: top },
  { x: right, y: top },
  { x: right, y: -54 },
  { x: left, y: -54 },
];

/**
 * What a find may pass on to its Target. `does` and `says` are left out because Find fills them in
 * itself, the same way for all ten.
 */
interface Plan extends Pick<Parameters<typeof Target>[0], 'x' | 'y' | 'scale' | 'how' | 'before' | 'after' | 'active' | 'reaches'> {
  /**
   * It also becomes part of the node names, such as `seatFind` and `seatSign`, which the
   * controller, the scene and the tests write as strings.
   */
  name: Name;
  /** So far below it stands its sign. */
  sign?: number;
}

/**
 * Position and `active` go to the outer node, so the sign moves and hides together with its find;
 * `scale` goes to the Target alone and leaves the sign its size. With the default of 6 the sign's
 * centre lies at -26, just below the feet.
 */
const Find = ({ name, sign = 6, x = 0, y = 0, active = true, ...find }: Plan): Markup => (
  <node name={`${name}Find`} x={x} y={y} active={active}>
    <Target
      name={name}
      {...find}
      does={[
        { who: `${name}Sign`, look: 'truth', how: 'stamp', meanwhile: true },
        { who: 'expert', mood: MOODS[name], meanwhile: true },
      ]}
      says={['expert', lines[name]]}
    />
    <node name={`${name}Sign`} y={-sign - 20}>
      <Sprite name="guess" picture={art.guesses[name]} />
      <Sprite name="truth" picture={art.truths[name]} active={false} />
    </node>
  </node>
);

/**
 * The order matters at the door: first the dark doorway, then the seat, then the leaves in front
 * of it. The seat starts inactive, so neither it nor its sign is there until the controller opens
 * the door. The hand hangs on the leaves and goes with them. The reaches of stele and mural do not
 * overlap: one ends at -254 + 110 = -144, the other begins at -20 - 118 = -138.
 */
export const Wall = (): Markup => (
  <>
    <Find
      name="stele"
      x={-254}
      y={232}
      reaches={withSign(-92, 110, 220)}
      how={AGES.turns}
      before={<Sprite picture={art.worn} />}
      after={<Sprite picture={art.order} />}
    />
    <Find
      name="mural"
      x={-20}
      y={222}
      reaches={withSign(-118, 118, 178)}
      how="fill"
      before={<Sprite picture={art.fadedMural} />}
      after={
        <>
          <Sprite picture={art.freshMural} />
          <Figure who="neighbour" mood="happy" move="plaza" x={-70} y={24} scale={0.4} />
          <Figure who="mother" mood="happy" move="plaza" x={70} y={24} scale={0.4} />
          <Figure who="granny" mood="laughing" move="plaza" y={18} scale={0.48} />
        </>
      }
    />
    <Sprite picture={art.doorway} x={230} y={200} />
    <Find
      name="seat"
      x={230}
      y={210}
      active={false}
      how={AGES.turns}
      before={<Sprite picture={art.seat} />}
      after={
        <>
          <Sprite picture={art.pan} />
          <Figure who="charmer" costume="emperor" mood="furious" pose="sit" heeds={false} shadow={false} y={6} scale={0.56} />
        </>
      }
    />
    <node name="door" x={230} y={200} width={180} height={230} anchorY={0}>
      <Sprite name="close" picture={art.leaves}>
        <Sprite name="hand" picture={art.hand} y={100} active={false} />
      </Sprite>
      <node name="open" active={false}>
        {[-98, 98].map((x) => (
          <Prop of="fire" size={56} x={x} y={130} />
        ))}
      </node>
    </node>
  </>
);

/**
 * These four stand close to the upper string of the dig, which lies at -30 in the scene. The
 * warrior has a scale of 0.72 both before and after, so the boy appears at the same size once the
 * stone has gone.
 */
export const Floor = (): Markup => (
  <>
    <Find
      name="warrior"
      x={-278}
      y={-46}
      how={AGES.crumbles}
      before={<Sprite picture={art.warrior} scale={0.72} />}
      after={
        <>
          <Figure who="boy" view="back" move="shiver" scale={0.72} />
          <Sprite picture={art.shards} x={54} y={-4} />
        </>
      }
    />
    <Find name="mask" x={-98} y={-30} how={AGES.turns} before={<Sprite picture={art.mask} />} after={<Sprite picture={art.skimmer} />} />
    <Find name="pot" x={86} y={-34} how={AGES.crumbles} before={<Sprite picture={art.ding} />} after={<Sprite picture={art.boiling} />} />
    <Find
      name="beast"
      x={262}
      y={-40}
      how={AGES.sprouts}
      before={<Sprite picture={art.bones} x={-6} scale={0.8} />}
      after={
        <>
          <Thing of="dog" />
          <Prop of="soccer-ball" size={50} x={-64} y={-6} />
        </>
      }
    />
  </>
);

/**
 * It comes after the tea table and the clocks in the scene, so these finds are drawn over both.
 * The back scratcher is a child of grandpa and shrinks with him: at half size its place of (74,
 * 276) becomes (37, 138). On the mahjong table the tile goes down before the four sleeves, which
 * leaves the hands on top.
 */
export const Front = (): Markup => (
  <>
    <Find
      name="sceptre"
      x={-278}
      y={-290}
      how={AGES.grows}
      before={<Sprite picture={art.sceptre} />}
      after={
        <Figure who="grandpa" view="back" move="groove" scale={0.5}>
          <Sprite picture={art.backScratcher} x={74} y={276} angle={154}>
            <ClipPlayer usual="float" auto />
          </Sprite>
        </Figure>
      }
    />
    <Find
      name="weapon"
      x={268}
      y={-300}
      how={AGES.sprouts}
      before={<Sprite picture={art.weapon} />}
      after={
        <>
          <Figure who="mother" mood="furious" pose="point" facing="left" heeds={false} scale={0.52} x={28} />
          <Sprite picture={art.slipper} x={-78} y={142} scale={0.72} />
        </>
      }
    />
    <Find
      name="tablets"
      x={130}
      y={-520}
      how={AGES.sprouts}
      before={<Sprite picture={art.tablets} />}
      after={
        <>
          <Sprite picture={art.mahjongTable} />
          <Sprite picture={art.tile} y={62} />
          <Sprite picture={art.sleeve('red')} x={-70} y={110} scale={0.8} angle={20} />
          <Sprite picture={art.sleeve('teal')} x={80} y={100} scale={0.8} angle={-45} />
          <Sprite picture={art.sleeve('violet')} x={-96} y={20} scale={0.8} angle={110} />
          <Sprite picture={art.sleeve('orange')} x={104} y={58} scale={0.8} angle={-95} />
        </>
      }
    />
  </>
);
