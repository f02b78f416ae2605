/** Ten things of the family's own that pay, and what becomes of them. */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';

/**
 * With an empty `after`, whatever is seen of the hen's escape has to happen in `does`. `hen/rect`
 * is sent to (205, 293) in a hundredth of a second, and the flyer then takes a full second to
 * reach the same point, so change both pairs together. The hen is a sibling of the cage, not its
 * child, so she can leave it and grow to scale 2 while the cage goes on breathing. Her goggles are
 * her child and travel, grow and fade with her.
 */
export const Hen = (): Markup => (
  <Target
    name="hen"
    x={-226}
    y={-110}
    spot={[0, 79, 140, 164]}
    how={null}
    does={[
      { who: 'payer', mood: 'smug' },
      { who: 'flyer', look: 'flies', sound: 'lv509_1_hen' },
      { who: 'hen/rect', to: { x: 205, y: 293 }, seconds: 0.01 },
      { who: 'flyer', to: { x: 205, y: 293, scale: 2 }, seconds: 1 },
      { who: 'flyer', to: { opacity: 0 } },
    ]}
    before={
      <>
        <Thing name="flyer" of="hen" scale={0.8} y={6}>
          <Sprite picture={art.goggles} x={26} y={98} scale={0.8} />
        </Thing>
        <Sprite picture={art.cage} scale={1.1}>
          <ClipPlayer usual="breathe" auto />
        </Sprite>
      </>
    }
    after={<node />}
  />
);
/**
 * Shared by `Dog` and the ending, so a change here shows in both. Without a place it sits at its
 * parent's origin, which is what `Dog` relies on.
 */
export const Schooldog = (place: { x?: number; y?: number }): Markup => (
  <node {...place}>
    <Thing of="dog" />
    <Sprite picture={art.schoolcap} y={128} />
    <Sprite picture={art.satchel} y={42} />
  </node>
);
/**
 * The plainest form of a target: `before` gives way to `after` once the bill is accepted, and
 * `does` changes the payer's mood. The dog keeps its place and size in both, so it seems to have
 * put on cap and satchel and swapped its ticket.
 */
export const Dog = (): Markup => (
  <Target
    name="dog"
    x={86}
    y={-250}
    sound="lv509_1_dog"
    does={[{ who: 'payer', mood: 'winking' }]}
    before={
      <>
        <Thing of="dog" />
        <Sprite picture={art.adult} x={74} y={46} angle={-8} />
      </>
    }
    after={
      <>
        <Schooldog />
        <Sprite picture={art.child} x={80} y={46} angle={-8} />
      </>
    }
  />
);
/**
 * She has scale 0.76 in both states, so only her clothes and pose seem to change. The cap is a
 * child of the figure and is worn, so it goes with her head and shrinks with her: 1.1 × 0.76 =
 * 0.836. The trolley stands beside the figure and keeps its own 0.5; moved inside, it would come
 * out at 0.38.
 */
export const Granny = (): Markup => (
  <Target
    name="granny"
    x={-56}
    y={-190}
    does={[{ who: 'payer', mood: 'love' }]}
    before={<Figure who="granny" hold={{ L: 'handbag', R: 'shopping-bags' }} mood="sad" scale={0.76} />}
    after={
      <>
        <Figure
          who="granny"
          look={{ outfit: 'blouse', dyes: { main: 'sky', legs: 'navy', trim: 'red' }, sewn: [art.neckerchief] }}
          mood="smug"
          pose="salute"
          scale={0.76}
        >
          <Sprite picture={art.sideCap} x={-6} y={106} scale={1.1}>
            <Worn on="fringe" />
          </Sprite>
        </Figure>
        <Thing of="trolley" look="loaded" x={-86} scale={0.5} />
      </>
    }
  />
);
/**
 * The slice belongs to the payer in `scene.tsx`, not to this target, and starts inactive there. It
 * pops in `meanwhile`, so the fruit shrinks at the same time, and the last step hides it again;
 * otherwise it would stay on his face for the bills that follow. The label sits inside `fruit` and
 * vanishes with it, while the seeds lie outside and are left over when the fruit reaches scale 0.
 */
export const Melon = (): Markup => (
  <Target
    name="melon"
    x={150}
    y={-430}
    how={null}
    sound="lv509_1_eat"
    does={[
      { who: 'payer', mood: 'stuffed' },
      { who: 'slice', shown: true, clip: 'popIn', meanwhile: true },
      { who: 'seeds', shown: true },
      { who: 'fruit', to: { scale: 0 }, seconds: 1 },
      { wait: 0.5 },
      { who: 'slice', shown: false },
    ]}
    before={
      <>
        <Sprite name="seeds" picture={art.seeds} active={false} />
        <node name="fruit">
          <Thing of="watermelon" scale={1.1} />
          <Sprite picture={art.tooHeavy} x={40} y={92} />
        </node>
      </>
    }
    after={<node />}
  />
);
/**
 * The scale's reading is part of its picture, so `after` needs another sprite to show the lower
 * weight. The leg has a negative scale, which turns it upside down at nine tenths of its size, and
 * it comes before the pig, so the body covers where they meet. The pig itself only tilts by 9
 * degrees and shifts by 4.
 */
