/** Ten places for ten piglets. */
import { Figure, Thing, Worn } from 'art/components';
import { type Clip, ClipPlayer, Component, clip, type Markup, type Picture, Sprite } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { Target } from 'kits/drag/Target';
import { AudioManager } from 'services';
import * as art from './drawings';
import { type BedName, beds, onFather } from './reactions';

/** Whoever sleeps adds a tiny snore to the others. */
class Snores extends Component {
  override enable(): void {
    this.every(this.snore, 8);
  }
  private readonly snore = (): void => void AudioManager.playEffect('lv614_snore');
}

/** What can take a piglet breathes. */
const breathes = clip({ scaleY: { 0.5: [1.03, 'sineInOut'], 1: [1, 'sineInOut'] } }, { onTop: true, loops: true });

/** A leaf sails down and settles on whoever has fallen asleep. */
const sails = clip(
  {
    y: { 0: 420, 1.7: [0, 'sineOut'] },
    x: { 0: 60, 0.4: [-50, 'sineInOut'], 0.9: [40, 'sineInOut'], 1.4: [-16, 'sineInOut'], 1.7: [0, 'sineInOut'] },
    angle: { 0: 50, 0.4: [-40, 'sineInOut'], 0.9: [30, 'sineInOut'], 1.4: [-14, 'sineInOut'], 1.7: [0, 'sineInOut'] },
  },
  { onTop: true },
);

const moves = {
  /** Whoever stops pushing wakes it. */
  swings: (t) => t.forever((t) => t.to(0.3, { angle: -10 }).to(0.3, { angle: 0 }).to(0.3, { angle: 10 })),
  /** The dog pulls in his sleep. */
  rolls: (t) => t.forever((t) => t.to(0.83, { x: -10, y: -8 }, 'sineInOut').to(0.83, { x: 10, y: 7 }, 'sineInOut')),
} satisfies Record<string, Clip>;

type Spot = readonly [x: number, y: number];
interface Bed extends Omit<Parameters<typeof Target>[0], 'name'> {
  name: BedName;
  /** Where the leaf lies that is its blanket, and which one it is. */
  leaf: readonly [...Spot, which: number];
  /** Where its snoring rises. */
  snores: Spot;
}

const Bed = ({ name, before, after, leaf: [x, y, which], snores, ...place }: Bed): Markup => (
  <Target
    name={name}
    {...beds[name]}
    {...place}
    before={
      <>
        <ClipPlayer clips={{ breathes }} auto />
        {before}
      </>
    }
    after={
      <>
        <ClipPlayer clips={moves} />
        {after}
        <Sprite picture={art.leaves[which % 3] ?? null} x={x} y={y} angle={which * 47} scale={0.6}>
          <ClipPlayer clips={{ sails }} auto />
        </Sprite>
        <Sprite picture={art.zz} x={snores[0]} y={snores[1]}>
          <Snores />
          <ClipPlayer usual="float" auto />
        </Sprite>
      </>
    }
  />
);

const Duck = () => (
  <Bed
    name="duck"
    x={-240}
    y={22}
    before={
      <>
        <Thing of="duck" scale={1.2} />
        <Sprite picture={art.ripples} y={14} />
      </>
    }
    after={
      <>
        <Thing of="duck" y={-16} scale={1.2} />
        <Sprite picture={art.ripples} y={2} />
        <Sprite picture={art.rider} x={-46} y={30} />
      </>
    }
    leaf={[-66, 58, 1]}
    snores={[-16, 110]}
  />
);
const Hen = () => (
  <Bed
    name="hen"
    x={64}
    y={30}
    before={
      <>
        <Thing of="hen" x={-20} y={34} scale={0.94} />
        <Sprite picture={art.nest} />
      </>
    }
    after={
      <>
        <Thing of="hen" look="startled" x={-62} y={28} scale={0.94} />
        <Sprite picture={art.bigEgg} />
      </>
    }
    leaf={[-20, 30, 2]}
    snores={[60, 120]}
  />
);
const Son = () => (
  <Bed
    name="son"
    x={-62}
    y={154}
    // Whoever is taken to the house gets no further than its doorstep.
    spot={[-8, 120, 220, 250]}
    before={
      <>
        <Figure who="boy" costume="pyjamas" mood="bored" pose="sit" gaze={[0, 1]} scale={0.6} />
        <Sprite picture={art.homework} y={60} scale={0.8} />
      </>
    }
    after={
      <>
        <Figure name="idle" who="boy" costume="pyjamas" mood="laughing" pose="sitCheer" scale={0.6} />
        <Sprite picture={art.pressed} y={40} scale={0.72} />
      </>
    }
    leaf={[-26, 58, 3]}
    snores={[84, 100]}
  />
);
const Pot = () => (
  <Bed
    name="pot"
    x={272}
    y={34}
    // Pot, sheep and rake reach up a little: a piglet let down from above stands on them before the finger is there.
    spot={[6, 73, 184, 170]}
    before={<Sprite picture={art.pot} />}
    after={
      <>
        <Sprite picture={art.soup} />
        <Thing of="rubberDuck" x={-62} y={-22} scale={0.6} />
        <Sprite picture={art.noFire} x={30} y={-22} />
      </>
    }
    leaf={[-30, 62, 5]}
    snores={[58, 150]}
  />
);
const Farmer = () => (
  <node name="farmer" x={-236} y={-392}>
    <LevelTargetItem does={onFather} />
    <Thing of="bench" w={230} scale={0.94} />
    <Figure name="father" who="father" costume="farmer" mood="asleep" move="doze" shadow={false} y={14} scale={0.78}>
      <Sprite name="mask" picture={art.mask} x={-4} y={14} active={false}>
        <Worn on="face" />
      </Sprite>
    </Figure>
  </node>
);

const pictures = (free: Picture, asleep: Picture) => ({ before: <Sprite picture={free} />, after: <Sprite picture={asleep} /> });

export const Beds = (): Markup => (
  <node name="point" y={-44}>
    <Bed name="swing" x={-228} y={366} {...pictures(art.swing, art.swinging)} leaf={[-20, -110, 0]} snores={[30, -60]} />
    <Duck />
    <Hen />
    <Son />
    <Bed name="sheep" x={-84} y={-68} {...pictures(art.sheep, art.quilted)} spot={[-10, 78, 236, 156]} leaf={[48, 46, 4]} snores={[86, 112]} />
    <Pot />
    <Bed name="broom" x={176} y={-102} {...pictures(art.dustpan, art.swept)} leaf={[-10, 32, 6]} snores={[-84, 60]} />
    <Bed name="rake" x={286} y={-380} {...pictures(art.sack, art.hammock)} spot={[4, 140, 124, 280]} leaf={[0, 110, 7]} snores={[44, 238]} />
    {/* Whoever is put to bed on the dog lies in the cart that he pulls. */}
    <Bed name="cart" x={15} y={-182} {...pictures(art.cart, art.carried)} spot={[61, 26, 272, 108]} leaf={[-20, 52, 8]} snores={[-80, 96]} />
    <Farmer />
  </node>
);
