/** Ten things that a bowl of noodles needs, before and long after it would have been ready. From back to front. */
import { Prop, Thing } from 'art/components';
import { ClipPlayer, type Markup, Particles, Sprite } from 'engine';
import { AGES } from 'kits/clock/ages';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import { lines } from './lines';

/**
 * MOODS is the one list of names. A new key there must also get a line in lines.ts, or the lookup
 * in Place no longer compiles.
 */
type Name = keyof typeof MOODS;

/** What the guest makes of it. */
const MOODS = {
  flour: 'puzzled',
  egg: 'shocked',
  bowl: 'scared',
  chopsticks: 'dizzy',
  onion: 'crying',
  kitchen: 'bored',
  soup: 'angry',
  cat: 'sad',
  napkin: 'furious',
} as const;

/**
 * A puff rises between 1.4 × 50 = 70 and 2 × 90 = 180 before it ends. Its parent node starts
 * inactive, so the chimney doesn't smoke until that is switched on.
 */
const SMOKE = { streams: true, amount: 4, life: [1.4, 2], speed: [50, 90], angle: 80, spread: 16, size: [26, 40], grows: 2 } as const;

/** Whatever still has a tag is not ready. */
const TAGS = {
  flour: [0, 30],
  egg: [-66, -26],
  bowl: [64, -24],
  chopsticks: [74, -20],
  onion: [-64, -24],
  kitchen: [30, 66],
  soup: [-66, 20],
  napkin: [-66, 30],
} as const;
/** Behind what is low, and in front of all else. */
const isLow = (name: Name): name is 'flour' | 'kitchen' | 'soup' | 'napkin' => ['flour', 'kitchen', 'soup', 'napkin'].includes(name);
/**
 * Takes only names that have an offset in TAGS, which leaves out the cat. The pair is x, then y:
 * the kitchen's tag hangs at (30, 66) from the middle of its place.
 */
const Tag = ({ of }: { of: keyof typeof TAGS }): Markup => <Sprite picture={art.tags[of]} x={TAGS[of][0]} y={TAGS[of][1]} />;

/**
 * Borrows its types from Target, so the two can't drift apart. The props how, does and says are
 * left out because Place works them out itself.
 */
interface Plan extends Pick<Parameters<typeof Target>[0], 'x' | 'y' | 'scale' | 'spot' | 'before' | 'after'> {
  /**
   * One name chooses the node's name, the guest's mood, the waiter's line and the tag.
   */
  name: Name;
  /**
   * A key of AGES, not the change itself; Place looks that up.
   */
  ages: keyof typeof AGES;
}

/**
 * Turns a short plan into a full drop target. The tag is painted before the picture when the thing
 * is low, and after it otherwise: flour gives tag, grains, but egg gives egg, tag. The test for
 * the cat comes with the one for low things because both narrow the name to one that TAGS knows;
 * without it the second Tag wouldn't compile.
 */
const Place = ({ name, ages, before, after, ...place }: Plan): Markup => (
  <Target
    name={name}
    {...place}
    how={AGES[ages]}
    does={[{ who: 'guest', mood: MOODS[name], meanwhile: true }]}
    says={['waiter', lines[name]]}
    before={
      <>
        {isLow(name) && <Tag of={name} />}
        {before}
        {name !== 'cat' && !isLow(name) && <Tag of={name} />}
      </>
    }
    after={after}
  />
);

/**
 * The ears are worked out from their x and their turn in the list: the second, x = 56 and i = 1,
 * gets y = -4, an angle of -12.32 and a scale of 0.96, so outer ears lean and the last stands
 * upright in front. In the hut the chimney comes before the roof, which then covers its foot. The
 * door holds both its pictures, with only the shut one active at first.
 */