export const Pig = (): Markup => (
  <Target
    name="pig"
    x={242}
    y={-130}
    sound="lv509_1_pig"
    does={[{ who: 'payer', mood: 'cheeky' }]}
    before={
      <>
        <Sprite picture={art.fullWeight} />
        <Thing of="pig" x={-14} y={22} scale={0.86} />
      </>
    }
    after={
      <>
        <Sprite picture={art.lessWeight} />
        <Sprite picture={art.leg} x={-42} y={64} scale={-0.9} />
        <Thing of="pig" x={-10} y={22} scale={0.86} angle={-9} />
      </>
    }
  />
);

/**
 * The girl is raised by 234 and the coat is drawn after her, so it hides whatever of her it
 * covers. Her shadow is off because it would hang in the air at that height. Both parts need the
 * same scale to fit each other; the ending shrinks them together from outside, to 0.86 × 0.8 =
 * 0.688.
 */
export const Gentleman = (): Markup => (
  <>
    <Figure who="girl" look={{ beard: 'moustache', hat: 'tall' }} mood="smug" y={234} scale={0.86} shadow={false} />
    <Sprite picture={art.coat} scale={0.86} />
  </>
);
/** Father, son and daughter; or one gentleman. */
export const Three = (): Markup => (
  <Target
    name="three"
    x={500}
    y={-130}
    does={[{ who: 'payer', mood: 'laughing' }]}
    before={
      <>
        <Figure who="father" mood="bored" x={-78} scale={0.74} />
        <Figure who="boy" mood="bored" x={20} scale={0.74} />
        <Figure who="girl" mood="puzzled" x={104} scale={0.74} />
      </>
    }
    after={<Gentleman />}
  />
);
/**
 * The clip plays on the wrapping node, so balloons and suitcase bob as one; on either alone it
 * would pull them apart. The node's height of 46 lifts both off the ground, and the suitcase keeps
 * its 1.3 so that it seems the same one.
 */
export const Suitcase = (): Markup => (
  <Target
    name="suitcase"
    x={580}
    y={-420}
    does={[{ who: 'payer', mood: 'happy' }]}
    before={<Thing of="suitcase" scale={1.3} />}
    after={
      <node y={46}>
        <ClipPlayer usual="float" auto />
        <Thing of="partyBalloon" look="bunch" y={210} scale={0.85} />
        <Thing of="suitcase" scale={1.3} />
      </node>
    }
  />
);
/**
 * At first the cat is her sibling, with a scale of its own. Afterwards it lies inside the figure
 * and is worn with the scarf ends, so it follows her pose and comes out at 0.86 × 0.76, about
 * 0.65, a little larger than the 0.56 before. The cat comes after the ends and so lies over them.
 */
export const Mother = (): Markup => (
  <Target
    name="mother"
    x={900}
    y={-420}
    sound="lv509_1_cat"
    does={[{ who: 'payer', mood: 'shy' }]}
    before={
      <>
        <Figure who="mother" mood="scared" scale={0.76} />
        <Thing of="cat" x={74} y={30} scale={0.56} />
        <Thing of="basket" look="empty" x={74} scale={0.66} />
      </>
    }
    after={
      <Figure who="mother" mood="smug" pose="hips" scale={0.76}>
        <node y={-86}>
          <Worn on="fringe" />
          <Sprite picture={art.scarfEnds} />
          <Thing of="cat" look="sleeps" scale={0.86} />
        </node>
      </Figure>
    }
  />
);
/**
 * The machine is repeated in `after` because that replaces all of `before`; without it the bag
 * would be left alone.
 */
export const Oxygen = (): Markup => (
  <Target
    name="oxygen"
    x={722}
    y={-150}
    does={[{ who: 'payer', mood: 'smug' }]}
    before={<Sprite picture={art.machine} />}
    after={
      <>
        <Sprite picture={art.machine} />
        <Sprite picture={art.bagOfAir} x={26} y={-34} scale={0.86} />
      </>
    }
  />
);

/** Whoever eats noodles there has money. */
export const Clerk = (): Markup => (
  <Target
    name="clerk"
    x={776}
    y={50}
    spot={[14, 120, 304, 286]}
    locked
    how={null}
    does={[
      { who: 'payer', mood: 'angry' },
      ...['eater', 'noodles'].map((who) => ({ who, shown: false })),
      { who: 'leaver', shown: true, mood: 'crying', to: { x: 476, y: -187 }, seconds: 1, sound: 'lv316_step', meanwhile: true },
      { who: 'clerk/rect', to: { x: -300, y: -100 }, seconds: 1 },
      { who: 'leaver', to: { scale: 2, opacity: 0 } },
      { who: 'payer', mood: 'smug' },
    ]}
    before={
      <>
        <Thing name="stall" of="stall" look="shut" />
        <Sprite name="pause" picture={art.closed} y={130} />
        <Sprite name="steam" picture={art.steam} x={50} y={70}>
          <ClipPlayer usual="float" auto />
        </Sprite>
        <Figure name="eater" who="charmer" hold="steaming-bowl" mood="stuffed" y={-4} scale={0.56} shadow={false} active={false} />
        <node name="counter" active={false}>
          <Sprite picture={art.counter} />
          {/* In his hand it is too small to be seen. */}
          <Prop name="noodles" of="steaming-bowl" size={96} x={62} y={68} />
        </node>
      </>
    }
    after={<node />}
  />
);
/** The same man on his way out, past everybody who stands before the stall. */
export const Leaver = (): Markup => (
  <Figure name="leaver" who="charmer" hold="steaming-bowl" move="run" facing="left" x={776} y={26} scale={0.62} active={false} />
);