export const Back = (): Markup => (
  <>
    <Place
      name="flour"
      x={-244}
      y={128}
      // A clock beside it still reaches up to the waiter, who stands before the wheat.
      spot={[-41, 134, 138, 392]}
      ages="sprouts"
      before={<Sprite picture={art.grains} />}
      after={[-56, 56, -28, 30, 0].map((x, i) => <Sprite picture={art.ear} x={x} y={-i * 4} angle={-x * 0.22} scale={0.86 + (i % 3) * 0.1} />)}
    />
    <Place
      name="kitchen"
      x={240}
      y={146}
      // Down to the furrow before the bricks.
      spot={[29, 62, 174, 216]}
      ages="sprouts"
      before={<Sprite picture={art.bricks} />}
      after={
        <>
          <Sprite name="hutWalls" picture={art.walls} />
          <Sprite picture={art.chimney} x={54} y={196}>
            <node name="smoke" y={84} active={false}>
              <Particles of={SMOKE} />
            </node>
          </Sprite>
          <Sprite name="hutRoof" picture={art.roof} y={148} />
          <node name="door" x={40} width={90} height={120} anchorY={0}>
            <node name="leaf">
              <Sprite name="shut" picture={art.doorShut}>
                <Sprite name="knob" picture={art.knob} x={21} y={48} />
              </Sprite>
              <Sprite name="open" picture={art.doorOpen} active={false} />
            </node>
          </node>
        </>
      }
    />
  </>
);

/**
 * The hen sits between the pan and its rim, so the rim hides her lower edge and she seems to be in
 * it. Keep those three in this order.
 */
export const Sides = (): Markup => (
  <>
    <Place
      name="chopsticks"
      x={-268}
      y={-112}
      ages="grows"
      before={<Sprite picture={art.shoot} />}
      after={
        <>
          <Sprite picture={art.bamboo(7)} x={-74} scaleX={0.9} />
          <Sprite picture={art.bamboo(7)} x={-35} y={-10} scaleX={0.9} />
        </>
      }
    />
    <Place
      name="egg"
      x={250}
      y={-100}
      ages="grows"
      before={<Sprite picture={art.egg} />}
      after={
        <>
          <Sprite picture={art.emptyPan} />
          <Thing of="hen" y={22} scale={1.06} />
          <Sprite picture={art.panRim} />
        </>
      }
    />
  </>
);

/**
 * Cat, bib and plate share one scaled node, so the same eater serves at 0.72, 1.02 and 0.56
 * without its parts coming apart.
 */
const Eater = ({ size }: { size: number }): Markup => (
  <node scale={size}>
    <Thing of="cat" />
    <Sprite picture={art.bib} y={70} />
    <Sprite picture={art.plate} y={-16} />
  </node>
);

/**
 * The big cat is painted before the three small ones, which therefore sit in front of it. The
 * chick likewise follows its boat. The moth's clip starts by itself, so it is already floating
 * when the moth appears.
 */
export const Front = (): Markup => (
  <>
    <Place name="bowl" x={-246} y={-340} ages="turns" before={<Sprite picture={art.clay} />} after={<Sprite picture={art.antique} />} />
    <Place name="onion" x={262} y={-330} ages="grows" before={<Sprite picture={art.onion} />} after={<Sprite picture={art.inBloom} scale={0.78} />} />
    <Place
      name="cat"
      y={-430}
      // A clock that touches its ears or its paws is for it.
      spot={[0, 64, 200, 156]}
      ages="sprouts"
      before={<Eater size={0.72} />}
      after={
        <>
          <node y={16}>
            <Eater size={1.02} />
          </node>
          {[-122, 106, -62].map((x) => (
            <node x={x} y={-14}>
              <Eater size={0.56} />
            </node>
          ))}
        </>
      }
    />
    <Place
      name="soup"
      x={-216}
      y={-520}
      ages="sprouts"
      before={<Sprite picture={art.puddle} />}
      after={
        <>
          <Sprite picture={art.pond} />
          <Thing of="duck" x={-60} y={-6} scale={0.7} />
          <node x={50} y={-16}>
            <Sprite picture={art.spoonBoat} />
            <Prop of="baby-chick" size={50} y={4} />
          </node>
        </>
      }
    />
    <Place
      name="napkin"
      x={116}
      y={-566}
      ages="turns"
      before={<Sprite picture={art.silkworm} />}
      after={
        <Sprite picture={art.moth} x={18} y={34} scale={0.78}>
          <ClipPlayer usual="float" auto />
        </Sprite>
      }
    />
  </>
);
